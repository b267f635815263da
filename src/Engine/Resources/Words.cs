using System.Globalization;

namespace Engine;

/// <summary>Marks a field of a layout that the player reads: it is filled with the words of his own language.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SpokenAttribute : Attribute;

/// <summary>
/// What the game says. The English text is its own key: `content/words` has a file for each other language, with lines like
/// "Start again | Neu anfangen". What levels say lies in their chapter's folder, in one file with a part for each language. What a language
/// lacks is said in English.
/// </summary>
public static class Words
{
    static readonly NumberFormatInfo point = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };
    static readonly NumberFormatInfo blank = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "\u00A0" };      // which no line parts

    static Dictionary<string, string> known = [];
    static Language? language;

    /// <summary>What the game speaks besides English. Chinese without a script is written in the simple one.</summary>
    public static Language[] Languages { get; } =
        [.. Enum.GetValues<Language>().Except([Language.Other, Language.English, Language.Arabic, Language.Chinese])];

    /// <summary>The player reads English: it is his language, or there are no words in his own.</summary>
    public static bool AreEnglish => App.Language is Language.Other or Language.English or Language.Arabic;

    /// <summary>The marks with which the player's language writes numbers.</summary>
    public static NumberFormatInfo Marks => App.Language switch
    {
        Language.Dutch or Language.German or Language.Indonesian or Language.Italian or Language.Portuguese or Language.Romanian
            or Language.Spanish or Language.Turkish or Language.Vietnamese => point,
        Language.Finnish or Language.French or Language.Hungarian or Language.Norwegian or Language.Polish or Language.Russian
            or Language.Slovak or Language.Swedish => blank,
        _ => NumberFormatInfo.InvariantInfo,
    };

    /// <summary>An English text in the player's language.</summary>
    public static string Of(string english)
    {
        if (language != App.Language)
        {
            language = App.Language;
            known = language is Language.English or Language.Other ? []
                : Read(Path.Combine(Content.Root, "content"), language is Language.Chinese ? Language.ChineseSimplified : App.Language);
        }
        return known.GetValueOrDefault(english, english);
    }

    /// <summary>A pattern with its values: "Level {0}".</summary>
    public static string Of(string pattern, params ReadOnlySpan<object?> values)
    {
        object?[] said = [.. values];
        for (int i = 0; i < said.Length; i++) if (said[i] is int and (<= -1000 or >= 1000) and var number) said[i] = Number(number);
        return string.Format(Marks, Of(pattern), said);
    }

    /// <summary>A number as the player reads it everywhere: 42.000 in German. English has no mark between thousands.</summary>
    public static string Number(int number) => number.ToString(AreEnglish ? "D" : "N0", Marks);

    /// <summary>The same for one that is not whole: 1,5.</summary>
    public static string Number(float number, string format = "0.0") => number.ToString(format, Marks);

    /// <summary>A text in capitals, as the player's language writes them.</summary>
    public static string Capitals(string text) => (App.Language == Language.Turkish ? text.Replace('i', 'İ') : text).ToUpperInvariant();

    /// <summary>All words of a language below a folder of content.</summary>
    public static Dictionary<string, string> Read(string content, Language language)
    {
        var words = new Dictionary<string, string>();
        string name = $"{language}", own = Path.Combine(content, "words", name + ".txt");
        foreach (string file in Content.Chapters(content).SelectMany(static c => Directory.GetFiles(c, "words-*.txt")).Prepend(own).Where(File.Exists))
        {
            string speaks = Path.GetFileNameWithoutExtension(file);
            foreach (string line in File.ReadLines(file))
                if (line is ['[', .. var heading, ']']) speaks = heading;
                else if (speaks == name && line.Split(" | ") is [var english, var said]) words[english.Trim()] = said.Trim();
        }
        return words;
    }
}
