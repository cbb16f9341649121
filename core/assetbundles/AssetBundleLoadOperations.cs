using VantorGames.Engine.Content;

namespace VantorGames.Core.AssetBundles;

/// <summary>Something on its way, looked at in every frame and whenever something has come.</summary>
public abstract class AAssetBundleLoadOperation
{
    internal GameLoop Game { get; } = GameLoop.Current;

    /// <summary>False when it is finished.</summary>
    internal abstract bool Update();
}

/// <summary>Brings the content of one bundle, or that of the manifest.</summary>
public abstract class AAssetBundleDownloadOperation(string assetBundleName) : AAssetBundleLoadOperation
{
    public string AssetBundleName => assetBundleName;
    /// <summary>Empty when it has come.</summary>
    public string Error { get; protected set; } = "";
    /// <summary>There is no such bundle, so there is no use in asking again.</summary>
    public bool IsMissing { get; protected set; }

    protected abstract bool DownloadIsDone { get; }

    public abstract string GetSourceURL();

    protected abstract void FinishDownload();

    internal override bool Update()
    {
        if (!DownloadIsDone) return true;
        FinishDownload();
        AssetBundleManager.ProcessFinishedOperation(this);
        return false;
    }
}

public sealed class AssetBundleDownloadFromWebOperation(string assetBundleName, string url, BundleDownload download)
    : AAssetBundleDownloadOperation(assetBundleName)
{
    public float Progress => download.Progress;

    protected override bool DownloadIsDone => download.IsDone;

    public override string GetSourceURL() => url;

    protected override void FinishDownload()
    {
        (Error, IsMissing) = (download.Error, download.IsMissing);
        if (Error.Length == 0 && !AssetBundleManager.Accept(AssetBundleName, download.Content))
            Error = $"{AssetBundleName} is not a valid asset bundle.";
    }
}

/// <summary>Lasts until the manifest has come or has failed for good.</summary>
public sealed class AssetBundleLoadManifestOperation(string name) : AAssetBundleLoadOperation
{
    public override string ToString() => $"AssetBundleManifest: {name}";

    internal override bool Update() => AssetBundleManager.DownloadingBundles.Contains(name);
}

public sealed class AssetBundleLoadBundleOperationFull(string assetBundleName, Action<Bundle>? loaded, Action? failed) : AAssetBundleLoadOperation
{
    internal override bool Update()
    {
        if (AssetBundleManager.GetLoadedAssetBundle(assetBundleName) is { } bundle) loaded?.Invoke(bundle.AssetBundle);
        else if (AssetBundleManager.HasFailed(assetBundleName)) failed?.Invoke();
        else return true;
        return false;
    }
}

/// <summary>Brings one asset.</summary>
public abstract class AAssetBundleLoadAssetOperation : AAssetBundleLoadOperation
{
    /// <summary>Gets the asset, or nothing when there is none.</summary>
    public required Action<object?> LoadAction { get; init; }
    /// <summary>What the asset is for. A later load for the same takes the place of this one.</summary>
    public object? Target { get; init; }

    /// <summary>Nothing until it has come.</summary>
    public abstract T? GetAsset<T>() where T : class;
}
