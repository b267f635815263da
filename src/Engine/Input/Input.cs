using System.Numerics;

namespace Engine;

/// <summary>Cancelled: it has ended, but the player didn't mean to let go.</summary>
public enum TouchPhase { Began, Moved, Resting, Ended, Cancelled }

/// <summary>A finger on the screen, or the mouse with its button held, as this step finds it. The movement is that of one step.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Movement);

/// <summary>
/// What the player's hand does, in pixels of the game's screen from the lower left. The window or a script feeds it with
/// events, and every step takes what fits into it: a press and its release never fall into one step, two touches of one
/// finger have a step without it between them, and nothing is lost.
/// </summary>
public static class Input
{
    enum Kind : byte { Press, Move, Release, Cancel, KeyPress, KeyRelease, Type, Roll }

    readonly record struct Event(Kind Kind, int Code, Vector2 At = default);

    sealed class Finger(int number)
    {
        public readonly int Number = number;
        public Vector2 At, Goal;        // the goal is where the hand is; the steps of one picture share the way there
        public Vector2 Movement;
        public TouchPhase? Phase;       // none while it is up
        public bool HasJustLeft;
        public Node? Cover;             // the touch belongs to the cover that it began on, and to nobody else
    }

    static readonly Finger[] fingers = [.. Enumerable.Range(0, 10).Select(n => new Finger(n))];
    static readonly List<Finger> down = [];
    static readonly List<Touch> touches = [];
    static readonly HashSet<Key> held = [], pressed = [], released = [];
    static readonly Queue<Event> coming = [];
    static int stepsAhead;

    /// <summary>The touches in the order in which they began. One that has ended is here for that step only.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse is, with or without its button held.</summary>
    public static Vector2 Pointer => fingers[0].At;

    public static bool IsHeld(Key key) => held.Contains(key);
    public static bool WasPressed(Key key) => pressed.Contains(key);

    /// <summary>Notches that the mouse's wheel was turned in this step, away from the player.</summary>
    public static float Wheel { get; private set; }

    /// <summary>What was written in this step, as the player's keyboard means it.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>A desk doesn't tilt.</summary>
    public static Vector3 Acceleration => Vector3.Zero;

    // ---------------------------------------------------------------- feeding

    public static void Press(Vector2 at, int finger = 0) => coming.Enqueue(new(Kind.Press, finger, at));
    public static void Move(Vector2 at, int finger = 0) => coming.Enqueue(new(Kind.Move, finger, at));
    public static void Release(int finger = 0) => coming.Enqueue(new(Kind.Release, finger));

    /// <summary>Ends a touch that the player didn't end, as when another window came before the game's.</summary>
    public static void Cancel(int finger = 0) => coming.Enqueue(new(Kind.Cancel, finger));

    public static void Press(Key key) => coming.Enqueue(new(Kind.KeyPress, (int)key));
    public static void Release(Key key) => coming.Enqueue(new(Kind.KeyRelease, (int)key));

    /// <summary>A character as the keyboard's language has it.</summary>
    public static void Type(int character) => coming.Enqueue(new(Kind.Type, character));

    /// <summary>Turns the mouse's wheel by some notches.</summary>
    public static void Roll(float notches) => coming.Enqueue(new(Kind.Roll, 0, new(0, notches)));

    /// <summary>Says how many steps come before the next picture, so that they share the movement evenly.</summary>
    public static void ShareOver(int steps) => stepsAhead = steps;

    // ---------------------------------------------------------------- the step

    internal static void Step()
    {
        pressed.Clear();
        released.Clear();
        (Typed, Wheel) = ("", 0);
        foreach (var f in fingers)
        {
            f.HasJustLeft = IsOver(f);
            if (f.HasJustLeft) Lift(f);
            else if (f.Phase != null) f.Phase = TouchPhase.Resting;
        }
        while (coming.TryPeek(out var next) && Take(next)) coming.Dequeue();
        foreach (var f in fingers)
        {
            var next = stepsAhead <= 1 || IsOver(f) ? f.Goal : Vector2.Lerp(f.At, f.Goal, 1f / stepsAhead);
            (f.Movement, f.At) = (next - f.At, next);
            if (f.Phase == TouchPhase.Resting && f.Movement != Vector2.Zero) f.Phase = TouchPhase.Moved;
        }
        stepsAhead--;
        touches.Clear();
        foreach (var f in down) if (f.Cover == World.Cover) touches.Add(new(f.Number, f.Phase!.Value, f.At, f.Movement));
    }

    /// <summary>False when the event must wait for the next step, and with it all that came later.</summary>
    static bool Take(Event e)
    {
        switch (e.Kind)
        {
            case Kind.KeyPress or Kind.KeyRelease: return TakeKey((Key)e.Code, e.Kind == Kind.KeyPress);
            case Kind.Type:
                Typed += char.ConvertFromUtf32(e.Code);
                return true;
            case Kind.Roll:
                Wheel += e.At.Y;
                return true;
        }
        var f = fingers[e.Code];
        if (f.Phase == TouchPhase.Began || IsOver(f) || f.HasJustLeft && e.Kind == Kind.Press) return false;
        if (e.Kind == Kind.Move) f.Goal = e.At;
        else if (e.Kind is Kind.Release or Kind.Cancel && f.Phase != null) f.Phase = e.Kind == Kind.Release ? TouchPhase.Ended : TouchPhase.Cancelled;
        else if (e.Kind == Kind.Press && f.Phase == null)
        {
            (f.At, f.Goal, f.Phase, f.Cover) = (e.At, e.At, TouchPhase.Began, World.Cover);
            down.Add(f);
        }
        return true;
    }

    static bool TakeKey(Key key, bool press)
    {
        if ((press ? released : pressed).Contains(key)) return false;
        if (press ? held.Add(key) : held.Remove(key)) (press ? pressed : released).Add(key);
        return true;
    }

    static bool IsOver(Finger f) => f.Phase is TouchPhase.Ended or TouchPhase.Cancelled;

    static void Lift(Finger f)
    {
        f.Phase = null;
        down.Remove(f);
    }

    internal static void Reset()
    {
        foreach (var f in fingers)
        {
            Lift(f);
            (f.At, f.Goal, f.HasJustLeft) = (default, default, false);
        }
        coming.Clear();
        held.Clear();
        touches.Clear();
        stepsAhead = 0;
    }
}
