// A level brings its field, the weapon and all that the player carries; a projectile flies, hits and sticks while a camera rides along.
using System.Numerics;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() != null, 8);
var shooter = World.FindAny<Shooter>()!;
Expect(Scenes.Current.Name == "Bake_Military2" && StaticObjectManager.goField.Exists(), "the field is there");
Expect(shooter.armCtrl.Exists() && shooter.armCtrl.Node.IsBelow(shooter.aimCtrl.Node), "the weapon is in the player's hands");
Expect(StaticObjectManager.goCrossHair!.Name == "Crosshair(Clone)", "a rifle has the ordinary crosshair");
Step(.2);
Shot("begins");

// A battle of its own, with one row of targets.
var tables = DataManager.Instance.csvData!;
var level = tables.GetLevelByID(1)!;
var mediator = new ShootMediator(shooter.Node)
{
    challenge = tables.GetChallengeDataByID(1)!,
    CurPlayer = new() { choosenFieldID = 1 },
    baseView = new() { transTarget = new(TargetManager.GroupName) { LocalPosition = new(level.posX, level.posY, level.posZ) } },
};
var targets = TargetManager.Instance(mediator)!;
targets.load(tables.GetFieldDataByID(1)!.RoundFactorGroupID, "", null, 0);
targets.showRoundTarget(0);
Step(.7);
targets.roundCollision(0, true);

var arrows = ArrowManager.getInstance(new(100, "Arrow", "none", "bone_jiantou", "tail_jiantou", "jian"), 3);
shooter.camTrack.loadEnvCollisionFx();

// Shoots in a straight line from the crosshair, and answers how long everything took.
float Fire(Vector3 at, TrackShot track)
{
    var eye = shooter.eyeCamera.Node.Position;
    var from = eye + Vector3.Normalize(at - eye) * 2;
    Expect(Physics.Ray(from, at - eye, 500, out var hit), "there is something to shoot at");
    float time = Vector3.Distance(hit.Point, from) / shooter.armCtrl.bulletSpeed;
    var target = targets.foundTarget(0, hit.Collider);
    var data = ShootData.GetData(QV.Data.CommonDefines.getMaterial(hit.Collider.Node.Tag), QV.Data.CommonDefines.getHitType(Layers.Name(hit.Collider.Node.Layer)), 0, from,
        hit.Point, hit.Point, (from + hit.Point) / 2, time);
    data.weaponId = 1;
    if (target != null) data.listResults.Add(ShootResult.GetData(target.ID, Vector3.Normalize(at - eye), hit.Point, time, -1, 10, hit.Collider));
    data.containUnPenetrative = target?.IsStopArrowMoving() ?? false;
    ArrowObject? arrow = null;
    arrows.getArrow(a => arrow = a);
    arrow!.final_to = target;
    bool isOver = false;
    shooter.camTrack.CameraTrackFinished = () => isOver = true;
    (shooter.eyeCamera.On, shooter.gunCamera.On, shooter.camTrack.m_camera.On) = (false, false, true);
    float start = Engine.Time.Now;
    arrow.Shoot(data, targets, shooter.camTrack);
    shooter.camTrack.OnTrackEx(data, arrow.m_transHeader, targets, true);
    Step(time / 2);
    Shot($"{track.Name}-flies");
    Until(() => target?.IsDead ?? shooter.camTrack.curStatus == LocalMoveCamera.status.Focus, 3);
    Step(.25);
    Shot($"{track.Name}-arrives");
    Until(() => isOver, 2);
    Expect(Vector3.Distance(arrow.m_transHeader!.Position, hit.Point) < .6f || target != null, "it lies where it was aimed");
    shooter.camTrack.OnReset();
    (shooter.eyeCamera.On, shooter.gunCamera.On) = (true, true);
    return Engine.Time.Now - start;
}

record TrackShot(string Name);

foreach (var (i, target) in targets.foundRealTarget(0).Index())
{
    float took = Fire(target.transCenter.Position, new($"hit{i}"));
    Expect(target.IsDead, "the target falls");
    Expect(took is > 1 and < 2.5f, $"the battle goes on soon, after {took} s");
}
Fire(new(3, 0, 50), new("miss"));
Shot("after");

// Back in the menu nothing of the battle is left but what is kept.
StaticObjectManager.safeReuse();
StaticObjectManager.safeFree();
Scenes.Load("Game");
Step();
Expect(StaticObjectManager.goArm.Exists() && StaticObjectManager.goBow.Exists() && !StaticObjectManager.goField.Exists(), "the arm waits for the next battle");

// A level whose weapon is missing leads back to the menu, and the next one can be entered.
Player.instance.SetWeaponInUse(1);
var rifle = tables.GetWeaponByid(1)!;
string source = rifle.srcName;
rifle.srcName = "Weapons/none";
PrventMultipleCall.entry();
StaticObjectManager.LoadBattleField();
Until(() => !PrventMultipleCall.entry(), 5);
Until(() => Scenes.Current.Name == "Game", 2);
Expect(World.FindAny<Shooter>() == null, "no battle has begun");
rifle.srcName = source;
StaticObjectManager.safeFree();
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() != null, 8);

// Weapons change in the midst of it, one at a time.
var answers = new List<bool>();
Routine.Start(StaticObjectManager.SwapWeapon(23, answers.Add));
Routine.Start(StaticObjectManager.SwapWeapon(30, answers.Add));
Until(() => answers.Count == 2, 2);
Expect(answers is [false, true], "the second wish is refused while the first one is fulfilled");
Expect(StaticObjectManager.goCrossHair!.Name == "CrosshairShotgun(Clone)", "each weapon has its crosshair");
