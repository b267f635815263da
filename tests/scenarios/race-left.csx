// A stage of the race that is won stays won when the player leaves before its result is shown. Each one that he enters costs a heart, also when he only looks at it.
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
foreach (int shots in new[] { 0, 1 }) Expect(LeaveAfter(shots) == 4 - shots, $"after {shots} shots he has paid a heart");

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
