// New fragments of three of the Bunny's things fly, until the program ends: a little more than STEPS steps after she was chosen, somewhere in
// a step. From then on steps take as long as a player's disk needs for some fragments.
using System.Threading;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var piece in DataManager.Instance.csvData!.MateEquipment) piece.maxFragmentCount = piece.rewardFragmentCount = 9;
Core.Player.maxlevel = 3;
Storage.Together(() =>
{
    foreach (var (id, count) in new[] { (801, 9), (802, 5), (804, 9), (814, 4) }) Player.instance.AddEquipmentFragments(id, count);
});
Scenes.Load("Game_Mate");
Step(.5);
Tap("Btn_right");
int steps = int.Parse(Environment.GetEnvironmentVariable("STEPS")!);
for (int i = 0; i < steps; i++) Step();
new Thread(Kill).Start();
for (int i = 0; i < 1000; i++)
{
    Step();
    Thread.Sleep(1);
}
