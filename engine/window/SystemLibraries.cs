using System.Runtime.InteropServices;

namespace VantorGames.Engine.Window;

/// <summary>What a bare Linux may lack. Other systems have all of it.</summary>
public static class SystemLibraries
{
    /// <summary>Without libicu the runtime aborts as soon as anything is compared, formatted or printed, so this does none of it.</summary>
    public static bool HaveIcu => !OperatingSystem.IsLinux() || Enumerable.Range(50, 100).Any(static version => Has($"libicuuc.so.{version}"));

    /// <summary>The runtime aborts at the first thing that is encrypted when it finds none of these.</summary>
    public static bool HaveOpenSsl => !OperatingSystem.IsLinux()
        || Array.Exists([Environment.GetEnvironmentVariable("DOTNET_OPENSSL_VERSION_OVERRIDE"), "3", "1.1", "1.0.2", "1.0.0", "10"],
            static version => version != null && Has($"libssl.so.{version}"));

    /// <summary>libXext needs libX11, and the window needs both; without a display there is nothing to need them for.</summary>
    public static bool HaveX11 =>
        !OperatingSystem.IsLinux() || string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) || Has("libXext.so.6");

    private static bool Has(string library) => NativeLibrary.TryLoad(library, out _);
}
