using VantorGames.Engine.Content;

namespace VantorGames.Core.AssetBundles;

/// <summary>A bundle that is here, and how many loads still count on it.</summary>
public sealed class LoadedAssetBundle(Bundle assetBundle, IReadOnlyCollection<string> dependencies)
{
    public Bundle AssetBundle => assetBundle;
    public int ReferencedCount { get; internal set; } = 1;
    internal IReadOnlyCollection<string> Dependencies => dependencies;

    /// <summary>The bundle is gone; what was taken from it stays.</summary>
    public event Action? UnloadAction;

    public Task<object?> LoadAssetAsync(string assetName, Type type) => assetBundle.Load(assetName, type);

    internal void OnUnload() => UnloadAction?.Invoke();
}

public static partial class AssetBundleManager
{
    private static readonly Dictionary<string, LoadedAssetBundle> Loaded = [];

    public static IReadOnlyDictionary<string, LoadedAssetBundle> LoadedAssetBundles => Loaded;

    /// <summary>Loads a bundle with all that it needs. One of the two callbacks runs in the end.</summary>
    public static void LoadAssetBundle(string assetBundleName, Action<Bundle>? loadAction = null, Action? loadFailedAction = null)
    {
        Log(AssetBundleLogType.Info, $"Loading Asset Bundle : {assetBundleName}");
        if (Store != null && AssetBundleManifestObject == null)
            Log(AssetBundleLogType.Error, $"Manifest not loaded yet! Can't load {assetBundleName}");
        else LoadAssetBundleInternal(assetBundleName);
        if (loadAction != null || loadFailedAction != null)
            Add(new AssetBundleLoadBundleOperationFull(assetBundleName, loadAction, loadFailedAction));
    }

    public static bool IsAssetBundleDownloaded(string name) => Loaded.ContainsKey(name);

    /// <summary>Nothing until the bundle and all that it needs are there.</summary>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string name) =>
        Loaded.TryGetValue(name, out var bundle) && bundle.Dependencies.All(Loaded.ContainsKey) ? bundle : null;

    /// <summary>Gives a bundle back. It goes when nobody counts on it any more; what was taken from it stays.</summary>
    public static void UnloadAssetBundle(string name)
    {
        if (!Loaded.TryGetValue(name, out var bundle) || --bundle.ReferencedCount > 0) return;
        Loaded.Remove(name);
        bundle.OnUnload();
        Log(AssetBundleLogType.Info, $"{name} has been unloaded successfully");
        foreach (string dependency in bundle.Dependencies) UnloadAssetBundle(dependency);
    }

    /// <summary>For when memory is short. Pictures that are not shown lose their pixels, and get them again when they are.</summary>
    public static void UnloadAllBundles()
    {
        foreach (string name in AssetBundleManifestObject?.Bundles ?? []) UnloadAssetBundle(name);
        GameLoop.Current.Textures.FreeUnseen(GameLoop.Current.Scene.Root);
        GC.Collect();
    }

    /// <summary>Drops one bundle, whoever counts on it.</summary>
    public static void ForeUnloadBundle(string name)
    {
        if (!Loaded.Remove(name, out var bundle)) return;
        bundle.OnUnload();
        Log(AssetBundleLogType.Info, $"Unloaded bundle {name}");
    }

    /// <summary>Forgets everything, also what is on its way. The next start initialises anew.</summary>
    public static void ForceUnloadAllBundles()
    {
        Loaded.Clear();
        Errors.Clear();
        Downloading.Clear();
        Operations.Clear();
    }

    private static void LoadAssetBundleInternal(string name)
    {
        if (Loaded.TryGetValue(name, out var bundle))
        {
            bundle.ReferencedCount++;
            // What it needs may have been dropped when memory was short, and whoever asks would wait for that for ever.
            foreach (string dependency in bundle.Dependencies.Where(needed => !Loaded.ContainsKey(needed))) LoadAssetBundleInternal(dependency);
            return;
        }
        if (Downloading.Contains(name)) return;
        if (IncludedBundles.Contains(name))
        {
            Engine.Scene.Log.Info($"Assetbundle Manager: '{name}' should be included in StreamingAssets. Load from local file system...");
            Download(name, StreamingAssetsPath + name);
        }
        else Download(name, $"{BaseDownloadingURL}{name}?h={HashOf(name):x32}");
        foreach (string dependency in AssetBundleManifestObject?.NeedsOf(name) ?? []) LoadAssetBundleInternal(dependency);
    }

    private static UInt128 HashOf(string name) => AssetBundleManifestObject?.HashOf(name) ?? EmptyHash;

    /// <summary>False when the content is not what the name promises.</summary>
    internal static bool Accept(string name, byte[] content) =>
        name == AssetBundleUtility.GetPlatformName() ? OpenManifest(content) : OpenBundle(name, content);

    private static bool OpenManifest(byte[] content)
    {
        if (BundleManifest.Read(content) is not { } manifest) return false;
        if (!IsManifestLoaded) HZAnalytics.NewDesignEvent(GAConstants.appstart_finishmanifestload, (float)GameLoop.Current.Clock.RealTime);
        AssetBundleManifestObject = manifest;
        return true;
    }

    private static bool OpenBundle(string name, byte[] content)
    {
        if (Store?.Open(name, content) is not { } bundle) return false;
        Loaded[name] = new LoadedAssetBundle(bundle, AssetBundleManifestObject?.NeedsOf(name) ?? []);
        return true;
    }
}
