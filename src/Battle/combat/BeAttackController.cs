using System.Numerics;
using Engine;
using vettle.UI;
using ObstacleType = vettle.TargetController.ObstacleType;

/// <summary>How somebody of the night shift takes his hits. When he falls, he leaves his coins behind.</summary>
public class BeAttackController : ToyTarget
{
    const float displayTime = 2;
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
        if (Get<LooseParts>() is { } parts) foreach (string name in parts.All) TakeAway(parts, parts[name]);
        Get<HornetController>()?.InitData();
        if (targetObj!.mMonsterType == Global.MonsterType.Blast) Blast(targetObj);
        return MathF.Max(shows, displayTime);
    }

    /// <summary>A piece that is off goes in time, even when he himself was gone before it, with his room or because he fell quickly.</summary>
    public static void TakeAway(LooseParts parts, Node? piece)
    {
        if (piece != null) Tween.After(parts.Seconds, () => piece.Shown = false, piece);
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
        if (gold.Exists()) Play(gold, Node.Position, Quaternion.Identity);
        if (sr != null && data != null && target.Battle.CurPlayer.way.StrikesBack) LifebarManager.CreatFloatText(sr, data, target);
        target.mediator.CurPlayer.kill++;
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
        return true;
    }
}
