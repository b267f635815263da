// A stage of the race that is won stays won when the player leaves before its result is shown. Who leaves one before his first shot keeps his heart.
#load "../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Openings.Race;
Scenes.Load("Game");
Step(1);

int LeaveAfter(int shots)
{
    var shooter = EnterStage();
    for (int i = 0; i < shots; i++)
    {
        Aim(Best(shooter)!.Node, within: .1f);
        Release();
        Until(() => shooter.mCurPlayer!.curArrow > i, 9);
        Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 9);
    }
    Key("Escape");
    Step(1);
    Shot($"leaves-after-{shots}");
    Tap("leave");
    Until(() => Scenes.Current.Name == "Game", 9);
    return PhysicalContrl.physicalVaule;
}
Expect(LeaveAfter(0) == 5, "who has only looked at a stage keeps his heart");
Expect(LeaveAfter(1) == 4, "who has shot pays one");

EnterStage();
var battle = World.FindAny<ShootView>()!.mMediator;
int before = Player.instance.RankingLv;
battle.AddPoints(500);
battle.MatchEnd();
Step(.3);
Key("Escape");
Step(1);
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 9);
Expect(Player.instance.RankingLv == before + 1, "the stage counts");
