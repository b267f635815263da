using Engine;
using QV.Sound;
using QV.Util;

// How the weapon comes up to the eye.
public sealed partial class Shooter
{
    const float PartOfReady = .6f;              // of the clip that raises a weapon, until it can fire

    Routine? raising, gettingReady, zooming;
    Tween? softening;
    bool breathes;                              // he will hold his breath once for each aim

    /// <summary>The weapon is up.</summary>
    public void SetStatusAim()
    {
        Status = Shoot_Status.Aiming;
        if (!Kind.StaysUp || !isFillingBullet) PlayOnce(SoundEnum.SE_GAUGE);
    }

    void ZoomIn(float seconds)
    {
        if (aimStatus == Aiming_Status.Aim_Start) aimStatus = Aiming_Status.Aim_ZoomIn;
        zooming?.Stop();
        UpdateScopeCam();
        zooming = Start(ZoomIn(seconds, GamePredata.Instance.EyeCamReadyFOV, GamePredata.Instance.EyeCamReadyPosZ));
        PlayBowAnimation(Bow_Anim.shake);
    }

    IEnumerator<Wait> ZoomIn(float seconds, float fov, float z)
    {
        yield return Wait.Seconds(GamePredata.Instance.ShootingFocusDelay);
        if (!mCurPlayer!.IsLent) SoftenField();
        float eyeFov = MathF.Min(restingFov, MathF.Max(restingFov / armCtrl.eyeZoom, NarrowestFov));
        for (var zoom = Zoom(seconds, fov, z, eyeFov); zoom.MoveNext();) yield return zoom.Current;
        if (Status == Shoot_Status.Aiming)
        {
            breathes = true;
            aimCtrl.OnAim();
            PlayOnce(SoundEnum.SE_BINGOLINE);
        }
        aimStatus = Aiming_Status.Aim_End;
    }

    /// <summary>In a narrower picture, who holds against the wind would lose his target from sight.</summary>
    float NarrowestFov
    {
        get
        {
            const float MostAside = .6f;        // of half the picture
            float aside = WindManager.Instance.realWindWithBuff.Length() / m_transCrosshairPos.LocalPosition.Z;
            return 2 * MathF.Atan(aside / MostAside * Camera.ScreenHeight / Camera.ScreenWidth) / Angles.Degree;
        }
    }

    /// <summary>Brings weapon and eye closer or back, quickly at first.</summary>
    IEnumerator<Wait> Zoom(float time, float fov, float z, float eyeFov)
    {
        float fromFov = gunCamera.Fov, fromEyeFov = eyeCamera.Fov, fromZ = eyeCamera.Node.LocalPosition.Z;
        for (float elapsed = Time.Delta; elapsed < time; elapsed += Time.Delta)
        {
            float k = elapsed / time, eased = MathF.Sqrt(1 - (k - 1) * (k - 1));
            (gunCamera.Fov, eyeCamera.Fov) = (float.Lerp(fromFov, fov, eased), float.Lerp(fromEyeFov, eyeFov, eased));
            eyeCamera.Node.LocalPosition = new(0, 0, float.Lerp(fromZ, z, eased));
            yield return Wait.Step;
        }
        (gunCamera.Fov, eyeCamera.Fov) = (fov, eyeFov);
        eyeCamera.Node.LocalPosition = new(0, 0, z);
    }

    /// <summary>Without a scope, what isn't aimed at grows soft.</summary>
    void SoftenField()
    {
        if (ArmController.hasScope || Kind.StaysUp || blurEffectNoScope == null) return;
        const float Seconds = .5f;
        blurEffectNoScope.On = true;
        softening = Tween.Number(0, 1, Seconds, amount => blurEffectNoScope.Amount = amount, Node);
    }
}
