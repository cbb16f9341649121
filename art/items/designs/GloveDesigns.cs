/*
 * Draws the gloves of the three callings. Design looks an array up as type 5, finds an entry by
 * its picture number and calls its function with the Grade when the item is painted. The entries
 * build a hand from the helpers at the end of the class, which share one set of coordinates: the
 * wrist near y 56, the fingers above it and the sleeve below, so that Fingers, Palm and Cuff join
 * up without being moved. Layers are painted in the order given, and so an entry's order decides
 * what covers a seam and what a hand seems to hold.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>A glove seen from its back, with the fingers up and the thumb on the left.</summary>
internal static class GloveDesigns
{
    /// <summary>
    /// Numbers must be unique, as Design takes the first match; the order of entries is free. These
    /// epics and legends also serve mages and scouts that lack their own, so a change can show in
    /// all three callings. 59 and 60 have no entry and get the common shape. An epic is graded by
    /// its Hue, not its number: 56 is Violet, so graded as 50. A thing between Cuff and Fist looks
    /// gripped, like the fish of 51. In 58 six white keys 46 wide run from -138 to 138, with black
    /// ones on their five seams.
    /// </summary>
    public static readonly Design[] Warriors =
    [
        // Oven Gloves
        new(1, g => [Mitten(g.Cloth, Stripes(Fade(Cream, 0.5f), 60, 45).Paired(), Splash(Soot).At(30, -150, 0.7f)), Cuff(Linen)]),
        // The Other Gloves
        new(2, g =>
        [
            All(Mitten(g.Cloth, Stripes(Cream, 60)), Cuff(Walnut)).Stretched(-1, 1).At(-110, 20, 0.8f, -16),
            All(Glove(Linen), Cuff(g.Cloth), Patch(g.Cloth).At(10, 0, 0.9f, 14)).At(100, 20, 0.9f, 14)
        ]),
        // Rusty Handshake
        new(3, g => [Gauntlet(g, 3).At(0, 0, 1, 62), Splash(Rust).At(0, 0, 0.7f).Strewn(10, -10, -150, 100, 130, -50, -100, 20)]),
        // Woolly Gauntlets
        new(4, g => [Gauntlet(g, 10), Woolly(Snow, Form.Box(-140, 70, 140, 230, 50)), Ball(g.Cloth, 0, 0, 34).Strewn(160, 200, 196, 130)]),
        // Riveted Fists
        new(5, g => [PlatedCuff(g), Spike(Steel).At(0, -110, 1.3f).Fanned(4, 24), Fist(g.Metal), Stud(Brass, 14).Strewn(-70, 120, 0, 130, 70, 120)]),
        // Sergeant's Gloves
        new(6, g =>
        [
            All(Cuff(g.Cloth), Rod(Gold, 11, -70, 110, 0, 140, 0, 140, 70, 110).Strewn(0, 0, 0, 44), Box(Leather, -76, -250, -16, -40, 30),
                Fist(Leather)).At(0, 0, 1, 50)
        ]),
        // Drummer's Gloves
        new(7, g =>
        [
            All(Rod(Pine, 11, 0, 60, 0, -200), Ball(Cream, 0, -220, 34)).Fanned(2, 70), Fist(Snow),
            Solid(g.Cloth, Form.Box(-124, 80, 124, 230), Line(Cream, 9, -30, 90, 0, 220, 0, 220, 30, 90).Strewn(-90, 0, -30, 0, 30, 0, 90, 0)),
            Box(Brass, -136, 66, 136, 96).Strewn(0, 0, 0, 146)
        ]),
        // Snowball Gauntlets
        new(8, g =>
        [
            PlatedCuff(g), Woolly(Snow, Form.Oval(0, -140, 140, 116)), Fist(g.Metal),
            Cloud(Snow).At(0, 0, 0.34f).Strewn(-170, -150, 176, -190, 190, -90)
        ]),
        // Duelling Gloves
        new(9, g =>
        [
            Taper(Silver, 13, -170, 170, 230, -230), Rod(Gold, 10, -200, 100, -150, 150, -100, 200), Rod(Walnut, 14, -156, 156, -210, 210),
            All(Glove(g.Cloth.Lighter(0.4f), 5), Lace(Snow)).At(20, 0, 0.92f, -20)
        ]),
        // Count's Gauntlets
        new(10, g => [Spike(Gold).At(0, -220).Fanned(4, 17).At(0, 10), Gauntlet(g, 16), Gem(g.Gem, 0, 0, 40), Crown.At(0, 200, 0.8f)]),
        // The Violet Slap
        new(50, Violet, g =>
        [
            Solid(Candle, Form.Oval(0, -70, 170, 160).Tufts(1, 80, 56)),
            All(Glove(Lilac, 17), Lace(Snow), Gem(Witch, 0, -10, 36)).At(10, 10, 0.95f, -20)
        ]),
        // The Fishmonger's Grip
        new(51, Blue, g => [Cuff(Denim), Fish(Palette.Sky).At(0, -80, 2.1f, 14), Fist(Azure)]),
        // The Chestnut Thieves
        new(52, Amber, g =>
        [
            Blaze.At(0, -200, 1.2f), Glove(Leather), Cuff(Charcoal),
            All(Twin(Rust, 0, -56, 0, -56, 52, 0, 36, 44, 0, 48), Oval(Parchment, 0, 32, 34, 15)).Strewn(-44, 0, 50, -10)
        ]),
        // The Green Thumbs
        new(53, Green, g =>
        [
            Sprig(Fel).At(0, -226, 0.42f).Fanned(4, 18).At(0, 20), Glove(Lime, 16), Cuff(Oak), Bloom(Snow, Honey).At(0, 150, 0.55f)
        ]),
        // The Golden Grab
        new(54, Golden, g =>
        [
            Cuff(Charcoal), Thing(Belongings.Moneybag).At(0, -150, 1.35f), Fist(Gold), Coin.Strewn(-156, -60, 176, -110, 150, 130)
        ]),
        // The Red Hands
        new(55, Red, g =>
        [
            Glove(Scarlet, 14), Cuff(Snow), Chain(Steel, 3, 90, 80, 170, 100, 190, 170), Hoop(Steel, 190, 206, 42, 42, 14),
            Box(Steel, -100, 54, 100, 100, 14), Keyhole.At(0, 72, 0.45f)
        ]),
        // The Puppet Master's Gloves
        new(56, Violet, g =>
        [
            Line(Linen, 5, 0, -40, 0, 170).Strewn(-70, 0, 0, 0, 70, 0), All(Glove(Snow, 14), Cuff(Plum)).At(0, -130, 0.66f, 180),
            Thing(Belongings.Teddy).At(0, 150, 1.15f, 8)
        ]),
        // The Ice Fisher's Mittens
        new(57, Blue, g =>
        [
            Mitten(Azure, Line(Snow, 12, -120, 0, -60, -30, 0, 0, 60, -30, 120, 0).Strewn(0, -20, 0, -70)), Cuff(Frost), Icicles.At(0, 210),
            Fish(Lime).At(130, -200, 1.15f, -36)
        ]),
        // The Charcoal Pianist's Gloves
        new(58, Amber, g =>
        [
            Glove(Charcoal, 17), Each(6, i => Box(Snow, i * 46 - 138, 70, i * 46 - 92, 236, 5)),
            Box(Soot, -14, 70, 14, 170, 3).Strewn(-92, 0, -46, 0, 46, 0, 92, 0), Box(Scarlet, -144, 52, 144, 80)
        ]),
        // The Snake Charmer's Spare Hands
        new(61, Green, g =>
        [
            All(Rod(Lime, 21, 0, -60, 10, -130, -6, -200), SnakeHead(Lime).At(-10, -216, 0.55f)).Fanned(4, 26).At(0, 10), Palm(Leaf), Cuff(Ochre),
            Gem(Scarlet, 0, 0, 34)
        ]),
        // The Honey Robber's Gloves
        new(62, Golden, g =>
        [
            Glove(Linen), Blob(Honey, -120, -190, 0, -240, 126, -180, 110, -40, 80, -110, 40, -10, 10, -110, -50, -60, -70, -130), Cuff(Oak),
            Comb.Strewn(-32, 140, 32, 140, 0, 194), Bee.At(170, 20, 0.75f, -14)
        ]),
        // The Boxer's Lullaby
        new(63, Red, g =>
        [
            Cuff(Snow), Line(null, 6, -36, 0, 36, 24).Paired().Strewn(0, 110, 0, 160), Solid(Scarlet, Form.Oval(10, -70, 146, 150, 0.25f)),
            Oval(Scarlet, -130, -10, 52, 76), Shine.At(0, -110, 1.2f), Dozing.At(30, -60, 1.5f),
            Twinkle(Candle).At(0, 0, 0.34f).Strewn(-170, -190, 190, -190)
        ]),
        // The Surgeon's Apology
        new(64, Blue, g =>
        [
            Glove(Palette.Sky), Line(null, 6, -70, -30, 70, 20), Line(null, 5, 6, -18, -6, 18).Strewn(-44, -20, 0, -4, 44, 10), Cuff(Snow),
            Patch(Flesh).At(0, 150, 1.2f, 14), Thing(Belongings.Scissors).At(170, 60, 0.9f, 20)
        ]),
        // The Snow Baker's Gloves
        new(65, Blue, g =>
        [
            Mitten(Snow, Stripes(Fade(Azure, 0.5f), 70), Stripes(Fade(Azure, 0.5f), 70, 90)), Cuff(Azure), Oval(Ochre, 0, -190, 170, 62),
            Line(Cream, 12, 14, -24, -14, 24).Strewn(-80, -180, 0, -180, 80, -180), Cloud(Snow).At(0, -246, 0.9f)
        ]),
        // The Torch Juggler's Gloves
        new(66, Amber, g =>
        [
            All(Taper(Oak, 16, 0, -160, 0, -70), Blaze.At(0, -196, 0.55f)).Fanned(3, 56).At(0, -70),
            All(Glove(Ochre, 16), Solid(Scarlet, Sleeve, Stripes(Cream, 56, 90))).At(0, 70, 0.78f)
        ]),
        // The Weeder's Gauntlets
        new(67, Green, g =>
        [
            Cuff(Leaf), Frond(Lime).Fanned(4, 44).At(0, -110, 0.95f), Rod(Lime, 9, 0, -120, 0, -230), Bloom(Candle, Honey).At(0, -240, 0.6f),
            Taper(Parchment, 16, 80, 0, 170, 40, 180, 140), Fist(Leather)
        ]),
        // The Pickled Gloves
        new(68, Green, g =>
        [
            Solid(Frost, Form.Box(-180, -190, 180, 240, 70), Stain(Fel, Form.Box(-200, -130, 200, 260)),
                All(Glove(Leaf), Cuff(Moss), Dot(Fir, 0, 0, 9).Strewn(-40, -20, 30, 10, 20, -130)).At(10, 40, 0.72f, 10), Shine.At(-90, -40, 1.1f)),
            Solid(Scarlet, Form.Box(-160, -246, 160, -176, 14), Stripes(Cream, 50, 90))
        ]),
        // Midas, Left and Right
        new(100, g => [All(Glove(Gold), Cuff(Wine)).At(-116, 30, 0.8f, -14).Paired(), Crown.At(0, 230, 1), Coin.At(0, -200, 1.3f)]),
        // The Cold Hands
        new(101, g =>
        [
            Gem(Frost, 0, -170, 32, 3.2f).Fanned(4, 20).At(0, 10), Gem(Frost, 0, -130, 32, 2.6f).At(0, 20, 1, -66), Palm(g.Metal),
            Icicles.At(0, 210, 1.2f), Cuff(Royal), Cloud(Snow).At(0, 70, 1.1f)
        ]),
        // The Smith's Bare Hands
        new(102, g =>
        [
            Blaze.At(0, -150, 1.6f), Glove(Ember, 15), Cuff(Charcoal), Emblem(Sign.Stable).At(0, 0, 0.65f),
            Stud(Steel, 13).Strewn(-60, 160, 0, 170, 60, 160)
        ]),
        // The Roots
        new(103, g =>
        [
            Taper(Oak, 26, 0, -30, 14, -120, -16, -190, 14, -270).Fanned(5, 28), Solid(Oak, Sleeve, Planks(Oak)), Palm(Oak),
            Sprig(Lime).At(100, 90, 0.7f, 60), Hoop(Walnut, 0, 0, 34, 26, 6), Emblem(Sign.Mushroom).At(-110, 150, 0.45f, -30)
        ]),
        // The Hands Under the Bed
        new(104, g =>
        [
            Spike(Bone).At(0, -226, 1.1f).Fanned(4, 17).At(0, 30), Fingers(Lilac, 17), Furry(Lilac, Form.Oval(0, 0, 104, 84)),
            Solid(Snow, Form.Box(-190, 70, 190, 220, 26), Stripes(Azure, 64, 90)), Box(Hollow, -170, 190, 170, 250), Glare(Candle).At(0, 224, 1.1f)
        ]),
        // The Silver Touch
        new(105, g =>
        [
            Cuff(Denim), Box(Silver, -76, -250, -16, -40, 30), Fist(Silver), Twinkle(Cream).At(-46, -256, 0.7f), Crescent(Candle).At(0, 150, 0.5f)
        ]),
        // The Bleeding Hearts
        new(106, g =>
        [
            Glove(Pink), Lace(Wine), Heart(Scarlet).At(0, -216, 0.36f).Fanned(4, 14).At(0, 10), Heart(Scarlet).At(0, 0, 0.8f),
            Drop(Scarlet).At(0, 130, 0.36f)
        ]),
        // The Hands of the Clock
        new(107, g =>
        [
            Dial.At(0, 0, 2.4f),
            All(Box(Dusk, -76, -250, -16, -40, 30), Cuff(Night), Fist(Dusk)).At(20, -80, 0.56f).Fanned(2, 100).At(0, 20, 1, 20),
            Stud(Gold, 30).At(0, 20)
        ])
    ];

    /// <summary>
    /// This array is searched before the warriors', so 50 gives mages the card trickster's gloves
    /// and not the Violet Slap, while 51 or 104 isn't found and falls through to the warriors'
    /// entry. A missing number below 50, such as 11, gives null instead. The order of calls on a
    /// layer matters: in 2, At shrinks the orb to 0.3 before Strewn, so that offsets such as 160,
    /// -90 keep their full length. In 4, Paired mirrors the hoop about x 0 before At moves both by
    /// 10, close to the mitten's middle at 8.
    /// </summary>
    public static readonly Design[] Mages =
    [
        // Knuckle Warmers
        new(1, g => [Fingers(Flesh, 12), Solid(g.Cloth, Form.Box(-108, -116, 108, 220, 36), Stripes(Cream, 64)), Cloud(Linen).At(0, 216, 1.2f)]),
        // Washing-Up Gloves
        new(2, g => [Glove(Candle), Cuff(g.Cloth), Cloud(Snow).At(50, -170, 0.8f), Orb(Frost).At(0, 0, 0.3f).Strewn(160, -90, -130, -210)]),
        // Ink-Stained Gloves
        new(3, g =>
        [
            Cuff(g.Cloth), Feather(Snow).At(60, -60, 1.1f, 24), Fist(Linen), Splash(Royal).At(-20, 30, 0.9f), Splash(Royal).At(50, 160, 0.6f),
            Drop(Royal).At(0, 0, 0.24f).Strewn(-130, 70, -150, 130)
        ]),
        // Reading Mittens
        new(4, g => [Mitten(g.Cloth, Scales(g.Cloth.Lighter(0.6f), 36)), Cuff(Linen), Hoop(Brass, 44, -70, 36, 36, 8).Paired().At(10, 0)]),
        // Wand Gloves
        new(5, g => [Cuff(g.Cloth.Darker(0.3f)), Rod(Walnut, 12, -130, 50, 150, -190), Twinkle(Candle).At(160, -200, 0.55f), Fist(g.Cloth)]),
        // Silk Gloves
        new(6, g =>
        [
            All(Box(g.Cloth.Lighter(0.5f), -76, 40, 76, 340, 30), Glove(g.Cloth.Lighter(0.5f), 3), Shine.At(0, 250, 1.1f),
                Ribbon(Snow).At(0, 90, 1.1f)).At(0, -40, 0.9f, 30)
        ]),
        // Potion Gloves
        new(7, g => [Cuff(g.Cloth.Darker(0.3f)), Emblem(Sign.MagicShop).At(0, -160, 0.95f), Fist(g.Cloth)]),
        // Snow Witch's Gloves
        new(8, g =>
        [
            Spike(Frost).At(0, -216, 1.3f).Fanned(4, 18).At(0, 20), Glove(g.Cloth, 17), Icicles.At(0, 170, 1.2f),
            Furry(Snow, Form.Box(-124, 70, 124, 180, 40)), Twinkle(Frost).At(0, -6, 0.5f)
        ]),
        // Chalk Gloves
        new(9, g =>
        [
            Line(Snow, 14, 90, -220, 0, -250, -90, -200, -60, -160, -50, -220, -170, -230), Rod(Snow, 22, 20, -60, 96, -206), Cuff(Charcoal),
            Fist(g.Cloth), Splash(Fade(Snow, 0.8f)).At(0, 0, 0.6f).Strewn(-40, 160, 50, 130)
        ]),
        // Conjuror's Gloves
        new(10, g =>
        [
            Rabbit(Snow).At(0, -150, 1.1f), Cuff(g.Cloth), Fist(Snow).At(0, 30), Twinkle(Gold).At(0, 0, 0.4f).Strewn(-160, -120, 160, -50)
        ]),
        // The Card Trickster's Gloves
        new(50, Violet, g =>
        [
            All(Box(Cream, -54, -270, 54, -110), Heart(Scarlet).At(0, -216, 0.3f)).Fanned(4, 26).At(0, 20), Cuff(Plum), Fist(Snow)
        ])
    ];

    /// <summary>
    /// Scouts own 1 to 10 and 50, and other numbers from 50 up are looked for among the warriors'.
    /// In 2 a bare hand is painted first, and Inside cuts the gloved one over it to the right of x
    /// 0, so both need the same spread of 12 or the fingers would not meet at the cut. In 10 the
    /// cut runs across: cloth covers the fingers from y -130 down, and the longest reaches about
    /// -224, which leaves some 94 of bare fingertip. In 5 the rope's turns start at y 190, 152, 114
    /// and 76.
    /// </summary>
    public static readonly Design[] Scouts =
    [
        // Twig Gloves
        new(1, g => [Taper(Oak, 20, 0, -30, 10, -120, -8, -230).Fanned(5, 26), Frond(Lime).At(90, -150, 0.4f, 60), Palm(g.Cloth), Cuff(Walnut)]),
        // Half Gloves
        new(2, g =>
        [
            Glove(Flesh, 12), Box(Flesh, -70, 60, 70, 256, 20),
            All(Glove(g.Cloth.Darker(0.7f), 12), Cuff(Walnut)).Inside(Form.Box(0, -260, 200, 260)),
            Rod(Walnut, 12, 0, -44, 100, -50).Strewn(0, 0, 0, 54), Stud(Brass, 12).Strewn(50, -47, 50, 7),
            Line(null, 6, -14, 0, 14, 6).Strewn(0, -40, 0, 20, 0, 100, 0, 160)
        ]),
        // Fletcher's Gloves
        new(3, g => [Feather(Scarlet).Fanned(3, 34).At(0, -70, 0.95f), Cuff(Walnut), Fist(g.Cloth)]),
        // Woodsman's Cuffs
        new(4, g =>
        [
            Rod(Pine, 17, 60, 100, -40, -250), Blob(Steel, -40, -260, -40, -260, 90, -290, 150, -230, 150, -230, 130, -150, 110, -140, -10, -180,
                -10, -180),
            Solid(g.Cloth, Form.Box(-130, 60, 130, 240, 20), Stripes(Fade(Soot, 0.4f), 70), Stripes(Fade(Soot, 0.4f), 70, 90)),
            Fist(Leather), Sprig(Lime).At(130, 130, 0.6f, 70)
        ]),
        // Climbing Gloves
        new(5, g =>
        [
            Taper(Steel, 15, 0, -200, 6, -250, 40, -270).Fanned(4, 17).At(0, 20), Glove(g.Cloth, 16),
            Each(4, i => Rod(ParchmentDark, 20, -96, 190 - i * 38, 0, 210 - i * 38, 96, 184 - i * 38)),
            Rod(ParchmentDark, 14, 90, 90, 170, 130, 160, 240)
        ]),
        // Lockpick Gloves
        new(6, g => [Emblem(Sign.Key).At(0, -220, 0.5f, 135).Fanned(3, 24), Fingers(g.Cloth, 10).At(0, 20), Palm(g.Cloth), Cuff(Walnut), Keyhole]),
        // Falconer's Gloves
        new(7, g => [Cuff(Walnut), Bird(Oak, Walnut).At(0, -170, 1), Fist(g.Cloth)]),
        // Skinner's Cuffs
        new(8, g => [Taper(Oak, 34, 90, 150, 190, 130, 210, -10), Glove(g.Cloth), Furry(Oak, Sleeve), Fox(Pumpkin).At(0, 150, 0.8f)]),
        // Bridge Gloves: they meet in the middle
        new(9, g =>
        [
            Woolly(Azure, Form.Box(-210, 130, 210, 210, 20)), Fish(Ember).At(0, 160, 0.5f),
            All(Glove(g.Cloth, 4), Plated(Stone, Sleeve), Rod(Parchment, 16, -90, 70, 0, 80, 90, 70)).At(-136, 30, 0.72f, 50).Paired()
        ]),
        // Archer's Half Gloves
        new(10, g =>
        [
            Fingers(Flesh, 12), Fingers(g.Cloth, 12).Inside(Form.Box(-200, -130, 200, 100)), Palm(g.Cloth), Cuff(Walnut),
            Rod(Gold, 9, -90, 0, 0, 16, 90, 0).Strewn(0, 110, 0, 160), Ball(Cream, 0, -4, 54), Ball(Scarlet, 0, -4, 34), Ball(Gold, 0, -4, 14)
        ]),
        // The Archer's Better Half
        new(50, Violet, g =>
        [
            Cuff(Walnut), Rod(Pine, 9, -200, 60, 180, -170), Feather(Scarlet).At(-130, 20, 0.5f, -120), Heart(Scarlet).At(190, -176, 0.5f, -120),
            Fist(Lilac)
        ])
    ];

    /// <summary>
    /// The outline of a cuff: 164 wide at the wrist, y 56, and 260 wide at y 220, with its lowest
    /// point at 0, 244. The points give just the right half, from the centre line and back to it,
    /// and Mirrored adds the left. The hems and dots in Cuff, PlatedCuff and Lace repeat these
    /// measures by hand, so they must change along with it.
    /// </summary>
    private static Form Sleeve => Mirrored(0, 56, 82, 56, 82, 56, 130, 220, 130, 220, 0, 244);
    /// <summary>
    /// The hem runs 6 above the lower edge of Sleeve and ends 4 outside it on both sides, at 134
    /// against 130, so that it spans the full width. Painted after a Glove or a Mitten, the cuff
    /// covers the hand's lower end; painted before a Fist, it lies behind.
    /// </summary>
    private static Layer Cuff(Tone tone) => All(Solid(tone, Sleeve), Rod(tone.Lighter(0.7f), 14, -134, 214, 0, 238, 134, 214));
    /// <summary>
    /// Takes its plates from the metal and its hem from the dye, so that an armoured glove still
    /// shows the colour of its cloth. The hem keeps to the path of the one in Cuff but is thicker,
    /// 18 against 14.
    /// </summary>
    private static Layer PlatedCuff(Grade g) => All(Plated(g.Metal, Sleeve), Rod(g.Cloth, 18, -134, 214, 0, 238, 134, 214));

    /// <summary>
    /// Puts metal plates where Glove has its Palm. They are 60 high and step up by 52, so each laps
    /// 8 over the one below: y 20 to 80, -32 to 28 and -84 to -24, growing from 192 to 212 wide
    /// towards the knuckles. The lowest reaches 24 past the top of the sleeve and so must come
    /// after PlatedCuff, and the highest covers the roots of the fingers. The four studs sit about
    /// halfway up that highest plate and have to be moved by hand if the steps change.
    /// </summary>
    private static Layer Gauntlet(Grade g, float spread) => All(Fingers(g.Metal, spread), PlatedCuff(g),
        Each(3, i => Plated(g.Metal, Form.Box(-96 - i * 5, 20 - i * 52, 96 + i * 5, 80 - i * 52, 22))),
        Stud(g.Fitting, 11).Strewn(-66, -54, -22, -58, 22, -58, 66, -54));

    /// <summary>
    /// Goes over a Glove in place of a Cuff and keeps to the same Sleeve. The five dots follow the
    /// curve of the lower edge, 28 above it in the middle, where 216 stands against 244, and use
    /// the tone's own Dark so that they stand out from the lace.
    /// </summary>
    private static Layer Lace(Tone tone) => All(Woolly(tone, Sleeve), Dot(tone.Dark, 0, 0, 9).Strewn(-90, 200, -46, 212, 0, 216, 46, 212, 90, 200));
    /// <summary>
    /// Spans y -88 to 74, and so laps the roots of the fingers above and the top of the sleeve by
    /// 18 below. It must come after Fingers, whose lower ends it hides, and a Cuff painted after it
    /// closes the wrist. Entries use it alone when something else, such as snakes or twigs, takes
    /// the place of the fingers.
    /// </summary>
    private static Layer Palm(Tone tone) => Blob(tone, -98, -70, 0, -88, 98, -66, 104, 20, 78, 74, -78, 74, -104, 10);

    /// <summary>
    /// A whole open hand without a cuff, which the entries add. The three short lines, at x -40, 0
    /// and 40 from y -56 to 10, go on last, or the Palm would cover them. A spread below the usual
    /// 10 draws the fingers together, as 3 does for the silk gloves, and 17 opens them wide.
    /// </summary>
    public static Layer Glove(Tone tone, float spread = 10) =>
        All(Fingers(tone, spread), Palm(tone), Line(tone.Dark, 6, 0, -56, 0, 10).Strewn(-40, 0, 0, 0, 40, 0));

    /// <summary>
    /// Calls the Ink itself, where the other shapes here are put together from layers; being a
    /// Layer too, it can still be moved with At. A closed hand has no spread, and the entries
    /// usually paint the cuff and whatever the hand holds before it, so that the fist closes over
    /// both.
    /// </summary>
    private static Layer Fist(Tone tone) => ink => ink.Fist(0, -20, 116, tone, 90);

    /// <summary>
    /// The thumb is turned 48 degrees to the left, whatever the spread. The four fingers are 52
    /// wide and 46 apart, at x -69, -23, 23 and 69, so neighbours lap by 6 and leave no gap at the
    /// roots. Lengths are measured from 1.4 and not from the middle, 1.5, which makes them uneven:
    /// the tops lie at -158, -178, -174 and -154, the second finger being the longest. The turn is
    /// measured from 1.5 and so is even on both sides: a spread of 10 gives -10.5, -3.5, 3.5 and
    /// 10.5 degrees.
    /// </summary>
    private static Layer Fingers(Tone tone, float spread) => All(Box(tone, -28, -150, 28, 20, 28).At(-76, 24, 1, -48),
        Each(4, i => Box(tone, -26, Math.Abs(i - 1.4f) * 20 - 186, 26, 20, 26).At(i * 46 - 69, -46, 1, (i - 1.5f) * spread * 0.7f)));

    /// <summary>
    /// The pattern goes into the hand only, so the thumb stays plain, and with no layers given the
    /// whole mitten is plain wool. The hand is painted over the root of the thumb and runs down to
    /// y 80, 24 past the top of the sleeve, for a Cuff painted afterwards to cover. It lies a
    /// little to the right, from -100 to 116, so things meant for its middle belong near x 8.
    /// </summary>
    private static Layer Mitten(Tone wool, params Layer[] pattern) =>
        All(Oval(wool, 0, -60, 44, 84).At(-80, 20, 1, -44), Solid(wool, Form.Box(-100, -226, 116, 80, 96), pattern));
}
