namespace VantorGames.Art.Items;

internal static partial class WeaponIcon
{
    private static void Mace(Ink ink, int shape, Grade grade)
    {
        const float HeadY = -148;
        bool flail = shape == 7;
        Haft(ink, flail ? -60 : -180, 264, 24, grade);
        float r = 97 * grade.Bulk;
        var finish = new Finish(5, 18, 4, 1);
        switch (shape)
        {
            case 0:
                Flanges(ink, HeadY, r, grade);
                break;
            case 1:
                MorningStar(ink, 0, HeadY, r, grade);
                break;
            case 2: // war hammer
                ink.Paint(Form.Blob(-r * 1.35f, HeadY - r * 0.66f, -r * 1.35f, HeadY - r * 0.66f, -r * 0.9f, HeadY - r * 0.5f,
                    r * 0.9f, HeadY - r * 0.5f, r * 1.35f, HeadY - r * 0.66f, r * 1.35f, HeadY - r * 0.66f,
                    r * 1.35f, HeadY + r * 0.66f, r * 1.35f, HeadY + r * 0.66f, r * 0.9f, HeadY + r * 0.5f, -r * 0.9f, HeadY + r * 0.5f, -r * 1.35f,
                        HeadY + r * 0.66f, -r * 1.35f, HeadY + r * 0.66f), grade.Metal, finish);
                foreach (int side in Sides)
                    ink.Paint(Form.Box(side * r * 0.86f - 9, HeadY - r * 0.6f, side * r * 0.86f + 9, HeadY + r * 0.6f, 4), grade.Fitting,
                        new(4, 8, 2.5f, 0));
                ink.Paint(Form.Box(-r * 0.34f, HeadY - r * 0.7f, r * 0.34f, HeadY + r * 0.7f, 6), grade.Fitting, new(4.6f, 10, 3, 0));
                break;
            case 3: // club with studs
                ink.Paint(Form.Blob(-18, HeadY + r * 1.9f, -r * 0.62f, HeadY + r * 0.3f, -r * 0.72f, HeadY - r * 0.75f,
                    0, HeadY - r * 1.25f, r * 0.72f, HeadY - r * 0.75f, r * 0.62f, HeadY + r * 0.3f, 18, HeadY + r * 1.9f),
                    grade.Tier >= 6 ? grade.Metal : Palette.Walnut, finish);
                for (int row = 0; row < 4; row++)
                    for (int i = 0; i < 2 + row % 2; i++)
                        ink.Rivet((i - (1 + row % 2) * 0.5f) * r * 0.52f, HeadY - r * 0.8f + row * r * 0.5f, 10,
                            grade.Tier == 0 ? Palette.Rust : grade.Fitting);
                break;
            case 4: // cut block
                ink.Paint(Form.Poly(0, HeadY - r * 1.25f, r * 1.05f, HeadY - r * 0.2f, r * 0.5f, HeadY + r, -r * 0.5f, HeadY + r,
                    -r * 1.05f, HeadY - r * 0.2f), grade.Metal, finish);
                ink.Fill(Form.Poly(0, HeadY - r * 1.2f, r, HeadY - r * 0.2f, r * 0.48f, HeadY + r * 0.96f, 0, HeadY + r * 0.1f),
                    Palette.Fade(grade.Metal.Dark, 0.6f));
                ink.Stroke(Form.Line(-r, HeadY - r * 0.2f, 0, HeadY + r * 0.1f, 0, HeadY + r * 0.1f, r, HeadY - r * 0.2f), 4.5f, null, 0.7f, 0.7f);
                break;
            case 5:
                FryingPan(ink, HeadY, r, grade);
                return;
            case 6: // a very large bone
                ink.Paint(Form.Blob(-20, HeadY + r * 1.7f, -26, HeadY + r * 0.5f, -r * 0.86f, HeadY + r * 0.1f, -r * 0.92f, HeadY - r * 0.7f,
                    -r * 0.3f, HeadY - r, 0, HeadY - r * 0.66f, 0, HeadY - r * 0.66f, r * 0.3f, HeadY - r * 1.06f, r * 0.94f, HeadY - r * 0.74f,
                    r * 0.86f, HeadY + r * 0.1f, 26, HeadY + r * 0.5f, 20, HeadY + r * 1.7f),
                        grade.Tier >= 6 ? grade.Metal : Palette.Bone, finish);
                if (grade.Tier >= 3)
                    ink.Paint(Form.Box(-32, HeadY + r * 0.5f, 32, HeadY + r * 0.5f + 26, 6), grade.Fitting, new(4.6f, 9, 3, 0));
                break;
            case 7:
                Chain(ink, Form.Line(0, -70, -6, -150, 20, -206, 84, -200, 104, -150), grade.Fitting);
                MorningStar(ink, 108, -72, r * 0.82f, grade);
                return;
            case 8: // meat mallet
                ink.Paint(Form.Box(-r * 1.1f, HeadY - r * 0.72f, r * 1.1f, HeadY + r * 0.72f, 8),
                    grade.Tier <= 2 ? Palette.Oak : grade.Metal, finish);
                for (int row = -1; row <= 1; row++)
                    for (int i = -2; i <= 2; i++)
                        if (grade.Tier < 5 || row != 0 || i != 0)
                            ink.Paint(Form.Poly(i * r * 0.42f, HeadY + row * r * 0.44f - 16,
                                i * r * 0.42f + 16, HeadY + row * r * 0.44f, i * r * 0.42f,
                                HeadY + row * r * 0.44f + 16, i * r * 0.42f - 16, HeadY + row * r * 0.44f), grade.Fitting, new(3.6f, 9, 0, 0));
                break;
            default:
                Gear(ink, HeadY, r, grade);
                break;
        }
        if (grade.Jewelled)
            ink.Gem(0, HeadY, 21 + grade.Tier, grade.Gem, 1.1f);
        if (grade.Tier > 0)
            ink.Paint(Form.Box(-22, HeadY + r * 0.95f, 22, HeadY + r * 0.95f + 26, 6), grade.Fitting, new(4.4f, 9, 3, 0));
    }

    private static void Flanges(Ink ink, float y, float r, Grade grade)
    {
        // Five fins round a core: the outer ones are seen from the flat side, the middle one from its edge.
        ink.Paint(Form.Box(-r * 0.4f, y - r * 0.9f, r * 0.4f, y + r * 0.95f, 8), grade.Fitting, new(4.6f, 12, 3, 0));
        foreach (var (reach, inner) in new[] { (1.12f, 0.3f), (0.56f, 0.12f) })
            foreach (int side in Sides)
                ink.Paint(Form.Blob(side * r * inner, y - r * 0.86f, side * r * inner, y - r * 0.86f,
                    side * r * reach * 0.7f, y - r * 0.8f, side * r * reach, y - r * 0.24f, side * r * reach, y - r * 0.24f,
                    side * r * reach * 0.62f, y + r * 0.36f, side * r * inner, y + r * 0.84f, side * r * inner, y + r * 0.84f),
                        side > 0 ? grade.Metal.Darker(0.35f) : grade.Metal, new(4.6f, 9, 4, 0));
        ink.Paint(Form.Blob(0, y - r * 1.2f, 0, y - r * 1.2f, 13, y - r * 0.7f, 15, y + r * 0.3f, 8, y + r * 0.84f, -8, y + r * 0.84f,
            -15, y + r * 0.3f, -13, y - r * 0.7f), grade.Metal.Lighter(0.3f), new(4.6f, 8, 3, 0));
    }

    private static void MorningStar(Ink ink, float x, float y, float r, Grade grade)
    {
        for (int i = 0; i < 10; i++)
            using (ink.Posed(x, y, i * 36 + 9))
                ink.Paint(Form.Blob(-14, -r * 0.72f, -14, -r * 0.72f, 0, -r * 1.36f, 0, -r * 1.36f, 14, -r * 0.72f, 14, -r * 0.72f), grade.Fitting,
                    new(4.4f, 8, 3, 0));
        ink.Paint(Form.Oval(x, y, r * 0.84f, r * 0.84f), grade.Metal, new(5, 18, 4, 1));
        foreach (var (dx, dy) in new[] { (-0.34f, -0.3f), (0.3f, -0.4f), (0.4f, 0.25f), (-0.2f, 0.4f) })
            ink.Paint(Form.Blob(x + dx * r - 12, y + dy * r + 8, x + dx * r - 5, y + dy * r - 20, x + dx * r - 5, y + dy * r - 20,
                x + dx * r + 13, y + dy * r + 5), grade.Fitting, new(3.6f, 7, 2, 0));
        if (grade.Jewelled)
            ink.Gem(x, y, r * 0.34f, grade.Gem, 1.1f);
    }

    private static void Chain(Ink ink, Form line, Tone metal)
    {
        for (int i = 0; i < 7; i++)
        {
            var (p, angle) = line.Along((i + 0.5f) / 7);
            using (ink.Posed(p.X, p.Y, angle))
            {
                var link = Form.Oval(0, 0, 21, i % 2 == 0 ? 13 : 6);
                ink.Hoop(link, 13, 6, metal.Base);
            }
        }
    }

    /// <summary>Dreaded in all taverns. With an egg, or for the rich with a jewel.</summary>
    private static void FryingPan(Ink ink, float y, float r, Grade grade)
    {
        Tone pan = grade.Tier <= 2 ? Palette.Mix(Palette.Soot, grade.Metal.Base, 0.4f) : grade.Metal;
        ink.Paint(Form.Blob(-24, y + r * 1.6f, -24, y + r * 1.6f, -30, y + r * 0.8f, 30, y + r * 0.8f, 24, y + r * 1.6f, 24, y + r * 1.6f),
            grade.Fitting, new(4.8f, 10, 3, 0));
        ink.Paint(Form.Oval(0, y, r * 1.12f, r * 1.12f), pan, new(5, 16, 5, 0));
        ink.Paint(Form.Oval(0, y, r * 0.9f, r * 0.9f), pan.Darker(0.45f), new(4, 0, 0, 0));
        ink.Fill(Form.Blob(-r * 0.74f, y - r * 0.06f, -r * 0.5f, y - r * 0.56f, -r * 0.1f, y - r * 0.76f, -r * 0.36f, y - r * 0.42f),
            Palette.Fade(pan.Light, 0.6f));
        ink.Paint(Form.Blob(-r * 0.56f, y + r * 0.1f, -r * 0.3f, y - r * 0.36f, r * 0.2f, y - r * 0.3f, r * 0.6f, y - r * 0.1f,
            r * 0.4f, y + r * 0.42f, -r * 0.1f, y + r * 0.56f), Palette.Cream, new(4, 9, 0, 0));
        if (grade.Jewelled)
            ink.Gem(0, y + r * 0.06f, r * 0.32f, grade.Gem, 1.1f);
        else
            ink.Paint(Form.Oval(r * 0.02f, y + r * 0.06f, r * 0.24f, r * 0.23f), Palette.Hex(0xF2A93B), new(3.6f, 8, 3, 0));
    }

    private static void Gear(Ink ink, float y, float r, Grade grade)
    {
        var points = new List<float>();
        for (int i = 0; i < 18; i++)
            foreach (float edge in new[] { -0.5f, 0.5f })
            {
                var (s, c) = MathF.SinCos((i + edge * 0.72f) * MathF.Tau / 18);
                float reach = r * (i % 2 == 0 ? 1.16f : 0.86f);
                points.AddRange([c * reach, y + s * reach, c * reach, y + s * reach]);
            }
        ink.Paint(Form.Blob(points.ToArray()), grade.Metal, new(5, 16, 4, 0));
        ink.Paint(Form.Oval(0, y, r * 0.58f, r * 0.58f), grade.Fitting, new(4.6f, 12, 3, 0));
        if (!grade.Jewelled)
            ink.Rivet(0, y, r * 0.24f, grade.Metal);
    }
}
