using System.Numerics;
using Engine;
using vettle;

namespace Workbench;

/// <summary>What the form of a disc says, as it was written.</summary>
readonly record struct DiscForm(string Kind, string Opens, string Breaks, string Sees);

/// <summary>Shows a map of the tower with all its discs, and the form of one of them.</summary>
sealed class TowerPanel : Component
{
    const float Head = 138, Half = 560;         // units that the head covers; discs below this pixel have their form above them
    const float FormLow = 844, FormHigh = 130;
    const string Fine = "#8a83a0", Wrong = "#d2402a";

    [Filled] Rect all = null!;
    [Filled] Node moods = null!, disc = null!, number = null!, form = null!;
    [Filled] Label head = null!, state = null!, title = null!, says = null!, counts = null!;
    [Filled] Button before = null!, after = null!, add = null!, climb = null!, save = null!, close = null!, delete = null!, take = null!, kindBefore = null!, kindAfter = null!;
    [Filled] TextField kind = null!, opens = null!, breaks = null!, sees = null!;

    readonly Dictionary<int, DungonCellController> discs = [];

    /// <summary>Shows an empty one, whose buttons do what they say.</summary>
    public static TowerPanel Open(Node parent, Action<int> turn, Action add, Action climb, Action save, Action close, Action delete, Action take, string[] kinds, Func<string, string> nameOf)
    {
        var panel = Resources.Load<Node>("Towers/TowerPanel")!.Instantiate(parent).Get<TowerPanel>()!;
        (panel.before.Clicked, panel.after.Clicked) = (() => turn(-1), () => turn(1));
        (panel.add.Clicked, panel.climb.Clicked, panel.save.Clicked) = (add, climb, save);
        (panel.close.Clicked, panel.delete.Clicked, panel.take.Clicked) = (close, delete, take);
        panel.kind.Written = text => panel.says.Text = nameOf(text);
        (panel.kindBefore.Clicked, panel.kindAfter.Clicked) = (() => Turn(-1), () => Turn(1));
        return panel;

        void Turn(int by)
        {
            int now = Array.IndexOf(kinds, panel.kind.Text.Trim());
            panel.kind.Text = kinds[now < 0 ? 0 : (now + by + kinds.Length) % kinds.Length];
            panel.says.Text = nameOf(panel.kind.Text);
        }
    }

    /// <summary>One sentence about what has just happened.</summary>
    public void Say(string text, bool isWrong = false) => (state.Text, state.Colour) = (text, Color.Parse(isWrong ? Wrong : Fine));

    public void Show(string title, bool isSaved) => (head.Text, save.Usable) = (title, !isSaved);

    // ---------------------------------------------------------------- discs

    /// <summary>Lays all discs of a map out, the lower ones over those behind them. One without a kind is only a place.</summary>
    public void LayOut(DungonMapDefine map, IReadOnlyList<DungonInfoDefine> places, IReadOnlyList<DungonKindsDefine> kinds, Action<int> choose, Action<int, Vector2> moved)
    {
        foreach (var old in discs.Values) old.Node.DestroyNow();
        discs.Clear();
        DungonInfoDefine[] shown = [.. places.Where(p => p.ID <= map.mapContent.Count).OrderByDescending(static p => p.posY)];
        for (int i = 0; i < moods.Children.Count; i++) moods.Children[i].Shown = i == DungonController.MoodOf(map.ID);
        all.Height = shown.Select(static p => p.posY).DefaultIfEmpty().Max() + Half + Head;
        foreach (var place in shown)
        {
            var view = disc.Instantiate(all.Node).Get<DungonCellController>()!;
            view.Node.Name = $"disc{place.ID}";
            if (kinds.FirstOrDefault(k => k.ID == map.mapContent[place.ID - 1]) is { } row) view.InitData(new(place, row) { state = DungonManager.DungonCellState.Select });
            view.On = false;                    // it floats no more
            view.Node.Rect!.Anchors = (new(.5f, 0), new(.5f, 0));
            view.Node.Rect.At = new(place.posX, place.posY);
            view.standEffect.Shown = place.ID == 1;
            view.openBtn.Clicked += () => choose(place.ID);
            view.Node.Add(new DiscHand { Moved = at => moved(place.ID, at) });
            var mark = number.Instantiate(view.Node);
            (mark.Shown, mark.Get<Label>()!.Text) = (true, $"{place.ID}");
            discs[place.ID] = view;
        }
        Mark(null);
    }

    /// <summary>Puts the ring around a disc. Those that it leads to are gold, and those that it breaks are pale, as are places without a disc.</summary>
    public void Mark(DungonInfoDefine? chosen)
    {
        foreach (var (id, view) in discs)
        {
            bool isNext = chosen?.openNumber.Contains(id) == true, isPale = view.GetCell == null || chosen?.brokenNumber.Contains(id) == true;
            (view.floor_next.Shown, view.floor_after.Shown, view.floor_cur.Shown) = (isNext && !isPale, isPale, !isNext && !isPale);
            view.selectEffect.Shown = id == chosen?.ID;
        }
    }

    /// <summary>Scrolls until a disc is seen.</summary>
    public void GoTo(float height) => all.At = new(0, -Math.Clamp(height - Half, 0, Math.Max(0, all.Height - Half * 2)));

    // ---------------------------------------------------------------- the form

    public bool IsOpen => form.Shown;

    public DiscForm Written
    {
        get => new(kind.Text, opens.Text, breaks.Text, sees.Text);
        set => (kind.Text, opens.Text, breaks.Text, sees.Text) = value;
    }

    /// <summary>Opens the form of a disc on the half of the screen where that isn't.</summary>
    public void Open(int id, DiscForm written, string kindSays, string shared)
    {
        (title.Text, Written, says.Text, counts.Text) = ($"Disc {id}", written, kindSays, shared);
        bool isLow = Pointer.MiddleOf(discs[id].Node) is { Y: < Half };
        form.Rect!.At += new Vector2(0, (isLow ? -FormHigh : -FormLow) - form.Rect.Offsets.High.Y);
        form.Shown = true;
    }

    public void Close() => form.Shown = false;
}

/// <summary>Moves a disc with the pointer, and tells where it was let go.</summary>
sealed class DiscHand : Component, IDrag
{
    public required Action<Vector2> Moved { get; init; }

    void IDrag.OnDragBegin(in PointerEvent e) { }

    void IDrag.OnDrag(in PointerEvent e)
    {
        var plane = Node.Parent!.Rect!;
        if (plane.FromScreen(e.Position) is { } now && plane.FromScreen(e.Position - e.Movement) is { } before) Node.Rect!.At += now - before;
    }

    void IDrag.OnDragEnd(in PointerEvent e) => Moved(Node.Rect!.At);
}
