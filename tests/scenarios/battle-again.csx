// Who plays a level again finds it as calm or as windy as it was. A click skips the entry of the field, unless somebody new comes in.
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (int id in new[] { 1, 10 })
{
    var level = DataManager.Instance.csvData!.GetLevelByID(id)!;
    (level.windMin, level.windMax) = (30, 30);
}
Shooter Begin()
{
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } && !LoadingView.IsUp, 20);
    Step(.5);
    return World.FindAny<Shooter>()!;
}
void Again()
{
    Key("Escape");
    Step(.6);
    Tap("ShootQuit/panel/again");
    Until(() => World.FindAny<Shooter>() == null, 5);
}
bool IsWindy() => Find("wind/force") != null;

Tap("splash/enter");
Begin();
Expect(IsWindy(), "the first battle is as windy as its level");
Again();
Begin();
Expect(IsWindy(), "and so it is once more");
Key("Escape");
Step(.6);
Tap("ShootQuit/panel/leave");
Enter(1);
Begin();
Expect(!IsWindy(), "a level from the map is calm");
Again();
Begin();
Expect(!IsWindy(), "and so it is once more");

// Guests hop in at the beginning of level 10.
Core.Player.maxlevel = 9;
Again();
Begin();
Key("Escape");
Step(.6);
Tap("ShootQuit/panel/leave");
Until(() => Scenes.Current.Name == "Game", 5);
Enter(10);
float Waits()
{
    Until(() => World.FindAny<Shooter>() != null, 10);
    Until(() => !LoadingView.IsCovering, 10);
    float start = Time.Now;
    while (Find("front/all") == null && World.FindAny<Shooter>() is not { Status: Shooter.Shoot_Status.Idle })
    {
        Press(320, 500);
        Step(.05);
        Release();
        Step(.05);
    }
    return Time.Now - start;
}
float entry = Waits();
Expect(Find("front/all") != null && entry > 3, $"a friend whom the player doesn't know is introduced when all are there, not after {entry} s");
Step(1);
Tap("front/all");
Begin();
Again();
entry = Waits();
Expect(Find("front/all") == null && entry < 1.5, $"who knows everybody goes on by a click, not after {entry} s");
