namespace VantorGames.Core.AssetBundles;

/// <summary>Brings all bundles, one after the other, so that they are kept on the disk.</summary>
public static class AssetBundlePreloader
{
    /// <summary>Nothing happens before the manifest is there.</summary>
    public static void PreloadAll()
    {
        if (AssetBundleManager.Manifest is { } manifest) Preload([.. manifest.Bundles]);
    }

    public static void Preload(IReadOnlyList<string> paths)
    {
        Log.Info($"BUNDLE PRELOADING - STARTED: {paths.Count} bundles...");
        if (paths.Count > 0) PreloadNext(paths, 0);
    }

    private static void PreloadNext(IReadOnlyList<string> paths, int index)
    {
        if (index == paths.Count)
        {
            Log.Info($"BUNDLE PRELOADING - FINISHED: {paths.Count} bundles loaded and cached.");
            return;
        }
        Log.Info($"Preloading bundle: {paths[index]}...");
        AssetBundleManager.LoadAssetBundle(paths[index], _ => PreloadNext(paths, index + 1), () => PreloadNext(paths, index + 1));
    }
}
