using VantorGames.Engine.Content;

namespace VantorGames.Core.AssetBundles;

/// <summary>A bundle that is here, and how many loads still count on it.</summary>
public sealed class LoadedAssetBundle(Bundle assetBundle, IReadOnlyCollection<string> dependencies)
{
    public Bundle AssetBundle => assetBundle;
    public int ReferencedCount { get; internal set; } = 1;
    internal IReadOnlyCollection<string> Dependencies => dependencies;
}

public static partial class AssetBundleManager
{
    private static readonly Dictionary<string, LoadedAssetBundle> Loaded = [];

    public static IReadOnlyDictionary<string, LoadedAssetBundle> LoadedAssetBundles => Loaded;

    /// <summary>Loads a bundle with all that it needs. One of the two callbacks runs in the end.</summary>
    public static void LoadAssetBundle(string assetBundleName, Action<Bundle>? loadAction = null, Action? loadFailedAction = null)
    {
        Note($"Loading Asset Bundle: {assetBundleName}");
        if (Store != null && Manifest == null) Fail($"Manifest not loaded yet! Can't load {assetBundleName}");
        else Request(assetBundleName);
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
        Note($"{name} has been unloaded successfully");
        foreach (string dependency in bundle.Dependencies) UnloadAssetBundle(dependency);
    }

    public static void UnloadAllBundles()
    {
        foreach (string name in Manifest?.Bundles ?? []) UnloadAssetBundle(name);
    }

    /// <summary>Drops one bundle, whoever counts on it.</summary>
    public static void ForeUnloadBundle(string name)
    {
        if (Loaded.Remove(name)) Note($"Unloaded bundle {name}");
    }

    /// <summary>Forgets everything, also what is on its way. The next start initialises anew.</summary>
    public static void ForceUnloadAllBundles()
    {
        Loaded.Clear();
        Errors.Clear();
        Downloading.Clear();
        Operations.Clear();
    }

    private static void Request(string name)
    {
        if (Loaded.TryGetValue(name, out var bundle))
        {
            bundle.ReferencedCount++;
            return;
        }
        if (Downloading.Contains(name)) return;
        Download(name, $"{BaseDownloadingURL}{name}?h={Manifest?.HashOf(name) ?? 0:x32}");
        foreach (string dependency in Manifest?.NeedsOf(name) ?? []) Request(dependency);
    }

    private static bool OpenBundle(string name, byte[] content)
    {
        if (Store?.Open(name, content) is not { } bundle) return false;
        Loaded[name] = new LoadedAssetBundle(bundle, Manifest?.NeedsOf(name) ?? []);
        return true;
    }
}
