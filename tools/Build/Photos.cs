using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using Engine;
using Models;
using SkiaSharp;

/// <summary>
/// Photographs models as sprites: from the side and a little above, as large as the frame allows, with the kit's line around them. So a
/// picture shows what the player holds, and nobody draws it.
/// </summary>
static class Photos
{
    const string Form = "photo 5";       // counts up when the result changes for the same models

    const string Replaced = "scope";        // the first one gives way to another with this step
    const int NewScope = 4;

    const int Width = 400, Height = 240, Sharp = 3;             // pixels of a picture of half that size, and how much finer it is taken
    const float Line = 6, Rim = 6, Margin = 4;                  // a dark line, and a light one around it, so that it stands out from any ground
    const float Bright = 2.2f;
    static readonly Matrix4x4 view = Angles.Turn(0, 50, 0) is var turn
        ? Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateFromQuaternion(Angles.Turn(-16, 0, 0)) * Matrix4x4.CreateFromQuaternion(Angles.Turn(0, 0, 12))
        : default;
    static readonly Vector3 sun = Vector3.Normalize(new(-.45f, .8f, -.55f));
    static readonly SKColor ink = new(0x22, 0x30, 0x5a), paper = new(0xff, 0xf8, 0xe6);

    /// <summary>A picture of each form of a weapon: "weapons/red-fox" shows "gun-red-fox", "weapons/red-fox.2" its first two parts, too.</summary>
    public static IEnumerable<Piece> OfWeapons(IReadOnlyList<Piece> models, Func<string, MeshData> read)
    {
        const string Gun = "gun-";
        var held = Catalogue.Models.Where(static m => m.Kind == Kind.Held && m.Name.StartsWith(Gun) && m.Name is not ("gun-rest" or "gun-tag")).GroupBy(static m => m.Name.Split('.')[0]);
        var pieces = models.ToDictionary(static p => p.Name);
        return from weapon in held
               from last in weapon.Select(static (_, i) => i)
               select new Piece($"weapons/{weapon.Key[Gun.Length..]}{(last > 0 ? $".{last}" : "")}", () =>
               {
                   var drafts = weapon.Take(last + 1).Select(m => (m.Name, pieces[m.Name].Draw().Key, m.At)).ToArray();
                   string key = Form + string.Concat(drafts.Select(static d => d.Key));
                   return new(Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)))[..32],
                       () => Take([.. drafts.Select(d => (read(d.Name), d.At * new Vector3(1, 1, -1)))]));
               });
    }

    /// <summary>The bytes of a sprite that shows some models together, each at its place. Recipes look to -Z, finished models to +Z.</summary>
    static byte[] Take(IReadOnlyList<(MeshData Mesh, Vector3 At)> models)
    {
        var corners = new List<(Vector3 At, Vector3 Colour)>();
        foreach (var (mesh, at) in models) Add(corners, mesh, at, models.Count > NewScope ? Replaced : "");
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var (at, _) in corners) (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        float room = 2 * (Line + Rim + Margin), scale = MathF.Min((Width - room) / (high.X - low.X), (Height - room) / (high.Y - low.Y)) * Sharp;
        var middle = (low + high) / 2;
        using var sharp = Draw(corners, at => new((at.X - middle.X) * scale + Width * Sharp / 2f, (middle.Y - at.Y) * scale + Height * Sharp / 2f, at.Z));
        using var cut = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        sharp.ScalePixels(cut, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var outlined = Outline(cut);
        var size = new Vector2(Width, Height) / 2;
        using var recorder = new SKPictureRecorder();
        float margin = Sprite.MarginOf(size);
        recorder.BeginRecording(SKRect.Create(size.X + 2 * margin, size.Y + 2 * margin))
            .DrawImage(outlined, SKRect.Create(margin, margin, size.X, size.Y), new SKSamplingOptions(SKCubicResampler.Mitchell));
        return Sprite.ToBytes(size, null, recorder.EndRecording(), null);
    }

    /// <summary>Triangles in the eye's space, with their light. One moving part is left out.</summary>
    static void Add(List<(Vector3, Vector3)> corners, MeshData mesh, Vector3 at, string but)
    {
        var places = new Vector3[Math.Max(mesh.Parts.Length, 1)];
        for (int i = 0; i < mesh.Parts.Length; i++) places[i] = mesh.Parts[i].At + (mesh.Parts[i].Parent >= 0 ? places[mesh.Parts[i].Parent] : default);
        foreach (var block in mesh.Blocks)
            for (int i = block.FirstIndex; i < block.FirstIndex + block.Indices; i++)
            {
                ref var v = ref mesh.Vertices[block.FirstVertex + mesh.Indices[i]];
                if (mesh.Parts.Length > 0 && mesh.Parts[v.Part].Name == but) continue;
                var normal = Vector3.Normalize(new(v.Nx, v.Ny, v.Nz));
                var colour = new Vector3(v.R, v.G, v.B) / 255;
                var light = new Vector3((float)v.LightR, (float)v.LightG, (float)v.LightB) + new Vector3(2.1f, 1.85f, 1.55f) * MathF.Max(0, Vector3.Dot(normal, sun)) * (float)v.Open;
                corners.Add((Vector3.Transform(v.Position + places[v.Part] + at, view), colour * colour * light * Bright));
            }
    }

    /// <summary>The nearest surface in each pixel.</summary>
    static SKBitmap Draw(List<(Vector3 At, Vector3 Colour)> corners, Func<Vector3, Vector3> place)
    {
        const int W = Width * Sharp, H = Height * Sharp;
        var bitmap = new SKBitmap(new SKImageInfo(W, H, SKColorType.Rgba8888, SKAlphaType.Premul));
        var pixels = new SKColor[W * H];
        var depth = new float[W * H];
        Array.Fill(depth, float.MaxValue);
        for (int i = 0; i + 2 < corners.Count; i += 3)
        {
            Vector3 a = place(corners[i].At), b = place(corners[i + 1].At), c = place(corners[i + 2].At);
            float area = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
            if (MathF.Abs(area) < 1e-6f) continue;
            int left = Math.Max(0, (int)MathF.Min(a.X, MathF.Min(b.X, c.X))), right = Math.Min(W - 1, (int)MathF.Max(a.X, MathF.Max(b.X, c.X)) + 1);
            int top = Math.Max(0, (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y))), low = Math.Min(H - 1, (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) + 1);
            for (int y = top; y <= low; y++)
                for (int x = left; x <= right; x++)
                {
                    float px = x + .5f, py = y + .5f;
                    float u = ((b.X - px) * (c.Y - py) - (c.X - px) * (b.Y - py)) / area, v = ((c.X - px) * (a.Y - py) - (a.X - px) * (c.Y - py)) / area, w = 1 - u - v;
                    if (u < 0 || v < 0 || w < 0) continue;
                    float z = u * a.Z + v * b.Z + w * c.Z;
                    if (z >= depth[y * W + x]) continue;
                    depth[y * W + x] = z;
                    pixels[y * W + x] = Tone(u * corners[i].Colour + v * corners[i + 1].Colour + w * corners[i + 2].Colour);
                }
        }
        bitmap.Pixels = pixels;
        return bitmap;
    }

    static SKColor Tone(Vector3 light)
    {
        static byte Channel(float v) => (byte)(255 * MathF.Min(1, MathF.Pow(v / (v * .28f + .8f), 1 / 2.1f)));
        return new(Channel(light.X), Channel(light.Y), Channel(light.Z));
    }

    static SKImage Outline(SKBitmap cut)
    {
        using var surface = SKSurface.Create(cut.Info);
        using var picture = SKImage.FromBitmap(cut);
        Surround(Line + Rim, paper);
        Surround(Line, ink);
        surface.Canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();

        void Surround(float width, SKColor colour)
        {
            using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn) };
            for (int i = 0; i < 32; i++) surface.Canvas.DrawImage(picture, width * MathF.Cos(i * MathF.Tau / 32), width * MathF.Sin(i * MathF.Tau / 32), SKSamplingOptions.Default, paint);
        }
    }
}
