/*
 * Builds the chest scene and holds its movements. BuildLayout puts background, treasure and hint
 * into the component, but fills InfoBox without adding it, since its owner places it. ShowLight
 * and ShowChestAt serve both the resets and the animations, so the two share the same range and
 * positions. BurstOpen makes the opening animation, ThrowStar sends out a single star, and Pulse
 * lets the rays swell and fade.
 */
using VantorGames.Engine.Layout;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentRewardsComponent
{
    /// <summary>
    /// ChestLeft centres the chest by halving the width left over. The chest waits at 240 and ends
    /// at -30, so opening lifts it by 270.
    /// </summary>
    private const float ChestSize = 520, ChestLeft = (ALiftView.Width - ChestSize) / 2, WaitingTop = 240, OpenedTop = -30, RaySteps = 8;

    private readonly Image _background = new();
    private readonly Group _treasure = new();
    private readonly Image _rays = new(Artwork.Particle("rays")) { Color = Rarity.Epic };
    private readonly Hotspot _chest = new();
    private readonly Image _chestClosedImage = new() { PreserveAspect = true }, _chestOpenedImage = new() { PreserveAspect = true };
    private readonly MainButton _hint = new("gt_open_chest");

    private readonly Board _sheet = new();
    private readonly Image _gleam = Artwork.Frame("board_brass");
    private readonly Twinkles _stars = new(44);
    private readonly Caption _infoText = new("gt_final_rank", 42);
    private readonly Note _rewardTitleText = new Note("gt_final_reward").Centered(), _claimInfoText = new Note().Centered();
    /// <summary>
    /// Both of these share the sheet with the rewards; ShowRewardInfo decides which of them is
    /// seen.
    /// </summary>
    private readonly Paragraph _noRewardText = new Paragraph("gt_final_none").Centered(),
        _visualRewardText = new Paragraph("", Sizes.Note).Centered();
    private readonly RewardRow _rewards = new(placeWidth: 150);
    private readonly MainButton _claimRewardButton = new("gt_collect");

    /// <summary>The rank and the rewards. Whoever places the doors places it before them.</summary>
    public Column InfoBox { get; } = new() { Along = Align.End };

    private void BuildLayout()
    {
        Pace.Add(_rays, (int)RaySteps, new Pulse(_rays));
        this.With(
            _background.Sized(ALiftView.Height * 16 / 9, ALiftView.Height),
            _treasure.At(ChestLeft, WaitingTop, ChestSize, ChestSize).With(
                _rays.Fill(-190), _chest.Fill().With(_chestClosedImage.Fill(), new Twinkles(56)).OnClick(OnChestClicked), _chestOpenedImage.Fill()),
            _hint.At(170, 780, 420, 120).OnClick(OnChestClicked));
        InfoBox.Hidden().With(_sheet.Holding(
            _gleam.SetGlint(rests: true).Fill().Floating(), _stars.Floating(),
            new Column(_infoText, _rewardTitleText, _noRewardText, _rewards, _visualRewardText, _claimInfoText,
                _claimRewardButton.OnClick(OnClaimClicked)).Apart(Gap.Sign)));
    }

    /// <param name="light">From 0, dark, to 1, as bright as the room gets behind the chest.</param>
    private void ShowLight(float light) => _background.Color = new SKColorF(light / 2, light / 2, light / 2);

    private void ShowChestAt(float top) => _treasure.At(ChestLeft, top);

    /// <summary>The chest rises to make room for what was in it.</summary>
    private Sequence BurstOpen()
    {
        // The sheet is already visible when this is called and its growth begins later than the
        // chest's rise, so without this it would stand there at full size first. OutBack then
        // carries it a little past 1 before it settles. The caller has to play the returned
        // sequence.
        _sheet.Rect.Scale = new(0);
        return new Sequence()
            .Change(0, 0.5f, Ease.OutCubic, passed => ShowChestAt(float.Lerp(WaitingTop, OpenedTop, passed)))
            .Change(0.2f, 0.95f, Ease.OutBack, passed => _sheet.Rect.Scale = new(passed));
    }

    private void ThrowStar()
    {
        // Sideways a star may go either way, but its other speed is at least 1, so that each sets
        // off to the same side before gravity takes over.
        var speed = new System.Numerics.Vector2(Scatter.Between(-3f, 3f), Scatter.Between(1f, 5f));
        // SpawnStar may give no star; this one is then left out.
        if (UIParticleManager.SpawnStar(Node, _treasure.Rect.WorldCenter, speed, headStart: 0.3f, sizeMin: 20, sizeMax: 64) is { } star)
            (star.Gravity, star.GravityFactors) = (true, new(0.85f, 5));
    }

    private sealed class Pulse(Image rays) : Component, IFrameStep
    {
        /// <summary>
        /// The alpha stays between 0.6 and 1, so the rays do not vanish while they pulse.
        /// </summary>
        public void Frame() => rays.SetAlpha(Wave.Between(0.6f, 1, speed: 3));
    }
}
