// Items that the player brings into a level work by themselves: one slows the targets, one is thrown, one shoots three times. His own
// weapon stays his.
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var player = Player.instance;
int own = player.GetWeaponInUse(Global.WeaponType.Riflt);
Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [901, 906, 908], false, 0);
foreach (var row in DataManager.Instance.csvData!.TargetData.Where(t => t.ID / 10000 == 1))         // low, far enough and apart for a throw
    (row.PosX, row.PosY, row.PosZ) = (row.PosX * 3, -10, row.ResourceName == "plate_1" ? 50 : 90);
StaticObjectManager.LoadBattleField();
Until(() => SoundManager("heartbeat_fast"), 15);
Expect(Shooter.Trigger.Held == Hold.None && TargetManager.Instance(null)!.foundRealTarget(0).Exists(static t => t.m_objShape.IsShown),
    "time is slow and the heart is heard, but not before he sees targets and may shoot");
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var shooter = World.FindAny<Shooter>()!;
var battle = shooter.mCurPlayer!;
Shot("items");
Expect(battle.tempWeaponType == Constants.TemporaryWeaponType.Grenade && !StaticObjectManager.isSwaping, "the first lent weapon is there when the battle begins");
Step(.4);

// The firecracker lands where the ring lies.
var prey = TargetManager.Instance(null)!.foundRealTarget(0).MinBy(t => t.transCenter.Position.Z)!.transCenter;
Press(320, 420);
var ring = World.FindAny<GrenadeAttackRangeCtrl>()!;
Until(() => shooter is { Status: Shooter.Shoot_Status.Aiming, aimStatus: Shooter.Aiming_Status.Aim_End }, 3);
System.Numerics.Vector2 finger = new(320, 420);
for (int i = 0; i < 900 && Far().Length() > .5f; i++)
{
    finger = System.Numerics.Vector2.Clamp(finger + Far(), new(10), new(630, 1000));
    Move(finger.X, finger.Y);
}
Shot("firecracker");
Expect(Far().Length() < 2, $"the ring follows the finger, but {Far()} is left");
Expect(System.Numerics.Vector3.Distance(ring.effect.Position, shooter.EndOfSight()) < 20, $"and lies where he looks: {ring.effect.Position}, {shooter.EndOfSight()}");
Release();
Until(() => battle.weapon!.id == own, 8);
Shot("thrown");
Expect(battle.curScore > 0 && battle.curArrow == 0, "it hits, and costs no shot of the level");
Expect(player.GetWeaponInUse(Global.WeaponType.Riflt) == own, "what was lent is nobody's own");

// The next one comes then: the pistol shoots three at a time. All its hits count together, once nothing is left.
Until(() => battle.tempWeaponType == Constants.TemporaryWeaponType.Pistol && !StaticObjectManager.isSwaping, 3);
Step(.4);
Until(() => !SoundManager("heartbeat_fast"), 11);
int before = battle.curScore;
while (TargetManager.Instance(null)!.foundRealTarget(0).FirstOrDefault() is { } next)
{
    int left = battle.useItemCurShootCount;
    Expect(battle.curScore == before, "its points come later");
    Aim(next.m_objShape);
    if (left == 3) Shot("pistol");
    Release();
    Until(() => battle.useItemCurShootCount < left, 5);
    Expect(battle.useItemCurShootCount == left - 1 && battle.curShootDataDict.Count == 3, "a volley is one shot, and has three bullets");
    Expect(next.IsDead, "the first of them goes where it is aimed");
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle || shooter.isStopShoot, 5);
}
Expect(battle.curScore == 30 && battle.curArrow == 0, "all of them count, though shots were left");
Until(() => World.FindAny<SettlePanel>() != null, 6);
Expect(player.GetWeaponInUse(Global.WeaponType.Riflt) == own, "what was lent is nobody's own");

bool SoundManager(string name) => QV.Sound.SoundManager.IsPlaying(name);

System.Numerics.Vector2 Far()
{
    var way = prey.Position - ring.GetGrenadeEffectCenter();
    return new(way.X, way.Z);
}
