/*
 * Gathers small helpers in groups that don't call each other: additions to two classes and to
 * memory streams, a test for digits, file searches, a comparison by reflection and a scan for
 * types. The three searches build a lazy sequence and hand it to one method, which runs it and
 * adds the paths to the caller's list. The comparison walks public properties, and its second form
 * goes one level further down. The type scan sees just what is loaded when it is called.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Engine;
using vettle;

namespace QV.Util;

/// <summary>Something that must not be, in words.</summary>
public sealed class QVException(string message, Exception? inner = null) : Exception(message, inner);

public static class UtilTools
{
    extension(Utils)
    {
        /// <summary>Throws when that is so.</summary>
        public static void Assert(bool flag, string message)
        {
            // The flag names the bad case: Assert(x == null, "cfg") throws "obj is null.cfg" when
            // x is null.
            if (flag) throw new QVException("obj is null." + message);
        }

        /// <summary>It looks like an object; whether it is one, only reading it can tell.</summary>
        public static bool checkJsonFormat(string? json) => json is ['{', .., '}'];

        // Keys are shared and values cloned, so the depth depends on their Clone. Passing the
        // comparer on keeps lookups alike, such as those that ignore case.
        public static Dictionary<TKey, TValue> DictionaryDeepCopy<TKey, TValue>(Dictionary<TKey, TValue> original) where TKey : notnull where TValue : ICloneable =>
            original.ToDictionary(static e => e.Key, static e => (TValue)e.Value.Clone(), original.Comparer);

        // The array is new, but its elements are the same objects. Null gives null.
        public static T[]? CloneArray<T>(T[]? array) => (T[]?)array?.Clone();

        public static void IEnumrableToList<T>(IEnumerable<T>? itor, List<T>? list) => list?.AddRange(itor ?? []);

        /// <summary>The player's own clock at so many seconds after 1970 began in Greenwich.</summary>
        public static DateTime GetUnixDateTime(long unix) => DateTime.UnixEpoch.AddSeconds(unix).ToLocalTime();
    }

    extension(vettle.Utils)
    {
        /// <summary>It can stand in a cell of a table.</summary>
        public static bool IsSimpleType(Type type) =>
            Nullable.GetUnderlyingType(type) is { } inner ? vettle.Utils.IsSimpleType(inner) : type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(decimal);

        public static string streamingAssetsPath => DeviceInfo.PersistRootPath;
    }

    extension(MemoryStream stream)
    {
        // Writes at the stream's position, so it lands at the end only while nobody has moved that
        // back.
        public void Append(byte[] values, int count) => stream.Write(values, 0, count);
        public void Append(byte[] values, int offset, int count) => stream.Write(values, offset, count);
        // Cutting the length to 0 also pulls the position back to 0, so the next Append starts at
        // the front.
        public void Clear() => stream.SetLength(0);
    }
}

public static partial class RegexHelper
{
    [GeneratedRegex("^[0-9]+$")]
    private static partial Regex Digits { get; }

    /// <summary>
    /// "007" passes; null, "", "-5" and "1.5" don't. Length has no limit, so a match may still
    /// overflow an int.
    /// </summary>
    public static bool isWholeNumber(string? input) => input != null && Digits.IsMatch(input);
}

/// <summary>Finds files and folders. Where there is none, or nobody may look, there is nothing to find.</summary>
public static class FileUtils
{
    static void Search(IEnumerable<string> found, List<string> container)
    {
        // The sequence runs here, inside the try. Paths found before a failure stay in the list,
        // and other exceptions, as for a malformed pattern, reach the caller.
        try { container.AddRange(found); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    /// <summary>
    /// Directory.EnumerateFiles throws for a missing folder as soon as it is called. Wrapped in an
    /// iterator, that call waits until Search enumerates and can catch it.
    /// </summary>
    static IEnumerable<string> Later(Func<IEnumerable<string>> find)
    {
        foreach (string path in find()) yield return path;
    }

    /// <summary>By "*.csv", in all folders below, too.</summary>
    public static void searchAllFiles(string dirPath, string pattern, List<string> container) =>
        Search(Later(() => Directory.EnumerateFiles(dirPath, pattern, SearchOption.AllDirectories)), container);

    /// <summary>
    /// Looks in this folder alone and tests the name without its path. An unanchored pattern
    /// matches anywhere: "lv1" finds "lv10.bin" too.
    /// </summary>
    public static void searchMatchedFiles(string dirPath, string reg_pattern, List<string> container) =>
        Search(Later(() => Directory.EnumerateFiles(dirPath)).Where(f => Regex.IsMatch(Path.GetFileName(f), reg_pattern)), container);

    public static void searchMatchedDirectory(string dirPath, string reg_pattern, List<string> container) =>
        Search(Later(() => Directory.EnumerateDirectories(dirPath)).Where(f => Regex.IsMatch(Path.GetFileName(f), reg_pattern)), container);
}

/// <summary>Tells whether two things say the same, though they aren't the same.</summary>
public static class DeepCompare
{
    public static bool Compare(object? obj, object? another, string ignoreProperty = "") => Compare(obj, another, ignoreProperty, Equals);

    /// <summary>A level deeper.</summary>
    public static bool CompareEx(object? obj, object? another) =>
        obj is ValueType ? obj.Equals(another) : Compare(obj, another, "", static (a, b) => a is ValueType or string ? a.Equals(b) : Compare(a, b));

    /// <summary>
    /// Two nulls are equal; one null or two different types are not. Indexers are left out because
    /// GetValue can't read them without an index.
    /// </summary>
    static bool Compare(object? obj, object? another, string ignored, Func<object?, object?, bool> same) => ReferenceEquals(obj, another) ||
        obj?.GetType() is { } type && type == another?.GetType() &&
        type.GetProperties().Where(p => p.Name != ignored && p.GetIndexParameters().Length == 0).All(p => same(p.GetValue(obj), p.GetValue(another)));
}

/// <summary>Finds types of the game.</summary>
public static class iocContainer
{
    /// <summary>
    /// GetExportedTypes throws for dynamic assemblies, hence the first test.
    /// </summary>
    static IEnumerable<Type> Types => AppDomain.CurrentDomain.GetAssemblies().Where(static a => !a.IsDynamic && a.GetName().Name is "Core" or "Battle" or "Menu" or "Attic").SelectMany(static a => a.GetExportedTypes());

    /// <summary>
    /// Compares plain text, so "QV.Util" would also take "QV.Utility". Types without a namespace
    /// drop out.
    /// </summary>
    public static List<Type> ScanForAnnotatedClasses(string usingNamespaces) => [.. Types.Where(t => t.Namespace?.StartsWith(usingNamespaces, StringComparison.Ordinal) == true)];
    public static List<Type> ScanForImplementClasses(Type interfacetype) => [.. Types.Where(t => t != interfacetype && interfacetype.IsAssignableFrom(t))];
}
