namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShellGamerScreen
{
    private readonly Speaker _gambler = new();
    private readonly CupTable _cups = new();
    private readonly AmountSlider _gold = new() { Min = 0, Max = 10, WholeNumbers = true },
        _mushrooms = new() { Min = 0, Max = 10, WholeNumbers = true };
    private readonly Caption _goldValue = new(), _mushroomValue = new();
    private readonly MainButton _bet = new("place_bet");
    private readonly WoodButton _dice = new("shell_gamer_to_dice", Sign.Dice);

    protected override Node BuildLayout()
    {
        _cups.OnChoice = OnCupClicked;
        return Dialog.Large("shell_game_name",
            [
                new ScaledToFit(_cups),
                Stake(Sign.Gold, _goldValue, _gold.OnChange(OnGoldSliderChanged)),
                Stake(Sign.Mushroom, _mushroomValue, _mushrooms.OnChange(OnMushroomSliderChanged))
            ],
            _dice.OnClick(PlayDice), _bet.OnClick(OnBetButtonClicked)).SpokenBy(_gambler).OfScene();
    }

    private static Line Stake(Sign sign, Caption amount, AmountSlider slider) =>
        new Line(new Icon(sign, 60), amount.ToLeft().Wide(200), slider.Grows()).High(60);
}
