using System.Numerics;

namespace Engine;

/// <summary>
/// Moves a large rectangle behind a smaller one, usually with a <see cref="Mask"/>, as the pointer drags it. It runs on after
/// a flick, and an edge that was pulled too far comes back.
/// </summary>
public sealed class Scroll : Component, IPress, IDrag
{
    const float Slowdown = .135f;               // part of the speed that is left after a second
    const float SpringBack = 12;                // part of the way to the edge that is made in a second
    const float Notch = 90;                     // units that one notch of the mouse's wheel moves it

    public Rect Content = null!;
    public Rect? View;                          // none: its own
    public bool Horizontal, Vertical = true;
    public bool Inertia = true;
    public bool KeepsLow;                       // content that is smaller than the window keeps to its lower edge

    Vector2 pull;                               // of the pointer, not yet given to the content
    Vector2 rolled;                             // by the wheel, and still to be gone
    bool isHeld;

    /// <summary>Units that the content moves in a second.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>Which part is seen, from 0 (left, bottom) to 1 (right, top).</summary>
    public Vector2 Place
    {
        get
        {
            var (hidden, left) = (Hidden, Left);
            return new(hidden.X > 0 ? left.X / hidden.X : 0, hidden.Y > 0 ? left.Y / hidden.Y : 1);
        }
        set
        {
            Speed = default;
            Shift(Left - value * Vector2.Max(Hidden, Vector2.Zero));
        }
    }

    Rect Window => View ?? Node.Rect!;

    /// <summary>How much larger the content is.</summary>
    Vector2 Hidden => Content.Size * Content.Node.LocalScale.AsVector2() - Window.Size;

    /// <summary>What lies to the left of the window and below it.</summary>
    Vector2 Left => Window.Corner - Content.Node.LocalPosition.AsVector2() - Content.Corner * Content.Node.LocalScale.AsVector2();

    void Shift(Vector2 way)
    {
        if (!Horizontal) way.X = 0;
        if (!Vertical) way.Y = 0;
        if (way != Vector2.Zero) Content.At += way;
    }

    /// <summary>How far the content has to move until no edge stands inside the window; a small one keeps to the upper left, or to the lower edge.</summary>
    Vector2 Excess()
    {
        var (hidden, left) = (Hidden, Left);
        float x = hidden.X <= 0 ? left.X : left.X - Math.Clamp(left.X, 0, hidden.X);
        float y = hidden.Y <= 0 ? left.Y - (KeepsLow ? 0 : hidden.Y) : left.Y - Math.Clamp(left.Y, 0, hidden.Y);
        return new(Horizontal ? x : 0, Vertical ? y : 0);
    }

    /// <summary>Ends the run after a flick.</summary>
    public void Stop() => Speed = default;

    /// <summary>Moves by some notches of the mouse's wheel, towards the start if they are positive.</summary>
    public void Roll(float notches) => rolled += Notch * notches * (Vertical ? -Vector2.UnitY : Vector2.UnitX);

    void IPress.OnPress(in PointerEvent e) => isHeld = true;
    void IPress.OnRelease(in PointerEvent e) => isHeld = false;

    void IDrag.OnDragBegin(in PointerEvent e) => isHeld = true;
    void IDrag.OnDragEnd(in PointerEvent e) => isHeld = false;

    void IDrag.OnDrag(in PointerEvent e)
    {
        if (Window.FromScreen(e.Position) is { } now && Window.FromScreen(e.Position - e.Movement) is { } before) pull += now - before;
    }

    protected internal override void Update()
    {
        if (!Content.Exists()) return;
        var excess = Excess();
        if (isHeld)
        {
            var free = Vector2.One - Vector2.Min(Vector2.Abs(excess) / Window.Size * 2, new(.9f));      // the farther, the harder
            Shift(pull * free);
            Speed = Vector2.Lerp(Speed, pull / Time.Step, .3f);
            pull = default;
            return;
        }
        if (excess != Vector2.Zero)
        {
            Speed = rolled = default;
            Shift(excess.Length() < .5f ? excess : excess * MathF.Min(SpringBack * Time.Step, 1));
        }
        else if (rolled != Vector2.Zero)
        {
            var part = rolled.Length() < 1 ? rolled : rolled * .25f;
            rolled -= part;
            Shift(part);
        }
        else if (Speed != Vector2.Zero)
        {
            Shift(Speed * Time.Step);
            Speed *= MathF.Pow(Slowdown, Time.Step);
            if (!Inertia || Speed.Length() < 4) Speed = default;
        }
    }
}

/// <summary>
/// A list of any length in a vertical <see cref="Scroll"/> that has nodes only for the rows that can be seen, and asks for their
/// content again as they come into view.
/// </summary>
public sealed class RowList : Component
{
    public Scroll Scroll = null!;
    public List<Node> Templates = [];           // hidden nodes, one for each kind of row
    public float RowHeight = 54;

    readonly List<(Node Node, int Row, int Kind)> used = [], free = [];
    int count, top = -1;

    /// <summary>Which template a row takes; none: the first for all.</summary>
    public Func<int, int>? KindOf { get; set; }
    /// <summary>Fills a node with the content of a row.</summary>
    public Action<int, Node>? Fill { get; set; }

    /// <summary>Number of rows. Setting it fills all that can be seen anew.</summary>
    public int Count
    {
        get => count;
        set
        {
            count = value;
            Scroll.Content.SizeFrom(new(0, 1), new(Scroll.Content.Width, count * RowHeight));
            for (int i = used.Count - 1; i >= 0; i--) PutAway(i);
            top = -1;
            Follow();
        }
    }

    protected internal override void LateUpdate() => Follow();

    void Follow()
    {
        var window = Scroll.View ?? Scroll.Node.Rect!;
        float above = Scroll.Content.Height - window.Height - (window.Corner - Scroll.Content.Node.LocalPosition.AsVector2() - Scroll.Content.Corner).Y;
        int first = Math.Max(0, (int)MathF.Floor(above / RowHeight)), rows = (int)MathF.Ceiling(window.Height / RowHeight) + 1;
        if (first == top) return;
        top = first;
        int end = Math.Min(count, first + rows);
        for (int i = used.Count - 1; i >= 0; i--) if (used[i].Row < first || used[i].Row >= end) PutAway(i);
        for (int row = first; row < end; row++)
        {
            bool isThere = false;
            foreach (var u in used) isThere |= u.Row == row;
            if (!isThere) Show(row);
        }
    }

    void PutAway(int i)
    {
        used[i].Node.Shown = false;
        free.Add(used[i]);
        used.RemoveAt(i);
    }

    void Show(int row)
    {
        int kind = KindOf?.Invoke(row) ?? 0, place = -1;
        for (int i = 0; i < free.Count; i++) if (free[i].Kind == kind) place = i;
        var node = place >= 0 ? free[place].Node : Templates[kind].Instantiate(Scroll.Content.Node);
        if (place >= 0) free.RemoveAt(place);
        var rect = node.Rect!;
        rect.Anchors = (new(rect.Anchors.Low.X, 1), new(rect.Anchors.High.X, 1));
        rect.At = new(rect.At.X, -row * RowHeight - rect.Height * (1 - rect.Pivot.Y));
        used.Add((node, row, kind));
        Fill?.Invoke(row, node);
        node.Shown = true;
    }
}
