/*
 * Shows a stake in figures, words and face, and lets the reward fly. For each currency a wish
 * above zero goes before the slider, and the bet button works only if one of the two amounts is
 * above zero.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShellGamerScreen
{
    private void PaintTable()
    {
        if (ContentManager.GetContent<TavernSubScreenSprites>() is { } pictures) _cups.Paint(pictures);
    }

    /// <summary>His face follows the stake.</summary>
    private void ShowStake(int stake)
    {
        long gold = _wish.Gold > 0 ? _wish.Gold * 100 : PriceCalculations.SilverCoinDonateAmount(Own.Coins, (long)_gold.Value);
        // The slider's part is held to what the player owns: 7 on the slider with 4 mushrooms
        // gives 4.
        long mushrooms = _wish.Mushrooms > 0 ? _wish.Mushrooms : Math.Min((long)_mushrooms.Value, Own.Mushrooms);
        _goldValue.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(gold, showSilver: true);
        _mushroomValue.Text = mushrooms.ToNumberString();
        _bet.TextID = "place_bet";
        _bet.Interactable = gold > 0 || mushrooms > 0;
        Say(stake switch { 0 => "", <= 2 => "tiny_bet", <= 5 => "medium_bet", _ => "huge_bet" }, stake);
    }

    private void Say(string what, int mood = 0)
    {
        // An empty word leaves the plain keys, while "tiny_bet" gives
        // "shell_gamer_title_tiny_bet".
        string end = what.Length == 0 ? "" : "_" + what;
        (_gambler.Name.TextID, _gambler.Words.TextID) = ("shell_gamer_title" + end, "shell_gamer_text" + end);
        _gambler.Face.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.GetShellGamerPortrait(mood) ?? SpriteProvider.DefaultSprite;
    }

    private void Pay()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
        var sign = _mushrooms.Value > 0 || _wish.Mushrooms > 0 ? Sign.Mushroom : Sign.Gold;
        Flight.Reward(sign, _cups, pieces: 8);
    }
}
