// What the player finds after the program has died.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Step(3);
var row = DataManager.Instance.csvData!.GetLevelByID(1)!;
int medals = Math.Min((int)Core.Player.getMedal(1), 4) - 1, coins = row.AllCoins;
bool isPaid = Player.instance.dollars == coins && UIManager.TempCoins == 0;
Print(Core.Player.maxlevel == 0 && medals <= 0 && Player.instance.dollars == 0 ? "not won"
    : Core.Player.maxlevel == 1 && medals > 0 && isPaid ? "paid once" : $"level {Core.Player.maxlevel}, {medals} medals, {Player.instance.dollars} of {coins} coins, {UIManager.TempCoins} more");
