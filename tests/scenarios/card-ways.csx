// By mouse alone from the map: the free spin of level 13, the gift of level 17, the three ways out of the warning before level 21, the bonus
// of level 27, and a payday with drawn coins. Afterwards map, purse, items and weapons are right.
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int First = 901, DoubleCoins = 907, OwnRifle = 1, OwnShotgun = 23;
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
Expect(World.FindAny<LevelCard>() is { m_stateNoImage.Node.IsShown: true, m_stateImage.IsShown: false }, "his rifle is too weak for this");
Expect(Find("btnPlay") == null, "who wants to play sees first what he is given");
Tap("btnAD");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, 5);
Step(3);
Shot("card-13-won");
Expect(!LoadingView.IsUp, "he has all the time to read what it is");
Expect(World.FindAny<LevelCard>() is { m_stateNoImage.Node.IsShown: false, m_stateImage.IsShown: true }, "with that he is strong enough");
int PointsOf(int weapon) => RewardRandomInfo.PointsAtStart(DataManager.Instance.csvData!.GetWeaponByid(weapon)!, 13);
Expect(World.FindAny<RandomDrawManager>()!.rewardRollList[3].weaponPower.Text == $"+{RewardRandomInfo.PowerOf(30)}", "the machine says how strong it is");
Tap("btnPlay");
var battle = Play(13, () => Until(() => World.FindAny<Shooter>()!.mCurPlayer!.curScore == PointsOf(30), 6));
Expect(battle.weapon!.id == 30, "the first draw is the bow");

while (save.GetLevelItemCountByID(First) > 0) save.ConsumeLevelItem(First);         // whoever has won one gets no other
Open(17);
Expect(Find("itemUseList") != null && Find("btnAD") != null, "items stand beside the machine");
Expect(save.GetLevelItemCountByID(First) == 2, "there is a gift");
Expect(Find<Label>("items/why")!.Text != "", "he reads what one of them does before he takes any");
Shot("card-17");
var name = Pointer.MiddleOf(Find("itemUseList")!.Children[1].Find("name")!)!.Value;
Move(name.X, name.Y);
Step(.1);
Expect(Find<Label>("items/why")!.Text.StartsWith("Shot pack"), "and what another one does as soon as he points at its name");
Tap(Find("itemUseList")!.Children[0]);
Step(.3);
Expect(Find("btnAD") != null, "who takes one may spin all the same");
Tap("btnPlay");
battle = Play(17, () => { });
Expect(battle.levelItemIDList!.SequenceEqual([First]) && save.GetLevelItemCountByID(First) == 1, "one of two has come along, and is used up");

save.AddLevelItem(DoubleCoins, 1);
Open(21);
Expect(World.FindAny<EnterViewPanelForUseItem>()!.itemUseList.GetAll<EnterLevelSelectItemCellCtrl>().Select(static c => c.Item.ID)
    .SequenceEqual(DataManager.Instance.csvData!.GetLevelByID(21)!.requireItems), "the level says what can be taken along, whatever he has");
Tap("m_stateNoImage");
Step(.2);
Expect(Find<Label>("tip/words")!.Text == Global.GetLanguage(60011) && World.FindAny<LevelCard>() != null, "he reads what helps who is too weak");
save.SetDollars(0, "spent");
Tap("btnPlay");
Step(.6);
Shot("warning");
Tap("m_updateButton");
Step(.5);
Expect(World.FindAny<LeveLEnterInfo_Pop>() == null && World.FindAny<WeaponLarge>()?.CurrentData?.id == OwnRifle, "one way leads to the weapon that is too weak");
Tap("BtnTargetPractice");
ComesBack();
Tap("btnPlay");
Step(.6);
Tap("m_updateButton");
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
float closed = Time.Now;
Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 1);
Expect(Math.Abs(Time.Now - closed - .8f) < .05f, $"the cross leads back to a card, after {Time.Now - closed:0.00} s");
Step(.5);
Tap(Find("itemUseList")!.Children[0]);
Step(.3);
Tap("btnPlay");
Step(.6);
Tap("m_enterButton");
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
Tap("btnAD");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, 16);
Step(.5);
Expect(Find("btnPlay")!.Position.Y == place, "PLAY stays where it was while the machine runs");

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
