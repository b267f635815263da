/*
 * Lays the prizes of one run out as cards, pays them, and gives control back through closed when
 * the button is pressed. Open hands over the prizes and the callback, which Started needs. Started
 * fills the cards before it pays, so that each can count up from the old number of pieces when
 * Land drops it.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>What the machine's three stops have brought. All of it is paid when the cards appear.</summary>
public sealed class SlotMachineReward : Component
{
    const float Apart = 190, Large = 1.28f, Above = 260, Next = .4f, Lands = .1f, SecondPopper = 1, Lie = 1.2f;

    public Node Container = null!, go_fx_left = null!, go_fx_right = null!;
    public Button BtnGet = null!;

    List<RewardItemData> Datas = [];
    Action closed = null!;

    /// <summary>False when there is no such screen.</summary>
    public static bool Open(List<RewardItemData> prizes, Action closed)
    {
        if (Resources.Load<Node>("UnPack/SlotMachineReward")?.Instantiate().Get<SlotMachineReward>() is not { } panel) return false;
        (panel.Datas, panel.closed) = (prizes, closed);
        return true;
    }

    protected override void Started()
    {
        var cards = Datas.ConvertAll(data =>
        {
            var card = Resources.Load<Node>("UnPack/RewardBoxItem")!.Instantiate(Container).Get<RewardBoxItem>()!;
            card.InitData(data);                            // it begins with what the player had
            card.Node.Shown = false;
            return card;
        });
        // FindAll calls Pay once for each prize, so this line is the payment itself; it keeps
        // those for which Pay returned true.
        var whole = Datas.FindAll(Prizes.Pay);
        for (int i = 0; i < cards.Count; i++)
        {
            var card = cards[i];
            // Three cards come to lie at -190, 0 and 190, and start to fall after 0, .4 and .8
            // seconds.
            card.Node.Rect!.At = new((i - 1) * Apart, Above);
            card.Node.LocalScale = new(Large);
            Tween.After(i * Next, () => Land(card), Node);
        }
        go_fx_left.Burst();
        Tween.After(SecondPopper, go_fx_right.Burst, Node);
        BtnGet.Node.Shown = false;
        BtnGet.Clicked += () => Get<Entrance>()!.Close(closed);
        Tween.After(Lie, () => Later(Entrance.Seen, () =>
        {
            // With no match, Find's default fails the Id test and the button pops at once;
            // otherwise the weapon's panel pops it, or this line if that panel can't open.
            if (whole.Find(static w => Payment.CanBuy(TableData.Now.GetWeaponByid(w.Id)!)) is not { Id: > 0 } weapon ||
                !RewardWeaponPanel.Open(panel => panel.OnInit(weapon.Id, BtnGet.Node.Pop))) BtnGet.Node.Pop();
        }), Node);
    }

    void Land(RewardBoxItem card)
    {
        card.Node.Shown = true;
        card.Node.Rect!.SlideY(0, Lands).Then(() =>
        {
            Core.Sound.Play("SE_MISS_ROCKS");
            card.Node.ScaleTo(new System.Numerics.Vector3(Large, Large * .8f, Large), Lands).Then(() => card.Node.ScaleTo(Large, Lands));
            card.mCardItem.PlayAddAnimation();
            // Cards of the same thing each show the sum: 3 and 5 pieces both become x8. A single
            // card's sum equals its own count, and OnAddCount ignores it.
            card.UpdateWeaponData(Datas.Where(d => (d.Type, d.Id) == (card.Data.Type, card.Data.Id)).Sum(static d => d.Count));
        });
    }
}
