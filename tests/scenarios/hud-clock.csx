// A timed level counts down, pays for each hit when the coins have arrived, and stands still while something holds the battle.
using QV.Util;
using QVCore;
using vettle;

const int Level = 6, Seconds = 20, Price = 5;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
var (row, rules) = (tables.GetLevelByID(Level)!, tables.GetChallengeDataByID(Level)!);
row.fittedWeapon = (int)Global.WeaponType.Shotgun;
row.timeTargetPrice = string.Join("|", tables.TargetData.Where(t => t.ID / 10000 == Level).Select(t => $"{t.ID}:1:{Price}"));
(rules.ConstraintType, rules.ConstraintValue) = ((int)Global.Enum_ConstraintType.Time, Seconds);
Core.Player.create(1, 100, 100, 100, Level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<CountDownStart>() is { ani.IsPlaying: true }, 12);
var view = World.FindAny<ShootView>()!;
var clock = view.countDown.countDown;

Step(1);
view.pauseCtrl.PauseOrStart(true);
Step(4);
Expect(!view.timerEnable && view.countDownstart.ani.IsPlaying, "the countdown waits");
view.pauseCtrl.PauseOrStart(false);
Until(() => view.timerEnable, 2.2);
Step(.5);
Shot("clock");
Expect(clock.Text == $"00:{Seconds}", "all the time is still there");

Until(() => view.shooter.Status == Shooter.Shoot_Status.Idle, 3);
Aim(TargetManager.Instance(null)!.foundRealTarget(0)[0].m_objShape);
Release();
Until(() => view.mMediator.acquireCurrency.Count == 1, 3);
Expect(view.earned.Text == "0", "the coins are on their way");
Until(() => view.earned.Text == $"{Price}", 1.5);

Until(() => Shooter.Trigger.Held == Hold.None, 3);
Aim(new Node("nothing") { LocalPosition = new(-27, 13, 60) });
Release();
for (int i = 0; i < 60; i++)
{
    Step();
    Expect(!view.ringUI.points.Node.IsShown, "nobody counts misses where time runs");
}

string before = clock.Text;
view.pauseCtrl.PauseOrStart(true);
Step(3);
Expect(clock.Text == before, "the clock waits");
view.pauseCtrl.PauseOrStart(false);
Step(1.1);
Expect(clock.Text != before, "and goes on");
Until(() => clock.Text == "00:03", Seconds);
Shot("hurry");
view.pauseCtrl.PauseOrStart(true);
Step(5);
Expect(view.countDown.sliaderAni.IsPlaying, "the last seconds are still to be warned of");
view.pauseCtrl.PauseOrStart(false);
Until(() => !view.countDown.sliaderAni.IsPlaying, 2.5);
Expect(clock.Text is "00:01" or "00:00", "and are, when the clock comes to them");
Until(() => view.mMediator.isMatchEnd, 6);
