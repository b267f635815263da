// Ten moments of each movement of the night shift: from the front above, from the side below.
using System.Numerics;
Hall.Open();
Step(.1);
foreach (var r in World.Roots.ToList()) r.Destroy();
Step();
const float Wide = 9.4f;                    // units from one figure to the next
new Node("day").Add(new Daylight { FogDensity = 0, FocusNear = .1f, FocusFar = 4000, Blur = 0, Vignette = 0, Exposure = .8f, ShadowCentre = new(0, 0, 40), ShadowSize = 150,
    Sun = new(-.5f, .7f, -.55f), Zenith = new(.2f, .4f, .6f), Horizon = new(.5f, .62f, .7f) });
var floor = new Node("floor"); floor.Add(new Mesh { Model = "carton" }); (floor.LocalPosition, floor.LocalAngles, floor.LocalScale) = (new(200, -201.5f, 60), new(0, 0, 90), new(130, 160, 160));
var eye = new Node("eye") { Tag = "MainCamera", LocalPosition = new(0, 62, -168), LocalAngles = new(17, 0, 0) };
eye.Add(new Camera { Orthographic = true, Size = 42, Far = 900 });
string only = Environment.GetEnvironmentVariable("ONLY") ?? "";
foreach (var (model, clip, length) in new[] {
    ("nutcracker", "nutcracker/march", .92f), ("nutcracker", "nutcracker/shoot", 1.5f), ("nutcracker", "nutcracker/duck", 1.7f), ("nutcracker", "nutcracker/hop", 1.12f),
    ("nutcracker", "nutcracker/fall-front", 1.3f), ("nutcracker", "nutcracker/fall-back", 1.82f), ("nutcracker", "nutcracker/wait", 1.5f),
    ("showman", "showman/strut", 1.42f), ("showman", "showman/slam", 1.74f), ("showman", "showman/bow", 1.22f), ("showman", "showman/pose", 3f),
    ("robot", "robot/throw", 1.74f) })
{
    if (!clip.StartsWith(only)) continue;
    var all = new List<Node>();
    bool tall = model == "showman";
    float wide = Wide * (tall ? 1.25f : 1), deep = tall ? 62 : 39;
    eye.Get<Camera>()!.Size = tall ? 52 : 40;
    for (int i = 0; i < 20; i++)
    {
        int row = i / 5;
        var n = new Node("figure") { LocalPosition = new((i % 5 - 2) * wide, 0, 96 - row * deep + (tall ? 20 : 0)), LocalAngles = new(0, row < 2 ? 0 : 90, 0) };
        n.Add(new Mesh { Model = model });
        var player = new ClipPlayer { Clips = [clip] };
        n.Add(player);
        var state = player.States[0];
        state.Speed = 0;
        state.Time = length * (i % 10) / 9.01f;
        player.Play(state.Name);
        all.Add(n);
    }
    Step(.05);
    Shot(clip.Replace('/', '-'));
    foreach (var n in all) n.DestroyNow();
}
