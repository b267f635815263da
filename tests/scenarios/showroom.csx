// Forty toys move, and one can be shot.
using System.Diagnostics;

Hall.Open();
Step(1);
var toys = World.Roots.SelectMany(r => r.GetAll<Toy>()).ToList();
Expect(toys.Count == 40, $"there are {toys.Count} toys");

var gun = Find<Popgun>("camera")!;
var duck = Find<Toy>("duck3")!;
var at = Camera.Main!.ToScreen(duck.Node.ToWorldPoint(new(0, 1.5f, 0)));
Press(at.X, at.Y);
Release();
Expect(gun.Prey != null, "the shot hits something");
Print(gun.Prey!.Node.Name);

Step(2);
long before = GC.GetAllocatedBytesForCurrentThread();
var watch = Stopwatch.StartNew();
Step(10);
double ms = watch.Elapsed.TotalMilliseconds / 600;
long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / 600;
Print($"{ms:0.000} ms and {bytes} bytes a step");
Expect(ms < 1, "a steady step takes less than a millisecond");
Expect(bytes == 0, "a steady step allocates nothing");
