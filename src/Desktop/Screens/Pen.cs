using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Puts drawn pictures where a graphic stands. Lengths are units of its node; y runs upwards, and a picture is placed by its
/// upper left corner.
/// </summary>
/// <param name="Detail">Pixels that a unit was drawn with.</param>
/// <param name="Unit">Pixels of a unit of the canvas if everything is to stand on whole ones, else 0.</param>
readonly record struct Pen(Sheet Sheet, Matrix4x4 Place, float Detail, float Unit, Vector2 Middle, Cut Cut)
{
    public Pen At(float detail) => this with { Detail = detail, Unit = 0 };

    /// <summary>Moves a place to the nearest border between pixels, unless the picture is turned.</summary>
    float SnapX(float x)
    {
        if (Unit == 0 || Place.M12 != 0 || Place.M11 == 0) return x;
        float pixel = (x * Place.M11 + Place.M41) * Unit + Middle.X;
        return x + (MathF.Round(pixel) - pixel) / (Place.M11 * Unit);
    }

    float SnapY(float y)
    {
        if (Unit == 0 || Place.M21 != 0 || Place.M22 == 0) return y;
        float pixel = (y * Place.M22 + Place.M42) * Unit + Middle.Y;
        return y + (MathF.Round(pixel) - pixel) / (Place.M22 * Unit);
    }

    public static uint Pack(Color c, float alpha)
    {
        static uint Byte(float v) => (uint)(Math.Clamp(v, 0, 1) * 255 + .5f);
        return Byte(c.R * alpha) | Byte(c.G * alpha) << 8 | Byte(c.B * alpha) << 16 | Byte(alpha) << 24;
    }

    void Quad(Patch patch, float left, float top, float right, float bottom, Vector4 part, uint tint)
    {
        if (patch.Filled != null && part == new Vector4(0, 0, patch.Width, patch.Height))
        {
            var pixel = new Vector2(right - left, bottom - top) / new Vector2(patch.Width, patch.Height);
            foreach (var (x, y, wide, high) in patch.Filled)
            {
                var (low, end) = (new Vector2(left, top) + new Vector2(x, y) * pixel, new Vector2(left, top) + new Vector2(x + wide, y + high) * pixel);
                ReadOnlySpan<Vector3> corners = [On(low.X, low.Y), On(end.X, low.Y), On(end.X, end.Y), On(low.X, end.Y)];
                Sheet.Add(patch, corners, new Vector4(x, y, x + wide, y + high), tint, Cut);
            }
            return;
        }
        ReadOnlySpan<Vector3> places = [On(left, top), On(right, top), On(right, bottom), On(left, bottom)];
        Sheet.Add(patch, places, part, tint, Cut);
    }

    Vector3 On(float x, float y) => Vector3.Transform(new(x, y, 0), Place);

    /// <summary>All of a picture at the size it was drawn with.</summary>
    public void Whole(Patch patch, float left, float top, float alpha, bool isMirrored = false)
    {
        float wide = patch.Width / Detail, high = patch.Height / Detail;
        (left, top) = (SnapX(left), SnapY(top));
        Quad(patch, left, top, isMirrored ? left - wide : left + wide, top - high, new(0, 0, patch.Width, patch.Height), Pack(Color.White, alpha));
    }

    /// <summary>A picture whose middle column stretches to a width.</summary>
    public void Row(Patch patch, float left, float top, float wide, float alpha)
    {
        uint tint = Pack(Color.White, alpha);
        float right = SnapX(left + wide), end = MathF.Min((patch.Width - 1) / 2, (right - SnapX(left)) * Detail / 2), step = end / Detail;
        (left, top) = (SnapX(left), SnapY(top));
        float bottom = top - patch.Height / Detail;
        Quad(patch, left, top, left + step, bottom, new(0, 0, end, patch.Height), tint);
        if (right - left > 2 * step + .001f)
            Quad(patch, left + step, top, right - step, bottom, new(patch.Width / 2 + .5f, 0, patch.Width / 2 + .5f, patch.Height), tint);
        Quad(patch, right - step, top, right, bottom, new(patch.Width - end, 0, patch.Width, patch.Height), tint);
    }

    /// <summary>A frame whose sides stretch; its middle stays empty while what lies on it hides that.</summary>
    /// <param name="edge">Width of the corners, and their height at the top.</param>
    /// <param name="foot">Height of the lower corners.</param>
    public void Frame(Patch patch, float left, float top, float wide, float high, float edge, float foot, float alpha)
    {
        uint tint = Pack(Color.White, alpha);
        float right = SnapX(left + wide), bottom = SnapY(top - high);
        (left, top) = (SnapX(left), SnapY(top));
        float side = MathF.Min(MathF.Ceiling(edge * Detail), MathF.Min(patch.Width / 2, (right - left) * Detail / 2));
        float lower = MathF.Min(MathF.Ceiling(foot * Detail), (top - bottom) * Detail * foot / (edge + foot));
        float upper = MathF.Min(MathF.Ceiling(edge * Detail), (top - bottom) * Detail - lower);
        ReadOnlySpan<float> xs = [left, left + side / Detail, right - side / Detail, right], ys = [top, top - upper / Detail, bottom + lower / Detail, bottom];
        float mx = patch.Width / 2f, my = (upper + patch.Height - lower) / 2;
        ReadOnlySpan<Vector2> us = [new(0, side), new(mx, mx), new(patch.Width - side, patch.Width)];
        ReadOnlySpan<Vector2> vs = [new(0, upper), new(my, my), new(patch.Height - lower, patch.Height)];
        for (int y = 0; y < 3; y++)
            for (int x = 0; x < 3; x++)
                if ((x != 1 || y != 1 || alpha < 1) && xs[x + 1] > xs[x] && ys[y + 1] < ys[y])
                    Quad(patch, xs[x], ys[y], xs[x + 1], ys[y + 1], new(us[x].X, vs[y].X, us[x].Y, vs[y].Y), tint);
    }

    /// <summary>The lower left part of a picture that covers a box.</summary>
    public void Part(Patch patch, Vector2 low, Vector2 whole, Vector2 part, Color tint)
    {
        float left = SnapX(low.X), top = SnapY(low.Y + whole.Y), bottom = top - whole.Y;
        if (Unit > 0 && MathF.Abs(Place.M11) * Unit / Detail is > .99f and < 1.01f) whole = new Vector2(patch.Width, patch.Height) / Detail;
        if (part.X > whole.X - .01f || part.Y > whole.Y - .01f) part = new(part.X > whole.X - .01f ? whole.X : part.X, part.Y > whole.Y - .01f ? whole.Y : part.Y);
        var k = part / whole;
        if (k == Vector2.One) bottom = top - whole.Y;
        Quad(patch, left, bottom + part.Y, left + part.X, bottom, new(0, (1 - k.Y) * patch.Height, k.X * patch.Width, patch.Height), Pack(tint, tint.A));
    }

    /// <summary>A share of a picture, clockwise from the top, as a fan of triangles.</summary>
    public void Turn(Patch patch, Vector2 low, Vector2 whole, float share, Color tint)
    {
        var middle = new Vector2(.5f);
        Span<Vector3> places = stackalloc Vector3[4];
        for (float from = 0; from < share; from += .125f)           // the border is straight between two corners
        {
            Vector2 a = Border(from), b = Border(MathF.Min(from + .125f, share));
            ReadOnlySpan<Vector2> spots = [middle, a, b, b];
            for (int i = 0; i < 4; i++) places[i] = On(low.X + spots[i].X * whole.X, low.Y + (1 - spots[i].Y) * whole.Y);
            Sheet.Add(patch, places, spots, Pack(tint, tint.A), Cut);
        }
    }

    /// <summary>Where a turn from the top meets the border, as a share of the picture.</summary>
    static Vector2 Border(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(.5f) + new Vector2(sin, -cos) * .5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
    }

    /// <summary>Adds light to a slanted part of a picture, from one share of its width to another.</summary>
    public void Band(Patch patch, Vector2 low, Vector2 whole, float from, float until, float slant, Vector3 light)
    {
        ReadOnlySpan<Vector2> spots = [new(from + slant / 2, 0), new(until + slant / 2, 0), new(until - slant / 2, 1), new(from - slant / 2, 1)];
        Span<Vector3> places = stackalloc Vector3[4];
        for (int i = 0; i < 4; i++) places[i] = On(low.X + spots[i].X * whole.X, low.Y + (1 - spots[i].Y) * whole.Y);
        Sheet.Add(patch, places, spots, Pack(new(light.X, light.Y, light.Z), 1) & 0xffffff, Cut);
    }

    /// <summary>An even colour.</summary>
    public void Even(Patch white, Vector2 corner, Vector2 size, Color tint)
    {
        float left = SnapX(corner.X), bottom = SnapY(corner.Y), right = SnapX(corner.X + size.X), top = SnapY(corner.Y + size.Y);
        Quad(white, left, top, right, bottom, new(2, 2, 2, 2), Pack(tint, tint.A));
    }

    /// <summary>What a camera has drawn; its first line is the lowest.</summary>
    public void Picture(int texture, Vector2 corner, Vector2 size, Color tint)
    {
        ReadOnlySpan<Vector3> places = [On(corner.X, corner.Y + size.Y), On(corner.X + size.X, corner.Y + size.Y), On(corner.X + size.X, corner.Y), On(corner.X, corner.Y)];
        Sheet.Add(texture, places, new Vector4(0, 1, 1, 0), Pack(tint, tint.A), Cut);
    }
}
