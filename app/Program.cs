using VantorGames.Art;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

if (args is ["--sheets", var folder, .. var bundles])
{
    ContactSheets.WriteAll(folder, bundles);
    return;
}

using var display = new BitmapDisplay(1280, 720);
var loop = new GameLoop(TimeProvider.System, display);
loop.Frame();
