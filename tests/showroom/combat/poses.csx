// Somebody of the night shift on his way, hit, at rest, striking and down, as he is in a night. A number picks him: 0 walker, 1 showman, 2 robot,
// 3 nutcracker.
#load "../../shift.csx"
using System.Numerics;
using QVCore;
using vettle;

const int First = 7019000;
(string Name, int Way, float Height)[] all = [("night_walker", 1, 8), ("showman", 3, 13), ("night_robot", 4, 8), ("nutcracker", 6, 8.5f)];
var (name, way, tall) = all[Numbers.Count > 0 ? Numbers[0] : 0];
ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var tables = DataManager.Instance.csvData!;
var level = tables.GetLevelByID(NightShift.Stage)!;
tables.TargetGroup.RemoveAll(static member => member.GroupID == NightShift.Stage);
tables.TargetData.Add(new() { ID = First, ResourceName = name, Life = 300, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way });
tables.TargetGroup.Add(new() { ID = First, GroupID = NightShift.Stage, TargetID = First });
(level.roundTargetIds, level.roomWaves) = ($"{First}", [1]);
tables.Index();
LevelEntry.EnterCombat(NightShift.Stage);
var player = BeginNight().mCurPlayer!;
var target = TargetManager.Instance(null)!.GetRoundTargets(0)[0];
var toy = target.m_objShape;
var (main, eye) = (Camera.Main!.Node, new Node("eye"));
eye.Add(new Camera { Order = 50, Fov = 30, Mask = ~Layers.Mask(["Weapon"]) });

void Photo(string what)
{
    foreach (var fence in World.Roots.Select(static r => r.FindDeep("fence")).OfType<Node>()) fence.Shown = false;
    foreach (var screen in World.Roots.SelectMany(static r => r.GetAll<Canvas>())) screen.Node.Shown = false;
    var at = toy.Position;
    eye.Position = at + Vector3.Normalize((main.Position - at) with { Y = 0 }) * tall * 2.9f + new Vector3(0, tall * .6f, 0);
    eye.Rotation = Angles.Look(at + new Vector3(0, tall * .42f, 0) - eye.Position);
    Step();
    Shot($"{name}-{what}");
}

void Strike(int damage)
{
    var collider = toy.GetAll<Collider>().MinBy(c => Vector3.Distance(c.Bounds.Centre, target.transCenter.Position))!;
    var (from, at) = (main.Position, collider.Bounds.Centre);
    var shot = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, target.round, from, at, at, at, 0);
    (shot.hitDamage, shot.baseDamage) = (damage, damage);
    shot.listResults.Add(ShootResult.GetData(target.ID, Vector3.Normalize(at - from), at, 0, -1, target.targetCtrl!.GetScore(collider), collider));
    target.MultiOnCollider(shot, shot.listResults[0], 0);
}

Until(() => toy.IsShown && toy.Position.Z < 62, 30);
Photo("1-walks");
Strike(25);
Step(.15);
Photo("2-hit");
Until(() => toy.GetBelow<NavAgent>() is { IsMoving: false }, 40);
Step(.7);
Photo("3-rests");
int life = player.curHp;
Until(() => player.curHp < life || World.FindAny<SkillBulletController>() is { Node.IsShown: true }, 15);
Photo("4-strikes");
Strike(900);
Step(.55);
Photo("5-down");
