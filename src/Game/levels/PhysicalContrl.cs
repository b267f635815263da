using Engine;
using vettle;

/// <summary>
/// The player's hearts: a lost level costs one, and one comes back every half hour, whether the game runs or not.
/// </summary>
public sealed class PhysicalContrl : Component
{
    const int Period = 1800, Talent = 4;

    static int preTimeStamp;                    // since when the next heart is on its way

    public static int physicalVaule { get; private set; }

    /// <summary>Seconds that a heart takes.</summary>
    public static int intervals
    {
        get
        {
            int level = ContrastTest.AddDungeonExpedition ? Player.instance.GetTalentSkills(Talent) : 0;
            if (level <= 0 || DataManager.Instance.csvData?.GetTalentByID(Talent) is not { } talent) return Period;
            return (int)MathF.Ceiling((1 + level * talent.increaseParam * -.01f) * Period);
        }
    }

    /// <summary>Minutes and seconds until the next heart; nothing when none is missing.</summary>
    public static string countDown_text
    {
        get
        {
            if (physicalVaule >= Global.physicalStandard) return "";
            int left = intervals - (Now - preTimeStamp) % intervals;
            return $"{left / 60:00}:{left % 60:00}";
        }
    }

    static int Now => QV.Util.Utils.GetCurrentTimeUnix();

    protected override void Created()
    {
        physicalVaule = Player.instance.hp;
        preTimeStamp = Settings.GetInt(Global.timeStampChange, Now);
        Refresh();
    }

    protected override void Update() => Refresh();

    /// <summary>Gives back what has grown since it was last asked.</summary>
    static void Refresh()
    {
        int now = Now;
        if (preTimeStamp > now) preTimeStamp = now;             // somebody has put the clock back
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

    static void Set(int hearts, int since)
    {
        physicalVaule = Math.Clamp(hearts, 0, Global.physicalStandard);
        preTimeStamp = since;
        Settings.Set(Global.timeStampChange, since);
        if (Player.instance.hp != physicalVaule) Player.instance.SetHp(physicalVaule);
    }
}
