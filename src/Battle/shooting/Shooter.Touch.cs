using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using vettle;

// From the press to the release.
public sealed partial class Shooter
{
    const float ShotgunZoomsAfter = .05f, ShotgunIsUp = .01f, ShotgunAimsAfter = .1f, PartOfReady = .6f;
    const float BreathMove = 8;                 // pixels that the finger moves before the breath is held
    const float Trembles = 6;                   // and so many before it drags

    static readonly Vector3 LowerDown = new(0, -330, 0);        // where a word covers no target

    Routine? zoomInCameraCor, delaySetAimingCor, cameraZoomInCor;
    Tween? blurEffectTween;
    Vector3 LastDragging, pressedAt;
    bool hasDragged;
    bool shouldPlayBreathSound;                 // once for each full draw

    /// <summary>He hasn't dragged yet, and may believe that a shot goes where he presses.</summary>
    public bool IsNew { get; set; }

    /// <summary>Hears where a finger went down to aim.</summary>
    public event Action<Vector3>? OnTouchStart;

    /// <summary>True when a finger that comes down belongs to a button. One that has begun to aim goes on, whatever it drifts over.</summary>
    public bool touchOverUI()
    {
        if (Status == Shoot_Status.Disable) return true;
        foreach (var graphic in Pointer.Under(Input.Pointer)) if (graphic.Node.Tag != "miss") return true;
        return false;
    }

    void OnInput(Vector3 pos)
    {
        if (!loadStatus.HasFlag(Shoot_Res_Status.AttendAnim)) mFm?.JumpAttend(JumpFieldAttendAnim);
        if (!VisionOk || isStopShoot || touchOverUI()) return;
        if (mCurPlayer is { way.HasOwnBullets: true, ShotsLeft: 0 } && !bulletFlying) baseView?.OnDungonBulletsRunout();
        else if (Kind.FiresOn) PlayDrawBowAnim_Machinegun(pos);
        else PlayDrawBowAnim(pos);
    }

    /// <summary>A touch has cut the field's entry short.</summary>
    void JumpFieldAttendAnim(Shoot_Res_Status curStatus)
    {
        eyeCamera.Fov = original_Fov;
        Set_Load_Status(curStatus);
    }

    /// <summary>Raises the weapon; a shotgun that is up already stays there.</summary>
    void PlayDrawBowAnim(Vector3 startPos)
    {
        bool isShotgun = Kind.StaysUp;
        (LastDragging, pressedAt, hasDragged) = (startPos, startPos, false);
        OnTouchStart?.Invoke(startPos);
        aimCtrl.BeginTouch();
        targetMgr?.roundCollision(mCurPlayer!.curRound, true);      // a shotgun that is still up may face a new wave
        if (isShotgun && (isFillingBullet || isShootReady && Status != Shoot_Status.Idle))      // a new wave finds it lowered
        {
            PlayBowAnimation(Bow_Anim.pull);
            return;
        }
        Status = Shoot_Status.Drawing;
        PlayBowAnimation(Bow_Anim.pull);
        aimCtrl.OnPull();
        armCtrl.CancelGunShow();

        bool isUp = isShotgun && armCtrl.isAiming;
        zoomInCameraCor = Start(ZoomWhenRaised(isUp ? ShotgunIsUp : GamePredata.Instance.ShootingFocusDuration));
        if (isShotgun) delaySetAimingCor = Start(DelaySetAiming(isUp ? ShotgunAimsAfter : armCtrl.GetAnimReadyLen() * PartOfReady));
        armCtrl.OnShootingPrepared(startPos, !isShotgun || mCurPlayer!.curShoot?.round != mCurPlayer.curRound);
    }

    /// <summary>A rifle whose bolt is still open comes up a little later.</summary>
    IEnumerator<Wait> ZoomWhenRaised(float duration)
    {
        while (!Kind.StaysUp && armCtrl.IsBusy) yield return Wait.Step;
        yield return Wait.Seconds(Kind.StaysUp ? ShotgunZoomsAfter : armCtrl.ZoomInCallDelay);
        ZoomInCamera(duration);
    }

    IEnumerator<Wait> DelaySetAiming(float delay)
    {
        yield return Wait.Seconds(delay);
        SetStatusAim();
        aimStatus = Aiming_Status.Aim_End;
    }

    /// <summary>The weapon is up.</summary>
    public void SetStatusAim()
    {
        Status = Shoot_Status.Aiming;
        if (!Kind.StaysUp || !isFillingBullet) PlayOnce(SoundEnum.SE_GAUGE);
    }

    // ---------------------------------------------------------------- the zoom

    void ZoomInCamera(float durShootPrepare)
    {
        if (!Kind.StaysUp) SetStatusAim();
        if (aimStatus == Aiming_Status.Aim_Start) aimStatus = Aiming_Status.Aim_ZoomIn;
        cameraZoomInCor?.Stop();
        cameraZoomInCor = Start(CameraZoomIn(durShootPrepare, GamePredata.Instance.EyeCamReadyFOV, GamePredata.Instance.EyeCamReadyPosZ));
        PlayBowAnimation(Bow_Anim.shake);
    }

    IEnumerator<Wait> CameraZoomIn(float time, float finalFOV, float finalPosZ)
    {
        yield return Wait.Seconds(GamePredata.Instance.ShootingFocusDelay);
        if (mCurPlayer!.tempWeaponType == Constants.TemporaryWeaponType.None) AddBlurEffect();
        for (var zoom = Zoom(time, finalFOV, finalPosZ); zoom.MoveNext();) yield return zoom.Current;
        BowPulled();
        aimStatus = Aiming_Status.Aim_End;
    }

    /// <summary>Brings weapon and eye closer or back, quickly at first.</summary>
    IEnumerator<Wait> Zoom(float time, float fov, float z)
    {
        float fromFov = gunCamera.Fov, fromZ = eyeCamera.Node.LocalPosition.Z;
        for (float elapsed = Time.Delta; elapsed < time; elapsed += Time.Delta)
        {
            float k = elapsed / time, eased = MathF.Sqrt(1 - (k - 1) * (k - 1));
            gunCamera.Fov = float.Lerp(fromFov, fov, eased);
            eyeCamera.Node.LocalPosition = new(0, 0, float.Lerp(fromZ, z, eased));
            yield return Wait.Step;
        }
        gunCamera.Fov = fov;
        eyeCamera.Node.LocalPosition = new(0, 0, z);
    }

    /// <summary>Without a scope, what isn't aimed at grows soft.</summary>
    void AddBlurEffect()
    {
        if (ArmController.hasScope || Kind.StaysUp || blurEffectNoScope == null) return;
        const float Seconds = .5f;
        blurEffectNoScope.On = true;
        blurEffectTween = Tween.Number(0, 1, Seconds, amount => blurEffectNoScope.Amount = amount, Node);
    }

    void BowPulled()
    {
        if (Status != Shoot_Status.Aiming) return;
        shouldPlayBreathSound = true;
        aimCtrl.OnAim();
        PlayOnce(SoundEnum.SE_BINGOLINE);
    }

    // ---------------------------------------------------------------- the drag and its end

    void OnInputIng(Vector3 pos)
    {
        if (!VisionOk || !aimCtrl.isTouching) return;
        if (Kind.FiresOn)
        {
            HoldToFire();
            return;
        }
        if (Kind.StaysUp && Status == Shoot_Status.Aiming && !isStopShoot && !isFillingBullet) baseView?.CancelBtnContrl(true);
        float way = Vector3.Distance(LastDragging, pos);
        LastDragging = pos;
        hasDragged |= Vector3.Distance(pressedAt, pos) > Trembles;
        IsNew &= !hasDragged;
        if (!shouldPlayBreathSound || way <= BreathMove) return;
        PlayOnce(SoundEnum.SE_READYBREATH);
        shouldPlayBreathSound = false;
    }

    MoveEndStatus OnInputEnd(Vector3 pos)
    {
        if (!VisionOk || !aimCtrl.isTouching) return MoveEndStatus.None;
        if (Kind.FiresOn)
        {
            LetCrankGo();
            return MoveEndStatus.Loosing;
        }
        aimCtrl.EndTouch();
        bool isCanceled = Pointer.IsOver("Finish");
        if (Kind.StaysUp) baseView?.CancelBtnContrl(false);
        if (isCanceled)
        {
            UICancelAiming();
            return MoveEndStatus.Canceling;
        }
        if (!IsClick) return CancelDrawBowAnim();
        AlertTips.ShowTips(Words.Of("Hold and drag to aim. Let go to shoot."), LowerDown);
        if (Status == Shoot_Status.Drawing) return CancelDrawBowAnim();
        UICancelAiming();
        return MoveEndStatus.Canceling;
    }

    /// <summary>
    /// He lets go before he can see through the scope, and hasn't even moved: that was no shot. A shotgun that is up is quicker, and a newcomer
    /// may take his time.
    /// </summary>
    bool IsClick => Status == Shoot_Status.Drawing
        || !hasDragged && !Kind.StaysUp && Status == Shoot_Status.Aiming && (IsNew || aimStatus != Aiming_Status.Aim_End);

    /// <summary>Takes the finger off without a shot, and a rifle down.</summary>
    public void ForgetTouch()
    {
        DragProcessor.UndoTouch();
        if (Kind.FiresOn)
        {
            if (Status == Shoot_Status.Aiming) LetCrankGo();
            return;
        }
        aimCtrl.EndTouch();
        if (Kind.StaysUp) baseView?.CancelBtnContrl(false);
        else if (Status == Shoot_Status.Drawing) CancelDrawBowAnim();
        else UICancelAiming();
    }

    /// <summary>Throws what is in the hand; it finds its targets itself.</summary>
    void GrenadeFire()
    {
        Trigger.Take(Hold.Shot);
        mCurPlayer!.ArrowSpeedFactor = armCtrl.bulletSpeed;
        targetMgr!.PauseRoundAnim(mCurPlayer.curRound);
        armCtrl.PlayFireSound();
        armCtrl.GrenadeShootGo();
    }

    /// <summary>The player thinks better of it. A shotgun stays up all the same.</summary>
    public void UICancelAiming()
    {
        if (Status != Shoot_Status.Aiming) return;
        if (Kind.StaysUp)
        {
            PlayBowAnimation(Bow_Anim.idle);
            return;
        }
        if (mCurPlayer?.tempWeaponType == Constants.TemporaryWeaponType.Grenade) Messenger.Broadcast(MsgType.GRENADE_SHOW_EFFECT);
        PlayerOnReady(true, false);
        armCtrl.OnRelax();
    }

    /// <summary>Lets go: a shot if the weapon is up, else it sinks again.</summary>
    MoveEndStatus CancelDrawBowAnim()
    {
        if (Kind.StaysUp && isFillingBullet) return MoveEndStatus.None;
        if (Status == Shoot_Status.Drawing)
        {
            Status = Shoot_Status.Idle;
            zoomInCameraCor?.Stop();
            delaySetAimingCor?.Stop();
            PlayerOnReady(true, false);
            armCtrl.OnIdle(null);
            PlayBowAnimation(Bow_Anim.idle);
            return MoveEndStatus.Canceling;
        }
        if (Status != Shoot_Status.Aiming) return MoveEndStatus.None;
        if (!Kind.StaysUp) Status = Shoot_Status.Loosing;
        fDetector!.polygonDetect.Reset();
        if (isStopShoot || isFillingBullet || m_transScopePos == null) return MoveEndStatus.Loosing;
        switch (mCurPlayer!.tempWeaponType)
        {
            case Constants.TemporaryWeaponType.Grenade: GrenadeFire(); break;
            case Constants.TemporaryWeaponType.Pistol:
                Start(PistolFire((armCtrl.fireStartPos ?? m_transScopePos).Position, mCurPlayer.weaponType, PistolPostFire));
                break;
            default: Start(Fire(m_transScopePos.Position, mCurPlayer.weaponType, PostFire)); break;
        }
        return MoveEndStatus.Loosing;
    }
}
