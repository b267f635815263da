using System.Globalization;
using Engine;
using vettle;

/// <summary>What the draw before a level can have left for it.</summary>
public enum LotteryResults { RewardNone, RewardWeapon, RewardBuff }

/// <summary>Remembers what the draw before a level has won, until that level has used it: a weapon by its number, or from 100 on more coins.</summary>
public static partial class RewardRandomInfo
{
    const string reward = "REWARD";

    public static void SetRewardID(int level, int rewardId) => Settings.Set($"{level}{reward}", rewardId.ToString(CultureInfo.InvariantCulture));

    /// <summary>The number that a level's draw has won; 0 when there was none, or nothing that the level has a use for.</summary>
    public static int GetRewardItemID(int level)
    {
        string stored = Settings.GetText($"{level}{reward}");
        if (stored == "") return 0;
        var tables = DataManager.Instance.csvData;
        if (int.TryParse(stored, NumberStyles.Integer, CultureInfo.InvariantCulture, out int id) && (id is Twice or Thrice ||
            tables?.GetWeaponByid(id)?.weaponType is { } type && type == tables.GetLevelByID(level)?.fittedWeapon)) return id;
        Log.Once($"Level {level} has no use for the prize {stored}.");
        return 0;
    }

    public static LotteryResults CheckReward(int level) => GetRewardType(GetRewardItemID(level));

    public static LotteryResults GetRewardType(int id) => IsCoins(id) ? LotteryResults.RewardBuff : id > 0 ? LotteryResults.RewardWeapon : LotteryResults.RewardNone;

    /// <summary>It is used up.</summary>
    public static void Reset(int level) => Settings.Delete($"{level}{reward}");

    /// <summary>How many times a level's coins are paid, for what was drawn and for an item's rate. The draw is used up by that.</summary>
    public static int TakeFactor(int level, int itemRate)
    {
        int factor = Math.Max(itemRate, 1);
        if (CheckReward(level) != LotteryResults.RewardBuff) return factor;
        factor *= GetRewardItemID(level) == Twice ? 2 : 3;
        Reset(level);
        return factor;
    }
}
