namespace VantorGames.HarnockAndZindle.View;

public static class TweenExtension
{
    /// <summary>Turns to and fro, more and more and then less and less.</summary>
    /// <param name="rotation">Degrees at most.</param>
    public static Sequence Wiggle(this Component part, float duration, int wigglesPerSeconds, float rotation) =>
        part.Move(duration, Ease.Linear, passed => part.Rect.Turn = rotation * Swing(passed, wigglesPerSeconds / duration));

    /// <summary>Between -1 and 1, and 0 at both ends.</summary>
    internal static float Swing(float passed, float frequency) => -Ease.Arc(passed) * MathF.Cos(frequency * MathF.PI * passed);
}
