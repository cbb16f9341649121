using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the town, to which every way leads back.</summary>
/// <param name="checkCalendar">A door of the calendar that may be opened comes first.</param>
public sealed class OpenTownCommand(bool checkCalendar = true, bool openTodo = false, Action? afterOpenAction = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (!GameModel.Server.IsConnected || GameModel.Players.Own.ID <= 0)
            new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
        else if (GameModel.Server.IsPreLaunch) OpenGate();
        else if (Restrictions.HasPets(GameModel)) Fetch(new PlayerGetPetsRequest(), _ => OpenTown());
        else OpenTown();
    }

    private static void OpenGate()
    {
        Open(ScreenType.ServerStartIngame);
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel.CloseMenu();
    }

    private void OpenTown()
    {
        if (checkCalendar && OpenCalendarAction.IsDue(GameModel))
        {
            // What was to happen in the town happens there once the calendar is closed.
            bool goesOn = openTodo || afterOpenAction != null;
            new OpenCalendarAction(goesOn ? new OpenTownCommand(checkCalendar: false, openTodo, afterOpenAction) : null).Execute();
            return;
        }
        Open(ScreenType.Town, new TownScreenProperties());
        if (openTodo) OpenDialog(ScreenType.ToDo);
        afterOpenAction?.Invoke();
    }
}

/// <summary>What a world for trying things out is about.</summary>
public sealed class OpenBetaScenarioDialog : AUIAction
{
    protected override void DoExecute()
    {
        var texts = new DialogScreenProperties
        {
            Title = GameModel.Config?.beta_scenario_title,
            Message = HZRichTextHelper.CorrectRichText(GameModel.Config?.beta_scenario ?? ""),
        };
        new OpenDialogAction(texts, PopupType.Automatic, hideChat: false).Execute();
    }
}

/// <param name="AfterScreenOpenedAction">The town tries it first.</param>
public sealed record TownScreenProperties(AUIAction? AfterScreenOpenedAction = null) : IScreenProperties;
