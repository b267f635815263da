using System.Text;
using Engine;

namespace Tables;

/// <summary>One line of a file: its values by the names of their columns.</summary>
public sealed record CsvLine(string File, int Number, IReadOnlyDictionary<string, string> Values)
{
    /// <summary>Sets the fields of a row that have the names of columns, and answers the names of the others.</summary>
    public List<string> Fill(object row)
    {
        var others = new List<string>();
        foreach (var (name, text) in Values)
        {
            if (row.GetType().GetField(name) is not { } field) others.Add(name);
            else if (text != "") field.SetValue(row, Parse(name, text, field.FieldType));
        }
        return others;
    }

    object? Parse(string column, string text, Type type)
    {
        try { return Fields.Parse(text, type); }
        catch (FormatException e) { throw new ContentException(File, Number, $"{column}: {e.Message}"); }
    }
}

/// <summary>
/// Reads a table as people write it: names first, then a line for each row; "#" begins a remark. What holds a comma stands in
/// quotes, and a quote in it is written twice. The elements of a list are parted by spaces.
/// </summary>
public static class Csv
{
    public static IEnumerable<CsvLine> Read(string file)
    {
        string[]? names = null;
        foreach (var (index, line) in File.ReadLines(file).Index())
        {
            if (line.Trim() == "" || line[0] == '#') continue;
            string[] cells = [.. Split(line)];
            if (names == null)
            {
                names = cells;
                continue;
            }
            if (cells.Length != names.Length)
                throw new ContentException(file, index + 1, $"there are {cells.Length} values for {names.Length} columns");
            yield return new(file, index + 1, names.Zip(cells).ToDictionary(c => c.First, c => c.Second));
        }
    }

    static IEnumerable<string> Split(string line)
    {
        var cell = new StringBuilder();
        bool isQuoted = false;
        for (int i = 0; i < line.Length; i++)
        {
            if (line[i] == '"' && isQuoted && i + 1 < line.Length && line[i + 1] == '"') cell.Append(line[i++]);
            else if (line[i] == '"') isQuoted = !isQuoted;
            else if (line[i] != ',' || isQuoted) cell.Append(line[i]);
            else
            {
                yield return cell.ToString().Trim();
                cell.Clear();
            }
        }
        yield return cell.ToString().Trim();
    }
}
