using Engine;

/// <summary>Something brittle: the first hit breaks it, and so does time, which pays nobody.</summary>
public sealed class @destruction : ToyTarget
{
    public bool AutoDestroy = true;             // time breaks it, too
    public float AutoDestTime = 2;              // after so many seconds
    public float time = 15;                     // until nothing of it is left

    float left;

    public override bool IsFragile => true;

    public override float idle()
    {
        left = AutoDestTime;
        return base.idle();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        base.death(sr, data);
        return time;
    }

    protected override void Update()
    {
        if (!AutoDestroy || isStop || targetObj is not { IsDead: false } target || (left -= Time.Delta) > 0) return;
        target.Life = 0;
        target.Die(null, null);
        target.Battle.OnTargetAutoDestory();
    }
}
