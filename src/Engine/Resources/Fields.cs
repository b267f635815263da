using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>Marks a class whose public fields a layout fills, as part of a component that owns it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class EntryAttribute : Attribute;

/// <summary>Marks a private field that a layout fills, and a copy takes over, like a public one: code uses a property instead.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FilledAttribute : Attribute;

/// <summary>Something that a layout fills and that can tell what is wrong with it.</summary>
interface IChecked
{
    /// <summary>None when all is well.</summary>
    string? Fault { get; }

    /// <summary>False when the rest of the template is of use without it. Then only a check of the content minds.</summary>
    bool IsVital => true;
}

/// <summary>What layouts know of types: components by name, their public fields, and values written as text.</summary>
public static class Fields
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly Dictionary<string, Type?> components = [];       // null: two share the name
    static readonly Dictionary<Type, FieldInfo[]> fields = [];
    static readonly Lock gate = new();

    static readonly HashSet<Assembly> known = [];
    static readonly string engine = typeof(Fields).Assembly.GetName().Name!;

    static Fields() => Know(typeof(Fields).Assembly);

    /// <summary>Makes the components of an assembly, and of those that it is built on unless it is alone, known to layouts.</summary>
    public static void Know(Assembly assembly, bool alone = false)
    {
        lock (gate) if (!known.Add(assembly)) return;
        foreach (var below in alone ? [] : assembly.GetReferencedAssemblies())
            if (below.Name != engine && Assembly.Load(below) is var floor && floor.GetReferencedAssemblies().Any(static a => a.Name == engine)) Know(floor);
        lock (gate)
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsAbstract || !type.IsAssignableTo(typeof(Component))) continue;
                components[type.Name] = components.TryGetValue(type.Name, out var other) && other != type ? null : type;
                components[type.FullName!] = type;
            }
    }

    internal static Type? TypeOf(string name) => components.GetValueOrDefault(name);

    internal static FieldInfo[] Of(Type type)
    {
        lock (gate)
        {
            if (!fields.TryGetValue(type, out var all))
                fields[type] = all = [.. type.GetFields(All).Where(f =>
                    (f.IsPublic || f.IsDefined(typeof(FilledAttribute))) && !f.IsInitOnly && f.DeclaringType != typeof(Component))];
            return all;
        }
    }

    /// <summary>A field by its name, whatever the letter case, or by a path through entries ("shape.center").</summary>
    internal static (object Owner, FieldInfo Field)? Find(object target, string path)
    {
        int dot = path.IndexOf('.');
        string name = dot < 0 ? path : path[..dot];
        var all = Of(target.GetType());
        var field = Array.Find(all, f => f.Name == name) ?? Array.Find(all, f => f.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (field == null || dot < 0) return field == null ? null : (target, field);
        var inner = field.GetValue(target);
        if (inner == null)
        {
            if (!IsEntry(field.FieldType)) return null;
            field.SetValue(target, inner = Activator.CreateInstance(field.FieldType)!);
        }
        return Find(inner, path[(dot + 1)..]);
    }

    internal static bool IsEntry(Type type) => type.IsDefined(typeof(EntryAttribute), inherit: true);

    /// <summary>What a list or array holds; none for everything else.</summary>
    internal static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GenericTypeArguments[0] : null;

    internal static int Append(object owner, FieldInfo field, object? value)
    {
        var item = ItemOf(field.FieldType)!;
        if (field.FieldType.IsArray)
        {
            var old = (Array?)field.GetValue(owner);
            var longer = Array.CreateInstance(item, (old?.Length ?? 0) + 1);
            old?.CopyTo(longer, 0);
            if (value != null) longer.SetValue(value, longer.Length - 1);
            field.SetValue(owner, longer);
            return longer.Length - 1;
        }
        if (field.GetValue(owner) is not IList list) field.SetValue(owner, list = (IList)Activator.CreateInstance(field.FieldType)!);
        return list.Add(value ?? (item.IsValueType ? Activator.CreateInstance(item) : null));
    }

    internal static void Put(object owner, FieldInfo field, int place, object? value) => ((IList)field.GetValue(owner)!)[place] = value;

    /// <summary>A value from its text; throws <see cref="FormatException"/> when it makes no sense.</summary>
    public static object? Parse(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        if (type == typeof(Color)) return Color.Parse(text);
        if (type == typeof(Curve)) return Curve.Parse(text);
        if (type.IsEnum) return Enum.TryParse(type, text, ignoreCase: true, out var named) ? named : throw new FormatException($"no {type.Name} is called {text}");
        if (type == typeof(bool)) return text switch { "true" => true, "false" => false, _ => throw new FormatException("true or false") };
        if (type == typeof(float)) return IsNumber(text, out float number) ? number : throw new FormatException($"{text} is no number");
        if (type.IsPrimitive)
            try { return Convert.ChangeType(text, type, CultureInfo.InvariantCulture); }
            catch (Exception e) when (e is FormatException or OverflowException) { throw new FormatException($"{text} is no {type.Name}"); }
        if (type == typeof(Vector2) && Numbers(text, 2) is var a) return new Vector2(a[0], a[1]);
        if (type == typeof(Vector3) && Numbers(text, 3) is var b) return new Vector3(b[0], b[1], b[2]);
        if (type == typeof(Vector4) && Numbers(text, 4) is var c) return new Vector4(c[0], c[1], c[2], c[3]);
        if (type == typeof(Quaternion) && Numbers(text, 3) is var d) return Angles.Turn(d[0], d[1], d[2]);
        if (ItemOf(type) is { } item)
        {
            var words = text.Split(text.Contains('|') ? '|' : ' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
            foreach (var word in words) list.Add(Parse(word, item));
            if (!type.IsArray) return list;
            var array = Array.CreateInstance(item, list.Count);
            list.CopyTo(array, 0);
            return array;
        }
        if (Resources.IsKind(type)) return Resources.Load(type, text) ?? (Resources.IsSpare(type) ? null : throw new FormatException($"there is no {type.Name} {text}"));
        throw new FormatException($"a {type.Name} can't be written in a layout");
    }

    /// <summary>A number has a point, and no comma: some languages write 8,2 for 8.2, others for 82.</summary>
    internal static bool IsNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    static float[] Numbers(string text, int count)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[count];
        if (words.Length != count && words.Length != 1) throw new FormatException($"{count} numbers are needed, not \"{text}\"");
        for (int i = 0; i < count; i++)
            if (!IsNumber(words[words.Length == 1 ? 0 : i], out numbers[i]))
                throw new FormatException($"{text} is not made of numbers");
        return numbers;
    }
}
