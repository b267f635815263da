using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A screen. Without a camera it lies over everything, and its world positions are the screen's pixels from the lower left.
/// With one it stands before that camera, and what is nearer covers it. Canvases stack by their order number, then by when
/// they were shown. One below another lies in the other one's picture, unless it stacks by a number of its own.
/// </summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> shown = [], stack = [];
    static int shows;

    public int Order;
    public bool OwnOrder;
    public bool InScene;                        // stands in the scene like a model, where its node was put
    public Vector2 Reference = new(Camera.ScreenWidth, Camera.ScreenHeight);
    [Filled] Camera? camera;
    [Filled] float distance = 100;

    int since;                                  // which showing it was
    (Vector3 At, Quaternion Turn, float Unit) stand;

    /// <summary>Whose picture it is part of; none: it lies on top of all cameras.</summary>
    public Camera? Camera
    {
        get => camera.Exists() ? camera : null;
        set
        {
            camera = value;
            Stand();
        }
    }

    /// <summary>How far before its camera it stands.</summary>
    public float Distance
    {
        get => distance;
        set
        {
            distance = value;
            Stand();
        }
    }

    /// <summary>Pixels of the screen that one of its units takes.</summary>
    public float Scale => MathF.Min(Camera.ScreenWidth / Reference.X, Camera.ScreenHeight / Reference.Y);

    /// <summary>The whole screen in its units.</summary>
    public Vector2 Size => new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / Scale;

    /// <summary>The canvas that it lies in, directly or through others.</summary>
    public Canvas Top => Node.Parent?.GetAbove<Canvas>()?.Top ?? this;

    /// <summary>The camera that sees it; none for one that lies on top.</summary>
    public Camera? Eye => Top.InScene ? Camera.Main : Top.Camera;

    /// <summary>All canvases that are shown and stack by themselves, from the undermost to the topmost.</summary>
    public static ReadOnlySpan<Canvas> Stack()
    {
        stack.Clear();
        foreach (var canvas in shown) if (canvas.Stacks) stack.Add(canvas);
        stack.Sort(static (a, b) =>
        {
            int order = a.Level.CompareTo(b.Level);
            if (order == 0) order = a.Order.CompareTo(b.Order);
            return order != 0 ? order : a.since.CompareTo(b.since);
        });
        return CollectionsMarshal.AsSpan(stack);
    }

    /// <summary>The canvas is drawn by itself, not as a part of the one above it.</summary>
    bool Stacks => OwnOrder || Node.Parent?.GetAbove<Canvas>() == null;

    long Level
    {
        get
        {
            var top = Top;
            return top.InScene ? long.MinValue : top.Camera is { } eye ? eye.Order : long.MaxValue;
        }
    }

    /// <summary>The line of the world that lies behind a pixel of the screen.</summary>
    internal (Vector3 From, Vector3 Direction) Ray(Vector2 screen) => Eye?.Ray(screen) ?? (new(screen, -10000), Vector3.UnitZ);

    protected internal override void Created() => Node.GetOrAdd<Rect>().Lay();

    protected internal override void Enabled()
    {
        since = ++shows;
        shown.Add(this);
    }

    protected internal override void Disabled() => shown.Remove(this);

    /// <summary>Follows the cameras, after everything else has moved.</summary>
    internal static void Step()
    {
        foreach (var canvas in shown) if (canvas.camera != null) canvas.Stand();
    }

    /// <summary>Puts the node where the screen's picture is.</summary>
    internal void Stand()
    {
        if (InScene || Top != this) return;
        var place = (At: new Vector3(Camera.ScreenWidth / 2, Camera.ScreenHeight / 2, 0), Turn: Quaternion.Identity, Unit: Scale);
        if (Camera is { } eye)
        {
            float half = eye.Orthographic ? eye.Size : distance * MathF.Tan(eye.Fov / 2 * Angles.Degree);
            place = (eye.Node.Position + eye.Node.Forward * distance, eye.Node.Rotation, Scale * half * 2 / Camera.ScreenHeight);
        }
        if (place == stand) return;
        stand = place;
        (Node.Position, Node.Rotation, Node.LocalScale) = (place.At, place.Turn, new(place.Unit));
    }

    /// <summary>Becomes a part of another canvas, at its own size.</summary>
    internal void Join()
    {
        if (stand == default || Top == this) return;
        stand = default;
        (Node.LocalRotation, Node.LocalScale) = (Quaternion.Identity, Vector3.One);
    }
}

/// <summary>Fades everything below its node, and can let the pointer through it.</summary>
public sealed class Group : Component
{
    public float Alpha = 1;
    public bool Touch = true;
}

/// <summary>Cuts off what lies outside its rectangle, for the eye and for the pointer. Switched off, it cuts nothing.</summary>
public sealed class Mask : Component
{
    public float Radius;                        // of its corners
}
