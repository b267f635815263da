using Engine;
using vettle;

/// <summary>Hands over what the machine before the level has brought, and says how much more coins count.</summary>
public sealed class RewardInfoContrl : Component
{
    public ShootView view = null!;

    EnterLevelSelectItemCellCtrl? goldCell;
    int totalGoldRate = 1;
    int mUseItemAttackRange = 1;

    /// <summary>A drawn weapon lies in the player's hands from now on. Coins count by themselves.</summary>
    public void OnObtainsTheReward()
    {
        int drawn = RewardRandomInfo.GetRewardItemID(view.mMediator.CurPlayer.choosenFieldID);
        if (RewardRandomInfo.IsCoins(drawn)) OnRewardBuff(drawn == RewardRandomInfo.Twice ? 2 : 3);
        else if (drawn > 0) view.TakeDrawnWeapon(drawn);
    }

    /// <summary>A badge like that of the item which does the same.</summary>
    void OnRewardBuff(int rate)
    {
        if (DataManager.Instance.csvData!.LevelItem.Find(static i => i.itemType == (int)Constants.LevelItemType.DoubleGold) is not { } coins) return;
        if (Resources.Load<Node>("UnPack/ItemCell")?.Instantiate(view.useItemListTran).Get<EnterLevelSelectItemCellCtrl>() is not { } cell) return;
        cell.InitDataInBattle(coins, _ => LevelItemGoldDouble(rate, cell));
    }

    /// <summary>Coins count more. A second factor joins the badge of the first one, which then shows both.</summary>
    public void LevelItemGoldDouble(int rate, EnterLevelSelectItemCellCtrl cell)
    {
        totalGoldRate *= rate;
        if (goldCell == null) (goldCell = cell).ShowPower(rate);
        else cell.Node.FlyTo(goldCell.Node, () => goldCell.ShowPower(totalGoldRate));
    }

    /// <summary>An item makes the pattern of a shotgun wider.</summary>
    public void UseItemAddAttackRange(int range)
    {
        mUseItemAttackRange = range;
        Player.instance.SetShotgunRangeRatio(mUseItemAttackRange);
    }
}
