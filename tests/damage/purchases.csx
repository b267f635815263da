// Buys weapons in the shop and in the backpack, and takes presents, until somebody kills it. First it says whether the coins fit what he has.
#load "../attic.csx"
using QVCore;
using vettle;

const int Purse = 600_000, Present = 1000;
OpenMap("backpack,shop,gifts", 6);
var save = Player.instance;
int[] goods = [22, 32, 21, 33, 34, 25, 24, 29];
var rows = goods.Select(id => DataManager.Instance.csvData!.GetWeaponByid(id)!).ToArray();
bool isFirst = !Settings.Has("purse");
int bought = rows.Count(w => save.IsWeaponOwn(w.id));
int left = Purse - rows.Where(w => save.IsWeaponOwn(w.id)).Sum(w => w.price) + (Settings.Has("AlreadyReceived") ? Present : 0);
Print(isFirst || save.dollars == left ? "whole" : $"{save.dollars - left} coins too much");
Print($"{Environment.ProcessId}");
Storage.Together(() =>
{
    if (!isFirst && bought < goods.Length) return;
    Settings.Set("purse", 1);
    Settings.Delete("AlreadyReceived");
    save.SetDollars(Purse, "a script");
    foreach (int id in goods) save.SetWeaponInStock(id);
});
if (!Settings.Has("AlreadyReceived"))
{
    GivingWeaponsPanel.Before(7, static () => { });
    Step(.2);
    Tap("btn");
}
foreach (var weapon in rows)
{
    Till.Buy(weapon, "a script");
    Step();
}
while (true) Step();
