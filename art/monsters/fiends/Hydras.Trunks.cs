/*
 * Paints what the necks of a hydra grow from, in two layers with the necks between them. Paint
 * calls BehindNecks first, for wings and tail, then draws the necks, then calls BeforeNecks, so
 * that the body hides the roots of the necks. Both choose by Trunk, and BeforeNecks leaves the
 * plainer bodies to Belly, Feet and Table. No state is kept between the calls; ink, trunk and
 * colours come in as arguments.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

internal static partial class Hydras
{
    private static readonly Tone Water = Hex(0x6CA8B8);

    /// <summary>
    /// Winged alone gets wings, and Seated alone goes without a tail. A side of -1 puts the wing at
    /// x 198, turned by -14 and mirrored by the negative scale, so one shape serves both sides.
    /// </summary>
    private static void BehindNecks(Ink ink, Trunk trunk, Tone skin, Tone crest)
    {
        if (trunk == Trunk.Winged)
            foreach (int side in Sides)
                using (ink.Posed(268 + side * 70, 380, side * 14, side, 1))
                    ink.Wing(crest.Toward(skin.Base, 0.4f), 160);
        if (trunk != Trunk.Seated)
            ink.Paint(Form.Ribbon(Form.Line(360, 420, 450, 450, 496, 400, 474, 346).Resample(18), t => 34 * (1 - t * 0.92f)), skin, Flesh);
    }

    private static void BeforeNecks(Ink ink, Beast b, Trunk trunk, Tone skin)
    {
        switch (trunk)
        {
            case Trunk.Coiled:
                for (int i = 0; i < 3; i++)
                {
                    // Before it is turned, each coil is 56 high and sits 44 above the last, so
                    // they overlap by 12, the upper one in front.
                    var coil = Form.Box(110 + i * 26, 416 - i * 44, 430 - i * 26, 472 - i * 44, 28).Turn(i * 3 - 2, 270, 400);
                    ink.Paint(coil, skin, Flesh);
                    ink.Scales(coil, 20, skin);
                }
                break;
            case Trunk.Swimming:
                ink.Paint(Form.Oval(270, 420, 130, 70), skin, Flesh);
                // The water goes over the lower body, and its waves rise only where the outline is
                // above y 436.
                ink.Paint(Form.Oval(270, 440, 226, 34).Tufts(2, 46, 26, 0.5f, -0.6f, p => p.Y < 436), Water, Flesh);
                ink.Strands(Form.Line(110, 436, 200, 444, 290, 436), Form.Line(230, 456, 320, 460, 420, 448), 3, 6, Cream);
                foreach (var (x, y) in new[] { (84f, 384f), (60f, 402f), (430f, 372f) })
                    ink.Paint(Form.Oval(x, y, 8, 11), Water, Trim);
                break;
            case Trunk.Shelled:
                Feet(ink, skin);
                var shell = Form.Blob(110, 430, 110, 430, 150, 336, 276, 300, 400, 336, 444, 430, 444, 430, 276, 442);
                ink.Paint(shell, Oak, Mass);
                // i * i lowers both outer plates by 18 and leaves the middle one at y 366, to
                // follow the dome of the shell.
                for (int i = -1; i <= 1; i++)
                    ink.Paint(Form.Poly(-40, 0, -22, -36, 22, -36, 40, 0, 22, 34, -22, 34).Move(276 + i * 88, 366 + i * i * 18), Pine, Trim);
                Rod(ink, Ochre, 11, 108, 428, 276, 442, 446, 428);
                break;
            case Trunk.Bathing:
                // Foam comes before the tub, whose planks start at y 362 and cover the lower part
                // of it.
                for (int i = 0; i < 6; i++)
                    Puff(ink, 140 + i * 52, 350 - i % 2 * 14, 38, Cream);
                Planks(ink, 116, 362, 424, 470, 7, Oak);
                foreach (float y in new[] { 382f, 448 })
                    ink.Metal(Form.Box(110, y - 8, 430, y + 8, 5), Iron, Trim);
                break;
            case Trunk.Hatching:
                var egg = Form.Blob(126, 330, 126, 330, 166, 366, 166, 366, 204, 322, 204, 322, 250, 372, 250, 372, 300, 324,
                    300, 324, 350, 366, 350, 366, 410, 322, 410, 322, 390, 430, 270, 474, 146, 430);
                ink.Paint(egg, Bone, Mass);
                ink.Spots(egg, 10, 15, skin.Light);
                Feet(ink, skin);
                break;
            default:
                // Squat, Winged, Striped and Seated end up here; Striped wears the waistcoat, and
                // Seated has a table where the others have feet.
                Belly(ink, b, skin, trunk == Trunk.Striped);
                if (trunk == Trunk.Seated)
                    Table(ink);
                else
                    Feet(ink, skin);
                break;
        }
    }

    private static void Belly(Ink ink, Beast b, Tone skin, bool hasWaistcoat)
    {
        Tone belly = Hex(0xE4D49C);
        var trunk = Form.Blob(130, 410, 166, 340, 256, 316, 360, 332, 412, 400, 390, 452, 260, 468, 150, 456);
        ink.Paint(trunk, hasWaistcoat ? Linen : skin, new(6.5f, 36, 8, 0.6f));
        if (hasWaistcoat)
        {
            // Clipping 3 inside the outline keeps the stripes off the contour. They lie 30 apart
            // at the top, 42 at the middle and 36 below. The clip ends before the bow, which is
            // drawn whole.
            using (ink.Within(trunk.Grow(-3)))
                for (int i = -3; i <= 3; i++)
                    ink.Stroke(Form.Line(262 + i * 30, 310, 262 + i * 42, 400, 262 + i * 36, 476), 19, Brick, 1, 1);
            Put(ink, Hats.Bow, 250, 372, 0.6f);
            return;
        }
        if (b.Variant % 2 == 0)
            ink.Scales(trunk, 26, skin);
        else
            ink.Spots(trunk, 14, 18, Fade(skin.Dark, 0.7f));
        ink.Paint(Form.Blob(176, 390, 240, 350, 310, 376, 320, 436, 256, 460, 190, 444), belly, Spine);
        ink.Strands(Form.Line(194, 380, 246, 388, 304, 378), Form.Line(194, 434, 250, 444, 312, 432), 3, 5, belly.Dark);
    }

    private static void Feet(Ink ink, Tone skin)
    {
        foreach (var (x, dark) in new[] { (190f, 0.15f), (380f, 0f) })
            ink.Paw(x, 472, 62, skin.Darker(dark), Bone);
    }

    private static void Table(Ink ink)
    {
        ink.Drape(Form.Poly(96, 386, 450, 386, 462, 470, 84, 470), Fir, Form.Line(110, 396, 100, 466), Form.Line(436, 396, 446, 466), 8, Flesh);
        ink.Board(Area(82, 374, 464, 396), Oak, Spine);
        Put(ink, Belongings.Bell, 400, 378, 0.36f);
        foreach (float x in new[] { 190f, 290 })
            ink.Sheet(Area(x, 380, x + 54, 436), 3, Trim);
    }
}
