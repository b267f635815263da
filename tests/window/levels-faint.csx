// A target that nobody can make out is named, with its level's file and a figure.
#load "../faint.csx"
using QVCore;
using vettle;

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(69);
Until(() => Standing(shooter).Any(), 9);
Step(1);
Expect(Faint(69, Shot("levels-seen")!, shooter).Count == 0, "everything stands out in level 69");
foreach (var mesh in Standing(shooter).First().m_objShape.GetAll<Mesh>()) mesh.OwnMaterial().Values["_Color"] = new(1, 1, 1, .1f);
var faint = Faint(69, Shot("levels-faint")!, shooter);
Expect(faint is [var one] && one.StartsWith("content/levels/07-rush-hour/069.txt: Vase_1 at "), $"one vase is told, not {string.Join(" | ", faint)}");
