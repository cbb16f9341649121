namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The ways between the corners of the tavern, in the bar at the foot of an upright window.</summary>
internal static class TavernBar
{
    /// <param name="here">The tavern, one of its dialogs, or the screen of a quest or a shift.</param>
    /// <param name="beforeGoing">Hears where the player goes.</param>
    public static void Fill(FramePanel bar, AScreen here, Action<ScreenType>? beforeGoing = null)
    {
        bool isOnShift = here.Type == ScreenType.Work;
        bool isWorking = isOnShift || GameModelManager.CurrentGameModel.GameStateMachine.ActionStatus == ActionStatus.Working;
        Action? tavern = isOnShift ? new OpenTavernCommand(forceOpenTavern: true).Execute : here.IsDialog ? here.OnCloseClicked : null;
        var toilet = Way(ScreenType.Toilet, new OpenToiletCommand());
        var guard = isOnShift ? null : Way(ScreenType.CityGuard, new OpenCityGuardCommand());
        var cups = here.Type == ScreenType.DiceGame ? null : Way(ScreenType.ShellGamer, new OpenShellGameCommand());

        // Next door to the tavern lies the shift that runs, or else the toilet.
        var nextDoor = isWorking ? guard : toilet;
        bool isElsewhere = toilet == null || guard == null || cups == null;
        var side = nextDoor == null ? DualButton.Side.Right : isElsewhere ? DualButton.Side.None : DualButton.Side.Left;
        bar.AddBottomSwitch(IconProvider.TavernIcon, isWorking ? IconProvider.CityGuardIcon : IconProvider.ToiletIcon, side, tavern, nextDoor);
        if (isWorking) bar.AddBottomButton(IconProvider.ToiletIcon, toilet);
        bar.AddBottomButton(IconProvider.ShellGamerIcon, cups);
        if (!isWorking && here.Type != ScreenType.Adventure) bar.AddBottomButton(IconProvider.CityGuardIcon, guard);

        Action? Way(ScreenType goal, ACommand open) => goal == here.Type ? null : () =>
        {
            beforeGoing?.Invoke(goal);
            open.Execute();
        };
    }
}
