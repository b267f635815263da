/*
 * Deals out the weapons on offer as cards, lets the player pick one and hands it to the caller.
 * Open builds the panel and OnInitData fills it; a click on a card goes to OnSelectWeapon, which
 * moves the row and unlocks btnGet. Closing by btnClose leaves the callback uncalled. The lists
 * rewardItems and offer run in parallel, so one index, also kept in chosen, serves both.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>A factory of the tower lends one of up to four weapons for the rest of the way.</summary>
public sealed class DungonWeaponPanel : Component
{
    /// <summary>
    /// PlaceOf centres the row on zero and pushes neighbours away from the chosen card. Four cards
    /// lie at -195, -65, 65 and 195; with the second one chosen they lie at -208.6, -65, 78.6 and
    /// 208.6.
    /// </summary>
    const float Apart = 130, Chosen = 1.2f, Aside = 13.6f, Chooses = .12f, Next = .06f, Deals = .25f, Gate = 190;

    public Node goItem = null!, mTransContent = null!, ahead = null!;      // a sign for each kind of battle up to the next boss
    public Label textContent = null!;
    public Button btnGet = null!, btnClose = null!;

    readonly List<Node> rewardItems = [];
    List<WeaponDefine> offer = [];
    int chosen = -1;

    /// <summary>Opens it for a disc, and calls back with the weapon that he takes.</summary>
    public static Node? Open(DungonCell cell, Action<WeaponDefine> taken)
    {
        if (Resources.Load<Node>("Prefabs/UI/DungonWeaponPanel")?.Instantiate().Get<DungonWeaponPanel>() is not { } panel) return null;
        panel.OnInitData(cell, taken);
        return panel.Node;
    }

    void OnInitData(DungonCell cell, Action<WeaponDefine> taken)
    {
        textContent.Text = Global.GetLanguage(30004);
        // Stays off until a card is chosen, so the click handler below never looks up offer[-1].
        btnGet.Usable = false;
        ShowAhead(cell);
        offer = DungonManager.GetRewardWeapons(cell.infoID);
        for (int i = 0; i < offer.Count; i++) Deal(i);
        Core.Sound.Play("factory_deals");
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close();
        };
        btnGet.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close(() => taken(offer[chosen]));
        };
    }

    /// <summary>Which signs wait for him up to the next boss.</summary>
    void ShowAhead(DungonCell cell)
    {
        // One sign for each pairing of boss and shotgun, so four at most. False sorts before true,
        // which puts ordinary battles ahead of bosses.
        foreach (var battle in DungonManager.Instance.BattlesAfter(cell).DistinctBy(static b => (b.IsBoss, b.IsForShotgun)).OrderBy(static b => (b.IsBoss, b.IsForShotgun)))
        {
            var sign = ahead.Instantiate(ahead.Parent!);
            sign.Shown = true;
            sign.Get<Image>()!.Sprite = Resources.Load<Sprite>(battle.WeaponSign);
            sign.Find("chest")!.Shown = battle.IsBoss;
        }
    }

    /// <summary>A card comes out of the factory's gate.</summary>
    void Deal(int i)
    {
        var item = goItem.Instantiate(mTransContent);
        rewardItems.Add(item);
        item.Rect!.Anchors = (new(.5f), new(.5f));
        item.Find("gunIcon")!.Get<Image>()!.Fit(offer[i].Picture, new(98, 56));
        item.Find("gunName")!.Get<Label>()!.Text = Words.Of(offer[i].name);
        if (offer[i].weaponType == (int)Global.WeaponType.Shotgun) item.Find("bulletCountTxt")!.Get<Label>()!.Icon = Resources.Load<Sprite>("shell");
        item.Find("btn")!.Get<Button>()!.Clicked += () => OnSelectWeapon(i);
        item.Rect.At = new(0, Gate);
        item.LocalScale = default;
        // Cards start one after another, .06 seconds apart. The scale and place are worked out
        // when the delay ends, so a choice made meanwhile is respected.
        Later(i * Next, () =>
        {
            item.LocalScale = new(.3f);
            item.ScaleTo(i == chosen ? Chosen : 1, Deals).With(Easing.OutBack);
            item.Rect.SlideTo(new(PlaceOf(i), 0), Deals).With(Easing.OutCubic);
        });
    }

    /// <summary>Neighbours make room for the chosen one.</summary>
    float PlaceOf(int i) => Apart * (i - (offer.Count - 1) / 2f) + (chosen < 0 ? 0 : Aside * Math.Sign(i - chosen));

    void OnSelectWeapon(int index)
    {
        if (index == chosen) return;
        Core.Sound.Play("UI_BUTTON");
        chosen = index;
        btnGet.Usable = true;
        for (int i = 0; i < rewardItems.Count; i++)
        {
            var (item, isChosen) = (rewardItems[i], i == chosen);
            // Stops movements still under way, or an unfinished one would pull the card towards
            // its former place and size.
            Tween.CancelAll(item);
            item.ScaleTo(isChosen ? Chosen : 1, Chooses);
            item.Rect!.SlideTo(new(PlaceOf(i), 0), Chooses);
            (item.Find("normalBg")!.Shown, item.Find("selectBg")!.Shown, item.Find("ok")!.Shown) = (!isChosen, isChosen, isChosen);
        }
        rewardItems[chosen].Find("ok")!.Pop();
    }
}
