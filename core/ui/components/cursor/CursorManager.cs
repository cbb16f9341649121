/*
 * Routes pointer changes by name to one replaceable action, and does nothing while none is set.
 * The setters used for hovering pass through Set, which drops them during a drag, so controls
 * under a dragged object cannot replace the grabbing picture.
 */
namespace VantorGames.Core.UI.Components;

/// <summary>The pointer's picture, by the names that screens use for it.</summary>
public static class CursorManager
{
    public const string CursorDefault = "default";
    public const string CursorHand = "pointer";
    public const string CursorNotAllowed = "not-allowed";
    public const string CursorText = "text";
    public const string CursorGrab = "grab";
    public const string CursorGrabbing = "grabbing";
    public const string CursorNone = "none";

    /// <summary>Shows the picture of a name.</summary>
    public static Action<string>? ChangeCursorAction { get; set; }
    /// <summary>While something is dragged the picture stays.</summary>
    public static bool IsDragging { get; private set; }

    public static void SetDefault() => Set(CursorDefault);
    public static void SetHand() => Set(CursorHand);
    public static void SetNotAllowed() => Set(CursorNotAllowed);
    public static void SetText() => Set(CursorText);
    public static void SetGrab() => Set(CursorGrab);
    /// <summary>
    /// Goes around the drag check, so the change is passed on even during a drag.
    /// </summary>
    public static void SetNone() => ChangeCursor(CursorNone);

    public static void StartDragAndDrop()
    {
        IsDragging = true;
        ChangeCursor(CursorGrabbing);
    }

    public static void EndDragAndDrop()
    {
        // Must be cleared first, or Set would ignore the return to the default.
        IsDragging = false;
        SetDefault();
    }

    public static void SetCustomCursor(CustomCursor cursor)
    {
        ChangeCursorAction = cursor.ChangeCursor;
        // Applies the new pictures at once, unless a drag is running.
        SetDefault();
    }

    public static void ChangeCursor(string pointer) => ChangeCursorAction?.Invoke(pointer);

    private static void Set(string pointer)
    {
        if (!IsDragging) ChangeCursor(pointer);
    }
}
