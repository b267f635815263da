// 473 levels stand over their islands wherever the map is pulled to, carry the right numbers after the fastest flick, and cost nothing
// while they glide.
using System.Numerics;
using QVCore;
using vettle;

const int Levels = 473, Page = 9, PageLength = 66;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var (rules, row) = (tables.ChallengeData[0], tables.Level[0]);
tables.ChallengeData.RemoveAll(r => r.ID > Levels);     // they stand beside the map
tables.Level.RemoveAll(l => l.ID > Levels);
foreach (int id in Enumerable.Range(1, Levels).Except(tables.Level.Select(l => l.ID)).ToArray())
{
    tables.ChallengeData.Add(new() { ID = id, ConstraintType = rules.ConstraintType, ConstraintValue = rules.ConstraintValue, Condition = rules.Condition });
    tables.Level.Add(new() { ID = id, fittedWeapon = id % 5 == 0 ? 2 : 0, requireItems = row.requireItems });
}
tables.ChallengeData.Add(new() { ID = Levels + 1 });    // a rule without its level
tables.ChallengeData.Add(new() { ID = 999, ConstraintType = rules.ConstraintType, ConstraintValue = rules.ConstraintValue, Condition = rules.Condition });
tables.Level.Add(new() { ID = 999 });
tables.ChallengeData.Sort((a, b) => a.ID - b.ID);
tables.Index();

foreach (var (won, next, cloud) in new[] { (0, 1, false), (460, 461, false), (Levels, 0, true) })
{
    Core.Player.maxlevel = won;
    Global.currLevel = 0;
    double took = Effort.Of(() =>
    {
        Scenes.Load("Game");
        Step();
    });
    Print($"after {won} levels the map stands within {took:F0} ms of processor time");
    Step(.6);
    var map = World.FindAny<MapView>()!;
    Expect(next > 0 ? Find<Label>("mLevelText")!.Text == $"PLAY {next}" : Find("map-home") != null && map.CellOf(Levels) != null, "a sign tells the next level, or the end is in view");
    if (next > 0) Expect(map.CellOf(next) is { Node.Position.Y: > 100 and < 700 }, $"level {next} is in view, and in the lower half");
    Expect(map.CellOf(Levels + 1) == null, "a rule without its level is left out");
    Expect(map.CellOf(999) == null, "the map ends at the first number that is missing");
    Expect(map.Node.GetAll<ChallengeItem>(hidden: true).Count <= 3 * Page, "there are no more cells than can be seen");
}

var view = World.FindAny<MapView>()!;
var content = view.scroller.rect.Content;
var eye = Camera.Main!;
float worst = 0;
int measured = 0;
for (float at = 0; at < content.Height - 1032; at += 733)
{
    view.scroller.setContentAnchoredPosition(0, -at);
    Step();
    foreach (var cell in view.Node.GetAll<ChallengeItem>().Where(c => c.Node.Position.Y is > 0 and < 1136))
    {
        var (page, place) = ((cell.id - 1) / Page, (cell.id - 1) % Page + 1);
        var islands = Find("sea")!.Children.Single(c => c.IsShown && c.Find("places") != null && MathF.Abs(c.LocalPosition.Z - page * PageLength) < 1);
        var seen = eye.ToScreen(islands.Find("places")!.Children[place].Position + new Vector3(0, 1.35f, 0));
        worst = MathF.Max(worst, Vector2.Distance(new(seen.X, seen.Y), new(cell.Node.Position.X, cell.Node.Position.Y)));
        measured++;
    }
}
Expect(measured > 300 && worst < 4, $"{measured} cells lie at most {worst:F1} units beside their places");

view.scroller.setContentAnchoredPosition(0, 0);
view.scroller.rect.Speed = new(0, -40000);
Step(2);
foreach (var cell in view.Node.GetAll<ChallengeItem>()) Expect(cell.Node.GetAll<Label>().Exists(l => l.Text == $"{cell.id}"), $"cell {cell.id} says so");
Step(3);

long taken = Heap.BytesOf(() =>
{
    for (int i = 0; i < 60; i++)
    {
        content.At += new Vector2(0, i < 30 ? 3 : -3);
        World.Step(draw: false);
    }
});
Expect(taken == 0, $"a gliding map allocates nothing, not {taken} bytes");
