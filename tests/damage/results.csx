// Wins levels that bring something, and hurries over what follows to the map, until somebody kills it: 1 says by the older result, 0 by the path.
// First it says whether the player has what the level before the kill has brought, and nothing twice.
#load "../story.csx"
using QV.Data;
using QVCore;
using vettle;

const int Keys = 2;                             // he has them before the one that wakes the machine
if (Numbers[0] > 0)
{
    ContrastTest.Open("classic");
    Attic.Open();
}
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
if (!Settings.Has("level"))
{
    Core.Player.maxlevel = 9;
    Player.instance.AddEquipmentFragments(801, 9);      // he has long known the first friend
}
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
UIManager.HandleTempCurrency();
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
int[] levels = [10, 13, 20, 21, 27, 30];
Print(Settings.Has("level") ? Found(Settings.GetInt("level")) : "whole");
Print($"{Environment.ProcessId}");
for (int i = Random.Shared.Next(levels.Length); ; i = (i + 1) % levels.Length)
{
    int level = levels[i];
    Storage.Together(() =>
    {
        UIManager.HandleTempCurrency();
        Core.Player.maxlevel = level - 1;
        Core.Player.levelMedalHelper.Remove(level);
        Core.Player.asyncSave();
        player.SetKeys(level == 27 ? Keys : 0);
        Settings.Set("level", level);
        Settings.Set("prize", player.IsGetKey(level) ? "" : $"{RewardPath.At(level)}");
        Settings.Set("before", string.Join(' ', Owned().Values));
    });
    Won(level, key: RewardPath.At(level) == SettleRewardType.Key);
    Home();
}

string Found(int level)
{
    var gains = Gains();
    int coins = Core.Player.maxlevel < level ? 0 : tables.GetLevelByID(level)!.AllCoins, weapon = RewardPath.WeaponOf(level);
    bool isPaid = RewardPath.Owed == 0 && (coins == 0 || Core.Player.getMedal(level) == ShootPhase.Gold);
    if ((gains["coins"] = gains.GetValueOrDefault("coins") - coins) == 0) gains.Remove("coins");
    gains.Remove("weapon");
    string prize = coins == 0 ? "" : Settings.GetText("prize");
    bool fits = prize switch
    {
        "Weapon" => player.IsWeaponOwn(weapon) && gains.Keys.All(thing => thing == $"pieces of {weapon}"),
        "Box" => gains.Count == 1,
        "Key" when level == 27 && gains["keys"] == -Keys => gains.Count is > 1 and <= 4,
        "Key" => gains.Count == 1 && gains["keys"] == 1,
        _ => gains.Count == 0,
    };
    return isPaid && fits && gains.GetValueOrDefault("coins") >= 0 ? "whole" : $"level {level} brought {string.Join(", ", gains)} beside {coins} coins and {prize}, and {RewardPath.Owed} is owed";
}

Dictionary<string, int> Gains()
{
    int[] before = [.. Settings.GetText("before").Split(' ').Select(int.Parse)];
    return Owned().Zip(before, static (now, was) => (now.Key, Count: now.Value - was)).Where(static g => g.Count != 0).ToDictionary(static g => g.Key, static g => g.Count);
}
