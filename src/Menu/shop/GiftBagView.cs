/*
 * Holds the cells that AdBlockPanel puts on its shelf: a bag with several things, and small cards
 * for coins or pieces of one item. The shop creates a cell from its layout and fills it; the
 * setters write straight through to labels and images. Prices and currencies arrive as finished
 * text from StoreManager.PriceOf. Buying runs through the StoreButton of a cell, which needs its
 * Goods set before it is clicked.
 */
using Engine;
using vettle;

/// <summary>A bag on the shelf, with all that is in it.</summary>
public sealed class GiftBagView : Component
{
    public StoreButton m_IAPButton = null!;
    public Label m_nameText = null!, m_tipText = null!;
    public Label m_presentPriceText = null!, m_originalPriceText = null!, m_presentPriceisoCurrencyCodeText = null!, m_originalPriceisoCurrencyCodeText = null!;
    public Image m_iconImage = null!;
    public Node m_childTransform = null!;       // things hang from it
    public Node before = null!;                 // what it once cost

    public void SetData(string name, string tipContent, Sprite? icon, string presentPrice, string originalPrice, string isoCurrencyCode)
    {
        (m_nameText.Text, m_tipText.Text, m_iconImage.Sprite) = (name, tipContent, icon);
        (m_presentPriceText.Text, m_originalPriceText.Text) = (presentPrice, originalPrice);
        // Both labels get the same currency. An empty one hides the label beside the present
        // price, and an empty original price hides the node before; PriceOf returns both empty for
        // goods that are free.
        m_presentPriceisoCurrencyCodeText.Text = m_originalPriceisoCurrencyCodeText.Text = isoCurrencyCode;
        (m_presentPriceisoCurrencyCodeText.Node.Shown, before.Shown) = (isoCurrencyCode != "", originalPrice != "");
    }
}

/// <summary>One thing in a bag.</summary>
public sealed class GiftBag_Item : Component
{
    const int InRow = 4;
    const float itemSpace = 70, First = 60;

    public Image m_iconImage = null!;
    public Label m_numberText = null!;

    public Sprite? icon { get => m_iconImage.Sprite; set => m_iconImage.Sprite = value; }
    /// <summary>
    /// The assignment inside the call stores the number and also yields it for the text. Until the
    /// first assignment the label keeps what its layout says.
    /// </summary>
    public int number { get; set => m_numberText.Text = $"x{Words.Number(field = value)}"; }

    /// <summary>Lays things out in rows of four.</summary>
    public static void Lay(IReadOnlyList<RewardItemData> things, Node into)
    {
        // Without the template the bag simply stays without things.
        if (Resources.Load<Node>("UnPack/GiftBag_Item") is not { } template) return;
        for (int i = 0; i < things.Count; i++)
        {
            // Cells are added in the order of the list. AdBlockPanel relies on it: when goods
            // bring money, it takes the first child as the coins that fly to the purse.
            var cell = template.Instantiate(into).Get<GiftBag_Item>()!;
            // Whole-number division gives the row and the remainder gives the column: the sixth
            // thing, i = 5, lands in column 1 of row 1, at x 70 and y -10.
            cell.Node.LocalPosition = new(i % InRow * itemSpace, First - i / InRow * itemSpace, 0);
            (cell.icon, cell.number) = (Goods.PictureOf(things[i]), things[i].Count);
        }
    }
}

/// <summary>A small card with one kind of thing.</summary>
public abstract class GoodsCard : Component
{
    public StoreButton m_IAPButton = null!;
    public Label m_numberText = null!, m_priceText = null!, m_priceisoCurrencyCodeText = null!;
    public Image m_iconImage = null!;

    public Sprite? icon { get => m_iconImage.Sprite; set => m_iconImage.Sprite = value; }
    public string price { get => m_priceText.Text; set => m_priceText.Text = value; }

    /// <summary>None where nothing is paid.</summary>
    public string isoCurrencyCode
    {
        get => m_priceisoCurrencyCodeText.Text;
        // The text is set first, and the value assigned then decides whether the label shows.
        set => m_priceisoCurrencyCodeText.Node.Shown = (m_priceisoCurrencyCodeText.Text = value) != "";
    }
}

/// <summary>Some pieces of one item.</summary>
public sealed class BuyItem : GoodsCard
{
    public Label m_nameText = null!;

    public string itemName { get => m_nameText.Text; set => m_nameText.Text = value; }
    public int number { get; set => m_numberText.Text = $"x{Words.Number(field = value)}"; }
}

/// <summary>Coins, with what comes on top.</summary>
public sealed class BuyMoney : GoodsCard
{
    public Label m_additionText = null!;

    public int moneyNumber { get; set => m_numberText.Text = Words.Number(field = value); }
    /// <summary>
    /// The number is put before a percent sign, so it has to arrive as whole percent: 20, not .2.
    /// </summary>
    public int addition { get; set => m_additionText.Text = Words.Of("{0}%", field = value); }
}
