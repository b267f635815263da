// Wins nights (0), buys a gun (1) or sees little shows for coins (2) until somebody kills it. What it finds must fit together: a price and its
// gun, a night and its box, a show and its coins.
using QVCore;
using vettle;
using vettle.data;

const int Rich = 300_000, Knows = 3;           // nights after which there are shows

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Clock("2026-03-01T10:00");
var player = Player.instance;
if (player.GetMaxOrderId == 0) Storage.Together(() =>
{
    NightShift.Prepare();
    player.SetDollars(Rich, "test");
});
var guns = player.GetWeaponList();
int nights = Core.Player.maxLevelPractice, shows = CSAdManager.DailyGoldTaken;
int bought = player.GetMaxOrderId - (player.GetWeaponState == WeaponState.Own ? 0 : 1);
int wanted = Rich + nights * NightShift.Gold + Enumerable.Range(0, shows).Sum(CSAdManager.GetDailyGold) - guns.Take(bought).Sum(gun => gun.price);
bool hasGun = bought == 0 ? player.CombatGun == Arsenal.PepperMill : player.CombatGun == guns[bought - 1].id;
Print(player.dollars == wanted && hasGun ? "whole" : $"{nights} nights, {shows} shows, {bought} guns, gun {player.CombatGun}, {player.dollars} coins and not {wanted}");
Print(Environment.ProcessId);

while (Core.Player.maxLevelPractice < Knows) NightShift.Win();
while (true)
{
    switch (Numbers[0])
    {
        case 0:
            if (player.GetWeaponState != WeaponState.Own) NightShift.Buy(guns[player.GetMaxOrderId - 1]);
            NightShift.Win();
            break;
        case 1:
            if (player.GetWeaponState != WeaponState.Own) NightShift.Buy(guns[0]);
            else Storage.Together(() =>                 // and gives it back
            {
                player.SetDollars(player.dollars + guns[0].price, "test");
                player.SetWeaponState(WeaponState.Inactive);
                player.SetWeaponInUse(Arsenal.PepperMill);
            });
            break;
        case 2:
            if (CSAdManager.CanPlayTodayGoldAD()) CSAdManager.TakeDailyGold();
            else Storage.Together(() =>                 // the next day
            {
                player.SetDollars(Rich + Core.Player.maxLevelPractice * NightShift.Gold, "test");
                player.SetTodayCount(0);
            });
            break;
    }
}
