/*
 * Builds a dungeon room from the state in Dungeons, follows the changes of that state, and clears
 * up on closing. PreloadList already makes the room object through CreateRoom, so CurrentRoom is
 * set while the content is being listed. OnOpenScreen then draws the room and aims the camera with
 * input off, and OnAfterOpenedScreen decides what comes first: an offer that is still owed, a hole
 * or water room, or the choices through StartRoom. From then on UpdateRoom answers to Dungeons,
 * and OnCloseScreen settles the room unless items or an answer are still pending.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Sound;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One room of the legendary dungeon, from the door to the way out. What happens in it is up to an <see cref="ADungeonRoom"/>.</summary>
public sealed partial class DungeonRoomScreen : AHZScreen<DungeonRoomScreenProperties>
{
    /// <summary>
    /// The key is the delegate that makes the room, not the step, so kinds with an equal Make share
    /// one object. It is kept from visit to visit, and so is whatever state it holds.
    /// </summary>
    private readonly Dictionary<Func<DungeonRoomScreen, ADungeonRoom>, ADungeonRoom> _rooms = [];

    public override ScreenType Type => ScreenType.DungeonRoom;
    public override bool DontSkipFloatingTextOnClose => true;
    public override bool KeepsArrows => OpenDialog == null;
    public override Node Entrance => OpenDialog?.Node ?? (_primary.IsShown ? _primary.Node : Node);
    public ADungeonRoom? CurrentRoom { get; private set; }

    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => DotSounds.GetAmbientSound(GameModel);
    protected override float AmbientVolumeFactor => DotSounds.GetAmbientVolume(Dungeons);

    /// <summary>
    /// Reading this has a side effect: CreateRoom sets CurrentRoom, which OnOpenScreen relies on to
    /// enter the room.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> ids = [RoomIdentifier, .. DungeonUIPanel.Preloads, Decorations];
            CreateRoom(Dungeons.FirstStep).GetContentIdentifier(ids);
            // A monster stands in FirstValue as a negative number: -12 loads the picture of
            // monster 12, while 0 and above load none.
            if (Dungeons.FirstStep.IsFightStep() && Dungeons is { FirstStep: not Special_TV, FirstValue: < 0 })
                ids.Add(MonsterSprites.GetIdentifier((int)-Dungeons.FirstValue, dot: true));
            return [.. ids, FightSprites.FightSpritesID, DotData.GetIdentifier(Dungeons.DungeonType)];
        }
    }

    private static DungeonUIPanel Hud => PanelManager.Instance!.DungeonUIPanel;
    /// <summary>
    /// Current is taken to be there, so this can be read only once the DotData that PreloadList
    /// names has been loaded.
    /// </summary>
    private static DotInfo DungeonInfo => DotData.Current!.Info;
    private Dungeons Dungeons => GameModel.Dungeons;
    private ContentIdentifier RoomIdentifier => DotRoomSprites.Of(Dungeons);
    private DotRoomSprites? RoomSprites => ContentManager.GetContent<DotRoomSprites>(RoomIdentifier);

    protected override void RegisterEvents() => Listen(Dungeons, UpdateRoom);
    protected override void UnregisterEvents() { }
    protected override void SetBottomContent(FramePanel framePanel) => Hud.AddMapButton(framePanel);

    public override void OnOpenScreen()
    {
        // An earlier visit may have ended with its answer still on the way. Left at true, the flag
        // would make OnCloseScreen skip FinishRoomInteraction for this visit.
        IsSending = false;
        _glance.Begin();
        DotPreloader.Preload(Dungeons.DungeonType);
        OpenHud();
        // When the screen is opened again while it is visible and a fight is running, that fight
        // must not be set up anew.
        if (!(Visible && CurrentRoom is { IsFighting: true })) _fight.Init(GameModel);
        LoadContainer();
        _effect.Shown = false;
        CurrentRoom?.OnEnterRoom(DungeonInfo);
        // Input stays off while the room is put together, and comes back through StartRoom if the
        // room is not over.
        DisallowInteraction();
        (_swiper.Enabled, Camera.LandscapeScale) = (ScreenManager.IsPortrait, new(ScreenManager.IsLandscape ? 1.2f : 1));
        SetBackground();
        SetInterior(Dungeons);
        SetObjectColors();
        _fire.Setup(DungeonInfo, Dungeons.DungeonType, Dungeons.Level, Dungeons.Look);
        _fire.Set(Dungeons.FirstStep, Dungeons.DungeonType, Dungeons.Level);
        // OfferChoicesAgain may have left its action here. It has to go before the reset below, or
        // it could start the choices while the room is still being set up.
        Camera.AfterResetAction = null;
        Camera.ResetToSwipeMode();
        AimCamera();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        ReadyWhatFollows();
        if (Properties.OpenedFromInteraction && Dungeons.DoorTrap.FirstOrDefault() != DungeonTrap.None
            && !DotTools.WasBuffUsed(Dungeons, DungeonBuffType.TrapDefuser) && Dungeons.LatestBuffType != DungeonBuffType.None)
        {
            Run(Hud.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons));
            Hud.SetBorder(1, DotTools.CurseColor, 1.5f);
        }
        // The first match wins. Hole and water rooms start themselves only at step 0; at step 1
        // they fall through to StartRoom like the others. Items that are pending in the last room
        // do not open the reward screen here.
        if (CurrentRoom is BossRoom boss && Dungeons.Step == LootGemOfFate && Dungeons.OfferedGemsOfFate.FirstOrDefault().Type != default)
            boss.ShowGemOfFateSelection();
        else if (Dungeons is { PendingItemsLeft: true, IsLastRoom: false })
            new OpenDotMultiRewardScreenCommand(() => CurrentRoom?.LeaveAfterMultiRewardScreen(), animate: false, legendary: false).Execute();
        else if (CurrentRoom is HoleRoom hole && Dungeons.CurrentStep == 0) hole.StartHoleRoom();
        else if (CurrentRoom is WaterRoom water && Dungeons.CurrentStep == 0) water.StartWaterRoom();
        else StartRoom();
        // Comes last because the trap check above still asks whether a TrapDefuser was used.
        Dungeons.ResetUsedBuffs();
    }

    public override void Frame()
    {
        base.Frame();
        // A replay goes on long after the click that began it.
        if (!_swiper.IsActive && OpenDialog == null && !Pace.IsCovered(this)) GameLoop.Current.Pace.KeepSmooth(Clock.RealTime);
    }

    public override void OnRefocusScreen() => _swiper.Reset(smooth: true);

    /// <summary>An open offer or game is put away first.</summary>
    public override void OnCloseClicked()
    {
        if (OpenDialog is { } dialog) dialog.Cancel();
        else Close();
    }

    public override void OnCloseScreen()
    {
        // Sounds that are still playing may run on into the doors and the overview, but are cut
        // off on the way to other screens.
        if (ScreenManager.CurrentScreenType is not (ScreenType.DungeonDoors or ScreenType.DotOverview)) SoundPlayer.ForceStopOneShotSounds();
        Hud.SetDamageBorder(0);
        Hud.DungeonCursor.SetIcon(DotIconType.None);
        Hud.ClosePanel();
        _swiper.ValueChangedAction = null;
        // The answer to a request that is still on its way decides what is owed.
        if (!Dungeons.PendingItemsLeft && !IsSending) DotInteractions.FinishRoomInteraction(GameModel, this);
        // What the last fight has achieved waits for the end of the chest, unless he goes somewhere else first.
        if (ScreenManager.CurrentScreenType != ScreenType.DungeonEnd) GameModel.PostponedResponses.Release("achievement");
        OpenDialog?.Cancel();
        if (CurrentRoom is WaterRoom) SoundPlayer.Stop(DotSounds.WaterName);
        _wheelSpinner.IsAnimated = false;
        _wheelSpinner.SetStopper(null);
        _wheelSpinner.Reset();
    }

    /// <summary>Offers the choices, unless the room is over already.</summary>
    public void StartRoom()
    {
        // Without a room the comparison is null == false, which does not hold, so input stays off
        // then too.
        if (CurrentRoom?.EndRoom(Dungeons.Status) == false) AllowInteraction();
    }

    public void EndBossRoom()
    {
        Hud.HideRoomDescription();
        AfterBossRoomEnded();
    }

    private void AfterBossRoomEnded()
    {
        if (Dungeons.Status == DungeonStatus.RoomCompleted) SendProceed();
        else CurrentRoom?.GoOn(openedFromInteraction: false);
    }

    private void OpenHud()
    {
        Hud.OpenPanel();
        Hud.Swiper = _swiper;
        Hud.OnRoomEnter(Dungeons.Room, Dungeons.RoomsTotal, isDoorScreen: false, Dungeons.Keys);
        Hud.SetText(Dungeons, isDoorRoom: false, isRespawn: false);
        // After an interaction the life shown is left as it stands; otherwise it is set at once,
        // without animation.
        if (!Properties.OpenedFromInteraction) Hud.UpdateLife(Dungeons, immediate: true);
        // The curse of a trap is shown arriving.
        bool awaitsCurse = Properties is { OpenedFromInteraction: true, DoorType: not DoorCurse } && Dungeons.LatestBuffType != DungeonBuffType.None;
        Hud.UpdateBuffs(Dungeons.Buffs, awaitsCurse ? Dungeons.PreviousDebuffs : Dungeons.Debuffs);
    }

    /// <summary>
    /// The order counts: a run that is gone closes the screen and returns before the room is asked
    /// anything, and a stale dialog is cancelled before EndRoom decides whether the room is over.
    /// </summary>
    private void UpdateRoom()
    {
        if (CurrentRoom is not { } room) return;
        // The dungeon has opened anew, and the old run is gone.
        if (Dungeons.Status == DungeonStatus.None)
        {
            // A screen that is already being left is not closed a second time.
            if (!IsBeingLeft) Close();
            return;
        }
        // What was chosen has got through although its answer was lost, and the login that followed tells of it.
        if (OpenDialog is { } dialog && !Dungeons.IsStep)
        {
            dialog.Cancel();
            Hud.SetKeyValue(Dungeons.Keys, fx: false);
            Hud.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
        }
        // Once EndRoom has returned true the interior is left alone.
        if (!room.EndRoom(Dungeons.Status)) SetInterior(Dungeons);
        if (room.Type == Special_Lava && Dungeons.Status == DungeonStatus.Dead) Hud.UpdateLife(Dungeons, immediate: false);
        // Not while a fight or a pass through is marked as running, because SendProceed goes
        // through FinishStep, which clears both flags.
        if (room is { Type: MiniBoss, IsFighting: false, DoingPassThrough: false } && Dungeons.Status == DungeonStatus.RoomCompleted) SendProceed();
    }

    /// <summary>A step that has no room of its own can at least be walked through.</summary>
    private ADungeonRoom CreateRoom(DungeonStep currentRoomType)
    {
        var make = KindOf(currentRoomType)?.Make ?? Nothing;
        // Empty is meant to have nothing in it; other steps that end up with Nothing are logged,
        // and still get a room object.
        if (make == Nothing && currentRoomType != Empty) Log.Warning($"CurrentRoom has not been set. CurrentRoomType was: {currentRoomType}");
        if (!_rooms.TryGetValue(make, out var room)) _rooms.Add(make, room = make(this));
        // Set on each call, because a shared object may have served another step before.
        room.Type = currentRoomType;
        return CurrentRoom = room;
    }
}
