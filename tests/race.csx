// Runs the race by mouse alone.
#load "levels.csx"
using QVCore;
using vettle;

/// Begins where the player of a script is: on the map, or among the stages when he has just raced.
RankingPanel OpenRace()
{
    Until(() => Scenes.Current.Name == "Game" && (Find("btnRanking") != null || World.FindAny<RankingPanel>() != null), 8);
    Step(.5);
    if (World.FindAny<RankingPanel>() == null) Tap("btnRanking");
    Until(() => World.FindAny<RankingPanel>() != null, 1);
    Step(.5);
    return World.FindAny<RankingPanel>()!;
}

/// Opens the card of the next stage.
void OpenCard() => Tap(World.Roots.SelectMany(static r => r.GetAll<RankingLvItem>()).First(static i => i.mBtn.Node.Shown).mBtn.Node);

/// Reads the result of a stage, and is back in the race: after a win by itself, after a loss when he wants to.
void ReadResult()
{
    Until(static () => World.FindAny<RankingSettlePanel>() is { } end && (end.btnOn.Node.IsShown || end.btnFailQuit.Node.IsShown), 9);
    if (World.FindAny<RankingSettlePanel>()!.btnFailQuit.Node.IsShown)
    {
        Step(5);
        Expect(Scenes.Current.Name != "Game", "a lost stage waits until he has read it");
        Key("Space");
    }
    Until(static () => Scenes.Current.Name == "Game", 8);
}

/// Goes into the next stage, and back to the race when it is lost.
Shooter EnterStage()
{
    OpenRace();
    OpenCard();
    Until(static () => World.FindAny<RankingLevelEnter>() is { btnEnter.IsReady: true }, 2);
    Step(.2);
    Tap("btnEnter");
    Until(static () => Scenes.Current.Name != "Game", 8);
    return Begin();
}
