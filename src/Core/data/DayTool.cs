namespace Tool;

/// <summary>What a player may take only so many times a day.</summary>
public enum DayKey { GetGoldFree, GetGoldAD }

public static class DayTool
{
    /// <summary>Times a day.</summary>
    public static readonly IReadOnlyDictionary<DayKey, byte> dayPlayCountArray =
        new Dictionary<DayKey, byte> { [DayKey.GetGoldFree] = 20, [DayKey.GetGoldAD] = 20 };

    /// <summary>Seconds between two times; the last number holds for all further ones.</summary>
    public static readonly IReadOnlyDictionary<DayKey, ushort[]> spaceTimeArray =
        new Dictionary<DayKey, ushort[]> { [DayKey.GetGoldFree] = [180], [DayKey.GetGoldAD] = [180] };
}
