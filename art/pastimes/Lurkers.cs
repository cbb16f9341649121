namespace VantorGames.Art.Pastimes;

/// <summary>What the album shows of a monster that nobody has met: something in the dark, drawn in ink. On a ground of 440.</summary>
internal static class Lurkers
{
    private static readonly SKColor Wash = Palette.Hex(0x8A6648), Murk = Palette.Hex(0x4A3430), Paper = Palette.Hex(0xF0DFB8);
    private static readonly Finish Line = new(4, 0, 0, 0);

    /// <summary>
    /// LeisureFamily names the pictures by their position here, so Grinner is unknown/0. A new
    /// order would give the existing names other monsters; add new ones at the end.
    /// </summary>
    public static readonly Action<Ink>[] All = [Grinner, Grasper, Swarm, Shag];

    private static void Grinner(Ink ink)
    {
        Dark(ink, 3);
        foreach (int side in Sides)
        {
            Eye(ink, 220 + side * 62, 226, 40, side * 16);
            // Each finger lies 30 further out and 16 higher than the last and turns 14 more,
            // mirrored by side.
            for (int finger = 0; finger < 3; finger++)
                using (ink.Posed(220 + side * (104 + finger * 30), 372 - finger * 16, side * -14 * finger))
                {
                    ink.Paint(Form.Oval(0, 0, 14, 34), Murk, Line);
                    ink.Paint(Form.Poly(-9, 22, 9, 22, 0, 52), Paper, Line);
                }
        }
        ink.Fill(Form.Blob(120, 278, 120, 278, 220, 312, 320, 278, 320, 278, 220, 364), Paper);
        for (int gap = 0; gap < 7; gap++)
            ink.Stroke(Form.Line(148 + gap * 24, 284, 151 + gap * 23, 344), 5, Murk, 1, 1);
        Question(ink, 220, 172);
    }

    private static void Grasper(Ink ink)
    {
        // Index gives position and angle. Odd arms are mirrored by the scale of -1, so that
        // neighbours curl opposite ways. The arms come before the blot, which covers their roots.
        foreach (var (arm, turn) in ((float[])[-62, -24, 28, 66]).Index())
            using (ink.Posed(220, 250, turn, arm % 2 == 0 ? 1 : -1, 1))
            {
                ink.Paint(Form.Ribbon(Form.Line(0, 0, 10, -90, -16, -150, 16, -196, 48, -184, 40, -158), along => 24 - 18 * along), Murk, Line);
                for (int sucker = 0; sucker < 3; sucker++)
                    ink.Fill(Form.Oval(-4 - sucker * 3, -124 - sucker * 20, 6 - sucker, 6 - sucker), Paper);
            }
        Dark(ink, 8, 278, 0.78f);
        Eye(ink, 220, 316, 66, 0);
        Question(ink, 220, 252);
    }

    private static void Swarm(Ink ink)
    {
        Dark(ink, 5);
        foreach (var (x, y, size, lean) in (ReadOnlySpan<(float, float, float, float)>)
            [(112, 196, 17, 8), (318, 178, 20, -6), (150, 268, 25, -8), (282, 262, 29, 10), (204, 328, 19, 4), (326, 322, 14, -12)])
            using (ink.Posed(x, y, lean))
            {
                // An eye reaches its size to either side, so centres at 1.15 times the size leave
                // a gap of 0.3: 6 for a size of 20.
                Eye(ink, -size * 1.15f, 0, size, -14);
                Eye(ink, size * 1.15f, 0, size, 14);
            }
        Question(ink, 214, 186);
    }

    private static void Shag(Ink ink)
    {
        ink.Fill(Form.Oval(220, 366, 176, 34).Wobble(4, 8, 40), Palette.Fade(Wash, 0.5f));
        foreach (int side in Sides)
        {
            ink.Paint(Form.Oval(220 + side * 62, 374, 52, 22), Wash, Line);
            ink.Paint(Form.Blob(220 + side * 62, 110, 220 + side * 120, 84, 220 + side * 128, 26, 220 + side * 128, 26, 220 + side * 164, 92,
                220 + side * 96, 160), Paper, Line);
        }
        // The fur comes after feet and horns to hide where they join, and before the face, which
        // would vanish under it.
        ink.Fill(Form.Blob(220, 66, 318, 110, 348, 240, 340, 362, 220, 376, 100, 362, 92, 240, 122, 110).Tufts(6, 40, 22), Murk);
        foreach (int side in Sides)
            Eye(ink, 220 + side * 40, 246, 30, side * -12);
        ink.Fill(Form.Poly(188, 302, 204, 302, 196, 330), Paper);
        ink.Fill(Form.Poly(236, 302, 252, 302, 244, 330), Paper);
        ink.Stroke(Form.Line(166, 300, 220, 306, 274, 298), 6, Paper);
        Question(ink, 220, 196);
    }

    /// <summary>A blot that has run at its edge.</summary>
    private static void Dark(Ink ink, int seed, float y = 232, float size = 1)
    {
        // The wash is larger and translucent and shows as a stain round the dark. The next seed
        // gives the inner edge a different run.
        ink.Fill(Form.Oval(220, y, 184 * size, 166 * size).Wobble(seed, 20, 46), Palette.Fade(Wash, 0.55f));
        ink.Fill(Form.Oval(220, y, 162 * size, 146 * size).Wobble(seed + 1, 18, 38), Murk);
    }

    private static void Eye(Ink ink, float x, float y, float size, float lean)
    {
        using var _ = ink.Posed(x, y, lean);
        ink.Fill(Form.Blob(-size, 0, -size, 0, 0, -size * 0.62f, size, 0, size, 0, 0, size * 0.62f), Paper);
        // The pupil sits a tenth of the size to the left in both eyes, so a pair looks the same
        // way and does not squint.
        ink.Fill(Form.Oval(-size * 0.1f, 0, size * 0.2f, size * 0.52f), Palette.Ink);
    }

    private static void Question(Ink ink, float x, float y) => Lettering.Caption(ink, "?", x, y, 116, Paper);
}
