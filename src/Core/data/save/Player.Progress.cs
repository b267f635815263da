using Google.Protobuf.Collections;
using vettle.data;

namespace vettle;

/// <summary>Money, levels, things that were bought. Whoever pays does the sums: these only keep the result.</summary>
public sealed partial class Player
{
    // ---------------------------------------------------------------- balances

    /// <summary>Stamina, which levels cost.</summary>
    public int hp => _info.Hp;
    public void SetHp(int val) { _info.Hp = val; SaveInfo(); }

    /// <summary>The money of old versions.</summary>
    public int coins => _info.Coins;
    public void SetCoins(int val) { _info.Coins = val; SaveInfo(); }

    public int dollars => _info.Dollars;
    /// <summary>A sum beyond the largest number has come round from below, farther than any price, and stays there. The reason is for whoever reads the code.</summary>
    public void SetDollars(int val, string reason) { _info.Dollars = (long)_info.Dollars - val > int.MaxValue ? int.MaxValue : val; SaveInfo(); }

    /// <summary>Which coins the save counts in: 0 for none that it knows of, as earlier versions left it.</summary>
    public int MoneySystem => _info.MoneySystem;
    public void SetMoneySystem(int val) { _info.MoneySystem = val; SaveInfo(); }

    public int diamonds => _info.Diamonds;
    public void SetDiamonds(int val) { _info.Diamonds = val; SaveInfo(); }

    /// <summary>Advertisements seen towards weapons that cost nothing else.</summary>
    public int rewardAdViews => _info.RewardAdViews;
    public void SetRewardAdViews(int val) { _info.RewardAdViews = val; SaveInfo(); }

    public int Keys => _info.Keys;
    public void SetKeys(int val) { _info.Keys = val; SaveInfo(); }

    // ---------------------------------------------------------------- levels

    /// <summary>How often a level's reward was taken.</summary>
    public int GetLevelRewardGainCount(int level) => _info.LevelRewards.GetValueOrDefault(level);
    public void SetLevelRewardGainCount(int level, int count) { _info.LevelRewards[level] = count; SaveInfo(); }

    public bool IsGetKey(int level) => _info.LevelKeys.ContainsKey(level);
    /// <summary>The target that carried a level's key, or 0.</summary>
    public int GetLevelKey(int level) => _info.LevelKeys.GetValueOrDefault(level);
    public void SetLevelKey(int level, int targetId) { _info.LevelKeys[level] = targetId; SaveInfo(); }

    /// <summary>The opened treasure boxes of a weapon, a bit for each.</summary>
    public int GetTreasureState(int weaponId) => _info.TreasureStates.GetValueOrDefault(weaponId);
    public void SetTreasureState(int weaponId, int state) { _info.TreasureStates[weaponId] = state; SaveInfo(); }

    // ---------------------------------------------------------------- things

    public int GetLevelItemCountByID(int itemID) => _info.MyLevelItems.GetValueOrDefault(itemID);

    public void AddLevelItem(int itemID, int add)
    {
        if (itemID <= 0) return;
        _info.MyLevelItems[itemID] = GetLevelItemCountByID(itemID) + add;
        SaveInfo();
    }

    public void ConsumeLevelItem(int itemID)
    {
        int left = GetLevelItemCountByID(itemID) - 1;
        if (left > 0) _info.MyLevelItems[itemID] = left;
        else _info.MyLevelItems.Remove(itemID);
        SaveInfo();
    }

    public int GetIAPCountByProductId(int productId) => _info.IAPCountDic.GetValueOrDefault(productId);

    public void AddIAPCountByProductId(int productId, int add)
    {
        _info.IAPCountDic[productId] = GetIAPCountByProductId(productId) + add;
        SaveInfo();
    }

    /// <summary>Whether one of the three oldest goods was bought.</summary>
    public bool IapItem(int index) => index switch { 1 => _info.IapItem1, 2 => _info.IapItem2, 3 => _info.IapItem3, _ => false };

    // ---------------------------------------------------------------- first steps

    /// <summary>Levels whose guide was shown.</summary>
    public RepeatedField<int> guideLVs => _info.GuideLVs;
    public void SetGuideInfo(int step) { _info.GuideLVs.Add(step); SaveInfo(); }
    public void SetGuideState(Guide guide) { _info.Guide = guide; SaveInfo(); }

    public bool IsFirstLogin => _info.FirstLogin;
    /// <summary>The next change saves it.</summary>
    public void OnFirstLogin() => _info.FirstLogin = false;
}
