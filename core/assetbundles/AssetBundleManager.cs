using VantorGames.Engine.Content;

namespace VantorGames.Core.AssetBundles;

public enum AssetBundleLogMode { All, JustErrors }

/// <summary>Brings the bundles of pictures, sounds and data as they are needed, and hands out what lies in them.</summary>
public static partial class AssetBundleManager
{
    private static bool _isInitialized;

    /// <summary>Where bundles come from. The game sets it at its start; without it every load fails.</summary>
    public static BundleStore? Store { get; set; }
    public static string BaseDownloadingURL { get; private set; } = "";
    public static BundleManifest? Manifest { get; private set; }
    public static bool IsManifestLoaded => Manifest != null;
    public static AssetBundleLogMode LogMode { get; set; }

    public static void SetSourceAssetBundleURL(string absolutePath) =>
        BaseDownloadingURL = $"{absolutePath.TrimEnd('/')}/{AssetBundleUtility.GetPlatformName()}/";

    /// <summary>Loads the manifest. Until it is there, no bundle is.</summary>
    public static void Initialize()
    {
        if (_isInitialized) Warn("AssetBundleManager is initialized multiple times!!!");
        _isInitialized = true;
        string name = AssetBundleUtility.GetPlatformName(), address = $"{BaseDownloadingURL}{name}?t{UnixTimestamp.UtcSecondsHex}";
        Note($"Using URL '{BaseDownloadingURL}' and platform/manifest '{name}'");
        HZAnalytics.NewDesignEvent(GAConstants.appstart_startmanifestload, (float)GameLoop.Current.Clock.RealTime);
        if (Downloading.Contains(name)) return;
        Log.Info($"AssetBundle Manifest: {address}");
        Download(name, address);
    }

    private static bool Accept(string name, byte[] content)
    {
        if (name != AssetBundleUtility.GetPlatformName()) return OpenBundle(name, content);
        if (BundleManifest.Read(content) is not { } manifest) return false;
        if (Manifest == null) HZAnalytics.NewDesignEvent(GAConstants.appstart_finishmanifestload, (float)GameLoop.Current.Clock.RealTime);
        Manifest = manifest;
        return true;
    }

    private static void Note(string line)
    {
        if (LogMode == AssetBundleLogMode.All) Log.Info($"[AssetBundleManager] {line}");
    }

    internal static void Warn(string line)
    {
        if (LogMode == AssetBundleLogMode.All) Log.Warning($"[AssetBundleManager] {line}");
    }

    internal static void Fail(string line) => Log.Error($"[AssetBundleManager] {line}");
}
