// A battle of the tower that is left, and one that is lost, are noted with the bullets that they have cost; a disc with bullets is noted, too.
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
var save = Player.instance;
int rifles = DungonManager.BulletsLeft(Global.WeaponType.Riflt), shotguns = DungonManager.BulletsLeft(Global.WeaponType.Shotgun);
var disc = DungonManager.Instance.GetDungonDict.First(static c => c.dungonType == DungonManager.DungonType.Bullet);
disc.state = DungonManager.DungonCellState.Select;
DungonManager.Instance.FinishBulletCell(disc.infoID);
string[] lines = [.. File.ReadLines(Path.Combine(Storage.Folder, "events.log")).Select(static line => line[(line.IndexOf(' ') + 1)..]).Where(static line => line.Contains("_DUNGEON_"))];
Expect(rifles > 0 && lines.SequenceEqual([
    $"EVT_RESULT_DUNGEON_LEVEL levelID={Level} result=DUNGON_QUIT bulletCostCount=0",
    $"EVT_FAIL_DUNGEON_LEVEL periodNum={save.GetDungonRound()} infoID={Cell} levelID={Level} sinperLeftBulletCount={rifles} shootgunLeftBulletCount={shotguns}",
    $"EVT_RESULT_DUNGEON_LEVEL levelID={Level} result=DUNGON_FAIL bulletCostCount=0",
    $"EVT_CLICK_DUNGEON_GRID periodNum={save.GetDungonRound()} rowNum={disc.rowNum} infoID={disc.infoID} kindType=4",
    $"EVT_PASS_DUNGEON_LEVEL periodNum={save.GetDungonRound()} rowNum={disc.rowNum} sinperCount=1 shootgunCount=1 sinperBulletCount=0 shootgunBulletCount=0 playAdCount=0",
]), string.Join('\n', lines));
