using System.Numerics;

namespace Engine;

/// <summary>What a finger or the mouse does to a node: where, and how far it has moved in this step, in pixels of the screen.</summary>
public readonly record struct PointerEvent(int Finger, Vector2 Position, Vector2 Movement, Node Target);

// What a component beside or above the touched graphic may listen to. The nearest node that listens gets the event.

/// <summary>Pressed and released on the same node, without dragging it away.</summary>
public interface IClick { void OnClick(in PointerEvent e); }

public interface IPress
{
    void OnPress(in PointerEvent e);
    void OnRelease(in PointerEvent e);
}

/// <summary>Told to all nodes above the touched one, too.</summary>
public interface IHover
{
    void OnEnter(in PointerEvent e);
    void OnExit(in PointerEvent e);
}

public interface IDrag
{
    void OnDragBegin(in PointerEvent e);
    void OnDrag(in PointerEvent e);
    void OnDragEnd(in PointerEvent e);
}

/// <summary>The one that was pressed last hears so, is reminded in every step, and hears when that is over.</summary>
public interface ISelect
{
    void OnSelect();
    void OnStillSelected();
    void OnDeselect() { }
}

/// <summary>
/// Brings touches to the screens' components: the topmost graphic takes them. The game's own touches are not swallowed;
/// who needs to know asks <see cref="Under"/>.
/// One click does one thing: what has come under a resting hand since its last click takes the next one only when it could be seen.
/// Neither does a screen that has just come over the game take what was meant for the game.
/// </summary>
public static class Pointer
{
    const float DragAfter = 8;                  // pixels that a click may tremble
    const float Sees = .25f;                    // seconds until a hand knows what has come under it
    const float Hurries = 1;                    // seconds after a click in which it may press again without looking

    sealed class Hand
    {
        public Node? Over, Hit, Click, Press, Drag;
        public Vector2 Start;
        public bool IsDown, IsDragging;
        public Node? Taker, Clicked;            // who would take a click now, and who took the last one that did something
        public Vector2 At;
        public float CameAt = Long, ClickedAt = Long;           // when the taker came under the resting hand, and when that click was
        public bool Plays;                      // its last press was for no button
    }

    const float Long = float.NegativeInfinity;

    static readonly Hand[] hands = [.. Enumerable.Range(0, 10).Select(_ => new Hand())];
    static readonly List<Graphic> met = [], asked = [];
    static Node? selected;

    // ---------------------------------------------------------------- asking

    /// <summary>
    /// Every graphic at a pixel of the screen that takes the pointer, the topmost first, on all canvases or on one.
    /// The list is good until the next question.
    /// </summary>
    public static IReadOnlyList<Graphic> Under(Vector2 screen, Canvas? only = null)
    {
        Meet(screen, only, asked);
        return asked;
    }

    /// <summary>True when something with a tag is under the mouse.</summary>
    public static bool IsOver(string tag)
    {
        foreach (var g in Under(Input.Pointer)) if (g.Node.Tag == tag) return true;
        return false;
    }

    /// <summary>The arrow of the mouse would be in the way. A cover brings it back.</summary>
    public static bool IsHidden { get => field && World.Cover == null; set; }

    /// <summary>The mouse is over a button that can be used.</summary>
    public static bool IsOnButton => Above<Button>(hands[0].Over)?.Get<Button>() is { Usable: true };

    /// <summary>A field waits for what the player writes.</summary>
    public static bool IsWriting => selected.Exists() && selected.Get<TextField>() != null;

    /// <summary>The pixel in the middle of a node, be it on a screen or in the field; none when it stands behind the camera.</summary>
    public static Vector2? MiddleOf(Node node)
    {
        if (node.Rect is { Canvas: not null } rect) return rect.ToScreen(rect.Middle);
        return Camera.Main?.ToScreen(node.Position) is { Z: > 0 } p ? p.AsVector2() : null;
    }

    /// <summary>What keeps a tap on the middle of a node from reaching it, in words; none when nothing does.</summary>
    public static string? Obstacle(Node node)
    {
        if (!node.Exists() || !node.IsShown) return "hidden";
        if (World.IsFrozen(node)) return World.Cover == null ? "held" : $"stopped by the cover {World.Cover}";
        if (MiddleOf(node) is not { } at || at.X < 0 || at.Y < 0 || at.X > Camera.ScreenWidth || at.Y > Camera.ScreenHeight) return "outside of the screen";
        var top = Under(at) is [var first, ..] ? first.Node : null;
        if (node.Rect?.Canvas == null) return top == null ? null : $"covered by {top}";
        if (top == null) return "cut off, or open to the pointer";
        return top.IsBelow(node) || node.IsBelow(top) || Above<IClick>(top) is { } taker && node.IsBelow(taker) ? null : $"covered by {top}";
    }

    /// <summary>A press there would be a second click, meant for what is gone, and does nothing.</summary>
    public static bool IsSecond(Vector2 screen) => Taker(screen) is { } taker && IsSecond(hands[0], taker, Came(hands[0], taker, screen));

    /// <summary>A button was pressed, by whatever means: a click that comes too late for it is a second one.</summary>
    internal static void HasActed() => hands[0].ClickedAt = Time.Real;

    static bool IsSecond(Hand hand, Node? taker, float came) =>
        taker != hand.Clicked && Time.Real - came < Sees && Time.Real - hand.ClickedAt < Hurries ||
        taker?.Get<Button>() is { } button && (button.IsUnread || hand.Plays && button.IsNew);

    /// <summary>When he came under the hand; long ago if the hand came to him.</summary>
    static float Came(Hand hand, Node? taker, Vector2 at) =>
        taker == hand.Taker ? hand.CameAt : at == hand.At || taker == Taker(hand.At) ? Time.Real : Long;

    static Node? Taker(Vector2 screen) => Under(screen) is [var top, ..] ? Above<IClick>(top.Node) : null;

    static void Meet(Vector2 screen, Canvas? only, List<Graphic> into)
    {
        into.Clear();
        foreach (var canvas in Canvas.Stack())
            if (only == null || canvas == only) Walk(canvas.Node, canvas.Node, canvas.Ray(screen), into);
        into.Reverse();
    }

    static void Walk(Node node, Node top, in (Vector3, Vector3) ray, List<Graphic> into)
    {
        if (!node.Shown || World.IsFrozen(node) && !IsAboveCover(node)) return;
        Vector2? at = null;
        bool isKnown = false;
        for (int i = 0; i < node.Components.Count; i++)
        {
            var c = node.Components[i];
            if (!c.On) continue;
            if (c is Group { Touch: false } || c is Canvas { OwnOrder: true } && node != top) return;
            if (c is not (Mask or Graphic { Touch: true })) continue;
            if (!isKnown) (at, isKnown) = (node.Rect?.Cross(ray), true);
            bool isIn = at is { } p && node.Rect!.Has(p);
            if (c is Mask && !isIn) return;
            if (c is Graphic g && isIn && !World.IsFrozen(node) && g.IsMet(at!.Value)) into.Add(g);
        }
        for (int i = 0; i < node.Children.Count; i++) Walk(node.Children[i], top, ray, into);
    }

    static bool IsAboveCover(Node node) => World.Cover?.IsBelow(node) == true;

    // ---------------------------------------------------------------- telling

    internal static void Step()
    {
        for (int i = 0; i < hands.Length; i++)
        {
            var hand = hands[i];
            Touch? touch = null;
            for (int n = 0; n < Input.Touches.Count; n++) if (Input.Touches[n].Finger == i) touch = Input.Touches[n];
            if (touch == null && !hand.IsDown && hand.Over == null && i > 0) continue;
            if (touch == null && hand.IsDown && World.Cover != null) continue;      // goes on when the cover is gone
            var at = touch?.Position ?? Input.Pointer;
            Meet(at, null, met);
            var top = met.Count > 0 ? met[0].Node : null;
            if (i == 0 && Input.Wheel != 0) top?.GetAbove<Scroll>()?.Roll(Input.Wheel);
            var e = new PointerEvent(i, at, touch?.Movement ?? default, top!);
            var taker = Above<IClick>(top);
            (hand.CameAt, hand.Taker, hand.At) = (Came(hand, taker, at), taker, at);
            if (touch?.Phase == TouchPhase.Began) Press(hand, top, e);
            else if (hand.IsDown)
            {
                Move(hand, e);
                if (touch?.Phase == TouchPhase.Cancelled) hand.Click = null;
                if (HasEnded(touch)) Release(hand, top, e);
            }
            Hover(hand, i > 0 && HasEnded(touch) ? null : top, e);
        }
        if (selected.Exists()) Tell<ISelect>(selected, static (c, _) => c.OnStillSelected(), default);
    }

    static bool HasEnded(Touch? touch) => touch is null or { Phase: TouchPhase.Ended or TouchPhase.Cancelled };

    static void Press(Hand hand, Node? top, PointerEvent e)
    {
        (hand.IsDown, hand.IsDragging, hand.Start, hand.Hit) = (true, false, e.Position, top);
        (hand.Click, hand.Press, hand.Drag) = (Above<IClick>(top), Above<IPress>(top), Above<IDrag>(top));
        if (IsSecond(hand, hand.Taker, hand.CameAt)) hand.Click = hand.Press = null;
        else hand.Plays = hand.Click?.Get<Button>() == null;
        hand.Drag?.Get<Scroll>()?.Stop();
        Select(Above<ISelect>(top));
        Tell<IPress>(hand.Press, static (c, e) => c.OnPress(e), e);
    }

    /// <summary>Lets another node, or none, have what is written.</summary>
    public static void Select(Node? node)
    {
        if (node == selected) return;
        Tell<ISelect>(selected, static (c, _) => c.OnDeselect(), default);
        Tell<ISelect>(selected = node, static (c, _) => c.OnSelect(), default);
    }

    static void Move(Hand hand, PointerEvent e)
    {
        if (!hand.Drag.Exists()) return;
        e = e with { Target = hand.Hit! };
        if (!hand.IsDragging && Vector2.Distance(e.Position, hand.Start) > DragAfter)
        {
            hand.IsDragging = true;
            if (hand.Click != hand.Drag) hand.Click = null;                         // a list that is dragged by one of its buttons
            if (hand.Press != hand.Drag)
            {
                Tell<IPress>(hand.Press, static (c, e) => c.OnRelease(e), e);
                hand.Press = null;
            }
            Tell<IDrag>(hand.Drag, static (c, e) => c.OnDragBegin(e), e);
        }
        if (hand.IsDragging && e.Movement != Vector2.Zero) Tell<IDrag>(hand.Drag, static (c, e) => c.OnDrag(e), e);
    }

    static void Release(Hand hand, Node? top, PointerEvent e)
    {
        hand.IsDown = false;
        var (press, click, drag) = (hand.Press, hand.Click, hand.IsDragging ? hand.Drag : null);
        (hand.Press, hand.Click, hand.Drag) = (null, null, null);
        Tell<IPress>(press, static (c, e) => c.OnRelease(e), e);
        if (click != null && click == Above<IClick>(top))
        {
            if (click.Get<Button>() is not { IsReady: false }) (hand.Clicked, hand.ClickedAt) = (click, Time.Real);
            Tell<IClick>(click, static (c, e) => c.OnClick(e), e);
        }
        Tell<IDrag>(drag, static (c, e) => c.OnDragEnd(e), e with { Target = hand.Hit! });
    }

    static void Hover(Hand hand, Node? top, in PointerEvent e)
    {
        var old = hand.Over;
        if (old == top) return;
        hand.Over = top;
        for (var n = old; n != null && (top == null || !top.IsBelow(n)); n = n.Parent) Tell<IHover>(n, static (c, e) => c.OnExit(e), e);
        for (var n = top; n != null && (old == null || !old.IsBelow(n)); n = n.Parent) Tell<IHover>(n, static (c, e) => c.OnEnter(e), e);
    }

    /// <summary>The nearest node, from this one upwards, with a component that listens.</summary>
    static Node? Above<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
            for (int i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is T && node.Components[i].On) return node;
        return null;
    }

    static void Tell<T>(Node? node, Action<T, PointerEvent> call, in PointerEvent e) where T : class
    {
        if (!node.Exists()) return;
        for (int i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is not T listener || !node.Components[i].IsActive) continue;
            try { call(listener, e); }
            catch (Exception fault) { Log.Fault($"{typeof(T).Name} of {node}", fault); }
        }
    }

    internal static void Reset()
    {
        foreach (var hand in hands)
        {
            (hand.Over, hand.Hit, hand.Click, hand.Press, hand.Drag, hand.IsDown) = (null, null, null, null, null, false);
            (hand.Taker, hand.Clicked, hand.CameAt, hand.ClickedAt, hand.Plays) = (null, null, Long, Long, false);
        }
        selected = null;
        met.Clear();
        asked.Clear();
    }
}
