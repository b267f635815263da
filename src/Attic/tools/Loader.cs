using Engine;

namespace QV.Loader;

/// <summary>Where something is looked for, and whether it stays.</summary>
[Flags]
public enum ResCacheMode { No_Cache = 1, Cache = 2, Prefab = 4, AssetBundle = 8, SceneAdditive = 16 }

public static class ResCacheModeExt
{
    public static bool IsSet(this ResCacheMode flag, ResCacheMode tocheck) => (flag & tocheck) == tocheck;

    internal static bool IsBundle(this ResCacheMode mode) => mode.IsSet(ResCacheMode.AssetBundle) && !mode.IsSet(ResCacheMode.Prefab);
}

/// <summary>Resources from the content, or from bundles that somebody has put into the player's folder under the name of their path.</summary>
public static class LoaderTools
{
    static readonly Dictionary<string, object?> cache = [];
    static readonly Dictionary<string, Bundle> assetCache = [];        // opened by a single resource, until it is let go

    /// <summary>In a bundle a resource goes by its last name.</summary>
    static string NameOf(string file_name, string? asset_name) => EngineUtils.getAssetName(string.IsNullOrEmpty(asset_name) ? file_name : asset_name);

    static T? Told<T>(T? found, string file_name, string? asset_name, ResCacheMode mode) where T : class
    {
        if (found == null) Log.Error($"{(mode.IsBundle() ? "ab" : "res")}({file_name},{asset_name}) load result is null");
        return found;
    }

    extension(ResLoaderMgr loader)
    {
        /// <summary>Opens a bundle, which then belongs to the caller; none when it is missing, broken, or open.</summary>
        public Bundle? loadOnlyAb(string asset_file_name) => Bundle.Open(DeviceInfo.PersisitFullPath(asset_file_name + ".ab"));

        /// <summary>The bundle of a resource stays open until <c>UnLoad</c>. Unless it is told not to, the loader remembers what it has found, and what it hasn't.</summary>
        public T? Load<T>(string file_name, string? asset_name, ResCacheMode mode) where T : class
        {
            bool stays = !mode.IsSet(ResCacheMode.No_Cache);
            if (stays && cache.TryGetValue(file_name, out object? known)) return known as T;
            T? found = null;
            if (!mode.IsBundle()) found = Resources.Load<T>(file_name);
            else if ((assetCache.GetValueOrDefault(file_name) ?? loader.loadOnlyAb(file_name)) is { } bundle) found = (assetCache[file_name] = bundle).Load<T>(NameOf(file_name, asset_name));
            if (stays) cache[file_name] = found;
            return found;
        }

        public void UnLoad(string file_name)
        {
            if (assetCache.Remove(file_name, out var bundle)) bundle.Dispose();
        }

        /// <summary>Over several steps. Nobody is called back for what is missing, which the log says.</summary>
        public Routine LoadAsync<T>(string name, string? asset_name, ResCacheMode mode, Action<float>? progress, Action<T, string, string?>? jobdone) where T : class
        {
            return Routine.Start(Steps());

            IEnumerator<Wait> Steps()
            {
                var loading = mode.IsBundle() ? null : Resources.LoadLater<T>(name);
                do
                {
                    progress?.Invoke(loading?.Progress ?? 0);
                    yield return Wait.Step;
                }
                while (loading is { IsDone: false });
                if (Told(loader.Load<T>(name, asset_name, mode), name, asset_name, mode) is not { } found) yield break;
                progress?.Invoke(1);
                jobdone?.Invoke(found, name, asset_name);
                if (mode.IsBundle()) loader.UnLoad(name);
            }
        }

        /// <summary>Some things of a bundle, in their order, or all of it. What is missing is none.</summary>
        public object?[] LoadAssets(string file_name, string[]? asset_names)
        {
            using var bundle = loader.loadOnlyAb(file_name);
            return bundle == null ? [] : asset_names == null ? [.. bundle.LoadAll()] : [.. asset_names.Select(n => bundle.Load<Node>(n) ?? (object?)bundle.Load<ClipData>(n))];
        }

        public Routine LoadAssetsAsync(string file_name, string[]? asset_names, Action<object?[], string>? jobdone)
        {
            return Routine.Start(Steps());

            IEnumerator<Wait> Steps()
            {
                yield return Wait.Step;
                jobdone?.Invoke(loader.LoadAssets(file_name, asset_names), EngineUtils.getAssetName(file_name));
            }
        }

        /// <summary>What is known under a name stays.</summary>
        public void AddCache(object obj, string name) => cache.TryAdd(name, obj);
        public void FreeCache(string name) => cache.Remove(name);
        public void FreeAll() => cache.Clear();

        /// <summary>At once, and nobody is told. Of a bundle it is the first scene.</summary>
        public void LoadScene(string name, ResCacheMode mode)
        {
            if (mode.IsBundle())
            {
                if (!assetCache.ContainsKey(name) && loader.loadOnlyAb(name) is { } opened) assetCache[name] = opened;
                if (assetCache.GetValueOrDefault(name)?.Names.FirstOrDefault(static n => n.EndsWith(".scene")) is not { } scene) return;
                name = Path.GetFileNameWithoutExtension(scene);
            }
            Scenes.Load(name, mode.IsSet(ResCacheMode.SceneAdditive));
        }

        /// <summary>Over several steps, telling how far it is. Nobody is called back for a scene that is missing.</summary>
        public Routine LoadSceneAsync(string name, ResCacheMode mode, Action<string, float>? progress, Action<string>? jobdone)
        {
            void Done() => jobdone?.Invoke(name);
            var loading = mode.IsSet(ResCacheMode.SceneAdditive) ? Scenes.LoadLater(name, add: true, then: Done) : loader.LoadSceneAsync(name, Done);
            return Routine.Start(Steps());

            IEnumerator<Wait> Steps()
            {
                for (; !loading.IsDone; progress?.Invoke(name, loading.Progress)) yield return Wait.Step;
            }
        }
    }
}
