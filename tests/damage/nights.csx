// Wins nights, buys guns and sees little shows for coins until somebody kills it. What it finds must fit together: a price and its gun, a night
// and its box, a show and its coins.
using QVCore;
using vettle;
using vettle.data;

const int Rich = 100_000;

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

for (int turn = nights; ; turn++)
{
    if (turn % 7 == 3 && player.GetWeaponState != WeaponState.Own) NightShift.Buy(guns[player.GetMaxOrderId - 1]);
    if (turn % 5 == 2 && CSAdManager.CanPlayTodayGoldAD()) CSAdManager.TakeDailyGold();
    NightShift.Win();
}
