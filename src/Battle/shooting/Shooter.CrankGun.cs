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

    /// <summary>A gun with a crank needs no aim that is drawn and let go: it fires for as long as the finger is down.</summary>
    sealed class CrankGrip(Shooter who) : Grip(who)
    {
        const int MostInFlight = 16;

        readonly List<(ShootData Shot, float SetOut)> inFlight = new(MostInFlight);
        float untilNext;                        // seconds until the next bullet; a new press doesn't shorten them
        int ofBurst;                            // bullets that have left

        /// <summary>The lent gun always fires, the others only at somebody.</summary>
        bool FiresAtAll => shooter.mCurPlayer?.weapon?.id == Arsenal.PepperMill;

        public override void Press(Vector3 at)
        {
            shooter.PlayBowAnimation(Bow_Anim.pull);
            shooter.SetStatusAimMachinegun();
            shooter.OnTouchStart?.Invoke(at);
            shooter.aimCtrl.BeginTouch();
            shooter.armCtrl.OnShootingPrepared(at, playReloadAnim: false);
        }

        /// <summary>The next bullet leaves if its time has come.</summary>
        public override void Drag(Vector3 to)
        {
            var (player, arm) = (shooter.mCurPlayer!, shooter.armCtrl);
            if (shooter is not { Status: Shoot_Status.Aiming, MayFire: true } || player.bulletsInClip <= 0) return;
            arm.Get<Crank>()?.Turn();
            if ((untilNext -= Time.Delta) >= 0) return;
            untilNext = arm.oneBulletShootDelay;
            var start = shooter.m_transScopePos!.Position;
            bool interactive = shooter.LetThrough(true);
            var sight = shooter.roughlyGetTarget(start, start - shooter.eyeCamera.Node.Position);
            shooter.LetThrough(false);
            if (!FiresAtAll && sight.tag != "target")
            {
                shooter.PlayBowAnimation(Bow_Anim.idle);
                return;
            }
            Fire(interactive, sight);
            if (++ofBurst < arm.bulletsInOneShoot) return;
            (ofBurst, untilNext) = (0, arm.shootingDelay);
        }

        /// <summary>The view stays where it is.</summary>
        public override MoveEndStatus Lift()
        {
            shooter.aimCtrl.EndTouch();
            shooter.Status = Shoot_Status.Idle;
            shooter.PlayBowAnimation(Bow_Anim.end);
            shooter.armCtrl.OnRelax();
            return MoveEndStatus.Loosing;
        }

        public override void Forget()
        {
            if (shooter.Status == Shoot_Status.Aiming) Lift();
        }

        /// <summary>Decides a bullet, and lets it go. Several are on their way at a time, each with its own record.</summary>
        void Fire(bool interactive, ShootResult_Raycast sight)
        {
            var (player, arm) = (shooter.mCurPlayer!, shooter.armCtrl);
            player.ArrowSpeedFactor = arm.bulletSpeed;
            var data = shooter.Plan(sight, interactive, player.weaponType);
            data.hitDamage = data.baseDamage = arm.currHitDamage;
            for (var search = shooter.Search(data, null); search.MoveNext();) { }
            player.curShoot = data;
            arm.PlayFireSound();
            arm.OnShootGo(data, shooter.aimCtrl);
            shooter.PlayBowAnimation(Bow_Anim.shoot);
            inFlight.Add((data, Time.Now));
            player.CostBullet();
            Messenger.Broadcast(MsgType.CHECK_FIRE_ANIM);
        }

        /// <summary>Tells targets of their hits when the bullets are there.</summary>
        public override void Step()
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
                    shooter.targetMgr!.FindObject(shot.round, shot.listResults[hit].id)?.MultiOnCollider(shot, shot.listResults[hit], hit);
                if (!shot.getHited) shooter.camTrack.ShowSurface(shot);
            }
        }
    }
}
