/*
 * Moves its object between its resting place and an offset, beginning at rest whenever it is
 * shown.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Bobs up and down while it is shown.</summary>
public sealed class FloatingGemAnimation : Component, IFrameStep
{
    private const float SecondsOneWay = 2;

    private static readonly Vector2 FloatingOffset = new(0, 17.3f);

    private double _start;

    /// <summary>
    /// The ease gets 0 to 2 every four seconds: after five seconds, 0.5.
    /// </summary>
    public void Frame() => Rect.Position = FloatingOffset * Ease.InOutSine((float)((Clock.GameTime - _start) / SecondsOneWay % 2));

    protected override void OnShown() => _start = Clock.GameTime;
    protected override void OnHidden() => Rect.Position = Vector2.Zero;
}
