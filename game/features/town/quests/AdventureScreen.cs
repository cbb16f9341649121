using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero is on his way to a quest. Whoever cannot wait pays.</summary>
public sealed partial class AdventureScreen : AHZScreen<NullScreenProperties>
{
    // Too late to save any time.
    private const double LastSeconds = 3, LastSecondsForVideo = 20;
    private const int LastLevelWithoutVideo = 15;

    private readonly VideoSkip _video;
    private bool _hasArrived;

    public AdventureScreen() => _video = new(PlacementType.SkipAdventure, "skip", SkipForVideo);

    public override ScreenType Type => ScreenType.Adventure;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;

    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> list =
                [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)),
                    ContentIdentifierHelper.GetIdentifier(typeof(TavernLifeSprites)), Place];
            if (BgOverlayProvider.HasBundledOverlay(Place)) list.Add(BgOverlayProvider.GetOverlayIdentifier(Place));
            return list;
        }
    }

    private bool ShowVideoSkipButton => VideoSkip.IsOffered && GameModel.Players.Own.Character.Level > LastLevelWithoutVideo;
    private GameStateMachine State => GameModel.GameStateMachine;
    private Quest? Quest => GameModel.Tavern.Quests.ElementAtOrDefault(State.CurrentQuest - 1);
    private ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, (int)(Quest?.Location ?? 1) - 1);

    protected override void RegisterEvents() => State.Register(ShowWays);
    protected override void UnregisterEvents() => State.Unregister(ShowWays);

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _hasArrived = false;
        _video.Open();
        ShowPlace();
        ShowStory();
        ShowWays();
        ShowWay();
        PanelManager.Instance?.TVPanel?.OpenPanel();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        new ShowTutorialAction(TutorialCategory.Questing).Execute();
    }

    public override void OnCloseScreen()
    {
        PanelManager.Instance?.TVPanel?.ClosePanel();
        BgOverlayProvider.ClearOverlay(_overlay);
    }

    public override void Frame()
    {
        base.Frame();
        if (State.AdventureState != AdventureState.Journey) return;
        ShowWay();
        ShowWays();
        if (!State.ActionHasEnded && _video.Button.Node.ActiveSelf)
            _video.UpdateMobileVideoSkip(isWorthIt: State.ActionSecondsLeft > LastSecondsForVideo, IsAsking);
        else if (State.ActionHasEnded && !_hasArrived && !IsAsking && ScreenManager.CurrentDialog == null)
        {
            _hasArrived = true;
            Arrive(SkipFlag.None, userTriggered: false);
        }
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed && _skip is { Node.ActiveSelf: true, IsInteractable: true }) Skip();
    }

    protected override void OnAskingChanged() => ShowWays();

    private void ShowWays()
    {
        var (own, left) = (GameModel.Ressources, State.ActionSecondsLeft);
        bool isFree = GameModel.Tavern.IsSkipAdventureEvent, isInTime = left > LastSeconds && !IsAsking;
        _skip.Shown = isFree || own.CanSkipJourney;
        _skip.Price = isFree ? Price.Free : Price.OneHourglass;
        _skip.Interactable = isFree ? !IsAsking && !State.ActionHasEnded : isInTime;
        _video.Button.Shown = !isFree && ShowVideoSkipButton;
        _pay.Shown = !isFree && GameModel.Server.SkipAllow && !ShowVideoSkipButton;
        _pay.Interactable = isInTime;
        _turnBack.Interactable = !IsAsking;
    }

    private void Skip() => Arrive(GameModel.Tavern.IsSkipAdventureEvent ? SkipFlag.None : SkipFlag.HourGlass);
    private void Pay() => Arrive(SkipFlag.Paid);

    /// <summary>A refusal leads back to the tavern, where one sees how things are.</summary>
    private void Arrive(SkipFlag flag, bool userTriggered = true) => Ask(new TavernFinishAdventureCommand(
        flag, new OpenTavernCommand(forceOpenTavern: true).UnlessLate(),
        new OpenFightScreenCommand(FightType.Quest, isReplay: false, level: 0) { UserTriggered = userTriggered }));

    private void SkipForVideo() => Ask(
        new TavernFinishAdventureCommand(SkipFlag.VideoAd, errorCommand: null,
            new OpenFightScreenCommand(FightType.Quest, isReplay: false, level: 0)),
        _video.OnVideoSkipResponse);

    private void TurnBack() => Ask(new TavernStopAdventureAction(new OpenTavernCommand().UnlessLate()));
}
