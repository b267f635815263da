using System.Text.RegularExpressions;
using System.Xml.Linq;
using Engine;

namespace Tables;

/// <summary>Finds everything that the game says, and what a language lacks of it.</summary>
public static partial class Spoken
{
    /// <summary>A word has at least two letters in a row; "x2" and "SS" are none.</summary>
    [GeneratedRegex("[A-Za-z][a-z]|[A-Z]{3}")]
    private static partial Regex Word();

    [GeneratedRegex("\"((?:[^\"\\\\]|\\\\.)*)\"")]
    private static partial Regex Literal();

    /// <summary>What has the same name everywhere.</summary>
    static readonly HashSet<string> names = ["Plinkfield", "SSS"];

    /// <summary>All English texts: of layouts, tables and code.</summary>
    public static IEnumerable<string> All(Sources sources) =>
        InLayouts(sources.Folder).Concat(InCode(Path.Combine(sources.Folder, "..", "src")))
            .Concat(sources.Tables.Language.Select(static row => row.en)).Concat(sources.Tables.Weapon.Select(static w => w.name))
            .Concat(sources.Tables.Talent.Select(static t => t.talentName)).Concat(sources.Tables.Level.Select(static l => l.tip))
            .Select(static text => text.Trim()).Where(static text => Word().IsMatch(text) && !names.Contains(text)).Distinct();

    /// <summary>What a language doesn't have of them.</summary>
    public static IEnumerable<string> Lacks(IEnumerable<string> texts, string content, Language language)
    {
        var words = Words.Read(content, language);
        return texts.Where(text => !words.ContainsKey(text));
    }

    static IEnumerable<string> InLayouts(string content) =>
        from file in Directory.EnumerateFiles(content, "*", SearchOption.AllDirectories)
        where file.EndsWith(".xml") || file.EndsWith(".scene")
        from element in XDocument.Load(file, LoadOptions.None).Descendants()
        from attribute in element.Attributes()
        where attribute.Name.LocalName is "text" or "promise" || attribute.Name.LocalName == "name" && element.Name.LocalName == "places"
        select attribute.Value;

    /// <summary>Every text inside a call of <see cref="Words.Of(string)"/> or of `GetLanguage`.</summary>
    static IEnumerable<string> InCode(string folder)
    {
        foreach (string file in Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
        {
            string code = File.ReadAllText(file);
            foreach (string call in (string[])["Words.Of(", "GetLanguage("])
                for (int at = code.IndexOf(call); at >= 0; at = code.IndexOf(call, at + 1))
                    foreach (Match text in Literal().Matches(code[at..End(code, at + call.Length)])) yield return text.Groups[1].Value;
        }
    }

    static int End(string code, int at)
    {
        for (int open = 1; open > 0 && at < code.Length; at++) open += code[at] switch { '(' => 1, ')' => -1, _ => 0 };
        return at;
    }
}
