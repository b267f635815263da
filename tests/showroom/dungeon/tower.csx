// The tower: first visit, before a gate, half-way, in its four moods, and while discs fall to pieces.
#load "lib.csx"
Begin();
void Show(string name, int stand, int mood, params int[] broken)
{
    var tower = Tower(stand, mood, broken);
    Step(1);
    Shot(name);
    tower.DestroyNow();
}
int[] gone = [2, 4, 5, 7, 9, 10, 12, 13, 16, 17];
Show("tower-first", 1, 1);
Show("tower-boss", 6, 1, 2, 4, 5, 7);
Show("tower-midway", 18, 2, gone);
Show("tower-evening", 22, 3, [.. gone, 19, 20]);
Show("tower-night", 29, 4, [.. gone, 19, 20, 23, 24, 26, 27]);

// He has left the lowest disc, and what he didn't choose falls to pieces.
var falls = Tower(3);
foreach (int id in new[] { 2, 4 })
{
    var cell = falls.Find($"map/cellParent/cell{id}")!;
    foreach (var n in new[] { "kindIcons", "kindIcons_gray", "selectEffect" }) cell.Find(n)!.Shown = false;
    foreach (var floor in cell.Find("floorBg")!.Children) floor.Shown = floor.Name == "floor_next";
    cell.Find("floorBg/floor_next")!.Get<ClipPlayer>()!.Play();
}
Step(.75);
Shot("tower-crumbles");
