/*
 * Paints open-air scenes on a picture 2560 wide and 1440 high, y growing downwards. A scene method
 * hands over code that draws with ink and code that sets lamps and haze; the lights repeat the
 * coordinates of what glows, so both must be moved together. Later shapes cover earlier ones, so
 * the statements run from the horizon to the foreground and cannot be reordered freely. Rooftops
 * makes its Setting directly and paints its own sky, where the other scenes give a Land to
 * Outside.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>Under the open sky. What each is known by stands left of the middle, where no foe hides it.</summary>
internal static partial class Dungeons
{
    private static readonly Land Jungle = new(Sky.Storm, Palette.Hex(0x8CA08C), Palette.Hex(0x6A8048), Palette.Hex(0xB4A078))
    {
        Leaf = Palette.Hex(0x4A7A48), Ambient = Palette.Hex(0x7A7C78), Light = Palette.Hex(0x9A9A70), Skyline = Skyline.Downs
    };

    private static readonly Land Poison = new(Sky.Night with { High = Palette.Hex(0x2A3A3A), Low = Palette.Hex(0x8AA060) }, Palette.Hex(0x5A6E5A),
        Palette.Hex(0x5A5E40), Palette.Hex(0x7E7A54))
    {
        Leaf = Palette.Hex(0x5E6E3A), Ambient = Palette.Hex(0x6A7068), Light = Palette.Hex(0x8CA050), Skyline = Skyline.Forest,
        Undergrowth = Undergrowth.Toadstools
    };

    /// <summary>Doors on every storey, and no stairs to any of them.</summary>
    private static Setting Ruins() => Outside(103, Jungle, ink =>
    {
        Tone stone = Palette.Hex(0xB0A48C), far = Palette.Mix(stone.Base, Jungle.Far, 0.55f);
        for (int i = 0; i < 4; i++)
        {
            // Pillars stand 190 apart and an arch is centred 95 further on, halfway to the next
            // one. A pillar takes 26 of that, which leaves 69 for the arch's 68. The last pillar
            // has no neighbour, hence no arch.
            float x = 1640 + i * 190, foot = 790 - i * 8;
            CutStone.Lay(ink, new(new(x - 26, 560), new(x + 26, 560), new(x + 28, foot), new(x - 28, foot)), far, Bond.Ashlar, 46);
            if (i < 3)
                CutStone.Arch(ink, x + 95, 560, 68, 44, far, 7);
        }
        for (int i = 0; i < 4; i++)
        {
            // Each storey is 180 high but stands only 176 above the one below: the feet lie at
            // 880, 704, 528 and 352, and the overlap of 4 closes the joint. The sides move in by
            // 110 and 90 a storey, which makes the steps.
            float left = 480 + i * 110, foot = 880 - i * 176;
            Block(ink, left, 1300 - i * 90, foot - 180, foot, 170 - i * 30, stone.Lighter(i * 0.1f), Bond.Giant, 90);
            // The lowest door is in the middle at 960. Above it the side alternates and the offset
            // shrinks with the wall: 150 - 40 = 110 gives 1070, then come 890 and 990.
            Gate(ink, 960 + (i % 2 * 2 - 1) * (i == 0 ? 0 : 150 - i * 40), foot, 52, 130, Palette.Hex(0x2E2A30), stone.Lighter(0.4f));
            ink.Foliage(Form.Oval(left + 40 + i % 2 * 380, foot - 176, 110, 30), Jungle.Leaf, 34, Medium);
        }
        // Somebody has tried, with a ladder that is too short.
        using (ink.Posed(620, 930, 12))
        {
            foreach (float x in new[] { -30f, 30 })
                BuildingParts.Beam(ink, x, 0, x, -170, 7);
            for (float y = -30; y > -170; y -= 40)
                BuildingParts.Beam(ink, -30, y, 30, y, 5);
        }
        foreach (var (x, y, height) in new[] { (1560f, 900f, 170f), (1760f, 960f, 380f), (2040f, 1040f, 240f) })
            Halls.Column(ink, x, y, height, stone.Base);
        Land.Rock(ink, 1900, 1060, 150, stone);
        Plants.Tree(ink, 250, 960, 620, Jungle.Leaf, Oak, 0.05f);
        Trunk(ink, 2440, Palette.Hex(0x2C3024));
        QuestPlaces.Canopy(ink, Palette.Shade(Jungle.Leaf));
    }, light => light.Shaft(Form.Poly(1300, 80, 1560, 80, 1200, 1100, 600, 1100), Palette.Candle, 0.12f, 26, true),
        road: new(Paving.Slabs, 960, 880, 90));

    private static Setting ToxicTree() => Outside(106, Poison, ink =>
    {
        // Only the ink callback knows this middle. The lamp and the haze below write 980 out again
        // and have to follow when it changes.
        const float x = 980;
        Tone bark = Palette.Hex(0x6A5250);
        foreach (var (at, size, haze) in new[] { (1620f, 260f, 0.5f), (1900f, 340f, 0.35f), (380f, 380f, 0.25f), (2150f, 480f, 0.15f) })
            Plants.Tree(ink, at, 780 + size * 0.2f, size, Poison.Leaf, Dead, haze);
        Puddle(ink, x - 60, 930, 620, 70);
        Puddle(ink, 1900, 990, 300, 40);
        var trunk = Form.Blob(x - 440, 920, x - 250, 800, x - 200, 520, x - 280, 270, x - 620, 110, x - 300, 130, x - 140, -30, x + 160, -30, x + 270,
            140, x + 760, 90, x + 300, 280, x + 190, 520, x + 230, 800, x + 440, 930, x + 190, 890, x + 30, 940, x - 170, 890);
        ink.Paint(trunk, bark, new(8, 50, 9, 0.6f));
        using (ink.Within(trunk))
            ink.Strands(Form.Line(x - 260, 100, x - 180, 500, x - 330, 900), Form.Line(x + 250, 100, x + 170, 500, x + 320, 900), 13, 8, bark.Dark);
        ink.Eye(x - 80, 440, 58, Palette.Fel, bark, 0.45f, -14);
        ink.Eye(x + 76, 430, 46, Palette.Fel, bark, 0.3f, 16);
        ink.Paint(Form.Blob(x - 10, 470, x + 26, 520, x + 120, 560, x + 10, 566, x - 34, 530), bark.Lighter(0.2f), Large);
        ink.Maw(Form.Blob(x - 140, 640, x - 60, 606, x + 60, 616, x + 130, 660, x + 100, 800, x, 850, x - 110, 790), 6, 3, 44, 7);
        // Plain arithmetic scatters the drips, without dice. The first four hang at 330 to 660 and
        // the others at 1280 to 2190, which keeps the face round 980 free. The remainder by 260
        // keeps the second value between 300 and 559, for instance 437 for the second drip.
        for (int i = 0; i < 12; i++)
            Drip(ink, i < 4 ? 330 + i * 110 : 760 + i * 130, 300 + i * 137 % 260);
        QuestPlaces.Canopy(ink, Poison.Leaf);
        Trunk(ink, 2460, Palette.Hex(0x24281E));
    }, light =>
    {
        light.Lamp(980, 700, 1100, Palette.Hex(0x90B848), 0.6f);
        light.Haze(980, 900, 900, Palette.Fel, 0.2f, 0.3f);
    }, road: new(Paving.Planks, 1000, 900, 110));

    private static void Puddle(Ink ink, float x, float y, float radius, float depth)
    {
        ink.Paint(Form.Oval(x, y, radius, depth).Wobble((int)x, 14, 80), Palette.Hex(0x8CC048), Large);
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Oval(x + (i - 2.5f) * radius * 0.32f, y + i % 2 * 18 - 8, 14 + i % 3 * 7, 10 + i % 3 * 5), Palette.Hex(0xCBEE88), Fine);
    }

    /// <summary>
    /// The drop hangs on a thread from y 60 and its neck is at y - 110, so y must be greater than
    /// 170 or the outline folds over itself. ToxicTree passes at least 300.
    /// </summary>
    private static void Drip(Ink ink, float x, float y) => ink.Paint(
        Form.Blob(x - 22, 60, x + 22, 60, x + 6, y - 110, x + 28, y - 14, x, y + 20, x - 28, y - 14, x - 6, y - 110), Palette.Fel, Medium);

    private static Setting Whirlwind() => Outside(115, new Land(Sky.Storm, Palette.Hex(0x7A8490), Palette.Hex(0x6E7A5E), Palette.Hex(0x9C9078))
    {
        Ambient = Palette.Hex(0x707480), Light = Palette.Hex(0x848C98), Leaf = Palette.Hex(0x56684A), Skyline = Skyline.Plain,
        Undergrowth = Undergrowth.Corn
    }, ink =>
    {
        Tone air = Palette.Hex(0x8C94A4), cloud = Palette.Hex(0x4C5468);
        // t climbs the funnel from 0 at the ground, y 900, to 1 at y 20; the last factor calms the
        // swaying to 0.6 at the top.
        static SKPoint Axis(float t) => new(1280 + 110 * MathF.Sin(t * 6) * (1 - t * 0.4f), 900 - 880 * t);
        // Half the width at t: 36 at the foot, about 152 halfway up and 516 at the top, since the
        // cube opens the funnel late.
        static float Half(float t) => 36 + 150 * t + 330 * t * t * t;
        float[] steps = [.. Enumerable.Range(0, 25).Select(i => i / 24f)];
        // The outline goes up the left edge and comes back down the right one, which makes a
        // single loop. With both edges read upwards its sides would cross.
        ink.Paint(Form.Of([.. steps.Select(t => Axis(t) - new SKPoint(Half(t), 0)), .. steps.Reverse()
            .Select(t => Axis(t) + new SKPoint(Half(t), 0))],
            closed: true), air, new(7, 60, 12, 0.3f));
        for (float t = 0.04f; t < 1; t += 0.034f)
        {
            var (middle, half) = (Axis(t), Half(t) * ink.Dice.Range(0.9f, 1.25f) + 14);
            ink.Stroke(Form.Line(middle.X - half, middle.Y - 22, middle.X - half * 0.4f, middle.Y + 14, middle.X + half * 0.5f, middle.Y + 6,
                middle.X + half, middle.Y - 40), 8 + 10 * t, ink.Dice.Chance(0.5f) ? Palette.Moon : air.Dark);
        }
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(i * 430, i % 2 * 40 - 10, 330, 120).Tufts(i, 110, 26, round: true), cloud.Darker(i % 2 * 0.2f), Large);
        foreach (var (x, size) in new[] { (1130f, 90f), (1420f, 110f), (1280f, 130f) })
            ink.Paint(Form.Oval(x, 900, size * 1.3f, size * 0.5f).Tufts(2, 50, 14, round: true), Palette.Hex(0xB8AC94), Medium);
        // What flies casts no shadow. This switch does not end with a using as a pose does, so it
        // is turned back on before the trees are planted; otherwise they and the fence would be
        // painted without shadows too.
        ink.CastsShadows = false;
        using (ink.Posed(900, 520, -22))
            House.Paint(ink, 0, 0, new(150, 90, Palette.Hex(0xC8A078), Palette.Hex(0xA85A48)) { Depth = 70, Lean = 0.6f });
        // The inner shift is made inside the outer pose, so it is turned and halved as well. It
        // brings the point (256, 300) of the mount's drawing to 1640, 400; with the two poses
        // swapped it would land elsewhere.
        using (ink.Posed(1640, 400, 30, 0.5f))
        using (ink.Posed(-256, -300))
            Mounts.Paint(ink, 0);
        using (ink.Posed(1470, 690, 40))
            Props.Barrel(ink, 0, 0, 80, 100, Palette.Oak);
        ink.CastsShadows = true;
        foreach (var (x, y, size) in new[] { (420f, 900f, 340f), (2000f, 860f, 240f), (2280f, 980f, 460f) })
            using (ink.Posed(x, y, x < 1280 ? 14 : -14))
                Plants.Tree(ink, 0, 0, size, Palette.Hex(0x56684A), Poplar);
        Land.Fence(ink, -20, 640, 1120, 150, Palette.Walnut);
    }, light => light.Haze(1280, 880, 500, Palette.Hex(0xC8D0D8), 0.3f, 0.3f), ground: 840, road: new(Paving.Ruts, 1280, 880));

    /// <summary>The roofs of a town by night, seen from the highest of them.</summary>
    private static Setting Rooftops() => new(124, Palette.Hex(0x5C5C90), (ink, light) =>
    {
        (Sky.Night with { Sun = null }).Paint(ink, 900, 4);
        // Sun is null in the copied night, and this disc is painted instead. The first lamp and
        // haze below share its centre.
        ink.Paint(Form.Oval(1640, 330, 190, 190), Palette.Cream, Finish.Bare);
        foreach (var (x, y, radius) in new[] { (1570f, 280f, 42f), (1700f, 360f, 54f), (1610f, 430f, 26f), (1710f, 240f, 22f) })
            ink.Fill(Form.Oval(x, y, radius, radius * 0.9f), Palette.Fade(Palette.ParchmentDark, 0.4f));
        // Rows go from far to near: the feet start at 760, 910 and 1060, the houses grow, and
        // their haze falls from 0.5 to 0.3 to 0.1.
        for (int row = 0; row < 3; row++)
            for (float x = row * 90 - 60; x < 2600; x += ink.Dice.Range(220, 300) + row * 40)
            {
                var haze = Palette.Hex(0x544C8C);
                var (wall, roof) = (Palette.Mix(haze, Palette.Plaster, row * 0.22f), Palette.Mix(haze, Palette.Wine, 0.2f + row * 0.3f));
                float foot = 760 + row * 150 + ink.Dice.Range(0, 50);
                // Only the far row may get towers. The row is tested first, so nearer rows use up
                // no roll of the dice here.
                if (row == 0 && ink.Dice.Chance(0.4f))
                    House.Tower(ink, x, foot, 90, ink.Dice.Range(240, 330), wall, roof, 0, true, 0.5f);
                else
                    House.Paint(ink, x, foot, new(150 + row * 30, 120 + row * 20, wall, roof) { Lit = true, Haze = 0.5f - row * 0.2f, Depth = 90 });
            }
        Tone stone = Palette.Hex(0x8C84A0);
        Block(ink, 720, 1020, 300, 1040, 110, stone, Bond.Ashlar, 60);
        ink.Paint(Form.Poly(680, 310, 900, -20, 1160, 330), Palette.Wine, Large);
        ink.Paint(Form.Oval(870, 490, 116, 116), Palette.Brass, Large);
        ink.Paint(Form.Oval(870, 490, 94, 94), Palette.Candle, Medium);
        ink.Stroke(Form.Line(846, 412, 870, 490, 870, 490, 872, 430), 12, null, 0.6f, 0.6f);
        House.Shingles(ink, new(new(-40, 990), new(2600, 990), new(3100, 1480), new(-540, 1480)), Palette.Hex(0x70688C), 7);
        // Ridge tiles are 136 long at a step of 130, so they overlap by 6. They follow the
        // shingles to cover their upper edge at 990.
        for (float x = -30; x < 2600; x += 130)
            ink.Paint(Form.Box(x, 960, x + 136, 1014, 22), Palette.Hex(0x8C7088), Large);
        Block(ink, 1900, 2040, 800, 1080, 50, Palette.Hex(0x9A6460), Bond.Brick, 34);
        Props.SleepingCat(ink, 1980, 800, 150, Palette.Soot);
        Block(ink, -40, 260, 480, 1480, 90, Palette.Hex(0x342840), Bond.Brick, 64);
        light.Lamp(1640, 330, 1500, Palette.Hex(0x8888C8), 0.7f);
        light.Haze(1640, 330, 380, Palette.Moon, 0.3f);
        light.Lamp(1280, 1150, 1000, Palette.Hex(0x9890B8), 0.5f, 0.5f);
        Burn(light, Torchlight, 420, (870, 490));
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
    });

    /// <summary>Of the one who walks through the town only the legs fit into the picture.</summary>
    private static Setting GiantTown() => Outside(126, new Land(Sky.Evening, Palette.Hex(0x9A80A0), Palette.Hex(0x8A7A60), Palette.Hex(0xC0A080))
    {
        Ambient = Palette.Hex(0x766C7C), Leaf = Palette.Hex(0x6A7A4A), Skyline = Skyline.Downs
    }, ink =>
    {
        using (ink.Posed(1720, 790, 0, 1.5f))
            Landmarks.Leg(ink, Palette.Mix(Palette.Leaf, Palette.Hex(0x9A80A0), 0.5f), 560);
        // Tilt and roof come from x itself. 1980 leaves 6 by 7 and 0 by 3, so that house gets a
        // tilt of 3 and Clay; 1330 leaves 0 and 1, which gives -3 and Denim. Moving a house
        // sideways can therefore change its look.
        foreach (var (x, y, size) in new[] { (1980f, 820f, 0.7f), (1330f, 820f, 0.7f), (300f, 850f, 0.9f), (1540f, 880f, 0.9f), (2180f, 930f, 1.2f) })
            using (ink.Posed(x, y, x % 7 - 3, size))
                House.Paint(ink, 0, 0, new(150, 110, Palette.Plaster, x % 3 < 1 ? Palette.Clay : Palette.Denim) { Depth = 70, Lit = true });
        using (ink.Posed(560, 930, -24, 1, 0.6f))
            House.Paint(ink, 0, 0, new(190, 110, Palette.Plaster, Palette.Brick) { Depth = 70, Lean = 0.9f });
        using (ink.Posed(1000, 940, 0, 2.3f))
            Landmarks.Leg(ink, Palette.Leaf, 440);
        foreach (var (x, size) in new[] { (620f, 80f), (1240f, 100f), (1340f, 60f) })
            ink.Paint(Form.Oval(x, 940, size * 1.3f, size * 0.6f).Tufts(2, 44, 12, round: true), Palette.Hex(0xD0B898), Medium);
        ink.Flames(1680, 900, 100, 140);
        Block(ink, 2340, 2620, 760, 1480, -80, Palette.Hex(0x3C3040), Bond.Brick, 60);
    }, light => light.Lamp(1680, 850, 600, Hot, 0.6f), road: new(Paving.Cracks, 1380, 830, 60));

    /// <summary>A tree so near that it is only a dark edge of the picture.</summary>
    private static void Trunk(Ink ink, float x, Tone bark)
    {
        // The outline ends 200 right of x, so its right edge stays outside the picture only while
        // x is at least 2360. The callers pass 2440 to 2480.
        ink.Paint(Form.Blob(x - 330, 1480, x - 330, 1480, x - 130, 1200, x - 80, 700, x - 140, 260, x - 380, -30, x - 380, -30, x + 200, -30, x + 200,
            -30, x + 200, 1480, x + 200, 1480), bark, Large);
        ink.Strands(Form.Line(x - 140, 100, x - 50, 700, x - 160, 1400), Form.Line(x + 100, 100, x + 110, 700, x + 100, 1400), 7, 9, bark.Dark);
    }
}
