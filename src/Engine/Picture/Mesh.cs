using System.Numerics;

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

    /// <summary>
    /// Whether anything opaque of it lies between two places, and can be hit or not. It looks at every triangle of the parts that
    /// the line comes near, so ask it once, not in each step.
    /// </summary>
    public bool IsBetween(Vector3 from, Vector3 to)
    {
        if (Data is not { } data) return false;
        int count = Math.Max(1, Parts.Length);
        Span<(Vector3 From, Vector3 Way, bool IsNear)> lines = stackalloc (Vector3, Vector3, bool)[count];
        bool isNear = false;
        for (int i = 0; i < count; i++)
        {
            var node = Parts.Length == 0 ? Node : Parts[i];
            if (!node.IsShown) continue;
            var (low, high) = Parts.Length == 0 ? data.Bounds() : i < data.Parts.Length ? (data.Parts[i].Low, data.Parts[i].High) : default;
            Vector3 start = node.ToLocal(from), way = node.ToLocal(to) - start;
            lines[i] = (start, way, Crosses(start, way, low, high));
            isNear |= lines[i].IsNear;
        }
        if (!isNear) return false;
        foreach (var block in data.Blocks)
            for (int i = block.FirstIndex; block.Glass == 0 && i < block.FirstIndex + block.Indices; i += 3)
            {
                ref readonly var corner = ref data.Vertices[block.FirstVertex + data.Indices[i]];
                var (start, way, near) = lines[corner.Part];
                if (!near) continue;
                var (a, b, c) = (corner.Position, data.Vertices[block.FirstVertex + data.Indices[i + 1]].Position, data.Vertices[block.FirstVertex + data.Indices[i + 2]].Position);
                float distance = 1;
                if (Triangles.Meet(a, b, c, start, way, ref distance) || Triangles.Meet(a, c, b, start, way, ref distance)) return true;        // from either side
            }
        return false;
    }

    static bool Crosses(Vector3 from, Vector3 way, Vector3 low, Vector3 high)
    {
        Vector3 one = (low - from) / way, other = (high - from) / way;
        Vector3 near = Vector3.Min(one, other), far = Vector3.Max(one, other);
        return MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0)) <= MathF.Min(MathF.Min(far.X, far.Y), MathF.Min(far.Z, 1));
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
