/*
 * Decides what opens when the player goes to the tavern, and opens the figures, games and rooms in
 * it. OpenTavernCommand picks a target from what the hero is doing, the dungeon and the screen in
 * view, and passes it to the command for that place. The figures derive from ATavernFigureAction:
 * inside the tavern they open their dialog, and from elsewhere they open the tavern with a
 * TavernScreenProperties that names them. OpenToiletCommand has the server try the key while the
 * toilet is locked. HZScreenSwitchState.Tavern is set to true on the way through OpenTavernCommand
 * and to false when the toilet opens.
 */
using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Leads to whatever keeps the player busy, and otherwise to the tavern; pressed there, to its other rooms.</summary>
/// <param name="forceOpenTavern">The tavern itself, whatever the player does.</param>
public sealed class OpenTavernCommand(bool forceOpenTavern = false) : AUIAction
{
    /// <summary>The jingle of an event is played once.</summary>
    public static bool HasBeenExecutedThisSession { get; set; }

    /// <summary>
    /// Takes the dungeon out of the choice; a quest or a job still counts.
    /// </summary>
    public bool IgnoreDungeon { get; init; }

    protected override void DoExecute()
    {
        var target = forceOpenTavern ? ScreenType.Tavern : Choose();
        // A claimable calendar bonus comes before the tavern, and the calendar gets this command
        // to go on with. The second run passes, because IsDue is false while the calendar is open
        // or once nothing can be claimed. Only the tavern is held up like this, not a quest, a job
        // or a dungeon, nor a forced visit.
        if (target == ScreenType.Toilet) new OpenToiletCommand().Execute();
        else if (target == ScreenType.Tavern && !forceOpenTavern && OpenCalendarAction.IsDue(GameModel)) new OpenCalendarAction(this).Execute();
        else
        {
            HZScreenSwitchState.Tavern = true;
            Enter(target);
        }
    }

    private void Enter(ScreenType target)
    {
        switch (target)
        {
            case ScreenType.Adventure: new OpenAdventureCommand().Execute(); break;
            case ScreenType.Work: Open(ScreenType.Work); break;
            // Only a dungeon with the status Dead leads to the continue screen; with another
            // status the next case enters the dungeon.
            case ScreenType.DungeonIntro when GameModel.Dungeons.Status == DungeonStatus.Dead: Open(ScreenType.DungeonContinue); break;
            case ScreenType.DungeonIntro: new EnterDungeonAction().Execute(); break;
            // A target of None would end here as well, in the plain tavern.
            default: Open(ScreenType.Tavern, TavernScreenProperties.NoPopups); break;
        }
    }

    private ScreenType Choose()
    {
        var busyWith = GameModel.GameStateMachine.ActionStatus switch
        {
            ActionStatus.Questing => ScreenType.Adventure,
            ActionStatus.Working => ScreenType.Work,
            _ => IsDungeonNext ? ScreenType.DungeonIntro : ScreenType.None,
        };
        // The pattern binds more tightly than the &&, so the action must have ended for a quest as
        // well as for a job. What is finished is shown at once, without taking turns; a dungeon
        // never goes this way.
        if (busyWith is ScreenType.Adventure or ScreenType.Work && GameModel.GameStateMachine.ActionHasEnded) return busyWith;
        List<ScreenType> rooms = [ScreenType.Tavern];
        // The order makes the turns: with a quest still running and the toilet unlocked, the list
        // is Adventure, Tavern, Toilet.
        if (busyWith != ScreenType.None) rooms.Insert(0, busyWith);
        if (GameModel.Tavern.IsToiletUnlocked) rooms.Add(ScreenType.Toilet);
        return ScreenHelper.GetNextScreen(ScreenManager, rooms, ScreenType.None);
    }

    /// <summary>
    /// A dungeon counts only for a player who is already in the tavern or the toilet. From
    /// elsewhere he reaches the tavern first, and the dungeon joins the turns on the next press.
    /// </summary>
    private bool IsDungeonNext =>
        !IgnoreDungeon && GameModel.Dungeons.Status != DungeonStatus.None && (IsOpen(ScreenType.Tavern) || IsOpen(ScreenType.Toilet));
}

/// <summary>The running quest, or its fight when the way is done.</summary>
public sealed class OpenAdventureCommand : AUIAction
{
    protected override void DoExecute()
    {
        // While the quest runs, its screen opens. Afterwards TavernFinishAdventureCommand gets two
        // ways to go on, the tavern and the fight. The tavern must be forced: otherwise Choose
        // could find the ended quest again and lead straight back here.
        if (!GameModel.GameStateMachine.ActionHasEnded) Open(ScreenType.Adventure);
        else
            new TavernFinishAdventureCommand(
                SkipFlag.None, new OpenTavernCommand(forceOpenTavern: true).UnlessLate(),
                new OpenFightScreenCommand(FightType.Quest) { UserTriggered = true }).Execute();
        new SaveActionStateInPrefs().Execute();
    }
}

/// <summary>A figure of the tavern: his dialog in the tavern itself, and from elsewhere the tavern first.</summary>
public abstract class ATavernFigureAction(TavernScreenProperties fromElsewhere) : AUIAction
{
    protected override void DoExecute()
    {
        if (IsOpen(ScreenType.Tavern)) OpenInTavern();
        else Open(ScreenType.Tavern, fromElsewhere);
    }

    /// <summary>
    /// DoExecute calls this only with the tavern open, so an implementation need not look at the
    /// screen. A check made here is skipped when the player comes from elsewhere; one that must
    /// hold there too belongs in DoExecute, as with the city guard.
    /// </summary>
    protected abstract void OpenInTavern();
}

public sealed class OpenBarkeeperCommand(BarkeeperScreenProperties properties) : ATavernFigureAction(TavernScreenProperties.WithBarkeeper)
{
    public static bool HasBeenExecutedThisSession { get; set; }

    protected override void OpenInTavern() => OpenDialog(ScreenType.Barkeeper, properties);
}

/// <summary>Opens the quest giver, for those who have time, or may still drink to get some.</summary>
public sealed class OpenQuestGiverCommand() : ATavernFigureAction(TavernScreenProperties.WithQuestGiver)
{
    protected override void OpenInTavern()
    {
        var tavern = GameModel.Tavern;
        // The hero must be idle, and have adventure time left or a beer still to buy: with no time
        // left, 9 beers of 10 would do and 10 of 10 would not. Otherwise nothing opens.
        if (GameModel.GameStateMachine.ActionStatus == ActionStatus.None && (tavern.AdventureTimeLeft || tavern.BeerBought < tavern.MaxBeer))
            OpenDialog(ScreenType.QuestGiver);
    }
}

/// <summary>Opens the city guard, who has work.</summary>
public sealed class OpenCityGuardCommand() : ATavernFigureAction(TavernScreenProperties.WithCityGuard)
{
    protected override void DoExecute()
    {
        // Checked before the tavern is opened, so that a questing or working hero gets his message
        // or his work screen from wherever he is.
        switch (GameModel.GameStateMachine.ActionStatus)
        {
            case ActionStatus.Questing: Say("cant_work_while_questing_title", "cant_work_while_questing_text"); break;
            case ActionStatus.Working: Open(ScreenType.Work); break;
            default: base.DoExecute(); break;
        }
    }

    protected override void OpenInTavern() => OpenDialog(ScreenType.CityGuard);
}

/// <param name="forceShellGamer">The shells, also when the dice are there.</param>
public sealed class OpenShellGameCommand(bool forceShellGamer = false) : ATavernFigureAction(TavernScreenProperties.WithShellGamer)
{
    protected override void OpenInTavern()
    {
        // The forced way skips the check for the dice, which OpenDiceGameCommand makes.
        if (forceShellGamer) OpenDialog(ScreenType.ShellGamer);
        else new OpenDiceGameCommand().Execute();
    }
}

/// <summary>Dice, or shells for those who are not known well enough.</summary>
public sealed class OpenDiceGameCommand : AUIAction
{
    protected override void DoExecute() => OpenDialog(Restrictions.HasDiceGame(GameModel) ? ScreenType.DiceGame : ScreenType.ShellGamer);
}

/// <summary>
/// The one flag sets both how the dialog queues up and whether the chat is hidden: only a player
/// who asked for it has the chat hidden.
/// </summary>
public sealed class OpenDailyQuestCommand(bool userTriggered) : OpenDialogAction<NullScreenProperties>(
    ScreenType.DailyQuest, NullScreenProperties.Properties, userTriggered ? PopupType.UserTriggered : PopupType.Automatic, hideChat: userTriggered)
{
    public override bool CanExecute => base.CanExecute && GameModel.Tavern.DailyQuestType > 0;
}

public sealed class OpenGoldenFrameGuyCommand()
    : OpenDialogAction<NullScreenProperties>(ScreenType.GoldenFrameGuy, NullScreenProperties.Properties);

public sealed class OpenTVAction : AUIAction
{
    /// <summary>
    /// The pattern also fails when the manager or the panel is missing. DoExecute relies on that
    /// with its exclamation marks, so this check has to come first.
    /// </summary>
    public override bool CanExecute => base.CanExecute && PanelManager.Instance?.TVPanel is { IsVisible: true };

    protected override void DoExecute() => PanelManager.Instance!.TVPanel!.OnTVClicked();
}

/// <summary>Opens the toilet, for those who have found its key.</summary>
public sealed class OpenToiletCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (IsOpen(ScreenType.Toilet)) return;
        // An unlocked toilet opens without asking the server; otherwise OnTried decides by the
        // answer.
        if (GameModel.Tavern.IsToiletUnlocked) OpenToilet();
        else Fetch(new PlayerToiletOpenWithKeyRequest(), OnTried);
    }

    private static void OpenToilet()
    {
        HZScreenSwitchState.Tavern = false;
        Open(ScreenType.Toilet);
    }

    /// <summary>The key may have turned already, when the answer to the first try was lost.</summary>
    private void OnTried(Response response)
    {
        if (response.Success || GameModel.Tavern.IsToiletUnlocked)
        {
            // An unlock that is still among the news is celebrated instead of opening the toilet
            // directly. If it is no longer there, the toilet opens at once.
            if (GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Toilet) is { } unlock)
                new OpenFeatureUnlockedCommand(unlock.Type, unlock.ID).Execute();
            else OpenToilet();
        }
        else if (!response.IsLost)
        {
            // The error counts as handled because the player gets a message of its own here. A
            // lost answer does not come this way, as it does not tell whether the toilet is still
            // locked.
            response.ErrorHandled = true;
            Say("toilet_still_locked_title", "toilet_still_locked_text");
        }
    }
}

/// <summary>Whom the player wants to see in the tavern.</summary>
public sealed record TavernScreenProperties : IScreenProperties
{
    /// <summary>
    /// These shared instances raise one flag at most. The private init keeps other code from
    /// combining flags, so the tavern is never asked for two figures at once.
    /// </summary>
    public static TavernScreenProperties NoPopups { get; } = new();
    public static TavernScreenProperties WithCityGuard { get; } = new() { OpenCityGuardScreen = true };
    public static TavernScreenProperties WithQuestGiver { get; } = new() { OpenQuestGiverScreen = true };
    public static TavernScreenProperties WithBarkeeper { get; } = new() { OpenBarkeeperScreen = true };
    public static TavernScreenProperties WithShellGamer { get; } = new() { OpenShellgamerScreen = true };

    public bool OpenQuestGiverScreen { get; private init; }
    public bool OpenCityGuardScreen { get; private init; }
    public bool OpenBarkeeperScreen { get; private init; }
    public bool OpenShellgamerScreen { get; private init; }
}

/// <param name="ForceStandardView">The track of rewards stays closed.</param>
public sealed record BarkeeperScreenProperties(bool ForceStandardView) : IScreenProperties;
