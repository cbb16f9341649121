/*
 * Hands the game's own functions to the frameworks for screens, server and texts, which call them
 * back later. ConnectScreens and ConnectServer use the screens and panels that the constructor
 * makes. The rest answers such calls: requests for a language, the cleanup of open menus and the
 * notice about a lost connection.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What the frameworks call when they need the game.</summary>
public sealed partial class GameRoot
{
    private void ConnectScreens()
    {
        ContentManager.IdentifierHelper = ContentIdentifierHelper.GetIdentifier;
        PlayVideoAction.VersionNumber = AppInfo.BaseVersion;
        // The method is handed over and not its result, so the screens get whichever model is
        // current when they ask.
        _screens.GetModelFunc = GameModelManager.GetCurrentGameModel;
        _screens.CloseAction = new LeaveScreenAction().Execute;
        _screens.CleanupAction = MenuCleanupAction;
        // The panel is looked up at each call, so it may still be missing now.
        _screens.HideChat = () => _panels.ChatPanel?.IsVisible = false;
        _screens.StopVoice = SoundPlayer.StopVoice;
        _screens.HideFloatingTexts = FloatingTextManager.HideAll;
        _screens.CancelDrag = GameLoop.Current.Pointer.CancelDrag;
        KeyInputHandler.BindShortcuts = Shortcuts.Bind;
        // FocusOrder is the highest of the layer orders, which keeps the ring visible even over
        // the curtains.
        GameLoop.Current.Focus.Ring = new CanvasOrder { Order = FocusOrder }.With(Artwork.Frame("focus").Fill());
    }

    private void ConnectServer()
    {
        ARequest.OnNetworkError = OnNetworkError;
        ErrorHandling.ShowFloatingError = FloatingError.TryShowFloatingError;
        ErrorHandling.ShowErrorDialog = response => ErrorDialog.ShowErrorDialog(response, Model);
        ErrorHandling.PostLogoutAction = () => new OpenPlayerSelectAction(openAsDialog: false, userTriggered: false).Execute();
        // Also a method, so the number is put together when the login asks for it and not at this
        // point.
        LoginCommand.GetVersionNumber = AppInfo.GetFullVersionAsLong;
        RequestAuthorization.Initialize(GameLoop.Current.Secrets);
        PollingSystem.Init(() => _panels.ChatPanel is { IsVisible: true });
        GameLoop.Current.Window.FocusChanged += PollingSystem.OnApplicationFocus;
    }

    private static void ConnectTexts()
    {
        RequestLanguageCommand.HasBetaArgument = AppParameters.HasParam("betalang");
        RequestLanguageCommand.CDNVersionToLoad = AppParameters.GetString("cdnlang", "");
        // Read once here, so the scale is that of the orientation at this moment.
        HZRichTextHelper.Scale = ScreenManager.IsPortrait ? 2 : 1;
        LocaProvider.RequestLanguageAction = language => RequestLanguage(language).Execute();
        LinkText.HandleLinkClick = VantorInputField.HandleLinkClick = LinkHandler.HandleLinkClick;
        TextBlock.Culture = LocaProvider.CurrentCultureInfo;
    }

    /// <summary>
    /// The version becomes a folder with a slash at its end, "15.200/" for major 15 and minor 200.
    /// What has to wait for the language goes into "then"; null means that nothing follows.
    /// </summary>
    private static RequestLanguageCommand RequestLanguage(string language, Action? then = null) =>
        new(language, setAsCurrentLanguage: true, $"{AppInfo.BaseVersion}/") { ResponseAction = then };

    /// <summary>Whoever reads sees the new language at once, and finds it later in whatever is hidden at the moment.</summary>
    private void Localize()
    {
        // The culture is set before the texts are renewed. Panels and screens have a Localize of
        // their own and are called after the texts and fields below this node.
        TextBlock.Culture = LocaProvider.CurrentCultureInfo;
        foreach (var text in Node.GetAllBelow<LocaText>(hidden: true)) text.Localize();
        foreach (var field in Node.GetAllBelow<Field>(hidden: true)) field.Localize();
        _panels.Localize();
        _screens.Localize();
    }

    private static void MenuCleanupAction()
    {
        VantorContextMenu.Close();
        ItemCompareMenu.Close();
        if (ScreenManager.IsPortrait) PanelManager?.FramePanel?.CloseMenu();
        PanelManager?.ButtonPanel?.Fold();
        if (DeviceInfo.IsMobile) ToolTip.CloseAll();
    }

    /// <param name="lost">Nothing, when an answer has come again.</param>
    private static void OnNetworkError(WebReply? lost)
    {
        // A failure is reported to the event bus as well; an answer that has come again only takes
        // the notice away.
        if (lost != null) EventBus.Instance?.OnRequestError(lost);
        PanelManager?.FramePanel.ShowConnectionError(lost != null, outcome: lost?.Outcome);
    }
}
