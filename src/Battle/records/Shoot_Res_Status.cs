/// <summary>What of the player's equipment is there, and whether the field has shown itself; a battle begins with all of them.</summary>
[Flags]
public enum Shoot_Res_Status
{
    None, Arm_Loaded = 1, Bow_Loaded = 2, Crosshair_Loaded = 4, Arrow_Loaded = 8, AttendAnim = 16, All_Done = 31,
}
