// Wins a level once more, for nothing but its coins, and tells how many he has then.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.create(1, 100, 100, 100, Core.Player.maxlevel - 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
UIManager.HandleTempCurrency();
Step(.1);
Print($"{Player.instance.dollars} coins");
