/*
 * Builds the text keys of the dialogs from the method's LocaName, so a method needs its texts
 * under matching keys. Missing texts are treated differently in each case: the dialog for a
 * cancelled sign-in uses its keys unchecked, the one for success stays away, and the one for a
 * failed connection repeats its title.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What the player is told about a method of single sign-on.</summary>
public static class SsoDialogs
{
    /// <param name="then">Runs however the dialog is left.</param>
    public static void ShowCancelled(ASsoMethod method, PopupType popupType, Action? then = null) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = $"{method.LocaName}_error_user_cancelled_title", ContentTextID = $"{method.LocaName}_error_user_cancelled_text",
        OKAction = then, CloseAction = then,
    }, popupType).Execute();

    public static void ShowConnected(ASsoMethod method)
    {
        var (title, text) = ($"connected_with_{method.LocaName}_title", $"connected_with_{method.LocaName}_text");
        // Both texts must exist, otherwise the success passes without a dialog.
        if (LocaProvider.HasLoca(title) && LocaProvider.HasLoca(text)) Show(title, text, Sign.Check);
    }

    public static void ShowNotConnected(ASsoMethod method)
    {
        // The name stands twice in the text key: "x" gives
        // "connect_with_x_error_x_unreachable_text".
        string name = method.LocaName, title = $"connect_with_{name}_error_title", text = $"connect_with_{name}_error_{name}_unreachable_text";
        Show(title, LocaProvider.HasLoca(text) ? text : title, Sign.Warning);
    }

    private static void Show(string titleID, string textID, Sign sign) =>
        new OpenDialogAction(new DialogScreenProperties { TitelTextID = titleID, ContentTextID = textID, Sign = sign }, PopupType.Automatic)
            .Execute();
}
