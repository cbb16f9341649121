/*
 * Shows the numbers of a finished run and hands out its pending rewards from a chest, one after
 * the other. StartShowReward is the hub: it takes the first unhandled reward, dresses the screen
 * for it and plays the opening, or leaves if there is none. Taking a thing sends a request; its
 * answer and the change in Dungeons both lead to FollowRewards, which brings the next one.
 * _lastShownSlot ties this together, as it tells whether the thing on show is still the one
 * waiting.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The end of a run: its numbers, and a chest that hands out its legendary things one by one.</summary>
public sealed partial class DungeonEndScreen : AHZScreen<NullScreenProperties>
{
    private const int VictoryLines = 4;
    private const float StatsFxDuration = 1.25f, StatsDelay = 0.3f, JingleAt = 1, VoiceAt = 2.5f;

    // The slot tells the rewards apart, because a new login brings them as new objects.
    private int? _lastShownSlot;
    private SoundClip? _chestRumbleSound;
    private Sequence? _opening;
    private int _randomValue;

    public override ScreenType Type => ScreenType.DungeonEnd;
    protected override NavigationSection NavigationSection => NavigationSection.Town;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        OverlayIdentifier, ContentIdentifierHelper.GetIdentifier(typeof(DotWinSprites)), ContentIdentifierHelper.GetIdentifier(typeof(DotUISprites)),
    ];

    private Dungeons Dungeons => GameModel.Dungeons;
    /// <summary>The dungeon may have closed, and opened anew, before he took what was his.</summary>
    private bool HasRun => Dungeons.Status != DungeonStatus.None;
    private PendingItemReward? CurrentItem => Dungeons.PendingItemRewards.Find(reward => !reward.Handled);

    /// <summary>
    /// True once the open chest shows a thing that is no longer first in line. With slot 0 on show,
    /// a current slot of 1 gives true, and so does no current item, because null differs from 0.
    /// </summary>
    private bool IsShownItemTaken => _button.Shown && _lastShownSlot != null && CurrentItem?.SlotIndex != _lastShownSlot;

    /// <summary>
    /// PreloadList and OnOpenScreen both read this, so what is preloaded is what is later fetched,
    /// as long as the dungeon type stays the same.
    /// </summary>
    private ContentIdentifier OverlayIdentifier => new(typeof(Sprite),
        $"dot/{DotTools.GetName(Dungeons.DungeonType)}_win_overlay{ContentIdentifierHelper.Suffix}", "win_overlay" + ContentIdentifierHelper.Suffix);

    protected override void RegisterEvents() => Listen(Dungeons, FollowRewards);

    protected override void UnregisterEvents()
    {
        // GameModel is touched only while there is a model.
        if (Model != null) GameModel.PostponedResponses.Release("achievement");
    }

    public override void OnOpenScreen()
    {
        StopRoutines();
        ChestEffects.Reset();
        GameModel.PostponedResponses.Release(PostponedResponses.Numbers);
        new PollRequest().Execute();
        FloatingTextManager.HideAll();
        // From 1 to 4. The story text uses it as it is and the voice takes it less 1, so the line
        // read and the line heard belong together.
        _randomValue = 1 + GameLoop.Current.Chance.Next(VictoryLines);
        _story.Words.TextID = HasRun ? $"dot_victory_{_randomValue}" : "dot_left_behind";
        _restartStats.Shown = HasRun;
        Paint(ContentManager.GetContent<DotWinSprites>()!, ContentManager.GetContent<Sprite>(OverlayIdentifier));
        ResetLook();
        // Stays null until the content has loaded, or for good if effects are off or something was
        // already collected. Users of the field have to allow for that.
        _chestRumbleSound = null;
        if (SoundPlayer.CanPlaySoundGroup(SoundType.Effect) && !Dungeons.AnyItemsCollected)
            ContentManager.LoadContent(ChestEffects.LootRumbleId, () => _chestRumbleSound = ChestEffects.GetRumbleSound());
        _restartStats.Init(Dungeons.RoomsTotal);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // The same thing was on show before the screen was left, so the chest stands open at once,
        // without sound or stars.
        bool isBack = CurrentItem is { } current && current.SlotIndex == _lastShownSlot;
        if (isBack) StartShowReward(animate: false);
        // The numbers count up only on the first visit. After that they are simply set.
        if (isBack || Dungeons.AnyItemsCollected) _restartStats.SetStatsInstant(Dungeons, Dungeons.RoomsTotal);
        else
        {
            Run(_restartStats.CountEndFx(StatsFxDuration));
            Run(_restartStats.SetStatsAnimated(Dungeons, StatsFxDuration + StatsDelay, StatsDelay, Dungeons.RoomsTotal, Dungeons.RoomsTotal,
                startFromZero: true));
        }
    }

    /// <summary>
    /// Paint and SetReward assign both pictures again when they are next needed.
    /// </summary>
    public override void OnCloseScreen() => _rewardItemImage.Sprite = _hall.Picture.Sprite = null;

    /// <summary>
    /// Slots are plain numbers, so after another login the same slot could pass for a thing already
    /// shown.
    /// </summary>
    public override void OnPlayerLogout() => _lastShownSlot = null;

    public override void Frame()
    {
        base.Frame();
        ChestEffects.ClosedChestShake(_chestClosedImage, _chestRumbleSound);
        Twinkle();
    }

    protected override void OnAskingChanged() => _button.Interactable = !IsAsking;

    protected override void SetBottomContent(FramePanel framePanel) => _backpack.AddTo(framePanel);

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) (_openButton.Shown ? _openButton : _button).Click();
    }

    private void OnChestClicked() => StartShowReward(animate: true);

    private void StartShowReward(bool animate)
    {
        // This is also the way out: after the last thing is taken, FollowRewards comes here once
        // more and finds nothing.
        if (CurrentItem is not { } reward)
        {
            Leave();
            return;
        }
        SetReward(reward.Item);
        // The calls of an older opening would otherwise still fire into the new one.
        _opening?.Stop();
        _opening = Opening();
        // Sounds and stars have to be added before Play. Without animation the sequence is played
        // and completed at once, which leaves the chest in its final state.
        if (animate) ShowReward(reward, _opening);
        _opening.Play(this);
        if (!animate) _opening.Complete();
    }

    private void SetReward(Item item)
    {
        _rewardItemImage.Sprite = ItemSprites.Large(item.Identifier, RewardSize);
        ItemToolTipHelper.SetItemToolTip(_rewardItemToolTip, GameModel, item, compare: !ScreenManager.IsPortrait,
            forceShowBlacksmithValues: Restrictions.BlacksmithUnlocked(GameModel));
        // Opening turns the tooltip on again when the ribbon has appeared.
        _rewardItemToolTip.Enabled = false;
        _banner.Text.Text = LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(item.Identifier), LocaSettings.FirstPart);
        _button.Hindrance = GameModel.Players.Own.OwnInventory.InventoryFull ? LocaProvider.Localize("error_need_a_free_slot_text") : "";
        _button.Interactable = true;
        _backpack.Refresh();
        UpdateNavigation();
    }

    /// <summary>Adds the sounds and the stars to the opening of the chest.</summary>
    private void ShowReward(PendingItemReward reward, Sequence opening)
    {
        // From here on IsShownItemTaken compares against this reward. When a thing is shown again
        // without animation, the slot already matches.
        _lastShownSlot = reward.SlotIndex;
        string setting = GameModel.Settings.DotLessAnimations ? GAConstants.settings_dotlessanim_on : GAConstants.settings_dotlessanim_off;
        HZAnalytics.NewDesignEvent(setting, Dungeons.CompleteRuns);
        if (_chestRumbleSound != null) SoundPlayer.Stop(_chestRumbleSound);
        SoundPlayer.LoadAndPlay(DotSounds.LegendaryOpen, SoundType.Effect);
        AddStars(opening);
        string jingle = DotSounds.GetLegendaryJingle(Dungeons.DungeonType);
        opening.Call(JingleAt, () => SoundPlayer.LoadAndPlay(jingle, SoundType.Effect, volume: 0.5f, singleInstance: true));
        // The voice speaks only for the first thing of a run.
        if (!Dungeons.AnyItemsCollected) opening.Call(VoiceAt, new PlayVoiceAction("dot/victory", "victory", index: _randomValue - 1).Execute);
    }

    private void OnTakeClicked()
    {
        // Without a waiting thing or a free backpack slot the click does nothing.
        if (CurrentItem is not { } reward || !GameModel.Players.Own.OwnInventory.TryGetFreeBackpackSlot(out var area, out int slot)) return;
        // The source is the area of the other reward screen, since both draw on the same list of
        // pending rewards.
        Ask(new MoveItemAction(DragDropArea.DOTMultiRewardScreen, reward.SlotIndex, reward.Item, area, slot), OnItemHandled);
    }

    /// <summary>After a lost answer the second try is refused, because the first one has taken the thing.</summary>
    private void OnItemHandled(Response response)
    {
        if (IsShownItemTaken) response.ErrorHandled = true;
        FollowRewards();
    }

    private void FollowRewards()
    {
        // Called by the answer and by the change in Dungeons, in either order. While the request
        // is still open it waits; and once the next thing is shown, _lastShownSlot has moved on,
        // so a second call does nothing.
        if (IsShownItemTaken && !IsAsking) StartShowReward(animate: true);
    }

    private void Leave()
    {
        // Cleared first, so that a later change in Dungeons does not start another reward or leave
        // twice.
        _lastShownSlot = null;
        if (!new OpenDotModeSelectCommand(openedFromEndScreen: true).TryExecute()) new OpenTownCommand().Execute();
    }
}
