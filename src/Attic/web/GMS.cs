using System.Text.Json;
using Engine;

namespace vettle;

/// <summary>One event as the device service takes it.</summary>
public readonly record struct GMSEvent(string uid, string ad_id, int pf, int abtest_id, string game_ver, int evt_code, string evt_data, int addtime, int gms_ver);

/// <summary>What the two services that know the country of an address answer.</summary>
public sealed record FirstGeo(string? status, string? countryCode);
public sealed record SecondGeo(string? country);

/// <summary>
/// Talks to a service that knows the game's devices: where one is, what time it is, what its player does. Nothing in the game begins to, and
/// while its address is empty, nothing is sent or kept for later.
/// </summary>
public static partial class GMS
{
    public const string ATTR_KEY = "ATTRIBUTION";

    const string UID_KEY = "GMS_UID_NEW2", ADID_KEY = "GMS_ADID", GEO_KEY = "GMS_GEO", SIGNUP_KEY = "SIGNUP_SUCCESS";
    const string Unknown = "??";
    const int GMS_VER = 1, GAME_ID = 1;
    const float FirstPause = 5, LongestPause = 3600;

    /// <summary>The settings that name the servers.</summary>
    public const string Service = "GMS_SERVER", Geo1 = "GEO1_SERVER", Geo2 = "GEO2_SERVER";

    /// <summary>A name that chance gave this installation.</summary>
    public static string UID
    {
        get
        {
            if (Settings.GetText(UID_KEY) == "") Settings.Set(UID_KEY, Utils.NewObjectId());
            return Settings.GetText(UID_KEY);
        }
    }

    public static string ADID => Settings.GetText(ADID_KEY, UID);
    public static int AppStartupCount => AdPerception.appStartupCount;
    public static int ABTestId => Settings.GetInt(ContrastTest.CONTRAST_TEST_KEY, -1);

    // ---------------------------------------------------------------- where and when

    /// <summary>The country that was found last, as two capital letters, or "??".</summary>
    public static string Geo => Settings.GetText(GEO_KEY, App.Language == Language.ChineseSimplified ? "CN" : Unknown);

    /// <summary>It was found in this run. Nobody asks again until this is false.</summary>
    public static bool GeoUpdated { get; set; }

    /// <summary>Asks three services, one after the other, until one of them knows the country.</summary>
    public static void RequestGeo()
    {
        if (GeoUpdated) return;
        HttpClient.Get(Wire.At(Geo1, "/json"), first =>
        {
            if (Read<FirstGeo>(first) is { status: "success" } found && UpdateGeo(found.countryCode)) return;
            HttpClient.Get(Wire.At(Geo2, "/json"), second =>
            {
                if (UpdateGeo(Read<SecondGeo>(second)?.country)) return;
                HttpClient.Get(Wire.At(Service, "/geo.php"), static third => UpdateGeo(third.Trim()));
            });
        });
    }

    /// <summary>Asks the first of them alone, and calls back only if it knows.</summary>
    public static void GetCurCountry(Action<string> callBack) => HttpClient.Get(Wire.At(Geo1, "/json"), json =>
    {
        if (Read<FirstGeo>(json) is { status: "success", countryCode: { } country } && CountryCode.IsCode(country)) callBack(country);
    });

    /// <summary>Sets the clock of time stamps by the service's.</summary>
    public static void RequestDatetime()
    {
        if (Wire.At(Service, "/dt") is { Length: > 0 } address) HttpClient.Get(address, Utils.SyncTime);
    }

    static bool UpdateGeo(string? country)
    {
        if (!CountryCode.IsCode(country)) return false;
        Settings.Set(GEO_KEY, country!);
        return GeoUpdated = true;
    }

    static T? Read<T>(string json) where T : class
    {
        try { return JsonSerializer.Deserialize<T>(json); }
        catch (JsonException) { return null; }
    }

    // ---------------------------------------------------------------- signing up

    public static bool SignupSuccess => Settings.GetInt(SIGNUP_KEY) > 0;

    /// <summary>Tells the service of this device. Who is refused tries again, and waits twice as long each time.</summary>
    public static void Signup(string adid, string androidIdMd5) => Signup(adid, androidIdMd5, FirstPause);

    static void Signup(string adid, string androidIdMd5, float pause)
    {
        string query = Wire.Query(("adid", adid), ("andmd5", androidIdMd5), ("taid", 1), ("gameid", GAME_ID));
        if (Wire.At(Service, "/signup.php?" + query) is { Length: > 0 } address) HttpClient.Get(address, reply =>
        {
            string[] parts = reply.Trim().Split('|');
            bool isIn = parts[0].Equals("OK", StringComparison.OrdinalIgnoreCase);
            Settings.Set(SIGNUP_KEY, isIn ? 1 : 0);
            Settings.Set(ATTR_KEY, parts.Length > 1 ? parts[1] : "UNKNOW");
            if (!isIn) Delay.Call(pause, () => Signup(adid, androidIdMd5, MathF.Min(2 * pause, LongestPause)));
        });
    }
}
