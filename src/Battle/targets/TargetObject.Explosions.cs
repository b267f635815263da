using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// What it does to those around it. Every victim gets a hit of its own, which takes all of its life. A drum pays nobody for that, a bomb does.
public sealed partial class TargetObject
{
    const float Sight = 1000;           // how far an explosion reaches
    const float Throw = 2600, ThrowWidth = 70, ThrowLift = 6;           // what lies loose flies
    const float Shelter = 6;            // so far beside the middle of a shield one is safe behind it
    const int MostSheltered = 64;       // parts of targets
    const int Bonus = 10;               // points for each target that a bomb takes along

    /// <summary>It swallows the blast of a bomb.</summary>
    public bool IsBlockExplod => m_objShape.FindDeep("blockExplod") != null;

    /// <summary>Blows up all real targets of a round, and what is ready to fall, but for those behind a wall.</summary>
    public void BoomAllTarget(int targetID, int round)
    {
        var centre = (ModelCenter ?? transCenter).Position;
        int count = 0;
        foreach (var victim in mTargetMgr.GetRoundTargets(round).ToArray())         // more drums may be among them
        {
            bool isNear = victim is { isRealTarget: true, IsDead: false, IsAway: false } || victim.aniPlayer is ExplodSpreadEffect;
            if (!isNear || victim == this || victim.ModelCenter is not { } middle || victim.IsWalledOff(centre, middle.Position)) continue;
            if (victim.BlowUp(centre, middle.Position, round, count) != null) count++;
        }
        Physics.Blast(centre, ThrowWidth, Throw, ThrowLift);
    }

    /// <summary>
    /// Blows up the other targets of a round, or only those that are near enough, and tells what that was. Walls stop it, and so does a
    /// shield for all that stands close behind it.
    /// </summary>
    public List<ShootResult> CheckSpreadTarget(int targetID, int round, float reach = 0)
    {
        List<ShootResult> hits = [];
        var all = mTargetMgr.GetRoundTargets(round).ToArray();
        if (Array.FindLast(all, t => t.ID == targetID) is not { ModelCenter.Position: var centre } origin) return hits;
        List<Collider> safe = [];
        foreach (var shield in all)
            if (shield is { IsDead: false, IsBlockExplod: true } && !TargetAttriExt.check(shield.viewAttribute, (int)TargetAttribs.IsPenetrative))
                safe.AddRange(CheckBlockTarget(origin, shield));
        foreach (var victim in all)
        {
            if (!victim.isRealTarget || !origin.MayTakeAlong(victim) || safe.Exists(victim.FindCollider)) continue;
            if (victim.ModelCenter is not { Position: var middle } || reach > 0 && Vector3.Distance(middle, centre) >= reach || victim.IsWalledOff(centre, middle)) continue;
            if (victim.BlowUp(centre, middle, round, hits.Count, Bonus) is { } hit) hits.Add(hit);
        }
        return hits;
    }

    /// <summary>The parts of targets that a shield keeps from an explosion.</summary>
    public static List<Collider> CheckBlockTarget(TargetObject origin, TargetObject start)
    {
        List<Collider> safe = [];
        if (origin.ModelCenter is not { } from || start.ModelCenter is not { Position: var shield }) return safe;
        var (way, layers) = (shield - from.Position, Layers.Mask("Target"));
        var hits = new Hit[MostSheltered];
        int count = Physics.Sweep(shield, shield, Shelter, way, Sight, hits, layers);
        foreach (var hit in hits.AsSpan(0, count)) if (Vector3.Dot(hit.Collider.Bounds.Centre - shield, way) > 0) safe.Add(hit.Collider);
        return safe;
    }

    /// <summary>Hits whatever is near enough, or all of its round with a radius of 0, and tells what that was.</summary>
    public List<ShootResult> KilledWithRadius(int round, int damage, float killRadius)
    {
        var centre = getWorldPos();
        return KilledWhere(round, damage, at => killRadius <= 0 || Vector3.Distance(at, centre) < killRadius);
    }

    /// <summary>The same with whatever stands between these corners, seen from above.</summary>
    public List<ShootResult> KilledWithRectangle(int round, int damage, IReadOnlyList<Vector3> rectangleList)
    {
        var ground = new Polygon2D([.. rectangleList.Select(static corner => new Vector2(corner.X, corner.Z))]);
        return KilledWhere(round, damage, at => ground.PointInPolygon(new(at.X, at.Z)));
    }

    List<ShootResult> KilledWhere(int round, int damage, Predicate<Vector3> isThere)
    {
        List<ShootResult> hits = [];
        foreach (var victim in mTargetMgr.GetRoundTargets(round).ToArray())
            if (MayTakeAlong(victim) && isThere(victim.getWorldPos()) && victim.Killed(hits.Count, round, damage) is { } hit) hits.Add(hit);
        return hits;
    }

    /// <summary>Friends read the clock of a bomb, and duck in time.</summary>
    bool MayTakeAlong(TargetObject victim) => victim != this && victim is { IsFriend: false, IsDead: false, IsAway: false, m_objShape.IsShown: true };

    bool IsWalledOff(Vector3 from, Vector3 middle) =>
        Physics.Ray(from, middle - from, Vector3.Distance(from, middle), out var wall, Layers.Mask("Wall")) && !wall.Collider.Node.IsBelow(m_objShape);

    /// <summary>A hit from an explosion; none when something swallows it on the way into the open.</summary>
    ShootResult? BlowUp(Vector3 from, Vector3 middle, int round, int sequence, int score = 0)
    {
        if (!Physics.Ray(from, middle - from, Sight, out var hit)) return null;
        m_life = 1;
        return Strike(hit.Collider, Vector3.Normalize(middle - from), hit.Point, score, round, 0, sequence);
    }

    /// <summary>Pays for what no shot has hit by itself. With a lent pistol, every hit has shown its points already.</summary>
    public void Pay(int points, Vector3 at)
    {
        if (!Battle.CurPlayer.HasPistol) FloatDamageText.SetContent($"+{points}", at, Battle.transTarget);
        Battle.AddPoints(points);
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
