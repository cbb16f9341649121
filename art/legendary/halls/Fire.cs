/*
 * Draws one frame of a looping flame from its number alone. Frame turns the number into an angle
 * and lays three sizes of flame over a glow, with Tongue shaping each single flame. The motion
 * repeats after Frames steps, so the last frame leads back into the first.
 */
namespace VantorGames.Art.Legendary;

/// <summary>The flame of a torch, frame by frame. Its foot is in the middle, 60 above the lower edge.</summary>
internal static class Fire
{
    public const int Frames = 8;
    private const int Width = 240, Height = 300;

    public static Picture Frame(int frame) => new(Width, Height, () => Studio.Figure(Width, Height, 3, ink =>
    {
        float time = frame * MathF.Tau / Frames;
        using var _ = ink.Posed(Width / 2, Height - 60);
        ink.Glow(0, -62, 118, Palette.Ember, 0.42f + 0.07f * MathF.Sin(2 * time));
        foreach (var (size, colour) in new[] { (1f, Palette.Hex(0xE0502C)), (0.74f, Palette.Hex(0xF89A34)), (0.44f, Palette.Hex(0xFFE9A0)) })
        {
            foreach (int side in Sides)
                ink.Fill(Tongue(side * 20 * size, 24 * size, 104 * size, time + side * 2.1f + size), colour);
            ink.Fill(Tongue(0, 40 * size, 176 * size, time + size), colour);
        }
        for (int i = 0; i < 3; i++)
        {
            // Sparks climb from -120 towards -228 and shrink from 7 towards 1, a third of the loop
            // apart. Frame 4 with i = 1 gives 0.83: radius 2 at y -210.
            float rise = (frame / (float)Frames + i / 3f) % 1, radius = 6 * (1 - rise) + 1;
            ink.Fill(Form.Oval((i - 1) * 30 + 12 * MathF.Sin(rise * 6 + i), -120 - rise * 108, radius, radius * 1.4f), Palette.Candle);
        }
    }, Width, 0, grain: false));

    private static Form Tongue(float x, float half, float height, float time)
    {
        float high = height * (1 + 0.12f * MathF.Sin(2 * time));
        // The sway grows with share, so the foot stays put, and lags by share * 4, so the bend
        // travels upwards.
        float Lean(float share) => x * (1 + share) + half * 0.5f * share * MathF.Sin(time - share * 4);
        return Form.Blob(x - half * 0.7f, -6, Lean(0.3f) - half, -high * 0.26f, Lean(0.65f) - half * 0.45f, -high * 0.62f,
            Lean(1), -high, Lean(1), -high, Lean(0.65f) + half * 0.45f, -high * 0.6f, Lean(0.3f) + half, -high * 0.26f, x + half * 0.7f, -6);
    }
}
