using VantorGames.Engine.Content;
using EngineLog = VantorGames.Engine.Scene.Log;

namespace VantorGames.Core.AssetBundles;

public enum AssetBundleLogType { Info, Warning, Error }

public enum AssetBundleLogMode { All, JustErrors }

/// <summary>Brings the bundles of pictures, sounds and data as they are needed, and hands out what lies in them.</summary>
public static partial class AssetBundleManager
{
    private static Runner? _instance;

    /// <summary>Each may name another server for a bundle, for those who ask <see cref="GetAssetBundleBaseDownloadingURL"/>.</summary>
    public static event Func<string, string?>? OverrideBaseDownloadingURL;

    /// <summary>The hash of what the manifest does not list. Such a bundle is never taken from the cache.</summary>
    public static UInt128 EmptyHash => 0;
    /// <summary>Where bundles come from. The game sets it at its start; without it every load fails.</summary>
    public static BundleStore? Store { get; set; }
    public static string BaseDownloadingURL { get; set; } = "";
    public static BundleManifest? AssetBundleManifestObject { get; private set; }
    public static bool IsManifestLoaded => AssetBundleManifestObject != null;
    public static AssetBundleLogMode LogMode { get; set; }

    /// <summary>The address of what ships with the program.</summary>
    public static string StreamingAssetsPath =>
        DeviceInfo.IsAndroid ? $"jar:{DataAddress.TrimEnd('/')}!/assets/" : $"{DataAddress}StreamingAssets/";

    private static string DataAddress => new Uri(AppContext.BaseDirectory).AbsoluteUri;

    public static void SetSourceAssetBundleURL(string absolutePath) =>
        BaseDownloadingURL = $"{absolutePath.TrimEnd('/')}/{AssetBundleUtility.GetPlatformName()}/";

    public static void SetSourceAssetBundleDirectory(string relativePath) => BaseDownloadingURL = StreamingAssetsPath + relativePath;

    public static string GetAssetBundleBaseDownloadingURL(string bundleName)
    {
        foreach (var ask in Delegate.EnumerateInvocationList(OverrideBaseDownloadingURL))
            if (ask(bundleName) is { } address) return address;
        return BaseDownloadingURL;
    }

    /// <summary>Loads the manifest. Until it is there, no bundle is.</summary>
    public static AssetBundleLoadManifestOperation Initialize()
    {
        if (_instance.Alive() != null) Log(AssetBundleLogType.Warning, "AssetBundleManager is initialized multiple times!!!");
        else GameLoop.Current.Scene.Root.AddChild(_instance = new Runner { Node = { Name = nameof(AssetBundleManager), IsKept = true } });
        GameLoop.Current.Presenter.IsLoadingPictures = static () => Operations.Exists(IsForPictures);
        string name = AssetBundleUtility.GetPlatformName(), address = $"{BaseDownloadingURL}{name}?t{UnixTimestamp.UtcSecondsHex}";
        Log(AssetBundleLogType.Info, $"Using URL '{BaseDownloadingURL}' and platform/manifest '{name}'");
        HZAnalytics.NewDesignEvent(GAConstants.appstart_startmanifestload, (float)GameLoop.Current.Clock.RealTime);
        Log(AssetBundleLogType.Info, $"Loading Asset Bundle Manifest: {name}");
        if (!Downloading.Contains(name))
        {
            EngineLog.Info($"AssetBundle Manifest: {address}");
            Download(name, address);
        }
        return Add(new AssetBundleLoadManifestOperation(name));
    }

    private static bool IsForPictures(AAssetBundleLoadOperation operation) =>
        operation is AssetBundleLoadAssetOperationFull load && load.Type != typeof(Engine.Sound.SoundClip);

    public static void Log(AssetBundleLogType logType, string text)
    {
        string line = $"[AssetBundleManager] {text}";
        if (logType == AssetBundleLogType.Error) EngineLog.Error(line);
        else if (LogMode == AssetBundleLogMode.JustErrors) return;
        else if (logType == AssetBundleLogType.Warning) EngineLog.Warning(line);
        else EngineLog.Info(line);
    }
}
