using System.Numerics;
using Engine;
using vettle.UI;
using ObstacleType = vettle.TargetController.ObstacleType;

/// <summary>How somebody of the night shift takes his hits. When he falls, he leaves his coins behind.</summary>
public class BeAttackController : ToyTarget
{
    const float displayTime = 2;
    const float Flies = .8f, Rise = 5;          // seconds that a thing needs to its place, and units above the straight way
    const float BlastWidth = 15;
    const int BlastDamage = 250;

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
        if (!End(sr, data)) return displayTime;
        float shows = base.death(sr, data);
        Get<HornetController>()?.InitData(targetObj!);
        Get<N2Controller>()?.InitData(targetObj!);
        if (targetObj!.mMonsterType == Global.MonsterType.Blast) Blast(targetObj);
        return MathF.Max(shows, displayTime);
    }

    /// <summary>What becomes of those whom he has called, and of what he carried, when he falls.</summary>
    public static void LeaveBehind(TargetObject target)
    {
        if (!target.Battle.CurPlayer.way.StrikesBack) return;
        DestroyChildShield(target, target.Battle.CurPlayer.curRound);
        DisplayTarget(target, target.m_targetData.ReID);
    }

    /// <summary>Whoever came for him falls with him, and who hasn't set out yet stays at home.</summary>
    static void DestroyChildShield(TargetObject target, int round)
    {
        int count = 0;
        foreach (var other in target.mTargetMgr.GetRoundTargets(round).ToArray())
        {
            if (other.FatherObj != target || other.IsDead) continue;
            if (other.m_objShape.IsShown) other.Killed(++count, round, other.Life);
            else other.DestroyTarget();
        }
    }

    /// <summary>A thing flies from where he falls to a free place of its own, and stays there.</summary>
    static void DisplayTarget(TargetObject target, int boomID)
    {
        if (boomID <= 0 || target.EnemyCtrl?.hpBarPos is not { Position: var from } || target.CreateDropBoom(boomID, default) is not { m_objShape: var thing } bomb) return;
        var to = bomb.EnemyCtrl?.Place ?? target.getWorldPos();
        bomb.SetPos(from, world: true);
        Tween.Number(0, 1, Flies, k => thing.Position = Vector3.Lerp(from, to, k) + new Vector3(0, Rise * 4 * k * (1 - k), 0), thing);
    }

    /// <summary>Powder takes everybody with it who stands near.</summary>
    static void Blast(TargetObject barrel)
    {
        barrel.KilledWithRadius(barrel.mediator.CurPlayer.curRound, BlastDamage, BlastWidth);
        Physics.Blast(barrel.ModelCenter!.Position, BlastWidth, 2600, 6);
    }

    /// <summary>Ends all that he does. False for who doesn't belong to them.</summary>
    protected bool End(ShootResult? sr, ShootData? data)
    {
        if (targetObj is not { targetCtrl.TcType: ObstacleType.CSMonster } target) return false;
        target.EnemyCtrl?.OnDie();
        target.SkillCtrl?.DestroyAll();
        target.blastTipCtrl?.OnExplode();
        LeaveBehind(target);
        if (gold.Exists()) Play(gold, Node.Position, Quaternion.Identity);
        if (sr != null && data != null && target.Battle.CurPlayer.way.StrikesBack) LifebarManager.CreatFloatText(sr, data, target);
        target.mediator.CurPlayer.kill++;
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
        return true;
    }
}
