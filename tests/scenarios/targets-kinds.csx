// Every kind of target on shelves, page by page: each of its parts can be hit; it goes down, and comes back whole.
using System.Numerics;
using vettle;

const string Folder = "Prefabs/Targets/";
const int Level = 900, Columns = 3, Rows = 3, Page = Columns * Rows;
const float Width = 7.2f, Height = 11, Distance = 43, Eye = 40;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Scenes.Load("Bake_Military2");
StaticObjectManager.goField = Find("GoField");
var tables = DataManager.Instance.csvData!;
var eye = new Node("eye") { LocalPosition = new(0, Eye, 0), Tag = "MainCamera" };
eye.Add(new Camera { Fov = 50 });
for (int row = 0; row < Rows; row++)
{
    var shelf = new Node("shelf") { LocalPosition = new(0, Floor(row) - .3f, Distance), LocalScale = new(5.8f, .1f, 1.6f),
        Layer = Layers.Number("Ground") };
    shelf.Add(new Mesh { Model = "crate-small" });
    shelf.Add(new BoxCollider { Centre = new(0, 1.5f, 0), Size = new(4.2f, 3, 3) });
}

static float Floor(int row) => Eye + 5.5f - row * Height;

// What isn't there to be shot, such as posts and signs, has no points. Who fights back needs a battle.
static bool IsTarget(string path) =>
    Resources.Load<Node>(path)?.Get<vettle.TargetController>() is
        { TcType: not (vettle.TargetController.ObstacleType.CSMonster or vettle.TargetController.ObstacleType.CSMonsterBullet) } controller && controller.colliders.Exists(part => part.score >= 0);

// "robot,Robot@1,2,metal": what levels call it, its template, its lives
HashSet<string> sturdy = [.. Directory.GetFiles(Path.Combine(Content.Root, "content/levels"), "kinds*.csv", SearchOption.AllDirectories).SelectMany(File.ReadLines)
    .Select(line => line.Split(',')).Where(cells => cells is [_, _, "2", ..]).Select(cells => cells[1].Split('#')[0])];
bool IsSturdy(string name) => sturdy.Contains(name) || name.StartsWith("Mate_");

string[] kinds = [.. Resources.All(".xml").Select(x => x.Path).Where(p => p.StartsWith(Folder) && IsTarget(p))
    .Select(p => p[Folder.Length..]).Order()];
Print($"{kinds.Length} kinds");
foreach (string kind in kinds)
    Expect(Resources.Load<Node>(Folder + kind)!.Get<vettle.TargetController>()!.colliders is var parts && parts.DistinctBy(static part => part.collider).Count() == parts.Count, $"{kind}: each part has one price");
var mediator = new ShootMediator(eye) { challenge = new() { ID = Level }, CurPlayer = new() { choosenFieldID = Level } };
tables.Level.Add(new() { ID = Level, fov = 50 });

foreach (var (page, names) in kinds.Chunk(Page).Index())
{
    tables.TargetGroup.RemoveAll(member => member.GroupID == Level);
    int[] ids = [.. Enumerable.Range(Level * 10000 + page * 100, names.Length)];
    foreach (var (i, name) in names.Index())
    {
        float middle = Resources.Load<Node>(Folder + name)!.Get<TargetData>()!.shape.center!.Position.Y;
        float lift = middle < -1 ? Height - 1 : middle < .5f || name.EndsWith("fly") ? 3.5f : 0;         // hangs, or has no foot
        tables.TargetData.Add(new()
        {
            ID = ids[i], ResourceName = name, Life = IsSturdy(name) ? 2 : 1, Attrib = 2 + 8, Scale = MathF.Min(1, 4.5f / middle is > 0 and var fits ? fits : 1), CtrlAniSpeed = 1,
                CtrlAniFileName = "none",
            PosX = (i % Columns - 1) * Width, PosY = Floor(i / Columns) + lift, PosZ = Distance,
        });
        tables.TargetGroup.Add(new() { ID = ids[i], GroupID = Level, TargetID = ids[i] });
    }
    tables.Level.Find(level => level.ID == Level)!.roundTargetIds = string.Join('&', ids);
    tables.Index();

    mediator.baseView = new() { transTarget = new(TargetManager.GroupName) };
    var targets = TargetManager.Instance(mediator)!;
    targets.load(Level, "", null, 0);
    Expect(targets.targets.Count == names.Length, $"all kinds of page {page} can be made");
    foreach (var target in targets.targets) Expect(target.ModelCenter != null,
        $"explosions reach {target.m_objShape}: it has a node modelCenter");

    targets.showRoundTarget(0);
    Step(1.6);                                                      // some fill themselves with air first, and their hats hop
    foreach (var (i, target) in targets.targets.Index())            // some are placed by their middle, or hang lower than they stand
    {
        float sinks = Floor(i / Columns) - target.targetCtrl!.colliders.Min(part => part.collider.Bounds.Low.Y);
        if (sinks > 0) target.SetPos(target.getWorldPos() + new Vector3(0, sinks, 0), world: true);
    }
    Shot($"kinds{page}");
    targets.roundCollision(0, true);
    foreach (var target in targets.targets)
        foreach (var part in target.targetCtrl!.colliders.Where(static p => p.collider.Node.IsShown && p.collider.Node.Name != "shine"))      // a helmet takes the place of a hat, and a shine reaches its neighbours
        {
            // of a ring, what the next one leaves free
            var (low, high) = (part.collider.Bounds.Low, part.collider.Bounds.High);
            bool isRing = part.collider.Node.Name is "edge" or "ring";
            var at = new Vector3((low.X + high.X) / 2, isRing ? high.Y - (high.Y - low.Y) * .08f : (low.Y + high.Y) / 2, low.Z);
            Expect(Physics.Ray(eye.Position, at - eye.Position, 300, out var hit), $"a shot at {part.collider.Node} hits something");
            Expect(target.FindCollider(hit.Collider), $"a shot at {part.collider.Node} hits {hit.Collider.Node}");
        }

    void HitAll(Func<TargetObject, bool> whom, Func<TargetObject, TargetColliderEntity> where)
    {
        foreach (var target in targets.targets.Where(whom))
        {
            var part = where(target);
            var at = part.collider.Bounds.Centre;
            var data = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, 0, eye.Position, at, at, at, 0);
            data.listResults.Add(ShootResult.GetData(target.ID, Vector3.Normalize(at - eye.Position), at, 0, -1, part.score,
                part.collider));
            target.MultiOnCollider(data, data.listResults[0], 0);
        }
    }

    static bool IsAlone(TargetObject target) => target.targetCtrl!.TcType != vettle.TargetController.ObstacleType.OilDrum;     // others fell with it
    HitAll(IsAlone, target => target.targetCtrl!.colliders[0]);
    Step(.2);
    Shot($"kinds{page}-hit");
    foreach (var target in targets.targets.Where(IsAlone))
        Expect(target.IsDead == (target.MaxLife == 1), $"{target.m_objShape} {(target.IsDead ? "falls" : "stands")} after one hit");
    Step(.5);
    if (names.Contains("dummy_1")) Expect(QV.Sound.SoundManager.IsPlaying("fall"), "boards are heard when they reach the ground");
    Step(.5);
    HitAll(static _ => true, target => target.targetCtrl!.colliders.MaxBy(part => part.score)!);
    Expect(targets.targets.All(t => t.IsDead), "nothing stands after the second one");
    foreach (var target in targets.targets) Expect(target.m_objShape.FindDeep("price") is not { IsShown: true }, $"the number over {target.m_objShape} goes with it");
    Step(.12);
    Shot($"kinds{page}-down");
    Step(.5);
    Shot($"kinds{page}-down2");
    Step(3);
    targets.showRoundTarget(0);
    Step(.6);
    Shot($"kinds{page}-back");
    foreach (var target in targets.targets)
    {
        var toy = target.aniPlayer!.Node;
        bool stands = toy.LocalScale == Vector3.One && toy.LocalAngles.X == 0;
        Expect(toy.IsShown && toy.Get<Mesh>()!.On && stands, $"{target.m_objShape} is whole again");
        Expect(target.m_objShape.FindDeep("price") is null or { IsShown: true }, $"{target.m_objShape} has its number again");
    }
    mediator.baseView.transTarget.DestroyNow();
    Step(6);        // until the last pieces have vanished
}
