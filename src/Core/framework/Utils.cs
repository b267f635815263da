using System.Buffers.Binary;
using System.Globalization;
using System.Numerics;
using System.Text;
using Engine;

/// <summary>Keeps a level from being entered twice: whoever starts one asks first, and the battle opens the latch again.</summary>
public static class PrventMultipleCall
{
    static bool isRunning;

    /// <summary>True when somebody has entered already, and then the caller does nothing.</summary>
    public static bool entry()
    {
        bool was = isRunning;
        isRunning = true;
        return was;
    }

    public static void reset() => isRunning = false;
}

namespace QV.Util
{
    /// <summary>Clocks and texts that screens share.</summary>
    public static class Utils
    {
        const string BeginKey = "CLOCK_BEGIN";

        /// <summary>
        /// Seconds since 1970 began on the player's own clock. Compare it with its own values only: it differs from the usual count by the time
        /// zone in which he has begun, and saved times are of this kind. Whoever travels takes it along, so no countdown jumps.
        /// </summary>
        public static int GetCurrentTimeUnix()
        {
            if (!Settings.Has(BeginKey)) Settings.Set(BeginKey, vettle.Utils.mTimestamp(new(1970, 1, 1, 0, 0, 0, DateTimeKind.Local)));
            return vettle.Utils.mTimestamp(Engine.Time.UtcNow) - Settings.GetInt(BeginKey);
        }

        /// <summary>Whole seconds until what comes once a day comes back.</summary>
        public static int GetRemainingTimeOfTheDay() => vettle.Today.SecondsLeft;

        /// <summary>A price with two decimals, cut off and not rounded.</summary>
        public static string KeepTwoDecimalPlaces(float value)
        {
            int cents = (int)((decimal)value * 100);
            return Words.Number(cents / 100) + Words.Marks.NumberDecimalSeparator + $"{cents % 100:00}";
        }
    }
}

namespace vettle
{
    /// <summary>Time stamps, digests and countdowns.</summary>
    public static class Utils
    {
        const int Near = 5;                         // seconds that clocks may differ by

        static TimeSpan _serverlocalTimeSpan;

        internal static DateTime Now => Engine.Time.UtcNow + _serverlocalTimeSpan;

        /// <summary>Whole seconds since 1970.</summary>
        public static int timestamp => mTimestamp(Now);

        /// <summary>From now on, stamps follow a server's clock, if it differs much. What isn't a time changes nothing.</summary>
        public static void SyncTime(string serverTimeISO8601)
        {
            if (!DateTime.TryParse(serverTimeISO8601, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time))
            {
                Log.Error($"Cant parse serverTimeISO8601: {serverTimeISO8601}");
                return;
            }
            if (Math.Abs((time - Now).TotalSeconds) >= Near) _serverlocalTimeSpan = time - Engine.Time.UtcNow;
        }

        /// <summary>Puts a list into an order of chance.</summary>
        public static void RandomSortList<T>(List<T> list)
        {
            for (int i = list.Count - 1; i > 0; i--)
            {
                int other = Chance.Below(i + 1);
                (list[i], list[other]) = (list[other], list[i]);
            }
        }

        /// <summary>Whole days since 1970.</summary>
        public static int timestampDay => Today.Number;

        public static int mTimestamp(DateTime dateTime) => (int)(dateTime.ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds;

        public static string Md5(string strToEncrypt) => Convert.ToHexStringLower(Digest.Md5(Encoding.UTF8.GetBytes(strToEncrypt)));

        /// <summary>A countdown: hours, minutes and seconds; from an hour on the seconds only when asked for. Nothing when it is over.</summary>
        public static string ParseTimeSeconds(int t, bool hasSecond)
        {
            if (t <= 0) return "";
            string time = $"{t / 3600:00}:{t / 60 % 60:00}";
            return t >= 3600 && !hasSecond ? time : $"{time}:{t % 60:00}";
        }

        public static string TimeSupply0(int number) => number <= 9 ? $"0{number}" : $"{number}";

        /// <summary>24 hexadecimal digits that nobody else draws: the time, then chance.</summary>
        public static string NewObjectId()
        {
            Span<byte> id = stackalloc byte[12];
            Random.Shared.NextBytes(id);
            BinaryPrimitives.WriteInt32BigEndian(id, timestamp);
            return Convert.ToHexStringLower(id);
        }
    }
}
