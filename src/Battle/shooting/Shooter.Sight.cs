using System.Numerics;
using Engine;
using vettle;

// What the player sees before he shoots: where the line of sight ends, and whom a shot would hit now.
public sealed partial class Shooter
{
    const float Reflex = .3f, Still = .0003f;   // seconds, and how far a still crosshair moves in them
    const float Inwards = .6f;                  // so much closer to the middle lies a hit that was seen a moment ago: nobody believes one at the rim
    const int Harm = -1;                        // a friend stands there

    readonly List<TargetObject> covered = [];
    (Node? Part, Vector3 Spot, int Points, Vector3 Way, float Time) lastSeen;       // whom he could have hit, where, and how he aimed then

    /// <summary>Where a line of sight ends without and with the wind, and on what.</summary>
    public readonly record struct ShootResult_Raycast(
        Vector3 startPos, bool hited, Vector3 result_nowind, Vector3 result_wind, Node? thing)
    {
        public string tag => thing?.Tag ?? "";
        public int layer => thing?.Layer ?? 0;
    }

    /// <summary>Looks from a point in a direction. A ray that meets nothing ends at its far end.</summary>
    public ShootResult_Raycast roughlyGetTarget(Vector3 fireStartPos, Vector3 dir)
    {
        float far = Kind.Reach;
        bool before = Physics.HitsTriggers;
        Physics.HitsTriggers = false;
        bool straight = Ray(dir, out var a), bent = Ray(dir + WindManager.Instance.WindWithRotation(Node.Parent ?? Node), out var b);
        Physics.HitsTriggers = before;
        return new(fireStartPos, straight && bent, a.Point, b.Point, (bent ? b.Collider : straight ? a.Collider : null)?.Node);

        bool Ray(Vector3 way, out Hit hit)
        {
            way = Unit(way);
            if (Physics.Ray(fireStartPos, way, far, out hit)) return true;
            hit = hit with { Point = fireStartPos + way * far };
            return false;
        }
    }

    static Vector3 Unit(Vector3 v) => v.Length() is > 1e-5f and var length ? v / length : Vector3.Zero;

    /// <summary>What lets shots pass doesn't end their line: it makes way while one looks for the end. Tells whether there is any.</summary>
    bool LetThrough(bool makesWay)
    {
        int round = mCurPlayer!.curRound;
        bool interactive = targetMgr!.isInteractive(round);
        if (interactive) targetMgr.roundInteractiveCollision(round, !makesWay);
        return interactive;
    }

    /// <summary>Where a shot from a point would go now. Tells whether something would let it pass.</summary>
    bool Look(Vector3 start, out ShootResult_Raycast sight)
    {
        bool interactive = LetThrough(true);
        sight = roughlyGetTarget(start, start - eyeCamera.Node.Position);
        LetThrough(false);
        return interactive;
    }

    /// <summary>The points of whom a shot would hit now; 0 where it hits nobody, and less where it hits a friend.</summary>
    public int PointsInSight
    {
        get
        {
            var (points, whom, hit) = PointsFrom(m_transScopePos!.Position);
            if (points > 0 && (points >= lastSeen.Points || !HasJustSeen))
                lastSeen = (hit.Collider.Node, hit.Collider.Node.ToLocal(Vector3.Lerp(hit.Point, hit.Collider.Bounds.Centre, Inwards)), points, Way, Time.Now);
            IsStandingInSight = whom is { IsMoving: false };
            return points;
        }
    }

    /// <summary>Whoever was met there last stands still. Who moves is for the player's own eye.</summary>
    public bool IsStandingInSight { get; private set; }

    Vector3 Way => Unit(m_transScopePos!.Position - eyeCamera.Node.Position);

    /// <summary>With a crosshair that has been still since.</summary>
    bool HasJustSeen => Time.Now - lastSeen.Time <= Reflex && lastSeen.Part.Exists() && Vector3.Distance(Way, lastSeen.Way) <= Still;

    /// <summary>
    /// Where his shot starts. Nobody lets go as soon as he sees: who waits with a still crosshair until somebody comes along, or the part of him that
    /// pays most, hits that also a moment after it has passed.
    /// </summary>
    Vector3 FiresFrom
    {
        get
        {
            var (start, eye) = (m_transScopePos!.Position, eyeCamera.Node.Position);
            if (!HasJustSeen || PointsFrom(start).Points >= lastSeen.Points) return start;
            var there = eye + Unit(lastSeen.Part!.ToWorldPoint(lastSeen.Spot) - eye) * Vector3.Distance(start, eye);
            return PointsFrom(there).Points >= lastSeen.Points ? there : start;
        }
    }

    /// <summary>What a shot from there would bring, whom it would hit first, and where.</summary>
    (int Points, TargetObject? Whom, Hit Hit) PointsFrom(Vector3 start)
    {
        Look(start, out var sight);
        var way = sight.result_wind - sight.startPos;
        int points = 0;
        TargetObject? last = null, whom = null;
        Hit first = default;
        foreach (var hit in Meet(sight.startPos, Unit(way), way.Length() + BeyondEnd))
        {
            if (targetMgr!.foundTarget(mCurPlayer!.curRound, hit.Collider) is not { targetCtrl: { } parts } target || target == last) continue;
            if (target is { IsFriend: true, IsDead: false }) return (Harm, null, default);
            if (parts.TcType == TargetController.ObstacleType.None && parts.GetScore(hit.Collider) is > 0 and var score)
            {
                if (points == 0) (whom, first) = (target, hit);
                points += score;
            }
            if (target.IsStopArrowMoving()) break;
            last = target;
        }
        return (points, whom, first);
    }

    /// <summary>Whom a shotgun would hit now.</summary>
    public List<TargetObject> Covered
    {
        get
        {
            covered.Clear();
            Look(m_transScopePos!.Position, out var sight);
            var (start, end, steps) = (sight.startPos, sight.result_wind, Kind.Pieces);
            var from = start;
            for (int i = 0; i < steps; i++)
            {
                var to = EndOfPiece(i, steps, start, end);
                foreach (var hit in Meet(from, Unit(to - from), Vector3.Distance(from, to), PatternAt(Vector3.Distance(to, start))))
                {
                    if (targetMgr!.foundTarget(mCurPlayer!.curRound, hit.Collider) is not { targetCtrl: not null } target) continue;
                    if (!covered.Contains(target)) covered.Add(target);
                    if (target.IsStopArrowMoving()) return covered;
                }
                from = to;
            }
            return covered;
        }
    }
}
