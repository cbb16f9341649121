/*
 * Puts the state of the wheel on the screen: the host's mood, the turns with their price, and what
 * was won. ShowTurns derives all it shows afresh from GameModel, IsSpinning and _result, so it can
 * follow any change. ShowPrize splits the prizes in two: things fly to the backpack as their own
 * picture, the rest becomes a text and a flight of symbols.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WheelScreen
{
    private void ShowMood(FortuneGuyMood mood)
    {
        _mood = mood;
        _host.Sprite = ContentManager.GetContent<WheelSprites>()?.GetFortuneGuy(mood);
        _host.AsPainted();
    }

    private void ShowTurns()
    {
        // The last turn is not done while it spins, so the button stays up to skip it.
        bool isDone = Wheel.ReachedMaxTurns && !IsSpinning;
        _coins.Amount = GameModel.Ressources.LuckyCoins.ToNumberString();
        _count.Values = [[(Wheel.LuckyTurnsToday + (IsSpinning ? 1 : 0)).ToNumberString(), ((long)Wheel.MaxTurns).ToNumberString()]];
        _count.TextID = "wheel_turns";
        _spin.Shown = !isDone;
        _tomorrow.Shown = isDone;
        // While spinning a click can only skip, and that needs a result to jump to.
        _spin.Interactable = IsSpinning ? _result.Length > 0 : Wheel.CanSpin;
        _spin.TextID = IsSpinning ? "skip" : Wheel.HasFreeTurn ? "wheel_of_fortune_turn_promo" : "wheel_of_fortune_turn";
        _spin.Price = IsSpinning || Wheel.HasFreeTurn ? Price.Free
            : GameModel.Ressources.HasEnoughLuckyCoins ? Price.LuckyCoins(10) : Price.OneMushroom;
    }

    private void ShowPrize(string prize, long amount)
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        var from = _prizeSpawn.Rect.WorldPosition;
        if (prize is "surprise" or "petfood" or "petfoodnew")
        {
            // The amount is no count here: it is part of the egg's identifier, or a place in the
            // backpack counted from 1. A 3 reads index 2; a 0 finds nothing and shows nothing.
            var item = prize == "petfoodnew"
                ? new ItemIdentifier(ItemType.Egg, amount)
                : GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault((int)amount - 1)?.Identifier;
            if (item is { } identifier) ItemSprites.LoadItem(picture => Flight.Reward(picture, Sign.Backpack, from), identifier);
            return;
        }
        // The size only matters for the flight: wood_large uses the text of wood but passes 10
        // instead of 5.
        string kind = prize.Replace("_small", "", StringComparison.Ordinal).Replace("_large", "", StringComparison.Ordinal);
        if (kind == "exp") HZAnalyticsHelper.XPGainedEvent(XPSourceType.Wheel, GameModel.Players.Own.Character.Level, amount);
        string text = kind == "gold" ? ResourceLocaHelper.LocalizeCoins(amount, showSilver: true) : amount.ToNumberString();
        FloatingTextManager.CreateLocalized(_prizeSpawn, "wheel_result_" + kind, new([text]));
        var sign = kind switch
        {
            "gold" => Sign.Gold,
            "mushroom" => Sign.Mushroom,
            "exp" => Sign.Experience,
            "wood" => Sign.Wood,
            "stones" => Sign.Stone,
            "arcane" => Sign.Splinter,
            _ => Sign.Soul
        };
        Flight.Reward(Artwork.Of(sign), sign, from, prize.EndsWith("_large", StringComparison.Ordinal) ? 10 : 5);
    }
}
