namespace VantorGames.Core.AssetBundles;

/// <summary>Brings all bundles, one after the other, so that they are kept on the disk.</summary>
public static class AssetBundlePreloader
{
    /// <summary>Nothing happens before the manifest is there.</summary>
    /// <param name="cancelWithCarrier">It stops as soon as the device is on a mobile network.</param>
    public static void PreloadAll(bool cancelWithCarrier = true)
    {
        if (AssetBundleManager.AssetBundleManifestObject is { } manifest) Preload([.. manifest.Bundles], cancelWithCarrier);
    }

    public static void Preload(IReadOnlyList<string> paths, bool cancelWithCarrier = true)
    {
        Log.Info($"BUNDLE PRELOADING - STARTED: {paths.Count} bundles...");
        int index = -1;
        if (paths.Count > 0) PreloadNext();

        void PreloadNext()
        {
            if (++index == paths.Count) Log.Info($"BUNDLE PRELOADING - FINISHED: {paths.Count} bundles loaded and cached.");
            else if (cancelWithCarrier && DeviceInfo.IsOnCarrierNetwork)
                Log.Warning("BUNDLE PRELOADING - CANCELLED: Carrier network detected. Trying to avoid traffic.");
            else
            {
                Log.Info($"Preloading bundle: {paths[index]}...");
                AssetBundleManager.LoadAssetBundle(paths[index], _ => PreloadNext(), PreloadNext);
            }
        }
    }
}
