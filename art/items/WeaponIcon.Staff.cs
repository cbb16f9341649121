namespace VantorGames.Art.Items;

internal static partial class WeaponIcon
{
    private const float StaffTop = -190;

    private static void Staff(Ink ink, int shape, Grade grade)
    {
        Tone wood = grade.Tier >= 6 ? Palette.Bone : grade.Tier >= 3 ? Palette.Walnut : Palette.Oak;
        float sway = grade.Tier <= 5 ? 17 : 8;
        var spine = Form.Line(0, -136, sway, -40, -sway, 120, 0, 290);
        var shaft = Form.Ribbon(spine, t => 25f - 5f * t).Wobble(shape, grade.Tier < 3 ? 3.2f : 1.4f);
        SKColor stone = grade.Tier >= 5 ? grade.Magic : grade.Gem;
        float r = 65 * grade.Bulk;
        HeadBehind(ink, shape, grade, wood, stone, r);
        ink.Paint(shaft, wood, new(4.8f, 13, 3.5f, 0));
        for (int i = 0; i < 7; i++)
        {
            var p = spine.Along(0.08f + i * 0.13f).Point;
            ink.AddStroke(Form.Line(p.X - 4, p.Y - 18, p.X + 3, p.Y + 16), 3);
        }
        ink.FlushStrokes(Palette.Fade(wood.Dark, 0.85f));
        var hold = spine.Along(0.52f);
        using (ink.Posed(hold.Point.X, hold.Point.Y, hold.Angle - 90))
            ink.Wrapping(-50, 50, 26, grade.Cloth, 21, 3.6f);
        HeadInFront(ink, shape, grade, wood, stone, r);
        if (grade.Tier >= 4 && shape != 9)
            ink.Paint(Form.Blob(-27, -130, -27, -130, 27, -130, 27, -130, 20, -92, 20, -92, -20, -92, -20, -92), grade.Fitting, new(4.8f, 10, 3, 0));
    }

    private static Form Claw(float side, float r, float reach) => Form.Ribbon(
        Form.Line(side * 8, -124, side * r * 1.15f, StaffTop + 34, side * r * 1.17f, StaffTop - 20, side * r * 0.5f, StaffTop - reach),
        t => 17 * (1 - t * 0.85f));

    private static void HeadBehind(Ink ink, int shape, Grade grade, Tone wood, SKColor stone, float r)
    {
        var finish = new Finish(4.8f, 12, 3, 0);
        const float Y = StaffTop;
        switch (shape)
        {
            case 0: // a root that grips a ball
                ink.Paint(Claw(1, r, 76), wood.Darker(0.4f), finish);
                if (grade.Tier > 0)
                    Orb(ink, 0, Y, r * 0.92f, stone);
                else
                    ink.Paint(Form.Blob(-40, Y + 12, -20, Y - 42, 28, Y - 36, 42, Y + 10, 2, Y + 38), Palette.Stone, new(4.8f, 14, 3, 1));
                break;
            case 3: // a horned moon
                Tone disc = grade.Tier < 2 ? Palette.Bone : grade.Fitting;
                ink.Paint(Form.Blob(-14, Y - r * 1.45f, -14, Y - r * 1.45f, -r * 1.3f, Y - r * 0.7f, -r * 1.3f, Y + r * 0.7f,
                    0, Y + r * 1.35f, r * 1.3f, Y + r * 0.7f, r * 1.3f, Y - r * 0.7f, 14, Y - r * 1.45f, 14, Y - r * 1.45f,
                    r * 0.8f, Y - r * 0.5f, r * 0.66f, Y + r * 0.45f, 0, Y + r * 0.72f, -r * 0.66f, Y + r * 0.45f, -r * 0.8f, Y - r * 0.5f), disc,
                    finish);
                if (grade.Tier >= 2)
                    Orb(ink, 0, Y - r * 0.08f, r * 0.48f, stone);
                break;
            case 7: // wings
                foreach (int side in new[] { 1, -1 })
                    for (int i = 2; i >= 0; i--)
                        ink.Paint(Form.Blob(side * 8, Y + 30 - i * 8, side * 8, Y + 30 - i * 8, side * (52 + i * 16), Y + 34 - i * 24,
                            side * (98 + i * 5), Y + 6 - i * 30, side * (98 + i * 5), Y + 6 - i * 30, side * (50 + i * 8),
                            Y - 2 - i * 20, side * 10, Y - 6 - i * 10), grade.Tier < 3 ? Palette.Linen : grade.Fitting, finish);
                Orb(ink, 0, Y - 12, r * 0.6f, stone);
                break;
            case 8: // an eye among rays
                for (int i = 0; i < 12; i++)
                    using (ink.Posed(0, Y, i * 30))
                        ink.Paint(Form.Blob(-13, -r * 0.8f, -13, -r * 0.8f, i % 2 * 8, -r * (i % 2 == 0 ? 1.6f : 1.28f),
                            i % 2 * 8, -r * (i % 2 == 0 ? 1.6f : 1.28f), 13, -r * 0.8f, 13, -r * 0.8f), grade.Fitting, new(4.4f, 8, 3, 0));
                ink.Paint(Form.Oval(0, Y, r * 0.92f, r * 0.92f), grade.Tier < 2 ? Palette.Bone : grade.Metal, finish);
                using (ink.Posed(0, Y, -45))
                {
                    ink.Paint(Form.Blob(-r * 0.78f, 0, -r * 0.78f, 0, 0, -r * 0.5f, r * 0.78f, 0, r * 0.78f, 0, 0, r * 0.5f), Palette.Cream,
                        new(4.4f, 6, 0, 0));
                    ink.Fill(Form.Oval(0, 0, r * 0.38f, r * 0.4f), stone);
                    ink.Fill(Form.Oval(0, 0, r * 0.13f, r * 0.34f), Palette.Ink);
                }
                break;
        }
    }

    private static void HeadInFront(Ink ink, int shape, Grade grade, Tone wood, SKColor stone, float r)
    {
        var finish = new Finish(4.8f, 12, 3, 0);
        const float Y = StaffTop;
        switch (shape)
        {
            case 0:
                ink.Paint(Claw(-1, r, 72), wood, finish);
                break;
            case 1: // a crook with a lantern
                ink.Paint(Form.Ribbon(Form.Line(0, -110, -6, -176, 12, -244, 72, -250, 94, -198, 62, -166, 40, -190), t => 21 - 11 * t), wood,
                    finish);
                if (grade.Tier >= 2)
                    Lantern(ink, 64, -138, 29 * grade.Bulk, stone, grade);
                break;
            case 2: // raw crystal
                Crystal(ink, -34, Y + 26, 22 * grade.Bulk, 58, -26, stone);
                Crystal(ink, 35, Y + 26, 22 * grade.Bulk, 52, 28, stone);
                Crystal(ink, 0, Y, 33 * grade.Bulk, 98, 0, stone);
                break;
            case 4: // a horned skull
                foreach (int side in Sides)
                    ink.Paint(Form.Ribbon(Form.Line(side * 26, Y - 8, side * 78, Y - 10, side * 98, Y - 62, side * 72, Y - 98),
                        t => 18 * (1 - t * 0.93f)),
                        grade.Tier >= 5 ? grade.Fitting : Palette.ParchmentDark, finish);
                ink.Paint(Form.Blob(-46, Y - 18, 0, Y - 50, 46, Y - 18, 38, Y + 20, 22, Y + 36, 17, Y + 66, -17, Y + 66, -22, Y + 36, -38, Y + 20),
                    Palette.Bone,
                    new(5, 14, 3, 1));
                foreach (int side in Sides)
                {
                    ink.Fill(Form.Blob(side * 10, Y + 10, side * 16, Y - 12, side * 34, Y - 8, side * 28, Y + 17), Palette.Ink);
                    if (grade.Tier >= 4)
                        ink.Fill(Form.Oval(side * 22, Y + 3, 8, 8), Palette.Mix(stone, Palette.Cream, 0.35f));
                }
                ink.Fill(Form.Poly(0, Y + 22, 7, Y + 38, -7, Y + 38), Palette.Ink);
                break;
            case 5: // a broom; some swear that it flies
                Tone straw = grade.Tier >= 7 ? Palette.Mix(grade.Magic, Palette.Pine, 0.4f) : Palette.Hex(0xD2A24E);
                var brush = Form.Blob(-25, -112, -25, -112, -60, -180, -78, -290, -78, -290, -50, -272, -38, -300, -38, -300, -14, -276,
                    4, -304, 4, -304, 26, -276, 46, -298, 46, -298, 58, -272, 80, -286, 80, -286, 62, -180, 25, -112, 25, -112);
                ink.Paint(brush, straw, finish);
                ink.Strands(Form.Line(-20, -120, -60, -276), Form.Line(20, -120, 62, -276), 9, 5, Palette.Fade(straw.Dark, 0.9f));
                ink.Paint(Form.Blob(-46, -166, -46, -166, 0, -158, 46, -166, 46, -166, 42, -142, 42, -142, 0, -134, -42, -142, -42, -142),
                    grade.Tier >= 4 ? grade.Fitting : Palette.Brick, finish);
                break;
            case 6: // a branch that has not noticed that it was cut
                foreach (var (x, y, turn) in new[] { (-8f, -140f, -58f), (10f, -160f, 52f), (-6f, -196f, -34f), (10f, -214f, 36f), (0f, -226f, 2f) })
                    using (ink.Posed(x, y, turn))
                    {
                        ink.Paint(Form.Blob(0, 0, 0, 0, 30, -36, 18, -76, 0, -96, 0, -96, -18, -76, -30, -36),
                            grade.Tier >= 7 ? Palette.Mix(Palette.Leaf,
                            grade.Magic, 0.55f) : turn > 0 ? Palette.Moss : Palette.Leaf, finish);
                        ink.Stroke(Form.Line(0, -8, 0, -82), 4, Palette.Fade(Palette.Fir, 0.9f));
                    }
                for (int i = 0; i < 3; i++)
                    Orb(ink, -22 + i * 22, -146 + i % 2 * 16, 13 + grade.Tier * 0.6f, stone);
                break;
            case 9: // a serpent
                Tone scales = grade.Tier >= 5 ? grade.Fitting : Palette.Leaf;
                ink.Paint(Form.Ribbon(Form.Line(26, 26, -34, -10, 36, -60, -38, -108, 34, -160, 20, -226, -34, -240), t => 13 + 9 * t), scales,
                    finish);
                for (int i = 0; i < 4; i++)
                    ink.Paint(Form.Box(-21, -36 + i * -48 + 4, 19, -36 + i * -48 + 22, 4), wood, new(0, 0, 0, 0));
                ink.Paint(Form.Blob(-18, -266, 6, -262, 16, -238, 0, -216, -40, -212, -84, -226, -88, -242, -50, -262), scales, finish);
                ink.Fill(Form.Oval(-32, -246, 8, 8), Palette.Mix(stone, Palette.Cream, 0.4f));
                ink.Stroke(Form.Line(-86, -231, -116, -226, -128, -214), 5, Palette.Brick, 0.9f, 0.4f);
                break;
        }
    }

    private static void Orb(Ink ink, float x, float y, float r, SKColor color)
    {
        ink.Paint(Form.Oval(x, y, r, r), color, new(4.8f, r * 0.55f, 3, 0));
        ink.Stroke(Form.Line(x - r * 0.5f, y + r * 0.35f, x + r * 0.05f, y + r * 0.1f, x + r * 0.5f, y + r * 0.38f, x + r * 0.2f, y + r * 0.6f),
            r * 0.16f, Palette.Fade(Palette.Cream, 0.55f));
        ink.Fill(Form.Blob(x - r * 0.62f, y - r * 0.1f, x - r * 0.45f, y - r * 0.55f, x - r * 0.05f, y - r * 0.68f, x - r * 0.3f, y - r * 0.36f),
            Palette.Fade(SKColors.White, 0.9f));
    }

    private static void Crystal(Ink ink, float x, float y, float w, float h, float degrees, SKColor color)
    {
        using var _ = ink.Posed(x, y, degrees);
        ink.Paint(Form.Poly(0, -h, w, -h * 0.45f, w * 0.8f, h * 0.55f, 0, h * 0.8f, -w * 0.8f, h * 0.55f, -w, -h * 0.45f), color, new(4.8f, 0, 3, 0));
        ink.Fill(Form.Poly(0, -h * 0.95f, w * 0.9f, -h * 0.45f, w * 0.72f, h * 0.52f, w * 0.15f, h * 0.7f, w * 0.25f, -h * 0.3f),
            Palette.Fade(Palette.Shade(color), 0.75f));
        ink.Fill(Form.Poly(-w * 0.2f, -h * 0.72f, -w * 0.1f, -h * 0.2f, -w * 0.55f, h * 0.3f, -w * 0.75f, -h * 0.38f),
            Palette.Fade(Palette.Cream, 0.65f));
    }

    private static void Lantern(Ink ink, float x, float y, float r, SKColor color, Grade grade)
    {
        ink.Paint(Form.Blob(x - r * 0.6f, y - r * 0.9f, x - r * 0.6f, y - r * 0.9f, x + r * 0.6f, y - r * 0.9f, x + r * 0.6f, y - r * 0.9f,
            x + r, y + r * 0.3f, x, y + r * 1.2f, x - r, y + r * 0.3f), Palette.Mix(color, Palette.Cream, 0.25f), new(4.6f, r * 0.5f, 3, 0));
        ink.Paint(Form.Poly(x - r * 0.8f, y - r * 0.85f, x, y - r * 1.5f, x + r * 0.8f, y - r * 0.85f), grade.Fitting, new(4.2f, 6, 2, 0));
        ink.Fill(Form.Oval(x - r * 0.3f, y - r * 0.2f, r * 0.2f, r * 0.28f), SKColors.White);
    }
}
