using QVCore;

/// <summary>When the night shift offers a little show.</summary>
public static class CSAdManager
{
    const int Knows = 2;                        // nights after which he is offered to get up again

    /// <summary>He has got up once; in this run of the game he can't do so again.</summary>
    public static bool useReliveAD { get; set; }

    static int MaxLevel => Core.Player.maxLevelPractice;

    public static bool CanPlayLevelUpAD() => MaxLevel > Knows;

    public static bool OffersRevival => !useReliveAD && CanPlayLevelUpAD() && vettle.AdManager.IsInitialized;
}
