// What the machine before a level has lent lies in the player's hands when the battle begins, and his own weapon comes back afterwards,
// whatever happens. Drawn coins join those of an item.
using QVCore;
using vettle;

const int Level = 13, Payday = 36, Bow = 30, Finale = 26, Stargazer = 31, Slow = 901, Coins = 907, Pistol = 908;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var save = Player.instance;
int own = save.GetWeaponInUse(Global.WeaponType.Riflt);
int said = 0;
Log.Written += (_, text) => { if (text.Contains("no use for the prize")) said++; };

PlayerInfo Enter(int level, string prize, params int[] items)
{
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game" && World.FindAny<GameView>() != null, 5);
    Expect(save.GetWeaponInUse(Global.WeaponType.Riflt) == own && UIManager.CurrUseWeapon == 0, "the menu gives the player his own weapon back");
    Settings.Set($"{level}REWARD", prize);
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [.. items], false, 0);
    StaticObjectManager.LoadBattleField();
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 20);
    return World.FindAny<Shooter>()!.mCurPlayer!;
}

var battle = Enter(Level, $"{Bow}");
Expect(battle.weapon!.id == Bow && !StaticObjectManager.isSwaping, "the bow is there before the first shot");
Expect(battle.bulletsInClip == Math.Min(9, battle.initedArrowCnt), $"with a clip of its own, not {battle.bulletsInClip}");
Expect(Find<MagazineClipController>("clip")!.count.Text == $"{battle.ShotsLeft}", "the darts that are left can be read");
Expect(save.GetWeaponInUse(Global.WeaponType.Riflt) == Bow && UIManager.CurrUseWeapon == own, "the player's own weapon is noted");
Expect(RewardRandomInfo.CheckReward(Level) == LotteryResults.RewardNone, "the draw is used up");
Until(() => battle.curScore > 0, 6);
Shot("drawn-bow");
var scores = DataManager.Instance.csvData!.GetChallengeDataByID(Level)!.Condition;
int lent = (int)MathF.Ceiling(.8f * scores[2]);
Expect(battle.curScore == lent, $"the battle begins with the power of one weapon, as far as that leaves something to do, not with {battle.curScore}");
Step(4);
Expect(battle.curScore == lent, "and with no other's");

int power = RewardRandomInfo.PowerOf(Stargazer)!.Value, whole = scores[2];
foreach (var (gold, begins) in new[] { (power + 50, power), (power + 1, power), (power, (int)MathF.Ceiling(.8f * power)), (20, 16) })
{
    scores[2] = gold;
    Expect(RewardRandomInfo.PointsAtStart(DataManager.Instance.csvData.GetWeaponByid(Stargazer)!, Level) == begins, $"where gold takes {gold}, {power} points begin with {begins}");
}
scores[2] = whole;
Expect(WeaponAttributeData.AskedOf(Global.WeaponType.Riflt) == 0, "the tower and the race take nothing from a beginner");

// A lent pistol comes first.
battle = Enter(Level, $"{Bow}", Pistol);
Expect(battle.tempWeaponType == Constants.TemporaryWeaponType.Pistol && battle.weapon!.weaponType == 1, "the pistol comes first");
Until(() => battle.curScore > 0, 1);
int drawnFirst = battle.curScore;
Expect(drawnFirst == lent, $"and the bow's points are there already, not {drawnFirst}");
battle.useItemCurShootCount = 1;
var shooter = World.FindAny<Shooter>()!;
Until(() => !shooter.isStopShoot, 3);
Aim(TargetManager.Instance(null)!.foundRealTarget(0)[0].m_objShape);
Release();
Until(() => battle.weapon!.id == Bow, 6);
Until(() => save.GetWeaponInUse(Global.WeaponType.Riflt) == Bow, 1);
Step(2);
Expect(battle.curScore == drawnFirst + 10, $"the bow's points were there before, and don't count twice: {battle.curScore}");

// Coins.
battle = Enter(Level, "200", Coins, Slow);
Until(() => Find("items")!.Children.Count(c => c.Shown) == 3, 2);
Shot("drawn-coins");
Until(() => Find("items")!.Children.Count(c => c.Shown) == 2, 3);
Step(.3);
Shot("coins-together");
Expect(Find<Label>("items/cell(Clone)/power")!.Text == "x6", "two factors become one");
Expect(Heap.BytesOf(200) == 0, "items at work allocate nothing, whatever their clocks say");
Expect(RewardRandomInfo.CheckReward(Level) == LotteryResults.RewardBuff, "it counts when the level is over");

// A level against the clock.
battle = Enter(Payday, $"{Finale}");
Expect(battle.weapon!.id == Finale && battle is { bulletsInClip: 7, curScore: 0 }, "a shotgun comes on a payday, with seven shells, and brings no points");

// What makes no sense counts as none.
foreach (string prize in new[] { "150", "26", "-3", "bow", "99" })
{
    said = 0;
    Expect(Enter(Level, prize).weapon!.id == own && said == 1, $"a prize of {prize} counts as none, and is told once");
}

// The weapon is there, but its model isn't.
var row = DataManager.Instance.csvData!.GetWeaponByid(Bow)!;
row.srcName = "Weapons/nothing";
Expect(Enter(Level, $"{Bow}").weapon!.id == own && RewardRandomInfo.GetRewardItemID(Level) == Bow, "without its model the own one stays");
Expect(!World.FindAny<Shooter>()!.isStopShoot, "and it shoots");
