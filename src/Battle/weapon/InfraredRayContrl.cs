using System.Numerics;
using Engine;

/// <summary>A lamp on a gun. Its dot lies on whatever the next shot would meet, for as long as the gun is up.</summary>
public sealed class InfraredRayContrl : Component
{
    const float Before = .3f;           // units that the dot floats before what it lies on

    public Node launchingPoint = null!;         // carries the dot

    ArmController? gun;

    protected override void Created() => launchingPoint.Shown = false;

    // The aim turns in the same call, and before this one.
    protected override void LateUpdate()
    {
        gun ??= Node.GetAbove<ArmController>();
        bool isOn = gun is { isAiming: true, mShooter: not null };
        launchingPoint.Shown = isOn;
        if (!isOn) return;
        var end = gun!.mShooter!.EndOfSight();
        launchingPoint.Position = end + Vector3.Normalize(Node.Position - end) * Before;
    }
}
