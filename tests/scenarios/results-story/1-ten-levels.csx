// A new player goes from the title through ten levels with the mouse alone. One he loses, in spite of three more shots;
// another pays twice.
#load "../../levels.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Lost = 3, Doubled = 4;
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Shot("story-title");
Tap("splash/enter");
for (int level = 1; level <= 10; level++)
{
    int coins = Player.instance.dollars;
    if (level == Doubled) RewardRandomInfo.SetRewardID(level, 100);
    var shooter = Begin();
    if (level == Lost)
    {
        Waste(shooter);
        Ad("earned");
        Tap("panel/on");
        Waste(Begin());
        Expect(shooter.mCurPlayer!.curArrow == shooter.mCurPlayer.initedArrowCnt, "the spot has brought three shots, and they are gone");
        Tap("panel/up");
        Until(() => World.FindAny<FailPanel>() != null, 8);
        Step(1.2);
        Shot("story-lost");
        Expect(PhysicalContrl.physicalVaule == 4 && Core.Player.maxlevel == level - 1 && Player.instance.dollars == coins, "a lost level costs a heart");
        Tap("panel/again");
        Until(() => World.FindAny<FailPanel>() == null, 5);
        shooter = Begin();
    }
    Win(shooter, level);
    Step(level == 1 ? 2.6 : .5);
    if (level == 1) Shot("story-won");
    Tap("tally/on");
    Home();
    var row = DataManager.Instance.csvData!.GetLevelByID(level)!;
    Expect(Core.Player.maxlevel == level && Core.Player.getMedal(level) >= ShootPhase.Gold, $"level {level} is won");
    int paid = row.AllCoins * (level == Doubled ? 2 : 1);
    Expect(Player.instance.dollars == coins + paid, $"level {level} pays all three medals, and what was drawn before it");
    Step(level < 10 ? .5 : 2);
    if (level == 1) Shot("story-between");
    if (level < 10) Enter(level + 1);
}
Expect(World.FindAny<LevelCard>() == null && World.FindAny<TreasureController>()!.hand.IsShown, "he sees his first box before the next level's card");
Tap("btnSetting");
Step(.5);
Tap("btnMusic");
Tap("btnSetting");
Step(.5);
Keep("coins", Player.instance.dollars);

// In the middle of the next level he closes the window.
Enter(11);
Aim(Best(Begin())!.Node);

// All shots go into the sky, until there are more for a spot.
void Waste(Shooter shooter)
{
    var sky = new Node("sky") { LocalPosition = new(-27, 14, 60) };
    while (World.FindAny<ResurrectionPanel>() == null)
    {
        if (DragProcessor.IsActivated && shooter is { Status: Shooter.Shoot_Status.Idle, isStopShoot: false, isFillingBullet: false })
        {
            Aim(sky);
            Release();
        }
        Step(.1);
    }
    Step(1);
}
