using System.Reflection;

namespace brosk;

/// <summary>Says in the second line of a table what a column means.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CSVInfoAttribute : Attribute
{
    /// <summary>Other programs may have the column, too.</summary>
    public bool IsExport { get; init; } = true;
    public string Description { get; init; } = "";
}

/// <summary>Writes rows for people who open them as a sheet: names, what they mean, and a line for each row. No value holds a comma.</summary>
public static partial class CSVHelper
{
    public static string GetCSVContent<T>(IEnumerable<T> rows)
    {
        var columns = typeof(T).GetProperties();
        return string.Join('\n', rows.Select(row => Line(columns.Select(c => c.GetValue(row))))
            .Prepend(Line(columns.Select(static c => c.GetCustomAttribute<CSVInfoAttribute>()?.Description))).Prepend(Line(columns.Select(static c => c.Name)))) + "\n";
    }

    static string Line(IEnumerable<object?> cells) => string.Join(',', cells.Select(Write));
}
