// The shop, its sheet, the gold, the weapon and the little shows open at once, and cost nothing while nobody touches them.
using QVCore;
using vettle;

const int Times = 20;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 60;
Step(1);
Check("shop", () => Resources.Load<Node>("UnPack/AdBlockPanel")!.Instantiate());
Check("sheet", () => StoreSheet.Offer(DataManager.Instance.csvData!.PurchaseGoods[0], static _ => { }));
Check("gold", () => Resources.Load<Node>("Prefabs/UI/AdGetGoldPanel")!.Instantiate());
Check("weapon", () => Resources.Load<Node>("UnPack/AdRewardPanel")!.Instantiate());
for (int i = 1; i <= 9; i++) Check($"show {i}", () => AdManager.instance.ShowInterstitialAd(), moments: 15);

// Something may happen in a few moments of a show; all others are steady.
void Check(string screen, Action open, int moments = 0)
{
    var before = World.Roots.ToHashSet();
    double first = Open(open);
    Step(1.5);
    int busy = 0;
    for (int i = 0; i < 120; i++) if (Heap.BytesOf(1) > 0) busy++;
    double later = 0;
    for (int i = 0; i < Times; i++)
    {
        foreach (var root in World.Roots.Where(r => !before.Contains(r)).ToList()) root.Destroy();
        Step(.5);
        if (screen.StartsWith("show")) Settings.Set("LITTLE_SHOWS", string.Join(' ', Settings.GetText("LITTLE_SHOWS").Split(' ').SkipLast(1)));
        later += Open(open) / Times;
    }
    foreach (var root in World.Roots.Where(r => !before.Contains(r)).ToList()) root.Destroy();
    Step(.5);
    Print($"the {screen} opens within {first:F0} ms of processor time, later {later:F1}, and allocates in {busy} of 120 steps");
    Expect(first < 60 && later < 5, "that is quick");      // the first time its pieces are read and compiled
    Expect(busy <= moments, "and it rests");
}

double Open(Action open)
{
    Ad("earned");
    return Effort.Of(() =>
    {
        open();
        World.Step(draw: false);
    });
}
