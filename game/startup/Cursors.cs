/*
 * Sets the pointer of the game window from a cursor name: Show picks a system shape, and in the
 * browser, if the settings ask for it, swaps that for what Painted returns.
 */
using VantorGames.Engine.Window;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What the pointer looks like.</summary>
internal static class Cursors
{
    public static void Show(string name)
    {
        var window = GameLoop.Current.Window;
        // Visibility is separate from the shape: CursorNone hides the pointer but still gets the
        // arrow below, as does a name that is not listed.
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
        if (DeviceInfo.IsWebGL && GameModelManager.CurrentGameModel.Settings.UseCustomCursorGraphics) window.Cursor = Painted(window.Cursor);
    }

    /// <summary>The arrow and the hand have pictures of the game's own. Both click with their upper left corner.</summary>
    private static Cursor Painted(Cursor cursor) => cursor.Shape is CursorShape.Arrow or CursorShape.Hand
        ? cursor with { Picture = Artwork.Part(cursor.Shape == CursorShape.Hand ? "cursor_pointer" : "cursor_default"), HotSpot = new(2) }
        : cursor;
}
