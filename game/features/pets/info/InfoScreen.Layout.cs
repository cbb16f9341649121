/*
 * Builds and places the parts of the info dialog, for a wide stage and for an upright one.
 * BuildLayout assembles the tree once with the measures of the wide stage, and LayOutUpright only
 * moves the same parts to other places. PlaceFigure then fits the header image into the frame that
 * PlacePicture has sized, and FadeEdges tints the two gradients by how far the chapters are
 * scrolled.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InfoScreen
{
    /// <summary>
    /// Chapters is the left edge of the right half: 66 + 480 + 56 = 602.
    /// </summary>
    private const float Width = 1720, Height = 1188, Inset = 66, HeadWidth = 480, PictureHeight = 804, Chapters = Inset + HeadWidth + 56;
    private const float HeaderHeight = 290, UprightPicture = 260, Fade = 64, Rim = 12;

    private static readonly SKColor Paper = new(0xFFE6D0A0);

    private readonly Image _headerImage = new() { PreserveAspect = true }, _headerBackground = new();
    private readonly Group _picture = new();
    private readonly Ribbon _headerTitle = new();
    private readonly Paragraph _headerText = new Paragraph().Centered();
    private readonly PoolingAccordionMenu _accordionMenu = new();
    private readonly Image _gradientTop = new(SpriteProvider.LinearGradientTop) { Color = Paper };
    private readonly Image _gradientBottom = new(SpriteProvider.LinearGradientBottom) { Color = Paper };
    private readonly Group _chapters = new();
    private readonly Scroller _scrollRect;
    private readonly Parchment _sheet = new();
    private readonly Tool _exitButton = new(Sign.Close);

    /// <summary>
    /// The scroller needs the menu, and a field initializer cannot refer to another instance field,
    /// so it is made here.
    /// </summary>
    public InfoScreen() => _scrollRect = new Scroller(_accordionMenu);

    /// <summary>What is explained stands at the left. The chapters at the right scroll together.</summary>
    protected override Node BuildLayout()
    {
        var view = new Group().With(_headerBackground, _headerImage);
        view.Node.Add(new Mask());
        _picture.With(view.Fill(Rim), Artwork.Frame("rim").Fill());
        PlacePicture(HeadWidth, PictureHeight);
        _chapters.With(_scrollRect.Fill(), Edge(_gradientTop, 1), Edge(_gradientBottom, 0));
        _sheet.With(
            _picture, _headerTitle.At(Inset - 24, Inset + PictureHeight - 44, HeadWidth + 48, 104),
            _headerText.At(Inset + 8, Inset + PictureHeight + 76, HeadWidth - 16, 150),
            _chapters.Fill(Chapters, Inset + 24, Inset, Inset), _exitButton.OnCorner().OnClick(OnCloseClicked));
        return new Stage(new Veil(), _sheet.At(StageGrid.Middle - Width / 2, (StageGrid.Height - Height) / 2, Width, Height));
    }

    /// <summary>Picture and introduction stand side by side, and the chapters below them.</summary>
    protected override void LayOutUpright(Node stage)
    {
        // The title and the introduction share what is left of the pane to the right of the
        // picture.
        const float beside = Inset + UprightPicture + Gap.Row, width = Upright.Pane - beside - Inset;
        _sheet.OnPage(60, StageGrid.Bottom);
        PlacePicture(UprightPicture, HeaderHeight);
        _headerTitle.At(beside - 8, Inset + 8, width + 24, 104);
        _headerText.At(beside + Gap.Row, Inset + 128, width - Gap.Group, 160);
        _chapters.Fill(Inset - 10, Inset + HeaderHeight + Gap.Group, Inset - 10, Inset);
    }

    /// <summary>The background is a square, of which the frame shows the middle.</summary>
    private void PlacePicture(float width, float height)
    {
        _picture.At(Inset, Inset, width, height);
        // Rim is taken off because the view lies that far inside the picture. At 480 by 804 the
        // square of 804 starts at (480 - 804) / 2 - 12 = -174, which centres it on the frame.
        _headerBackground.At((width - height) / 2 - Rim, -Rim, height, height);
    }

    /// <summary>
    /// Heroes fill little more than half of their pictures, and monsters nearly all of them. A hero stands in the middle with what is in
    /// his hands.
    /// </summary>
    private void PlaceFigure(InfoType type)
    {
        // The shift to the side is a share of the image's size. Null marks a subject that is not a
        // hero, and it also selects the other measures below.
        float? aside = type switch { InfoType.Druid => -0.088f, InfoType.Bard => -0.122f, InfoType.Battlemage => 0.045f, _ => null };
        float width = _picture.Rect.Width, height = _picture.Rect.Height;
        // In the wide frame of 480 by 804 a hero gets min(724.8, 964.8) = 724.8 and a monster
        // 578.9. In the upright one of 260 by 290 the height limits the hero, to 348.
        float size = aside == null ? 0.72f * height : Math.Min(1.51f * width, 1.2f * height), sunk = aside == null ? 0 : 0.12f * size;
        // A hero is sunk by 12% of his size, so his lower edge passes the foot of the view and the
        // mask cuts it off. A monster ends a little above the foot.
        _headerImage.At((width - size) / 2 - Rim + (aside ?? 0) * size, height * 0.97f - 2 * Rim - size + sunk, size, size);
    }

    private static Image Edge(Image gradient, float side)
    {
        var rect = gradient.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new(0, side), new(1, side), new(0.5f, side), new(0, Fade));
        return gradient;
    }

    /// <summary>The chapters fade out towards an edge beyond which they go on.</summary>
    private void FadeEdges()
    {
        // Above is the length scrolled past the top, below what remains under the viewport. With
        // 1000 of content, 700 of viewport and 32 scrolled, the top gradient is at half strength
        // and the lower one at full. Content shorter than the viewport makes below negative, which
        // the clamp turns into 0.
        float above = _accordionMenu.Rect.Position.Y, below = _accordionMenu.Rect.Height - _scrollRect.Viewport.Rect.Height - above;
        _gradientTop.Tint = new(1, 1, 1, Math.Clamp(above / Fade, 0, 1));
        _gradientBottom.Tint = new(1, 1, 1, Math.Clamp(below / Fade, 0, 1));
    }
}
