using System.Text;
using System.Text.RegularExpressions;
using Engine;

namespace Workbench;

/// <summary>A text file that somebody has open in his editor, too. What he saves is taken over, and what was changed here stays.</summary>
public class SharedText
{
    /// <summary>A line with its end. The key stays with it wherever it goes and whatever it says.</summary>
    readonly record struct Line(int Key, string Text);

    readonly string file;
    readonly Stack<Line[]> past = [];
    Line[] saved = [];
    int keys;

    protected SharedText(string file)
    {
        this.file = file;
        Now = saved = Known(Read());
    }

    Line[] Now
    {
        get;
        set
        {
            field = value;
            Lines = [.. value.Select(static l => l.Text)];
        }
    } = [];

    public IReadOnlyList<string> Lines { get; private set; } = [];
    public bool IsSaved => Now.SequenceEqual(saved);

    /// <summary>A file holds what was last read or saved here.</summary>
    public bool IsLike(string file) => File.ReadAllText(file) == Join(saved);

    /// <summary>Tells a line again after others came and went. Lines count from 1, as editors do.</summary>
    public int KeyOf(int line) => Now[line - 1].Key;

    /// <summary>Puts others in the place of some lines, the first of which is counted from 0.</summary>
    protected void Replace(int at, int count, params string[] texts)
    {
        Line[] before = Now;
        Now = [.. before[..at], .. texts.Select((text, i) => i < count ? before[at + i] with { Text = text } : New(text)), .. before[(at + count)..]];
        if (!Now.SequenceEqual(before)) past.Push(before);
    }

    /// <summary>Takes back the last change. False when there is none since somebody else has saved.</summary>
    public bool Undo()
    {
        if (!past.TryPop(out var before)) return false;
        Now = before;
        return true;
    }

    /// <summary>Takes over what somebody else has saved. False when he has changed or taken away what was changed here: his holds.</summary>
    public bool Follow()
    {
        Line[] mine = Now, his = Known(Read());
        var all = new List<Line>();
        foreach (var line in his)
        {
            int before = Array.FindIndex(saved, l => l.Key == line.Key), at = Array.FindIndex(mine, l => l.Key == line.Key);
            if (before < 0 || at >= 0) all.Add(before >= 0 && saved[before] == line ? mine[at] : line);     // else it was taken away here
            while (at >= 0 && ++at < mine.Length && !Array.Exists(saved, l => l.Key == mine[at].Key)) all.Add(mine[at]);        // new ones below it
        }
        bool isWhole = mine.All(l => saved.Contains(l) || all.Contains(l));
        (Now, saved) = ([.. all], his);
        past.Clear();
        return isWhole;
    }

    /// <summary>Whoever reads the file meanwhile, or finds it after a crash, has the old one or the new one.</summary>
    public void Save()
    {
        Storage.Write(file, Encoding.UTF8.GetBytes(Join(Now)));
        saved = Now;
    }

    string[] Read() => Regex.Split(Encoding.UTF8.GetString(File.ReadAllBytes(file)), "(?<=\n)");

    static string Join(Line[] lines) => string.Concat(lines.Select(static l => l.Text));

    Line New(string text) => new(++keys, text);

    /// <summary>Finds the saved lines in a text. Between two that are the same, as many others as before are those, changed.</summary>
    Line[] Known(string[] texts)
    {
        int[,] same = new int[texts.Length + 1, saved.Length + 1];      // lines that both have from there on, in one order
        for (int i = texts.Length - 1; i >= 0; i--)
            for (int j = saved.Length - 1; j >= 0; j--)
                same[i, j] = texts[i] == saved[j].Text ? same[i + 1, j + 1] + 1 : Math.Max(same[i + 1, j], same[i, j + 1]);
        var all = new List<Line>();
        for (int known = 0; all.Count < texts.Length; known++)
        {
            int start = all.Count, i = start, j = known;
            while (same[i, j] > 0 && texts[i] != saved[j].Text) (i, j) = same[i + 1, j] == same[i, j] ? (i + 1, j) : (i, j + 1);
            if (same[i, j] == 0) (i, j) = (texts.Length, saved.Length);
            for (int k = 0; k < i - start; k++) all.Add(i - start == j - known ? saved[known + k] with { Text = texts[start + k] } : New(texts[start + k]));
            if (i < texts.Length) all.Add(saved[j]);
            known = j;
        }
        return [.. all];
    }
}
