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
