namespace VantorGames.HarnockAndZindle.View;

/// <summary>The light that a fire throws round itself. It is never still.</summary>
internal sealed class Firelight : Image, IFrameStep
{
    private static readonly Material Shining = new("firelight", Effects.Glow);
    private static readonly SKColorF Warm = new(1, 0.62f, 0.28f);

    // Between its steps nothing has to be drawn.
    private const int StepsPerSecond = 12;

    private readonly float _strength;
    private int _step;

    public Firelight(float size, float strength) : base(Artwork.Particle("glow"))
    {
        (_strength, Material) = (strength, Shining);
        Rect.SizeDelta = new(size);
        Flicker(0);
    }

    /// <summary>Its middle.</summary>
    public Firelight At(float x, float y)
    {
        Rect.PlaceAt(x - Rect.Width / 2, y - Rect.Height / 2, Rect.Width, Rect.Height);
        return this;
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step != _step) Flicker(_step = step);
    }

    private void Flicker(int step)
    {
        float restless = MathF.Sin(step * 0.9f) + 0.6f * MathF.Sin(step * 2.3f + _strength * 40) + 0.4f * MathF.Sin(step * 5.1f);
        Tint = Warm.WithAlpha(_strength * (0.8f + 0.1f * restless));
    }
}
