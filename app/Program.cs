using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

using var display = new BitmapDisplay(1280, 720);
var loop = new GameLoop(TimeProvider.System, display);
loop.Frame();
