// Ten enemies, three pies and a burst in the air: what a picture of that costs.
#load "stage.csx"
var place = Made("Places/shift-dusk");
var eye = new Node("eye") { Tag = "MainCamera", LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0) };
eye.Add(new Camera { Mask = ~Layers.Mask(["Weapon"]) });
new Node("gun camera", eye).Add(new Camera { Mask = Layers.Mask(["Weapon"]), Order = 1, Backdrop = Backdrop.Depth, Near = .2f, Far = 30 });
var gun = Made("Prefabs/Weapons/pepper-mill", eye); (gun.LocalPosition, gun.LocalScale) = (new(0, -8.5f, 1.6f), new(5));
Node Figure(string model, string clip, float x, float y, float z) {
    var n = new Node("figure") { LocalPosition = new(x, y, z) };
    n.Add(new Mesh { Model = model });
    n.Add(new ClipPlayer { Clips = [clip], Auto = true });
    return n;
}
for (int i = 0; i < 5; i++) { Figure("nutcracker", "nutcracker/march", i * 4.4f - 9, 0, 44 + i % 2 * 12); Figure("walker", "walker/limp", i * 4 - 8, 0, 30 + i % 3 * 12); }
for (int i = 0; i < 3; i++) Figure("pie", "pie/flies", i * 4 - 5, 13 + i, 30);
var burst = Made("Prefabs/Effect/GoldExplodEffect"); burst.LocalPosition = new(0, 6, 40); burst.PlayEffects();
var hud = Made("UnPack/Dungeon/PracticeShootRoot");
Step(.4);
Shot("crowd");
var watch = System.Diagnostics.Stopwatch.StartNew();
long bytes = Heap.BytesOf(300);
Print($"a step: {watch.Elapsed.TotalMilliseconds / 300:0.00} ms, {bytes / 300} bytes");
