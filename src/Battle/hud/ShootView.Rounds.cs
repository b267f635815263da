using System.Numerics;
using Engine;
using QV.Util;
using QVCore;
using vettle;

// From one shot to the next, and from one round to the next.
public sealed partial class ShootView
{
    const float AfterItems = 1;                 // drawn coins join those of an item

    const float Seen = .2f;                     // a wave has been: nobody shoots at what he doesn't know yet
    const int FirstLevel = 1;

    static readonly Vector3 BelowTargets = new(0, -240, 0);     // and above the starting points

    bool hasBegun;                              // the first targets are there

    /// <summary>The shooter is ready for the first time.</summary>
    void OnShootReady()
    {
        float delay = BeginsWithAnother ? Shooter.LendingTakes : 0;
        int state = GetUseItemState();
        UseItems();
        if (state != (HasDrawnWeapon ? 2 : 1)) rewardCtrl.OnObtainsTheReward();
        else if (state == 1) Tween.After(AfterItems, rewardCtrl.OnObtainsTheReward, Node);
        if (CurPlayer.choosenFieldID == FirstLevel && Core.Player.maxlevel < FirstLevel) tipsMgr.Teach(shooter, targetMgr);
        if (CurPlayer.IsTimed)
        {
            Shooter.Trigger.Take(Hold.Wave);
            call = countDownstart.PlayCountDownAni(delay);
            start = Tween.After(delay + countDownstart.GetAniLength(), BeginRound, Node);
        }
        else if (MaxRound == 0) BeginRound();
        else start = Tween.After(delay, AnnounceRound, Node);
    }

    public override void RoundStart()
    {
        targetMgr.showRoundTarget(CurPlayer.curRound);
        if (slowness != 1) targetMgr.ChangeRoundAnimSpeed(CurPlayer.curRound, slowness);
        DrawWind();
        if (CurPlayer.curArrow > 0) return;
        foreach (var target in targetMgr.GetRoundTargets(CurPlayer.curRound)) target.animator?.Set("PlayAdmission", true);
    }

    // ---------------------------------------------------------------- the next shot

    public override void NewRoundStart()
    {
        if (CurPlayer.Kind.FiresOn && !readyForRoundStart)
        {
            GoOnFiring();
            return;
        }
        var shot = CurPlayer.curShoot;
        bool isLent = CurPlayer.IsLent;
        if (shot == null || CurPlayer.tempWeaponType == Constants.TemporaryWeaponType.Grenade) shooter.resetPreArrow();
        else shooter.getNewOrResetArrow(shot.getHited, shot.targetMat, shot.targetType);

        if (shot != null && shot.round == CurPlayer.curRound)
        {
            if (MaxRound == 0) RoundStart();
            else targetMgr.GoOn(CurPlayer.curRound);
            if (CurPlayer is { bulletsInClip: <= 0, ShotsLeft: > 0 }) Fill(Math.Min(CurPlayer.currClipCapcity, CurPlayer.ShotsLeft));
            else shooter.armCtrl.OnReload();
        }
        shooter.PlayerOnReady(isCancelShoot: false, isNewRound: readyForRoundStart);
        if (isLent) clipController.ShowCurrBullets();
        if (isLent && CurPlayer.useItemCurShootCount <= 0) TakeBack();
    }

    /// <summary>Nobody takes the finger off a gun that fires on, as long as it has bullets.</summary>
    void GoOnFiring()
    {
        if (MaxRound == 0) RoundStart();
        if (CurPlayer is { bulletsInClip: <= 0, ShotsLeft: > 0 }) Fill(Math.Min(CurPlayer.currClipCapcity, CurPlayer.ShotsLeft));
    }

    /// <summary>Puts bullets in, up to a number. Nobody shoots meanwhile.</summary>
    void Fill(int upTo)
    {
        int missing = upTo - Math.Max(CurPlayer.bulletsInClip, 0);
        CurPlayer.bulletsInClip = upTo;
        Shooter.Trigger.Take(Hold.Filling);
        shooter.armCtrl.OnWeaponFill(missing, null, OnFillBulletsEnd);
    }

    public override void OnFillBulletsEnd()
    {
        clipController.OnFillBullets();
        if (WeaponKind.Of(weaponType).StaysUp)
        {
            shooter.SetRedayState();
            return;
        }
        shooter.armCtrl.OnIdle(() =>
        {
            shooter.InitScopeCam(CurPlayer.weapon!.id);
            Shooter.Trigger.Free(Hold.Filling);
        });
    }

    protected override void OnShooterAimStatusChanged(Shooter.Aiming_Status status)
    {
        if (status != Shooter.Aiming_Status.Aim_Start) return;
        shooter.armCtrl.OnAim();
        shooter.isShootReady = true;
        if (!WeaponKind.Of(weaponType).StaysUp) ringUI.Clear();
    }

    // ---------------------------------------------------------------- the next round

    /// <summary>A round is cleared: the next one comes while the weapon is filled. A lent weapon is not: it may be on its way back.</summary>
    public void OnRoundChanged(int currRoundIndex, int prevRoundCostBullets)
    {
        AnnounceRound();
        int full = Math.Min(CurPlayer.currClipCapcity, CurPlayer.ShotsLeft);
        if (!CurPlayer.IsLent && full > CurPlayer.bulletsInClip) Fill(full);
    }

    void AnnounceRound()
    {
        int round = CurPlayer.curRound;
        readyForRoundStart = true;
        Shooter.Trigger.Take(Hold.Wave);
        if (round > 0) targetMgr.PopDown(round - 1);
        targetStateContrlUI.SetTargetCount(targetMgr, round);
        targetStateContrlUI.PlayReadyAni(round);
        start = Tween.After(targetStateContrlUI.ReadyTime, BeginRound, Node);
    }

    void BeginRound()
    {
        int round = CurPlayer.curRound;
        readyForRoundStart = false;
        timerEnable |= CurPlayer.IsTimed && !hasBegun;
        hasBegun = true;
        RoundStart();
        if (targetMgr.foundRealTarget(round).Find(static t => t.IsBoss) is { } boss) Introduce(boss);
        if (MaxRound == 0)
        {
            Shooter.Trigger.Free(Hold.Wave);
            return;
        }
        targetMgr.PopUp(round);
        targetStateContrlUI.OnWaveInit(targetMgr, round);
        start = Tween.After(Seen, static () => Shooter.Trigger.Free(Hold.Wave), Node);
    }

    /// <summary>A boss shows himself, and what he can bear.</summary>
    void Introduce(TargetObject boss)
    {
        boss.Hearts = Resources.Load<Node>("Hud/Boss")?.Instantiate(Node).Get<HaemalStrandInfo>();
        boss.Hearts?.OnInit(boss.MaxLife);
        Tween.After(FieldIsSeen, () => boss.PlayAnimation(TargetObjAniState.hit, null, null, boss.Life), boss.m_objShape);
        AlertTips.ShowTips(Words.Of("The big one is the boss. It takes five hits."), BelowTargets, "");
    }

    /// <summary>The player has nothing more to do.</summary>
    public void OnLevelEnd(int costBullets)
    {
        timerEnable = false;
        shooter.armCtrl.OnRelax();
        targetStateContrlUI.OnGameOver();
    }

    // ---------------------------------------------------------------- a pause

    /// <summary>Everything that is about to begin waits for as long as the battle is paused.</summary>
    public override void OnPause(bool isPause)
    {
        if (isPause) shooter.ForgetTouch();
        if (isPause) Shooter.Trigger.Take(Hold.Pause);
        else Shooter.Trigger.Free(Hold.Pause);
        countDownstart.PauseAni(isPause);
        targetStateContrlUI.PauseReadyAni(isPause);
        foreach (var cell in mItemCellList) cell.OnPause(isPause);
        foreach (var waiting in (ReadOnlySpan<Tween?>)[call, start])
        {
            if (isPause) waiting?.Pause();
            else waiting?.Resume();
        }
    }
}
