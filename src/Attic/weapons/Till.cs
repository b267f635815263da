using Engine;
using vettle;

/// <summary>Sells weapons for what their rows ask: coins, diamonds, or shows that were seen.</summary>
public static class Till
{
    public enum Answer { Bought, Short, Refused }

    static Player Player => Player.instance;

    /// <summary>What the player has of the money that a weapon costs; none for a money that nobody knows.</summary>
    static int? Purse(WeaponDefine weapon) => (Global.CurrencyType)weapon.currentcyType switch
    {
        Global.CurrencyType.Dollar => Player.dollars,
        Global.CurrencyType.Diamond => Player.diamonds,
        Global.CurrencyType.RewardAdView => Player.rewardAdViews,
        _ => null,
    };

    public static bool CanPay(WeaponDefine weapon) => Payment.IsForSale(weapon) && Purse(weapon) >= weapon.price;

    /// <summary>Takes the price from what the player has at this moment, and gives him the weapon, as one change. Shows are counted, not spent.</summary>
    public static Answer Buy(WeaponDefine weapon, string reason)
    {
        if (!Payment.IsForSale(weapon) || Purse(weapon) is not { } purse) return Answer.Refused;
        if (purse < weapon.price) return Answer.Short;
        Storage.Together(() =>
        {
            if (weapon.currentcyType == (int)Global.CurrencyType.Dollar) Player.SetDollars(purse - weapon.price, reason);
            if (weapon.currentcyType == (int)Global.CurrencyType.Diamond) Player.SetDiamonds(purse - weapon.price);
            Player.SetWeaponOwn(weapon.id);
        });
        GMSExt.LogWeaponPurchase(weapon.id);
        return Answer.Bought;
    }
}
