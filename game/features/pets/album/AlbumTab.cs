/*
 * Draws the bookmark of one collection and remembers which one it stands for. The constructor
 * builds it standing or lying to suit the window, and the screen calls Show at each change of
 * collection to swap the cloth and move the mark.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The bookmark of a collection. The chosen one is pulled a little out of the book.</summary>
public sealed class AlbumTab : VantorButton
{
    private const float Length = 260, Breadth = 140, Pull = 24;

    private static readonly SKColor Dimmed = new(215, 205, 205);

    private readonly Group _mark = new();
    private readonly Image _cloth = new();

    public AlbumTab(AlbumType collection, Sign sign)
    {
        // Monster gives album_tab_monster for the caption and album_tab_monster_info for the
        // tooltip.
        string name = "album_tab_" + collection.ToString().ToLowerInvariant();
        (Collection, Target, NoChildDisabledState) = (collection, _cloth, true);
        ToolTip = Node.Add(new ToolTip { ToolTipTextID = name + "_info" });
        if (ScreenManager.IsPortrait)
        {
            // It stands on end, and most of it is in the book.
            this.Sized(120, 110).With(_mark.Fill().With(_cloth.At(60 - 110, 110 - 60 - 6, 220, 120), new Icon(sign, 60).At(30, 20)));
            // Turned about its centre at (60, 104), the 220 by 120 cloth reaches far below the
            // button's height of 110.
            _cloth.Rect.Turn = 90;
        }
        else
            this.Sized(Length, Breadth).With(_mark.Fill().With(
                _cloth.Fill(), new Icon(sign, 62).At(114, 20), new Caption(name, Sizes.Number).At(72, 78, 146, 40)));
    }

    public AlbumType Collection { get; }

    public ToolTip ToolTip { get; }

    public void Show(Sprite? cloth, bool isChosen)
    {
        (_cloth.Sprite, _cloth.Color) = (cloth, isChosen ? SKColors.White : Dimmed);
        // Only the mark moves, by 24 sideways or by 8 in an upright window; the button itself
        // stays put.
        float pushedIn = isChosen ? 0 : Pull;
        _mark.Rect.Position = ScreenManager.IsPortrait ? new(0, -pushedIn / 3) : new(-pushedIn, 0);
    }
}
