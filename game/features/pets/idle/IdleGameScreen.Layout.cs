/*
 * Builds the pieces of the screen and places them for a wide or an upright window. BuildLayout
 * assembles the stage for both and, in a wide one, sets the band on two floors; LayOutUpright
 * rearranges the same pieces and puts the band on scrolled storeys. The paintings get their
 * sprites when the screen opens, not here. The closing view is made on demand by
 * CreateCompletedView, inside a group that is kept ready for it, and ShowRunning fades the game by
 * alpha while it shades the scene.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class IdleGameScreen
{
    // Measured on the paintings of the stand.
    private const float FirstFloor = 456, FloorDistance = 544, Step = 389, StoreyHeight = 560, StoreyFloor = 296, StoreyStep = 470,
        PostRoom = 100, RidgeRoom = 50;
    /// <summary>
    /// FootInset centres a button in the height of the foot: (136 - 80) / 2 = 28.
    /// </summary>
    private const float CompletedShade = 0.62f, FootHeight = 136, FootButton = 80, FootInset = (FootHeight - FootButton) / 2;

    private readonly Backdrop _scene = new();
    private readonly Node _overlays = new() { Name = "overlays" };
    private readonly Image _stand = new() { TakesHits = true };
    /// <summary>
    /// Ten players make five storeys upright. In a wide window the array is empty, so the loops
    /// over it do nothing.
    /// </summary>
    private readonly Image[] _storeys =
    [
        .. Enumerable.Range(0, ScreenManager.IsPortrait ? Players / 2 : 0).Select(_ => new Image { TakesHits = true })
    ];
    private readonly Group _running = new(), _counter = new();
    private readonly IdleGameItem[] _buttons = [.. Enumerable.Range(0, Players).Select(_ => new IdleGameItem())];
    private readonly Caption _moneyText = new Caption("", 44).ToLeft();
    private readonly Label _moneyPerSecondText = new("", Sizes.Note) { Role = Role.Good };
    private readonly IdleGameRuneBar _runeBar = new("idle_game_runes_info_1", "idle_game_runes_info_2");
    private readonly Tool _coin = new(Sign.LuckyCoin), _cheat = new(Sign.Plus, 60);
    /// <summary>
    /// Does not play by itself, because TurnCoin picks the frame from the progress of the
    /// transition.
    /// </summary>
    private readonly SpriteFrameAnimation _coinAnimator = new() { AutoPlay = false };
    private readonly GrayscaleImage _merchantImage = new() { Brightness = 1.5f };
    private readonly WoodButton _merchantButton = new("idle_game_visit_merchant"), _multiplierButton = new(), _prestigeButton = new();
    private readonly Paragraph _merchantTimer = new("", Sizes.Note) { VerticalAlign = VerticalAlign.Middle };
    private readonly Board _foot = new();
    private readonly Group _end = new();
    /// <summary>
    /// Null until the end is shown for the first time, so whoever uses it has to ask first.
    /// </summary>
    private IdleGameCompletedView? _completedView;

    /// <summary>The band on two floors of a stand in the arena. Below each player hangs what he earns and what his next level costs.</summary>
    protected override Node BuildLayout()
    {
        Node.Add(MaterialPools.Gold);
        Node.Add(MaterialPools.Platin);
        _coin.Icon!.Sized(72, 72).Node.Add(_coinAnimator);
        _scene.Picture.With(_overlays);
        _overlays.Rect.Stretch();
        _multiplierButton.OnRightClick.Bind(OnMultiplierRightClicked);
        // The gain can change while the screen is open, so the tip works out its text when it is
        // asked for.
        _prestigeButton.Node.Add(new ToolTip
        {
            GetText = () => LocaProvider.Localize("idle_game_sacrifice_info",
                ResourceLocaHelper.LocalizeRunesIconFirst(Manager.RunesGainedWhenUpgradingNow).MakeWhite())
        });
        // In the scene but not on its painting, which grows with the window while the desks do not.
        _scene.Node.AddChild(ScreenManager.IsPortrait
            ? _stand.Sized(Upright.Width, StageGrid.Height)
            : _stand.Sized(StageGrid.Width + 2 * PostRoom, StageGrid.Height + 2 * RidgeRoom)).ToBack();
        // Sent back after the stand and therefore behind it; in the other order the painting would
        // cover the stand.
        _scene.Picture.Node.ToBack();
        if (!ScreenManager.IsPortrait) PlaceBand();
        // The closing view, the sign and the coin are outside _running, so they stay when the game
        // is faded and hidden.
        return new Stage(
            _scene,
            _running.Fill().With(
                _counter.At(1110, 28, 640, 116).Tip("idle_game_notes_info").With(
                    Artwork.Frame("plate").Fill(), new Image(BandSprites.Notes).At(18, 22, 72, 72),
                    _moneyText.Fill(104, 10, 20, 50), _moneyPerSecondText.Fill(104, 62, 20, 14),
                    _cheat.At(570, 28).OnClick(() => OnIdleCheatClicked(1))),
                _runeBar.At(1766, 42, 522, 88),
                _foot.OnColumns(0, 12, top: StageGrid.Bottom - FootHeight).With(
                    _merchantImage.At(0, -96, 210, 210), _merchantButton.At(190, FootInset, 280, FootButton).OnClick(OnMerchantClicked),
                    _merchantTimer.At(490, 26, 240, 84),
                    _multiplierButton.At(800, FootInset, 380, FootButton).Tip("idle_game_amount_info").OnClick(OnMultiplierClicked),
                    _prestigeButton.At(StageGrid.Span(12) - 36 - 520, FootInset, 520, FootButton).OnClick(OnPrestigeClicked))),
            _end.Fill(),
            new Signboard(Sign.Bard, "idle_game_title"),
            _coin.At(2304, 40).Tip("arena_coin").OnClick(OnCoinClicked), new ExitButton());
    }

    private void PlaceBand()
    {
        // Player 7 is the third on the second floor: 2 * 389 = 778 to the right of the first
        // column, with his top at 456 + 544 - 300 = 700. Taking off AboveFloor brings the floor
        // line inside his box to the painted floor at 1000.
        foreach (var (i, row) in _buttons.Index())
            _running.With(row.At(StageGrid.X(0) + i % PerFloor * Step, FirstFloor + i / PerFloor * FloorDistance - IdleGameItem.AboveFloor));
    }

    /// <summary>Two players to a floor, and the floors are scrolled. The switch in the bar stands for the coin.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float left = StageGrid.Middle - Upright.Width / 2, top = 272, footTop = StageGrid.Bottom + 8 - FootHeight;
        // Five storeys of 560 make 2800 to scroll through.
        var floors = new Group().High(_storeys.Length * StoreyHeight);
        foreach (var (i, storey) in _storeys.Index()) floors.With(storey.At(0, i * StoreyHeight, Upright.Width, StoreyHeight));
        // The columns lie 235 to the left and right of the middle, from (0 - 0.5) * 470 and (1 -
        // 0.5) * 470. Player 7 is on the right of storey 3, with his top at 3 * 560 + 296 - 300 =
        // 1676.
        foreach (var (i, row) in _buttons.Index())
            floors.With(row.At((Upright.Width - row.Rect.Width) / 2 + (i % 2 - 0.5f) * StoreyStep,
                i / 2 * StoreyHeight + StoreyFloor - IdleGameItem.AboveFloor));
        // Reaches 16 below the top of the foot, so that no gap opens between them, and goes to the
        // back so that the foot covers this edge.
        var scroller = new Scroller(new Column(floors)).At(left, top, Upright.Width, footTop + 16 - top);
        scroller.Node.Add(new Image { Color = Veil.Color(1) });
        _running.Node.AddChild(scroller).ToBack();
        // Scroller and stand have to grow with the bottom bar, or they would leave a strip bare;
        // the foot keeps its height and just follows.
        foreach (var part in (Component[])[scroller, _stand]) part.Node.Add(new FollowsBottomBar { Grows = true });
        _runeBar.At(Upright.Left + Upright.Pane - 430, 42, 430, 88);
        _counter.OnPage(150, 266);
        _foot.OnPage(footTop, footTop + FootHeight).Node.Add(new FollowsBottomBar());
        // SetBottomContent hands the multiplier button to the bottom bar, which leaves the narrow
        // foot to the merchant and the prestige button.
        _merchantImage.Shown = _multiplierButton.Shown = false;
        _merchantButton.At(34, FootInset, 240, FootButton);
        _merchantTimer.At(316, 24, 160, 84);
        _prestigeButton.Text!.Size = Sizes.Body;
        // Moves the button from its place in the wide foot, where it had 520, into a group of 430
        // that reaches from 484 to 914.
        _foot.With(new Group().At(484, FootInset, 430, FootButton).With(_prestigeButton.Fill()));
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        // Where the player may not enter the arena, the switch gets null in place of a command.
        framePanel.AddBottomSwitch(IconProvider.ArenaIcon, IconProvider.IdleGameIcon, DualButton.Side.Right,
            CanEnterArena ? new OpenArenaCommand(ScreenType.Arena).Execute : null, null);
        // A finished game has nothing left to buy, so it needs no choice of amount.
        if (!State.IsFinished) framePanel.AddBottomObject(_multiplierButton, FramePanel.SwitchButtonSize);
    }

    /// <summary>Few players get this far, so it is not built with the screen.</summary>
    private IdleGameCompletedView CreateCompletedView()
    {
        // Starts hidden, so that SetupCompletedScreen can set the animation and its delay before
        // the view is shown.
        var view = new IdleGameCompletedView(this).Fill().Hidden();
        _end.With(view);
        return view;
    }

    /// <summary>The lights of the stand go down as the band leaves it.</summary>
    private void ShowRunning(float alpha) => (_running.Alpha, _scene.Shade) = (alpha, CompletedShade * (1 - alpha));
}
