// Takes gold and sees shows for a weapon, as quickly as it can, and gives all of that back now and then, until somebody kills it.
using Tool;
using vettle;

Clock($"{new DateTime(2026, 3, 1, 12, 0, 0).AddDays(Settings.GetInt("DAY")):s}");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
QVCore.Core.Player.maxlevel = 20;
var save = Player.instance;
save.ResetAdDayCount();
int small = DailyGold.Amount, taken = Settings.GetInt("TAKEN");
int worth = DailyGold.TakenToday(DayKey.GetGoldFree) * small + DailyGold.TakenToday(DayKey.GetGoldAD) * small * DailyGold.WithSpot +
    (UIManager.AdRewardCount + (save.IsWeaponOwn(31) ? UIManager.GetAdRewardUnlockCount(31) : 0)) * UIManager.AdRewardDollars;
Print($"{Environment.ProcessId} {save.dollars + UIManager.TempCoins - worth} {taken + DailyGold.TakenToday(DayKey.GetGoldFree)}");
for (int count = 1; ; count++)
{
    DailyGold.Take(DayKey.GetGoldFree, small);
    DailyGold.Take(DayKey.GetGoldAD, small * DailyGold.WithSpot);
    UIManager.HandleTempCurrency();
    if (!save.IsWeaponOwn(31)) UIManager.CountAdReward();
    if (DailyGold.TakenToday(DayKey.GetGoldFree) == 20) Storage.Together(() =>
    {
        Settings.Set("DAY", Settings.GetInt("DAY") + 1);
        Settings.Set("TAKEN", taken += 20);
        Clock($"{Time.UtcNow.AddDays(1):s}");
        save.ResetAdDayCount();
        save.SetDollars(0, "");
        save.SetWeaponInStock(31);
    });
    if (count % 9 == 0) Step();
}
