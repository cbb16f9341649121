/*
 * Paints five short effects, one frame per call: the caller passes an Ink and a time, and each
 * method works out sizes, places and fading from that time alone. The code here keeps nothing
 * between calls, so no frame depends on an earlier one. Claws and Dive show a moving stretch of a
 * longer stroke, which Part cuts out of the whole line before it is made into a ribbon.
 * Coordinates are fixed, for a picture with its middle near 256, 256.
 */
namespace VantorGames.Art.Fights;

/// <summary>Short films of what claws and other bad habits leave behind. Time goes from 0 to 1.</summary>
internal static class Marks
{
    /// <summary>When all of the claws' marks is there, and nothing has gone yet.</summary>
    public const float ClawsDrawn = 1 / ClawSpeed;

    /// <summary>
    /// The front of a claw mark needs 1 / 2.2 of the time, about 0.45, to reach its end. ClawsDrawn
    /// is derived from this, so it holds only as long as Claws uses the same speed.
    /// </summary>
    private const float ClawSpeed = 2.2f;
    private static readonly Finish Fine = new(4.5f, 8, 3, 0);

    public static void Claws(Ink ink, float time)
    {
        // The tail sets off when time * ClawSpeed passes 1.2, at about 0.55, so the marks stand
        // whole between 0.45 and then. At time 1 the tail is at 2.2 - 1.2 = 1 and has caught up
        // with the front.
        float drawn = Math.Min(1, time * ClawSpeed), gone = Math.Max(0, time * ClawSpeed - 1.2f);
        for (int i = -1; i <= 1; i++)
        {
            var whole = Form.Line(380 + i * 66, 60 + i * 16, 300 + i * 70, 230, 150 + i * 76, 440 - i * 16);
            var (from, to) = (gone, drawn);
            // Skips the first instants, up to about 0.018, and the very end, where too little is
            // left between tail and front to make a ribbon of.
            if (to - from < 0.04f)
                continue;
            ink.Paint(Form.Ribbon(Part(whole, from, to), t => 22 * MathF.Sin(MathF.PI * t) + 2), Palette.Hex(0xF3502F), Fine);
            ink.Fill(Form.Ribbon(Part(whole, from, to), t => 9 * MathF.Sin(MathF.PI * t)), Palette.Cream);
        }
    }

    /// <summary>Air that was in the way.</summary>
    public static void Swoosh(Ink ink, float time)
    {
        // Half a sine wave, strongest at time 0.5. The lower bound keeps the first frame faintly
        // visible, at about 0.16 instead of 0.
        float fade = MathF.Sin(MathF.PI * Math.Clamp(time, 0.05f, 1));
        for (int i = 0; i < 3; i++)
        {
            float radius = 210 - i * 40, start = -2.2f + time * 2.4f, sweep = 1.9f - i * 0.3f;
            float[] xy = new float[16];
            for (int p = 0; p < 8; p++)
            {
                // Eight points with both ends of the arc included, as p / 7 goes from 0 to 1. The
                // product is a float before it is divided, so no step is lost.
                var (sin, cos) = MathF.SinCos(start + sweep * p / 7);
                (xy[2 * p], xy[2 * p + 1]) = (256 + cos * radius, 256 + sin * radius);
            }
            var gust = Form.Ribbon(Form.Line(xy), t => (34 - i * 7) * t);
            // On a bright meadow it would not be seen without.
            ink.Contour(gust, 9, Palette.Fade(Palette.Ink, fade * 0.7f));
            ink.Fill(gust, Palette.Fade(SKColors.White, fade * (1 - i * 0.15f)));
        }
    }

    public static void Splat(Ink ink, float time)
    {
        // The blot grows from 0.4 to 1.05 until about time 0.56. The drips begin to run at 0.45
        // and are 71.5 longer at the end, before size scales them.
        float size = 0.4f + 0.65f * MathF.Min(1, time * 1.8f), fall = Math.Max(0, time - 0.45f) * 130;
        using var _ = ink.Posed(256, 226, 0, size);
        Tone slime = Palette.Hex(0x86C24A);
        List<Form> blot = [Form.Oval(0, 0, 112, 100).Wobble(3, 8, 70)];
        for (int i = 0; i < 8; i++)
        {
            // i * 5 % 3 gives 0, 2, 1, so the arms reach 140, 188, 164 and so on again. Seven
            // steps of 38 degrees lead from 136 to 402, which leaves a gap of 94 degrees in the
            // ring.
            float reach = 140 + i * 5 % 3 * 24, turn = 136 + i * 38;
            blot.Add(Form.Blob(60, -44, reach - 44, -12, reach, -21, reach + 22, 0, reach, 21, reach - 44, 12, 60, 44).Turn(turn, 0, 0));
            ink.Paint(Form.Oval(182, 0, 12, 8).Turn(turn + 19, 0, 0), slime, Fine);
        }
        foreach (var (x, length) in new[] { (-52f, 126f), (6, 170), (60, 112) })
        {
            float end = length + fall;
            blot.Add(Form.Blob(x - 30, 50, x - 10, end - 50, x - 19, end - 10, x, end + 10, x + 19, end - 10, x + 10, end - 50, x + 30, 50));
        }
        ink.Merge(slime, new(12, 0, 0, 0), [.. blot]);
        ink.Paint(Form.Oval(0, 0, 88, 76).Wobble(5, 8, 60), slime.Lighter(0.3f), new(0, 18, 5, 0));
        foreach (var (x, y, radius) in new[] { (34f, 16f, 18f), (-14, 38, 11), (52, -26, 9) })
            ink.Contour(Form.Oval(x, y, radius, radius), 4, slime.Dark);
        ink.Fill(Form.Oval(-36, -34, 30, 16).Turn(-30, -36, -34), Palette.Fade(Palette.Cream, 0.8f));
    }

    /// <summary>Small flames here and there: who burns stays in sight.</summary>
    public static void Fire(Ink ink, float time)
    {
        // Uses the half wave from 0.2 to 0.92 only: 0.59 at the start, full at about 0.42 and
        // still 0.25 at the end, so the fire does not go out within the film.
        float burning = MathF.Sin(MathF.PI * (0.2f + 0.72f * time));
        ink.Glow(270, 300, 200 * burning, Palette.Hex(0xF2A63C), 0.6f * burning);
        foreach (var (x, foot, size) in new[] { (150f, 330f, 0.6f), (392, 300, 0.7f), (262, 400, 1) })
            ink.Flames(x, foot - 40 * time * size, 130 * size, 210 * size * burning);
        for (int i = 0; i < 8; i++)
        {
            float x = 90 + i * 61 % 340, y = 330 - i * 47 % 150 - 170 * time, radius = 9 * (1 - time * 0.6f);
            ink.Fill(Form.Oval(x + 14 * MathF.Sin(i + time * 5), y, radius, radius * 1.3f), Palette.Hex(i % 2 == 0 ? 0xF2A63Cu : 0xE8752Cu));
        }
    }

    /// <summary>An eagle was here.</summary>
    public static void Dive(Ink ink, float time)
    {
        // The front arrives at time 0.625. The tail stays 0.6 behind it, so from then on the
        // stretch from 0.4 to 1 remains in view.
        float way = Math.Min(1, time * 1.6f);
        ink.Paint(Form.Ribbon(Part(Form.Line(60, 40, 220, 190, 470, 440), Math.Max(0, way - 0.6f), way), t => 46 * t), Palette.Hex(0xFFE08A), Fine);
        if (time > 0.35f)
            using (ink.Posed(300, 280, 0, Math.Min(1, time * 1.4f)))
                ink.Paint(Bursts.Star(81, 9, 190, 84), Palette.Hex(0xFFF3CF), Fine);
        for (int i = 0; i < 5; i++)
            using (ink.Posed(150 + i * 62, 120 + i * 40 + time * 150 * (1 + i % 2), i * 70 + time * 120))
                ink.Paint(Form.Blob(0, -46, 0, -46, 15, -10, 0, 46, 0, 46, -15, -10), i % 2 == 0 ? Palette.Walnut : Palette.Linen, Fine);
    }

    /// <summary>
    /// Takes nine points at even steps between two fractions of a line, both included, and makes a
    /// new line of them. A width function then starts afresh on the cut piece, so the claws taper
    /// at the ends that show. From 0.2 to 0.6, the point with i = 4 lies at 0.4.
    /// </summary>
    private static Form Part(Form line, float from, float to)
    {
        const int Count = 9;
        float[] xy = new float[Count * 2];
        for (int i = 0; i < Count; i++)
        {
            var point = line.Along(from + (to - from) * i / (Count - 1)).Point;
            (xy[2 * i], xy[2 * i + 1]) = (point.X, point.Y);
        }
        return Form.Line(xy);
    }
}
