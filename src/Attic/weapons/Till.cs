using vettle;

/// <summary>Sells weapons for what their rows ask: coins, diamonds, or shows that were seen.</summary>
public static class Till
{
    public enum Answer { Bought, Short, Refused }

    public static bool CanPay(WeaponDefine weapon) => IsSold(weapon) && Payment.CanBuy(weapon);

    /// <summary>Nobody has the old money any more.</summary>
    static bool IsSold(WeaponDefine weapon) => Payment.IsForSale(weapon) && weapon.currentcyType != (int)Global.CurrencyType.Coin;

    /// <summary>Takes the price from what the player has at this moment, and gives him the weapon.</summary>
    public static Answer Buy(WeaponDefine weapon, string reason)
    {
        if (!IsSold(weapon)) return Answer.Refused;
        if (!Payment.CanBuy(weapon)) return Answer.Short;
        Payment.Buy(weapon, reason);
        GMSExt.LogWeaponPurchase(weapon.id);
        return Answer.Bought;
    }
}
