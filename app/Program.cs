using VantorGames.App;
using VantorGames.App.Gallery;
using VantorGames.Engine.Window;

using var window = GameWindow.Open("Harnock & Zindle", new SKSizeI(1280, 720), new SKSizeI(960, 540));
if (window == null)
{
    Log.Info("Two ways out: a virtual screen (xvfb-run ./play), or no window at all (./play --tour DIR).");
    return 1;
}
using var display = new WindowDisplay(window, Environment.GetEnvironmentVariable("HARNOCK_DRAWING") != "memory");
using var loop = new GameLoop(TimeProvider.System, display, window);
using var rooms = new Rooms(loop);
if (args is ["--gallery"]) loop.Scene.Root.AddChild(new Gallery());
window.Run(loop);
return 0;
