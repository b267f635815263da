using Engine;
using QV.Util;
using QVCore;
using vettle.data;

// The gun in his hands: it fires until it is empty, and fills itself again.
public sealed partial class PracticeShootView
{
    /// <summary>A little show may have made one side of it better.</summary>
    void MakeBetter()
    {
        var arm = shooter.armCtrl;
        arm.AddAttackPercent(NightShift.PercentBetter(PropertyOrder.First));
        OnModifyShootSpeed(NightShift.TimesBetter(PropertyOrder.Second));
        CurPlayer.AddBulletsClip(NightShift.PercentBetter(PropertyOrder.Third));
        arm.ReplaceReloadSpeed(arm.changeMagazineSpeed / NightShift.TimesBetter(PropertyOrder.Fourth));
        ShowCurBullets();
    }

    /// <summary>The gun fires so many times as quickly, and its kick is over as much sooner.</summary>
    public void OnModifyShootSpeed(float rate)
    {
        shooter.armCtrl.FireQuicker(rate);
        shooter.armCtrl.recoilOffsetTime /= rate;
    }

    void OnBulletSpent()
    {
        ShowCurBullets();
        if (CurPlayer.bulletsInClip <= 0) Refill();
    }

    /// <summary>Fills the gun up. False when nothing is missing.</summary>
    bool Refill()
    {
        if (CurPlayer.bulletsInClip >= CurPlayer.currClipCapcity) return false;
        Shooter.Trigger.Take(Hold.Filling);
        ShowCrosshair(false);
        Core.Sound.Play("crank_refill");
        float seconds = filling.Seconds = shooter.armCtrl.changeMagazineSpeed;
        int before = Math.Max(CurPlayer.bulletsInClip, 0);
        Tween.Number(before, CurPlayer.currClipCapcity, seconds, count => ShowBullets((int)MathF.Ceiling(count)), Node);
        CurPlayer.bulletsInClip = CurPlayer.currClipCapcity;
        shooter.armCtrl.ChangeMagazine(OnFillBulletsEnd);
        return true;
    }

    /// <summary>The button for it.</summary>
    public void OnChangeMagazine()
    {
        if (!CurPlayer.isDie && shooter.MayFire) Refill();
    }

    public override void OnFillBulletsEnd()
    {
        ShowCrosshair(!isWalking);
        Shooter.Trigger.Free(Hold.Filling);
    }

    void ShowCrosshair(bool isShown)
    {
        if (shooter.crosshairCtrl is CrosshairsMonitor crosshair) crosshair.CrossHairState = isShown ? CrosshairsMonitor.CrossHairStateType.Show : CrosshairsMonitor.CrossHairStateType.Hide;
    }

    void ShowCurBullets() => ShowBullets(Math.Max(CurPlayer.bulletsInClip, 0));

    void ShowBullets(int count)
    {
        magazineClipImg.Amount = (float)count / Math.Max(CurPlayer.currClipCapcity, 1);
        remainBullets.Text = $"{count}";
    }
}
