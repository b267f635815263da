// Items don't come along into another try by themselves. Who has some is led to them, and who has none isn't asked.
#load "../levels.csx"
using QVCore;
using vettle;

const int Level = 20;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Level - 1;
int item = DataManager.Instance.csvData!.GetLevelByID(Level)!.requireItems[0];
Lose(BeginLevel(Level), Level);
Expect(Find("panel/takes") == null, "he has nothing to take along");
Player.instance.AddLevelItem(item, 1);
Tap("panel/again");
Lose(Begin(), Level);
Tap("panel/takes");
Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 5);
Step(1);
Tap(World.FindAny<EnterViewPanelForUseItem>()!.itemUseList.Children[0]);
Step(.5);
Tap("btnPlay");
Begin();
Expect(Core.Player.param.levelItemIDList is [var taken] && taken == item, "it comes along");
