using System.Numerics;
using Engine;

namespace brosk;

/// <summary>Leads its node from one state to another, also while the game stands still. A layout says how; only the first run waits.</summary>
public abstract class UITween : Component
{
    public float during, delay;                 // seconds
    public bool playOnAwake, forever;           // there and back without end
    public Easing animationCurve;

    Tween? run;

    protected override void Created()
    {
        Set(0);
        if (playOnAwake) Play();
    }

    public void Play() => Run(0, 1);
    public void PlayReverse() => Run(1, 0);

    /// <summary>Leaves it where it is.</summary>
    public void Stop() => run?.Cancel();

    void Run(float from, float to)
    {
        Stop();
        if (during <= 0) return;
        float rest = delay;
        delay = 0;
        if (rest > 0) run = Tween.After(rest, Begin, Node).InRealTime();
        else Begin();

        void Begin()
        {
            run = Tween.Number(from, to, during, share => Set(animationCurve.At(share)), Node).InRealTime().Then(Arrived);
            if (forever) run.PingPong();
        }
    }

    /// <summary>Shows it at a share of its way.</summary>
    protected abstract void Set(float share);
    protected virtual void Arrived() { }
}

/// <summary>Fades a group. Only when that is over, it takes touches, or none if it has gone.</summary>
public sealed class TweenCanvasAlpha : UITween
{
    public float from = 1, to = 1;

    Group Group => Node.GetOrAdd<Group>();

    protected override void Created()
    {
        base.Created();
        Arrived();
    }

    protected override void Set(float share) => Group.Alpha = float.Lerp(from, to, share);
    protected override void Arrived() => Group.Touch = Group.Alpha != 0;
}

/// <summary>Lifts a rectangle from where it lies.</summary>
public sealed class TweenMoveRectTransformOffset : UITween
{
    public Vector2 offset;

    float? from;

    protected override void Set(float share) => Node.Rect!.At = Node.Rect.At with { Y = (from ??= Node.Rect.At.Y) + offset.Y * share };
}

/// <summary>Moves a rectangle up or down between two places.</summary>
public sealed class TweenMoveRectTransformY : UITween
{
    public Vector2 from = Vector2.One, to = Vector2.One;

    protected override void Set(float share) => Node.Rect!.At = new(from.X, float.Lerp(from.Y, to.Y, share));
}

public sealed class TweenScale : UITween
{
    public Vector3 from = Vector3.One, to = Vector3.One;

    protected override void Set(float share) => Node.LocalScale = Vector3.Lerp(from, to, share);
}
