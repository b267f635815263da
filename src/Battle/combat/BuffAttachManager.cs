using System.Numerics;
using Engine;

public enum Buff { Stung, Coughs }

/// <summary>What holds up those who come: it finds whom it reaches, and stops them for a moment.</summary>
public static class BuffAttachManager
{
    const float mAttackRadius = 10;             // of a cloud

    /// <summary>Bees choose whoever is closest, in the picture if there is one, so that the player sees it. A cloud reaches all who stand in it.</summary>
    public static IEnumerable<TargetObject> FindMonster(Buff buff, IEnumerable<TargetObject> monsterList, TargetObject emitterMonster)
    {
        var there = monsterList.Where(static t => t is { IsDead: false, m_objShape.IsShown: true, EnemyCtrl: { navMeshAgent: not null, animator: not null } });
        return buff == Buff.Coughs ? there.Where(t => Vector3.Distance(t.getWorldPos(), emitterMonster.getWorldPos()) < mAttackRadius)
            : there.OrderBy(static t => Camera.Main!.ToViewport(t.transCenter.Position) is { Z: > 0, X: > .2f and < .8f } seen ? (0, seen.Z) : (1, t.getWorldPos().Length())).Take(1);
    }

    /// <summary>Stops all whom it reaches, and tells whether there were any.</summary>
    public static bool AttachBuff(Buff buff, IEnumerable<TargetObject> monsterList, TargetObject emitterMonster)
    {
        var reached = FindMonster(buff, monsterList, emitterMonster).ToList();
        foreach (var monster in reached) monster.AddBuff(buff);
        return reached.Count > 0;
    }

    /// <summary>He stops, and forgets what he was about to do.</summary>
    public static void AddBuff(this TargetObject monster, Buff buff) => monster.EnemyCtrl?.Stagger(buff == Buff.Stung ? "Hit_2" : "Hit_1");
}
