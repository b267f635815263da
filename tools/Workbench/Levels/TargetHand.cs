using System.Numerics;
using Engine;

namespace Workbench;

/// <summary>
/// The mouse in the field: a click chooses a target, a drag moves it across the view, and the wheel brings it nearer or farther on its
/// ground. What stands on it comes along.
/// </summary>
sealed class TargetHand : Component
{
    const float Reach = 300, Notch = 1;         // units; one notch of the wheel
    const float Free = 40;                      // where a click meets nothing

    TargetManager? targets;
    int wave;
    Vector3 grip;                               // from where the pointer meets the target's plane to the target
    Vector3 moved;
    bool isHeld;

    /// <summary>Tells whether a target has a place of its own. One without is moved by its carrier.</summary>
    public required Func<TargetObject, bool> HasPlace { get; init; }

    /// <summary>Hears that a click has chosen another target, or none.</summary>
    public required Action Chose { get; init; }

    /// <summary>Hears how far a target was moved, as its carrier counts it. Some walk on meanwhile.</summary>
    public required Action<TargetObject, Vector3> Placed { get; init; }

    public TargetObject? Chosen { get; private set; }

    /// <summary>The furniture in the hand, or what carries the target there: a new target stands on it, too.</summary>
    public TargetObject? Carrier => Chosen is { FatherObj: null, isRealTarget: false, targetCtrl: null } ? Chosen : Chosen?.FatherObj;

    /// <summary>Where the last click went, and what it met has been moved since: a new target comes there.</summary>
    public Vector3 Spot { get; private set; }

    /// <summary>Works on another stage, and has one of its targets in the hand.</summary>
    public void Take(TargetManager fresh, int wave, TargetObject? chosen)
    {
        (targets, this.wave, isHeld, moved, Chosen) = (fresh, wave, false, default, chosen);
        if (Spot == default) Spot = Camera.Main!.FromScreen(new(Camera.ScreenWidth / 2, Camera.ScreenHeight * .7f, Free));
    }

    protected override void Update()
    {
        if (targets == null || Camera.Main is not { } eye) return;
        if (Input.Touches is [var touch, ..])
        {
            if (touch.Phase == TouchPhase.Began && Pointer.Under(touch.Position).Count == 0) Choose(eye, touch.Position);
            else if (isHeld && touch.Phase == TouchPhase.Moved) Drag(eye, touch.Position);
            if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled) Release();
        }
        if (Chosen != null && Input.Wheel != 0 && Pointer.Under(Input.Pointer).Count == 0) Push(eye, Input.Wheel * Notch);
    }

    void Choose(Camera eye, Vector2 at)
    {
        var (from, way) = eye.Ray(at);
        bool isHit = Physics.Ray(from, way, Reach, out var hit);
        Chosen = isHit ? targets!.GetRoundTargets(wave).FindLast(t => hit.Collider.Node.IsBelow(t.m_objShape) && HasPlace(t)) : null;
        Spot = isHit ? hit.Point : eye.FromScreen(new(at, Free));
        Chose();
        if (Chosen == null || Cross(eye, at) is not { } met) return;
        (isHeld, grip) = (true, Chosen.m_objShape.Position - met);
    }

    void Drag(Camera eye, Vector2 at)
    {
        if (Cross(eye, at) is not { } met) return;
        Put(met + grip);
    }

    /// <summary>Keeps its height and its side: it slides on what it stands on.</summary>
    void Push(Camera eye, float farther)
    {
        var from = eye.Node.Position;
        var way = (Chosen!.m_objShape.Position - from) with { Y = 0 };
        Put(Chosen.m_objShape.Position + way / way.Length() * farther);
        if (isHeld && Cross(eye, Input.Pointer) is { } met) grip = Chosen.m_objShape.Position - met;
        if (!isHeld) Release();
    }

    void Put(Vector3 at)
    {
        var shape = Chosen!.m_objShape;
        var before = shape.LocalPosition;
        Spot += at - shape.Position;
        shape.Position = at;
        moved += shape.LocalPosition - before;
    }

    void Release()
    {
        isHeld = false;
        if (moved != default && Chosen != null) Placed(Chosen, moved);
        moved = default;
    }

    /// <summary>Where the pointer meets the upright plane through the target that faces the player, or his side.</summary>
    Vector3? Cross(Camera eye, Vector2 at)
    {
        var (from, way) = eye.Ray(at);
        var (origin, forward) = (Chosen!.m_objShape.Position, eye.Node.Forward);
        var across = MathF.Abs(forward.Z) >= MathF.Abs(forward.X) ? Vector3.UnitZ : Vector3.UnitX;
        float k = Vector3.Dot(origin - from, across) / Vector3.Dot(way, across);
        return k is > 0 and < Reach ? from + way * k : null;
    }
}
