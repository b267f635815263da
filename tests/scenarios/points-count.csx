// The tower begins with what a weapon has beyond the power that the map asks for, up to ten, and the race with nothing.
#load "../race.csx"
#load "../tower.csx"
using QVCore;
using vettle;

const int Fox = 16, Steps = 4, Stage = 72;
ContrastTest.Open("ranking,dungeon");
Clock("2026-03-01T10:00");
Core.Player.maxlevel = Stage;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var save = Player.instance;
save.SetWeaponOwn(Fox);
save.SetWeaponInfo(Fox, Fox, Steps);
Core.ResLoader.LoadSceneAsync("Game");

save.SetWeaponInUse(Fox);
int beyond = WeaponAttributeData.PowerOf(Fox) - DataManager.Instance.csvData!.GetLevelByID(Stage)!.AttributeValueData[0] + 5;

OpenRace();
OpenCard();
Step(.6);
Tap("btnEnter");
Until(static () => Scenes.Current.Name != "Game", 8);
var racer = Begin().mCurPlayer!;
Step(2);
Expect(racer.curScore == 0, "hands decide a race: it begins with nothing");

Core.ResLoader.LoadSceneAsync("Game");
Until(static () => Scenes.Current.Name == "Game", 8);
LeaveRace();
Until(() => Find("btnDungon/btn") is { } door && Pointer.Obstacle(door) == null, 5);
Tap("btnDungon/btn");
Rest();
save.SetDungonUsedWeapon(Global.WeaponType.Riflt, Fox);
Tap(World.Roots.SelectMany(static r => r.GetAll<DungonCellController>())
    .First(static c => c.GetCell is { state: DungonManager.DungonCellState.Select, dungonType: DungonManager.DungonType.Sniper }).openBtn.Node);
Step(.6);
Tap("btnEnter");
var climber = Begin().mCurPlayer!;
Until(() => climber.curScore > 0, 8);
Expect(climber.curScore == Math.Min(beyond, 10), $"the tower begins with {climber.curScore}, of {beyond} beyond what is asked");

void LeaveRace()
{
    for (int tries = 0; World.FindAny<RankingPanel>() != null && tries < 5; tries++)
    {
        Key("Escape");
        Step(1);
    }
}
