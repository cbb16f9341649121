/*
 * Runs the scene after the tournament: a closed chest while the final reward can be claimed, else
 * the result at once. Setup resets the scene, asks for a preview if the rank has a bracket, and
 * UpdateData then picks the state. A click on the chest reveals InfoBox, the claim button sends
 * the request, and success closes the doors while the treasure fades. Frame drives the shaking,
 * the stars and the time left for claiming. Setup must come before whatever reads Tournament.
 */
using VantorGames.Core.Content;
using static VantorGames.HarnockAndZindle.View.Screens.GuildTournamentElevatorDoors;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// What the lift opens on after the tournament: a chest with the reward of the guild. It lies behind the doors, and its
/// <see cref="InfoBox"/> before them.
/// </summary>
public sealed partial class GuildTournamentRewardsComponent : Component, IFrameStep
{
    /// <summary>
    /// Stars thrown at one opening. Frame throws one at a time, so they are spread over ten frames.
    /// </summary>
    private const int Bursts = 10;
    private const float DoorDelaySeconds = 0.75f;

    private readonly GuildTournamentElevatorDoors _elevatorDoors;
    private GuildTournament? _tournament;
    private int _spawnWaves;
    /// <summary>
    /// The second last written to the claim text, against which FollowClaim compares.
    /// </summary>
    private long _shownSeconds;

    public GuildTournamentRewardsComponent(GuildTournamentElevatorDoors elevatorDoors)
    {
        _elevatorDoors = elevatorDoors;
        BuildLayout();
    }

    public static ContentIdentifier ChestId => DotContainerSprites.GetContentIdentifier(ContainerType.ChestGold);
    public static ContentIdentifier BackgroundId => ContentIdentifierHelper.GetIdentifier(BackgroundType.GuildTournament, 1);

    private GuildTournament Tournament => _tournament!;
    private GuildTournamentBracket? Bracket => Tournament.GetBracketOfRank((int)Tournament.Rank);

    public void LoadAssets()
    {
        // The first sprite is the closed chest and the second the opened one. If the content is
        // absent or has fewer than two, the images keep what they had.
        if (ContentManager.GetContent<SpriteArray>(ChestId)?.Sprites is [var closed, var opened, ..])
            (_chestClosedImage.Sprite, _chestOpenedImage.Sprite) = (closed, opened);
    }

    public void Setup(GameModel model)
    {
        _tournament = model.GuildTournament;
        ChestEffects.Reset();
        StopRoutines();
        HideEverything();
        LoadBackground();
        // Without a bracket there is no reward to preview, so the state is chosen at once.
        // Otherwise it waits for the answer, and until then everything stays hidden.
        if (Bracket == null) UpdateData();
        else new GroupTournamentPreviewRequest { ResponseAction = _ => UpdateData() }.Execute();
    }

    public void HideEverything() => InfoBox.Shown = _rays.Shown = _chest.Shown = _chestOpenedImage.Shown = _hint.Shown = false;

    public void LoadBackground()
    {
        // The room is black until its picture is there, and then brightens. Loading can outlast
        // this component, hence the check in the callback.
        _background.Color = SKColors.Black;
        ContentManager.LoadContent(BackgroundId, () =>
        {
            if (IsGone) return;
            _background.Sprite = ContentManager.GetContent<Sprite>(BackgroundId);
            this.Move(1, Ease.Linear, ShowLight);
        });
    }

    public void UpdateData()
    {
        // This may be called by a late answer. If the component has been hidden by then, going on
        // would show again what OnHidden has just hidden.
        if (IsGone || !IsShown) return;
        HideEverything();
        // Undoes an earlier run: CloseDoorsAndHideReward fades the treasure to 0, and BurstOpen
        // leaves the chest raised.
        _treasure.Alpha = 1;
        ShowChestAt(WaitingTop);
        if (Tournament.CanClaimFinalReward) _rays.Shown = _chest.Shown = _hint.Shown = true;
        else
        {
            ShowRewardInfo();
            // Here no chest is opened and BurstOpen does not run, so the sheet gets its full size
            // directly.
            _sheet.Rect.Scale = new(1);
        }
    }

    public void ShowRewardInfo()
    {
        var rewards = Bracket?.Rewards ?? [];
        bool hasRewards = rewards.Count > 0;
        InfoBox.Shown = true;
        _rewards.Show(rewards);
        _infoText.Shown = _rewardTitleText.Shown = _stars.Shown = _gleam.Shown = hasRewards;
        _noRewardText.Shown = !hasRewards;
        _infoText.SetValues(Tournament.Rank.ToNumberString());
        // Rewards other than the three shadow types give an empty name and are passed over; of
        // several frames the last one counts. With "silver", symbol_portraitbg_gold in the text
        // becomes symbol_portraitbg_silver.
        string frame = rewards.Select(GetPortraitFrame).LastOrDefault(name => name.Length > 0, "");
        _visualRewardText.Shown = frame.Length > 0;
        _visualRewardText.Text =
            ReplaceBackgroundIcon(LocaProvider.Localize("gt_final_frame", GuildTournament.PortraitRewardDuration.ToNumberString()), frame);
        // Shown as a note that the reward is claimed or as the time left for it. If the reward is
        // neither claimed nor claimable any more, both this line and the button go.
        _claimInfoText.Shown = hasRewards && (Tournament.IsFinalRewardClaimed || Tournament.CanClaimFinalReward);
        _claimRewardButton.Shown = _claimRewardButton.Interactable = hasRewards && Tournament.CanClaimFinalReward;
        if (Tournament.IsFinalRewardClaimed) _claimInfoText.Text = LocaProvider.Localize("gt_claimed_reward");
        else UpdateClaimTimer();
    }

    /// <param name="frame">"gold", "silver" or "bronze"; the text has the sign of the first.</param>
    public static string ReplaceBackgroundIcon(string text, string frame) =>
        frame.Length == 0 ? text : text.Replace("symbol_portraitbg_gold", "symbol_portraitbg_" + frame, StringComparison.Ordinal);

    public void UpdateClaimTimer()
    {
        _shownSeconds = Math.Max(0, (long)Tournament.SecondsLeftClaiming);
        _claimInfoText.Text =
            LocaProvider.Localize("claimable_for", TimeLocaHelper.LocalizeDuration(_shownSeconds, showMinuteZeros: true, showReadyText: false));
    }

    public void OnChestClicked()
    {
        // Frame rumbles just while the closed chest is shown. Hiding it ends the shaking, but a
        // sound already playing has to be stopped here.
        if (ChestEffects.GetRumbleSound() is { } rumble) SoundPlayer.Stop(rumble);
        SoundPlayer.LoadAndPlay(SoundPaths.TreasureOpens, SoundType.Effect);
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect, singleInstance: true);
        (_chest.Shown, _hint.Shown, _chestOpenedImage.Shown) = (false, false, true);
        ShowRewardInfo();
        // The stars start from within the sequence: the call sets the counter, and Frame counts it
        // down to 0.
        BurstOpen().Call(0.1f, () => _spawnWaves = Bursts).Play(this);
    }

    public void OnClaimClicked()
    {
        // The button stays clickable while the claim is on its way, so this keeps a second click
        // from sending another.
        if (!ARequest.IsRequestInProgress(RequestNames.GroupTournamentClaim))
            new GroupTournamentClaimRequest { ResponseAction = OnClaimResponse }.Execute();
    }

    public void OnClaimResponse(Response response)
    {
        // After a failure the box stays as it is, so the claim can be tried again.
        if (!response.Success || IsGone || !IsShown) return;
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        CloseDoorsAndHideReward();
    }

    public void CloseDoorsAndHideReward()
    {
        // Redrawn first, because the box lies before the doors and stays in sight while they
        // close; it should show the state after the claim.
        ShowRewardInfo();
        // With both flags false the doors are put neither at their target nor at their start, so
        // they close from where they are.
        _elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        _elevatorDoors.StartElevatorDoors(DoorDelaySeconds, TargetState.Closed, setToStartPos: false, playSound: true);
        // Treasure and room darken together: halfway, the treasure has alpha 0.5 and the
        // background 0.25 per channel, as ShowLight halves its value.
        this.Move(2, Ease.Linear, passed =>
        {
            _treasure.Alpha = 1 - passed;
            ShowLight(1 - passed);
        });
    }

    public void Frame()
    {
        if (_chest.Shown) ChestEffects.ClosedChestShake(_chestClosedImage, ChestEffects.GetRumbleSound());
        // Both checks are needed, since HideEverything hides the box but leaves the button's own
        // Shown as it was.
        if (InfoBox.Shown && _claimRewardButton.Shown) FollowClaim();
        if (_spawnWaves == 0) return;
        _spawnWaves--;
        ThrowStar();
    }

    protected override void OnHidden() => HideEverything();

    private static string GetPortraitFrame(GuildTournamentReward reward) => reward.Type switch
    {
        GuildTournamentRewardType.ShadowGold => "gold",
        GuildTournamentRewardType.ShadowSilver => "silver",
        GuildTournamentRewardType.ShadowBronze => "bronze",
        _ => ""
    };

    /// <summary>The time for it may run out, and it may be there already although the answer was lost.</summary>
    private void FollowClaim()
    {
        // Redraws the whole box once claiming has ended, which also hides the button and so stops
        // these calls.
        if (!Tournament.CanClaimFinalReward) ShowRewardInfo();
        else if ((long)Tournament.SecondsLeftClaiming != _shownSeconds) UpdateClaimTimer();
    }
}
