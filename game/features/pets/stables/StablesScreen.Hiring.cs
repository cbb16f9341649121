namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The question before a mount is hired, and the server's answer.</summary>
public sealed partial class StablesScreen
{
    /// <summary>Return asks also when the purse is empty, since the answer leads to the dealer.</summary>
    private void OnPurchaseButtonClicked()
    {
        if (!_buy.Shown || IsAsking || _buy.Hindrance.Length > 0) return;
        // The scene may still roll on behind the question.
        int mount = CurrentSelectedMount;
        string[] sentences =
        [
            LocaProvider.Localize(CurrentButtonState == StableButtonState.Extend ? "stable_confirmation_extend" : "stable_confirmation", _name.Text),
            CurrentButtonState == StableButtonState.Upgrade ? LocaProvider.Localize("mount_replace_warning") : "",
            LocaProvider.Localize("generic_confirmation_text")
        ];
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "navigation_button_stable", Message = string.Join(' ', sentences.Where(sentence => sentence.Length > 0)),
            OkTextID = _buy.TextID, Price = _buy.Price.IsTooDear ? _buy.Price.NotOwed : _buy.Price,
            Picture = _overlay.Chosen, ForceShowCancelButton = true,
            OKAction = () => OnPurchaseClicked(mount)
        }).Execute();
    }

    private void OnPurchaseClicked(int mount) =>
        Ask(new PlayerMountBuyRequest(mount), response => OnPlayerMountBuyResponse(response, mount));

    private void OnPlayerMountBuyResponse(Response response, int requestedMount)
    {
        if (!response.Success)
        {
            Explain(response);
            return;
        }
        SetMount(requestedMount, isSilent: true);
        // Below the board, which says for how long.
        FloatingTextManager.CreateLocalized(_current, "floating_text_mount_prolonged")?.Move(new(0, -_current.Rect.Height));
        if (requestedMount == MountCount && Own.Character.Level == 1)
            TrackAttributionCommand.ForEarlyPurchase("mount").Execute();
    }

    /// <summary>A lost answer and the end of a short-lived world are told as everywhere else.</summary>
    private static void Explain(Response response)
    {
        if (response.IsLost || response.ErrorMessage is not { } error || error.Contains("speedserver", StringComparison.OrdinalIgnoreCase)) return;
        response.ErrorHandled = true;
        if (error.Contains("gold", StringComparison.OrdinalIgnoreCase))
            new OpenDialogAction("mount_buy_error_need_more_gold_title", "mount_buy_error_need_more_gold_text", PopupType.Automatic).Execute();
        else new OpenDialogAction<NullScreenProperties>(ScreenType.NEMDialog, NullScreenProperties.Properties).Execute();
    }
}
