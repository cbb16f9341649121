/*
 * Draws the weapons that have names and stories, and holds the parts from which both weapon tables
 * of the class are put together. A table entry is a function from a grade to layers, painted in
 * the order listed. Haft, Grip and Hilt give something to hold, Blade and Bit build the metal from
 * a few points, and Guard and Socket cover the place where metal and handle meet. The tip is at
 * negative y and the pommel at y = 262, and the parts count on these places, so an entry that
 * shifts its blade must shift what covers the joint too.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Swords, axes and maces, upright. They are shown turned, so x and y together stay below 360.</summary>
internal static partial class WeaponDesigns
{
    /// <summary>
    /// Numbers from 50 to 68 carry a hue and those from 100 to 107 don't; the talismans use the
    /// same numbers, so a number alone does not tell which item is meant. In The Golden Handshake
    /// the fingers end at about 176, 190, 188 and 174, as i goes from 0 to 3, so the middle two are
    /// longest, and they turn from -8 to 13 degrees. Grandmother's Pincushion fans nine pins from
    /// -132 to 132 degrees, then paints the cushion over their lower ends: a pin starts 60 units
    /// from the middle, inside the cushion, and its head sits at 140.
    /// </summary>
    public static readonly Design[] Table =
    [
        // The Last Word: the nib of a pen
        new(50, Violet, g =>
        [
            Plated(g.Metal, Mirrored(0, -300, 0, -300, 34, -170, 92, -60, 92, -60, 56, 10, 50, 120, 50, 120, 0, 120)),
            Line(null, 8, 0, -280, 0, -70), Dot(Hollow, 0, -62, 19), Line(Gold, 9, 20, -150, 60, -60, 30, 10, 26, 70).Paired(),
            Drop(Royal).At(56, -220, 0.34f, -45), Hilt(g), Feather(Cream).At(14, 124, 0.62f, 76).Paired(), Gem(g.Gem, 0, 120, 28)
        ]),
        // Frostbite Ledger
        new(51, Blue, g =>
        [
            Shards.At(0, 0, 0.9f), Blade(Frost, 0, -300, 0, -300, 40, -200, 40, -200, 30, -170, 30, -170, 58, -90, 58, -90, 44, 110),
            Tally.Strewn(0, -130, 0, -60, 0, 10), Hilt(g), Box(Cream, -84, 92, 88, 134), Rod(Royal, 11, 96, 84, -80, 84, -98, 112, -80, 140, 96, 140)
        ]),
        // The Landlady's Knocker
        new(52, Amber, g =>
        [
            Haft(g), Bit(g.Metal, 0, -190, 70, -200, 110, -246, 110, -246, 176, -140, 140, -20, 140, -20, 76, -84, 0, -90),
            Hoop(Gold, -14, -46, 66, 66, 22), Lion.At(-10, -150, 0.86f)
        ]),
        // Swamp Diplomat
        new(53, Green, g =>
        [
            All(Rod(Leaf, 6, 30, 110, 84, 20, 96, -60), Oval(Walnut, 98, -84, 16, 44)).Paired(),
            Blade(g.Metal, 0, -300, 0, -300, 62, -150, 40, -20, 34, 110), Hilt(g), Oval(Leaf, 0, 124, 112, 26), Frog(Lime).At(0, 66, 0.8f),
            Worn(Hats.TopHat).At(0, 26, 0.5f)
        ]),
        // The Golden Handshake
        new(54, Golden, g =>
        [
            Haft(g), Each(4, i => Box(Gold, 60, -20, 196 - Math.Abs(i - 1.4f) * 14, 20, 20).At(0, -166 + i * 32, 1, i * 7 - 8)),
            Box(Gold, -20, -96, 24, 0, 22).At(54, -160, 1, 24),
            Plated(Gold, Form.Blob(-20, -170, 60, -190, 112, -170, 116, -50, 50, -50, -20, -76)), Box(Royal, -104, -178, -20, -66),
            Box(Snow, -36, -186, 14, -58), Gem(Scarlet, -12, -122, 17)
        ]),
        // Grandmother's Pincushion
        new(55, Red, g =>
        [
            Haft(g),
            Each(9, i => All(Rod(Silver, 5, 0, -60, 0, -136), Ball(i % 2 == 0 ? Candle : Arcane, 0, -140, 15)) .At(0, -130, 1, i * 33 - 132)),
            Oval(Scarlet, 0, -130, 98, 84), Line(Wine, 7, 10, -206, 52, -140, 24, -54).Paired(), Frond(Lime).Fanned(4, 50).At(0, -204, 0.36f, 180),
            Cloud(Snow).At(0, -40, 0.6f)
        ]),
        // Lord Fenwick's Toothpick
        new(56, Violet, g =>
        [
            Blade(Silver, 0, -330, 0, -330, 20, -160, 26, 110), Oval(Lime, 0, -150, 46, 56), Oval(Scarlet, 12, -182, 17, 14), Hilt(g),
            Thing(Belongings.Tooth).At(0, 96, 1.15f, 180)
        ]),
        // The Cold Shoulder
        new(57, Blue, g =>
        [
            Haft(g), Shards.At(-50, -130, 0.8f, -90), Icicles.At(96, -60, 0.8f),
            Bit(Frost, 0, -190, 90, -236, 90, -236, 172, -170, 188, -56, 188, -56, 0, -66),
            Woolly(Snow, Form.Blob(-44, -196, 20, -232, 100, -226, 50, -178)), Socket(g)
        ]),
        // Doorbell
        new(58, Golden, g =>
        [
            Haft(g), Ball(Iron, 0, -262, 30), Plated(Gold, Mirrored(0, -40, 54, -66, 72, -160, 118, -226, 118, -226, 0, -250)),
            Rod(Bronze, 10, -110, -216, 0, -236, 110, -216), Line(Bronze, 8, -62, -120, 0, -132, 62, -120), Ribbon(Scarlet).At(0, -36, 0.8f)
        ]),
        // The Crooked Smile
        new(59, Green, g =>
        [
            Solid(Scarlet, Form.Blob(-24, 116, -24, 116, -6, -40, -30, -170, -84, -270, -84, -270, 60, -200, 116, -50, 44, 116, 44, 116)),
            Solid(Snow, Form.Blob(6, 90, 6, 90, 18, -40, 0, -160, -36, -226, -36, -226, 48, -170, 90, -50), Stripes(Fade(Soot, 0.12f), 88),
                Each(7, i => Line(null, 5, -40, 60 - i * 42, 110, 50 - i * 46)), Box(Gold, 0, -72, 100, -30)),
            Hilt(g), Guard(g)
        ]),
        // Batwing the Elder
        new(60, Violet, g =>
        [
            Solid(Lilac,
                Form.Blob(-30, 116, -30, 116, -56, -100, -10, -310, -10, -310, 40, -230, 108, -196, 108, -196, 66, -130, 128, -76, 128, -76, 64,
                    -30, 100, 40, 100, 40, 30, 116),
                Line(Plum, 8, -30, 90, 20, -120, 108, -196), Line(Plum, 8, -20, 90, 50, -30, 128, -76)),
            Taper(Bone, 15, -24, 116, -52, -100, -10, -316), Hilt(g), Bat(Charcoal).At(0, 110, 1.05f), Taper(Snow, 18, 0, 140, 4, 166, -6, 196)
        ]),
        // The Bouncer
        new(61, Red, g =>
        [
            Plated(Steel, Form.Box(-78, -262, 78, 116, 26)), Poly(Charcoal, -78, -90, 0, 20, 78, -90, 78, 116, -78, 116),
            Box(Soot, 6, -212, 68, -170, 14).Paired(), Line(null, 9, -78, -204, 78, -204), Line(null, 8, -30, -126, 0, -136, 32, -126),
            Ribbon(Scarlet).At(0, -72, 0.5f), Hilt(g), Rod(Scarlet, 14, -104, 100, 0, 134, 104, 100), Ball(Gold, 108, 96, 23).Paired()
        ]),
        // Sunday Roast
        new(62, Amber, g =>
        [
            Blade(Silver, 0, -320, 0, -320, 30, -220, 30, 110), Oval(Cream, 0, -196, 50, 26), Oval(Clay, 0, -70, 80, 96),
            Line(Linen, 7, -74, 0, 0, 14, 74, 0).Strewn(0, -116, 0, -76, 0, -36), Shine.At(0, -84, 0.9f), Sprig(Lime).At(50, 30, 0.45f, 100),
            Oval(Ember, 0, 48, 50, 22), Hilt(g), Oval(Snow, 0, 112, 104, 22)
        ]),
        // Twice Shy: each blade has been bitten
        new(63, Red, g =>
        [
            Haft(g),
            Bit(Silver, 0, -160, 56, -176, 86, -262, 86, -262, 136, -226, 136, -226, 116, -206, 126, -184, 126, -184, 108, -162, 128, -142, 128,
                -142, 130, -120, 176, -112, 176, -112, 160, -40, 86, 12, 86, 12, 56, -76, 0, -90).Paired(),
            Ball(Gold, 0, -126, 54), Eyes(Gold, 22, 18, -16).At(0, -134), Dot(Pink, 32, -104, 10).Paired()
        ]),
        // The Full Stop
        new(64, Violet, g =>
        [
            Haft(g), Box(Gold, -48, -52, 48, -4, 14), Orb(Charcoal).At(0, -148, 1.32f), Stud(Gold, 11).Strewn(-24, -16, 24, -16)
        ]),
        // Drunkard's Walk
        new(65, Amber, g => [Rod(Oak, 23, 0, 150, 0, 80, 40, 36, -36, -20, 10, -80), Grip(g), Emblem(Sign.Tavern).At(14, -156, 1.25f, 14)]),
        // The Fifth Opinion
        new(66, Golden, g =>
        [
            Haft(g), Box(Oak, -120, -192, 120, -88, 20), All(Box(Walnut, 90, -210, 146, -70, 20), Box(Gold, 62, -200, 88, -80)).Paired(),
            Each(4, i => Line(Cream, 8, i * 20 - 30, -170, i * 20 - 30, -110)), Line(Scarlet, 11, -48, -120, 48, -160)
        ]),
        // Lady Agatha's Frying Pan
        new(67, Red, g =>
        [
            Haft(g), Ball(Pumpkin, 0, -134, 132), Ball(Charcoal, 0, -134, 108), Solid(Snow, Form.Oval(-10, -146, 72, 66).Wobble(2, 9)),
            Orb(Honey).At(-14, -152, 0.36f), Rod(Rose, 14, 14, -50, 44, -74, 62, -80, 84, -118), Ribbon(Pink).At(0, 14, 0.7f)
        ]),
        // The Executor
        new(68, Violet, g =>
        [
            Haft(g), Bit(Steel, 0, -196, 90, -206, 132, -226, 132, -226, 180, -100, 150, 30, 150, 30, 84, -70, 0, -84),
            Thing(Belongings.Scroll).At(-66, -84, 0.85f, 8), Skull.At(6, -196, 0.56f)
        ]),
        // Daybreak
        new(100, g =>
        [
            Spike(Ember).At(0, -70, 1.3f).Fanned(7, 28).At(0, 104), Blade(g.Metal, 0, -310, 0, -310, 64, -210, 64, -210, 44, 110),
            Taper(Cream, 13, 0, 40, 0, -260), Ball(Candle, 0, 96, 78), Dozing.At(0, 70), Hilt(g), Cloud(Snow).At(58, 128, 0.62f).Paired()
        ]),
        // Winter's Invoice
        new(101, g =>
        [
            Haft(g),
            Bit(g.Metal, 0, -160, 0, -160, 70, -190, 70, -190, 96, -256, 96, -256, 126, -180, 126, -180, 190, -140, 190, -140, 134, -96, 134, -96,
                120, -10, 120, -10, 70, -84, 70, -84, 0, -100, 0, -100).Paired(),
            Shards.At(0, -230, 0.7f), Socket(g),
            All(Box(Cream, -36, 0, 36, 110, 2), Tally.At(0, 34, 0.8f), Line(Scarlet, 7, -24, 84, 24, 84)).At(30, -50, 1, -40)
        ]),
        // The Argument from Below
        new(102, g =>
        [
            Haft(g), Blaze.At(0, -236, 0.62f),
            Solid(Charcoal, Mirrored(0, -206, 52, -212, 52, -212, 84, -120, 140, -40, 140, -40, 0, -16),
                Blob(Ember, -70, -230, 70, -230, 66, -130, 40, -160, 26, -70, 0, -150, -34, -104, -44, -164, -70, -150)),
            Glare(Candle).At(0, -66, 1.2f)
        ]),
        // Meadowsweep
        new(103, g =>
        [
            Bit(g.Metal, -26, 116, -26, 116, -30, -90, -10, -230, 70, -270, 150, -200, 150, -200, 76, -190, 48, -100, 34, 116, 34, 116), Hilt(g),
            Sprig(Leaf).At(10, 116, 0.75f, 70).Paired(), Bloom(Snow, Honey).At(-34, 96, 0.5f), Bloom(Scarlet, Soot).At(42, 110, 0.44f)
        ]),
        // The Axe That Dreamt
        new(104, g =>
        [
            Haft(g), Bit(g.Metal, 0, -170, 70, -180, 110, -230, 110, -230, 180, -120, 134, 10, 134, 10, 70, -64, 0, -76),
            Dozing.At(100, -118, 1.1f), Cloud(Snow).At(-50, -110, 0.9f), Worn(Hats.Nightcap).At(0, -196, 0.85f)
        ]),
        // Tide and Time
        new(105, g => [Haft(g), Spike(Gold).At(0, -92, 0.8f).Fanned(5, 36).At(0, -150), Dial.At(0, -150, 1.05f), Wave.At(56, -50, 0.85f).Paired()]),
        // Heart's Desire
        new(106, g =>
        [
            Haft(g), Wing(Snow).At(60, -120, 0.66f).Paired(), Spike(Gold).At(0, -200, 1.5f), Heart(Scarlet).At(0, -140, 1.2f),
            Gem(Pink, 0, -128, 30)
        ]),
        // Lights Out: a candle snuffer
        new(107, g =>
        [
            Haft(g), Steam(Moon).At(130, -50, 0.8f, 10),
            Solid(Dusk, Mirrored(0, -300, 0, -300, 54, -180, 118, -70, 118, -70, 0, -44), Stars.At(0, -150, 0.7f)),
            Rod(Gold, 14, -122, -72, 0, -46, 122, -72), Crescent(Candle).At(0, -140, 0.5f), Ball(Gold, 0, -292, 19)
        ])
    ];

    /// <summary>
    /// Three strokes at x = -17, 0 and 17, as i counts from 0 to 2. They are centred on 0, 0, so a
    /// caller can scale them or scatter them by their middles: Master's Practice Sword strews five
    /// groups, which makes fifteen strokes.
    /// </summary>
    private static Layer Tally => Each(3, i => Line(Denim, 6, i * 17 - 17, -18, i * 17 - 17, 18));

    /// <summary>
    /// The drawing is wrapped in a function because a layer gets its ink only when it is painted.
    /// Entries put this layer first, since a head painted before it would have the stick running
    /// across its front.
    /// </summary>
    private static Layer Haft(Grade g) => ink => WeaponIcon.Haft(ink, -200, 272, 22, g);
    /// <summary>
    /// For a handle without a gem. Its wrapping starts higher than that of Hilt, at 90 instead of
    /// 116, and so laps over the straight foot of the crooked rod in Drunkard's Walk, which runs
    /// from y = 150 up to y = 80.
    /// </summary>
    private static Layer Grip(Grade g) => All(ink => ink.Wrapping(90, 250, 26, g.Cloth, 19, 3.4f), Ball(g.Fitting, 0, 262, 30));

    /// <summary>
    /// The order hides the joints: the ball reaches from y = 232 to y = 292 and so covers the end
    /// of the wrapping at 246, and the gem, 18 in a ball of 30, leaves a rim of 12. The ball is the
    /// part nearest the lower corner once the weapon is turned; x and y together come to about 304
    /// there (262 + 30 × 1.41), which keeps within the limit of 360.
    /// </summary>
    private static Layer Hilt(Grade g) =>
        All(ink => ink.Wrapping(116, 246, 19, g.Cloth, 17, 3.4f), Ball(g.Fitting, 0, 262, 30), Gem(g.Gem, 0, 262, 18));

    /// <summary>
    /// One arm is drawn from the middle to the right and mirrored; both begin at x = 0, and the gem
    /// is painted last to cover the seam. Entries call it straight after Hilt, so that it lies over
    /// the top of the grip. Polished Argument then hides this gem under its own ball: the centres
    /// are 16 apart, and 16 + 28 is 44, less than the ball's 46. A larger gem here would peep out.
    /// </summary>
    private static Layer Guard(Grade g) => All(Taper(g.Fitting, 20, 0, 122, 70, 120, 110, 78).Paired(), Gem(g.Gem, 0, 120, 28));
    /// <summary>
    /// A clamp over the root of an axe head, to be painted after both haft and head. It is 64 wide
    /// round x = 0, where the halves of a paired head meet, and the gem's y = -128 is the middle
    /// between -176 and -80, so the three numbers belong together.
    /// </summary>
    private static Layer Socket(Grade g) => All(Box(g.Fitting, -32, -176, 32, -80), Gem(g.Gem, 0, -128, 24, 1.3f));

    /// <summary>A straight blade from its right edge, lit on the left of its ridge.</summary>
    private static Layer Blade(Tone metal, params float[] edge)
    {
        // The last point is added a second time, because a repeated point makes a corner in these
        // outlines; without it the foot of the blade would be rounded. So 34, 110 at the end gives
        // square corners at x = 34 and x = -34, and callers need to repeat just the corners
        // further up. At least one x and y pair is required, as edge[^2] throws on a shorter list.
        // The shade is a box right of x = 0, cut to the outline. It ends at y = -340 and x = 140,
        // so a longer or wider blade would be left partly unshaded.
        var form = Mirrored([.. edge, edge[^2], edge[^1]]);
        return All(Plated(metal, form), Stain(Fade(metal.Dark, 0.4f), Form.Box(0, -340, 140, 140)).Inside(form));
    }

    /// <summary>A blade that is ground on its right.</summary>
    private static Layer Bit(Tone metal, params ReadOnlySpan<float> xy)
    {
        // The outline is filled with a lighter metal, and the same outline in the normal metal is
        // laid inside it, 26 further left. What stays bright is the cutting edge: where the
        // outline reaches x = 176, the plate stops at 150. The strip is 26 wide measured sideways,
        // so it thins out where the edge runs level. For a left-hand or double axe, callers mirror
        // the finished layer, which puts the bright edge outside again. The form is made before
        // any layer because a span can't be kept in a function that runs later.
        var form = Form.Blob(xy);
        return Solid(metal.Lighter(1.2f), form, Plated(metal, form.Move(-26, 0)));
    }
}
