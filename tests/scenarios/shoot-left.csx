// With the weapon in his left hand he hits as well, and so he does when it has come back.
#load "../showroom/battle.csx"
using QV.Util;
using vettle;

var (shooter, targets) = Fight("1", Put(1, "dummy_rail", 6, 11, 45));
var target = targets.GetRoundTargets(0)[0];
target.Life = 9999;
foreach (var hand in new[] { Hand.LeftHand, Hand.RightHand })
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, bulletFlying: false }, 5);
    shooter.switchHand(hand);
    Step(.2);
    Shot($"{hand}");
    Aim(target.transCenter);
    Expect(shooter.IsOnTarget, $"his {hand} leads to the target");
    shooter.switchHand(hand == Hand.LeftHand ? Hand.RightHand : Hand.LeftHand);
    Expect(shooter.mCurPlayer!.curHand == hand, "nobody changes hands while he aims");
    Release();
    Until(() => shooter.mCurPlayer!.curShoot is { getHited: true }, 3);
    Step(1);
}
