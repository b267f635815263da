// Whenever the game ends between a won level and the counted purse, killed or closed, its coins and the weapon on the path are his at the next start: all, and once. A
// number chooses the moment.
#load "../levels.csx"
#load "../story.csx"
using System.Diagnostics;
using QVCore;
using vettle;

const int Level = 20;
(string When, Action Reach)[] moments =
[
    ("beside the medal", () =>
    {
        BeginLevel(Level).mCurPlayer!.curScore = 9999;
        World.FindAny<ShootView>()!.mMediator.MatchEnd();
        Until(() => World.FindAny<SettlePanel>() != null, 8);
    }),
    ("on the way to the prize", () => Until(() => World.FindAny<ResultPanel>() != null, 12)),
    ("beside the prize", () => Until(() => World.FindAny<RewardWeaponPanel>() != null, 12)),
    ("on the path", () =>
    {
        WaitForWayOn();
        Tap(WayOn()!.Node);
        Until(() => World.FindAny<ResultPanel>() is { BtnNext.Node.IsShown: true }, 5);
    }),
    ("on the map", () =>
    {
        WaitForWayOn();
        Tap(WayOn()!.Node);
        Until(() => World.FindAny<ResultPanel>() == null, 2);
    }),
    ("while they fly", () => Until(() => World.FindAny<GameView>()!.currencyAniCtrl.go.IsShown, 2)),
    ("beside the next card", () =>
    {
        SeePrizes();
        WaitForCard();
    }),
];
if (Numbers.Count == 0)
{
    string script = Path.Combine(Content.Root, "tests/scenarios/results-aside.csx");
    using var run = Process.Start(Environment.ProcessPath!, [script, script, script, .. Enumerable.Range(0, 2 * moments.Length).Select(static n => $"{n}")])!;
    run.WaitForExit();
    Expect(run.ExitCode == 0, "nothing is lost, and nothing comes twice");
    return;
}

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
string when = $"{moments[Number / 2].When}, {(Number % 2 == 0 ? "killed" : "closed")}";
if (Kept<string>("owned") is { } owned)
{
    Tap("splash/enter");
    Until(() => World.FindAny<GameView>() != null, 8);
    Step(3);
    Expect(Told(Owned()) == owned && !UIManager.HasTempCurrency, $"{when}: he had won {owned}, and has {Told(Owned())}, and {UIManager.TempCoins} coins more");
    return;
}
Core.Player.maxlevel = Level - 1;
UIManager.GiveEarnedWeapons(Level - 1);
player.SetDollars(50, "gift");
var said = Owned();
int prize = RewardPath.WeaponOf(Level);
(said["coins"], said["weapon"], said[$"pieces of {prize}"]) = (50 + TableData.Now.GetLevelByID(Level)!.AllCoins, prize, TableData.Now.GetWeaponByid(prize)!.maxFragmentCount);
foreach (var moment in moments[..(Number / 2 + 1)]) moment.Reach();
Expect(player.dollars + UIManager.TempCoins == said["coins"] && UIManager.TempCoins > 0 == Number < 8, $"{when}: the level has paid, and until he is back on the map that lies aside");
Keep("owned", Told(said));
if (Number % 2 == 0) Kill();
