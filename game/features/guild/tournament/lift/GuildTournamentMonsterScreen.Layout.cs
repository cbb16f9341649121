/*
 * Builds the monster's page of the guild tournament lift: the portrait with its badges above, a
 * board with the rewards in the middle, and snack and fight button at the foot. BuildLayout puts
 * the nodes held in the fields into one Stage; UpdateData and its helpers later change only their
 * pictures, texts and visibility. The two element frames get no place there, so PlaceElementFrame
 * has to run before they sit right, which ShowElement sees to.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentMonsterScreen
{
    /// <summary>
    /// ShowRewards walks the slots and not the rewards, so a fifth reward would not appear unless
    /// this number grows.
    /// </summary>
    private const int RewardSlots = 4;
    private const float BoardTop = 570, GlowAlpha = 0.6f;

    private readonly Image _enemyBackground = new(Artwork.Particle("glow")), _monsterPortrait = new() { PreserveAspect = true };
    private readonly Ribbon _monsterName = new();
    private readonly Badge _monsterLevel = new(Dye.Denim);
    private readonly Image _elementalIcon = new();
    private readonly ToolTip _elementalTooltip = new();
    private readonly Image[] _frameElementalIcons = [new(), new()];
    private readonly RewardSlot[] _rewardSlots = [.. Enumerable.Range(0, RewardSlots).Select(_ => new RewardSlot())];
    private readonly MainButton _fightButton = new("fight_free");
    private readonly Hotspot _dailyRewardButton = new();
    private readonly Image _dailyRewardHighlight = new(Artwork.Particle("rays_small")) { Color = Rarity.Epic }, _chestImage = new();

    protected override Node BuildLayout()
    {
        _elementalIcon.Node.Add(_elementalTooltip);
        // A wide window has the chests beside the lift.
        _dailyRewardButton.Shown = ScreenManager.IsPortrait;
        return new Stage(
            _enemyBackground.At(-70, -130, 900, 900),
            _monsterPortrait.At(120, 30, 520, 520),
            _frameElementalIcons[0], _frameElementalIcons[1],
            _monsterLevel.At(96, 36),
            _elementalIcon.At(620, 30, 88, 88),
            _dailyRewardButton.With(_dailyRewardHighlight.Fill(-50), _chestImage.Fill()).At(30, 110, 140, 120).Tip("gt_todays_chests")
                .OnClick(OnShowRewardsClicked),
            new Board().At(8, BoardTop, Width - 16, 366),
            _monsterName.At(70, 526, 620, 104),
            new Note("gt_reward").At(Inset + 4, 626, 300, 40),
            new Line([.. _rewardSlots.Select(slot => slot.Tray.Node)]) { Spacing = Gap.Sign, Stretch = true }.At(Inset, 668, Width - 2 * Inset, 88),
            BuildActiveSnack(),
            _fightButton.At(BesideSnack, FootTop, 520, FootHeight).OnClick(OnFightButtonClicked));
    }

    /// <summary>The element licks up from the board and down from the lintel.</summary>
    private void PlaceElementFrame()
    {
        // With the board at 570 this strip runs from 420 to 610, so it laps 40 over the upper edge
        // of the board.
        _frameElementalIcons[0].At(0, BoardTop - 150, Width, 190);
        _frameElementalIcons[1].At(0, -30, Width, 150);
    }

    private sealed class RewardSlot
    {
        /// <summary>
        /// A tray is 21 wide for each character plus 80 for the icon: five characters give 185,
        /// eight give 248, and from nine on (269) the cap of 260 holds.
        /// </summary>
        private const float BesideSign = 80, Letter = 21, Widest = 260;

        /// <summary>
        /// The amount starts at 74, just where the icon ends (14 + 60).
        /// </summary>
        public RewardSlot() => Tray = new Tray(Icon.At(14, 14, 60, 60), Amount.Fill(BesideSign - 6, 0, 10, 0));

        public Tray Tray { get; }
        public Image Icon { get; } = new() { PreserveAspect = true };
        public Caption Amount { get; } = new("", 34);

        /// <summary>A longer number gets a larger share of the row.</summary>
        public void Fit() => Tray.Grows().Wide(Math.Min(Widest, Letter * Amount.Text.Length + BesideSign));
    }
}
