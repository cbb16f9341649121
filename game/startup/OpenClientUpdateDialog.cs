namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Tells the player of a newer version.</summary>
/// <param name="isUpdateRequired">There is no way on without it.</param>
/// <param name="onCancelAction">Goes on without it.</param>
public sealed class OpenClientUpdateDialog(string titleTextID, string contentTextID, bool isUpdateRequired, Action? onCancelAction = null)
    : AGameAction
{
    /// <summary>The events ask for a newer version than the rest of the game. Tells the player so.</summary>
    public static bool IsNeeded(GameModel model)
    {
        if (Config.CheckVersion(model.Config?.required_client_version_min ?? "")) return false;
        new OpenClientUpdateDialog("client_update_needed_title", "client_update_needed_text", isUpdateRequired: true).Execute();
        return true;
    }

    protected override void DoExecute()
    {
        var texts = new DialogScreenProperties
        {
            TitelTextID = titleTextID,
            ContentTextID = contentTextID,
            OKAction = OnOkClicked,
            CancelAction = onCancelAction,
            CloseAction = onCancelAction,
            PreventClosing = isUpdateRequired,
            ForceShowCancelButton = !isUpdateRequired,
            AlwaysCallCloseAction = !isUpdateRequired,
        };
        new OpenDialogAction(texts, PopupType.Automatic, hideChat: false).Execute();
    }

    private static void OnOkClicked()
    {
        RateAppAction.OpenStorePage();
        GameLoop.Current.Window.Close();
    }
}
