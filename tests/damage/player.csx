// Somebody who has reached something: twelve levels, coins of some of them, and no music. Everything is as a proper end leaves it.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
for (int level = 1; level <= 12; level++)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
    ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
}
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Core.Player.MuteType = 1;
Settings.Set("NAME", "Ada");
