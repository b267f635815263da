// Every kind of target side by side: each of its parts can be hit and brings its points; it goes down, and comes back whole.
using System.Numerics;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Scenes.Load("Bake_Military2");
StaticObjectManager.goField = Find("GoField");

const string Folder = "Prefabs/Targets/";
var templates = Resources.All(".xml").Select(x => x.Path).Where(p => p.StartsWith(Folder) && !p.Contains("sign"));
string[] kinds = [.. templates.Select(p => p[Folder.Length..]).Order()];
var tables = DataManager.Instance.csvData!;
const int Level = 900, Columns = 4;
int[] ids = [.. Enumerable.Range(Level * 10000, kinds.Length)];
tables.Level.Add(new() { ID = Level, fov = 50, roundTargetIds = string.Join('&', ids) });
foreach (var (i, kind) in kinds.Index())
{
    bool hangs = kind.Contains("rope") || kind.StartsWith("Hanging");
    tables.TargetData.Add(new()
    {
        ID = ids[i], ResourceName = kind, Life = 2, Attrib = 2 + 8, Scale = 1, CtrlAniSpeed = 1, CtrlAniFileName = kind == "plate_1" ? "slide" : "",
        PosX = (i % Columns - 1.5f) * 6, PosY = i / Columns * 9 + (hangs ? 5 : 0) - 12, PosZ = 52,
    });
    tables.TargetGroup.Add(new() { ID = ids[i], GroupID = Level, TargetID = ids[i] });
}
tables.Index();

var eye = new Node("eye") { LocalPosition = new(0, 14, 0), Tag = "MainCamera" };
eye.Add(new Camera { Fov = 50 });
var group = new Node(TargetManager.GroupName) { LocalPosition = new(0, 13, 0) };
var mediator = new ShootMediator(eye)
{
    challenge = new() { ID = Level }, CurPlayer = new() { choosenFieldID = Level }, baseView = new() { transTarget = group },
};
var targets = TargetManager.Instance(mediator)!;
targets.load(Level, "30|70|90|130", null, 0);
var signs = targets.GetRoundTargets(-1);
Expect(signs.Count == 12 && signs.All(s => s.m_objShape.IsShown), "signs stand to both sides, up to the farthest distance");
Expect(signs[^1].getWorldPos().Y > 5, "where the ground rises, so do they");
targets.targets.RemoveAll(signs.Contains);
Expect(targets.targets.Count == kinds.Length, $"all {kinds.Length} kinds can be made");

void HitAll(string shot)
{
    foreach (var target in targets.targets)
    {
        var part = target.targetCtrl!.colliders[^1];
        var at = part.collider.Bounds.Centre;
        var data = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, 0, eye.Position, at, at, at, 0);
        data.listResults.Add(ShootResult.GetData(target.ID, Vector3.Normalize(at - eye.Position), at, 0, -1, part.score, part.collider));
        target.MultiOnCollider(data, data.listResults[0], 0);
    }
    Step(.1);
    Shot(shot);
}

targets.showRoundTarget(0);
Step(.5);
Shot("kinds");
var plate = targets.targets[Array.IndexOf(kinds, "plate_1")];
Expect(plate.transCenter.Position.X - plate.getWorldPos().X > 1, "one of them slides on its way");
targets.roundCollision(0, true);
foreach (var target in targets.targets)
    foreach (var part in target.targetCtrl!.colliders)
    {
        // of a ring, what the next one leaves free
        var (low, high) = (part.collider.Bounds.Low, part.collider.Bounds.High);
        bool isRing = part.collider.Node.Name is "edge" or "ring";
        var at = new Vector3((low.X + high.X) / 2, isRing ? high.Y - (high.Y - low.Y) * .08f : (low.Y + high.Y) / 2, low.Z);
        Expect(Physics.Ray(eye.Position, at - eye.Position, 300, out var hit), $"a shot at {part.collider.Node} hits something");
        Expect(hit.Collider == part.collider, $"a shot at {part.collider.Node} hits {hit.Collider.Node}");
    }

HitAll("kinds-hit");
Expect(targets.targets.All(t => t.aniPlayer!.IsFragile ? t.IsDead : t is { IsDead: false, Life: 1 }), "one hit doesn't bring them down, but what bursts");
Step(1);
HitAll("kinds-down");
Expect(targets.targets.All(t => t.IsDead), "the second one does");
Step(.4);
Shot("kinds-down2");
Expect(QV.Sound.SoundManager.IsPlaying("fall"), "boards are heard when they reach the ground");
Step(3);
targets.showRoundTarget(0);
Step(.5);
Shot("kinds-back");
foreach (var target in targets.targets)
{
    var toy = target.m_objShape.FindDeep("toy")!;
    bool stands = toy.LocalScale == Vector3.One && toy.LocalAngles.X == 0;
    Expect(toy.IsShown && toy.Get<Mesh>()!.On && stands, $"{target.m_objShape} is whole again");
}
