using System.Diagnostics.CodeAnalysis;
using Engine;

/// <summary>A service without a place in the scene: made on first use, by a constructor of any visibility, and never let go.</summary>
public abstract class Singleton<T> where T : class
{
    static T? _instance;

    public static T Instance => _instance ??= (T)Activator.CreateInstance(typeof(T), nonPublic: true)!;
}

/// <summary>
/// A service that is a component: the registered one, else one found in the scene, else a new one on a node "_" + its name.
/// A second one takes its node away as soon as it is created.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    static T? _instance;

    public static T Instance => Instance_noneCreate ?? new Node("_" + typeof(T).Name).Add<T>();

    [MaybeNull]
    public static T Instance_noneCreate => _instance.Exists() ? _instance : _instance = World.FindAny<T>();

    protected sealed override void Created()
    {
        if (_instance.Exists() && _instance != this)
        {
            Node.DestroyNow();
            return;
        }
        _instance = (T)this;
        OnAwake();
    }

    protected virtual void OnAwake() { }
}
