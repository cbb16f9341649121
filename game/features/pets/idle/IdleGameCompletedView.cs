/*
 * Builds and animates the closing scene of the idle game, laid out upright or wide as the window
 * stands when the view is constructed. The constructor places the pieces; each showing then runs
 * OnShown, which refills the rune total and the players through Setup and starts the routine Open.
 * The pictures come by a way of their own: Setup hands Paint to the content loader. The owning
 * screen has to set ShowWinAnimation and FadeInDelay before it shows the view, because the opening
 * takes them up from there.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The end of the idle game: the great rune, a banner with the whole band, and the two shopkeepers up to their chins in runes.</summary>
public sealed class IdleGameCompletedView : Component
{
    private const float FadeLength = 1, RolloutDelay = 0.3f;

    private readonly IdleGameScreen _parent;
    private readonly Image _topRune = new(), _topRuneBackgroundGlow = new(), _harnock = new() { IsMirrored = true }, _zindle = new();
    private readonly Image _topRuneBeams = new(Artwork.Particle("rays")) { Color = Caption.Cream.WithAlpha(150) };
    // In a very wide window the heap goes on at both sides.
    private readonly Image[] _heap = [new() { IsMirrored = true }, new(), new() { IsMirrored = true }];
    private readonly Image _runeAmountBackground = Artwork.Frame("plate");
    private readonly Caption _runeAmountText = new("", Sizes.Ribbon);
    private readonly Group _panel = new(), _banner = new(), _keepers = new(), _bottomRunes = new();
    private readonly TransformingBanner _transformingBanner = new();
    private readonly IdleGameCompletedItem[] _itemsCompleted =
        [.. Enumerable.Range(0, IdleGameScreen.Players).Select(_ => new IdleGameCompletedItem())];
    private Routine? _opening;

    public IdleGameCompletedView(IdleGameScreen parent)
    {
        const float middle = StageGrid.Middle;
        _parent = parent;
        bool isUpright = ScreenManager.IsPortrait;
        // Upright the sign of the screen has the head to itself, and the keepers look over the board.
        var (top, width, keeper, aside, chin) = isUpright ? (130f, Upright.Pane, 430f, 320f, 510f) : (30f, 1100f, 660f, 745f, 1270f);
        // Zindle's ears are wider than Harnock's hair.
        float forEars = isUpright ? 0 : 70;
        // Five to a row: item 7 is in column 2 of row 1, at x 22 + 2 * 204 = 430 and y 54 + 256 =
        // 310. The boxes are 240 wide but 204 apart, so neighbours overlap by 36.
        foreach (var (i, item) in _itemsCompleted.Index())
            _transformingBanner.BackgroundOpened.With(item.At(22 + i % 5 * 204, 54 + i / 5 * 256, 240, 240));
        _transformingBanner.Rect.Scale = new(isUpright ? 0.8f : 1);
        _transformingBanner.Rect.Pivot = new(0.5f, 1);
        _topRuneBeams.Node.Add(new Beams(_topRuneBeams));
        this.With(
            _topRuneBeams.At(middle - 340, top - 190, 680, 680), _topRuneBackgroundGlow.At(middle - 280, top - 130, 560, 560),
            _keepers.Fill().With(
                _harnock.At(middle - aside - keeper / 2, chin - keeper, keeper, keeper),
                _zindle.At(middle + aside - forEars - keeper / 2, chin - keeper, keeper, keeper)),
            _banner.Fill().With(_transformingBanner.At(middle - _transformingBanner.Rect.Width / 2, top + 600)),
            _panel.Fill().With(new Board(
                new Caption("idle_game_completed_title", Sizes.Ribbon).At(40, 50, width - 80, 60),
                new Paragraph("idle_game_completed_text").Centered().At(50, 112, width - 100, 100)).At(middle - width / 2, top + 350, width, 246)),
            _topRune.At(middle - 160, top - 6, 320, 320),
            _runeAmountBackground.At(middle - 380, top + 306, 760, 84).With(_runeAmountText.Fill(24, 0, 24, 4)),
            _bottomRunes.At(StageGrid.Left, StageGrid.Height - 300, StageGrid.Width, 300));
        // Puts the three at -1, 0 and +1 stage widths. The outer two are mirrored, so at both
        // seams an edge of the picture meets itself.
        foreach (var (i, runes) in _heap.Index()) _bottomRunes.With(runes.At((i - 1) * StageGrid.Width, 0, StageGrid.Width, 300));
        if (isUpright) _bottomRunes.Node.Add(new FollowsBottomBar());
    }

    /// <summary>
    /// Static, so that the screen can preload the pictures before a view has been built.
    /// </summary>
    public static ContentIdentifier ContentIdentifier => ContentIdentifierHelper.GetIdentifier(typeof(IdleGameCompletedSprites));

    /// <summary>The next time it is shown, it comes in bit by bit.</summary>
    public bool ShowWinAnimation { get; set; } = true;

    public float FadeInDelay { get; set; }

    /// <summary>
    /// Also false before the first showing, when there is no routine yet. The screen ignores clicks
    /// on its coin while this is true.
    /// </summary>
    public bool IsInAnimation => _opening is { IsRunning: true };

    public void Setup()
    {
        _runeAmountText.Text = ResourceLocaHelper.LocalizeHugeNumber(_parent.GameModel.ArenaManager.RunesTotal);
        // The desks go through the same InitButton, so a player wears the jacket of his present
        // upgrade here, too.
        foreach (var (i, item) in _itemsCompleted.Index())
            IdleGameScreen.InitButton(_parent, _parent.MaterialPools.Gold, _parent.MaterialPools.Platin, item, i);
        ContentManager.LoadContent(ContentIdentifier, Paint);
    }

    private void Paint()
    {
        if (ContentManager.GetContent<IdleGameCompletedSprites>() is not { } sprites) return;
        (_topRune.Sprite, _topRuneBackgroundGlow.Sprite) = (sprites.TopRune, sprites.TopRuneBackgroundGlow);
        (_harnock.Sprite, _zindle.Sprite) = (sprites.Harnock, sprites.Zindle);
        foreach (var runes in _heap) runes.Sprite = sprites.BottomRunesBackground;
        _transformingBanner.Paint(sprites);
    }

    protected override void OnShown()
    {
        Setup();
        PollingSystem.Poll();
        _opening = Run(Open(ShowWinAnimation));
    }

    private IEnumerator<Wait> Open(bool fadesIn)
    {
        _transformingBanner.CanToggle = false;
        Reveal(fadesIn ? 0 : 1);
        // A celebration starts from the closed banner; a later visit keeps the state that the
        // banner had, without rolling.
        _transformingBanner.Set(!fadesIn && _transformingBanner.IsOpening, isInstant: true);
        if (fadesIn)
        {
            // With the screen's delay of 0.7 the banner unrolls after 0.7 + 1 + 0.3 = 2 seconds,
            // which is the length of the running game's own fade.
            yield return Wait.Seconds(FadeInDelay);
            yield return this.Move(FadeLength, Ease.Linear, Reveal).End;
            yield return Wait.Seconds(RolloutDelay);
            _transformingBanner.Set(open: true, isInstant: false);
        }
        _transformingBanner.CanToggle = true;
    }

    /// <summary>
    /// Sets the whole scene for a share from 0 to 1. At 0.5 the panel has an alpha of 0.5, the
    /// keepers one of 0.875, and the beams a scale of 0.65. The factors above 1 let the keepers be
    /// done at about 0.57 and the beams at about 0.77, and Min holds them at 1 from there.
    /// </summary>
    private void Reveal(float share)
    {
        (_topRune.Rect.Scale, _topRuneBeams.Rect.Scale) = (new(Ease.OutBack(share)), new(Math.Min(1, 1.3f * share)));
        _runeAmountBackground.Rect.Scale = _topRuneBackgroundGlow.Rect.Scale = new(share);
        _panel.Alpha = _banner.Alpha = share;
        _keepers.Alpha = _bottomRunes.Alpha = Math.Min(1, 1.75f * share);
    }

    /// <summary>Turns the light behind the rune, in steps.</summary>
    private sealed class Beams(Image rays) : Component, IFrameStep
    {
        private const int StepsPerSecond = 8;

        /// <summary>
        /// Goes on by 0.5 eight times a second, so a round of 720 steps takes 90 seconds. At 100
        /// seconds, 800 % 720 = 80 gives a turn of 40.
        /// </summary>
        public void Frame() => rays.Rect.Turn = (long)(Clock.GameTime * StepsPerSecond) % 720 / 2f;
    }
}
