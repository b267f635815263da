using System.Numerics;
using Engine;

namespace QV.Util;

/// <summary>What became of a drag.</summary>
public enum MoveEndStatus { None, Loosing, Canceling }

/// <summary>What the finger does, in the pixels of the screen.</summary>
public static class InputHelper
{
    public static int touchCount => Input.Touches.Count;
    public static bool IsPress => Input.Touches.Count > 0;
    public static bool IsPressed => Has(TouchPhase.Began);
    public static bool IsUped => Has(TouchPhase.Ended);
    public static bool IsCancelled => Has(TouchPhase.Cancelled);
    public static Vector3 TouchPos => Input.Touches.Count > 0 ? new(Input.Touches[0].Position, 0) : Vector3.Zero;

    /// <summary>The pointer in shares of the screen.</summary>
    public static Vector3 MousePos01 => new(Input.Pointer / new Vector2(Camera.ScreenWidth, Camera.ScreenHeight), 0);

    /// <summary>1 in a game of even steps; how much longer the step is than the time since the finger was asked.</summary>
    public static float TouchDeltaRev => 1;

    static bool Has(TouchPhase phase)
    {
        for (int i = 0; i < Input.Touches.Count; i++) if (Input.Touches[i].Phase == phase) return true;     // each step asks: no enumerator
        return false;
    }
}

/// <summary>
/// Reads the finger as one drag at a time, for as long as nobody holds the trigger.
/// </summary>
public class DragProcessor : Component
{
    static bool is_dragging;

    /// <summary>Where the finger came down, whether it was read then or had to wait.</summary>
    public static Vector3 DragStartPos { get; private set; }

    public static Trigger Trigger { get; } = new();

    /// <summary>The finger is read.</summary>
    public static bool IsActivated => (Trigger.Held & ~(allowMoveInShoot ? Hold.Filling | Hold.Wave : Hold.None)) == Hold.None;

    /// <summary>The player may look around while his weapon is filled, and until the next wave is there.</summary>
    public static bool allowMoveInShoot { get; set; }

    public static event Action<Vector3>? OnDragStart, OnDragging;
    public static event Func<Vector3, MoveEndStatus>? OnDragEnd;

    Vector3 last_pos;

    protected override void Created() => DragStartPos = default;

    protected override void Update()
    {
        if (InputHelper.IsPressed) DragStartPos = InputHelper.TouchPos;
        if (!IsActivated) return;
        if (!is_dragging)
        {
            if (InputHelper.IsPressed) StartDragging();
        }
        else if (InputHelper.IsPress)
        {
            last_pos = InputHelper.TouchPos;
            OnDragging?.Invoke(last_pos);
        }
        else
        {
            is_dragging = false;
            OnDragEnd?.Invoke(last_pos);
        }
    }

    protected void StartDragging()
    {
        is_dragging = true;
        last_pos = InputHelper.TouchPos;
        OnDragStart?.Invoke(last_pos);
    }

    /// <summary>Forgets the drag; nobody hears of its end.</summary>
    public static void UndoTouch() => is_dragging = false;

    public static void ClearAll()
    {
        (OnDragStart, OnDragging, OnDragEnd) = (null, null, null);
        (allowMoveInShoot, DragStartPos) = (false, Vector3.Zero);
        Trigger.Reset();
    }
}

/// <summary>Brings the drags of a battle to whoever aims in it.</summary>
public sealed class InputManager : DragProcessor
{
    Action<Vector3>? start, drag;
    Func<Vector3, MoveEndStatus>? end;

    /// <summary>Takes the place of the handlers before.</summary>
    public void SetEvent(Action<Vector3>? inputStart, Action<Vector3>? inputIng, Func<Vector3, MoveEndStatus>? inputEnd)
    {
        Clear();
        (start, drag, end) = (inputStart, inputIng, inputEnd);
        OnDragStart += start;
        OnDragging += drag;
        OnDragEnd += end;
    }

    public void Clear()
    {
        OnDragStart -= start;
        OnDragging -= drag;
        OnDragEnd -= end;
        (start, drag, end) = (null, null, null);
    }

    /// <summary>Begins a drag from a finger that is down already; one that has gone meanwhile is forgotten.</summary>
    public void ForceDragging()
    {
        UndoTouch();
        if (InputHelper.IsPress) StartDragging();
    }
}
