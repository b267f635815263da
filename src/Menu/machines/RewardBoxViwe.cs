using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// A prize box. It springs open, and a card leaps out; for a little show three more follow. Nobody leaves before all that he has won lies
/// there and is paid.
/// </summary>
public sealed class RewardBoxViwe : Component
{
    const float Drops = .28f, Rests = .5f, Turns = .3f, Next = 1, Alone = 1.8f;
    static readonly Vector2 chest = new(0, -280);

    // Where the cards lie, by the number of different things, and how large they are then.
    static readonly float[][] places = [[0], [-120, 120], [-180, 0, 180], [-225, -75, 75, 225]];
    static readonly float[] scales = [1.5f, 1.4f, 1.3f, 1];

    public Node Container = null!;
    public Node Box_Open = null!, Box_Close = null!;
    public Node Box_OpenImg = null!;            // how many cards of his are still in it
    public Node Fx_Box = null!;
    public Label what = null!;                  // the first card is good for
    public SpotButton BtnAd = null!;
    public Button BtnNext = null!;

    readonly List<RewardBoxItem> ItemList = [];
    readonly List<int> MaxRewardWeapon = [];    // made whole by this box, and not yet shown
    List<RewardItemData> Datas = [];
    Action next = null!;
    bool isBusy = true;

    /// <summary>Opens a box with these cards, of which the player owns the first. False when there is no such screen.</summary>
    public static bool Open(List<RewardItemData> cards, Action next)
    {
        if (Resources.Load<Node>("UnPack/RewardBoxView")?.Instantiate().Get<RewardBoxViwe>() is not { } box) return false;
        (box.Datas, box.next) = (cards, next);
        return true;
    }

    protected override void Started()
    {
        GMSExt.LogRewardBoxOpen();
        foreach (var _ in Datas)
        {
            var item = Resources.Load<Node>("UnPack/RewardBoxItem")!.Instantiate(Container).Get<RewardBoxItem>()!;
            item.Node.Shown = false;
            ItemList.Add(item);
        }
        BtnNext.Clicked += () => Get<Entrance>()!.Close(next);
        BtnAd.Earned += OpenTheRest;
        BtnAd.Asked += GMSExt.LogRewardBoxAdRequest;
        Box_OpenImg.Get<Label>()!.Text = $"{Datas.Count - 1}";
        BtnNext.Node.Shown = BtnAd.Node.Shown = Box_OpenImg.Shown = Box_Open.Shown = false;
        Box_Close.Shown = true;
        Core.Sound.Play("SE_RESULT_TROPHY");
        Tween.After(Drops, static () => Core.Sound.Play("box_lands"), Node);
        Tween.After(Get<ClipPlayer>()!.Play("RewardBoxViewAni"), () => OpenBox(Datas[..1], OpenFirst), Node);
    }

    protected override void Update() => BtnNext.Usable = !isBusy && !BtnAd.IsWaiting;

    /// <summary>Nobody sees gold in a chest that has none for him.</summary>
    void OpenBox(List<RewardItemData> cards, Action fly)
    {
        bool hasCoins = cards.Exists(static d => d.Type == RewardItemType.Dollars);
        Core.Sound.Play("SE_OPEN_BOX");
        (Box_Close.Shown, Box_Open.Shown) = (false, true);
        Tween.After(Get<ClipPlayer>()!.Play(hasCoins ? "RewardBoxOpenAni" : "RewardBoxPlainAni"), fly, Node);
    }

    void OpenFirst() => Fly(0, 0, Alone, () =>
    {
        Pay(0);
        Later(Entrance.Seen, () => ShowWhole(() =>         // by then its pieces are counted
        {
            isBusy = false;
            what.Text = UseOf(Datas[0]);
            if (what.Text != "") what.Node.Parent!.Pop();
            BtnNext.Node.Pop();
            if (Core.Player.maxlevel <= UIManager.boxRewardAdOpenLV) return;
            BtnAd.Node.Pop();
        }));
    });

    static string UseOf(RewardItemData prize) => prize.Type switch
    {
        RewardItemType.LevelItem when TableData.Now.GetLevelItemByID(prize.Id) is { } item =>
            Core.Player.maxlevel + 1 < Openings.Items ? Words.Of("{0}. From level {1} on, pick it before you play.", Global.GetLanguage(item.itemDesc), Openings.Items)
            : Words.Of("{0}. Pick it before you play a level.", Global.GetLanguage(item.itemDesc)),
        RewardItemType.MateFragments when Player.instance.IsWhole(prize.Id) => Words.Of("{0} wears this from now on!", Player.instance.WearerOf(prize.Id)?.givenName),
        RewardItemType.MateFragments => Words.Of("Collect all its pieces for your friend."),
        RewardItemType.WeaponFagments => Words.Of("Collect all its pieces, and it is yours."),
        _ => "",
    };

    /// <summary>The show was seen: the other cards are the player's. Cards of the same thing come to lie on one another.</summary>
    void OpenTheRest()
    {
        isBusy = true;
        what.Node.Parent!.Shown = false;
        Prizes.Owe(Datas[1..]);
        BtnAd.Node.Shown = false;
        Box_OpenImg.Pop();
        var things = Datas.Select(ThingOf).Distinct().ToList();
        var (at, scale) = (places[things.Count - 1], scales[things.Count - 1]);
        (Box_Open.Shown, Box_Close.Shown) = (false, true);
        Tween.After(Rests, () => OpenBox(Datas[1..], () =>
        {
            ItemList[0].Node.ScaleTo(scale, Rests / 5);
            ItemList[0].Node.Rect!.SlideTo(new(at[0], 0), Rests / 5);
            for (int i = 1; i < Datas.Count; i++)
            {
                int card = i;
                Tween.After((i - 1) * Next, () => Fly(card, at[things.IndexOf(ThingOf(Datas[card]))], scale, () =>
                {
                    int left = Datas.Count - 1 - card;
                    Box_OpenImg.Get<Label>()!.Text = $"{left}";
                    Box_OpenImg.Shown = left > 0;
                    Pay(card);
                    if (left == 0) Later(Entrance.Seen, () => ShowWhole(() => isBusy = false));
                }), Node);
            }
        }), Node);
    }

    /// <summary>A card leaps out of the chest, turns twice, and lands.</summary>
    void Fly(int card, float x, float scale, Action landed)
    {
        var node = ItemList[card].Node;
        ItemList[card].InitData(Datas[card]);
        (node.Rect!.At, node.LocalScale, node.Shown) = (chest, new(.4f), true);
        Fx_Box.Burst();
        Core.Sound.Play("UI_TURN_OUT");
        node.ScaleTo(Alone, Turns);
        node.TurnBy(new(0, 0, 720), Turns);
        node.Rect.SlideTo(default, Turns).Then(() =>
        {
            node.ScaleTo(scale, Rests / 5);
            node.Rect!.SlideTo(new(x, 0), Rests / 5).Then(() =>
            {
                Core.Sound.Play("SE_MISS_ROCKS");
                landed();
            });
        });
    }

    static (RewardItemType, int) ThingOf(RewardItemData data) => (data.Type, data.Id);

    void Pay(int card)
    {
        var data = Datas[card];
        if (Prizes.Pay(data)) MaxRewardWeapon.Add(data.Id);
        ItemList[card].mCardItem.PlayAddAnimation();
        int first = Datas.FindIndex(d => ThingOf(d) == ThingOf(data));
        if (first == card) return;                          // it lies on an earlier one, which adds up
        ItemList[card].Node.Shown = false;
        ItemList[first].UpdateWeaponData(Datas.Take(card + 1).Where(d => ThingOf(d) == ThingOf(data)).Sum(static d => d.Count));
    }

    /// <summary>Shows the weapons that have all their pieces now, one after the other.</summary>
    void ShowWhole(Action then)
    {
        if (MaxRewardWeapon.Count == 0)
        {
            then();
            return;
        }
        int weapon = MaxRewardWeapon[0];
        MaxRewardWeapon.RemoveAt(0);
        if (!RewardWeaponPanel.Open(panel => panel.OnInit(weapon, Seen))) ShowWhole(then);

        void Seen()
        {
            if (Core.Player.maxlevel < UIManager.boxRewardAdOpenLV) Get<Entrance>()!.Close(next);           // the box has nothing more to offer
            else ShowWhole(then);
        }
    }
}
