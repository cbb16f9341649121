using VantorGames.Core.Helper;
using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Small movements in thirty steps a second. The caller runs them, and one that is cut off leaves things as they are.</summary>
public static class DotAnimations
{
    private const float StepsPerSecond = 30;

    /// <summary>The pause after each of the <see cref="Phases"/>.</summary>
    public static Wait Step => Wait.Seconds(1 / (double)StepsPerSecond);

    /// <summary>From 0 while at most 1. The sum is not exact, so the last one may stop a step short of 1.</summary>
    public static IEnumerable<float> Phases(float duration)
    {
        float step = 1 / (duration * StepsPerSecond);
        for (float phase = 0; phase <= 1; phase += step) yield return phase;
    }

    /// <summary>Runs a routine; another one waits for its end by yielding the result.</summary>
    public static Wait Await(this Component owner, IEnumerator<Wait> steps)
    {
        var routine = owner.Run(steps);
        return Wait.Until(() => !routine.IsRunning);
    }

    /// <summary>Shows each of the <see cref="Phases"/>.</summary>
    public static IEnumerator<Wait> Stepped(float duration, Action<float> show, Action? end = null)
    {
        foreach (float phase in Phases(duration))
        {
            show(phase);
            yield return Step;
        }
        end?.Invoke();
    }

    /// <summary>From a to b; a is hidden at the end.</summary>
    public static IEnumerator<Wait> FadeTo(Image a, Image b, float duration) =>
        Stepped(duration, phase => CrossFade(a, phase, b), () => a.Shown = false);

    /// <summary>From the target to all the sources; the target stays shown.</summary>
    public static IEnumerator<Wait> FadeTo(Image target, float duration, params Image[] sources) =>
        Stepped(duration, phase => CrossFade(target, phase, sources));

    public static IEnumerator<Wait> FadeOut(Image a, float duration) => Stepped(duration, phase => a.SetAlpha(1 - Ease.Smooth(phase)));

    /// <summary>Each step starts where the last has ended, so it is fast at first.</summary>
    public static IEnumerator<Wait> MoveTo(LayoutRect rect, Vector2 targetPos, float duration) =>
        Stepped(duration, phase => rect.Position = Vector2.Lerp(rect.Position, targetPos, phase));

    /// <summary>To the end at half time, and back.</summary>
    public static IEnumerator<Wait> Scale(LayoutRect rect, Vector2 start, Vector2 end, float duration) =>
        Stepped(duration, phase => rect.Scale = Through(start, end, start, phase));

    public static IEnumerator<Wait> Scale(LayoutRect rect, Vector2 start, Vector2 half, Vector2 end, float duration) =>
        Stepped(duration, phase => rect.Scale = Through(start, half, end, phase), () => rect.Scale = end);

    public static IEnumerator<Wait> BlinkColor(Graphic graphic, SKColorF defaultColor, SKColorF blinkColor, float duration) =>
        Stepped(duration, phase => graphic.Color = defaultColor.Mix(blinkColor, 1 - MathF.Abs(2 * phase - 1)), () => graphic.Color = defaultColor);

    private static Vector2 Through(Vector2 start, Vector2 half, Vector2 end, float phase) =>
        phase <= 0.5f ? Vector2.Lerp(start, half, 2 * phase) : Vector2.Lerp(half, end, 2 * phase - 1);

    private static void CrossFade(Image going, float phase, params ReadOnlySpan<Image> coming)
    {
        going.SetAlpha(1 - phase);
        foreach (var image in coming)
        {
            image.Shown = true;
            image.SetAlpha(phase);
        }
    }
}
