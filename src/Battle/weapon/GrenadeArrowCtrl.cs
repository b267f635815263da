/*
 * Throws a grenade and settles its blast without an ArrowObject. GrenadeAttackRangeCtrl keeps a
 * marker on the ground, moved by messages, and rengshoulei reads its place once as the end of a
 * curve. Update then moves the grenade along that curve until it arrives, or until a collider
 * reported by GrenadeArrowCollisionHandler belongs to a living target. Both ways lead to Explode,
 * which hits the targets of the current round at once and lets the battle go on a moment later.
 */
using System.Numerics;
using Engine;
using QV.Util;
using QVCore;
using vettle;

/// <summary>A grenade in the hand: it flies in a high curve to where the marker lies, and hits all that stand close together there.</summary>
public sealed class GrenadeArrowCtrl : Component
{
    const float Arrives = .5f, mFlyHeight = 10, BattleGoesOnAfter = .1f;

    public ArmController armCtrl = null!;
    public Node arrow = null!;                  // what flies
    public Node? loop;                          // the pin
    public float attackRadius = .5f, attackHeight = 2;      // in the weapon's own size

    Vector3 mStartPos, mMiddlePos, mEndPos;
    float elapsed, flight;
    bool isFlying;
    Delay? goesOn;

    static TargetManager? Targets => TargetManager.Instance(null);
    PlayerInfo? Player => armCtrl.mShooter?.mCurPlayer;

    protected override void Created()
    {
        Messenger.MarkAsPermanent(MsgType.GRENADE_SHOW_EFFECT.Name);
        Messenger.AddListener(MsgType.GRENADE_SHOW_EFFECT, ShowPin);
        Messenger.AddListener(MsgType.GRENADE_MOVE_COLLISION, Touch);
    }

    protected override void Destroyed()
    {
        // Messenger is static and would go on calling this object, so what Created added is taken
        // out again.
        Messenger.RemoveListener(MsgType.GRENADE_SHOW_EFFECT, ShowPin);
        Messenger.RemoveListener(MsgType.GRENADE_MOVE_COLLISION, Touch);
        goesOn?.Cancel();
    }

    /// <summary>
    /// The message that brings the pin back also returns the marker to its middle depth, through
    /// Rest.
    /// </summary>
    void ShowPin()
    {
        if (loop != null) loop.Shown = true;
    }

    /// <summary>The hand pulls the pin.</summary>
    public void lashouhuan()
    {
        Core.Sound.Play("Grenade_pull");
        if (loop != null) loop.Shown = false;
    }

    /// <summary>The hand lets go.</summary>
    public void rengshoulei()
    {
        if (Player is not { } player || Targets is not { } targets) return;
        // Read only now, so later moves of the marker don't bend the flight. Without a marker it
        // lands half of Max_Target_Z ahead of the arms.
        mEndPos = World.FindAny<GrenadeAttackRangeCtrl>()?.GetGrenadeEffectCenter() ??
            arrow.Position + armCtrl.Node.Forward * targets.Max_Target_Z / 2;          // it has to come down somewhere
        // Leaves the hand before the flight starts, or the arms would carry it along.
        arrow.SetParent(null);
        arrow.SetLayer(0);
        mStartPos = arrow.Position;
        (elapsed, flight) = (0, Vector3.Distance(mStartPos, mEndPos) / player.ArrowSpeed);
        mMiddlePos = (mStartPos + mEndPos) / 2;
        // This point only bends the curve, which passes well below it: with both ends at height 0
        // it lies at 10, and the grenade rises to 5.
        mMiddlePos.Y = MathF.Max(mStartPos.Y, mEndPos.Y) + mFlyHeight;
        isFlying = true;
        arrow.GetOrAdd<GrenadeArrowCollisionHandler>();
    }

    protected override void Update()
    {
        if (!isFlying) return;
        elapsed += Time.Delta;
        // Time is reckoned over the straight distance: 20 units at a speed of 10 take 2 seconds,
        // however long the curve. With no distance it arrives at once.
        float k = flight > 0 ? MathF.Min(elapsed / flight, 1) : 1;
        arrow.Position = new Bezier(mStartPos, mMiddlePos, mEndPos).GetPointAtTime(k);
        arrow.LocalAngles += new Vector3(360, 90, 0) * Time.Delta;
        if (k >= 1 || Vector3.Distance(arrow.Position, mEndPos) < Arrives) Explode();
    }

    /// <summary>A target in its way sets it off.</summary>
    void Touch(Collider collider)
    {
        // The flag comes first: it ignores colliders reported before the throw or after the blast,
        // and a flight only starts when player and targets were found.
        if (isFlying && Targets!.foundTarget(Player!.curRound, collider) is { IsDead: false, targetCtrl: not null }) Explode();
    }

    // ---------------------------------------------------------------- the blast

    void Explode()
    {
        isFlying = false;
        if (Player is { } player) Hit(player);
        Core.Sound.Play("Grenade_boom");
        var blast = Resources.Load<Node>("Prefabs/Effect/fx_grenade_drum")?.Instantiate();
        blast?.GetOrAdd<DelayDisable>().PlayEff(arrow.Position);
        arrow.Shown = false;
    }

    void Hit(PlayerInfo player)
    {
        // No projectile flies along this shot, so the place of the blast serves for all its
        // positions.
        var shot = ShootData.GetData(EnvMaterials.None, HitObjectType.None, player.curRound, arrow.Position, arrow.Position, arrow.Position, arrow.Position, 0);
        (shot.hitDamage, shot.baseDamage, shot.hitAccuracy) = (1, 1, 100);
        int index = 0;
        // Loops over a copy, so a hit may change the round's list.
        foreach (var target in Targets!.GetRoundTargets(player.curRound).ToArray())
        {
            if (target.IsDead || !target.m_objShape.Exists()) continue;
            if (target.targetCtrl is not { TcType: TargetController.ObstacleType.None } parts) continue;
            if (BestZone(target, parts) is { } zone)
            {
                var hit = ShootResult.GetData(target.ID, default, zone.collider.Node.Position, 0, -1, zone.score, zone.collider);
                target.MultiOnCollider(shot, hit, index);
                shot.listResults.Add(hit);
            }
            index++;
        }
        player.curShoot = shot;
        // Comes even when nobody was hit, or the battle would wait. The delay is kept so that
        // Destroyed can cancel it.
        goesOn = Delay.Call(BattleGoesOnAfter, () => armCtrl.mShooter?.ShotOver?.Invoke());
    }

    /// <summary>The part within the blast that brings most.</summary>
    TargetColliderEntity? BestZone(TargetObject target, TargetController parts)
    {
        // The blast is a box, not a ball. At scale 2, a radius of .5 and a height of 2 reach 1 to
        // each side and 2 up and down, from a centre .8 above the grenade.
        float size = armCtrl.Node.WorldScale.Y, wide = attackRadius * size, high = attackHeight / 2 * size;
        var centre = arrow.Position + new Vector3(0, .2f * attackHeight * size, 0);
        TargetColliderEntity? best = null;
        foreach (var part in parts.colliders)
        {
            var off = Vector3.Abs(part.collider.Node.Position - centre);
            if (part.score <= 0 || off.X > wide || off.Z > wide || off.Y > high) continue;
            // Of equal scores the first stays; null means that no scoring part lies within.
            if (best == null || part.score > best.score) best = part;
        }
        return best;
    }
}

/// <summary>Marks on the ground where a grenade will land.</summary>
public sealed class GrenadeAttackRangeCtrl : Component
{
    const float Above = 10;                     // from where the ground is looked for

    public Node effect = null!;
    public float mBeyondLength;                 // is added to the depth, so that the mark lies where he looks

    float mDistanceMaxTarget;

    protected override void Created()
    {
        Messenger.MarkAsPermanent(MsgType.GRENADE_MOVE_EFFECT.Name);
        Messenger.MarkAsPermanent(MsgType.GRENADE_SHOW_EFFECT.Name);
        Messenger.AddListener(MsgType.GRENADE_MOVE_EFFECT, Follow);
        Messenger.AddListener(MsgType.GRENADE_SHOW_EFFECT, Rest);
        effect.Shown = false;
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(MsgType.GRENADE_MOVE_EFFECT, Follow);
        Messenger.RemoveListener(MsgType.GRENADE_SHOW_EFFECT, Rest);
    }

    public void ShowEffect(bool show, float distance)
    {
        effect.Shown = show;
        if (!show) return;
        // Kept for Rest and Follow, which scale their depth by it. At 40, Rest gives 20, and
        // Follow gives 30 for a pitch of 0 between -10 and 30.
        mDistanceMaxTarget = distance;
        Rest();
    }

    public Vector3 GetGrenadeEffectCenter() => effect.Position;

    void Rest() => Put(0, mDistanceMaxTarget / 2);

    /// <summary>The lower the player looks, the nearer it lies.</summary>
    void Follow(Vector3 angles, float min, float max) => Put(angles.Y, (1 - (angles.X - min) / (max - min)) * mDistanceMaxTarget);

    /// <summary>
    /// Yaw turns about the vertical from the node's position; the node's own rotation plays no
    /// part.
    /// </summary>
    void Put(float yaw, float depth)
    {
        var place = Node.Position + Vector3.Transform(new(0, 0, depth + mBeyondLength), Angles.Turn(0, yaw));
        bool isHilly = Physics.Ray(place with { Y = place.Y + Above }, -Vector3.UnitY, 100, out var ground, Layers.Mask("Ground"));
        // Ground at -3 counts as 0, as does none at all; ground at 2 stays 2.
        place.Y = isHilly ? MathF.Max(ground.Point.Y, 0) : 0;           // floors lie a little above what carries them
        effect.Position = place + new Vector3(0, .1f, 0);
        effect.Rotation = Quaternion.Identity;
    }
}
