// The card of a level opens at once, and costs nothing while nobody touches it.
#load "../map.csx"
using QVCore;
using vettle;

const int Level = 55;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Level - 1;
Scenes.Load("Game");
Step(1.5);
var times = new List<double>();
for (int i = 0; i < 4; i++)
{
    var cell = CellOf(Level);
    times.Add(Effort.Of(() =>
    {
        cell.OnLevelEnter();
        World.Step(draw: false);
    }));
    Step(3);
    long bytes = Heap.BytesOf(60);
    Expect(bytes == 0, $"a card that rests allocates nothing, not {bytes} bytes");
    Key("Escape");
    Step(.6);
}
Print($"it opens within {times[0]:F0} ms of processor time, and later within {times.Skip(1).Min():F0}");
Expect(times[0] < 40 && times.Skip(1).Min() < 5, "that is quick");
