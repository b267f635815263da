using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>A mesh of the scene, with the places of its parts at the last two steps.</summary>
sealed class MeshThing : Thing
{
    readonly Matrix4x4[] between;               // where they are in this picture
    Matrix4x4[] now, before;
    int step = -1;

    public readonly Mesh Mesh;

    MeshThing(Mesh mesh) : base(CardModel.Of(mesh.Model))
    {
        (Mesh, Node) = (mesh, mesh.Node);
        (now, before, between) = (Places(), Places(), Places());
        Matrix4x4[] Places() => new Matrix4x4[Math.Max(1, mesh.Parts.Length)];
    }

    public static MeshThing Of(Mesh mesh) => (MeshThing)(mesh.Drawn ??= new MeshThing(mesh));

    /// <summary>Takes down the places of this step, and keeps those of the step before.</summary>
    public void Remember()
    {
        if (step == Time.Frame) return;
        (now, before) = (before, now);
        bool isNew = step != Time.Frame - 1 || Mesh.Node.JumpedAt >= Time.Frame - 1;      // or after the last picture
        step = Time.Frame;
        if (Mesh.Parts.Length == 0) now[0] = Mesh.Node.ToWorld;
        for (int i = 0; i < Mesh.Parts.Length; i++) now[i] = Mesh.Parts[i].IsShown ? Mesh.Parts[i].ToWorld : default;     // a hidden part is a point
        if (isNew) now.CopyTo(before, 0);
    }

    /// <summary>Puts it k of the way from the last step to this one.</summary>
    public void Put(float k, CardList<Vector4> numbers)
    {
        if (k < 1)
            for (int i = 0; i < now.Length; i++) between[i] = Mix(before[i], now[i], k);
        Put(k < 1 ? between : now, numbers);
    }

    /// <summary>Mixes two places, and gives the axes back the length that mixing takes from them.</summary>
    static Matrix4x4 Mix(in Matrix4x4 a, in Matrix4x4 b, float k)
    {
        if (a == b || a == default || b == default) return b;       // a part that appears or vanishes does it at once
        var m = Matrix4x4.Lerp(a, b, k);
        for (int i = 0; i < 3; i++)
        {
            float length = float.Lerp(Axis(a, i).Length(), Axis(b, i).Length(), k), shrunk = Axis(m, i).Length();
            if (shrunk == 0) continue;
            for (int j = 0; j < 3; j++) m[i, j] *= length / shrunk;
        }
        return m;
    }

    static Vector3 Axis(in Matrix4x4 m, int i) => new(m[i, 0], m[i, 1], m[i, 2]);
}
