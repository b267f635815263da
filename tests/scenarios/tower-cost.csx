// The tower stands at once, also with all its discs and the first time, and costs nothing while nobody touches it.
#load "../tower.csx"
using QVCore;
using vettle;
using static vettle.DungonManager;

ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
Core.Player.maxlevel = 200;
var player = Player.instance;
player.SetDungonRound(7);
player.SetDungonMapID(7);
player.SetDungonPassedCells(36);
DungonManager.Instance.BuildDungon(refresh: true);
Scenes.Load("Game");
Step(1.5);
var times = new List<double>();
for (int i = 0; i < 3; i++)
{
    times.Add(Effort.Of(() =>
    {
        World.FindAny<UIBookMarkPanel>()!.LeaveFor("Prefabs/UI/DungonCanvas");
        World.Step(draw: false);
    }));
    Step(3);
    Expect(World.FindAny<DungonController>()!.cellParent.Node.Children.Count > 31, "all discs are there");
    long bytes = Heap.BytesOf(50);
    Print($"{bytes} bytes in 50 steps");
    Expect(bytes < 2000, $"a tower that rests allocates nothing but its clock's text, not {bytes} bytes");
    LeaveScreen();
    Step(1);
}
Print($"it stands within {times[0]:F0} ms of processor time, and later within {times.Skip(1).Min():F0}");
Expect(times[0] < 100 && times.Skip(1).Min() < 50, "that is quick");
