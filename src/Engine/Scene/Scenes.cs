namespace Engine;

/// <summary>A set of nodes that come and go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
}

/// <summary>A scene on its way. It goes live by itself as soon as it is ready, unless it is held back.</summary>
public sealed class SceneLoading : Loading
{
    internal readonly string Name;
    internal readonly bool Adds;
    internal readonly Loading<SceneFile> File;
    internal readonly Action? Then;
    internal bool IsLive;

    internal SceneLoading(string name, bool adds, Action? then)
    {
        (Name, Adds, Then) = (name, adds, then);
        File = Resources.LoadLater<SceneFile>("Scenes/" + name);
    }

    /// <summary>False holds the finished scene back, say until a loading screen has had its time.</summary>
    public bool MayStart { get; set; } = true;

    /// <summary>Everything is there; only <see cref="MayStart"/> may still be missing.</summary>
    public bool IsReady => File.IsDone;

    public override bool IsDone => IsLive;
    public override float Progress => IsLive ? 1 : File.Progress * .9f;
}

/// <summary>The scenes. One is current; loading another replaces it, and everything in it that was not kept.</summary>
public static class Scenes
{
    /// <summary>Where nodes live that survive every change.</summary>
    internal static readonly Scene Kept = new("");

    static readonly List<Scene> live = [];
    static readonly List<SceneLoading> coming = [];

    public static Scene Current { get; private set; } = new("");

    /// <summary>Another scene is on its way, and will replace the current one.</summary>
    public static bool IsChanging => coming.Exists(static c => !c.Adds);

    /// <summary>After its nodes were created, before their first update.</summary>
    public static event Action<Scene>? Loaded;
    /// <summary>After its nodes were disabled and destroyed.</summary>
    public static event Action<Scene>? Unloaded;
    /// <summary>Tells the old scene and the new one.</summary>
    public static event Action<Scene, Scene>? Changed;

    /// <summary>Loads a scene within the call; false when there is none of that name, and then nothing has changed.</summary>
    public static bool Load(string name, bool add = false)
    {
        var file = Resources.Load<SceneFile>("Scenes/" + name);
        if (file != null) Enter(name, file, add);
        return file != null;
    }

    /// <summary>Loads a scene over several steps. A missing one ends the loading too, without a change.</summary>
    public static SceneLoading LoadLater(string name, bool add = false, Action? then = null)
    {
        var loading = new SceneLoading(name, add, then);
        coming.Add(loading);
        return loading;
    }

    internal static void Step()
    {
        for (int i = 0; i < coming.Count; i++)
        {
            var loading = coming[i];
            if (!loading.IsReady || !loading.MayStart) continue;
            coming.RemoveAt(i--);
            if (loading.File.Result is { } file) Enter(loading.Name, file, loading.Adds);
            else Log.Error($"There is no scene {loading.Name}.");
            loading.IsLive = true;
            loading.Then?.Invoke();
        }
    }

    static void Enter(string name, SceneFile file, bool add)
    {
        var old = Current;
        if (!add)
        {
            foreach (var scene in live.ToArray()) Leave(scene);
            Leave(old);
            Messenger.ChangeScene();
            Resources.Age();
        }
        var fresh = new Scene(name);
        live.Add(fresh);
        Current = fresh;
        Copy.All(file.Roots);
        if (add) Current = old;
        else Changed?.Invoke(old, fresh);
        Loaded?.Invoke(fresh);
    }

    static void Leave(Scene scene)
    {
        foreach (var root in World.Roots.Where(r => r.Scene == scene).ToArray()) World.RemoveNow(root);
        if (live.Remove(scene)) Unloaded?.Invoke(scene);
    }

    internal static void Reset()
    {
        live.Clear();
        coming.Clear();
        Current = new("");
        (Loaded, Unloaded, Changed) = (null, null, null);
    }
}
