using Engine;
using QV.Data;
using QVCore;
using vettle;
using vettle.data;

/// <summary>The menu around the map: brings the map, pays out the last level, and shows what the player has won.</summary>
public sealed class GameView : Component, IMenuScreen
{
    const float Forgets = .1f, MapIsSeen = .3f;

    public GameBGView bGView = null!;
    public Node Plugin = null!;                 // the map goes here
    public CurrencyAniCtrl currencyAniCtrl = null!;

    bool isCovered;

    public LevelMap? challengeView { get; private set; }
    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    /// <summary>Starts a level.</summary>
    public Action<StageWrapperData>? worker { get; set; }

    protected override void Created() => UIManager.GiveWeaponBack();

    /// <summary>Shows the path over the map. False when there is no such screen.</summary>
    public bool showWinOrlose(List<StageWrapperData> challenge, PlayerShootParam result, Action next, Action replay, Action home)
    {
        if (!BattleResultPanel.ShowWinOrLose(result, next, replay, home)) return false;
        ShowMap(challenge, isCovered: true);
        Uncover(false);
        return true;
    }

    /// <summary>Shows the map. Things won are shown with its first picture.</summary>
    public void showLevels(List<StageWrapperData> challenge)
    {
        ShowMap(challenge, isCovered: false);
        if (isCovered)
        {
            Uncover(true);
            bGView.Refresh();
            Node.GetBelow<TreasureController>()?.RefreshBoxInfo();          // a prize may have made its thing whole
            bGView.PlayAni();
            uiBookMarkPanel?.PlayEnterAni();
        }
        ShowMateTip();
        PayOut();
        CheckGetItems();
    }

    void ShowMap(List<StageWrapperData> challenge, bool isCovered)
    {
        challengeView ??= Resources.Load<Node>(ContrastTest.IsOriginalMap ? "UnPack/Challenge_Map1" : "UnPack/Challenge_Map")?.Instantiate(Plugin).Get<LevelMap>();
        if (challengeView == null) return;
        challengeView.showChallenge(challenge, worker!, isCovered);
    }

    /// <summary>Under another screen there are only islands: no levels, no purse, no tabs.</summary>
    public void Uncover(bool isOpen)
    {
        isCovered = !isOpen;
        var group = Node.GetOrAdd<Group>();
        (group.Alpha, group.Touch) = (isOpen ? 1 : 0, isOpen);
        if (uiBookMarkPanel != null) uiBookMarkPanel.Node.Shown = isOpen;
    }

    /// <summary>Coins leap out of the level just played; without its cell the purse counts at once.</summary>
    void PayOut()
    {
        int played = Global.currLevel - 1;
        if (played < 0) return;
        Tween.After(Forgets, static () => Global.currLevel = 0, Node);
        if (!UIManager.HasTempCurrency) return;
        if (challengeView?.CellOf(played) is { } cell) currencyAniCtrl.PlayCurrencyAni(cell.startPos.Position, MapIsSeen);
        else bGView.Collect();
    }

    // ---------------------------------------------------------------- the tabs

    /// <summary>A companion is complete and not yet the player's.</summary>
    public bool CheckMateState0() => DataManager.Instance.csvData?.GameMate.Exists(Player.instance.IsWaiting) == true;

    /// <summary>Somebody has got fragments that he hasn't seen yet.</summary>
    public bool CheckMateState() => DataManager.Instance.csvData?.GameMate.Exists(Player.instance.HasNews) == true;

    public void ShowMateTip() => ShowMateTip(CheckMateState0() || CheckMateState());

    public void ShowMateTip(bool isShow)
    {
        if (uiBookMarkPanel is not { IsOpenMate: var isOpen }) return;
        uiBookMarkPanel.BtnMate.Find("icon/new")!.Shown = isShow && isOpen;
        bool isElsewhere = TreaseureManager.IsWaiting || World.FindAny<DungonDoor>() is { hint.IsShown: true } || World.FindAny<RankingDoor>() is { hint.IsShown: true };
        uiBookMarkPanel.BtnMate.Find("hand")!.Shown = isOpen && UIManager.IsMateNew && !isElsewhere;         // one hand at a time
    }

    /// <summary>Shows what the player has won since he was last here, and lets it fly to where it lives.</summary>
    public void CheckGetItems()
    {
        if (!ContrastTest.AddGameMate || uiBookMarkPanel == null || UIManager.UIGetItems.Count == 0) return;
        var things = new List<UIGetTips.Thing>();
        var friend = UIManager.UIGetItems.Values.Select(FriendOf).Distinct().ToList() is [var only] ? only : null;
        bool helps = friend != null && Player.instance.IsComplete(friend), isNew = helps || friend != null && UIManager.IsMetBy(friend, UIManager.UIGetItems.Values.Sum(static i => i.count));
        if (isNew) things.Add(new(Picture(friend!.iconName), 1, uiBookMarkPanel.BtnMate, Kit.Green));          // she herself
        else foreach (var item in UIManager.UIGetItems.Values) if (ThingOf(item) is { } thing) things.Add(thing);
        UIManager.UIGetItems.Clear();
        UIGetTips.Show(things, UIManager.OnItemsGetComplete,
            friend == null ? null : Words.Of(helps ? "{0} HELPS YOU!" : isNew ? "MEET {0}!" : "FOR {0}!", Words.Capitals(friend.givenName)), isNew ? friend : null);
    }

    /// <summary>Who gets it, if it is a piece of clothes.</summary>
    static GameMateDefine? FriendOf(UIGetItem item) =>
        item.type == GetItemType.AddMateEquipment ? Player.instance.WearerOf(item.itemId) : null;

    UIGetTips.Thing? ThingOf(UIGetItem item)
    {
        var (tabs, tables) = (uiBookMarkPanel!, TableData.Now);
        return item.type switch
        {
            GetItemType.AddMateEquipment when tables.GetMateEquipmentByID(item.itemId) is { } piece =>
                Pieces(Picture(piece.iconName), Player.instance.GetEquipmentFragments(item.itemId), piece.maxFragmentCount, tabs.BtnMate, Kit.Green) with { Friend = Picture(FriendOf(item)?.iconName) },
            GetItemType.AddWeaponEquipment when tables.GetWeaponByid(item.itemId) is { } weapon =>
                Pieces(weapon.Picture, Player.instance.GetFragmentCounts(item.itemId), weapon.maxFragmentCount, tabs.BtnWeapon, Kit.Blue),
            GetItemType.AddLevelItem => new(Picture(tables.GetLevelItemByID(item.itemId)?.itemIcon), item.count, tabs.BtnTargetPractice, Kit.Violet),
            _ => null,
        };
    }

    /// <summary>How many the player has by now, of those that make the thing whole. A whole one isn't counted.</summary>
    static UIGetTips.Thing Pieces(Sprite? picture, int has, int whole, Node goal, Color paint) =>
        has < whole ? new(picture, has, goal, paint, Picture("mate/fragment"), whole) : new(picture, 1, goal, paint);

    static Sprite? Picture(string? name) => name == null ? null : Resources.Load<Sprite>(name);
}
