// Everybody of the night shift side by side, and below them their outlines at 40 metres as the bare eye sees them.
#load "stage.csx"
Node Figure(string model, string clip, float time, float x, float y, float z, float yaw = 0) {
    var n = new Node("figure") { LocalPosition = new(x, y, z), LocalAngles = new(0, yaw, 0) };
    n.Add(new Mesh { Model = model });
    if (clip != "") { var p = new ClipPlayer { Clips = [clip] }; n.Add(p); p.States[0].Speed = 0; p.States[0].Time = time; p.Play(p.States[0].Name); }
    return n;
}
var place = Made("Places/shift-dusk");
place.FindDeep("fence")!.Shown = false;
var eye = new Node("eye") { Tag = "MainCamera", LocalPosition = new(0, 10.5f, 4), LocalAngles = new(6, 0, 0) };
eye.Add(new Camera { Fov = 46 });
Figure("showman", "showman/pose", 1, -4.4f, 0, 55, 6); Figure("walker", "walker/march", .3f, 3.4f, 0, 64, -4);
Figure("nutcracker", "nutcracker/march", .14f, 1.6f, 0, 37, -6); Figure("nutcracker", "nutcracker/shoot", .5f, -4.7f, 0, 35, 24);
var robot = Figure("robot", "robot/throw", .62f, 7.4f, 0, 47, -14);
var held = new Node("pie", robot.FindDeep("handR")!) { LocalPosition = new(0, -1.1f, 0), LocalAngles = new(0, 90, 90) }; held.Add(new Mesh { Model = "pie" });
Figure("pie", "pie/flies", .1f, 1.2f, 12.6f, 30); Figure("siphon", "", 0, 4.6f, 0, 30, -20);
Step(.1);
Shot("lineup");
foreach (var r in World.Roots.Where(r => r.Name == "figure").ToList()) r.DestroyNow();
foreach (var n in place.Children.ToList()) n.Shown = false;
place.Get<Mesh>()!.On = false;
var light = place.Get<Daylight>()!; (light.SunColour, light.Zenith, light.Horizon, light.Ground, light.Around) = (default, default, default, default, default);
(light.FogDensity, light.Vignette) = (0, 0);
var far = eye.Get<Camera>()!; (far.Orthographic, far.Size, far.Backdrop, far.Colour) = (true, 1136 / 2f / 34 * 5, Backdrop.Colour, Color.Parse("#f2e2c4")); (eye.LocalPosition, eye.LocalAngles) = (new(0, 6, -60), default);
var all = new[] { ("walker", "walker/march"), ("robot", "robot/march"), ("nutcracker", "nutcracker/march"), ("nutcracker", "nutcracker/shoot"), ("showman", "showman/strut"), ("showman", "showman/slam"), ("friend-police", "friend/idle"), ("dummy", "dummy/rocks") };
for (int i = 0; i < all.Length; i++) Figure(all[i].Item1, all[i].Item2, all[i].Item2.EndsWith("slam") ? .5f : .4f, (i - 3.5f) * 11, 0, 20);
Step(.1);
Shot("outlines");
