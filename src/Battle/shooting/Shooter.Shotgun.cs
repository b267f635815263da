/*
 * Handles a weapon that is raised once and stays up between shots. RifleGrip.Press calls Raise
 * only while StaysUp is false; Raise then runs two routines side by side, one zooming and one
 * setting the status to Aiming. Lift reaches LetGo through the base class, which leaves that
 * status in place, so the next press can skip Raise.
 */
using System.Numerics;
using Engine;
using QV.Util;

public sealed partial class Shooter
{
    /// <summary>A shotgun is up sooner, and stays there between two shots.</summary>
    sealed class ShotgunGrip(Shooter who) : RifleGrip(who)
    {
        const float ZoomsAfter = .05f, IsUp = .01f, AimsAfter = .1f;

        /// <summary>A new wave finds it lowered.</summary>
        protected override bool StaysUp => shooter.isFillingBullet || shooter.isShootReady && shooter.Status != Shoot_Status.Idle;

        protected override void Raise(Vector3 at)
        {
            var (player, arm) = (shooter.mCurPlayer!, shooter.armCtrl);
            bool isUp = arm.isAiming;
            shooter.raising = shooter.Start(Zoom(isUp ? IsUp : GamePredata.Instance.ShootingFocusDuration));
            // Waits .1 s if the arm is up already, else .6 of the clip: 1 s gives .6 s.
            shooter.gettingReady = shooter.Start(GetReady(isUp ? AimsAfter : arm.GetAnimReadyLen() * PartOfReady));
            arm.OnShootingPrepared(at, player.curShoot?.round != player.curRound);
        }

        IEnumerator<Wait> Zoom(float duration)
        {
            yield return Wait.Seconds(ZoomsAfter);
            shooter.ZoomIn(duration);
        }

        IEnumerator<Wait> GetReady(float delay)
        {
            yield return Wait.Seconds(delay);
            shooter.SetStatusAim();
            // Has to follow SetStatusAim, which resets this to Aim_Start; a later ZoomIn then
            // doesn't turn it back to Aim_ZoomIn.
            shooter.aimStatus = Aiming_Status.Aim_End;
        }

        public override void Drag(Vector3 to)
        {
            if (shooter is { Status: Shoot_Status.Aiming, MayFire: true }) shooter.baseView?.CancelBtnContrl(true);
            base.Drag(to);
        }

        public override MoveEndStatus Lift()
        {
            var end = base.Lift();              // the button has to be there as long as he may be over it
            shooter.baseView?.CancelBtnContrl(false);
            return end;
        }

        protected override MoveEndStatus LetGo()
        {
            // Comes first, as the base would sink a weapon that is still Drawing.
            if (shooter.isFillingBullet) return MoveEndStatus.None;
            if (shooter.Status != Shoot_Status.Aiming) return base.LetGo();
            FireIfFree();
            return MoveEndStatus.Loosing;
        }

        /// <summary>
        /// Leaves status and routines alone, where the rifle would sink.
        /// </summary>
        public override void Forget()
        {
            shooter.aimCtrl.EndTouch();
            shooter.baseView?.CancelBtnContrl(false);
        }

        /// <summary>The way down to the button has turned the view.</summary>
        public override void GiveUp()
        {
            shooter.aimCtrl.TakeBack();
            shooter.PlayBowAnimation(Bow_Anim.idle);
        }
    }
}
