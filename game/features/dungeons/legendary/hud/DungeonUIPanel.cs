/*
 * Lays the status of a dungeon run over its views: floor, keys, buffs, coloured borders, the map
 * button and the icons of a swipe. Rooms and screens push values in through the setters, which
 * take effect at once or start a short animation. Frame looks after what depends on several states
 * at a time, namely ambient sounds, the floor ribbon and the fading of the swipe icons. OpenPanel
 * reads the current run from the model and subscribes to the event for used buffs; ClosePanel and
 * UnregisterEvents both end that subscription.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// What lies over the doors and every room of the legendary dungeon. It shows what it is told to, when it is told: a room replays what the
/// server has decided long before.
/// </summary>
public sealed partial class DungeonUIPanel : APanel, IFrameStep
{
    /// <summary>
    /// SwipeFadeSpeed is in shares per second, so an icon needs 1 / 5 = 0.2 seconds to come in or
    /// go out.
    /// </summary>
    private const float KeyFxSeconds = 0.5f, KeyFxScale = 1.5f, SwipeFadeSpeed = 5;

    private DotAmbientSoundInfo? _ambientSoundInfo;
    /// <summary>
    /// Null until the first call of SetKeyValue, which therefore has nothing to compare with and
    /// plays no effect.
    /// </summary>
    private int? _shownKeys;
    private float _swipeShare;

    /// <summary>The pictures that a screen must have loaded before it opens the panel.</summary>
    public static ContentIdentifier[] Preloads =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(DotBuffSprites)), ContentIdentifierHelper.GetIdentifier(typeof(DotUISprites)),
        DotGemOfFateSprites.GemOfFateIdentifier,
    ];

    public CursorComponent DungeonCursor { get; } = new();
    /// <summary>Given by the screen, so that the icons of the two choices follow the finger.</summary>
    public SwipeComponent? Swiper { get; set; }
    /// <summary>The view darkens while it is set.</summary>
    public bool Black { get => _curtain.Black; set => _curtain.Black = value; }

    private static Dungeons Dungeons => GameModelManager.CurrentGameModel.Dungeons;
    private static DotBuffSprites BuffSprites => ContentManager.GetContent<DotBuffSprites>()!;
    private static DotUISprites UISprites => ContentManager.GetContent<DotUISprites>()!;

    public override void OpenPanel()
    {
        Node.SetParent(ScreenManager.ScreenContainer);
        Node.ToFront();
        Shown = true;
        // Removing the handler first keeps it subscribed once even when the panel is opened again
        // without having been closed; removing one that is not there does nothing.
        EventBus.Instance?.HighlightUsedBuffsEvent -= HighlightUsedBuffs;
        EventBus.Instance?.HighlightUsedBuffsEvent += HighlightUsedBuffs;
        _floorName.Text.TextID = _floorRibbon.Text.TextID = DotFloors.GetNameID(Dungeons, Dungeons.CurrentFloor);
        _gemOfFateDisplay.SetSprite(UISprites.GetGemOfFateDisplay(Dungeons.IsUltimate));
        _gemOfFateDisplay.UpdateGemsOfFate(Dungeons.GemsOfFate);
        _curtain.BorderPicture = UISprites.DamageBorder;
        foreach (var slot in _buffs.Concat(_debuffs)) slot.Setup(BuffSprites);
        (_keyImage.Rect.Scale, _keys.Color) = (new(1), Caption.Cream);
        // Puts both icons out of sight, since a share left from an earlier swipe would otherwise
        // fade out over the new view.
        UpdateSwipeOptions(0);
        HideTutorial();
        _ambientSoundInfo = DotData.Current?.AmbientMapping;
    }

    public override void ClosePanel()
    {
        EventBus.Instance?.HighlightUsedBuffsEvent -= HighlightUsedBuffs;
        _gemOfFateDisplay.OnGemOfFateInfoExit();
        ResetReceivedBuff();
        Shown = false;
    }

    protected override void RegisterEvents() { }

    public override void UnregisterEvents() => EventBus.Instance?.HighlightUsedBuffsEvent -= HighlightUsedBuffs;

    public void Frame()
    {
        if (Dungeons.Status != DungeonStatus.Dead && _ambientSoundInfo != null) DotSounds.PlayMiscSounds(Dungeons, _ambientSoundInfo);
        // Worked out afresh in each frame, so whoever shows or hides the keeper, the description,
        // the hint or the enemy's board need not know of the ribbon.
        _floorRibbon.Shown = Dungeons.Status != DungeonStatus.Dead
            && !(IsKeeperUp || _roomDescription.Shown || _tutorialBox.Shown || _enemy.HasBoard);
        FollowSwipe();
    }

    /// <summary>A new view comes out of the dark, without what belonged to the last one.</summary>
    public void OnRoomEnter(int currentRoom, int totalRooms, bool isDoorScreen, int keys)
    {
        _curtain.Open();
        HideBossName();
        HideRoomDescription();
        _enemy.HideLife();
        // The screen of doors already counts as the next room: with currentRoom 3 the counter gets
        // 3 inside the room and 4 at the doors.
        _gemOfFateDisplay.SetRoomCounter(currentRoom + (isDoorScreen ? 1 : 0), totalRooms);
        // A new view takes over the number without blinking, so a later call with the same number
        // and fx set shows nothing either.
        SetKeyValue(keys, fx: false);
    }

    public void SetKeyValue(int keyAmount, bool fx)
    {
        // An unchanged number ends here, so callers may pass the current count after any reward
        // without setting off the effect.
        if (_shownKeys == keyAmount) return;
        // Going from 2 keys to 3 blinks lime, from 3 to 2 red. The old number has to be read
        // before the next line overwrites it.
        if (fx && _shownKeys is { } before) PlayKeyFX(before < keyAmount ? SKColors.Lime : SKColors.Red);
        (_shownKeys, _keys.Text) = (keyAmount, $"{keyAmount}x");
    }

    public void SetBorder(float alpha, SKColorF colour, float fadeSpeed) => _curtain.Flash(alpha, colour, fadeSpeed);
    public void SetDamageBorder(float alpha) => SetBorder(alpha, SKColors.Red, DungeonCurtain.BorderFadeSpeed);

    public void SetPoisonBorder(float alpha, bool highlightBuff)
    {
        SetBorder(alpha, SKColors.Lime, DungeonCurtain.BorderFadeSpeed);
        if (highlightBuff) Run(HighlightBuff(DungeonBuffType.Poisoned, Dungeons));
    }

    /// <summary>The tool in the head, or the button in the bar of an upright window.</summary>
    public void SetDungeonMapButtonInteractable(bool interactable)
    {
        // Comes first because AddMapButton copies its state from this button, and because the
        // early return below must not keep the button itself from changing.
        SetMapButtonInteractable(interactable);
        if (!ScreenManager.IsPortrait || ScreenManager.Instance?.CurrentDialog != null || PanelManager.Instance is not { } panels) return;
        // The bar is emptied before the map button is added again; without that each call would
        // leave one more button in it.
        panels.FramePanel.ClearBottomButtons();
        AddMapButton(panels.FramePanel);
    }

    public void SetMapButtonInteractable(bool interactable) => _mapButton.Interactable = interactable;

    /// <summary>For the screen that fills the bar of an upright window.</summary>
    public void AddMapButton(FramePanel frame) =>
        frame.AddBottomButton(IconProvider.DungeonMapIcon, OnMapClicked).Node.GetAbove<VantorButton>()!.Interactable = _mapButton.Interactable;

    /// <summary>
    /// Not an iterator itself, so the sound starts with the call, while the highlight begins only
    /// when the returned steps are run.
    /// </summary>
    public IEnumerator<Wait> HighlightSelectedGemOfFate()
    {
        SoundPlayer.LoadAndPlay(DotSounds.GemOfFateReceive, SoundType.Effect, singleInstance: true);
        return _gemOfFateDisplay.HighlightSelectedGemOfFate(Dungeons.GemsOfFate);
    }

    /// <summary>What a swipe to each side would do.</summary>
    public void SetOptions(DotIconType left, DotIconType right)
    {
        _leftOption.SetIcon(left);
        _rightOption.SetIcon(right);
    }

    private static void OnMapClicked() => new OpenDotOverview(DotOverviewMode.Default).Execute();

    private static void ShowGemOfFateOverview() => new OpenDialogAction<DungeonGemOfFateScreenProperties>(
        ScreenType.DungeonGemOfFateScreen, new(GemOfFateScreenState.Overview), PopupType.Automatic, hideChat: false, stopVoice: false).Execute();

    /// <summary>
    /// The picture grows and the number blinks in two separate runs of equal length, neither of
    /// which the caller waits for.
    /// </summary>
    public void PlayKeyFX(SKColorF colour)
    {
        Run(DotAnimations.Scale(_keyImage.Rect, new(1), new(KeyFxScale), KeyFxSeconds));
        Run(DotAnimations.BlinkColor(_keys, Caption.Cream, colour, KeyFxSeconds));
    }

    /// <summary>
    /// From TriggerPercent on, the sign of the swipe picks the side, negative for left, and the
    /// share climbs to 1. Below it the share sinks to 0 while the icons keep their last choice, so
    /// the chosen one fades out instead of vanishing. At a Clock.Delta of 0.02 a frame moves the
    /// share by 5 * 0.02 = 0.1.
    /// </summary>
    private void FollowSwipe()
    {
        if (Swiper is { } swiper && Math.Abs(swiper.Value) >= swiper.TriggerPercent)
        {
            _leftOption.Choose(swiper.Value < 0);
            _rightOption.Choose(swiper.Value > 0);
            // Has to follow Choose: the share resets the size of an icon that is not fully in,
            // which would otherwise already pulse.
            UpdateSwipeOptions(Math.Min(1, _swipeShare + SwipeFadeSpeed * Clock.Delta));
        }
        else if (_swipeShare > 0) UpdateSwipeOptions(Math.Max(0, _swipeShare - SwipeFadeSpeed * Clock.Delta));
    }

    /// <summary>
    /// Keeps both icons and the remembered share equal. Upright the hint makes room in the same
    /// measure: at 0.3 its opacity is 0.7, unless it is already fading for good.
    /// </summary>
    private void UpdateSwipeOptions(float percent)
    {
        _swipeShare = _leftOption.Share = _rightOption.Share = percent;
        if (ScreenManager.IsPortrait) _tutorialBox.GiveWay(percent);
    }
}
