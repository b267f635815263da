using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>
/// Turns the weapon as the finger wants, and the player who carries it when that is not enough. It works after everything else in
/// a step, so that the picture shows what the finger has just done.
/// </summary>
public sealed class AimController : Component
{
    /// <summary>Seconds that a rifle goes on when the finger rests: weight, but no lag.</summary>
    public const float Resistance_Time = .04f;

    // The same way turns as far however quick it is, so that a long pull ends where the hand expects it.
    const float TouchFactor = 7.05f, Sensitivity = .036f;
    const float AboveTargets = 7;               // degrees; nobody looks for anything higher up in the sky
    const float Return = .2f, Still = .02f;     // share of the way that a step brings the view back, and the angle where it is there
    const float Share = Time.Step / Resistance_Time;            // of what is still to come, a step brings so much

    public Node m_aimTrans = null!, m_parentTrans = null!;      // the weapon, and who carries it
    public Node? m_3dCamera;                                    // turns with the carrier
    public TargetManager? targetMgr;
    public PlayerInfo? curPlayer;

    bool isReturning;
    bool isFirst;                                               // step of an aim
    float kickLasts, kickLeft;                                  // seconds that a kick grows, and those until it fades, which takes as long
    Vector2 mRecoilOffset;                                      // degrees: aside a step, and up a step and second
    Vector2 mRecoilVelocity;
    Vector2 left;                                               // degrees that the finger has asked for, and that are still to come: pitch, yaw
    Vector2 gains = Vector2.One;                                // how willingly they come
    Vector3 lastRotation;
    (Vector3 Weapon, Vector3 Body) pressed, rest;               // the angles when the finger came down, and those to which the view returns
    FloatRange pitchRange, yawRange, bodyPitch = new(-10, 10), bodyYaw = new(-20, 20);

    /// <summary>A finger aims.</summary>
    public bool isTouching { get; private set; }

    /// <summary>Takes the free ranges of the weapon; what carries it has ranges of its own.</summary>
    public void Init(float min_x_rot, float max_x_rot, float min_y_rot, float max_y_rot, PlayerInfo player)
    {
        curPlayer = player;
        (pitchRange, yawRange) = (new(min_x_rot, max_x_rot), new(min_y_rot, max_y_rot));
        var feel = GamePredata.Instance;
        float wider = player.Kind.Swings;
        bodyPitch = feel.HumanVerticalFreeArea;
        bodyYaw = new(feel.HumanHorizontalFreeArea.Min * wider, feel.HumanHorizontalFreeArea.Max * wider);
        if (player.way.StrikesBack) (bodyPitch, bodyYaw) = (new(-20, 20), new(-40, 40));
        if (!player.Kind.FiresOn) Messenger.Broadcast(MsgType.BATTLE_ENTER, this);
    }

    /// <summary>Who has pressed too early has dragged already, and sees at once where that leads.</summary>
    public void BeginTouch()
    {
        (isTouching, isReturning, isFirst, left) = (true, false, true, Vector2.Zero);
        lastRotation = Signed(m_aimTrans.LocalAngles);
        pressed = (lastRotation, Signed(m_parentTrans.LocalAngles));
    }

    public void EndTouch()
    {
        isTouching = false;
        ResetRecoilVelocity();
    }

    /// <summary>While the weapon comes up, it turns a little later, and as far: who has a mouse drags as soon as he presses.</summary>
    public void OnPull() => gains = new(.8f, .9f);
    public void OnAim() => gains = Vector2.One;

    /// <summary>Looks ahead again: smoothly when the player sees it. A new aim goes on from wherever the view has got to.</summary>
    public void OnReset(bool isSeen = false)
    {
        (isTouching, isReturning, left, rest) = (false, isSeen, Vector2.Zero, default);
        if (isSeen) return;
        Look(Vector3.Zero, Vector3.Zero);
        foreach (var turned in (ReadOnlySpan<Node?>)[m_aimTrans, m_parentTrans, m_3dCamera]) turned?.Jump();       // or the scope would glide, and its reticle stand already
    }

    /// <summary>Looks smoothly where the player looked before this touch.</summary>
    public void TakeBack() => (isReturning, rest) = (true, pressed);

    void Look(Vector3 weapon, Vector3 body)
    {
        m_aimTrans.LocalAngles = weapon;
        m_parentTrans.LocalAngles = body;
        if (m_3dCamera != null) m_3dCamera.LocalAngles = body;      // both turn about one point
    }

    /// <summary>Who presses while his weapon is filled aims from where he looks, so the view waits with him. A new wave wants to be seen.</summary>
    static bool IsSameWave => !DragProcessor.Trigger.Has(Hold.Wave);

    void GoBack()
    {
        var weapon = (Signed(m_aimTrans.LocalAngles) - rest.Weapon) * (1 - Return);
        var body = (Signed(m_parentTrans.LocalAngles) - rest.Body) * (1 - Return);
        isReturning = weapon.Length() + body.Length() > Still;
        Look(isReturning ? rest.Weapon + weapon : rest.Weapon, isReturning ? rest.Body + body : rest.Body);
    }

    /// <summary>Says how the gun kicks: aside by up to so many degrees a step, up by so many a step and second, and for so long.</summary>
    public void InitOffsetData(float offset_x, float offset_y, float offsetTime) =>
        (mRecoilOffset, kickLasts) = (new(offset_x, offset_y), offsetTime / 2);

    /// <summary>A shot of a machine gun lifts the aim a little, and the player has to hold against it.</summary>
    public void ShootWithRecoil() => (kickLeft, mRecoilVelocity) = (kickLasts, Vector2.Zero);

    /// <summary>The gun rests.</summary>
    public void ResetRecoilVelocity() => (kickLeft, mRecoilVelocity) = (-kickLasts, Vector2.Zero);

    void Kick()
    {
        if (kickLeft <= -kickLasts) return;
        kickLeft -= Time.Delta;
        mRecoilVelocity = new(mRecoilVelocity.X + (kickLeft >= 0 ? -mRecoilOffset.Y : mRecoilOffset.Y) * Time.Delta, Chance.Between(-mRecoilOffset.X, mRecoilOffset.X));
        lastRotation += new Vector3(mRecoilVelocity, 0);
    }

    // ---------------------------------------------------------------- the step

    protected override void LateUpdate()
    {
        if (isReturning && !(InputHelper.IsPress && IsSameWave)) GoBack();
        if (!isTouching || curPlayer == null || !InputHelper.IsPress) return;
        Swing(isFirst ? (InputHelper.TouchPos - DragProcessor.DragStartPos).AsVector2() : Input.Touches[0].Movement);
        isFirst = false;
        Kick();
        TurnBoth();
    }

    /// <summary>A shotgun follows the finger. A rifle has weight, and goes on a little when the finger rests.</summary>
    void Swing(Vector2 move)
    {
        bool follows = Follows(curPlayer!.weaponType);
        left += Push(move, curPlayer.weaponType) / (follows ? 1 : Share);
        var by = follows ? left : left * gains * Share;
        left -= by;
        lastRotation.X += by.X;
        lastRotation.Y += curPlayer!.curHand == Hand.RightHand ? by.Y : -by.Y;      // the left one holds everything mirrored
    }

    public static bool Follows(Global.WeaponType weapon) => WeaponKind.Of(weapon).IsLight && ContrastTest.noSistance;

    /// <summary>What a movement of the finger does to a weapon: it turns by so many degrees, or if it has weight, so much faster.</summary>
    public static Vector2 Push(Vector2 move, Global.WeaponType weapon)
    {
        var feel = GamePredata.Instance;
        var ratio = weapon switch
        {
            _ when !Follows(weapon) => TouchFactor * feel.HumanRotRatio,
            Global.WeaponType.Machinegun => new(Sensitivity * feel.CsGunSensitivity),
            _ => new(Sensitivity * feel.ShotgunSensitivity),
        };
        return ratio * new Vector2(-move.Y, move.X);
    }

    /// <summary>How far a finger drags a rifle to turn it by so many degrees, to the right and up.</summary>
    public static Vector2 WayOf(Vector2 turn) =>
        turn == Vector2.Zero ? turn : turn * (turn.Length() / (Push(turn, Global.WeaponType.Riflt).Length() * Resistance_Time / Time.Step));

    /// <summary>What goes beyond the weapon's range turns the player, as far as he can turn.</summary>
    void TurnBoth()
    {
        var body = Signed(m_parentTrans.LocalAngles);
        var wanted = body + new Vector3(Beyond(lastRotation.X, pitchRange), Beyond(lastRotation.Y, yawRange), 0);
        var angles = new Vector3(Clamp(wanted.X, bodyPitch with { Min = Highest(body.X) }), Clamp(wanted.Y, bodyYaw), 0);
        if (angles.X != wanted.X) left.X = 0;               // so that it comes back at once
        if (angles.Y != wanted.Y) left.Y = 0;
        lastRotation = new(Clamp(lastRotation.X, pitchRange), Clamp(lastRotation.Y, yawRange), lastRotation.Z);
        Look(lastRotation, angles);
        if (curPlayer!.tempWeaponType == Constants.TemporaryWeaponType.Grenade)
            Messenger.Broadcast(MsgType.GRENADE_MOVE_EFFECT, angles, bodyYaw.Min, bodyYaw.Max);
    }

    /// <summary>The pitch up to which there is something to see. Who looks higher already, because a target has gone, may do so.</summary>
    float Highest(float now)
    {
        if (targetMgr == null || curPlayer == null) return bodyPitch.Min;
        float highest = 0;
        foreach (var target in targetMgr.GetRoundTargets(curPlayer.curRound))
        {
            if (target.IsDead || !target.transCenter.Exists()) continue;
            var way = m_parentTrans.Parent!.ToLocal(target.transCenter.Position) - m_parentTrans.LocalPosition;
            highest = MathF.Min(highest, MathF.Atan2(-way.Y, new Vector2(way.X, way.Z).Length()) / Angles.Degree);
        }
        return MathF.Max(bodyPitch.Min, MathF.Min(highest - AboveTargets, now));
    }

    /// <summary>How far a line of sight passes the nearest target, in the target's own sizes.</summary>
    public float NearestTarget(Vector3 eye, Vector3 crosshair)
    {
        float nearest = float.MaxValue;
        var sight = crosshair - eye;
        if (targetMgr == null || curPlayer == null || MathF.Abs(sight.Z) < 1e-5f) return nearest;
        foreach (var target in targetMgr.GetRoundTargets(curPlayer.curRound))
        {
            if (!target.isRealTarget || target.IsDead || !target.transCenter.Exists()) continue;
            var centre = target.transCenter.Position;
            var there = eye + sight * ((centre.Z - eye.Z) / sight.Z);
            nearest = MathF.Min(nearest, Vector3.Distance(there, centre) / target.radius);
        }
        return nearest;
    }

    static float Signed(float angle) => Angles.Wrap(angle) is var a && a > 180 ? a - 360 : a;
    static Vector3 Signed(Vector3 angles) => new(Signed(angles.X), Signed(angles.Y), Signed(angles.Z));
    static float Clamp(float value, FloatRange range) => Math.Clamp(value, range.Min, range.Max);
    static float Beyond(float value, FloatRange range) => value - Clamp(value, range);
}
