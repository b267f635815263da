// One save, all that he can do beside the levels. The first evening: half a race with a lost try, the tower up to its first boss, and three nights.
#load "../../race.csx"
#load "../../tower.csx"
#load "../../shift.csx"
#load "../../agrees.csx"
using QVCore;
using vettle;
using vettle.data;

const int Stages = 8;

ContrastTest.Open("dungeon,ranking,combat");
Clock("2026-03-01T18:00");
OnlyShots();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var player = Player.instance;
Core.Player.maxlevel = 60;
Core.Player.asyncSave();
UIManager.GiveEarnedWeapons(60);
foreach (var (weapon, state) in player.weapons.ToArray())
    if (state == WeaponState.Own) player.SetWeaponInfo(weapon, weapon, 2);          // new ones would show themselves
player.SetDollars(4000, "test");
Step(1);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(3);
Shot("1-map");
Agrees("at first");

OpenRace();
Step(1);
Shot("2-race-first");
Agrees("before his first try");
OpenCard();
Step(1);
Shot("3-race-card");
Tap("btnClose");
Step(1);
Lose(EnterStage(), 0);
Shot("4-race-lost");
ReadResult();
OpenRace();
Agrees("after a lost try");
for (int stage = 1; stage <= Stages; stage++)
{
    if (PhysicalContrl.physicalVaule == 0)
    {
        OpenRace();
        OpenCard();
        Step(1);
        Shot("5-race-no-heart");
        Ad("earned");
        Tap("btnAd");
        Until(() => PhysicalContrl.physicalVaule == 5 && World.FindAny<RankingLevelEnter>() == null, 9);
        Step(.5);
        Agrees("with new hearts");
    }
    Win(EnterStage(), stage);
    Step(2);
    if (stage is 1 or Stages) Shot($"6-race-won-{stage}");
    ReadResult();
}
OpenRace();
Step(1);
Shot("7-race-evening");
Agrees("after eight stages");
Tap("btnLeaderboard");
Step(1);
Shot("8-race-list");
Tap("closeBtn");
Step(1);
Tap("BtnTargetPractice");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Agrees("back on the map");

Tap("btnDungon/btn");
Step(1);
Shot("9-tower-first");
Rest();
Agrees("in the tower");
foreach (int cell in new[] { 4, 8 })
{
    if (cell == 8)
    {
        Tap("cell6/openBtn");
        Step(1);
        Shot("10-factory");
        Tap(World.FindAny<DungonWeaponPanel>()!.mTransContent.Children[0].Find("btn")!);
        Step(.3);
        Tap("btnGet");
        Step(1.5);
        Rest();
    }
    WinBattle(Fight(cell));
    if (cell == 8) OpenBox();
    Rest();
    Step(1);
    Shot($"11-tower-{cell}");
    Agrees($"after disc {cell}");
}
Key("Escape");
Until(() => World.FindAny<UIGetTips>() is { go.Node.IsShown: true }, 5);
Shot("12-map");
SeePrizes();                                    // the box had clothes that make a friend whole
Step(1);
Agrees("down from the tower");

Tap("btnNight");
Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
for (int night = 1; night <= 3; night++)
{
    Step(1);
    Shot($"13-lobby-{night}");
    Agrees($"before night {night}");
    Tap("btnEnter");
    Fight(BeginNight());
    Step(2);
    Shot($"14-night-{night}");
    Expect(Core.Player.maxLevelPractice == night, $"night {night} is won");
    Tap("btnGet");
    Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
}
Step(1);
Agrees("after three nights");
Keep("purse", player.dollars);
Keep("points", player.GetTalentPoint());
Keep("start", player.StartRankTime);
Kill();
