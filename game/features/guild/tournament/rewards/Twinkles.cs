using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A few stars that twinkle round the edge of their parent.</summary>
internal sealed class Twinkles : Component, IFrameStep
{
    // Shares of the parent, from its lower left corner.
    private static readonly (float X, float Y)[] Places = [(0.12f, 0.78f), (0.86f, 0.62f), (0.66f, 0.92f), (0.2f, 0.24f), (0.9f, 0.2f)];

    private readonly Image[] _stars;

    public Twinkles(float size)
    {
        _stars = [.. Places.Select(_ => new Image(Artwork.Particle("star/0")).Sized(size, size))];
        this.Fill();
        foreach (var (star, place) in _stars.Zip(Places))
        {
            star.Rect.AnchorMin = star.Rect.AnchorMax = new(place.X, place.Y);
            this.With(star);
        }
    }

    public void Frame() => ImageExtensions.AnimateStars(_stars, (float)Clock.GameTime);
}
