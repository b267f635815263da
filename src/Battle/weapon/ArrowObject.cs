using System.Numerics;
using Engine;
using vettle;

/// <summary>
/// What flies from a weapon. The shot was decided when it was released: this one follows its line, tells each target of its hit
/// when it gets there, and then sticks, bounces off or stays where it fell.
/// </summary>
public sealed class ArrowObject : Component
{
    const float Low = 200;                      // shots into the ground that rise less end where they were aimed
    const float Bounces = 1000, BouncesOff = 50;

    public static readonly Vector3 DISPLAY_ROT = Vector3.Zero;

    public float m_fLength;
    public Node m_objShape = null!;
    public Node? m_transHeader, m_transHeaderTail, arrowTail;
    public ClipPlayer? m_aniShape;
    public Body? m_rigid;
    public MeshCollider? m_mcollider;           // on the node of an arrow's model, which bullets don't show
    public BulletController? bullet;
    public ArrowScar? scar;
    public ArrowEffectManager? arrowFx;
    public TargetObject? final_to;              // where it ends

    Node? m_parent;
    LocalMoveCamera? mCam;

    public Vector3 getHeadDiffPosFromCenter => m_transHeader == null ? default : Node.ToLocal(m_transHeader.Position);
    public Vector3 getHeadTailDiffPosFromCenter => m_transHeaderTail == null ? default : Node.ToLocal(m_transHeaderTail.Position);

    /// <summary>Finds the parts of its model, and takes the mark that it will leave.</summary>
    internal void Take(Node shape, ArrowCfg cfg, Node? mark)
    {
        m_objShape = shape;
        (m_transHeader, m_transHeaderTail) = (shape.FindDeep(cfg.HeadNodeName), shape.FindDeep(cfg.HeadTailName));
        arrowTail = shape.FindDeep("pistolTrail");
        m_aniShape = shape.GetBelow<ClipPlayer>(hidden: true);
        m_rigid = shape.GetBelow<Body>(hidden: true);
        m_mcollider = shape.GetBelow<MeshCollider>(hidden: true);
        bullet = shape.GetBelow<BulletController>(hidden: true);
        if (m_mcollider != null) m_mcollider.On = m_mcollider.Node.Shown = false;
        if (arrowTail != null) arrowTail.Shown = false;
        scar = mark?.GetBelow<ArrowScar>(hidden: true);
        if (m_transHeader == null) return;
        mark?.SetParent(m_transHeader, keepWorld: false);
        if (shape.FindDeep(cfg.CenterNodeName) is { } middle) m_fLength = 2 * Vector3.Distance(middle.Position, m_transHeader.Position);
    }

    // ---------------------------------------------------------------- flight

    public void playArrowFlight()
    {
        if (m_aniShape?["Arrow_Rotate"] is not { } turns) return;
        turns.Speed = MagicNum.ARROW_FLIGHT_ROTATE_SPEED;
        m_aniShape.Play(turns.Name);
    }

    /// <summary>Flies along a shot. One that can't fly any more, because its target took it along, is there at once.</summary>
    public void Shoot(ShootData data, TargetManager targetMgr, LocalMoveCamera local)
    {
        (mCam, m_parent) = (local, Node.Parent);
        Node.SetParent(null);
        Node.Shown = true;
        bool isSeenAside = local.m_camera.On || !ArmController.hasScope;
        bullet?.OnFire(data, isSeenAside);
        if (isSeenAside) arrowFx?.playArrowFx(m_transHeader, Player.instance.GetWeaponAttributeSumLevel(data.weaponId));
        if (Start(Fly(data, targetMgr)) != null) return;
        for (int i = 0; i < data.listResults.Count; i++) Hit(data, targetMgr, i);
        local.OnProjectileArrival(final_to, this, data, targetMgr);
    }

    IEnumerator<Wait> Fly(ShootData data, TargetManager targets)
    {
        bool isFlat = data.controlPos.Z <= Low && data.targetType == HitObjectType.Ground;
        Vector3 start = data.firePos, end = isFlat ? data.fireDirectDestPos : data.fireDestPos;
        if (m_mcollider != null) m_mcollider.Node.Shown = Arsenal.IsBow(data.weaponId);
        Node.Position = start;
        Node.LookAt(end);
        Node.Jump();
        if (arrowTail != null) arrowTail.Shown = true;

        float elapsed = 0;
        int next = 0;
        while (true)
        {
            var at = Vector3.Lerp(start, end, data.totalTime > 0 ? MathF.Min(elapsed / data.totalTime, 1) : 1);
            var head = Vector3.Transform(getHeadDiffPosFromCenter, Node.Rotation);
            if (final_to != null && end.Z <= at.Z + head.Z) at = end - head;
            Node.Position = at;
            if (getNextHitTarget(next, data) is { } hit && elapsed >= hit.hitTime) Hit(data, targets, next++);
            if (next == data.listResults.Count && next > 0) mCam?.Tell();           // it may fly on, but what it brings is known
            if (elapsed >= data.hitTime && next >= data.listResults.Count) break;
            yield return Wait.Step;
            elapsed += Time.Delta;
        }
        if (arrowTail != null) arrowTail.Shown = false;
        tryPhysicalCollision(data.targetMat, data.targetType, data.getHited, end);
        mCam?.OnProjectileArrival(final_to, this, data, targets);
    }

    /// <summary>What a shot hits after so many others, if anything.</summary>
    public static ShootResult? getNextHitTarget(int index, ShootData data) => data.listResults.ElementAtOrDefault(index);

    void Hit(ShootData data, TargetManager targets, int index)
    {
        var hit = data.listResults[index];
        targets.FindObject(data.round, hit.id)?.MultiOnCollider(data, hit, index);
        if (index == 0 && data is { containPenetrative: true, containUnPenetrative: false }) mCam?.CloseUpShot(new(-5, 2, -10), data, targets);
    }

    // ---------------------------------------------------------------- the end

    /// <summary>Lies with its head at the end, or bounces off what is hard.</summary>
    public void tryPhysicalCollision(EnvMaterials hitted, HitObjectType objType, bool hitRealTarget, Vector3 endPos)
    {
        Node.Position = endPos - Vector3.Transform(getHeadDiffPosFromCenter, Node.Rotation);
        var tail = getHeadTailDiffPosFromCenter;
        if (hitRealTarget) m_objShape.LocalPosition -= tail * .5f;
        else if (objType is HitObjectType.Ground or HitObjectType.Wall or HitObjectType.Target &&
            hitted is EnvMaterials.rock or EnvMaterials.metal or EnvMaterials.concrete)
        {
            m_objShape.LocalPosition += tail * .5f;
            if (m_rigid == null || m_mcollider == null) return;
            m_mcollider.On = true;
            (m_rigid.Gravity, m_rigid.Kinematic) = (true, false);
            m_rigid.AddForce(new(0, 0, objType == HitObjectType.Target ? -BouncesOff : -Bounces));
        }
    }

    /// <summary>Sticks in the last target, and leaves its mark there; but never in a friend.</summary>
    public void PlayHitAnimation(ShootData? data)
    {
        ShowHit();
        if (data?.getFinalHitTarget() is not { } hit || final_to == null) return;
        final_to.attachArrow(this, hit.hitCollider);
        if (final_to.IsFriend || IsInPieces(hit.hitCollider)) Vanish();
        else scar?.showScar(hit.hitRealPos, -hit.hitNormal, data.weaponId);
    }

    /// <summary>Nothing is seen of it any more, but the camera still looks there.</summary>
    void Vanish()
    {
        if (bullet != null) bullet.Node.Shown = false;
        if (m_mcollider != null) m_mcollider.Node.Shown = false;
    }

    /// <summary>Nothing is left there to stick in.</summary>
    static bool IsInPieces(Collider? collider) =>
        collider?.Node.GetAbove<Breakable>() is { IsBroken: true } || collider?.Node.GetAbove<LooseParts>() is { IsApart: true }
        || collider?.Node.GetAbove<Mesh>() is { On: false };

    internal void ShowHit()
    {
        m_aniShape?.Stop("Arrow_Rotate");
        m_aniShape?.Play("Hit");
    }

    /// <summary>Goes back to where it was shot from, out of sight.</summary>
    public void ResetParent()
    {
        if (Node.Parent != null || !m_parent.Exists()) return;
        Node.SetParent(m_parent);
        Node.Shown = false;
    }

    public void stopArrowEffect() => arrowFx?.stopArrowFx();
}
