// Comes back from a battle that nobody has fought. Targets pay on a payday only; missing: points for gold.
using QV.Data;
using QV.Util;
using QVCore;

void Won(int level, ShootPhase medal = ShootPhase.Gold, bool key = false, int targets = 0, int missing = 0)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    ShootMediator.Save(new()
    {
        winLose = WinOrLose.Win, phase = medal, goldItemRate = 1, dropKey = key, targetId = key ? level : 0, GoldScore = missing,
        getCurrencies = targets > 0 ? [new() { type = Global.CurrencyType.Dollar, value = targets }] : null,
    }, global::GameType.TargetPractice, []);
    var before = Scenes.Current;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current != before && Scenes.Current.Name == "Game", 5);
}
