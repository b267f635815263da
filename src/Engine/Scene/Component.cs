using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Engine;

/// <summary>
/// A behaviour that sits on a node. <see cref="Created"/> and <see cref="Enabled"/> run inside the call that makes the
/// node, <see cref="Started"/> once before its first <see cref="Update"/>. A node hidden from the start gets all of them
/// when it is first shown, so the other methods must bear being called before.
/// </summary>
public abstract class Component
{
    internal bool IsGone, WasCreated, IsEnabled, WasStarted;
    bool on = true;

    /// <summary>The node it sits on; readable even when both are gone.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>Its own switch. It works only while its node is shown, too.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value || IsGone) return;
            on = value;
            if (Node != null) World.Switch(this);
        }
    }

    /// <summary>Switched on, on a node that is shown together with all nodes above it.</summary>
    public bool IsActive => on && !IsGone && Node.IsShown;

    protected internal virtual void Created() { }
    protected internal virtual void Enabled() { }
    protected internal virtual void Started() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void PhysicsStep() { }
    protected internal virtual void Disabled() { }
    protected internal virtual void Destroyed() { }

    /// <summary>The first component of a type, base type or interface beside it.</summary>
    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>Removes this component alone at the end of the step.</summary>
    public void Destroy() => World.Remove(this);

    /// <summary>Removes this component alone before the call returns.</summary>
    public void DestroyNow() => World.RemoveNow(this);

    /// <summary>Starts a routine that ends when the node is hidden or this component is gone; none when it is so already.</summary>
    public Routine? Start(IEnumerator<Wait> steps) => Routine.Start(this, steps);

    /// <summary>Calls back after some game time, 0 = in the next step. Hiding doesn't matter; destroying drops the call.</summary>
    public Delay Later(float seconds, Action action) => Delay.Call(seconds, action, this);
}

/// <summary>Which calls of a step a component type takes, so that the others cost nothing.</summary>
readonly struct StepCalls
{
    static readonly Dictionary<Type, StepCalls> known = [];

    public readonly bool Update, Late, Physics;

    StepCalls(Type type)
    {
        bool Takes(string call) =>
            type.GetMethod(call, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
        (Update, Late, Physics) = (Takes("Update"), Takes("LateUpdate"), Takes("PhysicsStep"));
    }

    public static StepCalls Of(Type type)
    {
        if (!known.TryGetValue(type, out var calls)) known[type] = calls = new StepCalls(type);
        return calls;
    }
}

/// <summary>Gone is a state: what was destroyed stays readable, answers false here, and takes no more calls.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { IsGone: false };
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsGone: false };
}
