using Engine;
using QVCore;

/// <summary>Which materials a machine can afford.</summary>
public enum Material_Feature { PBR = 1, MOBILESPEC = 2, MOBILEDIFF = 4 }

/// <summary>Brings the parts of the player's equipment by their names.</summary>
public static class EquipPrefabLoader
{
    static readonly IEquipPath[] pathGenerator = [new ArmPath(), new BowPath(), new ArrowPath(), new CrosshairPath()];

    /// <summary>Where a part lies, and all that belongs to it.</summary>
    public static string PathOf(string name, EquipType kind) => pathGenerator[(int)kind].assetPath(name);

    /// <summary>Makes a part, with the materials that suit this machine; none when it is missing.</summary>
    public static Node? Make(string name, EquipType kind, Node? root = null)
    {
        var made = Resources.Load<Node>(PathOf(name, kind))?.Instantiate(root);
        if (made == null) Log.Once($"There is no equipment {PathOf(name, kind)}.");
        made?.GetBelow<RendererGather>(hidden: true)?.ApplyMaterial((Material_Feature)Core.hardware.m_feature);
        return made;
    }
}

/// <summary>
/// Gives a piece of equipment the material that suits a machine. Materials are named by the part and whom they are for: "Arrow_PBR". One with another name stays.
/// </summary>
public sealed class RendererGather : Component
{
    public Mesh? Fit_Renderer;

    public void ApplyMaterial(Material_Feature material_type)
    {
        if (Fit_Renderer == null) return;
        if (Fit_Renderer.Material.Name.Split('_') is not [var part, var level] ||
            !Enum.TryParse(part, out EquipType kind) || !Enum.TryParse(level, out Material_Feature feature))
            Log.Once($"The material {Fit_Renderer.Material.Name} does not say what it is for.");
        else if (feature != material_type && Resources.Load<Material>(EquipPrefabLoader.PathOf($"{part}_{material_type}", kind)) is { } other)
            Fit_Renderer.Material = other;
    }
}
