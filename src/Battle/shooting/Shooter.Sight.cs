using System.Numerics;
using Engine;
using vettle;

// Where the line of sight ends, and whether a shot would hit somebody now.
public sealed partial class Shooter
{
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

    /// <summary>Who lets go now hits a target.</summary>
    public bool IsOnTarget
    {
        get
        {
            Look(m_transScopePos!.Position, out var sight);
            return sight.thing?.Get<Collider>() is { } met && targetMgr!.foundTarget(mCurPlayer!.curRound, met) is { isRealTarget: true, IsDead: false };
        }
    }
}
