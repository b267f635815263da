using System.Text;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>Heavy letters for names, numbers and buttons; bold ones for sentences.</summary>
public enum FontWeight { Heavy, Bold }

/// <summary>One font file, for shaping and for drawing.</summary>
public sealed class FontFace
{
    public SKTypeface Typeface { get; }
    internal Font Shaper { get; }
    internal float Em { get; }                  // what the shaper counts as the size of a letter

    internal FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        using var blob = typeface.OpenStream(out int index).ToHarfBuzzBlob();
        using var face = new HarfBuzzSharp.Face(blob, index);
        Em = typeface.UnitsPerEm;
        Shaper = new Font(face);
        Shaper.SetScale((int)Em, (int)Em);
        Shaper.SetFunctionsOpenType();
    }
}

/// <summary>The game's own fonts, and behind them those of the system, which know all scripts.</summary>
public static class Fonts
{
    static readonly FontFace[] own = [Own("OpenSans-ExtraBold"), Own("OpenSans-Bold"), Own("Roboto-Bold")];
    static readonly List<SKTypeface> opened = [];
    static readonly Dictionary<int, FontFace?> found = [];
    static readonly Dictionary<SKTypeface, FontFace> faces = [];
    static Queue<string>? files;                // of the system, those not opened yet

    /// <summary>Scripts whose fonts are known by a word in their names.</summary>
    static readonly (int From, int To, string Word)[] scripts =
    [
        (0x0590, 0x05FF, "Hebrew"), (0x0600, 0x08FF, "Arabic"), (0x0900, 0x097F, "Devanagari"), (0x0E00, 0x0E7F, "Thai"),
        (0x1100, 0x11FF, "CJK"), (0x2E80, 0xD7FF, "CJK"), (0xF900, 0xFAFF, "CJK"), (0xFF00, 0xFFEF, "CJK"), (0x20000, 0x3FFFF, "CJK"),
    ];

    /// <summary>They are part of the program, so that it can always say what is wrong.</summary>
    static FontFace Own(string name)
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream(name + ".ttf")!;
        byte[] letters = new byte[file.Length];
        file.ReadExactly(letters);
        return new(SKTypeface.FromData(SKData.CreateCopy(letters)));        // a stream would bring much code along in the middle of a battle
    }

    /// <summary>The font that draws a character; none when the machine has none for it.</summary>
    public static FontFace? For(int character, FontWeight weight)
    {
        var first = own[(int)weight];
        if (first.Shaper.TryGetGlyph(character, out _)) return first;
        if (!found.TryGetValue(character, out var face)) found[character] = face = Search(character);
        return face;
    }

    /// <summary>The first character of a text that no font can draw; none when all is well.</summary>
    public static Rune? Missing(string text)
    {
        foreach (var rune in text.EnumerateRunes())
            if (!IsSilent(rune.Value) && For(rune.Value, FontWeight.Heavy) == null) return rune;
        return null;
    }

    /// <summary>Line ends, joiners and marks of direction have no picture of their own.</summary>
    internal static bool IsSilent(int character) =>
        character < ' ' || character is 0xAD or >= 0x200B and <= 0x200F or >= 0x2028 and <= 0x202E or >= 0xFE00 and <= 0xFE0F or 0xFEFF;

    static FontFace? Search(int character)
    {
        if (own[^1].Shaper.TryGetGlyph(character, out _)) return own[^1];
        var typeface = opened.Find(t => Has(t, character)) ?? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, character);
        typeface = typeface is { GlyphCount: > 0 } ? typeface : Open(character);
        if (typeface == null) return null;
        if (!faces.TryGetValue(typeface, out var face)) faces[typeface] = face = new FontFace(typeface);
        return face;
    }

    static bool Has(SKTypeface typeface, int character)
    {
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(character);
    }

    /// <summary>Where the library finds no fonts by itself, their files are tried: first those named after the script.</summary>
    static SKTypeface? Open(int character)
    {
        string word = Array.Find(scripts, s => character >= s.From && character <= s.To).Word ?? "Sans";
        files ??= new(Files());
        var order = files.OrderByDescending(f => Path.GetFileName(f) is var name && name.Contains(word) ? name.Contains("Sans") ? 2 : 1 : 0).ToList();
        foreach (var file in order)
        {
            var typeface = SKTypeface.FromFile(file, word == "CJK" && file.EndsWith(".ttc") ? Han() : 0);
            if (typeface == null || !Has(typeface, character)) continue;
            files = new(order.Where(f => f != file));
            opened.Add(typeface);
            return typeface;
        }
        return null;
    }

    /// <summary>One file draws the same characters in the way of each country.</summary>
    static int Han() => App.Language switch
    {
        Language.Japanese => 0,
        Language.Korean => 1,
        Language.ChineseTraditional => 3,
        _ => 2,
    };

    static IEnumerable<string> Files()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return from folder in (string[])["/usr/share/fonts", "/usr/local/share/fonts", home + "/.fonts", home + "/.local/share/fonts"]
               where Directory.Exists(folder)
               from file in Directory.EnumerateFiles(folder, "*.?t?", SearchOption.AllDirectories)
               where file.EndsWith("f") || file.EndsWith(".ttc")
               let name = Path.GetFileName(file)
               where !name.Contains("Mono") && !name.Contains("Serif") && !name.Contains("Italic")
               orderby name.Contains("Bold") ? 0 : 1, name
               select file;
    }
}
