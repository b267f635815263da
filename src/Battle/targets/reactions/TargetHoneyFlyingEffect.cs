using System.Numerics;
using Engine;
using vettle;

/// <summary>
/// A bee hive. When it falls to pieces, its bees look for the friend, chase her, and bring her down after a while. Without a friend
/// they fly off.
/// </summary>
public sealed class TargetHoneyFlyingEffect : ToyTarget
{
    const float Shows = 10;
    const float StingsAfter = 3, StaysAfter = 2;

    public BeeSwarm Bees = null!;

    TargetObject? woman;
    int curRound;

    public override bool IsFragile => true;

    public override float idle()
    {
        woman = null;
        Bees.GoHome(Node);
        return base.idle();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        base.death(sr, data);
        curRound = data?.round ?? 0;
        woman = targetObj?.mTargetMgr.FoundObstacleTarget(curRound).Find(static t =>
            t is { IsDead: false, targetCtrl.TcType: TargetController.ObstacleType.Woman, aniPlayer: TargetExplodEffect });
        if (woman is not { aniPlayer: TargetExplodEffect friend })
        {
            Bees.Leave();
            return Shows;
        }
        friend.IsAttackedByBee = true;
        Bees.Chase(friend.Head, Arrive);
        return Shows;
    }

    void Arrive()
    {
        if (woman is { IsDead: false, aniPlayer: TargetExplodEffect friend })
        {
            friend.BeeAction();
            Bees.Later(StingsAfter, Sting);
        }
        else Bees.Leave();
    }

    /// <summary>Whoever has fallen by then is left alone.</summary>
    void Sting()
    {
        if (woman == null) return;              // the hive is whole again
        if (woman.IsDead)
        {
            Bees.Leave();
            return;
        }
        woman.Life = 1;
        woman.Killed(0, curRound, 1);
        Bees.Later(StaysAfter, Bees.Leave);
    }
}
