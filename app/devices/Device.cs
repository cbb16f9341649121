using VantorGames.Core.Tools;
using VantorGames.Engine.Window;

namespace VantorGames.App.Devices;

/// <summary>What a device offers to a game beside its screen.</summary>
[Flags]
public enum Services
{
    Store = 1, SignOn = 2, Reminders = 4, Analytics = 8, RewardedVideos = 16, OfferWall = 32, Push = 64, SupportChat = 128, Attribution = 256,
    HostingPage = 512,
    Everywhere = Store | SignOn | Reminders | Analytics,
    // A hosting page brings videos, offer wall and support chat of its own.
    Desktop = Everywhere | OfferWall,
    Mobile = Everywhere | RewardedVideos | OfferWall | Push | SupportChat | Attribution
}

/// <summary>What the game believes that it runs on. Each of them is a window on this computer.</summary>
/// <param name="WindowSize">Of the window at the start, where the display has room for it.</param>
/// <param name="Screen">What the device says of its screen; without it the display of this computer counts.</param>
public sealed record Device(string Name, Platform Platform, Services Services, SKSizeI WindowSize, ScreenFacts? Screen = null)
{
    public static Device Desktop { get; } = new("desktop", Platform.Standalone, Services.Desktop, new(1280, 720));
    public static Device Phone { get; } = new("phone", Platform.Android, Services.Mobile, new(562, 1000), new(new(1080, 1920), 400, 2048));
    public static Device Tablet { get; } = new("tablet", Platform.Android, Services.Mobile, new(1280, 960), new(new(2048, 1536), 264, 2048));
    public static Device Web { get; } =
        new("web", Platform.WebGL, Services.Everywhere | Services.HostingPage, new(1280, 720));

    public static IReadOnlyList<Device> All { get; } = [Desktop, Phone, Tablet, Web];

    /// <summary>A device that is held in the hand may be turned, so its window has no longer side.</summary>
    public SKSizeI SmallestWindow => IsHandheld ? new(320, 320) : new(960, 540);
    /// <summary>For pictures that are taken without a window.</summary>
    public SKSizeI PictureSize => IsHandheld ? WindowSize : new(1920, 1080);

    private bool IsHandheld => Platform is Platform.Android or Platform.IOS;

    public static Device? Named(string name) => All.FirstOrDefault(device => device.Name == name);

    public bool Has(Services service) => Services.HasFlag(service);

    /// <summary>Makes the running game one of this device.</summary>
    public void Apply(GameLoop game)
    {
        DeviceInfo.Platform = Platform;
        DeviceInfo.OwnScreen = Screen;
        game.Input.MouseIsFinger = IsHandheld;
        Log.Info($"Device: {Name} with {Services}");
    }
}
