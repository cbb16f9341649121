namespace VantorGames.Core.AssetBundles;

public static class AssetBundleUtility
{
    /// <summary>The folder of the bundles for the system that the game runs on, which is also the name of the manifest.</summary>
    public static string GetPlatformName() => DeviceInfo.Platform switch
    {
        Platform.Android => "Android",
        Platform.IOS => "iOS",
        Platform.WebGL => "WebGL",
        _ when OperatingSystem.IsWindows() => "StandaloneWindows",
        _ when OperatingSystem.IsMacOS() => "StandaloneOSXUniversal",
        _ => "StandaloneLinux64"
    };
}
