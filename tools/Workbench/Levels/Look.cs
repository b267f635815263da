using System.Numerics;
using Engine;

namespace Workbench;

/// <summary>What the player sees of one target, from wherever he stands.</summary>
sealed class Look(TargetObject target, Node player)
{
    const float Behind = 1.01f;                 // units that a shot goes on from where its line ends

    /// <summary>What is lower in the picture lies behind the weapon at rest, the counter and the buttons.</summary>
    public const float Weapon = 818;

    readonly Vector3 eye = player.Position;
    Vector3? before;
    Vector2? first;
    float way, seen, size, depth;
    int steps, watched, hidden, bare;
    readonly Collider[] near = new Collider[16];
    readonly float lens = 568 / MathF.Tan(Camera.Main!.Fov / 2 * Angles.Degree);        // pixels of a thing as wide as it is far away

    public float Longest, Guard = 99;
    public float Size => size / Math.Max(1, steps - hidden);
    public float Depth => depth / Math.Max(1, steps - hidden);
    public float Pixels => Size * Angles.Degree * lens * 270 / 640;
    public float Speed => way / (Math.Max(1, watched) * Time.Step);
    public TargetObject Target => target;

    /// <summary>Not one that waits for its turn, lying down or out of sight.</summary>
    public bool Stands { get; } = !target.IsWait && !target.IsAway;

    /// <summary>Neither under the status nor behind the weapon.</summary>
    public bool IsHandy => first is { X: > 20 and < 620, Y: > 130 and < Weapon };

    /// <summary>How far down it begins, if that is in the picture.</summary>
    public float Low => first is { X: > 0 and < 640, Y: > 0 and < 1136 } at ? at.Y : 0;

    /// <summary>Out of sight for a good part of the time.</summary>
    public bool IsShy => hidden > steps / 4;

    /// <summary>What hides it stands so close that shots reach it all the same.</summary>
    public bool IsBare => IsShy && bare > hidden / 2;

    public void Add(TargetObject[] friends)
    {
        if (target.IsDead || target.IsAway) return;
        var at = target.transCenter.Position;
        var now = Vector3.Normalize(at - eye);
        first ??= Place(at);
        steps++;
        bool isSeen = Place(at) is { X: > 0 and < 640, Y: > 60 and < 1136 } && target.targetCtrl!.colliders.Exists(p =>
            Physics.Ray(eye, p.collider.Bounds.Centre - eye, 300, out var hit) && target.FindCollider(hit.Collider));
        if (isSeen) Measure(at);
        if (isSeen && before is { } last && Angle(now, last) is < 1 and var turn) (way, watched) = (way + turn, watched + 1);     // else it has jumped
        before = isSeen ? now : null;
        seen = isSeen ? seen + Time.Step : 0;
        Longest = Math.Max(Longest, seen);
        if (!isSeen)
        {
            hidden++;
            if (Physics.Ray(eye, at - eye, 300, out var wall) && target.targetCtrl!.colliders.Min(p => p.collider.Bounds.Low.Z) is var front
                && front > wall.Point.Z && front < wall.Point.Z + Behind) bare++;
        }
        if (!isSeen) return;
        foreach (var friend in friends)
        {
            var body = friend.targetCtrl!.colliders[0].collider.Bounds;
            if (!Physics.Ray(eye, body.Centre - eye, 300, out var front) || !friend.FindCollider(front.Collider)) continue;
            var close = Vector3.Clamp(eye + now * player.ToLocal(body.Centre).Z / player.ToLocal(eye + now).Z, body.Low, body.High);
            Guard = Math.Min(Guard, Angle(now, Vector3.Normalize(close - eye)));
        }
    }

    /// <summary>What it stands in, neither carried by that nor beside it on the same thing.</summary>
    public string? Inside(List<TargetObject> others)
    {
        if (seen == 0) return null;
        var body = target.targetCtrl!.colliders[0].collider.Bounds;
        var size = body.Size;
        int count = Physics.Overlap(body.Centre, body.Centre, Math.Min(size.X, size.Y) * .3f, near);
        foreach (var collider in near.AsSpan(0, count))
            foreach (var other in others)
                if (other != target && other != target.FatherObj && other.FatherObj != target && collider.Node.IsBelow(other.m_objShape)
                    && !target.m_objShape.IsBelow(other.m_objShape))
                    return $"{target.m_targetData.ResourceName} in {other.m_targetData.ResourceName}";
        return null;
    }

    Vector2 Place(Vector3 at)
    {
        var seen = player.ToLocal(at);
        return new(320 + lens * seen.X / seen.Z, 568 - lens * (1.012f * seen.Y / seen.Z + .152f));
    }

    /// <summary>By the area of all that pays as an ordinary hit does.</summary>
    void Measure(Vector3 at)
    {
        var parts = target.targetCtrl!.colliders;
        int ordinary = Math.Min(10, parts.Max(p => p.score));
        float area = parts.Where(p => p.score >= ordinary).Select(p => p.collider.Bounds.Size).Sum(size => size.X * size.Y);
        depth += player.ToLocal(at).Z;
        size += MathF.Sqrt(area) / Vector3.Distance(at, eye) / Angles.Degree;
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) / Angles.Degree;

    public override string ToString() => $"{target.m_targetData.ResourceName,-18} size {Size:0.0}  speed {Speed:0.0}  " +
        $"depth {Depth:0}  seen {Longest:0.0}  hidden {100 * hidden / Math.Max(1, steps)}%  guard {Guard:0.0}  at {first?.X:0} {first?.Y:0}";
}
