namespace VantorGames.HarnockAndZindle.View;

/// <summary>How things of the interface move. A curve leads from 0 to 1.</summary>
public static class Motion
{
    public static float OutCubic(float passed) => 1 - MathF.Pow(1 - passed, 3);
    public static float OutQuad(float passed) => 1 - (1 - passed) * (1 - passed);
    public static float InCubic(float passed) => passed * passed * passed;

    /// <summary>Shows every step of a movement. On something hidden it is over at once.</summary>
    public static Routine? Move(this Component part, int milliseconds, Func<float, float> curve, Action<float> show)
    {
        if (part.IsShown) return part.Run(Steps());
        show(1);
        return null;

        IEnumerator<Wait> Steps()
        {
            var clock = GameLoop.Current.Clock;
            for (double start = clock.RealTime, passed = 0; passed < 1; passed = (clock.RealTime - start) * 1000 / milliseconds)
            {
                show(curve((float)passed));
                yield return Wait.Frame;
            }
            show(1);
        }
    }
}
