/*
 * Shows the two doors and keeps the choice between them open or closed. OnOpenScreen fills the
 * panel, the torches and the doors from the model, then InitSwiper resets the camera, and its
 * callback opens the choice. SetInteraction is the one switch for that: _allowInteraction, the
 * swiper and the buttons change together there, and the pointer and the lights follow. While the
 * choice is open, Frame watches whether the run has moved on without this screen. Clicks, keys and
 * swipes all lead to StartEnterDoor.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Between two rooms of the legendary dungeon: the left door or the right one.</summary>
public sealed partial class DungeonDoorsScreen : AHZScreen<DungeonDoorsScreenProperties>
{
    private const float SwipeScale = 1.5f, ChoicesFadeSeconds = 0.15f;

    /// <summary>
    /// The side last pointed at, remembered even while the choice is closed, so that ShowPointer
    /// can light that door again when it opens.
    /// </summary>
    private DotIconType _lastType;
    private bool _allowInteraction;
    /// <summary>
    /// Begun anew at each opening; until it is over, StartEnterDoor holds back doors that take a
    /// toll.
    /// </summary>
    private Glance _glance = new(Glance.AtScene);

    public override ScreenType Type => ScreenType.DungeonDoors;
    public override bool DontSkipFloatingTextOnClose => true;
    public override bool KeepsArrows => true;
    public override Node Entrance => _goLeft.Node;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => DotSounds.GetAmbientSound(GameModel);
    protected override float AmbientVolumeFactor => DotSounds.GetAmbientVolume(Dungeons);

    /// <summary>
    /// The special door and the traps are loaded only if one of the doors needs them. Distinct
    /// drops what the panel's list may name as well.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList
    {
        get
        {
            List<ContentIdentifier> list =
                [DotRoomSprites.Of(Dungeons), DotDoorSprites.GetContentIdentifier(Dungeons.DungeonType), .. DungeonUIPanel.Preloads];
            if (Dungeons.StepType.Contains(DungeonStep.Special)) list.Add(ContentIdentifierHelper.GetIdentifier(typeof(DotDoorSpritesSpecial)));
            if (Dungeons.DoorTrap.Any(trap => trap > 0)) list.Add(ContentIdentifierHelper.GetIdentifier(typeof(DotDoorTraps)));
            return [.. list.Append(DotData.GetIdentifier(Dungeons.DungeonType)).Distinct()];
        }
    }

    private Dungeons Dungeons => GameModel.Dungeons;
    private DotCamera Zoom => _view.Camera;
    private static DungeonUIPanel Hud => PanelManager.Instance!.DungeonUIPanel;
    /// <summary>
    /// Throws if no dungeon data is current, so it must not be used before the data is loaded;
    /// PreloadList asks for it.
    /// </summary>
    private static DotInfo DungeonInfo => DotData.Current!.Info;

    public override void OnOpenScreen()
    {
        var dungeons = Dungeons;
        _glance.Begin();
        Hud.OpenPanel();
        // Marks the panel as belonging to this screen; OnCloseScreen compares it before closing
        // the panel.
        Hud.Swiper = _swiper;
        _torches.SetPositions(DungeonInfo, dungeons.DungeonType, dungeons.Level, dungeons.Look);
        // The flames stay hidden until the screen has opened, when OnAfterOpenedScreen decides
        // whether this floor has fire.
        _torches.SetAllOff();
        DotPreloader.Preload(dungeons.DungeonType);
        ShowRun(dungeons);
        _swiper.Enabled = ScreenManager.IsPortrait;
        var floor = ContentManager.GetContent<DotRoomSprites>(DotRoomSprites.Of(dungeons));
        _view.Picture.Sprite = floor?.DoorRoom;
        _view.SetAir(floor, dungeons);
        _lastType = DotIconType.None;
        UpdateDoorGraphics();
        // Comes after the doors are drawn, since its callback opens the choice and lights the
        // doors.
        InitSwiper(smooth: false);
        // Must stay behind ShowRun, which still asks which buffs and debuffs were used.
        dungeons.ResetUsedBuffs();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Repeats the present state, because the camera may have arrived and opened the choice
        // before the screen was fully open.
        Hud.SetDungeonMapButtonInteractable(_allowInteraction);
        if (DungeonRoomFire.IsUnlit(Dungeons.DungeonType, Dungeons.CurrentFloor)) _torches.DisableTorches();
        else _torches.SetAllOn();
    }

    public override void OnCloseScreen()
    {
        // Sounds may ring on into the room or the overview, and are cut off for any other screen.
        if (ScreenManager.CurrentScreenType is not (ScreenType.DungeonRoom or ScreenType.DotOverview)) SoundPlayer.ForceStopOneShotSounds();
        (_allowInteraction, _swiper.ValueChangedAction) = (false, null);
        Hud.SetDamageBorder(0);
        Hud.DungeonCursor.SetIcon(DotIconType.None);
        // The next screen of the dungeon may have opened the panel for itself by now.
        if (Hud.Swiper == _swiper) Hud.ClosePanel();
    }

    public override void Frame()
    {
        base.Frame();
        // The choice is closed while the camera walks or returns, so frames are kept smooth then,
        // unless something covers the screen.
        if (!_allowInteraction && !Pace.IsCovered(this)) GameLoop.Current.Pace.KeepSmooth(Clock.RealTime);
        _choices.Alpha = Math.Clamp(_choices.Alpha + (_allowInteraction ? 1 : -1) * Clock.Delta / ChoicesFadeSeconds, 0, 1);
        // Only with an open choice: during a walk the status has rightly changed already, and
        // AfterDecision deals with it.
        if (_allowInteraction && Dungeons.Status != DungeonStatus.Decision && !IsBeingLeft) FollowRun();
    }

    public void OnLeftClicked() => StartEnterDoor(DungeonDoor.Left);
    public void OnRightClicked() => StartEnterDoor(DungeonDoor.Right);
    public void OnEnterLeft() => PointAt(DotIconType.ArrowLeft);
    public void OnEnterRight() => PointAt(DotIconType.ArrowRight);
    public void OnExit() => PointAt(DotIconType.None);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }
    protected override void SetBottomContent(FramePanel framePanel) => Hud.AddMapButton(framePanel);

    protected override void HandleKeyInput()
    {
        // If both keys go up in one frame, only the left one counts.
        if (Keys.WentUp(Key.Left)) OnLeftClicked();
        else if (Keys.WentUp(Key.Right)) OnRightClicked();
    }

    /// <summary>The run is no longer at these doors: a request has arrived whose reply was lost, or the dungeon has closed.</summary>
    private void FollowRun()
    {
        // Closes the choice first, which also keeps Frame from calling this again in the next
        // frame.
        DisallowInteraction();
        if (Dungeons.Status == DungeonStatus.None) Close();
        else new EnterDungeonAction().Execute();
    }

    private void ShowRun(Dungeons dungeons)
    {
        Hud.OnRoomEnter(dungeons.Room, dungeons.RoomsTotal, isDoorScreen: true, dungeons.Keys);
        Hud.UpdateBuffs(dungeons.Buffs, dungeons.Debuffs);
        Hud.SetText(dungeons, isDoorRoom: true, Properties.IsRespawn);
        // Poison and healing are shown only when the player comes from an interaction. On any
        // other opening life is set at once, without an animation.
        if (Properties.OpenedFromInteraction)
        {
            if (DotTools.WasDebuffUsed(dungeons, DungeonBuffType.Poisoned)) Hud.SetPoisonBorder(1, highlightBuff: true);
            if (DotTools.WasBuffUsed(dungeons, DungeonBuffType.HealOverTime)) Hud.ShowHealOverTime();
        }
        Hud.UpdateLife(dungeons, immediate: !Properties.OpenedFromInteraction);
    }

    private void UpdateDoorGraphics()
    {
        // With a crowbar both doors cost nothing, whatever their lock.
        bool hasCrowbar = DotTools.HasBuff(Dungeons, DungeonBuffType.Crowbar);
        foreach (var (door, button) in new[] { (_left, _goLeft), (_right, _goRight) })
        {
            // Show comes before the price, which is worked out from the door's new Step.
            door.Show(Dungeons, DungeonInfo.GetDungeonLevelColor(Dungeons.Level, Dungeons.Look));
            button.Price = Price.Of(Good.Keys, hasCrowbar ? 0 : DotTools.KeysFor(Dungeons, door.Step));
        }
    }

    private void PointAt(DotIconType side)
    {
        _lastType = side;
        ShowPointer();
    }

    private void ShowPointer()
    {
        // In portrait there is no pointer, so neither the cursor nor a remembered side lights a
        // door.
        var side = _allowInteraction && !ScreenManager.IsPortrait ? _lastType : DotIconType.None;
        Hud.DungeonCursor.SetIcon(side);
        (_left.IsLit, _right.IsLit) = (side == DotIconType.ArrowLeft, side == DotIconType.ArrowRight);
    }

    private void AllowInteraction() => SetInteraction(true, DotIconType.ArrowLeft, DotIconType.ArrowRight);
    private void DisallowInteraction() => SetInteraction(false, DotIconType.None, DotIconType.None);

    private void SetInteraction(bool isAllowed, DotIconType left, DotIconType right)
    {
        // Set before ShowPointer runs, which reads _allowInteraction to decide whether a door may
        // be lit.
        _allowInteraction = _swiper.IsActive = _choices.TakesHits = isAllowed;
        Hud.SetDungeonMapButtonInteractable(isAllowed);
        Hud.SetOptions(left, right);
        ShowPointer();
    }

    /// <summary>Brings the camera back; the choice is open when it has arrived.</summary>
    private void InitSwiper(bool smooth)
    {
        _swiper.Reset(smooth);
        (_swiper.LeftAction, _swiper.RightAction) = (OnLeftClicked, OnRightClicked);
        (Zoom.AlphaCenter, Zoom.AlphaEdge) = (DotCamera.AlphaCenterDefault, DotCamera.AlphaEdgeDefault);
        // Set before Reset is called, so that it is in place however soon the camera arrives.
        Zoom.AfterResetAction = () =>
        {
            Zoom.Translation = Zoom.LeftFade = Zoom.RightFade = Zoom.Scale = true;
            (Zoom.TargetLeft, Zoom.TargetRight, Zoom.TargetScale) = (_leftZoomPoint, _rightZoomPoint, SwipeScale);
            // Hooked up only now; earlier, a swipe would pull at a camera still on its way back.
            _swiper.ValueChangedAction = Zoom.DoUpdate;
            AllowInteraction();
        };
        Zoom.Reset(smooth);
    }
}
