/*
 * Shows the portrait and name of a stored hero on a board while logging him in. OnOpenScreen does
 * the work: it fills the board, sets the server and starts the login at once, without waiting for
 * the player. The login command carries the step that follows it; a failure opens the hero
 * selection.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Shown while the hero of the last session is logged in.</summary>
public sealed class AutoLoginScreen : AHZScreen<AutoLoginScreenProperties>
{
    private const float BoardTop = 48, BoardHeight = 248, MushroomSize = 132;

    private readonly StoredPortrait _portrait = new();
    private readonly Caption _name = new Caption("", Sizes.Sign).ToLeft();
    private readonly Board _board = new();

    public override ScreenType Type => ScreenType.AutoLogin;

    protected override Node BuildLayout()
    {
        var scene = new Backdrop();
        scene.Picture.Sprite = Artwork.Title(SeasonHelper.IsWinter);
        // The board is 248 high, so the mushroom is centred at 124, level with the middle of the
        // portrait at 34 + 90.
        return new Stage(
            scene,
            _board.With(
                _portrait.At(36, 34, 180, 180),
                _name.At(244, 40, 480, 76),
                new Paragraph("auto_login_text").At(244, 120, 480, 92),
                new WaitingMushroom(MushroomSize).Around(826, BoardHeight / 2, MushroomSize)).At(Upright.Left, BoardTop, Upright.Pane, BoardHeight));
    }

    protected override void LayOutUpright(Node stage) => _board.OnPage(BoardTop, BoardTop + BoardHeight);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var player = Properties.Player;
        _name.Text = player.Name;
        _portrait.Show(player);
        // The domain is set before the login starts, so that the request goes to the hero's own
        // server.
        GameModel.Server.SetCurrentServerDomain(player.Server);
        Log.Info($"AutoLogin: Trying to auto login into player {player.Name} @ {player.Server}...");
        new LoginCommand(player.Name, player.Password, player.ActionType.GetLoginFollowCommand())
        {
            // The screen has no controls, so a failure leads to the choice of heroes.
            Sso = player.SSO, FailedAction = static () => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute(),
        }.Execute();
    }
}
