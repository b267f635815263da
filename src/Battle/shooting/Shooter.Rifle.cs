using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

public sealed partial class Shooter
{
    /// <summary>A rifle comes up with the press, and fires when the finger is lifted.</summary>
    class RifleGrip(Shooter who) : Grip(who)
    {
        const float BreathMove = 8;             // pixels that the finger moves before the breath is held
        const float Trembles = 6;               // and so many before it drags

        static readonly Vector3 LowerDown = new(0, -330, 0);        // where a word covers no target

        Vector3 last, pressedAt;
        bool hasDragged;

        /// <summary>It is up already, and this press only aims.</summary>
        protected virtual bool StaysUp => false;

        public override void Press(Vector3 at)
        {
            (last, pressedAt, hasDragged) = (at, DragProcessor.DragStartPos, false);
            shooter.OnTouchStart?.Invoke(at);
            shooter.aimCtrl.BeginTouch();
            shooter.targetMgr?.roundCollision(shooter.mCurPlayer!.curRound, true);      // who is still aiming may face a new wave
            shooter.PlayBowAnimation(Bow_Anim.pull);
            if (StaysUp) return;
            shooter.Status = Shoot_Status.Drawing;
            shooter.aimCtrl.OnPull();
            Raise(at);
        }

        protected virtual void Raise(Vector3 at)
        {
            shooter.raising = shooter.Start(ZoomWhenFree(GamePredata.Instance.ShootingFocusDuration));
            shooter.armCtrl.OnShootingPrepared(at, playReloadAnim: true);
        }

        /// <summary>One whose bolt is still open comes up a little later. Who shoots fast need not wait until he sees through the scope.</summary>
        IEnumerator<Wait> ZoomWhenFree(float duration)
        {
            while (shooter.armCtrl.IsBusy) yield return Wait.Step;
            yield return Wait.Seconds(shooter.armCtrl.ZoomInCallDelay);
            shooter.SetStatusAim();
            if (shooter.mCurPlayer!.ShootsFast) shooter.aimStatus = Aiming_Status.Aim_End;
            shooter.ZoomIn(duration);
        }

        public override void Drag(Vector3 to)
        {
            float way = Vector3.Distance(last, to);
            last = to;
            hasDragged |= Vector3.Distance(pressedAt, to) > Trembles;
            shooter.IsNew &= !hasDragged;
            if (!shooter.breathes || way <= BreathMove) return;
            PlayOnce(SoundEnum.SE_READYBREATH);
            shooter.breathes = false;
        }

        public override MoveEndStatus Lift()
        {
            shooter.aimCtrl.EndTouch();
            if (Pointer.IsOver("Finish"))
            {
                shooter.UICancelAiming();
                return MoveEndStatus.Canceling;
            }
            if (!hasDragged && shooter is { IsNew: false, Status: Shoot_Status.Drawing } && Core.Player.maxlevel == 0)       // until then it stands there
                AlertTips.ShowTips(Words.Of("Hold anywhere, drag the crosshair, let go."), LowerDown);
            return LetGo();
        }

        /// <summary>Fires if the weapon is up, else it sinks again.</summary>
        protected virtual MoveEndStatus LetGo()
        {
            if (shooter.Status == Shoot_Status.Drawing) return Sink();
            if (shooter.Status != Shoot_Status.Aiming) return MoveEndStatus.None;
            shooter.Status = Shoot_Status.Loosing;
            FireIfFree();
            return MoveEndStatus.Loosing;
        }

        MoveEndStatus Sink()
        {
            shooter.Status = Shoot_Status.Idle;
            shooter.raising?.Stop();
            shooter.gettingReady?.Stop();
            shooter.PlayerOnReady(true, false);
            shooter.armCtrl.OnIdle(null);
            shooter.PlayBowAnimation(Bow_Anim.idle);
            return MoveEndStatus.Canceling;
        }

        protected void FireIfFree()
        {
            shooter.fDetector!.polygonDetect.Reset();
            if (!shooter.MayFire || shooter.m_transScopePos == null) return;
            Fire(shooter.m_transScopePos.Position);
        }

        protected virtual void Fire(Vector3 from) => shooter.Start(shooter.Fire(from, shooter.mCurPlayer!.weaponType, shooter.ShowShot));

        public override void Forget()
        {
            shooter.aimCtrl.EndTouch();
            if (shooter.Status == Shoot_Status.Drawing) Sink();
            else shooter.UICancelAiming();
        }

        public override void GiveUp()
        {
            shooter.PlayerOnReady(true, false);
            shooter.armCtrl.OnRelax();
        }
    }
}
