/*
 * Puts the level and coins of the two file sets in doubt side by side, and passes the clicked
 * choice to Storage before the splash scene loads.
 */
using Engine;
using vettle;

/// <summary>Asks which game the player means, before anybody reads one of them.</summary>
public sealed class TwoGames : Component
{
    public Button found = null!, before = null!;
    public Label foundLevel = null!, foundCoins = null!, beforeLevel = null!, beforeCoins = null!;

    protected override void Created()
    {
        // With no doubt to settle, the labels stay unfilled and neither button is bound.
        if (Storage.Doubt is not { } doubt) return;
        Show(doubt.Found, foundLevel, foundCoins);
        Show(doubt.Before, beforeLevel, beforeCoins);
        found.Clicked += () => GoOn(isBrought: true);
        before.Clicked += () => GoOn(isBrought: false);
    }

    static void Show(FileSet files, Label level, Label coins)
    {
        var game = SavedGame.In(files);
        // A stored 12 shows as 13, no game as 1, and nothing goes above MaxLevel.
        level.Text = Words.Of("Level {0}", Math.Min((game?.Level ?? 0) + 1, Global.MaxLevel));
        coins.Text = Global.CurrencyScaleConversion(game?.Coins ?? 0);
    }

    static void GoOn(bool isBrought)
    {
        Storage.Decide(isBrought);
        Scenes.Load(SceneName.SplashScene);
    }
}
