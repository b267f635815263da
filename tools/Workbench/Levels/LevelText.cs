using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Engine;

namespace Workbench;

/// <summary>A level as its maker wrote it. Nothing here changes but the numbers of a place, and lines that are new.</summary>
public sealed partial class LevelText
{
    const string Round = "[round]";
    const float Finest = .1f;                   // units: nobody sees less from where the player stands

    readonly string file;
    readonly List<string> lines = [];           // each with its end
    readonly List<string?> origins = [];        // what the file has in the place of each; none of a new line
    string saved = "";

    public LevelText(string file)
    {
        this.file = file;
        Read();
    }

    void Read()
    {
        saved = Encoding.UTF8.GetString(File.ReadAllBytes(file));
        lines.Clear();
        lines.AddRange(Regex.Split(saved, "(?<=\n)"));
        Settle();
    }

    void Settle()
    {
        origins.Clear();
        origins.AddRange(lines);
    }

    /// <summary>Takes over what somebody else has saved, and keeps what was changed here. False when the line that it belongs to is gone.</summary>
    public bool Follow()
    {
        var changes = Enumerable.Range(0, lines.Count).Where(i => lines[i] != origins[i]).Select(i => (Line: lines[i], Origin: origins[i], Above: i > 0 ? lines[i - 1] : "")).ToList();
        Read();
        foreach (var (line, origin, above) in changes)
        {
            int at = lines.IndexOf(origin ?? above);
            if (at < 0) return false;
            if (origin == null) Insert(at + 1, line);
            else lines[at] = line;
        }
        return true;
    }

    void Insert(int at, string line)
    {
        lines.Insert(at, line);
        origins.Insert(at, null);
    }

    /// <summary>The words before, and the three numbers with what parts them.</summary>
    [GeneratedRegex(@"^([^#]*?\sat\s+)([^\s#]+)(\s+)([^\s#]+)(\s+)([^\s#]+)")]
    private static partial Regex Place();

    public IReadOnlyList<string> Lines => lines;
    public bool IsSaved => string.Concat(lines) == saved;

    /// <summary>A file holds what was last read or saved here.</summary>
    public bool IsLike(string file) => File.ReadAllText(file) == saved;

    public int Waves => lines.Count(static l => l.StartsWith(Round));

    /// <summary>The words of the line "promise"; none in a level that has no such line.</summary>
    public string[] Promise => lines.Find(static l => l.StartsWith("promise"))?.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>A line says where its target stands. Lines count from 1, as editors do.</summary>
    public bool HasPlace(int line) => Place().IsMatch(lines[line - 1]);

    /// <summary>Moves the place in a line, and answers how far: numbers are rounded. One that is still right stays as it was written.</summary>
    public Vector3 Move(int line, Vector3 way)
    {
        var moved = Vector3.Zero;
        lines[line - 1] = Place().Replace(lines[line - 1], m => $"{m.Groups[1]}{Number(m.Groups[2].Value, 0)}{m.Groups[3]}{Number(m.Groups[4].Value, 1)}{m.Groups[5]}{Number(m.Groups[6].Value, 2)}");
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

    /// <summary>Adds a target below the others of its wave, in their columns, and answers its line.</summary>
    public int Add(int wave, string kind, Vector3 at)
    {
        int start = Enumerable.Range(0, lines.Count).Where(i => lines[i].StartsWith(Round)).ElementAt(wave), end = start + 1;
        while (end < lines.Count && !lines[end].StartsWith('[')) end++;
        while (lines[end - 1].Trim() == "") end--;
        string above = lines[end - 1], newLine = lines[0].EndsWith("\r\n") ? "\r\n" : "\n";
        if (!above.EndsWith('\n')) lines[end - 1] += newLine;
        int column = Math.Max(Place().Match(above).Groups[1].Value.LastIndexOf("at", StringComparison.Ordinal), kind.Length + 1);
        Insert(end, $"{kind.PadRight(column)}at {Short(at.X)} {Short(at.Y)} {Short(at.Z)}{newLine}");
        return end + 1;
    }

    /// <summary>Whoever reads the file meanwhile, or finds it after a crash, has the old one or the new one.</summary>
    public void Save()
    {
        string text = string.Concat(lines);
        Storage.Write(file, Encoding.UTF8.GetBytes(text));
        saved = text;
        Settle();
    }
}
