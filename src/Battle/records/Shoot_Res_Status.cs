/// <summary>What of the player's equipment is there, and whether the field has shown itself; a battle begins with all of them.</summary>
[Flags]
public enum Shoot_Res_Status
{
    None, Arm_Loaded = 1, Bow_Loaded = 2, Crosshair_Loaded = 4, Arrow_Loaded = 8, AttendAnim = 16, All_Done = 31,
}

/// <summary>Asks for what is there, adds to it and takes away.</summary>
public static class Shoot_ResCls
{
    public static bool check(Shoot_Res_Status flags, Shoot_Res_Status totest) => (flags & totest) == totest;
    public static Shoot_Res_Status set(Shoot_Res_Status flags, Shoot_Res_Status totest) => flags | totest;
    public static Shoot_Res_Status clear(Shoot_Res_Status flags, Shoot_Res_Status clear) => flags & ~clear;
}
