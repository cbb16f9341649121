using VantorGames.Engine.Window;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What the pointer looks like.</summary>
internal static class Cursors
{
    public static void Show(string name)
    {
        var window = GameLoop.Current.Window;
        window.IsCursorVisible = name != CursorManager.CursorNone;
        window.Cursor = new Cursor(name switch
        {
            CursorManager.CursorHand => CursorShape.Hand,
            CursorManager.CursorText => CursorShape.Text,
            CursorManager.CursorGrab => CursorShape.Grab,
            CursorManager.CursorGrabbing => CursorShape.Grabbing,
            CursorManager.CursorNotAllowed => CursorShape.NotAllowed,
            _ => CursorShape.Arrow,
        });
    }
}
