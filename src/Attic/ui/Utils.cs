using System.Numerics;
using Engine;

namespace brosk;

/// <summary>Puts things and effects somewhere, and knows where something on the screen is in the field.</summary>
public static class Utils
{
    static Node? Load(string path)
    {
        var template = Resources.Load<Node>(path);
        if (template == null) Log.Error($"There is nothing at \"{path}\" to be made.");
        return template;
    }

    public static Node? CreateObjectWithName(string name, Node? parent, Vector3 pos) => Load(name) is { } template ? CreateObject(template, parent, pos) : null;

    /// <summary>A copy as large and as upright as its parent.</summary>
    public static Node CreateObject(Node template, Node? parent, Vector3 pos)
    {
        var node = template.Instantiate(parent);
        (node.LocalPosition, node.LocalScale, node.LocalAngles) = (pos, Vector3.One, default);
        return node;
    }

    /// <summary>Lasts as long as its longest part, and at least so many seconds.</summary>
    public static void PlayEffect(Node template, Vector3 pos, float durtion) => Play(CreateObject(template, null, pos), durtion);
    public static void PlayEffect(Node template, Node effectAttach, float durtion) => Play(CreateObject(template, effectAttach, default), durtion);
    public static void PlayEffectWithName(string effectName, Vector3 pos, float durtion) => Play(CreateObjectWithName(effectName, null, pos), durtion);
    public static void PlayEffectWithName(string effectName, Node effectAttach, float durtion) => Play(CreateObjectWithName(effectName, effectAttach, default), durtion);

    static void Play(Node? effect, float atLeast)
    {
        effect?.PlayEffects();
        effect?.Destroy(MathF.Max(atLeast, effect.EffectLength()));
    }

    /// <summary>Gives a node a canvas of its own, which lies where its number says, or takes it away.</summary>
    public static void AttachCavnvas(Node node, bool flag, int sortOrder)
    {
        if (!flag) node.Get<Canvas>()?.Destroy();
        else if (node.Get<Canvas>() == null) (node.Add<Canvas>().OwnOrder, node.Get<Canvas>()!.Order) = (true, sortOrder);
    }

    /// <summary>Seconds of the clip that plays by itself.</summary>
    public static float GetAnimationLen(Node? node) => node?.Get<ClipPlayer>()?.States.FirstOrDefault()?.Length ?? 0;

    /// <summary>The point of the field behind one of the screen, so far from the eye.</summary>
    public static Vector3 Canvas2World(Vector2 screen, float depth) => Camera.Main!.Ray(screen) is var (from, way) ? from + Vector3.Normalize(way) * depth : default;

    /// <summary>Where a point of the field is seen; the corner when it is behind the player.</summary>
    public static Vector2 World2Canvas(Vector3 world) => Camera.Main!.ToScreen(world) is { Z: > 0 } seen ? new(seen.X, seen.Y) : default;

    /// <summary>The corners of a rectangle on the ground, around its middle.</summary>
    public static Vector3[] GetRectangle(Vector3 center, Vector2 centerOffset, Vector2 size)
    {
        var (x, z, half) = (center.X + centerOffset.X, center.Z + centerOffset.Y, size / 2);
        return [new(x + half.X, 0, z + half.Y), new(x + half.X, 0, z - half.Y), new(x - half.X, 0, z - half.Y), new(x - half.X, 0, z + half.Y)];
    }

    /// <summary>Seen from above. Nothing is in a shape without corners.</summary>
    public static bool IsPointInPolygon(Vector3 point, IReadOnlyCollection<Vector3> vertexs) =>
        vertexs.Count > 0 && new QV.Util.Polygon2D([.. vertexs.Select(static v => new Vector2(v.X, v.Z))]).PointInPolygon(new(point.X, point.Z));
}
