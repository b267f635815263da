using System.Numerics;
using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>
/// The friends at home. Whoever is chosen steps onto the stage, and the fragments that the player hasn't seen yet fly to where they belong.
/// With the last piece she is his, and may come along.
/// </summary>
public sealed class GameMatePanel : Component, IMenuScreen
{
    const int ITEM_COUNT = 8;
    const float Waits = .3f, Aside = 100;
    const float Column = 250, Apart = 146, Dense = 118, Smaller = .86f;         // four tiles in a column are smaller

    static readonly Color own = Color.Parse("#4eff78"), missing = Color.Parse("#afafaf");

    public UIBookMarkPanel boolMark = null!;
    public Node mount = null!;                  // whoever is chosen stands here
    public Node buttonPoint = null!, content = null!, goEquipment = null!, modelTrans = null!, goPrefabItem = null!;
    public Button friend = null!, btnBack = null!, btnLeft = null!, btnRight = null!, btnEquip = null!, goLocked = null!;
    public Node goEquiped = null!;
    public Button coming = null!;               // beside it: who gets what next, and a way to her
    public Node next = null!, anywhere = null!;             // what to play for, and what is said when nothing is sure to bring it
    public Label givenName = null!, textCount = null!, textGolds = null!, textTalentPoint = null!;
    public Image sign = null!;
    public Node closed = null!;                   // on it, until she has everything

    readonly List<Node> heads = [];
    readonly List<MateEquipmentItem> mateEquipmentItems = [];
    readonly List<Node> flying = [];
    GameMateDefine curGameMate = null!;
    List<MateEquipmentDefine> pieces = [];      // hers, as far as there is a row
    GameMateCtrl? gameMateCtrl;
    Tween? feast;

    UIBookMarkPanel? IMenuScreen.uiBookMarkPanel { get => boolMark; set => boolMark = value!; }

    static Player Player => Player.instance;
    List<GameMateDefine> Mates => field ??= [.. TableData.Now.GameMate.OrderBy(static m => m.orderNum)];

    protected override void Created()
    {
        boolMark.canPlayeEnterAni = false;
        Messenger.AddListener(MsgType.SET_GAMEMATE_INFO, SetMateInfo);
    }

    protected override void Started()
    {
        boolMark.OnInit();
        boolMark.HandleBtnState(UIBtnType.BtnMate);
        textGolds.Text = Global.CurrencyScaleConversion(Player.dollars);
        textTalentPoint.Text = $"{Player.GetTalentPoint()}";
        textTalentPoint.Node.Parent!.Shown = boolMark.IsOpenTalent;
        textTalentPoint.Node.Parent!.Get<Button>()!.Clicked += boolMark.OnClickBtnTalent;
        friend.Clicked += () => gameMateCtrl?.Answer();
        btnBack.Clicked += OnClickBack;
        btnLeft.Clicked += () => Page(-1);
        btnRight.Clicked += () => Page(1);
        btnEquip.Clicked += OnClickEquip;
        goLocked.Clicked += static () => AlertTips.ShowTips(Global.GetLanguage(42001));
        coming.Clicked += () => Choose(TreaseureManager.NextFriend!);
        for (int i = 0; i < ITEM_COUNT; i++) mateEquipmentItems.Add(goEquipment.Instantiate(content).Get<MateEquipmentItem>()!);
        var template = buttonPoint.Children[0];
        foreach (var mate in Mates)
        {
            var head = template.Instantiate(buttonPoint);
            head.Children[1].Get<Label>()!.Icon = Things.PictureOf(mate.iconName);
            head.Get<Button>()!.Clicked += () => Choose(mate);
            heads.Add(head);
        }
        template.Shown = false;
        Show(Mates.Find(static m => m.ID == Player.CurMateSelect) ?? Mates[0]);
    }

    void OnClickBack()
    {
        if (Scenes.IsChanging) return;
        Core.Sound.Play("UI_BUTTON");
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene);
    }

    // ---------------------------------------------------------------- who stands on the stage

    void Page(int by) => Choose(Mates[Math.Clamp(Mates.IndexOf(curGameMate) + by, 0, Mates.Count - 1)]);

    void Choose(GameMateDefine mate)
    {
        Core.Sound.Play("UI_BUTTON");
        if (mate != curGameMate) Show(mate);
    }

    void Show(GameMateDefine mate)
    {
        curGameMate = mate;
        givenName.Text = mate.givenName;
        pieces = [.. mate.equipments.Select(static id => TableData.Now.GetMateEquipmentByID(id)).OfType<MateEquipmentDefine>()];
        feast?.Cancel();
        ShowHeads();
        foreach (var old in mount.Children) old.Destroy();
        gameMateCtrl = Resources.Load<Node>("Prefabs/GameMate/" + mate.name)?.Instantiate(mount).Get<GameMateCtrl>();
        if (gameMateCtrl == null) Log.Once($"Companion {mate.ID} has no model {mate.name}.");
        gameMateCtrl?.OnInit(mate);
        InitEquipmentState();
        SetMateInfo();
        gameMateCtrl?.Greet();
    }

    /// <summary>Something new has come for a friend, or the player has missed her feast.</summary>
    static bool IsExpecting(GameMateDefine mate) => Player.HasNews(mate) || Player.IsWaiting(mate);

    /// <summary>In colour whom he has met; a red point on others for whom something new has come, or whose feast he has missed. A hand points at the first.</summary>
    void ShowHeads()
    {
        bool isPointing = false;
        for (int i = 0; i < heads.Count; i++)
        {
            bool isChosen = Mates[i] == curGameMate;
            (heads[i].Children[0].Shown, heads[i].Children[1].Shown) = (!isChosen, isChosen);
            bool isMet = Player.MateState(Mates[i].ID) == MateState.MateOwn || Mates[i].equipments.Exists(static id => Player.GetEquipmentFragments(id) > 0);
            heads[i].Children[0].Get<Label>()!.Icon = Things.PictureOf(Mates[i].iconName + (isMet ? "" : "Gray"));
            bool isWaiting = !isChosen && IsExpecting(Mates[i]);
            (heads[i].Children[2].Shown, heads[i].Children[3].Shown) = (isWaiting, isWaiting && !isPointing);
            isPointing |= isWaiting;
        }
        btnLeft.Usable = curGameMate != Mates[0];
        btnRight.Usable = curGameMate != Mates[^1];
    }

    // ---------------------------------------------------------------- her clothes

    /// <summary>Half of the tiles stand on each side, around the same middle. The left one takes the odd one.</summary>
    void InitEquipmentState()
    {
        foreach (var item in flying) item.Destroy();
        flying.Clear();
        foreach (var piece in pieces.Skip(ITEM_COUNT)) Player.ReleaseTempFragments(piece.ID);          // they have no tile to fly to
        int count = Math.Min(pieces.Count, ITEM_COUNT), left = (count + 1) / 2;
        float scale = left > 3 ? Smaller : 1, apart = left > 3 ? Dense : Apart;
        content.LocalScale = new(scale);
        for (int i = 0; i < ITEM_COUNT; i++)
        {
            var tile = mateEquipmentItems[i];
            tile.Node.Shown = i < count;
            if (i >= count) continue;
            var (row, rows, side) = i < left ? (i, left, -1) : (i - left, count - left, 1);
            tile.Node.LocalPosition = new Vector3(side * Column, ((rows - 1) / 2f - row) * apart, 0) / scale;
            int fresh = Player.GetTempEquipmentFragments(pieces[i].ID);
            tile.OnInit(pieces[i], Math.Max(Player.GetEquipmentFragments(pieces[i].ID) - fresh, 0), curGameMate);
            if (fresh > 0) flying.Add(Fly(tile));
        }
        if (flying.Count > 0) Tween.After(Waits, static () => Core.Sound.Play("fragment_flies"), flying[0]);
    }

    /// <summary>New fragments leap out of the figure, fly to their tile and become light. Who chooses another friend meanwhile sees them later.</summary>
    Node Fly(MateEquipmentItem tile)
    {
        var item = goPrefabItem.Instantiate(modelTrans);
        item.Children[0].Get<Image>()!.Sprite = tile.icon.Sprite;
        Tween.After(Waits, () =>
        {
            item.LocalPosition = new(Chance.Between(-Aside, Aside), Chance.Between(-Aside, Aside), 0);
            item.Shown = true;
            Tween.After(Play("GameMatePanelItemAppear"), () => item.FlyTo(tile.Node, () =>
            {
                tile.OnReceiveFragment();
                item.Shown = true;
                Tween.After(Play("GameMatePanelItemLight"), () => item.Shown = false, item);
            }), item);
        }, item);
        return item;

        float Play(string clip) => item.Get<ClipPlayer>()!.Play(clip);
    }

    // ---------------------------------------------------------------- whether she is the player's

    void SetMateInfo()
    {
        if (feast is { IsDone: false }) return;
        bool isOwn = Player.MateState(curGameMate.ID) == MateState.MateOwn;
        int whole = isOwn ? pieces.Count : pieces.Count(static piece => Player.IsSeenWhole(piece.ID));
        if (UIManager.IsReady(curGameMate)) feast = Tween.After(GameMateCtrl.Colours, OnComplete, Node);
        string skill = Global.GetLanguage(curGameMate.skillDescription);
        textCount.Text = pieces.Count == 0 ? skill : $"({whole}/{pieces.Count}) {skill}";
        textCount.Colour = isOwn ? own : missing;
        sign.Sprite = curGameMate.SkillSign;
        closed.Shown = !isOwn;
        bool comesAlong = curGameMate.ID == Player.CurMateSelect;
        (goLocked.Node.Shown, btnEquip.Node.Shown, goEquiped.Shown) = (whole < pieces.Count, isOwn && !comesAlong, isOwn && comesAlong);
        var due = TreaseureManager.NextFriend;
        next.Shown = goLocked.Node.Shown && ShowNext(next, curGameMate);
        anywhere.Shown = !next.Shown;
        coming.Node.Shown = due != null && ShowNext(coming.Node, due);
        if (coming.Node.Shown && coming.Node.Find("what")!.Get<Label>() is { } who) (who.Icon, who.Text) = (Things.PictureOf(due!.iconName), due.givenName);
        if (!next.Shown || TreaseureManager.NextFor(curGameMate.equipments) is not var (treasure, box)) return;
        var what = next.Find("what")!.Get<Label>()!;
        if (!TreaseureManager.IsThere) what.Text = Words.Of("Her clothes are inside");
        else if (TreaseureManager.CountOf(treasure) >= TreaseureManager.CostOf(treasure, box)) what.Text = Words.Of("Open your boxes on the map");
        else if (!curGameMate.equipments.Contains(treasure.gunID)) what.Text = treasure.Counted(box);
        else if (RewardPath.IsKnown) what.Text = Words.Of("Prize boxes help, too");
    }

    /// <summary>Shows and names the next piece of a friend's clothes, and how many medals or crowns bring some of it. False when those bring her none.</summary>
    static bool ShowNext(Node place, GameMateDefine friend)
    {
        if (!place.Find("counted")!.Get<Label>()!.ShowNextFor(friend.equipments)) return false;
        var next = TableData.Now.GetMateEquipmentByID(friend.equipments.Find(static id => !Player.IsWhole(id)))!;
        place.Find("piece")!.Get<Image>()!.Sprite = Things.PictureOf(next.iconName);
        place.Find("what")!.Get<Label>()!.Text = Global.GetLanguage(next.name);
        return true;
    }

    /// <summary>A friend's last piece has its colour: she is the player's. Who has left before that is at the feast when he comes back.</summary>
    void OnComplete()
    {
        UIManager.Befriend(curGameMate);
        SetMateInfo();
        gameMateCtrl?.Feast();
        (btnEquip.Node.Shown ? btnEquip.Node : goEquiped).Pop();
    }

    void OnClickEquip()
    {
        UIManager.TakeAlong(curGameMate.ID);
        gameMateCtrl?.ComeAlong();
        SetMateInfo();
        goEquiped.Pop();
    }
}
