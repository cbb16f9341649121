namespace VantorGames.Art.Sound.Synthesis;

/// <summary>The units everything is computed in.</summary>
internal static class Audio
{
    public const int Rate = 48000;

    /// <summary>Controls (pitch, level, colour) move once per tick; mono buffers are whole ticks long.</summary>
    public const int Tick = 64;

    public const float TickSeconds = (float)Tick / Rate;

    public static int Samples(float seconds) => (int)MathF.Round(seconds * Rate);

    public static int WholeTicks(int samples) => (samples + Tick - 1) / Tick * Tick;

    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);

    public static float Decibels(float gain) => 20 * MathF.Log10(MathF.Max(gain, 1e-9f));

    /// <summary>The frequency of a note number (69 is the A at 440 Hz, 12 to the octave).</summary>
    public static float Frequency(float note) => 440 * float.Exp2((note - 69) / 12);

    /// <summary>The factor by which an amplitude falls in one second when it takes <paramref name="t60"/> seconds to fall by 60 dB.</summary>
    public static float DecayRate(float t60) => 6.9078f / MathF.Max(t60, 1e-4f);
}
