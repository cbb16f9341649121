/*
 * Handles the prestige button and the change from the running game to the closing view. A first
 * click arms the button and a second sends the request; the answer, an unlocked achievement or a
 * change in the manager may then lead to ToggleCompletedScreen, which swaps the displays. The flag
 * _doRolloutOnOpen decides whether the swap is celebrated, and a _fadeOut that is not null marks a
 * celebration under way. Achievement messages are held meanwhile and have to be released again, by
 * the end of the fade, by an answer that starts none, or by ResetState.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Starting again for runes, and the end that the last runes bring.</summary>
public sealed partial class IdleGameScreen
{
    private const float ConfirmSeconds = 3, FadeOutDuration = 2, FadeInDelay = 0.7f, SecondsBeforeAchievement = 2;

    // Its pop-up waits until the end has been shown.
    private const string AchievementMessage = "achievement";

    private bool _inPrestigeConfirmMode, _doRolloutOnOpen = true;
    private double _prestigeConfirmModeStart;
    private Routine? _fadeOut;

    private bool CanUsePrestigeButton => Manager.RunesGainedWhenUpgradingNow > 0;

    private void OnPrestigeClicked()
    {
        // The second click of a double click is dropped; otherwise one quick double click would
        // both arm the button and confirm.
        if (!GameLoop.Current.Pointer.IsDoubleClick) SendPrestigeRequest(forceRequest: false);
    }

    private void SendPrestigeRequest(bool forceRequest)
    {
        if (!forceRequest && !_inPrestigeConfirmMode)
        {
            SetConfirmMode(true);
            return;
        }
        // Read before sending, because the sacrifice changes the state that this is worked out
        // from.
        bool setCompleted = State.NextSacrificeWillReachMax && _fadeOut == null;
        // Held before the request goes out, so that a message which comes with the answer already
        // has to wait.
        if (setCompleted) PostponeAchievements();
        new IdlePrestigeRequest(useCoins: false)
        {
            SuccessAction = () => SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect),
            ResponseAction = response => OnPrestigeResponse(response, setCompleted)
        }.Execute();
        SetConfirmMode(false);
    }

    private void OnPrestigeResponse(Response response, bool setCompleted)
    {
        // While the end is expected or on show, a refusal is marked as handled and goes to the
        // log.
        if (!response.Success && (setCompleted || _completedView is { Shown: true }))
        {
            response.ErrorHandled = true;
            ReleaseAchievements();
            Log.Warning("Supressed idle game prestiege request server error: " + response.ErrorMessage);
        }
        else if (setCompleted && Visible)
        {
            ToggleCompletedScreen(isCompleted: true, forceRollout: false);
            // Where the end has been shown before, nothing else would let them through.
            if (_fadeOut == null) ReleaseAchievements();
        }
    }

    /// <summary>
    /// Also restarts the time from which Frame counts the three seconds before it leaves the mode.
    /// </summary>
    private void SetConfirmMode(bool isOn)
    {
        (_inPrestigeConfirmMode, _prestigeConfirmModeStart) = (isOn, Clock.RealTime);
        ShowPrestigeButton();
    }

    private void ShowPrestigeButton()
    {
        string gain = ResourceLocaHelper.ShortenRunes(Manager.RunesGainedWhenUpgradingNow).MakeWhite();
        _prestigeButton.Interactable = !State.IsFinished && CanUsePrestigeButton;
        if (_inPrestigeConfirmMode) _prestigeButton.Show("idle_game_word_and_amount", LocaProvider.Localize("button_confirm").MakeRed(), gain);
        else _prestigeButton.Show("idle_game_sacrifice", gain);
    }

    private void OnAchievementUnlocked(int index)
    {
        if (index == (int)AchievementType.IDLECOMPLETED) ToggleCompletedScreen(isCompleted: true, forceRollout: true);
    }

    /// <summary>The end is celebrated once after each login; later visits find it standing.</summary>
    private void ToggleCompletedScreen(bool isCompleted, bool forceRollout)
    {
        // The manager can report changes during the fade, and they would otherwise swap the
        // displays in the middle of it.
        if (_fadeOut != null) return;
        _doRolloutOnOpen |= forceRollout;
        bool hasJustWon = isCompleted && _doRolloutOnOpen;
        // After a fresh win the running game stays visible with its buttons blocked, because the
        // fade still needs it. With null, isCompleted decides.
        SetRunningGameComponents(isCompleted, hasJustWon ? true : null);
        SetupCompletedScreen(isCompleted, hasJustWon);
        if (!hasJustWon) return;
        PostponeAchievements();
        _fadeOut = Run(FadeOutRunningGameDisplay(FadeOutDuration));
    }

    private void SetupCompletedScreen(bool isCompleted, bool hasJustWon)
    {
        if (isCompleted)
        {
            _completedView ??= CreateCompletedView();
            (_completedView.ShowWinAnimation, _completedView.FadeInDelay, _doRolloutOnOpen) = (hasJustWon, FadeInDelay, false);
        }
        if (hasJustWon) StartAmbientSound();
        // Comes last, since showing the view starts its opening, which reads the settings made
        // above. Where no view has been built, there is nothing to hide.
        _completedView?.Shown = isCompleted;
    }

    private void SetRunningGameComponents(bool isCompleted, bool? forcedActiveState = null)
    {
        bool isVisible = forcedActiveState ?? !isCompleted;
        _multiplierButton.Interactable = !isCompleted;
        foreach (var row in _buttons)
        {
            row.BlockInteractable = isCompleted;
            row.SetTooltipsActive(!isCompleted);
        }
        _running.Shown = isVisible;
        ShowRunning(isVisible ? 1 : 0);
    }

    private IEnumerator<Wait> FadeOutRunningGameDisplay(float duration)
    {
        yield return this.Move(duration, Ease.Linear, passed => ShowRunning(1 - passed)).End;
        // The fade leaves the game at alpha 0 but still Shown; this switches it off.
        SetRunningGameComponents(isCompleted: true, forcedActiveState: false);
        UpdateNavigation();
        yield return Wait.Seconds(SecondsBeforeAchievement);
        // In this order, the achievement that comes now does not start it all again.
        ReleaseAchievements();
        _fadeOut = null;
    }

    private void ResetState()
    {
        _completedView?.Shown = false;
        // A stopped fade does not reach its own last steps, so the mark is cleared and the
        // messages are released below.
        StopRoutines();
        _fadeOut = null;
        // An unfinished game can be won again, so its next end is celebrated. For a finished one
        // the flag is left alone, or a second visit would repeat the show.
        if (!State.IsFinished) _doRolloutOnOpen = true;
        ShowRunning(1);
        ReleaseAchievements();
    }

    private void PostponeAchievements() => GameModel.PostponedResponses.Hold(AchievementMessage);
    private void ReleaseAchievements() => GameModel.PostponedResponses.Release(AchievementMessage);
}
