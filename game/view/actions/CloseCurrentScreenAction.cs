/*
 * Decides what one step back does. The first action tries a fixed order of things that may lie on
 * top, asks the first it finds to close and stops there. With neither a dialog nor a screen left
 * it hands over to the second, which looks at the current screen alone and leads to the player
 * selection, the screen's own follow-up, the town or a question about quitting. Both read the
 * state when they run and keep none of it.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The way back: whatever lies on top is asked to close.</summary>
public sealed class CloseCurrentScreenAction : AUIAction
{
    protected override void DoExecute()
    {
        // Comes before the choice, so a drag ends even when the step back closes no more than a
        // menu.
        ScreenManager.CancelDrag?.Invoke();
        var panels = PanelManager.Instance;
        // One call deals with one thing, so the order is the rule. A login under way is given up
        // only when no dialog is open; with one open, the dialog is asked instead.
        if (ScreenManager.IsPortrait && panels?.FramePanel is { ButtonPanelVisible: true } frame) frame.CloseMenu();
        else if (VantorContextMenu.IsOpen) VantorContextMenu.Close();
        else if (ItemCompareMenu.IsVisible) ItemCompareMenu.Close();
        else if (panels?.ChatPanel is { IsVisible: true } chat) chat.IsVisible = false;
        else if (OpenLanguageList is { } languages) languages.Close();
        else if (ScreenManager.CurrentDialog == null && GameModel.Server.IsLoggingIn) LoginCommand.GiveUp();
        else if ((ScreenManager.CurrentDialog ?? ScreenManager.CurrentScreen) is { } top) top.OnCloseClicked();
        else new LeaveScreenAction().Execute();
    }

    /// <summary>It may lie on a pane, which is never asked itself.</summary>
    private static LanguagePicker? OpenLanguageList => ScreenManager.CurrentDialog != null ? null
        : ScreenManager.ScreenContainer.GetAllBelow<LanguagePicker>().FirstOrDefault(picker => picker.IsOpen);
}

/// <summary>Where a full screen leads when it closes: to where it says, else to the town, and from there out of the game.</summary>
public sealed class LeaveScreenAction : AUIAction
{
    protected override void DoExecute()
    {
        // The first match wins: a screen that forbids closing stays even if it has a follow-up,
        // and the town never runs one. PlayerSelect without a follow-up asks about quitting, but
        // in WebGL it falls through to the list below.
        switch (ScreenManager.CurrentScreen)
        {
            case null:
                SelectPlayer(asDialog: false);
                break;
            case { StopScreenClosing: true }:
                break;
            case { Type: ScreenType.ServerStartIngame or ScreenType.Town }:
                if (DeviceInfo.IsStandalone) AskToQuit();
                else SelectPlayer(asDialog: true);
                break;
            case { AfterCloseClickedAction: { } next }:
                next.Execute();
                break;
            case { Type: ScreenType.PlayerSelect } when !DeviceInfo.IsWebGL:
                AskToQuit();
                break;
            case
            {
                Type: ScreenType.Login or ScreenType.AutoLogin or ScreenType.RemoveLoginDialog or ScreenType.ForgotPasswordDialog
                or ScreenType.WrongPasswordDialog or ScreenType.PlayerSelect or ScreenType.RegisterSelectClassScreen
                or ScreenType.RegisterSelectLookScreen or ScreenType.WorldSelectDialog
            }:
                SelectPlayer(asDialog: false);
                break;
            default:
                new OpenTownCommand().Execute();
                break;
        }
    }

    private static void SelectPlayer(bool asDialog) => new OpenPlayerSelectAction(asDialog, userTriggered: true).Execute();

    private static void AskToQuit() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "quit_confirmation_title",
        Sign = Sign.Leave,
        ContentTextID = "quit_confirmation_text",
        ForceShowCancelButton = true,
        OKAction = GameLoop.Current.Window.Close,
    }, hideChat: false).Execute();
}
