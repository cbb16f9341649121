/*
 * Lets the player wait for life, or buy it, before going back into a legendary dungeon run.
 * OnOpenScreen clears the state of the last visit and paints the fixed parts, and from then on
 * Frame calls RefreshLife, which keeps buttons, preview and labels in step with the regenerating
 * life. Refill and Continue send their requests through Ask and act only in the callback. Frame
 * also follows the dungeon's status, entering on Decision and closing on None, when nothing else
 * is going on.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>After a death: how much life has come back, two ways to hurry it, and the way in.</summary>
public sealed partial class DungeonContinueScreen : AHZScreen<NullScreenProperties>
{
    // Percents of a whole life.
    private const int EnterWarningLife = 75, FullLife = 100;
    private const int HoursToRegenerate = 24, VoiceAfterRun = 10;
    /// <summary>
    /// The cast comes before the division, since whole numbers would give 4: 100 / 24 is 4.1667,
    /// shown as 4.17 by the "0.##" format in OnOpenScreen.
    /// </summary>
    private const float LifeRegainPerHour = (float)FullLife / HoursToRegenerate, PartialRefillDisableTime = 0.5f, VoiceDelay = 0.5f;

    private static readonly int[] RespawnVoiceIndices = [3, 5, 6, 7, 9];

    /// <summary>
    /// Outlives a closing of the screen, so that coming back to it after the same death is silent.
    /// A successful Continue and a logout clear it.
    /// </summary>
    private bool _hasPlayedRespawnVoice;
    /// <summary>
    /// Measured on Clock.GameTime. Zero means that nothing is blocked.
    /// </summary>
    private double _partialFillBlockedUntil;
    /// <summary>
    /// Percent points that a refill would add, not the resulting life. Zero means no preview.
    /// </summary>
    private int _previewedLife;
    /// <summary>
    /// The values behind the labels as last painted. Null makes the next RefreshLife paint them in
    /// any case.
    /// </summary>
    private (int Percent, int FullPrice, long PartialPrice, bool CanRetry)? _shown;

    public DungeonContinueScreen() => AutoStartAmbientSound = false;

    public override ScreenType Type => ScreenType.DungeonContinue;
    protected override NavigationSection NavigationSection => NavigationSection.Town;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        DotEntrance.Preloads(Dungeons.DungeonType, typeof(DotModeSprites), typeof(DotDeathSprites));

    private Dungeons Dungeons => GameModel.Dungeons;
    private bool CanRetry => Dungeons.OpenDungeonType != IADungeonType.None;
    /// <summary>
    /// A fraction from which Percent is made. Without an open dungeon it counts as 0, whatever life
    /// the model still holds.
    /// </summary>
    private float Life => CanRetry ? Dungeons.DotLifePercent : 0;
    // The small addition keeps exactly a fifth of a day from being rounded down to 19.
    private int Percent => (int)(Life * FullLife + 0.0001f);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    /// <summary>
    /// The reset of _shown has to come before RefreshLife at the end, or labels from the last visit
    /// could be taken for current and stay.
    /// </summary>
    public override void OnOpenScreen()
    {
        (_shown, _previewedLife, _partialFillBlockedUntil) = (null, 0, 0);
        _playVideo.Shown = DotVideo.HasVideo(Dungeons.DungeonType);
        if (!_hasPlayedRespawnVoice) StartDungeonCommand.PlayGateSound();
        ShowStats(false);
        _subTitle.Text.TextID = DotTools.GetSubtitleTextID(GameModel);
        _lifeRegainText.SetValues(LifeRegainPerHour.ToString("0.##", LocaProvider.CurrentCultureInfo));
        _background.Show(Dungeons.DungeonType);
        _banner.Show(Dungeons.IsUltimate);
        Paint(ContentManager.GetContent<DotDeathSprites>()!);
        GameModel.PostponedResponses.Release(PostponedResponses.Numbers);
        // Room is the one reached so far, so the label names the next: Room 4 of 10 gives "5" and
        // "10". A completed run has no next room and gets the plain label.
        if (Dungeons.Status == DungeonStatus.DungeonCompleted) _continueButton.Show(DotLocaConstants.DOT_ENTER);
        else _continueButton.Show("dot_continue_at", $"{Dungeons.Room + 1}", $"{Dungeons.RoomsTotal}");
        RefreshLife();
    }

    public override void OnAfterOpenedScreen()
    {
        if (_hasPlayedRespawnVoice) return;
        _hasPlayedRespawnVoice = true;
        // The lines are counted from 1 and the voice index from 0, so VoiceAfterRun 10 plays index
        // 9.
        int line = Dungeons.Status == DungeonStatus.DungeonCompleted ? VoiceAfterRun : Scatter.OneOf(RespawnVoiceIndices);
        new Sequence().Call(VoiceDelay, new PlayVoiceAction("dot/respawn", "respawn", index: line - 1).Execute).Play(this);
    }

    public override void OnCloseScreen() => _background.Clear();

    public override void OnPlayerLogout() => _hasPlayedRespawnVoice = false;

    public override void Frame()
    {
        base.Frame();
        RefreshLife();
        // A request that is still out brings its own callback, which enters the dungeon itself.
        // Acting on the status here at the same time could enter twice.
        if (IsAsking || IsBeingLeft || ScreenManager.CurrentDialog != null) return;
        // The answer that raised the hero was lost, and the next login has told it.
        if (Dungeons.Status == DungeonStatus.Decision) new EnterDungeonAction(isRespawn: true).Execute();
        // The dungeon has opened anew, and the old run is gone.
        else if (Dungeons.Status == DungeonStatus.None) Close();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (DotVideo.HasVideo(Dungeons.DungeonType)) framePanel.AddBottomButton(IconProvider.Video, OnPlayVideoClicked);
        framePanel.AddBottomButton(IconProvider.Statistics, OnToggleStatsClicked);
        framePanel.AddBottomButton(IconProvider.DungeonMapIcon, OnMapClicked);
    }

    protected override void HandleKeyInput()
    {
        // The key goes through the button, and only while that is shown, so it can't get round the
        // least life needed.
        if (IsConfirmed && _continueButton.IsShown) _continueButton.Click();
    }

    private void RefreshLife()
    {
        int percent = Percent;
        bool canAsk = CanRetry && !IsAsking;
        // A flask is sold only if all of it fits: with a flask of 25 percent, 75 would still allow
        // it and 76 would not.
        _partial.Button.Interactable = canAsk && percent <= FullLife - DungeonRuns.FlaskPercent && Clock.GameTime >= _partialFillBlockedUntil;
        _full.Button.Interactable = canAsk && percent < FullLife && Dungeons.DotFullLifeMushroomCost >= 1;
        _continueButton.Interactable = canAsk;
        // The preview ends at a whole life: 0.9 with 25 points more gives 1, not 1.15.
        PreviewLife(_previewedLife == 0 ? 0 : Math.Min(1, Life + (float)_previewedLife / FullLife));
        // Buttons and preview above depend on time and on running requests and are set on every
        // call. The labels below depend on these four values alone, so whatever a new label reads
        // has to be added here, or it goes stale.
        var now = (percent, Dungeons.DotFullLifeMushroomCost, Dungeons.DotPartialLifeMushroomCost, CanRetry);
        if (_shown == now) return;
        _shown = now;
        _playerLifeText.Text = CanRetry ? $"{percent}%" : LocaProvider.Localize("dot_enter_locked");
        (_lifeBar.Value, _regain.Shown) = (Life, CanRetry);
        _partial.Show(DungeonRuns.FlaskPercent, Dungeons.DotPartialLifeMushroomCost);
        // Offers just what is missing: at 40 percent the full refill shows 60.
        _full.Show(FullLife - percent, Dungeons.DotFullLifeMushroomCost);
        _continueButton.Shown = percent >= DungeonRuns.LeastPercent;
        _cantEnterText.Text = _continueButton.Shown ? "" : LocaProvider.Localize("dot_enter_life_too_low", $"{DungeonRuns.LeastPercent}");
    }

    /// <summary>
    /// The player stays on the screen. After a success the button rests for half a second, so a
    /// quick second click buys no second flask.
    /// </summary>
    private void OnLifeRefillPartialClicked() => Refill(IADungeonGetLifeType.LifePartial, (int)Dungeons.DotPartialLifeMushroomCost, _ =>
    {
        _partialFillBlockedUntil = Clock.GameTime + PartialRefillDisableTime;
        HZAnalytics.NewDesignEvent(GAConstants.life_refill_partial);
    });

    /// <summary>
    /// A full refill leads straight into the dungeon. It calls Continue and not OnContinueClicked,
    /// because a whole life needs no warning.
    /// </summary>
    private void OnLifeRefillFullClicked() => Refill(IADungeonGetLifeType.LifeFull, Dungeons.DotFullLifeMushroomCost, price =>
    {
        HZAnalytics.NewDesignEvent(GAConstants.life_refill_full, price);
        Continue();
    });

    /// <summary>
    /// The price is read at the click, sent with the request and handed on to the callback, so all
    /// three agree even if the model's cost changes meanwhile. A failed answer plays no sound and
    /// runs no callback.
    /// </summary>
    private void Refill(IADungeonGetLifeType kind, int price, Action<int> then) =>
        Ask(new DungeonGetLifeRequest(Dungeons.DungeonType, kind, price), response =>
        {
            if (!response.Success) return;
            SoundPlayer.LoadAndPlay(SoundPaths.Drink, SoundType.Effect);
            then(price);
        });

    private void OnContinueClicked()
    {
        // At 75 percent the way is free, and at 74 the dialog asks first. Only its OK calls
        // Continue.
        if (Percent >= EnterWarningLife) Continue();
        else
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "dot_enter_life_warning_title", ContentTextID = "dot_enter_life_warning_text",
                ContentTextValues = [$"{EnterWarningLife}"],
                Sign = Sign.Life, OkTextID = "dot_continue", OKAction = Continue, CancelAction = new StartDungeonCommand().Execute,
                ForceShowCancelButton = true,
            }).Execute();
    }

    /// <summary>
    /// Goes on if the answer succeeded or if the status is already Decision. In both cases the
    /// error counts as handled, and the voice flag is cleared so that the next death is spoken
    /// about again.
    /// </summary>
    private void Continue() => Ask(new DungeonStartRequest(Dungeons.DungeonType, Dungeons.IsUltimate), response =>
    {
        // After a lost answer the second try is refused, because the first one has raised the hero.
        if (!response.Success && Dungeons.Status != DungeonStatus.Decision) return;
        (response.ErrorHandled, _hasPlayedRespawnVoice) = (true, false);
        StartDungeonCommand.PlayGateSound();
        new EnterDungeonAction(isRespawn: true).Execute();
    });

    private static void OnMapClicked() => new OpenDotOverview(DotOverviewMode.Default).Execute();

    private void OnPlayVideoClicked() => DotVideo.Play(Type);

    private void OnToggleStatsClicked() => ShowStats(!_statsContainer.Shown);

    private void ShowStats(bool show)
    {
        (_statsContainer.Shown, _lifeContainer.Shown) = (show, !show);
        // The statistics are filled only when they come into view, so each opening reads the
        // current run.
        if (show) _stats.ShowStats(Dungeons);
    }
}
