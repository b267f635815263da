using System.Numerics;

namespace Engine;

/// <summary>
/// The rectangle of a node on a screen, up to date at any moment. Its corners hang on two anchors, which are shares of the
/// rectangle above (0 to 1 from the lower left). The node stands on its pivot, and what moves the node moves the rectangle.
/// </summary>
public sealed class Rect : Component
{
    /// <summary>For layouts: "x y width height", counted from the upper left corner of the rectangle above.</summary>
    [Filled] Vector4? place;

    /// <summary>For layouts: the rectangle above less these margins: left, top, right, bottom.</summary>
    [Filled] Vector4? inset;

    [Filled] Vector2 low = new(.5f), high = new(.5f), pivot = new(.5f);
    [Filled] Vector2 at, extra = new(100);      // from the anchors to the pivot, and beyond their distance
    [Filled] Vector2? spot;                     // where the last layout put the node
    Vector2 size = new(float.NaN);              // until the first layout

    /// <summary>Width and height. Setting them keeps the pivot where it is.</summary>
    public Vector2 Size
    {
        get
        {
            if (float.IsNaN(size.X)) Lay();
            return size;
        }
        set
        {
            Follow();
            extra = value - Room * (high - low);
            Lay();
        }
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>Takes a new size while one of its points (0 to 1 from the lower left) stays where it is.</summary>
    public void SizeFrom(Vector2 still, Vector2 value)
    {
        var way = (pivot - still) * (value - Size);
        Size = value;
        if (way != Vector2.Zero) At += way;
    }

    /// <summary>Place of the pivot, counted from the anchors; y runs upwards.</summary>
    public Vector2 At
    {
        get
        {
            Follow();
            return at;
        }
        set
        {
            Follow();
            at = value;
            Lay();
        }
    }

    /// <summary>The point that the node stands on, as a share of its own size. A new one leaves the rectangle where it is.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            Follow();
            at += (value - pivot) * size - (value - pivot) * Room * (high - low);
            pivot = value;
            Lay(all: true);
        }
    }

    /// <summary>Lower left and upper right anchor. New ones keep <see cref="At"/> and what the size has beyond them.</summary>
    public (Vector2 Low, Vector2 High) Anchors
    {
        get => (low, high);
        set
        {
            Follow();
            (low, high) = value;
            Lay();
        }
    }

    /// <summary>From the anchors to the corners: lower left and upper right.</summary>
    public (Vector2 Low, Vector2 High) Offsets
    {
        get
        {
            Follow();
            return (at - extra * pivot, at + extra * (Vector2.One - pivot));
        }
        set
        {
            Follow();
            extra = value.High - value.Low;
            at = value.Low + extra * pivot;
            Lay();
        }
    }

    /// <summary>As large as the rectangle above, whatever size that gets, less margins: left, top, right, bottom.</summary>
    public void Fill(Vector4 margins = default)
    {
        (low, high) = (Vector2.Zero, Vector2.One);
        Offsets = (new(margins.X, margins.W), new(-margins.Z, -margins.Y));
    }

    /// <summary>Lower left corner in the node's own space.</summary>
    public Vector2 Corner => -pivot * Size;

    /// <summary>Middle in the node's own space.</summary>
    public Vector2 Middle => (new Vector2(.5f) - pivot) * Size;

    public bool Has(Vector2 local)
    {
        var p = local - Corner;
        return p.X >= 0 && p.Y >= 0 && p.X <= size.X && p.Y <= size.Y;
    }

    /// <summary>The canvas that it belongs to; none outside of all screens.</summary>
    public Canvas? Canvas => Node.GetAbove<Canvas>();

    /// <summary>The pixel of the screen at a point of the node's own space.</summary>
    public Vector2 ToScreen(Vector2 local)
    {
        var world = Node.ToWorldPoint(new(local, 0));
        var p = Canvas?.Eye is { } eye ? eye.ToScreen(world) : world;
        return new(p.X, p.Y);
    }

    /// <summary>The point of the node's own space at a pixel of the screen; none when the plane can't be seen there.</summary>
    public Vector2? FromScreen(Vector2 screen) =>
        Canvas is { } canvas ? Cross(canvas.Ray(screen)) : null;

    /// <summary>Where a line of the world meets the plane of the rectangle, in the node's own space.</summary>
    internal Vector2? Cross((Vector3 From, Vector3 Direction) ray)
    {
        if (!Matrix4x4.Invert(Node.ToWorld, out var back)) return null;
        var from = Vector3.Transform(ray.From, back);
        var way = Vector3.TransformNormal(ray.Direction, back);
        float k = -from.Z / way.Z;
        return float.IsFinite(k) && k >= 0 ? new(from.X + way.X * k, from.Y + way.Y * k) : null;
    }

    // ---------------------------------------------------------------- layout

    protected internal override void Created()
    {
        if (float.IsNaN(size.X)) Lay();
    }

    /// <summary>A canvas that was never shown may still be without its own.</summary>
    Rect? Above => Node.Parent is not { } parent ? null : parent.Rect ?? (parent.Get<Canvas>() == null ? null : parent.Add<Rect>());
    Vector2 Room => Above?.Size ?? Vector2.Zero;
    Vector2 Anchor => Above is { } above ? above.Size * (low + (high - low) * pivot - above.pivot) : Vector2.Zero;

    /// <summary>Takes over what somebody else did to the node's place.</summary>
    void Follow()
    {
        if (spot == null) Resolve();
        if (float.IsNaN(size.X)) Lay();
        Adopt();
    }

    void Adopt()
    {
        var now = Node.LocalPosition.AsVector2();
        at += now - spot!.Value;
        spot = now;
    }

    /// <summary>The node hangs somewhere else now, where it was in the world or at the same numbers.</summary>
    internal void Hang(bool keptWorld)
    {
        if (Node.Root.Scene == null) return;                // a copy in the making
        Node.Get<Canvas>()?.Join();
        if (keptWorld && spot != null)
        {
            spot = Node.LocalPosition.AsVector2();
            at = spot.Value - Anchor;
        }
        Lay();
    }

    internal void Lay(bool all = false)
    {
        if (spot == null) Resolve();
        else Adopt();
        var canvas = Above == null ? Node.Get<Canvas>() : null;
        if (canvas is { InScene: false })
        {
            canvas.Stand();
            spot = Node.LocalPosition.AsVector2();
            Take(canvas.Size, all);
            return;
        }
        if (canvas == null && Node.Parent != null)          // a canvas in the scene stands where its node was put
        {
            spot = Anchor + at;
            Node.LocalPosition = new(spot.Value, Node.LocalPosition.Z);
        }
        Take(Room * (high - low) + extra, all);
    }

    void Take(Vector2 whole, bool all)
    {
        if (whole == size && !all) return;
        size = whole;
        for (int i = 0; i < Node.Children.Count; i++) Node.Children[i].Rect?.Lay();
    }

    /// <summary>A layout is about to say where the rectangle is; what a template before it said in another way is over.</summary>
    internal void Expect(string field)
    {
        if (field == "pivot") return;
        if (field != "place") place = null;
        if (field != "inset") inset = null;
    }

    /// <summary>Turns the short forms of layouts into anchors.</summary>
    void Resolve()
    {
        spot = Node.LocalPosition.AsVector2();
        if (place is { } p)
        {
            (low, high) = (new(0, 1), new(0, 1));
            extra = new(p.Z, p.W);
            at = new(p.X + p.Z * pivot.X, -p.Y - p.W * (1 - pivot.Y));
        }
        else if (inset is { } m)
        {
            (low, high) = (Vector2.Zero, Vector2.One);
            extra = new(-m.X - m.Z, -m.Y - m.W);
            at = new Vector2(m.X, m.W) + extra * pivot;
        }
        (place, inset) = (null, null);
    }
}
