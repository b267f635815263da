using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using vettle;

// A gun with a crank needs no aim that is drawn and let go: it fires for as long as the finger is down.
public sealed partial class Shooter
{
    const int MostInFlight = 16;

    readonly List<(ShootData Shot, float SetOut)> inFlight = new(MostInFlight);
    float cooldownTimer;                        // seconds until the next bullet; a new press doesn't shorten them
    int bulletCounter;                          // of a burst

    /// <summary>The lent gun always fires, the others only at somebody.</summary>
    bool IsTouchScreenShoot => mCurPlayer?.weapon?.id == Arsenal.PepperMill;

    void PlayDrawBowAnim_Machinegun(Vector3 startPos)
    {
        PlayBowAnimation(Bow_Anim.pull);
        SetStatusAimMachinegun();
        OnTouchStart?.Invoke(startPos);
        aimCtrl.BeginTouch();
        armCtrl.OnShootingPrepared(startPos, playReloadAnim: false);
    }

    /// <summary>It is up, at once.</summary>
    public void SetStatusAimMachinegun()
    {
        Status = Shoot_Status.Aiming;
        aimStatus = Aiming_Status.Aim_End;
    }

    /// <summary>The finger has gone. The view stays where it is.</summary>
    void LetCrankGo()
    {
        aimCtrl.EndTouch();
        Status = Shoot_Status.Idle;
        PlayBowAnimation(Bow_Anim.end);
        armCtrl.OnRelax();
    }

    /// <summary>Each step of a press: the next bullet, if its time has come.</summary>
    void HoldToFire()
    {
        if (Status != Shoot_Status.Aiming || isStopShoot || isFillingBullet || mCurPlayer!.bulletsInClip <= 0) return;
        armCtrl.Get<Crank>()?.Turn();
        if ((cooldownTimer -= Time.Delta) >= 0) return;
        cooldownTimer = armCtrl.oneBulletShootDelay;
        var start = m_transScopePos!.Position;
        bool interactive = LetThrough(true);
        var sight = roughlyGetTarget(start, start - eyeCamera.Node.Position);
        LetThrough(false);
        if (!IsTouchScreenShoot && sight.tag != "target")
        {
            PlayBowAnimation(Bow_Anim.idle);
            return;
        }
        Fire_Machinegun(interactive, sight);
        if (++bulletCounter < armCtrl.bulletsInOneShoot) return;
        (bulletCounter, cooldownTimer) = (0, armCtrl.shootingDelay);
    }

    /// <summary>Decides a bullet, and lets it go. Several are on their way at a time, each with its own record.</summary>
    void Fire_Machinegun(bool interactive, ShootResult_Raycast sight)
    {
        var player = mCurPlayer!;
        player.ArrowSpeedFactor = armCtrl.bulletSpeed;
        var data = Plan(sight, interactive, player.weaponType);
        data.hitDamage = data.baseDamage = armCtrl.currHitDamage;
        for (var search = Search(data, null); search.MoveNext();) { }
        player.curShoot = data;
        armCtrl.PlayFireSound();
        armCtrl.OnShootGo(data, aimCtrl);
        PlayBowAnimation(Bow_Anim.shoot);
        inFlight.Add((data, Time.Now));
        player.CostBullet();
        Messenger.Broadcast(MsgType.CHECK_FIRE_ANIM);
    }

    /// <summary>Tells targets of their hits when the bullets are there.</summary>
    void FlyBullets()
    {
        for (int i = 0; i < inFlight.Count;)
        {
            var (shot, setOut) = inFlight[i];
            if (Time.Now - setOut < shot.hitTime)
            {
                i++;
                continue;
            }
            inFlight.RemoveAt(i);
            for (int hit = 0; hit < shot.listResults.Count; hit++)
                targetMgr!.FindObject(shot.round, shot.listResults[hit].id)?.MultiOnCollider(shot, shot.listResults[hit], hit);
            if (!shot.getHited) camTrack.ShowSurface(shot);
        }
    }

    /// <summary>A point on the player for those who strike and throw.</summary>
    public Vector3 GetPlayerTargetPos() => eyeCamera.Node.Position;
}
