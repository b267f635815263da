using System.Numerics;
using Engine;
using QVCore;

/// <summary>The bees of a hive in the night shift: when it bursts, they swarm around whoever is nearest, for a while.</summary>
public sealed class HornetController : Component
{
    const float Swarms = 8;

    public Node bees = null!;

    public void InitData()
    {
        var swarm = bees.Get<BeeSwarm>()!;
        if (Nearest() is { } head) swarm.Chase(head, static () => { });
        Core.Sound.Play("bees_loop");
        Later(Swarms, swarm.Leave);
    }

    Node? Nearest()
    {
        var hive = Node.GetAbove<TargetData>()!.Node;
        return TargetManager.Instance(null)?.targets.Where(t => t is { IsDead: false, m_objShape.IsShown: true, EnemyCtrl.navMeshAgent: not null })
            .MinBy(t => Vector3.Distance(t.getWorldPos(), hive.Position))?.m_objShape.FindDeep("head");
    }
}
