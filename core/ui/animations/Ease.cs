namespace VantorGames.Core.UI.Animations;

/// <summary>Curves that turn the share of the time that has passed, 0 to 1, into the share of the way.</summary>
public static class Ease
{
    public static float Linear(float passed) => passed;
    public static float InQuad(float passed) => passed * passed;
    public static float OutQuad(float passed) => 1 - InQuad(1 - passed);
    public static float InCubic(float passed) => passed * passed * passed;
    public static float OutCubic(float passed) => 1 - InCubic(1 - passed);
    public static float InOutSine(float passed) => 0.5f - 0.5f * MathF.Cos(MathF.PI * passed);

    /// <summary>Starts and ends softly.</summary>
    public static float Smooth(float passed) => passed * passed * (3 - 2 * passed);

    /// <summary>Overshoots by a tenth and settles.</summary>
    public static float OutBack(float passed) => 1 + 2.70158f * InCubic(passed - 1) + 1.70158f * InQuad(passed - 1);

    /// <summary>There and back: 1 half-way, 0 at both ends.</summary>
    public static float Arc(float passed) => MathF.Sin(MathF.PI * passed);
}
