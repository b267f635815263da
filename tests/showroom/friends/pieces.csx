// The pictures of all pieces at 58 and 76 units, heads and skill signs.
using System.Numerics;
using QVCore;
Resources.AddFolder(System.IO.Path.Combine(Content.Root, "tests", "showroom"));
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var c in World.Roots.SelectMany(r => r.GetAll<Canvas>()).ToList()) c.Node.Shown = false;
var sheet = new Node("sheet"); sheet.Add(new Canvas { Order = 50 });
Node At(float x, float y, float w, float h, string name = "n") { var n = new Node(name, sheet); var r = new Rect(); n.Add(r); r.Size = new(w, h); n.LocalPosition = new(x - 320, 568 - y, 0); return n; }
At(320, 568, 640, 1136).Add(new Image { Colour = Color.Parse("#fff4dc") });
void Picture(string name, float x, float y, float size) => At(x, y, size, size).Add(new Image { Sprite = Resources.Load<Sprite>(name)! });
string[] all = ["bunny-ears", "bunny-overall", "bunny-paws", "bunny-slippers", "", "police-cap", "police-coat", "police-gloves", "police-boots", "",
    "punk-wig", "punk-jacket", "punk-bracelet", "punk-trousers", "punk-boots", "sport-headband", "sport-jersey", "sport-skirt", "sport-wristbands", "sport-socks"];
for (int i = 0; i < all.Length; i++) if (all[i] != "") { Picture("mate/" + all[i], 70 + i % 5 * 125, 70 + i / 5 * 160, 96); Picture("mate/" + all[i], 70 + i % 5 * 125, 150 + i / 5 * 160, 44); }
string[] heads = ["warrior", "bunny", "sport", "punk", "police"], signs = ["crown", "gold", "calm-wind", "times", "no-wind"];
for (int i = 0; i < 5; i++) { Picture("mate/" + heads[i], 70 + i * 125, 720, 100); Picture($"mate/{heads[i]}Gray", 70 + i * 125, 830, 100); Picture("skill/" + signs[i], 70 + i * 125, 950, 100); }
Picture("mate/fragment", 70, 1060, 84);
Step(.1);
Shot("friends-pictures");
