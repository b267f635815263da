/*
 * Treats the player's equipment as a set of bits, with helpers to add, remove and test parts, and
 * holds the constants for shooting and its camera; the helpers change nothing in place, so the
 * caller must store what set and clear return.
 */
using System.Numerics;

/// <summary>Which parts of the player's equipment are there; a battle begins with all of them.</summary>
[Flags]
public enum Shoot_Res_Status
{
    /// <summary>
    /// All_Done is the sum 1 + 2 + 4 + 8 + 16, so another part needs the next free bit, 32, and
    /// All_Done must grow to 63.
    /// </summary>
    None, Arm_Loaded = 1, Bow_Loaded = 2, Crosshair_Loaded = 4, Arrow_Loaded = 8, AttendAnim = 16, All_Done = 31,
}

public static class Shoot_ResCls
{
    /// <summary>
    /// Each bit of totest must be there: flags 3 tested for 5 leaves 1, which is false.
    /// </summary>
    public static bool check(Shoot_Res_Status flags, Shoot_Res_Status totest) => (flags & totest) == totest;
    public static Shoot_Res_Status set(Shoot_Res_Status flags, Shoot_Res_Status totest) => flags | totest;
    public static Shoot_Res_Status clear(Shoot_Res_Status flags, Shoot_Res_Status clear) => flags & ~clear;
}

/// <summary>Fixed numbers of the player's equipment and of the camera that follows a shot.</summary>
public static class MagicNum
{
    public static readonly Vector3 ShooterInitAngle = Vector3.Zero, ShooterInitAngleSpecial = new(6, 0, 0);

    public const float TRACTOR_FACTOR = .1f, WIND_FACTOR_IN_REALITY = .526f, ARROW_FLY_MAXIMUM_SOUND = 50, MISS_TARGET_OFSSET = 130;
    public const float TRACT_CAMERA_OFFSET_HEIGHT = 2, TRACT_CAMERA_OFFSET_Z = -10, TRACK_DISTANCE = 30;
    public const float TRACK_CAMERA_START_DELAY = .2f, TRACK_CAMERA_TRACK_DURATION = 1.5f, TRACK_CAMERA_MISS_TARGET_DURATION = .6f;
    public const float DRAW_CAMERA_FOV = 34, ARROW_FLIGHT_ROTATE_SPEED = 3;
    public const float Render_Disappear_Radio_In = 1.5f, Render_Disappear_Radio_Out = 3.5f;
    public const float Finger_AimCenter_Distance = 6, AIM_MAX_ROTATE_SPEED = .5f, ShootReadySpark = 3.5f, CrossHair_Radius = .1f;
    public const float Camera_Height = 5, Min_AUDIO_INVERVAL = .12f;
    public const int BOW_LOOSE_FRAME = 3, UI_ASSISTANT_MOVEX = 20;
}
