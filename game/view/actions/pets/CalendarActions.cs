using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <param name="followAction">Where the player goes when he leaves the calendar: the town, if nothing is given.</param>
public sealed class OpenCalendarAction(AUIAction? followAction = null)
    : OpenScreenAction<CalendarScreenProperties>(ScreenType.Calendar, new CalendarScreenProperties(followAction))
{
    /// <summary>A door may be opened, and the player is not standing before it already.</summary>
    public static bool IsDue(GameModel model) => model.Calendar.CanClaimBonus && !IsOpen(ScreenType.Calendar);
}

/// <param name="FollowAction">Where the player goes when he leaves the calendar.</param>
public sealed record CalendarScreenProperties(AUIAction? FollowAction = null) : IScreenProperties;
