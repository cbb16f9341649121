/*
 * Builds the inside of one accordion tab from content handed over in reading order. The
 * constructor hangs an empty column into the tab, and each call of Add appends to it. Two fields
 * carry the state between calls: the section opened by the last title, and the row of trays still
 * open for numbers. Because of them the order of the calls decides where an element lands.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fills a chapter. A title begins a section, with its picture at the left; numbers that follow each other share rows of trays.</summary>
internal sealed class InfoPage
{
    private const float Figure = 230, UprightFigure = 170, NarrowestTray = 350;

    /// <summary>A chapter that has nothing but numbers shows them large.</summary>
    private static readonly (float Height, float Sign, float Words) Usual = (92, 64, Sizes.Note), Large = (144, 96, 36), LargeUpright = (132, 72, 30);

    private readonly Column _page;
    private Column? _section;
    /// <summary>
    /// Null means that the next number has to start a new row of trays.
    /// </summary>
    private Columns? _trays;

    public InfoPage(AccordionTab tab)
    {
        _page = new Column { Spacing = Gap.Group, Padding = new(Gap.Sign, Gap.Group, Gap.Sign, Gap.Group) };
        tab.Hold(_page);
    }

    /// <summary>A table takes the whole width.</summary>
    public void Add(AComplexInfoScreenContent table)
    {
        (_section, _trays) = (null, null);
        _page.With(table);
    }

    public void Add(InfoTabContent content, InfoText text)
    {
        // Whatever is not a number closes the row. Number, number, text, number therefore gives
        // two rows, with two trays and one.
        if (content.Type != InfoElementType.TooltipText) _trays = null;
        switch (content.Type)
        {
            case InfoElementType.Title:
                BeginSection(content.Image, text.Text);
                break;
            case InfoElementType.Text:
                (_section ?? _page).With(new Paragraph { Text = text.Text });
                break;
            case InfoElementType.TooltipText:
                // Upright there is no room for them beside the picture.
                if (_trays == null) (ScreenManager.IsPortrait ? _page : _section ?? _page).With(_trays = new Columns { Narrowest = NarrowestTray });
                // Without a title before it a number gets one of the large sizes, so a chapter
                // made only of numbers fills its page.
                _trays.With(TrayOf(content.Image, text, _section != null ? Usual : ScreenManager.IsPortrait ? LargeUpright : Large));
                break;
        }
    }

    private void BeginSection(ImageDefinition? picture, string title)
    {
        // The dividing line is left out for a section that opens the page, as there is nothing
        // above it to divide from.
        if (_page.Node.Children.Count > 0) _page.With(new Image { Color = Dye.Wine.WithAlpha(70) }.High(2));
        var caption = new Caption { Text = title }.ToLeft();
        _section = new Column(caption.High(52)) { Spacing = Gap.Sign };
        if (picture == null)
        {
            _page.With(_section);
            return;
        }
        // The size is read once, while the page is built. It sets the square for the picture, and
        // the section's column takes the rest of the line.
        float size = ScreenManager.IsPortrait ? UprightFigure : Figure;
        var light = PetLook.Shine();
        light.Color = Dye.Ochre;
        var figure = new Group().Sized(size, size).With(light.Fill(-Gap.Row), PictureOf(picture).Fill());
        _page.With(new Line(figure, _section.Grows()).Apart(Gap.Group).AtTop());
    }

    private static Tray TrayOf(ImageDefinition? sign, InfoText text, (float Height, float Sign, float Words) size)
    {
        var words = new Paragraph("", size.Words) { Text = text.Text, VerticalAlign = VerticalAlign.Middle };
        var tray = new Tray().Holding(new Edges(Gap.Row, Gap.Sign, Gap.Row, Gap.Sign),
            new Line(PictureOf(sign).Wide(size.Sign).High(size.Sign), words.Grows()).High(size.Height));
        if (text.Tooltip != null) tray.Node.Add(new ToolTip { GetText = () => text.Tooltip });
        return tray;
    }

    private static Image PictureOf(ImageDefinition? definition)
    {
        var image = new Image { PreserveAspect = true };
        if (definition != null) InfoScreenHelper.SetSprite(definition, image);
        return image;
    }
}
