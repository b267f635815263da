using vettle;

/// <summary>What a little show can bring in the midst of a level.</summary>
public enum Enum_RewardItemType { None, Time, Bullet, AttackRange }

/// <summary>The bonus that a level of the map offers once, for a little show.</summary>
public static class Bonus
{
    /// <summary>How much it is: more time, more shots, and how many times as wide a pattern.</summary>
    public const int Seconds = 15, Shots = 2, Wider = 3;

    /// <summary>What a level needs most: time, a wider pattern where the targets of a shotgun come in waves, or shots.</summary>
    public static Enum_RewardItemType For(LevelDefine level, bool isTimed, bool hasWaves) => isTimed ? Enum_RewardItemType.Time
        : level.IsForShotgun && hasWaves ? Enum_RewardItemType.AttackRange
        : level.fittedWeapon == (int)Global.WeaponType.Machinegun ? Enum_RewardItemType.None : Enum_RewardItemType.Bullet;
}
