/*
 * Holds the controls of the cup game and joins them to their handlers. BuildLayout stacks the
 * table and one row for each currency, with the two buttons below and the gambler as speaker. The
 * sliders report to OnGoldSliderChanged and OnMushroomSliderChanged, which keep only one stake at
 * a time.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ShellGamerScreen
{
    /// <summary>
    /// Also the cap for a chat stake's size in OnSetValues, so that the face follows both kinds of
    /// stake on one scale.
    /// </summary>
    private const int SliderSteps = 10;

    private readonly Speaker _gambler = new();
    private readonly CupTable _cups = new();
    private readonly AmountSlider _goldSlider = new() { Min = 0, Max = SliderSteps, WholeNumbers = true };
    private readonly AmountSlider _mushroomSlider = new() { Min = 0, Max = SliderSteps, WholeNumbers = true };
    private readonly Purse _goldValue = new(Sign.Gold), _mushroomValue = new(Sign.Mushroom);
    private readonly MainButton _betButton = new("place_bet");
    private readonly WoodButton _switchGameButton = new("shell_gamer_to_dice", Sign.Dice);

    protected override Node BuildLayout()
    {
        // The cups read OnChoice at the moment of the click, so it can be set after the table is
        // built.
        _cups.OnChoice = OnCupClicked;
        return Dialog.Large("shell_game_name",
            [
                new ScaledToFit(_cups),
                Stake(_goldValue, _goldSlider.OnChange(OnGoldSliderChanged)),
                Stake(_mushroomValue, _mushroomSlider.OnChange(OnMushroomSliderChanged))
            ],
            _switchGameButton.OnClick(OnGotoDiceGameClicked), _betButton.OnClick(OnBetButtonClicked)).SpokenBy(_gambler).OfScene();
    }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    private static Line Stake(Purse amount, AmountSlider slider) => new Line(amount.Wide(290), slider.Grows()).High(60);
}
