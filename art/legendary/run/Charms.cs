/*
 * Paints the round charms for blessings and curses and names them for the game. All pairs every
 * painter in the two arrays with a numbered sprite name, and Charm puts the shared frame round it:
 * rim, enamel, a glow and then the thing itself. The painters know nothing of the frame, they only
 * draw round the middle that Charm has set. A charm without a painter is an empty slot.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Blessings on green enamel in gold, curses on plum in thorny iron. Each thing is painted round 0, 0 and reaches about 85.</summary>
internal static class Charms
{
    /// <summary>
    /// Coordinates are in a square of 256, whatever the size of the picture. At 320 a radius of 98
    /// comes out as 122.5.
    /// </summary>
    private const int Design = 256, Size = 320;

    /// <summary>
    /// Blood has the same value as the liquid in Aftermath.LifeFlask, where it is written out
    /// again; to keep the two alike, change both.
    /// </summary>
    private static readonly Tone Skin = Palette.Hex(0xE0A880), Venom = Palette.Fel, Blood = Palette.Hex(0xD8404A);
    /// <summary>
    /// The place in the array is the number in the sprite name: Greed is buff_1 and Soup is buff_8.
    /// Add new ones at the end, since one put in between renumbers all that follow.
    /// </summary>
    private static readonly Action<Ink>[] Blessings = [Greed, GoodHit, Mask, LightFeet, Crowbar, KeyMagnet, Flask, Soup];
    /// <summary>
    /// Numbered like the blessings, and Curse counts the same way: 1 is BrokenArmour, 5 is
    /// TwoLeftHands, and any other number is out of range and throws.
    /// </summary>
    private static readonly Action<Ink>[] Curses = [BrokenArmour, Poison, Shoelace, Modesty, TwoLeftHands];

    /// <summary>
    /// Every read builds a new dictionary with new pictures, so keep the result instead of asking
    /// again for each sprite. A name that comes twice among the numbered ones would throw, while
    /// the entries set below would overwrite one.
    /// </summary>
    public static Dictionary<string, Picture> All => new(
    [
        .. Blessings.Select((thing, i) => KeyValuePair.Create($"sprites/buff_{i + 1}", Charm(isCurse: false, thing))),
        .. Curses.Select((thing, i) => KeyValuePair.Create($"sprites/debuff_{i + 1}", Charm(isCurse: true, thing)))
    ])
    {
        ["empty_buff_slot"] = Charm(isCurse: false, null), ["empty_debuff_slot"] = Charm(isCurse: true, null),
        ["fallback"] = Charm(isCurse: false, ink => GameIcon.On(ink, Sign.Help, 0, 0, 150))
    };

    /// <param name="number">From 1.</param>
    public static Picture Curse(int number) => Charm(isCurse: true, Curses[number - 1]);

    /// <summary>
    /// Frames the thing, or leaves a dark, empty slot when it is null.
    /// </summary>
    private static Picture Charm(bool isCurse, Action<Ink>? thing) => Picture.Square(Size, size => Studio.Figure(size, size, 3, ink =>
    {
        using var _ = ink.Posed(Design / 2, Design / 2);
        if (isCurse)
            Token.Star(ink, 0, 0, 123, Palette.Hex(0x9A92A8), Medium, 12, 0.87f, 15);
        else
            ink.Metal(Form.Oval(0, 0, 118, 118), Palette.Gold, Medium);
        // The u is needed: a choice between two plain literals would be an int, which does not
        // turn into a uint by itself.
        SKColor enamel = thing == null ? Palette.Hex(0x2A2030) : Palette.Hex(isCurse ? 0x5A2858u : 0x1E6A6Au);
        var disc = Form.Oval(0, 0, 98, 98);
        ink.Paint(disc, enamel, new(5, 0, 0, 0));
        // An empty slot has its rim and dark enamel by now and gets no glow.
        if (thing == null)
            return;
        // The glow reaches 130 and the enamel only 98, so it is clipped to stay off the rim. The
        // clip ends before the thing is painted, which may therefore stand out over the edge, as
        // the star of GoodHit does.
        using (ink.Within(disc))
            ink.Glow(0, 0, 130, isCurse ? Palette.Witch : Palette.Arcane, 0.55f);
        thing(ink);
    }, Design, 4, grain: false));

    private static void Greed(Ink ink)
    {
        // The coins come before the sack, which hides their lower halves.
        foreach (var (x, y) in new[] { (-22f, -58f), (24, -62), (0, -72) })
            ink.Paint(Form.Oval(x, y, 22, 20), Palette.Gold, Fine);
        ink.Paint(Form.Blob(-44, -52, -44, -52, 44, -52, 44, -52, 28, -24, 72, 20, 62, 70, 0, 80, -62, 70, -72, 20, -28, -24), Palette.Pine, Medium);
        ink.Paint(Form.Box(-34, -34, 34, -18, 7), Palette.Brick, Fine);
        ink.Paint(Form.Oval(0, 30, 32, 32), Palette.Gold, Medium);
        Token.Star(ink, 0, 31, 19, Palette.Cream, Finish.Bare);
        ink.Spark(58, -50, 24, Palette.Cream);
    }

    private static void GoodHit(Ink ink)
    {
        Token.Star(ink, 0, 0, 100, Palette.Ember, Fine, 9, 0.62f);
        // Nine points are 40 degrees apart, so a turn of 20 puts those of the inner star between
        // those of the outer one.
        Token.Star(ink, 0, 0, 78, Palette.Candle, Finish.Bare, 9, 0.62f, 20);
        ink.Paint(Form.Box(-34, 40, 34, 84, 8), Palette.Linen, Medium);
        ink.Paint(Form.Blob(-46, 40, -56, -16, -30, -62, 24, -64, 52, -24, 44, 40, 0, 50), Blood, Medium);
        ink.Paint(Form.Blob(-30, 34, -62, 16, -66, -16, -44, -20, -24, 6), Blood, Medium);
    }

    private static void Mask(Ink ink)
    {
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 44, -20, s * 72, -46, s * 62, -88), 17, Palette.Bone, 2);
        ink.Paint(Form.Blob(0, -26, 50, -42, 88, -24, 88, -24, 76, 22, 38, 38, 0, 20, -38, 38, -76, 22, -88, -24, -88, -24, -50, -42), Blood, Medium);
        foreach (int s in Sides)
        {
            // The slant takes the opposite sign from s, so that the two eyes mirror each other.
            ink.Paint(Form.Oval(s * 42, -2, 22, 15).Turn(-s * 14, s * 42, -2), Palette.Cream, Finish.Flat);
            // The 8 is not multiplied by s: the pupils are at -50 and 34, both left of their eyes'
            // middles, so the mask looks to one side.
            ink.Fill(Form.Oval(s * 42 - 8, -1, 8, 9), Palette.Ink);
            ink.Paint(Form.Blob(0, 48, s * 30, 44, s * 62, 50, s * 62, 50, s * 36, 72, 0, 62), Palette.Bog, Fine);
        }
    }

    private static void LightFeet(Ink ink)
    {
        ink.Paint(Form.Blob(-16, -66, -16, -66, 38, -66, 38, -66, 36, 10, 42, 62, 42, 62, -70, 62, -80, 40, -56, 24, -18, 10),
            Palette.Leather, Medium);
        ink.Paint(Form.Box(-24, -76, 46, -52, 8), Palette.Pine, Fine);
        ink.Paint(Form.Box(-78, 56, 46, 72, 6), Palette.Bog, Fine);
        // Three feathers spread from one root at 14, 12, each shaped by its tip alone. The tip 80,
        // 14 gives an upper edge through 40, -5.6 and a lower one through 56, 28.4.
        foreach (var (x, y) in new[] { (80f, 14f), (92, -20), (86, -60) })
            ink.Paint(Form.Blob(14, 12, 14, 12, x * 0.5f, y * 0.6f - 14, x, y, x, y, x * 0.7f, y * 0.6f + 20), Palette.Cream, Fine);
    }

    private static void Crowbar(Ink ink)
    {
        ink.Paint(Form.Ribbon(Form.Line(-70, 74, -52, 64, -6, 4, 30, -52, 56, -68, 76, -44), _ => 13), Blood, Medium);
        // The steel ends go over the ends of the red bar, so they must come after it.
        ink.Metal(Form.Poly(-46, 52, -50, 80, -88, 80, -70, 58), Palette.Steel, Fine);
        ink.Metal(Form.Poly(62, -46, 88, -54, 88, -10, 76, -26, 66, -12), Palette.Steel, Fine);
        ink.Spark(-44, -36, 30, Palette.Cream);
        ink.Spark(46, 44, 20, Palette.Candle);
    }

    private static void KeyMagnet(Ink ink)
    {
        ink.Paint(Form.Ribbon(Form.Line(-44, 8, -44, -30, -26, -58, 0, -64, 26, -58, 44, -30, 44, 8), _ => 20), Blood, Medium);
        // The poles cover the two ends of the bow, which stop at y = 8.
        foreach (int s in Sides)
            ink.Metal(Form.Box(s * 44 - 21, -4, s * 44 + 21, 24, 3), Palette.Silver, Fine);
        ink.Paint(Form.Poly(-30, 42, 72, 42, 72, 78, 58, 78, 58, 58, 48, 58, 48, 74, 36, 74, 36, 58, -30, 58), Palette.Gold, Fine);
        ink.Paint(Form.Oval(-44, 52, 27, 27), Palette.Gold, Fine);
        // A painted dot and not a real hole, so it does not change along with the enamel.
        ink.Paint(Form.Oval(-44, 52, 10, 10), Palette.Fir, Finish.Flat);
    }

    private static void Flask(Ink ink)
    {
        // The flask reaches from -142 to 92. At 0.72 and moved down by 18 that becomes about -84
        // to 84, which just fits the charm.
        using var _ = ink.Posed(0, 18, 8, 0.72f);
        Aftermath.LifeFlask(ink, isFull: true);
    }

    private static void Soup(Ink ink)
    {
        // The steam starts at -18, behind the rim, and the soup painted later hides its lower
        // ends.
        foreach (float x in new[] { -38f, 0, 36 })
            ink.Stroke(Form.Line(x, -18, x - 12, -40, x + 10, -60, x - 2, -84), 13, Palette.Cream);
        ink.Paint(Form.Blob(-82, 0, -82, 0, 82, 0, 82, 0, 62, 54, 0, 76, -62, 54), Palette.Linen, Medium);
        ink.Paint(Form.Oval(0, 0, 82, 22), Palette.Pumpkin, new(5, 0, 0, 0));
        foreach (var (x, y) in new[] { (-40f, 0f), (4, 6), (-8, -8) })
            ink.Fill(Form.Oval(x, y, 10, 5), Palette.Leaf);
        // The spoon's handle widens from 6 in the soup to 10 at its upper end.
        ink.Paint(Form.Ribbon(Form.Line(36, 4, 84, -50), t => 6 + 4 * t), Palette.Oak, Fine);
        ink.Stroke(Form.Line(-66, 32, 0, 46, 66, 32), 9, Palette.Denim);
    }

    private static void BrokenArmour(Ink ink)
    {
        // Only the outer points are multiplied by s. The jagged edge from 2, 76 to 6, -50 is the
        // same for both halves, so they would fit together; the pose then moves them 9 apart from
        // the middle and tilts them outwards.
        foreach (int s in Sides)
            using (ink.Posed(s * 9, 0, s * 8))
            {
                ink.Metal(Form.Poly(s * 24, -72, s * 70, -56, s * 66, -18, s * 52, -10, s * 46, 44, s * 56, 66, 2, 76, -12, 40, 12, 12, -12, -18,
                    6, -50), Palette.Steel, Medium);
                ink.Rivet(s * 44, -44, 7, Palette.Brass);
                ink.Rivet(s * 32, 50, 7, Palette.Brass);
            }
    }

    private static void Poison(Ink ink)
    {
        ink.Paint(Form.Blob(0, -88, 0, -88, 40, -30, 68, 24, 46, 70, 0, 82, -46, 70, -68, 24, -40, -30), Venom, Medium);
        // Each eye is a cross of two strokes, 13 to either side of its middle at -26 or 26.
        foreach (int s in Sides)
        {
            ink.Stroke(Form.Line(s * 26 - 13, -2, s * 26 + 13, 24), 9, null, 1, 1);
            ink.Stroke(Form.Line(s * 26 + 13, -2, s * 26 - 13, 24), 9, null, 1, 1);
        }
        ink.Stroke(Form.Line(-30, 52, -15, 44, 0, 54, 15, 44, 30, 52), 8);
        ink.Paint(Form.Oval(58, -48, 13, 13), Venom, Fine);
        ink.Paint(Form.Oval(-54, -42, 9, 9), Venom, Fine);
    }

    private static void Shoelace(Ink ink)
    {
        using var _ = ink.Posed(0, 0, -14);
        ink.Paint(Form.Blob(4, -56, 4, -56, 62, -56, 62, -56, 68, 44, 68, 44, -70, 44, -78, 18, -48, 0, -6, -14), Palette.Oak, Medium);
        ink.Paint(Form.Box(-78, 38, 72, 56, 7), Palette.Bog, Fine);
        // The laces come last, to lie over the shoe, and the second one trails below the sole to
        // 82.
        foreach (var lace in new[]
        {
            Form.Line(8, -34, -30, -66, -62, -54, -52, -32, -40, -52, -76, -70), Form.Line(4, -12, 16, 30, -12, 76, 36, 82)
        })
            ink.Cord(lace, 16, 8, Palette.Cream);
    }

    private static void Modesty(Ink ink)
    {
        ink.Paint(Form.Blob(-60, -20, -60, -20, 60, -20, 60, -20, 52, 40, 0, 72, -52, 40), Palette.Pine, Medium);
        ink.Paint(Form.Oval(0, -20, 62, 18), Palette.Bog, new(5, 0, 0, 0));
        ink.Paint(Form.Poly(-30, 16, 6, 12, 8, 46, -26, 48), Palette.Denim, Fine);
        // The wings are mirrored round x = 16, where the body is painted over their inner ends.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(16, -56, 16 + s * 22, -88, 16 + s * 44, -72, 16 + s * 26, -46), Palette.Linen, Fine);
        ink.Paint(Form.Oval(16, -58, 7, 17), Palette.Stone, Fine);
    }

    private static void TwoLeftHands(Ink ink)
    {
        // Both hands use the same shape without mirroring, so the thumb is on the left of each;
        // that is the whole joke. Merge joins palm, fingers and thumb into one outline, where
        // separate shapes would show seams.
        foreach (var (x, lean) in new[] { (-34f, -16f), (44, 14) })
            using (ink.Posed(x, 14, lean))
            {
                ink.Merge(Skin, Fine, Form.Oval(0, 6, 30, 34), Form.Box(-30, -54, -12, 0, 9), Form.Box(-9, -68, 9, 0, 9), Form.Box(12, -56, 30, 0, 9),
                    Form.Box(-9, -34, 9, 14, 9).Turn(-52, 0, 0).Move(-26, 14));
                ink.Paint(Form.Box(-26, 32, 26, 54, 6), Palette.Denim, Fine);
            }
    }
}
