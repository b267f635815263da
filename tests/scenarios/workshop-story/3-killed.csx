// Money and step went together.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect(Player.instance.GetWeaponAttributeSumLevel(1) == 2 && Player.instance.dollars == 1, "it was paid, and it is there");
