/*
 * Builds the screen on which a fallen hero regains life: the cart and the soul before the
 * entrance, and a panel with the life bar, two refills, the button to go on and the statistics.
 * Pointing at a refill stores its gain in _previewedLife, and PreviewLife draws such a gain as a
 * pulsing stretch on the bar. Paint hands the pictures to the cart, the soul and both flasks.
 * Upright and wide layouts share the panel and differ in where it stands and which tools surround
 * it.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero has been wheeled out before the door, and the soul has been tied on.</summary>
public sealed partial class DungeonContinueScreen
{
    /// <summary>
    /// The inset at both ends of the bar, shared by the preview and the mark. With different
    /// insets, the same share of life would lie at different places on the two.
    /// </summary>
    private const float Trough = 19;

    private readonly Image _cart = new(), _soul = new();
    private readonly DotEntrance _background = new();
    private readonly Signboard _subTitle = new(Sign.Dungeons);
    private readonly Tool _playVideo = new Tool(Sign.Video).Tip("dot_video");
    private readonly DotModeBanner _banner = new();
    private readonly Caption _playerLifeText = new Caption("", 96).ToLeft();
    private readonly Label _lifeRegainText = new Label("dot_life_regain") { Role = Role.Good }.ToRight();
    private readonly Bar _lifeBar = new(Dye.Brick);
    private readonly Image _lifeFillIndicator = Artwork.Frame("bar_fill", Dye.Pale(Dye.Leaf));
    private readonly RefillTray _partial = new("dot_refill_partial_note", "dot_refill"), _full = new("dot_refill_full_note", "dot_refill_full");
    private readonly MainButton _continueButton = new();
    private readonly Hindrance _cantEnterText = new();
    private readonly DungeonStats _stats = new();
    private readonly Column _regain = new() { Spacing = 0 }, _lifeContainer = new(), _statsContainer = new();

    protected override Node BuildLayout()
    {
        // Upright, the panel hides the cart, and the soul looks over its edge.
        var soul = new FloatingThing(_soul, new(3, 9), 1.4f).At(930, 452, 276, 310);
        if (ScreenManager.IsPortrait) soul.At(350, 36);
        // A black glow serves as the shadow of the cart. It reaches from 1280 to 1450 down the
        // painting, and the cart ends at 1386, so its foot stands within the shadow.
        _background.Before(
            new Image(Artwork.Particle("glow")) { Color = new(0, 0, 0, 0.7f) }.At(400, 1280, 820, 170), _cart.At(490, 730, 690, 656), soul);
        // Each pass has its own gain, so each button previews its own refill. Leaving sets 0,
        // which PreviewLife takes as no preview.
        foreach (var (tray, gain) in new[] { (_partial, DungeonRuns.FlaskPercent), (_full, FullLife) })
            (tray.Button.OnEnterAction, tray.Button.OnExitAction) = (() => _previewedLife = gain, () => _previewedLife = 0);
        _partial.Button.OnClick(OnLifeRefillPartialClicked);
        _full.Button.OnClick(OnLifeRefillFullClicked);
        _lifeContainer.With(
            new Line(new Icon(Sign.Friend, 130), _playerLifeText.Grows(), _regain.With(new Label("dot_life_returns").ToRight(), _lifeRegainText)),
            LifeWithMark().High(100), new Heading("dot_life_hurry"), new Columns(_partial, _full),
            new Column(_continueButton.OnClick(OnContinueClicked), _cantEnterText) { Along = Align.Center }.High(124));
        _statsContainer.With(new Heading("dot_stats_title"), _stats);
        var pane = new Column(new Panel().Holding(new Edges(64, 100, 64, 60), _lifeContainer, _statsContainer)
            .With(_banner.AtUpperEdge(24, 900, DotModeBanner.Height)))
        { Along = Align.End };
        // The signboard, the exit and the tools for video, statistics and map are placed in the
        // wide layout alone. Upright, their fields exist without being part of the stage.
        if (ScreenManager.IsPortrait) return new Stage(_background, pane.AboveBar(StageGrid.Top), RunHead.Of(new DotTimeLeft()));
        return new Stage(
            _background, pane.OnColumns(6, 6), _subTitle, new ExitButton(),
            RunHead.Of(new DotTimeLeft(), _playVideo.OnClick(OnPlayVideoClicked),
                new Tool(Sign.Statistics).Tip("dot_stats_title").OnClick(OnToggleStatsClicked),
                new Tool(Sign.Flag).Tip("dot_map").OnClick(OnMapClicked)));
    }

    /// <summary>A line on the bar shows how much it takes to go in.</summary>
    private Group LifeWithMark()
    {
        // The cast has to come before the division, since whole numbers would give 0 for any share
        // below 1. A least of 25 out of 100 would put the mark at 0.25.
        const float least = (float)DungeonRuns.LeastPercent / FullLife;
        // The anchors set below shrink the mark to a strip without width at that share of the bar,
        // and its parts are measured from there. The line, 4 wide, starts at -2 to be centred on
        // it, and the note begins 12 to the right.
        var mark = new Group().With(new Image { Color = Caption.Cream }.At(-2, 12, 4, 76),
            new Note("dot_life_needed") { Values = [[$"{DungeonRuns.LeastPercent}"]] }.At(12, 58, 520, 40));
        (mark.Rect.AnchorMin, mark.Rect.AnchorMax, mark.Rect.SizeDelta) = (new(least, 0), new(least, 1), default);
        // Of the height of 100, the bar takes the upper 58 and leaves 42 for the note, which
        // starts at 58. The preview ends 57 above the bottom, so it lies 15 inside the bar both
        // above and below, and is 28 high.
        return new Group().With(
            _lifeBar.Fill(0, 0, 0, 42), new Stage(_lifeFillIndicator).Fill(Trough, 15, Trough, 57), new Stage(mark).Fill(Trough, 0, Trough, 0));
    }

    private void Paint(DotDeathSprites sprites) => (_cart.Sprite, _soul.Sprite, _partial.Flask.Sprite, _full.Flask.Sprite) =
        (sprites.Cart, sprites.Soul, sprites.Sip, sprites.Draught);

    /// <param name="share">Where a refill would take the bar; 0 for none.</param>
    private void PreviewLife(float share)
    {
        LiquidBar.Spread(_lifeFillIndicator, _lifeBar.Value, share);
        // The opacity is that of the wave at the moment of the call, so the stretch pulses only as
        // long as this is called again and again.
        if (share > 0) _lifeFillIndicator.Color = new(1, 1, 1, Wave.Between(0.2f, 0.8f, speed: 4));
    }

    /// <summary>A flask of life with what it gives and what it costs.</summary>
    private sealed class RefillTray : Column
    {
        private readonly Caption _gain = new("", Sizes.Ribbon) { Color = Roles.OnWood[Role.Good] };

        public RefillTray(string noteID, string buttonID)
        {
            // Set before the tray is put together, because the tray takes the button as a child;
            // Flask already exists through its initializer.
            Button = new WoodButton(buttonID);
            var light = new Image(Artwork.Particle("glow")) { Color = Dye.Brick };
            this.With(new Tray().Holding(new Edges(10, 12, 10, 16),
                new Column(Flow.InMiddle(200, 200, light, new FloatingThing(Flask, new(0, 5), 1.1f)), _gain, new Note(noteID).Centered()).Apart(0),
                Button));
        }

        public Image Flask { get; } = new();
        public WoodButton Button { get; }

        /// <summary>
        /// The gain is a whole percentage, so 25 reads as +25%, and the price is counted in
        /// mushrooms.
        /// </summary>
        public void Show(int percent, long price) => (_gain.Text, Button.Price) = ($"+{percent}%", Price.Mushrooms(price));
    }
}
