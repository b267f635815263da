// Who can't wait for the next wave presses while his shotgun is filled, or holds on when the last one has left. He looks around meanwhile, and
// need not press again when it is there. Who lets go before that has lost no shell.
#load "../showroom/battle.csx"
using QV.Util;
using vettle;

tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
var (shooter, targets) = Fight("1|2|3|4|5", [.. Enumerable.Range(1, 5).Select(id => Put(id, "plate_1", 0, 8, 60))]);
var player = shooter.mCurPlayer!;
bool IsThere() => targets.foundRealTarget(player.curRound) is [{ m_objShape.IsShown: true }, ..] && !Shooter.Trigger.Has(Hold.Wave);

for (int wave = 0; wave < 4; wave++)
{
    bool hits = wave % 2 == 0, holdsOn = wave < 2;
    Until(IsThere, 3);
    Aim(targets.foundRealTarget(wave)[0].m_objShape);
    if (hits) Release();
    else
    {
        targets.foundRealTarget(wave)[0].Killed(0, wave, 1);            // it has left by itself, while he aims at it
        targets.mediator.OnTargetAutoDestory();
    }
    Until(() => player.curRound > wave, 2);
    int shots = player.curArrow;
    if (hits)
    {
        Press(320, 420);
        Expect(Find("filling/ring") != null, "a ring around the crosshair says why he has to wait");
    }
    if (!holdsOn)
    {
        Move(340, 420, .9);
        Release();
    }
    float gone = Time.Now;
    Until(IsThere, 1.8);
    Step(.3);
    Expect(Find("filling/ring") == null, "it has burst");
    Expect(player.curArrow == shots && !shooter.bulletFlying, "between two waves nobody loses a shell");
    if (!holdsOn) continue;
    var before = shooter.aimCtrl.m_aimTrans.LocalAngles;
    Move(360, 420, .1);
    Expect(shooter.aimCtrl.m_aimTrans.LocalAngles != before, "his hand turns the gun without pressing again");
    Release();
    Until(() => player.curArrow > shots, 2);
}
