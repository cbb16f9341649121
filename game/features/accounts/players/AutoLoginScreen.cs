namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Stands there while the hero of the last time goes in by himself.</summary>
public sealed class AutoLoginScreen : AHZScreen<AutoLoginScreenProperties>
{
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Caption _name = new("", Sizes.Sign);

    public override ScreenType Type => ScreenType.AutoLogin;

    protected override Node BuildLayout()
    {
        var scene = new Backdrop { Shade = 0.2f };
        scene.Picture.Sprite = Artwork.Title(SeasonHelper.IsWinter);
        return new Stage(
            scene,
            new Panel(_portrait.At(124, 80, 700, 700), _name.At(60, 810, 828, 80),
                new Paragraph("auto_login_text", 36).Centered().At(60, 900, 828, 100))
                .At(StageGrid.Middle - 474, 190, 948, 1060));
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var player = Properties.Player;
        (_portrait.Shown, _name.Text) = (player.HasFace, player.Name);
        if (player.HasFace) _portrait.Character = player;
        GameModel.Server.SetCurrentServerDomain(player.Server);
        Log.Info($"AutoLogin: Trying to auto login into player {player.Name} @ {player.Server}...");
        new LoginCommand(player.Name, player.Password, player.ActionType.GetLoginFollowCommand())
        {
            // Whoever cannot go in by himself is asked.
            Sso = player.SSO, FailedAction = static () => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute(),
        }.Execute();
    }
}
