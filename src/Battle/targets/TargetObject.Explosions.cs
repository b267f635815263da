using System.Numerics;
using Engine;
using QV.Data;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// What it does to those around it. Every victim gets a hit of its own, which takes all of its life and pays nobody.
public sealed partial class TargetObject
{
    const float Sight = 1000;           // how far an explosion reaches
    const float Throw = 2600, ThrowWidth = 70, ThrowLift = 6;           // what lies loose flies

    /// <summary>Blows up all real targets of a round, and what is ready to fall, but for those behind a wall.</summary>
    public void BoomAllTarget(int targetID, int round)
    {
        var centre = (ModelCenter ?? transCenter).Position;
        int count = 0;
        foreach (var victim in mTargetMgr.GetRoundTargets(round).ToArray())         // more drums may be among them
        {
            bool isNear = victim is { isRealTarget: true, IsDead: false, IsAway: false } || victim.aniPlayer is ExplodSpreadEffect;
            if (!isNear || victim == this || victim.ModelCenter is not { } middle) continue;
            var way = middle.Position - centre;
            if (Physics.Ray(centre, way, way.Length(), out var wall, Layers.Mask("Wall")) && !wall.Collider.Node.IsBelow(victim.m_objShape)) continue;
            if (victim.BlowUp(centre, middle.Position, round, count)) count++;
        }
        Physics.Blast(centre, ThrowWidth, Throw, ThrowLift);
    }

    /// <summary>A hit from an explosion. False when something swallows it on the way into the open.</summary>
    bool BlowUp(Vector3 from, Vector3 middle, int round, int sequence)
    {
        if (!Physics.Ray(from, middle - from, Sight, out var hit)) return false;
        m_life = 1;
        Strike(hit.Collider, Vector3.Normalize(middle - from), hit.Point, 0, round, 0, sequence);
        return true;
    }

    /// <summary>Hits it as a shot would, in its first part.</summary>
    public ShootResult? Killed(int index, int round, int damage)
    {
        if (targetCtrl == null) return null;
        const int Head = 1;                     // powder aims at nobody's head
        var parts = targetCtrl.colliders;
        var part = targetCtrl.TcType == ObstacleType.CSMonster && parts.Find(static p => p.score != Head) is { } body ? body : parts.FirstOrDefault();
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
