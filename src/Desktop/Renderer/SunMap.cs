using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>How far the sunlight reaches: a flat picture of distances, taken from the sun. What never moves is drawn only once.</summary>
sealed unsafe class SunMap
{
    readonly Framebuffer all = new(0, depth: true), still = new(0, depth: true);
    readonly List<Area> moving = [];            // what moving things cover in it
    readonly byte[] cells = new byte[Cells * Cells];        // 255 where one of their parts may throw its shadow
    float width;
    int points, mark = -1, lastMark;

    public readonly View View = new(), StillView = new();

    public int Texture => all.Depth;
    public int StillTexture => still.Depth;

    /// <summary>A coarse map of where shadows may move.</summary>
    public int Moving { get; private set; }

    /// <summary>Size of one of its points: in the map, in the world.</summary>
    public Vector2 Texel => new(1f / points, width / points);

    /// <summary>Looks along the sunlight at a ball of the world.</summary>
    public void Begin(Vector3 sun, Vector3 centre, float width, int points)
    {
        (this.width, this.points) = (width, points);
        var view = Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Angles.Look(-sun)));
        var flat = Matrix4x4.CreateScale(2 / width, 2 / width, 1 / width);
        View.Begin(view, flat, centre, points);
        StillView.Begin(view, flat, centre, points);
        mark = HashCode.Combine(sun, centre, width, points);
    }

    const float Sways = 1.3f;                   // units that leaves leave their place by, at most, in a wind of 1

    /// <summary>Takes in a thing if it casts a shadow.</summary>
    public void Add(Thing thing)
    {
        if (!Casts(thing)) return;
        bool isStill = thing is MeshThing { Mesh.Still: true };
        if (isStill) mark = HashCode.Combine(mark, thing.Node.Id, thing.Place);
        (isStill ? StillView : View).Add(thing, Way.Toy, thing.Look, coarser: isStill ? 1 : 2);
    }

    public void Forget() => lastMark = 0;

    public static bool Casts(Thing thing) => thing.Way.Casts && thing is not MeshThing { Mesh.Shadow: false };

    public void Finish(Things things)
    {
        things.List(View);
        if (mark != lastMark) things.List(StillView);
    }

    /// <summary>Draws what has changed since the last picture: all that never moves, or only where something moved.</summary>
    public void Draw(Brush brush)
    {
        if (mark != lastMark)
        {
            still.Use(points, points);
            Gl.Clear(GL_DEPTH_BUFFER_BIT);
            brush.DrawDepths(StillView);
            moving.Clear();
            moving.Add(new(0, 0, points, points));
        }
        lastMark = mark;
        all.Use(points, points);
        still.CopyDepth(all, CollectionsMarshal.AsSpan(moving));
        moving.Clear();
        foreach (ref readonly var draw in View.Solid) Cover(draw.Thing);
        foreach (ref readonly var draw in View.Clear) Cover(draw.Thing);
        brush.DrawDepths(View);
    }

    const int Cells = 256;
    const float Blur = 6;                       // points around a place that its light depends on

    /// <summary>Brings to the card where shadows may move.</summary>
    public void FindMoving()
    {
        Array.Clear(cells);
        foreach (ref readonly var draw in View.Solid) Mark(draw.Thing);
        foreach (ref readonly var draw in View.Clear) Mark(draw.Thing);
        if (Moving == 0) Moving = Gl.One(Gl.GenTextures);
        Gl.BindTexture(GL_TEXTURE_2D, Moving);
        fixed (byte* start = cells) Gl.TexImage2D(GL_TEXTURE_2D, 0, GL_R8, Cells, Cells, 0, GL_RED, GL_UNSIGNED_BYTE, start);
        foreach (int filter in (ReadOnlySpan<int>)[GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER]) Gl.TexParameteri(GL_TEXTURE_2D, filter, GL_NEAREST);
        foreach (int side in (ReadOnlySpan<int>)[GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T]) Gl.TexParameteri(GL_TEXTURE_2D, side, GL_CLAMP_TO_EDGE);
    }

    void Mark(Thing thing)
    {
        var m = View.ToPicture;
        foreach (var (centre, half) in thing.Boxes)
        {
            var at = (Vector3.Transform(centre, m).AsVector2() + Vector2.One) / 2 * Cells;
            var wide = Vector2.Abs(new(m.M11, m.M12)) * half.X + Vector2.Abs(new(m.M21, m.M22)) * half.Y + Vector2.Abs(new(m.M31, m.M32)) * half.Z;
            wide = (wide / 2 + new Vector2(Sways * Picture.Wind.Length() / width + Blur / points)) * Cells;
            var (low, high) = (Vector2.Max(at - wide, default), Vector2.Min(at + wide, new(Cells - 1)));
            if (low.X > high.X) continue;
            for (int y = (int)low.Y; y <= high.Y; y++) cells.AsSpan(y * Cells + (int)low.X, (int)high.X - (int)low.X + 1).Fill(255);
        }
    }

    void Cover(Thing thing)
    {
        var at = (Vector3.Transform(thing.Centre, View.ToPicture).AsVector2() + Vector2.One) / 2 * points;
        float half = (thing.Radius + Sways * Picture.Wind.Length()) * points / width + 1;
        var (low, high) = (Vector2.Max(at - new Vector2(half), default), Vector2.Min(at + new Vector2(half), new(points)));
        var area = new Area((int)low.X, (int)low.Y, (int)(MathF.Ceiling(high.X) - (int)low.X), (int)(MathF.Ceiling(high.Y) - (int)low.Y));
        if (area.Width > 0 && area.Height > 0 && (moving.Count == 0 || moving[^1] != area)) moving.Add(area);
    }
}
