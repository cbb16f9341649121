/*
 * Paints a shield as two pictures of the same number that fit on each other: Rim the metal with a
 * pale field, Colours the divided field that a guild's tints replace. Both take their shape from
 * Outline, which repeats after seven numbers, whereas Divide has a case for each number up to 21
 * and one for the rest. Colours fills the field, lets Divide add the second colour and Shade
 * darken the edge, in that order.
 */
namespace VantorGames.Art.Arms;

/// <summary>Seven outlines and 23 ways to divide them between two colours.</summary>
internal static class Shields
{
    private const float X = 320, Y = 350;
    /// <summary>
    /// Pure green and pure blue. By the family's rule these stand for the second and third tint,
    /// and red, the first, is not used here. A mixed colour would blend tints.
    /// </summary>
    private static readonly SKColor First = new(0, 255, 0), Second = new(0, 0, 255);

    /// <summary>
    /// The points lie around (0, 0), so scaling keeps the centre in place; only then is the form
    /// moved to X, Y. The other order would shift smaller copies.
    /// </summary>
    private static Form Outline(int number, float scale = 1) => ((number % 7) switch
    {
        0 => Form.Blob(-120, -140, -120, -140, 0, -152, 120, -140, 120, -140, 116, 20, 0, 160, 0, 160, -116, 20),
        1 => Form.Blob(-126, -120, -126, -120, -80, -116, -56, -152, -56, -152, 0, -136, 56, -152, 56, -152, 80, -116, 126, -120, 126, -120, 120, 40,
            0, 160, 0, 160, -120, 40),
        2 => Form.Oval(0, 0, 122, 148, 0.25f),
        3 => Form.Blob(-118, -140, -118, -140, 118, -140, 118, -140, 118, 60, 118, 60, 60, 140, 0, 158, -60, 140, -118, 60, -118, 60),
        4 => Form.Blob(0, -156, 0, -156, 70, -126, 128, -134, 128, -134, 112, 10, 0, 160, 0, 160, -112, 10, -128, -134, -128, -134, -70, -126),
        5 => Form.Oval(0, 0, 136, 136),
        _ => Form.Blob(-122, -144, -122, -144, 122, -144, 122, -144, 98, -40, 122, 40, 122, 40, 70, 130, 0, 158, -70, 130,
            -122, 40, -122, 40, -98, -40)
    }).Scale(scale, scale, 0, 0).Move(X, Y);

    public static void Rim(Ink ink, int number)
    {
        // Seven numbers share a metal: 0 to 6 brass, 7 to 13 steel, 14 to 20 gold, 21 and 22
        // bronze.
        Tone metal = (number / 7) switch { 0 => Palette.Brass, 1 => Palette.Steel, 2 => Palette.Gold, _ => Palette.Bronze };
        ink.Metal(Outline(number), metal, new(6, 20, 6, 0.4f));
        // Rivets go on numbers 1, 4, 7 and so on up to 22.
        if (number % 3 == 1)
            for (int i = 0; i < 12; i++)
            {
                var (s, c) = MathF.SinCos(i * MathF.Tau / 12);
                // Takes twelve points evenly by index, not by length: of 60 points it would be 0,
                // 5, 10 up to 55. The index comes from the full outline, so both scales must have
                // equally many points. At 0.95 they sit between the outer edge and the field at
                // 0.86.
                var p = Outline(number, 0.95f).Points[i * Outline(number).Points.Length / 12];
                ink.Rivet(p.X + c * 0, p.Y + s * 0, 7, metal);
            }
        ink.Paint(Outline(number, 0.86f), Palette.Hex(0xD8CCB8), new(5, 0, 0, 0));
    }

    /// <summary>The field, in the pure colours that tints replace.</summary>
    public static void Colours(Ink ink, int number)
    {
        // A little smaller than the pale field of the rim, at 0.86, so the colours do not run onto
        // the metal.
        var field = Outline(number, 0.85f);
        ink.Fill(field, First);
        using (ink.Within(field))
        using (ink.Posed(X, Y))
            Divide(ink, number);
        using (ink.Within(field))
            Shade(ink, number);
    }

    /// <summary>Darker at the lower right, as everything that stands in this light.</summary>
    private static void Shade(Ink ink, int number)
    {
        // Each contour moves further up and left, so at the lower right it enters the field, and
        // at the upper left the clip cuts it away. The black is thin, 34 of 255; where all five
        // overlap, about 49 percent of the colour remains.
        for (int i = 0; i < 5; i++)
            ink.Contour(Outline(number, 0.86f).Move(-i * 1.6f, -i * 2.2f), 16 - i * 2, new SKColor(0, 0, 0, 34));
    }

    private static void Divide(Ink ink, int number)
    {
        // Takes corners as pairs of x and y. The shapes may run far past the shield, for the clip
        // in Colours trims them.
        void Band(params ReadOnlySpan<float> corners) => ink.Fill(Form.Poly(corners), Second);
        switch (number)
        {
            case 0:
                Band(0, -200, 200, -200, 200, 200, 0, 200);
                break;
            case 1:
                Band(-200, -20, 200, -20, 200, 200, -200, 200);
                break;
            case 2:
                Band(-200, -160, -120, -200, 200, 130, 130, 200);
                break;
            case 3:
                Band(200, -160, 120, -200, -200, 130, -130, 200);
                break;
            case 4:
                Band(-200, 110, 0, -60, 200, 110, 200, 190, 0, 20, -200, 190);
                break;
            case 5:
                Band(0, -200, 200, -200, 200, 0, 0, 0);
                Band(-200, 0, 0, 0, 0, 200, -200, 200);
                break;
            case 6:
                // Stripes of 28 every 56, so both colours are equally wide.
                for (int i = -2; i <= 2; i++)
                    Band(i * 56 - 14, -200, i * 56 + 14, -200, i * 56 + 14, 200, i * 56 - 14, 200);
                break;
            case 7:
                for (int i = -3; i <= 3; i++)
                    Band(-200, i * 50 - 13, 200, i * 50 - 13, 200, i * 50 + 12, -200, i * 50 + 12);
                break;
            case 8:
                // A board of six by six, row i / 6 and column i % 6, painted where their sum is
                // even. For i = 7 both are 1, and the square spans x -100 to -50, y -112 to -56.
                for (int i = 0; i < 36; i++)
                    if ((i / 6 + i % 6) % 2 == 0)
                        Band(i % 6 * 50 - 150, i / 6 * 56 - 168, i % 6 * 50 - 100, i / 6 * 56 - 168, i % 6 * 50 - 100, i / 6 * 56 - 112,
                            i % 6 * 50 - 150, i / 6 * 56 - 112);
                break;
            case 9:
                // Each wedge covers 22.5 of 45 degrees, which leaves equal gaps. The radius of 300
                // puts the outer edge beyond the shield.
                for (int i = 0; i < 8; i++)
                {
                    var (s, c) = MathF.SinCos(i * MathF.PI / 4);
                    var (s2, c2) = MathF.SinCos((i + 0.5f) * MathF.PI / 4);
                    Band(0, 0, c * 300, s * 300, c2 * 300, s2 * 300);
                }
                break;
            case 10: // stairs
                // Steps are 46 wide but 44 apart, so they overlap and show no seams. The tops
                // climb from y = 96 at the left to -96 at the right.
                for (int i = -2; i <= 2; i++)
                    Band(i * 44 - 23, -i * 48, i * 44 + 23, -i * 48, i * 44 + 23, 200, i * 44 - 23, 200);
                break;
            case 11:
                foreach (int s in Sides)
                    ink.Stroke(Form.Line(-170, -170 * s, 170, 170 * s), 54, Second, 1, 1);
                break;
            case 12:
                for (int i = -2; i <= 2; i++)
                    ink.Stroke(Form.Line(-160, i * 62, -80, i * 62 - 24, 0, i * 62, 80, i * 62 + 24, 160, i * 62), 28, Second, 1, 1);
                break;
            case 13:
                Band(0, -134, 92, 0, 0, 134, -92, 0);
                break;
            case 14:
                Band(-200, -200, 200, -200, 200, -70, -200, -70);
                break;
            case 15:
                ink.Fill(Form.Oval(0, 0, 100, 112), Second);
                // Puts the first colour back in the middle, which leaves a ring.
                ink.Fill(Form.Oval(0, 0, 60, 70), First);
                break;
            case 16:
                for (int i = 0; i < 20; i++)
                {
                    // Five rows of four lozenges, odd rows shifted by half a step of 34. For i = 5
                    // the centre is (0, -66).
                    float x = i % 4 * 68 - 102 + i / 4 % 2 * 34, y = i / 4 * 66 - 132;
                    Band(x, y - 30, x + 20, y, x, y + 30, x - 20, y);
                }
                break;
            case 17:
                Band(-200, -200, 0, 0, -200, 200);
                Band(200, -200, 0, 0, 200, 200);
                break;
            case 18:
                // Nine lines at 45 degrees. Being 66 apart across, they lie about 47 apart at
                // right angles, which leaves gaps of about 21 beside strokes of 26.
                for (int i = -4; i < 5; i++)
                    ink.Stroke(Form.Line(i * 66 - 200, -200, i * 66 + 200, 200), 26, Second, 1, 1);
                break;
            case 19:
                Band(-200, -200, 200, -200, 0, 90);
                break;
            case 20:
                ink.Fill(Form.Blob(0, -180, 70, -90, 0, 0, -70, 90, 0, 180, 220, 180, 220, -180), Second);
                break;
            case 21:
                foreach (var (x, y) in new[] { (-56f, -80f), (56f, -80f), (0f, 30f) })
                    ink.Fill(Form.Oval(x, y, 36, 36), Second);
                break;
            default:
                // Six posts of 52 stand side by side from -156 to 156, so only their points, from
                // -40 up to -90, show as separate.
                for (int i = 0; i < 6; i++)
                    Band(i * 52 - 156, -40, i * 52 - 130, -90, i * 52 - 104, -40, i * 52 - 104, 200, i * 52 - 156, 200);
                break;
        }
    }
}
