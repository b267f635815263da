// The map of somebody who has come so far, with features of the attic open: their words are what "--on" takes.
using QVCore;
using vettle;

GameView OpenMap(string words, int highest, int? dollars = null)
{
    Expect(ContrastTest.Open(words) == null, $"{words} can be opened");
    Attic.Open();
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 3);
    Core.Player.maxlevel = highest;
    if (dollars is { } purse) Player.instance.SetDollars(purse, "a script");
    return EnterMap();
}

GameView EnterMap()
{
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1.5);
    return World.FindAny<GameView>()!;
}
