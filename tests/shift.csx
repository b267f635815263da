// Plays nights in the toy works with the mouse alone.
using System.Numerics;
using QV.Util;
using QVCore;
using vettle;

const float Middle = 320, Height = 560, Edge = 40;

/// Somebody's hand: seconds until it goes for somebody else, degrees by which it trembles, how quickly it follows, and whether it goes for hats.
record Habit(float Notices, float Trembles, float Follows, bool Hats);

Habit ordinary = new(.35f, 1.1f, .14f, false), calm = new(.5f, .5f, .14f, true), slow = new(5f, 5f, .03f, false), habit = ordinary;

/// Waits until the player may fire.
Shooter BeginNight()
{
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } && DragProcessor.IsActivated, 20);
    return World.FindAny<Shooter>()!;
}

bool IsNightOver() => World.Roots.Any(static r => r.Get<IModeResult>() != null);

/// Fires at whoever is dangerous until the night is over, as an ordinary hand does.
void Fight(Shooter shooter, double seconds = 400, Action? each = null)
{
    TargetObject? target = null;
    Node? goal = null;
    float wait = 0, way = 0;
    for (float start = Time.Now; !IsNightOver();)
    {
        Expect(Time.Now - start < seconds, $"the night ends within {seconds} s");
        each?.Invoke();
        if (target is not { IsDead: false, m_objShape.IsShown: true })
        {
            target = Danger(shooter);
            wait = habit.Notices;
            goal = habit.Hats ? target?.m_objShape.FindDeep("head") : null;
        }
        if (target == null || !DragProcessor.IsActivated || Shooter.Trigger.Held != Hold.None && Shooter.Trigger.Held != Hold.Filling)
        {
            if (Input.Touches.Count > 0) Release();
            Step();
            continue;
        }
        if ((wait -= Time.Step) > 0)
        {
            Step();
            continue;
        }
        way += Time.Step * 5;
        var beside = new Vector2(MathF.Sin(way * 1.3f) + MathF.Sin(way * 2.9f), MathF.Cos(way * 1.7f)) * habit.Trembles / 2;
        var turn = Seen(shooter, (goal ?? target.transCenter).Position) + beside - Seen(shooter, shooter.m_transScopePos!.Position);
        Turn(turn * habit.Follows);
    }
    if (Input.Touches.Count > 0) Release();
}

// Pies first, then whoever is closest.
TargetObject? Danger(Shooter shooter) => TargetManager.Instance(null)!.GetRoundTargets(shooter.mCurPlayer!.curRound)
    .Where(static t => t is { IsDead: false, m_objShape.IsShown: true } && t.mMonsterType is not (Global.MonsterType.Box or Global.MonsterType.Blast))
    .MinBy(static t => t.aniPlayer is SkillBulletController ? 0 : t.m_objShape.Position.Length());

Vector2 Seen(Shooter shooter, Vector3 point)
{
    var way = point - shooter.eyeCamera.Node.Position;
    return new Vector2(MathF.Atan2(way.X, way.Z), MathF.Atan2(way.Y, way.Z)) / Angles.Degree;
}

// Moves the finger so far that the gun turns by some degrees. At the edge of the screen it begins anew.
void Turn(Vector2 degrees)
{
    if (Input.Touches.Count == 0)
    {
        Press(Middle, Height);
        Step();
        return;
    }
    var move = degrees == Vector2.Zero ? degrees : degrees * (degrees.Length() / AimController.Push(degrees, Global.WeaponType.Machinegun).Length());
    var finger = Input.Pointer + move;
    if (finger.X is < Edge or > 640 - Edge || finger.Y is < Edge or > 1000 - Edge)
    {
        Release();
        return;
    }
    Move(finger.X, finger.Y);
}
