/*
 * Builds the foot of the cabinet and places it. What is there when the cabinet is open hangs in
 * _wide, what replaces it in the strip hangs in _narrow, and Arrange fades one against the other.
 * The chat is in neither, since it stays in sight in both and only travels.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class LoginStateComponent : IInCabinet
{
    private const float ToolSize = 88, ToolPitch = 126;

    private readonly Component _world;
    private readonly WorldFlag _flag = new();
    private readonly Note _worldName = new() { Role = Role.Text };
    private readonly Tool _chat = new(Sign.Chat), _options = new(Sign.Options), _help = new(Sign.Help), _leave = new(Sign.Leave),
        _more = new(Sign.List);
    private readonly Image _chatLight = Artwork.Frame("focus"), _leaveLight = Artwork.Frame("focus");
    private readonly WebGlMaximizeComponent _maximize = new();
    private readonly ToolTip _wayOut;
    private readonly Group _wide = new(), _narrow = new();

    public LoginStateComponent()
    {
        // The text comes from a function, because its values need the model, which Setup brings
        // only after construction.
        _wayOut = new ToolTip
        {
            GetText = () => LocaProvider.Localize("nav_leave", GetLogoutToolTipValues()), ToolTipCanvas = ToolTipCanvasType.Navigation
        };
        _leave.With(_leaveLight.Fill(-6).Hidden()).Node.Add(_wayOut);
        _world = new Image { Enabled = false }.With(_flag.At(0, 4, 60, 44), _worldName.At(72, 4, 422, 44));
        this.With(
            _wide.Fill().With(
                _world, _maximize,
                _options.Tip("nav_options").OnClick(OnOptionsClicked),
                _help.Tip("nav_help").OnClick(OnHelpSupportClicked),
                _leave.OnClick(OnLogoutClicked)),
            _narrow.Fill().With(_more.Tip("nav_more").OnClick(() => Node.GetAbove<Cabinet>()?.Unfold())),
            _chat.With(_chatLight.Fill(-6).Hidden()).Tip("nav_chat").OnClick(OnChatClicked));
    }

    public void Arrange(in CabinetSpace space)
    {
        // In a window 100 higher than the stage grid, foot is 100 and the tools stand at 1440.
        float foot = space.Height - StageGrid.Height, top = 1340 + foot;
        _world.At(26, 1282 + foot, 500, 52);
        _maximize.At(300, 1274 + foot, 216, 62);
        space.Put(_chat, open: SKRect.Create(24, top, ToolSize, ToolSize), folded: SKRect.Create(20, space.Height - 196, ToolSize, ToolSize));
        _options.At(24 + ToolPitch, top);
        _help.At(24 + 2 * ToolPitch, top);
        _leave.At(24 + 3 * ToolPitch, top);
        // Not placed by Put, so 440 counts from the left edge of the open cabinet: the 420 that
        // are hidden plus 20, in line with the folded chat above it.
        _more.At(440, space.Height - 102);
        space.Fade(_wide);
        space.FadeFolded(_narrow);
    }
}
