// Forty toys move, and one can be shot.
using System.Diagnostics;

Hall.Open();
Step(1);
var toys = World.Roots.SelectMany(r => r.GetAll<Toy>()).ToList();
Expect(toys.Count == 42, $"there are {toys.Count} toys and figures");
Shot("showroom");

var gun = Find<Popgun>("camera")!;
Tap("bottle3");
Expect(gun.Prey == Find<Toy>("bottle3"), "the shot hits the bottle");
var heard = Sound.Heard.ToArray().ToDictionary(v => v.Clip.Name);
Expect(heard.ContainsKey("shot_light") && heard.ContainsKey("hit_bottle"), "both are heard");
Expect(heard["hit_bottle"].Left < heard["shot_light"].Left, "the bottle is farther away than the gun");

Step(.2);
Shot("broken");
Tap("bottle3");
Expect(gun.Prey != Find<Toy>("bottle3"), "what is broken can't be hit");
Until(() => !Find<Breakable>("bottle3")!.IsBroken, 4);

Step(2);             // until its pieces are gone
var watch = Stopwatch.StartNew();
long bytes = Heap.BytesOf(600) / 600;
double ms = watch.Elapsed.TotalMilliseconds / 600;
Print($"{ms:0.000} ms and {bytes} bytes a step");
Expect(ms < 1, "a steady step takes less than a millisecond");
Expect(bytes == 0, "a steady step allocates nothing");

// The four views that the game must live up to.
foreach (var place in new[] { "Battle", "Scope", "Map", "Workshop" })
{
    Scenes.Load(place);
    Step(.5);
    Shot(place.ToLower());
}
