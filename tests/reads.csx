// Reads a screen as everybody reads it who speaks another language: each text that stands there is put into all of them, in its own place.
using System.Text.RegularExpressions;
using vettle;

var spoken = Words.Languages.ToDictionary(l => l, l => Words.Read(Path.Combine(Content.Root, "content"), l));
// Texts with values in them, the wordiest first: "Level {0}" is known by its shape.
var shapes = spoken[Language.German].Keys.Where(k => k.Contains('{')).OrderByDescending(k => Regex.Replace(k, @"\{.*?\}", "").Length)
    .Select(k => (Key: k, Shape: new Regex("^" + Regex.Replace(Regex.Escape(k), @"\\\{(\d).*?}", "(?<v$1>.+?)") + "$", RegexOptions.Singleline))).ToArray();
var read = new HashSet<string>();
var faults = new List<string>();

// What stands in a place now, without the pieces of a screen that are hidden.
void Read(string screen)
{
    foreach (var root in World.Roots.ToArray())
        foreach (var label in root.GetAll<Label>())
            if (!label.Typed && label.Text.Any(char.IsLetter) && read.Add($"{label.Text}@{label.Node}")) ReadIn(label, screen, label.Text);
}

// The same for texts that could stand in one place.
void ReadIn(Label place, string screen, params IEnumerable<string> texts)
{
    string now = place.Text;
    foreach (string english in texts)
        foreach (var (language, words) in spoken)
        {
            if (Say(words, english) is not { } said) continue;
            place.Text = said;
            if (place.Block.IsTooLong) faults.Add($"{screen}, {language}: \"{said}\" is too long for {place.Node}");
            if (said.Contains('{')) faults.Add($"{screen}, {language}: \"{said}\" has a value left over");
        }
    place.Text = now;
}

string? Say(Dictionary<string, string> words, string english)
{
    if (words.TryGetValue(english, out string? whole)) return whole;
    foreach (var (key, shape) in shapes)
        if (words.TryGetValue(key, out string? pattern) && shape.Match(english) is { Success: true } match)
            return Regex.Replace(pattern, @"\{(\d).*?\}", m => match.Groups["v" + m.Groups[1]].Value is var value ? words.GetValueOrDefault(value, value) : "");
    return null;
}
