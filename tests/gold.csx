// To the gold and to the weapon that little shows bring, as a player goes.
using vettle;

/// From the map, or from the gold itself.
void OpenGold()
{
    if (World.FindAny<AdGetGoldPanel>() == null) LeaveMapBy("btnAdGold");
}

void OpenWeapon() => LeaveMapBy("btnAdReward");

void LeaveMapBy(string button)
{
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(.5);
    Tap(button);
    Step();
}

/// Sees a show for the weapon: it pays, and counts.
void See(int count)
{
    int purse = Player.instance.dollars;
    Step(.5);
    Tap("btnAd");
    Until(() => World.FindAny<Spot>() != null, 1);
    Until(() => World.FindAny<Spot>() == null, 8);
    Step(.1);
    Expect(Find<Label>("prgsText")!.Text == $"{count}/5", $"show {count} counts, and there is {Find<Label>("prgsText")!.Text}");
    Expect(Player.instance.dollars == purse + UIManager.AdRewardDollars, "and it pays");
}
