using System.Globalization;
using System.Numerics;
using Engine;
using QVCore;

namespace vettle;

/// <summary>How a request for goods ends. Reasons why nothing came of it have the numbers that all stores give them.</summary>
public enum StoreEnd { Taken = -1, Closed, Pending, Missing, Unsigned, Refused, Declined, Twice, Unknown = 10 }

/// <summary>What a store says of one of its products.</summary>
public sealed record StoreProduct(decimal Price, string Currency);

/// <summary>
/// Where others sell, this game gives presents: there is no store behind it, no money and no account. Only a script lets it know products
/// and prices.
/// </summary>
public static class StoreManager
{
    const float Thinks = .3f;

    public static Dictionary<string, StoreProduct> Products { get; } = [];

    /// <summary>What a script wants of the next answer. Otherwise the player is asked.</summary>
    public static StoreEnd? Next { get; set; }

    /// <summary>
    /// What a button says: the price, the one before, and the currency. The table knows it where the store doesn't. What costs nothing has
    /// no currency, and never cost more.
    /// </summary>
    public static (string Now, string Before, string Currency) PriceOf(PurchaseGoodsDefine goods)
    {
        var product = Products.GetValueOrDefault(goods.ProductId);
        float price = product == null ? goods.PresentPrice : (float)product.Price;
        if (price <= 0) return (Words.Of("FREE"), "", "");
        string now = product == null && goods.BuyType != Goods.Bag ? Words.Number(price, "0.##") : QV.Util.Utils.KeepTwoDecimalPlaces(price);
        string before = goods.OriginalPrice > 1 ? QV.Util.Utils.KeepTwoDecimalPlaces(price * goods.OriginalPrice) : "";
        return (now, before, product is { Currency: not "" } ? product.Currency : "USD");
    }

    /// <summary>Answers once, whatever becomes of the screen that asks. What is taken is the player's by then.</summary>
    public static void Buy(PurchaseGoodsDefine goods, Action<StoreEnd> told)
    {
        if (Next is { } end)
        {
            Next = null;
            Game.DelayedCall(() => Answer(end), Thinks);
        }
        else if (Goods.IsTaken(goods)) Answer(StoreEnd.Twice);
        else if (!StoreSheet.Offer(goods, isTaken => Answer(isTaken ? StoreEnd.Taken : StoreEnd.Refused))) Answer(StoreEnd.Closed);

        void Answer(StoreEnd end)
        {
            if (end == StoreEnd.Taken) Goods.Take(goods);
            told(end);
        }
    }
}

/// <summary>Makes the button beside it ask for goods. Until the answer is there, nothing else can be clicked.</summary>
public sealed class StoreButton : Component
{
    static readonly Vector3 aboveGoods = new(0, 425, 0);        // what it says hides no other button

    public PurchaseGoodsDefine? Goods { get; set; }

    /// <summary>The goods are the player's.</summary>
    public Action? Taken { get; set; }

    protected override void Started() => Get<Button>()!.Clicked += () =>
    {
        Core.Sound.Play("UI_BUTTON");
        WaitUI.StartWait();
        StoreManager.Buy(Goods!, OnAnswer);
    };

    void OnAnswer(StoreEnd end)
    {
        WaitUI.EndWait();
        int words = end switch
        {
            StoreEnd.Taken => 80009,
            >= StoreEnd.Closed and <= StoreEnd.Twice => 80010 + (int)end,
            StoreEnd.Unknown => 80017,
            _ => 0,
        };
        if (words > 0) AlertTips.ShowTips(Global.GetLanguage(words), aboveGoods, sound: end == StoreEnd.Taken ? "SE_OPEN_BOX" : end == StoreEnd.Refused ? "" : "refuse");
        if (end == StoreEnd.Taken && this.Exists()) Taken?.Invoke();
    }
}

/// <summary>Covers the shop while the store thinks.</summary>
public static class WaitUI
{
    public const string LoadPath = "UnPack/WaitUI";

    static Node? s_instance;

    public static void StartWait()
    {
        if (!s_instance.Exists()) s_instance = Resources.Load<Node>(LoadPath)?.Instantiate();
    }

    public static void EndWait()
    {
        s_instance?.Destroy();
        s_instance = null;
    }
}
