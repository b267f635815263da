/*
 * Checks that the day begins at the player's local midnight, that a saved day counts only once,
 * and that a time already begun does not shift with the time zone. Each test moves the process to
 * a zone with Travel, sets the game clock in UTC and then reads Today or the time helpers. The
 * zone belongs to the whole process, so Dispose gives it back before the world is reset.
 */
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class TodayTests : FreshWorld
{
    public override void Dispose()
    {
        // Null removes the variable, so the zone of the test does not reach the next one.
        Travel(null);
        base.Dispose();
    }

    internal static void Travel(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // The local zone is cached, and without this the new one would go unnoticed.
        TimeZoneInfo.ClearCachedData();
    }

    /// <summary>
    /// 15:30 UTC is 00:30 of the next day in Tokyo, which leaves 23.5 hours. In Berlin the day has
    /// 23 hours in March and 25 in October, so at 00:30 there remain 22.5 and 24.5.
    /// </summary>
    [Theory]
    [InlineData("Asia/Tokyo", "2026-03-01 15:30", "2026-03-02", 23.5)]
    [InlineData("America/Los_Angeles", "2026-03-02 07:00", "2026-03-01", 1)]
    [InlineData("Europe/Berlin", "2026-03-28 23:30", "2026-03-29", 22.5)]           // summer time begins
    [InlineData("Europe/Berlin", "2026-10-24 22:30", "2026-10-25", 24.5)]
    public void TheDayBeginsWhereThePlayerIs(string zone, string time, string day, double hoursLeft)
    {
        Travel(zone);
        // Parsing gives a time of no kind; this marks it as UTC without shifting it.
        Time.SetClock(DateTime.SpecifyKind(DateTime.Parse(time), DateTimeKind.Utc));
        Assert.Equal((day, (int)(hoursLeft * 3600)), (Today.Text, Today.SecondsLeft));
        Assert.Equal((DateTime.Parse(day) - DateTime.UnixEpoch).Days, Today.Number);
        // Both times are turned into UTC before subtracting, so the difference is the time that
        // has really passed since midnight.
        Assert.Equal((Today.Midnight, Today.SecondsLeft), (Utils.timestamp - (int)(Time.LocalNow.ToUniversalTime() - Time.LocalNow.Date.ToUniversalTime()).TotalSeconds, QV.Util.Utils.GetRemainingTimeOfTheDay()));
    }

    /// <summary>Earlier versions counted some days in Greenwich, so a saved one may be still to come. It is today, and tomorrow is another one.</summary>
    [Theory]
    [InlineData("2026-03-02", true)]
    [InlineData("2030-01-01", true)]
    [InlineData("2026-02-28", false)]
    [InlineData("", false)]
    public void ADayIsHadOnce(string saved, bool isToday)
    {
        Travel("America/Los_Angeles");
        // 19:00 on 1 March in Los Angeles, so a saved 2 March lies ahead and still counts as
        // today.
        Time.SetClock(new(2026, 3, 2, 3, 0, 0, DateTimeKind.Utc));
        Settings.Set("DAY", saved);
        Assert.Equal(isToday, Today.IsIn("DAY"));
        // Now it is 01:00 on 2 March there. Even a saved 2 March must not match, which holds only
        // if the first question did not leave it as it was.
        Time.SetClock(new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc));
        Assert.False(Today.IsIn("DAY"));
        Settings.Delete("DAY");
    }

    [Fact]
    public void NoCountdownJumpsOnAJourney()
    {
        Travel("Asia/Tokyo");
        Time.SetClock(new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc));
        int began = QV.Util.Utils.GetCurrentTimeUnix();
        Assert.Equal(9 * 3600, began - Utils.timestamp);                // as saved times always were
        Travel("America/Los_Angeles");
        // The zone has moved from nine hours ahead of UTC to eight behind, and the value must not
        // follow those 17 hours.
        Assert.Equal(began, QV.Util.Utils.GetCurrentTimeUnix());
        Settings.Delete("CLOCK_BEGIN");
    }
}
