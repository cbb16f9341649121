/*
 * Paints the waterside pictures: a coast with a lighthouse, a waterfall, a harbour and a troll's
 * bridge. A scene method draws through Ink, takes ground, plants and colours from Land, and adds
 * its glow to the LightMap near the end. Later paint covers earlier paint, so the calls run
 * roughly from sky to foreground and their order is part of the picture. The smaller helpers draw
 * one thing around a point they are given, and Afloat wraps Ship to set it in water. Clips and
 * moved origins are using scopes on the ink, so positions inside such a scope are local to it.
 */
using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    /// <summary>
    /// Shared by the tide pool, the river and the water under the bridge arch. The last two meet in
    /// one picture, so they have to stay the same colour.
    /// </summary>
    private static readonly SKColor RiverWater = Palette.Hex(0x62A0AC);

    /// <summary>
    /// Works forward from the horizon at y 640. The ship at half size floats at 670 and the larger
    /// one at 760, so the smaller reads as farther off.
    /// </summary>
    private static void Coast(Ink ink, LightMap light, Land land)
    {
        land.Sky.Paint(ink, 700, 6);
        Land.Water(ink, 640, 900, Palette.Hex(0x4E8C9A));
        Afloat(ink, 940, 760, 1.15f);
        Afloat(ink, 1420, 670, 0.5f);
        Tone rock = Palette.Hex(0x9C9088);
        Land.Crag(ink, Form.Poly(1520, 920, 1600, 800, 1660, 780, 1700, 700, 1830, 640, 2400, 610, 2600, 620, 2600, 920), rock, land.Near, 0.6f);
        ink.Paint(Form.Blob(1700, 706, 1830, 636, 1960, 616, 2180, 636, 2400, 596, 2600, 616, 2600, 676, 2300, 660, 2000, 668),
            land.Between(0.9f), Medium);
        ink.CastShadow(1930, 640, 90, 14, 0.4f);
        var tower = Form.Blob(1862, 640, 1862, 640, 1886, 300, 1886, 300, 1954, 300, 1954, 300, 1978, 640, 1978, 640);
        ink.Paint(tower, Palette.Linen, new(6, 30, 6, 0));
        // The three bands run from x 1840 to 2000, wider than the tower at its foot (1862 to
        // 1978), and the clip trims them to its sloping sides. A band is 56 high and the next
        // begins 110 lower, which leaves linen showing between them.
        using (ink.Within(tower))
            for (int i = 0; i < 3; i++)
                ink.Paint(Form.Poly(1840, 360 + i * 110, 2000, 340 + i * 110, 2000, 396 + i * 110, 1840, 416 + i * 110),
                    Palette.Brick, new(0, 16, 0, 0));
        // Drawn after the bands, because they are painted right up to the edge and would cover an
        // outline drawn earlier.
        ink.Contour(tower, 6);
        ink.Paint(Form.Box(1870, 280, 1970, 302, 4), Palette.Iron, Medium);
        ink.Paint(Form.Box(1888, 222, 1952, 282, 4), Palette.Candle, Medium);
        ink.Paint(Form.Poly(1876, 224, 1920, 168, 1964, 224), Palette.Brick, Medium);
        var beach = Form.Blob(-30, 1470, -30, 1470, -30, 930, -30, 930, 500, 904, 1100, 880, 1700, 896, 2590, 870, 2590, 870, 2590, 1470, 2590,
            1470);
        // The sea above stops at 900, but the left end of the beach only begins at 930. This strip
        // in the same blue closes the gap, and the beach then covers what is too much of it.
        ink.Fill(Form.Box(-30, 880, 1500, 960), Palette.Hex(0x4E8C9A));
        ink.Paint(beach, Palette.Hex(0xE6CB92), new(5, 0, 8, 0));
        var shore = Form.Line(-40, 936, 500, 910, 1100, 886, 1560, 896).Resample(60);
        ink.Fill(Form.Ribbon(shore.Move(0, 30), t => 36 * (1 - t * t)).Wobble(1, 9, 130), Palette.Hex(0xC4A878));
        // Three lines of foam follow the same shore. The one farthest out, 34 up, is thin and half
        // faded; the one at the sand is 13 in half-width and solid. At t = 1 a line keeps 0.15 of
        // its half-width.
        foreach (var (down, half, white) in new[] { (-34f, 4f, 0.5f), (-14f, 6f, 0.7f), (4f, 13f, 1f) })
            ink.Fill(Form.Ribbon(shore.Move(0, down), t => half * (1.15f - t * t)).Wobble((int)half, half * 0.8f, 70),
                Palette.Fade(Palette.Linen, white));
        Sand.Drifts(ink, 960);
        Sand.Trail(ink, Paving.Footprints, 90, 1800, 910, 1640, 1010, 1200, 1060, 900, 1160, 620, 1250);
        Wayside.Pool(ink, 1960, 1350, 210, RiverWater, Sand.Near);
        SandCastle(ink, 1330, 970);
        Fittings.Chest(ink, 440, 1300, 190);
        // Nine steps climb the crag. Their tops go from 876 to 644, just short of the tower's foot
        // at 640, while they narrow from 100 to 60 and so seem to recede.
        for (int step = 0; step < 9; step++)
            ink.Paint(Form.Box(1750 + step * 15, 876 - step * 29, 1850 + step * 10, 906 - step * 29, 4), rock.Lighter(0.6f), Fine);
        for (int i = 0; i < 60; i++)
        {
            float y = ink.Dice.Range(930, 1420);
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), y, 14, 5), Palette.Fade(Palette.Hex(0xB08E5C), 0.35f));
        }
        Wreck(ink, 300, 1060);
        foreach (var (x, y, size) in new[] { (1600f, 930f, 120f), (2080f, 930f, 170f), (2230f, 950f, 100f) })
            Land.Rock(ink, x, y, size, rock);
        Palm(ink, 2440, 1060, 640, -130, land.Leaf);
        Features.Put(ink, Folk.Crab, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Startled }, 2200, 1110, 0.26f);
        land.Verge(ink, false);
        land.Air(light, 0.4f);
        // Centred on the lantern, whose box spans 1888 to 1952 and 222 to 282. Move the tower and
        // this glow must move too.
        light.Haze(1920, 250, 240, Palette.Candle, 0.5f);
    }

    /// <summary>A fortress of sand. It has withstood every siege since low tide.</summary>
    internal static void SandCastle(Ink ink, float x, float y)
    {
        Tone sand = Palette.Hex(0xD2AE74);
        ink.CastShadow(x + 10, y, 130, 14);
        // Side towers come first, then the broad front wall, and the keep last so that it stands
        // before the wall. Heights are measured up from y, and the foot is 6 wider on both sides
        // than the top.
        foreach (var (aside, half, height) in new[] { (-84f, 26f, 70f), (84f, 26f, 74f), (0f, 64f, 50f), (0f, 24f, 106f) })
        {
            ink.Paint(Form.Poly(x + aside - half - 6, y, x + aside - half, y - height, x + aside + half, y - height, x + aside + half + 6, y),
                sand, Fine);
            // Teeth begin at the left edge and come every 22 units: a half-width of 26 gives them
            // at -26, -4 and 18. They reach 3 down into the wall, so no gap shows.
            for (float tooth = -half; tooth < half; tooth += 22)
                ink.Paint(Form.Box(x + aside + tooth, y - height - 11, x + aside + tooth + 12, y - height + 3, 3), sand.Lighter(0.3f), Fine);
        }
        ink.Fill(CutStone.Opening(x, y, 13, 34), Palette.Walnut);
        House.Flag(ink, x, y - 110, 34, Palette.Brick);
    }

    /// <summary>The bow of a boat, and its ribs in the sand.</summary>
    private static void Wreck(Ink ink, float x, float y)
    {
        Tone wood = Palette.Hex(0x8C6C54);
        ink.CastShadow(x + 60, y, 360, 34, 0.5f);
        // The shadow above uses picture coordinates. From here to the end of the method the origin
        // is the wreck's own foot, with negative y rising out of the sand.
        using var _ = ink.Posed(x, y);
        BuildingParts.Beam(ink, 40, -20, 170, -470, 14, wood.Base);
        ink.Drape(Form.Poly(160, -430, 330, -370, 290, -330, 316, -270, 250, -280, 230, -220, 112, -270), Palette.Linen,
            Form.Line(170, -410, 130, -280), Form.Line(300, -370, 250, -290), 4, Medium);
        // The ribs step 62 to the right and lose 26 of height at a time, from 190 down to 86.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(60 + i * 62, 0, 96 + i * 62, -70, 84 + i * 62, -190 + i * 26), t => 14 - 6 * t),
                wood.Darker(0.3f), Medium);
        // The planks lie over the ribs. Odd ones reach 60 farther right, so the ends come at 250,
        // 266, 162, 178 and 74 and look broken off.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(-150 - i * 22, -40 - i * 50, -30, -14 - i * 40, 250 - i * 44 + i % 2 * 60, -10 - i * 33), _ => 24),
                i == 3 ? Palette.Teal : wood, Medium);
        ink.Paint(Form.Ribbon(Form.Line(-110, 10, -200, -110, -250, -310), t => 20 - 5 * t), wood.Darker(0.4f), Medium);
        // The same colour as the beach in Coast, painted last over the lowest planks, so that the
        // wreck seems sunk in. Change the two colours together.
        ink.Fill(Form.Blob(-230, 30, -230, 30, -90, -14, 120, 2, 300, -12, 420, 30, 420, 30, 100, 44), Palette.Hex(0xE6CB92));
    }

    /// <summary>A ship that lies in the water up to its line, with its reflection and foam.</summary>
    internal static void Afloat(Ink ink, float x, float waterline, float size)
    {
        // Puts the origin on the waterline, so y below zero is ship and y above zero is
        // reflection, whatever the size.
        using var _ = ink.Posed(x, waterline, 0, size);
        // The reflection is four strokes, 13 apart going down, that get shorter and thinner. The
        // first spans -150 to 160, the last -78 to 70.
        for (int i = 0; i < 4; i++)
            ink.AddStroke(Form.Line(-150 + i * 24, 6 + i * 13, 0, 8 + i * 13, 160 - i * 30, 6 + i * 13), (16 - i * 3) * size);
        ink.FlushStrokes(Palette.Fade(Palette.Night, 0.4f));
        // Cuts the ship off at the waterline. The hull reaches 34 below its own origin and is set
        // 14 up, so about 20 units of it are hidden, and the foam painted next covers the cut.
        using (ink.Within(Form.Box(-300, -400, 300, 0)))
            Ship(ink, 0, -14, 1);
        ink.Fill(Form.Oval(4, 0, 164, 4).Tufts(2, 22, 5, round: true), Palette.Cream);
    }

    /// <summary>
    /// Builds the ship from back to front: masts and sails, rigging, bowsprit, stern cabin, then
    /// the hull over their feet. The origin is at deck level amidships and the bow points right.
    /// </summary>
    internal static void Ship(Ink ink, float x, float y, float s)
    {
        using var _ = ink.Posed(x, y, -2, s);
        foreach (var (mx, h) in new[] { (-60f, 200f), (40f, 240f) })
        {
            ink.Paint(Form.Box(mx - 5, -h, mx + 5, 0, 2), Palette.Leather, Fine);
            // Two sails to a mast, the second 0.42 of the mast's height lower. With h = 200 they
            // span -180 to -108 and -96 to -24. Both side edges bulge to the right, as if the wind
            // came from astern.
            for (int i = 0; i < 2; i++)
                ink.Paint(Form.Blob(mx - 56 + i * 10, -h * 0.9f + i * h * 0.42f, mx - 56 + i * 10, -h * 0.9f + i * h * 0.42f,
                    mx + 56 - i * 4, -h * 0.9f + i * h * 0.42f, mx + 56 - i * 4, -h * 0.9f + i * h * 0.42f, mx + 74, -h * 0.7f + i * h * 0.42f,
                    mx + 60, -h * 0.54f + i * h * 0.42f, mx + 60, -h * 0.54f + i * h * 0.42f, mx - 60, -h * 0.54f + i * h * 0.42f,
                    mx - 60, -h * 0.54f + i * h * 0.42f, mx - 44, -h * 0.7f + i * h * 0.42f), Palette.Linen, Medium);
        }
        House.Flag(ink, 40, -236, 30, Palette.Brick);
        foreach (var (from, to) in new[] { (-146f, -60f), (-20f, -60f), (-20f, 40f), (172f, 40f) })
            ink.AddStroke(Form.Line(from, -50, to, -190), 3, 1, 1);
        ink.FlushStrokes(Palette.Leather);
        // The wider stroke goes first and the oak one on top of it, which leaves a rim of 2 units
        // on both sides.
        ink.Stroke(Form.Line(140, -44, 214, -84), 10, null, 1, 0.5f);
        ink.Stroke(Form.Line(140, -44, 212, -83), 6, Palette.Oak, 1, 0.5f);
        Tone wood = Palette.Hex(0x8A5632);
        ink.Paint(Form.Blob(-152, -86, -152, -86, -74, -78, -74, -78, -78, -14, -78, -14, -134, 0, -134, 0), wood.Lighter(0.12f), Medium);
        foreach (float pane in new[] { -130f, -100f })
            ink.Paint(Form.Box(pane - 9, -68, pane + 9, -48, 3), Palette.Candle, Fine);
        var hull = Form.Blob(-130, -26, -130, -26, 130, -20, 130, -20, 170, -52, 170, -52, 130, 34, -100, 34, -146, -14);
        ink.Paint(hull, wood, Medium);
        // The seams and the ochre rail run past both ends of the hull, and the clip trims them to
        // its curve.
        using (ink.Within(hull))
        {
            for (int i = 0; i < 3; i++)
                ink.AddStroke(Form.Line(-150, -8 + i * 15, 0, -4 + i * 15, 170, -26 + i * 17), 3, 1, 1);
            ink.FlushStrokes(Palette.Fade(wood.Dark, 0.9f));
            ink.Stroke(Form.Line(-150, -22, 0, -16, 130, -16, 172, -46), 9, Palette.Ochre, 1, 1);
        }
        // Centred at y 4, which Afloat's offset of -14 puts 10 above the waterline, clear of its
        // cut.
        for (int i = 0; i < 4; i++)
            ink.Fill(Form.Oval(-70 + i * 46, 4, 8, 8), Palette.Ink);
    }

    private static void Waterfall(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 5);
        Tone rock = Palette.Hex(0x9A9486), water = Palette.Hex(0x6EB0BC);
        // Shifts the cliff and the falls 400 to the left. The falls are centred on 1310 in here
        // but on 910 in the picture, which is why the pool, the second spray and the haze below
        // use 910.
        using (ink.Posed(-400, 0))
        {
            Land.Crag(ink, Form.Poly(340, 910, 340, 250, 560, 290, 760, 330, 1000, 280, 1200, 250, 1420, 262, 1640, 280, 1740, 360, 1770, 500,
                1860, 560, 1890, 720, 1990, 910).Wobble(3, 12, 60), rock, land.Between(0.9f));
            ink.Paint(Form.Blob(320, 300, 340, 236, 700, 280, 1000, 270, 1200, 240, 1420, 252, 1640, 270, 1750, 360, 1660, 340, 1500, 330,
                1100, 330, 900, 350), land.Between(0.95f), Medium);
            land.Trees(ink, 330, [(800, 170, Oak), (960, 130, Fir), (1600, 180, Oak), (560, 200, Fir)], 0.1f);
            // It falls over two steps.
            foreach (var (top, foot, above, below) in new[] { (296f, 560f, 100f, 124f), (580f, 900f, 176f, 236f) })
            {
                var fall = Form.Blob(1310 - above, top, 1310 - above, top, 1280, top - 14, 1310 + above, top, 1310 + above, top,
                    1310 + below, foot, 1310 + below, foot, 1310 - below, foot, 1310 - below, foot);
                ink.Paint(fall, water, new(6, 18, 10, 0));
                using (ink.Within(fall))
                    for (int i = 0; i < 70; i++)
                    {
                        float aside = ink.Dice.Range(-1, 1), from = ink.Dice.Range(top - 60, foot - 40), to = from + ink.Dice.Range(80, 240);
                        // Keeps a streak at the same share of the width all the way down, so
                        // streaks spread as the water does. On the lower step, halfway at y 740,
                        // the half-width is 206, and aside 0.5 gives x 1413. Streaks may start
                        // above the top or end below the foot; the clip cuts them.
                        float At(float y) => 1310 + aside * float.Lerp(above, below, (y - top) / (foot - top));
                        ink.Stroke(Form.Line(At(from), from, At(to), to), ink.Dice.Range(4, 13),
                            i % 3 == 0 ? Palette.Fade(water.Dark, 0.6f) : Palette.Fade(Palette.Cream, 0.75f), 0.2f, 0.2f);
                    }
            }
            // Rocks and spray hide the break between the first fall, which ends at 560, and the
            // second, which begins at 580.
            foreach (var (x, size) in new[] { (1146f, 96f), (1480f, 80f), (1230f, 64f), (1400f, 90f), (1310f, 50f) })
                Land.Rock(ink, x, 606, size, rock);
            Spray(ink, 1310, 590, 190, 9);
        }
        // Comes after the cliff so that the ground covers its foot at 910.
        land.Ground(ink, 850);
        // Basin and stream are merged into one shape, so no outline crosses the water where they
        // join.
        ink.Merge(water, Large, Form.Oval(910, 900, 460, 60).Wobble(4, 14, 90),
            Form.Blob(600, 900, 420, 990, 260, 1080, -60, 1130, -60, 1400, 300, 1290, 620, 1120, 760, 1010, 1000, 930).Wobble(2, 9, 80));
        Spray(ink, 910, 906, 300, 22);
        // Ripples follow the stream down to the left, from (640, 990) to (112, 1254). The two
        // remainders stagger them so that they don't form a straight row.
        for (int i = 0; i < 9; i++)
            ink.AddStroke(Form.Line(60, -14, 0, 8, -70, 14).Move(640 - i * 66 + i % 2 * 40, 990 + i * 28 + i % 3 * 20), 8);
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.7f));
        foreach (var (x, y, size) in new[] { (330f, 1130f, 90f), (470f, 1170f, 110f), (760f, 1060f, 70f) })
            Land.Rock(ink, x, y, size, rock);
        ink.Duck(560, 1050, 0.6f);
        land.Trail(ink, Paving.SteppingStones, 40, 1380, 930, 1520, 1010, 1440, 1130, 1750, 1260, 2300, 1330);
        foreach (var (x, y, s) in new[] { (500f, 910f, 120f), (1300f, 900f, 130f), (240f, 930f, 180f) })
            Land.Rock(ink, x, y, s, rock);
        land.Trees(ink, 900, [(1960, 330, Birch), (2180, 460, Birch), (2440, 600, Oak)]);
        land.Verge(ink);
        land.Air(light);
        light.Haze(910, 860, 420, Palette.Hex(0xD8ECE8), 0.34f, 0.5f);
    }

    /// <summary>What flies up where water hits water.</summary>
    private static void Spray(Ink ink, float x, float y, float half, int drops)
    {
        // A faint layer of larger puffs goes first, scaled by 1.19, and a whiter one scaled by
        // 0.92 on top.
        foreach (float white in new[] { 0.35f, 0.8f })
            for (int i = 0; i < drops; i++)
            {
                // Spaces the puffs evenly and keeps them inside the edges: nine drops run from
                // -0.89 to 0.89. The factor 1.2 - aside² makes the middle puffs the largest. With
                // zero drops the loop never runs, so nothing is divided by zero.
                float aside = (i + 0.5f) / drops * 2 - 1, r = (1.2f - aside * aside) * ink.Dice.Range(18, 34) * (1.4f - white * 0.6f);
                ink.Fill(Form.Oval(x + aside * half, y - r * 0.3f, r * 1.3f, r * 0.8f), Palette.Fade(Palette.Linen, white));
            }
        for (int i = 0; i < drops * 2; i++)
            ink.Fill(Form.Oval(x + ink.Dice.Around(0, half), y - ink.Dice.Range(20, 90), 5, 7), Palette.Fade(Palette.Linen, 0.8f));
    }

    private static void Harbour(Ink ink, LightMap light, Land land)
    {
        land.Sky.Paint(ink, 660, 6);
        Sky.Ridge(ink, 620, 30, land.Between(0.2f), 4, 760);
        Land.Water(ink, 660, 960, Palette.Hex(0x5A8E9C));
        Afloat(ink, 1120, 720, 0.6f);
        Afloat(ink, 1720, 850, 2.2f);
        ink.Masonry(new(new(-30, 836), new(850, 836), new(880, 950), new(-30, 950)), Palette.Hex(0x9A8E84), 2, 110, Medium);
        ink.Paint(Form.Box(-30, 822, 866, 844, 5), Palette.Hex(0xB8AA9A), Medium);
        foreach (var (x, w, h, wall, roof) in new[]
        {
            (180f, 220f, 170f, 0xC98A6Au, 0x5A5A70u), (440f, 200f, 200f, 0xD9BE90u, 0x8A5A48u), (690f, 180f, 150f, 0x9AA8A0u, 0x6A4A48u)
        })
            House.Paint(ink, x, 840, new(w, h, Palette.Hex(wall), Palette.Hex(roof))
            {
                Storeys = 2, Depth = 60, Beams = Beams.Plain, Shutters = Palette.Hex(0x44658A), Lean = 0.1f
            });
        Jetty(ink);
        Hoist(ink, 2440, 1010);
        // Ropes hang between posts, sagging from 926 to a middle point at 976. Their ends are the
        // x values of the posts in the next loop, which are painted afterwards and cover the rope
        // ends.
        foreach (var (from, to) in new[] { (420f, 1080f), (1760f, 2360f) })
            Features.Rod(ink, Palette.ParchmentDark, 7, from, 926, (from + to) / 2, 976, to, 926);
        foreach (float x in new[] { 420f, 1080f, 1760f, 2360f })
        {
            ink.Paint(Form.Blob(x - 36, 980, x - 36, 980, x - 28, 890, x, 874, x + 28, 890, x + 36, 980, x + 36, 980), Palette.Walnut, Medium);
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(x - 34, 920 + i * 12, x, 928 + i * 12, x + 34, 920 + i * 12), 9, Palette.ParchmentDark, 1, 1);
        }
        House.Crate(ink, 2160, 1060, 140, Palette.Oak);
        House.Crate(ink, 2260, 1076, 110, Palette.Pine);
        House.Crate(ink, 2180, 942, 100, Palette.Oak);
        Props.Barrel(ink, 260, 1070, 110, 132, Palette.Oak);
        Props.Barrel(ink, 350, 1094, 96, 114, Palette.Pine);
        Features.Put(ink, Belongings.Anchor, 110, 1180, 1.1f, 14);
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Oval(2380, 1300 - i * 20, 150 - i * 9, 42), Palette.ParchmentDark, Medium);
        ink.Paint(Form.Oval(2380, 1236, 66, 17), Palette.Walnut, Fine);
        // Perched on the first post, at x 420 with its top near 874, so it has to come after the
        // posts.
        Features.Put(ink, Wildlife.Bird(Palette.Cream, Palette.Silver, isHooked: false), new Beast(0, Mood.Calm, ink.Dice), 420, 880, 0.26f);
        land.Air(light, 0.6f);
    }

    /// <summary>Its planks run towards the horizon.</summary>
    private static void Jetty(Ink ink)
    {
        // Far and Near are the y of the jetty's two edges, Plank is the width of a plank at the
        // far edge, and Spread is how many times wider it is at the near one.
        const float Far = 930, Near = 1470, Spread = 2.5f, Plank = 76;
        Tone wood = Palette.Hex(0xA5794C);
        for (int i = -18; i < 18; i++)
        {
            // Two boards make up a row, meeting at a random joint and tinted separately. The nail
            // sits just on the near side of that joint.
            float joint = ink.Dice.Range(0.15f, 0.7f);
            foreach (var (from, to) in new[] { (0f, joint), (joint, 1f) })
                ink.Board(new(At(i, from), At(i, to), At(i + 1, to), At(i + 1, from)), wood.Toward(Palette.Stone, ink.Dice.Range(0, 0.45f)), Fine,
                    2);
            var nail = At(i + 0.5f, joint + 0.03f);
            ink.Fill(Form.Oval(nail.X, nail.Y, 7, 4), Palette.InkSoft);
        }
        // Covers the far ends of the planks, so it has to follow them.
        ink.Board(Features.Area(-30, Far - 14, 2590, Far + 16), wood.Darker(0.4f), Medium);

        // Turns a plank number and a depth from 0 to 1 into a point. Plank 10 lies at x 2040 on
        // the far edge and 3180 on the near one, so the seams fan out from the middle at 1280.
        static SKPoint At(float plank, float near) => new(1280 + plank * Plank * float.Lerp(1, Spread, near), float.Lerp(Far, Near, near));
    }

    private static void Hoist(Ink ink, float x, float y)
    {
        Features.Rod(ink, Palette.ParchmentDark, 4, x + 30, y - 500, x - 330, y - 690, x - 330, y - 690, x - 330, y - 540);
        BuildingParts.Beam(ink, x, y - 170, x - 340, y - 700, 17, Palette.Walnut);
        BuildingParts.Beam(ink, x, y, x + 30, y - 530, 22, Palette.Walnut);
        BuildingParts.Wheel(ink, x + 10, y - 120, 110, Palette.Oak);
        ink.Rivet(x - 332, y - 690, 22, Palette.Iron);
        // Hangs from the rope, whose end is at y - 540: the barrel's foot at y - 400 less its
        // height of 140. Hanging free, it casts no shadow.
        Props.Barrel(ink, x - 330, y - 400, 116, 140, Palette.Oak, shadow: false);
    }

    private static void TrollBridge(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 4);
        land.Ground(ink, 740);
        River(ink);
        land.Trail(ink, Paving.Ruts, 50, 1100, 850, 1080, 930, 1040, 1060, 800, 1190, 300, 1260, -200, 1270);
        Tone stone = Palette.Hex(0xB0A28C);
        var arch = CutStone.Opening(1700, 930, 210, 250);
        var span = Form.Blob(1060, 870, 1060, 870, 1070, 790, 1070, 790, 1400, 660, 1700, 590, 2000, 650, 2330, 780, 2330, 780, 2340, 900, 2340, 900,
            1910, 930, 1910, 930, 1490, 930, 1490, 930);
        // The stones are laid as one flat wall larger than the bridge, and the clip gives them its
        // outline. The arch isn't cut out; the dark fill below is painted over the stones.
        using (ink.Within(span))
            CutStone.Lay(ink, new(new(1040, 570), new(2360, 570), new(2360, 940), new(1040, 940)), stone, Bond.Ashlar, 44);
        ink.Contour(span, 7);
        using (ink.Within(arch.Move(0, 6)))
        {
            ink.Fill(arch.Move(0, 6), Palette.Hex(0x30303E));
            // Fades from dark at 880 to the river's colour at 936, so the water under the arch
            // runs into the river outside.
            ink.Fill(Form.Box(1480, 880, 1920, 940), Palette.Hex(0x30404E), RiverWater, new(0, 880), new(0, 936));
            // A second clip ends at 906 and hides the troll below that line, so he seems to stand
            // in the water. The pale stroke at about 908 marks its surface.
            using (ink.Within(Form.Box(1480, 600, 1920, 906)))
                Features.Put(ink, Brutes.Troll, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sly }, 1760, 1090, 0.86f);
            ink.Stroke(Form.Line(1560, 908, 1700, 912, 1880, 906), 7, Palette.Fade(Palette.Cream, 0.7f));
        }
        CutStone.Arch(ink, 1700, 890, 210, 50, stone.Lighter(0.3f), 13);
        ink.Paint(Form.Ribbon(Form.Line(1056, 790, 1400, 650, 1700, 580, 2000, 640, 2344, 780).Resample(24), _ => 18), stone.Lighter(0.4f), Medium);
        foreach (var (x, y, half) in new[] { (1290f, 730f, 70f), (2090f, 700f, 84f), (2200f, 770f, 50f) })
            ink.Foliage(Form.Oval(x, y, half, half * 0.5f).Tufts((int)x, 30, 46, 0, 1, p => p.Y > y, round: true), land.Leaf, 18, Fine);
        // The end piers cover the two ends of the span, at 1060 and 2340.
        foreach (float x in new[] { 1070f, 2330f })
        {
            ink.Masonry(Features.Area(x - 40, 730, x + 40, 900), stone, 4, 60, Fine);
            ink.Paint(Form.Poly(x - 54, 734, x, 680, x + 54, 734), stone.Lighter(0.4f), Medium);
            Plants.Bush(ink, x + 60, 916, 110, land.Leaf);
        }
        land.Trees(ink, 830, [(170, 520, Oak), (520, 340, Willow), (2480, 420, Willow)]);
        ink.Paint(Form.Box(790, 700, 812, 930, 3), Palette.Leather, Medium);
        House.Board(ink, Sign.Gold, 806, 806, 110, 1);
        land.Verge(ink);
        land.Air(light);
    }

    /// <summary>
    /// Paints the river before the bridge, which then hides its middle. Near y 930 the water runs
    /// from 1480 to 1920, which suits the arch's 1490 to 1910; move one and the other must follow.
    /// </summary>
    private static void River(Ink ink)
    {
        var river = Form.Blob(2000, 730, 2000, 730, 1600, 800, 1480, 930, 1700, 1010, 2150, 1070, 2620, 1220, 2620, 1220, 2620, 1010, 2620, 1010,
            2150, 960, 1920, 920, 1950, 800, 2160, 730, 2160, 730);
        // The bank is the same shape grown by 16 and painted first, so only its rim is left
        // showing round the water.
        ink.Paint(river.Grow(16).Wobble(2, 8, 60), Palette.Plaster, Fine);
        using (ink.Within(river))
            Land.Water(ink, 720, 1230, new(RiverWater, RiverWater, RiverWater), 1460);
        ink.Contour(river, 5);
    }
}
