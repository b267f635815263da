using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

/// <summary>The companions' share in a battle: a list of what they do, and a button of one who can take the wind away.</summary>
public sealed class MateSkillContrl : Component
{
    public Node goPrefab = null!;               // an entry
    public Node content = null!;                // carries the entries
    public Node mTransPoint = null!;            // the list with all that lies around it
    public Button btn_removeWind = null!, btnClose = null!;
    public Button beside = null!;               // all around the list
    public Rect panel = null!;
    public Node along = null!;                  // tells who comes along, and what she brings

    const float Reads = 3;                      // seconds that a player gets for that

    ShootView view = null!;
    float unread;
    bool isInit;                                // whoever can take the wind away has been asked

    protected override void Created()
    {
        view = Node.GetAbove<ShootView>()!;
        UIManager.MeetFirstMate();
        btn_removeWind.Clicked += RemoveWind;
        btnClose.Clicked += Close;
        beside.Clicked += Close;
        var help = UIManager.HasMates ? TableData.Now.GameMate.FindAll(Player.instance.IsComplete) : [];
        foreach (var mate in help)
        {
            var entry = goPrefab.Instantiate(content);
            entry.Shown = true;
            entry.Get<MateSkillInfo>()!.OnInit(mate);
            panel.Height += entry.Rect!.Height;
        }
        if (help.MaxBy(static mate => (!BringsCrown(mate), mate == Player.instance.Companion)) is { } friend) Offer(friend);
        Messenger.MarkAsPermanent(MsgType.ON_SHOW_SKILLINFO.Name);
        Messenger.MarkAsPermanent(MsgType.ON_SHOW_SKILL_BTN.Name);
        Messenger.AddListener(MsgType.ON_SHOW_SKILLINFO, Open);
        Messenger.AddListener(MsgType.ON_SHOW_SKILL_BTN, OfferCalm);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(MsgType.ON_SHOW_SKILLINFO, Open);
        Messenger.RemoveListener(MsgType.ON_SHOW_SKILL_BTN, OfferCalm);
    }

    /// <summary>Both buttons sleep while the player aims or shoots: a calm that comes during a shot would be lost.</summary>
    protected override void Update()
    {
        btn_removeWind.Usable = view.btnMateSkillInfo.Usable = view.MayChangeWeapon;
        if (mTransPoint.Shown && Shooter.Trigger.Has(Hold.Over)) Leave();
        ShowAlong();
    }

    static bool BringsCrown(GameMateDefine mate) => mate.mateSkillType == (int)Global.MateSkillType.UnlockCrownPlay;

    /// <summary>The button shows a friend, and how much she adds. Who comes along for the first time says it herself, but a crown is explained with who must be spared.</summary>
    void Offer(GameMateDefine friend)
    {
        var entry = along.GetBelow<MateSkillInfo>(hidden: true)!;
        entry.OnInit(friend);
        entry.givenName.Text = Words.Of("{0} helps you", friend.givenName);
        var button = view.btnMateSkillInfo.Node;
        button.Shown = true;
        button.Find("who")!.Get<Image>()!.Sprite = Things.PictureOf(friend.iconName);
        button.Find("amount")!.Get<Label>()!.Text = friend.SkillAmount is { Length: > 0 } amount ? amount : friend.givenName;
        button.Find("what")!.Get<Image>()!.Sprite = friend.SkillSign;
        string told = $"Told{friend.ID}";
        if (!WayToPlay.Now.HasMedals || BringsCrown(friend) || friend != Player.instance.Companion || Settings.Has(told)) return;
        Settings.Set(told, 1);
        unread = Reads;
    }

    /// <summary>At the start of her first level, until the player aims, and later whenever the pointer rests on the button. Starting points come first, a countdown doesn't.</summary>
    void ShowAlong()
    {
        bool isFree = (view.MayChangeWeapon || view.countDownstart.ani.IsPlaying) && !view.power.Shown;
        if (isFree) unread -= Time.Delta;
        else if (unread < Reads && Shooter.Trigger.Held == Hold.None && !view.power.Shown) unread = 0;
        bool isShown = isFree && (unread > 0 || view.btnMateSkillInfo.IsLit), wasShown = along.Shown;
        if (isShown && !wasShown) along.Pop();
        if (!isShown) along.Shown = false;
    }

    // ---------------------------------------------------------------- the list

    void Open()
    {
        if (!view.btnMateSkillInfo.Node.Shown || mTransPoint.Shown) return;
        Core.Sound.Play("UI_BUTTON");
        view.pauseCtrl.PauseOrStart(true);
        mTransPoint.Shown = true;
    }

    void Close()
    {
        Core.Sound.Play("UI_BUTTON");
        Leave();
    }

    void Leave() => mTransPoint.Get<Entrance>()!.Leave(() => view.pauseCtrl.PauseOrStart(false));

    // ---------------------------------------------------------------- the wind

    /// <summary>The player has read a new wind. Once in a battle he can get rid of it.</summary>
    void OfferCalm()
    {
        if (isInit || !ShootView.IsOpenWindScrene || TableData.Now.GetLevelByID(view.mMediator.CurPlayer.choosenFieldID) is not { windMax: > 0 }) return;
        isInit = true;
        if (UIManager.GetGameMateBySkillType(Global.MateSkillType.RemoveWindNextRound) != null) btn_removeWind.Node.Pop();
    }

    void RemoveWind()
    {
        Core.Sound.Play("wind_calms");
        view.StopWind();
        btn_removeWind.Node.Shown = false;
    }
}

/// <summary>What one companion does: her face, her sign, and how much it is.</summary>
public sealed class MateSkillInfo : Component
{
    const float Narrow = 65, Wide = 95;

    public Image icon = null!, bgText = null!;
    public Label givenName = null!, textInfo = null!, what = null!;
    public Sprite icon_crown = null!, icon_gold = null!, icon_Awakewind = null!, icon_times = null!, icon_disableWind = null!;
    public Sprite bgText_blue = null!, bgText_green = null!;

    public void OnInit(GameMateDefine mate)
    {
        var (sign, text, ground, width) = (Global.MateSkillType)mate.mateSkillType switch
        {
            Global.MateSkillType.UnlockCrownPlay => (icon_crown, "", null, 0),
            Global.MateSkillType.AddGoldsOutput => (icon_gold, mate.SkillAmount, bgText_green, Narrow),
            Global.MateSkillType.AddWindResistance => (icon_Awakewind, mate.SkillAmount, bgText_blue, Narrow),
            Global.MateSkillType.AddShootTimes => (icon_times, Words.Of("Times+{0}", mate.skillResult), bgText_green, Wide),
            Global.MateSkillType.RemoveWindNextRound => (icon_disableWind, "", null, 0),
            _ => (icon.Sprite, "", null, 0f),
        };
        icon.Sprite = sign;
        (givenName.Text, givenName.Icon) = (mate.givenName, Things.PictureOf(mate.iconName));
        bool takesDoubles = mate.mateSkillType == (int)Global.MateSkillType.UnlockCrownPlay &&
            TableData.Now.GetLevelByID(Core.Player.param.choosenFieldID) is { } level && WeaponKind.Of(level).CrownTakesDoubles;
        what.Text = takesDoubles ? Words.Of("Hit two with one shot. Every double charges your crown.") : Global.GetLanguage(mate.skillDescription);
        icon.FitSprite();
        bgText.Node.Shown = textInfo.Node.Shown = ground != null;
        if (ground == null) return;
        (bgText.Sprite, bgText.Rect.Width, textInfo.Text) = (ground, width, text);
    }
}
