// To the gold, as a player goes.

/// From the map, or from the gold itself.
void OpenGold()
{
    if (World.FindAny<AdGetGoldPanel>() != null) return;
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(.5);
    Tap("btnAdGold");
    Step();
}
