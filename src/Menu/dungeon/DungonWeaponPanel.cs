using Engine;
using QVCore;
using vettle;

/// <summary>A factory of the tower lends a weapon for the rest of the way: one of those that help against the next boss. The best is chosen already.</summary>
public sealed class DungonWeaponPanel : Component
{
    const float Apart = 190, Chosen = 1.2f, Aside = 10, Chooses = .12f, Next = .06f, Deals = .25f, Gate = 190;

    public Node goItem = null!, mTransContent = null!, ahead = null!;      // a sign for each kind of battle up to the next boss
    public Label textContent = null!, begins = null!;           // the points with which battles begin
    public Button btnGet = null!, btnClose = null!;

    readonly List<Node> rewardItems = [];
    List<WeaponDefine> offer = [];
    List<DungonCell> battles = [];              // up to the next boss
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
        ShowAhead(cell);
        offer = DungonManager.GetRewardWeapons(cell.infoID);
        if (offer.FindAll(IsNeeded) is { Count: > 0 } needed) offer = needed;
        for (int i = 0; i < offer.Count; i++) Deal(i);
        if (offer.Count > 0) Choose(offer.IndexOf(offer.MaxBy(RewardRandomInfo.PointsInTower)!));
        Core.Sound.Play("factory_deals");
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close();
        };
        btnGet.Clicked += () =>
        {
            if (chosen < 0) return;
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close(() => taken(offer[chosen]));
        };
    }

    bool IsNeeded(WeaponDefine weapon) => battles.Exists(b => b.IsForShotgun == (weapon.weaponType == (int)Global.WeaponType.Shotgun));

    /// <summary>Which signs wait for him.</summary>
    void ShowAhead(DungonCell cell)
    {
        battles = [.. DungonManager.Instance.BattlesAfter(cell).DistinctBy(static b => (b.IsBoss, b.IsForShotgun)).OrderBy(static b => (b.IsBoss, b.IsForShotgun))];
        foreach (var battle in battles)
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
        item.Find("gunIcon")!.Get<Image>()!.Fit(offer[i].Picture, new(126, 66));
        item.Find("gunName")!.Get<Label>()!.Text = Words.Of(offer[i].name);
        if (offer[i].weaponType == (int)Global.WeaponType.Shotgun) item.Find("bulletCountTxt")!.Get<Label>()!.Icon = Resources.Load<Sprite>("shell");
        item.Find("points")!.Get<Label>()!.Text = $"+{RewardRandomInfo.PointsInTower(offer[i])}";
        item.Find("btn")!.Get<Button>()!.Clicked += () => OnSelectWeapon(i);
        item.Rect.At = new(0, Gate);
        item.LocalScale = default;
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
        Choose(index);
        for (int i = 0; i < rewardItems.Count; i++)
        {
            Tween.CancelAll(rewardItems[i]);
            rewardItems[i].ScaleTo(i == chosen ? Chosen : 1, Chooses);
            rewardItems[i].Rect!.SlideTo(new(PlaceOf(i), 0), Chooses);
        }
        rewardItems[chosen].Find("ok")!.Pop();
    }

    void Choose(int index)
    {
        chosen = index;
        begins.Text = Words.Of("You start with {0}", RewardRandomInfo.PointsInTower(offer[index]));
        for (int i = 0; i < rewardItems.Count; i++)
        {
            var (item, isChosen) = (rewardItems[i], i == chosen);
            (item.Find("normalBg")!.Shown, item.Find("selectBg")!.Shown, item.Find("ok")!.Shown) = (!isChosen, isChosen, isChosen);
        }
    }
}
