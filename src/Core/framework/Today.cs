using System.Globalization;
using Engine;

namespace vettle;

/// <summary>
/// The player's day, which begins at midnight where he is. All that comes once a day, or so many times, goes by it. When the clock or the time
/// zone goes back, the day that he has had already is still today. Once both go forth again, a new one begins.
/// </summary>
public static class Today
{
    static DateTime Start => Utils.Now.ToLocalTime().Date;

    /// <summary>Whole days since 1970, on his calendar.</summary>
    public static int Number => (Start - DateTime.UnixEpoch).Days;

    /// <summary>The time stamp of its midnight.</summary>
    public static int Midnight => Utils.mTimestamp(Start);

    /// <summary>Whole seconds until the next one. A day has 23 or 25 hours when summer time begins or ends.</summary>
    public static int SecondsLeft => (int)(Start.AddDays(1).ToUniversalTime() - Utils.Now).TotalSeconds;

    /// <summary>As it is saved.</summary>
    public static string Text => Start.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>A saved day is over.</summary>
    public static bool IsAfter(string day) => string.CompareOrdinal(day, Text) < 0;

    /// <summary>A saved day, or today if that is still to come.</summary>
    public static string Passed(string day) => IsAfter(day) || !Time.IsClockSet ? day : Text;

    /// <summary>Whether a setting holds this day.</summary>
    public static bool IsIn(string key)
    {
        string day = Settings.GetText(key), passed = Passed(day);
        if (passed != day) Settings.Set(key, passed);
        return !IsAfter(passed);
    }
}
