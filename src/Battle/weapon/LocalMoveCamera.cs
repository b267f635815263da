using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>
/// Rides along with a shot. The shooter decides whether its picture is shown; the battle goes on when its ride is over, seen or not.
/// </summary>
public sealed partial class LocalMoveCamera : Component
{
    public enum status { None, Track, Focus }
    public enum TrackMethod { Invalid, FollowHalf, Follow, Look }

    const float Far = 35;                       // how far away a shot must end to be followed from aside
    const float Beyond = 20;                    // behind the last target it only creeps on
    const float Creep = .1f;
    const float High = 8, Behind = -6, Clear = 2;           // where a grand ride begins, and how far above all that it passes
    const float Widest = 1;                     // beside a target that was missed
    const float Near = 3.5f;                    // a miss that has to do with a target
    const float Room = .8f;                     // around its line of sight
    const float GoesBy = .1f;                   // seconds until one sees that a shot has missed
    const float Longest = 1.25f;                // real seconds for a ride and the hit at its end
    const float Stays = .8f, Flies = 67.5f;     // who shoots quickly needs less: these seconds, and a flight over so many units
    const float Decides = .5f, Slowest = .35f;  // real seconds that a flight lasts if it decides the level, and how slow time may be

    static readonly Hit[] before = new Hit[16];
    static readonly List<Mesh> shapes = [];
    static readonly TrackMethod[] ways = [TrackMethod.FollowHalf, TrackMethod.Follow, TrackMethod.Look];

    public status curStatus { get; private set; }
    public TrackMethod m_trackMethod { get; private set; }
    public Camera m_camera = null!;

    /// <summary>Called when the shot has arrived, and when the ride is over.</summary>
    public Action? Arrived { get; set; }
    public Action? CameraTrackFinished { get; set; }

    /// <summary>May bring another ride for a shot that hits: its head and how deep the eye may go are known.</summary>
    public static Func<LocalMoveCamera, ShootData, Node?, float, IEnumerator<Wait>?> Other { get; set; } = static (_, _, _, _) => null;

    /// <summary>Time is slow for the next shot.</summary>
    public bool IsSlow { get; set; }

    /// <summary>The next ride begins high above, and sees all of the field: it ends a chapter.</summary>
    public bool IsGrand { get; set; }

    /// <summary>What the shot has met, or where it has passed what it missed.</summary>
    public Vector3 Goal { get; private set; }

    Vector3 m_startPos, m_midPos, m_targetPos, m_direction, original_world_Pos;
    float m_maxTrackerZ, m_moveTime, m_fGroundMaxHeight, setOut;
    float lasts;                                // real seconds for this ride
    float back;                                 // so much farther away from whoever has hearts to show
    int side = 1;                               // from which it looks: the other one each time
    float between;                              // so far beside a target it looks at a miss
    TrackMethod lastWay;
    bool hasMissed, hasTold;
    Node? m_arrowHeadTrans;
    Routine? ride;
    bool comesClose;

    protected override void Created()
    {
        m_camera ??= Get<Camera>()!;
        (m_camera.On, m_camera.Near) = (false, 1);
        SetOriginalPos();
    }

    protected override void Destroyed() => Time.Scale = 1;

    /// <summary>Here it rests.</summary>
    public void SetOriginalPos() => original_world_Pos = Node.Position;

    public void OnReset()
    {
        curStatus = status.None;
        Time.Scale = 1;
        Put(original_world_Pos);
        m_camera.On = false;
    }

    void Put(Vector3 place)
    {
        Node.Position = place;
        Node.Jump();
    }

    // ---------------------------------------------------------------- the ride

    /// <summary>Sets out with a shot.</summary>
    public void OnTrackEx(ShootData data, Node? arrowHeadTrans, TargetManager targetMgr, bool followActive)
    {
        comesClose = followActive;
        if (curStatus != status.None) return;
        curStatus = status.Track;
        (m_arrowHeadTrans, m_maxTrackerZ) = (arrowHeadTrans, targetMgr.Max_Target_Z + Beyond);
        m_startPos = data.firePos;
        bool goesThrough = data is { containPenetrative: true, containUnPenetrative: false, getHited: true };
        m_targetPos = goesThrough ? data.listResults[0].hitRealPos : data.fireDestPos;
        m_midPos = goesThrough ? (m_startPos + m_targetPos) / 2 : data.controlPos;
        m_moveTime = goesThrough ? data.listResults[0].hitTime : data.hitTime;
        var way = m_targetPos - m_startPos;
        m_direction = way.Length() > 1e-5f ? Vector3.Normalize(way) : Vector3.Zero;
        lasts = MathF.Min(Longest, Stays + Flies * m_moveTime / MathF.Max(way.Length(), 1));
        (hasMissed, hasTold) = (!data.getHited, false);
        IsGrand &= !hasMissed;
        back = data.getFinalHitTarget() is { } last && targetMgr.FindObject(data.round, last.id) is { IsBoss: true } or { roleHaemalStrandCtrl: not null } ? 6 : 0;
        (setOut, side) = (Time.Real, -side);
        Goal = m_targetPos;
        if (hasMissed) PassBy(targetMgr.foundRealTarget(data.round));
        if (m_camera.On) m_camera.On = Choose(data, targetMgr);
        if (!m_camera.On) m_trackMethod = TrackMethod.Look;
        if (IsGrand && m_trackMethod == TrackMethod.Look) m_trackMethod = TrackMethod.Follow;
        m_fGroundMaxHeight = 0;
        if (m_camera.On && IsSlow) Time.Scale = Math.Clamp(m_moveTime / Decides, Slowest, 1);
        ride?.Stop();
        ride = m_camera.On && !IsGrand && !hasMissed && Other(this, data, arrowHeadTrans, m_maxTrackerZ) is { } other ? Start(other) : m_trackMethod switch
        {
            TrackMethod.FollowHalf => Start(FollowHalf()),
            TrackMethod.Follow => Start(Follow()),
            TrackMethod.Look => Start(Look()),
            _ => null,
        };
    }

    /// <summary>False when there is nothing worth seeing. The same way comes twice running only if no other is free.</summary>
    bool Choose(ShootData data, TargetManager targets)
    {
        if (hasMissed) m_trackMethod = TrackMethod.Follow;
        return hasMissed || ChooseSide(lastWay, data, targets) || ChooseSide(TrackMethod.Invalid, data, targets);
    }

    /// <summary>Looks from the other side if somebody stands before what is hit.</summary>
    bool ChooseSide(TrackMethod last, ShootData data, TargetManager targets)
    {
        if (ChooseWay(last, data, targets)) return true;
        side = -side;
        if (ChooseWay(last, data, targets)) return true;
        side = -side;
        return false;
    }

    /// <summary>Any that is free on this side, but not the last one.</summary>
    bool ChooseWay(TrackMethod last, ShootData data, TargetManager targets)
    {
        Span<TrackMethod> free = stackalloc TrackMethod[ways.Length];
        int count = 0;
        foreach (var way in ways)
            if (way != last && Suits(way, data) && Sees(way, data, targets)) free[count++] = way;
        while (count > 0)
        {
            int one = Chance.Below(count);
            if (ShowsGoal(free[one], data, targets))
            {
                m_trackMethod = lastWay = free[one];
                return true;
            }
            free[one] = free[--count];
        }
        return false;
    }

    bool Suits(TrackMethod way, ShootData data) => way switch
    {
        TrackMethod.FollowHalf => m_targetPos.Z > Far,
        TrackMethod.Look => !data.mIsFruitHitted,           // what bursts is seen all the way
        _ => true,
    };

    /// <summary>Nothing that can be hit hides the end of the shot from where a ride ends.</summary>
    bool Sees(TrackMethod way, ShootData data, TargetManager targets) =>
        IsFree(End(way), data, targets) && (way != TrackMethod.FollowHalf || IsFree(Closer, data, targets));

    /// <summary>
    /// Nothing that shots fly through hides it, either: a ride would end behind a painted wall. That takes longer to find out.
    /// </summary>
    bool ShowsGoal(TrackMethod way, ShootData data, TargetManager targets) =>
        !IsHidden(End(way), data, targets) && (way != TrackMethod.FollowHalf || !IsHidden(Closer, data, targets));

    bool IsHidden(Vector3 offset, ShootData data, TargetManager targets)
    {
        var from = Beside(m_targetPos, offset);
        var to = m_targetPos + Vector3.Normalize(from - m_targetPos) * Room;
        foreach (var target in targets.GetRoundTargets(data.round))
        {
            shapes.Clear();
            if (target.FatherObj == null) target.m_objShape.GetAll(shapes);         // whatever it carries hangs below it
            foreach (var shape in shapes) if (shape.On && !IsMeant(shape.Node, data, targets) && shape.IsBetween(from, to)) return true;
        }
        return false;
    }

    bool IsFree(Vector3 offset, ShootData data, TargetManager targets)
    {
        var from = Beside(m_targetPos, offset);
        var to = m_targetPos - from;
        float length = to.Length() - Room;
        int layers = Layers.Mask("Target", "Wall");
        return AreMeant(Physics.Sweep(from, from, Room, to, length, before, layers)) && AreMeant(Physics.RayAll(from, to, length, before, layers));     // hollow things answer rays alone

        bool AreMeant(int count)
        {
            foreach (var hit in before.AsSpan(0, count)) if (!IsMeant(hit.Collider.Node, data, targets)) return false;
            return true;
        }
    }

    /// <summary>It belongs to what the shot has hit.</summary>
    static bool IsMeant(Node part, ShootData data, TargetManager targets) =>
        data.listResults.Exists(hit => targets.FindObject(data.round, hit.id) is { } target && part.IsBelow(target.m_objShape));

    /// <summary>Where a ride ends, as seen from the end of the shot.</summary>
    Vector3 End(TrackMethod way) => way switch
    {
        TrackMethod.FollowHalf => new(-2, -.5f, -16 - back),
        TrackMethod.Follow => hasMissed ? new(between, 1, -14) : new(-1, 1, -8 - back),
        _ => Close,
    };

    /// <summary>
    /// Who has missed rides to where the shot comes closest to a target. If that is close he sees by how much: he looks between the two, so that one
    /// never seems to cross the other.
    /// </summary>
    void PassBy(List<TargetObject> targets)
    {
        var (line, whole, nearest) = (m_targetPos - m_startPos, m_moveTime, float.MaxValue);
        (side, between) = (1, 0);
        foreach (var target in targets)
        {
            if (!target.m_objShape.IsShown) continue;
            var centre = target.transCenter.Position;
            float part = Math.Clamp(Vector3.Dot(centre - m_startPos, line) / MathF.Max(line.LengthSquared(), 1), 0, 1);
            var at = m_startPos + part * line;
            if (Vector3.Distance(at, centre) is var off && off >= nearest) continue;
            (nearest, Goal, m_targetPos, m_moveTime) = (off, at, off < Near ? centre : at, part * whole);
            between = Math.Clamp(Vector3.Dot(at - centre, Vector3.Transform(Vector3.UnitX, Angles.Look(m_direction))) / 2, -Widest, Widest);
        }
        m_midPos = (m_startPos + m_targetPos) / 2;
    }

    /// <summary>A place beside a point of the way, as the shot sees it: right, up, forwards. Every other time it is mirrored.</summary>
    Vector3 Beside(Vector3 point, Vector3 offset) =>
        point + Vector3.Transform(offset with { X = offset.X * side }, Angles.Look(m_direction));

    /// <summary>Keeps its eye on the projectile, or on what that misses. From high above one sees where it flies to.</summary>
    void Watch(float share)
    {
        if (IsGrand) Node.LookAt(m_targetPos);
        else if (m_arrowHeadTrans.Exists()) Node.LookAt(hasMissed ? Vector3.Lerp(m_arrowHeadTrans.Position, m_targetPos, share) : m_arrowHeadTrans.Position);
    }

    /// <summary>Along a line to the left of the shot, as far as some way before its end.</summary>
    IEnumerator<Wait> FollowHalf()
    {
        var from = Beside(m_startPos, new(Chance.Between(-8, -4), IsGrand ? High : 2, IsGrand ? Behind : -10));
        var to = Beside(m_targetPos, End(TrackMethod.FollowHalf) + Chance.Between(-1, 1) * Vector3.UnitX);
        if (IsGrand) m_fGroundMaxHeight = MathF.Min(CameraHelper.GetMaxHeight(from, to) + Clear, m_targetPos.Y + High);
        Put(AboveGround(from));
        for (float elapsed = 0; curStatus == status.Track; elapsed += Time.Delta)
        {
            Node.Position = AboveGround(Vector3.Lerp(from, to, Share(elapsed)));
            Watch(0);
            if (elapsed >= m_moveTime) yield break;
            yield return Wait.Step;
        }
    }

    /// <summary>Behind it on a curve.</summary>
    IEnumerator<Wait> Follow()
    {
        var a = Beside(m_startPos, IsGrand ? new(5, High, Behind) : new(hasMissed ? -between : 3, 1, -20));
        var b = Beside(m_midPos, IsGrand ? new(0, 6, -15) : new(hasMissed ? 0 : -2, 2, -10));
        var c = Beside(m_targetPos, End(TrackMethod.Follow));
        Put(a);
        for (float elapsed = 0; ; elapsed += Time.Delta)
        {
            float k = Share(elapsed);
            var at = new Bezier(a, b, c).GetPointAtTime(k);
            GoTo(at, m_maxTrackerZ);
            if (at.Z <= m_maxTrackerZ) Watch(k);
            if (elapsed >= m_moveTime) break;
            yield return Wait.Step;
        }
        if (!hasMissed) yield break;
        Time.Scale = 1;
        yield return Wait.Seconds(GoesBy);
        Tell();
    }

    /// <summary>Waits for it close to its end, or stays behind if nobody looks.</summary>
    IEnumerator<Wait> Look()
    {
        Put(m_camera.On ? Beside(m_targetPos, Close) : Beside(m_startPos, new(-1, 1, -6)));
        Node.LookAt(m_targetPos);
        yield break;
    }

    Vector3 Close => new(-2, .5f, -11 - back);

    /// <summary>Where one that comes from aside goes on to when it has arrived.</summary>
    Vector3 Closer => new(0, 0, -10 - back);

    /// <summary>The shot has met all that it meets, or has gone by.</summary>
    public void Tell()
    {
        if (hasTold) return;
        hasTold = true;
        Arrived?.Invoke();
    }

    float Share(float elapsed) => m_moveTime > 0 ? Math.Clamp(elapsed / m_moveTime, 0, 1) : 1;

    /// <summary>Goes to a place, or creeps there if it is too deep in the field.</summary>
    void GoTo(Vector3 place, float deepest)
    {
        var way = place - Node.Position;
        Node.Position = place.Z <= deepest || way.Length() <= Creep ? place : Node.Position + Vector3.Normalize(way) * Creep;
    }

    /// <summary>Jumps close to the end, if it has stayed behind so far, and sees more from there.</summary>
    public void CloseUpShot(Vector3 offset, ShootData sd, TargetManager targets)
    {
        if (m_trackMethod != TrackMethod.Look || sd.mIsFruitHitted || sd.targetMat == EnvMaterials.miss) return;
        if (m_camera.On && (!IsFree(offset, sd, targets) || IsHidden(offset, sd, targets))) return;
        ride?.Stop();
        m_trackMethod = TrackMethod.Invalid;
        Put(Beside(m_targetPos, offset));
        Node.LookAt(m_targetPos);
    }
}
