using QVCore;
using vettle;

/// <summary>When the night shift offers a little show.</summary>
public static class CSAdManager
{
    const int Knows = 2;                        // nights after which he is offered to get up again

    /// <summary>He has got up once; in this run of the game he can't do so again.</summary>
    public static bool useReliveAD { get; set; }

    static Player Player => Player.instance;
    static int MaxLevel => Core.Player.maxLevelPractice;

    public static bool CanPlayDailyGoldAD() => MaxLevel > Knows;
    public static bool CanPlayLevelUpAD() => CanPlayDailyGoldAD();

    /// <summary>Who has worked some nights may look at the fair's presents from the lobby.</summary>
    public static bool CanShowShop() => MaxLevel > 4;

    /// <summary>No bag waits for him.</summary>
    public static bool IsIapOver() => Goods.BagAt(1) == null && Goods.BagAt(2) == null;

    const int dayGetGoldADCount = 5, dayGetLevelUpADCount = 10;

    /// <summary>Little shows for coins that he has seen today.</summary>
    public static int DailyGoldTaken => IsToday() ? Player.TodayCount : 0;

    static bool IsToday() => Player.TodayTime == "" || !Today.IsAfter(Player.TodayTime);

    /// <summary>One side of his gun can be better until he has won a night, and some nights a day.</summary>
    public static bool CanPlayUpgradeAD() => CanPlayDailyGoldAD() && NightShift.Better == null && (IsToday() ? Player.TodayUpgradeAdCount : 0) < dayGetLevelUpADCount;

    public static bool CanPlayTodayGoldAD() => CanPlayDailyGoldAD() && DailyGoldTaken < dayGetGoldADCount;

    /// <summary>The coins of a step, counted from 0: half a medal of his highest level, then a whole one, and so on.</summary>
    public static int GetDailyGold(int number) => (int)UIManager.GetLuckyDrawDollars() / 2 * (number + 1);

    /// <summary>Pays the next step of the day and counts it, as one change.</summary>
    public static void TakeDailyGold() => Engine.Storage.Together(static () =>
    {
        BeginDay();
        int taken = DailyGoldTaken;
        Player.SetDollars(Player.dollars + GetDailyGold(taken), "daily gold");
        Player.SetTodayCount(taken + 1);
    });

    /// <summary>Counts a show for a better gun.</summary>
    public static void CountUpgrade()
    {
        BeginDay();
        Player.SetTodayUpgradeAdCount(Player.TodayUpgradeAdCount + 1);
    }

    /// <summary>All that is counted by the day has one date, and begins anew with it.</summary>
    static void BeginDay()
    {
        if (!IsToday())
        {
            Player.SetTodayCount(0);
            Player.SetTodayUpgradeAdCount(0);
        }
        Player.SetTodayTime(Today.Text);
    }

    public static bool OffersRevival => !useReliveAD && CanPlayLevelUpAD() && AdManager.IsInitialized;
}
