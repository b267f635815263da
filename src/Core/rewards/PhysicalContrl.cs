using Engine;
using vettle;

/// <summary>
/// The player's hearts: a lost level costs one, and one comes back every half hour, whether the game runs or not.
/// </summary>
public sealed class PhysicalContrl : Component
{
    /// <summary>Seconds that a heart takes without any talent.</summary>
    public const int Period = 1800;

    const int Talent = 4;

    static int preTimeStamp;                    // since when the next heart is on its way

    public static int physicalVaule { get; private set; }

    /// <summary>Seconds that a heart takes.</summary>
    public static int intervals
    {
        get
        {
            int level = ContrastTest.AddDungeonExpedition ? Player.instance.GetTalentSkills(Talent) : 0;
            if (level <= 0 || DataManager.Instance.csvData?.GetTalentByID(Talent) is not { } talent) return Period;
            return Period * (100 - level * talent.increaseParam) / 100;
        }
    }

    /// <summary>Until the next heart; 0 when none is missing.</summary>
    public static int SecondsLeft => physicalVaule >= Global.physicalStandard ? 0 : intervals - (Now - preTimeStamp) % intervals;

    /// <summary>The map shows them while one is missing. Where there is a race, no level takes a heart, and the race shows them.</summary>
    public static bool IsShown => SecondsLeft > 0 && !ContrastTest.IsOpenRanking;

    /// <summary>The time to the next one in minutes and seconds; nothing when none is missing.</summary>
    public static string countDown_text => SecondsLeft is > 0 and var left ? $"{left / 60:00}:{left % 60:00}" : "";

    /// <summary>What hearts mean for the player now: nobody who has one is told to wait.</summary>
    public static string Told => physicalVaule > 0
        ? $"{Words.Of("Hearts: {0}", physicalVaule)}\n{Words.Of("Only a lost level costs a heart")}" : Words.Of("Next heart in {0}", countDown_text);

    static int Now => QV.Util.Utils.GetCurrentTimeUnix();

    protected override void Created()
    {
        Set(Player.instance.hp, Settings.GetInt(Global.timeStampChange, int.MaxValue));
        Refresh();
    }

    protected override void Update() => Refresh();

    /// <summary>Gives back what has grown since it was last asked.</summary>
    static void Refresh()
    {
        int now = Now;
        if (preTimeStamp > now) Set(physicalVaule, now);        // there was none, or somebody has put the clock back
        if (physicalVaule >= Global.physicalStandard) return;
        int grown = (now - preTimeStamp) / intervals;
        if (grown > 0) Set(physicalVaule + grown, preTimeStamp + grown * intervals);
    }

    /// <summary>Takes a heart for a lost level. Tells whether one is left.</summary>
    public static bool Lose()
    {
        Refresh();
        Set(physicalVaule - 1, physicalVaule >= Global.physicalStandard ? Now : preTimeStamp);
        return physicalVaule > 0;
    }

    /// <summary>All hearts are back at once.</summary>
    public static void Refill() => Set(Global.physicalStandard, Now);

    static void Set(int hearts, int since)
    {
        physicalVaule = Math.Clamp(hearts, 0, Global.physicalStandard);
        preTimeStamp = since;
        Storage.Together(static () =>
        {
            Settings.Set(Global.timeStampChange, preTimeStamp);
            if (Player.instance.hp != physicalVaule) Player.instance.SetHp(physicalVaule);
        });
    }
}
