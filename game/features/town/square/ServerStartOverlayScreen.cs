/*
 * Fills the waiting screen shown before login with three advantages of an early start, a button to
 * choose an existing player and one to create a hero. The create button runs Begin, which opens
 * the choice of class with a random hero and an empty name.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>In place of the login: why one should make a hero before the world opens.</summary>
public sealed class ServerStartOverlayScreen : AServerStartScreen
{
    private readonly Paragraph _advantages = new();

    public override ScreenType Type => ScreenType.ServerStartOverlay;

    protected override Node BuildLayout() => BuildAround(_advantages,
        new WoodButton("server_start_login").OnClick(() => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute()),
        new MainButton("server_start_create").OnClick(Begin));

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        string[] advantages = ["serverstart_overlay_advantage_01", "serverstart_overlay_advantage_02", "serverstart_overlay_advantage_03"];
        // Each text gets the same HeadStart value and becomes a line of its own with a bullet.
        _advantages.Text = string.Join('\n', advantages.Select(textID => "• " + LocaProvider.Localize(textID, HeadStart)));
    }

    protected override void Begin() => new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();
}
