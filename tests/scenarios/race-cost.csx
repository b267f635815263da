// Race and list stand at once, cost nothing while they rest, and scroll without a hitch.
#load "../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Openings.Race;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Find("btnRanking") != null, 8);
Step(1);
var door = Find("btnRanking")!.Get<Button>()!;
double race = Effort.Of(() =>
{
    door.Fire();
    World.Step(draw: false);
});
Step(1);
int triangles = World.Roots.SelectMany(static r => r.GetAll<Mesh>()).Where(static m => m.Node.IsShown).Sum(static m => m.Data?.Indices.Length / 3 ?? 0);
Clock("2026-03-03T22:00:00");
Step(2);
var button = Find("btnLeaderboard")!.Get<Button>()!;
double list = Effort.Of(() =>
{
    button.Fire();
    World.Step(draw: false);
});
Step(1);
var scroll = World.FindAny<Top50Controller>()!.rows.Scroll;
GC.Collect();                                   // what loading has left would come up at any step
double slowest = 0;
for (int i = 0; i < 240; i++)
{
    if (i % 60 == 0) scroll.Speed = new(0, i % 120 == 0 ? 2400 : -2400);
    slowest = Math.Max(slowest, Effort.Of(static () => World.Step(draw: false)));
}
Key("Escape");
Step(1);
long bytes = Heap.BytesOf(30);                  // half a second in which no clock changes
Print($"the race takes {race:F0} ms of processor time, {triangles} triangles and {bytes} bytes a half second, the list {list:F0} ms and {slowest:F1} a step while it scrolls");
Expect(race < 100 && list < 50, "that is quick");
Expect(slowest < 8, $"a step of {slowest:F1} ms is a hitch");
Expect(triangles < 200_000 && bytes == 0, $"{triangles} triangles, {bytes} bytes");
