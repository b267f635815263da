using System.Globalization;
using Engine;

/// <summary>What the draw before a level can have left for it.</summary>
public enum LotteryResults { RewardNone, RewardWeapon, RewardBuff }

/// <summary>Remembers what the draw before a level has won, until that level has used it: a weapon by its number, or from 100 on more coins.</summary>
public static partial class RewardRandomInfo
{
    const string reward = "REWARD";

    public static void SetRewardID(int level, int rewardId) => Settings.Set($"{level}{reward}", rewardId.ToString(CultureInfo.InvariantCulture));

    /// <summary>The number that a level's draw has won; 0 when there was none.</summary>
    public static int GetRewardItemID(int level) =>
        int.TryParse(Settings.GetText($"{level}{reward}"), NumberStyles.Integer, CultureInfo.InvariantCulture, out int id) ? id : 0;

    public static LotteryResults CheckReward(int level) => GetRewardItemID(level) switch
    {
        >= Twice => LotteryResults.RewardBuff,
        > 0 => LotteryResults.RewardWeapon,
        _ => LotteryResults.RewardNone,
    };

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
