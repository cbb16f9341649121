namespace VantorGames.Art.Items;

internal static partial class WeaponIcon
{
    private static void Bow(Ink ink, int shape, Grade grade)
    {
        Tone wood = grade.Tier switch { 0 => Palette.Oak, <= 2 => Palette.Walnut, <= 4 => Palette.Leather, <= 6 => grade.Fitting, _ => grade.Metal };
        if (shape >= 5)
        {
            Crossbow(ink, shape, grade, wood);
            return;
        }
        // The back bows to the right; the string runs down the left.
        float depth = 96 + 5 * grade.Tier, tip = 262;
        float[] curve = shape switch
        {
            0 => [-60, -tip, -8, -200, depth * 0.72f, -96, depth * 0.85f, 0], // long bow
            1 => [-46, -tip, -70, -226, -10, -168, depth * 0.9f, -86, depth * 0.62f, 0], // recurve
            2 => [-22, -tip + 10, -62, -236, -30, -150, depth * 0.95f, -110, depth * 0.72f, -26, depth * 0.5f, 0], // horn bow
            3 => [-74, -tip + 24, -10, -216, depth * 0.5f, -150, depth, -62, depth * 0.8f, 0], // hunting bow
            _ => [-30, -tip, -66, -214, 6, -170, depth * 0.5f, -120, depth * 0.95f, -40, depth * 0.6f, 0] // war bow
        };
        SKPoint nock = new(curve[0], curve[1]);
        ink.Stroke(Form.Line(nock.X + 5, nock.Y + 8, -58, 0, nock.X + 5, -nock.Y - 8), 4.6f,
            Palette.Mix(Palette.Linen, Palette.Ink, 0.1f), 0.9f, 0.9f);
        float thick = 25 * grade.Bulk;
        var ends = new List<Form>();
        for (int side = -1; side <= 1; side += 2)
        {
            var mirrored = new float[curve.Length];
            for (int i = 0; i < curve.Length; i += 2)
                (mirrored[i], mirrored[i + 1]) = (curve[i], side < 0 ? curve[i + 1] : -curve[i + 1]);
            var limb = Form.Ribbon(Form.Line(mirrored), t => thick * (0.32f + 0.68f * MathF.Sin(t * 1.7f)))
                .Wobble(shape + side, grade.Tier == 0 ? 3.5f : 0.8f);
            ink.Paint(limb, wood, new(5, 11, 3.5f, 0));
            ends.Add(Form.Line(mirrored));
        }
        foreach (var limb in ends)
        {
            if (grade.Tier >= 3)
                foreach (float t in new[] { 0.3f, 0.62f })
                {
                    var (p, angle) = limb.Along(t);
                    using (ink.Posed(p.X, p.Y, angle))
                        ink.Paint(Form.Box(-9, -thick * 0.98f, 9, thick * 0.98f, 4),
                            grade.Tier >= 5 ? Palette.Cream : grade.Fitting, new(4, 6, 2, 0));
                }
            if (grade.Tier >= 7)
                for (int i = 0; i < 3; i++)
                {
                    var (p, angle) = limb.Along(0.25f + i * 0.2f);
                    using (ink.Posed(p.X, p.Y, angle - 90))
                        ink.Paint(Form.Blob(thick * 0.5f, 8, thick * 0.5f, 8, thick * 2.1f, -26, thick * 2.1f, -26, thick * 0.5f,
                        -20, thick * 0.5f, -20), grade.Fitting, new(4.2f, 7, 2, 0));
                }
        }
        float holdX = curve[^2];
        using (ink.Posed(holdX, 0))
            ink.Wrapping(-40, 40, thick + 3, grade.Cloth, 18, 3.4f);
        if (grade.Jewelled)
            ink.Gem(holdX + 4, 0, 19, grade.Gem, 1.2f);
        Arrow(ink, holdX, grade);
    }

    public static void Arrow(Ink ink, float holdX, Grade grade)
    {
        if (grade.HasShot)
            return;
        ink.Paint(Form.Box(-92, -4.6f, holdX + 96, 4.6f), Palette.Pine, new(3.8f, 4, 0, 0));
        ink.Paint(Form.Blob(holdX + 150, 0, holdX + 150, 0, holdX + 88, -22, holdX + 88, -22, holdX + 102, 0, holdX + 102, 0,
            holdX + 88, 22, holdX + 88, 22),
            grade.Tier >= 7 ? Palette.Mix(grade.Magic, Palette.Cream, 0.3f) : grade.Tier == 0 ? Palette.Stone : grade.Metal, new(4.6f, 8, 3, 0));
        for (int side = -1; side <= 1; side += 2)
            ink.Paint(Form.Poly(-100, side * 4, -118, side * 24, -66, side * 24, -44, side * 4),
                side < 0 ? Palette.Linen : grade.Cloth, new(4, 6, 2, 0));
    }

    private static void Crossbow(Ink ink, int shape, Grade grade, Tone wood)
    {
        float reach = 150 + 6 * grade.Tier, thick = 20 * grade.Bulk, bend = 34 + (shape - 5) * 12;
        const float ProdY = -128;
        Tone stock = grade.Tier >= 5 ? Palette.Soot : Palette.Walnut;
        ink.Stroke(Form.Line(-reach + 8, ProdY + bend + 6, 0, 32, reach - 8, ProdY + bend + 6), 4.8f, Palette.Linen, 0.9f, 0.9f);
        ink.Paint(Form.Blob(-20, -190, -20, -190, 20, -190, 20, -190, 22, 60, 34, 120, 26, 190, 50, 272, 50, 272, -28, 272, -28, 272,
            -22, 180, -24, 60), stock,
            new(5, 13, 4, 0));
        ink.Grain(new(new(-18, -180), new(-18, 250), new(16, 250), new(16, -180)), stock, 4);
        var prod = shape % 2 == 1
            ? Form.Line(-reach, ProdY + bend, -reach * 0.5f, ProdY - bend * 0.35f, 0, ProdY - bend * 0.5f, reach * 0.5f, ProdY - bend * 0.35f,
                reach, ProdY + bend)
            : Form.Line(-reach * 1.04f, ProdY + bend - 22, -reach * 0.92f, ProdY + bend + 4, -reach * 0.5f, ProdY - bend * 0.3f,
                0, ProdY - 8, reach * 0.5f, ProdY - bend * 0.3f, reach * 0.92f, ProdY + bend + 4, reach * 1.04f, ProdY + bend - 22);
        ink.Paint(Form.Ribbon(prod, t => thick * (0.45f + 0.6f * MathF.Sin(t * MathF.PI))), grade.Tier >= 2 ? grade.Metal : wood, new(5, 12, 4, 0));
        if (grade.Tier >= 7)
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                    ink.Paint(Form.Blob(side * reach * (0.3f + i * 0.2f) - 11, ProdY - 8 + i * 10,
                        side * reach * (0.36f + i * 0.22f), ProdY - 56 + i * 13, side * reach * (0.36f + i * 0.22f), ProdY - 56 + i * 13,
                        side * reach * (0.3f + i * 0.2f) + 13, ProdY - 6 + i * 10), grade.Fitting, new(4.2f, 7, 2, 0));
        ink.Paint(Form.Box(-31, ProdY - 24, 31, ProdY + 18, 6), grade.Fitting, new(4.8f, 10, 3, 0));
        if (!grade.HasShot)
            Bolt(ink, grade);
        ink.Paint(Form.Oval(0, 36, 17, 15), grade.Fitting, new(4.6f, 8, 3, 0));
        ink.Wrapping(104, 168, 28, grade.Cloth, 20, 3.6f);
        if (grade.Jewelled)
            ink.Gem(0, ProdY - 2, 20 + grade.Tier * 0.5f, grade.Gem, 1.1f);
    }

    private static void Bolt(Ink ink, Grade grade)
    {
        ink.Paint(Form.Box(-5, -206, 5, 34), Palette.Pine, new(4, 4, 0, 0));
        ink.Paint(Form.Blob(0, -262, 0, -262, 22, -202, 22, -202, 0, -214, 0, -214, -22, -202, -22, -202),
            grade.Tier >= 7 ? Palette.Mix(grade.Magic, Palette.Cream, 0.3f) : grade.Metal, new(4.6f, 8, 3, 0));
    }
}
