// A rifle's round: a row of panes, a miss, an empty clip, a shot thought better of, another weapon, and the camera that rides along.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

const int Clip = 5;
TargetDataDefine Pane(int id, float x, float z)
{
    var pane = Put(id, "pane_1", x, 9, z);
    pane.Attrib = (int)TargetAttribs.IsPenetrative;
    return pane;
}
var (shooter, targets) = Fight("1&2&3&4&5&6", Pane(1, 0, 40), Pane(2, 0, 48), Pane(3, 0, 56), Put(4, "plate_1", 0, 8, 64),
    Put(5, "plate_1", 9, 8, 60), Put(6, "plate_1", -9, 8, 60));
var player = shooter.mCurPlayer!;
int slow = 0;
TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
bool IsReady() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false } && QV.Util.DragProcessor.IsActivated;

// Counts what happens in which frame, from the release on.
int released = 0, fired = 0, launched = 0;
Messenger.AddListener<ShootData>("SHOOT_GO", _ => fired = Time.Frame);
shooter.OnStatusChanged += status => released = status == Shooter.Shoot_Status.Loosing ? Time.Frame : released;

void Fire()
{
    int before = player.curArrow;
    (launched, var hasRidden, var wasSlow) = (0, false, false);
    Release();
    while (player.curArrow == before)
    {
        Step();
        if (launched == 0 && shooter.camTrack.curStatus == LocalMoveCamera.status.Track) launched = Time.Frame;
        hasRidden |= shooter.camTrack.m_camera.On;
        wasSlow |= Engine.Time.Scale < 1;
        Expect(Time.Frame - released < 80, "nobody waits longer than 1.3 s");
    }
    Expect(hasRidden, "the camera rides along with each shot, whether it hits or not");
    if (wasSlow) slow++;
    var frames = (fired - released, launched - released);
    Expect(frames == (0, 3), $"it fires and flies {frames} frames after the release");
}

Aim(At(4).m_objShape);
Shot("row-aimed");
Fire();
bool isThrough = player.curShoot!.listResults.Count == 4 && Enumerable.Range(1, 4).All(id => At(id).IsDead);
Expect(isThrough, "a shot goes through panes, and ends in the plate behind them");
Expect(player.curScore > 0 && player.combo == 1, "all of them count, and the shot once for the crown");
Shot("row-hit");

// Beside everything.
Until(IsReady, 5);
int score = player.curScore;
Press(320, 420);
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 4);
Move(400, 420, .2);
Step(.3);
Fire();
Expect(player.curScore == score && !player.curShoot!.getHited, "who aims beside it, misses");

// Over the button, the weapon goes down without a shot.
Until(IsReady, 5);
Press(320, 420);
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 4);
var cancel = Pointer.MiddleOf(World.FindAny<ShootView>()!.btnCancel)!.Value;
Move(cancel.X, cancel.Y, .2);
Release();
Until(IsReady, 2);
Expect(player.curArrow == 2 && !shooter.bulletFlying, "that costs nothing");

// The clip is empty, and full again.
for (int shot = player.curArrow; shot < Clip; shot++)
{
    Press(320, 420);
    Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 4);
    Fire();
    if (shot < Clip - 1) Until(IsReady, 5);
}
Expect(shooter.isFillingBullet, "an empty clip is filled");
Until(IsReady, 12);
Expect(player.bulletsInClip == Clip, "to the last bullet");

// A stronger rifle in the midst of it.
bool isSwapped = false;
Routine.Start(StaticObjectManager.SwapWeapon(16, done => isSwapped = done));
Until(() => isSwapped, 3);
Step(.4);
Aim(At(5).m_objShape);
Fire();
Expect(At(5).IsDead && player.curShoot!.weaponId == 16, "the other weapon hits as well");
Expect(slow == 0, "time runs on");

// The last target decides the level, and time is slow for it.
Until(IsReady, 5);
Aim(At(6).m_objShape);
Fire();
Expect(slow == 1, "time is slow for the shot that decides");
Until(() => World.FindAny<GameWinSettle>() != null || World.FindAny<FailPanel>() != null || World.FindAny<ResurrectionPanel>() != null, 8);
