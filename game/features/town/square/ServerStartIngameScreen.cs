/*
 * Fills the waiting screen of a hero whose world has not opened, with a hint, a button to save the
 * account and one to the dealer. On opening, IsSafe decides whether the save button is needed and
 * which hint is read out. Begin announces the own player and then opens the town.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>In place of the town, for heroes who are there before their world is.</summary>
public sealed class ServerStartIngameScreen : AServerStartScreen
{
    private readonly Paragraph _hint = new("", 32);
    private readonly WoodButton _save = new("server_start_save", Sign.Save);

    public override ScreenType Type => ScreenType.ServerStartIngame;

    private bool IsUnsaved => PlayerPrefHandling.IsUnsaved(GameModel);
    /// <summary>
    /// An unsaved account is never safe, whatever the server says. A saved one needs just one of
    /// these proofs: a linked sign-on, a validated mail address or a validated sign-on.
    /// </summary>
    private bool IsSafe => !IsUnsaved && (PlayerPrefHandling.HasSso(GameModel) || Server.EmailValid == EmailValidationState.Validated
        || Server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail);

    protected override Node BuildLayout() => BuildAround(_hint.Centered(),
        _save.OnClick(Save),
        new WoodButton("server_start_mushrooms", Sign.Mushroom).OnClick(() => new OpenDealerCommand().Execute()));

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _save.Shown = !IsSafe;
        _hint.Text = IsSafe ? LocaProvider.Localize("server_start_safe") : LocaProvider.Localize("server_start_validate", HeadStart);
    }

    protected override void Begin()
    {
        EventBus.Instance?.OnPlayerSwitched(GameModel.Players.Own);
        new OpenTownCommand().Execute();
    }

    private void Save()
    {
        // An unsaved account has to be saved first; a saved one only lacks the validation, so the
        // mail is sent again.
        if (IsUnsaved) new OpenSaveAccountCommand(PopupType.UserTriggered).Execute();
        else if (Server.EmailValid != EmailValidationState.Validated) new ResendValidationMailCommand().Execute();
    }
}
