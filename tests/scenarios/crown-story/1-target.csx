// On some levels a target wears the crown. Who hits it before his last point turns gold into one, whatever happens to the friend. On all
// others she decides, as ever.
#load "../../attic.csx"
#load "../../levels.csx"
using QV.Data;
using QVCore;
using vettle;

OpenMap("crowntarget", 14);
Settings.Set("Woman", 1);                       // he knows the friend
foreach (int level in new[] { 15, 18, 21 }) DataManager.Instance.csvData!.GetChallengeDataByID(level)!.Condition = [40, 60, 80];        // for the first rifle

// Hit first, and it counts though the friend has fallen.
var (shooter, view) = Play(15);
var crown = view.scoreView.crownAccessInfo;
Expect(view.isGetCrown == false && !crown.go_heart_red.IsShown && crown.go_heart_gray.IsShown, "the heart is empty");
Shot("worn");
Aim(Crowned().transCenter);
Shot("aimed-at");
Release();
Until(() => view.isGetCrown == true, 4);
Step(.3);
Shot("logo");
Until(() => crown.go_heart_red.IsShown, 4);
Step(.3);
Shot("heart");
shooter.mCurPlayer!.initedArrowCnt += 2;
while (!view.mMediator.isBelleDie)
{
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 8);
    Aim(TargetManager.Instance(null)!.FoundObstacleTarget(0).Single().transCenter);
    Release();
    Step(2);
}
Expect(crown.go_heart_red.IsShown, "the heart stays full");
Win(shooter, 15);
Ends(15, ShootPhase.Crown);

// Lost, and then won without it.
(shooter, view) = Play(18);
Lose(shooter, 18);
Tap("again");
Until(() => World.FindAny<FailPanel>() == null, 5);
shooter = Begin();
view = World.FindAny<ShootView>()!;
Crowned().targetCtrl!._isCrownTarget = false;           // as if it had been somebody else
Win(shooter, 18);
Ends(18, ShootPhase.Gold);

// She decides where nobody wears it.
(shooter, view) = Play(21);
Expect(view.isGetCrown == null && view.scoreView.crownAccessInfo.go_heart_red.IsShown, "the heart is hers");
Win(shooter, 21);
Ends(21, ShootPhase.Crown);

(Shooter, ShootView) Play(int level)
{
    Core.Player.maxlevel = level - 1;
    EnterMap();
    Enter(level);
    Until(() => LoadingView.IsCovering, 2);
    Step(1);
    Shot($"loading{level}");
    return (Begin(), World.FindAny<ShootView>()!);
}

TargetObject Crowned() => TargetManager.Instance(null)!.GetRoundTargets(0).Single(t => t.targetCtrl is { IsCrownTarget: true });

void Ends(int level, ShootPhase medal)
{
    Until(() => World.FindAny<SettlePanel>() != null, 5);
    Expect(World.FindAny<CrownCaption>() != null == (medal == ShootPhase.Crown), $"{medal} has a panel of its own");
    Step(3);
    Shot($"panel{level}");
    Tap("tally/on");
    Home();
    Expect(Core.Player.getMedal(level) == medal, $"level {level} brings {medal}, and it was {Core.Player.getMedal(level)}");
}
