// The third key wakes the machine. Where its light stops is what the player gets, for his keys and once more for a show.
#load "../map.csx"
#load "../won.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 26;
var player = Player.instance;
player.SetKeys(4);
Won(27, key: true);
Until(() => World.FindAny<SlotMachineView>() != null, 9);
Step(1);
var cells = World.FindAny<SlotMachineView>()!.Items.Children.Select(n => n.Get<SlotMachineItem>()!).ToList();
var before = cells.Select(c => c.Data).Distinct().ToDictionary(d => d, Have);
Step(2);
while (Core.Sound.Play("reel_loop", loop: true) > 0) { }     // no channel is free
Tap("BtnDraw");
Tap("BtnRocker");
Take(3, 2);
Ad("dismissed");
Tap("BtnStateDrawAgainEN");
Step(4);
Ad("earned");
Tap("BtnStateDrawAgainEN");
Take(6, 2);
Tap("BtnDraw");
Step(1);
Expect(World.FindAny<SlotMachineView>() == null, "the third press leaves");
Home();

void Take(int stops, int keys)
{
    int steps = 0, ticks = 0, lastId = 0;
    var lit = cells.Find(c => c.SelectImg.Shown);
    Until(() =>
    {
        if (cells.Find(c => c.SelectImg.Shown) is var now && now != lit) (lit, steps) = (now, steps + 1);
        foreach (ref readonly var voice in Sound.Heard)
        {
            if (voice.Id <= lastId) continue;
            lastId = voice.Id;
            if (voice.Clip.Name == "lamp") ticks++;
        }
        return World.FindAny<SlotMachineReward>() is { BtnGet.Node.IsShown: true };
    }, 45);
    Expect(steps > 60 && ticks == steps, $"each of {steps} steps of the light is heard, not {ticks}");
    var won = cells.FindAll(c => c.CompleteMask.Shown);
    Expect(won.Count == stops && player.Keys == keys, $"the light has stopped {stops} times, and {keys} keys are left");
    foreach (var things in before.Keys.GroupBy(d => d.Type == RewardItemType.Dollars ? (d.Type, 0) : (d.Type, d.Id)))
    {
        int paid = won.Where(c => things.Contains(c.Data)).Sum(c => c.Data.Count);
        Expect(Have(things.First()) - before[things.First()] == paid, $"{things.Key}: {paid} are paid");
    }
    Step(.3);
    Tap("BtnGet");
    Step(1);
}

int Have(RewardItemData data) => data.Type switch
{
    RewardItemType.Dollars => player.dollars,
    RewardItemType.WeaponFagments => player.GetFragmentCounts(data.Id),
    RewardItemType.MateFragments => player.GetEquipmentFragments(data.Id),
    _ => player.GetLevelItemCountByID(data.Id),
};
