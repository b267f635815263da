using System.Numerics;
using Engine;

/// <summary>
/// Hangs in the air with others. The first one that is hit brings all others down, and each of them pays when it breaks on the ground.
/// </summary>
public sealed class DropDownTarget : ToyTarget, ITouched
{
    const float Longest = 4;                    // seconds that it falls where there is no ground
    const float AsksForEnd = 1;

    public Node? damageTextTrans;               // where its points are shown
    public SoundSource? dropDownSound;
    public float dropForce = 1100;              // throws its pieces when it lands
    public float displayTime = 2;

    bool mIsOnGround;
    float? falls;                               // seconds until it must have landed

    public override bool IsFalling => falls != null && !mIsOnGround;

    public override float idle()
    {
        (mIsOnGround, falls) = (false, null);
        if (Get<Body>() is { } body) body.Kinematic = true;
        return base.idle();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        falls = null;
        if (mIsOnGround && Get<Breakable>() is { } jug) jug.Force = dropForce;
        if (Get<Body>() is { } body) body.Kinematic = true;
        base.death(sr, data);
        if (mIsOnGround) Pay(sr);
        else if (data != null) BringOthersDown(data);
        return displayTime;
    }

    // ---------------------------------------------------------------- the others fall

    void BringOthersDown(ShootData data)
    {
        foreach (var other in targetObj!.mTargetMgr.GetRoundTargets(data.round))
            if (other is { IsDead: false, IsAway: false } && other != targetObj) other.DropDownRigibody();
    }

    public void OpenRigiAndDropDown()
    {
        if (Get<Body>() is not { } body)
        {
            Log.Once("OpenRigiAndDropDown target has no rigibody");
            return;
        }
        if (falls != null) return;
        body.Kinematic = false;
        falls = Longest;
    }

    /// <summary>It falls together with what it hung on.</summary>
    public void LandAfter(float seconds) => falls ??= seconds;

    void ITouched.Touched(Collider own, Collider other)
    {
        if (Layers.Name(other.Node.Layer) == "Ground") Land();
    }

    protected override void Update()
    {
        if (falls != null && (falls -= Time.Delta) <= 0) Land();
    }

    // ---------------------------------------------------------------- and pay

    void Land()
    {
        if (mIsOnGround || falls == null || targetObj is not { IsDead: false } target) return;
        mIsOnGround = true;
        target.Killed(0, target.Battle.CurPlayer.curRound, target.Life);
    }

    void Pay(ShootResult? sr)
    {
        dropDownSound?.Play();
        if (sr == null || targetObj is not { } target) return;
        target.Pay(sr.hitScore, (damageTextTrans ?? Node).Position);
        Later(AsksForEnd, () =>
        {
            if (target.round == target.Battle.CurPlayer.curRound) target.Battle.MatchEndForBottle();        // the next wave goes on
        });
    }
}
