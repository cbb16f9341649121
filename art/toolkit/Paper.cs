namespace VantorGames.Art.Toolkit;

/// <summary>The tooth of the paper: one seamless tile, made once, laid over every finished picture.</summary>
internal static class Paper
{
    public const int Size = 512;
    internal const int WashSize = 256;
    private static readonly Lazy<byte[]> GrainVeil = new(MakeGrain);
    private static readonly Lazy<SKImage> Tile = new(() => ToImage(GrainVeil.Value, Size)), Wash = new(MakeWash);

    /// <summary>Light-to-shadow veil with brush streaks that <see cref="Ink.Paint(Form, Tone)"/> lays over flat colour.</summary>
    internal static SKImage Gouache => Wash.Value;

    /// <summary>The grain by itself, as a tile to lay over large fields.</summary>
    public static SKImage Veil() => ToImage(GrainVeil.Value, Size);

    /// <summary>Lays grain over an opaque picture.</summary>
    /// <param name="top">Where in the scene it begins, in pixels of the full size.</param>
    public static void Grain(SKCanvas canvas, SKRect area, int shrink = 1, float top = 0)
    {
        var sampling = new SKSamplingOptions(shrink == 1 ? SKFilterMode.Nearest : SKFilterMode.Linear);
        using var shader = Tile.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, sampling,
            new SKMatrix(1f / shrink, 0, 0, 0, 1f / shrink, -top / shrink, 0, 0, 1));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }

    /// <summary>Lays grain over premultiplied Bgra pixels; transparent parts stay transparent.</summary>
    public static void Grain(Span<byte> pixels, int width)
    {
        byte[] veil = GrainVeil.Value;
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            if (alpha == 0)
                continue;
            int at = i / 4, v = 4 * ((at / width & (Size - 1)) * Size + (at % width & (Size - 1))), keep = 255 - veil[v + 3];
            pixels[i] = (byte)((pixels[i] * keep + veil[v] * alpha) / 255);
            pixels[i + 1] = (byte)((pixels[i + 1] * keep + veil[v + 1] * alpha) / 255);
            pixels[i + 2] = (byte)((pixels[i + 2] * keep + veil[v + 2] * alpha) / 255);
        }
    }

    private static byte[] MakeGrain()
    {
        // Dark and light specks, broad mottling as of thinned gouache, and a few fibres.
        float[] value = new float[Size * Size];
        for (int octave = 0; octave < 4; octave++)
        {
            int cell = 128 >> (octave * 1);
            AddCloud(value, Size, cell, octave switch { 0 => 0.30f, 1 => 0.24f, 2 => 0.16f, _ => 0.12f }, 71 + octave);
        }
        var dice = new Dice(4711);
        for (int i = 0; i < value.Length; i++)
            value[i] += dice.Around(0, 0.62f);
        for (int fibre = 0; fibre < 420; fibre++)
        {
            float x = dice.Range(0, Size), y = dice.Range(0, Size), angle = dice.Range(0, MathF.Tau), bend = dice.Around(0, 0.12f);
            float tint = dice.Chance(0.5f) ? 0.55f : -0.55f;
            for (int step = 0; step < 14; step++, angle += bend)
            {
                x += MathF.Cos(angle);
                y += MathF.Sin(angle);
                value[((int)y & (Size - 1)) * Size + ((int)x & (Size - 1))] += tint;
            }
        }

        for (int i = 0; i < value.Length; i++)
            value[i] = Math.Clamp(value[i], -1.2f, 1.2f) * (value[i] > 0 ? 0.085f : 0.125f);
        return Pixels(value);
    }

    private static SKImage MakeWash()
    {
        var value = new float[WashSize * WashSize];
        AddCloud(value, WashSize, 64, 0.06f, 5);
        AddCloud(value, WashSize, 32, 0.05f, 6);
        for (int y = 0; y < WashSize; y++)
            for (int x = 0; x < WashSize; x++)
            {
                float t = (x * Ink.LightX + y * Ink.LightY) / (WashSize * (Ink.LightX + Ink.LightY));
                // Brush streaks run across the light, as a flat brush leaves them.
                float streak = 0.035f * Dice.Tremble(9, (x * Ink.LightX + y * Ink.LightY) * 0.225f + 1.5f * Dice.Tremble(3, (x - y) * 0.025f));
                value[y * WashSize + x] += 0.26f - 0.58f * t + streak;
            }
        return ToImage(Pixels(value), WashSize);
    }

    /// <summary>Turns signed strengths into a veil: above zero warm light, below zero violet ink.</summary>
    private static byte[] Pixels(float[] value)
    {
        var pixels = new byte[value.Length * 4];
        for (int i = 0; i < value.Length; i++)
        {
            float alpha = MathF.Abs(value[i]);
            (float r, float g, float b) = value[i] > 0 ? (1f, 0.92f, 0.73f) : (0.20f, 0.09f, 0.16f);
            pixels[4 * i] = (byte)(b * alpha * 255);
            pixels[4 * i + 1] = (byte)(g * alpha * 255);
            pixels[4 * i + 2] = (byte)(r * alpha * 255);
            pixels[4 * i + 3] = (byte)(alpha * 255 + 0.5f);
        }
        return pixels;
    }

    // Bgra and premultiplied: the only layout with fast blitters on the CPU.
    private static SKImage ToImage(byte[] pixels, int size) =>
        SKImage.FromPixelCopy(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul), pixels, size * 4);

    private static void AddCloud(float[] value, int size, int cell, float weight, int seed)
    {
        int cells = size / cell;
        var dice = new Dice(seed);
        var lattice = new float[cells * cells];
        for (int i = 0; i < lattice.Length; i++)
            lattice[i] = dice.Range(-1, 1);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                int cx = x / cell, cy = y / cell, nx = (cx + 1) % cells, ny = (cy + 1) % cells;
                float fx = Ease(x % cell / (float)cell), fy = Ease(y % cell / (float)cell);
                float top = lattice[cy * cells + cx] * (1 - fx) + lattice[cy * cells + nx] * fx;
                float low = lattice[ny * cells + cx] * (1 - fx) + lattice[ny * cells + nx] * fx;
                value[y * size + x] += weight * (top * (1 - fy) + low * fy);
            }
    }

    private static float Ease(float t) => t * t * (3 - 2 * t);
}
