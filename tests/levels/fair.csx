// Every wave of every level keeps what the line "promise" in its file says: how large its targets look, how quickly they move, how long
// they can be seen, how far away they stand, and how far from the friend. Nothing stands in something else, and after any drum copper is
// still within reach.
#load "../fair.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (int level in Numbers)
{
    if (PromiseOf(level) is not { Length: > 0 } promise) continue;
    Print($"{level}");
    int waves = Tables().GetLevelByID(level)!.roundTargetIds.Split('|').Length;
    for (int wave = 0; wave < waves; wave++) Measure(level, wave, promise);
    Explode(level);
}
Expect(broken.Count == 0, string.Join("; ", broken));
