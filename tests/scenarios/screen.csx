// A sheet opens over the toys; its lists scroll, its buttons answer, and what lies under it is out of reach.
Hall.Open();
Step(.5);
var menu = World.FindAny<Menu>()!;
var gun = Find<Popgun>("camera")!;
Tap("open");
Step(.3);
Tap("chip1");
Expect(menu.Told.Text == "Bottle" && menu.Taps == 1, "a chip answers");
Expect(Find("chip5") != null && Pointer.Obstacle(Find("chip5")!) != null, "the strip's end is cut off");

Press(500, 896);
Move(100, 896, .3);
Release();
Step(1);
Tap("chip5");
Expect(menu.Told.Text == "Duck" && menu.Taps == 2, "dragging the strip is no tap, and brings its end into view");

Expect(Find("row0") != null && Find("row20") == null, "the list starts at its top");
for (int i = 0; i < 4; i++)
{
    Press(300, 250);
    Move(300, 800, .15);
    Release();
}
Step(2);
Expect(Find("row0") == null && Find("row35") != null, "flicks bring the list forward");
Shot("screen");
Tap("open");
Expect(Find("sheet") == null, "the sheet is closed");
