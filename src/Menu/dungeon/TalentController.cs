/*
 * Runs the wheel on which talents are drawn. OnPressBtn has Talents.Draw settle the outcome first;
 * Update then only plays the light round to that cell, ShowTalentResult compares old and new, and
 * OnPressResult refreshes the screen. While isRunning is set, tips and further spins are refused.
 * The cells are walked by their index in skills, and each one remembers the level it last showed,
 * which lets the result tell what changed.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>The wheel of talents: a spin sends a light round it, and where that stops the player grows. He has the talent as soon as the light runs.</summary>
public sealed class TalentController : Component, IMenuScreen
{
    const float Quick = .1f, mDuring = 2, LampsTurn = .5f, btnOffsetY = 20;
    const float Beside = 24, BesidePrice = 184, Lip = 7;        // room around the word on the button

    static readonly Color lit = Color.Parse("#ffe27a"), dark = Color.Parse("#b79ae6");

    public Button drawBtn = null!, okBtn = null!, bgBtn = null!, backBtn = null!;
    public Label havePonit = null!, tiliNum = null!, goldNum = null!, costPoint = null!, noCash = null!, drawCount = null!, word = null!;
    public Node cashIcon = null!, noCashTips = null!, btnArrow = null!, moreCash = null!, rule = null!, busy = null!, litA = null!, litB = null!;
    public Node skillCells = null!, resultPanel = null!;
    public Label before = null!, now = null!, skillTips = null!;      // what the drawn talent changes
    public Image icon = null!;

    readonly List<TalentSkillController> skills = [];
    float home, wait, run, lamps;
    int mUpdateIndex, mCurSelectIndex, mSlowMoveCount;          // the next cell to light, the drawn one, and steps of the last lap
    bool isRunning, isLampLit;

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    protected override void Created()
    {
        // The resting height is kept before RefreshUI first moves the button, so each refresh sets
        // an absolute place and the offset never adds up.
        home = drawBtn.Node.Rect!.At.Y;
        drawBtn.Clicked += OnPressBtn;
        okBtn.Clicked += OnPressResult;
        bgBtn.Clicked += () => ShowTip(null);
        backBtn.Clicked += GoToTower;
        backBtn.Node.Shown = World.FindAny<DungonController>() != null;         // it goes only when the wheel is there
        var rows = TableData.Now.Talent;
        // The shorter of the two lists decides, so neither a spare cell nor a spare row is
        // touched.
        for (int i = 0; i < Math.Min(rows.Count, skillCells.Children.Count); i++)
        {
            var cell = skillCells.Children[i].Get<TalentSkillController>()!;
            skills.Add(cell);
            cell.InitData(rows[i]);
            cell.btn.Clicked += () => ShowTip(cell);
        }
        RefreshUI();
    }

    void ShowTip(TalentSkillController? chosen)
    {
        // Also refuses to close tips during a spin, so a spin has to close them before it sets
        // isRunning.
        if (isRunning) return;
        foreach (var cell in skills) cell.ShowTips(cell == chosen);
    }

    void RefreshUI()
    {
        var player = Player.instance;
        int draws = player.GetDrawTalentCount();
        (havePonit.Text, goldNum.Text, tiliNum.Text) = ($"{player.GetTalentPoint()}", Global.CurrencyScaleConversion(player.dollars), $"{player.hp}");
        // Poor means that talents are left but the price can't be paid. With all talents complete
        // the button still says SPIN, but without a price.
        bool isPoor = !Talents.CanPay && !Talents.AreComplete;
        costPoint.Text = noCash.Text = $"{Talents.Cost}";
        word.Text = Words.Of(isPoor ? "TO THE TOWER" : "SPIN");
        // The word leaves 184 free on its right for the price, and only 24 when the price is
        // hidden.
        word.Rect.Fill(new(Beside, 0, isPoor ? Beside : BesidePrice, Lip));
        noCashTips.Shown = btnArrow.Shown = moreCash.Shown = isPoor;
        rule.Shown = !isPoor && draws == 0;
        drawCount.Node.Shown = draws > 0;
        drawCount.Text = string.Format(Global.GetLanguage(43001), draws);
        cashIcon.Shown = costPoint.Node.Shown = !isPoor && !Talents.AreComplete;
        drawBtn.Node.Rect!.At = drawBtn.Node.Rect.At with { Y = home + (isPoor ? btnOffsetY : 0) };
    }

    /// <summary>Draws, or leads to where points are won.</summary>
    void OnPressBtn()
    {
        if (isRunning) return;
        Core.Sound.Play("UI_BUTTON");
        ShowTip(null);
        if (Talents.AreComplete)
        {
            AlertTips.ShowTips(Global.GetLanguage(43002));
            return;
        }
        if (!Talents.CanPay)
        {
            GoToTower();
            return;
        }
        // The talent is the player's from here on; zero means that nothing was drawn, and no light
        // starts.
        int drawn = Talents.Draw();
        if (drawn == 0) return;
        // The light sets out from the drawn cell itself. That needs no hiding, as it has to run
        // for more than two seconds before it may slow down there.
        mCurSelectIndex = mUpdateIndex = skills.FindIndex(cell => cell.Row.ID == drawn);
        (isRunning, busy.Shown, run, wait, mSlowMoveCount) = (true, true, 0, 0, 0);
        // Only the points are brought up to date now. The cell keeps its old level until the light
        // stops, and the rest waits for OnPressResult.
        havePonit.Text = $"{Player.instance.GetTalentPoint()}";
    }

    void GoToTower()
    {
        if (uiBookMarkPanel?.LeaveFor(UIBookMarkPanel.Tower) == true) GMSExt.OnEnterDungeon("DungeonDoor", Player.instance.GetDungonRound());
    }

    protected override void Update()
    {
        if ((lamps += Time.Delta) > LampsTurn) TurnLamps();
        if (!isRunning) return;
        run += Time.Delta;
        if ((wait -= Time.Delta) > 0) return;
        // mUpdateIndex is already one ahead, so this is the cell that is lit now. Adding the count
        // keeps index 0 from giving -1: with eight cells it gives 7.
        int last = (mUpdateIndex + skills.Count - 1) % skills.Count;
        if (mSlowMoveCount == 0 && run > mDuring && last == mCurSelectIndex) mSlowMoveCount = 1;        // the last lap, slower with each step
        // The slow lap has taken one step for each cell and is back on the drawn one. With eight
        // cells the counter goes from 1 to 9 in eight steps.
        if (mSlowMoveCount > skills.Count)
        {
            ShowTalentResult();
            return;
        }
        SelectOneCell();
        // Adding to wait, rather than setting it, carries over the time by which a frame came
        // late. In the slow lap the pauses grow by a tenth: .2, .3 and so on, up to .9 for the
        // last of eight cells, 4.4 seconds in all.
        wait += mSlowMoveCount == 0 ? Quick : Quick * ++mSlowMoveCount;
    }

    void TurnLamps()
    {
        (lamps, isLampLit) = (0, !isLampLit);
        foreach (var lamp in litA.Children) lamp.Get<Skin>()!.Paint = isLampLit ? lit : dark;
        foreach (var lamp in litB.Children) lamp.Get<Skin>()!.Paint = isLampLit ? dark : lit;
    }

    void SelectOneCell()
    {
        Core.Sound.Play("lamp");
        TurnLamps();
        for (int i = 0; i < skills.Count; i++) skills[i].ShowSelectEffect(i == mUpdateIndex);
        mUpdateIndex = (mUpdateIndex + 1) % skills.Count;
    }

    void ShowTalentResult()
    {
        var cell = skills[mCurSelectIndex];
        isRunning = false;
        Core.Sound.Play("light_stays");
        cell.ShowSelectEffect(false);
        // Has to come before RefreshLevelInfo: the cell still holds the level from before the
        // draw, while the player already has the new one.
        before.Text = Talents.Makes(cell.Row, cell.Level);
        cell.RefreshLevelInfo();
        now.Text = Talents.Makes(cell.Row, cell.Level);
        cell.Node.Bump(1.15f);
        (skillTips.Text, icon.Sprite) = (cell.Description, cell.icon.Sprite);
        Later(.2f, () => resultPanel.Shown = true);
    }

    void OnPressResult()
    {
        Core.Sound.Play("UI_BUTTON");
        // Set at the start of the spin, it outlasts isRunning and goes only when the result is
        // confirmed.
        busy.Shown = false;
        resultPanel.Get<Entrance>()!.Leave();
        RefreshUI();
    }
}

/// <summary>A talent on the wheel, with what it does: pale before its first spin, then with how much it does.</summary>
public sealed class TalentSkillController : Component
{
    public Image icon = null!;
    public Node selectEffect = null!, unlearnt = null!, tipsBg = null!;
    public Label word = null!, amount = null!, tips = null!;
    public Button btn = null!;

    public TalentDefine Row { get; private set; } = null!;

    /// <summary>As it was last shown.</summary>
    public int Level { get; private set; }

    /// <summary>What its number counts.</summary>
    public string Description => Global.GetLanguage(Row.talentInfo);

    public void InitData(TalentDefine row)
    {
        Row = row;
        icon.Sprite = Resources.Load<Sprite>($"talent-{row.talentType}");
        word.Text = Words.Of(row.talentName);
        RefreshLevelInfo();
    }

    public void RefreshLevelInfo()
    {
        // The level is copied here and not followed, so a cell shows a new level only after
        // another call.
        Level = Player.instance.GetTalentSkills(Row.ID);
        unlearnt.Shown = Level == 0;
        amount.Node.Shown = Level > 0;
        amount.Text = Talents.Makes(Row, Level);
        icon.Colour = Color.White.WithAlpha(Level > 0 ? 1 : .5f);
        // Below the highest level the tip adds what the next one would make: at level 2 of 5 it
        // shows the value for level 3. At the highest only the description is left.
        tips.Text = Level < Row.maxLevel ? $"{Description}\n[{Global.GetLanguage(43004)} {Talents.Makes(Row, Level + 1)}]" : Description;
    }

    /// <summary>In the middle of the wheel.</summary>
    public void ShowTips(bool isShown)
    {
        tipsBg.Shown = tips.Node.Shown = isShown;
        Rise(isShown);
    }

    public void ShowSelectEffect(bool isShown)
    {
        selectEffect.Shown = isShown;
        Rise(isShown);
    }

    /// <summary>Over the others, or it would lie under the next one.</summary>
    void Rise(bool isUp)
    {
        // Nothing is put back when a cell goes down; the next one to rise simply takes the last
        // place.
        if (isUp) Node.Order = Node.Parent!.Children.Count - 1;
    }
}
