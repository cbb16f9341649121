/*
 * Gives a face its one special mark, chosen from a single feature number that also sets the mark's
 * colour. MarkOf and DyeOf read the same entry of AllMarks, so mark and dye belong together.
 * Painting is split by depth: Marks runs straight after the head, so that hair, eyes and nose
 * cover it, and Special runs after front hair and brows, with only horns and a hat still to come.
 * A mark is handled in one of the two and falls through the other without drawing; None draws in
 * neither.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    private enum Mark { None, Scar, Patch, Spectacles, WarPaint, Freckles, Plaster, Runes, Flower, Pipe, Monocle, BlackEye }

    /// <summary>What there is in more than one colour comes again after the rest.</summary>
    private static readonly (Mark Mark, int Dye)[] AllMarks =
    [
        .. Enum.GetValues<Mark>().Select(mark => (mark, 0)),
        .. from dye in Enumerable.Range(1, 3) from mark in new[] { Mark.WarPaint, Mark.Runes, Mark.Flower } select (mark, dye)
    ];

    /// <summary>
    /// There are 21 entries: 12 marks with dye 0, then three rounds of three dyed marks. Special 33
    /// gives 33 % 21 = 12, which is WarPaint with dye 1. A new mark shifts all of this for existing
    /// looks.
    /// </summary>
    private static Mark MarkOf(HeroLook look) => AllMarks[look.Features.Special % AllMarks.Length].Mark;

    private static int DyeOf(HeroLook look) => AllMarks[look.Features.Special % AllMarks.Length].Dye;

    /// <summary>What lies on the skin, below eyes and hair.</summary>
    private static void Marks(Ink ink, HeroLook look, Tone skin)
    {
        // Read for each mark, also for those without a choice of colour, which have dye 0. DyeOf
        // gives 0 to 3, so this table and the one for petals need four entries.
        var dye = new[] { Palette.Wine, Palette.Royal, Palette.Cream, Palette.Fir }[DyeOf(look)];
        switch (MarkOf(look))
        {
            case Mark.WarPaint:
                for (int i = 0; i < 3; i++)
                {
                    ink.Fill(Form.Blob(28 + i * 20, 24, 40 + i * 20, 22, 36 + i * 18, 62 - i * 6, 27 + i * 18, 70 - i * 6), Palette.Fade(dye, 0.85f));
                    // The far cheek is foreshortened: two stripes 13 apart instead of three that
                    // are 20 apart.
                    if (i < 2)
                        ink.Fill(Form.Blob(-96 + i * 13, 26, -88 + i * 13, 26, -86 + i * 12, 58, -92 + i * 12, 60), Palette.Fade(dye, 0.85f));
                }
                break;
            case Mark.Freckles:
                for (int i = 0; i < 22; i++)
                {
                    // Every third freckle goes to the far cheek, which makes 8 there and 14 on the
                    // near one.
                    bool near = i % 3 != 0;
                    // Size, x and y are rolled in this order; swapping the calls would give each
                    // of them a different roll.
                    float r = ink.Dice.Range(2.2f, 4);
                    ink.Fill(Form.Oval(near ? ink.Dice.Around(34, 36) : ink.Dice.Around(-82, 16), ink.Dice.Around(42, 17), r, r * 0.85f),
                        Palette.Fade(Palette.Mix(skin.Dark, Palette.Rust, 0.6f), 0.8f));
                }
                break;
            case Mark.Runes:
                for (int i = 0; i < 3; i++)
                    ink.Rune(56 + i * 9, 20 + i * 26, 22, look.Features.Special + i * 5, Palette.Fade(dye, 0.9f),
                        Palette.Mix(dye, Palette.Arcane, 0.5f));
                // Rune numbers come from the whole feature number, not from its remainder. Special
                // 7 and 28 are both Runes with dye 0, yet this one on the brow is number 10 for
                // the first and 31 for the second.
                ink.Rune(-34, -76, 28, look.Features.Special + 3, Palette.Fade(dye, 0.9f), Palette.Mix(dye, Palette.Arcane, 0.5f));
                break;
            case Mark.BlackEye:
                // Lies under the eye, which is painted later, so the bruise shows only around it.
                ink.Fill(Form.Blob(-24, 2, 14, -28, 52, 0, 42, 30, 10, 38, -18, 26), Palette.Fade(Palette.Plum, 0.6f));
                break;
        }
    }

    /// <summary>What is worn on the face, above everything.</summary>
    private static void Special(Ink ink, HeroLook look, Tone skin, Tone hair)
    {
        switch (MarkOf(look))
        {
            case Mark.Scar:
                var pale = Palette.Mix(skin.Light, Palette.Rose, 0.35f);
                ink.Stroke(Form.Line(44, -62, 34, -20, 42, 24, 30, 64), 11, Palette.Fade(Palette.Shade(skin.Dark, 0.3f), 0.9f), 0.4f, 0.2f);
                // Narrower than the dark stroke below it, 6 against 11, so that a dark rim remains
                // on both sides.
                ink.Stroke(Form.Line(43, -60, 33, -20, 41, 24, 30, 60), 6, pale, 0.4f, 0.2f);
                for (int i = 0; i < 4; i++)
                    ink.Stroke(Form.Line(24 + i % 2 * 4, -44 + i * 30, 50 + i % 2 * 3, -48 + i * 30), 3.4f, null, 0.7f, 0.7f);
                break;
            case Mark.Patch:
                ink.Stroke(Form.Line(-104, -34, -20, -56, 60, -74, 122, -96), 11, null, 0.9f, 0.9f);
                // This strap starts inside the outline of the patch, so it has to be painted
                // before it.
                ink.Stroke(Form.Line(44, 10, 90, 4, 126, -10), 9, null, 0.9f, 0.9f);
                ink.Paint(Form.Blob(-22, -30, 14, -42, 52, -28, 54, 8, 20, 36, -14, 20), Palette.Soot, new(5, 12, 3, 0));
                ink.Rune(16, -4, 32, look.Features.Special, Palette.Brass);
                break;
            case Mark.Spectacles or Mark.Monocle:
                bool both = MarkOf(look) == Mark.Spectacles;
                // Spectacles run through -1 and 1, the far glass first; a monocle starts at 1 and
                // gets the near one alone.
                for (int side = both ? -1 : 1; side <= 1; side += 2)
                {
                    float x = side < 0 ? FarEyeX : NearEyeX + 1, w = side < 0 ? 30 : 39;
                    ink.Fill(Form.Oval(x, 0, w, 36), Palette.Fade(Palette.Sky, 0.22f));
                    ink.Fill(Form.Poly(x - w * 0.6f, 16, x + w * 0.2f, -30, x + w * 0.42f, -26, x - w * 0.4f, 22),
                        Palette.Fade(SKColors.White, 0.4f));
                    // The frame follows glass and glare, to cover their edges.
                    ink.Hoop(Form.Oval(x, 0, w, 36), 9.5f, 4.5f, Palette.Gold);
                }
                if (both)
                {
                    ink.Stroke(Form.Line(-43, -6, -34, -13, -25, -7), 8, null, 0.9f, 0.9f);
                    ink.Stroke(Form.Line(54, -6, 96, -12), 7, null, 0.9f, 0.9f);
                }
                else
                    for (int i = 0; i < 9; i++)
                        ink.Paint(Form.Oval(50 + i * 5.5f, 26 + i * 9 + i * i * 0.6f, 4, 5), Palette.Gold, new(2.6f, 2, 0, 0));
                break;
            case Mark.Plaster:
                using (ink.Posed(-46, 26, -16))
                {
                    ink.Paint(Form.Box(-36, -11, 36, 11, 9), Palette.Hex(0xEBD0A0), new(4.2f, 6, 2, 0));
                    ink.Contour(Form.Box(-12, -9, 12, 9, 2), 2.2f, Palette.InkSoft);
                }
                break;
            case Mark.Flower:
                Tone petal = new[] { Palette.Brick, Palette.Ochre, Palette.Rose, Palette.Linen }[DyeOf(look)];
                using (ink.Posed(94, -44))
                {
                    ink.Paint(Form.Blob(10, 6, 10, 6, 40, -6, 62, 14, 62, 14, 34, 26), Palette.Leaf, new(4.2f, 7, 2, 0));
                    // Six petals at steps of 60 degrees close the circle. Leaf, petals and heart
                    // are painted in that order, so the heart hides the inner ends of the petals.
                    for (int i = 0; i < 6; i++)
                        using (ink.Posed(0, 0, i * 60))
                            ink.Paint(Form.Blob(0, -6, -13, -24, 0, -38, 13, -24), petal, new(4, 6, 2, 0));
                    ink.Paint(Form.Oval(0, 0, 11, 11), Palette.Gold, new(4, 5, 2, 0));
                }
                break;
            case Mark.Pipe:
                ink.Paint(Form.Ribbon(Form.Line(-52, 92, -90, 104, -122, 126), t => 5.5f + t), Palette.Soot, new(4.4f, 5, 2, 0));
                ink.Paint(Form.Blob(-146, 92, -146, 92, -112, 92, -112, 92, -108, 124, -128, 142, -150, 124), Palette.Walnut, new(4.8f, 10, 3, 0));
                // The glow fills the mouth of the bowl, at y = 92, and so must follow it.
                ink.Fill(Form.Oval(-129, 93, 14, 5), Palette.Ember);
                // Each wisp of smoke is 30 higher, 2 wider and fainter than the one before:
                // opacity 0.55, 0.43, 0.31.
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(-130 - i * 6, 76 - i * 30, -142 + i * 5, 62 - i * 30, -124 - i * 6, 46 - i * 30), 8 + i * 2,
                    Palette.Fade(Palette.Cream, 0.55f - i * 0.12f));
                break;
        }
    }
}
