using System.Collections;

namespace Engine;

/// <summary>
/// Makes nodes from templates and from living nodes. What a copy gets is what a layout could have filled: the public fields,
/// with references inside the original pointing inside the copy.
/// </summary>
public static class Copy
{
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
        foreach (var field in Fields.Of(from.GetType())) field.SetValue(to, Twin(field.GetValue(from), map));
    }

    static object? Twin(object? value, Dictionary<object, object> map)
    {
        if (value is null or string or ValueType or Delegate) return value;
        if (value is Node or Component) return map.GetValueOrDefault(value, value);
        if (value is Array array)
        {
            var copy = (Array)array.Clone();
            if (!array.GetType().GetElementType()!.IsPrimitive)
                for (int i = 0; i < copy.Length; i++) copy.SetValue(Twin(array.GetValue(i), map), i);
            return copy;
        }
        if (value is IList list && Fields.ItemOf(value.GetType()) != null)
        {
            var copy = (IList)Activator.CreateInstance(value.GetType())!;
            foreach (var item in list) copy.Add(Twin(item, map));
            return copy;
        }
        if (!Fields.IsEntry(value.GetType())) return value;      // a resource: shared
        var entry = Activator.CreateInstance(value.GetType())!;
        FillObject(value, entry, map);
        return entry;
    }
}
