/*
 * Gives the synthesis code its vector tools: loading and storing, whole-buffer loops for gain and
 * peak, and a fast sine. AddScaled, Scale and Peak take whole vectors first and finish the
 * leftover samples one by one. Nothing is kept between calls.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>Arithmetic on many samples at once.</summary>
internal static class Lanes
{
    /// <summary>
    /// The processor decides this number, 4 with 128-bit vectors and 8 with 256-bit ones, so no
    /// loop may assume it.
    /// </summary>
    public static int Width => Vector<float>.Count;

    /// <summary>0, 1, 2 ... one number per lane.</summary>
    public static Vector<float> Steps => Vector.ConvertToSingle(Vector.CreateSequence(0, 1));

    /// <summary>
    /// No bounds are checked: at must not be negative and at + Width must not pass the end, which
    /// is why loops run while at &lt;= Length - Width.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector<float> Load(ReadOnlySpan<float> source, int at) =>
        Vector.LoadUnsafe(ref MemoryMarshal.GetReference(source), (nuint)at);

    /// <summary>
    /// The same rule holds as for Load, but a breach here would overwrite other memory.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void Store(Vector<float> value, Span<float> target, int at) =>
        value.StoreUnsafe(ref MemoryMarshal.GetReference(target), (nuint)at);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void AddScaled(Span<float> target, ReadOnlySpan<float> source, float gain)
    {
        // The shorter span sets the count, and target samples beyond it stay as they are. With 100
        // samples and 8 lanes, the vectors cover 96 and the second loop the last 4.
        int count = Math.Min(target.Length, source.Length), at = 0;
        var factor = Vector.Create(gain);
        for (; at <= count - Width; at += Width)
            Store(Vector.MultiplyAddEstimate(Load(source, at), factor, Load(target, at)), target, at);
        for (; at < count; at++)
            target[at] += source[at] * gain;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Scale(Span<float> target, float gain)
    {
        int at = 0;
        for (; at <= target.Length - Width; at += Width)
            Store(Load(target, at) * gain, target, at);
        for (; at < target.Length; at++)
            target[at] *= gain;
    }

    /// <summary>Multiplies by a straight line from one gain to another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Ramp(Span<float> target, float from, float to)
    {
        // The last sample stops one step short of the goal, so a following ramp can start there
        // without repeating it: 0 to 1 over four samples gives 0, 0.25, 0.5, 0.75. The Max keeps
        // an empty span from dividing by zero.
        float step = (to - from) / Math.Max(1, target.Length);
        for (int at = 0; at < target.Length; at++)
            target[at] *= from + step * at;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Peak(ReadOnlySpan<float> source)
    {
        var highest = Vector<float>.Zero;
        int at = 0;
        for (; at <= source.Length - Width; at += Width)
            highest = Vector.Max(highest, Vector.Abs(Load(source, at)));
        // Each lane holds the peak of its own samples, so the lanes must still be compared with
        // one another. An empty span gives 0.
        float peak = 0;
        for (int lane = 0; lane < Width; lane++)
            peak = MathF.Max(peak, highest[lane]);
        for (; at < source.Length; at++)
            peak = MathF.Max(peak, MathF.Abs(source[at]));
        return peak;
    }

    /// <summary>The sine of whole turns (1 is a full circle), exact to about a millionth.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector<float> Sine(Vector<float> turns)
    {
        // Taking off the nearest whole turn leaves -0.5 to 0.5.
        var wrapped = turns - Vector.Round(turns);
        var size = Vector.Abs(wrapped);
        // Sine is mirrored about the quarter turn, so 0.4 folds to 0.1. This keeps x within a
        // quarter turn either way, the range the polynomial has to cover.
        var folded = Vector.Min(size, Vector.Create(0.5f) - size);
        var x = Vector.ConditionalSelect(Vector.LessThan(wrapped, Vector<float>.Zero), -folded, folded);
        var square = x * x;
        // Only odd powers of x occur: the sum runs over the square, highest power first, and is
        // multiplied by x at the end. The last factor is two pi, the slope of the sine at zero.
        var sum = Vector.Create(-15.094643f);
        sum = Vector.MultiplyAddEstimate(sum, square, Vector.Create(42.058694f));
        sum = Vector.MultiplyAddEstimate(sum, square, Vector.Create(-76.705859f));
        sum = Vector.MultiplyAddEstimate(sum, square, Vector.Create(81.605249f));
        sum = Vector.MultiplyAddEstimate(sum, square, Vector.Create(-41.341702f));
        sum = Vector.MultiplyAddEstimate(sum, square, Vector.Create(6.2831853f));
        return sum * x;
    }
}
