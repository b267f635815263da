using QVCore;

/// <summary>When the night shift offers a little show.</summary>
public static class CSAdManager
{
    const int Knows = 2;                        // nights after which he is offered to get up again

    /// <summary>He has got up once; in this run of the game he can't do so again.</summary>
    public static bool useReliveAD { get; set; }

    static vettle.Player Player => vettle.Player.instance;
    static int MaxLevel => Core.Player.maxLevelPractice;

    public static bool CanPlayLevelUpAD() => MaxLevel > Knows;

    const int dayGetGoldADCount = 5, Step = 100;

    static string Today => Engine.Time.LocalNow.ToString("yyyy-MM-dd", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Little shows for coins that he has seen today.</summary>
    public static int DailyGoldTaken => IsToday() ? Player.TodayCount : 0;

    static bool IsToday() => Player.TodayTime == "" || Player.TodayTime == Today;

    public static bool CanPlayTodayGoldAD() => MaxLevel > Knows && DailyGoldTaken < dayGetGoldADCount;

    /// <summary>The coins of a step, counted from 0.</summary>
    public static int GetDailyGold(int number) => Step * (number + 1);

    /// <summary>Pays the next step of the day and counts it, as one change.</summary>
    public static void TakeDailyGold() => Engine.Storage.Together(static () =>
    {
        int taken = DailyGoldTaken;
        Player.SetDollars(Player.dollars + GetDailyGold(taken), "daily gold");
        Player.SetTodayCount(taken + 1);
        Player.SetTodayTime(Today);
    });

    public static bool OffersRevival => !useReliveAD && CanPlayLevelUpAD() && vettle.AdManager.IsInitialized;
}
