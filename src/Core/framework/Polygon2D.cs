using System.Numerics;

namespace QV.Util;

/// <summary>A shape by its corners, in either direction around it.</summary>
public sealed class Polygon2D(params Vector2[] vects)
{
    public bool PointInPolygon(Vector2 point)
    {
        bool isIn = false;
        var last = vects[^1];
        foreach (var v in vects)
        {
            if (v.Y < point.Y != last.Y < point.Y && point.X > v.X + (point.Y - v.Y) / (last.Y - v.Y) * (last.X - v.X)) isIn = !isIn;
            last = v;
        }
        return isIn;
    }
}
