// Where weapons have no steps, four of them are to be had for little shows, one after the other with three minutes between. A spoilt count and a clock
// that was put back do no harm.
#load "../gold.csx"
using System.Reflection;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var switches = typeof(ContrastTest).GetField("_metas", BindingFlags.NonPublic | BindingFlags.Static)!;
switches.SetValue(null, ((int[])switches.GetValue(null)!).Where(s => s != ContrastTest.WEAPON_LEVEL_UP).ToArray());
Core.Player.maxlevel = 20;
Scenes.Load("Game");
Step(1);
var presents = Find("btnInPurchase")!.Position;
OpenWeapon();
Step(1);
Expect(Strip() is { MaxIndex: 3, CurIndex: 0 } && Shows(31, 0, 5, isLocked: false), "four weapons stand there");
Tap("btnRight");
Step();
Tap("btnRight");                                        // the first one is still on its way
Step(.5);
Expect(Strip().CurIndex == 1 && Shows(17, 0, 8, isLocked: true), "one after the other");
Flick(-200);
Expect(Strip().CurIndex == 2 && Shows(36, 0, 10, isLocked: true), "a flick brings the next one");
Press(220, 700);
Move(420, 700, 1.5);
Release();
Step(.6);
Expect(Strip().CurIndex == 2, "a slow hand turns it");
Flick(-200);
Expect(Shows(38, 0, 15, isLocked: true) && !Find<Button>("btnRight")!.Usable, "the last one");
Flick(-200);
Expect(Strip().CurIndex == 3, "there is none behind it");

// Below 0 there is nothing; above the need the next show brings the weapon, whatever is on the stage.
Settings.Set("AD_REWARD_COUNT", -3);
Tap("btnAd");
Until(() => World.FindAny<Spot>() != null, 1);
Until(() => World.FindAny<Spot>() == null, 8);
Step(.5);
Expect(Strip().CurIndex == 0 && Shows(31, 1, 5, isLocked: false), "it counts for the first one");
int[] weapons = [31, 17, 36, 38];
for (int i = 0; i < weapons.Length; i++)
{
    Settings.Set("AD_REWARD_COUNT", i == 0 ? int.MaxValue : 99);
    Clock($"{Time.UtcNow.AddMinutes(10):s}");
    Until(() => Find("btnAd") != null, 1);
    Step(.5);
    Tap("btnAd");
    Until(() => Find("purchase") != null, 15);
    Expect(Player.instance.IsWeaponOwn(weapons[i]), $"weapon {weapons[i]} is his");
    Step(1);
    Tap(i % 2 == 0 ? "purchase" : "btnClose");
    Step(.5);
    if (i == 3) break;
    Expect(Strip() is { CurIndex: 0 } && Shows(weapons[i + 1], 0, UIManager.RewardWeaponDic[weapons[i + 1]], isLocked: false), "the next one stands there");
    Expect(Find("btnAd") == null && Find<Label>("txtCountDown")!.Text.StartsWith("00:02:5"), "and begins in three minutes");
    if (i == 1) Clock("2026-02-20T10:00");
    Step(.1);
    Expect(UIManager.NextAdRewardWeapon() <= 180, "the clock was put back");
    Clock($"{Time.UtcNow.AddSeconds(181):s}");          // the window was minimised
    Step();
    Expect(Find("btnAd") != null || Find("btnAdCountDown") != null, "it ends by the clock");
}
Expect(World.FindAny<GameView>() != null && Find("btnAdReward") == null, "with the last one he is back on the map, and the button is gone");
Step(1);
Expect(Find("btnInPurchase")!.Position == presents, "the one below it stays where his hand knows it");

ScrollView3DUtil Strip() => World.FindAny<AdRewardPanel>()!.ScrollViewUtil;

bool Shows(int weapon, int seen, int of, bool isLocked)
{
    var dots = Find("pgrsContainer")?.Children.Where(static d => d.IsShown).ToList() ?? [];
    Expect(dots.Count(static d => d.Find("seen")!.IsShown) == (dots.Count > 0 ? 1 : 0), "one dot is gold");
    var row = DataManager.Instance.csvData!.GetWeaponByid(weapon)!;
    return Find<Label>("weaponName")!.Text == row.name && Find<Label>("prgsText")!.Text == $"{seen}/{of}" && Find("btnLock") != null == isLocked;
}

void Flick(double way)
{
    Press(320, 700);
    Move(320 + way, 700, .15);
    Release();
    Step(.7);
}
