// A battle of each way to play, how it is left, and what that leads to and costs.
#load "levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int Hats = 2;

/// Where a way to play leads back to, the button below a lost battle, and the coins that he keeps for two hats.
record Way(string Name, Func<bool> Enter, Type Place, string On, int Coins);

Way[] ways =
[
    new("map", static () => { LevelEntry.Enter(3); return true; }, typeof(LevelMap), "panel/home", 0),
    new("tower", static () => LevelEntry.EnterCell(501, 4), typeof(DungonController), "btnFailQuit", 0),
    new("race", static () => LevelEntry.EnterRace(601), typeof(RankingPanel), "btnFailQuit", 0),
    new("night", static () => LevelEntry.EnterCombat(NightShift.Stage), typeof(PracticeMainPanel), "btn_next_fail", Hats * NightShift.PerHat),
];

/// From the title to the map, for who has won enough to play everywhere.
void Arrive()
{
    foreach (string word in (string[])["dungeon", "ranking", "combat"]) ContrastTest.Open(word);
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 5);
    Step(1.5);
    Core.Player.maxlevel = Math.Max(Core.Player.maxlevel, 60);
    Core.Player.asyncSave();
    Tap("splash/enter");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
}

/// Begins a battle in which two have lost their hats, whatever that means there.
Shooter Enter(Way way)
{
    Expect(way.Enter(), $"{way.Name}: a battle begins");
    var shooter = Begin();
    shooter.mCurPlayer!.headShot = Hats;
    return shooter;
}

/// What a battle could cost or bring.
string Purse => $"{Player.instance.dollars + UIManager.TempCoins} coins, {PhysicalContrl.physicalVaule} hearts, level {Core.Player.maxlevel}";

/// Begins a battle, in the midst of which he closes the window.
void CloseIn(Way way)
{
    Keep("coins", Player.instance.dollars + way.Coins);
    Keep("quits", Quits() + (way.Name == "tower" ? 1 : 0));
    Enter(way);
}

/// The next start: he has kept what he would have kept by the pause's way out, and the menu opens as ever.
void ComeBackFrom(Way way)
{
    Arrive();
    Expect(World.FindAny<LevelMap>() != null, $"{way.Name}: after a start the map is there");
    Expect(Player.instance.dollars == Kept<int>("coins"), $"{way.Name}: {Kept<int>("coins")} coins, not {Player.instance.dollars}");
    Expect(Quits() == Kept<int>("quits"), $"{way.Name}: a try on the tower is noted");
}

/// How often a battle of the tower was broken off.
static int Quits() => File.ReadLines(Path.Combine(Storage.Folder, "events.log")).Count(static line => line.Contains(Global.DUNGON_QUIT));
