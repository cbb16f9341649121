/*
 * Paints a desert with two pyramids, a tomb gate and an oasis. Desert sets the order, from the far
 * pyramids over the dunes to the pool and its palms, and the helpers draw single things at the
 * foot point they are given. Pyramid and TombGate work in local units under a pose and share the
 * Sandstone tone. Palm takes most of its proportions from its height, and being internal it can
 * also serve other scenes.
 */
namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static readonly Tone Sandstone = Palette.Hex(0xD2A060);

    private static void Desert(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3, clouds: 2);
        land.Ground(ink, 770, false);
        land.Drifts(ink, 770);
        Pyramid(ink, 2230, 784, 0.72f, 9);
        Pyramid(ink, 1740, 806, 1.36f, 11);
        Wayside.Dune(ink, 300, 1090, 1300, land.Near);
        Wayside.Dune(ink, 2380, 1170, 1000, land.Near);
        land.Trail(ink, Paving.Footprints, 90, 1480, 810, 1420, 900, 1200, 990, 1300, 1150, 1000, 1330, 700, 1470);
        TombGate(ink, 1480, 816);
        var pool = Form.Oval(540, 934, 290, 38).Wobble(2, 9, 90);
        // The shore is two larger copies of the pool, dark damp sand 54 wider and then green 26
        // wider, painted from the outside in. The pool outline itself stays as it is, for the clip
        // and the contour below must agree on it.
        ink.Fill(pool.Grow(54).Wobble(4, 14, 90), Palette.Fade(((Tone)land.Near).Dark, 0.35f));
        ink.Fill(pool.Grow(26).Wobble(5, 12, 70), land.Leaf);
        // This sedge stands at y 906, behind the middle of the pool, so the water is painted over
        // its feet. The second row at 990 is in front and comes after the contour.
        Sedge(ink, 210, 860, 906, 54, land.Leaf);
        using (ink.Within(pool))
            Land.Water(ink, 880, 990, Palette.Hex(0x58A0A8), 260, 860);
        ink.Contour(pool, 5);
        Sedge(ink, 250, 480, 990, 46, land.Leaf);
        Palm(ink, 760, 884, 330, -70, land.Leaf);
        Palm(ink, 250, 930, 540, 130, land.Leaf);
        Palm(ink, 340, 896, 370, 190, land.Leaf);
        Features.Put(ink, Burdens.Camel, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, 466, 1010, 0.5f);
        Bones.Paint(ink, 2228, 1030, 0.4f, land.Near);
        land.Verge(ink, false);
        land.Air(light, 0.4f);
    }

    /// <summary>Twelve courses would reach the tip.</summary>
    private static void Pyramid(Ink ink, float x, float y, float size, int courses)
    {
        // Each course sits 27 further in on either side. The lowest has a half width of 12 * 27 =
        // 324, and with 9 courses the gold cap takes over at 3 * 27 = 81. Keep courses at 12 or
        // below, or the cap's width turns negative.
        const float Course = 35, Step = 27;
        // The shadow is drawn before the pose is set, so it has to multiply by size itself.
        ink.Fill(Form.Poly(x - 200 * size, y, x + 330 * size, y - 6, x + 620 * size, y + 46 * size), Palette.Fade(Palette.Dusk, 0.28f));
        using var _ = ink.Posed(x, y, 0, size);
        for (int row = 0; row < courses; row++)
        {
            // The edge between the lit and the shaded face lies at 0.36 of the half width, which
            // is about 117 on the lowest course.
            float half = (12 - row) * Step, foot = -row * Course, corner = half * 0.36f;
            ink.Paint(Form.Poly(corner, foot, corner, foot - Course, half - 8, foot - Course, half, foot), Sandstone.Darker(0.7f), Finish.Flat);
            // Blocks are laid from left to right until the edge is reached. The last is cut off
            // there, and a rest of 4 or less is left out. The loop ends because every block but
            // that last one is at least 44 wide. Two random numbers go into each block, so a
            // change here alters whatever draws from the dice later.
            for (float left = -half; left < corner - 4;)
            {
                float right = Math.Min(corner, left + ink.Dice.Range(44, 80));
                ink.Paint(Form.Box(left, foot - Course, right, foot, 3), Sandstone.Toward(Palette.Cream, ink.Dice.Range(0, 0.3f)),
                    new(2.6f, 5, 2, 0));
                left = right;
            }
        }
        float top = -courses * Course, cap = (12 - courses) * Step;
        ink.Metal(Form.Poly(-cap - 6, top, 0, top - cap * 1.4f - 16, cap + 6, top), Palette.Gold, Fine);
    }

    private static void TombGate(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y);
        ink.Paint(Form.Poly(-100, 0, -80, -176, 80, -176, 100, 0), Sandstone.Lighter(0.4f), Medium);
        ink.Paint(Form.Poly(-46, 0, -38, -130, 38, -130, 46, 0), Palette.Hex(0x3A2430), Fine);
        ink.Paint(Form.Poly(-88, -170, -108, -208, 108, -208, 88, -170), Sandstone.Darker(0.25f), Medium);
        ink.Rivet(0, -189, 13, Palette.Gold);
        foreach (int side in Sides)
        {
            ink.Fill(Form.Oval(side * 13, -74, 7, 4), Palette.Candle);
            // Runes close in by 3 per step to follow the leaning jamb. With sides -1 and 1 their
            // numbers run from 0 to 3 and from 2 to 5, so the two jambs don't match.
            for (int i = 0; i < 4; i++)
                ink.Rune(side * (66 - i * 3), -28 - i * 36, 22, i + side + 1, Sandstone.Dark);
        }
    }

    internal static void Palm(Ink ink, float x, float y, float height, float lean, Tone leaf)
    {
        ink.CastShadow(x + 40, y, height * 0.3f, 16, 0.4f);
        var stem = Form.Line(x, y, x + lean * 0.2f, y - height * 0.55f, x + lean, y - height);
        for (int i = 0; i < 12; i++)
        {
            // Rings sit at the middle of twelve equal parts of the stem. The added 90 turns the
            // direction of an upward line, -90, into an upright pose. A ring is a tenth of the
            // height long, a little more than its share of a gently leaning stem, so neighbours
            // overlap.
            var (at, angle) = stem.Along((i + 0.5f) / 12);
            using var ring = ink.Posed(at.X, at.Y, angle + 90, height / 400);
            ink.Paint(Form.Poly(-15 + i * 0.4f, 20, -22 + i * 0.6f, -20, 22 - i * 0.6f, -20, 15 - i * 0.4f, 20), Palette.Oak, Fine);
        }
        // The wind has heaped sand against its foot.
        Tone sand = Sand.Near;
        float mound = height * 0.065f;
        ink.Fill(Form.Blob(x - mound * 1.5f, y + 14, x - mound * 0.6f, y - 6, x + mound * 0.5f, y - 8, x + mound * 1.7f, y + 14, x, y + 19),
            Palette.Mix(sand.Base, sand.Dark, 0.3f));
        using var crown = ink.Posed(x + lean, y - height, 0, height / 400);
        // Fronds go from the outside to the middle, so the upright ones lie on top. Number 0
        // points to -196 degrees and 7 to about 16, while 3 and 4 stand on either side of straight
        // up, which is -90 here.
        foreach (int frond in new[] { 0, 7, 1, 6, 2, 5, 3, 4 })
        {
            var (sin, cos) = MathF.SinCos((-196 + frond * 30.3f) * MathF.PI / 180);
            var rib = Form.Line(0, 0, cos * 110, sin * 104 - 10, cos * 206, sin * 130 + 64).Resample(14);
            // The sine runs from 0.2 to 3.1, just short of pi, so the width swells from about 4 to
            // 21 and thins to nearly 1 without turning negative.
            ink.Paint(Form.Ribbon(rib, t => 21 * MathF.Sin(0.2f + t * 2.9f)).Tufts(frond, 22, 15, cos * 0.6f, 0.6f),
                leaf.Darker(frond % 2 * 0.35f), Fine);
            ink.Stroke(rib, 4, leaf.Light);
        }
        for (int i = -1; i <= 1; i++)
            ink.Paint(Form.Oval(i * 20, 20 - i * i * 8, 14, 15), Palette.Walnut, Fine);
    }
}
