/*
 * Builds the parts of the dungeon screen once and arranges them anew for what is on show.
 * BuildLayout nests the parts and wires the fight button; Arrange measures the text, stacks text,
 * previews and offer into a panel that grows upwards from the bottom of the grid, and then places
 * the figures on its upper edge. Arrange reads the Shown flags and the description, so
 * DungeonScreen calls it after setting both.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonScreen
{
    private const int PreviewCount = 5;
    private const float Width = Upright.Pane - 12, Inset = 60, Inner = Width - 2 * Inset, AboveText = 72, LargestFoe = 620;
    /// <summary>
    /// The distance between the left edges of two previews, chosen so that the last one ends where
    /// the row of Inner - 24 ends.
    /// </summary>
    private const float PreviewStep = (Inner - 24 - DungeonMonsterPreviewUI.Side) / (PreviewCount - 1);

    private readonly float _titleTop = ScreenManager.IsPortrait ? 28 : StageGrid.Top;
    private readonly DungeonPlace _place = new();
    private readonly Group _content = new(), _monsterContent = new(), _monsterPreviewContainer = new();
    private readonly Panel _panel = new();
    private readonly Ribbon _titleText = new(), _nameBand = new(cloth: Dye.Fir);
    private readonly FoeFigure _monster = new();
    private readonly Caption _monsterNameText = new("", 42);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _classIcon = new(Sign.Warrior, 60) { TakesHits = true }, _beaten = new(Sign.Check, 200);
    private readonly Image _elementalIcon = new() { PreserveAspect = true, TakesHits = true }, _keepers = new() { PreserveAspect = true };
    private readonly Image[] _frameElementalIcons = [new(), new()];
    private readonly Paragraph _descriptionText = new Paragraph("", ScreenManager.IsPortrait ? 34 : 30).Centered();
    private readonly Image _chain = new() { Color = Dye.Brass };
    private readonly DungeonMonsterPreviewUI[] _monsterPreviews =
    [
        .. Enumerable.Range(0, PreviewCount).Select(i => new DungeonMonsterPreviewUI(isNext: i == PreviewCount / 2))
    ];
    private readonly FightOffer _offer = new(Inner);

    /// <summary>
    /// Both orientations are laid out by BuildLayout and Arrange, which is why LayOutUpright below
    /// has nothing to do.
    /// </summary>
    protected override StagePage UprightPage => StagePage.Left;

    /// <summary>
    /// The foe stands in his place behind a panel with his story, his neighbours and the way in. Messages put the two keepers there.
    /// </summary>
    protected override Node BuildLayout()
    {
        _monsterPreviewContainer.With(_chain);
        for (int i = 0; i < PreviewCount; i++) _monsterPreviewContainer.With(_monsterPreviews[i].At(i * PreviewStep, 0));
        _offer.OkButton.OnClick(OnOkButtonClicked);
        _nameBand.With(_level.At(104, 18), _monsterNameText.Fill(186, 8, 186, 24), _classIcon.At(Width - 60 - 160, 14));
        _content.At(StageGrid.X(0) + (ScreenManager.IsPortrait ? 6 : 18), 0, Width, StageGrid.Height).With(
            _monsterContent.Fill().With(_monster, _beaten, _frameElementalIcons[0], _elementalIcon), _keepers,
            _panel.With(_descriptionText, _monsterPreviewContainer, _offer), _nameBand);
        if (ScreenManager.IsPortrait) _content.Node.Add(new FollowsBottomBar());
        // The second elemental frame and the title lie on the stage itself and not in the content,
        // so they need its left offset added and their own Shown flag.
        return new Stage(
            new Backdrop(_place) { Shade = 0.12f, Shown = ScreenManager.IsPortrait },
            _content, _frameElementalIcons[1], _titleText.At(_content.Rect.OffsetMin.X, _titleTop, Width, 104));
    }

    protected override void LayOutUpright(Node stage) { }

    protected override void SetBottomContent(FramePanel framePanel) => _offer.FillBar(framePanel, OnCloseClicked);

    /// <summary>The panel is as high as what it holds, and whoever stands behind it takes the room that is left.</summary>
    private void Arrange()
    {
        float textHeight = _descriptionText.Measure(_descriptionText.Text, Inner).Y + 2, y = AboveText + textHeight + Gap.Group;
        _descriptionText.At(Inset, AboveText, Inner, textHeight);
        // Moves the row by half a step for each preview that is missing on one side more than on
        // the other. With two more missing at the right, it goes one whole step to the right and
        // the rest stand centred.
        _monsterPreviewContainer.At(Inset + 12 + _previewsAside * PreviewStep / 2, y + 4, Inner - 24, DungeonMonsterPreviewUI.Side);
        // Hidden previews still get a place but take up no height, so the offer moves up.
        if (_monsterPreviewContainer.Shown) y += DungeonMonsterPreviewUI.Side + Gap.Group + 4;
        _offer.At(Inset, y);
        // The panel hangs from its lower edge: more text moves its top, and with it the name band
        // and all that stands behind.
        float height = y + (_offer.Shown ? FightOffer.Height + 52 : 44), top = StageGrid.Bottom - height;
        _panel.At(0, top, Width, height);
        _nameBand.At(30, top - 40, Width - 60, 104);

        // The foe stands 26 above the panel and shrinks when a long text leaves less than 620
        // below the title.
        float feet = top - 26, side = Math.Min(LargestFoe, feet - _titleTop - 96);
        _monster.At(Width - side - (ScreenManager.IsPortrait ? 110 : 50), feet - side, side, side);
        _beaten.At(Width - 280, feet - 240);
        _keepers.At(8, feet - 584, Width - 16, 575);
        _elementalIcon.At(Width - 130, feet - 150, 96, 96);
        _frameElementalIcons[0].At(110, top - 196, Width - 220, 170).Rect.Scale = new(1);
        _frameElementalIcons[1].At(_content.Rect.OffsetMin.X + 110, _titleTop + 64, Width - 220, 130).Rect.Scale = new(1);
    }

    /// <summary>Joins the previews from the first that is shown to the last.</summary>
    private void PlaceChain(int first, int last) =>
        _chain.At(first * PreviewStep + 20, DungeonMonsterPreviewUI.Side / 2 - 3, Math.Max(0, last - first) * PreviewStep, 6);
}
