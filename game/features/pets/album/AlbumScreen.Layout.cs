/*
 * Builds the controls of the album and places them for a wide and for an upright window.
 * BuildLayout makes the wide arrangement and ties the controls to the handlers of the class;
 * LayOutUpright only moves the same controls and attaches nothing. ShowOverlayEffect is a short
 * flash that Flip uses when the book jumps between its ends.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class AlbumScreen
{
    // Measured on the painting of the book.
    private const float BookWidth = 1740, BookHeight = 1124, PagesLeft = 54, PagesTop = 8;
    private const float BookLeft = StageGrid.Left + 22, BookTop = 148, FlashSeconds = 0.2f;

    private readonly Image _background = new() { TakesHits = true };
    private readonly Book _album = new() { ShowsOneSide = ScreenManager.IsPortrait };
    private readonly Image _overlayImage = new() { IsPlate = true };
    private readonly Bar _count = new(Dye.Teal);
    private readonly AmountSlider _pageSlider = new() { WholeNumbers = true };
    private readonly Tool _previous = new(Sign.Previous), _next = new(Sign.Next);
    private readonly Board _foot = new();

    /// <summary>
    /// The order here is the order along the edge of the book in both layouts.
    /// </summary>
    private readonly AlbumTab[] _tabs =
    [
        new(AlbumType.Achievement, Sign.Honour), new(AlbumType.Monster, Sign.Raid), new(AlbumType.Item, Sign.Chest),
        new(AlbumType.Warrior, Sign.Warrior), new(AlbumType.Mage, Sign.Wizard), new(AlbumType.Scout, Sign.Scout), new(AlbumType.Legendary, Sign.Gem)
    ];

    /// <summary>The book lies open. Its collections are bookmarks at the right edge, and a board below it turns the pages.</summary>
    protected override Node BuildLayout()
    {
        var room = Upright.Room();
        room.Shade = 0.4f;
        var stage = new Stage(room, new Signboard(Sign.Album, "album_name"), _count.At(1620, 56, 700, 58), new ExitButton());
        // The tabs overlap the book by 48 and are added before it, so that it covers their inner
        // ends.
        foreach (var (i, tab) in _tabs.Index())
            stage.With(tab.At(BookLeft + BookWidth - 48, BookTop + 70 + i * 144).OnClick(() => CurrentAlbumType = tab.Collection));
        _album.PageClicked += Flip;
        return stage.With(
            _background.At(BookLeft, BookTop, BookWidth, BookHeight).With(
                _album.At(PagesLeft, PagesTop, 2 * AlbumPage.Width, AlbumPage.Height), _overlayImage.Fill(PagesLeft + 6, 46, PagesLeft + 6, 66)),
            _foot.At(BookLeft + 270, 1280, 1200, 124).With(
                _previous.At(30, 20).Tip("album_previous_page").OnClick(OnFlipLeftClicked),
                _pageSlider.Fill(140, 32, 140, 32).OnChange(OnPageSlide),
                _next.At(1200 - 30 - 88, 20).Tip("album_next_page").OnClick(OnFlipRightClicked)));
    }

    /// <summary>Only the right page is in sight, and the bookmarks stick out of its upper edge.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float right = Upright.Left + Upright.Pane, tabPitch = 124;
        _count.At(right - 540, 56, 540, 58);
        // The book's right edge ends up 8 beyond that of the pane, and the rest of its 1740 runs
        // off to the left.
        _background.At(right + 8 - BookWidth, 236);
        // Counted from the right edge: of seven tabs the first starts 888 before it and the last
        // 144.
        foreach (var (i, tab) in _tabs.Index()) tab.At(right - 20 - (_tabs.Length - i) * tabPitch, 144);
        _foot.AboveBar(1290);
        _previous.At(30, 16);
        _next.At(Upright.Pane - 30 - 88, 16);
        _pageSlider.Fill(140, 29, 140, 29);
    }

    private void ShowOverlayEffect()
    {
        _overlayImage.Shown = true;
        // The overlay fades from full to nothing and hides itself once passed reaches 1.
        _overlayImage.Move(FlashSeconds, Ease.Linear, passed =>
        {
            _overlayImage.SetAlpha(1 - passed);
            _overlayImage.Shown = passed < 1;
        });
    }
}
