/*
 * Sets up the hall with the chest and plays the opening of it. BuildLayout places all parts, Paint
 * gives them their pictures, and ShowOpen switches between the closed and the open state. Opening
 * returns a sequence that is not yet running, to which AddStars can add its bursts before the
 * caller plays it. Twinkle runs beside this in each frame and depends on the clock alone.
 */
using System.Numerics;
using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The chest stands on its steps in the middle of the hall. What comes out of it rises to below the ribbon with its name.</summary>
public sealed partial class DungeonEndScreen
{
    private const int RewardSize = 460, StarsInBurst = 20, RaySteps = 12;
    private const float FootTop = 1128, UprightStatsTop = 902, UprightFootTop = 1240, ChestMiddle = 1280, ChestFoot = 990,
        RewardMiddle = 120, Rise = 300;

    private readonly Backdrop _hall = new();
    private readonly Image _foregroundImage = new(), _dungeonTypeOverlayImage = new(), _chestOpenedImage = new(), _rewardItemImage = new();
    private readonly HighlightedImage _chestClosedImage = new() { HighlightMaterial = PaintedPlace.Light, HitAlpha = 0.5f };
    private readonly Image _rewardRays = new() { Color = Dye.Pale(Dye.Ochre) }, _backgroundGlow = new(Artwork.Particle("glow"));
    /// <summary>
    /// Eight stars share three pictures, chosen by i % 3.
    /// </summary>
    private readonly Image[] _stars = [.. Enumerable.Range(0, 8).Select(i => new Image(Artwork.Particle($"star/{i % 3}")))];
    private readonly Group _treasure = new(), _reward = new(), _particleSpawnChestOpen = new();
    private readonly Drift _confetti = Drift.Confetti();
    private readonly ToolTip _rewardItemToolTip = new();
    private readonly Ribbon _banner = new("", Dye.Brick) { Glints = true };
    private readonly NarratorStrip _story = new();
    private readonly DungeonMapStats _restartStats = new();
    private readonly BackpackButton _backpack = new(ScreenType.DungeonEnd);
    private readonly MainButton _openButton = new("dot_open_chest", Sign.Chest), _button = new("dot_take");

    protected override Node BuildLayout()
    {
        bool isUpright = ScreenManager.IsPortrait;
        // The pivot at the middle of the lower edge keeps the foot of the chest on its step while
        // Opening stretches it.
        _chestClosedImage.Rect.Pivot = _chestOpenedImage.Rect.Pivot = new(0.5f, 0);
        // A click on the chest does the same as the open button.
        _chestClosedImage.Node.Add(new Hotspot().OnClick(OnChestClicked));
        _rewardItemImage.SetGlint().Node.Add(_rewardItemToolTip);
        // The group is 720 wide, so 360 is its middle, and the places inside count from its own
        // corner. Its foot lies at 990, or at 950 when upright.
        _treasure.At(ChestMiddle - 360, ChestFoot - 680 - (isUpright ? 40 : 0), 720, 680).With(
            _backgroundGlow.Around(360, 400, 1200), _chestClosedImage.At(0, 0, 720, 680), _chestOpenedImage.At(0, 0, 720, 680),
            _particleSpawnChestOpen.Around(360, 380, 0),
            _reward.With(_rewardRays.Fill(-330), new FloatingThing(_rewardItemImage, new(0, 10), 1.5f).Fill()).Around(360, RewardMiddle, RewardSize));
        // The stars lie on an ellipse around (360, 300), 2.4 radians apart, so that neighbours in
        // the array stand far from each other. Star 0 comes to (780, 300), just outside the group,
        // and star 1 to about (50, 503).
        foreach (var (i, star) in _stars.Index()) _treasure.With(star.Around(360 + 420 * MathF.Cos(i * 2.4f), 300 + 300 * MathF.Sin(i * 2.4f), 64));
        // The order counts: the treasure goes between the overlay and the foreground, and the
        // confetti comes last.
        _hall.Picture.With(new OpenFire(420, 560), new OpenFire(2140, 560), _dungeonTypeOverlayImage, _treasure, _foregroundImage, _confetti);
        _banner.Text.Size = 64;
        var deeds = new Column(_backpack.Button.High(80), _openButton.OnClick(OnChestClicked), _button.OnClick(OnTakeClicked))
        { Along = Align.Center, Spacing = 0 };
        var board = new Board(deeds.Fill(36, 24, 36, 24));
        if (isUpright)
            return new Stage(_hall, _story.OnPage(42, 162), _banner.At(StageGrid.Middle - 496, 30, 992, 150),
                _restartStats.OnPage(UprightStatsTop, UprightStatsTop + DungeonMapStats.UprightHeight),
                board.OnPage(UprightFootTop, StageGrid.Bottom + 8));
        return new Stage(_hall, _story.OnColumns(3, 6, 60, 180), _banner.OnColumns(2, 8, 50, 210), _restartStats.OnColumns(0, 8, FootTop),
            board.OnColumns(8, 4, FootTop), new ExitButton());
    }

    private void Paint(DotWinSprites sprites, Sprite? overlay)
    {
        (_hall.Picture.Sprite, _foregroundImage.Sprite, _dungeonTypeOverlayImage.Sprite) = (sprites.Background, sprites.Foreground, overlay);
        (_chestClosedImage.Sprite, _chestOpenedImage.Sprite) = (sprites.ChestClosed, sprites.ChestOpened);
        _rewardRays.Sprite = Core.Content.ContentManager.GetContent<DotUISprites>()?.GemOfFateSelectionGlow;
        _foregroundImage.AsPainted();
        _dungeonTypeOverlayImage.AsPainted();
        _confetti.Show(sprites.Confetti1, sprites.Confetti2);
    }

    private void ResetLook()
    {
        // Opening leaves the ribbon shown and the glow faded out, so both have to be put back
        // before the next thing comes out.
        ShowOpen(false);
        (_banner.Shown, _backgroundGlow.Shown, _backgroundGlow.Color) = (false, true, Dye.Pale(Dye.Ochre));
    }

    /// <summary>
    /// More than looks hang on this: IsShownItemTaken reads whether the take button is shown, and
    /// the confirm key goes to whichever of the two buttons is visible.
    /// </summary>
    private void ShowOpen(bool isOpen)
    {
        _chestClosedImage.Shown = _openButton.Shown = _story.Shown = !isOpen;
        _chestOpenedImage.Shown = _reward.Shown = _button.Shown = isOpen;
        _backpack.Button.Shown = isOpen && !ScreenManager.IsPortrait;
    }

    /// <summary>The lid flies up, the thing rises, and its name follows.</summary>
    private Sequence Opening()
    {
        // Starting from the reset state lets the same sequence serve the first thing and those
        // after it.
        ResetLook();
        ShowOpen(true);
        // Here y grows upwards, so this is the place BuildLayout gave the reward, 120 below the
        // top of the group.
        var aloft = new Vector2(360, -RewardMiddle);
        // The chest is narrowest and tallest at (0.92, 1.16), and the call at 0.5 s sets it to
        // exactly 1. The reward starts at y = -420 and rises 300 to -120 within 1.2 s. The lower
        // bound of 0.01 keeps the scales of reward and ribbon from reaching 0. The tooltip waits
        // until the ribbon stands, at 1.5 s.
        return new Sequence()
            .Change(0, 0.5f, Ease.Arc, passed => _chestOpenedImage.Rect.Scale = new(1 - 0.08f * passed, 1 + 0.16f * passed))
            .Call(0.5f, () => _chestOpenedImage.Rect.Scale = Vector2.One)
            .Change(0, 1.2f, Ease.OutCubic, passed =>
                (_reward.Rect.Position, _reward.Rect.Scale) = (aloft with { Y = aloft.Y - Rise * (1 - passed) }, new(Math.Max(0.01f, passed))))
            .Change(0.5f, 2.5f, Ease.Linear, passed => _backgroundGlow.SetAlpha(1 - passed))
            .Change(1, 1.5f, Ease.OutBack, passed => (_banner.Shown, _banner.Rect.Scale) = (true, new(Math.Max(0.01f, passed))))
            .Call(1.5f, () => _rewardItemToolTip.Enabled = true);
    }

    private void AddStars(Sequence opening)
    {
        for (int i = 0; i < StarsInBurst; i++)
        {
            // One star every sixtieth of a second, so 20 of them take about 0.32 s. The second
            // burst starts at 1.2 s, when the reward has reached its place, and comes from there.
            opening.Call(i / 60f, () => Star(_particleSpawnChestOpen, Scatter.Between(1, 10)));
            opening.Call(1.2f + i / 60f, () => Star(_reward, Scatter.Between(-3, 6)));
        }

        void Star(Component from, float upwards)
        {
            // SpawnStar may return null, and then this star is left out.
            if (UIParticleManager.SpawnStar(_treasure, from.Rect.WorldCenter, new(Scatter.Around(5), upwards), headStart: 0.1f, 20, 64) is { } star)
                (star.Gravity, star.GravityFactors) = (true, new(0.85f, 5));
        }
    }

    private void Twinkle()
    {
        ImageExtensions.AnimateStars(_stars, (float)Clock.GameTime);
        // Twelve steps a second of one degree each: at 2.54 s, Floor(30.48) gives a turn of 30.
        _rewardRays.Rect.Turn = MathF.Floor((float)Clock.GameTime * RaySteps) * 12 / RaySteps;
    }
}
