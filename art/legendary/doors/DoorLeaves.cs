/*
 * Paints doors and what fills their openings, and keeps the pictures by name in two tables. An
 * entry hands a painting method to Painted, which moves the ink so that 0, 0 is the middle of the
 * sill and heights above it are negative, and then sets the pivot. The locked doors, Hungry,
 * Cursed and Shop go through Leaf, which lays Planks and then fittings; the others do without it.
 * Kinds also takes in the pictures of DoorParts, painted in the same measures, so a height changed
 * here may have to change there.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Doors that tell from across the room what is behind them. They stand 10 above the lower edge of a square of 700.</summary>
internal static class DoorLeaves
{
    private const int Size = 700;

    /// <summary>
    /// Parts come in first under a prefix, so padlock becomes parts/padlock; the entries below go
    /// through the indexer, where a repeated name replaces the earlier picture without an error.
    /// Reading DoorParts.All makes that class call Painted while this table is still unset, so
    /// Painted must not read it.
    /// </summary>
    public static readonly Dictionary<string, Picture> Kinds = new(DoorParts.All.Select(part => KeyValuePair.Create("parts/" + part.Key, part.Value)))
    {
        ["door_locked"] = Painted(ink => Leaf(ink, Palette.Oak, Palette.Iron, Hasp)),
        ["door_locked_double"] = Painted(ink => Leaf(ink, Palette.Denim, Palette.Steel, Bolts)),
        ["door_locked_epic"] = Painted(ink => Leaf(ink, Palette.Hex(0x8A3A48), Palette.Gold, Chains)),
        ["door_closed_half"] = Painted(Ajar), ["door_hp"] = Painted(Hungry), ["blocked"] = Painted(Rubble), ["monster"] = Painted(Lair),
        ["door_curse_left"] = Painted(ink => Cursed(ink, 0)), ["door_curse_right"] = Painted(ink => Cursed(ink, 3)),
        ["unknown_left"] = Painted(ink => Darkness(ink, -1)), ["unknown_right"] = Painted(ink => Darkness(ink, 1)),
        ["boss_door"] = Painted(Gate), ["shop_sign"] = Painted(Shop)
    };

    public static readonly Dictionary<string, Picture> Special = new() { ["door_special"] = Painted(Whirl) };

    /// <summary>Painted round 0, 0 on the sill.</summary>
    /// <param name="hinge">What it moves round.</param>
    public static Picture Painted(Action<Ink> paint, SKPoint hinge = default, float outline = 4) =>
        Picture.Square(Size, size => Studio.Figure(size, 3, ink =>
    {
        // The origin goes to 350, 690 in the square. The pivot is a fraction of the square,
        // counted from the left and from the lower edge upwards: no hinge gives 0.5 and 10 / 700,
        // and a hinge at 20, -340 gives about 0.529 and 350 / 700 = 0.5.
        using (ink.Posed(Size / 2, Size - 10))
            paint(ink);
    }, Size, outline)) with
        { Pivot = new(0.5f + hinge.X / Size, (10 - hinge.Y) / Size) };

    /// <summary>
    /// Links lie along the x axis of the turned and scaled frame, 42 apart. The middle of the last
    /// of 11 is 420 from the first, so a chain from x = -210 at 5 degrees ends near 208.
    /// </summary>
    public static void Chain(Ink ink, float x, float y, float degrees, int links, float size = 1)
    {
        using var _ = ink.Posed(x, y, degrees, size);
        for (int i = 0; i < links; i++)
        {
            var link = Form.Oval(i * 42, 0, 27, i % 2 == 0 ? 17 : 5, 0.4f);
            ink.Hoop(link, 17, 8, Palette.Steel);
        }
    }

    private static void Lair(Ink ink) => ink.Fill(Opening(), Palette.Hex(0x5A1E2C), Palette.Ember, new(0, -640), new(0, -20));

    private static void Hasp(Ink ink)
    {
        ink.Metal(Form.Poly(-210, -366, 40, -366, 84, -340, 40, -314, -210, -314), Palette.Iron, Medium);
        ink.Metal(Form.Box(-70, -570, 70, -524, 8), Palette.Soot, Medium);
        foreach (int s in Sides)
        {
            ink.Eye(s * 26, -546, 15, Palette.Moss, Palette.Soot, 0.3f, -s * 10);
            ink.Rivet(-110 + s * 46, -340, 10, Palette.Steel);
        }
    }

    /// <summary>
    /// At x = -78 the upper chain has come down to about -418, and at x = 78 the lower one has
    /// risen to about -290. The two_padlocks of DoorParts hang there, at -424 and -292, so these
    /// angles and those points belong together.
    /// </summary>
    private static void Bolts(Ink ink)
    {
        Chain(ink, -210, -430, 5, 11);
        Chain(ink, -210, -270, -4, 11);
    }

    /// <summary>
    /// Both chains change height by about 197 and so cross at x = 0, near -361. The golden_padlock
    /// of DoorParts hangs from 0, -390, just above the crossing.
    /// </summary>
    private static void Chains(Ink ink)
    {
        Chain(ink, -186, -460, 28, 11);
        Chain(ink, -186, -262, -28, 11);
        ink.Glow(0, -280, 260, Palette.Candle, 0.3f);
    }

    /// <summary>It has swung half open, and the picklock still lies on the sill.</summary>
    private static void Ajar(Ink ink)
    {
        ink.Fill(Opening(), Palette.Hex(0x4A3020), Palette.Candle, new(0, -760), new(0, 0));
        // The hinge side at x = -DoorHalf stays put, and points move more the farther they are
        // from it. At a distance of 400 a point goes 120 to the left; on the sill it also rises by
        // 20, and at height -600 it sinks by about 18, which makes the free edge shorter.
        using (ink.Bent(p => new(p.X - (p.X + DoorHalf) * 0.3f, p.Y + (p.X + DoorHalf) * (-0.05f - p.Y * 0.00016f))))
        {
            Planks(ink, Palette.Moss, Palette.Rust);
            ink.Contour(Opening(), 9);
        }
        ink.Metal(Form.Box(-30, -352, 70, -322, 6), Palette.Iron, Medium);
        ink.Stroke(Form.Line(100, -10, 160, -22, 160, -22, 172, -44), 9, Palette.Iron, 1, 1);
    }

    private static void Hungry(Ink ink)
    {
        Tone hide = Palette.Hex(0x9A3C44);
        Leaf(ink, hide, Palette.Bone, _ => { });
        foreach (int s in Sides)
        {
            ink.Eye(s * 74, -466, 50, Palette.Ochre, hide, 0.2f, -s * 16, 0, 0.3f);
            ink.Paint(Form.Poly(s * 14, -506, s * 140, -560, s * 136, -526, s * 22, -484), Palette.Bog, Medium);
        }
        ink.Paint(Form.Poly(-150, -150, 150, -150, 0, -8).Wobble(2, 3), Palette.Linen, Medium);
        using (ink.Posed(0, -84))
            ink.Paint(Form.Blob(0, -16, 0, -16, 20, -34, 38, -12, 0, 32, 0, 32, -38, -12, -20, -34), Palette.Brick, Fine);
    }

    private static void Rubble(Ink ink)
    {
        ink.Fill(Opening(), Gloom);
        using (ink.Within(Opening()))
            ink.Masonry(new(new(-220, -640), new(220, -640), new(220, 0), new(-220, 0)), Palette.Clay, 11, 110, Fine);
        foreach (var (y, lean) in new[] { (-440f, 14f), (-330, -20) })
            using (ink.Posed(0, y, lean))
            {
                ink.Board(new(new(-256, -32), new(256, -32), new(246, 32), new(-250, 32)), Palette.Pine, Large, 3, 2, 1);
                ink.Rivet(-218, 0, 10, Palette.Steel);
                ink.Rivet(218, 0, 10, Palette.Steel);
            }
        foreach (var (x, y, size) in new[] { (-70f, -80f, 170f), (90, -60, 150), (-170, 0, 150), (10, 4, 160), (170, 4, 130) })
            Land.Rock(ink, x, y, size, Palette.Stone);
    }

    private static void Cursed(Ink ink, int runes)
    {
        Leaf(ink, Palette.Hex(0x44305C), Palette.Soot, _ => { });
        using (ink.Within(Opening()))
        {
            ink.Glow(0, -300, 300, Palette.Witch, 0.6f);
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.4f);
                ink.Rune(cos * 156, -310 + sin * 180, 52, i + runes, Palette.Fel, Palette.Fel);
            }
        }
        foreach (var (x, high) in new[] { (-190f, 96f), (-140, 60), (176, 80) })
            Props.Candle(ink, x, 4, high);
    }

    /// <summary>
    /// side is -1 or 1 and multiplies each x of the web, so one drawing serves both upper corners.
    /// </summary>
    private static void Darkness(Ink ink, int side)
    {
        using (ink.Within(Opening()))
        {
            ink.Fill(Opening(), Palette.Hex(0x07040C), Gloom, new(0, -300), new(0, 60));
            for (int i = 0; i < 7; i++)
                ink.Stroke(Form.Line(side * 200, -640, side * (200 - i * 44), -330 - i * i * 6), 3.5f, Palette.Fade(Palette.Moon, 0.45f), 1, 0.6f);
            for (int ring = 1; ring < 5; ring++)
                ink.Stroke(Form.Line(side * 200, -600 + ring * 62, side * (190 - ring * 30), -600 + ring * 30,
                    side * (170 - ring * 52), -610 + ring * 8), 3, Palette.Fade(Palette.Moon, 0.4f), 1, 1);
        }
        // The dark is so thick that it runs over the sill.
        ink.Fill(Form.Blob(-190, -40, 0, -60, 190, -40, 226, 0, 120, -4, 60, 8, -40, -2, -130, 8, -226, -2), Palette.Hex(0x120C1C));
    }

    /// <summary>It is larger than the opening, and covers the arch.</summary>
    private static void Gate(Ink ink)
    {
        Tone iron = Palette.Hex(0x4A3C50);
        var (frame, leaf) = (Opening(286, 660), Opening(240, 612));
        // Starting at 1 and stopping at 11 leaves the two ends of the bow bare. The horns come
        // before the frame, which is larger than their bow and covers the roots.
        for (int i = 1; i < 12; i++)
        {
            var (point, angle) = Bow(280, 640).Along(i / 12f);
            using (ink.Posed(point.X, point.Y, angle))
                ink.Horn(Form.Line(0, 10, 2, -22, 12, -48), 20, Palette.Bone, 2);
        }
        ink.Metal(frame, iron.Darker(0.5f), Large);
        ink.Metal(leaf, Palette.Wine, Large);
        using (ink.Within(leaf))
        {
            foreach (float y in new[] { -520f, -190, -60 })
            {
                ink.Metal(Form.Box(-250, y - 24, 250, y + 24), iron, Medium);
                for (int i = 0; i < 8; i++)
                    ink.Rivet(-210 + i * 60, y, 12, Palette.Gold);
            }
            ink.Stroke(Form.Line(0, -620, 0, 0), 16, null, 1, 1);
            ink.Stroke(Form.Line(0, -620, 0, 0), 6, Palette.Ember, 1, 1);
            ink.Glow(0, 0, 300, Palette.Ember, 0.7f, 0.35f);
        }
        ink.Contour(leaf, 9, Palette.Brass);
    }

    private static void Shop(Ink ink)
    {
        Leaf(ink, Palette.Teal, Palette.Brass, _ => { });
        var window = Form.Oval(0, -300, 116, 116);
        ink.Paint(window.Grow(16), Palette.Brass, Medium);
        ink.Fill(window, Palette.Cream, Palette.Ember, new(0, -410), new(0, -150));
        for (int i = -1; i <= 1; i++)
            Props.Bottle(ink, i * 58, -236, 124 - Math.Abs(i) * 24, i switch { -1 => Palette.Brick, 0 => Palette.Witch, _ => Palette.Leaf }, i + 1);
        ink.Paint(Form.Box(-98, -238, 98, -222), Palette.Walnut, Fine);
        // Seven strips share their edges: 46 wide at the top and 72 below, they spread from 161 to
        // 252 on either side. An odd negative i leaves -1, so it still gets Linen.
        for (int i = -3; i <= 3; i++)
            ink.Paint(Form.Blob(i * 46 - 23, -610, i * 46 - 23, -610, i * 46 + 23, -610, i * 46 + 23, -610, i * 72 + 36, -500,
                i * 72, -466, i * 72 - 36, -500), i % 2 == 0 ? Palette.Brick : Palette.Linen, Medium);
    }

    private static void Whirl(Ink ink)
    {
        using var _ = ink.Within(Opening());
        ink.Fill(Opening(), Palette.Hex(0x34206A));
        for (int arm = 0; arm < 8; arm++)
        {
            // The arm turns by half a radian a point while its oval grows by 44 across and 54 up,
            // so it runs past the opening and the clip cuts it. The var pattern just names sine
            // and cosine inside an expression; it matches each time, and default is not reached.
            var line = Through([.. Enumerable.Range(0, 9).Select(i => MathF.SinCos(arm * MathF.Tau / 8 + i * 0.5f) is var (sin, cos)
                ? new SKPoint(cos * i * 44, -310 + sin * i * 54) : default)]);
            ink.Stroke(line, 58, Palette.Fade(arm % 2 == 0 ? Palette.Witch : Palette.Arcane, 0.6f), 0.05f, 1);
        }
        ink.Glow(0, -310, 240, Palette.Candle, 0.6f);
        for (int i = 0; i < 14; i++)
            ink.Spark(ink.Dice.Around(0, 220), ink.Dice.Range(-580, -30), ink.Dice.Range(10, 26), Palette.Cream);
    }

    private static void Leaf(Ink ink, Tone wood, Tone metal, Action<Ink> fittings)
    {
        // Planks covers the opening, so fittings painted before it would be hidden.
        Planks(ink, wood, metal);
        fittings(ink);
    }

    private static void Planks(Ink ink, Tone wood, Tone metal)
    {
        // The clip holds until the method returns, and so trims the boards, which end 10 below the
        // sill, the bands and the shadow.
        using var _ = ink.Within(Opening());
        for (int i = 0; i < 5; i++)
        {
            float x = -200 + i * 80;
            ink.Board(new Patch(new(x, -640), new(x + 80, -640), new(x + 80, 10), new(x, 10)).Turned, wood.Darker(i % 2 * 0.25f), Medium, 4, 2, 1);
        }
        foreach (float y in new[] { -490f, -84 })
        {
            ink.Metal(Form.Box(-210, y - 22, 210, y + 22, 4), metal, Medium);
            for (int i = -2; i <= 2; i++)
                ink.Rivet(i * 76, y, 10, metal.Lighter(0.5f));
        }
        // The arch throws its shadow into the opening.
        ink.Stroke(Bow(DoorHalf, DoorHeight).Move(14, 16), 44, Palette.Fade(Gloom, 0.45f), 1, 0.4f);
    }
}
