namespace VantorGames.HarnockAndZindle.View.UIActions;

public enum OptionScreenTab { Settings = 0, HelpSupport = 1 }

public sealed record OptionScreenProperties(OptionScreenTab Tab) : IScreenProperties;

public sealed class OpenOptionsCommand(OptionScreenTab tab) : OpenScreenAction<OptionScreenProperties>(ScreenType.Options, new OptionScreenProperties(tab));

/// <summary>Gives a guest a mail and a password of his own.</summary>
public sealed class OpenSaveAccountCommand(PopupType popupType)
    : OpenDialogAction<NullScreenProperties>(ScreenType.SaveAccount, NullScreenProperties.Properties, popupType);

/// <summary>Asks whether the mail that confirms an address shall come once more.</summary>
public sealed class ResendValidationMailCommand() : OpenDialogAction(new DialogScreenProperties
{
    TitelTextID = "validation_resend_popup_title", ContentTextID = "validation_resend_popup_text", OkTextID = "resend", ForceShowCancelButton = true,
    OKAction = Send
})
{
    private static void Send() => new AccountValidationAgainRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) Say("validation_resent_popup_title", "validation_resent_popup_text", PopupType.Automatic);
        }
    }.Execute();
}
