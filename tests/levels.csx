#load "map.csx"
#load "files.csx"
// Loses and wins levels with the mouse alone.
using System.Numerics;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

// The map ends at the first number that is missing, unless the level before stands in for it.
void Bridge(int upTo)
{
    var tables = DataManager.Instance.csvData!;
    for (int id = 2; id < upTo; id++)
    {
        if (tables.GetLevelByID(id) != null) continue;
        StandIn(tables.Level, id);
        StandIn(tables.ChallengeData, id);
        StandIn(tables.FieldData, id);
        tables.Index();
    }
}

void StandIn<T>(List<T> rows, int id) where T : new()
{
    var row = new T();
    foreach (var field in typeof(T).GetFields()) field.SetValue(row, field.GetValue(rows[id - 2]));
    typeof(T).GetField("ID")!.SetValue(row, id);
    rows.Insert(id - 1, row);
}

/// Without the way over the map.
Shooter BeginLevel(int level, params List<int> items)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, items, false, 0);
    StaticObjectManager.LoadBattleField();
    return Begin();
}

Shooter Begin()
{
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } || Find("front/all") != null, 20);
    if (Find("front/all") != null)
    {
        Step(1);
        Shot("stranger");
        Tap("front/all");
    }
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false } && DragProcessor.IsActivated, 20);
    return World.FindAny<Shooter>()!;
}

// All shots go past everything.
void Lose(Shooter shooter, int level)
{
    var nothing = new Node("nothing") { LocalPosition = new(-27, 13, 60) };
    for (float start = Time.Now; World.FindAny<FailPanel>() == null && !IsOver();)
    {
        Expect(Time.Now - start < 120, $"level {level} can be lost");
        if (World.FindAny<ResurrectionPanel>() != null)
        {
            Step(1);
            Tap("panel/up");
            Step(.2);
        }
        else if (DragProcessor.IsActivated && shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false })
        {
            Aim(nothing);
            Release();
        }
        Step(.1);
    }
    Step(1.5);
}

// Each shot goes for the best part of something that can be seen, or with a shotgun for the middle of a bunch. Points may be enough before gold is.
void Win(Shooter shooter, int level, double thinks = 0, int enough = int.MaxValue)
{
    for (float start = Time.Now; !IsOver() && shooter.mCurPlayer!.curScore < enough;)
    {
        Expect(Time.Now - start < 150 && World.FindAny<ResurrectionPanel>() == null, $"level {level} can be won");
        if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && Best(shooter) != null)
        {
            Step(thinks);
            if (Best(shooter) is not { } part) continue;
            var goal = Upwind(shooter, shooter.mCurPlayer!.weaponType == Global.WeaponType.Shotgun ? Bunch(shooter) : part.Node);
            try
            {
                Aim(goal, within: .1f, letsGo: true);
                if (IsFree(shooter, part)) Release();
            }
            catch (Drive.Failure) when (!goal.IsShown || !DragProcessor.IsActivated || shooter.mCurPlayer!.IsTimed && World.FindAny<ShootView>() is not { timerEnable: true })
            {
                Input.Cancel();                 // it has left, and a new wave wants a new touch
            }
        }
        Step(.1);
    }
    Release();                                      // time may be up while one still aims
}

// Fells a whole wave, and the next one comes.
void Clear(TargetManager targets, int wave)
{
    for (int lives = 2; lives > 0; lives--) foreach (var target in targets.foundRealTarget(wave)) target.Killed(0, wave, 1);
    targets.mediator.OnTargetAutoDestory();
}

bool IsOver() => World.FindAny<SettlePanel>() != null || World.FindAny<CountdownSettlement>() != null || World.Roots.Any(static r => r.Get<IModeResult>() != null);

IEnumerable<TargetObject> Standing(Shooter shooter) => TargetManager.Instance(null)!.foundRealTarget(shooter.mCurPlayer!.curRound)
    .Where(t => t is { IsWait: false, m_objShape.IsShown: true, targetCtrl.TcType: TargetController.ObstacleType.None } && IsInView(t) && IsGrown(t));

// A new wave grows out of nothing, as does what a machine fires, and what is fastened to somebody small would be thrown far away.
bool IsGrown(TargetObject target)
{
    var world = target.m_objShape.ToWorld;
    float full = target.m_targetData.Scale * (target.FatherObj?.m_targetData.Scale ?? 1);
    return new Vector3(world.M21, world.M22, world.M23).Length() > .9f * full;
}

// Some ride in from beyond the edges.
bool IsInView(TargetObject target) => target.transCenter.Position is var at && MathF.Abs(at.X) < .557f * MathF.Tan(LensOf(target) / 2 * Angles.Degree) * at.Z;

float LensOf(TargetObject target) => DataManager.Instance.csvData!.GetLevelByID(target.m_targetData.ID / 10000)?.fov ?? 50;

// Where a shell brings most: on a target, or between two. It moves as the first of them does.
Node Bunch(Shooter shooter)
{
    static float Half(TargetObject t) => t.targetCtrl!.colliders[0].collider.Bounds.High.X - t.transCenter.Position.X;
    int Pays(TargetObject t) => shooter.mCurPlayer!.IsTimed ? 1 : t.targetCtrl!.colliders.Max(p => p.score);
    var targets = Standing(shooter).Select(t => (Own: t, At: t.transCenter.Position, Half: Half(t), Pays: Pays(t))).ToArray();
    int Taken(Vector3 at) => targets.Sum(t => Vector3.Distance(t.At, at) < GamePredata.Instance.ShotgunRange * at.Z + t.Half * .8f ? t.Pays : 0);
    var best = targets.SelectMany(a => targets.Select(b => (a.Own, At: (a.At + b.At) / 2))).MaxBy(place => Taken(place.At));
    var bunch = new Node("bunch") { LocalPosition = best.At };
    bunch.SetParent(best.Own.transCenter);
    return bunch;
}

Collider? Best(Shooter shooter) => Standing(shooter)
    .SelectMany(t => t.targetCtrl!.colliders).OrderByDescending(p => p.score).Select(p => p.collider).FirstOrDefault(c => IsFree(shooter, c));

// Nothing stands before it. While nobody aims, shots would pass all targets, but not what hides them.
bool IsFree(Shooter shooter, Collider part)
{
    var eye = shooter.eyeCamera.Node.Position;
    var way = part.Bounds.Centre - eye;
    return !Physics.Ray(eye, way, way.Length() - .5f, out var hit) || hit.Collider.Node.Tag == "target" && hit.Collider == part;
}

// Where to aim, so that the wind carries a shot to its target.
Node Upwind(Shooter shooter, Node target)
{
    var wind = Wind(shooter, target.Position);
    if (wind == Vector3.Zero) return target;
    var mark = new Node("upwind", target);
    mark.Position = target.Position - wind;
    return mark;
}

// How far the wind takes a shot on its way to a place.
Vector3 Wind(Shooter shooter, Vector3 to)
{
    var eye = shooter.eyeCamera.Node.Position;
    var wind = WindManager.Instance.WindWithRotation(shooter.Node.Parent ?? shooter.Node);
    return wind * (Vector3.Distance(eye, to) / Vector3.Distance(eye, shooter.m_transScopePos!.Position));
}
