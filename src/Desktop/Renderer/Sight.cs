using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>
/// A camera at work: where it was at the last two steps, and what it sees. Its canvases part that into layers: the first one
/// is the scene behind all of them, and each of the others stands before one more canvas.
/// </summary>
sealed class Sight
{
    const float OrdinaryFov = 50;

    readonly record struct Pose(Vector3 At, Quaternion Turn, float Fov);

    readonly List<View> layers = [new()];
    readonly List<float> borders = [];          // distances of the canvases, the farthest first
    Pose now, before;
    int step = -1;

    public readonly Camera Camera;
    /// <summary>The shadows of what stands before the picture of others, or between canvases.</summary>
    public SunMap OwnSun { get; private set; } = null!;
    public bool HasOwnSun { get; private set; }

    public Vector3 At { get; private set; }
    /// <summary>From the eye to the middle of the picture, and from there to its right and upper edge.</summary>
    public (Vector3 Ahead, Vector3 Right, Vector3 Up) Looks { get; private set; }

    Sight(Camera camera) => Camera = camera;

    public static Sight Of(Camera camera) => (Sight)(camera.Drawn ??= new Sight(camera));

    public ReadOnlySpan<View> Layers => CollectionsMarshal.AsSpan(layers)[..(borders.Count + 1)];

    /// <summary>Blur above and below the middle, and around it.</summary>
    public Vector2 Veil { get; private set; }

    /// <summary>It has the whole place in its picture, with the place's own shadows.</summary>
    public bool IsOutside => Camera.Backdrop == Backdrop.Sky;

    public void Remember()
    {
        if (step == Time.Frame) return;
        bool isNew = step != Time.Frame - 1 || Camera.Node.JumpedAt >= Time.Frame - 1;
        step = Time.Frame;
        before = now;
        now = new(Camera.Node.Position, Camera.Node.Rotation, Camera.Fov);
        if (Picture.Tremor != default && IsOutside)
        {
            var shift = Picture.Tremor * Camera.Fov / OrdinaryFov;
            now = now with { Turn = now.Turn * Angles.Turn(shift.Y, shift.X) };
        }
        if (isNew) before = now;
        FindVeil();
    }

    void FindVeil()
    {
        Veil = default;
        var all = Camera.Node.Components;
        for (int i = 0; i < all.Count; i++)
            if (all[i] is Blur { IsActive: true } blur)
                Veil = Vector2.Max(Veil, blur.Shape == BlurShape.Tilt ? new(blur.Amount, 0) : new(0, blur.Amount));
    }

    /// <summary>Looks from k of the way between the last step and this one, at a picture of so many lines.</summary>
    public void Begin(float k, int lines)
    {
        var pose = new Pose(Vector3.Lerp(before.At, now.At, k), Quaternion.Slerp(before.Turn, now.Turn, k), float.Lerp(before.Fov, now.Fov, k));
        float half = Camera.Orthographic ? Camera.Size : MathF.Tan(pose.Fov / 2 * Angles.Degree), wide = half * Camera.Aspect;
        float near = Camera.Near, far = Camera.Far;
        var lens = Matrix4x4.Identity;
        (lens.M11, lens.M22) = (1 / wide, 1 / half);
        if (Camera.Orthographic) (lens.M33, lens.M43) = (2 / (far - near), -(far + near) / (far - near));
        else (lens.M33, lens.M34, lens.M43, lens.M44) = ((far + near) / (far - near), 1, -2 * far * near / (far - near), 0);
        At = pose.At;
        Looks = (Vector3.Transform(Vector3.UnitZ, pose.Turn), Vector3.Transform(Vector3.UnitX, pose.Turn) * wide,
            Vector3.Transform(Vector3.UnitY, pose.Turn) * half);

        borders.Clear();
        foreach (var canvas in Canvas.Stack())
            if (canvas.Eye == Camera && !canvas.Top.InScene && !borders.Contains(canvas.Top.Distance)) borders.Add(canvas.Top.Distance);
        borders.Sort(static (a, b) => b.CompareTo(a));
        while (layers.Count <= borders.Count) layers.Add(new());
        var back = Matrix4x4.CreateTranslation(-pose.At) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(pose.Turn));
        foreach (var layer in Layers) layer.Begin(back, lens, pose.At, lines);
    }

    /// <summary>The layer of something at a place.</summary>
    public int LayerOf(Vector3 place) => LayerAt(Vector3.Dot(place - At, Looks.Ahead));

    /// <summary>The last layer that a canvas at some distance covers.</summary>
    public int LayerAt(float distance)
    {
        int layer = 0;
        while (layer < borders.Count && borders[layer] > distance) layer++;
        return layer;
    }

    /// <summary>Fits a shadow map to what this camera alone shows.</summary>
    public void PlanOwnSun(Things things, Vector3 sun, int points, SunMap map)
    {
        OwnSun = map;
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var thing in things.All)
        {
            if (!IsOwn(thing)) continue;
            var around = new Vector3(thing.Radius);
            (low, high) = (Vector3.Min(low, thing.Centre - around), Vector3.Max(high, thing.Centre + around));
        }
        HasOwnSun = low.X < high.X;
        if (!HasOwnSun) return;
        OwnSun.Begin(sun, (low + high) / 2, (high - low).Length(), points);
        foreach (var thing in things.All) if (IsOwn(thing)) OwnSun.Add(thing);
        OwnSun.Finish(things);
    }

    bool IsOwn(Thing thing) =>
        Shows(thing.Node) && SunMap.Casts(thing) && (Camera.OwnLight != null ? Camera.IsOnStage(thing.Centre) : !IsOutside || LayerOf(thing.Centre) > 0);

    public bool Shows(Node node) => (Camera.Mask >> node.Layer & 1) != 0;
}
