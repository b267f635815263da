// A hurried hand in hat, shop and backpack: half a minute each of taps, drags and Escape. No screen is dead, nothing is without its price, nothing complains.
#load "../attic.csx"
using QVCore;
using vettle;

var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
OpenMap("backpack,shop,lottery", 60, 0);
var save = Player.instance;
UIManager.GiveEarnedWeapons(60);
foreach (int id in new[] { 22, 32, 25 }) save.SetWeaponInStock(id);
int visits = 0;
var random = new Random(Numbers.Count > 0 ? Numbers[0] : 4);
foreach (string door in new[] { "btnShop", "btnLottery", "BtnWeapon" })
{
    for (float start = Time.Now; Time.Now - start < 30;)
    {
        if (World.FindAny<GameView>() is { } map && map.Node.IsShown && Find(door) is { } button && Pointer.Obstacle(button) == null)
        {
            save.SetDollars(random.Next(60_000), "a script");
            Tap(button);
            visits++;
            Step(.4);
        }
        int before = save.dollars, owned = save.weapons.Count(static w => w.Value == vettle.data.WeaponState.Own);
        if (random.Next(14) == 0) Key("Escape");
        Ad(new[] { "earned", "dismissed", "none" }[random.Next(3)]);
        for (int taps = random.Next(1, 4); taps > 0; taps--)
        {
            Press(random.Next(640), random.Next(1000));
            if (random.Next(6) == 0) Move(random.Next(640), random.Next(1000), .1);
            Release();
        }
        Step(random.NextDouble() * .4);
        int now = save.weapons.Count(static w => w.Value == vettle.data.WeaponState.Own);
        Expect(now == owned || save.dollars < before, "no weapon comes without its price");
        Expect(save.dollars >= 0, "nobody owes anything");
    }
    for (int tries = 0; tries < 20 && (World.FindAny<GameView>() == null || Find(door) == null); tries++)
    {
        if (World.FindAny<Shooter>() != null)           // he has begun a level
        {
            Core.ResLoader.LoadSceneAsync("Game");
            Until(() => World.FindAny<GameView>() != null, 8);
        }
        else if (Find("btnLotteryGet") != null) Tap("btnLotteryGet");
        else if (Find("BtnTargetPractice") is { } range && Pointer.Obstacle(range) == null) Tap(range);
        else Key("Escape");
        Step(1.5);
    }
    Expect(World.FindAny<GameView>() != null, $"{door} leads back to the map");
}
Expect(visits > 3, $"there were {visits} visits");
Expect(errors.Count == 0, string.Join("; ", errors));
