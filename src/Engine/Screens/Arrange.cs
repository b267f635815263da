using System.Numerics;

namespace Engine;

public enum Lay { Row, Column, Grid }

/// <summary>
/// Lays the shown children out one after another: from the left, from the top, or in a grid that starts at the upper left.
/// It looks once a step whether anything has changed. Taken away, it leaves everything in its place.
/// </summary>
public sealed class Arrange : Component
{
    static readonly List<Arrange> all = [];

    public Lay As;
    public Vector2 Gap;
    public Vector4 Padding;                     // left, top, right, bottom
    public Vector2 Cell;                        // size that each child gets; 0: it keeps its own
    public int Columns;                         // of a grid; 0: as many as fit
    public Align Align;                         // of the whole in the rectangle, if that is larger
    public bool Grow;                           // the rectangle takes the size of what is in it

    int known;

    protected internal override void Enabled() => all.Add(this);
    protected internal override void Disabled() => all.Remove(this);

    /// <summary>Lays out at once, for who needs the places before the step ends.</summary>
    public void Now()
    {
        known = Sign();
        if (Grow) GrowTo(Measure());
        Place();
        known = Sign();
    }

    internal static void Step()
    {
        for (int round = 0, changes = 1; changes > 0 && round < 4; round++)     // one can be inside another
        {
            changes = 0;
            for (int i = all.Count - 1; i >= 0; i--)
                if (all[i].Sign() != all[i].known)
                {
                    all[i].Now();
                    changes++;
                }
        }
    }

    /// <summary>A number for everything that the places depend on.</summary>
    int Sign()
    {
        var sign = new HashCode();
        sign.Add((As, Gap, Padding, Cell));
        sign.Add((Columns, Align, Grow, Node.Rect?.Size));
        for (int i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i] is { Shown: true, Rect: { } rect }) sign.Add((rect.Node.Id, SizeOf(rect), rect.Pivot));
        return sign.ToHashCode();
    }

    Vector2 SizeOf(Rect rect)
    {
        var size = rect.Size;
        if (rect.Get<Label>() is { Fit: Fit.Free } label) size = label.Needs;   // a free text is as large as it is
        return new(Cell.X > 0 ? Cell.X : size.X, Cell.Y > 0 ? Cell.Y : size.Y);
    }

    int InRow(Vector2 cell) => As switch
    {
        Lay.Row => int.MaxValue,
        Lay.Column => 1,
        _ when Columns > 0 => Columns,
        _ => Math.Max(1, (int)((Node.Rect!.Width - Padding.X - Padding.Z + Gap.X) / MathF.Max(cell.X + Gap.X, 1))),
    };

    /// <summary>Size of what is in it, with the padding.</summary>
    Vector2 Measure() => Run(default, place: false) + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);

    void Place()
    {
        var free = Node.Rect!.Size - Measure();
        Run(new(Padding.X + free.X * ((int)Align % 3 / 2f), Padding.Y + free.Y * ((int)Align / 3 / 2f)), place: true);
    }

    Vector2 Run(Vector2 start, bool place)
    {
        Vector2 at = default, whole = default;
        float line = 0;                         // the highest one of the row
        int n = 0;
        for (int i = 0; i < Node.Children.Count; i++)
        {
            if (Node.Children[i] is not { Shown: true, Rect: { } rect }) continue;
            var size = SizeOf(rect);
            if (n > 0 && n % InRow(size) == 0)
            {
                at = new(0, at.Y + line + Gap.Y);
                line = 0;
            }
            n++;
            if (place) Put(rect, start + at, size);
            line = MathF.Max(line, size.Y);
            whole = Vector2.Max(whole, at + size);
            at.X += size.X + Gap.X;
        }
        return whole;
    }

    static void Put(Rect rect, Vector2 at, Vector2 size)
    {
        if (rect.Size != size) rect.Size = size;
        var corner = (new Vector2(0, 1), new Vector2(0, 1));
        if (rect.Anchors != corner) rect.Anchors = corner;
        rect.At = new(at.X + size.X * rect.Pivot.X, -at.Y - size.Y * (1 - rect.Pivot.Y));
    }

    /// <summary>Grows away from the side that it is aligned to.</summary>
    void GrowTo(Vector2 size)
    {
        var rect = Node.Rect!;
        size = As switch
        {
            Lay.Row => new(size.X, MathF.Max(rect.Height, size.Y)),
            Lay.Column => new(MathF.Max(rect.Width, size.X), size.Y),
            _ => new(Columns > 0 ? size.X : rect.Width, size.Y),
        };
        rect.SizeFrom(new((int)Align % 3 / 2f, 1 - (int)Align / 3 / 2f), size);
    }
}
