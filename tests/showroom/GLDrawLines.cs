using System.Numerics;
using Engine;

namespace Showroom;

/// <summary>Red lines on the screen, from point to point.</summary>
public sealed class GLDrawLines : Component
{
    const float Wide = 4, Stays = 3;            // pixels; seconds

    Vector2? last;

    protected override void Created() => Node.Add(new Canvas { Order = 900 });

    /// <summary>Leads the line on to a place in pixels from the lower left. The corner itself is none.</summary>
    public void addPoint(Vector3 point)
    {
        if (point.Length() <= .01f) return;
        var at = new Vector2(point.X, point.Y);
        if (last is { } from) Draw(from, at);
        last = at;
    }

    void Draw(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var line = new Node("line", Node);
        var rect = line.Add<Rect>();
        (rect.Anchors, rect.Pivot, rect.Size, rect.At) = ((default, default), new(0, .5f), new(way.Length(), Wide), from);
        line.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) / Angles.Degree);
        line.Add(new Image { Colour = Color.Parse("#ff0000"), Touch = false });
    }

    /// <summary>Takes them away after a while.</summary>
    public void clearPoint() => Later(Stays, Clear);

    public void Clear()
    {
        last = null;
        foreach (var line in Node.Children.ToArray()) line.Destroy();
    }
}
