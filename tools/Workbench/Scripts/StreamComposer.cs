using System.Collections;
using Engine;

namespace QV.Test;

/// <summary>
/// Makes rows of a text that is nothing but values, one after the other, with ";" between them. A class called TableHeader_ and the name of
/// the table says by its properties, in their order, what each row has; the one called ID is its key.
/// </summary>
public static class StreamComposer
{
    /// <summary>The rows by their keys; none when no class has such a name. Throws at a value that makes no sense, and at a key that comes twice.</summary>
    public static IDictionary? Compose(string name, string text)
    {
        if (AppDomain.CurrentDomain.GetAssemblies().Where(static a => !a.IsDynamic).SelectMany(static a => a.GetTypes()).FirstOrDefault(t => t.Name == "TableHeader_" + name) is not { } type) return null;
        var columns = type.GetProperties().Where(p => p.DeclaringType == type).ToArray();
        var key = columns.Single(static c => c.Name == "ID");
        var rows = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(key.PropertyType, type))!;
        foreach (string[] cells in text.Split(';').Chunk(columns.Length).Where(c => c.Length == columns.Length))
        {
            object row = Activator.CreateInstance(type)!;
            foreach (var (column, cell) in columns.Zip(cells)) column.SetValue(row, ConvertStringToTypeInstance(column.PropertyType, cell));
            rows.Add(key.GetValue(row)!, row);
        }
        return rows;
    }

    public static object? ConvertStringToTypeInstance(Type type, string cell)
    {
        try { return Fields.Parse(type == typeof(string) ? cell : cell.Trim(), type); }
        catch (FormatException e) { throw new FormatException($"{type.Name} : empty table column", e); }
    }
}
