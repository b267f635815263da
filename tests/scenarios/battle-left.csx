// A player who leaves while his shot still flies, and one who begins again, find everything as it was at first.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 4);
Step(.5);
LevelEntry.Enter(1);
Key("Escape");
Step(.5);
Expect(Find("GameQuit") == null && Find("ShootQuit") == null, "no question comes over the loading screen, and from there into the battle");
for (int time = 0; time < 3; time++)
{
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
    Step(.3);
    var shooter = World.FindAny<Shooter>()!;
    Expect(shooter.mCurPlayer!.curScore == 0 && TargetManager.Instance(null)!.foundRealTarget(0).Count == 3, "all is at its start");
    Aim(TargetManager.Instance(null)!.foundRealTarget(0)[time].m_objShape);
    if (time == 2) break;
    Release();
    Step(.1 + .4 * time);
    Key("Escape");
    Step(1);
    Tap(time == 0 ? "ShootQuit/panel/leave" : "ShootQuit/panel/again");
    Until(() => World.FindAny<Shooter>() == null, 4);
    if (time > 0) continue;
    Until(() => Scenes.Current.Name == "Game", 4);
    Step(.5);
    Expect(QVCore.Core.Player.maxlevel == 0, "a battle that was left is not won");
    LevelEntry.Enter(1);
}
Release();
Until(() => World.FindAny<Shooter>()!.mCurPlayer!.curScore > 0, 5);
