using Engine;
using QVCore;

namespace vettle;

/// <summary>Stands where others take money: it says that nothing is charged, shows what is in the thing, and asks whether the player wants it.</summary>
public sealed class StoreSheet : Component
{
    const int Few = 4;                          // things that the sheet has large places for
    const float Hurries = 2;                    // times as fast as it comes, it goes

    public Button take = null!, leave = null!, close = null!;
    public Label product = null!;
    public Label number = null!;                // of what is alone in it
    public Image bag = null!;
    public Node pack = null!, coins = null!, few = null!, many = null!;

    Action<bool>? told;

    /// <summary>Offers goods. True when they are taken; the answer comes when the sheet is gone. False when there is no such sheet.</summary>
    public static bool Offer(PurchaseGoodsDefine goods, Action<bool> told)
    {
        if (Resources.Load<Node>("UnPack/StoreSheet")?.Instantiate().Get<StoreSheet>() is not { } sheet) return false;
        sheet.told = told;
        sheet.Show(goods);
        sheet.take.Clicked += () => sheet.Leave(true);
        sheet.leave.Clicked += () => sheet.Leave(false);
        sheet.close.Clicked += () => sheet.Leave(false);
        return true;
    }

    void Show(PurchaseGoodsDefine goods)
    {
        var things = Goods.ThingsIn(goods);
        bool isBag = goods.BuyType == Goods.Bag;
        product.Text = goods.Name > 0 ? Global.GetLanguage(goods.Name) : Words.Of("Coins");
        (bag.Node.Shown, pack.Shown, coins.Shown) = (isBag, goods.BuyType == Goods.Items, goods.BuyType == Goods.Coins);
        (number.Node.Shown, few.Shown, many.Shown) = (!isBag, isBag && things.Count <= Few, things.Count > Few);
        if (isBag) bag.Sprite = Resources.Load<Sprite>(goods.Icon);
        if (many.Shown) GiftBag_Item.Lay(things, many);
        else if (isBag) ShowFew(things);
        else if (things.Count > 0)
        {
            pack.Find("face")!.Get<Label>()!.Icon = Goods.PictureOf(things[0]);
            number.Text = coins.Shown ? Words.Number(things[0].Count) : $"x{Words.Number(things[0].Count)}";
        }
    }

    void ShowFew(List<RewardItemData> things)
    {
        for (int i = 0; i < few.Children.Count; i++)
        {
            var place = few.Children[i];
            place.Shown = i < things.Count;
            if (!place.Shown) continue;
            place.Find("face")!.Get<Label>()!.Icon = Goods.PictureOf(things[i]);
            place.Find("number")!.Get<Label>()!.Text = $"x{Words.Number(things[i].Count)}";
        }
    }

    protected override void Update()
    {
        if (Input.WasPressed(Key.Escape)) Leave(false);
    }

    void Leave(bool isTaken)
    {
        if (told is not { } tell) return;
        told = null;
        Core.Sound.Play(isTaken ? "UI_BUTTON" : "UI_SETTINGMISS");
        var slides = Get<ClipPlayer>()!;
        slides.States[0].Speed = -Hurries;
        Later(slides.Play() / Hurries, () =>
        {
            Node.Destroy();
            Delay.Call(0, () => tell(isTaken));
        });
    }
}
