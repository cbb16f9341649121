/*
 * Paints the helmet and the crest above a shield as two separate parts that share the middle line
 * X. A crest's number is split by seven: the remainder picks its kind, the quotient its dye and
 * metal. Top is the line the crests stand on, and smaller y is higher.
 */
namespace VantorGames.Art.Arms;

/// <summary>What sits above a shield: a helmet, and on it whatever its owner thought impressive.</summary>
internal static class Crests
{
    private const float X = 320, Top = 122;
    private static readonly Finish Large = new(5, 13, 4, 0), Fine = new(4, 7, 3, 0);
    private static readonly SKColor[] Dyes = [Palette.Brick, Palette.Royal, Palette.Ochre];

    public static void Helmet(Ink ink, int number)
    {
        using var _ = ink.Posed(X, 160, 0, 0.32f);
        // Numbers 0 to 23 give 24 different pairs of remainder and quotient by 3, while the
        // grade's first number runs from 3 to 8 and repeats after six. Number 23 passes 3, 7 and
        // 8.
        Headgear.Paint(ink, 1 + number % 3, number / 3, Grade.Plain(3 + number % 6, number));
    }

    public static void Paint(Ink ink, int number)
    {
        // Three groups, so 20 is the last number; 21 would run past the end of Dyes.
        Tone dye = Dyes[number / 7], metal = (number / 7) switch { 0 => Palette.Gold, 1 => Palette.Silver, _ => Palette.Brass };
        switch (number % 7)
        {
            case 0: // a crown
                ink.Paint(Form.Poly(X - 62, Top, X - 76, Top - 70, X - 38, Top - 36, X, Top - 86, X + 38, Top - 36, X + 76, Top - 70, X + 62, Top),
                    metal, Large);
                foreach (var (dx, dy) in new[] { (-76f, -74f), (0f, -90f), (76f, -74f) })
                    ink.Paint(Form.Oval(X + dx, Top + dy, 9, 9), dye, Fine);
                break;
            case 1:
                // Horns are bone in the first group and dyed in the others: 1 is Bone, 8 Royal, 15
                // Ochre.
                foreach (int s in Sides)
                    ink.Horn(Form.Line(X + s * 40, Top + 30, X + s * 120, Top + 6, X + s * 132, Top - 80), 23,
                        number < 7 ? Palette.Bone : dye.Base, 4);
                break;
            case 2: // feathers
                // Five feathers fan out from one foot, the middle one highest at y = 44, the outer
                // ones at 64. The sine makes them narrow at both ends and 22 at the middle.
                for (int i = -2; i <= 2; i++)
                    ink.Paint(Form.Ribbon(Form.Line(X, Top + 16, X + i * 26, Top - 50, X + i * 58, Top - 78 + MathF.Abs(i) * 10).Resample(14),
                        t => 22 * MathF.Sin(0.2f + t * 2.7f)), i % 2 == 0 ? dye : Palette.Cream, Large);
                break;
            case 3: // wings
                foreach (int s in Sides)
                    for (int i = 0; i < 4; i++)
                        ink.Paint(Form.Blob(X + s * 34, Top + 16, X + s * 34, Top + 16, X + s * (110 + i * 8), Top - 74 + i * 30,
                            X + s * (150 - i * 10), Top - 66 + i * 32, X + s * 90, Top + 4 + i * 12), i % 2 == 0 ? Palette.Cream : dye, Fine);
                break;
            case 4:
                ink.Flames(X, Top + 14, 150, 104);
                break;
            case 5:
                GameIcon.On(ink, new[] { Sign.Raid, Sign.Luck, Sign.Experience }[number / 7], X, Top - 40, 100);
                break;
            default:
                // The outer pose sets the common foot of the three blades, the inner one turns
                // each about it.
                using (ink.Posed(X, Top + 20))
                    foreach (int s in new[] { -38, 0, 38 })
                        using (ink.Posed(0, 0, s))
                            ink.Metal(Form.Poly(-9, 0, -9, -90, 0, -112, 9, -90, 9, 0), metal, Fine);
                break;
        }
    }
}
