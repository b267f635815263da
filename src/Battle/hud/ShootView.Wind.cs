using Engine;
using vettle;

// The wind of a level, and how it is explained: each time that he aims, until he has hit some things in it.
public sealed partial class ShootView
{
    const int WindChances = 50;
    const float IsFelt = .25f;                  // as players read it; less of it hardly matters
    const string HitsInWind = "HitsInWind";
    const int Learns = 3;                       // hits; one may be luck

    public Node windAdvice = null!;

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
        AttendToWind(shooter.Status);           // a shotgun is still up
    }

    /// <summary>He has to hold against the wind. What a shotgun hits, its ring tells.</summary>
    bool MindsWind => !CurPlayer.Kind.Spreads && WindManager.Instance.getActivatedWindWithBuff.Length() >= IsFelt;

    void AttendToWind(Shooter.Shoot_Status state)
    {
        bool aims = state == Shooter.Shoot_Status.Aiming;
        windUI.Accompany(aims && ArmController.hasScope);
        windAdvice.Shown = aims && MindsWind && Settings.GetInt(HitsInWind) < Learns;
        if (windAdvice.Shown) windAdvice.GetBelow<Label>()!.Text = Words.Of("Wind! Bring the target to {0} on the arrow.", windUI.Force);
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
        int hits = Settings.GetInt(HitsInWind);
        if (MindsWind && hits < Learns && CurPlayer.curShoot is { getHited: true }) Settings.Set(HitsInWind, hits + 1);
        WindManager.Instance.OnOpenOrCloseWind(close: false);
        windUI.EnableWind();
    }
}
