/*
 * Turns a failed response into a dialog: ErrorLocaHelper supplies title and text, special cases
 * add a voice or a way to support, and the finished properties are handed to OpenDialogAction
 * last.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Tells the player of an error that nothing else has dealt with.</summary>
public static class ErrorDialog
{
    public static void ShowErrorDialog(Response response, GameModel model)
    {
        string message = ErrorLocaHelper.GetErrorMessage(response, out bool hasText);
        var properties = new DialogScreenProperties { TitelTextID = ErrorLocaHelper.GetErrorTitle(response) };
        // With hasText the message is a text ID, to be filled with values; otherwise it is shown
        // as it is.
        if (hasText) (properties.ContentTextID, properties.ContentTextValues) = (message, ErrorLocaHelper.GetErrorMessageValues(response, model));
        else properties.Message = message;
        if (message == "error_cannot_afford_beer_text")
            properties.AfterOpenAction = new PlayVoiceAction("barkeeper/standard", "cannot_afford_beer", variantCount: 0).Execute;
        bool isLocked = ErrorLocaHelper.IsAdminLockError(response) || ErrorLocaHelper.IsPaymentLockError(response);
        // A locked account gets the support button only when there is an address to open;
        // otherwise the dialog keeps its usual buttons.
        if (isLocked && Support.SupportAddress.Length > 0)
        {
            (properties.OkTextID, properties.ForceShowCancelButton, properties.Sign) = ("legal_support", true, Sign.Warning);
            properties.OKPointerDownAction = LinkHandler.OpenSupport;
        }
        new OpenDialogAction(properties, PopupType.Automatic, hideChat: false).Execute();
    }
}
