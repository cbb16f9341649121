/*
 * Draws a sign at the pointer in place of the system cursor. SetIcon chooses the sign and hides or
 * restores the system cursor, and Frame keeps the sign on the pointer as long as one is set. The
 * static methods hold no state and can dress any other image with the same signs.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

public enum DotIconType { None = 0, ArrowLeft = 1, ArrowRight = 2, ArrowForward = 3, Interact = 4, MapInteract = 5, Fight = 6, Flee = 7, Coin = 8 }

/// <summary>A sign that takes the place of the pointer, and says what a click would do.</summary>
public sealed class CursorComponent : Component, IFrameStep
{
    private const float Size = 120;
    private static readonly Vector2 BesideMap = new(25, -90);

    private readonly Image _cursorImage = new() { Shown = false };
    private DotIconType _currentIconType;

    public CursorComponent() => this.With(_cursorImage.Sized(Size, Size));

    private static bool HasSystemCursor => DeviceInfo.IsStandalone || DeviceInfo.IsWebGL;

    /// <summary>The arrow points to the left.</summary>
    public static Sprite PictureOf(DotIconType type) => type switch
    {
        DotIconType.ArrowLeft or DotIconType.ArrowRight or DotIconType.ArrowForward => Picture("arrow"),
        DotIconType.Interact => Picture("interact"),
        DotIconType.MapInteract => Picture("map_interact"),
        DotIconType.Fight => Artwork.Of(Sign.Attack),
        DotIconType.Flee => Artwork.Of(Sign.Speed),
        DotIconType.Coin => Artwork.Of(Sign.Gold),
        _ => SpriteProvider.DefaultSprite,
    };

    /// <summary>Puts the sign on any image, turned as it must be.</summary>
    public static void Show(Image image, DotIconType type)
    {
        (image.Sprite, image.Shown) = (PictureOf(type), type != DotIconType.None);
        (image.IsMirrored, image.Rect.Turn) = (type == DotIconType.ArrowRight, type == DotIconType.ArrowForward ? -90 : 0);
    }

    public void SetIcon(DotIconType type)
    {
        // The type is stored before SetCursorPosition runs, because that reads it to decide on the
        // offset.
        Show(_cursorImage, _currentIconType = type);
        // Only desktop and web have a system cursor to hide; elsewhere just the sign is moved.
        if (HasSystemCursor) GameLoop.Current.Window.IsCursorVisible = type == DotIconType.None;
        if (type != DotIconType.None) SetCursorPosition();
        else if (HasSystemCursor) CursorManager.SetDefault();
    }

    public void SetCursorPosition()
    {
        if (HasSystemCursor) CursorManager.SetNone();
        var game = GameLoop.Current;
        _cursorImage.Rect.WorldPosition = game.InScene(game.Input.Pointer);
        // The offset does not add up from frame to frame, because the line above sets the position
        // afresh each time.
        if (_currentIconType == DotIconType.MapInteract) _cursorImage.Rect.Position += BesideMap;
    }

    public void Frame()
    {
        if (_currentIconType != DotIconType.None) SetCursorPosition();
    }

    protected override void OnHidden()
    {
        // A hidden component must not leave the player without a pointer, so the sign is given up
        // and the system cursor comes back.
        if (_currentIconType != DotIconType.None) SetIcon(DotIconType.None);
    }

    private static Sprite Picture(string name) => Artwork.Get("dot/cursors", name);
}
