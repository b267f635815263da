// After a lost level he may try again or go back, whatever he has, and what he took along the first time stays away from the second.
#load "../levels.csx"
using QVCore;
using vettle;

const int Level = 20;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Level - 1;
int item = DataManager.Instance.csvData!.GetLevelByID(Level)!.requireItems[0];
Player.instance.AddLevelItem(item, 2);
Lose(BeginLevel(Level, item), Level);
string ways = string.Join(" ", World.FindAny<FailPanel>()!.Node.GetAll<Button>().Select(static b => b.Node.Name));
Expect(ways == "again home", $"there are two ways: {ways}");
Tap("panel/again");
Begin();
Expect(Core.Player.param.levelItemIDList is null or [], "the second try is without items");
