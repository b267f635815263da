/*
 * Turns particles, trails and marks into flat four-cornered pieces in one shared list, five
 * vectors to a piece: four corners and a colour. Add goes through the picture's things for one
 * camera, appends the pieces of each that it sees, and has Put record a BitGroup in the layer
 * where the thing lies. Draw later sorts a layer's groups and tells the shader where each one
 * starts. Groups hold places in the list, so Clear belongs before the first Add of a picture, and
 * Upload between the last Add and the first Draw.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Pieces that are drawn together: those of one system of particles, one trail or one mark.</summary>
readonly record struct BitGroup(float Distance, int First, int Count, int Texture, bool Glows) : IComparable<BitGroup>
{
    /// <summary>
    /// For distances 9 and 2 this asks 2.CompareTo(9), which is negative, so 9 sorts first.
    /// Blending needs that order, since a nearer piece mixes with what is already behind it.
    /// </summary>
    public int CompareTo(BitGroup other) => other.Distance.CompareTo(Distance);     // far ones first
}

/// <summary>The flat pieces of one picture: particles, trails and marks, turned to the eye that sees them.</summary>
sealed unsafe class Bits
{
    const float Widest = .03f;                  // share of its distance that a scrap measures

    readonly CardList<Vector4> numbers = new(GL_RGBA32F);
    readonly Shader[] shaders = [new("bit.vert", "bit.frag"), new("bit.vert", "bit.frag", "DIRECT")];
    Vector3 eye, right, up;

    public void Clear() => numbers.Clear();
    public void Upload() => numbers.Upload();
    public int Mark => numbers.Mark;

    /// <summary>Adds everything that a camera sees to the layers of its picture.</summary>
    public void Add(Sight sight, float k)
    {
        (eye, right, up) = (sight.At, Vector3.Normalize(sight.Looks.Right), Vector3.Normalize(sight.Looks.Up));
        foreach (var mark in Picture.Marks)
            if (sight.Shows(mark.Node)) Put(sight, mark.Node.Position, SpriteTexture.Of(mark.Sprite), false, Add(mark));
        foreach (var trail in Picture.Trails)
            if (trail.Count > 1 && sight.Shows(trail.Node)) Put(sight, trail.Node.Position, SpriteTexture.Band, trail.Glow, Add(trail));
        foreach (var system in Picture.Particles)
            if (system.Count > 0 && system.Model == "" && sight.Shows(system.Node))
                Put(sight, Middle(system), TextureOf(system), system.Glow, Add(system, k));
    }

    /// <summary>
    /// The Add that gave the count has already run, so this group's pieces are the last in the
    /// list. With 12 pieces before it and a trail of 3, the list holds 75 vectors, and 75 / 5 - 3
    /// gives 12 as the first.
    /// </summary>
    void Put(Sight sight, Vector3 place, int texture, bool glows, int count) =>
        sight.Layers[sight.LayerOf(place)].Bits.Add(new((place - eye).Length(), numbers.Count / 5 - count, count, texture, glows));

    /// <summary>What tumbles past an eye stays a scrap in its picture, however close it comes.</summary>
    public static float AtMost(float size, float distance) => MathF.Min(size, distance * Widest);

    static int TextureOf(Particles system) =>
        system.Sprite == "" && system.Facing == Facing.Free ? SpriteTexture.Card : SpriteTexture.Of(system.Sprite);

    /// <summary>
    /// One particle stands for the distance and layer of its whole system. Relies on the caller
    /// having checked that there is at least one.
    /// </summary>
    static Vector3 Middle(Particles system) => Vector3.Transform(system.Live[system.Count / 2].At, system.Frame);

    // ---------------------------------------------------------------- pieces

    int Add(Mark mark)
    {
        ref readonly var place = ref mark.Node.ToWorld;
        var (x, y) = (Vector3.TransformNormal(new(mark.Size.X / 2, 0, 0), place), Vector3.TransformNormal(new(0, mark.Size.Y / 2, 0), place));
        var at = place.Translation + (eye - place.Translation) * .004f;     // before its surface
        Add(at, x, y, mark.Colour);
        return 1;
    }

    int Add(Particles system, float k)
    {
        var frame = system.Frame;
        // Places particles between two steps: k = 1 shows them where they are now, k = 0 a whole
        // step back along their speed.
        float late = (1 - k) * Time.Step;
        foreach (ref readonly var p in system.Live)
        {
            var at = Vector3.Transform(p.At - p.Speed * late, frame);
            var (x, y, colour, size) = (right, up, p.Colour, p.Size);
            if (system.Facing == Facing.Way)
            {
                var way = Vector3.TransformNormal(p.Speed, frame);
                float fast = way.Length();
                // What hardly moves has no direction to normalise, so it keeps the camera's right
                // and up.
                if (fast > .01f) (x, y) = (Vector3.Normalize(Vector3.Cross(at - eye, way)), way / fast);
            }
            else if (system.Facing == Facing.Free)
            {
                var turn = Quaternion.CreateFromAxisAngle(p.Axis, p.Turn * Angles.Degree);
                (x, y) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn));
                size = AtMost(size, Vector3.Distance(at, eye));
                // The cross product is the piece's normal: an upright piece gets .72 of its
                // colour, one that lies level 1.1.
                float light = .72f + .38f * MathF.Abs(Vector3.Cross(x, y).Y);          // a flat thing flashes as it tumbles
                colour = new(colour.R * light, colour.G * light, colour.B * light, colour.A);
            }
            else
            {
                var (sin, cos) = MathF.SinCos(p.Turn * Angles.Degree);
                (x, y) = (right * cos + up * sin, up * cos - right * sin);
            }
            Add(at, x * size / 2, y * size * system.Stretch / 2, colour);
        }
        return system.Count;
    }

    void Add(Vector3 at, Vector3 x, Vector3 y, Color colour)
    {
        // Corners go in the order of a triangle strip, and x and y are half its sides. Put counts
        // on exactly five vectors here.
        numbers.Add(new(at - x - y, 1));
        numbers.Add(new(at + x - y, 1));
        numbers.Add(new(at - x + y, 1));
        numbers.Add(new(at + x + y, 1));
        numbers.Add(colour.ToVector());
    }

    /// <summary>
    /// Makes one piece between every two neighbours: five points give four pieces, and their width
    /// and fourth component fall from 1 over .75, .5 and .25 to 0.
    /// </summary>
    int Add(Trail trail)
    {
        var points = trail.Points;
        var (side, width, left) = (Vector3.Zero, trail.Width / 2, 1f);
        for (int i = 0; i < points.Length - 1; i++)
        {
            var way = points[i] - points[i + 1];
            var across = Vector3.Cross(way, eye - points[i]);
            // Where the trail runs straight at the eye, or two points coincide, the product has no
            // length to normalise. The side of the piece before serves instead, or zero at the
            // very start.
            across = across.LengthSquared() > 1e-9f ? Vector3.Normalize(across) : side;
            if (i == 0) side = across;
            float next = 1 - (i + 1f) / (points.Length - 1);
            // The first edge takes the side of the piece before, the second its own. So this b
            // equals the next piece's a, and bends leave no gap.
            Vector3 a = side * width * left, b = across * width * next;
            Vector3 at = points[i] + 2 * trail.Beside * a, to = points[i + 1] + 2 * trail.Beside * b;
            numbers.Add(new(at - a, left));
            numbers.Add(new(at + a, left));
            numbers.Add(new(to - b, next));
            numbers.Add(new(to + b, next));
            numbers.Add(trail.Colour.ToVector());
            (side, left) = (across, next);
        }
        return points.Length - 1;
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>The program that draws them, to be given light and view before.</summary>
    public Shader Shader(bool direct) => shaders[direct ? 1 : 0];

    /// <summary>
    /// Sorts the view's own list in place. The caller binds a vertex array and gives the shader its
    /// light and view first, as Brush.Draw does.
    /// </summary>
    public void Draw(View view, bool direct)
    {
        var groups = CollectionsMarshal.AsSpan(view.Bits);
        groups.Sort();
        Gl.Disable(GL_CULL_FACE);
        foreach (ref readonly var group in groups)
        {
            var shader = shaders[direct ? 1 : 0];
            shader.Use();
            shader.SetTexture("bits", numbers.Texture, GL_TEXTURE_BUFFER);
            shader.SetTexture("picture", group.Texture);
            shader.Set("first", group.First);
            shader.Set("glows", group.Glows ? 1 : 0);
            Brush.Blend(direct, group.Glows);
            Gl.DrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, group.Count);
        }
        Gl.Enable(GL_CULL_FACE);
    }
}
