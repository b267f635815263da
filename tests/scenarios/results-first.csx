// What only the first win of a level brings: its coins go into the purse, its weapon is shown and is for sale, and a second win brings neither.
#load "../won.csx"
#load "../map.csx"
using QVCore;
using vettle;
using vettle.data;

const int Level = 3, Coins = 500;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Core.Player.maxlevel = Openings.Shotguns;
int weapon = UIManager.GetLuckyDrawList()[^1].id;
DataManager.Instance.csvData!.GetLevelByID(Level)!.rewardedItems = $"1:1:{Coins}|0:{weapon}:1|1:2:7";
Core.Player.maxlevel = Level;

int Earn(bool isFirst)
{
    int before = player.dollars;
    Won(Level);
    if (isFirst)
    {
        Until(() => World.FindAny<RewardWeaponPanel>() != null, 8);
        Step(2);
        Shot("first-win");
    }
    Home();
    Until(() => UIManager.TempCoins == 0, 5);
    return player.dollars - before;
}

int first = Earn(true);
Expect(player.weapons[weapon] == WeaponState.InStock && player.diamonds == 7, "the weapon is for sale, and the diamonds are his");
Expect(first - Earn(false) == Coins && player.diamonds == 7, "the second win pays the medal alone");
