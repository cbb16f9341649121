/*
 * Runs the journey to a quest, from opening the screen to the command that ends it and opens the
 * fight. Opening fills the scene; then Frame calls UpdateJourney, which moves the way on,
 * refreshes the buttons and, when time is up, asks for the end by itself. The skip buttons ask for
 * the same end earlier, with a flag that says how it is paid. Requests go through Ask, and
 * IsAsking locks the buttons while an answer is due. The state machine is the source of the time
 * left, so nothing is counted here.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero is on his way to a quest. Whoever cannot wait pays.</summary>
public sealed partial class AdventureScreen : AHZScreen<NullScreenProperties>
{
    // Too late to save any time.
    private const double SkipButtonHideOnSecondsLeftTime = 3, VideoSkipButtonHideOnSecondsLeftTime = 20;
    /// <summary>
    /// The last level that gets no video: at 15 there is none, from 16 on it can be offered.
    /// </summary>
    private const int LastLevelWithoutVideo = 15;

    private readonly VideoSkip _video;
    /// <summary>
    /// Set when the end has been asked for automatically, and reset on opening. Without it, each
    /// frame after the end could ask again once an answer is in.
    /// </summary>
    private bool _isFinishAutoRequested;

    public AdventureScreen() => _video = new(PlacementType.SkipAdventure, "skip", SkipForVideo);

    /// <summary>Which part of the land was seen last, as <see cref="Backdrop.Aim"/>. The fight at the end of the road goes on from there.</summary>
    public static float PortraitModeBackgroundOffset { get; private set; }

    public override ScreenType Type => ScreenType.Adventure;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    // At the end of the road it would be put away unread.
    protected override TutorialCategory Tip => State.ActionHasEnded ? TutorialCategory.None : TutorialCategory.Questing;

    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> list =
                [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)),
                    ContentIdentifierHelper.GetIdentifier(typeof(TavernLifeSprites)), Place];
            // The overlay is listed just for places that have a bundled one; the rest need no more
            // than the background.
            if (BgOverlayProvider.HasBundledOverlay(Place)) list.Add(BgOverlayProvider.GetOverlayIdentifier(Place));
            return list;
        }
    }

    private bool ShowVideoSkipButton => VideoSkip.IsOffered && GameModel.Players.Own.Character.Level > LastLevelWithoutVideo;
    private GameStateMachine State => GameModel.GameStateMachine;
    /// <summary>
    /// CurrentQuest counts from 1. With 0 the index is -1, for which ElementAtOrDefault gives null,
    /// so users of this have to expect no quest.
    /// </summary>
    private Quest? Quest => GameModel.Tavern.Quests.ElementAtOrDefault(State.CurrentQuest - 1);
    /// <summary>
    /// Locations count from 1 and backgrounds from 0. Without a quest the first background stands
    /// in, so there is a valid identifier to preload.
    /// </summary>
    private ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, (int)(Quest?.Location ?? 1) - 1);

    /// <summary>
    /// The buttons also depend on state that can change between frames, so they follow the state
    /// machine's changes as well as Frame.
    /// </summary>
    protected override void RegisterEvents() => Listen(State, UpdateSkipJourneyButtons);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _isFinishAutoRequested = false;
        _video.Open();
        ShowPlace();
        SetQuestInfo();
        ChangeDescriptionVisibility(false);
        _skipJourneyToolTip.GetValues = () => [GameModel.Ressources.HourGlassCount.ToNumberString()];
        UpdateSkipJourneyButtons();
        ShowWay();
        PanelManager.Instance?.TVPanel?.OpenPanel();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        FightScreenContentHelper.PaintNext(this);
    }

    public override void OnCloseScreen()
    {
        // Undoes what opening did: the panel was opened there, and ShowPlace set up the overlay.
        PanelManager.Instance?.TVPanel?.ClosePanel();
        BgOverlayProvider.ClearOverlay(_overlay);
    }

    public override void Frame()
    {
        base.Frame();
        UpdateJourney();
    }

    private void UpdateJourney()
    {
        if (State.AdventureState != AdventureState.Journey) return;
        // An open tip is the current dialog, and would hold up the automatic arrival below.
        if (State.ActionHasEnded) PutTipAway();
        ShowWay();
        UpdateSkipJourneyButtons();
        // Before the end, the video offer is kept up to date while its button is there. After the
        // end, the arrival is asked for once, and waits as long as a request is running or a
        // dialog is open.
        if (!State.ActionHasEnded && _video.Button.Node.ActiveSelf)
            _video.UpdateMobileVideoSkip(isWorthIt: State.ActionSecondsLeft > VideoSkipButtonHideOnSecondsLeftTime, IsAsking);
        else if (State.ActionHasEnded && !_isFinishAutoRequested && !IsAsking && ScreenManager.CurrentDialog == null)
        {
            _isFinishAutoRequested = true;
            Ask(GetEndJourneyCommand(SkipFlag.None, userTriggered: false));
        }
    }

    protected override void HandleKeyInput()
    {
        // A key does what a click would, so the button must be both visible and usable.
        if (IsConfirmedFor(_skip) && _skip is { Node.ActiveSelf: true, IsInteractable: true }) OnSkipClicked();
    }

    protected override void OnAskingChanged() => UpdateSkipJourneyButtons();

    private void UpdateSkipJourneyButtons()
    {
        var (own, left) = (GameModel.Ressources, State.ActionSecondsLeft);
        // With exactly 3 seconds left it is already too late to spend anything. A free skip is not
        // bound to this and works until the journey has ended.
        bool isFree = GameModel.Tavern.IsSkipAdventureEvent, isInTime = left > SkipButtonHideOnSecondsLeftTime && !IsAsking;
        _skip.Shown = isFree || own.CanSkipJourney;
        _skipJourneyToolTip.Enabled = !isFree;
        _skip.Price = isFree ? Price.Free : Price.OneHourglass;
        _skip.Interactable = isFree ? !IsAsking && !State.ActionHasEnded : isInTime;
        _video.Button.Shown = !isFree && ShowVideoSkipButton;
        // Takes the opposite condition to the video's button, so the two do not show together.
        // During a free event both are gone and the skip button alone remains.
        _pay.Shown = !isFree && GameModel.Server.SkipAllow && !ShowVideoSkipButton;
        _pay.Interactable = isInTime;
        _turnBack.Interactable = !IsAsking;
    }

    /// <summary>
    /// In a free event no hourglass may be spent, so the flag is None, as with an arrival on time.
    /// </summary>
    private void OnSkipClicked() => Arrive(GameModel.Tavern.IsSkipAdventureEvent ? SkipFlag.None : SkipFlag.HourGlass);
    private void OnSkipPaidClicked() => Arrive(SkipFlag.Paid);

    private void Arrive(SkipFlag skipFlag)
    {
        // Closed before asking, so that the tip does not stay open over what follows.
        PutTipAway();
        Ask(GetEndJourneyCommand(skipFlag, userTriggered: true));
    }

    /// <summary>The tip stands beside the road, and nobody has to answer it before going on.</summary>
    private static void PutTipAway()
    {
        if (ScreenManager.CurrentDialog is TutorialScreen tip) tip.OnCloseClicked();
    }

    /// <summary>A refusal leads back to the tavern, where one sees how things are.</summary>
    private static TavernFinishAdventureCommand GetEndJourneyCommand(SkipFlag skipFlag, bool userTriggered)
    {
        Log.Info($"get journey end {skipFlag}, userTriggered: {userTriggered}");
        return new(skipFlag, new OpenTavernCommand(forceOpenTavern: true).UnlessLate(),
            new OpenFightScreenCommand(FightType.Quest, isReplay: false, level: 0) { UserTriggered = userTriggered });
    }

    /// <summary>
    /// Has no command for a refusal, unlike the other ways to arrive; the response goes to the
    /// video skip instead.
    /// </summary>
    private void SkipForVideo() => Ask(
        new TavernFinishAdventureCommand(SkipFlag.VideoAd, errorCommand: null,
            new OpenFightScreenCommand(FightType.Quest, isReplay: false, level: 0)),
        _video.OnVideoSkipResponse);

    private void OnCancelClicked()
    {
        PutTipAway();
        Ask(new TavernStopAdventureAction(new OpenTavernCommand().UnlessLate()));
    }
}
