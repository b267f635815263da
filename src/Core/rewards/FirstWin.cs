using Engine;
using vettle;
using vettle.data;

/// <summary>What only the first win of a level brings, if its row names something: coins, diamonds, or weapons that are for sale from then on.</summary>
public static class FirstWin
{
    /// <summary>Hands it out, once, and answers the weapons among it.</summary>
    public static IEnumerable<int> HandOut(int level)
    {
        var player = Player.instance;
        var prizes = RewardedItem.GetRewardedItem(TableData.Now.GetLevelByID(level)?.rewardedItems);
        if (prizes.Count == 0 || player.GetLevelRewardGainCount(level) > 0) return [];
        List<int> weapons = [];
        Storage.Together(() =>
        {
            foreach (var prize in prizes)
                switch (prize.type, (Global.CurrencyType)prize.subType)
                {
                    case (Global.RewardedItemType.WeaponItem, _):
                        if (player.weapons.GetValueOrDefault(prize.subType) != WeaponState.Inactive || UIManager.IsAdRewardWeapon(prize.subType)) break;
                        player.SetFragmentCounts(prize.subType, TableData.Now.GetWeaponByid(prize.subType)?.maxFragmentCount ?? 0);
                        player.SetWeaponInStock(prize.subType);
                        weapons.Add(prize.subType);
                        break;
                    case (_, Global.CurrencyType.Dollar): UIManager.TempCoins += prize.num; break;
                    case (_, Global.CurrencyType.Diamond): player.SetDiamonds(player.diamonds + prize.num); break;
                    default: Log.Error($"can not found this type of reward: {prize.subType}"); break;
                }
            player.SetLevelRewardGainCount(level, 1);
        });
        return weapons;
    }
}
