/*
 * Paints temples and halls, some under a vault and some in the open. Vaulted scenes describe their
 * room with an Interior, while Acropolis and Dojo give a Land to Outside and set no lights of
 * their own. CoiledColumn and Temple draw round their own foot at 0, 0, so a pose decides place,
 * size and mirroring, and one drawing can serve twice in a scene. What is painted later covers
 * what came before, and many joints are hidden that way.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static Setting SnakeAltar() => Vaulted(105, Palette.Hex(0x526478),
        new Interior(Bond.Giant, Palette.Hex(0x7C8C7C), Palette.Hex(0x747C70), Palette.Ochre, Exit.Right), ink =>
    {
        // The steps go from the lowest up. Each is 60 high but only 50 above the last, so it
        // covers the edge below by 10, and it is 100 shorter at both ends, which keeps the middle
        // at 1280.
        for (int i = 0; i < 4; i++)
            CutStone.Lay(ink, new(new(760 + i * 100, 980 - i * 50), new(1800 - i * 100, 980 - i * 50), new(1820 - i * 100, 1040 - i * 50),
                new(740 + i * 100, 1040 - i * 50)), Palette.Hex(0x8AA890), Bond.Banded, 60);
        ink.Paint(Form.Poly(1210, 770, 1350, 770, 1320, 834, 1240, 834), Palette.Brass, Large);
        ink.Gem(1280, 680, 90, Palette.Fel, 1.3f);
        CoiledColumn(ink, 900, 1000, 1, Palette.Hex(0x3E8A62));
        CoiledColumn(ink, 1640, 1000, -1, Palette.Ochre);
        foreach (float x in new[] { 640f, 1760f })
        {
            ink.Paint(Form.Poly(x - 70, 900, x + 70, 900, x + 30, 1100, x - 30, 1100), Palette.Brass, Large);
            ink.Flames(x, 900, 130, 150);
        }
    }, light =>
    {
        Burn(light, Palette.Hex(0xB8C850), 900, (640, 830), (1760, 830));
        light.Lamp(1280, 730, 700, Palette.Fel, 0.7f);
        light.Haze(1280, 730, 300, Palette.Fel, 0.3f);
    });

    /// <summary>A snake winds up a column and looks to one side.</summary>
    private static void CoiledColumn(Ink ink, float x, float foot, int side, Tone skin)
    {
        const float Pitch = 150;
        void Coil(float y, float degrees, Tone tone)
        {
            using var _ = ink.Posed(0, y, degrees);
            // The warp lifts a point by a thousandth of its squared distance from the middle,
            // about 13 at the ends, so the coil sags as if round a column. Resample first puts
            // points along the straight edges, which gives the warp something to bend.
            ink.Paint(Form.Box(-116, -38, 116, 38, 38).Resample(60).Warp(p => new(p.X, p.Y - p.X * p.X * 0.001f)), tone, new(6, 20, 6, 0));
            for (int i = -1; i <= 1; i++)
                ink.Fill(Form.Poly(-22, 0, 0, -18, 22, 0, 0, 18).Move(i * 58, -6), tone.Dark);
        }

        // The pose lasts to the end of the method, and the poses in Coil nest inside it. A side of
        // 1 leaves the snake looking right and -1 mirrors it.
        using var _ = ink.Posed(x, foot, 0, side, 1);
        // The back turns come before the column, which hides their middles, and the front turns
        // after it. They lie half a pitch above the front ones, -170 against -95, and tilt the
        // other way, so together they read as one winding body.
        for (int turn = 0; turn < 3; turn++)
            Coil(-170 - turn * Pitch, 26, skin.Darker(0.7f));
        Halls.Column(ink, 0, 0, 900, Palette.Hex(0xA8B8A0));
        ink.Paint(Form.Ribbon(Form.Line(-76, -70, -110, -20, -50, 26, 90, 30, 190, 6).Resample(30), t => 36 * (1.05f - t * t)), skin, Large);
        // The neck starts at -570, close to the top front turn at -545. That turn is painted later
        // and covers the root.
        ink.Paint(Form.Ribbon(Form.Line(60, -570, 110, -620, 120, -680, 190, -700).Resample(24), _ => 35), skin, new(6, 20, 6, 0));
        for (int turn = 0; turn < 4; turn++)
            Coil(-95 - turn * Pitch, -24, skin);
        // The tongue is painted before the head, which covers its root.
        ink.Stroke(Form.Line(280, -640, 320, -610, 312, -580, 344, -566), 9, Palette.Brick, 1, 0.4f);
        ink.Paint(Form.Blob(140, -700, 190, -756, 260, -730, 310, -660, 280, -626, 170, -640), skin, Large);
        ink.Stroke(Form.Line(196, -668, 240, -648, 296, -648), 7);
        ink.Eye(226, -708, 22, Palette.Candle, skin, 0.3f, -14, 0.3f, 0, true);
    }

    private static Setting FrostTemple() =>
        Vaulted(108, Palette.Hex(0x68749C), new Interior(Bond.Ashlar, Palette.Hex(0x88A8C8), Palette.Hex(0x94B0CC), Palette.Arcane, Exit.Left), ink =>
    {
        // The niche reaches from 965 up to 265. Its round top has a radius of 250, so the arch in
        // the next line has to spring from 265 + 250 = 515.
        ink.Paint(CutStone.Opening(1340, 965, 250, 700), Palette.Royal, Large);
        CutStone.Arch(ink, 1340, 515, 250, 60, Palette.Moon, 11);
        Statue(ink, 34, 1340, 930, 560, Palette.Hex(0xA8D0E8));
        CutStone.Lay(ink, new(new(1080, 920), new(1600, 920), new(1620, 1000), new(1060, 1000)), Palette.Moon, Bond.Ashlar, 80);
        foreach (float x in new[] { 960f, 1720 })
            Halls.Column(ink, x, 985, 980, Palette.Hex(0xBCD8E4));
        for (int i = 0; i < 22; i++)
            ink.Paint(Form.Poly(i * 122 - 262, -10, i * 122 - 198, -10, i * 122 - 230, 110 + i * 61 % 190), Palette.Hex(0xCCE8F2), Medium);
        foreach (var (x, size) in new[] { (900f, 200f), (1830f, 300f) })
            Crystal(ink, x, 1030, size, Palette.Hex(0x8CD0F0));
    }, light => light.Lamp(1340, 600, 1100, Palette.Hex(0xC8C0B0), 0.6f));

    private static Setting Pyramid() => Vaulted(109, Palette.Hex(0x766458),
        new Interior(Bond.Banded, Palette.Hex(0xD0AC74), Palette.Hex(0xB89468), Palette.Teal, Exit.Right), ink =>
    {
        foreach (float x in new[] { 940f, 1560f })
        {
            ink.Paint(Form.Box(x - 170, 240, x + 170, 880, 6), Palette.Hex(0xDCBC86), Large);
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 3; i++)
                {
                    float px = x - 100 + i * 100, py = 320 + row * 150;
                    // The twelve cells count through six signs, so each sign appears twice on a
                    // panel, and the third and fourth rows repeat the first two. The default case
                    // is the remainder 5.
                    switch ((row * 3 + i) % 6)
                    {
                        case 0:
                            ink.Eye(px, py, 26, Palette.Teal, Palette.Hex(0xDCBC86), 0.2f);
                            break;
                        case 1:
                            Halls.Pigeon(ink, px, py + 30, Palette.Brick);
                            break;
                        case 2:
                            ink.Stroke(Form.Line(px - 36, py, px - 12, py - 18, px + 12, py, px + 36, py - 18), 9, Palette.Teal, 1, 1);
                            break;
                        case 3:
                            Skull(ink, px, py + 30, 60);
                            break;
                        case 4:
                            ink.Fill(Form.Oval(px, py, 24, 24), Palette.Ochre);
                            break;
                        default:
                            GameIcon.On(ink, Sign.Level, px, py, 62);
                            break;
                    }
                }
        }
        ink.Paint(Form.Poly(730, 130, 1770, 130, 1740, 216, 760, 216), Palette.Teal, Large);
        // Triangles 80 wide at a step of 84 leave gaps of 4. The last starts at 1630 and ends at
        // 1710, still on the cornice.
        for (float x = 790; x < 1700; x += 84)
            ink.Paint(Form.Poly(x, 202, x + 40, 144, x + 80, 202), Palette.Gold, Fine);
        Coffin(ink, 1250, 1020, 560, true);
        Hoard(ink, 660, 1080, 380);
        Stables.Torch(ink, 1250, 380);
    }, light =>
    {
        Burn(light, Torchlight, 950, (1250, 320));
        light.Shaft(Form.Poly(1200, -20, 1360, -20, 1560, 1100, 1000, 1100), Palette.Hex(0xFFE8A8), 0.16f, 20, true);
    });

    private static Setting Acropolis() =>
        Outside(120, new Land(Sky.Noon, Palette.Hex(0xA8C0C0), Palette.Hex(0xC2BE8C), Palette.Hex(0xE6DCC0))
        {
            Leaf = Palette.Hex(0x7A9458), Skyline = Skyline.Sea, Undergrowth = Undergrowth.Flowers
        }, ink =>
    {
        Tone marble = Palette.Hex(0xE8DEC8);
        Land.Crag(ink, Form.Poly(1760, 790, 1840, 560, 2060, 540, 2180, 790), Palette.Hex(0xB4B4B0));
        using (ink.Posed(1950, 550, 0, 0.3f))
            Temple(ink, Palette.Mix(marble.Base, Palette.Sky, 0.3f));
        Block(ink, 440, 1340, 780, 900, 300, Palette.Hex(0xC8B898), Bond.Ashlar, 60);
        // Counting down paints the farthest column first. For i = 4 it stands at 1544 with its
        // foot at 752 and a scale of 0.72; towards i = 1 the columns grow, sink and get lighter.
        for (int i = 4; i > 0; i--)
            using (ink.Posed(1240 + i * 76, 780 - i * 7, 0, 1 - i * 0.07f))
                Halls.Column(ink, 0, 0, 380, marble.Darker(0.3f + i * 0.06f).Base);
        ink.Paint(Form.Poly(890, 170, 1300, 300, 1600, 420, 1600, 480, 1330, 400), Palette.Clay, Large);
        using (ink.Posed(890, 780))
            Temple(ink, marble);
        // The steps are 36 high and 34 apart, so they overlap by 2. They widen more on the right,
        // by 24 against 16.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Box(720 - i * 16, 780 + i * 34, 1060 + i * 24, 816 + i * 34, 3), marble, Medium);
        foreach (var (x, y, size) in new[] { (300f, 930f, 520f), (1740f, 880f, 260f), (1850f, 910f, 340f) })
            Plants.Tree(ink, x, y, size, Palette.Hex(0x5A7A50), Poplar, 0.05f);
        foreach (var (x, y, half) in new[] { (420f, 950f, 220f), (1560f, 930f, 170f), (2080f, 780f, 240f) })
            ink.Paint(Form.Oval(x, y, half, half * 0.22f).Tufts(2, 80, 22, round: true), Palette.Cream, Medium);
        // Scaled by 2.6, the column is 1612 high on a foot at 1500, so both ends lie outside the
        // picture.
        using (ink.Posed(2440, 1500, 0, 2.6f))
            Halls.Column(ink, 0, 0, 620, Palette.Hex(0x5C5468));
    }, road: new(Paving.Slabs, 900, 910, 200));

    /// <summary>The front of a temple, round the middle of its foot.</summary>
    private static void Temple(Ink ink, Tone marble)
    {
        ink.Fill(Form.Box(-360, -390, 360, 0), Palette.Hex(0x7C7088));
        ink.Paint(CutStone.Opening(0, 0, 70, 270), Palette.Candle, Large);
        // The columns are 124 to 130 apart, but 232 in the middle, to keep the lit door of 70 to
        // each side clear.
        foreach (float x in new[] { -370f, -240, -116, 116, 240, 370 })
            Halls.Column(ink, x, 0, 380, marble.Base);
        ink.Paint(Form.Box(-440, -450, 440, -390, 3), marble, Large);
        for (float x = -400; x <= 400; x += 80)
            ink.Fill(Form.Box(x - 16, -436, x + 16, -404), Palette.Denim);
        ink.Paint(Form.Poly(-470, -450, 0, -620, 470, -450), marble.Lighter(0.1f), Large);
        ink.Paint(Form.Poly(-330, -472, 0, -590, 330, -472), Palette.Brick, Medium);
        GameIcon.On(ink, Sign.HallOfFame, 0, -522, 90);
    }

    private static Setting Dojo() => Outside(125,
        new Land(Sky.Morning, Palette.Hex(0xC0B4C0), Palette.Hex(0xA0B070), Palette.Hex(0xE4D0A8))
        {
            Leaf = Palette.Hex(0x88A060), Undergrowth = Undergrowth.Reeds
        }, ink =>
    {
        Tone wood = Palette.Hex(0xA85A40), blossom = Palette.Hex(0xE4A0B4);
        Plants.Tree(ink, 1640, 810, 300, blossom.Base, Oak, 0.25f);
        Block(ink, 440, 1300, 790, 890, 220, Palette.Stone, Bond.Giant, 60);
        ink.Paint(Form.Poly(1250, 500, 1470, 530, 1470, 770, 1250, 790), Palette.ParchmentDark, Large);
        // Six panels of 127 run from 490 to 1252, and the posts below stand on every second joint.
        // Panels 2 and 3 are the open doorway from 744 to 998.
        for (int i = 0; i < 6; i++)
        {
            float x = 490 + i * 127;
            ink.Paint(Form.Box(x, 500, x + 127, 790, 2), i is 2 or 3 ? Palette.Bog : Palette.Cream, Medium);
            // The test on i is part of the loop condition, so the doorway gets no bars. A bar
            // every 58 divides the height of 290 into five. AddStroke only gathers the lines, and
            // FlushStrokes draws them in one colour after the loop.
            for (int bar = 1; bar < 5 && i is not (2 or 3); bar++)
            {
                ink.AddStroke(Form.Line(x, 500 + bar * 58, x + 127, 500 + bar * 58), 5, 1, 1);
                ink.AddStroke(Form.Line(x + bar * 25, 500, x + bar * 25, 790), 4, 1, 1);
            }
            ink.FlushStrokes(Palette.Leather);
        }
        // Somebody has left through the wall.
        ink.Paint(Form.Oval(1130, 650, 56, 84).Tufts(3, 36, 26), Palette.Bog, Medium);
        foreach (float x in new[] { 490f, 744, 998, 1252, 1470 })
            BuildingParts.Beam(ink, x, 490, x, x > 1400 ? 772 : 794, 16, wood);
        // The upper roof comes first, with the wall of its storey, which reaches down to 420. The
        // lower roof starts at 390 and covers the foot of that wall.
        foreach (var (eaves, half) in new[] { (340f, 400f), (540f, 640f) })
        {
            if (half < 500)
                ink.Paint(Form.Box(700, 300, 1240, 420), wood, Large);
            // The bend lifts the eaves by the squared distance from 970: 32 at the ends of the
            // upper roof and about 82 at those of the lower. 970 must stay the middle of both
            // roofs.
            using (ink.Bent(p => new(p.X, p.Y - (p.X - 970) * (p.X - 970) * 0.0002f)))
                House.Shingles(ink, new(new(970 - half * 0.55f, eaves - 150), new(970 + half * 0.55f, eaves - 150), new(970 + half, eaves),
                    new(970 - half, eaves)), Palette.Hex(0x4E7A84), 5);
        }
        foreach (float x in new[] { 1720f, 1980 })
            BuildingParts.Beam(ink, x, 1010, x, 680, 15, wood);
        // The cord ends at 780, below the gong's rim at 754, and the gong painted next hides its
        // end.
        ink.Stroke(Form.Line(1850, 700, 1850, 780), 8, null, 1, 1);
        BuildingParts.Beam(ink, 1690, 700, 2010, 700, 15, wood);
        ink.Metal(Form.Oval(1850, 850, 96, 96), Palette.Gold, Large);
        ink.Rivet(1850, 850, 34, Palette.Brass);
        Plants.Tree(ink, 250, 980, 560, blossom.Base, Oak, 0.04f);
        Trunk(ink, 2470, Palette.Hex(0x3C2830));
        foreach (var (x, y) in new[] { (1900f, 10f), (2200f, 90f), (2500f, 40f) })
            ink.Foliage(Form.Oval(x, y, 260, 130), blossom.Darker(0.3f), 60, Large);
        // The petals come last, so they drift in front of everything, the near trunk included.
        for (int i = 0; i < 50; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(200, 1380), 10, 5), Palette.Hex(0xF4BCC8));
    }, road: new(Paving.Cobbles, 870, 890, 130));
}
