// An empty stage in the running game: #load "stage.csx"
using System.Numerics;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var c in World.Roots.SelectMany(r => r.GetAll<Camera>()).ToList()) c.On = false;
foreach (var c in World.Roots.SelectMany(r => r.GetAll<Canvas>()).ToList()) c.Node.Shown = false;
foreach (var r in World.Roots.Where(r => r.GetAll<Mesh>().Any() || r.GetAll<Particles>().Any()).ToList()) r.Destroy();
Node Made(string path, Node? parent = null) => (Resources.Load<Node>(path) ?? throw new Exception(path)).Instantiate(parent);
