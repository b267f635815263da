using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Models;

/// <summary>A model as its recipe made it, before the slow part: its light.</summary>
public sealed class Unbaked(Model model, Toy toy)
{
    public Toy Toy => toy;

    /// <summary>The same for the same outcome.</summary>
    public string Key()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(model.Traits + string.Join('|', toy.Joints)));
        hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(toy.Body.Corners)));
        return Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 16));
    }

    /// <summary>Bakes its light and brings it into the form that the game reads.</summary>
    public MeshData Finish()
    {
        if (model.Kind != Kind.Outline) Light();
        if (model.Piece is { } piece) toy.Body.KeepPiece(piece);
        return Write();
    }

    /// <summary>The form that the game reads, as it is now.</summary>
    public MeshData Write() => Writer.Write(toy, model.Size, model.BlockTriangles);

    void Light()
    {
        var pose = model.Open?.Invoke(toy) ?? new Pose();
        var lit = toy.Posed(pose);
        Bake.Light(lit, model.Kind == Kind.Thing ? Plate(lit.Bounds().Low.Y) : null, model.Settings, q => toy.IsEyes(q.Part));

        // The light was found in an open attitude and travels back with the parts.
        var back = toy.Place(pose);
        for (int i = 0; i < back.Length; i++) Matrix4x4.Invert(back[i], out back[i]);
        toy.Body.Corners.Clear();
        toy.Body.Add(lit);
        if (back.Length == 0) return;
        toy.Body.Each((ref q) =>
        {
            q.At = Vector3.Transform(q.At, back[q.Part]);
            q.Normal = Vector3.Normalize(Vector3.TransformNormal(q.Normal, back[q.Part]));
        });
    }

    /// <summary>A piece of ground: what stands on it gets soft contact and a little of its colour.</summary>
    static Solid Plate(float height) => Lathe(24, 0, (1.6f, height - .02f), (.8f, height), (0, height)).Felt("#b9a98a");
}
