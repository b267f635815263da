using Engine;
using vettle;

/// <summary>What a battle shows, whatever its rules: the steps by which its mediator drives it.</summary>
public class BaseShootView : Component, IShooterView
{
    public Node mTransShooter = null!;          // carries the shooter
    public Shoot mShoot = null!;                // and walks with him
    public Node transTarget = null!;            // carries all targets

    public ChallengeDataDefine proChallengData = null!;
    public FieldManager fieldMgr = null!;
    public TargetManager targetMgr = null!;
    public ShootMediator mMediator = null!;
    public Global.WeaponType weaponType;
    public Shooter shooter = null!;

    /// <summary>A new round is due and waits for its announcement.</summary>
    public bool readyForRoundStart;

    /// <summary>Called when a shot is over.</summary>
    protected Action? shotOver;

    ChallengeDataDefine IShooterView.proChallengData => proChallengData;

    public void RegPlugin(ShootMediator mediator, Action shotOver) => (mMediator, this.shotOver) = (mediator, shotOver);

    public virtual void StartLoad(Action finished, ChallengeDataDefine challengeCfg, FieldDataDefine fieldCfg, FieldShapeDataDefine fieldShapeCfg) { }

    /// <summary>The last round of a level; the first one is 0.</summary>
    public int GetMaxRound(int challengeID) =>
        RoundTarget.GetRoundTargetDict(TableData.Now.GetLevelByID(challengeID)?.roundTargetIds).Values.DefaultIfEmpty().Max();

    /// <summary>Lets the targets of the round come.</summary>
    public virtual void RoundStart() { }

    /// <summary>A shot is over, and the next one may come.</summary>
    public virtual void NewRoundStart() { }

    public virtual void OnFillBulletsEnd() { }
    public virtual void OnPause(bool isPause) { }

    public virtual bool BeginsWithAnother => false;
    public virtual void InitGunAttribute() { }
    public virtual void CancelBtnContrl(bool press) { }
    public virtual void OnDungonBulletsRunout() { }

    protected virtual void OnShooterAimStatusChanged(Shooter.Aiming_Status status) { }

    /// <summary>Lets go of the shooter and silences the field before the battle is left.</summary>
    protected bool ForceQuitWork()
    {
        if (!this.Exists()) return true;
        shooter.ClearAll();
        shooter.OnAimStatusChanged -= OnShooterAimStatusChanged;
        foreach (var channel in Sound.Channels) channel.Stop();
        ArrowManager.SafeClearAll();
        return true;
    }

    /// <summary>Ends a battle beside the map with the panel of its mode.</summary>
    public virtual void OnModeQuit(bool isWin, Action callBack) => callBack();

    /// <summary>Opens a panel. If there is none, the battle goes its way without it.</summary>
    protected static T? Open<T>(string panel, Action otherwise) where T : class
    {
        if (Resources.Load<Node>(panel)?.Instantiate().Get<T>() is { } opened) return opened;
        otherwise();
        return null;
    }

    /// <summary>Introduces something new, and goes on when the player has seen it.</summary>
    public virtual void ShowObstacleCue(string name, TargetController? targetCtrl, Action doJob) => doJob();

    public virtual void CreatGuidePanel(bool isInitWords, Action callback) => callback();
}
