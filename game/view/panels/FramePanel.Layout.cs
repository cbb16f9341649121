/*
 * Builds the frame once, in the constructor: the parts of an upright window under one container,
 * and beside it the notices about the connection and a required update. The container and the
 * update notice start hidden and have to be shown when they are needed.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class FramePanel
{
    private readonly Component _updateRequired, _upright, _bar;
    private readonly ConnectionNotice _connectionError = new();
    private readonly Paragraph _updateText = new("update_required_overlay", 36);
    private readonly Note _notAvailable = new("serverstart_not_available");
    private readonly Tool _menu = new(Sign.List, 96);
    private readonly Image _menuLight = Artwork.Frame("focus");
    private readonly LoginStateComponent _loginState = new();

    public FramePanel()
    {
        _bar = new Image { Enabled = false }.At(0, 0, 100, 100);
        _upright = new Image { Enabled = false }.Fill().With(
            _foot, _bar, _notAvailable.Hidden(), _menu.With(_menuLight.Fill(-6).Hidden()).OnClick(ToggleMenu), _loginState.Hidden());
        _updateRequired = Notice(Sign.Renew, _updateText);
        this.With(_upright.Hidden(), _connectionError, _updateRequired).Fill();
    }

    /// <summary>A board in the middle of everything, which is veiled.</summary>
    private static Component Notice(Sign sign, Paragraph text)
    {
        // The text runs from 180 to 890 on a board 948 wide, so a longer text needs a wider board
        // too.
        var board = new Board(new Icon(sign, 100).At(50, 60), text.At(180, 50, 710, 120)).Sized(948, 220);
        return new Image { Color = Veil.Color(0.55f) }.Fill().With(board).Hidden();
    }
}
