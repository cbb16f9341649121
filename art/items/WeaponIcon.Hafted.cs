namespace VantorGames.Art.Items;

internal static partial class WeaponIcon
{
    public static void Haft(Ink ink, float top, float bottom, float halfWidth, Grade grade)
    {
        Tone wood = grade.Tier >= 7 ? Palette.Bone : grade.Tier >= 4 ? Palette.Walnut : Palette.Oak;
        float bend = grade.Tier == 0 ? 12 : 0;
        var spine = Form.Line(0, top, bend, (top + bottom) / 2, 0, bottom);
        var haft = Form.Ribbon(spine, t => halfWidth * (0.9f + 0.2f * t)).Wobble(5, grade.Shabby ? 2.5f : 0.8f);
        ink.Paint(haft, wood, new(4.6f, halfWidth, 2.5f, 0));
        for (int i = 0; i < 5; i++)
            ink.AddStroke(Form.Line(ink.Dice.Around(bend * 0.6f, halfWidth * 0.6f), top + (bottom - top) * (0.08f + i * 0.18f),
                ink.Dice.Around(bend * 0.6f,
                halfWidth * 0.6f), top + (bottom - top) * (0.24f + i * 0.18f)), 2.4f);
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.8f));
        ink.Wrapping(bottom - 136, bottom - 26, halfWidth + 3.5f, grade.Cloth, 19, 3.4f);
        if (grade.Tier >= 2)
            ink.Paint(Form.Blob(-halfWidth - 6, bottom - 20, halfWidth + 6, bottom - 20, halfWidth + 8, bottom, 0, bottom + 16, -halfWidth - 8,
            bottom), grade.Fitting, new(4.4f, 9, 3, 0));
    }

    /// <summary>Axe heads: right-hand blade, x from the haft outward, y down; doubled points are corners.</summary>
    private static readonly float[][] AxeHeads =
    [
        // bearded
        [6, -40, 6, -40, 70, -62, 118, -84, 118, -84, 138, -10, 112, 78, 112, 78, 74, 34, 40, 24, 6, 26, 6, 26],
        // crescent
        [6, -26, 6, -26, 52, -50, 84, -116, 84, -116, 142, -40, 142, 40, 84, 112, 84, 112, 52, 44, 6, 24, 6, 24],
        // hatchet wedge
        [6, -34, 6, -34, 104, -62, 104, -62, 120, 0, 106, 62, 106, 62, 6, 32, 6, 32],
        // hooked
        [6, -30, 6, -30, 60, -40, 132, -96, 132, -96, 126, -20, 146, 52, 146, 52, 100, 34, 84, 92, 84, 92, 46, 30, 6, 26, 6, 26],
        // headsman
        [6, -48, 6, -48, 84, -76, 84, -76, 128, -84, 128, -84, 134, 96, 134, 96, 88, 62, 88, 62, 6, 38, 6, 38],
        // three-pointed leaf
        [6, -34, 6, -34, 66, -92, 106, -118, 106, -118, 98, -62, 152, 0, 152, 0, 98, 62, 106, 114, 106, 114, 66, 88, 6, 30, 6, 30],
        // kitchen cleaver
        [6, -72, 6, -72, 126, -84, 126, -84, 130, 58, 130, 58, 62, 50, 62, 50, 46, 24, 6, 24, 6, 24],
        // bat wing
        [6, -30, 6, -30, 58, -40, 108, -112, 108, -112, 114, -50, 158, -30, 158, -30, 124, 8, 152, 62, 152, 62, 100, 46, 96, 102, 96, 102,
            50, 40, 6, 30, 6, 30],
        // sickle
        [6, -34, 6, -34, 70, -66, 146, -40, 170, 66, 170, 66, 118, 8, 70, -6, 50, 10, 6, 26, 6, 26],
        // saw
        [6, -46, 6, -46, 104, -84, 104, -84, 118, -52, 96, -42, 96, -42, 130, -12, 104, -2, 104, -2, 130, 32, 102, 42, 102, 42, 116, 88,
            116, 88, 6, 36, 6, 36]
    ];

    private static void Axe(Ink ink, int shape, Grade grade)
    {
        const float HeadY = -122;
        Haft(ink, -232, 272, 22, grade);
        float size = 1.02f + 0.04f * grade.Tier;
        bool two = grade.Tier >= 4 ? shape >= 4 : shape >= 7;
        if (two)
            AxeBlade(ink, AxeHeads[shape], HeadY, -size * 0.95f, size * 0.95f, grade);
        else
            BackSpike(ink, shape, HeadY, size, grade);
        AxeBlade(ink, AxeHeads[shape], HeadY, size, size, grade);
        // The socket that holds it all.
        ink.Paint(Form.Box(-28, HeadY - 40 * size, 28, HeadY + 38 * size, 7), grade.Fitting, new(5, 11, 3, 0));
        if (grade.Jewelled)
            ink.Gem(0, HeadY, 17 + grade.Tier, grade.Gem, 1.2f);
        else if (grade.Tier > 0)
        {
            ink.Rivet(0, HeadY - 17, 6.5f, grade.Metal);
            ink.Rivet(0, HeadY + 17, 6.5f, grade.Metal);
        }
        else
            for (int i = -1; i <= 1; i++)
                ink.Stroke(Form.Line(-26, HeadY + i * 20 - 8, 26, HeadY + i * 20 + 8), 9, Palette.ParchmentDark, 0.9f, 0.9f);
        if (grade.Tier >= 3)
            ink.Paint(Form.Blob(0, -286, 0, -286, 21, -226, -21, -226), grade.Metal, new(4.6f, 8, 3, 0));
    }

    private static void AxeBlade(Ink ink, float[] points, float y, float scaleX, float scaleY, Grade grade)
    {
        var head = Form.Blob(points).Map(new(scaleX, 0, 0, 0, scaleY, y, 0, 0, 1));
        ink.Paint(head, grade.Tier == 0 ? Palette.Hex(0x8A7F78) : grade.Metal, new(0, 12, 4, 0));
        using (ink.Within(head))
        {
            // The ground edge: the same outline, moved off the haft.
            var body = head.Move(-Math.Sign(scaleX) * 24, 0).Scale(1, 0.9f, 0, y);
            ink.Fill(Form.Of([.. body.Points], true), Palette.Fade(grade.Metal.Dark, grade.Tier is 7 or 8 ? 0.45f : 0.3f));
            ink.Contour(body, 3, Palette.Fade(grade.Metal.Dark, 0.9f));
            if (grade.Tier <= 1)
                for (int i = 0; i < 5; i++)
                {
                    float x = Math.Sign(scaleX) * ink.Dice.Range(30, 130), py = y + ink.Dice.Around(0, 80), r = ink.Dice.Range(8, 18);
                    ink.Fill(Form.Blob(x - r, py, x, py - r * 0.7f, x + r, py, x, py + r * 0.6f), Palette.Fade(Palette.Rust, 0.6f));
                }
            else
                ink.Fill(Form.Poly(-200, y + 84, 200, y - 90, 200, y - 112, -200, y + 62), Palette.Fade(Palette.Cream, 0.3f + 0.02f * grade.Tier));
        }
        if (grade.Runic)
            using (ink.Within(head))
                for (int i = -1; i <= 1; i++)
                    ink.Rune(scaleX * (70 - 8 * Math.Abs(i)), y + i * 34 * scaleY, 32, i + 3 + grade.Tier, grade.RuneColor, grade.Magic);
        ink.Contour(head, 5);
        if (grade.Shabby)
        {
            float x = scaleX * 132, ny = y + ink.Dice.Around(0, 40);
            ink.Cut(Form.Poly(x + scaleX * 20, ny - 18, x - scaleX * 22, ny, x + scaleX * 20, ny + 14));
        }
    }

    private static void BackSpike(Ink ink, int shape, float y, float size, Grade grade)
    {
        Form back = (shape % 3) switch
        {
            0 => Form.Blob(-10, -18, -10, -18, -40, -16, -92, 14, -92, 14, -40, 18, -10, 20, -10, 20),
            1 => Form.Blob(-10, -22, -10, -22, -54, -26, -54, -26, -54, 26, -54, 26, -10, 22, -10, 22),
            _ => Form.Blob(-10, -20, -10, -20, -46, -30, -80, -66, -80, -66, -70, -4, -10, 20, -10, 20)
        };
        ink.Paint(back.Map(new(size, 0, 0, 0, size, y, 0, 0, 1)), grade.Tier == 0 ? Palette.Hex(0x8A7F78) : grade.Metal, new(5, 11, 3, 0));
    }
}
