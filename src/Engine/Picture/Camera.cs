using System.Numerics;

namespace Engine;

/// <summary>What a camera paints before it draws.</summary>
public enum Backdrop { Sky, Colour, Depth }     // Depth: draws over the picture of the cameras before it

/// <summary>An eye. It looks along its node's forward; several of them draw over each other in their order.</summary>
public sealed class Camera : Component
{
    /// <summary>The screen as the game counts it, whatever the window measures.</summary>
    public const float ScreenWidth = 640, ScreenHeight = 1136;

    public float Fov = 50;                  // vertical, in degrees
    public float Near = .3f, Far = 1300;
    public bool Orthographic;
    public float Size = 8;                  // half the height that an orthographic camera sees
    public int Order;
    public int Mask = Layers.All;
    [Filled] string[]? only = null, except = null;        // for layouts: the layers that it sees, or doesn't
    public Backdrop Backdrop = Backdrop.Sky;
    public Color Colour = Color.Black;
    public PictureTexture? Target;          // none: the screen

    /// <summary>What whoever draws with it keeps of it.</summary>
    public object? Drawn { get; set; }

    /// <summary>The camera tagged "MainCamera".</summary>
    public static Camera? Main => World.FindTag("MainCamera")?.Get<Camera>();

    /// <summary>The one that shows the world now: another takes the place of the main one while that is off.</summary>
    public static Camera? Seeing => Main is { On: true } main ? main : Picture.Cameras.Find(static c => c is { Target: null, Order: 0 }) ?? Main;

    /// <summary>The light of the little stage that it looks at; none: that of the place.</summary>
    public Daylight? OwnLight { get; private set; }

    /// <summary>Width by height of what it draws on.</summary>
    public float Aspect => Target is { } t ? (float)t.Width / t.Height : ScreenWidth / ScreenHeight;

    protected internal override void Created()
    {
        if (only != null) Mask = Layers.Mask(only);
        if (except != null) Mask &= ~Layers.Mask(except);
    }

    protected internal override void Enabled()
    {
        OwnLight = Node.Get<Daylight>();
        Picture.Cameras.Add(this);
    }

    protected internal override void Disabled() => Picture.Cameras.Remove(this);

    /// <summary>It has a stage of its own, and this is on it.</summary>
    public bool IsOnStage(Vector3 place) => OwnLight != null && Vector3.DistanceSquared(place, Node.Position) < Far * Far;

    /// <summary>A point of the world as x and y from 0 to 1, from the lower left, and its distance before the camera.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var p = Vector3.Transform(world - Node.Position, Quaternion.Conjugate(Node.Rotation));
        float half = Orthographic ? Size : p.Z * MathF.Tan(Fov / 2 * Angles.Degree);
        if (half == 0) half = 1e-6f;
        return new(p.X / (half * Aspect) / 2 + .5f, p.Y / half / 2 + .5f, p.Z);
    }

    /// <summary>The point of the world at a place of the picture (0 to 1) and a distance before the camera.</summary>
    public Vector3 FromViewport(Vector3 v)
    {
        float half = Orthographic ? Size : v.Z * MathF.Tan(Fov / 2 * Angles.Degree);
        return Node.Position + Vector3.Transform(new((v.X - .5f) * 2 * half * Aspect, (v.Y - .5f) * 2 * half, v.Z), Node.Rotation);
    }

    /// <summary>The same in the pixels of the screen.</summary>
    public Vector3 ToScreen(Vector3 world) => ToViewport(world) * new Vector3(ScreenWidth, ScreenHeight, 1);
    public Vector3 FromScreen(Vector3 point) => FromViewport(point / new Vector3(ScreenWidth, ScreenHeight, 1));

    /// <summary>The line of sight through a pixel of the screen.</summary>
    public (Vector3 From, Vector3 Direction) Ray(Vector2 screen)
    {
        var near = FromScreen(new(screen, Near));
        return (near, Orthographic ? Node.Forward : Vector3.Normalize(near - Node.Position));
    }
}

/// <summary>A picture that a camera draws and a mesh or an image shows. Layouts know it by a name of their choice.</summary>
public sealed class PictureTexture(int width = 512, int height = 512)
{
    /// <summary>Its shape. How finely it is drawn depends on how large it appears.</summary>
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }
}
