using VantorGames.Core.UI.Animations;

namespace VantorGames.Core.Helper;

public static class MathHelper
{
    /// <summary>Where a value lies in one range, carried over to another.</summary>
    public static float Map(float value, float minIn, float maxIn, float minOut, float maxOut) =>
        minOut + (maxOut - minOut) * (Math.Clamp(value, minIn, maxIn) - minIn) / (maxIn - minIn);
}

public static class Vector3Helper
{
    /// <summary>A scale that swells and shrinks, for each seed at another moment.</summary>
    public static Vector2 Wobble(int seed) => new(1 + 0.1f * Wave.Sine(2.5f, seed * 10));
}
