// The shop and its sheet open at once, and cost nothing while nobody touches them.
using QVCore;
using vettle;

const int Times = 20;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 60;
Step(1);
Check("shop", static () => Resources.Load<Node>("UnPack/AdBlockPanel")!.Instantiate());
Check("sheet", static () => StoreSheet.Offer(DataManager.Instance.csvData!.PurchaseGoods[0], static _ => { }));

void Check(string screen, Action open)
{
    double first = Open(open);
    Step(1);
    long bytes = Heap.BytesOf(120);
    double later = 0;
    for (int i = 0; i < Times; i++)
    {
        World.FindAny<AdBlockPanel>()?.Node.Destroy();
        World.FindAny<StoreSheet>()?.Node.Destroy();
        Step(.5);
        later += Open(open) / Times;
    }
    Print($"the {screen} opens within {first:F0} ms of processor time, later {later:F1}, and allocates {bytes} bytes");
    Expect(first < 40 && later < 5, "that is quick");
    Expect(bytes == 0, "and it rests");
}

static double Open(Action open) => Effort.Of(() =>
{
    open();
    World.Step(draw: false);
});
