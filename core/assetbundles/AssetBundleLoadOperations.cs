using VantorGames.Engine.Content;

namespace VantorGames.Core.AssetBundles;

/// <summary>Something on its way, looked at whenever something else has come.</summary>
public abstract class AAssetBundleLoadOperation
{
    internal GameLoop Game { get; } = GameLoop.Current;

    /// <summary>False when it is finished.</summary>
    internal abstract bool Update();
}

internal sealed class AssetBundleDownloadFromWebOperation(string assetBundleName, string address, BundleDownload download) : AAssetBundleLoadOperation
{
    public string AssetBundleName => assetBundleName;
    public string Address => address;
    public BundleDownload Download => download;
    public float Progress => download.Progress;

    internal override bool Update()
    {
        if (!download.IsDone) return true;
        AssetBundleManager.Finish(this);
        return false;
    }
}

internal sealed class AssetBundleLoadBundleOperationFull(string assetBundleName, Action<Bundle>? loaded, Action? failed) : AAssetBundleLoadOperation
{
    internal override bool Update()
    {
        if (AssetBundleManager.GetLoadedAssetBundle(assetBundleName) is { } bundle) loaded?.Invoke(bundle.AssetBundle);
        else if (AssetBundleManager.HasFailed(assetBundleName)) failed?.Invoke();
        else return true;
        return false;
    }
}
