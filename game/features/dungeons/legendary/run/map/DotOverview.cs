/*
 * Fills the map from the dungeon's data and plays what has happened since the last look.
 * OnOpenScreen sets the cards to the state to begin with: the end room in Default mode, the start
 * room after a victory or a death. OnAfterOpenedScreen then runs the routines that lead to the end
 * room, and both finish by calling SetCards with EndRoom, so that the cards agree with the data.
 * HerosFloor decides which card is shown first and whether the button enters the dungeon or leads
 * back to the hero's card.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The floors of the run on their chain. After a boss or a death it shows how far the hero has come since the last look.</summary>
public sealed partial class DotOverview : ADungeonsOverviewScreen<DotOverviewProperties, DotOverviewCard>
{
    private const float StartDelay = 1, MoveSeconds = 0.3f, SecondsPerRoom = 0.1f, LoudSound = 0.8f, SoftSound = 0.5f;

    /// <summary>
    /// Keeps the explanation from opening by itself more than once until the player logs out.
    /// </summary>
    private bool _tutorialDialogOpened;

    public override ScreenType Type => ScreenType.DotOverview;
    protected override NavigationSection NavigationSection => NavigationSection.Town;
    protected override int AmountOfCards => Floors.Length;
    protected override float SnappingDuration => 0.1f;

    /// <summary>
    /// A BossFaceID of 0 means that there is no face to load. Other IDs may be negative, and only
    /// their absolute value names the sprite, as in SetCards.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        DotGemOfFateSprites.GemOfFateIdentifier, ContentIdentifierHelper.GetIdentifier(typeof(DotOverviewAssets)),
        MapSpriteIdentifier,
        .. Floors.Where(floor => floor.BossFaceID != 0).Select(floor => MonsterSprites.GetIdentifier(Math.Abs(floor.BossFaceID))),
        DotData.GetIdentifier(Dungeons.DungeonType),
    ];

    private Dungeons Dungeons => GameModel.Dungeons;
    private DungeonFloorData[] Floors => Dungeons.Floors;
    /// <summary>
    /// Assets and Map are read without a null check and so rely on PreloadList naming their
    /// content.
    /// </summary>
    private static DotOverviewAssets Assets => ContentManager.GetContent<DotOverviewAssets>()!;
    /// <summary>
    /// The time grows with the rooms passed but stays between 0.5 and 1.5 seconds: 3 rooms take
    /// 0.5, 12 take 1.2 and 40 take 1.5.
    /// </summary>
    private float FxDuration => Math.Clamp((Properties.EndRoom - Properties.StartRoom) * SecondsPerRoom, 0.5f, 1.5f);
    /// <summary>Behind the last room there is no floor, and the hero counts as being on the last one.</summary>
    private int HerosFloor => Dungeons.VisualRoom > Dungeons.RoomsTotal ? Math.Max(0, Floors.Length - 1) : Dungeons.CurrentFloor;
    private ContentIdentifier MapSpriteIdentifier => DotMapSprites.GetIdentifier(Dungeons.DungeonType);
    private DotMapSprites Map => ContentManager.GetContent<DotMapSprites>(MapSpriteIdentifier)!;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Routines of an earlier opening are stopped first, or they would go on changing the cards
        // that are set anew below.
        StopRoutines();
        var (mode, gemOfFateIndex, startRoom, endRoom) = Properties;
        bool isVictory = mode == DotOverviewMode.BossVictory;
        _stats.Init(endRoom);
        _gemOfFateBar.SetStones(Dungeons.GemsOfFate, isVictory ? gemOfFateIndex : -1);
        // After a victory the new gem is held back, so that ShowBossVictory can hand it over; -1
        // matches no floor and holds back nothing. SetCards must come before SetSprites, which
        // gives the chains their picture, and before ShowCard, which needs the cards.
        SetCards(mode == DotOverviewMode.Default ? endRoom : startRoom, isVictory ? gemOfFateIndex : -1);
        SetSprites();
        // After a victory the look begins at the beaten floor, not at the hero's new one.
        ShowCard(isVictory ? gemOfFateIndex : HerosFloor, atOnce: true);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        var (mode, _, startRoom, endRoom) = Properties;
        if (mode == DotOverviewMode.Default) _stats.SetStatsInstant(Dungeons, endRoom);
        else
        {
            Run(mode == DotOverviewMode.BossVictory ? ShowBossVictory() : ShowDeath());
            // The figures count beside the routine of the cards. They start after StartDelay as
            // well, and the closing effect is timed to their end: for 12 rooms, 1.2 + 1 = 2.2
            // seconds.
            Run(_stats.SetStatsAnimated(Dungeons, FxDuration, StartDelay, startRoom, endRoom, startFromZero: false));
            Run(_stats.CountEndFx(FxDuration + StartDelay));
        }
        // The explanation opens by itself only for a player without a complete run who is still in
        // room 0.
        if (_tutorialDialogOpened || Dungeons is not { CompleteRuns: < 1, Room: 0 }) return;
        _tutorialDialogOpened = true;
        Explain(PopupType.Automatic);
    }

    public override void OnCloseScreen()
    {
        _ground.Picture.Sprite = null;
        // The earlier figures are renewed only after a victory or a death has been shown. They are
        // reset before they are cached; the other way round, the reset would undo the caching.
        if (Properties.Mode == DotOverviewMode.Default) return;
        Dungeons.ResetDungeonPrevStats();
        Dungeons.CachePrevStats();
    }

    public override void OnPlayerLogout() => _tutorialDialogOpened = false;

    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomButton(IconProvider.Info, OnShowTutorialDialog);

    protected override void ShowCard(int index, bool atOnce, float seconds = MoveSeconds)
    {
        base.ShowCard(index, atOnce, seconds);
        // A jump at opening is silent; only a visible move sounds.
        if (!atOnce) SoundPlayer.LoadAndPlay(DotSounds.MapChainFadeOut, SoundType.Effect, SoftSound);
    }

    protected override void UpdateCardAlpha(int card, int selected)
    {
        base.UpdateCardAlpha(card, selected);
        // HangCards lays out the whole row in one pass, so it runs for card 0 alone instead of
        // once per card.
        if (card == 0) HangCards();
    }

    protected override void UpdateButtons()
    {
        // Exactly one of the two buttons is shown, and EnterPressed relies on this.
        base.UpdateButtons();
        (_enterButton.Shown, _phantomButton.Shown) = (CurrentCardIndex == HerosFloor, CurrentCardIndex != HerosFloor);
    }

    /// <summary>Return does what the button does that is there.</summary>
    protected override void EnterPressed()
    {
        if (_enterButton.Shown) OnEnterButtonClicked();
        else OnPhantomButtonClicked();
    }

    private void SetCards(int room, int gemOfFateIndex)
    {
        // Cards are kept from one call to the next and are made anew only when the number of
        // floors has changed.
        if (OverviewCards.Length != Floors.Length) CreateCards(Floors.Length);
        foreach (var (i, floor) in Floors.Index())
        {
            var card = OverviewCards[i];
            // The assets come first because SetInfoIcons and SetCurrentRoom take their sprites
            // from them.
            card.SetAssets(Assets, Dungeons.IsUltimate);
            card.SetAreaName(DotFloors.GetNameID(Dungeons, i));
            // The range must be set before SetCurrentRoom, which reckons the bar from it.
            card.SetRoomRange(floor.StartRoom, floor.EndRoom);
            // The niche is looked up by the floor's number less 1; where the list has none, null
            // is passed on and the boss stands without a background.
            card.SetBoss(Math.Abs(floor.BossFaceID), Map.Niches.ElementAtOrDefault(DotFloors.GetNumber(Dungeons, i) - 1));
            card.SetInfoIcons(floor.Extra);
            card.SetGemsOfFate(i == gemOfFateIndex ? DungeonGemOfFate.None : Dungeons.GemsOfFate.ElementAtOrDefault(i).Type);
            card.SetCurrentRoom(room, floor.HasAreaStarted(room), floor.IsAreaFinished(room));
        }
    }

    private void SetSprites()
    {
        _ground.Picture.Sprite = Map.Ground;
        _subTitle.Text.TextID = DotTools.GetSubtitleTextID(GameModel);
        _modeIcon.Sprite = Dungeons.IsUltimate ? IconProvider.LegendaryDungeonUltimate : IconProvider.LegendaryDungeon;
        _modeName.TextID = Dungeons.IsUltimate ? "dot_mode_ultimate" : "dot_mode_standard";
        // The text is worked out when the tooltip asks for it, so it follows a change of mode.
        // GetOrAdd keeps a second opening from adding a second tooltip.
        _modeIcon.Node.GetOrAdd<ToolTip>().GetText = () => DotLocaHelper.GetModeTitle(Dungeons.IsUltimate, withBreak: false);
        _gemOfFateBar.SetAssets(Assets.GemOfFateSocket);
        foreach (var chain in _chains) chain.Sprite = Assets.Chain;
    }

    /// <summary>The floor is sealed and hands over its gem; then the bars rise before the next one.</summary>
    private IEnumerator<Wait> ShowBossVictory()
    {
        int floor = Properties.GemOfFateIndex;
        // An index without a card ends the routine before anything is played or changed.
        if (OverviewCards.ElementAtOrDefault(floor) is not { } finished) yield break;
        // After the last floor there is no next one, so the card is its own successor: of 4
        // floors, floor 3 gives Min(4, 3) = 3.
        var next = OverviewCards[Math.Min(floor + 1, OverviewCards.Length - 1)];
        yield return Wait.Seconds(StartDelay);
        // The bar already stands at K, the end of the way to the boss; the beaten boss adds the
        // rest.
        yield return this.Await(finished.AnimateBar(0.333f, DotOverviewCard.K, 1));
        yield return this.Await(finished.AnimateSkull(0.1f));
        SoundPlayer.LoadAndPlay(DotSounds.GemOfFateReceive, SoundType.Effect, LoudSound);
        // The bar of gems, the tick and the gem on the card move together for the same time, so it
        // is enough to await the last. AnimateMark must be called before PresentStone, because it
        // shows the tray in which the gem lies.
        Run(_gemOfFateBar.PresentStone(floor, Dungeons.GemsOfFate, GemOfFateBar.PresentSeconds));
        Run(finished.AnimateMark(GemOfFateBar.PresentSeconds));
        yield return this.Await(finished.PresentStone(Dungeons.GemsOfFate.ElementAtOrDefault(floor).Type, GemOfFateBar.PresentSeconds));
        yield return Wait.Seconds(0.3);
        SoundPlayer.LoadAndPlay(DotSounds.MapChainFadeOut, SoundType.Effect, LoudSound);
        // The base method is called because the override would add its soft sound to the loud one
        // just played.
        base.ShowCard(next.CardIndex, atOnce: false, MoveSeconds);
        yield return Wait.Until(() => !IsAnimatingCards);
        // This opens the door of the next floor, which has now started. AnimateCard shuts it again
        // without a wait between them, so the open door is not seen before AnimateDoor lifts it.
        SetCards(Properties.EndRoom, -1);
        next.AnimateCard();
        yield return this.Await(next.AnimateDoor(0.75f));
        yield return this.Await(next.AnimateIcons());
    }

    private IEnumerator<Wait> ShowDeath()
    {
        // Without data for the current floor there is no bar to fill, and the cards stay at the
        // start room.
        if (Dungeons.CurrentFloorData is not { } floor) yield break;
        yield return Wait.Seconds(StartDelay);
        yield return this.Await(OverviewCards[Dungeons.CurrentFloor].AnimateBar(FxDuration, Fill(Properties.StartRoom), Fill(Properties.EndRoom)));
        yield return Wait.Seconds(0.5);
        // Only now do all the cards take over the end room; until here just the bar has moved.
        SetCards(Properties.EndRoom, -1);

        float Fill(int room) => DotOverviewCard.CalculateFill(room, areaStarted: true, areaFinished: false, floor.StartRoom, floor.EndRoom);
    }

    private void OnCardClicked(int id)
    {
        if (!CardsClickable || id == CurrentCardIndex) return;
        // Cleared before the move begins, so that a second click cannot send the row elsewhere on
        // the way.
        CardsClickable = false;
        ShowCard(id, atOnce: false);
    }

    private void OnEnterButtonClicked()
    {
        if (Dungeons.Status == DungeonStatus.Dead)
            new OpenScreenAction<NullScreenProperties>(ScreenType.DungeonContinue, NullScreenProperties.Properties).Execute();
        // When the dungeon has opened anew meanwhile, the way in begins at the gates.
        else if (!new EnterDungeonAction().TryExecute()) new StartDungeonCommand().Execute();
    }

    private void OnPhantomButtonClicked()
    {
        // While the cards move the click is dropped, not kept for later.
        if (!IsAnimatingCards) ShowCard(HerosFloor, atOnce: false);
    }

    private static void OnGemOfFateClicked() => new OpenDialogAction<DungeonGemOfFateScreenProperties>(
        ScreenType.DungeonGemOfFateScreen, new(GemOfFateScreenState.Overview), hideChat: false).Execute();

    private void OnShowTutorialDialog() => Explain(PopupType.UserTriggered);

    private void Explain(PopupType popupType) =>
        new OpenInfoCommand(InfoType.Dot, popupType, AccordionState.FirstOpen, GameModel.Players.Own).Execute();
}
