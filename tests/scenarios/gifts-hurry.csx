// A hurried hand on the presents: taps and Escape at any moment. Each present is given once, whole, and its level's card comes.
#load "../attic.csx"
#load "../map.csx"
using QVCore;
using vettle;

OpenMap("gifts", 6);
var save = Player.instance;
var random = new Random(Numbers.Count > 0 ? Numbers[0] : 4);
for (int round = 0; round < 12; round++)
{
    var (level, weapon) = new[] { (7, 0), (25, 16), (38, 2) }[round % 3];
    Core.Player.maxlevel = level - 1;
    Settings.Delete("AlreadyReceived");
    save.weapons[weapon] = vettle.data.WeaponState.Inactive;
    save.SetDollars(100, "a script");
    EnterMap();
    Tap(CellOf(level).Node);
    Ad(new[] { "earned", "dismissed", "none" }[random.Next(3)]);
    for (float start = Time.Now; World.FindAny<EnterViewPanelForUseItem>() == null && World.FindAny<ToEvaluate>() == null;)
    {
        Expect(Time.Now - start < 30, $"the present before level {level} leads on");
        if (random.Next(3) == 0) Key("Escape");
        else Press(random.Next(120, 520), random.Next(840, 1060));
        Release();
        Step(random.NextDouble() * .5);
    }
    Expect(weapon > 0 ? save.IsWeaponOwn(weapon) : save.dollars + UIManager.TempCoins is 1100 or 4100, $"the present before level {level} is his");
}
