// Says what the last run has left, sees a show for gold or for the weapon, goes back to the map, and dies some steps after the show's end. The first number
// says how many.
#load "../gold.csx"
using QVCore;
using Tool;
using vettle;

int steps = Numbers[0];
bool isGold = steps % 2 == 0;
Clock(Settings.GetText("WHEN", "2026-03-01T10:00"));
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 20;
var save = Player.instance;
save.ResetAdDayCount();
UIManager.HandleTempCurrency();
int gained = save.dollars - Settings.GetInt("PURSE"), gold = DailyGold.TakenToday(DayKey.GetGoldAD), shows = Shows() - Settings.GetInt("SHOWS");
Print($"{gained - gold * DailyGold.Amount * DailyGold.WithSpot - shows * UIManager.AdRewardDollars} {gold + shows}");

Clock($"{Time.UtcNow.AddDays(1):s}");
save.ResetAdDayCount();
if (save.IsWeaponOwn(31)) save.SetWeaponInStock(31);
Settings.Set("PURSE", save.dollars);
Settings.Set("SHOWS", Shows());
Settings.Set("WHEN", $"{Time.UtcNow:s}");
Scenes.Load("Game");
LeaveMapBy(isGold ? "btnAdGold" : "btnAdReward");
Step(.5);
Tap(isGold ? "childAD" : "btnAd");
Until(() => World.FindAny<Spot>() != null, 1);
Until(() => World.FindAny<Spot>() == null, 8);
for (int i = 0; i < steps; i++)
{
    if (i == steps / 2) Key("Escape");
    else Step();
}
Kill();

int Shows() => UIManager.AdRewardCount + (save.IsWeaponOwn(31) ? UIManager.GetAdRewardUnlockCount(31) : 0);
