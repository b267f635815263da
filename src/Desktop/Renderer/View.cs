using System.Numerics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>One model, or a block of it, in one place. The key sorts near ones first, and equal models side by side.</summary>
readonly record struct Draw(ulong Key, Thing Thing, CardModel Model, int Block, Way Way, int Look) : IComparable<Draw>
{
    public int CompareTo(Draw other) => Key.CompareTo(other.Key);

    public bool IsStill => Thing is MeshThing { Mesh.Still: true };

    /// <summary>The card can draw both at once.</summary>
    public bool GoesWith(in Draw other) =>
        Model == other.Model && Block == other.Block && Way == other.Way && Thing.IsMirrored == other.Thing.IsMirrored;
}

/// <summary>What one camera, or the sun, sees of the things: cut to what is inside its picture, and in order.</summary>
sealed class View
{
    readonly Vector4[] planes = new Vector4[6];
    readonly List<Draw> solid = [], clear = [];
    public readonly List<BitGroup> Bits = [];
    float unit;                                 // pixels that a unit covers, at a distance of 1 if the view has depth
    bool isFlat;

    public Vector3 Eye { get; private set; }
    public Matrix4x4 ToPicture { get; private set; }
    public ReadOnlySpan<Draw> Solid => CollectionsMarshal.AsSpan(solid);
    public ReadOnlySpan<Draw> Clear => CollectionsMarshal.AsSpan(clear);
    public int FirstSolid { get; private set; }     // in the list of places on the card
    public int FirstClear { get; private set; }
    public bool IsEmpty => solid.Count == 0 && clear.Count == 0 && Bits.Count == 0;

    /// <summary>Begins anew: from the world to the view, from there to a picture of so many lines.</summary>
    public void Begin(Matrix4x4 view, Matrix4x4 projection, Vector3 eye, int lines)
    {
        solid.Clear();
        clear.Clear();
        Bits.Clear();
        (Eye, ToPicture, isFlat) = (eye, view * projection, projection.M34 == 0);
        unit = projection.M22 * lines / 2;
        var m = ToPicture;
        var depth = new Vector4(m.M14, m.M24, m.M34, m.M44);
        Border(0, depth, new(m.M11, m.M21, m.M31, m.M41));
        Border(2, depth, new(m.M12, m.M22, m.M32, m.M42));
        Border(4, depth, new(m.M13, m.M23, m.M33, m.M43));
    }

    void Border(int at, Vector4 depth, Vector4 side)
    {
        planes[at] = depth + side;
        planes[at + 1] = depth - side;
        for (int i = at; i < at + 2; i++) planes[i] /= planes[i].AsVector3().Length();
    }

    public bool Sees(Vector3 centre, float radius)
    {
        var point = new Vector4(centre, 1);
        foreach (var plane in planes) if (Vector4.Dot(plane, point) < -radius) return false;
        return true;
    }

    /// <summary>Whether any of a box may be seen. Ground is wide and flat: a ball around it would reach into every picture.</summary>
    bool Sees(Vector3 centre, Vector3 half, in Matrix4x4 place)
    {
        var back = Matrix4x4.Transpose(place);
        foreach (var plane in planes)
        {
            var own = Vector4.Transform(plane, back);       // as the box sees it
            if (Vector4.Dot(own, new(centre, 1)) < -Vector3.Dot(Vector3.Abs(own.AsVector3()), half)) return false;
        }
        return true;
    }

    /// <summary>Adds what can be seen of a thing, in a coarser form when it is small, and some steps coarser from the start.</summary>
    public void Add(Thing thing, Way way, int look, int coarser, bool isRough = false)
    {
        if (!Sees(thing.Centre, thing.Radius)) return;
        float distance = Distance(thing.Centre, 0), size = SizeOf(thing);
        int steps = coarser + (size < 190 ? 1 : 0) + (size < 95 ? 1 : 0);
        var model = thing.Model!;
        for (; steps > 0 && model.Coarser != null; steps--) model = model.Coarser;
        if (isRough) model = model.Rough;
        for (int i = 0; i < model.Blocks.Length; i++)
        {
            if (model.Blocks.Length > 2)        // scenery: each block is seen or not by itself
            {
                var (centre, half) = model.BlockBoxes[i];
                if (!Sees(centre, half, thing.Place)) continue;
                distance = Distance(Vector3.Transform(centre, thing.Place), half.Length() * thing.Scale);
            }
            uint order = (uint)(MathF.Log2(distance) * 64);
            bool isClear = thing.IsClear || way.Blends || model.Blocks[i].Glass != 0;
            ulong key = (ulong)(isClear ? ~order : order) << 32 | (ulong)model.Number << 8 | (uint)i;
            (isClear ? clear : solid).Add(new(key, thing, model, i, way, look));
        }
    }

    /// <summary>Pixels that a thing measures in the picture.</summary>
    public float SizeOf(Thing thing) => 2 * thing.Radius * unit / (isFlat ? 1 : Distance(thing.Centre, 0));

    float Distance(Vector3 centre, float radius) => MathF.Max(1, (centre - Eye).Length() - radius);

    /// <summary>Brings everything into order and lists the places of the things for the card.</summary>
    public void Finish(CardList<(int Pose, int Look)> order)
    {
        FirstSolid = List(solid, order);
        FirstClear = List(clear, order);
    }

    static int List(List<Draw> draws, CardList<(int Pose, int Look)> order)
    {
        int first = order.Count;
        CollectionsMarshal.AsSpan(draws).Sort();
        foreach (ref readonly var draw in CollectionsMarshal.AsSpan(draws)) order.Add((draw.Thing.Pose, draw.Look));
        return first;
    }
}
