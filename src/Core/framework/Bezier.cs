using System.Numerics;

namespace QV.Util;

/// <summary>A bow from the first point to the last; the middle one draws it aside.</summary>
public readonly record struct Bezier(Vector3 p0, Vector3 p1, Vector3 p2)
{
    public Vector3 GetPointAtTime(float t) => Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);
}
