using Engine;

namespace vettle;

// What the tower pays.
public sealed partial class DungonManager
{
    /// <summary>What a battle pays.</summary>
    public static List<RewardItemData> RewardsOf(int level)
    {
        var rewards = new List<RewardItemData>();
        foreach (string text in Tables.GetLevelByID(level)?.dungonBattleRewards ?? [])
            if (text.Split(':') is [var id, var type, var count] && int.TryParse(id, out int i) && int.TryParse(type, out int t) && int.TryParse(count, out int c))
                Add(rewards, new((Global.DungonRewardType)t switch
                {
                    Global.DungonRewardType.Gold => RewardItemType.Dollars,
                    Global.DungonRewardType.MateFragment => RewardItemType.MateFragments,
                    Global.DungonRewardType.WeaponFragment => RewardItemType.WeaponFagments,
                    Global.DungonRewardType.TalentPoint => RewardItemType.TalentPoints,
                    _ => RewardItemType.None,
                }, c, i));
            else Log.Once($"Level {level} can't pay {text}.");
        return rewards;
    }

    static void Add(List<RewardItemData> rewards, RewardItemData reward)
    {
        if (reward is { Type: not RewardItemType.None, Count: > 0, Exists: true }) rewards.Add(reward);
        else Log.Once($"The tower can't pay {reward}.");
    }

    /// <summary>A battle is won: it pays at once, and its disc waits for the player.</summary>
    public static void Win(int level, int infoID) => Storage.Together(() =>
    {
        foreach (var reward in RewardsOf(level)) Prizes.Give(reward, "dungon reward gold");
        Player.SetLastDungonLevelCellInfoID(infoID);
    });

    /// <summary>Draws what the box behind a gate holds: points, coins, and pieces of things that the player doesn't have yet; for want of them more coins.</summary>
    public static List<RewardItemData>? GenerateBossAward(int infoID)
    {
        var map = Tables.GetDungonMapByID(Player.GetDungonMapID())?.mapContent;
        if (map == null || infoID < 1 || infoID > map.Count || Tables.GetDungonKindsByID(map[infoID - 1]) is not
            { dungonType: (int)DungonType.BossSniper or (int)DungonType.BossShootgun } kind) return null;
        var equipment = Pick(kind.equipAwards, RewardItemType.MateFragments, Player.IsWhole);
        var weapon = Pick(kind.gunAwards, RewardItemType.WeaponFagments, Player.IsWeaponOwn);
        int shares = 1 + (kind.equipAwards.Count > 0 && equipment == null ? 1 : 0) + (kind.gunAwards.Count > 0 && weapon == null ? 1 : 0);
        return
        [
            .. kind.talentAward > 0 ? (RewardItemData[])[new(RewardItemType.TalentPoints, kind.talentAward, 0)] : [],
            .. kind.fixedGoldAward > 0 ? (RewardItemData[])[new(RewardItemType.Dollars, kind.fixedGoldAward * shares, 0)] : [],
            .. weapon is { } pieces ? (RewardItemData[])[pieces] : [],
            .. equipment is { } clothes ? (RewardItemData[])[clothes] : [],
        ];
    }

    static RewardItemData? Pick(List<string> choices, RewardItemType type, Func<int, bool> isWhole)
    {
        var open = new List<RewardItemData>();
        foreach (string text in choices)
            if (text.Split(':') is [var id, var count] && int.TryParse(id, out int i) && int.TryParse(count, out int c))
            {
                if (!isWhole(i) && !open.Exists(o => o.Id == i)) Add(open, new(type, c, i));
            }
            else Log.Once($"A prize box can't hold {text}.");
        return open.Count > 0 ? open[Chance.Below(open.Count)] : null;
    }

    /// <summary>The player opens a box, or leaves it: he is owed it no longer. Answers the weapons that it has made whole; they are his, and he carries them.</summary>
    public static List<int> TakeBox(IEnumerable<RewardItemData> box)
    {
        var whole = new List<int>();
        if (Player.GetLastDungonLevelCellInfoID() == 0) return whole;
        Storage.Together(() =>
        {
            Player.SetLastDungonLevelCellInfoID(0);
            foreach (var prize in box) if (Prizes.Give(prize, "dungon open box", isFree: true)) whole.Add(prize.Id);
            if (whole.Count > 0) Player.SyncDungonOwnGun();
        });
        return whole;
    }
}
