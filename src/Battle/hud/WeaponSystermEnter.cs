using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>
/// The way to another weapon in the midst of a battle, for who has one. It sleeps while the player aims, shoots or fills. When it is there for the
/// first time of all, a hand points at it until he goes it.
/// </summary>
public sealed class WeaponSystermEnter : Component
{
    const string SHOP_TIPS = "SHOP_TIPS";
    const int Few = 6;
    const float Away = 150, Leaves = .5f, Returns = .3f;

    public ShootView view = null!;
    public Button btn = null!;
    public Image btnImg = null!;
    public Node hand_PromptClick = null!;

    WeaponDefine? shown;
    float home;
    int left;                                   // shots of the weapon in hand, where each has its own

    /// <summary>What the player may take in this level: his own weapons of its type, and the one that was drawn.</summary>
    public List<int> owendWeaponList { get; } = [];

    /// <summary>Looks what there is. A single weapon needs no way to another one, and who still has to throw something has none.</summary>
    public void Init(int level)
    {
        if (view.mMediator.CurPlayer.way.HasOwnBullets)
        {
            owendWeaponList.AddRange(DungonManager.Carried(view.weaponType));
            Show(true);
            return;
        }
        var tables = TableData.Now;
        int type = tables.GetLevelByID(level)!.fittedWeapon, drawn = RewardRandomInfo.GetRewardItemID(level);
        foreach (var (id, state) in Player.instance.weapons)
            if (state == WeaponState.Own && tables.GetWeaponByid(id)?.weaponType == type) owendWeaponList.Add(id);
        if (drawn > 0 && !RewardRandomInfo.IsCoins(drawn) && !owendWeaponList.Contains(drawn)) owendWeaponList.Add(drawn);
        owendWeaponList.Sort();
        Show(view.GetUseItemState() != 2);
    }

    public void Show(bool isFree) => Node.Shown = isFree && owendWeaponList.Count > 1;

    protected override void Started()
    {
        home = Node.Rect!.At.X;
        btn.Clicked += OnClick;
        if (Settings.Has(SHOP_TIPS)) return;
        Settings.Set(SHOP_TIPS, 1);
        hand_PromptClick.Shown = true;
    }

    protected override void Update()
    {
        var player = view.mMediator.CurPlayer;
        btn.Usable = view.MayChangeWeapon;
        if (player.way.HasOwnBullets && left != player.ShotsLeft && (left = player.ShotsLeft) <= Few) Node.Bump();      // another one may be full
        if (shown == player.weapon) return;
        shown = player.weapon;
        btnImg.Sprite = shown?.Picture;
    }

    void OnClick()
    {
        hand_PromptClick.Shown = false;
        if (Resources.Load<Node>("UnPack/WeaponSystermNew")?.Instantiate().Get<WeaponSysBattle>() is not { } bar) return;
        Core.Sound.Play("UI_BUTTON");
        bar.Open(this);
        Node.Rect!.SlideX(home + Away, Leaves);
    }

    /// <summary>The bar is gone.</summary>
    public void Return() => Node.Rect!.SlideX(home, Returns);
}
