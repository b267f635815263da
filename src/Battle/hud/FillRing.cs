using Engine;
using QV.Util;
using QVCore;

/// <summary>A thin ring around the crosshair closes while the weapon is filled, and bursts when it is ready. It jumps for whoever tries to shoot before that.</summary>
public sealed class FillRing : Component
{
    const float Bursts = .25f, Wide = 1.5f;     // seconds, and how much wider it gets

    public Ring ring = null!;

    /// <summary>How long the next refill takes; most weapons are as quick as each other.</summary>
    public float Seconds { get; set; } = .95f;

    BaseShootView view = null!;
    float since;
    bool isFilling;

    protected override void Created() => view = Node.GetAbove<BaseShootView>()!;

    protected override void Update()
    {
        bool wasFilling = isFilling;
        isFilling = Shooter.Trigger.Has(Hold.Filling);
        if (isFilling && !wasFilling) Begin();
        else if (wasFilling && !isFilling) Burst();
        if (!isFilling) return;
        since += Time.Delta;
        ring.Value = MathF.Min(since / Seconds, 1);
        Node.Position = view.shooter.eyeCamera.ToScreen(view.shooter.m_transScopePos!.Position) with { Z = 0 };
        if (InputHelper.IsPressed || InputHelper.IsUped) ring.Node.Bump();
    }

    void Begin()
    {
        Tween.CancelAll(ring.Node);
        (since, ring.Node.Shown, ring.Node.LocalScale, ring.Get<Group>()!.Alpha) = (0, true, System.Numerics.Vector3.One, 1);
    }

    void Burst()
    {
        Tween.CancelAll(ring.Node);
        ring.Value = 1;
        ring.Node.ScaleTo(Wide, Bursts);
        ring.Get<Group>()!.FadeTo(0, Bursts).Then(() => ring.Node.Shown = false);
    }
}
