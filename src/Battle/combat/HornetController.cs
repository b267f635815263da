using Engine;

/// <summary>The bees of a hive in the night shift: when it bursts, they swarm around whoever is closest to the player, for a while, and hold him up.</summary>
public sealed class HornetController : Component
{
    const int Swarms = 8;                       // seconds; in each of them they sting once

    public Node bees = null!;

    TargetObject? stung;
    bool isThere;

    public void InitData(TargetObject emitter)
    {
        bees.Get<SoundSource>()?.Play();
        bees.PlayEffects();
        AddBuff(emitter, Swarms);
    }

    /// <summary>When the one who is stung has fallen, it is another one's turn.</summary>
    void AddBuff(TargetObject emitter, int left)
    {
        var swarm = bees.Get<BeeSwarm>()!;
        if (left == 0)
        {
            swarm.Leave();
            return;
        }
        if (stung is not { IsDead: false })
        {
            (stung, isThere) = (BuffAttachManager.FindMonster(Buff.Stung, emitter.mTargetMgr.targets, emitter).FirstOrDefault(), false);
            if (stung?.m_objShape.FindDeep("head") is { } head) swarm.Chase(head, () => isThere = true);
        }
        else if (isThere) stung.AddBuff(Buff.Stung);
        Later(1, () => AddBuff(emitter, left - 1));
    }
}
