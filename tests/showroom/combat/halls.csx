// The hall at its three hours, empty, with its gate half open, and with a battle in it.
#load "stage.csx"
Node Figure(string model, string clip, float time, float x, float z, float yaw = 0) {
    var n = new Node("figure") { LocalPosition = new(x, 0, z), LocalAngles = new(0, yaw, 0) };
    n.Add(new Mesh { Model = model });
    var p = new ClipPlayer { Clips = [clip] }; n.Add(p);
    p.States[0].Speed = 0; p.States[0].Time = time; p.Play(p.States[0].Name);
    return n;
}
void Set(Node node, float time) { var p = node.Get<ClipPlayer>()!; p.States[0].Speed = 0; p.States[0].Time = time; p.Play(p.States[0].Name); }
var eye = new Node("eye") { Tag = "MainCamera", LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0) };
eye.Add(new Camera { Mask = ~Layers.Mask(["Weapon"]) });
var near = new Node("gun camera", eye); near.Add(new Camera { Mask = Layers.Mask(["Weapon"]), Order = 1, Backdrop = Backdrop.Depth, Near = .2f, Far = 30 });
foreach (string hour in new[] { "noon", "evening", "night" })
{
    var place = Made("Places/shift-" + hour);
    Step(.1);
    Shot("hall-" + hour);
    var all = new List<Node>();
    Set(place.FindDeep("doorLeft")!, .7f);
    if (hour != "noon") Set(place.FindDeep("bossDoorNode")!, hour == "evening" ? .75f : 1.5f);
    all.Add(Figure("walker", "walker/limp", .4f, -8, 47, -6));
    if (hour == "noon") { all.Add(Figure("walker", "walker/shuffle", 1, 5, 62)); all.Add(Figure("walker", "walker/swipe", .5f, 3, 29)); all.Add(Figure("robot", "robot/march", .3f, 12, 56, 20)); }
    if (hour == "evening") { all.Add(Figure("nutcracker", "nutcracker/march", .2f, 1, 58)); all.Add(Figure("nutcracker", "nutcracker/shoot", .4f, 10, 44, 10)); all.Add(Figure("robot", "robot/throw", .72f, -12, 60)); }
    if (hour == "night") { all.Add(Figure("showman", "showman/strut", .3f, 1, 70)); all.Add(Figure("nutcracker", "nutcracker/duck", .5f, 10, 46, 8)); all.Add(Figure("nutcracker", "nutcracker/march", .5f, -12, 60, -8)); }
    var gun = Made("Prefabs/Weapons/" + (hour == "noon" ? "pepper-mill" : hour == "evening" ? "barrel-organ" : "fire-pump"), eye);
    (gun.LocalPosition, gun.LocalScale) = (new(0, -8.5f, 1.6f), new(5));
    Step(.2);
    Shot("fight-" + hour);
    foreach (var n in all) n.DestroyNow();
    gun.DestroyNow(); place.DestroyNow();
}
