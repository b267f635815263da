// Somebody who can't wait taps all the time while his weapon is filled. It shoots afterwards all the same, and the next wave comes.
// But there is none for who has no shot left.
#load "../showroom/battle.csx"
using vettle;

var (shooter, targets) = Fight("1&2|3|4",
    Put(1, "plate_1", 0, 8, 60), Put(2, "plate_1", 7, 8, 60), Put(3, "plate_1", 5, 8, 60), Put(4, "plate_1", 0, 8, 60));
var player = shooter.mCurPlayer!;
player.currClipCapcity = player.bulletsInClip = 1;
player.initedArrowCnt = 3;
Until(() => !World.FindAny<ShootView>()!.readyForRoundStart, 6);
for (int shot = 1; shot <= 3; shot++)
{
    Aim(targets.foundRealTarget(player.curRound)[0].m_objShape);
    Release();
    Until(() => player.curArrow == shot, 4);
    if (shot == 3) break;
    for (int tap = 0; tap < 20; tap++)
    {
        Press(320, 420);
        Step(.07 + .002 * tap);
        Release();
        Step(.07);
    }
    Expect(player.curArrow == shot, "a tap is no shot");
    Until(() => !shooter.isFillingBullet && !World.FindAny<ShootView>()!.readyForRoundStart, 6);
}
Until(() => targets.mediator.isMatchEnd, 3);
Expect(player is { curArrow: 3, curRound: 1 }, "every shot could be fired, and not one more");
