// The friends are there at once, another one steps up at once, and they cost nothing while nobody touches them.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 3;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
int steps = 0;
double opens = Effort.Of(() =>
{
    for (Tap("BtnMate"); World.FindAny<GameMatePanel>() == null; steps++) World.Step(draw: false);
    World.Step(draw: false);
});
Step(3);
long bytes = Heap.BytesOf(120);
var (changes, most) = (new List<double>(), 0);
foreach (var head in Find("buttonPoint")!.Children.Where(static n => n.IsShown).Reverse().ToList())
{
    changes.Add(Effort.Of(() =>
    {
        head.Get<Button>()!.Fire();
        World.Step(draw: false);
    }));
    Step(.5);
    most = Math.Max(most, World.Roots.SelectMany(static r => r.GetAll<Mesh>()).Sum(static m => m.Data?.Indices.Length / 3 ?? 0));
}
Print($"they are there within {steps} more steps and {opens:F0} ms of processor time, another one within {changes.Max():F0}, show {most} triangles, and allocate {bytes} bytes");
Expect(opens < 100 && steps < 5 && changes.Max() < 50, "that is quick");
Expect(bytes == 0, $"a room that rests allocates nothing, not {bytes} bytes");
Expect(most < 200_000, $"{most} triangles are not too many");
