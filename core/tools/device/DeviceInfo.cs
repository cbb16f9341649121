using System.Net.NetworkInformation;

namespace VantorGames.Core.Tools;

public enum Platform { Standalone, Android, IOS, WebGL }

/// <summary>What the game runs on.</summary>
public static class DeviceInfo
{
    // Computers do not always tell, and those that do not have enough.
    private const int UnknownGraphicsMemory = 1024;

    public static Platform Platform { get; set; } = Platform.Standalone;
    /// <summary>What a device says of its screen, where that is not the display that the window stands on.</summary>
    public static ScreenFacts? OwnScreen { get; set; }

    public static bool IsStandalone => Platform == Platform.Standalone;
    public static bool IsWebGL => Platform == Platform.WebGL;
    public static bool IsIOS => Platform == Platform.IOS;
    public static bool IsAndroid => Platform == Platform.Android;
    public static bool IsGoogleAndroid => IsAndroid;
    public static bool IsMobile => IsAndroid || IsIOS;
    public static bool HasSoftwareKeyboard => IsMobile;

    /// <summary>A mobile network is the only way out, and its traffic may cost money.</summary>
    public static bool IsOnCarrierNetwork => NetworkInterface.GetAllNetworkInterfaces()
        .Where(way => way is { OperationalStatus: OperationalStatus.Up, NetworkInterfaceType: not NetworkInterfaceType.Loopback })
        .Select(way => way.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2)
        .DefaultIfEmpty(false).All(isMobile => isMobile);

    public static float DPI => Screen.DPI;
    public static float DisplyWidthInches => Screen.Size.Width / DPI;
    public static float DisplayHeightInches => Screen.Size.Height / DPI;
    public static float DisplayDiagonalInches => Screen.DiagonalInches;
    /// <summary>Width by height of what the game fills.</summary>
    public static float ScreenRatio => (float)GameLoop.Current.Window.Size.Width / GameLoop.Current.Window.Size.Height;
    /// <summary>The shorter side by the longer one.</summary>
    public static float OrientationIndependentScreenRatio => Math.Min(ScreenRatio, 1 / ScreenRatio);
    public static bool Is4to3AspectRatio => Screen.Is4to3AspectRatio;
    public static bool IsTablet => Screen.IsTablet;
    public static bool IsSdDevice => Screen.IsSdDevice;
    public static bool AllowHD => Screen.AllowHD;

    /// <summary>Turns a device that is held the other way.</summary>
    public static void Turn(DeviceOrientation orientation)
    {
        var window = GameLoop.Current.Window;
        bool isUpright = window.Size.Height > window.Size.Width;
        if (isUpright != (orientation == DeviceOrientation.Portrait)) window.SetMode(new(window.Size.Height, window.Size.Width), false);
    }

    private static ScreenFacts Screen
    {
        get
        {
            if (OwnScreen is { } own) return own;
            var window = GameLoop.Current.Window;
            return new(window.DisplaySize, window.DotsPerInch, window.VideoMemory > 0 ? window.VideoMemory : UnknownGraphicsMemory);
        }
    }
}

/// <summary>What follows from the size of a screen in pixels and from its graphics memory in megabytes, where 0 is unknown.</summary>
public readonly record struct ScreenFacts(SKSizeI Size, float DPI, int GraphicsMemory)
{
    private const float MinTabletDiagonalInches = 6.6f;
    private const float MaxTabletScreenRatio = 1.78f;

    private int Longer => Math.Max(Size.Width, Size.Height);
    private int Shorter => Math.Min(Size.Width, Size.Height);

    public float DiagonalInches => MathF.Sqrt((float)Longer * Longer + (float)Shorter * Shorter) / DPI;
    public bool Is4to3AspectRatio => (float)Shorter / Longer >= 0.749f;
    public bool IsTablet => DiagonalInches >= MinTabletDiagonalInches && (float)Longer / Shorter <= MaxTabletScreenRatio;
    public bool IsSdDevice => Longer <= 1366 || GraphicsMemory < 513;
    public bool AllowHD => Longer > 1024 && GraphicsMemory is (0 or > 512);
}
