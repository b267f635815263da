using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>What the renderer keeps of a mesh: where its parts were at the last two steps, and where that lies on the card.</summary>
sealed class Thing
{
    readonly Mesh mesh;
    Matrix4x4[] now, before;
    int step = -1;                              // of the poses in "now"

    public readonly CardModel? Model;
    public Vector3 Centre;                      // of a ball around it, in the world
    public float Radius, Scale;
    public Matrix4x4 Place;                     // of the whole
    public bool IsMirrored;
    public int Pose, Look;                      // where its numbers begin in the buffer of this picture

    Thing(Mesh mesh)
    {
        this.mesh = mesh;
        Model = CardModel.Of(mesh.Model);
        now = new Matrix4x4[Math.Max(1, mesh.Parts.Length)];
        before = new Matrix4x4[now.Length];
    }

    public static Thing Of(Mesh mesh) => (Thing)(mesh.Drawn ??= new Thing(mesh));

    public Mesh Mesh => mesh;

    /// <summary>Takes the poses of this step and keeps those of the step before.</summary>
    public void Remember()
    {
        if (step == Time.Frame) return;
        (now, before) = (before, now);
        bool isNew = step != Time.Frame - 1 || mesh.Node.JumpedAt == Time.Frame;
        step = Time.Frame;
        if (mesh.Parts.Length == 0) now[0] = mesh.Node.ToWorld;
        for (int i = 0; i < mesh.Parts.Length; i++) now[i] = mesh.Parts[i].ToWorld;
        if (isNew) now.CopyTo(before, 0);
    }

    /// <summary>Writes its pose as the shader reads it, three rows a part, k of the way from the last step to this one.</summary>
    public void WritePose(CardList<Vector4> to, float k)
    {
        Pose = to.Count;
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = 0; i < now.Length; i++)
        {
            var m = k >= 1 ? now[i] : Between(before[i], now[i], k);
            to.Add(new(m.M11, m.M21, m.M31, m.M41));
            to.Add(new(m.M12, m.M22, m.M32, m.M42));
            to.Add(new(m.M13, m.M23, m.M33, m.M43));
            if (i == 0) (Place, Scale, IsMirrored) = (m, new Vector3(m.M11, m.M12, m.M13).Length(), m.GetDeterminant() < 0);
            if (i >= Model!.PartBounds.Length) continue;
            var (centre, radius) = Model.PartBounds[i];
            centre = Vector3.Transform(centre, m);
            radius *= Scale;
            (low, high) = (Vector3.Min(low, centre - new Vector3(radius)), Vector3.Max(high, centre + new Vector3(radius)));
        }
        if (Model!.PartBounds.Length == 0)
        {
            foreach (var (centre, radius) in Model.BlockBounds)
            {
                var at = Vector3.Transform(centre, Place);
                (low, high) = (Vector3.Min(low, at - new Vector3(radius * Scale)), Vector3.Max(high, at + new Vector3(radius * Scale)));
            }
        }
        (Centre, Radius) = ((low + high) / 2, (high - low).Length() / 2);
    }

    /// <summary>Mixes two poses, and gives the axes back the length that mixing takes from them.</summary>
    static Matrix4x4 Between(Matrix4x4 a, Matrix4x4 b, float k)
    {
        var m = Matrix4x4.Lerp(a, b, k);
        for (int i = 0; i < 3; i++)
        {
            var row = new Vector3(m[i, 0], m[i, 1], m[i, 2]);
            float length = float.Lerp(new Vector3(a[i, 0], a[i, 1], a[i, 2]).Length(), new Vector3(b[i, 0], b[i, 1], b[i, 2]).Length(), k);
            float was = row.Length();
            if (was > 0) row *= length / was;
            (m[i, 0], m[i, 1], m[i, 2]) = (row.X, row.Y, row.Z);
        }
        return m;
    }
}
