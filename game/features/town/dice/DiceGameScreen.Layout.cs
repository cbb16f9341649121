namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DiceGameScreen
{
    private readonly Speaker _gambler = new();
    private readonly DiceTable _table = new();
    private readonly DicePrize[] _prizes = [.. Enumerable.Range(1, DiceDataUtils.Sides).Select(side => new DicePrize(side))];
    private readonly Label _games = new(), _nextFree = new();
    private readonly WoodButton _claim = new("dice_claim_reward");
    private readonly MainButton _throw = new("dice_throw_free", Sign.Dice) { WorksWhenTooDear = true };

    protected override Node BuildLayout()
    {
        _table.OnChange = Refresh;
        return Dialog.Large("dice_game_name",
            [
                new Column(
                    new ScaledToFit(_table),
                    new Columns([.. _prizes]) { Narrowest = DicePrize.Width, Spacing = Gap.Sign },
                    new Line(_games.Grows(), _nextFree))
            ],
            new WoodButton("dice_to_shell_gamer", Sign.Cups).OnClick(PlayCups), _claim.OnClick(OnClaimRewardClicked), _throw.OnClick(OnDiceClicked))
            .SpokenBy(_gambler).OfScene();
    }
}
