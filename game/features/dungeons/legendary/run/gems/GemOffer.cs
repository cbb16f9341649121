/*
 * Shows one gem that can be picked, and lifts it or lets it sink as IsChosen changes. Show sets
 * the sprites and lays the gem down, the setter of IsChosen switches the light around it at once,
 * and Frame then moves _risen between 0 and 1. Height, size and the pedestal's colour all follow
 * from _risen. A click only calls the given action, so the owner has to set IsChosen.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A gem of fate on its pedestal. While it is chosen it floats before turning rays.</summary>
internal sealed class GemOffer : Component, IFrameStep
{
    private const float Width = 440, GemSize = 300, Lying = 72, Floating = 200, Growth = 0.25f, RiseSpeed = 6, DegreesPerSecond = 20;
    private const int RaySteps = 10;

    private static readonly SKColorF Shaded = new SKColor(0xFFA8A0B8), Gold = Dye.Pale(Dye.Ochre);

    private readonly Image _rays = new() { Color = Gold }, _halo = new(Artwork.Particle("glow")) { Color = Gold }, _pedestal = new(), _marker = new();
    private readonly HighlightedImage _gem = new() { HighlightMaterial = PaintedPlace.Light };
    private readonly Image[] _stars = [.. Enumerable.Range(0, 5).Select(i => new Image(Artwork.Particle($"star/{i % 3}")))];
    private readonly Stage _glory;
    private float _risen;

    public GemOffer(Action choose)
    {
        _glory = new Stage(Around(_rays, 0, -Floating, 860), Around(_halo, 0, -Floating, 700), Around(_marker, 0, -Floating - 240, 84));
        // The stars stand 1.3 radians apart on an ellipse of 230 by 190 around the floating gem.
        foreach (var (i, star) in _stars.Index())
            _glory.With(Around(star, 230 * MathF.Cos(i * 1.3f + 0.4f), -Floating + 190 * MathF.Sin(i * 1.3f + 0.4f), 56));
        _gem.Node.Add(new Hotspot().OnClick(choose));
        this.Sized(Width, 420).With(_glory, _pedestal.Fill(), Around(_gem, 0, -Lying, GemSize), new Hotspot().OnClick(choose).Fill(30, 80, 30, 0));
    }

    public bool IsChosen
    {
        get;
        set => (field, _glory.Shown, _gem.DisableHighlighting, _gem.Highlighted) = (value, value, value, false);
    }

    /// <summary>The middle of its cushion.</summary>
    public GemOffer StandAt(float x, float top)
    {
        Rect.Pivot = new(0.5f, 1);
        return this.At(x - Width / 2, top);
    }

    /// <summary>
    /// Setting _risen to 0 lays the gem down even if IsChosen is still true; it then rises again
    /// from the cushion.
    /// </summary>
    public void Show(DotUISprites sprites, DungeonGemOfFate type)
    {
        (_rays.Sprite, _pedestal.Sprite, _marker.Sprite) = (sprites.GemOfFateSelectionGlow, sprites.Pedestal, sprites.GemOfFateSelectionMarker);
        (_gem.Sprite, _risen, Shown) = (GemOfFate.SpriteOf(type), 0, type != DungeonGemOfFate.None);
    }

    public void Frame()
    {
        // At a speed of 6 the whole way takes a sixth of a second, and the clamp keeps a long
        // frame from overshooting.
        _risen = Math.Clamp(_risen + (IsChosen ? RiseSpeed : -RiseSpeed) * Clock.Delta, 0, 1);
        // The bobbing is part of the upper end only, so it fades out as the gem sinks and a lying
        // gem keeps still.
        float risen = Ease.Smooth(_risen), height = float.Lerp(Lying, Floating + MathF.Round(12 * Wave.Sine(2.2f)), risen);
        (_gem.Rect.Position, _gem.Rect.Scale) = (new Vector2(Width / 2, height), new(1 + Growth * risen));
        _pedestal.Color = Shaded.Mix(SKColors.White, risen);
        // The return stands after the movement, because a gem that is no longer chosen must still
        // sink.
        if (!IsChosen) return;
        // The rays turn in ten jumps of 2 degrees a second: at 1.37 seconds, floor(13.7) = 13
        // jumps make 26 degrees.
        _rays.Rect.Turn = MathF.Floor((float)Clock.GameTime * RaySteps) * DegreesPerSecond / RaySteps;
        ImageExtensions.AnimateStars(_stars, 0.75f * (float)Clock.GameTime);
    }

    private static T Around<T>(T part, float x, float y, float size) where T : Component => part.Around(Width / 2 + x, y, size);
}
