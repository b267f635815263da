using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Workbench;

/// <summary>A level as its maker wrote it. Nothing here changes but the numbers of a place, and lines that come or go.</summary>
public sealed partial class LevelText(string file) : SharedText(file)
{
    const string Round = "[round]";
    const float Finest = .1f;                   // units: nobody sees less from where the player stands

    /// <summary>The words before, and the three numbers with what parts them.</summary>
    [GeneratedRegex(@"^([^#]*?\sat\s+)([^\s#]+)(\s+)([^\s#]+)(\s+)([^\s#]+)")]
    private static partial Regex Place();

    public int Waves => Lines.Count(static l => l.StartsWith(Round));

    /// <summary>The words of the line "promise"; none in a level that has no such line.</summary>
    public string[] Promise => Lines.FirstOrDefault(static l => l.StartsWith("promise"))?.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>A line says where its target stands. Lines count from 1, as editors do.</summary>
    public bool HasPlace(int line) => Place().IsMatch(Lines[line - 1]);

    /// <summary>Moves the place in a line, and answers how far: numbers are rounded. One that is still right stays as it was written.</summary>
    public Vector3 Move(int line, Vector3 way)
    {
        var moved = Vector3.Zero;
        Replace(line - 1, 1, Place().Replace(Lines[line - 1], m => $"{m.Groups[1]}{Number(m.Groups[2].Value, 0)}{m.Groups[3]}{Number(m.Groups[4].Value, 1)}{m.Groups[5]}{Number(m.Groups[6].Value, 2)}"));
        return moved;

        string Number(string written, int axis)
        {
            if (MathF.Abs(way[axis]) < Finest / 2) return written;
            float old = float.Parse(written, CultureInfo.InvariantCulture);
            string now = Short(old + way[axis]);
            moved[axis] = float.Parse(now, CultureInfo.InvariantCulture) - old;
            return now;
        }
    }

    static string Short(float number) => (MathF.Round(number / Finest) * Finest + 0f).ToString("0.#", CultureInfo.InvariantCulture);

    /// <summary>Gives a rule another value, in a line of its own below the field if it had none. One that holds for all levels needs none.</summary>
    public void Rule(string word, string value, string usual)
    {
        int at = Lines.TakeWhile(static l => !l.StartsWith('[')).ToList().FindIndex(l => l.Split(' ')[0] == word);
        if (at >= 0) Replace(at, 1, value == usual ? [] : [Regex.Replace(Lines[at], @"(?<=^\S+\s+)[^#]*?(?=\s*(#|$))", value)]);
        else if (value != usual) Replace(Lines.ToList().FindIndex(static l => l.StartsWith("field")) + 1, 0, $"{word,-8}{value}{(Lines[0].EndsWith("\r\n") ? "\r\n" : "\n")}");
    }

    /// <summary>Adds a target below the others of its wave, and answers its line.</summary>
    public int Add(int wave, string kind, Vector3 at)
    {
        int start = Enumerable.Range(0, Lines.Count).Where(i => Lines[i].StartsWith(Round)).ElementAt(wave), end = start + 1;
        while (end < Lines.Count && !Lines[end].StartsWith('[')) end++;
        while (Lines[end - 1].Trim() == "") end--;
        return Insert(end, kind, at);
    }

    /// <summary>Adds a target that stands on the one in a line, below all that stands there already.</summary>
    /// <param name="at">Counted from its carrier.</param>
    public int AddOn(int line, string kind, Vector3 at) => Insert(EndOf(line, "+"), $"+ {kind}", at);

    /// <summary>Takes a target away with what stands on it and what comes in its place.</summary>
    public void Remove(int line) =>
        Replace(line - 1, EndOf(line, First(line - 1) switch { '+' => "", '>' => "+", _ => "+>" }) - line + 1);

    /// <summary>The last line of what belongs to the target in a line, by how lines begin. Remarks may stand between.</summary>
    int EndOf(int line, string marks)
    {
        int end = line;
        for (int i = line; i < Lines.Count && (First(i) == '#' || marks.Contains(First(i))); i++) if (First(i) != '#') end = i + 1;
        return end;
    }

    char First(int i) => Lines[i].TrimStart() is [var first, ..] ? first : '#';

    /// <summary>In the columns of the line above.</summary>
    int Insert(int end, string words, Vector3 at)
    {
        string above = Lines[end - 1], newLine = Lines[0].EndsWith("\r\n") ? "\r\n" : "\n";
        int column = Math.Max(Place().Match(above).Groups[1].Value.LastIndexOf("at", StringComparison.Ordinal), words.Length + 1);
        Replace(end - 1, 1, above.EndsWith('\n') ? above : above + newLine, $"{words.PadRight(column)}at {Short(at.X)} {Short(at.Y)} {Short(at.Z)}{newLine}");
        return end + 1;
    }
}
