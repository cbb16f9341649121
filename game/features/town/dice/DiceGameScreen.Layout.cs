/*
 * Lays out the dice game and moves its decorations. BuildLayout puts the click area, the hint, the
 * reward and the shuffling cup on the board, with prizes, attempts and buttons around it. Animate
 * then sets scale, brightness and the cup from the present state of the game, so these effects
 * need no start or stop of their own.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DiceGameScreen
{
    private const float CupSize = 300, RewardSize = 96;

    private readonly Speaker _gambler = new();
    private readonly DiceGameComponent _diceGame = new();
    private readonly Image _shuffleCupImage = new() { PreserveAspect = true };
    /// <summary>
    /// One prize for each face, in the order of the faces from 0, as the board counts them.
    /// </summary>
    private readonly DicePrize[] _prizes = [.. Enumerable.Range(0, DiceDataUtils.Sides).Select(type => new DicePrize(type))];
    private readonly Group _rewardFx = new();
    private readonly Icon _rewardImage = new(Sign.Gold, RewardSize);
    private readonly Caption _rewardText = new Caption("", Math.Max(34, Smallest)).ToLeft(),
        _rewardAmountText = new Caption("", Math.Max(40, Smallest)).ToLeft();
    private readonly Badge _rewardEventMultiplier = new(Dye.Fir) { Rect = { Scale = new(DiceGameComponent.WordScale) } };
    private readonly Caption _keepHint = new("dice_keep", Math.Max(36, Smallest));
    private readonly Label _attemptsText = new(), _freeThrowText = new();
    private readonly WoodButton _claimRewardButton = new("dice_claim_reward");
    private readonly MainButton _diceButton = new("dice_throw_free", Sign.Dice) { WorksWhenTooDear = true };
    private readonly ToolTip _diceButtonToolTip = new() { ToolTipTextID = "dice_hourglasses_info" };

    /// <summary>
    /// Words on the board shrink with it in ScaledToFit, so their least size is raised by
    /// WordScale.
    /// </summary>
    private static float Smallest => Sizes.Note * DiceGameComponent.WordScale;

    /// <summary>The board has a shelf at its far side: kept dice lie in its middle, and what has been won at its right.</summary>
    protected override Node BuildLayout()
    {
        // Gets the screen as well as the board, because it asks the screen whether the dice are
        // interactable.
        _diceGame.Node.Add(new DiceGameClickArea(this, _diceGame)
        {
            ClickAction = OnClickAreaClicked, DiceHoverChangeAction = OnClickAreaHoverChanged
        });
        _diceButton.Node.Add(_diceButtonToolTip);
        // Glow and icon share the centre (50, 48), half of RewardSize down, so that the glow stays
        // around the icon when the icon pulses.
        _diceGame.With(
            _keepHint.At(345, 35, 460, 60),
            _rewardFx.At(836, 18, 300, RewardSize).With(
                new Image(Artwork.Particle("glow")) { Color = Dye.Ochre }.Around(50, RewardSize / 2, 190),
                _rewardImage.Around(50, RewardSize / 2, RewardSize), _rewardEventMultiplier.At(8, 58),
                _rewardText.At(110, 2, 188, 42), _rewardAmountText.At(110, 42, 188, 52)),
            _shuffleCupImage.Sized(CupSize, CupSize).Hidden());
        return Dialog.Large("dice_game_name",
            [
                new Column(
                    new ScaledToFit(_diceGame),
                    new Columns([.. _prizes]) { Narrowest = DicePrize.Narrowest, Spacing = Gap.Sign },
                    new Line(_attemptsText.Grows(), _freeThrowText)).Apart(Gap.Sign)
            ],
            new WoodButton("dice_to_shell_gamer", Sign.Cups).OnClick(OnGotoShellGamerClicked),
            _claimRewardButton.OnClick(OnClaimRewardClicked), _diceButton.OnClick(OnDiceClicked))
            .SpokenBy(_gambler).OfScene();
    }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    private void Animate()
    {
        // The switch binds before the multiplication and picks how strong the pulse is: factor 4
        // multiplies the wave by 0.2, and any factor but 3 and 4 by 0.5.
        if (_rewardFx.Shown) _rewardImage.Rect.Scale = new(1 + Wave.Sine(5) * _rewardFactor switch { 3 => 0.05f, 4 => 0.2f, _ => 0.5f });
        // Dice that can be clicked shimmer around 0.8; the others stay at full brightness.
        _diceGame.DiceBrightness = AreDiceInteractable ? 0.8f + 0.2f * Wave.Sine(7) : 1;
        // The cup covers the time in which the board is playing but its playback has not reached
        // frame 0.
        _shuffleCupImage.Shown = _diceGame is { IsPlaying: true, PlaybackFrame: < 0 };
        if (!_shuffleCupImage.Shown) return;
        (_shuffleCupImage.Rect.Position, _shuffleCupImage.Rect.Turn) = (new(1, 75 * Wave.Sine(20) - 50), 180 + 30 * Wave.Sine(5));
    }
}
