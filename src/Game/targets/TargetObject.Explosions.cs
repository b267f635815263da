using System.Numerics;
using Engine;
using QV.Data;
using vettle;

// What it does to those around it. Every victim gets a hit of its own, which takes all of its life and pays nobody.
public sealed partial class TargetObject
{
    const float Sight = 1000;           // how far an explosion reaches
    const float ShieldWidth = 6;        // around the line behind a shield
    const int SpreadScore = 10;
    const float Throw = 2600, ThrowWidth = 70, ThrowLift = 6;           // what lies loose flies

    /// <summary>Blows up all real targets of a round, and what is ready to fall.</summary>
    public void BoomAllTarget(int targetID, int round)
    {
        var centre = (ModelCenter ?? transCenter).Position;
        int count = 0;
        foreach (var victim in mTargetMgr.GetRoundTargets(round).ToArray())         // more drums may be among them
        {
            bool isNear = victim is { isRealTarget: true, IsDead: false } || victim.aniPlayer is ExplodSpreadEffect;
            if (!isNear || victim == this || victim.ModelCenter is not { } middle) continue;
            if (victim.BlowUp(centre, middle.Position, 0, round, count)) count++;
        }
        Physics.Blast(centre, ThrowWidth, Throw, ThrowLift);
    }

    /// <summary>The same, but whoever stands behind a shield is safe.</summary>
    public void CheckSpreadTarget(int targetID, int round)
    {
        var others = mTargetMgr.GetRoundTargets(round).ToList();
        if (others.FindLast(t => t.ID == targetID) is not { } origin) return;
        others.Remove(origin);
        foreach (var shield in others.FindAll(static t => t is { IsBlockExplod: true, IsDead: false }))
        {
            if (TargetAttriExt.check(shield.viewAttribute, (int)TargetAttribs.IsPenetrative)) continue;
            others.Remove(shield);
            foreach (var collider in CheckBlockTarget(origin, shield))
            {
                int safe = others.FindIndex(t => t is { isRealTarget: true, IsDead: false } && t.FindCollider(collider));
                if (safe >= 0) others.RemoveAt(safe);
            }
        }
        int count = 0;
        foreach (var victim in others)
            if (victim is { isRealTarget: true, IsDead: false })
                if (victim.BlowUp(origin.getWorldPos(), victim.getWorldPos(), SpreadScore, round, count)) count++;
    }

    /// <summary>All colliders that a shield keeps from an explosion.</summary>
    public static List<Collider> CheckBlockTarget(TargetObject origin, TargetObject start)
    {
        if (origin.ModelCenter is not { } from || start.ModelCenter is not { } shield) return [];
        var way = shield.Position - from.Position;
        if (!Physics.Ray(shield.Position, way, Sight, out var end)) return [];
        var hits = new Hit[64];
        int count = Physics.Sweep(shield.Position, end.Point, ShieldWidth, way, Sight, hits);
        return [.. hits.Take(count).Select(static h => h.Collider)];
    }

    /// <summary>A hit from an explosion. False when something swallows it on the way into the open.</summary>
    bool BlowUp(Vector3 from, Vector3 middle, int score, int round, int sequence)
    {
        if (!Physics.Ray(from, middle - from, Sight, out var hit)) return false;
        m_life = 1;
        Strike(hit.Collider, Vector3.Normalize(middle - from), hit.Point, score, round, 0, sequence);
        return true;
    }

    // ---------------------------------------------------------------- kills over an area

    /// <summary>Kills all others of a round that are nearer than a radius; with 0 all of them.</summary>
    public void KilledWithRadius(int round, int damage, float killRadius) =>
        KillOthers(round, damage, t => killRadius <= 0 || Vector3.Distance(t.getWorldPos(), getWorldPos()) < killRadius);

    /// <summary>Kills all others of a round that stand within an outline on the ground.</summary>
    public void KilledWithRectangle(int round, int damage, List<Vector3> rectangleList) =>
        KillOthers(round, damage, t => brosk.Utils.IsPointInPolygon(t.getWorldPos(), rectangleList));

    void KillOthers(int round, int damage, Predicate<TargetObject> isNear)
    {
        int count = 0;
        foreach (var target in mTargetMgr.GetRoundTargets(round).ToArray())
            if (target != this && !target.IsDead && target.m_objShape.Exists() && isNear(target)) target.Killed(count++, round, damage);
    }

    /// <summary>Hits it as a shot would, in its first part.</summary>
    public ShootResult? Killed(int index, int round, int damage)
    {
        if (targetCtrl == null) return null;
        var part = targetCtrl.colliders.FirstOrDefault();
        var at = part?.collider.Node.Position ?? default;
        return Strike(part?.collider, default, at, part?.score ?? 0, round, Math.Max(damage, 1), index);
    }

    /// <summary>A hit that no weapon has made.</summary>
    ShootResult Strike(Collider? part, Vector3 way, Vector3 at, int score, int round, int damage, int sequence)
    {
        var material = CommonDefines.getMaterial(part?.Node.Tag ?? "");
        var type = CommonDefines.getHitType(Layers.Name(part?.Node.Layer ?? 0));
        var shot = ShootData.GetData(material, type, round, default, default, default, default, 0);
        shot.hitDamage = shot.baseDamage = damage;
        shot.hitAccuracy = damage > 0 ? 100 : 0;
        var hit = ShootResult.GetData(ID, way, at, 0, -1, score, part);
        shot.listResults.Add(hit);
        MultiOnCollider(shot, hit, sequence);
        return hit;
    }
}
