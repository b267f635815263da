using System.Numerics;
using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>
/// The bar under the menu. It has one screen at a time and destroys it when another tab is chosen. Its screens are found by their paths, so
/// it knows none of them.
/// </summary>
public sealed class UIBookMarkPanel : Component
{
    public const int MATE_OPEN_LEVEL = Openings.Friends, TALENT_OPEN_LEVEL = Openings.TalentWheel, LEADERBOARD_OPEN_LEVEL = Openings.Race,
        DUNGEON_OPEN_LEVEL = Openings.Tower, ADGold_OPEN_LEVEL = Openings.DailyCoins, LOTTERY_OPEN_LEVEL = Openings.Lottery;
    public const string Mate_Unlock = "MATE_UNLOCK", Leader_Board_Unlock = RankingManager.OpenedKey;
    public const string Tower = "Prefabs/UI/DungonCanvas";

    const string Workshop = "Prefabs/WeaponUpdate/WeaponStrengthen", Backpack = "UnPack/BackpackPanelNew", OldBackpack = "UnPack/BackpackPanelOld",
        Talents = "Prefabs/UI/TalentCanvas", Race = "Prefabs/UI/RankingPanel";
    const string Entry = "BookMarkPanelAni", Soon = "Coming soon!";
    const float Line = 36;                      // of the savings
    const float Height = 104, Moves = .2f, Raised = 20;
    const float CardComes = .8f;                // of a level, behind who goes there from the workshop
    const int Dream = 100_000;                  // coins that nobody has soon
    static readonly Color faded = Color.Parse("#9eadd1bf");

    static int cameBack = -1;                   // the step in which a screen gave the menu back

    public Node BtnMate = null!, BtnTargetPractice = null!, BtnWeapon = null!;
    public Label savings = null!;               // over the workshop
    public ClipPlayer mAni = null!;
    public Node posY = null!;                   // how high things fly that the player has won
    public float coefficient = 1.3f;            // how much wider the chosen tab is

    UIBtnType preType = UIBtnType.Max;
    (int Purse, int Weapon) saved;              // of which the savings tell
    Node? goPreContent;

    public Dictionary<UIBtnType, Node> UIBtnDic { get; } = [];

    /// <summary>False for who comes back to a menu that he knows.</summary>
    public bool canPlayeEnterAni { get; set; } = true;

    public bool IsOpenMate { get; private set; }
    public bool IsOpenWeaponShop { get; private set; }
    public bool IsOpenTalent { get; private set; }
    public bool IsOpenLeaderboard { get; private set; }

    /// <summary>Opens the card from which he has come here, as soon as he goes back to the map. Any other way forgets it.</summary>
    public Action? CardBehind { get; set; }

    /// <summary>No tab is open yet.</summary>
    public bool IsEmpty => preType == UIBtnType.Max && goPreContent == null;

    public float perItemWidth => Camera.ScreenWidth / 3;
    public float maxWidth => coefficient * perItemWidth;

    static int Highest => Core.Player.maxlevel;

    /// <summary>The tab that was chosen last, also while a screen of its own has taken the bar's place.</summary>
    public static UIBtnType Last { get; private set; } = UIBtnType.BtnTargetPractice;

    /// <summary>The bar that is there, also where a map hides it.</summary>
    public static UIBookMarkPanel? Current { get; private set; }

    protected override void Created() => Current = this;

    protected override void Destroyed()
    {
        if (Current == this) Current = null;
    }

    /// <summary>A tab opens only when its rule and its screen are there.</summary>
    protected override void Enabled()
    {
        IsOpenMate = Openings.IsWon(Openings.Friends) && ContrastTest.AddGameMate && HasScene(SceneName.Game_MateScene);
        if (IsOpenMate && !Settings.Has(Mate_Unlock))
        {
            Settings.Set(Mate_Unlock, 1);
            GMSExt.OnMateFunctionUnlock();
        }
        IsOpenTalent = Openings.IsWon(Openings.TalentWheel) && ContrastTest.AddDungeonExpedition && HasScreen(Talents);
        IsOpenWeaponShop = HasWeapons() && HasScreen(Weapons);
        IsOpenLeaderboard = HasRace;
        if (IsOpenLeaderboard) RankingManager.Instance.Open();
        ShowLocks();
    }

    public static bool HasTower => Openings.IsWon(Openings.Tower) && ContrastTest.AddDungeonExpedition && HasScreen(Tower);
    static bool HasRace => Openings.IsWon(Openings.Race) && ContrastTest.IsOpenRanking && HasScreen(Race);

    /// <summary>He has won talent points: before that nobody knows what they are.</summary>
    public static bool KnowsTalents => HasTower && Player.instance.GetTalentPoint() + Player.instance.GetDrawTalentCount() > 0;

    static string Range => ContrastTest.IsNoStab ? "UnPack/GameRootNew2" : "UnPack/GameRootNew";
    static string Weapons => ContrastTest.IsWeaponLevelUp ? Workshop : ContrastTest.IsNoStab ? OldBackpack : Backpack;

    /// <summary>There is a screen behind a path, and not only its look.</summary>
    public static bool HasScreen(string path) => Resources.Load<Node>(path)?.GetBelow<IMenuScreen>(hidden: true) != null;

    static bool HasScene(string name) =>
        Resources.Load<SceneFile>("Scenes/" + name)?.Roots.Any(static root => root.GetBelow<IMenuScreen>(hidden: true) != null) == true;

    /// <summary>One weapon is enough where weapons grow, otherwise three.</summary>
    static bool HasWeapons() => Player.instance.weapons.Count(static w => w.Value == WeaponState.Own &&
        DataManager.Instance.csvData?.Weapon.Find(row => row.id == w.Key) is { isCommon: >= 1 }) >= (ContrastTest.IsWeaponLevelUp ? 1 : 3);

    bool IsOpen(UIBtnType type) => type switch
    {
        UIBtnType.BtnMate => IsOpenMate,
        UIBtnType.BtnWeapon => IsOpenWeaponShop,
        UIBtnType.BtnTalent => IsOpenTalent,
        UIBtnType.BtnLeaderboard => IsOpenLeaderboard,
        _ => true,
    };

    void ShowLocks()
    {
        foreach (var (type, button) in UIBtnDic)
        {
            button.Find("lock")!.Shown = !IsOpen(type);
            button.Find("icon")!.Get<Image>()!.Colour = IsOpen(type) ? Color.White : faded;
        }
    }

    // ---------------------------------------------------------------- the bar

    /// <summary>Builds the bar. A tab has to be chosen next.</summary>
    public void OnInit()
    {
        Add(UIBtnType.BtnMate, BtnMate, 40001, OnClickBtnMate);
        Add(UIBtnType.BtnTargetPractice, BtnTargetPractice, 40003, OnClickBtnTargetPractice);
        Add(UIBtnType.BtnWeapon, BtnWeapon, 40002, OnClickBtnWeapon);
        savings.Get<Button>()!.Clicked = OnClickBtnWeapon;
        ShowLocks();
    }

    void Add(UIBtnType type, Node button, int caption, Action choose)
    {
        UIBtnDic[type] = button;
        button.Find("name")!.Get<Label>()!.Text = Global.GetLanguage(caption);
        button.Get<Button>()!.Clicked = choose;
    }

    protected override void Started()
    {
        if (Global.preScene == SceneName.SplashScene && canPlayeEnterAni) PlayEnterAni();
    }

    public void PlayEnterAni() => mAni.Play(Entry);

    /// <summary>Shows which tab is chosen. False when that was so already.</summary>
    public bool HandleBtnState(UIBtnType selectType)
    {
        if (selectType == preType) return false;
        bool isFirst = preType == UIBtnType.Max;
        bool hasButton = UIBtnDic.ContainsKey(selectType);
        float narrow = hasButton ? (Camera.ScreenWidth - maxWidth) / 2 : perItemWidth, x = 0;
        foreach (var (type, button) in UIBtnDic)
        {
            bool isChosen = type == selectType;
            float width = isChosen ? maxWidth : narrow;
            Dress(button, isChosen, x, width, isFirst ? 0 : Moves);
            button.Find("edge")!.Shown = x > 0 && !isChosen && type - 1 != selectType;
            x += width;
        }
        Last = preType = selectType;
        BtnMate.Find("hand")!.Shown = false;            // only the map's points there
        ShowSavings();
        BtnTargetPractice.Get<BackKey>()!.On = selectType != UIBtnType.BtnTargetPractice;
        return true;
    }

    protected override void Update()
    {
        if (saved != Saved) ShowSavings();
    }

    static (int, int) Saved => (Player.instance.dollars + UIManager.TempCoins, Player.instance.GetWeaponInUse(Global.WeaponType.Riflt));

    /// <summary>Over the workshop stands what he saves for: how many coins are missing for an upgrade, or that he has them. A dream says nothing.</summary>
    void ShowSavings()
    {
        saved = Saved;
        int? missing = preType == UIBtnType.BtnTargetPractice && IsOpenWeaponShop ? Payment.MissingFor(Global.WeaponType.Riflt) : null;
        savings.Node.Shown = missing < Dream;
        string upgrade = Words.Of("Upgrade");
        (savings.Text, savings.Get<Skin>()!.Paint, savings.Node.Rect!.Height) = missing == 0 ? (upgrade, Kit.Green, Line)
            : ($"{upgrade}\n{Words.Of("{0} to go", Global.CurrencyScaleConversion(missing ?? 0))}", Kit.Cream, 2 * Line - 8);
    }

    static void Dress(Node button, bool isChosen, float x, float width, float seconds)
    {
        var icon = button.Find("icon")!;
        button.Find("chosen")!.Shown = isChosen;
        if (isChosen) button.Order = button.Parent!.Children.Count - 1;             // its gold lies over its neighbours
        Vector2 at = new(x, 0), size = new(width, Height), raised = new(0, Raised);
        float scale = isChosen ? 1.2f : 1;
        Tween.CancelAll(button);
        if (seconds == 0)
        {
            (button.Rect!.At, button.Rect.Size, icon.Rect!.At, icon.LocalScale) = (at, size, raised, new(scale));
            return;
        }
        button.Rect!.SlideTo(at, seconds).With(Easing.OutCubic);
        button.Rect!.SizeTo(size, seconds).With(Easing.OutCubic);
        icon.Rect!.SlideTo(raised, seconds).With(Easing.OutBack);
        icon.ScaleTo(scale, seconds);
    }

    /// <summary>Says what a locked tab waits for, and shakes its padlock.</summary>
    bool IsLocked(UIBtnType type, string tip)
    {
        if (IsOpen(type)) return false;
        AlertTips.ShowTips(tip);
        if (UIBtnDic.TryGetValue(type, out var button)) button.Find("lock")!.Bump();
        return true;
    }

    static string After(int level, bool isPlanned) =>
        !isPlanned || Highest >= level ? Words.Of(Soon) : string.Format(Global.GetLanguage(41001, "Complete level {0} to unlock"), level);

    // ---------------------------------------------------------------- the tabs

    /// <summary>Opens a tab by its type; nothing for Max.</summary>
    public void OnInitByType(UIBtnType type)
    {
        switch (type)
        {
            case UIBtnType.BtnMate: OnClickBtnMate(); break;
            case UIBtnType.BtnTargetPractice: OnClickBtnTargetPractice(); break;
            case UIBtnType.BtnWeapon: OnClickBtnWeapon(); break;
            case UIBtnType.BtnTalent: OnClickBtnTalent(); break;
            case UIBtnType.BtnLeaderboard: OnClickLeaderboard(); break;
        }
    }

    public void OnClickBtnMate()
    {
        if (Scenes.IsChanging || IsLocked(UIBtnType.BtnMate, After(Openings.Friends, ContrastTest.AddGameMate)) || !HandleBtnState(UIBtnType.BtnMate)) return;
        UIManager.MeetFirstMate();
        Core.Sound.Play("UI_BUTTON");
        LeaveMap();
        GMSExt.OnEnterMatePanel();
        if (goPreContent != null) goPreContent.GetOrAdd<Group>().Touch = false;         // it is seen until the friends are there
        Homecoming.Now = new();
        Core.ResLoader.LoadSceneAsync(SceneName.Game_MateScene);
    }

    public void OnClickBtnTargetPractice()
    {
        var card = CardBehind;
        if (!Open(UIBtnType.BtnTargetPractice, Range)) return;
        EngineFacade.Instance.SendNotification(Notices.Ready);
        if (card != null) UIManager.cor = this.Later(CardComes, card);
    }

    public void OnClickBtnWeapon()
    {
        string tip = HasWeapons() ? Words.Of(Soon) : Global.GetLanguage(41003, "Get a new gun to unlock");
        if (!IsLocked(UIBtnType.BtnWeapon, tip) && Open(UIBtnType.BtnWeapon, Weapons)) LeaveMap();
    }

    /// <summary>Opens the workshop with the weapons of one type, from a card to which he comes back.</summary>
    public void OnClickBtnWeapon(int weaponType, Action? card = null)
    {
        OnClickBtnWeapon();
        CardBehind = card;
        if (goPreContent?.GetBelow<IWeaponList>(hidden: true) is { } list) list.initType = weaponType;
    }

    public void OnClickBtnTalent()
    {
        if (IsLocked(UIBtnType.BtnTalent, After(Openings.TalentWheel, ContrastTest.AddDungeonExpedition)) || !Open(UIBtnType.BtnTalent, Talents)) return;
        LeaveMap();
        GMSExt.OnEnterTalent(Player.instance.GetTalentPoint());
    }

    public void OnClickLeaderboard()
    {
        if (!IsLocked(UIBtnType.BtnLeaderboard, After(Openings.Race, ContrastTest.IsOpenRanking)) && Open(UIBtnType.BtnLeaderboard, Race)) LeaveMap();
    }

    /// <summary>
    /// Puts another screen above the bar; in the friends' scene, which has a bar of its own, it leads back to the menu first. While a scene is
    /// on its way the bar is deaf.
    /// </summary>
    bool Open(UIBtnType type, string path)
    {
        if (Scenes.IsChanging) return false;
        if (Scenes.Current.Name == SceneName.Game_MateScene)
        {
            Homecoming.Now = new() { Tab = type };
            HandleBtnState(type);
            Core.ResLoader.LoadSceneAsync(SceneName.GameScene);
            return false;
        }
        if (!HandleBtnState(type)) return false;
        CardBehind = null;
        Core.Sound.Play("UI_BUTTON");
        goPreContent?.Destroy();
        goPreContent = Resources.Load<Node>(path)?.Instantiate();
        if (goPreContent?.GetBelow<IMenuScreen>(hidden: true) is { } screen) screen.uiBookMarkPanel = this;
        return true;
    }

    /// <summary>A screen of its own takes the place of the whole menu, and brings the bar back when it closes. False when there is none yet.</summary>
    public bool LeaveFor(string path)
    {
        if (!HasScreen(path)) return false;
        Resources.Load<Node>(path)!.Instantiate();
        Core.Sound.Play("UI_BUTTON");
        Leave();
        return true;
    }

    /// <summary>Takes the whole menu away.</summary>
    public void Leave()
    {
        LeaveMap();
        goPreContent?.Destroy();
        Node.Destroy();
    }

    /// <summary>Such a screen has closed: the menu is there again, with a bar of its own.</summary>
    public static void ComeBack(UIBtnType tab = UIBtnType.BtnTargetPractice)
    {
        if (cameBack == Time.Frame) return;                 // a click and Escape have closed it in the same step
        cameBack = Time.Frame;
        if (Resources.Load<Node>("Prefabs/UI/UIBookMarkPanel")?.Instantiate().Get<UIBookMarkPanel>() is not { } tabs) return;
        tabs.OnInit();
        tabs.OnInitByType(tab);
    }

    /// <summary>Whoever turns away from the map takes his coins along, and no card opens behind his back.</summary>
    public static void LeaveMap()
    {
        UIManager.CancelCurrCoroutine();
        Global.currLevel = 0;
        UIManager.HandleTempCurrency();
    }
}
