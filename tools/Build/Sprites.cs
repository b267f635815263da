/*
 * Lists the SVG files of a folder as pieces, sorted by their path without extension, which is
 * their name. Drafting a piece reads its file and hashes the text to a key; only when the bytes
 * are asked for does Make parse that text, widen the picture by a margin and record it through
 * Draw, once or twice.
 */
using System.Globalization;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg.Skia;

/// <summary>Turns SVG files into sprites. What a file fills with "currentColor" is left for the game to paint.</summary>
static class Sprites
{
    const string Form = "sprite 1";             // counts up when the result changes for the same file

    public static IEnumerable<Piece> All(string folder) =>
        from file in Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories)
        let name = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/')
        orderby name
        select new Piece(name, () =>
        {
            string text = File.ReadAllText(file);
            // The text read for the key is also the one drawn, so both belong together even if the
            // file changes in between. The name isn't part of the key: two files with the same
            // text share one result.
            return new(Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Form + text)))[..32], () => Make(file, text));
        });

    static byte[] Make(string file, string text)
    {
        var root = XDocument.Parse(text).Root!;
        float[] box = [.. Read(root, "viewBox").Split(' ').Select(Number)];
        var size = new Vector2(Number(Read(root, "width")), Number(Read(root, "height")));
        // Scale is pixels per unit of the viewBox, taken from the width alone. With a width of 48
        // and a viewBox 24 wide it is 2, so a margin of 4 pixels adds 2 units on each side, and
        // the drawing keeps its size.
        float margin = Sprite.MarginOf(size), scale = size.X / box[2];
        root.SetAttributeValue("viewBox", Write(box[0] - margin / scale, box[1] - margin / scale, box[2] + 2 * margin / scale,
            box[3] + 2 * margin / scale));
        root.SetAttributeValue("width", Write(size.X + 2 * margin));
        root.SetAttributeValue("height", Write(size.Y + 2 * margin));
        string svg = root.ToString();
        Color? paint = root.Attribute("color") is { } c ? Color.Parse(c.Value) : null;
        if (svg.Contains("currentColor") != (paint != null)) throw new InvalidDataException($"{file}: \"currentColor\" and the color of the svg go together.");
        // A paintable sprite is recorded in black and in white; one without a paint has just the
        // first picture.
        return Sprite.ToBytes(size, paint, Draw(svg, "#000000"), paint == null ? null : Draw(svg, "#ffffff"));

        string Read(XElement root, string name) =>
            root.Attribute(name)?.Value ?? throw new InvalidDataException($"{file}: the svg needs its {name}.");
    }

    static SKPicture Draw(string svg, string paint) =>
        new SKSvg().FromSvg(svg.Replace("currentColor", paint)) ?? throw new InvalidDataException("No picture came out.");

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    static string Write(params float[] numbers) => string.Join(' ', numbers.Select(n => n.ToString(CultureInfo.InvariantCulture)));
}
