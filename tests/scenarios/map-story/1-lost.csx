// From the title to level 5, by mouse alone, and each time over the map. The first level he loses twice: with nothing won yet, the map offers
// it again.
#load "../../levels.csx"
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Lose(Begin(), 1);
Tap("panel/home");
Until(() => Scenes.Current.Name == "Game", 5);
Step(3);
Expect(World.FindAny<EnterViewPanelForUseItem>() == null && Player.instance.dollars == 0, "who has lost gets the map, no coins and no card");
Expect(Find<Label>("mLevelText")!.Text == "PLAY 1", "and level 1 again");
for (int level = 1; level <= 4; level++)
{
    Enter(level);
    Win(Begin(), level);
    Step(.5);
    Tap("tally/on");
    Home();
    SeePrizes();
    Expect(Core.Player.maxlevel == level, $"level {level} is won");
    WaitForCard();
    Expect(World.FindAny<EnterViewPanelForUseItem>()?.StageNum.Text == $"LEVEL {level + 1}", $"after level {level} comes the next one");
}
Keep("coins", Player.instance.dollars);
