using Engine;
using vettle;
using vettle.data;

/// <summary>A rival next to the player: the seconds between the two, and how many stages he is ahead (less than none when he is behind).</summary>
public readonly record struct Neighbour(RankData Who, int Seconds, float Stages)
{
    const int Day = 86400;

    public string Name => Words.Of(Who.RankingSerNum);

    public string Place => Stages <= 0 && Seconds > RankingManager.TrialSeconds ? Words.Of("Far behind")
        : Words.Of(Stages > 0 ? "{0} ahead" : "{0} behind", RankingManager.ParseTimeSeconds(Seconds, hasSec: Seconds < Day));       // over a day nobody counts them
}

// Who is where on the course. A rival runs evenly, so his time for the whole of it tells where he is now.
public sealed partial class RankingManager
{
    int placeNow;

    /// <summary>The player's place among his rivals one stage before the last one that he has won; 0 when nobody remembers.</summary>
    public int PlaceBefore { get; private set; }

    /// <summary>The player has won a stage, and so he has a pace that others can be compared with.</summary>
    public static bool IsPlaced => Player.IsStartCurRank && Player.RankingLv > 0;

    /// <summary>Stages after which times are compared.</summary>
    static int Compared => Math.Max(Player.RankingLv, 1);

    /// <summary>With which flag somebody runs. A country without a picture races for the fair.</summary>
    public static Sprite? FlagOf(string country) =>
        Resources.Load<Sprite>("NationalFlag/" + country) ?? Resources.Load<Sprite>("NationalFlag/" + DefaultUserCountryCode);

    /// <summary>What the player needs for the whole course if he goes on as quickly as until now.</summary>
    static int TimeAhead => TrialSeconds * Stages / Compared;

    /// <summary>His place now, where his own earlier times don't count.</summary>
    public static int PlaceAmongRivals => 1 + Player.RankDatas.Count(static entry => !IsPlayer(entry) && entry.ConsumeTime < TimeAhead);

    /// <summary>The one just before the player and the one just behind him; before his first win nobody is. Nobody is before the first.</summary>
    public static (Neighbour? Before, Neighbour? Behind) Beside()
    {
        var rivals = Player.RankDatas;
        if (!IsPlaced) return default;
        int time = TimeAhead;
        RankData? before = null;
        for (int i = 0; i < rivals.Count; i++)                  // at each step, so it allocates nothing
        {
            if (IsPlayer(rivals[i])) continue;
            if (rivals[i].ConsumeTime >= time) return (Gap(before), Gap(rivals[i]));
            before = rivals[i];
        }
        return (Gap(before), null);
    }

    static Neighbour? Gap(RankData? rival)
    {
        if (rival == null) return null;
        int seconds = TrialSeconds - (int)((long)rival.ConsumeTime * Compared / Stages);
        return new(rival, Math.Max(Math.Abs(seconds), 1), (float)TrialSeconds * Stages / rival.ConsumeTime - Compared);
    }
}
