using System.Globalization;

namespace Engine;

/// <summary>Marks a field of a layout that the player reads: it is filled with the words of his own language.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SpokenAttribute : Attribute;

/// <summary>
/// What the game says. The English text is its own key: `content/words` has a file for each other language, with lines like
/// "Start again | Neu anfangen". Others may stand beside it, such as German-061 for what a chapter of levels says. What a language lacks is
/// said in English.
/// </summary>
public static class Words
{
    static Dictionary<string, string> known = [];
    static Language? language;

    /// <summary>An English text in the player's language.</summary>
    public static string Of(string english)
    {
        if (language != App.Language)
        {
            language = App.Language;
            known = Read(Path.Combine(Content.Root, "content", "words"), $"{language}");
        }
        return known.GetValueOrDefault(english, english);
    }

    /// <summary>A pattern with its values: "Level {0}".</summary>
    public static string Of(string pattern, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, Of(pattern), values);

    /// <summary>All words of a language; none when it has no file.</summary>
    public static Dictionary<string, string> Read(string folder, string language)
    {
        var words = new Dictionary<string, string>();
        if (!Directory.Exists(folder)) return words;
        string[] files = [.. Directory.GetFiles(folder, $"{language}.txt"), .. Directory.GetFiles(folder, $"{language}-*.txt")];
        foreach (string line in files.SelectMany(File.ReadLines))
            if (line.Split(" | ") is [var english, var own]) words[english.Trim()] = own.Trim();
        return words;
    }
}
