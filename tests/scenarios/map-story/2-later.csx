// After a restart he goes on to level 8. Before level 7 he is asked how he likes the game, and says "later".
#load "../../levels.csx"
using QVCore;
using vettle;

Clock("2026-03-01T11:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Step(1);
Expect(Core.Player.maxlevel == 4 && Player.instance.dollars == Kept<int>("coins"), "everything is as he left it");
Settings.Set(ToEvaluate.Page, "https://fair.example/rate");
for (int level = 5; level <= 7; level++)
{
    Expect(World.FindAny<ToEvaluate>() != null == (level == 7), $"level {level}: he is asked before level 7 only");
    Enter(level);
    Win(Begin(), level);
    Step(.5);
    Tap("tally/on");
    Home();
    Step(2.5);
}
Expect(Core.Player.maxlevel == 7 && Global.assessmentLevel == 25, "he is asked again before level 25");
Enter(8);
Begin();
