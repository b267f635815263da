// Whenever the game ends between a won level and the counted purse, killed or closed, the coins of that level are his at the next start: all of them, and once. A number
// chooses the moment.
#load "../levels.csx"
using System.Diagnostics;
using QVCore;
using vettle;

(string When, Action Reach)[] moments =
[
    ("beside the medal", () =>
    {
        BeginLevel(5).mCurPlayer!.curScore = 9999;
        World.FindAny<ShootView>()!.mMediator.MatchEnd();
        Until(() => World.FindAny<SettlePanel>() != null, 8);
    }),
    ("on the path", () => Until(() => World.FindAny<ResultPanel>() is { BtnNext.Node.IsShown: true }, 12)),
    ("while they fly", () =>
    {
        Step(.5);
        Tap("BtnNext");
        Until(() => World.FindAny<ResultPanel>() == null, 2);
    }),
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
if (Kept<string>("coins") is { } coins)
{
    Tap("splash/enter");
    Until(() => World.FindAny<GameView>() != null, 8);
    Step(3);
    Expect($"{player.dollars}" == coins && !UIManager.HasTempCurrency, $"{when}: he had {coins} coins, and has {player.dollars}, and {UIManager.TempCoins} more");
    return;
}
Core.Player.maxlevel = 4;
player.SetDollars(50, "gift");
foreach (var moment in moments[..(Number / 2 + 1)]) moment.Reach();
Expect(player.dollars + UIManager.TempCoins > 50 && UIManager.TempCoins > 0 == Number < 4, $"{when}: the level has paid, and until he is back on the map that lies aside");
Keep("coins", $"{player.dollars + UIManager.TempCoins}");
if (Number % 2 == 0) Kill();
