namespace Engine;

/// <summary>
/// Shows a model of the packs. The model's moving parts are nodes: each part takes the child node of its name if the template
/// has one, and gets a new one otherwise, hung as the model says. Turning such a node turns the part.
/// </summary>
public sealed class Mesh : Component, IChecked
{
    public string Model = "";
    public Color? Paint;                    // for what the recipe left to be painted
    public Material Material = null!;       // shared with others; none given: with all things of this model
    public PictureTexture? Shows;           // a camera's picture, all over the model
    public Mesh? Wearer;                    // whose moving parts carry it, too: clothes on a figure that stands above it in the tree
    public bool Shadow = true;
    public bool Many;                       // one of a crowd, or far back: a coarser form of it does
    public bool Still;                      // scenery that never moves, so that its shadow need not be drawn again
    public bool Season;                     // scenery that moves: it takes what a season does to its place, too

    bool ownsMaterial;

    /// <summary>Further materials over the same triangles, such as a force field.</summary>
    public List<Material> Over { get; } = [];

    /// <summary>The nodes of the moving parts, by their number; empty when nothing moves.</summary>
    public Node[] Parts { get; private set; } = [];

    public MeshData? Data { get; private set; }

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Model != "" && Resources.Load<MeshData>(Model) == null ? $"there is no model {Model}" : null;

    /// <summary>The material as a copy of its own, made with the first call.</summary>
    public Material OwnMaterial()
    {
        if (!ownsMaterial) (Material, ownsMaterial) = (Material.Copy(), true);
        return Material;
    }

    protected internal override void Created()
    {
        Material ??= Material.Of(Model);
        Data = Resources.Load<MeshData>(Model);
        Picture.Await(Model, isSprite: false);
        if (Data == null) Log.Once($"There is no model {Model}.");
        else Parts = Wearer is { Parts.Length: > 0 } ? Wearer.Parts : Joint(Data.Parts);
    }

    protected internal override void Enabled() => Picture.Meshes.Add(this);
    protected internal override void Disabled() => Picture.Meshes.Remove(this);

    Node[] Joint(MeshPart[] parts)
    {
        var nodes = new Node[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            var above = parts[i].Parent < 0 ? Node : nodes[parts[i].Parent];
            nodes[i] = above.Find(parts[i].Name) ?? Node.Find(parts[i].Name) ?? new Node(parts[i].Name, above) { Layer = Node.Layer };
            nodes[i].SetParent(above, keepWorld: false);
            nodes[i].LocalPosition = parts[i].At;
        }
        return nodes;
    }
}
