// Comes back from a battle that nobody has fought.
using QV.Data;
using QV.Util;
using QVCore;

void Won(int level, ShootPhase medal = ShootPhase.Gold, bool key = false)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = medal, goldItemRate = 1, dropKey = key, targetId = key ? level : 0 }, global::GameType.TargetPractice, []);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
