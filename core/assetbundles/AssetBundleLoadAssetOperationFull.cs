namespace VantorGames.Core.AssetBundles;

/// <summary>Waits for a bundle, and then for one asset in it.</summary>
public sealed class AssetBundleLoadAssetOperationFull : AAssetBundleLoadOperation
{
    private readonly double _startTime = GameLoop.Current.Clock.RealTime;
    private Task<object?>? _request;
    private bool _hasWarned;

    public required string AssetBundle { get; init; }
    public required string AssetName { get; init; }
    public required Type Type { get; init; }
    /// <summary>Gets the asset, or nothing when there is none.</summary>
    public required Action<object?> LoadAction { get; init; }
    public Action? LoadNotSuccessfullAction { get; init; }
    /// <summary>What the asset is for. A later load for the same takes the place of this one.</summary>
    public object? Target { get; init; }
    public double Age => GameLoop.Current.Clock.RealTime - _startTime;

    private static int SlowSeconds => DeviceInfo.IsMobile ? 30 : 5;

    public override string ToString() => $"{Type.Name}: {AssetBundle}/{AssetName}";

    internal override bool Update()
    {
        if (_request is { IsCompleted: true })
        {
            Deliver(_request.Result);
            return false;
        }
        if (_request == null && !Begin() && AssetBundleManager.HasFailed(AssetBundle))
        {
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
        _request = AssetBundleManager.GetLoadedAssetBundle(AssetBundle)?.AssetBundle.Load(AssetName, Type);
        if (_request != null) Game.Await(_request, _ => AssetBundleManager.Advance());
        return _request != null;
    }

    private void Deliver(object? asset)
    {
        if (asset == null)
        {
            LoadNotSuccessfullAction?.Invoke();
            AssetBundleManager.Fail($"Asset '{AssetName}' in bundle '{AssetBundle}' is null! Check the name / try rebuilding your assetbundles!");
        }
        LoadAction(asset);
    }

    private void WarnWhenSlow()
    {
        if (_hasWarned || Age <= SlowSeconds) return;
        _hasWarned = true;
        AssetBundleManager.Warn($"AB load op for a:'{AssetName}' in b:'{AssetBundle}' taking long (>{SlowSeconds}s)");
    }
}
