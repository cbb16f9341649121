using VantorGames.App;
using VantorGames.App.Devices;
using VantorGames.App.Gallery;
using VantorGames.App.Tour;
using VantorGames.Art;
using VantorGames.Art.Sound;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Storage;
using VantorGames.Engine.Window;
using VantorGames.HarnockAndZindle.Startup;

// Whoever wants to read every request and reply: HARNOCK_LOG=all ./play
if (Environment.GetEnvironmentVariable("HARNOCK_LOG") != "all") Log.Printed = LogLevel.Warning;

const string folder = "harnock-and-zindle";

if (TourOptions.Parse(args) is { } options)
{
    using var tour = new GuidedTour(options, UserFolders.Cache(folder));
    return tour.Run();
}

if (args is ["--sheets", var sheets, .. var bundles])
{
    ContactSheets.WriteAll(sheets, bundles);
    return 0;
}

if (args is ["--sounds", var recordings, .. var names])
{
    SoundSheets.WriteAll(recordings, names);
    return 0;
}

var device = Device.Named(args.SkipWhile(argument => argument != "--device").ElementAtOrDefault(1) ?? "") ?? Device.Desktop;
NativeHeap.ReturnPictures();
using var window = GameWindow.Open(AppInfo.LongName, device.WindowSize, device.SmallestWindow);
if (window == null)
{
    Log.Warning("Two ways out: a virtual screen (xvfb-run ./play), or no window at all (./play --tour DIR).");
    return 1;
}
using var display = new WindowDisplay(window, Environment.GetEnvironmentVariable("HARNOCK_DRAWING") != "memory");
using var loop = new GameLoop(TimeProvider.System, display, window);
using var speakers = SoundDevice.Open(loop.Sound);
using var host = new GameHost(loop, UserFolders.Settings(folder), UserFolders.Cache(folder), device: device);
if (args is ["--gallery"]) loop.Scene.Root.AddChild(new Gallery());
else GameScenes.Open(loop.Scenes);
window.Run(loop);
return 0;
