// A real battle on the meadow, with targets that a scenario puts up itself: #load "../showroom/battle.csx"
using QVCore;
using vettle;

const float EyeHeight = 12.75f;
const int Stage = 1;

vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var tables = DataManager.Instance.csvData!;

// A target by its model, at a place in the field: right, height, distance.
TargetDataDefine Put(int id, string model, float x, float y, float z) =>
    new() { ID = id, ResourceName = model, Life = 1, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, PosX = x, PosY = y - EyeHeight, PosZ = z };

// Begins the battle, with the rounds as a level names them: "1&2|3". Whoever no round names is there for others to bring.
(Shooter, TargetManager) Fight(string rounds, params TargetDataDefine[] rows)
{
    tables.TargetGroup.RemoveAll(member => member.GroupID == Stage);
    tables.TargetData.AddRange(rows);
    var (level, rules) = (tables.GetLevelByID(Stage)!, tables.GetChallengeDataByID(Stage)!);
    (level.roundTargetIds, rules.Condition, rules.ConstraintValue) = (rounds, [500, 600, 700], 50);
    foreach (int id in RoundTarget.GetRoundTargetDict(rounds).Keys)
        tables.TargetGroup.Add(new() { ID = id, GroupID = Stage, TargetID = id });
    tables.Index();
    if (Core.Player.maxlevel == 0) Tap("splash/enter");
    else LevelEntry.Enter(Stage);               // the title would show the map first
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } || Find("front/all") != null, 12);
    if (Find("front/all") != null) Tap("front/all");            // somebody is introduced
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 2);
    Camera.Main!.Node.Add(new Keys());
    Step(.5);
    return (World.FindAny<Shooter>()!, TargetManager.Instance(null)!);
}

// A hit on a part of a target, as a shot from the player's eye would bring it.
void Hit(TargetObject target, string part)
{
    var collider = target.m_objShape.FindDeep(part)!.Get<Collider>()!;
    var (eye, at) = (Camera.Main!.Node.Position, collider.Bounds.Centre);
    var shot = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, target.round, eye, at, at, at, 0);
    int score = target.targetCtrl!.GetScore(collider);
    shot.listResults.Add(ShootResult.GetData(target.ID, System.Numerics.Vector3.Normalize(at - eye), at, 0, -1, score, collider));
    target.MultiOnCollider(shot, shot.listResults[0], 0);
}

/// What nobody but a developer may do, and only here: A begins a scan, and Z lets bombs go off.
public sealed class Keys : Component
{
    protected override void Update()
    {
        if (Input.IsHeld(Engine.Key.A)) Workbench.ScanEffectController.BeginScan();
        if (Input.IsHeld(Engine.Key.Z)) foreach (var bomb in World.Roots.SelectMany(static root => root.GetAll<TimeBombTarget>())) bomb.AutoDestTime = MathF.Min(bomb.AutoDestTime, .2f);
    }
}
