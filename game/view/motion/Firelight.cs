namespace VantorGames.HarnockAndZindle.View;

/// <summary>The light that a fire throws round itself. It is never still.</summary>
internal sealed class Firelight : Image
{
    private const int StepsPerSecond = 12;

    private static readonly Material Shining = new("firelight", Effects.Glow);
    private static readonly SKColorF Warm = new(1, 0.62f, 0.28f);

    public Firelight(float size, float strength) : base(Artwork.Particle("glow"))
    {
        (Material, Color, Rect.SizeDelta) = (Shining, Warm.WithAlpha(strength), new(size));
        Node.Add(new Group { Alpha = 0.8f });
        // Fires of different sizes do not flicker in step.
        Pace.Add(Node, StepsPerSecond, new LightFlicker { BaseAlpha = 0.8f, AnimatedAlpha = 0.2f, FlickerFactorMin = 0.1f, Speed = 14 - size / 200 });
    }

    /// <summary>Its middle.</summary>
    public Firelight At(float x, float y)
    {
        Rect.PlaceAt(x - Rect.Width / 2, y - Rect.Height / 2, Rect.Width, Rect.Height);
        return this;
    }
}
