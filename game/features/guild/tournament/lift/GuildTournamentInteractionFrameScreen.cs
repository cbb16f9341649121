/*
 * Runs the lift screen: arriving, switching between monster and shop, and changing over to shut
 * doors or the final rewards. Arrive sets the doors and the counters, then UpdateState picks one
 * of three states and opens or closes the inner subscreen. A switch runs from SwitchScreens
 * through Swap to UpdateState, behind closed doors if animations are on. Frame rebuilds the state
 * when it no longer fits the tournament. Properties.ShowShop holds the chosen page, and
 * _isSwitchBlocked keeps out a second switch while the doors shut.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using static VantorGames.HarnockAndZindle.View.Screens.GuildTournamentElevatorDoors;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The lift. Behind its doors is the next monster or the snack stall, and when the tournament is over, the reward of the guild.</summary>
public sealed partial class GuildTournamentInteractionFrameScreen : AHZScreen<GuildTournamentScreenProperties>
{
    private const double SwitchPauseSeconds = 0.3;

    private bool _wasTutorialDialogOpened, _wasDailyDialogOpened, _isSwitchBlocked;
    private long _shownRank;

    public override ScreenType Type => ScreenType.GuildTournamentInteractionFrame;
    public override Node InnerContentRect => _contentRect;

    protected override string AmbientSound => GuildTournamentTools.AmbientSound;
    protected override float AmbientVolumeFactor => GuildTournamentTools.AmbientVolumeFactor;

    protected override IReadOnlyList<ContentIdentifier> PreloadList => GetAssets(Tournament);

    private GuildTournament Tournament => GameModel.GuildTournament;
    private bool CanShowDoorAnimation => !GameModel.Settings.GTLessAnimations;
    private bool ShowAnimationOnNewLevel => Properties.ReachedNewLevel && CanShowDoorAnimation;
    /// <summary>The world tells its time in whole seconds, so right after the end it may seem to go on for a moment.</summary>
    private bool HasEnded => !Tournament.IsActive || _finalRewards.Shown && Tournament.SecondsLeft < 2;
    /// <summary>The tournament has ended, or its last ranking has come, or the hero has lost the guild or fallen back from the bottom.</summary>
    private bool IsOutOfDate => HasEnded
        ? !_finalRewards.Shown || _shownRank != Tournament.Rank
        : Tournament.IsInteractionFrameActive != HasSubscreens;
    /// <summary>
    /// A chosen shop counts only while the interaction frame is active; otherwise the page is the
    /// monster, whatever ShowShop still says.
    /// </summary>
    private TournamentPage Page => Properties.ShowShop && Tournament.IsInteractionFrameActive ? TournamentPage.Shop : TournamentPage.Monster;

    /// <summary>The ranking asks for them with its own, so that the lift beside it need not wait a second time.</summary>
    public static ContentIdentifier[] GetAssets(GuildTournament tournament) =>
    [
        ContentManager.IdentifierHelper(typeof(GTInteractionFrameSprites)), ContentManager.IdentifierHelper(typeof(GTSnackSprites)),
        GuildTournamentTools.GetBackground(tournament.Level), GTMonsterScreenBackground.GetContentIdentifier(),
        GuildTournamentRewardsComponent.ChestId,
        .. tournament.IsInteractionFrameActive ? GuildTournamentMonsterScreen.GetAssets(tournament) : [],
        .. SoundPlayer.IsEffectEnabled ? (ContentIdentifier[])[ChestEffects.LootRumbleId] : []
    ];

    protected override void RegisterEvents() => Listen(Tournament, UpdateData);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        TakePictures();
        _finalRewards.LoadAssets();
        // If the doors were hidden while shutting, their callback was dropped with the routine and
        // could not lift the block.
        _isSwitchBlocked = false;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Arrive();
    }

    public override void OnPlayerLogout() => _wasTutorialDialogOpened = _wasDailyDialogOpened = false;

    public override void Frame()
    {
        if (Tournament.IsActive) UpdateTimers();
        if (IsOutOfDate && !IsBeingLeft)
        {
            // This comes first: it ends a slide under way, whose callback would otherwise swap the
            // page after the state was rebuilt. UpdateState may shut the doors again.
            SetDoors(TargetState.Open);
            UpdateData();
            UpdateState();
            UpdateNavigation();
        }
        base.Frame();
    }

    /// <summary>From the monster to the stall or back, behind closed doors.</summary>
    public void SwitchScreens()
    {
        // In the first 0.3 seconds of an opening a switch is ignored. Later it is accepted, and
        // the doors turn back from where they stand.
        bool hasJustOpened = _elevatorDoors is { State: TargetState.Open, IsAnimating: true }
            && Clock.GameTime - _elevatorDoors.AnimationStartTime < SwitchPauseSeconds;
        if (!Tournament.IsInteractionFrameActive || _isSwitchBlocked || hasJustOpened) return;
        if (!CanShowDoorAnimation)
        {
            Swap();
            return;
        }
        _isSwitchBlocked = true;
        // StartElevatorDoors does nothing while the doors move, so a running slide must be stopped
        // first. With false they stay where they are and close from there.
        _elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        _elevatorDoors.StartElevatorDoors(0, TargetState.Closed, setToStartPos: false, playSound: false, () =>
        {
            Swap();
            _isSwitchBlocked = false;
            // The frame may have become inactive while the doors were closing. Swap has then
            // already set the doors for the new state through UpdateState, and opening them would
            // undo that.
            if (Tournament.IsInteractionFrameActive) OpenDoors();
        });
    }

    public void OnSwitchButtonClicked()
    {
        // Asked before the rope moves, so that a click during a switch does not make it dip for
        // nothing.
        if (_isSwitchBlocked) return;
        if (_rope.IsShown) _rope.StartBounceBackAnimation(dragDown: true);
        SwitchScreens();
    }

    public void OnRankingScreenClicked() =>
        new OpenScreenAction<GuildTournamentScreenProperties>(ScreenType.GuildTournamentRanking, Properties).Execute();

    public void OnShowFindGuildClicked() => new OpenGuildFinderCommand(GameModel.Players.Own.GuildLanguage).Execute();

    public void OnShowTutorialDialog() => OpenTutorial(PopupType.UserTriggered);

    public void CloseInnerContentScreens()
    {
        SetRopeStatus(false);
        CloseSubscreens();
    }

    /// <summary>An upright window has the bar at its foot instead of the rope.</summary>
    public void SetRopeStatus(bool isActive) => _rope.Shown = isActive && ScreenManager.IsLandscape;

    protected override void SetBottomContent(FramePanel framePanel) => TournamentBar.Add(framePanel, Tournament, Page, page =>
    {
        // The bar gives the current page no action, so a call for the monster or the shop means
        // the one not shown, and a toggle is enough.
        if (page == TournamentPage.Ranking) OnRankingScreenClicked();
        else OnSwitchButtonClicked();
    });

    protected override void HandleKeyInput()
    {
        // Either arrow toggles, as there are two views to go between. Return is ignored while the
        // doors shut, and does nothing when the monster is not the open subscreen.
        if (Keys.WentDown(Key.Left) || Keys.WentDown(Key.Right)) OnSwitchButtonClicked();
        else if (Keys.WentDown(Key.Return) && !InputHandler.IsAltHeld && !_isSwitchBlocked)
            GetSubScreen<GuildTournamentMonsterScreen>(ScreenType.GuildTournamentMonster)?.FightByKey();
    }

    private void OpenAutomaticDialog()
    {
        // At most one dialog opens: the rules for a member who has neither points nor depth yet,
        // otherwise the daily dialog. The flags hold back a repeat until logout, but a reward left
        // from yesterday opens the daily dialog regardless of its flag.
        bool isTakingPart = Tournament is { IsActive: true, Joined: true };
        if (isTakingPart && Tournament is { LevelStartToday: 0, Points: 0 } && !_wasTutorialDialogOpened)
        {
            _wasTutorialDialogOpened = true;
            OpenTutorial(PopupType.Automatic);
        }
        else if (Tournament.CanClaimDailyRewardYesterday || isTakingPart && Tournament is { PointsToday: 0, Points: > 0 } && !_wasDailyDialogOpened)
        {
            _wasDailyDialogOpened = true;
            new OpenDialogAction<NullScreenProperties>(ScreenType.GuildTournamentDailyDialog, NullScreenProperties.Properties, PopupType.Automatic)
                .Execute();
        }
    }

    private void OpenTutorial(PopupType popupType) =>
        new OpenInfoCommand(InfoType.GuildTournament, popupType, AccordionState.FirstOpen, GameModel.Players.Own).Execute();

    private void Arrive()
    {
        AfterDialogs(OpenAutomaticDialog);
        _elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        // With a dialog in the way the doors start shut, and their routine waits until it is
        // closed. This holds with reduced animations too.
        if (ShowAnimationOnNewLevel || ScreenManager.CurrentDialog != null) OpenDoors();
        else _elevatorDoors.SetElevatorDoors(TargetState.Open);
        // Ride must come before UpdateData, which would overwrite the points from before the fight
        // unless the count-up is already playing. From 100 to 112 points it counts for 12 * 0.1 =
        // 1.2 seconds.
        if (ShowAnimationOnNewLevel) Ride();
        UpdateData();
        UpdateState();
    }

    private void OpenDoors() => _elevatorDoors.StartElevatorDoors(0, TargetState.Open, setToStartPos: true, playSound: true);

    private void SetDoors(TargetState state)
    {
        _elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        _elevatorDoors.SetElevatorDoors(state);
        // Stopping the doors drops the callback that would have lifted the block.
        _isSwitchBlocked = false;
    }

    private void Swap()
    {
        // The same Properties are handed to the subscreens and the ranking, so the chosen page
        // goes along with them.
        Properties.ShowShop = !Properties.ShowShop;
        UpdateState();
        UpdateNavigation();
    }

    private void UpdateState()
    {
        // Three states follow: open with monster or shop, running but shut with the info box, and
        // ended with the final rewards.
        bool isActive = !HasEnded, isOpen = isActive && Tournament.IsInteractionFrameActive;
        _pointsRect.Shown = _ticketsRect.Shown = _tutorialButton.Shown = isActive;
        _delevelTimerRect.Shown = isActive && Page == TournamentPage.Monster;
        _infoBox.Shown = isActive && !isOpen;
        // HasEnded reads this too, and ShowBanner asks it next. With the rewards shown, a
        // tournament that seems to run again with 1 second left still counts as ended.
        _finalRewards.Shown = !isActive;
        ShowBanner();
        if (!isOpen) CloseInnerContentScreens();
        if (isOpen) OpenInnerContent();
        else if (isActive) ShowClosedDoors();
        else ShowFinalRewards();
    }

    private void OpenInnerContent()
    {
        // The old view goes first, so that after a swap the monster and the shop are not open
        // together.
        CloseSubscreens();
        SetRopeStatus(true);
        SetRopeData();
        var view = Properties.ShowShop ? ScreenType.GuildTournamentShop : ScreenType.GuildTournamentMonster;
        new OpenSubscreenAction<GuildTournamentScreenProperties>(view, Properties, ScreenPosition.Inner).ExecuteWithSubcreenAsParent(this);
    }

    private void SetRopeData()
    {
        // The rope offers the other page: the monster from the shop, the shop from the monster.
        if (Properties.ShowShop) _rope.Show(IconProvider.GTMonsterView, "guild_member_list_heading_fight");
        else _rope.Show(IconProvider.GTShop, "gt_shop_title");
    }

    private void ShowClosedDoors()
    {
        SetDoors(TargetState.Closed);
        bool hasGuild = GameModel.Guilds.HasOwnGuild;
        _infoBoxTitle.Shown = _infoBoxButton.Shown = !hasGuild;
        _infoBoxText.TextID = hasGuild ? "gt_no_monster" : "gt_enter_no_guild_info";
    }

    private void ShowFinalRewards()
    {
        StopRoutines();
        // Kept for IsOutOfDate: when a later ranking brings another rank, Frame sees the
        // difference and sets the rewards up again.
        _shownRank = Tournament.Rank;
        // Nobody may have asked for the ranking yet.
        if (!Tournament.HasFinalReward) PollingSystem.Poll(force: true);
        SetDoors(Tournament is { HasFinalReward: true, IsFinalRewardClaimed: false } ? TargetState.Open : TargetState.Closed);
        _finalRewards.Setup(GameModel);
    }
}
