using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>Says why nothing was bought, or why a little show has brought nothing.</summary>
public static class PurchaseTip
{
    static readonly Vector3 AbovePanels = new(0, 506, 0);       // where a word covers neither an offer nor its title

    /// <summary>He lacks some of what a thing costs.</summary>
    public static void OnCoinInsufficient(Global.CurrencyType type = Global.CurrencyType.Dollar)
    {
        if (type == Global.CurrencyType.RewardAdView) Core.Sound.Play("refuse");            // the price tells how many shows are left
        else AlertTips.ShowTips(Words.Of(type == Global.CurrencyType.Diamond ? "Not enough diamonds" : "Not enough coins"));
    }

    public static void TipsOfNoAd() => AlertTips.ShowTips(Words.Of(AdManager.WasLeft ? "Hit all the ducks, and it's yours." : "PLEASE TRY AGAIN LATER"), AbovePanels);
}
