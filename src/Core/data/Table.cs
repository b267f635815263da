using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using tablefile;

namespace vettle;

/// <summary>
/// The rows of one table in file order, and by their id. A row class is its own description: its public fields are the
/// columns in their order, and the first one is the id. Lists have one record an element.
/// </summary>
sealed class Table<T> : ITable where T : class, new()
{
    sealed record Column(FieldInfo Field, int Tag, bool IsList);

    static readonly Column[] columns =
        [.. typeof(T).GetFields().Where(f => !f.IsStatic).OrderBy(f => f.MetadataToken).Select((f, i) => Describe(f, i))];

    readonly Dictionary<int, T> byId = [];

    public List<T> Rows { get; } = [];
    public Type RowType => typeof(T);
    IList ITable.Rows => Rows;

    static Column Describe(FieldInfo field, int index)
    {
        bool isList = field.FieldType.IsGenericType;
        var type = isList ? field.FieldType.GenericTypeArguments[0] : field.FieldType;
        var kind = type == typeof(int) ? FieldType.Int32 : type == typeof(float) ? FieldType.Float : FieldType.String;
        return new(field, (int)kind << 16 | index, isList);
    }

    /// <summary>The row of an id, else the one given for that case, else none, which is said once.</summary>
    public T? Find(int id, T? otherwise, [CallerMemberName] string lookup = "")
    {
        if (byId.TryGetValue(id, out var row)) return row;
        if (otherwise == null) Log.Once($"{lookup} failed, {lookup[^2..]}: {id}");
        return otherwise;
    }

    public void Read(ref DataReader reader, HashSet<string> texts)
    {
        var inside = reader.ReadStruct();
        var row = new T();
        for (int tag = inside.ReadTag(); tag != -1; tag = inside.ReadTag())
        {
            int index = tag & 0xFFFF;
            if (index >= columns.Length || columns[index].Tag != tag)
            {
                inside.Skip(tag);
                continue;
            }
            var (field, _, isList) = columns[index];
            object value = (FieldType)(tag >> 16) switch
            {
                FieldType.Int32 => inside.ReadInt32(),
                FieldType.Float => inside.ReadFloat(),
                _ => inside.ReadString(texts),
            };
            if (isList) ((IList)field.GetValue(row)!).Add(value);
            else field.SetValue(row, value);
        }
        Rows.Add(row);
    }

    public void Write(object row, BinaryWriter to)
    {
        foreach (var (field, tag, isList) in columns)
        {
            var value = field.GetValue(row)!;
            if (value is 0 or 0f or "") continue;       // what a new row has anyway
            foreach (var item in isList ? (IList)value : new[] { value })
            {
                to.Write(tag);
                if (item is int number) to.Write(number);
                else if (item is float real) to.Write(real);
                else
                {
                    var text = System.Text.Encoding.UTF8.GetBytes((string)item!);
                    to.Write(text.Length);
                    to.Write(text);
                }
            }
        }
    }

    public void Index()
    {
        byId.Clear();
        foreach (var row in Rows) byId.Add((int)columns[0].Field.GetValue(row)!, row);
    }
}

/// <summary>A table, whatever its rows are.</summary>
interface ITable
{
    Type RowType { get; }
    IList Rows { get; }
    void Read(ref DataReader reader, HashSet<string> texts);
    void Write(object row, BinaryWriter to);

    /// <summary>Makes the rows findable; throws when two share an id.</summary>
    void Index();
}
