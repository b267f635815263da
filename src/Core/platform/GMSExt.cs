using Engine;

namespace vettle;

/// <summary>Notes what players do, in a file of their own folder that is sent to nobody.</summary>
public static partial class GMSExt
{
    const string FileName = "events.log";
    const int MostBytes = 1 << 20;              // then it begins anew

    /// <summary>The player has just seen a spot of his own will, so the next one that would interrupt is left out.</summary>
    public static bool IsSkipNextINTER_Ad { get; set; }

    public static void LogFirstLogin() => LogEvent("FIRST_LOGIN");

    public static void LogLevelStart(int level) => LogEvent("LEVEL_START", ("LEVEL", level));
    public static void LogLevelEnd(int level, bool success) => LogEvent("LEVEL_END", ("LEVEL", level), ("SUCCESS", success));

    /// <summary>Part of a weapon has reached a level, counted from 1.</summary>
    public static void OnWeaponPowerup(int weaponID, int count) => LogEvent($"Weapon_{weaponID}_get", ("parameter", $"enhance_{count}"));

    public static void OnMateUnlock(int mateId) => LogEvent("EVT_MATE_UNLOCK", ("MATE_ID", mateId));
    public static void OnMateEquiped(int mateId) => LogEvent("EVT_MATE_EQUIPED", ("MATE_ID", mateId));

    public static void LogInterstitialAd(InterstitialAdType type) => LogEvent("EVT_INT_AD", ("TYPE", type));

    public static void LogRewardedAd(RewardedAdType type) => LogEvent("EVT_REWARDEDAD_SUCCESS", ("TYPE", type));

    /// <summary>Adds a line with the time, the name and the values.</summary>
    public static void LogEvent(string name, params ReadOnlySpan<(string Key, object Value)> values)
    {
        if (DeviceInfo.PersistRootPath == "") return;
        string line = $"{Time.UtcNow:s} {name}";
        foreach (var (key, value) in values) line += $" {key}={value}";
        var file = new FileInfo(DeviceInfo.PersisitFullPath(FileName));
        try
        {
            if (file.LinkTarget != null || file is { Exists: true, Length: > MostBytes }) file.Delete();
            File.AppendAllText(file.FullName, line + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Once($"Events are not noted: {e.Message}"); }
    }
}
