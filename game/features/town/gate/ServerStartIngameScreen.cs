/*
 * Keeps a player who already has a hero at the gate until the world opens, and urges him to save
 * or confirm the account meanwhile. The base class drives it: opening calls SetTitle, and Frame
 * calls ShowTimeLeft and, once per opening, OnCountdownEnded, which leads on into the game.
 * GateView lays out the text and the buttons, and this class fills them. IsSafe decides both the
 * text and whether the validate button is there.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>In place of the town, for heroes who are there before their world is.</summary>
public sealed class ServerStartIngameScreen : AServerStartScreen
{
    private readonly Paragraph _validateText = new();
    private readonly MainButton _validate = new("server_start_save");

    public override ScreenType Type => ScreenType.ServerStartIngame;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(PrestartIngameAssets)), ContentIdentifierHelper.GetIdentifier(typeof(PrestartCommonAssets))];

    private static PrestartIngameAssets? IngameAssets => ContentManager.GetContent<PrestartIngameAssets>();
    private bool IsUnsaved => PlayerPrefHandling.IsUnsaved(GameModel);
    /// <summary>
    /// An unsaved account is not safe, whatever the server says of mail or SSO. A saved one needs
    /// just one of these: its own SSO, a validated mail, or one of the two SSO states.
    /// </summary>
    private bool IsSafe => !IsUnsaved && (PlayerPrefHandling.HasSso(GameModel) || Server.EmailValid == EmailValidationState.Validated
        || Server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail);

    protected override Node BuildLayout() => Gate.BuildAround(_validateText,
        new WoodButton("server_start_mushrooms", Sign.Mushroom).OnClick(OnBuyMushroomsClicked), _validate.OnClick(OnValidateClicked));

    /// <summary>
    /// Nothing to listen to: the clicks are bound in BuildLayout, and the base class polls the
    /// countdown in Frame.
    /// </summary>
    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        ShowValidateBox();
        // This check stands after the title and the box are set, so missing assets cost the
        // pictures and not the words.
        if (CommonAssets is not { } common || IngameAssets is not { } own) return;
        (Gate.Harnock.Sprite, Gate.Zindle.Sprite) = (common.Harnock, common.Zindle);
        (Gate.FrameLeft.Sprite, Gate.FrameRight.Sprite) = (common.FrameLeft, common.FrameRight);
        Gate.Scene.Picture.Sprite = own.Background;
        Gate.Timer.Sprite = ScreenManager.IsPortrait ? own.GateTimerPortrait : own.GateTimer;
    }

    /// <summary>The hero may have been saved in the dialog that has closed.</summary>
    public override void OnRefocusScreen() => ShowValidateBox();

    protected override void SetTitle(string world, string date, string time)
    {
        Gate.Title.Values = [[world, date, time]];
        Gate.Title.Localize();
    }

    protected override void ShowTimeLeft(int seconds) => Gate.Countdown.UpdateValue(seconds);

    protected override void OnCountdownEnded()
    {
        EventBus.Instance?.OnPlayerSwitched(GameModel.Players.Own);
        // A link that came too early has waited here, too.
        DeepLinkHandler.GetDeepLinkCommand(new OpenTownCommand())?.Execute();
    }

    private void ShowValidateBox()
    {
        _validate.Shown = !IsSafe;
        _validateText.Text = IsSafe ? LocaProvider.Localize("server_start_safe") : LocaProvider.Localize("server_start_validate", EarlyMushrooms);
    }

    private void OnValidateClicked()
    {
        // The button is hidden while IsSafe holds, so a click means that something is left to do.
        // Saving comes first; an account that is saved but has no validated mail is sent the mail
        // again.
        if (IsUnsaved) new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
        else if (Server.EmailValid != EmailValidationState.Validated) new ResendValidationMailCommand().Execute();
    }

    private static void OnBuyMushroomsClicked() => new OpenDealerCommand().Execute();
}
