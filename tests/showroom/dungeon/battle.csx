// A battle of the tower: its bar has one goal.
using QVCore;
using vettle;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
int level = int.Parse(Environment.GetEnvironmentVariable("LEVEL") ?? "32");
Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } || Find("front/all") != null, 14);
if (Find("front/all") != null) Tap("front/all");
Step(2.5);
var old = World.FindAny<ScoreInfo>()!.Node;
var bar = Resources.Load<Node>("Hud/Goal")!.Instantiate(old.Parent!);
old.Shown = false;
bar.Find("points")!.Get<Label>()!.Text = "38/60";
bar.Find("bar")!.Get<Slider>()!.Value = 38 / 60f;
Step(.3);
Shot("battle");
