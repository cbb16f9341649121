/*
 * Paints the seaside picture that TavernFamily hands out for the end of the summer. Picture holds
 * only the size and a delegate; when that runs, Studio.Background calls Paint with an ink and a
 * light map. Paint works from back to front: sky, sun, far land, sea, ship, sand, and then the
 * things on the sand, so moving a call changes what covers what. The helpers take a centre and the
 * height of the foot, and reckon their shapes from there.
 */
namespace VantorGames.Art.Tavern;

/// <summary>
/// A shore on which all tasks of the summer have been done. A wide dialog shows the band in the middle of its height, an upright one
/// the middle of its width.
/// </summary>
internal static class SummerRest
{
    private const int Width = 1640, Height = 676;
    /// <summary>
    /// Middle is the point from which the main group is measured, not half of the width. The chair,
    /// at Middle + 470, stands at 810 and so close to the true centre of 820, which keeps it in
    /// view when the sides are cut off.
    /// </summary>
    private const float Horizon = 332, Middle = 340;

    private static readonly Finish Large = new(5, 14, 4, 0.3f), Fine = new(3.6f, 7, 2, 0);

    /// <summary>
    /// The picture may be called opaque because sky, sea and sand fill the frame. Their shapes run
    /// past its edges, the sand for example from -60 to Width + 60, so that their outlines fall
    /// outside.
    /// </summary>
    public static Picture Picture =>
        new(Width, Height, () => Studio.Background(Width, Height, 16, Palette.Hex(0x8A8276), Paint, Width)) { IsOpaque = true };

    private static void Paint(Ink ink, LightMap light)
    {
        (Sky.Noon with { Sun = null }).Paint(ink, Horizon, 5, Width);
        // The sky's own sun is taken out above, as this one replaces it. It must come before the
        // sea: the lowest ray reaches 248 + 98 = 346, and the water from 332 down hides its tip.
        Sun(ink, Middle + 190, 248);
        ink.Paint(Form.Blob(1000, 346, 1100, 298, 1240, 312, 1380, 272, 1560, 308, Width + 60, 292, Width + 60, 382, 1000, 382),
            Palette.Hex(0x8FAE7C), Fine);
        ink.Paint(Form.Box(-20, Horizon, Width + 20, Height + 20), Palette.Hex(0x5E9AA4), Fine);
        for (int i = 0; i < 24; i++)
        {
            // The remainders scatter the waves without dice, so they lie the same in each
            // painting. Wave 12 gets x = 1788 % 1640 = 148 and y = 348 + 444 % 84 = 372; y stays
            // between 348 and 431.
            float x = i * 149 % Width, y = Horizon + 16 + i * 37 % 84;
            ink.AddStroke(Form.Line(x, y, x + 26, y - 5, x + 54, y), 4, 0.2f, 0.2f);
        }
        // The waves get their colour here and not in the loop, so the two belong together.
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.7f));
        QuestPlaces.Afloat(ink, 300, Horizon + 44, 0.56f);
        ink.Paint(Form.Blob(-60, 444, 200, 452, 520, 438, 760, 466, 1040, 428, 1340, 440, Width + 60, 422, Width + 60, 760, -60, 760),
            Palette.Hex(0xE0C486), Fine);
        QuestPlaces.Palm(ink, 1480, 514, 330, -70, Palette.Hex(0x6E9C4E));
        QuestPlaces.SandCastle(ink, 150, 520);
        Parasol(ink, Middle + 690, 518);
        Chair(ink, Middle + 470, 514);
        House.Crate(ink, Middle + 276, 520, 84, Palette.Oak);
        // The crate stands at 520 and is 84 high, which puts its top near 436; the mug at 440 has
        // to move with it.
        Props.Mug(ink, Middle + 276, 440, 74, Palette.Pine);
        Features.Put(ink, Folk.Crab, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, 1310, 536, 0.26f);
        Footprints(ink);
        light.Lamp(Middle + 200, 160, 1200, Palette.Hex(0xB89A68), 0.5f);
    }

    /// <summary>They lead to the chair and not away from it.</summary>
    private static void Footprints(Ink ink)
    {
        // The prints climb from (490, 652) to (762, 564), just before the chair. Odd steps lie 20
        // lower, which parts the left foot from the right.
        for (int i = 0; i < 9; i++)
            using (ink.Posed(Middle + 150 + i * 34, 652 - i * 11 + i % 2 * 20, 62))
                ink.Fill(Form.Blob(-8, 12, -9, -10, 0, -17, 9, -10, 6, 12, 0, 17), Palette.Fade(Palette.Hex(0xA9854F), 0.55f));
    }

    /// <summary>It has the day off as well.</summary>
    private static void Sun(Ink ink, float x, float y)
    {
        // Twelve turns of 30 degrees make the full circle. The rays begin 70 from the centre and
        // the disc ends at 62, so a gap of 8 remains.
        for (int i = 0; i < 12; i++)
            using (ink.Posed(x, y, i * 30))
                ink.Paint(Form.Poly(-13, -70, 0, -98, 13, -70), Palette.Ochre, Fine);
        ink.Paint(Form.Oval(x, y, 62, 62), Palette.Candle, Large);
        ink.Stroke(Form.Line(x - 58, y - 14, x + 58, y - 14), 6, Palette.Ink, 1, 1);
        // The factor side mirrors the glass: 1 sets it from x + 6 to x + 46, and -1 sets it from x
        // - 46 to x - 6.
        foreach (int side in Sides)
            ink.Paint(Form.Blob(x + side * 6, y - 22, x + side * 6, y - 22, x + side * 46, y - 22, x + side * 46, y - 22, x + side * 38, y + 10,
                x + side * 16, y + 10), Palette.Soot, Fine);
        ink.Stroke(Form.Line(x - 24, y + 26, x, y + 38, x + 26, y + 24), 6);
    }

    /// <summary>A mushroom gives shade to whoever asks.</summary>
    private static void Parasol(Ink ink, float x, float foot)
    {
        ink.CastShadow(x - 30, foot, 150, 16, 0.5f);
        ink.Paint(Form.Blob(x - 36, foot, x - 36, foot, x - 22, foot - 90, x - 17, foot - 216, x - 17, foot - 216, x + 17, foot - 216,
            x + 17, foot - 216, x + 22, foot - 90, x + 38, foot, x + 38, foot), Palette.Linen, Large);
        // The cap comes after the stem, whose top at foot - 216 reaches just past the cap's lower
        // edge at foot - 214, so no gap shows between them.
        ink.Paint(Form.Blob(x - 196, foot - 196, x - 196, foot - 196, x - 130, foot - 312, x, foot - 354, x + 136, foot - 310, x + 196, foot - 192,
            x + 196, foot - 192, x, foot - 214), Palette.Hex(0xC9473F), Large);
        foreach (var (dx, dy, r) in new[] { (-104f, -252f, 26f), (-16f, -306f, 30f), (80f, -254f, 28f), (140f, -220f, 14f), (-34f, -238f, 14f) })
            ink.Paint(Form.Oval(x + dx, foot + dy, r, r * 0.8f), Palette.Cream, Fine);
    }

    private static void Chair(Ink ink, float x, float foot)
    {
        ink.CastShadow(x, foot, 110, 14, 0.5f);
        // Each pair holds the foot and the upper end of a leg. One runs from -84 to 60 and the
        // other from 84 to -40, so they cross; the cloth is laid over them afterwards.
        foreach (var (from, to) in new[] { (-84f, 60f), (84f, -40f) })
            ink.Paint(Form.Ribbon(Form.Line(x + from, foot, x + to, foot - 84), _ => 7), Palette.Walnut, Fine);
        ink.Paint(Form.Ribbon(Form.Line(x - 110, foot - 52, x - 30, foot - 44, x + 40, foot - 62, x + 112, foot - 176), _ => 15),
            Palette.Teal, Large);
        // Somebody was here until a moment ago.
        ink.Paint(Form.Oval(x - 22, foot - 62, 56, 14), Palette.Ochre, Fine);
        // The crown goes over the brim and the band over the crown, so these three must keep their
        // order.
        ink.Paint(Form.Blob(x - 52, foot - 66, x - 44, foot - 104, x - 4, foot - 106, x + 8, foot - 66), Palette.Ochre, Fine);
        ink.Stroke(Form.Line(x - 50, foot - 74, x - 22, foot - 70, x + 6, foot - 74), 9, Palette.Brick, 1, 1);
    }
}
