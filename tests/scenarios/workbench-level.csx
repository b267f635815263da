// One target is dragged, another is added, and the level is saved: two lines of its text differ, the build takes it, the targets stand where they were
// seen, and the level can be won. Meanwhile somebody else saves the file, and breaks it.
#load "../desk.csx"
#load "../levels.csx"
using System.Numerics;
using QV.Data;
using QVCore;
using vettle;
using Workbench;

const string Vase = "vase              at   7.2 11.4 46   size 0.7";

string content = CopyOfContent(), file = Path.Combine(content, "levels/07-rush-hour/069.txt");
string[] before = File.ReadAllLines(file);
Desk.Open(Desk.For(file), until: c => Until(c, 5));
Step(.5);

// dragged across the view, and pushed away by the wheel
var vase = At(new(7.2f, 11.4f, 46));
var from = Camera.Main!.ToScreen(vase.transCenter.Position);
Press(from.X, from.Y);
Move(from.X - 60, from.Y - 30, .3);
var seen = vase.m_objShape.Position;
Release();
Input.Roll(2);
Step();
Expect(MathF.Abs(vase.m_objShape.Position.Z - 48) < .1f, "two notches of the wheel are two units");
seen = vase.m_objShape.Position;

// a click on the floor says where the next one comes
Press(330, 500);
Release();
Tap(World.FindAny<RowList>()!.Node.GetAll<Label>().Find(l => l.Text == "cake")!.Node);
Until(() => Standing().Any(t => t.m_targetData.ResourceName.Contains("cake")), 2);
var cake = Standing().First(t => t.m_targetData.ResourceName.Contains("cake")).m_objShape.Position;
Tap("save");

string[] after = File.ReadAllLines(file);
string[] gone = [.. before.Except(after)], come = [.. after.Except(before)];
Print(string.Join('\n', come));
Expect(gone is [Vase] && come is [_, _] && after.Length == before.Length + 1, $"two lines differ, not {string.Join('\n', come)}");
Expect(come[0].StartsWith("vase              at   ") && come[0].EndsWith(" 48   size 0.7") && come[1].StartsWith("cake              at "), "spaces and words stay");
Expect(new Tables.Sources(content).Complaints.Count == 0, "the build takes it");

Desk.Put(Desk.For(file));
Step(.2);
Expect(Vector3.Distance(At(seen).m_objShape.Position, seen) < .1f && Vector3.Distance(At(cake).m_objShape.Position, cake) < .1f, "all stand where they were seen");

// somebody else writes while a target was moved and not saved: both stay
from = Camera.Main!.ToScreen(At(new(-3.1f, 7.4f, 38)).transCenter.Position);
Press(from.X, from.Y);
Move(from.X + 40, from.Y, .2);
Release();
File.WriteAllText(file, File.ReadAllText(file).Replace("shots   11", "shots   9"));
Step(.2);
Tap("save");
Expect(File.ReadAllText(file) is var both && both.Contains("shots   9") && !both.Contains("vase              at  -3.1"), "what both have changed stays");

// a level that can't be read shows what could be, and isn't written over
string broken = both.Replace("friend-pointing", "fiend-pointing");
File.WriteAllText(file, broken);
Step(.5);
Tap("save");
Expect(Find<Label>("wrong")!.Text.StartsWith("- 069.txt(37): there is no target fiend-pointing"), $"it tells file and line, not {Find<Label>("wrong")!.Text}");
Expect(Standing().Count() > 10 && File.ReadAllText(file) == broken, "the others stand there, and the file is as it was");
File.WriteAllText(file, both);
Step(.2);

Key("P");
var shooter = Begin();
shooter.mCurPlayer!.curScore += DataManager.Instance.csvData!.GetLevelByID(69)!.AttributeValueData[0];
Win(shooter, 69);
Expect(Core.Player.getMedal(69) >= ShootPhase.Copper, "it can be won");

// in another level all is held still, the plate takes its post along, and whoever flies away comes back
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Find<Label>("state") != null, 5);
Expect(Find<Label>("state")!.Text.EndsWith(" hit"), $"the desk tells how many shots have hit, not {Find<Label>("state")!.Text}");
Desk.Put(Desk.For(Path.Combine(content, "levels/08-cable-car/071.txt")));
Step(.5);
Key("Q");
var post = Standing().First(t => t.m_targetData.ResourceName != "plate_1" && Vector3.Distance(t.m_objShape.Position, new(-1.8f, 10.4f, 42)) < .1f);
var plate = Standing().First(t => t.FatherObj == post).m_objShape;
var (was, hour) = (plate.Position, Time.Now);
from = Camera.Main!.ToScreen(Standing().First(t => t.FatherObj == post).transCenter.Position);
Press(from.X, from.Y);
Move(from.X - 50, from.Y, .2);
Release();
Expect(Time.Now == hour && plate.Position.X < was.X - 1 && MathF.Abs(plate.Position.X - was.X - (post.m_objShape.Position.X + 1.8f)) < .01f, "what stands on it comes along");
Key("Q");
var eye = Camera.Main.Node;
var home = (eye.Position, eye.Rotation);
Input.Press(Engine.Key.W);
Step(1);
Input.Release(Engine.Key.W);
Expect(eye.Position.Z is > 19 and < 21 && MathF.Abs(eye.Position.Y - home.Position.Y) < 1, $"he flies 20 units a second above the ground, not to {eye.Position}");
Key("Home");
Expect((eye.Position, eye.Rotation) == home, "and is back at once");

// he sends the player to another corner of the field, and all that stands before him comes along
Input.Press(Engine.Key.D);
Step(.4);
Input.Release(Engine.Key.D);
Input.Press(Engine.Key.Left);
Step(.5);
Input.Release(Engine.Key.Left);
Expect(Find<Label>("state")!.Text is var told && told.StartsWith("eye 8.0 "), $"it tells where he is, not {told}");
string other = Path.Combine(content, "levels/08-cable-car/071.txt");
Vector3[] Picture() => [.. Standing().Where(static t => t.FatherObj == null).Select(static t => Camera.Main!.ToScreen(t.m_objShape.Position)).OrderBy(static p => p.X).ThenBy(static p => p.Y)];
Key("Home");
Step(.1);
var picture = Picture();
Input.Press(Engine.Key.D);
Step(.4);
Input.Release(Engine.Key.D);
Input.Press(Engine.Key.Left);
Step(.5);
Input.Release(Engine.Key.Left);
Key("C");
Step(.5);
Tap("save");
string[] rules = [.. File.ReadLines(other).Where(static l => l.StartsWith("eye") || l.StartsWith("looks"))];
Expect(rules is [_, "looks   0 -10 0"], $"the text says where he looks: {string.Join('\n', rules)}");
Expect(Picture().Zip(picture).All(static p => Vector3.Distance(p.First, p.Second) < 3), "his picture is what it was");
Expect(new Tables.Sources(content).Complaints.Count == 0, "the build takes it");

TargetObject At(Vector3 place) => Standing().Where(t => t.isRealTarget || t.m_targetData.ResourceName.Contains("cake")).MinBy(t => Vector3.Distance(t.m_objShape.Position, place))!;
