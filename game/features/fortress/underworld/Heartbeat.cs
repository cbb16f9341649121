namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Swells its object twice and then lets it rest, which costs nothing to draw.</summary>
internal sealed class Heartbeat : Component, IFrameStep
{
    private const float Period = 2.4f, Beat = 0.25f, Swell = 0.02f;

    public void Frame()
    {
        float beats = (float)(Clock.GameTime % Period) / Beat;
        float swell = beats < 2 ? MathF.Abs(MathF.Sin(beats * MathF.PI)) * (beats < 1 ? Swell : Swell / 2) : 0;
        Rect.Scale = new(1 + swell);
    }
}
