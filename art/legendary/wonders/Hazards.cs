/*
 * Paints three dangers that fill the room: a pit with something in it, a lava flow with furniture
 * afloat, and a lake. The pit has its own background, painted by Pit in room coordinates; its
 * creature is made of moving parts placed from the middle of the hole. Lava and lake share the
 * outline from Pool and have two tableaux each, one for the surface and one for what floats or
 * rises. For floating things the local zero line is the surface, which Ripple marks. Painters work
 * from back to front, and a pose or clip held by using ends with its scope.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The rooms that nobody passes by.</summary>
internal static class Hazards
{
    /// <summary>
    /// The middle of the hole in room coordinates. It serves as the origin of the Wonder and as the
    /// centre of the rings in Pit, which keeps the creature in its hole.
    /// </summary>
    private const float PitX = 1280, PitY = 700;

    private static readonly SKColor Melt = Palette.Hex(0xF0702C), Water = Palette.Hex(0x23586E);
    private static readonly Tone Climber = Palette.Hex(0x8A62A8);

    /// <summary>
    /// The still part is empty because the hole itself belongs to the room's background. The face
    /// lies 150 below the centre, and the arms start inside the hole on either side and bend
    /// outwards.
    /// </summary>
    public static Wonder Hole { get; } = new(PitX, PitY, new Tableau(_ => { },
        new(Stir.Wag, -330, 250, ink => Tentacle(ink, -1)), new(Stir.Sway, 350, 240, ink => Tentacle(ink, 1)), new(Stir.Breathe, 0, 150, Face),
        Drop(-140, -220, 9, Palette.Stone), Drop(210, -190, 7, Palette.Stone)))
    {
        Room = new(2560, 1440, () => Studio.Background(2560, 1440, 2, Palette.Hex(0x585070), Pit)) { IsOpaque = true }
    };

    /// <summary>The lava, and the furniture by which one crosses it.</summary>
    public static Wonder Lava { get; } = new(1280, 1080,
        new Tableau(Flow, Fire(-760, -60, 130, 210), Fire(690, -80, 150, 250), Fire(-150, -110, 80, 120), Fire(860, 30, 110, 160),
            Bubble(-560, 0, 20, Palette.Candle), Bubble(230, -40, 15, Palette.Candle), Bubble(560, 10, 24, Palette.Ember)),
        new Tableau(_ => { }, new(Stir.Bob, 30, -104, Cushion), new(Stir.Bob, 380, -30, Table), new(Stir.Bob, -400, 0, Sofa)))
    {
        Lamp = (0, 0, 1500, Palette.Hex(0xE0B070))
    };

    /// <summary>The lake as it lies there, and what rises with the water, painted at the height of the lake.</summary>
    public static Wonder Lake { get; } = new(1280, 1080,
        new Tableau(Shore, new MovingPart(Stir.Sway, 470, -60, Gauge)),
        new Tableau(Crest, new(Stir.Drift, -400, -150, Angler), new(Stir.Bob, 150, -166, ink => ink.Duck(0, 0)),
            new(Stir.Drift, -430, 0, ink => Fish(ink, Palette.Ember, 1)), new(Stir.Drift, 680, 150, ink => Fish(ink, Blood, -0.9f)),
            Bubble(-330, -60, 16, Foam), Bubble(280, 10, 11, Foam), Bubble(-660, -50, 20, Foam)))
    {
        Lamp = (0, -200, 1500, Palette.Hex(0x88A8B0))
    };

    /// <summary>One looks down a shaft, ring after ring.</summary>
    private static void Pit(Ink ink, LightMap light)
    {
        Tone stone = Palette.Hex(0x867888);
        ink.Fill(Form.Box(0, 0, 2560, 1440), Palette.Shade(stone.Base, 1.4f));
        // The floor is a grid of 14 by 8 slabs that grow towards the viewer: the spacing is 200 at
        // the top and 328 at the bottom. The last line falls at -40 + 1040 + 576 = 1576, beyond
        // the lower edge at 1440, so no bare strip remains.
        Stonework.Blocks(ink, (u, v) => new(1280 + (u - 7) * (200 + v * 16), -40 + v * 130 + v * v * 9), new(14, 8), new(1.2f, 0.8f), _ => stone);
        // The darkness is a little smaller than the outer ring, 730 against 760, so its edge
        // vanishes under the stones. Inside the innermost ring it stays visible as the depth.
        ink.Fill(Form.Oval(PitX, PitY, 730, 430), Dark);
        // Below the fifth ring it is too dark to see any.
        for (int ring = 4; ring >= 0; ring--)
        {
            // Each ring is 0.85 times the size of the one above and ends inwards at 0.86 of its
            // own, so ring 0 stops at 0.86 where ring 1 starts at 0.85, and a thin dark joint
            // remains.
            float outer = MathF.Pow(0.85f, ring), inner = outer * 0.86f;
            int count = 20 - ring;
            for (int i = 0; i < count; i++)
            {
                // Every ring is turned by half a block more per step down, so that the joints do
                // not line up. The block takes up 96 hundredths of its share; the rest is the gap
                // to the next.
                float from = (i + ring * 0.5f) * MathF.Tau / count, to = from + MathF.Tau / count * 0.96f, middle = (from + to) / 2;
                // Only the uppermost stones vary in length, up to 12 hundredths outwards, which
                // makes the rim ragged without opening gaps below.
                float reach = ring == 0 ? outer * ink.Dice.Range(1, 1.12f) : outer;
                var block = Form.Of([At(from, reach), At(middle, reach), At(to, reach), At(to, inner), At(middle, inner), At(from, inner)], true);
                Tone tone = Palette.Mix(ring == 0 ? stone.Light : stone.Base, Dark, ring * 0.125f + ink.Dice.Range(0, 0.1f));
                ink.Paint(block, tone, new(6 * outer, 12 * outer, 4 * outer, 0));
            }
        }
        // The ladder ends after four rungs.
        foreach (float x in new[] { 1480f, 1600 })
            ink.Rod(Palette.Pine, 9, x + 40, 210, x + 20, 310, x - 20, 440, x - 50, 540 - x % 70);
        for (int i = 0; i < 4; i++)
            ink.Plank(1486 - i * 20, 290 + i * 58, 1640 - i * 20, 312 + i * 58, Palette.Oak);
        // All that stands about stands on the rim, where a tall window sees it too.
        foreach (var (x, y, size) in new[] { (765f, 1000f, 70f), (850, 1032, 70), (1810, 1090, 90), (706, 440, 66) })
            ink.CastShadow(x + size * 0.4f, y - 2, size * 1.3f, size * 0.3f, 0.7f);
        // The shadows above use a list of their own, so boots, rat and candle have to be moved in
        // both places.
        ink.Boot(765, 1000, 64, Palette.Leather);
        ink.Boot(850, 1032, 64, Palette.Leather);
        ink.Rat(1810, 1090, 130);
        // Candle returns the place of its flame, and lamp and haze take it from there, so the
        // light follows when the candle is moved.
        var flame = Props.Candle(ink, 706, 440, 130);
        light.Lamp(flame.X, flame.Y, 1100, Palette.Hex(0xC88420), 0.8f);
        light.Haze(flame.X, flame.Y, 200, Palette.Ember, 0.4f);
        light.Lamp(1900, 360, 800, Palette.Hex(0x9080A0), 0.5f);
        light.Haze(PitX, PitY + 60, 460, Palette.Witch, 0.3f, 0.6f);
        light.Gloom(1280, 1500, 1400, 0.5f, 0.3f);

        // Smaller rings are also set lower, by 90 times what they lack in size: ring 4, at 0.52,
        // sinks by 43. So one seems to look into the shaft at a slant and not straight down.
        static SKPoint At(float angle, float size) =>
            new(PitX + MathF.Cos(angle) * 760 * size, PitY + 90 * (1 - size) + MathF.Sin(angle) * 450 * size);
    }

    private static void Face(Ink ink)
    {
        ink.Paint(Form.Oval(0, -70, 220, 150), Climber.Darker(0.4f), new(8, 30, 8, 0.4f));
        foreach (var (x, y, size) in new[] { (-86f, -110f, 50f), (60, -124, 62), (150, -70, 28), (-160, -60, 24) })
            ink.Eye(x, y, size, Palette.Fel, Climber.Darker(0.6f), 0.12f, 0, 0, -0.1f, slit: true);
        ink.Maw(Form.Blob(-130, -26, -130, -26, 0, -30, 126, -30, 126, -30, 60, 46, -60, 46), 7, 5, 26);
    }

    /// <summary>
    /// The sign of side mirrors the arm, as it multiplies each x of the spine.
    /// </summary>
    private static void Tentacle(Ink ink, int side)
    {
        var spine = Form.Line(-side * 220, -150, 0, -90, side * 110, -170, side * 120, -330, side * 210, -410, side * 270, -350).Resample(50);
        // The arm swells from 18 at its root to about 53 at t = 0.14 and tapers to 3.5 at the tip.
        // It must not reach zero before the end, hence 1.06 and not 1.
        ink.Paint(Form.Ribbon(spine, t => 58 * MathF.Min(1, 0.3f + t * 5) * (1.06f - t)), Climber, Smooth);
        // Eight suckers, from 0.22 to 0.815, shrinking with the arm from 21 to about 7.
        for (float t = 0.22f; t < 0.85f; t += 0.085f)
        {
            var point = spine.Along(t).Point;
            ink.Paint(Form.Oval(point.X, point.Y, 24 * (1.1f - t), 24 * (1.1f - t)), Palette.Rose, Fine);
        }
    }

    /// <summary>
    /// Outline of lava and lake: depth is how far the surface lies above the zero line. For 150 the
    /// middle is at -150, and beyond the sixth point the bank falls, to -70 at the eighth. The
    /// sides at 1290 lie just outside half of a 2560 wide room, so they are not seen.
    /// </summary>
    private static Form Pool(float depth)
    {
        List<float> edge = [-1290, 370, -1290, 370, -1290, 40, -1290, 40];
        for (int i = -8; i <= 8; i++)
            edge.AddRange([i * 130, -depth + MathF.Max(0, Math.Abs(i) - 6) * 40 + i % 2 * 9]);
        return Form.Blob([.. edge, 1290, 40, 1290, 40, 1290, 370, 1290, 370]);
    }

    private static void Flow(Ink ink)
    {
        var pool = Pool(150);
        ink.Glow(0, -150, 1200, Melt, 0.8f, 0.36f);
        ink.Paint(pool, Melt, new(7, 0, 14, 0));
        // The streaks are wider than the space near the banks allows; the clip cuts them off at
        // the pool and holds to the end of the method.
        using var _ = ink.Within(pool);
        for (int i = 0; i < 70; i++)
        {
            // Further down means nearer, so the streaks grow from 50 to about 153 on their way.
            float y = -140 + i * 7, size = 50 + i * 1.5f, x = ink.Dice.Range(-1280, 1280);
            if (i % 2 == 0)
                ink.Stroke(Form.Line(x - size * 2, y, x - size * 0.6f, y - 9, x + size * 0.6f, y + 9, x + size * 2, y), size * 0.2f, Palette.Candle);
            else
                ink.Paint(Form.Oval(x, y, size, size * 0.2f, 0.2f).Wobble(i, 7), Palette.Hex(0x6E2A28), Fine);
        }
    }

    /// <summary>
    /// Its place in the order says how a thing floats: painted first, the thing rests on top, as
    /// the cushion does; painted after legs or hull, it hides where they enter the surface.
    /// </summary>
    private static void Ripple(Ink ink, float width, SKColor colour) =>
        ink.Paint(Form.Oval(0, 0, width, width * 0.1f).Tufts(2, 40, 8, round: true), colour, Fine);

    private static void Cushion(Ink ink)
    {
        Ripple(ink, 130, Palette.Ember);
        ink.Paint(Form.Blob(-116, -10, -116, -10, -96, -40, -104, -76, -104, -76, 0, -70, 104, -76, 104, -76, 96, -40, 116, -10, 116, -10, 0, 4),
            Palette.Plum, Large);
        ink.Rivet(0, -38, 9, Palette.Gold);
    }

    private static void Table(Ink ink)
    {
        // The two outer legs reach the surface at 0, the inner ones stop at -26 and so appear to
        // stand further back.
        foreach (float x in new[] { -130f, 130, -80, 84 })
            ink.Plank(x - 15, -190, x + 15, Math.Abs(x) > 100 ? 0 : -26, Palette.Walnut);
        ink.Paint(Form.Poly(-130, -250, 130, -250, 176, -200, 176, -170, -176, -170, -176, -200), Palette.Oak, Large);
        Ripple(ink, 190, Palette.Ember);
        // He is making the best of it.
        ink.Rat(20, -214, 210);
        ink.Rod(Palette.Pine, 5, -10, -290, -150, -250, -270, -160);
        ink.Limb(Palette.Brick, 20, 20, 2, -320, -176, -276, -150, -226, -146);
        ink.Paint(Form.Oval(-16, -286, 17, 15), Palette.Rose, Fine);
    }

    private static void Sofa(Ink ink)
    {
        Tone plush = Palette.Teal;
        // The sofa lists by 7 degrees, but ripple and flames are painted outside the pose: the
        // surface stays level and the fire burns upright.
        using (ink.Posed(0, 0, -7))
        {
            ink.Paint(Form.Blob(-220, -100, -220, -100, -216, -290, -110, -320, 0, -360, 110, -320, 216, -290, 220, -100, 220, -100), plush, Bold);
            // The bit test is 1 for -1 as well, where a remainder would give -1, so the buttons
            // zigzag evenly on both sides.
            for (int i = -2; i <= 2; i++)
                ink.Rivet(i * 76, -250 - (i & 1) * 26, 8, Palette.Brass);
            ink.Paint(Form.Box(-230, -110, 230, -10, 20), plush.Darker(0.3f), Bold);
            foreach (int s in Sides)
            {
                ink.Paint(Form.Box(s * 100 - 98, -170, s * 100 + 98, -96, 30), plush.Lighter(0.3f), Large);
                ink.Paint(Form.Blob(s * 196, -14, s * 196, -14, s * 186, -200, s * 236, -244, s * 284, -196, s * 254, -130,
                    s * 254, -14, s * 254, -14), plush, Bold);
            }
        }
        Ripple(ink, 310, Palette.Ember);
        ink.Flames(250, -236, 70, 120);
    }

    private static void Shore(Ink ink)
    {
        var pool = Pool(190);
        ink.Paint(pool, Water, new(6, 0, 12, 0));
        using var _ = ink.Within(pool);
        ink.Glow(0, 420, 1700, Dark, 0.8f, 0.3f);
        ink.Glow(0, -170, 520, Foam, 0.45f, 0.5f);
        // Something far larger than the fish looks up.
        ink.Fill(Form.Blob(-420, 60, -160, -60, 260, -70, 620, 30, 200, 120), Palette.Fade(Dark, 0.5f));
        // The eyes belong to the shadow painted just before and lie within its outline; the
        // ripples that follow run across them and put them under water.
        foreach (float x in new[] { -110f, 30 })
        {
            ink.Glow(x, -8, 70, Palette.Fel, 0.6f, 0.5f);
            ink.Fill(Form.Oval(x, -8, 34, 13), Palette.Fade(Palette.Candle, 0.85f));
            ink.Fill(Form.Oval(x, -8, 5, 12), Dark);
        }
        for (int i = 0; i < 60; i++)
        {
            float y = -176 + i * 8, size = 40 + i * 1.4f, x = ink.Dice.Range(-1280, 1280);
            ink.Stroke(Form.Line(x - size, y, x - size * 0.3f, y - 7, x + size * 0.3f, y + 5, x + size, y), 5, Palette.Fade(Foam, 0.35f));
        }
        foreach (float x in new[] { -760f, -660, 700, 790 })
            ink.Paint(Form.Oval(x, -50 + x % 50, 62, 17), Palette.Leaf, Fine);
    }

    /// <summary>The marks of earlier floods; the last is a skull.</summary>
    private static void Gauge(Ink ink)
    {
        // The foot of the gauge is at 0, where the ripple closes round it. Long and short marks
        // alternate every 90, and the last, at -540, leaves room for the skull.
        ink.Plank(-34, -640, 34, 0, Palette.Linen);
        for (int i = 0; i < 6; i++)
            ink.Fill(Form.Box(-31, -90 - i * 90, i % 2 == 0 ? 31 : 4, -56 - i * 90), Palette.Brick);
        Setting.Skull(ink, 0, -620, 120);
        Ripple(ink, 90, Water);
    }

    private static void Angler(Ink ink)
    {
        ink.Ribs(0, -110, 150);
        ink.LiveSkull(4, -250, 150, Palette.Arcane);
        ink.Paint(Form.Blob(-112, -358, -112, -358, -60, -390, -44, -446, 50, -446, 66, -390, 118, -366, 118, -366), Palette.Ochre, Large);
        ink.Rod(Palette.Pine, 6, 60, -140, 200, -370, 330, -450);
        // The line begins exactly at the tip of the rod, 330, -450, and ends above the boot; the
        // three have to be moved together.
        ink.Stroke(Form.Line(330, -450, 334, -300, 330, -220), 4, Palette.Cream, 1, 1);
        ink.Boot(336, -130, 70, Palette.Leather);
        ink.LongBone(9, 56, -226, 70, -150, 112, -210);
        // The hull comes after ribs and arm, so that he sits in the boat and not in front of it.
        ink.Paint(Form.Blob(-210, -130, -210, -130, 210, -130, 210, -130, 170, 0, 170, 0, -170, 0, -170, 0), Palette.Oak, Bold);
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(i * 72, -126, i * 60, -4), 5, null, 1, 1);
        ink.Rod(Palette.Iron, 10, -200, -96, 0, -88, 200, -96);
        Ripple(ink, 240, Foam);
    }

    private static void Crest(Ink ink)
    {
        List<float> waves = [];
        // The wave runs from -1312 to 1312 and swings between -190 and -166. The upper value is
        // the depth of the pool in Shore, so at rest crest and lake coincide.
        for (int i = -16; i <= 16; i++)
            waves.AddRange([i * 82, -190 + (i & 1) * 24]);
        // Below its crest the water is dense; further down one looks through it at the room.
        ink.Fill(Form.Of([.. Form.Line([.. waves]).Points, new(1400, 40), new(-1400, 40)], true),
            Palette.Fade(Water, 0.95f), Palette.Fade(Water, 0), new(0, -150), new(0, 40));
        // The foam follows the same points as the water and swells between 9 and 17, about
        // fourteen times along its length.
        ink.Paint(Form.Ribbon(Form.Line([.. waves]), t => 13 + 4 * MathF.Sin(t * 90)), Foam, Fine);
    }

    private static void Fish(Ink ink, Tone scales, float size)
    {
        // A negative size mirrors only across: -0.9 turns the fish to the right at nine tenths of
        // its size, while the absolute value keeps it from swimming upside down.
        using var _ = ink.Posed(0, 0, 0, size, Math.Abs(size));
        ink.Paint(Form.Poly(60, 0, 140, -56, 120, 0, 140, 56), scales.Darker(0.3f), Medium);
        ink.Paint(Form.Poly(-20, -46, 30, -86, 50, -30), scales.Darker(0.3f), Medium);
        ink.Paint(Form.Oval(0, 0, 92, 60), scales, Large);
        ink.Maw(Form.Blob(-88, 10, -88, 10, -26, 16, -26, 16, -60, 40), 3, 0, 13, 4);
        ink.Eye(-42, -18, 20, Palette.Teal, scales, 0.2f);
    }
}
