using System.Numerics;

namespace Engine;

/// <summary>A band that a moving node draws behind it, facing the eye. It begins anew whenever it is shown.</summary>
public sealed class Trail : Component
{
    const int Most = 64;

    public float Seconds = .3f;         // how long a place stays in the band
    public float Width = .3f;           // at the node; it narrows to nothing
    public float Beside;                // how many widths it lies beside the node, as the eye sees it
    public Color Colour = Color.White;
    public bool Glow;

    readonly Vector3[] points = new Vector3[Most];

    /// <summary>Places in the world, one a step, the newest first.</summary>
    public ReadOnlySpan<Vector3> Points => points.AsSpan(0, Count);
    public int Count { get; private set; }

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }

    protected internal override void Enabled()
    {
        Picture.Trails.Add(this);
        Count = 0;
    }

    protected internal override void Disabled() => Picture.Trails.Remove(this);

    internal void Step()
    {
        if (Node.JumpedAt == Time.Frame) Count = 0;
        int longest = Math.Clamp((int)(Seconds / Time.Step) + 1, 2, Most);
        Count = Math.Min(Count, longest - 1);
        Array.Copy(points, 0, points, 1, Count);
        points[0] = Node.Position;
        Count++;
    }
}
