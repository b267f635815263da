using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A public field or property of a component that clips write by name.</summary>
sealed class Member
{
    const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase;

    readonly FieldInfo? plain;
    readonly PropertyInfo? property;

    Member(FieldInfo? field, PropertyInfo? property) => (plain, this.property) = (field, property);

    public Type Type => plain?.FieldType ?? property!.PropertyType;

    /// <summary>The component that was named, which may have inherited the member.</summary>
    public Type Owner => plain?.ReflectedType ?? property!.ReflectedType!;

    public static Member? Find(Type type, string name) =>
        type.GetField(name, Public) is { IsInitOnly: false } field ? new(field, null)
        : type.GetProperty(name, Public) is { CanRead: true, SetMethod.IsPublic: true } property ? new(null, property)
        : null;

    public object? Get(object target) => plain != null ? plain.GetValue(target) : property!.GetValue(target);

    public void Set(object target, object? value)
    {
        if (plain != null) plain.SetValue(target, value);
        else property!.SetValue(target, value);
    }

    // ---------------------------------------------------------------- numbers

    /// <summary>A box for values that are made of numbers; none for all others.</summary>
    public object? Box()
    {
        var type = Nullable.GetUnderlyingType(Type) ?? Type;
        bool isNumbers = type == typeof(float) || type == typeof(int) || type == typeof(bool) || type == typeof(Color)
            || type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4);
        return isNumbers ? RuntimeHelpers.GetUninitializedObject(type) : null;
    }

    public static Vector4 Numbers(object? value) => value switch
    {
        float f => new(f, 0, 0, 0),
        int i => new(i, 0, 0, 0),
        bool b => new(b ? 1 : 0, 0, 0, 0),
        Vector2 v => new(v, 0, 0),
        Vector3 v => new(v, 0),
        Vector4 v => v,
        Color c => c.ToVector(),
        _ => default,
    };

    /// <summary>Writes into the box itself, so that the same one serves for every step and nothing is allocated.</summary>
    public static void Fill(object box, Vector4 v)
    {
        switch (box)
        {
            case float: Unsafe.Unbox<float>(box) = v.X; break;
            case int: Unsafe.Unbox<int>(box) = (int)MathF.Round(v.X); break;
            case bool: Unsafe.Unbox<bool>(box) = v.X > .5f; break;
            case Vector2: Unsafe.Unbox<Vector2>(box) = new(v.X, v.Y); break;
            case Vector3: Unsafe.Unbox<Vector3>(box) = new(v.X, v.Y, v.Z); break;
            case Vector4: Unsafe.Unbox<Vector4>(box) = v; break;
            case Color: Unsafe.Unbox<Color>(box) = new(v.X, v.Y, v.Z, v.W); break;
        }
    }
}
