namespace Engine;

/// <summary>The colours that all screens share. Layouts may write their names.</summary>
public static class Kit
{
    static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase);

    public static readonly Color
        Line = Add("Line", 0x22305a),           // every outline, text on paper
        Paper = Add("Paper", 0xfff4dc),         // panels
        Cream = Add("Cream", 0xffe9bd),         // fields on a panel
        Soft = Add("Soft", 0x6b6285),           // small print on paper
        Green = Add("Green", 0x6cc644),         // the way on, paying with coins
        Blue = Add("Blue", 0x3fa3e0),           // other buttons, score
        Gold = Add("Gold", 0xffc531),           // chosen, won, pause, paging
        Red = Add("Red", 0xef5a3c),             // ribbons, close, quit, marks
        Violet = Add("Violet", 0x8a63c9),       // luck, crowns, items at work
        Navy = Add("Navy", 0x3c5590),           // head-up display, tabs
        Grey = Add("Grey", 0x9aa6bd),           // disabled, later
        Well = Add("Well", 0x2b3a68),           // ground of bars and counters
        Locked = Add("Locked", 0x93a3c4),
        Off = Add("Off", 0xe3e8f2),             // text on what is disabled
        Copper = Add("Copper", 0xdd8f55), Silver = Add("Silver", 0xcfd9e6), Unlit = Add("Unlit", 0x7485ad);

    static Color Add(string name, int value) => names[name] = new((value >> 16) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);

    public static Color? Named(string name) => names.TryGetValue(name, out var colour) ? colour : null;
}
