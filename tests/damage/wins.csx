// Wins one level after the other, as quickly as it can, and is paid seven coins and a diamond for each, until somebody kills it.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Print($"{Environment.ProcessId} {Core.Player.maxlevel} {Core.Player.levelMedalHelper.Count} " +
    $"{Player.instance.dollars + UIManager.TempCoins} {Player.instance.diamonds + UIManager.TempDiamonds}");
for (int level = Core.Player.maxlevel + 1; ; level++)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
    ShootMediator.Save(new()
    {
        winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1,
        getCurrencies = [new() { type = Global.CurrencyType.Dollar, value = 7 }, new() { type = Global.CurrencyType.Diamond, value = 1 }],
    }, global::GameType.TargetPractice, []);
    if (level % 2 == 0) UIManager.HandleTempCurrency();
    if (level % 9 == 0) Step();
    Print(level);
}
