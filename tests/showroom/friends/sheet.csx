// Each friend on her stage: blank, half dressed, complete; and how she stands in a field.
#load "stage.csx"
foreach (var c in World.Roots.SelectMany(r => r.GetAll<Canvas>()).ToList()) c.Node.Shown = false;
Node Stand(string path, float x, int blank)
{
    var n = Resources.Load<Node>(path)!.Instantiate(mount);
    n.LocalPosition = new(x, 0, 0);
    int i = 0;
    foreach (var piece in n.Children.Where(c => c.Get<Mesh>() != null).ToList()) if ((blank >> i++ & 1) == 1) piece.Get<Mesh>()!.Material = bare;
    return n;
}
var eye = Find("room/eye")!.Get<Camera>()!;
eye.Fov = 38;
foreach (var f in Friends)
{
    var field = new Node("field", mount) { LocalPosition = new(3.9f, 0, 0) };
    field.Add(new Mesh { Model = "friend-" + f.Name.ToLower() });
    field.Add(new Machine { Graph = "Animators/mate" });
    Node[] all = [Stand("Prefabs/GameMate/" + f.Name, -3.9f, 31), Stand("Prefabs/GameMate/" + f.Name, -1.3f, 0b01010), Stand("Prefabs/GameMate/" + f.Name, 1.3f, 0), field];
    Step(.5);
    Shot("sheet-" + f.Name.ToLower());
    foreach (var n in all) n.DestroyNow();
}
