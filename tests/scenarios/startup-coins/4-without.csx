// The save itself knows it.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect(Player.instance.dollars == 2550, $"{Player.instance.dollars} coins without the settings");
