/*
 * Shows a visitor without a login what an early hero brings, and offers to log in or to create
 * one. GateView owns the title, countdown and images and lays them out, while a ServerStartOverlay
 * gets references to the same objects and fills them. Clicks go to the overlay's methods, and the
 * screen acts on the overlay's two events. The base class supplies title, time and the end of the
 * countdown, which are passed on from here.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>In place of the login: why one should make a hero before the world opens.</summary>
public sealed class ServerStartOverlayScreen : AServerStartScreen
{
    private readonly Paragraph _advantages = new();
    private readonly ServerStartOverlay _serverStartOverlay;

    /// <summary>
    /// BuildLayout binds the buttons to methods of this object, so it has to exist before the
    /// layout is built.
    /// </summary>
    public ServerStartOverlayScreen() => _serverStartOverlay = Node.Add(new ServerStartOverlay(Gate.Title, Gate.Countdown, _advantages)
    {
        BackgroundImage = Gate.Scene.Picture, MachineImage = Gate.Timer, LightsImage = Gate.Lights, HarnockImage = Gate.Harnock,
        ZindleImage = Gate.Zindle, FrameLeftImage = Gate.FrameLeft, FrameRightImage = Gate.FrameRight
    });

    public override ScreenType Type => ScreenType.ServerStartOverlay;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(PrestartOverlayAssets)), ContentIdentifierHelper.GetIdentifier(typeof(PrestartCommonAssets))];

    private static PrestartOverlayAssets? OverlayAssets => ContentManager.GetContent<PrestartOverlayAssets>();

    protected override Node BuildLayout() => Gate.BuildAround(_advantages,
        new WoodButton("server_start_login").OnClick(_serverStartOverlay.OnLoginClicked),
        new MainButton("server_start_create").OnClick(_serverStartOverlay.OnCreateCharacterClicked));

    protected override void RegisterEvents()
    {
        _serverStartOverlay.LoginClicked += Login;
        _serverStartOverlay.CreateCharacterClicked += CreateCharacter;
    }

    /// <summary>
    /// Mirrors RegisterEvents line by line. A handler left behind would run twice per click after
    /// the next registration.
    /// </summary>
    protected override void UnregisterEvents()
    {
        _serverStartOverlay.LoginClicked -= Login;
        _serverStartOverlay.CreateCharacterClicked -= CreateCharacter;
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // The first advantage names the gift of mushrooms, so its text takes the number as a
        // value. This comes before the check for assets, so the words appear without the pictures
        // too.
        _serverStartOverlay.SetBulletPoints([LocaProvider.Localize("serverstart_overlay_advantage_01", EarlyMushrooms),
            LocaProvider.Localize("serverstart_overlay_advantage_02"), LocaProvider.Localize("serverstart_overlay_advantage_03")]);
        if (CommonAssets is not { } common || OverlayAssets is not { } own) return;
        _serverStartOverlay.SetAssets(common.Harnock, common.Zindle, own.Background, own.Machine, own.Lights, common.FrameLeft, common.FrameRight);
        Gate.Lights.AsPainted();
    }

    protected override void SetTitle(string world, string date, string time) => _serverStartOverlay.SetTitleTextValues(world, date, time);
    protected override void ShowTimeLeft(int seconds) => _serverStartOverlay.UpdateTimer(seconds);
    /// <summary>
    /// Once the world is open there is nothing to wait for, so the visitor goes the same way as
    /// with a click on the create button.
    /// </summary>
    protected override void OnCountdownEnded() => CreateCharacter();

    private static void Login() => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    private static void CreateCharacter() => new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();
}
