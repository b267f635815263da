/*
 * Turns comma-separated table text into objects or columns of strings, and converts single cells
 * to and from text. GetTableData splits the text into lines, matches the names in the first line
 * with the properties of the row type, and lets Read choose a parser by property type. Write is
 * the counterpart for values, and the Set methods produce the bar and ampersand forms that the Get
 * methods take apart. Numbers use the invariant culture, so a decimal comma can't be mistaken for
 * the end of a cell.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using Engine;

namespace brosk;

// Reads such tables back: names, what they mean, and from the third line on a row each, whose first cell is its number.
public static partial class CSVHelper
{
    const char mSeparate = '|', mSubSeparate = '&';

    // ---------------------------------------------------------------- files

    /// <summary>Nothing for a file that can't be read.</summary>
    public static string ReadCSV(string path)
    {
        // The empty text leads on to an empty table: GetTableData sees one blank line, logs an
        // error and returns no rows.
        try { return File.ReadAllText(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException) { return ""; }
    }

    public static void WriteCSV(string path, string content, Encoding? encode = null)
    {
        // Replaces the whole file; an empty path does nothing. The default encoding writes no byte
        // order mark.
        if (path != "") File.WriteAllText(path, content, encode ?? new UTF8Encoding());
    }

    // ---------------------------------------------------------------- rows

    public static int GetDataIndex() => 2;

    /// <summary>
    /// Takes out carriage returns, so both kinds of line end work. A line end at the close of the
    /// text leaves a last empty line, which the readers skip or count as 0.
    /// </summary>
    static string[] LinesOf(string csvTableStr) => csvTableStr.Replace("\r", "").Split('\n');

    /// <summary>The largest number of a row.</summary>
    public static int GetDataCount(string csvTableStr) => LinesOf(csvTableStr).Max(static l => int.TryParse(l.Split(',')[0], out int key) ? Math.Max(key, 0) : 0);

    /// <summary>The cells of each column, by its name.</summary>
    public static Dictionary<string, List<string>> ReadDataToDict(string[] lines, int dataIndex)
    {
        var columns = new Dictionary<string, List<string>>();
        // Only logs. With too few lines the Skip below yields nothing, and the result is empty.
        if (lines.Length < dataIndex) Log.Error($"CSVHelper ReadToDict csv lines count is error:{lines.Length}");
        foreach (string line in lines.Skip(dataIndex).Where(static l => l != ""))
            foreach (var (name, cell) in lines[0].Split(',').Zip(line.Split(','))) (columns.TryGetValue(name, out var cells) ? cells : columns[name] = []).Add(cell);
        return columns;
    }

    /// <summary>The rows by their numbers. One that makes no sense is told and left out.</summary>
    public static Dictionary<int, T> GetTableData<T>(string csvTableStr) where T : new()
    {
        var rows = new Dictionary<int, T>();
        string[] lines = LinesOf(csvTableStr), names = lines[0].Split(',');
        if (lines.Length < GetDataIndex()) Log.Error($"CSVHelper GetTableData the table is empty:{GetDataIndex()}");
        foreach (var (i, line) in lines.Index().Skip(GetDataIndex()).Where(static l => l.Item != ""))
            try
            {
                string[] cells = line.Split(',');
                var row = new T();
                // Names must match exactly, case included. A property without a column keeps its
                // default; a row too short for a column it needs throws and is left out.
                foreach (var property in typeof(T).GetProperties())
                    if (Array.IndexOf(names, property.Name) is >= 0 and var column) property.SetValue(row, Read(cells[column], property.PropertyType));
                // Added last, so a row that fails halfway never gets in. When a number comes
                // twice, Add throws, the first row stays and the later one is logged.
                rows.Add(GetInt(cells[0]), row);
            }
            catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException)
            {
                Log.Error($"CSVHelper GetTableData exception in line:{i}");
            }
        return rows;
    }

    // ---------------------------------------------------------------- cells: 1|2|3 is a list, |1&2&3 a place, and |1&2&3|4&5&6 are two

    static object? Read(string cell, Type type) =>
        type == typeof(int) ? GetInt(cell) : type == typeof(float) ? GetFloat(cell) : type == typeof(bool) ? GetBool(cell) :
        type == typeof(Vector3) ? GetVecter3(cell) : type == typeof(Vector3[]) ? GetVecter3Array(cell) :
        type == typeof(int[]) ? GetIntArray(cell) : type == typeof(float[]) ? GetFloatArray(cell) : type == typeof(string[]) ? GetStringArray(cell) : GetString(cell);

    /// <summary>
    /// Chooses by the type of the value itself. A lone float goes through Convert and keeps its
    /// decimals, while floats in lists and places are cut to two. Null becomes an empty cell.
    /// </summary>
    static string Write(object? value) => value switch
    {
        string[] texts => SetArrayToString(texts),
        int[] numbers => SetArrayToInt(numbers),
        float[] numbers => SetArrayToFloat(numbers),
        Vector3 place => SetVecter3(place),
        Vector3[] places => SetArrayToVecter3(places),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)?.TrimStart() ?? "",
    };

    /// <summary>
    /// A blank cell is 0 and no error. Anything else that isn't a whole number, such as "1.5",
    /// throws, and GetTableData then drops the row.
    /// </summary>
    public static int GetInt(string? cell) => string.IsNullOrEmpty(cell) ? 0 : int.Parse(cell, CultureInfo.InvariantCulture);
    public static float GetFloat(string? cell) => string.IsNullOrEmpty(cell) ? 0 : float.Parse(cell, CultureInfo.InvariantCulture);
    /// <summary>
    /// Takes "true" and "false" in any case; "1" throws.
    /// </summary>
    public static bool GetBool(string? cell) => !string.IsNullOrEmpty(cell) && bool.Parse(cell);
    public static string GetString(string? cell) => cell ?? "";

    public static string[] GetStringArray(string? cell) => string.IsNullOrEmpty(cell) ? [] : cell.Split(mSeparate);
    /// <summary>
    /// A blank cell gives an empty array, but a gap inside a list counts as 0: "1||3" becomes 1, 0,
    /// 3.
    /// </summary>
    public static int[] GetIntArray(string? cell) => Array.ConvertAll(GetStringArray(cell), GetInt);
    public static float[] GetFloatArray(string? cell) => Array.ConvertAll(GetStringArray(cell), GetFloat);

    /// <summary>
    /// Drops the first character unseen, so the cell must begin with the bar: "|1&amp;2&amp;3"
    /// becomes (1, 2, 3). Fewer than three numbers throw.
    /// </summary>
    public static Vector3 GetVecter3(string? cell) => string.IsNullOrEmpty(cell) ? default : new([.. cell[1..].Split(mSubSeparate).Select(GetFloat)]);
    /// <summary>
    /// "|1&amp;2&amp;3|4&amp;5&amp;6" loses its first bar and is split at the second; each part
    /// gets a bar back, because GetVecter3 drops one. Unlike the other lists, a blank cell gives
    /// null.
    /// </summary>
    public static Vector3[]? GetVecter3Array(string? cell) => string.IsNullOrEmpty(cell) ? null : Array.ConvertAll(cell[1..].Split(mSeparate), static v => GetVecter3(mSeparate + v));

    static string Two(float number) => number.ToString("0.00", CultureInfo.InvariantCulture);

    /// <summary>
    /// Empty texts are left out, so "a", "", "b" is written as "a|b" and reads back as two.
    /// </summary>
    public static string SetArrayToString(string[]? texts) => string.Join(mSeparate, (texts ?? []).Where(static t => t != ""));
    public static string SetArrayToInt(int[] numbers) => string.Join(mSeparate, numbers);
    public static string SetArrayToFloat(float[] numbers) => string.Join(mSeparate, numbers.Select(Two));
    public static string SetVecter3(Vector3 v) => $"{mSeparate}{Two(v.X)}{mSubSeparate}{Two(v.Y)}{mSubSeparate}{Two(v.Z)}";
    public static string SetArrayToVecter3(Vector3[]? places) => places is { Length: > 0 } ? string.Concat(places.Select(SetVecter3)) : $"{mSeparate}";

    /// <summary>
    /// Replaces inside the whole string, so suffixes survive: "Int32[]" becomes "int[]".
    /// </summary>
    public static string GetTypeName(string type) =>
        type.Replace("Int32", "int").Replace("Single", "float").Replace("Boolean", "bool").Replace("String", "string");
}
