// A disc of the tower is dragged as smoothly as a battle is played: a picture of the desk takes less than one of a battle, and a step hardly anything.
#load "../desk.csx"
#load "../tower.csx"
using QVCore;
using Workbench;

Desk.Open(Desk.For(Path.Combine(CopyOfContent(), "tables/DungonMap.csv")), until: c => Until(c, 5));
Key("D0");                                      // the last map is the largest
Step(.5);
var at = Pointer.MiddleOf(Find("disc3")!)!.Value;
Press(at.X, at.Y);
Move(at.X + 20, at.Y + 20, .2);
double most = 0;
for (int i = 0; i < 60; i++) most = Math.Max(most, Effort.Of(() =>
{
    Input.Move(new(at.X + 20 + i, at.Y + 20));
    World.Step(draw: false);
}));
var desk = Weigh();
Shot("desk-tower-drag");
Release();
Key("P");
Until(() => World.FindAny<DungonController>() != null, 9);
Fight(4);
var battle = Weigh();
Print($"a step of a drag takes {most:0.0} ms at most; the desk {desk.Draws} draws and {desk.Triangles} triangles, a battle {battle.Draws} and {battle.Triangles}");
Expect(most < 8 && desk.Draws < battle.Draws && desk.Triangles < battle.Triangles, "that is smooth where a battle is");
