/*
 * Runs the tavern: it shows who has something to offer and opens their dialogs. OnOpenScreen sets
 * the pictures, and OnTavernModelChanged then brings guests, signs and lights in line with the
 * model, at opening, on refocus and on each model change. Once the screen is open,
 * OnAfterOpenedScreen opens a dialog that was asked for or that waits, and then perhaps a tip.
 * Clicks go through Visit, which scrolls to the figure and executes its command. The
 * HasBeenExecutedThisSession flags of the commands decide what happens only once per session.
 */
using System.Diagnostics.CodeAnalysis;
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tap-room, and all who have something to offer in it.</summary>
public sealed partial class TavernScreen : AHZScreen<TavernScreenProperties>, IShowsPlaces
{
    private static readonly ItemIdentifier ToiletKeyIdentifier = new(ItemType.Key, ItemPictures.ToiletKey);

    public override ScreenType Type => ScreenType.Tavern;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => "tavern";

    /// <summary>
    /// The window and the quest giver are listed only when they will be shown. Their conditions
    /// match those used when painting.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ContentIdentifierHelper.GetIdentifier(typeof(BaseTavernSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(TavernLifeSprites)), .. TavernDecoration.PreloadList(GameModel),
        .. IsDay ? [ContentIdentifierHelper.TavernWindow] : Array.Empty<ContentIdentifier>(),
        .. QuestGivers.IndexOf(GameModel) is >= 0 and var guest ? [QuestGivers.Identify(guest)] : Array.Empty<ContentIdentifier>()
    ];

    private bool IsDay => GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Day;

    /// <summary>
    /// Only the toilet can be highlighted here; other routes give null and false.
    /// </summary>
    public bool TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out HighlightedImage? component) =>
        (component = route == NavigationSection.Toilet ? _toilet : null) != null;

    protected override void RegisterEvents() => Listen(GameModel.Tavern, OnTavernModelChanged);
    protected override void UnregisterEvents() { }

    public override void SetKeyMappings()
    {
        base.SetKeyMappings();
        // Without a key handler only the mappings of the base class are set.
        if (KeyInputHandler.Instance is not { } keys) return;
        keys.BindScreenKey(Key.Left, new OpenShellGameCommand());
        keys.BindScreenKey(Key.Up, new OpenCityGuardCommand());
        keys.BindScreenKey(Key.Right, ToBarkeeper);
        keys.BindScreenKey(Key.Down, new OpenDailyQuestCommand(userTriggered: true));
    }

    public override void OnOpenScreen()
    {
        NavigationButtonHighlightHandler.ClearHighlight(Type);
        SetFaceAndBackgroundSprites();
        _decoration.UpdateCandleHolder();
        // This has to come before AutoScroll, which checks whether the quest giver is shown;
        // LoadQuestgiverImages sets that in here.
        OnTavernModelChanged();
        AutoScroll();
        PanelManager.Instance?.TVPanel?.OpenPanel();
    }

    public override void OnRefocusScreen()
    {
        OnTavernModelChanged();
        AutoScroll();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.TVPanel?.ClosePanel();
    /// <summary>
    /// Resetting the flag lets the jingle play again after the next login.
    /// </summary>
    public override void OnPlayerLogout() => OpenTavernCommand.HasBeenExecutedThisSession = false;

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        AfterDialogs(() =>
        {
            // A dialog asked for by the caller goes first; what waits by itself opens only if
            // there was none.
            if (!OpenWanted()) OpenWhatWaits();
        });
        // Right after a celebration a tip would be one window too many. It comes with the next quiet visit.
        bool isQuiet = ScreenManager.CurrentDialogType is not (ScreenType.LevelUp or ScreenType.Achievement or ScreenType.Reward);
        // isQuiet was read at opening and is passed on as it was, whatever dialog is there when
        // the callback runs.
        AfterDialogs(() => ShowTipOrUnlock(isQuiet));
        // The flag is tested before it is set, so the jingle sounds only on the first visit of a
        // session.
        if (!OpenTavernCommand.HasBeenExecutedThisSession) EventJingleHelper.PlayJingle(GameModel, useDealerEvent: false);
        OpenTavernCommand.HasBeenExecutedThisSession = true;
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) new OpenQuestGiverCommand().Execute();
    }

    /// <summary>
    /// TavernBar reports only the toilet, the city guard and the shell gamer, so the default arm
    /// stands for the shell gamer.
    /// </summary>
    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this,
        goal => _scroller.FocusChild(goal switch { ScreenType.Toilet => _toilet, ScreenType.CityGuard => _cityGuard, _ => _shellGamer }));

    private static OpenBarkeeperCommand ToBarkeeper => new(new BarkeeperScreenProperties(ForceStandardView: false));

    /// <summary>Opens the dialog of the figure that the properties ask for; false when they ask for none.</summary>
    private bool OpenWanted()
    {
        // The first match wins: with both the quest giver and the barkeeper asked for, only the
        // quest giver opens. Null properties match no arm but the last.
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
        // At most one dialog opens, and a finished daily quest goes before the reward track.
        if (GameModel.Tavern.CanClaimDailyQuestReward) new OpenDailyQuestCommand(userTriggered: false).Execute();
        else if (GameModel.RewardTrack.AutoShowEventUI()) ToBarkeeper.Execute();
    }

    private void ShowTipOrUnlock(bool hasRoomForTip)
    {
        // The unlock is opened when there is no room for a tip or when TryExecute had none to
        // show, so the two do not appear together. Other unlocks than that of the toilet are left
        // alone.
        if (!(hasRoomForTip && new ShowTutorialAction(TutorialCategory.Tavern).TryExecute())
            && GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Toilet) is { } toilet)
            new OpenFeatureUnlockedCommand(toilet.Type, toilet.ID).Execute();
    }

    private void OnTavernModelChanged()
    {
        var tavern = GameModel.Tavern;
        // Beer left to buy lights the lamp at the bar and is also needed for the news sign.
        bool hasBeer = tavern.BeerBought < tavern.MaxBeer;
        LoadQuestgiverImages(QuestGivers.IndexOf(GameModel));
        _decoration.LoadEventImages(GameModel);
        _adventureTimeBar.Show(GameModel);
        // A type of 0 means that there is no daily quest, so its picture disappears.
        _dailyQuest.Shown = tavern.DailyQuestType > 0;
        _barLamp.Shown = hasBeer;
        _fullTank.Shown = tavern.ToiletFull;
        // The key beckons only while it is of use: the player carries it and the toilet is still
        // locked.
        _key.Shown = !tavern.IsToiletUnlocked && GameModel.Players.Own.OwnInventory.HasItemOfType(ToiletKeyIdentifier);
        // The sign stays away once the barkeeper has been opened in this session, even if the
        // special offer goes on.
        _news.Shown = !OpenBarkeeperCommand.HasBeenExecutedThisSession && tavern.Special > 0 && hasBeer;
        foreach (var place in _places) place.Open();
    }

    /// <summary>The one thing that the player can go on with.</summary>
    private void GoOn()
    {
        // A running quest or shift goes first. Otherwise the way leads to the quest giver while
        // adventure time is left, and to the barkeeper when it is used up.
        var (tavern, state) = (GameModel.Tavern, GameModel.GameStateMachine.ActionStatus);
        ACommand next = state switch
        {
            ActionStatus.Questing => new OpenAdventureCommand(),
            ActionStatus.Working => new OpenCityGuardCommand(),
            _ => tavern.AdventureTimeLeft ? new OpenQuestGiverCommand() : ToBarkeeper
        };
        next.Execute();
    }

    private void OnBarkeeperClicked()
    {
        // The sign goes out at the click, without waiting for the next model change.
        _news.Shown = false;
        Visit(_barkeeper, ToBarkeeper);
    }

    /// <summary>An upright window shows half of the room: that with the quest giver, or with the bar when the thirst is gone.</summary>
    private void AutoScroll()
    {
        // A little to the right in the window, so that no half of the gambler shows beside him.
        if (GameModel.Tavern.AdventureTimeLeft && _questGiver.Node.ActiveSelf) _scroller.FocusChild(_questGiver, distance: -90);
        else _scroller.FocusChild(_barkeeper);
    }

    private void Visit(PaintedPlace place, ACommand open)
    {
        // The scroller turns to the figure before the dialog opens, so the player comes back to
        // that part of the room.
        _scroller.FocusChild(place);
        open.Execute();
    }

    private void OnAdventCalendarClicked() => Visit(_calendar, new OpenCalendarAction());
    private void OnDailyQuestClicked() => Visit(_dailyQuest, new OpenDailyQuestCommand(userTriggered: true));
    private void OnToiletClicked() => Visit(_toilet, new OpenToiletCommand());
    private void OnShellGamerClicked() => Visit(_shellGamer, new OpenShellGameCommand());
    private void OnGuardClicked() => Visit(_cityGuard, new OpenCityGuardCommand());
    private static void OnQuestGiverClicked() => new OpenQuestGiverCommand().Execute();
}
