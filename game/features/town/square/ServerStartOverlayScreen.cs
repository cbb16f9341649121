namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>In place of the login: why one should make a hero before the world opens.</summary>
public sealed class ServerStartOverlayScreen : AServerStartScreen
{
    private readonly Paragraph _advantages = new("", 30);

    public override ScreenType Type => ScreenType.ServerStartOverlay;

    protected override Node BuildLayout() => BuildAround(
        _advantages.At(60, 36, 880, 160),
        new WoodButton("server_start_login").At(60, 222, 420, 100)
            .OnClick(() => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute()),
        new MainButton("server_start_create").At(520, 212, 420, 116).OnClick(Begin));

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        string[] advantages = ["serverstart_overlay_advantage_01", "serverstart_overlay_advantage_02", "serverstart_overlay_advantage_03"];
        _advantages.Text = string.Join('\n', advantages.Select(textID => "• " + LocaProvider.Localize(textID, HeadStart)));
    }

    protected override void Begin() => new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();
}
