using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tap-room, and all who have something to offer in it.</summary>
public sealed partial class TavernScreen : AHZScreen<TavernScreenProperties>, IShowsPlaces
{
    private static readonly ItemIdentifier ToiletKey = new(ItemType.Key, 20);

    public override ScreenType Type => ScreenType.Tavern;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => "tavern";

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ContentIdentifierHelper.GetIdentifier(typeof(BaseTavernSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(TavernLifeSprites)), .. TavernDecoration.PreloadList(GameModel),
        .. QuestGivers.IndexOf(GameModel) is >= 0 and var guest ? [QuestGivers.Identify(guest)] : Array.Empty<ContentIdentifier>()
    ];

    public HighlightedImage? GetPlace(NavigationSection section) => section == NavigationSection.Toilet ? _toilet : null;

    protected override void RegisterEvents() => GameModel.Tavern.Register(Refresh);
    protected override void UnregisterEvents() => GameModel.Tavern.Unregister(Refresh);

    public override void SetKeyMappings()
    {
        base.SetKeyMappings();
        if (KeyInputHandler.Instance is not { } keys) return;
        keys.BindScreenKey(Key.Left, new OpenShellGameCommand());
        keys.BindScreenKey(Key.Up, new OpenCityGuardCommand());
        keys.BindScreenKey(Key.Right, ToBarkeeper);
        keys.BindScreenKey(Key.Down, new OpenDailyQuestCommand(userTriggered: true));
    }

    public override void OnOpenScreen()
    {
        NavigationButtonHighlightCommand.ClearHighlight();
        PaintRoom();
        Refresh();
        PanelManager.Instance?.TVPanel?.OpenPanel();
        if (!OpenWanted()) OpenWhatWaits();
    }

    public override void OnRefocusScreen() => Refresh();
    public override void OnCloseScreen() => PanelManager.Instance?.TVPanel?.ClosePanel();
    public override void OnPlayerLogout() => OpenTavernCommand.HasBeenExecutedThisSession = false;

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!new ShowTutorialAction(TutorialCategory.Tavern).TryExecute()
            && GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Toilet) is { } toilet)
            new OpenFeatureUnlockedCommand(toilet.Type, toilet.ID).Execute();
        if (!OpenTavernCommand.HasBeenExecutedThisSession) EventJingleHelper.PlayJingle(GameModel, useDealerEvent: false);
        OpenTavernCommand.HasBeenExecutedThisSession = true;
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) new OpenQuestGiverCommand().Execute();
    }

    private static OpenBarkeeperCommand ToBarkeeper => new(new BarkeeperScreenProperties(ForceStandardView: false));

    /// <summary>Opens the dialog of the figure that the properties ask for; false when they ask for none.</summary>
    private bool OpenWanted()
    {
        ACommand? wanted = Properties switch
        {
            { OpenQuestGiverScreen: true } => new OpenQuestGiverCommand(),
            { OpenCityGuardScreen: true } => new OpenCityGuardCommand(),
            { OpenBarkeeperScreen: true } => ToBarkeeper,
            { OpenShellgamerScreen: true } => new OpenShellGameCommand(),
            _ => null
        };
        wanted?.Execute();
        return wanted != null;
    }

    private void OpenWhatWaits()
    {
        if (GameModel.Tavern.CanClaimDailyQuestReward) new OpenDailyQuestCommand(userTriggered: false).Execute();
        else if (GameModel.RewardTrack.AutoShowEventUI()) ToBarkeeper.Execute();
    }

    private void Refresh()
    {
        var tavern = GameModel.Tavern;
        bool hasBeer = tavern.BeerBought < tavern.MaxBeer;
        Seat(QuestGivers.IndexOf(GameModel));
        _decoration.Show(GameModel);
        _thirst.Show(GameModel);
        _dailyQuest.Shown = tavern.DailyQuestType > 0;
        _barLamp.Shown = hasBeer;
        _fullTank.Shown = tavern.ToiletFull;
        _key.Shown = !tavern.IsToiletUnlocked && GameModel.Players.Own.OwnInventory.HasItemOfType(ToiletKey);
        _news.Shown = !OpenBarkeeperCommand.HasBeenExecutedThisSession && tavern.Special > 0 && hasBeer;
        foreach (var place in _places) place.Open();
    }

    /// <summary>The one thing that the player can go on with.</summary>
    private void GoOn()
    {
        var (tavern, state) = (GameModel.Tavern, GameModel.GameStateMachine.ActionStatus);
        ACommand next = state switch
        {
            ActionStatus.Questing => new OpenAdventureCommand(),
            ActionStatus.Working => new OpenCityGuardCommand(),
            _ => tavern.AdventureTimeLeft ? new OpenQuestGiverCommand() : ToBarkeeper
        };
        next.Execute();
    }

    private void AskBarkeeper()
    {
        _news.Shown = false;
        ToBarkeeper.Execute();
    }
}
