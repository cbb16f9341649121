/*
 * Renders a clip as a bitmap, 60 rows of wave above 200 rows of spectrum, each pixel column
 * standing for one slice of time. Draw mixes the clip to one channel and computes every column's
 * spectrum before painting, because brightness is measured against the loudest bin of the whole
 * picture. DrawWave and DrawSpectrum then fill separate rows of the same column.
 */
using SkiaSharp;

namespace VantorGames.Art.Sound.Checks;

/// <summary>Draws a sound: its wave on top, below it which frequencies sound when, with a grey line at every octave from 62 Hz.</summary>
internal static class Picture
{
    private const int WaveHeight = 60, SpectrumHeight = 200;
    private const float Lowest = 40, Highest = 18000, Depth = 80;

    public const int Height = WaveHeight + SpectrumHeight;

    public static SKBitmap Draw(Clip clip, int width)
    {
        var picture = new SKBitmap(width, Height);
        float[] sound = Spectrum.Middle(clip);
        int size = clip.Seconds > 10 ? 8192 : 2048;
        // AsOrdered keeps columns[x] at its place in time, whichever thread finishes first. The
        // 0.5 puts the window at the middle of the column's slice.
        double[][] columns = [.. Enumerable.Range(0, width).AsParallel().AsOrdered()
            .Select(x => Spectrum.At(sound, (int)((x + 0.5) * clip.Length / width), size))];
        double loudest = columns.Max(column => column.Max());
        for (int x = 0; x < width; x++)
        {
            DrawWave(picture, x, sound.AsSpan((int)((long)x * clip.Length / width), Math.Max(1, clip.Length / width)));
            DrawSpectrum(picture, x, columns[x], loudest);
        }
        return picture;
    }

    private static void DrawWave(SKBitmap picture, int x, ReadOnlySpan<float> part)
    {
        // Starting at zero ties every column to the middle line, so silence still paints one
        // pixel, at row 30.
        float low = 0, high = 0;
        foreach (float sample in part)
            (low, high) = (MathF.Min(low, sample), MathF.Max(high, sample));
        for (int y = 0; y < WaveHeight; y++)
            picture.SetPixel(x, y, y >= Row(high) && y <= Row(low) ? new SKColor(245, 200, 110) : new SKColor(30, 26, 34));

        static int Row(float sample) => Math.Clamp((int)((1 - sample) * 0.5f * (WaveHeight - 1) + 0.5f), 0, WaveHeight - 1);
    }

    private static void DrawSpectrum(SKBitmap picture, int x, double[] spectrum, double loudest)
    {
        double bin = Audio.Rate / 2.0 / spectrum.Length, ratio = Math.Log(Highest / Lowest);
        for (int y = 0; y < SpectrumHeight; y++)
        {
            double high = Lowest * Math.Exp(ratio * (SpectrumHeight - y) / SpectrumHeight),
                low = Lowest * Math.Exp(ratio * (SpectrumHeight - y - 1) / SpectrumHeight);
            // Where a row is narrower than a bin, first equals last and neighbouring rows repeat
            // that bin. Wider rows keep their strongest bin, so a thin tone is not averaged away.
            int first = (int)(low / bin), last = Math.Min(Math.Max(first, (int)(high / bin)), spectrum.Length - 1);
            double energy = 1e-30;
            for (int i = first; i <= last; i++)
                energy = Math.Max(energy, spectrum[i]);
            // The loudest bin gives 1, one 40 dB below it 0.5, and 80 dB or more below gives 0.
            float light = (float)Math.Clamp(1 + 10 * Math.Log10(energy / loudest) / Depth, 0, 1);
            bool octave = Math.Floor(Math.Log2(high / 62.5)) != Math.Floor(Math.Log2(low / 62.5));
            picture.SetPixel(x, WaveHeight + y, octave && light < 0.5f ? SKColors.DimGray : Heat(light));
        }
    }

    private static SKColor Heat(float light) => new(
        Part(1.7f * light - 0.25f), Part(2 * light - 0.95f), Part(light < 0.45f ? 1.3f * light : 1.1f - 1.2f * light + MathF.Pow(light, 8)));

    private static byte Part(float light) => (byte)(255 * Math.Clamp(light, 0, 1));
}
