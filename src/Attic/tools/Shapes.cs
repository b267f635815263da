using System.Numerics;

/// <summary>Vectors, lines and planes.</summary>
public static class Math3d
{
    const float Tiny = .00001f;

    /// <summary>Nothing has no direction, and stays nothing.</summary>
    public static Vector3 SetVectorLength(Vector3 vector, float size) => vector.Length() > Tiny ? Vector3.Normalize(vector) * size : default;

    /// <summary>Where a line goes through a plane; false when it runs beside it.</summary>
    public static bool LinePlaneIntersection(out Vector3 intersection, Vector3 linePoint, Vector3 lineVec, Vector3 planeNormal, Vector3 planePoint)
    {
        float slope = Vector3.Dot(lineVec, planeNormal);
        intersection = slope == 0 ? default : linePoint + lineVec * (Vector3.Dot(planePoint - linePoint, planeNormal) / slope);
        return slope != 0;
    }
}

namespace QV.Util
{
    /// <summary>A bow from the first point to the last; the middle one draws it aside.</summary>
    public readonly record struct Bezier(Vector3 p0, Vector3 p1, Vector3 p2)
    {
        public Vector3 GetPointAtTime(float t) => Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);
    }
}
