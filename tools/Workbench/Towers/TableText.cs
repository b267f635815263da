using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Engine;

namespace Workbench;

/// <summary>
/// A table of numbers as people wrote it. Where a row says the same as before, its line stays as it is, letter for letter; and so do remarks, lines
/// that make no sense, and their order.
/// </summary>
public sealed class TableText(string file)
{
    /// <summary>What was last read or saved here.</summary>
    public string Text { get; private set; } = File.ReadAllText(file);

    /// <summary>The same with the values that the rows have now. A row that is new comes last. The first column is what a row is known by.</summary>
    public string With(IEnumerable rows)
    {
        var left = rows.Cast<object>().ToList();
        string[] lines = [.. Regex.Split(Text, "(?<=\n)").Where(static l => l != "")], names = [];
        string end = lines[0].EndsWith("\r\n") ? "\r\n" : "\n";
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].TrimEnd('\r', '\n');
            string[] cells = line.Split(',');
            if (line.Trim() == "" || line[0] == '#') continue;
            if (names.Length == 0) names = [.. cells.Select(static c => c.Trim())];
            else if (cells.Length == names.Length && left.Find(row => Now(row, names[0]) == cells[0].Trim()) is { } known)
            {
                left.Remove(known);
                for (int c = 0; c < cells.Length; c++) if (Before(known, names[c], cells[c].Trim()) is { } before && before != Now(known, names[c])) cells[c] = Now(known, names[c]);
                lines[i] = string.Join(',', cells) + lines[i][line.Length..];
            }
        }
        if (left.Count > 0 && !lines[^1].EndsWith('\n')) lines[^1] += end;
        return string.Concat(lines.Concat(left.Select(row => string.Join(',', names.Select(name => Now(row, name))) + end)));
    }

    /// <summary>Whoever reads the file meanwhile, or finds it after a crash, has the old one or the new one.</summary>
    public void Save(IEnumerable rows)
    {
        string text = With(rows);
        if (text == Text) return;
        Storage.Write(file, Encoding.UTF8.GetBytes(text));
        Text = text;
    }

    static string Now(object row, string column) => Write(row.GetType().GetField(column)!.GetValue(row));

    /// <summary>What a cell says, written as it would be here; none when it makes no sense.</summary>
    static string? Before(object row, string column, string cell)
    {
        var field = row.GetType().GetField(column)!;
        try { return Write(cell == "" ? field.GetValue(Activator.CreateInstance(row.GetType())) : Fields.Parse(cell, field.FieldType)); }
        catch (FormatException) { return null; }
    }

    static string Write(object? value) => value is IList list ? string.Join(' ', list.Cast<object>().Select(Write)) : Convert.ToString(value, CultureInfo.InvariantCulture)!;
}
