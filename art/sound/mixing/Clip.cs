namespace VantorGames.Art.Sound.Mixing;

/// <summary>A finished sound: 48 kHz stereo, ready to be cached and played.</summary>
internal sealed record Clip(float[] Left, float[] Right, bool Loops)
{
    public int Length => Left.Length;

    public float Seconds => (float)Length / Audio.Rate;

    /// <summary>Left and right in turn.</summary>
    public short[] ToSamples()
    {
        short[] samples = new short[2 * Length];
        for (int i = 0; i < Length; i++)
            (samples[2 * i], samples[2 * i + 1]) = (Whole(Left[i]), Whole(Right[i]));
        return samples;

        static short Whole(float sample) => (short)Math.Clamp(MathF.Round(sample * short.MaxValue), short.MinValue, short.MaxValue);
    }
}
