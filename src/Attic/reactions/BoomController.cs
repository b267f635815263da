using Engine;

/// <summary>A load of powder. Hits only ring on it; its end throws its pieces about, and takes the sign along that warned of it.</summary>
public sealed class BoomController : ToyTarget
{
    const float Shows = 2;

    public override bool IsFragile => false;

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Answer(sr);
        return 0;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        base.death(sr, data);
        targetObj?.blastTipCtrl?.OnExplode();
        return Shows;
    }
}
