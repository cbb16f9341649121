using VantorGames.Engine.Window;

namespace VantorGames.Core.UI.Components;

/// <summary>Pictures that take the place of the system's pointers. Arrow and hand click with their corner, the others with their middle.</summary>
public sealed record CustomCursor(Sprite DefaultCursor, Sprite PointerCursor, Sprite NotAllowed, Sprite GrabCursor, Sprite GrabbingCursor,
    Sprite TextEditCursor)
{
    private static readonly Vector2 Middle = new(16);

    public void ChangeCursor(string pointer) => GameLoop.Current.Window.Cursor = pointer switch
    {
        CursorManager.CursorHand => new(CursorShape.Hand, PointerCursor),
        CursorManager.CursorNotAllowed => new(CursorShape.NotAllowed, NotAllowed, Middle),
        CursorManager.CursorGrab => new(CursorShape.Grab, GrabCursor, Middle),
        CursorManager.CursorGrabbing => new(CursorShape.Grabbing, GrabbingCursor, Middle),
        CursorManager.CursorText => new(CursorShape.Text, TextEditCursor, Middle),
        CursorManager.CursorNone => Cursor.Default,
        _ => new(CursorShape.Arrow, DefaultCursor),
    };
}
