// What a level alone needs goes some levels after it, so a long evening takes no more room than a short one.
#load "../levels.csx"
using QVCore;

const int First = 10, Many = 40, Room = 12;             // levels, and the megabytes that one may need more than another
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
double few = 0;
for (int i = 1; i <= Many; i++)
{
    BeginLevel(230 + i * 6);                            // hardly two of them share their targets
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    if (i == First) few = Kept();
}
double many = Kept();
Print($"{few:0} MB are kept after {First} levels, {many:0} after {Many}");
Expect(many < few + Room, "levels leave nothing behind");

static double Kept()
{
    GC.Collect();
    GC.WaitForPendingFinalizers();
    return GC.GetTotalMemory(forceFullCollection: true) / 1048576.0;
}
