/*
 * Brings the dice screen's texts, buttons, prizes and gambler's face in line with the rolls in the
 * model. UpdateRewardvalues reads the reward into _rewardType and _rewardFactor, and UpdateState
 * then derives the rest from those two fields, so after a new roll the reward has to be read
 * first. Button states also depend on whether a request or a playback is running and on how many
 * dice are kept. UpdateFreeThrow stands apart: it is driven by the clock and refreshes the buttons
 * when its countdown ends.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DiceGameScreen
{
    private void UpdateState()
    {
        UpdateText();
        UpdateButtons();
        UpdateShellGamerFace();
    }

    /// <summary>
    /// Reads the second roll once there is one, otherwise the first. An empty roll gives None and
    /// factor 0, which hides the reward and, being -1, matches no index in _prizes.
    /// </summary>
    private void UpdateRewardvalues()
    {
        (_rewardType, _rewardFactor) = DiceRewards.Read(IsOver ? SecondRoll : FirstRoll);
        bool hasAmount = HasWon && Tavern.DiceRewardAmount > 0;
        (_rewardFx.Shown, _rewardAmountText.Shown) = (HasWon, hasAmount);
        foreach (var (type, prize) in _prizes.Index()) prize.IsWon = type == _rewardType;
        _claimRewardButton.Node.Get<Image>()?.SetGlint(hasAmount && !LacksPlace(FirstRoll));
        // Upright the board is small, so the button names the amount too.
        if (hasAmount && ScreenManager.IsPortrait && !IsEpicReward) _claimRewardButton.Show("dice_claim_amount", GetRewardText());
        else _claimRewardButton.Show("dice_claim_reward");
        // Without a win the old picture and texts may stay as they are, since the reward was
        // hidden above.
        if (!HasWon) return;
        _rewardImage.Sign = DiceRewards.SignOf(_rewardType, RewardEvents);
        (_rewardText.Text, _rewardAmountText.Text) = (LocaProvider.Localize("dice_of_a_kind", $"{_rewardFactor}"), GetRewardText());
        long multiplier = DiceRewards.GetEventMultiplier(_rewardType, RewardEvents);
        (_rewardEventMultiplier.Shown, _rewardEventMultiplier.Text) = (multiplier > 0, $"{multiplier.ToNumberString()}x");
    }

    private string GetRewardText() => DiceRewards.Describe(_rewardType, Tavern.DiceRewardAmount, RewardEvents);

    /// <summary>
    /// The order of the cases matters. A lost last game still says that it was lost, because IsOver
    /// is asked before HasGamesLeft, and a win that lacks a free slot is caught before the plain
    /// win.
    /// </summary>
    private void UpdateText()
    {
        (string title, string text) = (IsBetween, HasWon) switch
        {
            (true, true) when LacksPlace(FirstRoll) => ("error_need_a_free_slot_title", "error_need_a_free_slot_text"),
            (true, false) => ("dice_rethrow_title", "dice_rethrow_text"),
            (true, true) => ("dice_rethrow_win_title", "dice_rethrow_win_text"),
            (false, true) => ("shell_gamer_title_game_won", "shell_gamer_text_game_won"),
            _ when IsOver => ("shell_gamer_title_game_lost", "shell_gamer_text_game_lost"),
            _ when !HasGamesLeft => ("dice_limit_title", "dice_limit_text"),
            _ => ("dice_start_title", "dice_start_text")
        };
        (_gambler.Name.TextID, _gambler.Words.TextID) = (title, text);
        _gambler.Words.SetValues(GetRewardText());
        // DiceRollToday counts the games that are left. With a maximum of 10 and 7 left, 3 are
        // used. With 12 left the maximum rises to 12 and 0 are used, so the text never shows a
        // negative number.
        long most = Math.Max(Tavern.GetMaxDiceRolls(GameModel), Tavern.DiceRollToday), used = Math.Min(most, most - Tavern.DiceRollToday);
        _attemptsText.Text = LocaProvider.Localize("dice_games", used.ToNumberString(), most.ToNumberString());
        _attemptsText.Role = HasGamesLeft ? Role.Text : Role.Disabled;
    }

    private void UpdateButtons()
    {
        int thrown = DiceGameComponent.MaxDiceCount - _diceGame.KeepCount;
        bool isPaid = !IsBetween && HasGamesLeft && !IsFreeRollAvailable, hasHourglass = GameModel.Ressources.HourGlassCount > 0;
        if (IsBetween) _diceButton.Show(thrown == 1 ? "dice_throw_again_one" : "dice_throw_again", thrown.ToNumberString());
        else _diceButton.Show(!HasGamesLeft ? "dice_limit_title" : isPaid ? "dice_throw_paid" : "dice_throw_free");
        // An hourglass is spent before a mushroom.
        _diceButton.Price = !isPaid ? Price.Free : hasHourglass ? Price.OneHourglass : Price.OneMushroom;
        // Between the throws at least one die must be thrown again. Otherwise a win blocks the
        // next game until it is claimed, while a loss does not.
        _diceButton.Interactable = IsIdle && (IsBetween ? thrown > 0 : !HasWon && HasGamesLeft);
        _diceButtonToolTip.Enabled = isPaid && hasHourglass;
        // The count is read when the tooltip asks for it, not now.
        _diceButtonToolTip.GetValues = () => [GameModel.Ressources.HourGlassCount.ToNumberString()];
        _claimRewardButton.Interactable = IsIdle && HasWon;
        _claimRewardButton.Hindrance = HindranceOf(FirstRoll);
        // Tests the roll as it would be sent, so that the kept dice decide whether the next throw
        // may need a free slot.
        _diceButton.Hindrance = HindranceOf(IsBetween ? DiceDataUtils.ToSecondDiceRollRequestData(FirstRoll, _diceGame.GetKeptResults()) : []);
        (_keepHint.Shown, _keepHint.TextID) = (IsIdle && _diceGame.KeepCount == 0, IsBetween ? "dice_keep" : "dice_goal");
    }

    private string HindranceOf(long[] dice) => LacksPlace(dice) ? LocaProvider.Localize("error_need_a_free_slot_text") : "";

    /// <summary>An epic prize needs one. Until then, the dice lie where they are.</summary>
    /// <param name="dice">0 for those that are thrown again.</param>
    private bool LacksPlace(long[] dice) =>
        IsBetween && Tavern.IsEpicGambleEvent && DiceThrows.MayWinGold(dice) && GameModel.Players.Own.OwnInventory.InventoryFull;

    /// <summary>The more he loses, the more he frowns.</summary>
    private void UpdateShellGamerFace() => _gambler.Face.Sprite = _rewardFactor switch
    {
        5 => TavernSubScreenSprites?.ShellGamerEyeballsPopping,
        4 => TavernSubScreenSprites?.ShellGamerSeriousFrown,
        3 => TavernSubScreenSprites?.ShellGamerFrown,
        _ => TavernSubScreenSprites?.ShellGamerHappy
    };

    private void UpdateSpecialEvent()
    {
        _diceGame.UpdateSpecialEvent(Tavern.SpecialSub);
        foreach (var prize in _prizes) prize.ShowEvents(Tavern.SpecialSub);
    }

    private void UpdateFreeThrow(long now)
    {
        bool counts = !_diceGame.IsPlaying && !IsFreeRollAvailable && !IsBetween && HasGamesLeft;
        // The countdown has just ended or been interrupted. The price on the button may have
        // changed with it, and nothing else here would refresh it.
        if (_freeThrowText.Shown && !counts) UpdateButtons();
        _freeThrowText.Shown = counts;
        if (!counts) return;
        _freeThrowText.Text = LocaProvider.Localize("dice_next_free", TimeLocaHelper.LocalizeDuration(GameModel.RerollTimes.FreeDiceRoll - now));
    }
}
