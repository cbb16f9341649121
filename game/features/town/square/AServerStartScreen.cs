/*
 * Shows the wait for a world's opening, with a countdown, a title and two shopkeepers. A derived
 * screen passes its words and buttons to BuildAround and says in Begin what happens at the start.
 * OnOpenScreen resets the state and fills title and pictures. From then on Frame feeds the
 * countdown and calls Begin once the world is no longer in its prelaunch.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A world has not opened yet. Two shopkeepers wait before its wall, and so does the player.</summary>
public abstract class AServerStartScreen : AHZScreen<NullScreenProperties>
{
    private static readonly SKColor Gold = new(0xFFEFBF41);

    private readonly Backdrop _scene = new() { Shade = 0.25f };
    private readonly Image _harnock = new() { PreserveAspect = true }, _zindle = new() { PreserveAspect = true };
    private readonly Image[] _lamps = [new(), new(), new(), new()];
    private readonly Countdown _countdown;
    private readonly Caption _title = new("server_start_title", 44);
    /// <summary>
    /// The seconds last given to the countdown. The reset to -1 makes the first frame paint any
    /// count from 0 up.
    /// </summary>
    private int _shown = -1;
    private bool _hasBegun;

    /// <summary>
    /// Built here because a field initialiser can't refer to another field of the same instance.
    /// </summary>
    protected AServerStartScreen() => _countdown = new Countdown(_lamps[0], _lamps[1], _lamps[2], _lamps[3]);

    protected override string AmbientSound => "prestart_ambient";
    protected override float AmbientVolumeFactor => 4;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Place, ContentIdentifierHelper.GetIdentifier(typeof(PrestartCommonAssets))];

    /// <summary>How much faster those level who come early, in percent.</summary>
    protected static string HeadStart => "25".Colorize(Gold);
    protected Server Server => GameModel.Server;

    private static ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Work, 0);

    /// <summary>The words say what can be done meanwhile, and the buttons do it.</summary>
    protected Node BuildAround(Paragraph words, params ReadOnlySpan<Node> buttons)
    {
        var board = new Board(_title.At(50, 34, 900, 60));
        board.Node.Add(_countdown);
        // The trays stand 230 apart at 50, 280, 510 and 740. The last ends at 950, which leaves
        // the same margin of 50 on both sides of the board. Their order is the one in which the
        // countdown received its lamps.
        for (int i = 0; i < _lamps.Length; i++)
            board.With(new Tray(_lamps[i].Fill(20, 16, 20, 16)).At(50 + i * 230, 112, 210, 170),
                new Note($"server_start_unit_{i + 1}").Centered().At(50 + i * 230, 288, 210, 44));
        return new Stage(
            _scene, _harnock.At(560, 450, 580, 580), _zindle.At(1980, 450, 580, 580),
            new Signboard(Sign.Clock, "server_start_sign"),
            board.At(1060, 480, 1000, 360),
            new Panel().Holding(new SideBySide(words).Grows(), new SideBySide(buttons)).OnColumns(0, 12, top: 1000));
    }

    /// <summary>The clock hangs under the sign, and the two stand shoulder to shoulder behind the panel.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float keeper = 500, panelTop = 1000;
        // Relies on the stage holding a Board and a Panel, as BuildAround makes it. A derived
        // screen that builds its layout otherwise has to override this too.
        var clock = stage.GetBelow<Board>()!;
        // The board is scaled as a whole, so the places inside it needn't be laid out again.
        clock.At(StageGrid.Middle - clock.Rect.Width / 2, StageGrid.Top).Rect.Scale = new(Upright.Pane / clock.Rect.Width);
        // The top is at 1000 - 500 + 24 = 524, so the lowest 24 of each keeper reach below the
        // panel's upper edge.
        _harnock.At(StageGrid.Middle - keeper, panelTop - keeper + 24, keeper, keeper);
        _zindle.At(StageGrid.Middle, panelTop - keeper + 24, keeper, keeper);
        stage.GetBelow<Panel>()!.OnPage(panelTop, StageGrid.Bottom);
    }

    /// <summary>
    /// Called from Frame, at most once for each opening of the screen.
    /// </summary>
    protected abstract void Begin();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    /// <summary>
    /// The resets let a screen that is opened again count and begin anew.
    /// </summary>
    public override void OnOpenScreen()
    {
        (_hasBegun, _shown) = (false, -1);
        var start = Server.UnixTimeStampToDateTime(Server.ServerStartTime + Server.ServerTimeDelta);
        _title.Values =
        [
            [WorldSelectLocaHelper.GetLocalizedWorldName(Server.CurrentServerDomain), TimeLocaHelper.LocalizeDate(start),
                TimeLocaHelper.LocalizeTime(start, "hh:ii")]
        ];
        _title.Localize();
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Place);
        // Comes last, so that title and backdrop are in place even if the keepers aren't loaded.
        if (ContentManager.GetContent<PrestartCommonAssets>() is not { } keepers) return;
        (_harnock.Sprite, _zindle.Sprite) = (keepers.Harnock, keepers.Zindle);
    }

    public override void Frame()
    {
        base.Frame();
        // Runs every frame but touches the countdown only when the number has changed; the
        // argument stores the new one in passing.
        if (Server.SecondsTillServerStart != _shown) _countdown.UpdateValue(_shown = Server.SecondsTillServerStart);
        // In its last second no whole one is left, but the world is still closed.
        if (_hasBegun || Server.IsPreLaunch) return;
        // Set before the call, so that later frames don't begin again.
        _hasBegun = true;
        Begin();
    }
}
