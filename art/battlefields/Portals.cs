/*
 * Builds the ten settings seen behind a portal. Of turns a number into one entry of a table, and
 * that entry calls Room for an enclosed place or Glade for open land. Both hand over two
 * callbacks: one paints the shared ring and then the props of that world, the other lights the
 * ring through Shine. The prop methods work in fixed coordinates on a picture 2560 wide, and what
 * they paint later covers what came before.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>The ten worlds behind the portal. Each shows its ring, and already a little of what comes through it.</summary>
internal static class Portals
{
    /// <summary>
    /// Middle and radius of the ring, which so takes up 960 to 1600 across and 280 to 920 down. The
    /// props below have their places written out as numbers and don't follow when these change.
    /// </summary>
    private const float X = 1280, Y = 600, Radius = 320;

    /// <summary>
    /// The position in this table is the number of the world. Moving an entry also changes its
    /// seed, and with it the side on which a glade has its path. The entries are functions, so a
    /// world is built only when it is asked for.
    /// </summary>
    private static readonly Func<int, Setting>[] All =
    [
        seed => Room(seed, Palette.Hex(0x8A94F0), null, Palette.Hex(0x6E7492), ink => Crystals(ink, Palette.Hex(0x9AA8F4))),
        seed => Room(seed, Palette.Hex(0xF0B848), null, Palette.Hex(0x9A8060), Treasure),
        seed => Glade(seed, Palette.Hex(0x58C878), new(Sky.Storm, Palette.Hex(0x8CA890), Palette.Hex(0x5E8048), Palette.Hex(0xA8A070))
        {
            Leaf = Palette.Hex(0x4E7E48), Ambient = Palette.Hex(0x70786C), Skyline = Skyline.Forest
        }, Jungle),
        seed => Room(seed, Palette.Hex(0xE0482C), null, Palette.Hex(0x6E4C50), Embers),
        seed => Room(seed, Palette.Hex(0xA8A8B0), Bond.Giant, Palette.Hex(0x74747C), Bones),
        seed => Glade(seed, Palette.Hex(0x6CB8E8), new(Sky.Night, Palette.Hex(0x6C7CB4), Palette.Hex(0x94A8D4), Palette.Hex(0x8898C4))
        {
            Leaf = Palette.Hex(0x6A8A88), Snow = true, Ambient = Palette.Hex(0x565C8C), Light = Palette.Hex(0x6878B0),
            Skyline = Skyline.Needles
        }, Frozen),
        seed => Room(seed, Palette.Hex(0xD09A50), Bond.Banded, Palette.Hex(0x8A6040), Library),
        seed => Room(seed, Palette.Hex(0xE08A78), Bond.Brick, Palette.Hex(0x96605A), Kitchenware),
        seed => Glade(seed, Palette.Hex(0xD070A8), new(Sky.Evening, Palette.Hex(0xA080A0), Palette.Hex(0x80705C), Palette.Hex(0xC09A88))
        {
            Leaf = Palette.Hex(0xA86A8A), Ambient = Palette.Hex(0x786C80), Skyline = Skyline.Downs, Undergrowth = Undergrowth.Toadstools
        }, Mushrooms),
        seed => Room(seed, Palette.Hex(0x50B0D0), null, Palette.Hex(0x4E6A78), Sunken)
    ];

    /// <summary>
    /// Takes any number: negative ones give the first world, and those past the end start again, so
    /// 12 gives the same as 2.
    /// </summary>
    public static Setting Of(int number)
    {
        int place = Math.Max(0, number) % All.Length;
        // Each world has a seed of its own, from 220 to 229, and looks it up from its place alone,
        // so 2 and 12 share seed 222.
        return All[place](220 + place);
    }

    /// <summary>
    /// The lamp is mixed with cream so that it lights the props without dyeing them fully in the
    /// colour of the ring; the hazes keep the pure colour, one around the ring and one at its foot.
    /// </summary>
    private static void Shine(LightMap light, SKColor heart)
    {
        light.Lamp(X, Y, 1250, Palette.Mix(heart, Palette.Cream, 0.3f), 0.5f);
        light.Haze(X, Y, 520, heart, 0.12f);
        light.Haze(X, 1030, 700, heart, 0.12f, 0.3f);
    }

    private static void Ring(Ink ink, SKColor heart, SKColor stone)
    {
        // Three steps, the widest first, since each smaller and lighter one lies on the one
        // before: 540, 470 and 400 in size, each 20 higher.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(X, 1010 - i * 20, 540 - i * 70, 74 - i * 9), Palette.Mix(stone, Palette.Cream, 0.1f + i * 0.1f), Large);
        Dungeons.PortalRing(ink, X, Y, Radius, Palette.Mix(stone, Palette.Stone, 0.4f), heart);
        // The remainder scatters the sparks without dice: they go evenly from 300 to 2263 across,
        // while the height jumps between 240 and 639. Number 6 has 426 % 400 = 26 and sits at 266.
        for (int i = 0; i < 14; i++)
            ink.Spark(300 + i * 151, 240 + i * 71 % 400, 18, Palette.Lit(heart, 1.6f));
    }

    /// <summary>A cave, or with a bond a hall. The ring stays in the middle, and there is no other way out.</summary>
    private static Setting Room(int seed, SKColor heart, Bond? bond, SKColor stone, Action<Ink> things) =>
        Vaulted(seed, Palette.Mix(Palette.Hex(0x605C78), Palette.Shade(heart), 0.15f),
            new Interior(bond, stone, Palette.Mix(stone, Palette.Hex(0x6A5A58), 0.5f), heart, Exit.None), ink =>
        {
            // The ring comes first, so that the props stand before it where they overlap.
            Ring(ink, heart, stone);
            things(ink);
        }, light => Shine(light, heart));

    /// <summary>Whoever comes through finds a paved way, to the left or to the right.</summary>
    private static Setting Glade(int seed, SKColor heart, Land land, Action<Ink> things) => Outside(seed, land, ink =>
    {
        // The side follows from the seed: 222 / 3 = 74 is even and leads left, 225 gives 75 and
        // leads right, 228 gives 76 and leads left again.
        int side = seed / 3 % 2 == 0 ? -1 : 1;
        // The path starts at the foot of the ring and ends 1560 to the side, at -280 or 2840, so
        // it runs out of the picture. It must be painted before the ring, whose steps cover its
        // beginning.
        land.Trail(ink, land.Snow ? Paving.Footprints : Paving.Slabs, land.Snow ? 90 : 230, X, 1010, X + side * 40, 1080, X + side * 300, 1170,
            X + side * 900, 1250, X + side * 1560, 1290);
        Ring(ink, heart, Palette.Hex(0x9A94A0));
        things(ink);
    }, light => Shine(light, heart), stage: false);

    private static void Crystals(Ink ink, SKColor colour)
    {
        // Left and right in turn, and at least 520 from the middle, to leave the ring free. The
        // frozen world uses these places too, with its own colour.
        foreach (var (x, s) in new[] { (420f, 300f), (2120f, 330f), (760f, 170f), (1840f, 180f), (120f, 220f), (2460f, 240f) })
            Crystal(ink, x, 1020, s, colour);
    }

    private static void Treasure(Ink ink)
    {
        foreach (var (x, w) in new[] { (330f, 640f), (2230f, 680f) })
            Hoard(ink, x, 1080, w);
        foreach (float x in new[] { 720f, 1850f })
            Chest(ink, x, 1080, 210, true);
        Statue(ink, 22, 130, 960, 380, Palette.Hex(0xB08848));
        Statue(ink, 22, 2440, 960, 380, Palette.Hex(0xB08848));
    }

    private static void Jungle(Ink ink)
    {
        // The size picks the kind: the two outer trees, above 600, are oaks, and the smaller ones,
        // painted after them, are willows.
        foreach (var (x, s) in new[] { (130f, 700f), (2430f, 740f), (520f, 460f), (2060f, 480f) })
            Plants.Tree(ink, x, 940, s, Palette.Hex(0x4E7E48), s > 600 ? TreeKind.Oak : TreeKind.Willow, 0.04f);
        // Twelve hanging lines, 210 apart, whose lower ends vary by remainder: the first ends at
        // 260, the fourth at 260 + 159 = 419. They get their colour only at the flush, which has
        // to come before the canopy if that is to lie over their upper ends.
        for (int i = 0; i < 12; i++)
            ink.AddStroke(Form.Line(120 + i * 210, 90, 150 + i * 210, 210, 116 + i * 210, 260 + i * 53 % 170), 17, 1, 0.2f);
        ink.FlushStrokes(Palette.Hex(0x3E6A40));
        QuestPlaces.Canopy(ink, Palette.Hex(0x446E44));
        foreach (var (x, y) in new[] { (700f, 1010f), (1860f, 1010f) })
            Statue(ink, 18, x, y, 260, Palette.Hex(0x8A9A80));
    }

    private static void Embers(Ink ink)
    {
        foreach (var (x, w, h) in new[] { (330f, 260f, 330f), (2230f, 280f, 360f), (760f, 150f, 190f), (1820f, 150f, 200f) })
        {
            ink.Flames(x, 1030, w, h);
            // Seven stones reach exactly from one edge of the fire to the other, as i / 6 runs
            // from 0 to 1; at x 330 and width 260 that is 200 to 460. They come after the flames,
            // to hide their foot.
            for (int i = 0; i < 7; i++)
                Land.Rock(ink, x - w * 0.5f + i * w / 6, 1056 + i % 2 * 12, 80, Palette.Hex(0x5E444C));
        }
        for (int i = 0; i < 9; i++)
            ink.AddStroke(Form.Line(100 + i * 290, 1200 + i % 3 * 40, 220 + i * 290, 1180 + i % 3 * 50, 330 + i * 290, 1230 + i % 3 * 40), 15, 0.2f,
                0.1f);
        ink.FlushStrokes(Palette.Ember);
    }

    private static void Bones(Ink ink)
    {
        foreach (float x in new[] { 300f, 2260f })
        {
            // A heap of 6, 5, 4, 3 and 2 skulls. Each row is centred on x, so it begins half a
            // skull farther in: the lowest at -230, the next at -184. The division by 2f matters,
            // as whole numbers would lose that half.
            for (int row = 0; row < 5; row++)
                for (int i = 0; i < 6 - row; i++)
                    Skull(ink, x + (i - (5 - row) / 2f) * 92, 1060 - row * 76, 96);
        }
        Coffin(ink, 700, 1060, 430, true);
        Coffin(ink, 1860, 1060, 430, false);
        Web(ink, 0, 0, 460, 1);
        Web(ink, 2560, 0, 460, -1);
        foreach (float x in new[] { 880f, 1680f })
            Props.Candle(ink, x, 1090, 150);
    }

    private static void Frozen(Ink ink)
    {
        Crystals(ink, Palette.Hex(0x9CD0F0));
        // The trees come after the crystals and stand before them, the smaller inner pair first
        // and the large outer pair last.
        foreach (var (x, s) in new[] { (620f, 300f), (1990f, 330f), (230f, 420f), (2390f, 440f) })
            Plants.Tree(ink, x, 930, s, Palette.Hex(0x6A8A88), TreeKind.Fir, 0, true);
        Statue(ink, 34, 560, 1080, 300, Palette.Hex(0xA8CCE4));
    }

    private static void Library(Ink ink)
    {
        // Two bookcases that end at 820 and begin at 1740, clear of the ring. The books of a row
        // are painted before their board, which then covers their lower edge.
        foreach (var (a, b) in new[] { (130f, 820f), (1740f, 2430f) })
            for (int row = 0; row < 4; row++)
            {
                Books(ink, a + 30, b - 30, 420 + row * 160, 130);
                Shelf(ink, a, b, 420 + row * 160, Palette.Hex(0x7A5234));
            }
        // Five loose books in the air, turned from -40 to 52 degrees in steps of 23. The third
        // hangs at 1280, 230, just above the ring.
        for (int i = 0; i < 5; i++)
            using (ink.Posed(560 + i * 360, 230 + i % 2 * 90, i * 23 - 40))
            {
                ink.Paint(Form.Box(-60, -44, 60, 44, 4), new[] { Palette.Wine, Palette.Royal, Palette.Fir }[i % 3], Large);
                ink.Paint(Form.Box(-50, -34, 64, 36, 2), Palette.Cream, Fine);
            }
        foreach (float x in new[] { 640f, 1920f })
        {
            // The counter is 130 high on 1090, so its top is at 960, where candle and skull are
            // set down. Change one and the others must follow.
            Counter(ink, x - 150, x + 150, 1090, 130, Palette.Oak, 2);
            Props.Candle(ink, x - 70, 960, 110);
            Skull(ink, x + 60, 962, 90);
        }
    }

    private static void Kitchenware(Ink ink)
    {
        Cauldron(ink, 420, 1060, 330, Palette.Fel);
        Cauldron(ink, 2140, 1060, 350, Palette.Pumpkin);
        // Numbers 4 to 7 would hang at 976 to 1588, right before the ring, and are left out. On
        // the left the number itself is cast to a Pantry value, so the first four values of that
        // enum decide what hangs there; the right side has sausages.
        for (int i = 0; i < 12; i++)
            if (i is < 4 or > 7)
                Props.Hanging(ink, 160 + i * 204, 250, 170, i < 4 ? (Pantry)i : Pantry.Sausages);
        foreach (float x in new[] { 740f, 1840f })
        {
            Props.Barrel(ink, x, 1060, 170, 190, Palette.Oak);
            ink.Paint(Form.Oval(x, 850, 70, 30), Palette.Hex(0xC8744C), Large);
        }
    }

    private static void Mushrooms(Ink ink)
    {
        // Larger ones stand farther back and are painted first. Each colour is drawn from the dice
        // in this order, so an entry put in between shifts the colours after it.
        foreach (var (x, y, s) in new[]
        {
            (230f, 940f, 700f), (2380f, 930f, 560f), (590f, 960f, 300f), (2010f, 960f, 380f), (800f, 1000f, 170f), (1790f, 990f, 130f)
        })
            Habitats.Toadstool(ink, x, y, s, ink.Dice.Pick(Palette.Brick, Palette.Plum, Palette.Pumpkin));
        for (int i = 0; i < 9; i++)
            ink.Fill(Form.Oval(200 + i * 270, 480 + i * 83 % 300, 13, 13), Palette.Fade(Palette.Candle, 0.8f));
    }

    private static void Sunken(Ink ink)
    {
        foreach (var (x, h) in new[] { (220f, 760f), (560f, 420f), (2010f, 520f), (2340f, 800f) })
            Halls.Column(ink, x, 1000, h, Palette.Hex(0x8AA4A4));
        // Kelp after the columns, so that it grows before them. It takes its green from the sea
        // bed in Reef and not from this world.
        foreach (var (x, y, tall) in new[] { (330f, 1060f, 480f), (420f, 1080f, 330f), (700f, 1050f, 260f), (1880f, 1050f, 300f),
            (2170f, 1080f, 560f) })
            Reef.Kelp(ink, x, y, tall);
        // Bubbles as bare outlines, spread by remainder: the height stays between 190 and 829, and
        // the size repeats 9, 15, 21, 27.
        for (int i = 0; i < 22; i++)
            ink.Contour(Form.Oval(140 + i * 113, 190 + i * 97 % 640, 9 + i % 4 * 6, 9 + i % 4 * 6), 4, Palette.Fade(Palette.Cream, 0.7f));
        Statue(ink, 16, 800, 1070, 260, Palette.Hex(0x7AA0A8));
        Chest(ink, 1780, 1070, 220, true);
    }
}
