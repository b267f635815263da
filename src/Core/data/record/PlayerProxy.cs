using vettle;

namespace QV.Data;

public enum ShootPhase { None, Fail, Copper, Silver, Gold, Crown }
public enum WinOrLose { Win, Lose }

/// <summary>What the next battle is to be.</summary>
public readonly record struct PlayerParameter(
    int arm_id, int bow_id, int crosshair_id, int arrow_id, int choosenFieldID, Hand hand, GameMode mode, GameType gameType,
    List<int>? levelItemIDList, bool isRankLv, int cellIndex)
{
    /// <summary>A battle of the tower, which begins on one of its cells.</summary>
    public bool IsDungeon => cellIndex > 0;

    /// <summary>A night in the toy works: whoever comes has to be beaten, and points don't count.</summary>
    public bool IsCombat => gameType == GameType.ActualCombat;
}

/// <summary>How the last battle went.</summary>
public struct PlayerShootParam
{
    public int score, arrowed;
    public WinOrLose winLose;
    public ShootPhase phase;
    public int GoldScore, SilverScore, CopperScore, residueBullets, combo;
    /// <summary>The medal that he had before.</summary>
    public ShootPhase earlier;
    /// <summary>The sprite that stands for a shot; none: a bullet.</summary>
    public string? cartridge;
    public List<Currency>? getCurrencies;
    public int killEnemeys, headShot, residueHp, currlevel, targetId;
    /// <summary>The level's key was hit.</summary>
    public bool dropKey;
    /// <summary>The friend was hit, and forgave it.</summary>
    public bool isForgiven;
    public int stageId;
    /// <summary>What the best hits would have brought him, if everybody was hit and he has shots left.</summary>
    public int most;
    /// <summary>How many times the coins are paid.</summary>
    public int goldItemRate;

    const int Near = 20;                        // points of two good hits

    public readonly int MissingForGold => GoldScore - score;

    /// <summary>One or two hits more, and he would have had his first gold here. Or there was nobody left to hit.</summary>
    public readonly bool IsNearGold => phase is ShootPhase.Copper or ShootPhase.Silver && earlier < ShootPhase.Gold && MissingForGold > 0 && (MissingForGold <= Near || most > 0);
}

/// <summary>The player between battles: how far he has come, what comes next, and how the last battle went.</summary>
public sealed class PlayerProxy
{
    readonly LocalRecord record = new(DeviceInfo.PersistRootPath);
    readonly LocalUser user;
    string saved;

    /// <summary>The best medal of each level that was won.</summary>
    public readonly Dictionary<int, MedalData> levelMedalHelper = [];

    public PlayerParameter param { get; private set; } = new() { hand = Hand.RightHand };
    public PlayerShootParam sParam { get; set; } = new() { winLose = WinOrLose.Lose };      // until a battle is won

    /// <summary>How the battle ended from which the menu is entered; the music goes by it.</summary>
    public ShootPhase forBGPhase
    {
        get => Homecoming.Now.Phase;
        set => Homecoming.Now.Phase = value;
    }

    /// <summary>A level that he has just lost, until a little show has explained it; 0 for none.</summary>
    public int LostLevel { get; set; }

    /// <summary>The one of this run.</summary>
    public static PlayerProxy Now => DataCore.Instance.getNetworkProxy<PlayerProxy>()!;

    public PlayerProxy()
    {
        user = record.Load();
        foreach (var medal in user.levelMedal) levelMedalHelper[medal.ID] = medal;
        saved = ToText();
    }

    /// <summary>The levels and medals were damaged beyond repair.</summary>
    public bool IsLost => record.IsLost;

    public Hand curHand => param.hand;

    /// <summary>What is silent: 1 music, 2 effects.</summary>
    public int MuteType { get => user.mute; set => user.mute = value; }

    /// <summary>The highest level won.</summary>
    public int maxlevel { get => user.level; set => user.level = value; }
    public int maxLevelPractice { get => user.levelPractice; set => user.levelPractice = value; }

    public ShootPhase getMedal(int levelID) => levelMedalHelper.GetValueOrDefault(levelID)?.Medal ?? ShootPhase.None;

    /// <summary>Says what the next battle is to be, and so from where he will come back. The map goes on looking at the same level.</summary>
    public void create(int arm, int bow, int crosshair, int arrow, int field, Hand whichhand, GameMode gmode, GameType gType,
        List<int>? itemIDList, bool isRankLv, int dungonCellIndex)
    {
        param = new(arm, bow, crosshair, arrow, field, whichhand, gmode, gType, itemIDList, isRankLv, dungonCellIndex);
        Homecoming.Now = new() { Battle = param, Level = Homecoming.Now.Level };
    }

    /// <summary>Notes a battle that was won: the highest level, and the medal when it is a better one. Twice does no harm.</summary>
    public void NoteWin(GameType type)
    {
        if (sParam.winLose != WinOrLose.Win) return;
        bool isOnMap = type == GameType.TargetPractice;
        int level = param.choosenFieldID;
        if (isOnMap && level > maxlevel) GMSExt.LogLevel(maxlevel = level);
        if (!levelMedalHelper.TryGetValue(level, out var medal)) levelMedalHelper[level] = medal = new() { ID = level };
        if (isOnMap && medal.Medal < sParam.phase) medal.Medal = sParam.phase;
        asyncSave();
    }

    /// <summary>The same, and then the battle is over: it counts once.</summary>
    public void changeParam(GameType type)
    {
        NoteWin(type);
        sParam = sParam with { phase = ShootPhase.None, winLose = WinOrLose.Lose };
    }

    /// <summary>Saves what has changed, if anything has, and calls back.</summary>
    public void asyncSave(Action? jobDone = null)
    {
        string text = ToText();
        if (text != saved) record.Write(text);
        saved = text;
        jobDone?.Invoke();
    }

    string ToText()
    {
        user.levelMedal = [.. levelMedalHelper.Values];
        return LocalRecord.ToText(user);
    }
}
