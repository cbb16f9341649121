namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One turn, from the click to the prize.</summary>
public sealed partial class WheelScreen
{
    /// <summary>What the turn that is being shown has brought.</summary>
    private (int Field, string Name, long Value)? _prize;

    /// <summary>From the click until the wheel stands.</summary>
    private bool AwaitingWheelResponse => IsHoldingBack;

    public void OnSpinClicked()
    {
        if (AwaitingWheelResponse) SkipSpinAnimation();
        else StartSpinning();
    }

    private void StartSpinning()
    {
        if (GameModel.Players.Own.OwnInventory.InventoryFull)
        {
            new OpenDialogAction("error_need_a_free_slot_title", "error_need_a_free_slot_text").Execute();
            return;
        }
        var own = GameModel.Ressources;
        var payment = Wheel.HasFreeTurn ? WheelTurnType.FreeTurn : own.HasEnoughLuckyCoins ? WheelTurnType.LuckyCoins : WheelTurnType.UseMushroom;
        long mushrooms = own.Mushrooms;
        _prize = null;
        Ask(new WheelOfFortuneRequest(payment)
        {
            // Gives it back before a purse that was held back is shown, which may lack it all the same.
            // A turn that wins its own price brings no purse, for that is as before.
            ResponseAction = response =>
            {
                if (payment == WheelTurnType.UseMushroom && !(response.Success && response.HasMessage("resources"))) ShowMushrooms(mushrooms);
            }
        }, OnWheelResponse, [.. PostponedResponses.Outcome, "unlockfeature"]);
        if (!IsAsking) return;
        CurrentMood = FortuneGuyMood.Waiting;
        // The reply that takes the mushroom is held back.
        if (payment == WheelTurnType.UseMushroom) ShowMushrooms(mushrooms - 1);
    }

    private void ShowMushrooms(long amount)
    {
        GameModel.Ressources.Mushrooms = amount;
        GameModel.Ressources.Changed();
        GameModel.Players.Own.Changed();
    }

    private void OnWheelResponse(Response response)
    {
        if (!response.Success || response.Messages.GetValueOrDefault("wheelresult") is not LongArrayDataType { Value: [var field, ..] result })
        {
            ReleaseMessages();
            if (response.ErrorMessage == "no more turns today") Wheel.LuckyTurnsToday = Wheel.MaxTurns;
            CurrentMood = _nextMood;
            return;
        }
        var (name, value) = (WheelPrizes.GetWheelResultString((int)field, CurrentWheelType), result.ElementAtOrDefault(1));
        _prize = ((int)field, name, value);
        if (name.Length > 0) _nextMood = WheelPrizes.MoodOf(name);
        if (WheelPrizes.KindOf(name) == "exp") HZAnalyticsHelper.XPGainedEvent(XPSourceType.Wheel, GameModel.Players.Own.Character.Level, value);
        if (_wheel.IsAnimated) _wheel.SpinTowards((int)field);
        else SkipSpinAnimation();
    }

    private void SkipSpinAnimation()
    {
        if (_prize is not { } prize) return;
        _wheel.SetWheelTo(prize.Field);
        OnWheelStopped();
    }

    private void OnWheelStopped()
    {
        if (_prize is not { } prize) return;
        _prize = null;
        ReleaseMessages();
        CurrentMood = _nextMood;
        WheelAudioHelper.PlayReactionAudio(_nextMood);
        ShowPrize(prize.Name, prize.Value);
        UpdateSpinInfo();
    }

    /// <param name="value">The amount; for a thing its place in the backpack, and for a fruit its picture.</param>
    private void ShowPrize(string name, long value)
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        if (WheelPrizes.IsThing(name))
        {
            var thing = name == "petfoodnew"
                ? new ItemIdentifier(ItemType.Egg, value)
                : GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault((int)value - 1)?.Identifier;
            // It is higher than a text, and begins lower.
            if (thing is { } identifier)
                ItemSprites.LoadItem(picture => FloatingTextManager.Create(_prizeSpawn, picture)?.Move(new(0, -70)), identifier);
        }
        else if (name.Length > 0)
        {
            var (kind, sign) = (WheelPrizes.KindOf(name), WheelPrizes.SignOf(name));
            string amount = kind == "gold" ? ResourceLocaHelper.LocalizeCoins(value, showSilver: true) : value.ToNumberString();
            FloatingTextManager.CreateLocalized(_prizeSpawn, "wheel_result_" + kind, new([amount]));
            Flight.Reward(Artwork.Of(sign), sign, _prizeSpawn.Rect.WorldPosition, name.EndsWith("_large", StringComparison.Ordinal) ? 10 : 5);
        }
    }
}
