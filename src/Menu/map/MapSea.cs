using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// The sea behind the levels. Its eye follows the list, and islands are put where they come into view. Seen from above without vanishing
/// lines, a unit of scrolling is the same everywhere, so cells and islands never part.
/// </summary>
public sealed class MapSea : Component
{
    /// <summary>A page of three islands with the walk from its first level to its last. It is used again farther on.</summary>
    sealed class Islands
    {
        public Node Node = null!;
        public int Page = -1;
        public readonly Node[] Clouds = new Node[PerPage];
        public readonly Node?[] Meadows = new Node?[PerPage];           // in place of islands that nobody has built
        public readonly List<Mesh>[] Walk = new List<Mesh>[Stops];
        public Node? Home;                                              // behind the last level of all, in place of its last island
        public List<Mesh> Across = [];                                  // boards where no level stands on the way there
    }

    const int PerPage = 3, Stops = 9, Kinds = 7;
    const int HomePage = (Global.MaxLevel - 1) / Stops, HomePlace = 2;
    public const int HomeStop = 7;                          // in its middle
    const float Length = 66, Unit = 960 / Length;           // of a page, and screen units that one of the sea takes
    const float Middle = 24.4f;                             // of the screen while the list stands at its start
    const float Behind = 60.7f;                             // the eye looks down at a slant
    const float Seen = 39, Tall = 11, Rim = 8;              // half the sea in view, how far islands reach up the screen, and over their page
    const float Looks = 22;                                 // above the middle an island is seen whole
    const float SeaLength = 120, ShadowStep = 22;
    const float Board = 1, Gap = 2.6f, Bend = 1.25f;        // from board to board, around a level, and how far the walk swings out
    const float Turns = .04f, Rests = .5f, Rises = .3f, Risen = 40;
    const int Prepares = 12;                                // steps from one new kind of page to the next

    static readonly Color wood = Color.Parse("e6b069"), grey = Color.Parse("b9c3d3");

    static readonly FieldDataDefine nowhere = new();
    static readonly HashSet<string> fieldsWithIsland =
    [
        "Bake_Military2", "Bake_Harbour", "Bake_Garage", "Bake_Military", "Bake_Desert", "Bake_Cangku", "Bake_OutFactory_Daylight", "Bake_Garage_Variety",
        "Bake_OutFactory_night", "Bake_Factory_Drop",
    ];

    public Rect Content = null!;                            // of the list that it follows

    readonly Islands?[] kinds = new Islands?[Kinds];
    Node world = null!, sea = null!;
    Daylight light = null!;
    List<MapPage.PageData> pages = [];
    int next, levelCount;
    bool hasWalk;                                           // none under a screen that shows a path of its own
    int newPage = -1;                                       // the last win has opened it
    bool isHomeNew;
    readonly List<ClipPlayer> covers = [];                  // clouds over its islands that nobody has seen yet

    /// <summary>All levels stand, and behind the last one is the toymaker's home.</summary>
    public bool HasHome => levelCount == Global.MaxLevel;

    bool IsHomeOpen => HasHome && next > Global.MaxLevel;

    protected override void Created()
    {
        world = new Node("sea");
        sea = Resources.Load<Node>("Map/sea")!.Instantiate(world);
        light = sea.GetBelow<Daylight>()!;
    }

    protected override void Destroyed() => world.Destroy();

    /// <summary>Shows the levels of some pages; the walk to the next level has just opened, or has been open for long.</summary>
    public void Begin(List<MapPage.PageData> pages, int next, bool hasWalk)
    {
        (this.pages, this.next, this.hasWalk, levelCount) = (pages, next, hasWalk, pages.Sum(static page => page.ItemsData.Count));
        bool isNew = Global.isLevelNew && pages is [.., { ItemsData: [var first, ..] }] && first.Cfg.challengeData?.ID == next - 1 + MapView.SHOW_MORE_COUNT;
        newPage = isNew ? pages.Count - 1 : -1;
        isHomeNew = Global.isLevelNew && IsHomeOpen && Global.currLevel == next;
        foreach (var clouds in covers) clouds.Node.Destroy();
        covers.Clear();
        foreach (var islands in kinds) if (islands != null) islands.Page = -1;
    }

    /// <summary>The islands come up out of the sea.</summary>
    public void Rise()
    {
        world.LocalPosition = new(0, 0, -Risen / Unit);
        world.MoveLocalTo(default, Rises).With(Easing.OutCubic);
    }

    protected override void LateUpdate()
    {
        float middle = Middle - Content.At.Y / Unit;
        if (Camera.Main is { } eye) eye.Node.LocalPosition = new(0, 90, middle - Behind);
        var place = new Vector3(0, 0, SeaLength * MathF.Floor(middle / SeaLength));
        if (sea.LocalPosition != place)
        {
            sea.LocalPosition = place;
            sea.Jump();
        }
        light.ShadowCentre = new(0, 0, ShadowStep * MathF.Round(middle / ShadowStep));
        int first = Math.Max(0, (int)MathF.Floor((middle - Seen - Tall) / Length)), last = (int)MathF.Floor((middle + Seen + Rim) / Length);
        foreach (var islands in kinds) if (islands != null) islands.Node.Shown = islands.Page >= first && islands.Page <= last;
        for (int page = first; page <= last; page++) Show(page);
        if (covers is [var lowest, ..] && lowest.Node.Position.Z < middle + Looks) Uncover(lowest);
        if (Time.Frame % Prepares == 0) Prepare();
    }

    /// <summary>Clouds over a new island make way for whoever looks there first.</summary>
    void Uncover(ClipPlayer clouds)
    {
        covers.Remove(clouds);
        clouds.Node.Destroy(clouds.Play());
        Core.Sound.Play("clouds_part");
    }

    /// <summary>Makes the next kind of page before somebody scrolls there.</summary>
    void Prepare()
    {
        int kind = Array.IndexOf(kinds, null);
        if (kind < 0) return;
        kinds[kind] = Make(kind);
        kinds[kind]!.Node.Shown = false;
    }

    void Show(int page)
    {
        var islands = kinds[page % Kinds] ??= Make(page % Kinds);
        if (islands.Page == page) return;
        islands.Page = page;
        islands.Node.Shown = true;
        (islands.Node.LocalPosition, islands.Node.LocalScale) = (new(0, 0, page * Length), new(page % 2 == 1 ? -1 : 1, 1, 1));
        int levels = page < pages.Count ? pages[page].ItemsData.Count : 0;
        for (int i = 0; i < PerPage; i++)
        {
            int first = i * Stops / PerPage;
            islands.Clouds[i].Shown = levels <= first && !(HasHome && page > HomePage);
            bool isMeadow = levels > first && !HasIsland(pages[page].ItemsData[first].Cfg);
            // Of all islands under clouds only the first looks out below them.
            islands.Node.Children[i].Shown = !isMeadow && (page * PerPage + i - 1) * Stops / PerPage < levelCount;
            if (isMeadow) islands.Meadows[i] ??= AddMeadow(islands.Node, i);
            if (islands.Meadows[i] is { } meadow) meadow.Shown = isMeadow;
        }
        bool isLast = HasHome && page == HomePage;
        if (isLast) islands.Home ??= AddHome(islands);
        if (islands.Home is { } home) home.Shown = isLast;
        foreach (var board in islands.Across) (board.Node.Shown, board.Paint) = (isLast && hasWalk, IsHomeOpen ? wood : grey);
        if (isLast) ShowHome(islands);
        if (page == newPage) Cover(islands.Node, levels);
        for (int i = 0; i < Stops; i++)
        {
            int level = page * Stops + i + 1;               // the one that this part of the walk leads to
            bool leadsHome = isLast && i >= levels && i < HomeStop;
            if (leadsHome) level = Global.MaxLevel + 1;
            foreach (var board in islands.Walk[i])
            {
                board.Node.Shown = hasWalk && (i < levels || leadsHome) && level > 1;
                board.Paint = level <= next ? wood : grey;
            }
            if (level == next && Global.currLevel == next && Global.isLevelNew) Open(islands.Walk[i]);
        }
    }

    void Cover(Node page, int levels)
    {
        newPage = -1;
        for (int i = 0; i * Stops / PerPage < levels; i++) Cover(page, page.Children[i]);
    }

    void Cover(Node page, Node island)
    {
        var clouds = Resources.Load<Node>("Map/cover")!.Instantiate(page);
        clouds.LocalPosition = island.LocalPosition;
        covers.Add(clouds.Get<ClipPlayer>()!);
    }

    // ---------------------------------------------------------------- the end

    static Node AddHome(Islands islands)
    {
        var home = Resources.Load<Node>("Map/home")!.Instantiate(islands.Node);
        (home.Name, home.LocalPosition) = ("map-home", islands.Node.Children[HomePlace].LocalPosition);
        var stops = islands.Node.Find("places")!.Children;
        Vector3 empty = stops[HomeStop - 1].LocalPosition, before = stops[HomeStop - 2].LocalPosition, behind = stops[HomeStop].LocalPosition;
        islands.Across = Lay(islands.Node, Beside(before), Beside(behind), 0, gap: Board / 2);
        return home;

        Vector3 Beside(Vector3 other) => empty + (Gap - Board / 2) * Vector3.Normalize(other - empty);
    }

    /// <summary>Clouds hide the toymaker's home until the last level is won. Whoever has all crowns finds the whole fair there.</summary>
    void ShowHome(Islands islands)
    {
        var home = islands.Home!;
        islands.Node.Children[HomePlace].Shown = false;
        islands.Clouds[HomePlace].Shown = !IsHomeOpen;
        home.Find("people")!.Shown = IsHomeOpen;
        home.Find("fair")!.Shown = IsHomeOpen && HasAllCrowns();
        if (!isHomeNew) return;
        isHomeNew = false;
        Cover(islands.Node, home);
    }

    bool HasAllCrowns()
    {
        foreach (var page in pages)
            foreach (var item in page.ItemsData)
                if (item.Cfg.challengeData is { IsTimed: false, ID: >= Openings.Crowns and var level } && Core.Player.getMedal(level) != ShootPhase.Crown) return false;
        return true;
    }

    static Node AddMeadow(Node page, int place)
    {
        var meadow = Resources.Load<Node>("Map/fair")!.Instantiate(page);
        meadow.LocalPosition = page.Children[place].LocalPosition;
        return meadow;
    }

    /// <summary>Somebody has built an island for the field that a level is played in. Without a field it stands where the calendar puts it.</summary>
    static bool HasIsland(StageWrapperData level)
    {
        var tables = TableData.Now;
        int shape = tables.GetFieldDataByID(level.challengeData!.ID, nowhere)!.FieldShapeID;
        if (shape == 0 || tables.GetFieldShapeDataByID(shape) is not { } field || fieldsWithIsland.Contains(field.ResourceName)) return true;
        Log.Once($"The field '{field.ResourceName}' has no island: the map shows the meadow");
        return false;
    }

    /// <summary>The boards to a new level turn from grey to wood, one by one.</summary>
    static void Open(List<Mesh> walk)
    {
        for (int i = 0; i < walk.Count; i++)
        {
            var board = walk[i];
            board.Paint = grey;
            Tween.After(Rests + i * Turns, () => board.Paint = wood, board.Node);
        }
    }

    Islands Make(int kind)
    {
        var node = Resources.Load<Node>($"Map/page-{kind + 1}")!.Instantiate(world);
        var islands = new Islands { Node = node };
        var cover = Resources.Load<Node>("Map/cover")!;
        for (int i = 0; i < PerPage; i++)
        {
            islands.Clouds[i] = cover.Instantiate(node);
            islands.Clouds[i].LocalPosition = node.Children[i].LocalPosition;
        }
        var stops = node.Find("places")!.Children;
        for (int i = 0; i < Stops; i++) islands.Walk[i] = Lay(node, stops[i].LocalPosition, stops[i + 1].LocalPosition, i % 2 == 0 ? Bend : -Bend);
        return islands;
    }

    /// <summary>Lays boards from one place to the next, in a gentle curve.</summary>
    static List<Mesh> Lay(Node page, Vector3 from, Vector3 to, float bend, float gap = Gap)
    {
        float length = (to - from).Length();
        int boards = (int)((length - 2 * gap) / Board) + 1;
        float first = (length - (boards - 1) * Board) / 2;
        var walk = new List<Mesh>();
        for (int k = 0; k < boards; k++)
        {
            var board = new Node("board", page) { LocalPosition = At(first + k * Board) };
            board.LookAt(board.Position + At(first + k * Board + .1f) - board.LocalPosition);
            board.LocalAngles += new Vector3(0, k * 37 % 9 - 4, 0);
            walk.Add((Mesh)board.Add(new Mesh { Model = "map-board", Paint = grey }));
        }
        return walk;

        Vector3 At(float way) => Vector3.Lerp(from, to, way / length) + new Vector3(bend * MathF.Sin(way / length * MathF.PI), .35f, 0);
    }
}
