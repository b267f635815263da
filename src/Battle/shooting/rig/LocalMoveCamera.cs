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

    const float Far = 35, Farther = 55;         // how far away a shot must end to be followed
    const float Beyond = 20;                    // behind the last target it only creeps on
    const float Creep = .1f;
    const float RideLasts = .7f, Slowest = .35f;        // real seconds that a flight is to last when somebody rides along

    public status curStatus { get; private set; }
    public TrackMethod m_trackMethod { get; private set; }
    public Camera m_camera = null!;

    /// <summary>Called when the ride is over.</summary>
    public Action? CameraTrackFinished { get; set; }

    Vector3 m_startPos, m_midPos, m_targetPos, m_direction, m_windPos, m_lastLookAtPos, original_world_Pos;
    float m_maxTrackerZ, m_moveTime;
    Node? m_arrowHeadTrans;
    Routine? CorTrack;
    bool _followActive;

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
        _followActive = followActive;
        if (curStatus != status.None) return;
        curStatus = status.Track;
        (m_arrowHeadTrans, m_maxTrackerZ) = (arrowHeadTrans, targetMgr.Max_Target_Z + Beyond);
        (m_startPos, m_windPos) = (data.firePos, data.fireDestPos);
        bool goesThrough = data is { containPenetrative: true, containUnPenetrative: false, getHited: true };
        m_targetPos = goesThrough ? data.listResults[0].hitRealPos : data.fireDestPos;
        m_midPos = goesThrough ? (m_startPos + m_targetPos) / 2 : data.controlPos;
        m_moveTime = goesThrough ? data.listResults[0].hitTime : data.hitTime;
        var way = m_targetPos - m_startPos;
        m_direction = way.Length() > 1e-5f ? Vector3.Normalize(way) : Vector3.Zero;
        m_trackMethod = data.weaponType == Global.WeaponType.Machinegun ? TrackMethod.Invalid : Choose(data);
        if (m_camera.On) Time.Scale = Math.Clamp(m_moveTime / RideLasts, Slowest, 1);
        CorTrack?.Stop();
        CorTrack = m_trackMethod switch
        {
            TrackMethod.FollowHalf => Start(FollowHalf()),
            TrackMethod.Follow => Start(Follow()),
            TrackMethod.Look => Start(Look()),
            _ => null,
        };
    }

    TrackMethod Choose(ShootData data)
    {
        if (data.weaponType == Global.WeaponType.Shotgun) return TrackMethod.Look;
        float z = m_targetPos.Z;
        bool follows = data.getHited ? !data.mIsFruitHitted : data.targetMat != EnvMaterials.miss;
        if (m_camera.On && data.getHited && follows) return TrackMethod.Follow;     // who is taken along wants to be there
        bool half = follows && z > Far, whole = follows && z > (data.getHited ? Farther : Far);
        if (!half && !whole && !ArrowObject.IsArrow(data.weaponId)) half = true;
        int ways = 1 + (half ? 1 : 0) + (whole ? 1 : 0), drawn = Chance.Below(ways);
        return drawn == ways - 1 ? TrackMethod.Look : drawn == 0 && half ? TrackMethod.FollowHalf : TrackMethod.Follow;
    }

    /// <summary>A place beside a point of the way, as the shot sees it: right, up, forwards.</summary>
    Vector3 Beside(Vector3 point, Vector3 offset) => point + Vector3.Transform(offset, Angles.Look(m_direction));

    void LookAtHead()
    {
        if (!m_arrowHeadTrans.Exists()) return;
        m_lastLookAtPos = m_arrowHeadTrans.Position;
        Node.LookAt(m_lastLookAtPos);
    }

    /// <summary>Along a line to the left of the shot, as far as some way before its end.</summary>
    IEnumerator<Wait> FollowHalf()
    {
        var from = Beside(m_startPos, new(Chance.Between(-8, -4), 2, -10));
        var to = Beside(m_targetPos, new(Chance.Between(-2, 0), -.5f, -30));
        Put(from);
        for (float elapsed = 0; curStatus == status.Track; elapsed += Time.Delta)
        {
            Node.Position = Vector3.Lerp(from, to, Share(elapsed));
            LookAtHead();
            if (elapsed >= m_moveTime) yield break;
            yield return Wait.Step;
        }
    }

    /// <summary>Behind it on a curve.</summary>
    IEnumerator<Wait> Follow()
    {
        Vector3 a = Beside(m_startPos, new(3, 1, -20)), b = Beside(m_midPos, new(-2, 2, -10)), c = Beside(m_targetPos, new(-1, 1, -8));
        Put(a);
        for (float elapsed = 0; ; elapsed += Time.Delta)
        {
            float k = Share(elapsed);
            var at = Vector3.Lerp(Vector3.Lerp(a, b, k), Vector3.Lerp(b, c, k), k);
            GoTo(at, m_maxTrackerZ);
            if (at.Z <= m_maxTrackerZ) LookAtHead();
            if (InputHelper.IsPress) Time.Scale = 1;
            if (elapsed >= m_moveTime) yield break;
            yield return Wait.Step;
        }
    }

    /// <summary>Stays behind and looks after it.</summary>
    IEnumerator<Wait> Look()
    {
        Put(Beside(m_startPos, new(-1, 1, -6)));
        Node.LookAt(m_targetPos);
        yield break;
    }

    float Share(float elapsed) => m_moveTime > 0 ? Math.Clamp(elapsed / m_moveTime, 0, 1) : 1;

    /// <summary>Goes to a place, or creeps there if it is too deep in the field.</summary>
    void GoTo(Vector3 place, float deepest)
    {
        var way = place - Node.Position;
        Node.Position = place.Z <= deepest || way.Length() <= Creep ? place : Node.Position + Vector3.Normalize(way) * Creep;
    }

    /// <summary>Jumps close to the end, if it has stayed behind so far.</summary>
    public void CloseUpShot(Vector3 offset, ShootData sd)
    {
        if (m_trackMethod != TrackMethod.Look || sd.mIsFruitHitted || sd.targetMat == EnvMaterials.miss) return;
        CorTrack?.Stop();
        m_trackMethod = TrackMethod.Invalid;
        Put(Beside(m_targetPos, offset));
        Node.LookAt(m_targetPos);
    }
}
