using System.Numerics;
using Engine;
using QVCore;
using vettle;
using static vettle.DungonManager;

/// <summary>
/// The tower above the fair, in place of the whole menu. The player goes from disc to disc; what he has won in a battle counts as soon as he is
/// back, and a box that he has won waits until he opens it.
/// </summary>
public sealed partial class DungonController : Component, IMenuScreen
{
    const float LimitOffset = 100, FirstDisc = 430, TargetScreenHeight = 1136, Scrolls = .6f, NextGlow = .08f, PinRests = .3f;
    const float CloudGrows = 60, MostPull = 150;
    const int LastInBattle = 3;                 // talents: wind, scope and shotgun; hearts and coins come behind them
    const string Explained = "DUNGON_EXPLAINED";           // whoever comes for the first time reads how it works up here

    public Node sky = null!, cellTemplate = null!, tips = null!, front = null!;
    public Rect cellParent = null!, cloudTrans = null!;
    public Label textGolds = null!, textTalentPoint = null!, expiredTime = null!, dungonTips = null!, completeText = null!;
    public Button backBtn = null!, openTipsBtn = null!, closeTipsBtn = null!, closeTipsMask = null!, btnGun = null!, btnTalent = null!, closePassLevelBtn = null!;
    public Node passLvPanel = null!, crown = null!;
    public Node talent = null!;                 // a sign for each one that he has

    readonly Dictionary<int, DungonCellController> cellDict = [];
    int shownTime = -1, shownPoints = -1;
    bool canSpin;                               // the talents' wheel, with the points that he has
    float cloudTransheight;
    bool isMoving;                              // the pin is on its way
    Node? panel;                                // the card of a disc; there is one at a time

    static DungonManager Tower => DungonManager.Instance;
    static Player Player => Player.instance;

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    /// <summary>Nothing is on its way, and no panel is open: he can take the next disc.</summary>
    public bool IsResting => !isMoving && !panel.Exists() && !isCovered && bossAward == null && World.FindAny<UIGetTips>() == null;

    protected override void Created()
    {
        cloudTransheight = cloudTrans.Height;
        (dungonTips.Text, completeText.Text) = (Global.GetLanguage(30001), Global.GetLanguage(30005));
        backBtn.Clicked += () => Leave(UIBtnType.BtnTargetPractice);
        closePassLevelBtn.Clicked += () => Leave(UIBtnType.BtnTargetPractice);
        btnTalent.Clicked += () => Leave(UIBtnType.BtnTalent);
        textTalentPoint.Node.Parent!.Get<Button>()!.Clicked += () =>        // what his points are for is seen there
        {
            if (IsResting) Leave(UIBtnType.BtnTalent);
        };
        openTipsBtn.Clicked += () => ShowTips(true);
        closeTipsBtn.Clicked += () => ShowTips(false);
        closeTipsMask.Clicked += () => ShowTips(false);
        ShowTalents();
        BeginStrip();
        BeginBox();
    }

    /// <summary>The talents that help him up here, where no battle costs a heart, and each pays what its card says.</summary>
    void ShowTalents()
    {
        foreach (var row in TableData.Now.Talent)
        {
            if (row.talentType > LastInBattle || Player.GetTalentSkills(row.ID) == 0) continue;
            var sign = talent.Instantiate(talent.Parent!);
            sign.Shown = true;
            sign.Find("icon")!.Get<Image>()!.Sprite = Resources.Load<Sprite>($"talent-{row.talentType}");
            sign.Find("amount")!.Get<Label>()!.Text = Words.Of(row.talentName);
        }
    }

    void ShowTips(bool isShown)
    {
        Core.Sound.Play("UI_BUTTON");
        if (isShown) tips.Shown = true;
        else tips.Get<Entrance>()!.Leave();
    }

    void Leave(UIBtnType tab)
    {
        Core.Sound.Play("UI_BUTTON");
        UIBookMarkPanel.ComeBack(tab);
        Node.Destroy();
    }

    // ---------------------------------------------------------------- a round

    protected override void Started()
    {
        int won = Player.GetLastDungonLevelCellInfoID();
        bossAward = GenerateBossAward(won);     // by the map on which he has won it
        bool isNew = TimeLeft == 0;
        Tower.BuildDungon(isNew);
        ShowPurse();
        ShowOwnGun();
        LayOut();
        if (!Settings.Has(Explained))
        {
            Settings.Set(Explained, 1);
            tips.Shown = true;
        }
        if (won > 0) ComeFromBattle(won, isNew);
        else if (IsPassFinalBoss()) ShowDone();
        else if (Player.GetDungonBullets().Keys.Any(static w => BulletsOf(w) == 0)) ShowWeaponContent(true);         // he can fill it
    }

    /// <summary>A won battle counts: his pin goes there, and then he gets what the disc holds. When the round ended meanwhile, only that is left.</summary>
    void ComeFromBattle(int won, bool isNew)
    {
        int level = isNew || bossAward != null ? 0 : Tower.CellOf(won)?.levelID ?? 0;
        ShowPurse(level);
        void Bring()
        {
            if (bossAward != null) OpenBoxCanvas(won);
            else if (level > 0) FlyAward(level, won);
        }
        if (isNew || !Go(won, () =>
        {
            Tower.FinishBattleLevelCell(won);
            if (bossAward == null) TakeBox([]);
        }, Bring))
        {
            if (bossAward == null) TakeBox([]);
            Bring();
        }
    }

    /// <summary>Discs as they stand now; the lower ones lie over those behind them.</summary>
    void LayOut()
    {
        foreach (var view in cellParent.Node.GetAll<DungonCellController>()) view.Node.Destroy();        // those that still fall, too
        cellDict.Clear();
        int mood = MoodOf(Player.GetDungonMapID());
        for (int i = 0; i < sky.Children.Count; i++) sky.Children[i].Shown = i == mood;
        cloudTrans.Node.Get<Image>()!.Paint = clouds[mood];
        for (int i = Tower.GetDungonDict.Count - 1; i >= 0; i--)
        {
            var cell = Tower.GetDungonDict[i];
            var view = cellTemplate.Instantiate(cellParent.Node).Get<DungonCellController>()!;
            view.Node.Name = $"cell{cell.infoID}";
            view.InitData(cell);
            view.Chosen = OnPressOpenBtn;
            cellDict[cell.infoID] = view;
        }
        cellParent.Height = TargetScreenHeight + Section;
        cellParent.At = new(0, -Section);
    }

    /// <summary>The time of day at which a map is climbed: from morning to night.</summary>
    public static int MoodOf(int map) => map < 3 ? 0 : map < 5 ? 1 : map < 8 ? 2 : 3;

    static readonly Color[] clouds = [Color.Parse("#fffaf2"), Color.Parse("#fff6dc"), Color.Parse("#ffd0c4"), Color.Parse("#8ea6dc")];

    /// <summary>Where the part of the tower begins that he climbs now: at the last gate behind him.</summary>
    static float Section => LimitOffset + Tower.GetDungonDict.Where(static c => c is { IsBoss: true, state: DungonCellState.Passed or DungonCellState.Stand })
        .Select(static c => c.pos.Y - FirstDisc).LastOrDefault();

    void ScrollToSection()
    {
        float section = Section;
        cellParent.Height = TargetScreenHeight + section;
        cellParent.SlideY(-section, Scrolls).With(Easing.Smooth);
    }

    protected override void Update()
    {
        float beyond = End - cellParent.At.Y;
        float cloud = cloudTransheight + Math.Clamp(beyond, 0, CloudGrows);
        if (cloudTrans.Height != cloud) cloudTrans.Height = cloud;
        if (Player.GetTalentPoint() is var points && points != shownPoints) (shownPoints, canSpin) = (points, Talents.CanPay);
        btnTalent.Node.Shown = !isCovered && canSpin;
        int left = TimeLeft;
        if (left == shownTime || passLvPanel.Shown) return;
        shownTime = left;
        if (left > 0) expiredTime.Text = string.Format(Global.GetLanguage(45001), Utils.ParseTimeSeconds(left, true));
        else if (bossAward == null && !isMoving) RefreshAllUI();
        else shownTime = -1;                    // it waits until he has what he has won
    }

    /// <summary>Where the map stands when its end is seen.</summary>
    float End => TargetScreenHeight - cellParent.Height;

    /// <summary>A hand can pull the map a little past its end, and not below its start.</summary>
    protected override void LateUpdate() => cellParent.At = new(0, Math.Clamp(cellParent.At.Y, End - MostPull, 0));

    /// <summary>The round is over, and the next one begins before his eyes.</summary>
    void RefreshAllUI()
    {
        panel?.Destroy();
        Tower.BuildDungon(refresh: true);
        ShowOwnGun();
        LayOut();
    }

    /// <summary>The last boss is beaten. The next map comes with the next round.</summary>
    void ShowDone()
    {
        Uncover(false);
        foreach (var view in cellDict.Values) view.Node.Shown = false;
        passLvPanel.Shown = true;
        crown.LocalScale = default;
        Later(PinRests * 2, () =>
        {
            Core.Sound.Play("crown_drops");
            float ground = crown.Rect!.At.Y;
            crown.LocalScale = Vector3.One;
            crown.Rect.At += new Vector2(0, 300);
            crown.Rect.SlideY(ground, PinRests).With(Easing.OutBounce);
        });
    }

    bool isCovered;

    /// <summary>Over a box and a finished map only the two counters stay, and no cloud.</summary>
    void Uncover(bool isOpen)
    {
        isCovered = !isOpen;
        foreach (var button in (ReadOnlySpan<Node>)[talent.Parent!, expiredTime.Node, backBtn.Node, openTipsBtn.Node, btnGun.Node]) button.Shown = isOpen;
        cloudTrans.Node.Shown = isOpen;
        ShowWeaponContent(false);
    }

    // ---------------------------------------------------------------- discs

    /// <summary>He wants to take a disc.</summary>
    void OnPressOpenBtn(DungonCellController view)
    {
        if (isMoving || panel.Exists() || bossAward != null || view.GetCell is not { } cell) return;
        Core.Sound.Play("UI_BUTTON");
        ShowWeaponContent(cell.dungonType == DungonType.Bullet || cell.IsBattle && IsEmptyBullet());
        if (cell.IsBattle)
        {
            if (IsEmptyBullet()) AlertTips.ShowTips(Words.Of("No shots left! Fill a weapon first."));
            else panel = DungonLevelEnterPanel.Open(cell);
        }
        else if (cell.dungonType == DungonType.GunFactory)
            panel = DungonWeaponPanel.Open(cell, weapon => Go(cell.infoID, () => Tower.FinishGunFactoryCell(weapon.id, cell.infoID), () => ShowNew(weapon)));
        else if (cell.dungonType == DungonType.Bullet)
            panel = DungonBulletsPanel.OnInitBySupply(() => Go(cell.infoID, () => Tower.FinishBulletCell(cell.infoID), ResetOwnGunBullets));
    }

    /// <summary>Takes a disc: it is his at once, and then his pin leaps there, the others break, and new ones glow. False when that can't be.</summary>
    bool Go(int to, Action finish, Action arrived)
    {
        int from = Player.GetDungonStandInfoID();
        if (Tower.CellOf(to) is not { state: DungonCellState.Select } cell || !cellDict.TryGetValue(from, out var old) || !cellDict.TryGetValue(to, out var view)) return false;
        Storage.Together(finish);
        isMoving = true;
        old.StandFlagMove(view, () =>
        {
            isMoving = false;
            foreach (int broken in cell.brokenCellIndex) if (cellDict.Remove(broken, out var gone)) gone.BrokenCell();
            int next = 0;
            foreach (var other in cellDict.Values)
                if (other.GetCell?.state == DungonCellState.Select) Later(NextGlow * next++, other.Glow);
                else other.RefreshCell();
            arrived();
        });
        return true;
    }
}
