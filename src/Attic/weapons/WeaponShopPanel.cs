using Engine;
using QVCore;
using vettle;

/// <summary>The shop: weapons by type, with small lights that compare them. They cost coins, diamonds or little shows. It opens with the type that his last level was for.</summary>
public sealed class WeaponShopPanel : WeaponWall
{
    public PropertyBar loaded = null!, speed = null!, zoom = null!;
    public Button btn_Back = null!;
    public SpotButton film = null!;             // for a weapon that costs shows

    protected override string Reason => "weapon shop";

    protected override void Started()
    {
        btn_Back.Clicked += OnClickBack;
        film.Earned += OnShowSeen;
        initType = DataManager.Instance.csvData!.GetLevelByID(Math.Max(Core.Player.maxlevel, 1))?.fittedWeapon ?? initType;
        base.Started();
    }

    protected override void ShowChosen(WeaponCell chosen)
    {
        base.ShowChosen(chosen);
        var weapon = chosen.weaponItem;
        loaded.SetPropertyVaule(PropertyBar.Loaded(weapon));
        speed.SetPropertyVaule(PropertyBar.Speed(weapon));
        zoom.SetPropertyVaule(PropertyBar.Zoom(weapon));
        film.Node.Shown = btn_Purchase.Node.Shown && weapon.currentcyType == (int)Global.CurrencyType.RewardAdView && !Till.CanPay(weapon);
    }

    /// <summary>One count for all weapons that cost shows.</summary>
    void OnShowSeen()
    {
        Player.instance.SetRewardAdViews(Player.instance.rewardAdViews + 1);
        Refresh();
    }

    void OnClickBack()
    {
        Node.Destroy();
        UIBookMarkPanel.ComeBack();
    }
}

/// <summary>Shows from which level on it can be had.</summary>
public sealed class WeaponItemUI : WeaponCell
{
    protected override string Missing => Words.Of("Lv.{0}", UIManager.LevelOf(weaponItem));
}
