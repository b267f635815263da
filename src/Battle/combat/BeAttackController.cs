using System.Numerics;
using Engine;
using ObstacleType = vettle.TargetController.ObstacleType;

/// <summary>How somebody of the night shift takes his hits. When he falls, he leaves his coins behind.</summary>
public class BeAttackController : ToyTarget
{
    const float displayTime = 2;

    Node? gold;

    protected override void Created()
    {
        base.Created();
        gold = Hidden(Resources.Load<Node>("Prefabs/Effect/GoldExplodEffect"));
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        gold?.Destroy();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        if (End(sr, data)) base.death(sr, data);
        return displayTime;
    }

    /// <summary>Ends all that he does. False for who doesn't belong to them.</summary>
    protected bool End(ShootResult? sr, ShootData? data)
    {
        if (targetObj is not { targetCtrl.TcType: ObstacleType.CSMonster } target) return false;
        target.EnemyCtrl?.OnDie();
        target.SkillCtrl?.DestroyAll();
        target.blastTipCtrl?.OnExplode();
        if (gold.Exists()) Play(gold, Node.Position, Quaternion.Identity);
        target.mediator.CurPlayer.kill++;
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
        return true;
    }
}
