using QV.Data;

/// <summary>The places of the menu. Talents and the race have no button; Max is none.</summary>
public enum UIBtnType { BtnMate, BtnTargetPractice, BtnWeapon, Max, BtnTalent, BtnLeaderboard }

/// <summary>
/// How the player comes into the menu, and so what it shows him first. Whoever leads him away from there, or back, begins a new one; the menu
/// takes the battle and the tab once. Some of it has older names, too: currLevel, isLevelNew and preScene of Global, preBtnType, IsRanking,
/// forBGPhase.
/// </summary>
public sealed class Homecoming
{
    /// <summary>The way on which he is, or has come.</summary>
    public static Homecoming Now { get; set; } = new() { From = SceneName.SplashScene };

    /// <summary>The scene from which he comes: the title also for who has lost or left a level. Then map and tabs move in.</summary>
    public string From { get; set; } = "";

    /// <summary>The battle that he plays, or has come from. Each way to play has a place in the menu to which it leads back.</summary>
    public PlayerParameter? Battle { get; set; }

    /// <summary>The tab that he has chosen in a scene that has tabs of its own.</summary>
    public UIBtnType Tab { get; set; } = UIBtnType.Max;

    /// <summary>How the battle has ended: the medal's music goes on in the menu.</summary>
    public ShootPhase Phase { get; set; }

    /// <summary>The level that the map looks at; 0 for the next one.</summary>
    public int Level { get; set; }

    /// <summary>A win has just led to that level; who lost, or left, finds it as it was.</summary>
    public bool IsLevelNew { get; set; }

    /// <summary>The battle and the tab: where the menu opens. It asks once.</summary>
    public (PlayerParameter? Battle, UIBtnType Tab) Take()
    {
        var taken = (Battle, Tab);
        (Battle, Tab) = (null, UIBtnType.Max);
        return taken;
    }
}
