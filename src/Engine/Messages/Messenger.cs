namespace Engine;

/// <summary>The name of a message together with what it carries: the compiler compares who sends it with who listens.</summary>
public readonly record struct Message(string Name);
public readonly record struct Message<A>(string Name);
public readonly record struct Message<A, B>(string Name);
public readonly record struct Message<A, B, C>(string Name);

/// <summary>
/// The global message bus: text names, listeners with none to three arguments. A broadcast calls everyone who listens at that
/// moment before it returns. A change of scenes drops all listeners but those of permanent names.
/// </summary>
public static class Messenger
{
    static readonly Dictionary<string, Delegate[]> listeners = [];      // a change makes a new array: a running broadcast keeps its own
    static readonly HashSet<string> permanent = [];

    public static void AddListener(string name, Action listener) => Add(name, listener);
    public static void AddListener<A>(string name, Action<A> listener) => Add(name, listener);
    public static void AddListener<A, B>(string name, Action<A, B> listener) => Add(name, listener);
    public static void AddListener<A, B, C>(string name, Action<A, B, C> listener) => Add(name, listener);

    public static void RemoveListener(string name, Action listener) => Remove(name, listener);
    public static void RemoveListener<A>(string name, Action<A> listener) => Remove(name, listener);
    public static void RemoveListener<A, B>(string name, Action<A, B> listener) => Remove(name, listener);
    public static void RemoveListener<A, B, C>(string name, Action<A, B, C> listener) => Remove(name, listener);

    public static void Broadcast(string name) => Send(name, 0, static (to, _) => ((Action)to)());
    public static void Broadcast<A>(string name, A a) => Send(name, a, static (to, a) => ((Action<A>)to)(a));
    public static void Broadcast<A, B>(string name, A a, B b) => Send(name, (a, b), static (to, x) => ((Action<A, B>)to)(x.a, x.b));
    public static void Broadcast<A, B, C>(string name, A a, B b, C c) =>
        Send(name, (a, b, c), static (to, x) => ((Action<A, B, C>)to)(x.a, x.b, x.c));

    public static void AddListener(Message message, Action listener) => Add(message.Name, listener);
    public static void AddListener<A>(Message<A> message, Action<A> listener) => Add(message.Name, listener);
    public static void AddListener<A, B>(Message<A, B> message, Action<A, B> listener) => Add(message.Name, listener);
    public static void AddListener<A, B, C>(Message<A, B, C> message, Action<A, B, C> listener) => Add(message.Name, listener);

    public static void RemoveListener(Message message, Action listener) => Remove(message.Name, listener);
    public static void RemoveListener<A>(Message<A> message, Action<A> listener) => Remove(message.Name, listener);
    public static void RemoveListener<A, B>(Message<A, B> message, Action<A, B> listener) => Remove(message.Name, listener);
    public static void RemoveListener<A, B, C>(Message<A, B, C> message, Action<A, B, C> listener) => Remove(message.Name, listener);

    public static void Broadcast(Message message) => Broadcast(message.Name);
    public static void Broadcast<A>(Message<A> message, A a) => Broadcast(message.Name, a);
    public static void Broadcast<A, B>(Message<A, B> message, A a, B b) => Broadcast(message.Name, a, b);
    public static void Broadcast<A, B, C>(Message<A, B, C> message, A a, B b, C c) => Broadcast(message.Name, a, b, c);

    public static bool HasListener(string name) => listeners.ContainsKey(name);

    /// <summary>Lets the listeners of a name, present and future ones, survive every change of scenes.</summary>
    public static void MarkAsPermanent(string name) => permanent.Add(name);

    static void Add(string name, Delegate listener) => listeners[name] = [.. listeners.GetValueOrDefault(name, []), listener];

    static void Remove(string name, Delegate listener)
    {
        if (!listeners.TryGetValue(name, out var all) || Array.LastIndexOf(all, listener) is var at && at < 0) return;
        if (all.Length == 1) listeners.Remove(name);
        else listeners[name] = [.. all[..at], .. all[(at + 1)..]];
    }

    static void Send<T>(string name, T arguments, Action<Delegate, T> call)
    {
        if (!listeners.TryGetValue(name, out var all)) return;
        foreach (var listener in all)
        {
            if (listener.Target is Component { IsGone: true }) continue;
            try { call(listener, arguments); }
            catch (Exception e) { Log.Fault($"A listener of {name}", e); }      // other arguments than sent end here, too
        }
    }

    internal static void ChangeScene()
    {
        foreach (var name in listeners.Keys) if (!permanent.Contains(name)) listeners.Remove(name);
    }

    internal static void Reset()
    {
        listeners.Clear();
        permanent.Clear();
    }
}
