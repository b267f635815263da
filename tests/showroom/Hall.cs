using System.Numerics;
using Engine;

namespace Showroom;

/// <summary>Fills its node with rows of toys, each row of one kind and farther away than the one before.</summary>
public sealed class Hall : Component
{
    public List<Node> Kinds = [];
    public int Row = 5;                     // toys of a kind
    public float First = 45, Depth = 9;     // distance of the first row, and from one to the next

    protected override void Created()
    {
        for (int kind = 0; kind < Kinds.Count; kind++)
            for (int i = 0; i < Row; i++)
            {
                float z = First + kind * Depth;
                var toy = Kinds[kind].Instantiate(Node);
                toy.Name = $"{Kinds[kind].Name}{i + 1}";
                toy.LocalPosition += new Vector3((i - (Row - 1) / 2f) * z * .1f, 0, z);
            }
    }

    /// <summary>Opens the showroom, in place of whatever was there.</summary>
    public static void Open()
    {
        Fields.Know(typeof(Hall).Assembly);
        Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
        if (!Scenes.Load("Showroom")) throw new InvalidOperationException("The showroom can't be read.");
    }
}
