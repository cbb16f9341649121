using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>Takes away what lies below a frequency: rumble, and any offset that would waste the loudspeaker's way.</summary>
internal static class HighPass
{
    /// <summary>Filters both sides in place. A loop hears its own ending first, so that the seam is covered.</summary>
    public static void Run(Span<float> left, Span<float> right, float frequency, bool loops)
    {
        double angle = 2 * Math.PI * frequency / Audio.Rate, cos = Math.Cos(angle), alpha = Math.Sin(angle) / Math.Sqrt(2);
        var taps = new Taps((float)((1 + cos) / 2 / (1 + alpha)), (float)(2 * cos / (1 + alpha)), (float)((alpha - 1) / (1 + alpha)));
        var state = new State();
        if (loops)
        {
            using Scratch endLeft = Scratch.Seconds(0.3f), endRight = Scratch.Seconds(0.3f);
            left[^endLeft.Span.Length..].CopyTo(endLeft.Span);
            right[^endRight.Span.Length..].CopyTo(endRight.Span);
            state = Pass(endLeft.Span, endRight.Span, taps, state);
        }
        Pass(left, right, taps, state);
    }

    private readonly record struct Taps(float Direct, float Near, float Far);

    private readonly record struct State(float Left1, float Left2, float Right1, float Right2);

    /// <summary>Both sides in one loop take hardly longer than one.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static State Pass(Span<float> left, Span<float> right, Taps taps, State state)
    {
        const float trickle = 1e-18f; // keeps silence out of the slow denormal range
        var (direct, near, far) = taps;
        var (l1, l2, r1, r2) = state;
        for (int i = 0; i < left.Length; i++)
        {
            float x = direct * (left[i] + trickle), y = x + l1;
            l1 = float.MultiplyAddEstimate(near, y, l2 - 2 * x);
            l2 = float.MultiplyAddEstimate(far, y, x);
            left[i] = y;
            x = direct * (right[i] + trickle);
            y = x + r1;
            r1 = float.MultiplyAddEstimate(near, y, r2 - 2 * x);
            r2 = float.MultiplyAddEstimate(far, y, x);
            right[i] = y;
        }
        return new State(l1, l2, r1, r2);
    }
}
