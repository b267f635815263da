using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>Weapons that no level brings turn on a stage. Each little show pays, and fills the bar of the first one; when that is full, it is the player's.</summary>
public sealed class AdRewardPanel : Component, IMenuScreen
{
    const float Fills = .3f, NextCoin = .1f, Flies = .5f, Rests = 1.3f;

    public Node mCanvas = null!;
    public SpotButton btnAd = null!;
    public Node btnAdCountDown = null!, btnCountDown = null!;       // stand in its place between two shows, and after a weapon
    public Label txtAdCountDown = null!, txtCountDown = null!;
    public Button btnBack = null!, btnTip = null!, btnLeft = null!, btnRight = null!, btnLock = null!;
    public Label dollarTxt = null!, weaponName = null!, prgsText = null!;
    public Image weaponLevel = null!;
    public Slider prgsImg = null!;
    public Node weaponTip = null!;
    public Node pgrsContainer = null!;
    public Node AnimItems = null!, AnimEndPos = null!;              // coins, and where they fly to
    public ScrollView3DUtil ScrollViewUtil = null!;

    List<int> RewardList = [];
    (int Long, int Short) shown = (-1, -1);     // what is left of both pauses, the short one in hundredths
    WeaponDefine? earned;                       // he hasn't seen it yet
    int asked;                                  // the weapon to begin with

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    static TableData Tables => TableData.Now;

    protected override void Started()
    {
        dollarTxt.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
        btnBack.Clicked += OnClickBack;
        btnTip.Clicked += () => weaponTip.Shown = !weaponTip.Shown;
        btnLeft.Clicked += ScrollViewUtil.MoveLeft;
        btnRight.Clicked += ScrollViewUtil.MoveRight;
        btnLock.Clicked += () =>
        {
            Core.Sound.Play("refuse");
            btnLock.Node.Bump();
        };
        btnAd.Asked += OnPlayAd;
        btnAd.Earned += OnEarned;
        ScrollViewUtil.OnPageChange += OnPageChanged;
        UpdateScroll();
        Update();
    }

    /// <summary>Begins with a weapon that somebody has asked for.</summary>
    public void OnShow(int weaponId) => asked = weaponId;

    /// <summary>Who has just earned a weapon sees it before he leaves.</summary>
    void OnClickBack()
    {
        if (earned != null) OnPurchaseSuccess();
        else if (mCanvas.Shown) Close();
    }

    void Close()
    {
        Node.Destroy();
        UIBookMarkPanel.ComeBack(UIBookMarkPanel.Last);         // he may have come from the workshop, to spend what it pays
    }

    // ---------------------------------------------------------------- the weapons

    /// <summary>Puts all weapons on the strip that are still to be had, and shows the first one.</summary>
    void UpdateScroll()
    {
        RewardList = UIManager.GetAdRewardWeaponList();
        bool hasSeveral = RewardList.Count > 1;
        btnLeft.Node.Shown = btnRight.Node.Shown = pgrsContainer.Shown = hasSeveral;
        pgrsContainer.Rect!.Width = 100 * RewardList.Count;
        ScrollViewUtil.Get<UnlockPanel3D>()!.BatchActive(RewardList, Math.Max(0, RewardList.IndexOf(asked)));
    }

    void OnPageChanged(int page)
    {
        var weapon = Tables.GetWeaponByid(RewardList[page])!;
        weaponName.Text = Words.Of(weapon.name);
        weaponLevel.Sprite = weapon.GradePicture;
        weaponTip.ShowFacts(weapon);
        ShowDots(page);
        btnLock.Node.Shown = page > 0;
        (btnLeft.Usable, btnRight.Usable) = (page > 0, page < RewardList.Count - 1);
        int seen = UIManager.AdRewardCount, all = UIManager.GetAdRewardUnlockCount(weapon.id);
        UpdatePgrs(page == 0 ? seen : 0, all);
        if (page == 0) btnAd.promise = $"{weaponName.Text} {Math.Min(seen + 1, all)}/{all}";
    }

    void ShowDots(int page)
    {
        for (int i = 0; i < pgrsContainer.Children.Count; i++)
        {
            var dot = pgrsContainer.Children[i];
            var (other, seen) = (dot.Find("other")!, dot.Find("seen")!);
            (dot.Shown, other.Shown, seen.Shown) = (i < RewardList.Count, i != page, i == page);
            other.Find("way")!.Shown = seen.Find("way")!.Shown = i < RewardList.Count - 1;
        }
    }

    void UpdatePgrs(int seen, int of)
    {
        seen = Math.Min(seen, of);
        prgsText.Text = $"{seen}/{of}";
        if (shown.Long < 0) prgsImg.Value = (float)seen / of;          // nobody has looked at it yet
        else Tween.To(prgsImg, static s => s.Value, static (s, value) => s.Value = value, (float)seen / of, Fills);
    }

    // ---------------------------------------------------------------- shows

    /// <summary>Whatever is on the stage: the show counts for the first weapon.</summary>
    void OnPlayAd()
    {
        if (ScrollViewUtil.CurIndex != 0) ScrollViewUtil.SetIndex(0);
        GMSExt.LogAd2Weapon(RewardList[0], UIManager.AdRewardCount, UIManager.GetAdRewardUnlockCount(RewardList[0]));
    }

    void OnEarned()
    {
        Core.Sound.Play("fills");
        int all = UIManager.GetAdRewardUnlockCount(RewardList[0]), weapon = UIManager.CountAdReward();
        FlyDollar();
        if (weapon == 0) OnPageChanged(0);
        else
        {
            earned = Tables.GetWeaponByid(weapon);
            GMSExt.LogWeaponPurchase(weapon);
            UpdatePgrs(all, all);
            Tween.After(Rests, OnPurchaseSuccess, Node);
        }
    }

    void FlyDollar()
    {
        for (int i = 0; i < AnimItems.Children.Count; i++)
        {
            var coin = AnimItems.Children[i];
            Tween.After(i * NextCoin, () =>
            {
                (coin.LocalPosition, coin.LocalScale, coin.Shown) = (default, Vector3.One, true);
                coin.FlyTo(AnimEndPos, static () => Core.Sound.Play("SE_GETCURRENCY"));
            }, Node);
        }
        int now = Player.instance.dollars;
        Tween.After(Flies, () => dollarTxt.CountTo(now - UIManager.AdRewardDollars, now, Flies), Node);
    }

    void OnPurchaseSuccess()
    {
        if (earned is not { } weapon) return;
        earned = null;
        if (PurchaseSuccess.Open(weapon, OnPurchaseClose)) mCanvas.Shown = ScrollViewUtil.transContent.Shown = false;
        else OnPurchaseClose();
    }

    /// <summary>On to the next weapon, or back to the map when he has all of them.</summary>
    void OnPurchaseClose()
    {
        if (!UIManager.IsOpenAdRewardFun())
        {
            Close();
            return;
        }
        mCanvas.Shown = ScrollViewUtil.transContent.Shown = true;
        dollarTxt.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
        UpdateScroll();
    }

    // ---------------------------------------------------------------- pauses

    protected override void Update()
    {
        const int Hundred = 100;
        var now = (Long: UIManager.NextAdRewardWeapon(), Short: (int)MathF.Ceiling(UIManager.AdRewardTime() * Hundred));
        if (now == shown) return;
        shown = now;
        btnCountDown.Shown = now.Long > 0;
        btnAdCountDown.Shown = now.Long == 0 && now.Short > 0;
        btnAd.Node.Shown = now is (0, 0);
        if (now.Long > 0) txtCountDown.Text = Utils.ParseTimeSeconds(now.Long, hasSecond: true);
        else if (now.Short > 0) txtAdCountDown.Text = $"{now.Short / Hundred:00}:{now.Short % Hundred:00}";
    }
}
