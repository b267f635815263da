using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using vettle;

public sealed partial class Shooter
{
    /// <summary>It is up, at once.</summary>
    public void SetStatusAimMachinegun()
    {
        Status = Shoot_Status.Aiming;
        aimStatus = Aiming_Status.Aim_End;
    }

    /// <summary>A point on the player for those who strike and throw.</summary>
    public Vector3 GetPlayerTargetPos() => eyeCamera.Node.Position;

    /// <summary>A button fires a gun with a crank, whichever way the screen is held.</summary>
    public static bool HasFireButton => ContrastTest.touchBtnShoot || ContrastTest.hengTouchBtnShoot;

    /// <summary>Holds the button that fires a gun with a crank, where there is one: a finger in the field only aims then.</summary>
    public void PressFireBtn(bool press) => crankGun.PressButton(press);

    /// <summary>He holds the lent gun, which fires at nobody, too.</summary>
    public bool IsTouchScreenShoot => mCurPlayer?.weapon?.id == Arsenal.PepperMill;

    /// <summary>He presses, and the gun keeps its bullets because nobody is in the crosshair.</summary>
    public bool IsSparing => crankGun.IsSparing;

    /// <summary>Looks whether somebody is in the crosshair. A gun with a crank comes up for him, and fires by itself.</summary>
    public void CheckCrossHairFire() => crankGun.Check();

    /// <summary>A gun with a crank needs no aim that is drawn and let go: it fires for as long as the finger is down.</summary>
    sealed class CrankGrip(Shooter who) : Grip(who)
    {
        const int MostInFlight = 16;
        const float checkCrossHairStep = .05f;

        readonly List<(ShootData Shot, float SetOut)> inFlight = new(MostInFlight);
        float untilNext;                        // seconds until the next bullet; a new press doesn't shorten them
        float untilCheck;
        int ofBurst;                            // bullets that have left
        bool hasSomebody;                       // the crank turns for him
        bool canFire, btnCanFire;               // somebody is in the crosshair; the button is down

        /// <summary>The others fire only at somebody.</summary>
        bool FiresAtAll => shooter.IsTouchScreenShoot || ContrastTest.touchScreenShoot || btnCanFire;

        /// <summary>The rules of a level count a bullet when it has arrived, as any other shot. A night has none, and it is gone at once.</summary>
        bool IsCounted => shooter.ShotOver != null;

        public bool IsSparing => shooter is { Status: Shoot_Status.Aiming, MayFire: true } && !hasSomebody && Left > 0;

        int Left => shooter.mCurPlayer!.bulletsInClip - (IsCounted ? inFlight.Count : 0);

        public override void Press(Vector3 at)
        {
            Raise(at);
            shooter.OnTouchStart?.Invoke(at);
            shooter.aimCtrl.BeginTouch();
        }

        void Raise(Vector3 at)
        {
            shooter.PlayBowAnimation(Bow_Anim.pull);
            shooter.SetStatusAimMachinegun();
            shooter.armCtrl.OnShootingPrepared(at, playReloadAnim: false);
        }

        void Lower()
        {
            shooter.Status = Shoot_Status.Idle;
            shooter.PlayBowAnimation(Bow_Anim.end);
            shooter.armCtrl.OnRelax();
        }

        public override void Drag(Vector3 to)
        {
            if (!HasFireButton && !canFire) Turn();
        }

        /// <summary>The next bullet leaves if its time has come.</summary>
        void Turn()
        {
            var arm = shooter.armCtrl;
            if (shooter is not { Status: Shoot_Status.Aiming, MayFire: true } || Left <= 0) return;
            if (hasSomebody) arm.Get<Crank>()?.Turn();
            if ((untilNext -= Time.Delta) >= 0) return;
            untilNext = arm.oneBulletShootDelay;
            bool interactive = Look(out var sight);
            hasSomebody = FiresAtAll || sight.tag == "target";
            if (!hasSomebody)
            {
                shooter.aimCtrl.ResetRecoilVelocity();
                shooter.PlayBowAnimation(Bow_Anim.idle);
                return;
            }
            Fire(interactive, sight);
            if (++ofBurst < arm.bulletsInOneShoot) return;
            (ofBurst, untilNext) = (0, arm.shootingDelay);
        }

        /// <summary>Where a bullet would go now. Tells whether something would let it pass.</summary>
        bool Look(out ShootResult_Raycast sight)
        {
            if (IsCounted) shooter.targetMgr!.roundCollision(shooter.mCurPlayer!.curRound, true);       // a wave may have come meanwhile
            return shooter.Look(shooter.m_transScopePos!.Position, out sight);
        }

        /// <summary>The view stays where it is.</summary>
        public override MoveEndStatus Lift()
        {
            shooter.aimCtrl.EndTouch();
            if (!canFire && !btnCanFire) Lower();
            return MoveEndStatus.Loosing;
        }

        public override void Forget()
        {
            canFire = btnCanFire = false;
            if (shooter.Status == Shoot_Status.Aiming) Lift();
        }

        // ---------------------------------------------------------------- without a finger

        bool IsHeld => shooter is { Status: Shoot_Status.Idle or Shoot_Status.Aiming, MayFire: true } && shooter.Kind.FiresOn;

        public void PressButton(bool press)
        {
            if (press == btnCanFire || press && !IsHeld) return;
            btnCanFire = press;
            Follow(press);
        }

        public void Check()
        {
            if (!IsHeld) return;
            Look(out var sight);
            if (canFire == (sight.tag == "target")) return;
            Follow(canFire = !canFire);
        }

        /// <summary>Raises the gun for a shot that no finger brings, and lowers it again.</summary>
        void Follow(bool isWanted)
        {
            if (shooter.aimCtrl.isTouching) return;
            if (isWanted) Raise(Vector3.Zero);
            else if (!canFire && !btnCanFire) Lower();
        }

        // ---------------------------------------------------------------- a bullet

        /// <summary>Decides a bullet, and lets it go. Several are on their way at a time, each with its own record.</summary>
        void Fire(bool interactive, ShootResult_Raycast sight)
        {
            var (player, arm) = (shooter.mCurPlayer!, shooter.armCtrl);
            player.ArrowSpeedFactor = arm.bulletSpeed;
            var data = shooter.Plan(sight, interactive, player.weaponType);
            data.hitDamage = data.baseDamage = arm.currHitDamage;
            (data.hitCrit, data.hitAccuracy) = (arm.currCritRate, arm.accuracyRate);
            for (var search = shooter.Search(data, null); search.MoveNext();) { }
            arm.PlayFireSound();
            arm.OnShootGo(data, shooter.aimCtrl);
            shooter.PlayBowAnimation(Bow_Anim.shoot);
            inFlight.Add((data, Time.Now));
            if (!IsCounted) player.CostBullet();
            Messenger.Broadcast(MsgType.CHECK_FIRE_ANIM);
        }

        public override void Step()
        {
            Arrive();
            bool isGiven = !Trigger.Has(Hold.Changing);         // or another weapon comes, which can't do that
            if (!isGiven) PressButton(false);
            if (!ContrastTest.crossHairShoot || !isGiven)
            {
                if (canFire) Follow(canFire = false);
            }
            else if ((untilCheck -= Time.Delta) < 0)
            {
                untilCheck = checkCrossHairStep;
                Check();
            }
            if (canFire || btnCanFire) Turn();
        }

        /// <summary>Tells targets of their hits when the bullets are there.</summary>
        void Arrive()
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
                shooter.mCurPlayer!.curShoot = shot;
                for (int hit = 0; hit < shot.listResults.Count; hit++)
                    shooter.targetMgr!.FindObject(shot.round, shot.listResults[hit].id)?.MultiOnCollider(shot, shot.listResults[hit], hit);
                if (!shot.getHited) shooter.camTrack.ShowSurface(shot);
                shooter.ShotArrived?.Invoke();
                shooter.ShotOver?.Invoke();
            }
        }
    }
}
