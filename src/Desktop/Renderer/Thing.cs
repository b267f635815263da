using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>A model in its place, as one picture shows it.</summary>
class Thing(CardModel? model)
{
    public readonly CardModel? Model = model;
    public Node Node = null!;                   // that it belongs to
    public Matrix4x4 Place;                     // of the whole
    public Vector3 Centre;                      // of a ball around it
    public float Radius, Scale;
    public bool IsMirrored, IsClear;
    public Way Way = Way.Toy;
    public int Pose, Look;                      // where its numbers begin on the card

    readonly List<(Vector3 Centre, Vector3 Half)> boxes = [];

    /// <summary>Boxes around its parts.</summary>
    public ReadOnlySpan<(Vector3 Centre, Vector3 Half)> Boxes => CollectionsMarshal.AsSpan(boxes);

    /// <summary>Writes where its parts are, as the shader reads it: three rows each.</summary>
    protected void Put(ReadOnlySpan<Matrix4x4> parts, CardList<Vector4> numbers)
    {
        Pose = numbers.Count;
        foreach (ref readonly var m in parts)
        {
            numbers.Add(new(m.M11, m.M21, m.M31, m.M41));
            numbers.Add(new(m.M12, m.M22, m.M32, m.M42));
            numbers.Add(new(m.M13, m.M23, m.M33, m.M43));
        }
        Place = parts[0];
        Scale = new Vector3(Place.M11, Place.M12, Place.M13).Length();
        IsMirrored = Place.GetDeterminant() < 0;
        Bound(parts);
    }

    public void Put(in Matrix4x4 place, CardList<Vector4> numbers) => Put([place], numbers);

    void Bound(ReadOnlySpan<Matrix4x4> parts)
    {
        bool isJointed = Model!.PartBoxes.Length > 0;
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        boxes.Clear();
        var own = isJointed ? Model.PartBoxes : Model.BlockBoxes;
        for (int i = 0; i < own.Length; i++)
        {
            ref readonly var m = ref parts[isJointed ? Math.Min(i, parts.Length - 1) : 0];
            var (centre, half) = own[i];
            if (half == Vector3.Zero || m == default) continue;         // an empty part, or a hidden one
            centre = Vector3.Transform(centre, m);
            half = half.X * Vector3.Abs(new(m.M11, m.M12, m.M13)) + half.Y * Vector3.Abs(new(m.M21, m.M22, m.M23))
                + half.Z * Vector3.Abs(new(m.M31, m.M32, m.M33));
            (low, high) = (Vector3.Min(low, centre - half), Vector3.Max(high, centre + half));
            boxes.Add((centre, half));
        }
        (Centre, Radius) = boxes.Count > 0 ? ((low + high) / 2, (high - low).Length() / 2) : (Place.Translation, 0);
    }
}
