// Buys one step for a weapon after the other, as quickly as it can, and gives all of them back when none is left, until somebody kills it.
using vettle;

const int Purse = 300_000;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var save = Player.instance;
var weapons = TableData.Now.Weapon.FindAll(w => w is { isCommon: 1, price: < 10_000 }).OrderBy(w => TableData.Now.GetWeaponPropertyByID(w.id)!.baseValue).ToList();     // a gift that isn't weaker than the one before comes without steps
bool isNew = !save.IsWeaponOwn(weapons[^1].id);
if (isNew) Storage.Together(() =>
{
    foreach (var weapon in weapons) save.SetWeaponOwn(weapon.id);
    save.SetDollars(Purse, "gift");
});
int steps = weapons.Sum(w => save.GetWeaponAttributeSumLevel(w.id));
Print($"{Environment.ProcessId} {save.dollars + weapons.Sum(w => w.price * save.GetWeaponAttributeSumLevel(w.id)) - Purse} {steps}");
for (int count = 0; ; count++)
{
    if (!weapons.Exists(Payment.Improve)) Storage.Together(() =>
    {
        save.SetDollars(Purse, "gift");
        foreach (var weapon in weapons) save.SetWeaponInfo(weapon.id, weapon.properties[0], 0);
    });
    if (count % 9 == 0) Step();
}
