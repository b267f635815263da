using vettle;

/// <summary>After a level the dearest weapon that the player can pay is offered, each once a run, and those for diamonds first. What the level itself has brought was shown before.</summary>
public static class SuggestToBuyInfo
{
    public static void ExhibitionPurchasable(Action closed)
    {
        var offer = TableData.Now.Weapon.Where(static w => w is { isCommon: 1, currentcyType: (int)Global.CurrencyType.Dollar or (int)Global.CurrencyType.Diamond } &&
            Till.CanPay(w) && !UIManager.IsAdRewardWeapon(w.id) && !UIManager.shownWeapons.Contains(w.id)).MaxBy(static w => (w.currentcyType, w.price));
        if (offer != null) RewardWeaponPanel.Open(panel => panel.OnInit(offer.id, closed));
    }
}
