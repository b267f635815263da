// By mouse alone from the map: the free spin of level 13, the gift of level 17, the way from a card to the workshop, the three ways out of
// the warning before level 21, the bonus of level 27, and a payday with drawn coins. Afterwards map, purse, items and weapons are right.
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int First = 901, DoubleCoins = 907, OwnRifle = 1, OwnShotgun = 23, GoodRifle = 22;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var save = Player.instance;
foreach (int level in new[] { 17, 21, 27 }) DataManager.Instance.csvData!.GetChallengeDataByID(level)!.Condition = [30, 40, 50];     // for the first rifle

Core.Player.levelMedalHelper[9] = new() { ID = 9, Medal = ShootPhase.Gold };
Open(9);
Expect(World.FindAny<LevelCard>() is { medal.Node.IsShown: true, crown.Node.IsShown: true, crowned.IsShown: false }, "he has gold here, and no crown yet");

Core.Player.levelMedalHelper[8] = new() { ID = 8, Medal = ShootPhase.Silver };
Open(8);
Expect(World.FindAny<LevelCard>() is { medal: { Node.IsShown: true, Sprite: not null } }, "silver is seen as a medal");

Open(13);
Expect(World.FindAny<LevelCard>() is { medal.Node.IsShown: false }, "and nothing here");
int own = int.Parse(World.FindAny<LevelCard>()!.ownVal.Text);
Tap("btnPlay");                                 // who wants to play at once sees what he is given
Expect(World.FindAny<RandomDrawManager>()!.IsRunning, "PLAY brings the machine to life");
Step(1);
Expect(!Find<Button>("btnPlay")!.Usable, "and waits for it");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, 5);
Step(3);
Shot("card-13-won");
Expect(!LoadingView.IsUp, "he has all the time to read what it is");
string promised = Find<Label>("ownVal")!.Text;
Expect(World.FindAny<RandomDrawManager>()!.rewardRollList[3].weaponPower.Text == $"+{int.Parse(promised) - own}", "the machine says how much better it is");
Tap("btnPlay");
var battle = Play(13, () => Until(() => $"{World.FindAny<Shooter>()!.mCurPlayer!.curScore}" == promised, 6));
Expect(battle.weapon!.id == 30, "the first draw is the bow");

while (save.GetLevelItemCountByID(First) > 0) save.ConsumeLevelItem(First);         // whoever has won one gets no other
save.SetDollars(1500, "gift");
Open(17);
Expect(Find("itemUseList") != null && Find("btnAD") == null && Find("m_stateNoImage") == null && Find("spins") != null, "items are new, and nothing else asks for a click");
Expect(save.GetLevelItemCountByID(First) == 2, "there is a gift");
Expect(Find<Label>("items/why")!.Text != "", "he reads what one of them does before he takes any");
Shot("card-17");
var name = Pointer.MiddleOf(Find("itemUseList")!.Children[1].Find("name")!)!.Value;
Move(name.X, name.Y);
Step(.1);
Expect(Find<Label>("items/why")!.Text.StartsWith("Shot pack"), "and what another one does as soon as he points at its name");
Tap(Find("itemUseList")!.Children[0]);
Step(.3);
Expect(Find("m_stateNoImage") != null && Find("btnAD") == null, "he has learnt that, and an upgrade that he can pay comes next");
Tap("btnPlay");
battle = Play(17, () => { });
Expect(battle.levelItemIDList!.SequenceEqual([First]) && save.GetLevelItemCountByID(First) == 1, "one of two has come along, and is used up");

save.AddLevelItem(DoubleCoins, 1);
Open(21);
Expect(World.FindAny<EnterViewPanelForUseItem>()!.itemUseList.GetAll<EnterLevelSelectItemCellCtrl>().Exists(static c => c.Item.ID == DoubleCoins), "who has double coins may take them into any level");
Expect(Find("m_stateNoImage") != null && Find("btnAD") == null && Find("itemUseList") == null, "an upgrade comes first, and the others wait");
LookFor("spins");
Expect(Find("btnAD") != null && Find("m_stateNoImage") == null && Find("takes") != null, "who looks for the machine finds it in place of that");
Tap("btnClose");
Open(21);
Tap("m_stateNoImage");
Step(.7);
Expect(World.FindAny<LevelCard>() == null && World.FindAny<WeaponLarge>()?.CurrentData?.id == OwnRifle, "the card leads to the weapon that is too weak");
Key("Escape");
ComesBack();
save.SetDollars(1499, "spent");
Open(21);
Expect(Find("m_stateNoImage") == null, "who can't pay an upgrade isn't asked for one");
save.SetDollars(1500, "gift");
Open(21);
Tap("btnPlay");
Step(.6);
Shot("warning");
Tap("m_updateButton");
Step(.5);
Expect(World.FindAny<LeveLEnterInfo_Pop>() == null && World.FindAny<WeaponLarge>()?.CurrentData?.id == OwnRifle, "one way leads to the weapon that is too weak");
Tap("BtnTargetPractice");
ComesBack();
Tap("m_stateNoImage");
Step(.7);
Tap("BtnMate");
Until(() => Scenes.Current.Name == SceneName.Game_MateScene, 5);
Step(1);
Tap("BtnTargetPractice");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Expect(World.FindAny<LevelCard>() == null, "who has been elsewhere finds the map");
Open(21);
Tap("btnPlay");
Step(.6);
Tap("m_closeButton");
Step(.8);
Expect(World.FindAny<EnterViewPanelForUseItem>() != null, "the cross leads back to a card");
LookFor("takes");
Tap(Find("itemUseList")!.Children[0]);
Step(.3);
Tap("btnPlay");
Step(.6);
Tap("m_enterButton");
save.SetDollars(0, "spent");
battle = Play(21, () => { });
Expect(battle.levelItemIDList!.SequenceEqual([First]), "who plays anyway takes his things along");

Open(27);
Tap("btnPlay");
Step(.6);
if (World.FindAny<LeveLEnterInfo_Pop>() != null) Tap("m_enterButton");
int shots = 0;
battle = Play(27, () =>
{
    shots = World.FindAny<Shooter>()!.mCurPlayer!.initedArrowCnt;
    Until(() => Find("hud(Clone)/bonus") != null, 2);
    Ad("earned");
    Tap("hud(Clone)/bonus");
    Until(() => World.FindAny<BonusPanel>() != null, 8);
    Step(.5);
    Tap("btn_receive");
    Step(1);
});
Expect(battle.initedArrowCnt == shots + 2, "a bonus brought two shots");

foreach (int weapon in new[] { 26, 29, 38 }) save.SetWeaponOwn(weapon);         // only coins are left to be won
Open(36);
Ad("earned");
LookFor("spins");
Tap("btnAD");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, 16);
int factor = World.FindAny<RandomDrawManager>()!.Won / 100 + 1;
Step(.5);
Shot("card-36-coins");
Tap("btnPlay");
int before = save.dollars;
battle = Play(36, () => { });
int earned = World.FindAny<Shooter>() == null ? save.dollars - before : 0;
Expect(earned > 0 && earned % factor == 0, $"{earned} coins are {factor} times what was shot");

Open(62);                                       // its card is as high as the screen lets it be
float place = Find("btnPlay")!.Position.Y;
Ad("earned");
LookFor("spins");
Tap("btnAD");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, 16);
Step(.5);
Expect(Find("btnPlay")!.Position.Y == place, "PLAY stays where it was while the machine unfolds");

// His rifle is good enough for this level, and still he may want a better one.
save.SetWeaponOwn(GoodRifle);
save.SetWeaponInUse(GoodRifle);
save.SetDollars(40_000, "gift");
Open(122);
Expect(Find("m_stateNoImage") is { IsShown: true }, "an upgrade is offered for what the level is played with");

// By itself the workshop opens at what the next level is played with, or else at what he can pay.
Tap("btnClose");
Step(.7);
save.SetWeaponInUse(OwnRifle);
Core.Player.maxlevel = 122;
Tap("BtnWeapon");
Step(.7);
Expect(World.FindAny<WeaponLarge>() is { CurrentData.id: OwnShotgun, m_guideHand.IsShown: true }, "the hand points at the shotgun's upgrade");
save.SetDollars(DataManager.Instance.csvData!.GetWeaponByid(OwnRifle)!.price, "spent");
Tap("BtnTargetPractice");
Step(1);
Tap("BtnWeapon");
Step(.7);
Expect(World.FindAny<WeaponLarge>() is { CurrentData.id: OwnRifle }, "he can pay the rifle's upgrade alone");

void ComesBack()
{
    Step(1);
    Expect(World.FindAny<LevelCard>() is { StageNum.Text: "LEVEL 21" } && World.FindAny<WeaponLarge>() == null, "from there he comes back to the card");
}

void Open(int level)
{
    Core.Player.maxlevel = level - 1;
    Clock($"{new DateTime(2026, 3, 1, 10, 0, 0).AddDays(level):s}");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1);
    Tap(CellOf(level).Node);
    Step(.7);
    if (World.FindAny<ToEvaluate>() == null) return;
    Tap("btn_later");
    Step(1);
}

PlayerInfo Play(int level, Action first)
{
    int coins = save.dollars;
    var shooter = Begin();
    first();
    Win(shooter, level);
    Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
    Step(3);
    Tap(Find("tally/on") != null ? "tally/on" : "front/on");
    Home();
    Expect(Core.Player.maxlevel == level && save.dollars > coins, $"level {level} counts and pays");
    Expect(save.GetWeaponInUse(Global.WeaponType.Riflt) == OwnRifle && save.GetWeaponInUse(Global.WeaponType.Shotgun) == OwnShotgun, "his own weapons are in use");
    return shooter.mCurPlayer!;
}
