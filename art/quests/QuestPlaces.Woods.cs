/*
 * Paints the woodland pictures: a deep wood, a swamp, a wood of giant mushrooms, a hermit's snowy
 * hill and a town in the trees. The scene methods layer land, then trees and buildings, then
 * foreground, because later paint covers earlier paint. Trunk and Canopy work as a pair in two of
 * them: trunks run out of the top of the picture and the leaves then hide their upper ends.
 * Positions are often repeated between calls, so a house, its trail and its lamp have to be moved
 * together.
 */
using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void DeepWood(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 5, clouds: 2);
        land.Ground(ink, 760);
        land.Trail(ink, Paving.Ruts, 20, 1560, 750, 1440, 840, 1330, 1010, 1620, 1190, 2150, 1290, 2760, 1320);
        // Listed roughly from far to near, so that thick trunks cover thin ones. Thin trunks also
        // keep more of the distant colour: a half-width of 24 mixes at 0.3, one of 60 at 0.75.
        foreach (var (x, foot, half) in new[]
        {
            (420f, 790f, 30f), (900f, 780f, 26f), (1300f, 780f, 24f), (1820f, 780f, 28f), (2200f, 790f, 32f), (660f, 860f, 52f), (1090f, 850f, 46f),
            (2000f, 880f, 60f), (250f, 1060f, 110f), (2400f, 1100f, 120f)
        })
            Trunk(ink, x, foot, half, Palette.Mix(land.Far, Palette.Walnut, half / 80));
        Canopy(ink, Palette.Shade(land.Leaf, 0.3f));
        Wayside.Log(ink, 560, 1290, land.Leaf);
        // Hollows with eyes, at the x of the trunks on 660, 2000 and 1090. The largest is 42 in
        // half-width on a trunk of 60, so move or thin a trunk only together with its hollow.
        foreach (var (x, y, r) in new[] { (660f, 600f, 13f), (2000f, 560f, 15f), (1090f, 660f, 10f) })
        {
            ink.Paint(Form.Oval(x, y, r * 2.8f, r * 3.6f), Palette.InkNight, Medium);
            foreach (int side in Sides)
                ink.Eye(x + side * r * 1.2f, y, r, Palette.Candle, Palette.InkNight, 0.2f);
            light.Lamp(x, y, 130, Palette.Candle, 0.7f);
        }
        foreach (var (x, y, s) in new[] { (440f, 1050f, 70f), (490f, 1070f, 46f), (2170f, 1060f, 64f) })
            GameIcon.On(ink, Sign.Mushroom, x, y, s);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1560, 700, 760, Palette.Hex(0x90C8C8), 0.7f);
        light.Shaft(Form.Poly(1280, 160, 1440, 160, 1860, 900, 1420, 900), Palette.Moon, 0.14f, 20, true);
        for (int i = 0; i < 7; i++)
            light.Haze(300 + i * 320, 560 + i % 3 * 120, 30, Palette.Candle, 0.7f);
    }

    /// <summary>A tree too tall for the picture, with roots and two boughs.</summary>
    private static void Trunk(Ink ink, float x, float foot, float half, Tone bark)
    {
        // The sway bends the trunk at the fork only. Boughs and bark lines use the same value, so
        // they bend with it. The fork lies at 0.42 of foot, which for 1100 is y 462.
        float sway = ink.Dice.Around(0, half * 0.5f), fork = foot * 0.42f;
        ink.CastShadow(x + half, foot, half * 3, half * 0.5f);
        // Merging gives both boughs and the rooted trunk a single outline. The boughs begin inside
        // the trunk, so their blunt ends don't show, and the trunk goes up to y -60, out of the
        // picture.
        ink.Merge(bark, new(3 + half * 0.04f, half * 0.5f, 6, 0),
            Form.Ribbon(Form.Line(x + sway, fork + 60, x - half * 2, fork - 110, x - half * 3.2f, 40), t => half * (0.5f - 0.25f * t)),
            Form.Ribbon(Form.Line(x + sway, fork, x + half * 2.2f, fork - 150, x + half * 3, 20), t => half * (0.5f - 0.25f * t)),
            Form.Blob(x - half * 2.5f, foot + half * 0.1f, x - half * 2.5f, foot + half * 0.1f, x - half * 1.4f, foot - half * 0.7f,
                x - half * 1.05f, foot - half * 2.2f, x + sway - half * 0.9f, fork, x - half * 0.75f, -60, x - half * 0.75f, -60,
                x + half * 0.75f, -60, x + half * 0.75f, -60, x + sway + half * 0.9f, fork, x + half * 1.05f, foot - half * 2.2f,
                x + half * 1.45f, foot - half * 0.7f, x + half * 2.6f, foot, x + half * 2.6f, foot, x + half * 1.1f, foot - half * 0.16f,
                x + half * 0.3f, foot + half * 0.3f, x + half * 0.3f, foot + half * 0.3f, x - half * 0.9f, foot - half * 0.12f));
        // The cast comes before the division, so this is whole-number division: a half-width of 24
        // gives 3 bark lines and 140 gives 20.
        ink.Strands(Form.Line(x - half * 0.8f, foot - half, x - half * 0.6f + sway, fork, x - half * 0.5f, 0),
            Form.Line(x + half * 0.8f, foot - half, x + half * 0.6f + sway, fork, x + half * 0.5f, 0), (int)half / 7, 3 + half * 0.04f, bark.Dark);
    }

    /// <summary>
    /// Six clumps, 510 apart and 340 in half-width, overlap by 170 and leave no gap across the top.
    /// Odd ones hang 40 lower and are darker. Call it after Trunk, whose upper ends it hides.
    /// </summary>
    internal static void Canopy(Ink ink, Tone leaf)
    {
        for (int i = 0; i < 6; i++)
            ink.Foliage(Form.Oval(i * 510, 20 + i % 2 * 40, 340, 140), leaf.Darker(i % 2 * 0.25f), 76, new(7, 24, 7, 0));
    }

    private static void Swamp(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 4);
        Land.Water(ink, 750, 1470, new(Palette.Hex(0x3E5648), Palette.Hex(0x8C9C84), default));
        // Islets, with a dark reflection a little below. The trees further down stand on them, so
        // their x and foot values belong to these.
        foreach (var (x, y, w) in new[] { (960f, 800f, 200f), (2100f, 830f, 260f), (330f, 890f, 400f), (2440f, 960f, 280f) })
        {
            ink.Fill(Form.Oval(x, y + w * 0.1f, w * 1.1f, w * 0.12f), Palette.Fade(Palette.Fir, 0.4f));
            ink.Paint(Form.Oval(x, y, w, w * 0.1f).Wobble((int)x, 9, 70), land.Near, Medium);
            Sedge(ink, x - w, x + w, y + 8, 56, land.Near);
        }
        for (int i = 0; i < 26; i++)
        {
            float y = ink.Dice.Range(860, 1300);
            // Leaves on the water grow with nearness: 22 in half-width at y 860 and 66 at 1300.
            // The formula would reach zero at 640.
            ink.Paint(Form.Oval(ink.Dice.Range(0, 2560), y, (y - 640) * 0.1f, (y - 640) * 0.03f), Palette.Moss, Fine);
        }
        land.Trees(ink, 870, [(140, 620, Dead), (480, 460, Willow)]);
        land.Trees(ink, 800, [(960, 260, Dead), (2140, 420, Willow)], 0.25f);
        land.Trees(ink, 930, [(2440, 620, Dead)]);
        ink.CastShadow(1720, 830, 260, 30);
        // Four stilts lean inwards, standing 116 apart at the foot and 104 at the top. They end at
        // 660, where the hut stands, and the platform beam then covers their tops.
        for (int i = 0; i < 4; i++)
            BuildingParts.Beam(ink, 1540 + i * 116, 826, 1560 + i * 104, 660, 11, Palette.Walnut);
        BuildingParts.Beam(ink, 1500, 676, 1940, 666, 14);
        House.Paint(ink, 1680, 660, new(260, 160, Palette.Hex(0xA08C6A), Palette.Hex(0x6A6E46)) { Lit = true, Stone = 0.1f, Lean = 0.6f });
        // The near bank covers the lower part of the water. Trail, pool and ladder come after it,
        // or it would hide them. The trail starts at the ladder's foot.
        ink.Paint(Form.Blob(-40, 1480, -40, 1480, -40, 1090, 600, 1060, 1280, 1110, 2000, 1070, 2600, 1110, 2600, 1480, 2600, 1480)
            .Wobble(4, 12, 120), land.Near, Medium);
        Sedge(ink, 0, 2560, 1130, 110, land.Near);
        land.Trail(ink, Paving.Planks, 56, 1670, 820, 1630, 920, 1430, 1080, 1000, 1200, 400, 1250, -200, 1250);
        Wayside.Pool(ink, 2060, 1270, 300, Palette.Hex(0x587464), land.Near);
        BuildingParts.Ladder(ink, 1670, 826, 660, 8);
        ink.Paint(Form.Oval(1010, 966, 130, 26), Palette.Moss, Medium);
        Features.Put(ink, Animals.Toad, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, 1010, 970, 0.36f);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1680, 580, 460, Palette.Hex(0xC08848), 0.7f);
        for (int i = 0; i < 6; i++)
        {
            light.Haze(280 + i * 400, 900 + i % 2 * 60, 260, Palette.Hex(0x9AA89A), 0.22f, 0.3f);
            if (i % 2 == 0)
                light.Haze(500 + i * 330, 800, 50, Palette.Fel, 0.6f);
        }
    }

    /// <summary>
    /// Lays a row of tufts in dark strokes, then another in light ones over it. The passes roll
    /// their own positions, so the rows don't coincide. The height must be above zero, because the
    /// step to the next tuft is a multiple of it; at 110 the step is 33 to 220.
    /// </summary>
    private static void Sedge(Ink ink, float left, float right, float foot, float height, Tone grass)
    {
        foreach (var colour in new[] { grass.Dark, grass.Light })
        {
            for (float x = left + ink.Dice.Range(0, height); x < right; x += height * ink.Dice.Range(0.3f, 2))
            {
                float y = foot + height * ink.Dice.Range(-0.15f, 0.3f);
                // Five blades start close together and fan out, the outer ones leaning 0.4 of the
                // height to either side.
                for (int blade = -2; blade <= 2; blade++)
                    ink.AddStroke(Form.Line(x + blade * 3, y, x + blade * 9, y - height * 0.5f, x + blade * height * 0.2f,
                        y - height * ink.Dice.Range(0.6f, 1.1f)), height * 0.08f, 0.2f, 0.05f);
            }
            ink.FlushStrokes(colour);
        }
    }

    private static void MushroomWood(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 6);
        land.Ground(ink, 790);
        land.Trail(ink, Paving.SteppingStones, 50, 900, 850, 880, 950, 1150, 1080, 1500, 1150, 1600, 1300, 1300, 1470);
        foreach (var (x, y, s, c) in new[]
        {
            (1560f, 800f, 2.2f, Palette.Plum), (1860f, 810f, 3.4f, Palette.Hex(0x6E8AB0)), (1400f, 810f, 1.2f, Palette.Ochre),
            (420f, 820f, 3f, Palette.Hex(0xC97A3C)), (900f, 830f, 6.2f, Palette.Hex(0xC9482F)), (110f, 920f, 4.4f, Palette.Hex(0xA86AA0)),
            (2400f, 980f, 7f, Palette.Teal), (2080f, 900f, 1.6f, Palette.Brick)
        })
        {
            // No two have grown alike, but the house stands straight.
            float crook = x == 900 ? 0 : ink.Dice.Around(0, 0.003f), peak = x == 900 ? 0 : ink.Dice.Range(-0.45f, 0.8f);
            ink.CastShadow(x + 10 * s, y, 60 * s, 9 * s, 0.5f);
            using (ink.Posed(x, y, 0, s))
            using (ink.Bent(p => new(p.X + crook * p.Y * p.Y, p.Y + peak * Math.Min(0, p.Y + 66) + p.X * p.X * 0.002f + crook * p.X * 70)))
            {
                ink.Paint(Form.Blob(-18, 4, -18, 4, -13, -40, -15, -84, 15, -84, 13, -40, 19, 4, 19, 4), Palette.Linen, Large);
                ink.Strands(Form.Line(-10, -50, -13, 0), Form.Line(10, -50, 14, 0), 4, 4, Palette.ParchmentDark);
                if (x != 900)
                    ink.Paint(Form.Poly(-14, -44, 14, -44, 22, -32, -22, -32).Tufts(1, 8, 2, round: true), Palette.Cream, Fine);
                ink.Paint(Form.Oval(0, -62, 62, 12), Palette.ParchmentDark, Medium);
                // Eleven gills fan out from the stalk. The squared term raises the outer ends, so
                // they stay within the oval underside: -51 in the middle, -57 at the edge.
                for (int gill = -5; gill <= 5; gill++)
                    ink.AddStroke(Form.Line(gill * 2, -62, gill * 10.6f, -51 - gill * gill * 0.24f), 4);
                ink.FlushStrokes(Palette.Leather);
                var cap = Form.Blob(-66, -66, -66, -66, -46, -112, 0, -128, 46, -112, 66, -66, 66, -66, 0, -64);
                ink.Paint(cap, c, new(7, 40, 9, 0.5f));
                // Caps with a negative peak get their spots mirrored, so the same five don't look
                // alike everywhere. The clip trims those near the rim.
                using (ink.Within(cap))
                    foreach (var (dx, dy, r) in new[] { (-30f, -92f, 9f), (4f, -110f, 11f), (34f, -86f, 9f), (-4f, -78f, 7f), (-50f, -74f, 6f) })
                        ink.Paint(Form.Oval(dx * (peak < 0 ? -1 : 1), dy, r, r * 0.7f).Wobble((int)x, 1.2f, 7), Palette.Linen, new(3, 8, 0, 0));
            }
            Plants.Bush(ink, x - 20 * s, y + 5 * s, 22 * s, land.Leaf);
        }
        // He has a house of his own and is only looking.
        Features.Put(ink, Folk.Snail, new Beast(1, Mood.Calm, ink.Dice) { Temper = Temper.Learned }, 1330, 930, 0.36f);
        // Stands in picture coordinates, outside the pose above. Its foot at 854 meets the bottom
        // of the stalk, which is 830 + 4 × 6.2.
        House.Doorway(ink, 900, 854, 42, 136, Palette.Hex(0x6A4A8C), Palette.Hex(0xC9B292), true);
        BuildingParts.Pane(ink, 896, 650, 24);
        foreach (var (x, y, s) in new[] { (380f, 1060f, 90f), (450f, 1080f, 60f), (2160f, 1050f, 100f), (2080f, 1080f, 56f) })
            GameIcon.On(ink, Sign.Mushroom, x, y - s * 0.3f, s);
        land.Verge(ink);
        land.Air(light);
        for (int i = 0; i < 6; i++)
            light.Haze(300 + i * 380, 600 + i % 3 * 90, 60, Palette.Candle, 0.4f);
    }

    private static void Hermit(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 9, rocky: true);
        land.Ground(ink, 800, false);
        land.Knoll(ink, 880, 660, 860);
        land.Drifts(ink, 860);
        land.Trail(ink, Paving.Footprints, 80, 860, 706, 960, 820, 800, 980, 1200, 1140, 1800, 1230, 2600, 1260);
        Wayside.Sledge(ink, 400, 1180);
        land.Trees(ink, 860, [(120, 560, Fir), (380, 380, Fir), (2040, 240, Fir), (2300, 340, Fir), (2480, 470, Fir)], 0.06f);
        // Inside this shift the house at (1270, 860) lands at (860, 700) on the knoll. The trail
        // starts there and the lamp at the end shines on it, both in unshifted coordinates.
        using (ink.Posed(-410, -160))
        {
            House.Paint(ink, 1270, 860, new(300, 150, Palette.Hex(0x9A6E48), Palette.Hex(0x6E5A50))
            {
                Depth = 170, Lit = true, Snow = true, Beams = Beams.None, Stone = 0.2f, Lean = 0.1f, Door = Palette.Hex(0x8A3A34)
            });
            // Log lines across the wall, from 1126 to 1414. They stay 6 inside the house's width
            // of 300 on both sides, so they depend on that number.
            for (int i = 0; i < 5; i++)
                ink.Stroke(Form.Line(1126, 800 - i * 24, 1414, 800 - i * 24), 5, Palette.Fade(Palette.Ink, 0.5f), 1, 1);
            // Smoke climbs 46 a puff and drifts right by the square of i: 0, 6, 24, 54, 96. It
            // swells from 26 to 74 while fading from 0.7 to 0.22.
            for (int i = 0; i < 5; i++)
                ink.Fill(Form.Oval(1400 + i * i * 6, 520 - i * 46, 26 + i * 12, 20 + i * 9).Tufts(i, 24, 6, round: true),
                    Palette.Fade(SKColors.White, 0.7f - i * 0.12f));
            // Four logs to a row; the next row is 36 higher and 20 farther right. Nine logs make
            // rows of four, four and one.
            for (int i = 0; i < 9; i++)
                ink.Paint(Form.Oval(1540 + i % 4 * 44 + i / 4 * 20, 880 - i / 4 * 36, 23, 22), Palette.Pine, Fine); // firewood, counted daily
        }
        Snowman(ink, 496, 900);
        Fittings.Cauldron(ink, 2164, 960, 150, Palette.Pumpkin);
        land.Verge(ink);
        land.Air(light, 0.35f);
        light.Lamp(860, 640, 420, Palette.Hex(0xD09050), 0.7f);
    }

    private static void TreeTown(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 8);
        land.Ground(ink, 800);
        land.Trail(ink, Paving.Ruts, 60, 1640, 900, 1600, 980, 1380, 1080, 900, 1180, 400, 1230, -200, 1250);
        Wayside.FallenLeaves(ink);
        foreach (var (x, foot, half) in new[] { (1020f, 820f, 56f), (380f, 880f, 96f), (2380f, 850f, 70f), (1640f, 880f, 140f) })
            Trunk(ink, x, foot, half, Palette.Hex(0x8A6240));
        Canopy(ink, land.Leaf);
        // The bridges run between the platforms painted next. The first ends at 560 and 890, just
        // under the edges at 570 and 887, so the boards cover the rope ends.
        RopeBridge(ink, new(560, 600), new(890, 520), 50);
        RopeBridge(ink, new(1150, 520), new(1380, 560), 40);
        RopeBridge(ink, new(1900, 560), new(2240, 500), 50);
        // Platforms stand at the x of the four trunks and the lamps below, so the three lists go
        // together. They come after the canopy, or the leaves would cover the houses.
        foreach (var (x, y, s, roof) in new[]
        {
            (380f, 600f, 1f, 0x9A5A48u), (1020f, 520f, 0.7f, 0xC8983Fu), (1640f, 560f, 1.45f, 0x6A4A8Cu), (2380f, 500f, 0.8f, 0x4F6F9Au)
        })
        {
            ink.Board(new(new(x - 190 * s, y), new(x + 190 * s, y), new(x + 170 * s, y + 26), new(x - 170 * s, y + 26)), Palette.Oak, Large, 2);
            foreach (int k in Sides)
                ink.Paint(Form.Ribbon(Form.Line(x + k * 150 * s, y + 26, x + k * 50 * s, y + 130), _ => 10), Palette.Oak, Medium);
            House.Paint(ink, x, y, new(150 * s, 92 * s, Palette.Hex(0xD2B07C), Palette.Hex(roof))
            {
                Depth = 60, Lit = true, Lean = 0.2f, Flowers = true, Stone = 0.02f
            });
        }
        // Scaled by 2.2, the ladder's 144 becomes about 317. From 890 it reaches y 573, within the
        // big platform's boards at 560 to 586.
        using (ink.Posed(1640, 890, 0, 2.2f))
            BuildingParts.Ladder(ink, 0, 0, -144, 0);
        Features.Put(ink, Wildlife.Squirrel, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sly }, 470, 985, 0.36f);
        land.Verge(ink);
        land.Air(light);
        foreach (float x in new[] { 380f, 1020f, 1640f, 2380f })
            light.Lamp(x, 520, 260, Palette.Hex(0xC89050), 0.5f);
    }
}
