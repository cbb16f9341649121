using VantorGames.Engine.Window;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What the pointer looks like: the system's shapes, or on a web page the game's own pictures if the player wants them.</summary>
internal static class Cursors
{
    public static void Choose(Settings settings)
    {
        if (DeviceInfo.IsWebGL && settings.UseCustomCursorGraphics)
        {
            CursorManager.SetCustomCursor(SpriteProvider.CustomCursor);
            return;
        }
        CursorManager.ChangeCursorAction = ShowSystemShape;
        CursorManager.SetDefault();
    }

    private static void ShowSystemShape(string pointer) => GameLoop.Current.Window.Cursor = new Cursor(pointer switch
    {
        CursorManager.CursorHand => CursorShape.Hand,
        CursorManager.CursorText => CursorShape.Text,
        CursorManager.CursorGrab => CursorShape.Grab,
        CursorManager.CursorGrabbing => CursorShape.Grabbing,
        CursorManager.CursorNotAllowed => CursorShape.NotAllowed,
        _ => CursorShape.Arrow,
    });
}
