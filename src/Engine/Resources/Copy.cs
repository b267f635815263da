using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Makes nodes from templates and from living nodes. What a copy gets is what a layout could have filled: the public fields,
/// with references inside the original pointing inside the copy.
/// </summary>
public static class Copy
{
    /// <summary>What becomes of a value: the copy shares it, finds its twin inside the copy, or gets one of its own.</summary>
    enum Way { Share, Twin, Array, List, Entry }

    // asking types is slow, and templates have thousands of values
    static readonly ConcurrentDictionary<Type, Way> ways = [];
    static readonly ConcurrentDictionary<Type, (FieldInfo Field, bool IsShared)[]> plans = [];

    [ThreadStatic] static Dictionary<object, object>? twins;

    /// <summary>
    /// A new node named after the original with "(Clone)" behind. The first calls of its components have run when this returns.
    /// </summary>
    public static Node Instantiate(this Node original, Node? parent = null) => Of(original, parent, original.Name + "(Clone)");

    internal static Node Of(Node original, Node? parent, string name, bool asPrototype = false)
    {
        var map = twins ?? [];
        twins = null;               // a copy made while another one is made has a map of its own
        var node = Shape(original, asPrototype, map);
        node.Name = name;
        Fill(original, node, map);
        map.Clear();
        twins = map;
        if (!asPrototype) node.SetParent(parent, keepWorld: false);
        return node;
    }

    /// <summary>Copies of several nodes that may point at each other; they come to life one after another.</summary>
    internal static void All(IReadOnlyList<Node> originals)
    {
        var map = new Dictionary<object, object>();
        foreach (var original in originals) Shape(original, asPrototype: false, map);
        foreach (var original in originals) Fill(original, (Node)map[original], map);
        foreach (var original in originals) ((Node)map[original]).SetParent(null, keepWorld: false);
    }

    static Node Shape(Node from, bool asPrototype, Dictionary<object, object> map)
    {
        var node = new Node(from.Name, asPrototype)
        {
            Tag = from.Tag,
            Layer = from.Layer,
            Shown = from.Shown,
            LocalPosition = from.LocalPosition,
            LocalScale = from.LocalScale,
        };
        if (from.IsCover) node.IsCover = true;
        node.CopyTurn(from);
        map[from] = node;
        foreach (var c in from.Components) map[c] = node.Add(c.GetType());
        foreach (var child in from.Children) Shape(child, asPrototype, map).SetParent(node, keepWorld: false);
        return node;
    }

    static void Fill(Node from, Node to, Dictionary<object, object> map)
    {
        for (int i = 0; i < from.Components.Count; i++)
        {
            var (a, b) = (from.Components[i], (Component)map[from.Components[i]]);
            b.On = a.On;
            FillObject(a, b, map);
        }
        foreach (var child in from.Children) Fill(child, (Node)map[child], map);
    }

    static void FillObject(object from, object to, Dictionary<object, object> map)
    {
        foreach (var (field, isShared) in plans.GetOrAdd(from.GetType(), PlanOf))
        {
            var value = field.GetValue(from);
            field.SetValue(to, isShared ? value : Twin(value, map));
        }
    }

    static (FieldInfo, bool)[] PlanOf(Type type) =>
        [.. Fields.Of(type).Select(f => (f, f.FieldType.IsSealed && WayOf(f.FieldType) == Way.Share))];

    static Way WayOf(Type type)
    {
        if (type == typeof(string) || type.IsValueType || type.IsAssignableTo(typeof(Delegate))) return Way.Share;
        if (type.IsAssignableTo(typeof(Node)) || type.IsAssignableTo(typeof(Component))) return Way.Twin;
        if (type.IsArray) return Way.Array;
        if (Fields.ItemOf(type) != null) return Way.List;
        return Fields.IsEntry(type) ? Way.Entry : Way.Share;        // a resource is shared
    }

    static object? Twin(object? value, Dictionary<object, object> map)
    {
        if (value == null) return null;
        switch (ways.GetOrAdd(value.GetType(), WayOf))
        {
            case Way.Twin:
                return map.GetValueOrDefault(value, value);
            case Way.Array:
                var array = (Array)((Array)value).Clone();
                if (!array.GetType().GetElementType()!.IsPrimitive)
                    for (int i = 0; i < array.Length; i++) array.SetValue(Twin(array.GetValue(i), map), i);
                return array;
            case Way.List:
                var list = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in (IList)value) list.Add(Twin(item, map));
                return list;
            case Way.Entry:
                var entry = Activator.CreateInstance(value.GetType())!;
                FillObject(value, entry, map);
                return entry;
            default:
                return value;
        }
    }
}
