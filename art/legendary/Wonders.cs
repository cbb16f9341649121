/*
 * Paints the great showpieces of the special rooms, a fountain and a merchant's shop. Both public
 * painters move the ink to their own spot, paint from back to front, and leave that pose before
 * they set lamps and haze in room coordinates around the same x and y. Bather and Duck are placed
 * within the fountain's pose, Towel in the room. Since later paint covers earlier paint, moving a
 * statement changes what stands before what.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// What stands in the special rooms. Each paints its text word for word, is more than half as high as the room, is the brightest thing in it,
/// and has one joke that the text does not tell.
/// </summary>
internal static class Wonders
{
    /// <summary>
    /// Shared by both showpieces for their large shapes; whoever needs a variant derives a copy by
    /// means of "with".
    /// </summary>
    private static readonly Finish Bold = new(7, 20, 6, 0.4f);

    public static void Fountain(Ink ink, LightMap light)
    {
        const float x = 1030, y = 900;
        Tone marble = Palette.Hex(0xCDBFB4), water = Palette.Hex(0x58C4C8), foam = Palette.Hex(0xCFF2EA), red = Palette.Hex(0xD8404A);
        // Laid before the pose begins, hence in room coordinates, and before the basin that stands
        // on it.
        ink.CastShadow(x + 30, y + 170, 520, 80);
        using (ink.Posed(x, y))
        {
            var wall = Form.Blob(-410, 0, -410, 0, 410, 0, 410, 0, 392, 120, 392, 120, 230, 182, 0, 200, -230, 182, -392, 120, -392, 120);
            ink.Paint(wall, marble.Darker(0.3f), Bold);
            for (int i = -2; i <= 2; i++)
            {
                // Equal angles around a cylinder make the hearts crowd and narrow towards its
                // edges: i = 0 sits at 0 in full width, i = 2 at 328 with 57 percent of it. Each
                // joint lies half a step, 0.24, further round.
                float at = 400 * MathF.Sin(i * 0.48f), drop = 76 * MathF.Cos(i * 0.48f), joint = 400 * MathF.Sin(i * 0.48f + 0.24f);
                ink.Paint(Heart(26).Scale(MathF.Cos(i * 0.48f), 1, 0, 0).Move(at, drop + 66), red.Darker(0.2f), Fine);
                ink.Stroke(Form.Line(joint, 50, joint * 0.98f, 122 + 76 * MathF.Cos(i * 0.48f + 0.24f)), 5, null, 1, 1);
            }
            ink.Paint(Form.Oval(0, 0, 432, 100), marble, Large);
            // Smaller than the oval beneath it, the water leaves a marble rim of 56 at the sides
            // and 34 in front.
            ink.Paint(Form.Oval(0, -4, 376, 70), water, new(5, 0, 0, 0));
            // Three ripples, 156, 232 and 308 wide to each side, all within the water's 376.
            for (int i = 1; i < 4; i++)
                ink.Contour(Form.Oval(0, -6, 80 + i * 76, 10 + i * 14).Wobble(i, 3), 4, Palette.Fade(foam.Base, 0.6f));

            // The foot follows the water so that it stands in it, and the upper bowl then covers
            // the top of the foot.
            ink.Paint(Form.Blob(-90, 0, -90, 0, -44, -50, -72, -130, -40, -230, 40, -230, 72, -130, 44, -50, 90, 0, 90, 0, 0, 14), marble, Bold);
            ink.Paint(Form.Blob(-236, -330, -236, -330, 236, -330, 236, -330, 170, -240, 0, -200, -170, -240), marble, Bold);
            ink.Paint(Form.Oval(0, -330, 252, 44), marble.Lighter(0.3f), Large);
            ink.Paint(Form.Oval(0, -333, 214, 27), water, new(4, 0, 0, 0));
            // Its top at -430 is hidden later by the heart, whose tip comes down to -540 + 124 =
            // -416.
            ink.Paint(Form.Blob(-50, -330, -50, -330, -24, -380, -60, -430, 60, -430, 24, -380, 50, -330, 50, -330), Palette.Gold, Large);
            foreach (int s in new[] { -1, 1 })
            {
                // The water falls in two stages: from the golden stem into the upper bowl, then
                // from that bowl's edge into the basin.
                Jet(Form.Line(s * 40, -420, s * 120, -450, s * 176, -340), 13);
                Jet(Form.Line(s * 236, -322, s * 296, -250, s * 322, -14), 22);
            }
            // The spout has had its mouth full for centuries.
            ink.Paint(Form.Oval(0, -252, 66, 54), marble.Lighter(0.3f), Large);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Eye(s * 24, -274, 17, Palette.Teal, marble, 0.2f, 0, -s * 0.4f);
                ink.Paint(Form.Oval(s * 42, -234, 30, 26), marble.Toward(Palette.Rose, 0.4f), Medium);
            }
            // First the mouth, then its jet, or the dark oval would cover the start of the water.
            ink.Paint(Form.Oval(0, -228, 16, 16), Gloom, Medium);
            Jet(Form.Line(0, -230, 6, -140, 8, 24), 17);

            ink.Paint(Heart(124).Move(0, -540), red, new(8, 28, 9, 0));
            ink.Fill(Form.Oval(-66, -600, 30, 17).Turn(-36, -66, -600), Palette.Lit(red.Base, 2));
            // Seven steps of 0.9 make 6.3, almost a full turn, so the sparks close an even ring.
            // Their sizes repeat as 16, 25 and 34.
            for (int i = 0; i < 7; i++)
                ink.Spark(MathF.Cos(i * 0.9f) * 220, -550 + MathF.Sin(i * 0.9f) * 130, 16 + i % 3 * 9, Palette.Candle);
            // Both come after the water and sit in the fountain's pose: -186 and 10 mean 844 and
            // 910 in the room.
            Bather(ink, -186, 10);
            Duck(ink, 176, 24);
        }
        Towel(ink, 1516, 1084);
        light.Lamp(x, y - 100, 700, Palette.Hex(0x78988C), 0.75f);
        // The ink's pose does not reach the light map, so the heart's centre is given anew as y -
        // 540.
        light.Lamp(x, y - 540, 440, Palette.Hex(0xC87060), 0.7f);
        light.Haze(x, y - 540, 330, Palette.Brick, 0.42f);
        light.Haze(x, y - 30, 420, Palette.Teal, 0.25f, 0.4f);
        light.Lamp(1490, 980, 300, Palette.Hex(0x907860), 0.6f);

        // Relies on the fountain's pose being in force. The line must run from source to landing,
        // for the jet widens from half to full width along it and the splash is put on its last
        // point.
        void Jet(Form line, float width)
        {
            ink.Paint(Form.Ribbon(line, t => width * (0.5f + 0.5f * t)), water.Lighter(0.4f), new(3.6f, 7, 0, 0));
            ink.Stroke(line.Move(-3, 0), width * 0.4f, foam.Base);
            var end = line.Points[^1];
            ink.Paint(Form.Oval(end.X, end.Y, width * 2.2f, width * 0.8f).Tufts(3, width, width * 0.4f, round: true), foam, Fine);
        }
    }

    /// <summary>He has made a shop of a hole in the wall, and has waited in it ever since.</summary>
    public static void Merchant(Ink ink, LightMap light)
    {
        const float x = 830, y = 900;
        Tone skin = Palette.Hex(0xE0A47C), hair = Palette.Hex(0xC8C0B0), coat = Palette.Ochre;
        using (ink.Posed(x, y))
        {
            var hole = Form.Poly(-350, 0, -372, -170, -330, -180, -366, -400, -320, -560, 320, -560, 372, -410, 336, -300, 374, -180, 350, 0);
            // The same outline, slightly larger, is painted first and remains visible as a rim of
            // stone around the hole.
            ink.Paint(hole.Scale(1.08f, 1.04f, 0, 0), Palette.Stone, Large);
            ink.Paint(hole, Palette.Hex(0x54301F), Large);
            // The shelves reach 380 to each side, further than the hole, and are cut off at its
            // uneven edge.
            using (ink.Within(hole))
                for (int row = 0; row < 3; row++)
                {
                    // Adding the row shifts the last argument, so a bottle never has the same one
                    // as the bottle above it.
                    for (int i = 0; i < 9; i++)
                        Props.Bottle(ink, -310 + i * 78, -350 + row * 130, ink.Dice.Range(76, 104),
                            ink.Dice.Pick(Palette.Brick, Palette.Teal, Palette.Plum, Palette.Moss), (i + row) % 3);
                    Shelf(ink, -380, 380, -350 + row * 130, Palette.Walnut);
                }
            // The veil dims the stock but not the merchant, because he is painted after it.
            ink.Fill(hole, Palette.Fade(Gloom, 0.3f));

            ink.Paint(Form.Blob(-150, 10, -150, 10, -140, -120, -60, -190, 100, -190, 176, -120, 190, 10, 190, 10), coat, Bold);
            ink.Limb(coat, 38, 30, 4, -110, -130, -200, -120, -244, -236);
            // The ears precede the face, which covers their roots.
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(20 + s * 90, -320, 20 + s * 196, -366, 20 + s * 196, -366, 20 + s * 160, -270, 20 + s * 96, -246), skin, Large);
            // The "with" gives a changed copy, so the shared Bold keeps its hatching for
            // everything else.
            ink.Paint(Form.Oval(20, -286, 118, 116), skin, Bold with { Hatch = 0 });
            ink.Paint(Form.Blob(-100, -372, -100, -372, -70, -450, 40, -490, 170, -456, 236, -380, 236, -380, 140, -410, 136, -366, 136, -366,
                20, -392), Palette.Teal, Bold);
            ink.Paint(Form.Oval(238, -366, 24, 24).Tufts(1, 14, 6), Palette.Ochre, Medium);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Eye(24 + s * 50, -310, 36, Palette.Leaf, skin, 0.12f, s * 8, 0.3f);
                // The rims are drawn twice on one oval: 13 wide, then 6 in gold, which leaves 3.5
                // of the first line on either side.
                ink.Contour(Form.Oval(24 + s * 50, -310, 45, 45), 13);
                ink.Contour(Form.Oval(24 + s * 50, -310, 45, 45), 6, Palette.Gold);
                ink.Paint(Form.Blob(24 + s * 20, -372, 24 + s * 60, -392, 24 + s * 112, -356, 24 + s * 60, -366).Tufts(s, 18, 7), hair, Medium);
            }

            ink.Board(new(new(-340, 30), new(340, 30), new(330, 230), new(-330, 230)), Palette.Walnut, Large, 7, 2, 2);
            // The top board overlaps the front one between 30 and 40 and hides the lower end of
            // his coat, so it has to follow both.
            ink.Board(new(new(-400, -14), new(400, -14), new(420, 40), new(-420, 40)), Palette.Oak, Large, 4, 2, 1);
            foreach (float at in new[] { -270f, -180, 190, 276 })
            {
                ink.Rivet(at, 70, 7, Palette.Iron);
                // The remainder keeps the sign of the position, so the keys hang unevenly: -270
                // gives 135 - 15 = 120 degrees, 276 gives 139.
                using (ink.Posed(at, 130, 135 + at % 17))
                    GameIcon.On(ink, Sign.Key, 0, 0, 110);
            }
            // The beard hangs down to 214, over the counter, and therefore must be painted after
            // the boards.
            ink.Paint(Form.Blob(-92, -254, -92, -254, 24, -226, 134, -254, 134, -254, 124, -110, 74, 10, 70, 120, 10, 214, 10, 214,
                -6, 110, -34, 0, -84, -120).Tufts(5, 40, 12, 0, 0.8f), hair, Bold);
            ink.Strands(Form.Line(-56, -170, -16, -10, 14, 170), Form.Line(104, -170, 56, -10, 44, 130), 6, 5, hair.Dark);
            ink.Paint(Form.Blob(-26, -214, -26, -214, 80, -216, 80, -216, 58, -166, 0, -164), Palette.Wine, Medium);
            ink.Paint(Form.Box(14, -210, 40, -184, 4), Palette.Gold, Fine);
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(28, -246, 28 + s * 60, -250, 28 + s * 124, -232, 28 + s * 124, -232, 28 + s * 70, -202, 28, -214), hair, Medium);
            // The nose comes after the moustache and lies upon its middle.
            ink.Paint(Form.Blob(14, -304, 40, -300, 78, -262, 44, -228, -4, -244), skin.Toward(Palette.Brick, 0.3f), Large);
            ink.Limb(coat, 36, 30, 4, 150, -120, 206, -50, 250, -46);
            ink.Hand(276, -52, 44, skin, 176);
            Setting.Web(ink, 350, -530, 190, -1);

            ink.Paint(Form.Ribbon(Form.Line(-250, -268, -296, -266, -304, -214), _ => 6), Palette.Brass, Fine);
            // The fist sits at the end of the raised arm, near -244, -236, and closes over the
            // lantern's handle.
            ink.Fist(-246, -262, 36, skin);
            ink.Paint(Form.Box(-346, -190, -262, -86, 12), Palette.Candle, Medium);
            // The flame burns upon the glass; the two brass pieces that follow cover the upper and
            // lower edges of the lantern.
            ink.Flames(-304, -96, 36, 66);
            ink.Paint(Form.Poly(-358, -186, -304, -228, -250, -186), Palette.Brass, Medium);
            ink.Paint(Form.Box(-354, -92, -254, -72, 5), Palette.Brass, Medium);

            for (int i = 0; i < 9; i++)
            {
                // The awning spreads downwards: nine stripes of 80 run from -360 to 360 at the
                // top, and of 94 from -423 to 423 at the hem. An odd count puts wine red at both
                // ends.
                float top = -360 + i * 80, hem = -423 + i * 94;
                ink.Paint(Form.Blob(top, -680, top, -680, top + 80, -680, top + 80, -680, hem + 94, -560, hem + 94, -560, hem + 80, -524,
                    hem + 47, -512,
                    hem + 14, -524, hem, -560, hem, -560), i % 2 == 0 ? Palette.Wine : Palette.Linen, Medium);
            }
            // Covers the upper edge of the stripes at -680.
            ink.Board(new(new(-390, -700), new(390, -700), new(390, -668), new(-390, -668)), Palette.Oak, Medium, 2);
        }
        light.Lamp(x - 80, y - 220, 760, Palette.Hex(0xB08C50), 0.8f);
        // The haze surrounds the lantern, which hangs around -304, -138 in the shop's pose.
        light.Haze(x - 304, y - 140, 200, Palette.Candle, 0.45f);
    }

    /// <summary>
    /// Drawn for a radius of 100 and scaled about 0, 0, so radius is half the width and also the
    /// depth of the tip. Scale it before moving it, as the fountain does, or its position would be
    /// scaled too.
    /// </summary>
    public static Form Heart(float radius) =>
        Form.Blob(0, -52, 0, -52, 44, -92, 96, -66, 100, -4, 52, 56, 0, 100, 0, 100, -52, 56, -100, -4, -96, -66, -44, -92)
            .Scale(radius / 100, radius / 100, 0, 0);

    /// <summary>He came too late, but he is taking the cure.</summary>
    private static void Bather(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y, -5);
        ink.Paint(Form.Box(-9, -110, 9, 10, 4), Palette.Bone, Medium);
        // Each rib lies 24 lower than the last and is 5 shorter at both ends: 52, 47, 42.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Ribbon(Form.Line(-52 + i * 5, -52 + i * 24, 0, -66 + i * 24, 52 - i * 5, -52 + i * 24), _ => 8), Palette.Bone, Fine);
        foreach (int s in new[] { -1, 1 })
            foreach (var bone in new[] { Form.Line(s * 46, -78, s * 104, -140), Form.Line(s * 104, -140, s * 40, -178) })
                ink.Paint(Form.Ribbon(bone.Resample(12), t => 7 + 26 * (t - 0.5f) * (t - 0.5f)), Palette.Bone, Medium);
        Setting.Skull(ink, 0, -90, 128);
        ink.Paint(Form.Blob(-20, -230, 10, -272, 56, -262, 70, -222, 40, -236), Palette.Rose, Medium);
        ink.Paint(Form.Blob(-62, -168, -62, -168, -52, -222, 0, -246, 52, -222, 62, -168, 62, -168, 0, -190), Palette.Rose, Medium);
        ink.Strands(Form.Line(-54, -184, -20, -204, 24, -240), Form.Line(10, -192, 36, -196, 54, -208), 3, 4, Palette.Wine);
        // Pale discs of 14 upon green ones of 21 cover the skull's face, so they have to come
        // after it.
        foreach (int s in new[] { -1, 1 })
        {
            ink.Paint(Form.Oval(s * 24, -146, 21, 21), Palette.Leaf, Finish.Flat);
            ink.Fill(Form.Oval(s * 24, -146, 14, 14), Palette.Hex(0xCFE2A0));
        }
        // The foam comes last and hides where the spine, which ends at 10, enters the water.
        ink.Paint(Form.Oval(0, 14, 84, 20).Tufts(4, 22, 10, round: true), Palette.Hex(0xCFF2EA), Fine);
    }

    private static void Duck(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y, 6);
        ink.Paint(Form.Blob(-44, -20, -10, -40, 30, -36, 60, -56, 60, -56, 50, -4, 0, 10), Palette.Gold, Medium);
        // The bill precedes the head, which overlaps its root between -52 and -38.
        ink.Paint(Form.Oval(-58, -50, 20, 8), Palette.Pumpkin, Fine);
        ink.Paint(Form.Oval(-26, -58, 26, 25), Palette.Gold, Medium);
        ink.Fill(Form.Oval(-34, -62, 5, 6), Palette.Ink);
    }

    private static void Towel(Ink ink, float x, float y)
    {
        // The origin is the tip of the blade, so x and y say where it sticks in the floor, and all
        // else tilts about that point.
        using var _ = ink.Posed(x, y, 4);
        ink.CastShadow(0, 0, 110, 20);
        ink.Metal(Form.Poly(-20, -270, 20, -270, 16, -20, 0, 0, -16, -20), Palette.Steel, Medium);
        ink.Paint(Form.Box(-11, -350, 11, -270, 4), Palette.Leather, Medium);
        ink.Rivet(0, -356, 18, Palette.Brass);
        ink.Paint(Form.Box(-100, -286, 100, -264, 9), Palette.Brass, Medium);
        var towel = Form.Blob(-76, -288, -76, -288, 62, -292, 62, -292, 70, -200, 66, -96, 66, -96, -4, -88, -84, -100, -84, -100, -74, -200);
        // Hung after the crossguard, whose ends at 100 stick out on both sides of the cloth.
        ink.Paint(towel, Palette.Cream, Large);
        using (ink.Within(towel))
            foreach (float at in new[] { -256f, -160, -128 })
                ink.Stroke(Form.Line(-90, at, 0, at + 6, 80, at), 17, Palette.Brick, 1, 1);
        // Drawn again once the clip has ended, because the stripes have run over the inner half of
        // the outline.
        ink.Contour(towel, 6);
    }
}
