// Money and step went together.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect(Player.instance.GetWeaponAttributeSumLevel(1) == 2 && Player.instance.dollars == 1, "it was paid, and it is there");

// A later version has a weapon that this one doesn't know, and the player leaves with it.
var tables = DataManager.Instance.csvData!;
tables.Weapon.Add(new() { id = 999 });
tables.Index();
Player.instance.SetWeaponInUse(999);
Expect(Player.instance.GetWeaponInUse(Global.WeaponType.Riflt) == 999, "it is in use");
