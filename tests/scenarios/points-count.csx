// Race and tower begin with what a weapon has beyond the power that the map asks for, or with less.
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
int began = Begins(), most = DataManager.Instance.csvData!.GetLevelByID(Core.Player.param.choosenFieldID)!.AttributeValueData[0];
Expect(began == most && most < beyond, $"the race begins with {began}, and gives {most} of {beyond} at most: hands decide it");

Core.ResLoader.LoadSceneAsync("Game");
Until(static () => Scenes.Current.Name == "Game", 8);
LeaveRace();
Until(() => Find("btnDungon/btn") is { } door && Pointer.Obstacle(door) == null, 5);
Tap("btnDungon/btn");
Rest();
Tap(World.Roots.SelectMany(static r => r.GetAll<DungonCellController>())
    .First(static c => c.GetCell is { state: DungonManager.DungonCellState.Select, dungonType: DungonManager.DungonType.Sniper }).openBtn.Node);
Step(.6);
Tap("btnEnter");
Expect(Begins() == Math.Min(beyond, 10), "and so does the tower, with ten at most");

int Begins()
{
    var player = Begin().mCurPlayer!;
    Until(() => player.curScore > 0, 8);
    return player.curScore;
}

void LeaveRace()
{
    for (int tries = 0; World.FindAny<RankingPanel>() != null && tries < 5; tries++)
    {
        Key("Escape");
        Step(1);
    }
}
