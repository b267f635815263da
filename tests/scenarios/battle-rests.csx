// What holds a battle without covering it, like the bar of weapons or a bonus, holds what its targets have planned, too: nobody is stung, and
// a bomb neither counts nor ticks. Everything goes on from the same place.
#load "../showroom/battle.csx"
using vettle;

var (shooter, targets) = Fight("1&2&3", Put(1, "bee_hive", 6, 4, 44), Put(2, "Woman_Warrior#none#0", -6, 4, 44), Put(3, "time_bomb", 9, 0, 50));
var (view, friend, bomb) = (World.FindAny<ShootView>()!, targets.targets[1], (TimeBombTarget)targets.targets[2].aniPlayer!);
bomb.AutoDestTime = 60;
var bees = targets.targets[0].m_objShape.GetBelow<BeeSwarm>(hidden: true)!;
float Ticks()
{
    float loud = 0;
    foreach (var voice in Sound.Heard) if (voice.Clip == bomb.Tick!.Clip) loud = MathF.Max(loud, voice.Left + voice.Right);
    return loud;
}

Hit(targets.targets[0], "straw");
Step(.3);
Expect(Ticks() > 0, "a bomb ticks");
foreach (string when in new[] { "while they fly", "while they swarm around her" })
{
    view.pauseCtrl.PauseOrStart(true);
    Step(.1);
    var (at, left) = (bees.Node.Position, bomb.AutoDestTime);
    Step(8);
    Expect(bees.Node.Position == at && !friend.IsDead, $"bees rest {when}");
    Expect(bomb.AutoDestTime == left && Ticks() == 0, "and so does a bomb");
    view.pauseCtrl.PauseOrStart(false);
    Step(2);
    Expect(Ticks() > 0 && bomb.AutoDestTime < left, "until the battle goes on");
}
Until(() => friend.IsDead, 4);
