using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>A camera at work: where it was at the last two steps, and what it sees.</summary>
sealed class Sight
{
    readonly record struct Pose(Vector3 At, Quaternion Turn, float Fov);

    readonly Camera camera;
    Pose now, before;
    int step = -1;

    public readonly View View = new();
    /// <summary>What it holds before the picture of others has a shadow map of its own.</summary>
    public SunMap? Shade = null;

    public Vector3 At { get; private set; }
    /// <summary>What the middle and the edges of its picture look at.</summary>
    public Vector3 Ahead { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }

    Sight(Camera camera) => this.camera = camera;

    public static Sight Of(Camera camera) => (Sight)(camera.Drawn ??= new Sight(camera));

    public Camera Camera => camera;

    public void Remember()
    {
        if (step == Time.Frame) return;
        bool isNew = step != Time.Frame - 1 || camera.Node.JumpedAt == Time.Frame;
        step = Time.Frame;
        before = now;
        now = new(camera.Node.Position, camera.Node.Rotation, camera.Fov);
        if (isNew) before = now;
    }

    /// <summary>Looks from k of the way between the last step and this one.</summary>
    public void Begin(float k, int lines)
    {
        var pose = new Pose(Vector3.Lerp(before.At, now.At, k), Quaternion.Slerp(before.Turn, now.Turn, k), float.Lerp(before.Fov, now.Fov, k));
        var back = Matrix4x4.CreateTranslation(-pose.At) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(pose.Turn));
        float half = camera.Orthographic ? camera.Size : MathF.Tan(pose.Fov / 2 * Angles.Degree), aspect = camera.Aspect;
        float near = camera.Near, far = camera.Far;
        var lens = Matrix4x4.Identity;
        (lens.M11, lens.M22) = (1 / (half * aspect), 1 / half);
        if (camera.Orthographic) (lens.M33, lens.M43) = (2 / (far - near), -(far + near) / (far - near));
        else (lens.M33, lens.M34, lens.M43, lens.M44) = ((far + near) / (far - near), 1, -2 * far * near / (far - near), 0);
        View.Begin(back, lens, pose.At, lines);
        At = pose.At;
        Ahead = Vector3.Transform(Vector3.UnitZ, pose.Turn);
        Right = Vector3.Transform(Vector3.UnitX, pose.Turn) * half * aspect;
        Up = Vector3.Transform(Vector3.UnitY, pose.Turn) * half;
    }
}
