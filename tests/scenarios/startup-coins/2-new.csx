// He has three times as many coins of all kinds, and as many things as before.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Expect(player.dollars == 2250, $"{player.dollars} coins");
Step(1);
Tap("splash/enter");
Step(1);
Expect((player.dollars, player.GetLevelItemCountByID(901)) == (2550, 2), $"{player.dollars} coins with the prize, and {player.GetLevelItemCountByID(901)} clocks");
