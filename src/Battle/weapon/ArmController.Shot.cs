using System.Numerics;
using Engine;
using QV.Util;
using QVCore;
using vettle;

// What the weapon does around a shot. One without a state machine has no orders to wait for: it answers them at once.
public sealed partial class ArmController
{
    const float ClipSpeed = 1.5f;

    bool _isIdle = true;
    Delay? playReloadCor;

    /// <summary>Name of the clip that raises a weapon without a state machine.</summary>
    public static string SHOOTING_PREPARATION_ANIM_NAME => hasScope ? "ShootingPreparation" : "ShootingPreparationNoScope";

    public float prepareAnimDuration => (_anim?[SHOOTING_PREPARATION_ANIM_NAME]?.Length ?? 0) / shootingPreparationSpeed;

    /// <summary>Seconds until it is raised.</summary>
    public float GetAnimReadyLen() => armView?.GetAnimLen("Ready") is > 0 and var length ? length : prepareAnimDuration;

    // ---------------------------------------------------------------- a shot, from the press to the rest

    /// <summary>The player presses: the weapon comes up.</summary>
    public void OnShootingPrepared(Vector3 startPos, bool playReloadAnim)
    {
        if (muzzleBulletEffect.Exists()) muzzleBulletEffect.Shown = false;
        _isIdle = false;
        if (IsNew) armView!.Ready(() => PlayReloadSound(.5f, 1.5f), null);
        else
        {
            Play(SHOOTING_PREPARATION_ANIM_NAME, shootingPreparationSpeed);
            if (playReloadAnim) PlayReloadSound(.4f, 1.5f);
        }
    }

    /// <summary>A shot leaves it.</summary>
    public void OnShootGo(ShootData data, AimController aimCtrl)
    {
        Flash(muzzleEffect, data.fireDirectDestPos);
        Flash(muzzleBulletEffect, data.Kind.Spreads ? data.fireDirectDestPos : null);
        if (IsNew)
        {
            armView!.Fire();
            if (!data.Kind.FiresOn) return;
            SpawnBullet();
            aimCtrl.InitOffsetData(recoilOffset.X, recoilOffset.Y, recoilOffsetTime);
            aimCtrl.ShootWithRecoil();
            return;
        }
        float length = Play("ShootingFire", ClipSpeed);
        if (data.Kind.StaysUp) playReloadCor = Later(length, () => PlayReloadSound(.4f, 1.5f));
    }

    void Flash(Node? effect, Vector3? towards)
    {
        if (!effect.Exists() || muzzleEffectPos == null) return;
        effect.Position = muzzleEffectPos.ToWorldPoint(muzzleOffsetPos);
        if (towards is { } point) effect.LookAt(point);
        effect.Jump();
        effect.Shown = true;
        effect.PlayEffects();
    }

    public void GrenadeShootGo()
    {
        if (IsNew) armView!.Fire();
    }

    public void PlayFireSound() => emissionSound?.Play();

    /// <summary>Throws a shell out.</summary>
    public void SpawnBullet()
    {
        if (gunShellOuter != null) GunShellController.SpawnFromWeapon(gunShellOuter, gunShellObj, isDisorderly: true);
    }

    /// <summary>The shot or the aim is over.</summary>
    public void OnBattleReset(AimController? ctrl, bool isCancelShoot)
    {
        playReloadCor?.Cancel();
        if (!IsNew) Play(isCancelShoot ? "ShootingRelease" : "ShootingGiveup", ClipSpeed);
        _isIdle = true;
        QV.Sound.SoundManager.Stop("clip_sidefront");
        QV.Sound.SoundManager.Stop("casing_45mm");
        var player = ctrl?.curPlayer;
        if (player is not { IsLent: true }) Core.Sound.Play("clip_sideback");
    }

    protected override void Update()
    {
        if (!IsNew && _isIdle && IsFinishShowGun && _anim is { IsPlaying: false, On: true }) Play("ShootingGiveup", 1);
    }

    float Play(string clip, float speed)
    {
        if (_anim?[clip] is not { } state) return 0;
        state.Speed = speed;
        return _anim.Play(clip);
    }

    /// <summary>The slide after some seconds, and the case that falls to the ground.</summary>
    void PlayReloadSound(float slide, float casing)
    {
        if (!needReload) return;
        if (reloadSound != null)
        {
            reloadSound.Play(reloadSoundDelay);
            return;
        }
        Later(slide, static () => Core.Sound.Play("clip_sidefront"));
        Later(casing, static () => Core.Sound.Play("casing_45mm"));
    }

    // ---------------------------------------------------------------- orders for its hands

    /// <summary>It is up. Around a scope the world grows soft.</summary>
    public void OnAim()
    {
        if (IsNew) armView!.Aim();
        if (!hasScope || mShooter?.blurEffect is not { } blur) return;
        (blur.On, blur.Amount) = (true, 0);
        Tween.Number(0, 1, shootingFocusDuration, amount => blur.Amount = amount, Node);
    }

    public void OnRelax()
    {
        if (IsNew) armView!.Relax();
    }

    public void OnIdle(Action? onIdleOnce)
    {
        if (IsNew) armView!.Idle(onIdleOnce);
        else onIdleOnce?.Invoke();
    }

    /// <summary>Raises the weapon; the second call is told the machine and the name of the clip that does it.</summary>
    public void OnReday(Action? onceCallback, Action<Machine?, string>? onFillAfterReady)
    {
        if (IsNew) armView!.Ready(onceCallback, onFillAfterReady);
        else
        {
            onFillAfterReady?.Invoke(null, "");
            onceCallback?.Invoke();
        }
    }

    /// <summary>Raises a shotgun, which then stays up.</summary>
    public void AutoAim()
    {
        if (IsNew) armView!.Ready(() => PlayReloadSound(.5f, 1.5f), (_, _) => OnAim());
    }

    /// <summary>Works the bolt.</summary>
    public void OnReload()
    {
        if (IsNew) armView!.Reload(() => PlayReloadSound(0, 1));
    }

    /// <summary>Puts a whole clip into a machine gun.</summary>
    public void ChangeMagazine(Action done)
    {
        if (IsNew) armView!.Fill(1, null, done, changeMagazineSpeed);
        else done();
    }

    /// <summary>Lowers it while the player walks, and raises it again.</summary>
    public void OnPlayerMove() => armView?.LayDown();
    public void OnMoveOver() => armView?.LayUp();

    /// <summary>Puts some bullets in.</summary>
    public void OnWeaponFill(int costBullets, Action<int>? onFillEnterOnce, Action? onFillExitOnce)
    {
        if (IsNew) armView!.Fill(costBullets, () => onFillEnterOnce?.Invoke(costBullets), onFillExitOnce);
        else
        {
            onFillEnterOnce?.Invoke(costBullets);
            onFillExitOnce?.Invoke();
        }
    }
}
