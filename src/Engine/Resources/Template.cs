using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>The nodes of a scene file, in the order in which they come to life.</summary>
public sealed record SceneFile(IReadOnlyList<Node> Roots)
{
    internal static SceneFile Read(string file)
    {
        var reader = new Template(file);
        var roots = reader.Load().Elements().Select(e => reader.MakeNode(e, null)).ToList();
        reader.Link(roots);
        return new(roots);
    }
}

/// <summary>
/// Reads a template: `node` is a node, every other element a component by its type name, with the namespace where two types
/// share one. Attributes are public fields; an element inside a component adds one entry to the list field of that name;
/// `#name` or `#a/b` means a node of the same file, or its component. `use` puts another template in place of the node, or
/// only the node behind its `#`, and what is written inside changes it: a component or child that is there already gets new values, any other is added.
/// </summary>
sealed class Template
{
    readonly string file;
    readonly List<Action> links = [];       // references wait until all nodes are there
    readonly HashSet<Node> used = [];       // nodes of other templates, open for changes
    IReadOnlyList<Node> roots = [];

    internal Template(string file) => this.file = file;

    public static Node Read(string path, string file)
    {
        var reader = new Template(file);
        var root = reader.MakeNode(reader.Load(), null);
        if (root.Name == "node") root.Name = path[(path.LastIndexOf('/') + 1)..];
        reader.Link([root]);
        return root;
    }

    internal XElement Load() => XDocument.Load(file, LoadOptions.SetLineInfo).Root!;

    internal void Link(IReadOnlyList<Node> all)
    {
        roots = all;
        foreach (var link in links) link();
    }

    static int Line(XObject at) => ((IXmlLineInfo)at).LineNumber;
    ContentException Wrong(XObject at, string text) => new(file, Line(at), text);

    internal Node MakeNode(XElement e, Node? parent)
    {
        if (e.Name.LocalName != "node") throw Wrong(e, $"expected a node, found {e.Name.LocalName}");
        var node = e.Attribute("use") is { } use ? Use(use) : Open(e, parent) ?? new Node("node", isPrototype: true);
        if (parent != null && node.Parent != parent) node.SetParent(parent, keepWorld: false);
        foreach (var a in e.Attributes())
            switch (a.Name.LocalName)
            {
                case "use": break;
                case "name": node.Name = a.Value; break;
                case "at": node.LocalPosition = (Vector3)Value(a, typeof(Vector3))!; break;
                case "turn": node.LocalAngles = (Vector3)Value(a, typeof(Vector3))!; break;
                case "scale": node.LocalScale = (Vector3)Value(a, typeof(Vector3))!; break;
                case "tag": node.Tag = a.Value; break;
                case "layer": node.Layer = Layers.Number(a.Value); break;
                case "shown": node.Shown = (bool)Value(a, typeof(bool))!; break;
                case "cover": node.IsCover = (bool)Value(a, typeof(bool))!; break;
                default: throw Wrong(a, $"a node has no {a.Name.LocalName}");
            }
        foreach (var child in e.Elements())
            if (child.Name.LocalName == "node") MakeNode(child, node);
            else MakeComponent(child, node);
        return node;
    }

    Node Use(XAttribute use)
    {
        string[] parts = use.Value.Split('#');
        var other = Resources.Load<Node>(parts[0]) ?? throw Wrong(use, $"there is no template {parts[0]}");
        if (parts.Length > 1) other = other.FindDeep(parts[1]) ?? throw Wrong(use, $"{parts[0]} has no node {parts[1]}");
        var copy = Copy.Of(other, null, other.Name, asPrototype: true);
        void Remember(Node node)
        {
            used.Add(node);
            foreach (var child in node.Children) Remember(child);
        }
        Remember(copy);
        return copy;
    }

    /// <summary>The child of that name, if another template has brought it.</summary>
    Node? Open(XElement e, Node? parent) =>
        parent?.Find(e.Attribute("name")?.Value ?? "") is { } child && used.Contains(child) ? child : null;

    void MakeComponent(XElement e, Node node)
    {
        var type = Fields.TypeOf(e.Name.LocalName) ?? throw Wrong(e, $"there is no component {e.Name.LocalName}");
        var component = (used.Contains(node) ? node.Components.FirstOrDefault(c => c.GetType() == type) : null) ?? node.Add(type);
        if (e.Attribute("on") is { } on) component.On = (bool)Value(on, typeof(bool))!;
        Fill(e, component);
    }

    void Fill(XElement e, object target)
    {
        foreach (var a in e.Attributes())
        {
            if (target is Component && a.Name.LocalName == "on") continue;
            var (owner, field) = Fields.Find(target, a.Name.LocalName)
                ?? throw Wrong(a, $"{target.GetType().Name} has no field {a.Name.LocalName}");
            (target as Rect)?.Expect(field.Name);
            if (IsReference(a, field.FieldType)) links.Add(() => field.SetValue(owner, Refer(a, field.FieldType)));
            else field.SetValue(owner, field.IsDefined(typeof(SpokenAttribute), false) ? Words.Of(a.Value) : Value(a, field.FieldType));
        }
        if (target is IChecked checks) links.Add(() => { if ((checks.IsVital || Resources.IsChecking) && checks.Fault is { } fault) throw Wrong(e, fault); });
        foreach (var entry in e.Elements())
        {
            var (owner, field) = Fields.Find(target, entry.Name.LocalName)
                ?? throw Wrong(entry, $"{target.GetType().Name} has no list {entry.Name.LocalName}");
            var item = Fields.ItemOf(field.FieldType) ?? throw Wrong(entry, $"{entry.Name.LocalName} is no list");
            if (Fields.IsEntry(item))
            {
                object made = Activator.CreateInstance(item)!;
                Fill(entry, made);
                Fields.Append(owner, field, made);
            }
            else
            {
                var value = entry.Attribute("value") ?? throw Wrong(entry, "needs a value");
                int place = Fields.Append(owner, field, null);
                if (IsReference(value, item)) links.Add(() => Fields.Put(owner, field, place, Refer(value, item)));
                else Fields.Put(owner, field, place, Value(value, item));
            }
        }
    }

    object? Value(XAttribute a, Type type)
    {
        try { return Fields.Parse(a.Value, type); }
        catch (FormatException e) { throw Wrong(a, $"{a.Name.LocalName}: {e.Message}"); }
    }

    /// <summary>A colour begins with the same sign.</summary>
    static bool IsReference(XAttribute a, Type type) =>
        a.Value.StartsWith('#') && (type == typeof(Node) || type.IsInterface || type.IsAssignableTo(typeof(Component)));

    object Refer(XAttribute a, Type type)
    {
        string path = a.Value[1..], first = path.Split('/')[0];
        Node? node = null;
        foreach (var root in roots)
        {
            node = root.FindDeep(first);
            if (node != null && path.Length > first.Length) node = node.Find(path[(first.Length + 1)..]);
            if (node != null) break;
        }
        if (node == null) throw Wrong(a, $"{a.Value} is not in this file");
        if (type == typeof(Node)) return node;
        foreach (var c in node.Components) if (type.IsInstanceOfType(c)) return c;
        throw Wrong(a, $"{a.Value} has no {type.Name}");
    }
}
