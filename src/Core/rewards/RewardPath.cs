using Engine;
using vettle;

public enum SettleRewardType { Box, Key, Coin, Weapon }

/// <summary>Every ten levels are a path, and on some of its steps lies a prize.</summary>
public static class RewardPath
{
    public const int Steps = 10;

    /// <summary>What a play of the machine costs.</summary>
    public const int KeysForPlay = 3;

    const string Key = "OWED_STEP", ListKey = "OWED_STEP_LIST";

    /// <summary>The player has met boxes, and has had keys enough for the machine. Before that nobody speaks of them.</summary>
    public static bool IsKnown => Openings.IsWon(Openings.KeysKnown);

    /// <summary>The newly won level whose prize was not handed out yet; 0 for none.</summary>
    public static int Owed
    {
        get => Settings.GetInt(Key);
        set
        {
            if (value > 0) Settings.Set(ListKey, UIManager.maxWeaponRewardLV);
            Settings.Set(Key, value);
        }
    }

    /// <summary>Which list of weapons holds for a level: what is owed stays what it was when he won it.</summary>
    static int LastOfList(int level) => level == Owed ? Settings.GetInt(ListKey, UIManager.maxWeaponRewardLV) : UIManager.maxWeaponRewardLV;

    /// <summary>Where a level lies among its ten, from 1 on.</summary>
    public static int StepOf(int level) => (Math.Max(level, 1) - 1) % Steps + 1;

    /// <summary>The weapon at the end of a level's ten; 0 for none.</summary>
    public static int WeaponOf(int level) => UIManager.WeaponsUpTo(LastOfList(level)).ElementAtOrDefault((Math.Max(level, 1) - 1) / Steps);

    /// <summary>A level hides a key, which is found once. Before <see cref="Openings.Keys"/> none is there.</summary>
    public static bool IsForKey(int level) => StepOf(level) is 1 or 4 or 7;

    static bool IsForBox(int level) => StepOf(level) is 3 or 8 or Steps;

    /// <summary>What lies on the step of a level.</summary>
    public static SettleRewardType? At(int level) => StepOf(level) switch
    {
        Steps when WeaponOf(level) is > 0 and var weapon && !HasAlready(weapon, level) => SettleRewardType.Weapon,
        Steps when LastOfList(level) is var last && level <= last && level > Steps * UIManager.WeaponsUpTo(last).Length => null,
        _ when IsForBox(level) && level >= Openings.Boxes => SettleRewardType.Box,
        _ when IsForKey(level) && level >= Openings.Keys => SettleRewardType.Key,
        6 when level >= Openings.Coins => SettleRewardType.Coin,
        _ => null,
    };

    /// <summary>Another list has brought it, so this step has a box.</summary>
    static bool HasAlready(int weapon, int level) => (level > QVCore.Core.Player.maxlevel || level == Owed) && Player.instance.IsWeaponOwn(weapon);

    /// <summary>A parachute with coins comes down on steps without a key or a box, be there any yet or not: always on its first level, and now and then later.</summary>
    public static bool HasParachute(int level)
    {
        const int MostADay = 6;
        int highest = QVCore.Core.Player.maxlevel;
        if (IsForKey(highest) || IsForBox(highest) || level < Openings.Parachutes) return false;
        if (!AdManager.instance.HasLoadedRewardedAd || UIManager.RewardExhibitionCount >= MostADay) return false;
        if (level == Openings.Parachutes && highest == level) return true;
        return level % Steps is not (0 or 6) && Chance.Between(1, 10.01f) <= 2.5f;
    }

    /// <summary>Decides whether a parachute comes down, and counts it among those of the day.</summary>
    public static bool DropsParachute(int level)
    {
        if (!HasParachute(level)) return false;
        UIManager.RewardExhibitionCount++;
        return true;
    }

    /// <summary>Coins under the parachute of a level.</summary>
    public static int CoinsOfParachute(int level) => TableData.Now.GetLevelByID(level)?.AllCoins ?? 0;

    /// <summary>The player opens the parachute of a level, and its coins are his. Answers how many.</summary>
    public static int TakeParachute(int level)
    {
        int coins = CoinsOfParachute(level);
        Payment.Give(coins, "parachute");
        return coins;
    }

    /// <summary>The prize of a newly won level is the player's. Of a box that is its first card; answers all four. The key was counted when it was hit.</summary>
    public static List<RewardItemData> HandOut(int level)
    {
        List<RewardItemData> box = [];
        Storage.Together(() =>
        {
            switch (At(level))
            {
                case SettleRewardType.Box:
                    box = LuckyDraw.FillBox(level);
                    Prizes.Owe(box[..1]);
                    break;
                case SettleRewardType.Weapon:
                    Give(WeaponOf(level));
                    break;
            }
            UIManager.SellOthers(level);
            Owed = 0;
        });
        return box;
    }

    /// <summary>The machine takes its keys, and what it will stop on is the player's.</summary>
    public static void PutKeysIn(IEnumerable<RewardItemData> prizes) => Storage.Together(() =>
    {
        Player.instance.SetKeys(Math.Max(0, Player.instance.Keys - KeysForPlay));
        Prizes.Owe(prizes);
    });

    /// <summary>A weapon that he gets as a whole, such as that at the end of ten levels. It is in use at once.</summary>
    public static void Give(int weapon)
    {
        var player = Player.instance;
        if (player.IsWeaponOwn(weapon) || TableData.Now.GetWeaponByid(weapon) is not { } row) return;
        player.SetFragmentCounts(weapon, row.maxFragmentCount);
        player.SetWeaponOwn(weapon);
        player.SetWeaponInUse(weapon);
    }
}
