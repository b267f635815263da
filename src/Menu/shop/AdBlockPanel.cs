using Engine;
using QVCore;
using vettle;

/// <summary>The shop, which charges nothing: its shelf is filled anew each time it opens, and after each bag.</summary>
public sealed class AdBlockPanel : Component, IMenuScreen
{
    const float BagHeight = 387, PackHeight = 241, PackWidth = 182, Gap = 14, RestoreHeight = 204;
    const int InRow = 3;
    const float Admired = .2f;                  // until a bag that was taken gives way to the next one
    const float Counts = .5f;

    public Button m_btn_Back = null!;
    public Label m_coinText = null!;
    public Rect m_contentTransform = null!;
    public Scroll shelf = null!;
    public Node veil = null!, none = null!;     // behind the goods, or in their place
    public Label next = null!;                  // whether there will be more
    public Node company = null!;                // who waits beside an empty chest
    public string leadsTo = "";                 // the screen that it was opened from, if not from the menu

    Delay? s_work;
    int shown;                                  // coins
    float height;

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    protected override void Started()
    {
        m_btn_Back.Clicked += OnClickBack;
        m_coinText.Text = Global.CurrencyScaleConversion(shown = Player.instance.dollars);
        InitUI();
        shelf.Place = new(0, 1);
    }

    void OnClickBack()
    {
        Core.Sound.Play("UI_BUTTON");
        m_btn_Back.Usable = false;
        Node.Destroy();
        if (leadsTo == "") UIBookMarkPanel.ComeBack();
        else Resources.Load<Node>(leadsTo)?.Instantiate();
    }

    // ---------------------------------------------------------------- the shelf

    void InitUI()
    {
        height = 0;
        var (upper, lower) = (Goods.BagAt(1), Goods.BagAt(2));
        var packs = Goods.Unlocked.ToLookup(static g => g.BuyType);
        if (upper != null) CreatOneGiftBag(upper);
        CreatPacks<BuyMoney>("UnPack/BuyMoney", [.. packs[Goods.Coins]], static (pack, goods) => (pack.moneyNumber, pack.icon, pack.addition) =
            (goods.MoneyNumber, Resources.Load<Sprite>(goods.Icon), goods.Addition));
        if (lower != null) CreatOneGiftBag(lower);
        CreatPacks<BuyItem>("UnPack/BuyItem", [.. packs[Goods.Items]], static (pack, goods) =>
        {
            pack.itemName = Global.GetLanguage(goods.Name);
            if (Goods.ThingsIn(goods) is [var thing, ..]) (pack.icon, pack.number) = (Goods.PictureOf(thing), thing.Count);
        });
        bool isEmpty = !Goods.AreThere;
        if (!isEmpty && Goods.NextAt is { } level && Put<Button>("UnPack/RestoreBtn", 0, 100) is { } about)
            about.Clicked += () => AlertTips.ShowTips(Words.Of("Levels bring presents. A new one comes after level {0}.", level), sound: "UI_BUTTON");
        height += RestoreHeight;
        m_contentTransform.Size = m_contentTransform.Size with { Y = height };
        Empty(isEmpty);
    }

    /// <summary>Puts a cell so far below what is there already. Without its layout the place stays empty.</summary>
    T? Put<T>(string path, float x, float below) where T : Component
    {
        if (Resources.Load<Node>(path)?.Instantiate(m_contentTransform.Node) is not { } cell) return null;
        cell.Rect!.At = new(x, -(height + below));
        return cell.Get<T>();
    }

    void CreatOneGiftBag(PurchaseGoodsDefine goods)
    {
        if (Put<GiftBagView>("UnPack/GiftBag", 0, 193) is not { } bag) return;
        var (price, before, currency) = StoreManager.PriceOf(goods);
        bag.SetData(Global.GetLanguage(goods.Name), Global.GetLanguage(goods.BagType), Resources.Load<Sprite>(goods.Icon), price, before, currency);
        GiftBag_Item.Lay(Goods.ThingsIn(goods), bag.m_childTransform);
        bag.m_IAPButton.Goods = goods;
        bag.m_IAPButton.Taken = () =>
        {
            if (goods.MoneyNumber > 0 && bag.m_childTransform.Children is [var coins, ..]) LetCoinsFly(coins);
            else CountCoins();
            bag.Node.ScaleTo(0, Admired).With(Easing.InBack);
            s_work?.Cancel();
            s_work = Later(Admired, Rebuild);
        };
        height += BagHeight;
    }

    void CreatPacks<T>(string path, PurchaseGoodsDefine[] rows, Action<T, PurchaseGoodsDefine> fill) where T : GoodsCard
    {
        for (int i = 0; i < rows.Length; i++)
        {
            if (Put<T>(path, (i % InRow - 1) * PackWidth, 120 + i / InRow * PackHeight) is not { } pack) continue;
            fill(pack, rows[i]);
            (pack.price, _, pack.isoCurrencyCode) = StoreManager.PriceOf(rows[i]);
            pack.m_IAPButton.Goods = rows[i];
            pack.m_IAPButton.Taken = CountCoins;
        }
        height += (rows.Length + InRow - 1) / InRow * PackHeight + Gap;
    }

    /// <summary>Fills the shelf anew.</summary>
    public void Rebuild()
    {
        while (m_contentTransform.Node.Children is [var cell, ..]) cell.DestroyNow();
        InitUI();
    }

    /// <summary>Without goods there is room for company.</summary>
    void Empty(bool isEmpty)
    {
        (veil.Shown, none.Shown, company.Shown) = (!isEmpty, isEmpty, isEmpty);
        next.Text = Goods.NextAt is { } level ? Words.Of("The next one comes after level {0}.", level) : Words.Of("That was the last one. Have fun!");
    }

    /// <summary>They leave the bag for the purse, which counts them when they are there.</summary>
    void LetCoinsFly(Node coins)
    {
        coins.SetParent(m_coinText.Node.Parent!);
        coins.FlyTo(m_coinText.Node, () =>
        {
            coins.Destroy();
            CountCoins();
        });
    }

    void CountCoins()
    {
        m_coinText.CountTo(shown, Player.instance.dollars, Counts);
        shown = Player.instance.dollars;
    }
}
