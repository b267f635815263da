using System.Numerics;
using Engine;

public enum CoverCrosshair { FullyCover, PartlyCover, Near, Far }

/// <summary>How much of a crosshair a finger covers, how far away it is, and the degrees by which a weapon would turn up to be seen again.</summary>
public readonly record struct FingerCover(CoverCrosshair cover, float distance, Vector2 expect_rotate);

/// <summary>The older way to tell whether a finger is in the way: plain rings around the crosshair, wider ones while the weapon comes up.</summary>
public static class AimRings
{
    const float DrawFactor = 1.5f, AimFactor = 1, PartlyConverFactor = 2, NearFactor = 3.5f;
    const float Rotate = 6;

    /// <summary>Takes the places of finger and crosshair in the world.</summary>
    public static FingerCover detect(Vector3 finger, Vector3 crosshair, Shooter.Shoot_Status phase)
    {
        float ring = (phase == Shooter.Shoot_Status.Drawing ? DrawFactor : AimFactor) * MagicNum.CrossHair_Radius;
        float distance = Vector3.Distance(finger, crosshair);
        var cover = distance < ring ? CoverCrosshair.FullyCover
            : distance < ring * PartlyConverFactor ? CoverCrosshair.PartlyCover
            : distance < ring * NearFactor ? CoverCrosshair.Near : CoverCrosshair.Far;
        return new(cover, distance, cover <= CoverCrosshair.PartlyCover ? expectAngle(finger, crosshair, ring) : default);
    }

    /// <summary>How much a second look at what a finger hides is wanted: from .5 to 1, and -1 where it hides nothing.</summary>
    public static float OnAiming(FingerCover finger) =>
        finger.cover != CoverCrosshair.FullyCover ? -1 : Math.Clamp(1.5f - finger.distance / (MagicNum.Finger_AimCenter_Distance * MagicNum.CrossHair_Radius), .5f, 1);

    /// <summary>The degrees that bring a crosshair out from below a finger.</summary>
    public static Vector2 expectAngle(Vector3 worldTouPos, Vector3 centerPos, float ring) =>
        new(-Rotate * (worldTouPos.Y - centerPos.Y) / (PartlyConverFactor * ring) - Rotate, 0);
}
