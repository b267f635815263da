// What a weapon's points are worth: the cards of race and tower say how many of them count there, and the battle begins with just as many.
#load "../race.csx"
#load "../tower.csx"
using QVCore;
using vettle;

const int Fox = 16, Steps = 4, Power = 60, Stage = 72;
ContrastTest.Open("ranking,dungeon");
Clock("2026-03-01T10:00");
Core.Player.maxlevel = Stage;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var save = Player.instance;
save.SetWeaponOwn(Fox);
save.SetWeaponInfo(Fox, Fox, Steps);
Core.ResLoader.LoadSceneAsync("Game");

OpenRace();
OpenCard();
Step(.6);
Expect(Find("counts") == null, "who has no points isn't told that none count");
Key("Escape");
Step(.6);

save.SetWeaponInUse(Fox);
OpenCard();
Step(.6);
int here = Counted();
Tap("btnEnter");
Until(static () => Scenes.Current.Name != "Game", 8);
Expect(Begins() == here, "the race begins with what its card says");

Core.ResLoader.LoadSceneAsync("Game");
Until(static () => Scenes.Current.Name == "Game", 8);
LeaveRace();
Until(() => Find("btnDungon/btn") is { } door && Pointer.Obstacle(door) == null, 5);
Tap("btnDungon/btn");
Rest();
Tap(World.Roots.SelectMany(static r => r.GetAll<DungonCellController>())
    .First(static c => c.GetCell is { state: DungonManager.DungonCellState.Select, dungonType: DungonManager.DungonType.Sniper }).openBtn.Node);
Step(.6);
here = Counted();
Tap("btnEnter");
Expect(Begins() == here, "and so does the tower");

int Counted()
{
    var counts = Find<Label>("counts")!.Text.Split(' ').Select(static w => int.TryParse(w, out int number) ? number : -1).Where(static n => n >= 0).ToArray();
    Expect(counts is [> 0 and < Power], $"some of {Power} points count, not {string.Join(" of ", counts)}");
    return counts[0];
}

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
