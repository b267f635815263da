/// <summary>Knows where parts of a kind lie.</summary>
public interface IEquipPath
{
    string assetPath(string asset_name);
}

public abstract class EquipPath(string folder) : IEquipPath
{
    /// <summary>
    /// The folder comes from the subclass, so new ArrowPath().assetPath("x") gives
    /// "Prefabs/Arrow/x". The name goes in unchecked, and nothing is loaded here.
    /// </summary>
    public string assetPath(string asset_name) => $"Prefabs/{folder}/{asset_name}";
}

public sealed class ArmPath() : EquipPath("Arm");
public sealed class BowPath() : EquipPath("Bow");
public sealed class ArrowPath() : EquipPath("Arrow");
public sealed class CrosshairPath() : EquipPath("Crosshairs");
