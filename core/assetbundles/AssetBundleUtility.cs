namespace VantorGames.Core.AssetBundles;

public static class AssetBundleUtility
{
    public const string AssetBundlesOutputPath = "AssetBundles";

    /// <summary>The folder of the bundles for the system that the game runs on, which is also the name of the manifest.</summary>
    public static string GetPlatformName() =>
        GetPlatformForAssetBundles(DeviceInfo.Platform) ?? throw new PlatformNotSupportedException("There are no bundles for this system.");

    public static string? GetPlatformForAssetBundles(Platform platform) => platform switch
    {
        Platform.Android => "Android",
        Platform.IOS => "iOS",
        Platform.WebGL => "WebGL",
        Platform.Standalone when OperatingSystem.IsWindows() => "StandaloneWindows",
        Platform.Standalone when OperatingSystem.IsMacOS() => "StandaloneOSXUniversal",
        Platform.Standalone => "StandaloneLinux64",
        _ => null
    };
}
