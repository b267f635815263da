namespace Models;

/// <summary>The colours that belong together (sRGB). Two thirds of a view are calm ones; accents belong to what can be hit.</summary>
public static class Palette
{
    public const string
        Red = "#cc3a2b", Coral = "#e5664a", Sun = "#f6b52e", Pink = "#f08fa0", Plum = "#7a4a8c",        // accents
        Cream = "#f7ead0", Snow = "#eef4fb", Ink = "#1d2436",                                           // in place of white and black
        Teal = "#1f9e9a", Sky = "#4fa8d8", Navy = "#27406b", Leaf = "#6fae3c", Pine = "#2f7a4c",        // calm
        Oak = "#c98d4e", Walnut = "#7d4a2a", Tin = "#c9ced3", Brass = "#e0ac4a", Steel = "#5d6a7a",     // raw
        Lamp = "#ffe2a0";                                                                               // with Glow
}
