using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>How far the sunlight reaches: a flat picture of distances, taken from the sun. What never moves is drawn only once.</summary>
sealed unsafe class SunMap
{
    readonly Framebuffer all = new(0, depth: true), still = new(0, depth: true);
    readonly List<Area> moving = [];            // what moving things cover in it
    float width;
    int points, mark = -1, lastMark;

    public readonly View View = new(), StillView = new();

    public int Texture => all.Depth;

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

    void Cover(Thing thing)
    {
        var at = (Vector3.Transform(thing.Centre, View.ToPicture).AsVector2() + Vector2.One) / 2 * points;
        float half = (thing.Radius + Sways * Picture.Wind.Length()) * points / width + 1;
        var (low, high) = (Vector2.Max(at - new Vector2(half), default), Vector2.Min(at + new Vector2(half), new(points)));
        var area = new Area((int)low.X, (int)low.Y, (int)(MathF.Ceiling(high.X) - (int)low.X), (int)(MathF.Ceiling(high.Y) - (int)low.Y));
        if (area.Width > 0 && area.Height > 0 && (moving.Count == 0 || moving[^1] != area)) moving.Add(area);
    }
}
