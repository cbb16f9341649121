/*
 * Builds the painted scenes of the dungeons, looked up by number. A scene's factory method calls
 * Inside or Outside with a seed, its colours and two callbacks: the first draws the contents with
 * ink, the second places the lamps and haze over them. Of wraps the number into the table and runs
 * the factory when that entry is first asked for, and later calls get the same Setting back.
 * Positions are absolute, centred on x = 1280 with the right edge near 2560. Calls run from back
 * to front, so reordering them changes what covers what, and light positions repeat the drawn ones
 * by hand.
 */
using static VantorGames.Art.Depths.Setting;
using static VantorGames.Art.Places.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Depths;

/// <summary>The thirty dungeons of the two worlds, in the order of their numbers.</summary>
internal static partial class Dungeons
{
    /// <summary>
    /// These tints are shared between scenes, so a change shows in several: Torchlight burns in
    /// Mines, Grotto and Pyramid, while Hot lights Magma, SkullFortress, Circus, Hell and the lift
    /// of Floor13.
    /// </summary>
    private static readonly SKColor Torchlight = Palette.Hex(0xD08848), Ghostly = Palette.Hex(0x78B8A0), Cold = Palette.Hex(0x88A8D0),
        Hot = Palette.Hex(0xE06A38);

    /// <summary>
    /// The position in this table is the dungeon's number, counted from 0, so inserting or moving
    /// an entry renumbers those after it. Lazy also matters for start-up: static fields are set in
    /// textual order, and this one comes before Jungle, Poison and Grim. Calling the factories here
    /// directly would read those lands before they are set. A factory that throws has its exception
    /// kept by Lazy and thrown again on later reads.
    /// </summary>
    private static readonly Lazy<Setting>[] All =
    [
        new(Catacombs), new(Mines), new(Ruins), new(Grotto), new(SnakeAltar), new(ToxicTree), new(Magma), new(FrostTemple), new(Pyramid),
        new(SkullFortress), new(Circus), new(Hell), new(Office), new(IcyThrone), new(Whirlwind),
        new(Academy), new(RingForge), new(PortalCave), new(Longhouse), new(Acropolis), new(BirthdayRoom), new(Hoards), new(Mansion), new(Rooftops),
        new(Dojo), new(GiantTown), new(ThroneByDay), new(Laboratory), new(RingTower), new(Cellar)
    ];

    public static int Count => All.Length;
    /// <summary>
    /// Accepts negative and too large numbers by wrapping. With 30 entries, 30 gives 0 (Catacombs);
    /// -1 % 30 is -1 in C#, so adding the length and taking the remainder again gives 29 (Cellar).
    /// </summary>
    public static Setting Of(int number) => All[((number % All.Length) + All.Length) % All.Length].Value;

    /// <summary>
    /// The common stone room for Catacombs, SnakeAltar, FrostTemple and Pyramid, with posts and
    /// beams switched off because those scenes draw their own contents against the bare wall. A
    /// change here alters them together; Pyramid overrides sway with 0.5.
    /// </summary>
    private static Chamber Vault(SKColor stone, SKColor floor, float sway = 1) =>
        new(Walls.Stone, stone, Floors.Flags, floor) { Posts = [], Beams = false, Sway = sway };

    private static Setting Catacombs() => Inside(101, Palette.Hex(0x5C5A78), Vault(Palette.Hex(0x8A8690), Palette.Hex(0x6C6870)), ink =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 8; i++)
            {
                float x = 330 + i * 272, y = 380 + row * 190;
                // Leaves the middle free for the arch. The columns stand at 330, 602, 874 and so
                // on; 1146 and 1418 lie within 280 of the centre and are skipped, which leaves six
                // niches in a row.
                if (Math.Abs(x - 1280) < 280)
                    continue;
                ink.Paint(Form.Box(x - 96, y - 70, x + 96, y + 60, 16), Palette.Hex(0x342C3C), Large);
                // The sum of row and column picks the filling, so the pattern shifts by one from
                // row to row: remainder 0 gives a skull and a bone, 1 gives three skulls, and 2
                // leaves the niche empty. Row 0 gets 0, 1, 2, then 2, 0, 1 after the gap.
                if ((row + i) % 3 == 0)
                {
                    Skull(ink, x - 40, y + 52, 62);
                    Stables.Bone(ink, x + 34, y + 42, 80, 8);
                }
                else if ((row + i) % 3 == 1)
                    for (int k = 0; k < 3; k++)
                        Skull(ink, x - 52 + k * 50, y + 54, 54);
            }
        // The arch must come before the three dots, which lie inside its dark opening at x 1190,
        // 1280 and 1370, the middle one 60 lower.
        Arch(ink, 1280, 985, 380, 620, Palette.Hex(0x221C30), Palette.Hex(0x9A94A0));
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Oval(1190 + i * 90, 700 + i % 2 * 60, 10, 8), Palette.Fel);
        Coffin(ink, 640, 1130, 420, false);
        Coffin(ink, 1920, 1130, 420, true);
        Web(ink, 0, 0, 420, 1);
        Web(ink, 2560, 0, 420, -1);
        foreach (float x in new[] { 980f, 1580f })
            Stables.Torch(ink, x, 560);
    }, light =>
    {
        // The lights sit at the x of the two torches drawn at y 560, but 60 higher, where the
        // flames are. Move a torch and its light here together.
        Burn(light, Ghostly, 900, (980, 500), (1580, 500));
        light.Haze(1280, 1100, 900, Ghostly, 0.12f, 0.3f);
    });

    private static Setting Mines() => Inside(102, Palette.Hex(0x5E5474),
        new(Walls.Cave, Palette.Hex(0x8A7468), Floors.Earth, Palette.Hex(0x8A6C58)) { Posts = [], Beams = false }, ink =>
    {
        foreach (float x in new[] { 300f, 1000f, 1640f, 2300f })
        {
            ink.Board(new Patch(new(x - 40, 180), new(x + 40, 180), new(x + 46, 1000), new(x - 46, 1000)).Turned, Palette.Hex(0x8A5C38), Large, 4);
        }
        // Painted after the uprights, whose tops start at y 180, so that the beam, reaching down
        // to about 213, covers their ends.
        ink.Board(new(new(-20, 130), new(2580, 120), new(2580, 210), new(-20, 216)), Palette.Hex(0x7A4E30), Large, 6);
        foreach (var (x, y, s, c) in new[]
        {
            (640f, 960f, 230f, Palette.Arcane), (1900f, 950f, 260f, Palette.Witch), (1330f, 960f, 170f, Palette.Gold),
            (120f, 1000f, 200f, Palette.Fel), (2480f, 1010f, 220f, Palette.Arcane)
        })
            Crystal(ink, x, y, s, c);
        foreach (int s in new[] { -1, 1 })
            ink.Stroke(Form.Line(-20, 1110 + s * 22, 1280, 1090 + s * 22, 2580, 1110 + s * 22), 13, Palette.Iron, 1, 1);
        for (int i = 0; i < 22; i++)
            ink.Paint(Form.Box(i * 122 - 14, 1064, i * 122 + 20, 1136, 3), Palette.Walnut, Fine);
        // Inside this block positions are relative to the cart at (480, 1080), so the whole cart
        // moves by changing these two numbers. The gems alternate between two heights, 18 apart,
        // to look heaped.
        using (ink.Posed(480, 1080))
        {
            ink.Paint(Form.Poly(-150, -150, 150, -150, 110, -24, -110, -24), Palette.Hex(0x7A6A66), Large);
            for (int i = 0; i < 6; i++)
                ink.Gem(-100 + i * 40, -164 - i % 2 * 18, 26, i % 2 == 0 ? Palette.Gold : Palette.Arcane, 1.1f, i * 30);
            foreach (float w in new[] { -64f, 64 })
                ink.Paint(Form.Oval(w, -10, 36, 36), Palette.Iron, Medium);
        }
        foreach (float x in new[] { 660f, 1960f })
            HangingLamp(ink, x, 330, 46, 200);
    }, light =>
    {
        Burn(light, Torchlight, 950, (660, 330), (1960, 330));
        // Repeats the x and colour of three of the crystals drawn above, so that each glow matches
        // its stone. The crystals at 1330 and 2480 have no entry here.
        foreach (var (x, c) in new[] { (640f, Palette.Arcane), (1900f, Palette.Witch), (120f, Palette.Fel) })
        {
            light.Lamp(x, 850, 420, c, 0.45f);
            light.Haze(x, 850, 160, c, 0.2f);
        }
    });

    /// <summary>
    /// Ruins hands this land to Outside and also reads its Leaf for the trees in front, so changing
    /// Leaf recolours those trees as well.
    /// </summary>
    private static readonly Land Jungle = new(Sky.Storm, Palette.Hex(0x8CA08C), Palette.Hex(0x6A8048), Palette.Hex(0xB4A078))
    {
        Leaf = Palette.Hex(0x4A7A48), Ambient = Palette.Hex(0x7A7C78), Light = Palette.Hex(0x9A9A70)
    };

    private static Setting Ruins() => Outside(103, Jungle, ink =>
    {
        Tone stone = Palette.Hex(0xA89C88);
        // Stacks five tiers from the bottom up, each 90 narrower on either side and 0.08 lighter.
        // A tier is 100 high but rises by 96, so neighbours overlap by 4 and show no gap. The last
        // one has its top at 700 - 4 * 96 = 316, which is the base of the arch and the head of the
        // stairs below.
        for (int i = 0; i < 5; i++)
            ink.Masonry(new(new(700 + i * 90, 700 - i * 96), new(1860 - i * 90, 700 - i * 96), new(1890 - i * 90, 800 - i * 96),
                new(670 + i * 90, 800 - i * 96)), stone.Lighter(i * 0.08f), 1, 120, Large);
        Arch(ink, 1280, 316, 150, 130, Palette.Hex(0x2E2A30));
        ink.Paint(Form.Poly(1160, 316, 1400, 316, 1490, 800, 1070, 800), stone.Darker(0.1f), Large);
        // The step lines widen with the stairs: the sides spread by 90 over a height of 484, close
        // to 7 for each 36 down. The last line runs from 1076 to 1484 at y 762, still within the
        // stairs.
        for (int i = 0; i < 13; i++)
            ink.Stroke(Form.Line(1160 - i * 7, 330 + i * 36, 1400 + i * 7, 330 + i * 36), 6, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
        foreach (var (x, h) in new[] { (400f, 420f), (560f, 250f), (2020f, 330f), (2200f, 460f) })
            Halls.Column(ink, x, 930, h, Palette.Hex(0xA89C88));
        Plants.Tree(ink, 170, 960, 560, Jungle.Leaf, Oak, 0.05f);
        Plants.Tree(ink, 2430, 960, 580, Jungle.Leaf, Willow, 0.05f);
        // The width function falls from about 12 at t = 0 to about 1 at t = 1, so a vine thins out
        // towards its tip without reaching zero. The lengths repeat after three vines.
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Ribbon(Form.Line(300 + i * 240, -20, 320 + i * 240, 120, 290 + i * 240, 200 + i % 3 * 90), t => 11 * (1.1f - t)),
                Palette.Hex(0x4A6E40), Medium);
        Statue(ink, 6, 760, 1010, 260, Palette.Hex(0x9A9080));
        Statue(ink, 6, 1800, 1010, 260, Palette.Hex(0x9A9080));
    });

    private static Setting Grotto() => Inside(104, Palette.Hex(0x56587C),
        new(Walls.Cave, Palette.Hex(0x7C7684), Floors.Earth, Palette.Hex(0x82705E)) { Posts = [], Beams = false, Sway = 1.4f }, ink =>
    {
        for (int i = 0; i < 17; i++)
        {
            // Gives uneven lengths without random numbers, so they stay the same on each build.
            // The multiplication comes before the remainder: for i = 4, 212 % 170 = 42 and h =
            // 132. The result stays between 90 and 259.
            float x = i * 160 + 20, h = 90 + i * 53 % 170;
            ink.Paint(Form.Poly(x - 46, -20, x + 46, -20, x + 6, h), Palette.Hex(0x6A6474), Medium);
        }
        // The pool goes down before the boat, which is posed at (1290, 1000) and has to lie on top
        // of it.
        ink.Paint(Form.Blob(760, 990, 900, 960, 1300, 950, 1700, 960, 1820, 1000, 1500, 1060, 1000, 1060), Palette.Hex(0x3E6E84), Large);
        using (ink.Posed(1290, 1000))
        {
            ink.Paint(Form.Blob(-190, -60, -190, -60, 190, -66, 190, -66, 130, 20, -120, 20), Palette.Oak, Large);
            ink.Paint(Form.Box(-8, -300, 8, -50, 3), Palette.Leather, Medium);
            ink.Paint(Form.Blob(14, -290, 14, -290, 150, -190, 120, -90, 14, -90, 14, -90), Palette.Soot, Large);
            Skull(ink, 66, -140, 80);
        }
        Chest(ink, 420, 1130, 330, true);
        Chest(ink, 2120, 1140, 320);
        Props.Barrel(ink, 640, 1110, 150, 180, Palette.Oak);
        Props.Barrel(ink, 1900, 1110, 160, 190, Palette.Oak, true);
        Item(ink, "itm1_5_2_1", 2330, 900, 220, 20);
        foreach (float x in new[] { 330f, 2260f })
            Stables.Torch(ink, x, 620);
        Hoard(ink, 200, 1160, 300);
    }, light =>
    {
        Burn(light, Torchlight, 900, (330, 560), (2260, 560));
        light.Lamp(1290, 900, 800, Palette.Hex(0x6AA0B8), 0.6f);
        light.Shaft(Form.Poly(1180, -20, 1420, -20, 1560, 980, 1040, 980), Palette.Hex(0xA8D0E0), 0.14f, 20, true);
    });

    private static Setting SnakeAltar() => Inside(105, Palette.Hex(0x526478), Vault(Palette.Hex(0x6E9080), Palette.Hex(0x6A7C70)), ink =>
    {
        // Four steps, each 60 high and rising by 50, so they overlap by 10. The top one begins at
        // y 830, just below the gem, and narrows to 1060 to 1500.
        for (int i = 0; i < 4; i++)
            ink.Masonry(new(new(760 + i * 100, 980 - i * 50), new(1800 - i * 100, 980 - i * 50), new(1820 - i * 100, 1040 - i * 50),
                new(740 + i * 100, 1040 - i * 50)), Palette.Hex(0x8AA890), 1, 150, Large);
        ink.Gem(1280, 730, 90, Palette.Fel, 1.3f);
        // Draws the two snakes as mirror images: s is the side, and multiplying the sideways
        // offsets by it flips the body around x = 820 or x = 1740.
        foreach (int s in new[] { -1, 1 })
        {
            float x = 1280 + s * 460;
            ink.Paint(Form.Ribbon(Form.Line(x, 1000, x + s * 90, 860, x - s * 60, 720, x + s * 50, 560, x - s * 10, 430).Resample(40),
                t => 66 - 24 * t), Palette.Hex(0x3E8A62), new(7, 26, 7, 0.4f));
            // One head, drawn with its snout to the left, serves both snakes. Passing s as the
            // sideways scale flips it on the left, so the snouts end near 980 and 1580 and both
            // face the altar.
            using (ink.Posed(x - s * 30, 400, 0, s, 1))
            {
                ink.Paint(Form.Blob(-130, 10, -110, -40, -20, -80, 70, -50, 80, 20, 20, 60, -80, 50), Palette.Hex(0x3E8A62), Large);
                ink.Eye(-34, -22, 22, Palette.Candle, Palette.Hex(0x3E8A62), 0.25f, 14, -0.3f, 0, true);
                ink.Stroke(Form.Line(-120, 30, -60, 36, 10, 20), 7);
                ink.Stroke(Form.Line(-126, 20, -180, 30, -210, 14), 8, Palette.Brick, 1, 1);
            }
        }
        foreach (float x in new[] { 180f, 480f, 2080f, 2380f })
            Halls.Column(ink, x, 985, 960, Palette.Hex(0x7E9C8C));
        foreach (float x in new[] { 640f, 1920f })
        {
            ink.Paint(Form.Poly(x - 70, 900, x + 70, 900, x + 30, 1100, x - 30, 1100), Palette.Brass, Large);
            ink.Flames(x, 900, 130, 150);
        }
    }, light =>
    {
        Burn(light, Palette.Hex(0xB8C850), 900, (640, 830), (1920, 830));
        light.Lamp(1280, 730, 700, Palette.Fel, 0.7f);
        light.Haze(1280, 730, 300, Palette.Fel, 0.3f);
    });

    /// <summary>
    /// Keeps the rest of Sky.Night and replaces just High and Low. ToxicTree uses this land's Leaf
    /// for its dead trees too.
    /// </summary>
    private static readonly Land Poison = new(Sky.Night with { High = Palette.Hex(0x2A3A3A), Low = Palette.Hex(0x8AA060) }, Palette.Hex(0x5A6E5A),
        Palette.Hex(0x5A5E40), Palette.Hex(0x7E7A54))
    {
        Leaf = Palette.Hex(0x5E6E3A), Ambient = Palette.Hex(0x6A7068), Light = Palette.Hex(0x8CA050)
    };

    private static Setting ToxicTree() => Outside(106, Poison, ink =>
    {
        Tone bark = Palette.Hex(0x5E4A54);
        // The pools are painted before the trunk, so that the roots spread over them. The pool's x
        // also goes into Wobble, which gives the three outlines different arguments and keeps each
        // one the same between builds.
        foreach (var (x, y) in new[] { (500f, 900f), (2050f, 910f), (1280f, 930f) })
        {
            ink.Paint(Form.Oval(x, y, 330, 44).Wobble((int)x, 12, 80), Palette.Fel, Large);
            for (int i = 0; i < 5; i++)
                ink.Paint(Form.Oval(x - 160 + i * 80, y - 6 + i % 2 * 10, 16 + i % 3 * 7, 12 + i % 3 * 5), Palette.Hex(0xCBEE88), Fine);
        }
        ink.Paint(Form.Blob(900, 900, 1060, 780, 1090, 520, 1010, 260, 760, 60, 980, 150, 1120, 40, 1180, 170, 1290, -20, 1400, 180, 1560, 20,
            1540, 170, 1800, 100, 1560, 290, 1480, 520, 1500, 780, 1680, 900, 1460, 870, 1300, 910, 1100, 868), bark, new(8, 50, 9, 0.6f));
        foreach (int s in new[] { -1, 1 })
        {
            ink.Paint(Form.Blob(1284 + s * 40, 440, 1284 + s * 110, 400, 1284 + s * 130, 460, 1284 + s * 70, 500), Palette.Fel, Large);
            ink.Fill(Form.Oval(1284 + s * 84, 452, 12, 22), Palette.Ink);
        }
        ink.Maw(Form.Blob(1140, 600, 1220, 570, 1350, 572, 1430, 610, 1390, 700, 1280, 730, 1180, 700), 7, 6, 40, 7);
        for (int i = 0; i < 8; i++)
        {
            // A cord begins at y 240 or higher up and ends at 260 or below, so it has length for
            // any i. Its end lies 30 above the centre of the fruit, whose half height is 34, and
            // the fruit is painted second, so the join is hidden.
            float x = 780 + i * 140;
            ink.Stroke(Form.Line(x, 140 + i % 3 * 50, x, 260 + i % 4 * 60), 6, bark.Dark, 1, 1);
            ink.Paint(Form.Oval(x, 290 + i % 4 * 60, 30, 34), i % 2 == 0 ? Palette.Fel : Palette.Witch, Medium);
        }
        Plants.Tree(ink, 170, 940, 440, Poison.Leaf, Dead, 0);
        Plants.Tree(ink, 2400, 940, 480, Poison.Leaf, Dead, 0);
    }, light =>
    {
        light.Lamp(1280, 700, 1100, Palette.Hex(0x90B848), 0.6f);
        light.Haze(1280, 880, 900, Palette.Fel, 0.2f, 0.3f);
    });

    private static Setting Magma() => Inside(107, Palette.Hex(0x644A5C),
        new(Walls.Cave, Palette.Hex(0x6E5258), Floors.Earth, Palette.Hex(0x6A4C4C)) { Posts = [], Beams = false }, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24));
        // The falls end at y 1000, and the lava river is painted after them from about 960, which
        // hides their cut lower edges. The light callback repeats 460 and 2040 for the glow.
        foreach (float x in new[] { 460f, 2040f })
        {
            ink.Paint(Form.Blob(x - 70, -20, x - 70, -20, x - 56, 500, x - 120, 1000, x - 120, 1000, x + 130, 1000, x + 130, 1000, x + 66, 500,
                x + 80, -20, x + 80, -20), lava, new(7, 0, 9, 0));
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(x - 40 + i * 30, 20, x - 34 + i * 28, 400, x - 70 + i * 50, 960), 11, Palette.Fade(Palette.Candle, 0.8f));
        }
        ink.Paint(Form.Blob(-40, 960, 400, 940, 900, 980, 1300, 960, 1800, 990, 2200, 950, 2600, 970, 2600, 1060, 2000, 1080, 1300, 1050, 700, 1080,
            -40, 1060), lava, Large);
        for (int i = 0; i < 12; i++)
            ink.Paint(Form.Oval(100 + i * 216, 1010 + i % 3 * 16, 24 + i % 4 * 8, 14 + i % 4 * 4), Palette.Candle, Fine);
        // Varies the rock size by a fixed rule: for i = 3, 111 % 90 = 21 gives 131. The sizes stay
        // between 110 and 199.
        for (int i = 0; i < 9; i++)
            Land.Rock(ink, 180 + i * 280, 1080 + i % 2 * 20, 110 + i * 37 % 90, Palette.Hex(0x5A444C));
        Statue(ink, 33, 1280, 960, 470, Palette.Hex(0x7A5A58));
    }, light =>
    {
        light.Lamp(460, 600, 1100, Hot, 0.9f);
        light.Lamp(2040, 600, 1100, Hot, 0.9f);
        light.Lamp(1280, 1010, 1500, Hot, 0.8f, 0.4f);
        light.Haze(1280, 1000, 1300, Palette.Ember, 0.24f, 0.25f);
    });

    private static Setting FrostTemple() => Inside(108, Palette.Hex(0x7A8AA8), Vault(Palette.Hex(0xA8C4D4), Palette.Hex(0xA4BCCC)), ink =>
    {
        foreach (float x in new[] { 200f, 560f, 2000f, 2360f })
            Halls.Column(ink, x, 985, 980, Palette.Hex(0xBCD8E4));
        for (int i = 0; i < 22; i++)
        {
            // Icicle lengths run from 80 to 229 without random numbers: for i = 3, 183 % 150 = 33
            // gives 113.
            float x = i * 122 + 10, h = 80 + i * 61 % 150;
            ink.Paint(Form.Poly(x - 32, -10, x + 32, -10, x, h), Palette.Hex(0xCCE8F2), Medium);
        }
        // The order makes the statue look frozen in: first the block of ice, then the statue, then
        // a translucent white streak across both. Painting the block last would hide the statue.
        ink.Paint(Form.Blob(1020, 985, 1020, 985, 1030, 400, 1280, 240, 1530, 400, 1540, 985, 1540, 985), Palette.Hex(0x8CB8D0), Large);
        Statue(ink, 34, 1280, 975, 560, Palette.Hex(0xA8D0E8));
        ink.Fill(Form.Poly(1080, 900, 1260, 330, 1320, 320, 1160, 960), Palette.Fade(SKColors.White, 0.3f));
        foreach (var (x, s) in new[] { (820f, 260f), (1750f, 290f), (60f, 240f), (2500f, 260f) })
            Crystal(ink, x, 1020, s, Palette.Hex(0x8CD0F0));
        ink.Fill(Form.Oval(1280, 1220, 700, 80), Palette.Fade(SKColors.White, 0.4f));
    }, light =>
    {
        light.Lamp(1280, 560, 1300, Palette.Hex(0xA0C8E8), 0.7f);
        light.Haze(1280, 640, 500, Palette.Hex(0xBCE4FF), 0.24f);
        light.Lamp(820, 900, 500, Cold, 0.4f);
        light.Lamp(1750, 900, 500, Cold, 0.4f);
    });

    private static Setting Pyramid() => Inside(109, Palette.Hex(0x766458), Vault(Palette.Hex(0xD0AC74), Palette.Hex(0xC09C68), 0.5f), ink =>
    {
        foreach (float x in new[] { 330f, 2230f })
        {
            ink.Paint(Form.Box(x - 170, 240, x + 170, 880, 6), Palette.Hex(0xDCBC86), Large);
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 3; i++)
                {
                    float px = x - 100 + i * 100, py = 320 + row * 150;
                    // Numbers the twelve cells of a panel from 0 to 11, so six signs appear twice
                    // each and rows 2 and 3 repeat rows 0 and 1. Row 2, column 1 gives 7 % 6 = 1,
                    // a pigeon. Default is reached for remainder 5 alone. The eye is given the
                    // panel's own colour, so change both together.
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
        Arch(ink, 1280, 985, 420, 640, Palette.Hex(0x3A2A2C), Palette.Hex(0xE0C088));
        ink.Paint(Form.Oval(1280, 270, 70, 60), Palette.Gold, Large);
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Blob(1280 + s * 60, 250, 1280 + s * 260, 200, 1280 + s * 300, 240, 1280 + s * 90, 310), Palette.Teal, Large);
        // The last argument is true for the right-hand coffin alone, at 1760.
        foreach (float x in new[] { 800f, 1760f })
            Coffin(ink, x, 1100, 520, x > 1000);
        Hoard(ink, 180, 1180, 340);
        Hoard(ink, 2400, 1180, 320);
        foreach (float x in new[] { 620f, 1940f })
            Stables.Torch(ink, x, 520);
    }, light =>
    {
        Burn(light, Torchlight, 950, (620, 460), (1940, 460));
        light.Shaft(Form.Poly(1200, -20, 1360, -20, 1560, 1100, 1000, 1100), Palette.Hex(0xFFE8A8), 0.16f, 20, true);
    });

    /// <summary>
    /// Shared by SkullFortress, which uses it as it is, and Hell, which copies it with changes, so
    /// edits to Leaf or Ambient reach both scenes.
    /// </summary>
    private static readonly Land Grim = new(Sky.Night with { High = Palette.Hex(0x2E1E3A), Low = Palette.Hex(0xA04A48) }, Palette.Hex(0x5E4258),
        Palette.Hex(0x4E3E48), Palette.Hex(0x7A6460))
    {
        Leaf = Palette.Hex(0x4A4848), Ambient = Palette.Hex(0x6A5A70), Light = Palette.Hex(0xA86858)
    };

    private static Setting SkullFortress() => Outside(110, Grim, ink =>
    {
        Tone stone = Palette.Hex(0x6A5E6C);
        ink.Masonry(new(new(560, 470), new(2000, 470), new(2020, 870), new(540, 870)), stone, 6, 120, Large);
        // Thirteen merlons, 70 wide with gaps of 44, run from 560 to 1998 and so fill the wall's
        // top edge. They reach down to 480, 10 below that edge, so no seam shows.
        for (int i = 0; i < 13; i++)
            ink.Paint(Form.Box(560 + i * 114, 420, 630 + i * 114, 480, 4), stone.Lighter(0.1f), Medium);
        foreach (float x in new[] { 540f, 2020f })
            House.Tower(ink, x, 880, 260, 560, stone, Palette.Hex(0x4A2E3A), 0, true);
        // The skull gate is drawn small and enlarged 4.6 times about the ground point (1280, 880):
        // its top at -130 lands near y 282 and its half width of 70 becomes 322. The pen widths
        // inside are small for the same reason, 2.4 coming out at about 11.
        using (ink.Posed(1280, 880, 0, 4.6f))
        {
            ink.Paint(Form.Blob(-70, -40, -62, -100, 0, -130, 62, -100, 70, -40, 46, -20, 46, 0, 46, 0, -46, 0, -46, 0, -46, -20), Palette.Bone,
                new(2.4f, 8, 2, 0.2f));
            foreach (int s in new[] { -1, 1 })
            {
                ink.Paint(Form.Oval(s * 28, -62, 17, 19), Palette.Hex(0x3A1620), new(2, 3, 1, 0));
                ink.Fill(Form.Oval(s * 28, -58, 6, 6), Palette.Ember);
            }
            ink.Fill(Form.Poly(0, -44, 9, -28, -9, -28), Palette.Ink);
            ink.Paint(Form.Box(-30, -20, 30, 0, 4), Palette.Hex(0x2A1420), new(2, 3, 1, 0));
            // Six teeth, each 10 wide, fill the mouth from -30 to 30 exactly. Changing the mouth's
            // width means changing this step or count.
            for (int i = 0; i < 6; i++)
                ink.Paint(Form.Poly(-30 + i * 10, -20, -20 + i * 10, -20, -25 + i * 10, -9), Palette.Bone, new(1.4f, 1, 0, 0));
        }
        foreach (float x in new[] { 860f, 1700f })
            House.Flag(ink, x, 430, 100, Palette.Brick);
    }, light =>
    {
        light.Lamp(1280, 700, 800, Hot, 0.5f);
        light.Haze(1280, 640, 260, Palette.Ember, 0.24f);
    }, rocky: true, ground: 840);

    private static Setting Circus() => Inside(111, Palette.Hex(0x665A7C), new(Walls.Cloth, Palette.Hex(0xB03E44), Floors.Earth, Palette.Hex(0xC8A068))
    {
        Wood = Palette.Hex(0xD8C08A), Posts = [-3.4f, 3.4f], Beams = false
    }, ink =>
    {
        // Each pennant is 210 wide, the same as the step, so neighbours touch, and odd and even
        // ones alternate in colour.
        for (int i = 0; i < 13; i++)
            ink.Paint(Form.Blob(i * 210 - 60, -20, i * 210 - 60, -20, i * 210 + 150, -20, i * 210 + 150, -20, i * 210 + 146, 150, i * 210 + 45, 210,
                i * 210 - 56, 150), i % 2 == 0 ? Palette.Royal : Palette.Ochre, Large);
        ink.Stroke(Form.Line(600, 420, 1280, 450, 1960, 420), 7, null, 1, 1);
        // The outer pose sets place and scale, the inner one shifts the figure in its own units,
        // so its point (256, 470) lands at (1380, 446) on the rope. The order counts: the inner
        // shift is scaled as well, 256 becoming about 87.
        using (ink.Posed(1380, 446, 0, 0.34f))
        using (ink.Posed(-256, -470))
            Oddities.Scarecrow(ink, new(1, Mood.Calm, new Dice(6)));
        ink.Paint(Form.Oval(1280, 1200, 900, 150), Palette.Brick, Large);
        ink.Paint(Form.Oval(1280, 1180, 870, 138), Palette.Hex(0xDCB87C), Large);
        for (int i = 0; i < 16; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 16);
            // Keeps the near half of the ring, as y grows downwards and a positive sine lies in
            // front. The limit is a little below zero because the sine at i = 8 comes out as a
            // tiny negative number; a test for s > 0 would lose the signs at both ends. Nine of
            // the sixteen remain.
            if (s > -0.1f)
                GameIcon.On(ink, Sign.Level, 1280 + c * 884, 1194 + s * 144, 54);
        }
        foreach (var (x, c) in new[] { (520f, Palette.Royal), (2050f, Palette.Plum) })
        {
            ink.Paint(Form.Poly(x - 120, 860, x + 120, 860, x + 160, 1050, x - 160, 1050), c, Large);
            for (int i = 0; i < 4; i++)
                ink.Fill(Form.Poly(x - 84 + i * 56, 880, x - 60 + i * 56, 955, x - 84 + i * 60, 1030, x - 112 + i * 60, 955),
                    Palette.Fade(Palette.Ochre, 0.9f));
        }
        // The ball, and the skull with its hat further down, rest on the two stands above, whose
        // tops are at y 860. Their x of 520 and 2050 are written out again here and in the lights.
        ink.Paint(Form.Oval(520, 780, 90, 88), Palette.Brick, Large);
        ink.Fill(Form.Blob(520, 692, 560, 780, 520, 868, 480, 780), Palette.Cream);
        Skull(ink, 2050, 862, 170);
        ink.Paint(Form.Poly(1990, 720, 2110, 720, 2060, 560), Palette.Ochre, Medium);
        // Two strokes on the same oval make an outlined hoop: the wide one first, then the gold
        // one, which leaves a rim of (22 - 13) / 2 = 4.5 on each side.
        ink.Contour(Form.Oval(960, 760, 120, 130), 22);
        ink.Contour(Form.Oval(960, 760, 120, 130), 13, Palette.Gold);
        // The flames are centred 16 lower than the hoop, since they rise from the point they are
        // given.
        for (int i = 0; i < 9; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 9);
            ink.Flames(960 + c * 124, 776 + s * 134, 40, 56);
        }
    }, light =>
    {
        light.Shaft(Form.Poly(1160, -20, 1400, -20, 1900, 1200, 660, 1200), Palette.Hex(0xFFE8B0), 0.2f, 16, true);
        light.Lamp(1280, 1100, 1000, Palette.Hex(0xC8A060), 0.7f, 0.6f);
        Burn(light, Hot, 500, (960, 760));
        light.Lamp(520, 800, 500, Palette.Hex(0xB08858), 0.5f);
        light.Lamp(2050, 760, 500, Palette.Hex(0xB08858), 0.5f);
    });

    /// <summary>
    /// The copy leaves Grim itself unchanged and keeps its Leaf and Ambient. The sky starts again
    /// from Sky.Night, so the High and Low set in Grim have no effect here.
    /// </summary>
    private static Setting Hell() => Outside(112, Grim with
    {
        Sky = Sky.Night with
        {
            High = Palette.Hex(0x4A1420),
            Low = Palette.Hex(0xF07A3A),
            Stars = false,
            Moon = false,
            Cloud =
            Palette.Hex(0xB04A38),
            CloudShade = Palette.Hex(0x6A2430)
        },
        Near = Palette.Hex(0x6A3A3C),
        Light = Palette.Hex(0xD06A48)
    }, ink =>
    {
        Tone lava = new(Palette.Hex(0xF07A2C), Palette.Hex(0xFFD468), Palette.Hex(0xB03A24)), rock = Palette.Hex(0x5E3844);
        ink.Paint(Form.Blob(-40, 860, 500, 840, 1280, 880, 2000, 840, 2600, 860, 2600, 960, 1900, 990, 1280, 960, 600, 990, -40, 960), lava, Large);
        foreach (var (x, h) in new[] { (330f, 560f), (620f, 330f), (1960f, 380f), (2260f, 600f) })
            Land.Crag(ink, Form.Poly(x - 130, 960, x - 90, 960 - h * 0.5f, x - 30, 960 - h, x + 40, 960 - h * 0.8f, x + 100, 960 - h * 0.4f,
                x + 140, 960).Wobble((int)x, 10, 50), rock);
        Arch(ink, 1280, 930, 440, 640, Palette.Hex(0x2A1018), Palette.Hex(0x7A4A50));
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(1280 + s * 190, 330, 1280 + s * 340, 280, 1280 + s * 360, 120), 50, Palette.Bone, 5);
        // The bars start lower towards the sides to follow the curve of the arch: 520, 480, 440,
        // 440, 480, 520. The skull comes after them and covers the top of the gate.
        for (int i = 0; i < 6; i++)
            ink.Stroke(Form.Line(1120 + i * 64, 420 + MathF.Abs(i - 2.5f) * 40, 1120 + i * 64, 930), 14, Palette.Iron, 1, 1);
        Skull(ink, 1280, 330, 150);
        foreach (float x in new[] { 900f, 1660f })
            ink.Flames(x, 950, 150, 220);
    }, light =>
    {
        light.Lamp(1280, 900, 1500, Hot, 0.9f, 0.5f);
        light.Haze(1280, 900, 1200, Palette.Ember, 0.25f, 0.3f);
    }, rocky: true, ground: 820);

    /// <summary>
    /// Both scenes come from Floor13, so a change there shows in each. The flag alters the colours
    /// of the room, the web in the corner and the tint of the hanging lamps; the seed differs too.
    /// </summary>
    private static Setting Office() => Floor13(113, false);
    private static Setting Cellar() => Floor13(130, true);

    /// <summary>A corridor that no lift should stop at.</summary>
    private static Setting Floor13(int seed, bool dark) =>
        Inside(seed, dark ? Palette.Hex(0x504C70) : Palette.Hex(0x74727C), new(Walls.Plaster, dark ? Palette.Hex(0x7A8A88) : Palette.Hex(0xB8B090),
            Floors.Tiles, Palette.Hex(0x9A8E88))
        { Panels = 1, Posts = [], Beams = false, Wood = Palette.Hex(0x6E5040), Sway = 0.7f }, ink =>
    {
        ink.Paint(Form.Box(990, 300, 1570, 985, 6), Palette.Brass, Large);
        // The two door leaves run from 1030 to 1254 and from 1306 to 1530. The conditions, rather
        // than a multiplication by s, keep the smaller x first for the left leaf too. The gap of
        // 52 between them is filled with dark just below.
        foreach (int s in new[] { -1, 1 })
            ink.Metal(Form.Box(1280 + (s < 0 ? -250 : 26), 340, 1280 + (s < 0 ? -26 : 250), 985, 2), Palette.Hex(0x8A8C94), Large);
        ink.Fill(Form.Box(1254, 340, 1306, 985), Palette.Hex(0x240E18));
        ink.Fill(Form.Oval(1280, 640, 8, 13), Palette.Ember);
        ink.Paint(Form.Box(1190, 210, 1370, 292, 10), Palette.Ink, Medium);
        // Thirteen floor lights, of which the last, i = 12, glows while the others are faded. They
        // run from 1206 to about 1355, inside the panel's 1190 to 1370, so another light needs a
        // smaller step.
        for (int i = 0; i < 13; i++)
            ink.Fill(Form.Oval(1206 + i * 12.4f, 250, 5, 5), i == 12 ? Palette.Ember : Palette.Fade(Palette.Candle, 0.4f));
        foreach (float x in new[] { 330f, 740f, 1820f, 2230f })
        {
            ink.Board(new Patch(new(x - 130, 420), new(x + 130, 420), new(x + 130, 985), new(x - 130, 985)).Turned, Palette.Hex(0x8A5C40), Large, 4);
            ink.Rivet(x + 96, 720, 15, Palette.Brass);
            ink.Paint(Form.Box(x - 50, 500, x + 50, 560, 4), Palette.Brass, Medium);
            // The side of the corridor picks the door sign: Raid at 330 and 740, Warning at 1820
            // and 2230.
            GameIcon.On(ink, x > 1000 ? Sign.Warning : Sign.Raid, x, 530, 50);
        }
        ink.Paint(Form.Blob(1060, 1180, 1280, 1110, 1500, 1190, 1440, 1260, 1120, 1260), Palette.Fade(Palette.Brick, 0.6f), Medium);
        Props.Barrel(ink, 540, 1080, 130, 150, Palette.Clay);
        ink.Foliage(Form.Oval(540, 880, 100, 90), Palette.Moss, 40, Medium);
        if (dark)
            Web(ink, 0, 0, 460, 1);
        HangingLamp(ink, 960, 200, 42);
        HangingLamp(ink, 1600, 200, 42);
    }, light =>
    {
        // The two lights belong to the hanging lamps at 960 and 1600 and have to move with them.
        // The glow at the lift gap below stays the same in both variants.
        Burn(light, dark ? Ghostly : Palette.Hex(0xC8B070), 900, (960, 210), (1600, 210));
        light.Lamp(1280, 700, 340, Hot, 0.5f);
    });
}
