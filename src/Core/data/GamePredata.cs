using System.Numerics;
using vettle;

/// <summary>How shooting feels. The weapon in the player's hands changes some of it; the rest stands for the whole run.</summary>
public sealed class GamePredata : Singleton<GamePredata>
{
    public TransformCross? CrosshairTrans;
    public FloatRange CameraHorizontalFreeRange, CameraVerticalFreeRange, HumanHorizontalFreeArea, HumanVerticalFreeArea;
    /// <summary>The weapon's camera while a shot is drawn.</summary>
    public float EyeCamReadyFOV, EyeCamReadyPosZ;
    /// <summary>The scope without and with the best zoom. Only weapons know them.</summary>
    public float ScopeFOVMax, ScopeFOVMin;
    public Vector2 HumanRotRatio;
    public float BulletFlyRatio, ShootingPreparationSpeed, ShootingFocusDelay, ShootingFocusDuration;
    public int ShotgunShrapnels;
    public float ShotgunRange, ShotgunSensitivity, CsGunSensitivity;

    /// <summary>Takes everything from the configuration's only row, without which no table file is taken.</summary>
    public void InitData()
    {
        var row = TableData.Now.GetGameConfigByid(1)!;
        CrosshairTrans = new(ThreeOf(row.CrosshairPosition), ThreeOf(row.CrosshairRotation), ThreeOf(row.CrosshairScale));
        CameraHorizontalFreeRange = RangeOf(row.CameraHorizontalFreeRange);
        CameraVerticalFreeRange = RangeOf(row.CameraVerticalFreeRange);
        HumanHorizontalFreeArea = RangeOf(row.HumanHorizontalFreeArea);
        HumanVerticalFreeArea = RangeOf(row.HumanVerticalFreeArea);
        (EyeCamReadyFOV, EyeCamReadyPosZ) = (row.EyeCamReadyFOV, row.EyeCamReadyPosZ);
        HumanRotRatio = new(row.HumanRotRatio[0], row.HumanRotRatio[1]);
        (BulletFlyRatio, ShootingPreparationSpeed) = (row.BulletFlyRatio, row.ShootingPreparationSpeed);
        (ShootingFocusDelay, ShootingFocusDuration) = (row.ShootingFocusDelay, row.ShootingFocusDuration);
        (ShotgunShrapnels, ShotgunRange) = (row.ShotgunShrapnels, row.ShotgunRange);
        (ShotgunSensitivity, CsGunSensitivity) = (row.ShotgunSensitivity, row.CsGunSensitivity);
    }

    /// <summary>True when a row has all that is taken from it.</summary>
    public static bool IsUsable(GameConfigDefine? row) =>
        row is { CrosshairPosition.Count: >= 3, CrosshairRotation.Count: >= 3, CrosshairScale.Count: >= 3, HumanRotRatio.Count: >= 2 } &&
        row is { CameraHorizontalFreeRange.Count: >= 2, CameraVerticalFreeRange.Count: >= 2 } &&
        row is { HumanHorizontalFreeArea.Count: >= 2, HumanVerticalFreeArea.Count: >= 2 };

    static Vector3 ThreeOf(List<float> list) => new(list[0], list[1], list[2]);
    static FloatRange RangeOf(List<float> list) => new(list[0], list[1]);
}

public readonly record struct FloatRange(float Min, float Max);

/// <summary>Place, angles and size of something in the hands.</summary>
public sealed record TransformCross(Vector3 position, Vector3 rotation, Vector3 scale);
