using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using QVCore;

/// <summary>Older ways to handle a weapon: to look around with it lowered, and to let it be heard.</summary>
public static class PlainAim
{
    extension(Shooter shooter)
    {
        public void SetStatusIdle() => shooter.Status = Shooter.Shoot_Status.Idle;

        /// <summary>The weapon comes up, wherever the finger is.</summary>
        public void AutoAim() => shooter.armCtrl.OnShootingPrepared(Vector3.Zero, playReloadAnim: false);

        /// <summary>A press turns the view and nothing else.</summary>
        public void OnInput1(Vector3 pos)
        {
            if (!shooter.VisionOk || !DragProcessor.IsActivated || shooter.touchOverUI()) return;
            shooter.aimCtrl.BeginTouch();
            shooter.aimCtrl.OnPull();
        }

        public MoveEndStatus OnInputEnd1(Vector3 pos)
        {
            if (!shooter.VisionOk) return MoveEndStatus.None;
            if (!Pointer.IsOver("Finish")) return shooter.CancelDrawBowAnim1();
            shooter.UICancelAiming();
            return MoveEndStatus.Canceling;
        }

        /// <summary>The view stays where it is.</summary>
        public MoveEndStatus CancelDrawBowAnim1()
        {
            if (shooter.Status != Shooter.Shoot_Status.Aiming) return MoveEndStatus.None;
            shooter.aimCtrl.EndTouch();
            return MoveEndStatus.Loosing;
        }

        // ---------------------------------------------------------------- what is heard

        public Delay PlaySoundFx(SoundEnum se, bool loop, float delaySecs) => Delay.Call(delaySecs, () => Core.Sound.PlaySoundfx(se, loop), shooter);

        /// <summary>Plays a sound unless it is heard already, and ends it some time after it would have ended.</summary>
        public void playSoundRandom(SoundEnum se, bool loop)
        {
            if (SoundManager.IsPlaying($"{se}") || SoundManager.getSoundTime(se) is not (> 0 and var length)) return;
            Core.Sound.PlaySoundfx(se, loop);
            Delay.Call(length + Chance.Between(.5f, 2.5f), () => SoundManager.Stop($"{se}"));
        }

        /// <summary>One of three shots.</summary>
        public static void playShootSound() => Core.Sound.PlaySoundfx(SoundEnum.SE_SHOOT1 + Chance.Below(3));
    }
}
