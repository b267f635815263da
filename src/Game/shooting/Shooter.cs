/*
 * Gathers in one component the cameras, blurs, input and controllers that aiming and shooting work
 * with, and names the states of a shot, of its aiming and of a finished drag.
 */
using Engine;

/// <summary>What became of a drag.</summary>
public enum MoveEndStatus { None, Loosing, Canceling }

/// <summary>Aims and shoots.</summary>
public sealed partial class Shooter : Component
{
    /// <summary>
    /// Disable is 0, so a field of this type starts there until it is set.
    /// </summary>
    public enum Shoot_Status { Disable, Idle, Drawing, Aiming, Loosing }
    public enum Aiming_Status { None, Aim_Start, Aim_ZoomIn, Aim_End }

    public Camera eyeCamera = null!, gunCamera = null!, scopeCam = null!;
    public Blur blurEffect = null!, blurEffectNoScope = null!;
    public Node FxShootReady = null!, m_transCrosshairPos = null!;
    public QV.Util.InputManager input = null!;
    public AimController aimCtrl = null!;
    public ArmController armCtrl = null!;
    public LocalMoveCamera camTrack = null!;
    public BaseShootView? baseView;

    public PlayerInfo? mCurPlayer { get; set; }

    public void InitScopeCam(int weaponId) { }
    public void UpdateScopeCam() { }
    public void OnChangeShotGun() { }
    public void InitCrosshairState() { }
    public void CrosshairLoaded(Node? crosshair) { }
}
