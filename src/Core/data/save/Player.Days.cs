using System.Globalization;
using Tool;
using vettle.data;

namespace vettle;

/// <summary>What comes back every day, and what advertisements were seen for.</summary>
public sealed partial class Player
{
    /// <summary>Asked whether an advertisement could interrupt the player right now; the ad service knows.</summary>
    public static Func<bool> HasAd { get; set; } = () => false;

    // ---------------------------------------------------------------- upgrades and gold

    /// <summary>Upgrades that an advertisement can still pay today; 0 while there is none, and for a while after the last.</summary>
    public int GetAdDayCount() => HasAd() && Utils.timestamp - _info.ViewAdTime > Global.weaponLevelUp_AdInterval ? _info.AdDayCount : 0;

    public void ReduceAdDayCount()
    {
        ResetAdDayCount();
        _info.AdDayCount = Math.Max(0, _info.AdDayCount - 1);
        _info.ViewAdTime = Utils.timestamp;
        SaveInfo();
    }

    /// <summary>Fills everything up again when a new day has begun.</summary>
    public void ResetAdDayCount()
    {
        if (MendTimes()) SaveInfo();
        int today = Utils.timestampDay;
        if (_info.RefreshAdTime != 0 && today <= _info.RefreshAdTime) return;
        if (_info.DayUseDic.Count > 0) NoteDay();
        _info.RefreshAdTime = today;
        _info.AdDayCount = Global.weaponLevelUp_AdDayCount;
        _info.DayUseDic.Clear();
        foreach (var (key, count) in DayTool.dayPlayCountArray) _info.DayUseDic[(int)key] = new() { Count = count };
        SaveInfo();
    }

    /// <summary>Notes what was taken on the day that is over.</summary>
    void NoteDay()
    {
        string yesterday = Engine.Time.LocalNow.AddDays(-1).ToString("yy:MM:dd", CultureInfo.InvariantCulture);
        int Taken(DayKey key) => DayTool.dayPlayCountArray[key] - GetAdsDayUse(key);
        GMSExt.OnClickFreeGoldByDay(yesterday, Taken(DayKey.GetGoldFree));
        GMSExt.OnClickADGoldByDay(yesterday, Taken(DayKey.GetGoldAD));
    }

    /// <summary>How often it can still be taken today.</summary>
    public int GetAdsDayUse(DayKey key) => _info.DayUseDic.GetValueOrDefault((int)key)?.Count ?? 0;
    public int GetAdsDayTime(DayKey key) => _info.DayUseDic.GetValueOrDefault((int)key)?.Time ?? 0;

    public void UseAds(DayKey key, int time)
    {
        if (!_info.DayUseDic.TryGetValue((int)key, out var use)) return;
        use.Time = time;
        use.Count--;
        SaveInfo();
    }

    /// <summary>
    /// All times in the save have passed. One that lies ahead comes from a clock that was wrong, and counts as now: so the next day brings
    /// everything back, and who turns the clock back gains nothing. Tells whether there was one.
    /// </summary>
    bool MendTimes()
    {
        if (!Engine.Time.IsClockSet) return false;
        int now = Utils.timestamp, today = Utils.timestampDay, mended = 0;
        string day = Today.Passed(_info.TodayTime);
        if (day != _info.TodayTime) mended++;
        _info.TodayTime = day;
        int Passed(int time, int now)
        {
            if (time > now) mended++;
            return Math.Min(time, now);
        }
        _info.RefreshAdTime = Passed(_info.RefreshAdTime, today);
        _info.ViewAdTime = Passed(_info.ViewAdTime, now);
        _info.Lottery10Time = Passed(_info.Lottery10Time, now);
        _info.DungonRefreshTime = Passed(_info.DungonRefreshTime, now);
        _info.RankActRefreshTime = Passed(_info.RankActRefreshTime, now);
        _info.StartRankTime = Passed(_info.StartRankTime, now);
        foreach (var use in _info.DayUseDic.Values) use.Time = Passed(use.Time, now);
        foreach (int weapon in _info.TimestampOfGetBullet.Keys.ToArray())
            _info.TimestampOfGetBullet[weapon] = Passed(_info.TimestampOfGetBullet[weapon], QV.Util.Utils.GetCurrentTimeUnix());
        if (mended > 0) Engine.Log.Warning($"{mended} times in the save lay ahead; they count as now.");
        return mended > 0;
    }

    // ---------------------------------------------------------------- counters whose callers compare the day

    public string TodayTime => _info.TodayTime;
    public void SetTodayTime(string day) { _info.TodayTime = day; SaveInfo(); }
    public int TodayCount => _info.TodayCount;
    public void SetTodayCount(int count) { _info.TodayCount = count; SaveInfo(); }
    public int TodayUpgradeAdCount => _info.TodayUpgradeAdCount;
    public void SetTodayUpgradeAdCount(int count) { _info.TodayUpgradeAdCount = count; SaveInfo(); }

    // ---------------------------------------------------------------- the weapon of the day

    public int WatchedAdCount => _info.WatchedAdCount;
    public void SetBpAdCount(int count) { _info.WatchedAdCount = count; SaveInfo(); }

    /// <summary>The weapon that a day offers, or -1 when none was drawn yet.</summary>
    public int GetDayAdsWeapon(string day) => _info.DayAds.TryGetValue(day, out int weapon) ? weapon : -1;
    public bool IsRandomComplete(string day) => _info.DayAds.ContainsKey(day);

    public void SetDayAdWeapon(string day, int weaponId)
    {
        _info.DayAds.Clear();
        _info.DayAds[day] = weaponId;
        SaveInfo();
    }

    public int GetLastLottery10Time() => _info.Lottery10Time;
    public void SetLottery10Time(int time) { _info.Lottery10Time = time; SaveInfo(); }
}
