using System.Numerics;

namespace Engine;

/// <summary>The tweens that nodes take most often.</summary>
public static class NodeTweens
{
    /// <summary>To a point of the world.</summary>
    public static Tween MoveTo(this Node node, Vector3 point, float seconds) =>
        Tween.To(node, static n => n.Position, static (n, p) => n.Position = p, point, seconds);

    /// <summary>To wherever another node is by then.</summary>
    public static Tween MoveTo(this Node node, Node goal, float seconds) =>
        new Tween.Way<Node, Vector3>(node, node, static n => n.Position, static (n, p) => n.Position = p, default, seconds,
            (from, _, k) => Vector3.Lerp(from, goal.Position, k));

    public static Tween MoveLocalTo(this Node node, Vector3 place, float seconds) =>
        Tween.To(node, static n => n.LocalPosition, static (n, p) => n.LocalPosition = p, place, seconds);

    /// <summary>Sideways in its parent; the other coordinates stay free.</summary>
    public static Tween MoveLocalX(this Node node, float x, float seconds) =>
        Tween.To(node, static n => n.LocalPosition.X, static (n, x) => n.LocalPosition = n.LocalPosition with { X = x }, x, seconds);

    /// <summary>To a height in the world; the other coordinates stay free.</summary>
    public static Tween RiseTo(this Node node, float height, float seconds) =>
        Tween.To(node, static n => n.Position.Y, static (n, y) => n.Position = n.Position with { Y = y }, height, seconds);

    public static Tween ScaleTo(this Node node, Vector3 scale, float seconds) =>
        Tween.To(node, static n => n.LocalScale, static (n, s) => n.LocalScale = s, scale, seconds);

    public static Tween ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector3(scale), seconds);

    /// <summary>To an attitude in the world, by the shortest way.</summary>
    public static Tween TurnTo(this Node node, Quaternion turn, float seconds) =>
        Tween.To(node, static n => n.Rotation, static (n, q) => n.Rotation = q, turn, seconds);

    /// <summary>By pitch, yaw and roll in degrees, in full however many turns that is.</summary>
    public static Tween TurnBy(this Node node, Vector3 angles, float seconds) =>
        Tween.By(node, static n => n.LocalAngles, static (n, a) => n.LocalAngles = a, angles, seconds);
}
