using Engine;

/// <summary>The bees of a hive in the night shift: when it bursts, they swarm around whoever is closest to the player, for a while, and hold him up.</summary>
public sealed class HornetController : Component
{
    const int Swarms = 8;                       // seconds; in each of them they sting once

    public Node bees = null!;

    TargetObject? stung;
    bool isThere;

    public void InitData()
    {
        bees.Get<SoundSource>()?.Play();
        bees.PlayEffects();
        AddBuff(Swarms);
    }

    /// <summary>Who is stung stops, and forgets what he was about to do. When he has fallen, it is another one's turn.</summary>
    void AddBuff(int left)
    {
        var swarm = bees.Get<BeeSwarm>()!;
        if (left == 0)
        {
            swarm.Leave();
            return;
        }
        if (stung is not { IsDead: false })
        {
            (stung, isThere) = (Closest(), false);
            if (stung?.m_objShape.FindDeep("head") is { } head) swarm.Chase(head, () => isThere = true);
        }
        else if (isThere) stung.EnemyCtrl?.Stagger("Hit_2");
        Later(1, () => AddBuff(left - 1));
    }

    /// <summary>Somebody in the picture if there is one, so that the player sees it.</summary>
    static TargetObject? Closest() => TargetManager.Instance(null)?.targets.Where(static t => t is { IsDead: false, m_objShape.IsShown: true, EnemyCtrl: { navMeshAgent: not null, animator: not null } })
        .MinBy(static t => Camera.Main!.ToViewport(t.transCenter.Position) is { Z: > 0, X: > .2f and < .8f } seen ? (0, seen.Z) : (1, t.getWorldPos().Length()));
}
