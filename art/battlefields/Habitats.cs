/*
 * Builds the home of each kind of pet, which Of chooses by number. Outside takes one callback for
 * the painting and, after it, one for the light; Light constructs its Setting directly and does
 * both in one. The callbacks go from far to near, because later paint covers earlier paint, and
 * the helpers draw single things at a given place or in coordinates of their own that a pose moves
 * and scales. Lights repeat painted positions by hand, so the two have to be changed together.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>Where pets come from: shadow, light, earth, fire and water.</summary>
internal static class Habitats
{
    /// <summary>
    /// The with expressions make altered copies of a sky, so the shared one stays as it is for
    /// others that use it.
    /// </summary>
    private static readonly Land Gloom = new(Sky.Night with { High = Palette.Hex(0x1E1A44), Low = Palette.Hex(0x7A5A9A) }, Palette.Hex(0x9A88C8),
        Palette.Hex(0x4A4468), Palette.Hex(0x7A7094))
    {
        Leaf = Palette.Hex(0x4E4478), Ambient = Palette.Hex(0x605C90), Light = Palette.Hex(0x8478B8), Skyline = Skyline.Forest,
        Undergrowth = Undergrowth.Toadstools
    },
        Heaven = new(Sky.Morning with { High = Palette.Hex(0x8AC4E0), Low = Palette.Hex(0xFFE8B8) }, Palette.Hex(0xE0CCB0), Palette.Hex(0xC4CE78),
            Palette.Hex(0xF4E2B0))
        { Leaf = Palette.Hex(0x9EB85C), Skyline = Skyline.Plain, Undergrowth = Undergrowth.Flowers },
        Earth = new(Sky.Noon, Palette.Hex(0xB8A890), Palette.Hex(0x7C8E48), Palette.Hex(0xC09A68))
        {
            Leaf = Palette.Hex(0x4E7E40),
            Skyline = Skyline.Downs
        },
        Fire = new(Sky.Evening with
        {
            High = Palette.Hex(0x50223A),
            Low = Palette.Hex(0xF08A48),
            Cloud = Palette.Hex(0xB05848),
            CloudShade = Palette.Hex(0x6A3040)
        }, Palette.Hex(0x8A5058), Palette.Hex(0x6E4648), Palette.Hex(0x9A7068))
        {
            Leaf = Palette.Hex(0x7A5040), Ambient = Palette.Hex(0x786470), Light = Palette.Hex(0xD07848), Skyline = Skyline.Needles
        };

    /// <summary>
    /// Anything outside 0 to 3, negative numbers included, ends at the seabed, so a wrong number
    /// gives a picture and no exception.
    /// </summary>
    public static Setting Of(int number) => number switch { 0 => Shadow(), 1 => Light(), 2 => Soil(), 3 => Flame(), _ => Reef.Seabed() };

    private static Setting Shadow() => Outside(240, Gloom, ink =>
    {
        Gloom.Trees(ink, 850, [(1500, 420, TreeKind.Dead), (1720, 300, TreeKind.Dead), (120, 560, TreeKind.Dead)], 0);
        // The crag has to come before the gate, whose opening is set into it, and the gate before
        // the eyes that look out of it.
        Land.Crag(ink, Form.Poly(300, 900, 330, 700, 440, 520, 560, 400, 700, 340, 860, 300, 1000, 380, 1090, 560, 1200, 700, 1260, 900).Wobble(5,
            14, 60), Palette.Hex(0x5A5080), Gloom.Leaf);
        Gate(ink, 800, 894, 170, 400, Palette.Hex(0x1A1430), Palette.Hex(0x7A70A0));
        foreach (var (x, y, size) in new[] { (730f, 700f, 15f), (880f, 650f, 18f), (800f, 800f, 12f), (900f, 790f, 10f) })
            foreach (int side in Sides)
                ink.Eye(x + side * size * 1.3f, y, size, Palette.Candle, Palette.InkNight, 0.3f);
        // The path starts just below the gate, whose foot is at (800, 894).
        Gloom.Trail(ink, Paving.Slabs, 110, 800, 900, 840, 980, 1050, 1090, 1500, 1200, 2100, 1270, 2760, 1290);
        // Three of these caps glow, by way of the lights below: those at x 1360, 220 and 1980.
        foreach (var (x, y, size, cap) in new[]
        {
            (1360f, 900f, 170f, 0x8A6AC0u), (1470f, 930f, 120f, 0x5E7AC0u), (220f, 1010f, 300f, 0x8A6AC0u), (80f, 1050f, 200f, 0xA86AA8u),
            (1980f, 960f, 220f, 0x5E7AC0u)
        })
            Toadstool(ink, x, y, size, Palette.Hex(cap));
        // The bough narrows from 30 at the trunk to 6 at its tip. It is painted before the tree at
        // the same x, so that the trunk covers the joint.
        ink.Paint(Form.Ribbon(Form.Line(2420, 520, 2260, 400, 2060, 350, 1850, 372).Resample(20), t => 30 - 24 * t), Palette.Hex(0x7A5336), Large);
        Plants.Tree(ink, 2420, 1060, 900, Gloom.Leaf, TreeKind.Dead);
        // They sleep upside down. One of them cannot see the point.
        foreach (var (x, y, turn) in new[] { (1900f, 376f, 180f), (2170f, 392f, 180f), (2040f, 340f, 0f) })
            Features.Put(ink, Folk.Bat, new Beast(1, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, x, y, 0.28f, turn);
    }, light =>
    {
        // Each light lies inside a cap. For the first, size 170 on y 900, the cap reaches from
        // about 795 up to 706, and the light is at 760.
        Burn(light, Palette.Hex(0x9A78E0), 330, (1360, 760), (220, 760), (1980, 780));
        // The remainder scatters the wisps without dice: 3 gives 201 and so y 821, while 4 gives
        // 268, wraps to 8 and lands on 628.
        for (int i = 0; i < 10; i++)
            light.Haze(160 + i * 250, 620 + i * 67 % 260, 30, Palette.Witch, 0.6f);
        light.Haze(1280, 940, 1300, Palette.Hex(0x8A70C8), 0.2f, 0.16f);
    }, stage: false);

    public static void Toadstool(Ink ink, float x, float y, float size, Tone cap)
    {
        // The shadow is cast before the pose begins, so it takes size directly and does not tilt
        // with the stalk.
        ink.CastShadow(x + size * 0.1f, y, size * 0.4f, size * 0.06f);
        // What follows is drawn for a size of 100 with the foot at the origin. A size of 170
        // scales it by 1.7, and the top at -114 ends up 194 above y.
        using var _ = ink.Posed(x, y, ink.Dice.Around(0, 7), size / 100);
        ink.Paint(Form.Blob(-13, 2, -13, 2, -7, -30, -9, -66, 9, -66, 8, -30, 15, 2, 15, 2), Palette.Hex(0xA8A0C8), Medium);
        ink.Paint(Form.Oval(0, -62, 46, 10), Palette.Hex(0xC8BCE0), Fine);
        // The gills fan out from the stalk, from 2 to 9.6 per step, and the square lifts the outer
        // ones so that they stay on the pale underside.
        for (int gill = -4; gill <= 4; gill++)
            ink.AddStroke(Form.Line(gill * 2, -63, gill * 9.6f, -55 - gill * gill * 0.3f), 3);
        // The gills have to be on the picture before the hat is painted, since it covers their
        // upper ends.
        ink.FlushStrokes(cap.Dark);
        var hat = Form.Blob(-50, -62, -50, -62, -36, -98, 0, -114, 36, -98, 50, -62, 50, -62, 0, -66);
        ink.Paint(hat, cap, Large);
        foreach (var (aside, up, half) in new[] { (-26f, 82f, 6f), (0f, 98f, 8f), (24f, 78f, 7f), (-4f, 74f, 4f) })
            ink.Fill(Form.Oval(aside, -up, half, half * 0.7f), Palette.Hex(0xE4D8FF));
    }

    /// <summary>Meadows that float above the clouds.</summary>
    private static Setting Light() => new(241, Heaven.Ambient, (ink, light) =>
    {
        // Sky, islands, clouds and the near meadow follow in this order, so the clouds drift in
        // front of the islands and the meadow hides the lower rows of clouds.
        Heaven.Sky.Paint(ink, 900, 5);
        foreach (var (x, y, size) in new[] { (600f, 400f, 0.62f), (1560f, 330f, 0.45f) })
            Island(ink, x, y, size);
        CloudSea(ink);
        ink.Paint(Form.Blob(-40, 1480, -40, 1480, -40, 900, 300, 850, 900, 870, 1300, 820, 1700, 730, 2100, 720, 2600, 790, 2600, 1480, 2600, 1480),
            Heaven.Near, new(6, 0, 8, 0));
        Plants.Meadow(ink, new(20, 910, 2540, 1430), 330, Heaven.Near, 25);
        Heaven.Trail(ink, Paving.Slabs, 60, 1930, 790, 1840, 890, 1560, 1030, 1100, 1150, 500, 1230, -200, 1250);
        // The two columns on the right carry the beam that follows, the two on the left are broken
        // off shorter.
        foreach (var (x, y, height) in new[] { (1500f, 830f, 250f), (1640f, 800f, 300f), (2230f, 800f, 360f), (2420f, 850f, 430f) })
            Halls.Column(ink, x, y, height, Palette.Hex(0xF4EAD4));
        // The beam slopes with its columns, whose tops are at 440 and 420, and its lower edge lies
        // some 20 to 30 below them. Painted afterwards, it hides both ends.
        ink.Paint(Form.Poly(2170, 420, 2490, 398, 2494, 446, 2174, 466).Wobble(1, 3, 60), Palette.Hex(0xF8EEDA), Large);
        ink.Paint(Form.Poly(1430, 850, 1560, 800, 1580, 836, 1452, 888), Palette.Hex(0xE8DCC4), Medium);
        // Shrine draws around x 1280, so this shift centres it on 1930, where the path begins and
        // the haze below is set.
        using (ink.Posed(650, -70))
            Shrine(ink);
        Heaven.Trees(ink, 940, [(150, 620, TreeKind.Apple), (2480, 300, TreeKind.Apple)], 0.1f);
        Heaven.Trees(ink, 880, [(1130, 200, TreeKind.Poplar), (1040, 160, TreeKind.Poplar)], 0.2f);
        // Counting them does not help against insomnia up here either: they drift off.
        foreach (var (x, y, size) in new[] { (800f, 660f, 0.34f), (1010f, 550f, 0.26f), (1220f, 640f, 0.22f) })
        {
            Features.Put(ink, Farmyard.Ram, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, x, y, size);
            // Five puffs hide the sheep's feet, largest in the middle: 150, 128 and 62 before
            // scaling. The squares also lower the outer ones a little.
            for (int i = -2; i <= 2; i++)
                Features.Puff(ink, x + i * 130 * size, y + 14 + i * i * 3, (150 - i * i * 22) * size, Palette.Cream);
        }
        Heaven.Verge(ink);
        Heaven.Air(light, 0.4f);
        light.Haze(1930, 480, 420, Palette.Hex(0xFFF0B8), 0.2f);
    });

    /// <summary>
    /// The front bank is painted right after this, and it relies on the sky of Heaven already being
    /// there to drift over.
    /// </summary>
    private static void CloudSea(Ink ink)
    {
        // Five rows from back to front. Every second one starts 90 further right, and each step is
        // at least 120, so the inner loop always ends.
        for (int row = 0; row < 5; row++)
            for (float x = -100 + row % 2 * 90; x < 2700; x += ink.Dice.Range(120, 260))
            {
                // Rows nearer the viewer lie 44 lower and have a base radius 26 larger, from 70 to
                // 174, which the dice vary by 0.8 to 1.3.
                float r = (70 + 26 * row) * ink.Dice.Range(0.8f, 1.3f), y = 700 + row * 44;
                // The shaded oval comes first and 12 lower, so only its rim shows beneath the
                // lighter one.
                ink.Fill(Form.Oval(x, y + 12, r * 1.5f, r * 0.62f), Palette.Mix(Heaven.Sky.CloudShade, Heaven.Sky.Low, 0.5f - row * 0.08f));
                ink.Fill(Form.Oval(x - r * 0.1f, y, r * 1.42f, r * 0.54f), Palette.Mix(Heaven.Sky.Cloud, Heaven.Sky.Low, 0.6f - row * 0.12f));
            }
    }

    /// <summary>
    /// The origin is the middle of the turf: rock hangs down to 300 below it, and tree and tower
    /// stand at 6. A size of 0.62 scales all of it.
    /// </summary>
    private static void Island(Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size);
        var rock = Form.Poly(-300, 0, -240, 70, -190, 80, -130, 190, -70, 180, -10, 300, 50, 190, 110, 200, 170, 90, 240, 70, 300, 0);
        ink.Paint(rock, Palette.Hex(0xC8B4A4), Large);
        // The shade repeats the right-hand corners of the rock and has to be changed along with
        // them, or it would stick out.
        ink.Fill(Form.Poly(40, 0, 300, 0, 240, 70, 170, 90, 110, 200, 50, 190, -10, 300, 20, 120), Palette.Fade(Palette.Hex(0x8E7E92), 0.4f));
        // The turf is wider than the rock, 316 against 300, and covers its flat upper edge.
        ink.Paint(Form.Oval(0, 0, 316, 44).Tufts(2, 30, 12, 0, 1, p => p.Y > 10), Heaven.Near, Large);
        Plants.Tree(ink, -120, 6, 230, Heaven.Leaf, TreeKind.Oak, 0.2f);
        House.Tower(ink, 110, 6, 80, 150, Palette.Hex(0xE4D8C4), Palette.Hex(0x7A9AC0), 0, true, 0.2f);
    }

    /// <summary>An oak with tenants, and the burrows of those who could not afford it.</summary>
    private static Setting Soil() => Outside(242, Earth, ink =>
    {
        Tone clay = Palette.Hex(0xB07850);
        Land.Crag(ink, Form.Poly(1620, 930, 1660, 800, 1760, 720, 1800, 600, 1960, 500, 2150, 470, 2240, 350, 2420, 300, 2600, 320, 2600, 940)
            .Wobble(3, 16, 60), clay, Palette.Hex(0x6E9A48));
        // The grass follows the upper edge of the crag just painted and lies over it like a cap.
        ink.Paint(Form.Blob(1780, 610, 1950, 486, 2140, 456, 2230, 340, 2420, 282, 2620, 300, 2620, 380, 2420, 350, 2280, 420, 2180, 530, 1970, 560),
            Earth.Near, Medium);
        Earth.Trees(ink, 460, [(2060, 190, TreeKind.Birch)], 0.06f);
        // Each burrow has a foot, a half width and a height, from which the arch and the eyes are
        // worked out, so a row can be changed by itself.
        foreach (var (x, foot, half, height) in new[] { (1900f, 930f, 84f, 200f), (2290f, 934f, 110f, 250f), (2110f, 720f, 56f, 120f) })
        {
            ink.Paint(CutStone.Opening(x, foot, half, height), Palette.Hex(0x3A241E), Large);
            // The arch is centred half a width below the top of the opening. For the first burrow
            // that is 930 - 200 + 84 = 814, with the top at 730.
            CutStone.Arch(ink, x, foot - height + half, half, 24, clay.Lighter(0.4f), 9);
            foreach (int side in Sides)
                ink.Eye(x + side * half * 0.26f, foot - height * 0.45f, half * 0.2f, Palette.Ochre, Palette.InkNight, 0.3f);
        }
        Earth.Trail(ink, Paving.Ruts, 50, 760, 900, 780, 980, 1020, 1090, 1500, 1190, 2100, 1250, 2760, 1270);
        ink.CastShadow(780, 910, 420, 40);
        // GreatOak draws around x 1280. Scaled by 1.08 and shifted, its middle comes to 1382 - 620
        // = 762 and its foot to about 918, and the door at 764 and the windows after it are set to
        // match.
        using (ink.Posed(-620, -60, 0, 1.08f))
            GreatOak(ink);
        House.Doorway(ink, 764, 912, 46, 150, Palette.Brick, Palette.Pine, true);
        foreach (var (x, sill) in new[] { (730f, 650f), (806f, 560f) })
            BuildingParts.Pane(ink, x, sill, 20);
        Features.Put(ink, Farmyard.Hedgehog, new Beast(0, Mood.Calm, ink.Dice), 1290, 980, 0.36f);
        // The x is also used as the first figure of the wobble, so the mounds do not share one,
        // and moving a mound may change its outline too.
        foreach (var (x, y, size) in new[] { (1430f, 940f, 60f), (1540f, 990f, 84f), (330f, 1010f, 90f) })
            ink.Paint(Form.Blob(x - size, y, x - size, y, x - size * 0.5f, y - size * 0.6f, x, y - size * 0.8f, x + size * 0.6f, y - size * 0.56f,
                x + size, y, x + size, y).Wobble((int)x, 5, 30), Palette.Hex(0x7A5438), Medium);
        foreach (var (x, y, size) in new[] { (500f, 960f, 80f), (560f, 980f, 54f), (1010f, 930f, 60f) })
            GameIcon.On(ink, Sign.Mushroom, x, y - size * 0.4f, size);
    }, light => Burn(light, Palette.Hex(0xD08848), 300, (764, 820)), stage: false);

    /// <summary>Lava falls over a cliff. For some it is a bathing-place.</summary>
    private static Setting Flame() => Outside(243, Fire, ink =>
    {
        Tone rock = Palette.Hex(0x6A4850);
        Land.Crag(ink, Form.Poly(-40, 940, -40, 130, 200, 160, 380, 120, 560, 220, 900, 240, 1010, 330, 1120, 560, 1200, 620, 1280, 900).Wobble(3,
            14, 60), rock);
        // The outline serves twice, as the lava's shape and as the clip for its streaks, so the
        // two cannot drift apart.
        var fall = Form.Blob(600, 214, 600, 214, 780, 226, 780, 226, 800, 500, 850, 700, 900, 900, 900, 900, 520, 900, 520, 900, 570, 680, 590, 480);
        QuestPlaces.Lava(ink, fall, 0);
        using (ink.Within(fall))
            for (int i = 0; i < 54; i++)
            {
                // A streak may begin above the lip or run to 1060, well past the foot at 900. The
                // clip cuts off both.
                float aside = ink.Dice.Around(0, 150), top = ink.Dice.Range(170, 760), length = ink.Dice.Range(120, 300);
                // The streaks spread as they fall: aside counts half at y 210 and in full at 710.
                // With aside 100, that leads from x 740 to 790.
                float At(float y) => 690 + aside * (0.5f + (y - 210) / 1000);
                ink.Stroke(Form.Line(At(top), top, At(top + length / 2), top + length / 2, At(top + length), top + length), ink.Dice.Range(6, 17),
                    i % 3 == 0 ? Palette.Brick : Palette.Candle);
            }
        // Two rocks flank the lip, which lies between x 600 and 780, and hide where the fall
        // begins.
        foreach (var (x, size) in new[] { (580f, 90f), (806f, 110f) })
            Land.Rock(ink, x, 250, size, rock);
        Fire.Trees(ink, 850, [(1480, 240, TreeKind.Dead), (1640, 170, TreeKind.Dead)], 0);
        // The pool is painted after the fall and covers its lower edge, and the rocks on the bank
        // in turn cover the pool's.
        QuestPlaces.Lava(ink, Form.Blob(420, 880, 420, 880, 980, 876, 1500, 900, 2000, 880, 2620, 920, 2620, 920, 2620, 1050, 2620, 1050, 2000, 990,
            1400, 1010, 800, 1000, 430, 960).Wobble(2, 9, 90), 150);
        foreach (var (x, y, size) in new[] { (330f, 960f, 220f), (500f, 1000f, 120f), (1230f, 1010f, 80f), (2430f, 1100f, 200f),
            (1760f, 960f, 190f) })
            Land.Rock(ink, x, y, size, rock);
        Features.Put(ink, Wildlife.Salamander, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, 2130, 1040, 0.62f);
        Parasol(ink, 2330, 1050);
        Wayside.Fissures(ink);
    }, light =>
    {
        // The first lamp follows the fall and the second the pool, while the haze lies where the
        // one meets the other.
        light.Lamp(700, 560, 1000, Palette.Hex(0xE07038), 0.8f);
        light.Lamp(1280, 960, 1500, Palette.Hex(0xE07038), 0.7f, 0.4f);
        light.Haze(700, 880, 380, Palette.Ember, 0.4f, 0.5f);
    }, rocky: true, stage: false);

    private static void Parasol(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 60, 10);
        // The pole's foot is the origin and the whole parasol leans by 9 degrees around it; the
        // shadow above stays level.
        using var _ = ink.Posed(x, y, 9);
        BuildingParts.Beam(ink, 0, 0, 0, -400, 8);
        // The cloth comes after the pole and hides its upper end at -400.
        var cloth = Form.Blob(-210, -330, -210, -330, -130, -420, 0, -456, 130, -420, 210, -330, 210, -330, 140, -350, 70, -330, 0, -350, -70, -330,
            -140, -350);
        ink.Paint(cloth, Palette.Linen, Large);
        // The wedges start above the cloth, end below its hem and reach 10 past the right edge, so
        // they need the clip. Their paint touches the edge, which is why the outline is drawn once
        // more afterwards.
        using (ink.Within(cloth))
            foreach (var (left, right) in new[] { (-140f, -70f), (0f, 70f), (140f, 220f) })
                ink.Fill(Form.Poly(0, -460, left, -320, right, -320), Palette.Brick);
        ink.Contour(cloth, 6);
    }

    /// <summary>Three round steps and a column, on which a star rests.</summary>
    private static void Shrine(Ink ink)
    {
        Tone marble = Palette.Hex(0xF0E4CC);
        // The widest step comes first, so that each narrower one lies on top of it.
        foreach (var (y, half) in new[] { (890f, 270f), (856f, 200f), (822f, 130f) })
        {
            // The darker oval, 26 lower, shows below the light one as the side of the step.
            ink.Paint(Form.Oval(1280, y + 26, half, half * 0.17f), marble.Darker(0.5f), Large);
            ink.Paint(Form.Oval(1280, y, half, half * 0.17f), marble, Medium);
        }
        // The column stands slightly in front of the middle of the top step, 830 against 822, and
        // ends at 570, where the star begins.
        Halls.Column(ink, 1280, 830, 260, Palette.Hex(0xF4EAD4));
        GameIcon.On(ink, Sign.Experience, 1280, 480, 230);
    }

    /// <summary>Roots, a furrowed trunk and boughs that reach into the crown.</summary>
    private static void GreatOak(Ink ink)
    {
        Tone bark = Palette.Hex(0x8A5E3C);
        // This dark foliage is the far side of the crown. It has to come before the boughs, as the
        // lighter clumps at the end have to come after them.
        ink.Foliage(Form.Oval(1280, 380, 400, 170), Palette.Hex(0x3A6234), 46, Large);
        foreach (int side in Sides)
        {
            // The bough thins from 46 to 20 on its way out, and the root below it from 46 to 8.
            // Both start inside the trunk, which is painted next and covers their thick ends.
            ink.Paint(Form.Ribbon(Form.Line(1280 + side * 30, 640, 1280 + side * 140, 520, 1280 + side * 290, 420).Resample(14), t => 46 - 26 * t),
                bark, Large);
            ink.Paint(Form.Ribbon(Form.Line(1280 + side * 60, 800, 1280 + side * 160, 872, 1280 + side * 290, 900).Resample(14), t => 46 - 38 * t),
                bark, Large);
        }
        ink.Paint(Form.Blob(1110, 906, 1110, 906, 1176, 780, 1196, 600, 1210, 330, 1350, 330, 1364, 600, 1386, 780, 1450, 906, 1450, 906, 1280, 916),
            bark, new(7, 30, 7, 0.6f));
        // The squares make the outer furrows begin and end lower: the middle one runs from 440 to
        // 700, the outermost from 496 to 804, following the flare of the trunk.
        for (int i = -2; i <= 2; i++)
            ink.AddStroke(Form.Line(1280 + i * 24, 440 + i * i * 14, 1286 + i * 26, 580, 1278 + i * 34, 700 + i * i * 26), 6, 0.3f, 0.3f);
        ink.FlushStrokes(Palette.Hex(0x5A3A26));
        // The six clumps cover the top of the trunk and the ends of the boughs.
        foreach (var (x, y) in new[] { (970f, 380f), (1590f, 380f), (1120f, 270f), (1440f, 270f), (1280f, 210f), (1280f, 340f) })
            ink.Foliage(Form.Oval(x, y, 190, 120), Earth.Leaf, 46, Large);
    }
}
