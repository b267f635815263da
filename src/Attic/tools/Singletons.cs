using Engine;

/// <summary>The component that was created last, for as long as it lives.</summary>
public abstract class VolatileMonoSingleton<T> : Component where T : VolatileMonoSingleton<T>
{
    static T? _instance;

    public static T? Instance_noneCreate => _instance.Exists() ? _instance : null;

    protected sealed override void Created()
    {
        _instance = (T)this;
        OnAwaken();
    }

    protected sealed override void Destroyed()
    {
        if (_instance == this) _instance = null;
        if (!App.IsOver) OnDestroyed();
    }

    protected virtual void OnAwaken() { }
    protected virtual void OnDestroyed() { }
}

namespace brosk
{
    /// <summary>A service that any thread may be the first to ask for.</summary>
    public abstract class BroskSingleton<T> where T : class, new()
    {
        public static T Instance => SingletonCreator.instance;

        static class SingletonCreator
        {
            internal static readonly T instance = new();
        }
    }
}

namespace vettle
{
    /// <summary>A component on a node of its own, made on first use, which goes with its scene.</summary>
    public abstract class Singleton<T> : Component where T : Singleton<T>, new()
    {
        static T? _instance;

        public static T instance => _instance.Exists() ? _instance : _instance = new Node().Add<T>();
    }

    /// <summary>The same for the whole run.</summary>
    public abstract class PersistentSingleton<T> : Component where T : PersistentSingleton<T>, new()
    {
        static T? _instance;

        public static T instance
        {
            get
            {
                if (_instance.Exists()) return _instance;
                _instance = new Node().Add<T>();
                _instance.Node.Keep();
                return _instance;
            }
        }
    }
}

namespace QV.Entity
{
    /// <summary>Things by their keys, for who wants to know whether a key is new.</summary>
    public class BasicObjcetManager<TK, TV> where TK : notnull
    {
        protected readonly Dictionary<TK, TV> collection = [];

        /// <summary>False when the new one takes the place of another.</summary>
        public bool signIn(TK key, TV value)
        {
            bool isNew = !collection.ContainsKey(key);
            collection[key] = value;
            return isNew;
        }

        public bool signOut(TK key) => collection.Remove(key);
    }
}
