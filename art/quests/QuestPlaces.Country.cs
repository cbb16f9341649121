/*
 * Paints seven countryside backdrops, from a mill on its knoll to a ring of standing stones, as
 * fixed lists of shapes in picture coordinates. A scene begins with land.Country and land.Ground,
 * then works roughly from far to near because later paint covers earlier, and lays land.Verge and
 * land.Air towards the end. Colour goes onto the ink, while lamps and haze go into the separate
 * light map. Post, Bunting and Furrows draw parts for a scene and leave the light alone. Some
 * things take random numbers from ink.Dice, so the order of calls also decides which number each
 * of them gets.
 */
using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void Mill(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 2);
        land.Ground(ink, 780);
        land.Knoll(ink, 1690, 700, 620);
        land.Trail(ink, Paving.Ruts, 36, 1694, 724, 1730, 820, 1640, 990, 1200, 1140, 600, 1210, -200, 1230);
        land.Trees(ink, 800,
            [(140, 230, Oak), (330, 160, Fir), (480, 190, Apple), (960, 120, Fir), (1080, 140, Poplar), (1150, 120, Poplar), (2180, 200, Oak), (2420,
                290, Apple), (2300, 150, Fir)]);
        // A pose moves the origin and then scales, so a point p lands at p * 1.3 plus the offset.
        // The tower's foot (1700, 800) comes out at 1.3 * 1700 - 510 = 1700 and 1.3 * 800 - 320 =
        // 720, which sets it on the knoll. Change the scale and both offsets have to be worked out
        // again.
        using (ink.Posed(-510, -320, 0, 1.3f))
        {
            ink.CastShadow(1720, 800, 150, 24, 0.45f);
            House.Tower(ink, 1700, 800, 190, 250, Palette.Hex(0xC9B292), Palette.Hex(0x8A5A48), -0.12f, true);
            // Four sails at 24, 114, 204 and 294 degrees, each drawn pointing straight up from the
            // hub and turned by its pose. This pose sits inside the outer one, so the two scales
            // multiply to 1.25 * 1.3 = 1.625.
            for (int i = 0; i < 4; i++)
                using (ink.Posed(1682, 522, i * 90 + 24, 1.25f))
                {
                    ink.Paint(Form.Poly(-28, -172, 28, -172, 16, -40, -16, -40), Palette.Linen, Medium);
                    ink.Paint(Form.Box(-6, -176, 6, 0, 2), Palette.Leather, Fine);
                    // The bars widen as the sail does. Its half width grows from 16 to 28 over 132
                    // units, or about 2.5 for each step of 28, so the bars run from 18 to 25.5 and
                    // end at the cloth's edge.
                    for (int k = 0; k < 4; k++)
                        ink.Stroke(Form.Line(-18 - k * 2.5f, -62 - k * 28, 18 + k * 2.5f, -62 - k * 28), 4, Palette.Leather, 1, 1);
                }
            // The hub comes after the sails to cover the point where their spars meet.
            ink.Rivet(1682, 522, 17, Palette.Iron);
            House.Doorway(ink, 1696, 804, 28, 84, Palette.Hex(0x6A4428), Palette.Hex(0xA3937F), true);
            foreach (var (x, y) in new[] { (1846f, 812f), (1900f, 816f), (1872f, 824f) })
                Halls.Sack(ink, x, y, 62, null); // flour, one hopes
        }
        Land.Fence(ink, 250, 900, 900, 70, Palette.Oak);
        Post(ink, 436, 1050);
        Wayside.Haystack(ink, 2090, 930, 0.6f);
        Wayside.Haystack(ink, 2330, 1160, 1.15f);
        land.Verge(ink);
        land.Air(light);
    }

    /// <summary>
    /// Draws a signpost whose foot stands at (x, y), with everything measured upwards from there.
    /// The post goes first, so both boards look nailed to its front.
    /// </summary>
    private static void Post(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 14, 0.5f);
        ink.Paint(Form.Box(x - 11, y - 230, x + 11, y, 4), Palette.Leather, Medium);
        // The factor side mirrors a board: with 1 it runs from x - 62 to a tip at x + 140, with -1
        // the other way round. Boards are 52 high and their middles 64 apart, which leaves a gap
        // of 12. The icon is shifted by 26 to sit near the middle of the straight part, not over
        // the post.
        foreach (var (dy, side, sign) in new[] { (-206f, 1, Sign.Tavern), (-142f, -1, Sign.Raid) })
        {
            ink.Paint(Form.Poly(x - side * 62, y + dy - 26, x + side * 110, y + dy - 26, x + side * 140, y + dy, x + side * 110, y + dy + 26,
                x - side * 62, y + dy + 26), Palette.Pine, Medium);
            GameIcon.On(ink, sign, x + side * 26, y + dy, 44);
        }
    }

    private static void Graveyard(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7);
        land.Ground(ink, 780);
        land.Knoll(ink, 1700, 660, 700);
        land.Trail(ink, Paving.Slabs, 44, 1660, 700, 1600, 820, 1480, 1000, 1100, 1160, 500, 1250, -200, 1280);
        land.Trees(ink, 820, [(260, 720, Dead), (2380, 500, Dead), (760, 260, Poplar), (860, 320, Poplar), (2120, 340, Poplar)]);
        Tone stone = Palette.Hex(0x8C8A98);
        House.Tower(ink, 1860, 670, 120, 330, stone, Palette.Hex(0x5A5870), 0.4f, true);
        House.Paint(ink, 1660, 700, new(280, 190, stone.Base, Palette.Hex(0x5A5870))
        {
            Depth = 110, Beams = Beams.None, Stone = 0.98f, Gable = 0.5f, Chimney = false, Lit = true, Door = Palette.Hex(0x3A3444), Ivy = true
        });
        // Stones are not sorted by depth: the last two stand farther back than some painted before
        // them. That works only while they overlap nothing nearer. The tightest pair, at x 880 and
        // 1010, have earth patches that end near 956 and begin near 960. Each stone also takes one
        // number from ink.Dice for its tilt, so a new entry shifts the tilts after it.
        foreach (var (x, y, s, kind) in new[]
        {
            (420f, 930f, 1f, 0), (640f, 900f, 0.8f, 1), (880f, 930f, 0.9f, 2), (1840f, 860f, 0.7f, 1), (2020f, 980f, 1.1f, 0),
                (2140f, 910f, 0.8f, 2),
            (1010f, 880f, 0.6f, 0), (1300f, 800f, 0.5f, 2)
        })
            using (ink.Posed(x, y, ink.Dice.Around(0, 8), s))
            {
                ink.Paint(Form.Oval(0, 6, 84, 16), Palette.Mix(land.Near, Palette.Walnut, 0.4f), Fine);
                // Kind 2 is a pointed pillar on a plinth and gets no carving. Kinds 0 and 1 share
                // the round-headed slab, where kind also serves as a number: it lifts the top from
                // 146 to 156 and lightens the stone by 0 or 0.2.
                if (kind == 2)
                {
                    ink.Paint(Form.Poly(-32, -30, -20, -170, 0, -204, 20, -170, 32, -30), stone, Medium);
                    ink.Paint(Form.Box(-50, -38, 50, 0, 4), stone.Darker(0.2f), Medium);
                }
                else
                    ink.Paint(Form.Blob(-56, 0, -56, 0, -56, -96, 0, -146 - kind * 10, 56, -96, 56, 0, 56, 0), stone.Lighter(kind * 0.2f), Medium);
                if (kind == 0)
                    GameIcon.On(ink, Sign.Raid, 0, -70, 64);
                else if (kind == 1)
                    for (int i = 0; i < 3; i++)
                        ink.Stroke(Form.Line(-30, -90 + i * 20, 30, -90 + i * 20), 5, Palette.Fade(stone.Dark, 0.9f), 0.9f, 0.7f);
            }
        Wayside.OpenGrave(ink, 2130, 1210);
        Land.Fence(ink, 120, 380, 1010, 110, Palette.Iron);
        Land.Fence(ink, 2160, 2440, 1010, 110, Palette.Iron);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1660, 640, 460, Palette.Hex(0xE09848), 0.8f);
        light.Lamp(1010, 200, 1300, Palette.Hex(0x6A74A8), 0.5f);
        // Seven patches of mist from x 200 to 2360, alternately at y 980 and 1030 so that they
        // don't form a straight band.
        for (int i = 0; i < 7; i++)
            light.Haze(200 + i * 360, 980 + i % 2 * 50, 300, Palette.Hex(0x8890B8), 0.24f, 0.26f);
    }

    private static void Ruin(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 6);
        land.Ground(ink, 800);
        Tone stone = Palette.Hex(0xB4A494);
        land.Knoll(ink, 1720, 660, 860);
        land.Trail(ink, Paving.Slabs, 56, 1640, 700, 1520, 810, 1440, 980, 1700, 1150, 2200, 1240, 2760, 1270);
        House.Tower(ink, 1980, 690, 190, 470, stone, Palette.Wine, 0.2f, true);
        for (int i = 0; i < 5; i++)
        {
            // The builders gave up from right to left.
            float left = 1460 + i * 90, top = 520 - i * 36;
            CutStone.Lay(ink, new(new(left, top), new(left + 90, top), new(left + 90, 700), new(left, 700)), stone, Bond.Ashlar, 36);
        }
        House.Tower(ink, 1400, 716, 160, 290, stone, null, -0.4f);
        ink.Paint(CutStone.Opening(1640, 702, 60, 160), Palette.Hex(0x3A2E40), Medium);
        // The arch must sit where the round head of the opening begins: foot 702, less height 160,
        // plus half width 60, gives 602. Move or resize the opening and this figure has to follow.
        CutStone.Arch(ink, 1640, 602, 60, 26, stone.Lighter(0.3f));
        foreach (float x in new[] { 1230f, 1330 })
            BuildingParts.Beam(ink, x, 770, x + 6, 380, 8);
        foreach (float y in new[] { 450f, 580 })
            BuildingParts.Beam(ink, 1196, y, 1370, y - 6, 9, Palette.Pine);
        // The brace ties the scaffold together from corner to corner: it starts where the left
        // pole meets the lower rail and ends where the right pole meets the upper one. Its ends
        // are written out by hand, so they don't follow if poles or rails move.
        BuildingParts.Beam(ink, 1232, 580, 1334, 450);
        BuildingParts.Ladder(ink, 1160, 800, 570, 50);
        ink.CastShadow(670, 986, 200, 18);
        // Three courses of a broken block, each 44 higher than the last. The left end comes in by
        // 40 and the right by 50, so the widths are 280, 190 and 100; a fourth course would be
        // only 10 wide.
        for (int i = 0; i < 3; i++)
            CutStone.Lay(ink, new(new(520 + i * 40, 940 - i * 44), new(800 - i * 50, 940 - i * 44), new(800 - i * 50, 984 - i * 44),
                new(520 + i * 40, 984 - i * 44)), stone, Bond.Ashlar, 44);
        Wayside.FallenColumn(ink, 420, 1200, stone, land.Leaf);
        land.Trees(ink, 880, [(170, 520, Oak), (2300, 300, Dead), (2480, 380, Fir)]);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Village(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 800);
        land.Trail(ink, Paving.Cobbles, 90, 1390, 796, 1350, 870, 1180, 980, 1260, 1160, 1120, 1480);
        SKColor green = Palette.Hex(0x3F6B52), straw = Palette.Hex(0xC8A04E);
        // Houses are listed by the y of their foot, smallest first, so nearer ones cover those
        // behind; put a new one in at its depth. At least one entry must name HouseLook, or the
        // array has no type for the bare new(...) entries to take. The loop sets Flowers and Lean
        // on a copy of each look, so values given here for those two are overwritten. A house with
        // Side = -1 gets a lean of -0.2.
        foreach (var (x, y, look) in new[]
        {
            (560f, 800f, new HouseLook(170, 110, Palette.Hex(0xD9BE90), Palette.Hex(0x9A5A48)) { Beams = Beams.Crossed, Gable = 0.9f }),
            (2120f, 800f, new(150, 170, Palette.Hex(0xB8A48E), Palette.Hex(0x6E7A8A)) { Side = -1, Beams = Beams.None, Stone = 0.96f,
                Gable = 0.8f }),
            (760f, 850f, new(250, 100, Palette.Hex(0xA8523E),
                straw) { Beams = Beams.Crossed, Stone = 0.08f, Gable = 0.5f, Depth = 130, Chimney = false }),
            (1790f, 930f, new(330, 350, Palette.Hex(0xE0C696), Palette.Hex(0xB4533A))
            {
                Side = -1, Beams = Beams.Herringbone, Storeys = 2, Jetty = 14, Dormers = 1, Shutters = green, Sign = Sign.Tavern
            }),
            (300f, 990f, new(330, 240, Palette.Hex(0xC4B49C),
                straw) { Beams = Beams.None, Stone = 0.7f, Gable = 0.8f, Depth = 130, Ivy = true, Shutters = Palette.Denim }),
            (2380f, 1010f, new(360, 300, Palette.Hex(0xC9A880), Palette.Hex(0x5A7A6A))
            {
                Side = -1, Beams = Beams.Curved, Storeys = 2, Jetty = 6, Shutters = Palette.Brick
            })
        })
            House.Paint(ink, x, y, look with { Flowers = true, Lean = look.Side * 0.2f });
        House.Tower(ink, 1400, 804, 180, 400, Palette.Hex(0xCBB89A), Palette.Hex(0x5A6E8A), 0.05f, false);
        House.Doorway(ink, 1400, 812, 34, 100, Palette.Leather, Palette.Stone, false);
        ink.Paint(Form.Oval(1398, 496, 56, 56), Palette.Cream, Medium);
        // Both clock hands are one stroke that passes through the middle of the face: 40 up for
        // one, about 32 to the lower right for the other. Move the face and these points must move
        // by as much.
        ink.Stroke(Form.Line(1398, 456, 1398, 496, 1398, 496, 1428, 508), 7, null, 1, 1);
        Bunting(ink, Form.Line(1490, 470, 1570, 560, 1640, 600));
        Bunting(ink, Form.Line(830, 640, 1080, 650, 1306, 470));
        Features.Put(ink, Farmyard.Goose, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Learned }, 1560, 1010, 0.34f);
        Props.Barrel(ink, 640, 960, 80, 96, Palette.Oak);
        House.Crate(ink, 1990, 960, 90, Palette.Oak);
        land.Verge(ink);
        land.Air(light);
    }

    /// <summary>
    /// Hangs eight small flags along a cord and then draws the cord itself, which covers their
    /// upper edges. The caller chooses the curve; the flags take both place and tilt from it.
    /// </summary>
    private static void Bunting(Ink ink, Form cord)
    {
        SKColor[] cloths = [Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Linen];
        // Running from 1 to 8 over 9 leaves both ends of the cord bare, where it is tied. The
        // division needs the float 9f, since whole numbers would give 0 each time.
        for (int i = 1; i < 9; i++)
        {
            var (at, angle) = cord.Along(i / 9f);
            using (ink.Posed(at.X, at.Y, angle))
                ink.Paint(Form.Poly(-20, 0, 20, 0, 0, 46), cloths[i % cloths.Length], Fine);
        }
        ink.Stroke(cord, 5, null, 1, 1);
    }

    /// <summary>Rows of turnips that run to the horizon.</summary>
    private static void Furrows(Ink ink, Land land)
    {
        // The 28 rows fan out around x 1700. They lie 110 apart at y 764 and 420 apart at y 1470,
        // and this difference alone makes the perspective. Row -16 runs from x -60 down to -5020,
        // so much of a side row falls outside the picture.
        for (int row = -16; row < 12; row++)
        {
            float far = 1700 + row * 110, near = 1700 + row * 420;
            ink.Fill(Form.Poly(far, 764, far + 46, 764, near + 190, 1470, near, 1470), Palette.Fade(Palette.Walnut, 0.6f));
            // Multiplying instead of adding makes the gaps grow towards the viewer. From 0.08 the
            // values go 0.11, 0.16, 0.23, 0.33, 0.46 and 0.66, and the next is past 0.9, so a row
            // holds at most seven turnips. The start must be above zero, or t would never move.
            for (float t = 0.08f; t < 0.9f; t *= 1.42f)
            {
                // The plant keeps to the middle of its strip: t = 0 gives far + 23, half of the
                // upper width 46, and t = 1 gives near + 95, half of the lower width 190. Size
                // grows with the same t, from 10 towards 66.
                float x = far + 23 + (near + 72 - far) * t, y = 764 + 706 * t, size = 10 + 56 * t;
                if (x is < -40 or > 2600)
                    continue;
                // Leaves fan out to the left, straight up and to the right. They are drawn before
                // the root so that the turnip hides where they start.
                for (int leaf = -1; leaf <= 1; leaf++)
                    ink.Stroke(Form.Line(x, y - size * 0.3f, x + leaf * size * 0.7f, y - size * 1.5f), size * 0.45f, Palette.Lit(land.Leaf, 0.5f));
                ink.Paint(Form.Oval(x, y, size * 0.55f, size * 0.45f), Palette.Rose, new(3, size * 0.2f, 2, 0));
            }
        }
    }

    private static void Fields(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3);
        land.Ground(ink, 760, false);
        // Rows go on after the ground, which would cover them, and before the trail, which has to
        // run across them.
        Furrows(ink, land);
        land.Trail(ink, Paving.Ruts, 40, 1740, 780, 1700, 880, 1480, 1040, 1000, 1170, 400, 1220, -200, 1220);
        land.Trees(ink, 764, [(1380, 200, Poplar), (1460, 250, Poplar), (2200, 260, Oak)]);
        House.Paint(ink, 1740, 780, new(320, 180, Palette.Hex(0xA8503C), Palette.Hex(0x6E5A62))
        {
            Depth = 130, Side = -1, Gable = 0.6f, Chimney = false, Lit = true, Beams = Beams.Crossed
        });
        House.Tower(ink, 1990, 780, 120, 280, Palette.Hex(0xB8A898), Palette.Hex(0x8A4A3C));
        ink.CastShadow(470, 1000, 110, 18);
        BuildingParts.Beam(ink, 450, 1004, 450, 760, 12);
        // The inner shift is scaled as well, by 0.8, so the scarecrow's own point (256, 470) lands
        // exactly on (450, 940), along the pole drawn just before. It gets dice of its own instead
        // of the picture's.
        using (ink.Posed(450, 940, 0, 0.8f))
        using (ink.Posed(-256, -470))
            Oddities.Scarecrow(ink, new(2, Mood.Calm, new Dice(4)));
        foreach (var (x, y, size) in new[] { (2330f, 1120f, 1.5f), (2120f, 1170f, 0.8f) })
            Wayside.Turnip(ink, x, y, size, land.Leaf);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Battlefield(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7, rocky: true);
        land.Ground(ink, 790);
        land.Trail(ink, Paving.Ruts, 40, 2260, 800, 2060, 880, 1640, 1010, 1100, 1150, 400, 1230, -200, 1250);
        foreach (var (x, y, half) in new[] { (1330f, 1010f, 170f), (560f, 1290f, 230f), (1900f, 1310f, 150f) })
            Wayside.Pool(ink, x, y, half, Palette.Hex(0x8C989C), land.Path);
        Wayside.Arrows(ink, 1330, 930, 0.6f);
        Wayside.Arrows(ink, 330, 1220, 1.1f);
        Wayside.Arrows(ink, 2260, 1240, 1.2f);
        Bones.Paint(ink, 960, 850, 1.25f, land.Near);
        // Swords have angles near 180 and stand point down, with their origin 80 above y. The axe
        // and the mace stay nearly upright, with their origin 40 below it.
        foreach (var (x, y, kind, a) in new[]
        {
            (220f, 1010f, WeaponKind.Sword, 168f), (420f, 1020f, WeaponKind.Axe, -14f), (1780f, 950f, WeaponKind.Sword, 190f),
            (2020f, 930f, WeaponKind.Mace, 12f), (2240f, 990f, WeaponKind.Sword, 172f)
        })
        {
            // The clip hides whatever would reach below y + 70, so the weapon seems to be stuck in
            // the earth. It must be set outside the pose, because the box is in picture
            // coordinates and would otherwise turn with the weapon.
            using (ink.Within(Form.Box(x - 300, 0, x + 300, y + 70)))
            using (ink.Posed(x, kind == WeaponKind.Sword ? y - 80 : y + 40, a))
                WeaponIcon.InHand(ink, kind, 12 + (int)x % 30, 0.7f);
            // A tuft of ground covers the straight cut left by the clip. It lies at y + 72, partly
            // below the clipped area, so it has to wait until the clip has ended.
            ink.Paint(Form.Oval(x, y + 72, 70, 16).Tufts((int)x, 24, 8, round: true), land.Path, Fine);
        }
        foreach (var (x, y, c) in new[] { (1900f, 930f, Palette.Brick), (2380f, 960f, Palette.Ochre) })
            House.Flag(ink, x, y, 120, c, 0.06f);
        land.Trees(ink, 840, [(120, 320, Dead), (2480, 360, Dead)]);
        land.Verge(ink);
        land.Air(light, 0.55f);
        for (int i = 0; i < 5; i++)
            light.Haze(300 + i * 480, 900, 340, Palette.Hex(0xA8A69A), 0.2f, 0.3f);
    }

    private static void StoneCircle(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 780);
        Tone stone = Palette.Hex(0x948C96);
        land.Knoll(ink, 960, 700, 1000);
        land.Trail(ink, Paving.SteppingStones, 70, 940, 770, 1060, 880, 1000, 1020, 1350, 1200, 1900, 1320, 2300, 1460);
        // Raises one stone with its foot at (x, y). Nearly every measure is a share of h, so a
        // single number sets the size of stone, moss, bush and glow. It also puts a lamp into the
        // light map, which means that each call brightens the scene. The rune number picks the
        // sign and varies the wobble of the outline.
        void Menhir(float x, float y, float h, int rune)
        {
            ink.CastShadow(x + 20, y, h * 0.4f, h * 0.08f, 0.8f);
            ink.Paint(Form.Blob(x - h * 0.17f, y, x - h * 0.17f, y, x - h * 0.16f, y - h * 0.6f, x - h * 0.1f, y - h, x - h * 0.1f, y - h,
                x + h * 0.12f, y - h * 0.95f, x + h * 0.12f, y - h * 0.95f, x + h * 0.18f, y - h * 0.5f, x + h * 0.17f, y, x + h * 0.17f, y)
                .Wobble(rune, 5, 50), stone, new(6, 24, 6, 0.6f));
            ink.Spots(Form.Oval(x, y - h * 0.14f, h * 0.15f, h * 0.13f), 9, h * 0.035f, Palette.Moss);
            ink.Stroke(Form.Line(x + h * 0.04f, y - h * 0.95f, x, y - h * 0.84f, x + h * 0.06f, y - h * 0.76f), 5);
            Plants.Bush(ink, x + h * 0.14f, y + 6, h * 0.2f, land.Leaf);
            ink.Rune(x, y - h * 0.52f, h * 0.26f, rune, Palette.Mix(Palette.Arcane, Palette.Cream, 0.4f), Palette.Arcane);
            light.Lamp(x, y - h * 0.5f, h * 0.5f, Palette.Arcane, 0.35f);
        }
        // The ring lies on the ground, so it is drawn before the stones that stand on it.
        ink.Contour(Form.Oval(940, 752, 250, 26), 7, Palette.Fade(Palette.Arcane, 0.8f));
        foreach (var (x, y, h) in new[] { (720f, 730f, 290f), (880f, 720f, 280f), (1060f, 722f, 230f), (1230f, 736f, 300f), (1380f, 770f, 334f) })
            Menhir(x, y, h, (int)x / 10);
        // Each lintel rests on two of the five stones just raised and must come after them to hide
        // their tops. The left one spans x 660 to 950 and covers the stones at 720 and 880, whose
        // tops are both at y 440. The right one does the same for 1230 and 1380, with tops at 436.
        // The stone at 1060 reaches only 492 and stays free.
        foreach (float x in new[] { 800f, 1304f })
            ink.Paint(Form.Poly(x - 140, 404, x + 144, 396, x + 150, 458, x - 136, 464).Wobble((int)x, 5, 40), stone.Lighter(0.15f),
                new(6, 20, 6, 0.5f));
        // The two near stones differ in height and foot, yet both tops come out at y 420: 820 -
        // 400 and 1180 - 760.
        Menhir(520, 820, 400, 3);
        Menhir(2330, 1180, 760, 6);
        foreach (var (x, y, size) in new[] { (1680f, 860f, 0.3f), (1850f, 900f, 0.36f), (330f, 1080f, 0.55f) })
            Features.Put(ink, Farmyard.Ram, new Beast(0, Mood.Calm, ink.Dice), x, y, size);
        land.Verge(ink);
        land.Air(light);
        light.Haze(940, 720, 420, Palette.Arcane, 0.22f, 0.4f);
    }
}
