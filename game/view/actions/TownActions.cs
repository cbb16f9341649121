using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Where every way leads back to.</summary>
/// <param name="checkCalendar">A door of the calendar that may be opened comes first.</param>
public sealed class OpenTownCommand(bool checkCalendar = true, bool openTodo = false, Action? afterOpenAction = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (!GameModel.Server.IsConnected || GameModel.Players.Own.ID <= 0) new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
        else if (GameModel.Server.IsPreLaunch) Open(ScreenType.ServerStartIngame);
        else if (Restrictions.HasPets(GameModel)) new PlayerGetPetsRequest { ResponseAction = _ => OpenTown() }.Execute();
        else OpenTown();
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

/// <param name="followAction">Where the player goes when he leaves the calendar: the town, if nothing is given.</param>
public sealed class OpenCalendarAction(AUIAction? followAction = null)
    : OpenScreenAction<CalendarScreenProperties>(ScreenType.Calendar, new CalendarScreenProperties(followAction))
{
    public static bool IsDue(GameModel model) => model.Calendar.CanClaimBonus && ScreenManager.Pool.Has(ScreenType.Calendar);
}

/// <summary>Opens the wheel of fortune and the calendar by turns.</summary>
/// <param name="screenType">One of the two, if it must be that one.</param>
public sealed class OpenWheelCommand(ScreenType screenType = ScreenType.None) : AUIAction
{
    private static readonly ScreenType[] Screens = [ScreenType.Wheel, ScreenType.Calendar];

    private static ScreenType _currentWheelScreen;

    protected override void DoExecute()
    {
        if ((screenType == ScreenType.None ? Next() : screenType) == ScreenType.Calendar) new OpenCalendarAction().Execute();
        else Open(ScreenType.Wheel);
    }

    private ScreenType Next()
    {
        _currentWheelScreen = ScreenHelper.GetNextScreen(ScreenManager, Screens, _currentWheelScreen);
        if (!IsOpen(ScreenType.Calendar) && OpenCalendarAction.IsDue(GameModel)) _currentWheelScreen = ScreenType.Calendar;
        return _currentWheelScreen;
    }
}

/// <summary>Opens the stable, and the pets of a player who has some, by turns.</summary>
public sealed class OpenStableCommand(bool forceStable = false) : AUIAction
{
    private static ScreenType _currentStableScreen;

    protected override void DoExecute()
    {
        if (Restrictions.HasPets(GameModel) || Restrictions.HasPetNest(GameModel))
        {
            ScreenType[] screens = forceStable ? [ScreenType.Stable] : [ScreenType.Pets, ScreenType.Stable];
            _currentStableScreen = ScreenHelper.GetNextScreen(ScreenManager, screens, _currentStableScreen);
            if (_currentStableScreen == ScreenType.Pets)
            {
                new OpenPetsCommand().Execute();
                return;
            }
        }
        Open(ScreenType.Stable);
    }
}

/// <summary>Says why a place is closed, on the place itself.</summary>
public sealed class OpenFeatureLockedAction(string titleID, string descriptionID)
    : OpenSubscreenAction<DialogScreenProperties>(
        ScreenType.FeatureLocked, new DialogScreenProperties { TitelTextID = titleID, ContentTextID = descriptionID }, ScreenPosition.Default);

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
