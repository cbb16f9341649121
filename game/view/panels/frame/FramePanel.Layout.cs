/*
 * Builds the layers of the frame and fits them to the window. The constructor creates everything,
 * also what only an upright window uses; OpenPanel later shows _upright if the window is portrait.
 * Fit then needs to place only _upright and _foot, because the bar, the carving and the menu
 * button are children of the foot and move with it.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class FramePanel : IFitsWindow
{
    private const float BarScale = 1 / AScreen.PortraitScaleFactor;

    private readonly Component _updateRequired, _upright, _bar = new Image { Enabled = false }.Sized(100, 100);
    private readonly Image _foot = new(Artwork.Part("shelf_foot")) { TakesHits = true }, _carving = new(Artwork.Part("shelf_carving"));
    private readonly ConnectionNotice _connectionError = new();
    private readonly Paragraph _updateText = new("update_required_overlay", 36) { VerticalAlign = VerticalAlign.Middle };
    private readonly Component _notAvailable = new ToolTip { ToolTipTextID = "serverstart_not_available" };
    private readonly Tool _menu = new(Sign.List, 140);
    private readonly Image _menuLight = Artwork.Frame("focus");
    private readonly Covers _covers = new();

    public FramePanel()
    {
        (_bar.Rect.Pivot, _bar.Rect.Scale) = (new(0, 1), new(BarScale));
        // Upright, the login state takes the place of the bar while the menu is open, so it needs
        // an order above the menu's. ButtonPanelVisible shows it.
        if (ScreenManager.IsPortrait) LoginState.Hidden().Node.Add(new CanvasOrder { Order = Upright.MenuOrder + 1 });
        // The tooltip area ends at 820 and the menu button starts at 830, so the button stays
        // uncovered.
        _upright = new Image { Enabled = false }.With(
            _foot.With(_carving.At(26, 36, 780, 144), _bar.At(0, -7), _notAvailable.At(0, 0, 820, Upright.BottomBar).Hidden(),
                _menu.At(830, 38).With(_menuLight.Fill(-6).Hidden()).OnClick(OnToggleMenuClicked)));
        _updateRequired = Notice(Sign.Renew, _updateText);
        this.With(_upright.Hidden(), _covers.Fill(), _connectionError, _updateRequired).Fill();
    }

    public void Fit(WindowFit window)
    {
        // Comes before the return because covers and logo are arranged for wide windows too.
        UpdateVisibilities();
        if (!ScreenManager.IsPortrait) return;
        // Centres the page: a window 200 wider than Upright.Width leaves 100 on each side.
        _upright.At((window.Rect.Width - Upright.Width) / 2, 0, Upright.Width, window.Rect.Height);
        _foot.At(0, window.Rect.Height - Upright.BottomBar, Upright.Width, Upright.BottomBar);
    }

    /// <summary>A board in the middle of everything, which is veiled.</summary>
    private static Image Notice(Sign sign, Paragraph text)
    {
        var board = new Board(new Icon(sign, 100).At(50, 80), text.At(180, 44, 710, 172)).Sized(948, 260);
        var veil = new Image { Color = Veil.Color(0.55f), TakesHits = true };
        veil.Node.Add(new CanvasOrder { Order = ConnectionNotice.Order });
        return veil.Fill().With(board).Hidden();
    }
}
