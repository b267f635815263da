// A player wastes his shots, gets three more for a spot and wastes them, too, loses a heart, tries again, and leaves in the middle of it.
// With his last heart he loses once more, and can only go back.
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Waste(5);
Until(() => World.FindAny<ResurrectionPanel>() != null, 8);
Step(1.5);
Shot("battle-offer");
Ad("earned");
Tap("on");
Waste(3);
Until(() => World.FindAny<ResurrectionPanel>() != null, 8);
Step(1);
Ad("none");
Tap("panel/on");
Step(1);
Key("Escape");                              // gives up
Until(() => World.FindAny<FailPanel>() != null, 8);
Ad("earned");
Step(1.5);
Expect(World.Cover == null, "who gives up is not shown the spot that he has asked for before");
AdManager.Next = null;
Shot("battle-lost");
Expect(PhysicalContrl.physicalVaule == 4 && Player.instance.hp == 4, "a lost level costs a heart");
Expect(World.FindAny<FailPanel>()!.note.Text == "Hearts: 4\nOnly a lost level costs a heart", "and nobody tells him to wait");
Expect(Core.Player.maxlevel == 0 && Player.instance.dollars == 0, "and brings nothing");

Tap("panel/again");
Until(() => Scenes.Current.Name != "Game" && World.FindAny<FailPanel>() == null && World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 15);
Key("Escape");
Step(1);
float now = Time.Now;
Step(1);
Expect(Time.Now == now, "a paused battle stands still");
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 5);
Step(1);
Expect(PhysicalContrl.physicalVaule == 4, "leaving costs nothing");

while (PhysicalContrl.physicalVaule > 1) PhysicalContrl.Lose();
Enter(1);
Waste(5);
Until(() => World.FindAny<ResurrectionPanel>() != null, 8);
Step(1);
Key("Escape");
Until(() => World.FindAny<FailPanel>() != null, 8);
Step(1.5);
Shot("battle-last-heart");
Expect(PhysicalContrl.physicalVaule == 0 && World.FindAny<FailPanel>()!.note.Text.StartsWith("Next heart in 29:"), "without a heart he sees when one is back");
Expect(World.FindAny<FailPanel>()!.Node.GetAll<Button>() is [{ Node.Name: "home" }], "and there is only the way back");
Tap("panel/home");
Until(() => World.FindAny<GameView>() != null, 5);

void Waste(int shots)
{
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false } && QV.Util.DragProcessor.IsActivated, 20);
    var shooter = World.FindAny<Shooter>()!;
    for (int before = shooter.mCurPlayer!.curArrow, shot = before + 1; shot <= before + shots; shot++)
    {
        Press(320, 420);
        Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 4);
        Move(320, 820, .8);                 // up, into the sky
        Step(.3);
        Release();
        Until(() => shooter.mCurPlayer!.curArrow == shot, 8);
        Expect(shooter.mCurPlayer!.curScore == 0, "the sky brings no points");
        Until(() => shooter.Status == Shooter.Shoot_Status.Idle || shooter.isStopShoot || World.FindAny<ResurrectionPanel>() != null, 8);
        Step(.2);
    }
}
