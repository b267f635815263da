using System.Numerics;

namespace Engine;

/// <summary>Turns of the game's space: left-handed, x right, y up, z into the field; yaw turns right, pitch turns down.</summary>
public static class Angles
{
    public const float Degree = MathF.PI / 180;

    /// <summary>The turn of (pitch, yaw, roll) in degrees, applied roll first, then pitch, then yaw.</summary>
    public static Quaternion Turn(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * Degree, angles.X * Degree, angles.Z * Degree);

    public static Quaternion Turn(float pitch, float yaw, float roll = 0) => Turn(new Vector3(pitch, yaw, roll));

    /// <summary>A turn as (pitch, yaw, roll), each from 0 up to 360.</summary>
    public static Vector3 Of(Quaternion q)
    {
        float sin = 2 * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sin) > .999999f)       // straight up or down: yaw and roll are one, so roll is 0
            return Wrap(new Vector3(MathF.CopySign(90, sin), 2 * MathF.Atan2(q.Y, q.W) / Degree, 0));
        float pitch = MathF.Asin(sin);
        float yaw = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        float roll = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return Wrap(new Vector3(pitch, yaw, roll) / Degree);
    }

    /// <summary>Each angle from 0 up to 360.</summary>
    public static Vector3 Wrap(Vector3 a) => new(Wrap(a.X), Wrap(a.Y), Wrap(a.Z));

    public static float Wrap(float angle)
    {
        angle %= 360;
        if (angle < 0) angle += 360;
        return angle >= 360 ? 0 : angle;
    }

    /// <summary>The turn whose forward is a direction and whose up is as near to <paramref name="up"/> (or the world's) as can be.</summary>
    public static Quaternion Look(Vector3 direction, Vector3? up = null)
    {
        if (direction.LengthSquared() < 1e-12f) return Quaternion.Identity;
        var z = Vector3.Normalize(direction);
        var x = Vector3.Cross(up ?? Vector3.UnitY, z);
        if (x.LengthSquared() < 1e-10f) x = Vector3.Cross(MathF.Abs(z.Y) > .9f ? Vector3.UnitZ * -z.Y : Vector3.UnitY, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The same turn seen in a mirror that flips the axes whose sign is -1.</summary>
    internal static Quaternion Mirror(Quaternion q, Vector3 signs)
    {
        float all = signs.X * signs.Y * signs.Z;
        return new(q.X * all * signs.X, q.Y * all * signs.Y, q.Z * all * signs.Z, q.W);
    }

    internal static Vector3 Signs(Vector3 v) => new(v.X < 0 ? -1 : 1, v.Y < 0 ? -1 : 1, v.Z < 0 ? -1 : 1);
}
