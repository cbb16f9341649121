/*
 * Loads one asset in two waits, moved on by calls of Update. Begin is tried until the bundle and
 * all that it needs are loaded; then the asset's task must end, and the next Update delivers its
 * result. If the bundle is lost instead, one callback hears of it and the operation ends.
 */
namespace VantorGames.Core.AssetBundles;

/// <summary>Waits for a bundle, and then for one asset in it.</summary>
public sealed class AssetBundleLoadAssetOperationFull : AAssetBundleLoadAssetOperation
{
    private readonly double _startTime = GameLoop.Current.Clock.RealTime;
    private Task<object?>? _request;
    private bool _hasWarned;

    public required string AssetBundle { get; init; }
    public required string AssetName { get; init; }
    public required Type Type { get; init; }
    public Action? LoadNotSuccessfullAction { get; init; }
    /// <summary>
    /// Stays null when only something that the bundle needs was lost, as the error is kept under
    /// that other name.
    /// </summary>
    public string? DownloadingError { get; private set; }
    public double Age => GameLoop.Current.Clock.RealTime - _startTime;

    private static int SlowSeconds => DeviceInfo.IsMobile ? 30 : 5;

    public override T? GetAsset<T>() where T : class => _request is { IsCompleted: true } ? _request.Result as T : null;

    public override string ToString() => $"{Type.Name}: {AssetBundle}/{AssetName}";

    internal override bool Update()
    {
        if (_request is { IsCompleted: true })
        {
            Deliver(_request.Result);
            return false;
        }
        // A failed download does not end the wait while its retry is on the way, for HasFailed is
        // false until then.
        if (_request == null && !Begin() && AssetBundleManager.HasFailed(AssetBundle))
        {
            DownloadingError = AssetBundleManager.GetError(AssetBundle);
            if (LoadNotSuccessfullAction != null) LoadNotSuccessfullAction();
            else LoadAction(null);
            return false;
        }
        WarnWhenSlow();
        return true;
    }

    /// <summary>Asks for the asset, if its bundle is there.</summary>
    internal bool Begin()
    {
        _request = AssetBundleManager.GetLoadedAssetBundle(AssetBundle)?.LoadAssetAsync(AssetName, Type);
        // Without this, a finished task would be noticed only in the next frame.
        if (_request != null) Game.Await(_request, _ => AssetBundleManager.Advance());
        return _request != null;
    }

    private void Deliver(object? asset)
    {
        if (asset == null)
        {
            // Here both callbacks run, this one first and then LoadAction with null; a lost bundle
            // reaches only one.
            LoadNotSuccessfullAction?.Invoke();
            AssetBundleManager.Log(AssetBundleLogType.Error,
                $"Asset '{AssetName}' in bundle '{AssetBundle}' is null! Check the name / try rebuilding your assetbundles!");
        }
        LoadAction(asset);
    }

    private void WarnWhenSlow()
    {
        if (_hasWarned || Age <= SlowSeconds) return;
        _hasWarned = true;
        AssetBundleManager.Log(AssetBundleLogType.Warning, $"AB load op for a:'{AssetName}' in b:'{AssetBundle}' taking long (>{SlowSeconds}s)");
    }
}
