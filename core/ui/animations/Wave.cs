namespace VantorGames.Core.UI.Animations;

/// <summary>Values that swing with the game time, for what pulses, sways or hops without end. Speeds and phases are in radians.</summary>
public static class Wave
{
    /// <summary>Between -1 and 1.</summary>
    public static float Sine(float speed, float phase = 0) => (float)Math.Sin(GameLoop.Current.Clock.GameTime * speed + phase);

    public static float Between(float low, float high, float speed, float phase = 0) => float.Lerp(low, high, 0.5f + 0.5f * Sine(speed, phase));

    /// <summary>Between 0 and 1, bouncing off 0.</summary>
    public static float Hop(float speed, float phase = 0) => MathF.Abs(Sine(speed, phase));
}
