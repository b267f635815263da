// What follows a level opens at once, and costs nothing while nobody touches it; the machine's light costs what its click takes.
#load "../map.csx"
#load "../won.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 27;
Core.Player.create(1, 100, 100, 100, 27, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
Scenes.Load("Game");
Step(2);
Open("path", () => BattleResultPanel.ShowWinOrLose(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold }, () => { }, () => { }, () => { }), () => World.FindAny<BattleResultPanel>()!);
Open("box", () => RewardBoxViwe.Open(LuckyDraw.FillBox(20), () => { }), () => World.FindAny<RewardBoxViwe>()!);
Open("machine", () => SlotMachineView.Open(() => { }), () => World.FindAny<SlotMachineView>()!);

SlotMachineView.Open(() => { });
Step(1);
var machine = World.FindAny<SlotMachineView>()!;
Player.instance.SetKeys(3);
machine.OnDrawClick();
Step(2);
var cells = machine.Items.Children.Select(n => n.Get<SlotMachineItem>()!).ToArray();
long all = 0, most = 0;
int clicks = 0;
for (int step = 0; step < 240; step++)
{
    int lit = Array.FindIndex(cells, static c => c.SelectImg.Shown);
    long bytes = Heap.BytesOf(1);
    if (Array.Exists(cells, static c => c.CompleteImg.Shown)) break;            // it has stopped for the first prize
    all += bytes;
    if (cells[lit].SelectImg.Shown) most = Math.Max(most, bytes);
    else clicks++;
}
long click = Heap.BytesOf(() => machine.ticks.Play());
Print($"the running light takes {all / clicks} bytes a cell, {click} of them for its click, and {most} at most between two");
Expect(most == 0 && all / clicks < 10, "that is next to nothing");
machine.Node.Destroy();

Core.Player.maxlevel = 11;
Prizes.PayOwed();
UIManager.UIGetItems.Clear();                   // he has seen all that he has
Won(12);
float came = Time.Now;
Until(() => World.FindAny<ResultPanel>() is { BtnNext.Node.IsShown: true }, 3);
Print($"where nothing lies, the way on is there after {Time.Now - came:F2} s");
Expect(Time.Now - came <= 1, "that is quick");

void Open(string what, Action open, Func<Component> screen)
{
    var times = new List<double>();
    for (int i = 0; i < 8; i++)
    {
        times.Add(Effort.Of(() =>
        {
            open();
            World.Step(draw: false);
        }));
        Step(6);
        long bytes = Heap.BytesOf(60);
        Expect(bytes == 0, $"{what}: it allocates nothing while it rests, not {bytes} bytes");
        screen().Node.Destroy();
        Step(.5);
    }
    Print($"{what}: it opens within {times[0]:F0} ms of processor time, and later within {times.Skip(1).Min():F0}");
    Expect(times[0] < 40 && times.Skip(1).Min() < 5, $"{what}: that is quick");
}
