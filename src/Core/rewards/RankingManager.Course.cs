using Engine;
using vettle;
using vettle.data;

/// <summary>A rival next to the player: the seconds between the two, and how many stages he is ahead; less than none when he is behind.</summary>
public readonly record struct Neighbour(RankData Who, int Seconds, float Stages)
{
    public string Name => Words.Of(Who.RankingSerNum);

    /// <summary>Where he is. Before the start nobody is anywhere, so it is his time for the whole course.</summary>
    public string Place => !Player.instance.IsStartCurRank ? Time
        : Stages <= 0 && Seconds > RankingManager.TrialSeconds ? Words.Of("Far behind")
        : Words.Of(Stages > 0 ? "{0} ahead" : "{0} behind", Time);

    string Time => RankingManager.ParseTimeSeconds(Seconds, hasSec: true);
}

// Who is where on the course. A rival runs evenly, so his time for the whole of it tells where he is now.
public sealed partial class RankingManager
{
    int placeNow;

    /// <summary>The player's place among his rivals one stage before the last one that he has won; 0 when nobody remembers.</summary>
    public int PlaceBefore { get; private set; }

    /// <summary>Stages after which times are compared. Until the first one is won, as if that happened now.</summary>
    static int Compared => Math.Max(Player.RankingLv, 1);

    /// <summary>With which flag somebody runs. A country without a picture races for the fair.</summary>
    public static Sprite? FlagOf(string country) =>
        Resources.Load<Sprite>("NationalFlag/" + country) ?? Resources.Load<Sprite>("NationalFlag/" + DefaultUserCountryCode);

    /// <summary>What the player needs for the whole course if he goes on as quickly as until now.</summary>
    static int TimeAhead => TrialSeconds * Stages / Compared;

    /// <summary>The place that this time wins; after the last stage the one that he has.</summary>
    public static int PlaceAhead => IsFinished ? Player.RankingOrder : 1 + Player.RankDatas.Count(static entry => entry.ConsumeTime < TimeAhead);

    /// <summary>His place now, where his own earlier times don't count.</summary>
    public static int PlaceAmongRivals => 1 + Player.RankDatas.Count(static entry => !IsPlayer(entry) && entry.ConsumeTime < TimeAhead);

    /// <summary>The one just before the player and the one just behind him; before the start the two quickest. Nobody is before the first.</summary>
    public static (Neighbour? Before, Neighbour? Behind) Beside()
    {
        var rivals = Player.RankDatas;
        int time = Player.IsStartCurRank ? TimeAhead : -1;
        RankData? before = null;
        for (int i = 0; i < rivals.Count; i++)                  // at each step, so it allocates nothing
        {
            if (IsPlayer(rivals[i])) continue;
            if (rivals[i].ConsumeTime >= time && (time >= 0 || before != null)) return (Gap(before), Gap(rivals[i]));
            before = rivals[i];
        }
        return (Gap(before), null);
    }

    static Neighbour? Gap(RankData? rival)
    {
        if (rival == null) return null;
        if (!Player.IsStartCurRank) return new(rival, rival.ConsumeTime, 0);
        int seconds = TrialSeconds - (int)((long)rival.ConsumeTime * Compared / Stages);
        return new(rival, Math.Max(Math.Abs(seconds), 1), (float)TrialSeconds * Stages / rival.ConsumeTime - Compared);
    }
}
