/*
 * Paints a key, the whole mirror or one of its shards, picked by number. Paint sorts the number
 * into a case; Key then sets a head from the table on a shaft with bits, while Shard clips a
 * reflection to a piece of glass. The pictures are Layer delegates, put together once in static
 * tables and run again for each Ink. A shadow is painted just like the key that casts it, so the
 * caller has to apply the paint from NightOver to darken it.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Keys that show the dungeon they open, and the pieces of the mirror. Their heads are drawn round 0, 0, about 200 units large.</summary>
internal static class KeyDesigns
{
    /// <summary>
    /// The shards 30 to 42 are thirteen numbers for the thirteen entries of Reflections, so raising
    /// LastShard needs another reflection, or Shard indexes past the end. Numbers from 51 on are
    /// not looked up in Keys themselves, so a new key has to stay below that.
    /// </summary>
    private const int Mirror = 21, FirstShard = 30, LastShard = 42, Daylight = 46, FirstShadow = 51;

    /// <summary>Whose shadow each key from <see cref="FirstShadow"/> on is.</summary>
    private static readonly int[] Casters =
        [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 14, 12, 13, 11, 20, 16, 17, 20, 19, 22, 23, 24, 25, 26, 27, 28, Daylight, 43, 44, 45];

    /// <summary>
    /// Entry 20 must stay, because Key falls back on it for unlisted numbers such as 15 and 18.
    /// Entries are set through the indexer, so a number written twice does not throw: the later one
    /// wins.
    /// </summary>
    private static readonly Dictionary<int, (Tone Metal, Layer Head)> Keys = new()
    {
        // The Crowded Crypt: three to a coffin
        [1] = (Iron, All(Poly(Walnut, -50, -124, 50, -124, 88, -50, 56, 104, -56, 104, -88, -50),
            Poly(Hollow, -34, -102, 34, -102, 62, -46, 38, 82, -38, 82, -62, -46),
            Glare(Candle).At(0, 0, 0.55f).Strewn(0, -64, -6, -12, 4, 40))),
        // Mine
        [2] = (Rust, All(Rod(Oak, 12, 0, 100, 0, -100), Taper(Steel, 20, 0, -90, 70, -76, 122, -20).Paired(), Lamp.At(0, 20, 0.6f))),
        // Ruins of Hm
        [3] = (Stone, All(Poly(Linen, -64, -84, -20, -104, 8, -80, 40, -96, 60, -60, -60, -60), Box(Linen, -44, -66, 44, 70),
            Line(Stone, 8, -20, -50, -20, 60).Strewn(0, 0, 20, 0, 40, 0), Box(Linen, -70, 68, 70, 100), Sprig(Leaf).At(44, 60, 0.36f, 20))),
        // Cutpurse Cave
        [4] = (Bronze, Thing(Belongings.Moneybag)),
        // Slithering Shrine
        [5] = (Lime, All(Hoop(Leaf, 14, 30, 56, 50, 30), SnakeHead(Lime).At(0, -50, 1.15f))),
        // The Tree That Drips
        [6] = (Oak, All(Rod(Oak, 20, 0, 100, 0, 0), Cloud(Leaf).At(0, -40, 1.3f), Drop(Arcane).At(0, 0, 0.26f).Strewn(-76, 50, 80, 60))),
        // Lower Lava
        [7] = (Charcoal, Blaze.At(0, 0, 1.1f)),
        // Temple of Cold Feet
        [8] = (Frost, All(Icicles.At(0, 60, 0.8f), Box(Frost, -84, 40, 84, 72), Box(Frost, -16, -30, 16, 44, 4).Strewn(-56, 0, 0, 0, 56, 0),
            Poly(Snow, -104, -24, 0, -104, 104, -24))),
        // Pyramid of Poor Planning
        [9] = (Gold, All(Poly(Ochre, 0, -110, 116, 84, -116, 84), Stain(Fade(Walnut, 0.35f), Form.Poly(0, -104, 110, 80, 26, 80)),
            Line(Walnut, 6, -90, 44, 90, 44), Line(Walnut, 6, -60, -6, 60, -6), Box(Hollow, -18, 48, 18, 84, 2))),
        // Fort Grin
        [10] = (Steel, All(Box(Stone, -96, -104, -50, -40).Strewn(0, 0, 73, 0, 146, 0), Box(Stone, -90, -64, 90, 92),
            Eyes(Stone, 40, 20, 10).At(0, -26), Grin.At(0, 40, 1.1f))),
        // The Uncomfortable Throne
        [11] = (Gold, All(Spike(Steel).At(0, -80, 1.1f).Fanned(7, 26), Box(Gold, -74, -96, 74, 40, 30), Box(Wine, -52, -74, 52, 40, 20),
            Box(Gold, -96, 36, 96, 84, 12), Spike(Steel).Strewn(-40, 40, 0, 40, 40, 40))),
        // Hell, Main Entrance
        [12] = (Wine, Imp(Scarlet).At(0, 0, 1.15f)),
        // The Floor Between Floors
        [13] = (Steel, All(Box(Steel, -30, -104, 30, -66, 10), Box(Walnut, -104, -76, 104, 76, 14), Box(Cream, -66, -40, 66, 44, 3),
            Line(Slate, 8, -46, -16, 46, -16), Line(Scarlet, 9, -46, 14, 20, 14))),
        // Circus Calamity
        [14] = (Scarlet, All(Solid(Snow, Form.Oval(0, 10, 84, 80)), Woolly(Ember, Form.Oval(84, -10, 36, 46)).Paired(),
            Eyes(Snow, 32, 20).At(0, -16), Ball(Scarlet, 0, 18, 25), Smile.At(0, 60), Worn(Hats.PartyHat).At(0, -56, 0.8f))),
        // School of Trial and Terror
        [16] = (Leaf, All(Thing(Belongings.Books).At(0, 10), Worn(Hats.Mortarboard).At(0, -60, 0.75f))),
        // The Ring Road
        [17] = (Silver, All(Hoop(Slate, 0, 0, 76, 76, 44), Line(Cream, 8, 0, -84, 0, -70).At(0, 0, 1, 15).Around(10))),
        // Hall of the Horned
        [19] = (Bronze, All(RamHorn.At(40, -40, 1).Paired(), Skull.At(0, 6, 0.85f))),
        // The smallest door in the tavern
        [20] = (Brass, All(Hoop(Brass, 0, 0, 64, 64, 32), Drop(Honey).At(50, 70, 0.36f))),
        // Mount Olympish
        [22] = (Gold, All(Poly(Candle, -10, -20, 50, -20, 20, 30, 64, 30, -30, 130, 0, 56, -40, 56), Cloud(Snow).At(0, -30, 1.25f),
            Worn(Hats.Laurel).At(0, -50, 0.8f))),
        // Somebody's Birthday
        [23] = (Pink, All(Taperlight.At(0, -20, 0.6f).Strewn(-46, 0, 0, 0, 46, 0), Box(Walnut, -90, -10, 90, 92),
            Woolly(Pink, Form.Box(-96, -26, 96, 20, 14)), Orb(Scarlet).At(0, 0, 0.2f).Strewn(-50, 56, 0, 56, 50, 56))),
        // Nine Dragons and a Lizard
        [24] = (Leaf, All(BatWing(Scarlet).At(20, -10, 0.62f), Spike(Honey).At(0, 0, 0.9f).Along(Form.Line(-20, -60, 50, -50, 80, 20), 4),
            Hoop(Leaf, 30, 50, 44, 40, 30), SnakeHead(Leaf).At(-4, -30, 1.25f), Taper(Bone, 15, 16, -64, 50, -100, 90, -104))),
        // The House That Creaks
        [25] = (Walnut, All(Box(Plum, -74, -30, 74, 96), Poly(Charcoal, -104, -20, -10, -116, 104, -20), Glare(Candle).At(0, 12, 0.9f),
            Box(Hollow, -18, 44, 18, 96, 4))),
        // The Rooftops of Justice
        [26] = (Royal, All(Poly(Scarlet, -40, 10, 40, 10, 116, 110, 40, 90, 0, 116, -40, 90, -116, 110), Ball(Flesh, 0, -20, 74),
            Box(Royal, -80, -62, 80, -14, 20), Glare(Snow).At(0, -36, 0.9f), Smile.At(0, 22))),
        // Dojo of the Loud Attack
        [27] = (Scarlet, All(Ball(Flesh, 0, 0, 88), Eyes(Flesh, 34, 20, 24).At(0, -14), Oval(Hollow, 0, 46, 30, 30), Oval(Scarlet, 0, 62, 18, 11),
            Worn(Hats.Headband).At(0, -46, 0.85f))),
        // Town of Large Feet
        [28] = (Oak, All(Blob(Flesh, -50, 110, -76, 40, -70, -30, 0, -50, 70, -30, 60, 40, 46, 110), Ball(Flesh, -56, -70, 34),
            Ball(Flesh, 0, 0, 21).Strewn(-8, -90, 32, -78, 64, -54))),
        // The Forbidden Laboratory
        [43] = (Steel, All(Flask(Fel), Steam(Lime).At(0, -110, 0.5f))),
        // The Tower by the Ring: it puts on its glasses to see the lock
        [44] = (Charcoal, All(Poly(Plum, -70, -60, 0, -130, 70, -60), Poly(Stone, -50, -64, 50, -64, 66, 100, -66, 100),
            Eyes(Stone, 27, 19).At(0, -16), Hoop(Brass, 29, -16, 27, 27, 7).Paired(), Box(Hollow, -18, 56, 18, 100, 14),
            Hoop(Gold, 0, 56, 90, 20, 11))),
        // The Cellar Under the Cellar
        [45] = (Iron, ink => Props.Cask(ink, 0, 0, 100, Oak)),
        [Daylight] = (Gold, Sun.At(0, 0, 1.1f))
    };

    /// <summary>What is seen in each shard.</summary>
    private static readonly Layer[] Reflections =
    [
        All(Blob(Flesh, -20, -100, 20, -100, 34, -6, 76, 50, 34, 80, -34, 80, -76, 50, -34, -6), Dot(Hollow, 28, 56, 13).Paired()),
        Thing(Belongings.Cauldron), All(Eye(Walnut, Frost, 40, 0.1f).At(-50, 0), Line(null, 10, 20, 0, 50, 16, 84, 0)),
        All(Blob(Flesh, -30, 84, -60, 10, -60, -60, 10, -100, 70, -60, 56, 10, 14, 50),
            Line(null, 8, -26, -20, -20, -56, 16, -64, 36, -40, 8, 0)), Dial.At(0, 0, 0.8f), Cat(Charcoal),
        Line(null, 8, 0, 0, 20, -40, 8, -80, 30, -130).Around(5), Crown, Grin.At(0, 0, 1.5f),
        All(Ball(Flesh, 84, 10, 22).Paired(), Box(Flesh, -30, 60, 30, 120), Woolly(Rust, Form.Oval(0, 0, 80, 84))), Cloud(Snow).At(0, 0, 1.1f),
        Twinkle(Gold).At(0, 0, 0.7f), Owl
    ];

    /// <summary>What turns the picture of a key into that of its shadow; nothing for other keys.</summary>
    public static SKPaint? NightOver(int number)
    {
        if (number < FirstShadow)
            return null;
        // Each row makes one of red, green, blue and alpha. White turns to 0.51, 0.41, 0.79 and
        // black to 0.05, 0.03, 0.14, so even the darkest parts keep a violet tinge. The last row
        // leaves alpha alone, which keeps the empty background empty.
        using var night = SKColorFilter.CreateColorMatrix(
        [
            0.16f, 0.24f, 0.06f, 0, 0.05f,
            0.13f, 0.2f, 0.05f, 0, 0.03f,
            0.22f, 0.34f, 0.09f, 0, 0.14f,
            0, 0, 0, 1, 0
        ]);
        // The paint holds its own native reference to the filter, so the filter can be disposed on
        // return. The paint passes to the caller, who has to dispose it.
        return new() { ColorFilter = night };
    }

    public static void Paint(Ink ink, int number)
    {
        // Shadows wrap round by the remainder: 51 gives key 1, 61 gives 14, 80 gives 45 and 81
        // gives 1 again. Casters names neither the mirror nor a shard, so its numbers can go
        // straight to Key.
        if (number == Mirror)
            Thing(Belongings.Mirror).At(0, 0, 2)(ink);
        else if (number is >= FirstShard and <= LastShard)
            Shard(ink, number - FirstShard);
        else
            Key(ink, number < FirstShadow ? number : Casters[(number - FirstShadow) % Casters.Length]);
    }

    private static void Key(Ink ink, int number)
    {
        // A key that falls back borrows only metal and head; its bits still follow its own number.
        // Keys[20] is evaluated on each call, even when the number is found.
        var (metal, head) = Keys.GetValueOrDefault(number, Keys[20]);
        using var _ = ink.Posed(0, 0, 45);
        // The bits reach to 64, 78 or 92 for a remainder of 0, 1 or 2. They start at 10, inside
        // the shaft's half width of 20, so that no gap shows.
        Layer bit = Box(metal, 10, -17, 64 + number % 3 * 14, 17, 4);
        // The head comes last, over shaft and collar, and its -45 degrees undo the turn of the
        // key, so the picture stands upright on a slanted shaft. Even numbers get a smaller upper
        // bit: those of key 2 reach to 92 and 73.6, those of key 1 both to 78.
        All(Box(metal, -20, -50, 20, 236, 7), bit.At(0, 210), bit.At(0, 162, number % 2 == 0 ? 0.8f : 1),
            Box(metal.Lighter(0.3f), -36, -48, 36, -14), head.At(0, -140, 1.12f, -45))(ink);
    }

    private static void Shard(Ink ink, int piece)
    {
        // Varies the shards without a table: piece 4 is turned by 188 degrees with k = 18, and k
        // repeats after three pieces.
        float turn = piece * 47, k = piece % 3 * 18;
        using var _ = ink.Posed(0, 0, turn);
        // k moves four of the eight corners. The first two return in the gold rod below, so they
        // have to be changed in both places.
        var glass = Form.Poly(-60 - k, -200, 90, -170 + k, 150 - k, -20, 60, 60, 110, 190, -60, 210 - k, -150, 70, -90, -40);
        var light = Fade(SKColors.White, 0.5f);
        // The reflection is turned back by the shard's angle to stay upright, while the two
        // streaks of light turn with the glass. The streaks run past the edge and are clipped by
        // Solid. The rod comes last, so that it covers the contour along one edge.
        All(Solid(Hex(0xBFD8DC), glass, Reflections[piece].At(0, 0, 1.15f, -turn),
            Stain(light, Form.Poly(-120, -260, -80, -260, 90, 260, 50, 260)),
            Stain(light, Form.Poly(70, -260, 90, -260, 260, 260, 240, 260))),
            Rod(Gold, 17, -60 - k, -200, 20, -190, 90, -170 + k))(ink);
    }
}
