// What was won before the crash counts and is paid once.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 3);
var row = DataManager.Instance.csvData!.GetLevelByID(21)!;
Expect(Core.Player.maxlevel == 21, "the level is won");
Expect(Player.instance.dollars == Kept<int>("coins") + row.AllCoins && UIManager.TempCoins == 0, "and paid");
string events = File.ReadAllText(Path.Combine(Storage.Folder, "events.log"));
for (int level = 1; level <= 21; level++)
    Expect(events.Split($"EventLevelEnd Success=True Level={level:00000}").Length == (level == 21 ? 2 : 3), $"the end of level {level} is noted, and that the menu has shown it");
