using vettle;

// The wind of a level.
public sealed partial class ShootView
{
    const int WindChances = 50;

    int windStarts = -1;                        // starts of rounds and shots; the first one is calm

    /// <summary>Draws a new wind when its time has come: once, every time, or after so many shots.</summary>
    void DrawWind()
    {
        if (!ContrastTest.OpenWind || !IsOpenWindScrene || ++windStarts == 0) return;
        if (Tables.GetLevelByID(CurPlayer.choosenFieldID) is not { } level) return;
        bool isDue = level.windChange switch { 0 => windStarts == 1, -1 => true, var every => (windStarts - 1) % every == 0 };
        if (!isDue) return;
        var wind = WindManager.Instance;
        wind.CalcWind((int)level.windMin, (int)level.windMax);
        windUI.showWindUI(wind.getActivatedWind, wind.getActivatedWindWithBuff);
        var force = wind.getActivatedWind;
        fieldMgr.windTakeEffect(force.X, force.Y, force.Z);
    }

    /// <summary>The next shot flies as if there were no wind.</summary>
    public void StopWind()
    {
        WindManager.Instance.OnOpenOrCloseWind(close: true);
        windUI.DisableWind();
    }

    /// <summary>That shot is over.</summary>
    public void LetWindBlow()
    {
        WindManager.Instance.OnOpenOrCloseWind(close: false);
        windUI.EnableWind();
    }
}
