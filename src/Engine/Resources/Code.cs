using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Translates all code that is built on the engine, which otherwise happens when each piece is first used. That takes along what it
/// calls, as far as nobody could translate it before: other libraries, and lists and the like of the game's own types.
/// </summary>
static class Code
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<short, OpCode> words = typeof(OpCodes).GetFields().Select(static f => (OpCode)f.GetValue(null)!).ToDictionary(static o => o.Value);

    public static void MakeReady()
    {
        var engine = typeof(Code).Assembly;
        var own = AppDomain.CurrentDomain.GetAssemblies().Where(a => a == engine || a.GetReferencedAssemblies().Any(r => r.Name == engine.GetName().Name));
        var left = new Queue<MethodBase>(
            from assembly in own
            from type in assembly.GetTypes()
            where !type.IsAssignableTo(typeof(Delegate))
            from method in (MethodBase[])[.. type.GetMethods(Own), .. type.GetConstructors(Own)]
            select method);
        var known = left.ToHashSet();
        foreach (float angle in (ReadOnlySpan<float>)[10, 1000]) _ = Angles.Turn(angle, angle, angle);      // the system has two ways, neither translated
        while (left.TryDequeue(out var method))
        {
            if (method.IsAbstract || method.ContainsGenericParameters || method.DeclaringType is not { ContainsGenericParameters: false } type) continue;
            if ((method.Attributes & MethodAttributes.PinvokeImpl) != 0) continue;
            var (ofType, ofMethod) = (type.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : []);
            try
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. ofType.Concat(ofMethod).Select(static t => t.TypeHandle)]);
                foreach (int token in Calls(method))
                    if (method.Module.ResolveMethod(token, ofType, ofMethod) is { } called && IsNew(called) && known.Add(called)) left.Enqueue(called);
            }
            catch (Exception e) when (e is TypeLoadException or IOException or BadImageFormatException) { }   // libraries have code for other systems, too
        }
    }

    /// <summary>The system's own code comes translated, but for what it makes of values that it can't know.</summary>
    static bool IsNew(MethodBase method) =>
        method.DeclaringType is { } type && !type.IsArray && !type.IsAssignableTo(typeof(Delegate))
        && (!type.Assembly.GetName().Name!.StartsWith("System.") || HasValues(type) || method.IsGenericMethod && method.GetGenericArguments().Any(HasValues));

    static bool HasValues(Type type) =>
        type is { IsValueType: true, IsPrimitive: false } || type.IsGenericType && type.GetGenericArguments().Any(static t => t.IsValueType || HasValues(t));

    static IEnumerable<int> Calls(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int i = 0; i < code.Length;)
        {
            var word = words[code[i] == 0xFE ? (short)(0xFE00 | code[i + 1]) : code[i]];
            i += word.Size;
            if (word.OperandType == OperandType.InlineMethod) yield return BitConverter.ToInt32(code, i);
            i += word.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, i),
                _ => 4,
            };
        }
    }
}
