using Engine;
using vettle;

/// <summary>The parts that a player carries besides the weapon.</summary>
public enum EquipType { Arm, Bow, Arrow, Crosshair }

/// <summary>
/// What is there for all battles: the field, and the arm, the bow and the crosshair, which are made once and wait out of sight. The rooms above
/// add what they do with it: <c>BattleLoader</c> and <c>Hands</c>.
/// </summary>
public static class StaticObjectManager
{
    /// <summary>How a field is stored.</summary>
    public enum LoadMethod { Prefab, BakedScene, AssetBundle }

    /// <summary>Whether the last battle made its field or found it.</summary>
    public enum CacheStatus { Create, Cached }

    public static CacheStatus cacheStatus { get; internal set; }

    /// <summary>One weapon makes way for another.</summary>
    public static bool isSwaping { get; internal set; }

    /// <summary>The place that is shot in.</summary>
    public static Node? goField;
    public static Node? goArm, goBow, goCrossHair;

    /// <summary>Effects at the muzzle, by the number of their weapon.</summary>
    public static readonly Dictionary<int, Node> muzzleEffectDic = [], muzzleBulletEffectDic = [];

    /// <summary>Shows what is kept of a kind; false when there is nothing.</summary>
    public static bool activeReused(EquipType type)
    {
        var held = type switch { EquipType.Arm => goArm, EquipType.Bow => goBow, EquipType.Crosshair => goCrossHair, _ => null };
        if (!held.Exists()) return false;
        held.Shown = true;
        return true;
    }

    /// <summary>Puts a crosshair where its weapon wants it.</summary>
    public static void UpdateCrosshairPos(Node crosshairTrans)
    {
        if (GamePredata.Instance.CrosshairTrans is not { } place) return;
        (crosshairTrans.LocalPosition, crosshairTrans.LocalAngles) = (place.position, place.rotation);
        crosshairTrans.LocalScale = place.scale;
    }
}
