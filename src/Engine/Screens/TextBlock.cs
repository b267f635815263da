using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>What happens to a text that is too wide: it stays, shrinks, or breaks into lines and then shrinks.</summary>
public enum Fit { Free, Shrink, Break }

/// <summary>A letter in its place: from the left of the block, and from its upper edge down to the line it stands on.</summary>
public readonly record struct Letter(FontFace Face, ushort Glyph, Color? Colour, float X, float Y, float Advance, int Character);

/// <summary>A line of a text: where it begins in the text, and its place in the block.</summary>
public readonly record struct TextLine(int Start, float X, float Baseline, float Width);

/// <summary>
/// A text made of letters in their places, in any script and direction. `&lt;color=#rrggbb&gt;` and `&lt;/color&gt;` colour a part of it.
/// </summary>
public sealed class TextBlock
{
    public const float LineHeight = 1.32f, Smallest = 17;

    const char SoftHyphen = '\u00AD';

    /// <summary>A shaped piece that no line break may part, in the order of reading; measures count in sizes of a letter.</summary>
    record struct Piece(FontFace Face, ushort Glyph, Color? Colour, int Character, int Level, float Advance, float X, float Y);

    static readonly Buffer buffer = new();
    static readonly StringBuilder plain = new();
    static readonly List<(int At, Color? Colour)> colours = [];
    static readonly List<Piece> pieces = [], line = [];
    static readonly List<int> levels = [];

    readonly List<Letter> letters = [];
    readonly List<TextLine> lines = [];
    bool isJapanese;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>The text without its tags; letters and lines count its characters.</summary>
    public string Text { get; private set; } = "";
    /// <summary>Counts up with every layout.</summary>
    public int Version { get; private set; }
    /// <summary>The size of its letters, after shrinking.</summary>
    public float Size { get; private set; }
    public float Width { get; private set; }
    public float Height => lines.Count * LineHeight * Size;
    /// <summary>It has shrunk as far as it may, and still stands out of its room.</summary>
    public bool IsTooLong { get; private set; }

    /// <summary>Lays a text out. Align: 0 is left, 1 right; room of 0 has no end.</summary>
    public void Set(string text, FontWeight weight, float size, Fit fit, float width, float height, float align, bool isPlain = false)
    {
        Version++;
        Read(text, isPlain);
        Text = plain.ToString();
        isJapanese = Text.AsSpan().ContainsAnyInRange('ぁ', 'ヿ');
        Shape(weight);
        Size = size;
        while (true)
        {
            Break(fit == Fit.Break && width > 0 ? width / Size : float.MaxValue);
            bool fits = fit == Fit.Free || width <= 0 || Width <= width + .01f && (fit != Fit.Break || height <= 0 || Height <= height + .01f);
            IsTooLong = !fits && Size <= Smallest;
            if (fits || Size <= Smallest) break;
            Size = MathF.Max(Smallest, fit == Fit.Shrink ? Size * width / Width : Size - 1);
        }
        Place(align);
    }

    // ---------------------------------------------------------------- reading

    /// <summary>Takes the tags out; a plain text has none.</summary>
    static void Read(string text, bool isPlain)
    {
        plain.Clear();
        colours.Clear();
        for (int i = 0; i < text.Length; i++)
        {
            var rest = text.AsSpan(i);
            if (!isPlain && rest[0] == '<' && rest.StartsWith("<color=", StringComparison.OrdinalIgnoreCase) && rest.IndexOf('>') is > 0 and var end)
            {
                var value = rest[7..end].Trim("\"#");
                if (value.Length is 6 or 8 && uint.TryParse(value, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
                {
                    colours.Add((plain.Length, Color.Parse(value.ToString())));
                    i += end;
                    continue;
                }
            }
            if (!isPlain && rest[0] == '<' && rest.StartsWith("</color>", StringComparison.OrdinalIgnoreCase))
            {
                colours.Add((plain.Length, null));
                i += 7;
                continue;
            }
            if (rest[0] != '\r') plain.Append(rest[0]);
        }
    }

    void Shape(FontWeight weight)
    {
        pieces.Clear();
        Direct();
        Color? colour = null;
        int start = 0, next = 0;
        FontFace? face = null;
        for (int i = 0; i < Text.Length; i++)
        {
            bool isPair = char.IsSurrogatePair(Text, i);
            int character = isPair ? char.ConvertToUtf32(Text, i) : char.IsSurrogate(Text[i]) ? 0xFFFD : Text[i];
            bool isMark = CharUnicodeInfo.GetUnicodeCategory(Text, i) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
            var own = Fonts.IsSilent(character) || isMark && face != null ? face : Pick(character, weight);
            bool turns = next < colours.Count && colours[next].At <= i;
            if (i > start && (own != face || turns || levels[i] != levels[i - 1] || Text[i - 1] == '\n' || character == '\n'))
            {
                ShapeRun(start, i, face!, colour);
                start = i;
            }
            while (next < colours.Count && colours[next].At <= i) colour = colours[next++].Colour;
            face = own ?? Fonts.For(' ', weight);
            if (isPair) i++;
        }
        if (Text.Length > start) ShapeRun(start, Text.Length, face!, colour);
    }

    static FontFace? Pick(int character, FontWeight weight)
    {
        var face = Fonts.For(character, weight);
        if (face == null) Log.Once($"No font on this machine has the character {char.ConvertFromUtf32(character)} (U+{character:X4}).");
        return face;
    }

    void ShapeRun(int start, int end, FontFace face, Color? colour)
    {
        if (Text[start] == '\n')
        {
            pieces.Add(new(face, 0, colour, start, 0, 0, 0, 0));
            return;
        }
        bool isLeftwards = levels[start] % 2 == 1;
        buffer.ClearContents();
        buffer.AddUtf16(Text.AsSpan(), start, end - start);
        buffer.GuessSegmentProperties();
        buffer.Direction = isLeftwards ? Direction.RightToLeft : Direction.LeftToRight;
        face.Shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            int n = isLeftwards ? infos.Length - 1 - i : i;      // the order of reading
            var p = places[n];
            pieces.Add(new(face, (ushort)infos[n].Codepoint, colour, (int)infos[n].Cluster, levels[start],
                p.XAdvance / face.Em, p.XOffset / face.Em, p.YOffset / face.Em));
        }
    }

    // ---------------------------------------------------------------- direction

    /// <summary>Gives each character its level: odd ones run from right to left, and numbers inside them back again.</summary>
    void Direct()
    {
        levels.Clear();
        int whole = 0;
        for (int i = 0; i < Text.Length && whole == 0; i++) whole = Way(Text[i]);
        if (whole == 0) whole = 1;
        int last = whole, rightwards = whole > 0 ? 0 : 2;
        for (int i = 0; i < Text.Length; i++)
        {
            char c = Text[i];
            int way = Way(c);
            if (c == '\n') last = whole;
            if (way != 0) last = way;
            else if (char.IsDigit(c))
            {
                levels.Add(last < 0 ? 2 : rightwards);
                continue;
            }
            else way = Next(i, last, whole) == last ? last : whole;         // between two directions goes that of the whole
            levels.Add(way < 0 ? 1 : rightwards);
        }
    }

    int Next(int i, int last, int whole)
    {
        for (; i < Text.Length && Text[i] != '\n'; i++)
        {
            if (char.IsDigit(Text[i])) return last;
            if (Way(Text[i]) is not 0 and var way) return way;
        }
        return whole;
    }

    /// <summary>1: letters that run to the right; -1: to the left; 0: either.</summary>
    static int Way(char c) =>
        c is >= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFC' or '\u200F' ? char.IsDigit(c) ? 0 : -1
        : char.IsLetter(c) || c == '\u200E' ? 1 : 0;

    // ---------------------------------------------------------------- lines

    /// <summary>Finds the line starts for a width that counts in sizes of a letter.</summary>
    void Break(float width)
    {
        lines.Clear();
        int start = 0, gap = -1;                // the gap is the last place where the line may end
        float x = 0, ink = 0, atGap = 0, widest = 0;
        void End(int at, float w)
        {
            lines.Add(new(start, 0, 0, w * Size));
            widest = MathF.Max(widest, w);
            (start, gap) = (at, -1);
        }
        for (int i = 0; i < pieces.Count; i++)
        {
            var p = pieces[i];
            char c = Text[p.Character];
            if (c == '\n')
            {
                End(i + 1, ink);
                (x, ink) = (0, 0);
                continue;
            }
            if (i > start && MayPart(i) && DashOf(pieces[i - 1]).Advance is var dash && (dash == 0 || ink + dash <= width)) (gap, atGap) = (i, ink + dash);
            x += p.Advance;
            if (c != ' ') ink = x;
            if (ink <= width || gap < 0) continue;      // words and numbers are never parted
            i = gap - 1;
            End(gap, atGap);
            (x, ink) = (0, 0);
        }
        End(pieces.Count, ink);
        Width = widest * Size;
    }

    /// <summary>What a line ends with that parts a word: a soft hyphen is seen there, and nowhere else.</summary>
    Piece DashOf(Piece last) => Text[last.Character] == SoftHyphen && last.Face.Shaper.TryGetGlyph('-', out uint dash)
        ? last with { Glyph = (ushort)dash, Advance = last.Face.Shaper.GetHorizontalGlyphAdvance(dash) / last.Face.Em } : default;

    /// <summary>A line may end before this piece: after a blank or a dash, around Chinese signs, between Japanese words, before a Thai syllable.</summary>
    bool MayPart(int i)
    {
        int at = pieces[i].Character;
        if (at == 0 || at == pieces[i - 1].Character) return false;
        char before = Text[at - 1], c = Text[at];
        if (c == ' ') return false;
        if (before == ' ') return !char.IsDigit(c) || at < 2 || !char.IsDigit(Text[at - 2]);       // 12 450 is one number
        if (before is '-' or '/' && char.IsLetter(c) || before == SoftHyphen) return true;
        if (c is >= 'เ' and <= 'ไ') return before is >= 'ก' and <= '๛' and not (>= 'เ' and <= 'ไ');
        bool StandsAlone(char x) => x is >= '\u2E80' and < '\uAC00' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
        if (!StandsAlone(c) && !StandsAlone(before) || "、。，．！？：；）」』】》〉ー々,.!?:;)%".Contains(c) || "（「『【《〈(".Contains(before)) return false;
        return !isJapanese || "、。！？：；）」』".Contains(before) || IsHiragana(before) && !IsHiragana(c);
    }

    /// <summary>Japanese has them between its words and at their ends, and Chinese has none.</summary>
    static bool IsHiragana(char c) => c is >= 'ぁ' and <= 'ゟ';

    void Place(float align)
    {
        letters.Clear();
        for (int n = 0; n < lines.Count; n++)
        {
            int start = lines[n].Start, end = n + 1 < lines.Count ? lines[n + 1].Start : pieces.Count;
            float baseline = (n + .5f) * LineHeight * Size + .36f * Size;       // capitals stand in the middle
            float x = (Width - lines[n].Width) * align;
            while (end > start && Text[pieces[end - 1].Character] is ' ' or '\n') end--;
            Order(start, end);
            if (n + 1 < lines.Count && line.Count > 0 && DashOf(line[^1]) is { Advance: > 0 } dash) line[^1] = dash;
            lines[n] = lines[n] with { Start = start < pieces.Count ? pieces[start].Character : Text.Length, X = x, Baseline = baseline };
            foreach (var p in line)
            {
                letters.Add(new(p.Face, p.Glyph, p.Colour, x + p.X * Size, baseline - p.Y * Size, p.Advance * Size, p.Character));
                x += p.Advance * Size;
            }
        }
    }

    /// <summary>Brings a line from the order of reading into that of the eye.</summary>
    static void Order(int start, int end)
    {
        line.Clear();
        line.AddRange(CollectionsMarshal.AsSpan(pieces)[start..end]);
        for (int level = 2; level > 0; level--)
            for (int i = 0; i < line.Count; i++)
            {
                int from = i;
                while (i < line.Count && line[i].Level >= level) i++;
                if (i > from) line.Reverse(from, i - from);
            }
    }

    /// <summary>The box of a character: left, top, right, bottom in the block; none when the text is shorter.</summary>
    public (float Left, float Top, float Right, float Bottom)? Box(int character)
    {
        foreach (var l in letters)
            if (l.Character == character)
            {
                float top = MathF.Floor(l.Y / (LineHeight * Size)) * LineHeight * Size;
                return (l.X, top, l.X + l.Advance, top + LineHeight * Size);
            }
        return null;
    }
}
