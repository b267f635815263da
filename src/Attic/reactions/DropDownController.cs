/*
 * Falls from the height where idle finds it to the ground that a ray finds at the same time;
 * Update adds speed, then moves, and at the ground kills the target without a shot.
 */
using System.Numerics;
using Engine;

/// <summary>It falls from where it was put, slowly enough to be shot. On the ground it bursts for nobody.</summary>
public sealed class DropDownController : ToyTarget
{
    const float Gravity = 9, Deep = 1000;

    public float displayTime = 2;
    public SoundSource? dropDownSound;

    /// <summary>
    /// With no ground within Deep units, ground is -1000, and the fall ends there.
    /// </summary>
    float speed, ground;

    public override bool IsFragile => true;

    public override float idle()
    {
        float shows = base.idle();
        (speed, ground) = (0, Physics.Ray(Node.Position, -Vector3.UnitY, Deep, out var hit, Layers.Mask("Ground")) ? hit.Point.Y : -Deep);
        return shows;
    }

    protected override void Update()
    {
        if (isStop || targetObj is not { IsDead: false } target) return;
        // From rest, steps of 0.1 s give speeds 0.9 and 1.8, so it sinks 0.09, then 0.18 units.
        speed += Gravity * Time.Delta;
        Node.Position -= Vector3.UnitY * speed * Time.Delta;
        if (Node.Position.Y > ground) return;
        dropDownSound?.Play();
        target.Life = 0;
        target.Die(null, null);
        target.Battle.OnTargetAutoDestory();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        base.death(sr, data);
        return displayTime;
    }
}
