namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the wheel of fortune and the calendar by turns.</summary>
/// <param name="screenType">One of the two, if it must be that one.</param>
public sealed class OpenWheelCommand(ScreenType screenType = ScreenType.None) : AUIAction
{
    private static readonly ScreenType[] Screens = [ScreenType.Wheel, ScreenType.Calendar];

    protected override void DoExecute()
    {
        var target = screenType == ScreenType.None ? Next() : screenType;
        if (target == ScreenType.Calendar) new OpenCalendarAction().Execute();
        else if (target == ScreenType.Wheel) Open(ScreenType.Wheel);
    }

    private ScreenType Next() =>
        ScreenManager.Choices.Cycle(OpenCalendarAction.IsDue(GameModel) ? [ScreenType.Calendar] : Screens);
}
