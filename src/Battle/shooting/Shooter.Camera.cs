using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using vettle;

// Which camera shows a shot, and how all returns to its place.
public sealed partial class Shooter
{
    const float UsualFov = 50, BesideBanner = 55;       // a strip of the picture belongs to somebody else
    const float RightsIn = .5f;

    Quaternion tilt = Quaternion.Identity;
    float righting;
    bool isTilted;
    int lastFrame;

    /// <summary>Launches the projectile, and decides who watches it.</summary>
    void FlyWith(ShootData data)
    {
        var player = mCurPlayer!;
        bool take = !player.IsLent && Kind.IsWatched && !InputHelper.IsPress && !HitsWhoWasIntroduced(data);
        bool decides = take && Decides(data);
        take &= decides || !player.ShootsFast;
        (camTrack.IsSlow, camTrack.IsGrand) = (decides, decides && player.IsOnPeak);
        if (take) targetMgr!.PauseRoundAnim(player.curRound);
        if (take && !HitsWhatIsSeenWhole(data))
        {
            (eyeCamera.On, gunCamera.On) = (false, false);
            (camTrack.m_camera.On, camTrack.m_camera.Fov) = (true, restingFov);
        }
        var arrow = bowCtrl!.arrowObj!;
        Launch(arrow, data);
        camTrack.OnTrackEx(data, arrow.m_transHeader, targetMgr!, take || !player.ShootsFast && Kind.IsWatched);
        if (!camTrack.m_camera.On) (eyeCamera.On, gunCamera.On) = (true, true);         // there is nothing to see from close by
    }

    void Launch(ArrowObject arrow, ShootData data)
    {
        var targets = targetMgr!;
        if (data.getFinalHitTarget() is { } final) arrow.final_to = targets.FindObject(data.round, final.id);
        arrow.arrowFx = arrowFxMgr;
        arrow.playArrowFlight();
        arrow.Shoot(data, targets, camTrack);
    }

    /// <summary>Who presses during the flight has seen enough, and looks through his scope again.</summary>
    void EndRide()
    {
        (eyeCamera.On, gunCamera.On, camTrack.m_camera.On) = (true, true, false);
        Time.Scale = 1;
        arrowFxMgr.stopArrowFx();
        bowCtrl?.arrowObj?.bullet?.ShowWake(false);
    }

    /// <summary>True for the shot that wins the level, and for the last one that the player has.</summary>
    bool Decides(ShootData data)
    {
        var player = mCurPlayer!;
        if (player.IsTimed) return false;
        if (player.curArrow + 1 >= player.initedArrowCnt) return true;
        int score = player.curScore, left = targetMgr!.foundRealTarget(player.curRound).Count;
        foreach (var hit in data.listResults)
        {
            score += Math.Max(hit.hitScore, 0);
            if (targetMgr.FindObject(data.round, hit.id) is { isRealTarget: true, HasOneLife: true }) left--;
        }
        return left <= 0 ? player.curRound == player.maxRoundIndex : score >= baseView?.proChallengData?.Condition[^1];
    }

    /// <summary>Somebody is hit who was introduced as a target: then the player stays where he is.</summary>
    bool HitsWhoWasIntroduced(ShootData shot)
    {
        foreach (var hit in shot.listResults)
            if (targetMgr!.foundTarget(mCurPlayer!.curRound, hit.hitCollider) is
                { isRealTarget: true, targetCtrl.promptType: TargetController.TargetPromptType.CanAttack }) return true;
        return false;
    }

    /// <summary>What follows is better seen from afar.</summary>
    bool HitsWhatIsSeenWhole(ShootData shot)
    {
        foreach (var hit in shot.listResults)
            if (targetMgr!.foundTarget(mCurPlayer!.curRound, hit.hitCollider) is { targetCtrl.CameraFollow: false }) return true;
        return false;
    }

    /// <summary>Sets the eye for a field.</summary>
    public void SetPos(string fieldName, FieldDataDefine fieldCfg)
    {
        const float Far = 1300, Farther = 3000;
        eyeCamera.Far = gunCamera.Far = camTrack.m_camera.Far = fieldName == "field" ? Farther : Far;
        int fov = DataManager.Instance.csvData?.GetLevelByID(fieldCfg.ID)?.fov ?? 0;
        eyeCamera.Fov = ContrastTest.persistentBanner && !WayToPlay.Now.StrikesBack ? BesideBanner : fov == 0 ? UsualFov : fov;
    }

    // ---------------------------------------------------------------- back to rest

    /// <summary>Ready for the next shot, after a cancel or for a new round.</summary>
    public void PlayerOnReady(bool isCancelShoot, bool isNewRound)
    {
        var player = mCurPlayer!;
        var previous = Status;
        if (Kind.StaysUp && !isNewRound) camTrack.OnReset();
        else
        {
            Rest();
            if (!Kind.StaysUp || !InputHelper.IsPress) Status = Shoot_Status.Idle;
            if (player.weapon != null) InitScopeCam(player.weapon.id);
        }
        SoundManager.Stop(nameof(SoundEnum.SE_READYBREATH));
        SoundManager.Stop(nameof(SoundEnum.SE_BINGOLINE));
        armCtrl.OnBattleReset(aimCtrl, isCancelShoot);
        if (aimCtrl.curPlayer != null) Messenger.Broadcast(MsgType.BATTLE_RESET, aimCtrl, previous, isCancelShoot);
        if (!InputHelper.IsPress) PlayBowAnimation(Bow_Anim.idle);
    }

    /// <summary>After a reload a shotgun comes up again.</summary>
    public void SetRedayState() => armCtrl.OnReday(null, (machine, clip) =>
        Later((machine == null ? 0 : armCtrl.GetAnimReadyLen()) * PartOfReady, () =>
        {
            SetStatusAim();
            Trigger.Free(Hold.Filling);
        }));

    /// <summary>Puts everything back: at once behind the player's back, else smoothly.</summary>
    void Rest()
    {
        const float Lowers = .2f;
        bool isSeen = eyeCamera.On;
        zooming?.Stop();
        (eyeCamera.On, gunCamera.On) = (true, true);
        zooming = Start(Zoom(isSeen ? Lowers : 0, restingGunFov, 0, restingFov));
        if (Go_Arrow.Exists()) (Go_Arrow.LocalAngles, Go_Arrow.LocalPosition) = (ArrowObject.DISPLAY_ROT, default);
        softening?.Cancel();
        softening = null;
        (blurEffect.On, blurEffectNoScope.On) = (false, false);
        camTrack.OnReset();
        aimCtrl.OnReset(isSeen);
    }

    /// <summary>For the left hand everything is mirrored.</summary>
    public void HandLike(Hand hand)
    {
        fDetector?.polygonDetect.OnHandLikeChanged(hand);
        Node.LocalScale = new(hand == Hand.RightHand ? 1 : -1, 1, 1);
    }

    /// <summary>He takes the weapon into his other hand, unless he is about to use it.</summary>
    public void switchHand(Hand curHand)
    {
        if (Status == Shoot_Status.Idle) HandLike(mCurPlayer!.curHand = curHand);
    }

    // ---------------------------------------------------------------- the scope

    /// <summary>Puts the eye of the scope where the crosshair is. Where there is a tower it begins with a wider view, and talent brings targets closer.</summary>
    public void UpdateScopeCam()
    {
        const int Zoom = 2;
        var feel = GamePredata.Instance;
        if (feel.CrosshairTrans is { } place)
            scopeCam.Node.LocalPosition = new(place.position.X, place.position.Y, scopeCam.Node.LocalPosition.Z);
        float missing = ContrastTest.AddDungeonExpedition && TableData.Now.GetTalentByID(Zoom) is { maxLevel: > 0 and var most }
            ? 1 - (float)Player.instance.GetTalentSkills(Zoom) / most : 0;
        scopeCam.Fov = float.Lerp(feel.ScopeFOVMax, feel.ScopeFOVMin, missing);
    }

    public void InitScopeCam(int weaponId)
    {
        (isTilted, righting) = (weaponId == Arsenal.GoldenArrow, 0);
        tilt = isTilted ? Angles.Turn(-5, 0, -1) : Quaternion.Identity;
        scopeCam.Node.LocalRotation = tilt;
    }

    protected override void Update()
    {
        bool hasGone = Time.Frame != lastFrame + 1 && !InputHelper.IsPress;         // while something lay over the battle
        if (hasGone || InputHelper.IsCancelled) ForgetTouch();
        lastFrame = Time.Frame;
        crankGun.Step();
        if (camTrack is { curStatus: LocalMoveCamera.status.Track, m_camera.On: true } && InputHelper.IsPress) EndRide();
        Pointer.IsHidden = aimStatus == Aiming_Status.Aim_End && aimCtrl.isTouching && fDetector!.detect(m_transScopePos!, Input.Pointer,
            aimCtrl.NearestTarget(eyeCamera.Node.Position, m_transScopePos!.Position));
        if (!isTilted || Status is not (Shoot_Status.Drawing or Shoot_Status.Aiming)) return;
        righting = Status == Shoot_Status.Aiming ? RightsIn : righting + Time.Delta;
        scopeCam.Node.LocalRotation = Quaternion.Slerp(tilt, Quaternion.Identity, MathF.Min(righting / RightsIn, 1));
        isTilted = righting < RightsIn;
    }
}
