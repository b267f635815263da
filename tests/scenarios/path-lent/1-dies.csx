// Level 20 is won with a lent rifle, and brings one of its own. The program dies before the path can hand that out.
using QV.Data;
using QV.Util;
using QVCore;

const int Level = 20, Lent = 33;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Level - 1;
UIManager.TakeDrawnWeapon(Lent, Level);
Core.Player.create(1, 100, 100, 100, Level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
Kill();
