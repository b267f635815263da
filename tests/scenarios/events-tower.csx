// A battle of the tower that is left, and one that is lost, are noted with the bullets that they have cost.
#load "../levels.csx"
using QVCore;
using vettle;

const int Level = 501, Cell = 5;
ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 60;
DungonManager.Instance.BuildDungon(refresh: true);
LevelEntry.EnterCell(Level, Cell);
Begin();
Key("Escape");
Step(1);
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 5);
Step(1);
LevelEntry.EnterCell(Level, Cell);
Begin();
World.FindAny<ShootView>()!.mMediator.MatchEnd();
Step(1);
string[] lines = [.. File.ReadLines(Path.Combine(Storage.Folder, "events.log")).Select(static line => line[(line.IndexOf(' ') + 1)..]).Where(static line => line.Contains("_DUNGEON_LEVEL"))];
var save = Player.instance;
int rifles = DungonManager.BulletsLeft(Global.WeaponType.Riflt), shotguns = DungonManager.BulletsLeft(Global.WeaponType.Shotgun);
Expect(rifles > 0 && lines.SequenceEqual([
    $"EVT_RESULT_DUNGEON_LEVEL levelID={Level} result=DUNGON_QUIT bulletCostCount=0",
    $"EVT_FAIL_DUNGEON_LEVEL periodNum={save.GetDungonRound()} infoID={Cell} levelID={Level} sinperLeftBulletCount={rifles} shootgunLeftBulletCount={shotguns}",
    $"EVT_RESULT_DUNGEON_LEVEL levelID={Level} result=DUNGON_FAIL bulletCostCount=0",
]), string.Join('\n', lines));
