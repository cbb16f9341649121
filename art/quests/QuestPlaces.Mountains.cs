/*
 * Paints four harsh places: a mountain pass, an ice cave, a mine and a volcano. A scene starts
 * with land.Country, builds its rock from far to near, and ends with land.Verge, land.Air and
 * sometimes more lamps or haze. Rapids, RopeBridge, Headframe, Tub and Lava draw the larger pieces
 * at the points or along the outlines they receive. Outlines that are needed twice, for snow or
 * for a clip, are kept in a variable so that both uses share the same wobble.
 */
using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void Pass(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 9, rocky: true);
        Tone rock = Palette.Hex(0xA8968A);
        // Ridges come down the picture from y 690 to 820. The value near picks the land tone and
        // also the share of dusk, which rises from 0.07 to 0.35.
        foreach (var (y, near) in new[] { (690f, 0.1f), (750f, 0.3f), (820f, 0.5f) })
            Sky.Ridge(ink, y, 26, Palette.Mix(land.Between(near).Base, Palette.Dusk, near * 0.7f), (int)y, 1100, line: 2);
        // Shade for the gorge: clear at y 680 and 0.8 strong from 980 down. It goes in before the
        // water and the cliffs, which therefore stay undimmed.
        ink.Fill(Form.Box(900, 680, 2200, 1000), Palette.Fade(Palette.Dusk, 0), Palette.Fade(Palette.Dusk, 0.8f), new(0, 680), new(0, 980));
        // The course has to start at the far end, because Rapids widens the water along it.
        Rapids(ink, Form.Line(1590, 740, 1500, 790, 1600, 850, 1470, 910, 1440, 1010).Resample(30));
        var peak = Form.Poly(-40, 900, -40, 150, 120, 60, 260, 120, 400, 70, 500, 190, 560, 330, 690, 380, 730, 560, 860, 620, 900, 900)
            .Wobble(2, 12, 60);
        Land.Crag(ink, peak, rock, land.Near);
        Land.SnowOn(ink, peak, 100, 330);
        // The path goes on over there, to somebody who takes the toll.
        Land.Crag(ink, Form.Poly(2010, 700, 2030, 470, 2120, 420, 2170, 260, 2290, 180, 2400, 60, 2600, 110, 2600, 700).Wobble(5, 10, 60),
            rock.Darker(0.1f), land.Near);
        var ledge = Form.Poly(1690, 1010, 1740, 860, 1720, 760, 1770, 690, 1750, 606, 1900, 590, 2200, 596, 2600, 580, 2600, 1010).Wobble(6, 8, 60);
        Land.Crag(ink, ledge, rock.Darker(0.25f), land.Near);
        ink.Paint(Form.Blob(1744, 616, 1760, 586, 2000, 572, 2300, 580, 2600, 564, 2600, 640, 2300, 628, 2100, 646, 1900, 626), land.Near, Medium);
        House.Paint(ink, 2030, 606, new(150, 96, Palette.Hex(0xC8AC84), Palette.Hex(0x7A5A58)) { Lit = true, Stone = 0.5f, Gable = 0.8f });
        House.Flag(ink, 1880, 600, 100, Palette.Brick, 0.06f);
        // Nobody knows how they get there, least of all they themselves.
        foreach (var (x, y, size) in new[] { (2330f, 262f, 0.24f), (1960f, 850f, 0.2f) })
        {
            // The ragged underside comes first, so the flat top can cover its upper edge. The ram
            // is put on last, at the same (x, y).
            ink.Fill(Form.Poly(x - 110, y + 6, x - 20, y + 10, x + 110, y, x + 84, y + 70, x + 10, y + 150, x - 60, y + 80),
                Palette.Fade(rock.Dark, 0.7f));
            ink.Paint(Form.Poly(x - 116, y + 4, x - 60, y - 14, x + 70, y - 18, x + 116, y - 4, x + 40, y + 14, x - 50, y + 16),
                rock.Lighter(0.2f), Fine);
            Features.Put(ink, Farmyard.Ram, new Beast(2, Mood.Calm, ink.Dice) { Temper = Temper.Startled }, x, y, size);
        }
        Land.Crag(ink, Form.Poly(900, 680, 1200, 670, 1230, 780, 1290, 850, 1340, 1000, 900, 1000), rock.Darker(0.4f), null, 0.6f);
        // The far end rests on the ledge and the near end on the dark crag, so both must be
        // painted by now. The meadow comes afterwards and buries the foot of the near post: its
        // edge runs at about y 668 there, and the post reaches down to 694.
        RopeBridge(ink, new(1150, 680), new(1780, 598), 90);
        ink.Paint(Form.Blob(-40, 1480, -40, 1480, -40, 800, 500, 740, 860, 664, 1190, 668, 1190, 668, 1160, 780, 1300, 920, 1700, 970, 2200, 940,
            2600, 900, 2600, 1480, 2600, 1480), land.Near, new(7, 0, 8, 0));
        Plants.Meadow(ink, new(20, 980, 2540, 1430), 170, land.Near, 24);
        land.Trail(ink, Paving.Ruts, 30, 1130, 690, 960, 760, 880, 940, 1200, 1130, 1900, 1220, 2760, 1240);
        foreach (var (x, y, s) in new[] { (300f, 980f, 190f), (470f, 1010f, 110f), (2250f, 1030f, 190f), (2080f, 1000f, 90f) })
            Land.Rock(ink, x, y, s, rock);
        // Every traveller adds a stone.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Oval(700 + i % 2 * 8, 1090 - i * 32, 70 - i * 12, 20, 0.3f).Wobble(i, 4, 30), rock.Lighter(i % 2 * 0.3f), Medium);
        land.Trees(ink, 790, [(420, 300, Fir), (600, 220, Fir), (760, 150, Fir)]);
        land.Verge(ink, false);
        land.Air(light);
        light.Haze(1500, 900, 460, Palette.Hex(0xC8C0D0), 0.3f, 0.5f);
    }

    /// <summary>White water that comes nearer as it falls.</summary>
    private static void Rapids(Ink ink, Form course)
    {
        // Two ribbons on one course, with the dark one underneath showing as a bank. It is wider
        // by 3 at the far end and by 11 at the near end.
        ink.Fill(Form.Ribbon(course, t => 9 + 54 * t), Palette.Fade(Palette.Night, 0.3f));
        ink.Fill(Form.Ribbon(course, t => 6 + 46 * t), Palette.Hex(0x6A9CB0));
        for (int i = 1; i < 26; i++)
        {
            float t = i / 26f;
            var at = course.Along(t).Point;
            // Foam grows with nearness like the water. Halfway down, the base is 6 + 40 * 0.5 =
            // 26, so a fleck gets a half width between 7.8 and 20.8 and may be pushed aside by up
            // to 15.
            float half = (6 + 40 * t) * ink.Dice.Range(0.3f, 0.8f), x = at.X + ink.Dice.Around(0, 30 * t);
            // AddStroke only collects the line and its width. The colour comes with FlushStrokes,
            // which must follow the loop.
            ink.AddStroke(Form.Line(x - half, at.Y, x, at.Y + 3, x + half, at.Y - 2), 3 + 7 * t, 0.5f, 0.2f);
        }
        ink.FlushStrokes(Palette.Cream);
    }

    /// <summary>
    /// Hangs a bridge between two points, with its middle pulled down by sag. Deck and hand rail
    /// come from the same curve, so they sag alike.
    /// </summary>
    private static void RopeBridge(Ink ink, SKPoint from, SKPoint to, float sag)
    {
        const int Planks = 22;
        const float Rail = 76;
        var deck = Form.Line(from.X, from.Y, (from.X + to.X) / 2, (from.Y + to.Y) / 2 + sag, to.X, to.Y);
        // Both ends count, which makes 23 boards and 12 uprights. Boards tilt with the deck, but
        // the uprights are drawn outside the pose and stay vertical. Without the cast to float the
        // division would give 0 for all but the last board.
        for (int i = 0; i <= Planks; i++)
        {
            var (at, angle) = deck.Along((float)i / Planks);
            if (i % 2 == 0)
                ink.Stroke(Form.Line(at.X, at.Y - Rail, at.X, at.Y), 5, Palette.Walnut, 1, 1);
            using (ink.Posed(at.X, at.Y, angle))
                ink.Paint(Form.Box(-14, -10, 14, 12, 2), i % 3 == 0 ? Palette.Oak : Palette.Pine, Fine);
        }
        // The rail is the deck raised by Rail, the very height of the uprights, so it meets their
        // tops.
        ink.Paint(Form.Ribbon(deck.Move(0, -Rail), _ => 5), Palette.ParchmentDark, Finish.Flat);
        foreach (var end in new[] { from, to })
            BuildingParts.Beam(ink, end.X, end.Y + 14, end.X, end.Y - Rail - 26, 11);
    }

    private static void IceCave(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3);
        land.Ground(ink, 780, false);
        land.Drifts(ink, 800);
        var ice = new Tone(Palette.Hex(0x8CBCD8), Palette.Hex(0xD4ECF0), Palette.Hex(0x4C74B0));
        var glacier = Form.Poly(1150, 860, 1220, 660, 1300, 620, 1340, 420, 1480, 330, 1560, 200, 1760, 230, 1900, 110, 2140, 160,
            2300, 60, 2600, 100, 2600, 920, 2100, 890).Wobble(3, 8, 70);
        Land.Crag(ink, glacier, ice);
        Land.SnowOn(ink, glacier, 100);
        // Four openings, one inside the other, make the depth. Each is smaller, higher and further
        // right than the last, from a half width of 230 down to 86, while the share of night rises
        // from 0.1 to 0.91. They must go from large to small, or the first would cover the rest.
        // Only the mouth gets the Large finish.
        for (int depth = 0; depth < 4; depth++)
            ink.Paint(CutStone.Opening(1690 + depth * 16, 880 - depth * 14, 230 - depth * 48, 410 - depth * 84).Wobble(depth, 9, 50),
                Palette.Mix(ice.Dark, Palette.InkNight, 0.1f + depth * 0.27f), depth == 0 ? Large : Finish.Bare);
        Wayside.FrozenPond(ink, 1240, 1190, ice);
        // Nine icicles hang from the arch, with i * i * 6.4 standing in for its curve. In the
        // middle gum is 466 and the arch 470; at i = 4 they are about 568 and 562. Give the
        // opening other measures and this formula no longer fits. Even ones are 140 long and odd
        // ones 84.
        for (int i = -4; i <= 4; i++)
        {
            // The teeth that chatter.
            float x = 1690 + i * 46, gum = 466 + i * i * 6.4f;
            // The base tilts by 5 * i at both corners, so it slopes with the arch on either side
            // and is level in the middle.
            ink.Paint(Form.Poly(x - 24, gum + i * -5, x + 24, gum + i * 5, x, gum + (i % 2 == 0 ? 140 : 84)), ice.Light, Medium);
        }
        foreach (float x in new[] { 1440f, 1950 })
            Setting.Crystal(ink, x, 900, 150, ice.Base);
        land.Trees(ink, 860, [(140, 480, Fir), (370, 330, Fir), (560, 240, Fir)], 0.08f);
        // They have been promised fish.
        foreach (var (x, y, size, temper) in new[] { (360f, 990f, 0.36f, Temper.Startled), (494f, 1000f, 0.48f, Temper.Sly),
            (2110f, 1150f, 0.44f, Temper.Sleepy) })
            Features.Put(ink, Waters.Penguin, new Beast((int)x % 3, Mood.Calm, ink.Dice) { Temper = temper }, x, y, size);
        land.Verge(ink);
        land.Air(light, 0.45f);
    }

    /// <summary>
    /// Builds a snowman upwards from (x, y). The balls overlap and go from the bottom up, so each
    /// sits on the one below, and the lowest sinks about 10 below y. The hat's brim comes last and
    /// hides the seam between hat and head.
    /// </summary>
    private static void Snowman(Ink ink, float x, float y)
    {
        foreach (var (dy, r) in new[] { (-60f, 74f), (-170f, 54f), (-254f, 38f) })
            ink.Paint(Form.Oval(x, y + dy, r, r * 0.94f), House.Snowy, new(5, 18, 4, 0));
        ink.Paint(Form.Poly(x - 4, y - 258, x - 70, y - 244, x - 2, y - 240), Palette.Pumpkin, Fine);
        foreach (float ex in new[] { -16f, 8 })
            ink.Fill(Form.Oval(x + ex, y - 268, 5, 6), Palette.Ink);
        foreach (float by in new[] { -190f, -160, -90 })
            ink.Fill(Form.Oval(x - 6, y + by, 6, 6), Palette.Ink);
        ink.Paint(Form.Ribbon(Form.Line(x - 40, y - 222, x, y - 210, x + 42, y - 224), _ => 11), Palette.Brick, Fine);
        ink.Stroke(Form.Line(x + 48, y - 176, x + 110, y - 216, x + 130, y - 250), 8, Palette.Walnut, 1, 0.5f);
        ink.Paint(Form.Box(x - 30, y - 340, x + 30, y - 286, 4), Palette.Soot, Fine);
        ink.Paint(Form.Box(x - 48, y - 294, x + 48, y - 282, 4), Palette.Soot, Fine);
    }

    private static void Mine(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 8, rocky: true);
        land.Ground(ink, 820, false);
        Tone rock = Palette.Hex(0x9A8888);
        Land.Crag(ink, Form.Poly(-40, 920, -40, 60, 240, 40, 420, 150, 700, 130, 860, 260, 1060, 300, 1160, 470, 1300, 560, 1340, 720, 1460, 870)
            .Wobble(3, 12, 60), rock, Palette.Moss);
        foreach (var (x, y, size, colour) in new[]
        {
            (420f, 900f, 230f, Palette.Arcane), (1260f, 880f, 170f, Palette.Witch), (1090f, 400f, 120f, Palette.Fel)
        })
        {
            Setting.Crystal(ink, x, y, size, colour);
            // The glow starts halfway up the crystal and scales with it: a size of 230 puts the
            // lamp 115 above the foot with a reach of 299.
            light.Lamp(x, y - size / 2, size * 1.3f, colour, 0.4f);
        }
        ink.Paint(Form.Box(720, 580, 1040, 884), Palette.Hex(0x2A1B28), Large);
        // Three pit props recede into the dark. Each stands 36 further in on both sides, has its
        // crossbeam 40 lower, and is thinner and closer to night than the one before.
        for (int i = 1; i < 4; i++)
            Features.Rod(ink, ((Tone)Palette.Walnut).Toward(Palette.Night, i * 0.22f), 13 - i * 2, 720 + i * 36, 880, 724 + i * 36, 586 + i * 40,
                724 + i * 36, 586 + i * 40, 1036 - i * 36, 586 + i * 40, 1036 - i * 36, 586 + i * 40, 1040 - i * 36, 880);
        land.Trail(ink, Paving.Rails, 130, 880, 850, 930, 940, 1250, 1030, 1700, 1056, 2200, 1056, 2760, 1050);
        Setting.Crystal(ink, 380, 1300, 240, Palette.Witch);
        // The timber frame comes after the dark mouth and hides its edges at x 720 and 1040. The
        // lintel goes on last and covers the tops of both posts.
        foreach (float x in new[] { 716f, 1044f })
            ink.Board(new Patch(new(x - 26, 560), new(x + 26, 560), new(x + 30, 890), new(x - 30, 890)).Turned, Palette.Oak, Medium, 3);
        ink.Board(new(new(660, 530), new(1100, 520), new(1104, 580), new(656, 586)), Palette.Oak, Large, 4);
        House.Lantern(ink, 800, 622, 22, true);
        Headframe(ink, 1900, 900);
        Tub(ink, 2130, 1030);
        Features.Put(ink, Belongings.Pickaxe, 1130, 920, 0.6f, -10);
        foreach (var (x, y, s) in new[] { (200f, 1000f, 200f), (2420f, 980f, 220f) })
            Land.Rock(ink, x, y, s, rock);
        land.Verge(ink, false);
        land.Air(light);
        light.Lamp(860, 680, 420, Palette.Hex(0xD08848), 0.8f);
    }

    /// <summary>The tower over a shaft, with its wheel and a heap of spoil.</summary>
    private static void Headframe(Ink ink, float x, float y)
    {
        var spoil = Form.Blob(x - 40, y, x - 40, y, x + 200, y - 170, x + 300, y - 150, x + 520, y, x + 520, y).Wobble(1, 6, 40);
        ink.Paint(spoil, Palette.Hex(0x7C6868), Large);
        ink.Spots(spoil, 40, 11, Palette.Stone);
        ink.CastShadow(x, y, 260, 26);
        BuildingParts.Wheel(ink, x, y - 520, 104, Palette.Rust);
        // The rope hangs at x - 100, just inside the wheel's rim of 104, so it seems to run off
        // its edge.
        Features.Rod(ink, Palette.ParchmentDark, 4, x - 100, y - 520, x - 100, y - 20);
        for (int storey = 0; storey < 3; storey++)
        {
            // The upper half width of one storey is the lower one of the next: 150, 114, 78 and
            // 42. That is how the crossed braces join up, and the step of 36 appears in both
            // places for this reason.
            float below = 150 - storey * 36, above = below - 36, foot = y - storey * 156;
            foreach (int side in Sides)
                BuildingParts.Beam(ink, x + side * below, foot, x - side * above, foot - 156, 8, Palette.Walnut);
            BuildingParts.Beam(ink, x - above - 26, foot - 156, x + above + 26, foot - 156, 11);
        }
        // The legs are heavier and go over the ends of the braces. Their slope has to match the
        // storeys: at the top crossbar, 468 above y, a leg stands about 42 from the middle, just
        // as the last brace does.
        foreach (int side in Sides)
            BuildingParts.Beam(ink, x + side * 154, y + 6, x + side * 30, y - 520, 15);
        ink.Masonry(Features.Area(x - 190, y - 50, x + 190, y + 14), Palette.Stone, 2, 70, Fine);
    }

    private static void Tub(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y + 20, 170, 20);
        using var _ = ink.Posed(x, y, -4);
        // The gems go in before the tub, whose wall and rim then hide their lower halves and make
        // a heap of them. Nine at steps of 25 fill -100 to 100, alternately at two heights, in
        // three colours by turns.
        for (int i = 0; i < 9; i++)
            ink.Gem(-100 + i * 25, -140 - i % 2 * 24, 24, new[] { Palette.Arcane, Palette.Witch, Palette.Gold }[i % 3], 1.2f, i * 20);
        ink.Metal(Form.Poly(-130, -130, 130, -130, 96, -20, -96, -20), Palette.Iron, Large);
        ink.Metal(Form.Box(-140, -140, 140, -116, 5), Palette.Rust, Medium);
        for (int i = -3; i <= 3; i++)
            ink.Rivet(i * 38, -128, 5, Palette.Steel);
        foreach (int side in Sides)
            BuildingParts.Wheel(ink, side * 60, -14, 38, Palette.Steel);
    }

    private static void Volcano(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 2, rocky: true, clouds: 4);
        Tone rock = Palette.Hex(0x5E4A52);
        // Inside this pose everything is written 420 to the left of where it appears. The ground
        // and the pools of lava below are outside it and use picture coordinates.
        using (ink.Posed(420, 0))
        {
            var cone = Form.Blob(560, 900, 560, 900, 820, 620, 1020, 400, 1150, 250, 1150, 250, 1240, 280, 1330, 256, 1420, 250, 1420, 250, 1560,
                420, 1760, 640, 2040, 900, 2040, 900);
            ink.Paint(cone, rock, new(7, 60, 9, 0));
            using (ink.Within(cone))
                for (int i = 0; i < 15; i++)
                {
                    // Each streak belongs to a fan: the same t places its upper end on the rim,
                    // 1150 to 1420, and its lower end on the foot, 560 to 2040. The end may lie
                    // beyond 1, below the foot, and the clip to the cone cuts that off.
                    float t = (i + 0.5f) / 15, foot = 560 + 1480 * t, top = 1150 + 270 * t, w = 30 + 50 * ink.Dice.Unit(),
                        from = ink.Dice.Range(0, 0.4f), to = ink.Dice.Range(0.6f, 1.1f);
                    // Gives x at depth k on a slope that flattens out. It is the rim at 0 and the
                    // foot at 1, but only 0.375 of the way out at 0.5, to go with the hollow sides
                    // of the cone. The y that belongs to it is 250 + 650 * k.
                    float At(float k) => top + (foot - top) * k * k * 0.5f + (foot - top) * k * 0.5f;
                    ink.Fill(Form.Blob(At(from), 250 + 650 * from, At((from + to) / 2) - w * 0.5f, 250 + 325 * (from + to),
                        At(to) - w, 250 + 650 * to, At(to) + w, 250 + 650 * to, At((from + to) / 2) + w * 0.3f, 250 + 325 * (from + to)),
                        Palette.Fade(i % 2 == 0 ? rock.Dark : rock.Light, i % 2 == 0 ? 0.6f : 0.3f));
                }
            ink.Contour(cone, 7);
            // Smoke is painted from the farthest puff back to the crater, so the small near ones
            // lie on top. The warm share falls from 0.8 by 0.2 per puff, and the Max keeps it from
            // going below zero after the fourth.
            for (int i = 8; i >= 0; i--)
            {
                float r = 62 + i * 17;
                ink.Paint(Form.Oval(1290 + i * i * 11 + i % 2 * 50, 214 - i * 30, r * 1.3f, r * 0.8f).Tufts(i, 70, 20, round: true),
                    Palette.Mix(Palette.Hex(0x54445C), Palette.Clay, Math.Max(0, 0.8f - i * 0.2f)), new(4, 22, 6, 0));
            }
            ink.Flames(1285, 276, 220, 170);
            foreach (float[] xy in new float[][]
            {
                [1200, 420, 1110, 500, 1080, 600, 980, 690], [1380, 440, 1500, 540, 1540, 640], [1290, 280, 1280, 360, 1304, 450],
                [1210, 270, 1190, 400, 1230, 520, 1150, 680, 1160, 880], [1360, 270, 1390, 420, 1350, 560, 1450, 720, 1440, 880]
            })
            {
                var course = Form.Line(xy).Resample(30);
                // Only the streams with five points run down to the foot. They widen from 15 to 51
                // and carry floes, while the shorter ones thin out to 2 and carry none. Adding a
                // point to a short stream therefore changes how it is drawn.
                bool reachesFoot = xy.Length > 8;
                Lava(ink, Form.Ribbon(course, t => reachesFoot ? 15 + 36 * t * t : 15 - 13 * t).Wobble(xy.Length, 5, 40), reachesFoot ? 16 : 0);
                ink.Stroke(course, reachesFoot ? 13 : 7, Palette.Candle, 1, 0.2f);
            }
            // The crater's lip covers the heads of the streams and must stay behind them in this
            // order.
            ink.Paint(Form.Poly(1130, 280, 1150, 236, 1200, 268, 1250, 256, 1300, 280, 1370, 258, 1420, 234, 1446, 284, 1290, 304), rock, Medium);
        }
        // The ground waits until the cone is done, so that it can hide the lower edge of the
        // mountain.
        land.Ground(ink, 850, false);
        // Both pools begin under the long streams: 1160 + 420 = 1580 and 1440 + 420 = 1860 are the
        // middles of their upper ends. Shift the cone and the pools have to go with it.
        Lava(ink, Form.Blob(1520, 836, 1520, 836, 1640, 836, 1640, 836, 1590, 896, 1300, 930, 900, 940, 500, 990, -40, 1010,
            -40, 1010, -40, 890, -40, 890, 700, 872, 1300, 868).Wobble(1, 9, 90), 150);
        Lava(ink, Form.Blob(1800, 830, 1800, 830, 1920, 830, 1920, 830, 2150, 890, 2620, 920, 2620, 920, 2620, 1080, 2620, 1080,
            2200, 1000, 1900, 920)
            .Wobble(2, 9, 90), 110);
        // Somebody is waiting for his dinner, at a distance.
        BuildingParts.Beam(ink, 1290, 1050, 1130, 930, 6, Palette.Walnut);
        GameIcon.On(ink, Sign.Constitution, 1110, 905, 110);
        Land.Rock(ink, 1300, 1064, 70, rock);
        Wayside.Fissures(ink);
        foreach (var (x, y, s) in new[]
        {
            (300f, 1000f, 210f), (520f, 1030f, 120f), (2340f, 1080f, 240f), (2140f, 1040f, 110f), (800f, 950f, 70f)
        })
            Land.Rock(ink, x, y, s, rock);
        land.Verge(ink, false);
        land.Air(light, 0.6f);
        // The glow belongs to the crater, at 1285 + 420 = 1705, and needs the sum written out
        // because the pose has ended.
        light.Lamp(1705, 300, 900, Palette.Hex(0xE07038), 0.8f);
        light.Lamp(1280, 960, 1300, Palette.Hex(0xD06030), 0.7f, 0.3f);
        light.Haze(1705, 220, 420, Palette.Ember, 0.4f);
    }

    /// <summary>Molten rock, and the floes of crust that drift on it.</summary>
    internal static void Lava(Ink ink, Form flow, int floes)
    {
        ink.Paint(flow, new(Palette.Hex(0xE86C28), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), Medium);
        var box = flow.Bounds;
        using var _ = ink.Within(flow.Grow(-3));
        for (int i = 0; i < floes; i++)
        {
            // Floes are scattered over the bounding box, not the shape, so some land outside and
            // are clipped. Fewer may show than were asked for, and a long bent flow needs a higher
            // number.
            float x = ink.Dice.Range(box.Left, box.Right), y = ink.Dice.Range(box.Top, box.Bottom), half = ink.Dice.Range(12, 46);
            var floe = Form.Poly(-1, 0, -0.4f, -0.26f, 0.6f, -0.22f, 1, 0.06f, 0.1f, 0.28f);
            ink.Fill(floe.Scale(half + 12, half + 16, 0, 0).Move(x, y), Palette.Hex(0xFFB848));
            // Every third floe stays a bright patch without crust. Of 16, the six with numbers 0,
            // 3, 6, 9, 12 and 15 do.
            if (i % 3 > 0)
                ink.Fill(floe.Scale(half, half, 0, 0).Move(x, y), Palette.Hex(0x642C2C));
        }
    }
}
