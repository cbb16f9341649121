using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShellGamerScreen
{
    private readonly Image _face = new();
    private readonly Caption _title = new("", 42);
    private readonly Paragraph _words = new("", Sizes.Note);
    private readonly CupTable _cups = new();
    private readonly AmountSlider _gold = new() { Min = 0, Max = 10, WholeNumbers = true },
        _mushrooms = new() { Min = 0, Max = 10, WholeNumbers = true };
    private readonly Label _goldValue = new Label().ToRight(), _mushroomValue = new Label().ToRight();
    private readonly MainButton _bet = new("place_bet");
    private readonly WoodButton _dice = new("shell_gamer_to_dice", Sign.Dice);

    /// <summary>He at the left, his table at the right, and below it what one can lose.</summary>
    protected override Node BuildLayout()
    {
        _cups.OnChoice = OnCupClicked;
        return Dialog.Large(new Parchment(
            new PictureFrame(_face).At(74, 66, 340, 340), _title.At(44, 418, 400, 52), _words.Centered().At(64, 478, 360, 220),
            _dice.At(74, 704, 340, 100).OnClick(() => new OpenDiceGameCommand().Execute()),
            _cups.At(490, 70),
            new Icon(Sign.Gold, 64).At(500, 540), _gold.OnChange(OnGoldSliderChanged).At(586, 542, 700, 60), _goldValue.At(1310, 540, 326, 64),
            new Icon(Sign.Mushroom, 64).At(500, 640), _mushrooms.OnChange(OnMushroomSliderChanged).At(586, 642, 700, 60),
            _mushroomValue.At(1310, 640, 326, 64),
            _bet.At(1130, 708, 510, 116).OnClick(OnBetButtonClicked),
            new Tool(Sign.Close).At(1660, -30).OnClick(OnCloseClicked))).OfScene();
    }

    private void PaintTable()
    {
        if (ContentManager.GetContent<TavernSubScreenSprites>() is { } pictures) _cups.Paint(pictures);
    }

    /// <summary>His face follows the stake.</summary>
    private void ShowStake(int stake)
    {
        long gold = _wish.Gold > 0 ? _wish.Gold * 100 : PriceCalculations.SilverCoinDonateAmount(Own.Coins, (long)_gold.Value);
        long mushrooms = _wish.Mushrooms > 0 ? _wish.Mushrooms : Math.Min((long)_mushrooms.Value, Own.Mushrooms);
        _goldValue.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(gold, showSilver: true);
        _mushroomValue.Text = mushrooms.ToNumberString();
        _bet.TextID = "place_bet";
        _bet.Interactable = gold > 0 || mushrooms > 0;
        Say(stake switch { 0 => "", <= 2 => "tiny_bet", <= 5 => "medium_bet", _ => "huge_bet" }, stake);
    }

    private void Say(string what, int mood = 0)
    {
        string end = what.Length == 0 ? "" : "_" + what;
        (_title.TextID, _words.TextID) = ("shell_gamer_title" + end, "shell_gamer_text" + end);
        _face.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.GetShellGamerPortrait(mood) ?? SpriteProvider.DefaultSprite;
    }

    private void Pay()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
        var sign = _mushrooms.Value > 0 || _wish.Mushrooms > 0 ? Sign.Mushroom : Sign.Gold;
        Flight.Reward(sign, _cups, pieces: 8);
    }
}
