// Each friend on her stage: blank, half dressed, complete; and how she stands in a field.
#load "stage.csx"
using vettle;
Visit();
foreach (var canvas in World.Roots.SelectMany(static r => r.GetAll<Canvas>()).ToList()) canvas.Node.Shown = false;
var mount = Find("room/mount")!;
foreach (var old in mount.Children) old.Destroy();
Find("room/eye")!.Get<Camera>()!.Fov = 38;
var bare = Resources.Load<Material>("Prefabs/GameMate/unpainted")!;
foreach (var mate in tables.GameMate)
{
    var field = new Node("field", mount) { LocalPosition = new(3.9f, 0, 0) };
    field.Add(new Mesh { Model = "friend-" + mate.name.ToLowerInvariant() });
    field.Add(new Machine { Graph = "Animators/mate" });
    Node[] all = [Stand(mate, -3.9f, 0b11111), Stand(mate, -1.3f, 0b01010), Stand(mate, 1.3f, 0), field];
    Step(.5);
    Shot("sheet-" + mate.name.ToLowerInvariant());
    foreach (var node in all) node.DestroyNow();
}

Node Stand(GameMateDefine mate, float x, int blank)
{
    var node = Resources.Load<Node>("Prefabs/GameMate/" + mate.name)!.Instantiate(mount);
    node.LocalPosition = new(x, 0, 0);
    var pieces = node.Children.Select(static c => c.Get<Mesh>()).OfType<Mesh>().ToList();
    for (int i = 0; i < pieces.Count; i++) if ((blank >> i & 1) == 1) pieces[i].Material = bare;
    return node;
}
