using Google.Protobuf.Collections;
using vettle.data;

namespace vettle;

/// <summary>The race against the clock, and who else runs in it.</summary>
public sealed partial class Player
{
    /// <summary>The player's own entry; none until the ranking was opened.</summary>
    public RankData? MRankData => _info.MRankData;
    public void InitMRankData(RankData entry) { _info.MRankData = entry; SaveInfo(); }
    public void SetRankTime(int seconds) => ChangeEntry(entry => entry.ConsumeTime = seconds);
    public void SetRankCountry(string code) => ChangeEntry(entry => entry.Country = code);
    public void SetRankName(string name) => ChangeEntry(entry => entry.RankingSerNum = name);

    void ChangeEntry(Action<RankData> change)
    {
        if (_info.MRankData == null) return;
        change(_info.MRankData);
        SaveInfo();
    }

    /// <summary>The opponents of this round.</summary>
    public RepeatedField<RankData> RankDatas => _info.RankDatas;

    public void RefreshRankDatas(IEnumerable<RankData> entries)
    {
        RankData[] fresh = [.. entries];        // it may be the very list that is replaced
        _info.RankDatas.Clear();
        _info.RankDatas.Add(fresh);
        SaveInfo();
    }

    public int RankActRound => _info.RankActRound;
    /// <summary>A new round begins without opponents.</summary>
    public void SetRankActRound(int round) { _info.RankDatas.Clear(); _info.RankActRound = round; SaveInfo(); }

    public int RankingLv => _info.RankingLv;
    public void SetRankingLv(int level) { _info.RankingLv = level; SaveInfo(); }
    public int RankActRefreshTime => _info.RankActRefreshTime;
    public void SetRankActRefreshTime(int time) { _info.RankActRefreshTime = time; SaveInfo(); }
    public int StartRankTime => _info.StartRankTime;
    public void SetStartRankTime(int time) { _info.StartRankTime = time; SaveInfo(); }
    public bool IsStartCurRank => _info.IsStartCurRank;
    public void SetCurRankStartOrEnd(bool started) { _info.IsStartCurRank = started; SaveInfo(); }
    public int RankingOrder => _info.CurRankoOrder;
    public void SetRankOrder(int place) { _info.CurRankoOrder = place; SaveInfo(); }
}
