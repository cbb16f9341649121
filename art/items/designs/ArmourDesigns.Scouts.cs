/*
 * Holds the scouts' jerkins, coats and cloaks as a list of recipes, along with the garment pieces
 * they are built from. A recipe receives a Grade and returns layers that are painted in order:
 * things that peep out from behind come before the garment, and straps, hoods and animals follow
 * it. Coat and Vest supply the two common bodies; Coat adds Sleeves and accepts a pattern, while
 * Vest works on the Sleeveless outline. Pieces are drawn round their own origin or straight in
 * chest coordinates with y growing downwards. The class is shared with the mages' list, so Coat
 * also serves two robes there, and Gown and Lapels come from it.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class ArmourDesigns
{
    /// <summary>
    /// The first ten take their cloth from the grade; later ones name fixed tones, and there g
    /// matters only where Strap(g) is worn. In the Unseen Jerkin, 25 cells form five columns, 72
    /// apart, and every even i paints a square of 72. The odd number of columns shifts the squares
    /// from row to row into a chequerboard; an even number would give stripes. The empty All()
    /// fills the other cells, since each step must return a layer. The Marsh Walker's Wrap and the
    /// Autumn Parade build their rows from the bottom up, so each row overlaps the one below, like
    /// shingles.
    /// </summary>
    public static readonly Design[] Scouts =
    [
        // Lazy Jerkin
        new(1, g =>
        [
            Box(Snow, -170, -250, 170, -130, 40), Vest(g.Cloth, Walnut), Dozing.At(0, 10, 2.2f), Zed.Strewn(196, -130, 240, -220)
        ]),
        // Uncle's Coat
        new(2, g =>
        [
            Rod(g.Cloth.Darker(0.2f), 44, 110, -150, 190, 0, 196, 220).Paired(), Patch(Ochre).At(196, 20, 0.8f), Patch(Brick).At(-196, 20, 0.8f),
            Solid(g.Cloth, Form.Box(-130, -200, 130, 240, 30), Stripes(Fade(Cream, 0.35f), 60), Stripes(Fade(Soot, 0.2f), 60, 90),
                Line(null, 6, 0, -130, 0, 260)),
            Poly(Walnut, 4, -110, 50, -216, 120, -190, 84, -70).Paired(), Stud(Brass, 14).Strewn(26, -20, 26, 60, 26, 140),
            Box(g.Cloth.Darker(0.2f), -110, 90, -30, 170), Rod(Oak, 9, -50, 100, -60, 60, -20, 30), Box(Oak, -90, 40, -44, 90, 12),
            Steam(Snow).At(-70, 30, 0.4f)
        ]),
        // Moulting Jerkin
        new(3, g =>
        [
            Furry(g.Cloth, Mirrored(0, -170, 60, -210, 160, -200, 150, -60, 160, 90, 186, 200, 60, 220, 0, 210)), Oval(Hollow, 0, -176, 60, 30),
            Stain(Flesh, Form.Oval(0, 0, 48, 42).Tufts(2, 26, 12, 0, 0.4f)).Strewn(-74, -60, 80, 30, -50, 124),
            Line(null, 5, 0, 10, 8, -10).Strewn(-90, -56, -66, -72, -60, -44, 70, 40, 92, 22, -60, 130, -40, 114),
            Line(null, 6, 0, -140, 0, 170), Furry(g.Cloth, Form.Oval(0, 0, 40, 26)).Strewn(-190, 190, 190, 140, 150, 220, -200, 60)
        ]),
        // Wraparound Tunic
        new(4, g =>
        [
            Poly(g.Cloth.Darker(0.2f), 80, -190, 250, -150, 250, 30, 120, 10).Paired(), Rod(Linen, 14, 244, -144, 244, 24).Paired(),
            Solid(g.Cloth, Mirrored(0, -190, 110, -190, 110, -190, 110, 40, 160, 236, 160, 236, 0, 226), Line(null, 7, 110, 110, 40, 240)),
            Rod(Linen, 20, -70, -196, 0, -60, 100, 40), Rod(Linen, 20, 70, -196, 10, -90),
            Each(4, i => Rod(i % 2 == 0 ? Ochre : Pumpkin, 17, -124, 20 + i * 26, 0, 40 + i * 26, 124, 20 + i * 26)),
            Rod(Ochre, 18, 60, 90, 130, 140, 90, 200, 190, 226)
        ]),
        // Seven-Pocket Coat
        new(5, g =>
        [
            Coat(g.Cloth, Walnut), Pocket(g.Cloth.Lighter(0.5f)).Strewn(76, -50, 74, 50, 86, 150).Paired(),
            Pocket(g.Cloth.Lighter(0.5f)).At(-186, -30, 0.8f, 14)
        ]),
        // Forester's Jerkin
        new(6, g =>
        [
            Rod(Pine, 13, -150, 190, 150, -240), Blob(Steel, 110, -250, 110, -250, 200, -280, 236, -200, 236, -200, 220, -130, 150, -170, 150, -170),
            Woolly(Linen, Form.Oval(150, -110, 56, 80)).Paired(), Vest(g.Cloth, Leaf), Lacing.At(0, -30),
            Strap(g), Emblem(Sign.Mushroom).At(-84, 10, 0.4f), Sprig(Lime).At(90, -110, 0.5f, -10)
        ]),
        // Trapper's Coat
        new(7, g =>
        [
            Coat(g.Cloth, Oak),
            Fringe(g.Cloth.Lighter(0.3f)).Strewn(-90, 170, 0, 176, 90, 170),
            Mantle(Oak), Strap(g),
            All(Rod(Steel, 12, -84, 0, -50, -50, 50, -50, 84, 0), Spike(Silver).At(0, 0, 0.8f, 180).Strewn(-44, -40, 0, -44, 44, -40)).Flipped()
                .At(130, 190, 0.9f, -20)
        ]),
        // Leafy Coat
        new(8, g =>
        [
            Frond(Leaf).At(0, 0, 0.75f).Fanned(4, 34).At(140, -150, 1, 20).Paired(), Coat(g.Cloth, Leaf),
            Frond(Lime).At(0, 0, 0.55f, 180).Fanned(3, 40).Strewn(-96, 130, 0, 140, 96, 130),
            Frond(Leaf).At(0, 0, 0.5f, 180).Fanned(3, 44).Strewn(-120, -180, 120, -180, -56, -170, 56, -170),
            Emblem(Sign.Mushroom).At(-70, 20, 0.4f, -10)
        ]),
        // Burglar's Tunic
        new(9, g => [Thing(Belongings.Moneybag).At(150, -190, 1.1f, 24), Coat(g.Cloth, Soot, Stripes(Linen, 64)), Strap(g)]),
        // Ranger's Uniform
        new(10, g =>
        [
            Feather(Snow).Fanned(3, 18).At(130, -190, 0.6f, 30), Cape(g.Cloth.Darker(0.5f)), Vest(g.Cloth, Gold),
            Rod(Walnut, 17, 120, -190, 0, -40, -120, 70).Paired(), Ball(Gold, 0, -36, 70), Deer(Oak).At(0, -30, 0.42f),
            Epaulettes(Gold), Strap(g)
        ]),
        // The Unseen Jerkin
        new(50, Violet, g =>
        [
            Coat(Lilac, Plum,
                Each(25, i => i % 2 == 0 ? Stain(Fade(Snow, 0.8f), Form.Box(-36, -36, 36, 36)).At(i % 5 * 72 - 144, i / 5 * 72 - 70) : All())),
            Hood(Plum), Glare(Witch).At(0, -206, 0.66f)
        ]),
        // The Smuggler's Overcoat
        new(51, Blue, g =>
        [
            Cape(Denim), Twin(Wine, 0, -170, 100, -150, 170, 20, 200, 200, 200, 200, 0, 190), Emblem(Sign.MagicShop).At(-120, -10, 0.5f),
            Dial.At(120, -10, 0.44f), Emblem(Sign.Constitution).At(-130, 120, 0.5f), Gem(Fel, 130, 120, 42), Box(Royal, -54, -170, 54, 220),
            Lapels(Denim), Stud(Gold, 12).Strewn(0, 10, 0, 80, 0, 150)
        ]),
        // The Badger's Old Coat
        new(52, Amber, g =>
        [
            Coat(Stone, Charcoal, Stain(Snow, Form.Box(-90, -200, 90, 240)), Stain(Soot, Form.Box(30, -200, 66, 240)).Paired()), Mantle(Charcoal),
            Badger.At(0, -170, 1.1f), Strap(g)
        ]),
        // The Marsh Walker's Wrap
        new(53, Green, g =>
        [
            Each(3, i => Taper(i == 1 ? Lime : Moss, 22, 0, 0, 6, 100, 0, 220).Fanned(9, 13 + i * 5).At(0, 20 - i * 106, 1 - i * 0.06f)),
            Hood(Moss), Glare(Candle).At(0, -206, 0.6f), Lamp.At(190, 130, 0.7f)
        ]),
        // The Coat of Many Names
        new(54, Golden, g =>
        [
            Coat(Ochre, Walnut),
            Each(5,
                i => All(Box(Cream, -48, -58, 48, 58, 2), Dot(Walnut, 0, -12, 24), Stain(Hollow, Form.Box(-28, -22, 28, -10)),
                    Line(null, 6, -30, 34, 30, 34)) .At((i % 2 * 2 - 1) * (70 + i * 12), 160 - i * 66, 1, i * 17 % 30 - 15))
        ]),
        // The Pickpocket's Uniform
        new(55, Red, g =>
        [
            Coat(Brick, Gold), Epaulettes(Gold), All(ink => ink.Hand(0, -56, 40, Flesh, 90), Pocket(Wine).At(0, 0, 1.4f)).At(80, 120).Paired(),
            Dial.At(-84, 0, 0.34f), Coin.At(84, 0)
        ]),
        // The Bear's Consent
        new(56, Amber, g =>
        [
            Furry(Oak, Form.Oval(176, -50, 56, 130).Turn(-16, 176, -50)).Paired(), Spike(Bone).Fanned(3, 26).At(210, 70, 1, 170).Paired(),
            Furry(Oak, Gown), Furry(Parchment, Form.Oval(0, 70, 76, 110)), Bear(Oak).At(0, -170, 1.3f)
        ]),
        // The Kingfisher's Cloak
        new(57, Blue, g =>
        [
            Feather(Azure).At(0, 0, 1.6f, 180).Fanned(7, 14).At(0, -130), Furry(Ember, Form.Oval(0, 0, 86, 170)),
            Frond(Teal).Fanned(4, 24).At(90, -170, 0.95f, 140).Paired(), Ball(Azure, 0, -186, 76), Eyes(Azure, 36, 20, 10).At(0, -196),
            Poly(Soot, -20, -170, 20, -170, 0, -40)
        ]),
        // The Night Porter's Jacket
        new(58, Violet, g =>
        [
            Coat(Plum, Gold, Line(Gold, 10, -70, 0, 70, 0).Strewn(0, -50, 0, 0, 0, 50)), Epaulettes(Gold), Hoop(Gold, 90, 90, 36, 36, 10),
            Emblem(Sign.Key).At(0, 70, 0.55f, -45).Fanned(3, 34).At(90, 110)
        ]),
        // The Hedgerow Suit
        new(61, Green, g =>
        [
            Woolly(Leaf, Form.Oval(176, -50, 56, 130).Turn(-16, 176, -50)).Paired(), Woolly(Lime, Form.Box(-136, -200, 136, 210, 40)),
            Frond(Leaf).At(0, 0, 0.3f, 30).Strewn(-80, 0, 60, -70, 80, 90, -20, 150),
            Berries(Scarlet).At(0, 0, 0.4f).Strewn(-60, -100, 20, 30, -90, 110), Oval(Hollow, 0, -190, 60, 24),
            Bird(Oak, Walnut).At(-190, 70, 0.65f)
        ]),
        // The Messenger's Jerkin
        new(62, Golden, g =>
        [
            Shot.At(150, -140, 1, 36), Shot.At(-150, -130, 1, -44), Coat(Honey, Azure), Rod(Walnut, 15, 120, -190, 20, -40, -100, 90),
            Emblem(Sign.Mail).At(-90, 70, 0.6f, -14), Box(Leather, -170, 80, -10, 190, 22), Stud(Gold, 13).At(-90, 116), Shot.At(80, 40, 0.9f, 60)
        ]),
        // The Highwayman's Retirement
        new(63, Red, g =>
        [
            Coat(Scarlet, Gold), Twin(Charcoal, 0, -200, 130, -196, 226, -70, 226, -70, 0, -90),
            Each(3, i => Cloud(Snow).At(0, -60 - i * 50, 0.4f + i * 0.12f)), Thing(Belongings.Moneybag).At(110, 120, 0.7f)
        ]),
        // The Heather Coat
        new(64, Violet, g =>
        [
            Heather.Fanned(3, 26).At(150, -140, 0.8f, 26).Paired(),
            Coat(Plum, Moss, Stripes(Fade(Lime, 0.5f), 90), Stripes(Fade(Pink, 0.4f), 90, 90)), Strap(g), Heather.Fanned(3, 30).At(0, 110, 0.8f)
        ]),
        // The Ghost Hunter's Vest
        new(65, Blue, g =>
        [
            Ghost.At(150, -200, 0.95f, 16), Coat(Denim, Frost),
            All(Solid(Frost, Form.Box(-40, -50, 40, 56, 18), Ghost.At(0, 6, 0.42f)), Box(Brass, -34, -66, 34, -44)).Strewn(-90, 110, 0, 124, 90,
                110),
            Icicles.At(-190, 60, 0.45f)
        ]),
        // The Decoy
        new(66, Green, g =>
        [
            Coat(Leaf, Linen), Ball(Snow, 0, 30, 116), Ball(Scarlet, 0, 30, 84), Ball(Snow, 0, 30, 52), Ball(Scarlet, 0, 30, 22),
            Shot.At(70, 70, 1, 70), ink => ink.Duck(-140, -180, 1.9f)
        ]),
        // The Autumn Parade
        new(67, Amber, g =>
        [
            Each(4, i => Frond(new[] { Brick, Honey, Pumpkin, Scarlet }[i]).At(0, 40, 0.95f, 180).Fanned(7, 17 + i * 3).At(0, 50 - i * 84)),
            Oval(Hollow, 0, -180, 56, 22), Oval(Pine, 0, -90, 28, 36), Oval(Walnut, 0, -114, 34, 20)
        ]),
        // The Tracker's Last Clue
        new(68, Golden, g =>
        [
            Coat(Pine, Walnut, Each(5, i => Emblem(Sign.Druid).At(i % 2 * 70 - 120 + i * 30, 190 - i * 66, 0.3f, 24))),
            Twin(Oak, 0, -196, 130, -196, 216, -90, 216, -90, 0, -110), Emblem(Sign.Search).At(110, 70, 1)
        ]),
        // The Lion's Share
        new(100, g =>
        [
            Rod(Honey, 12, 100, 170, 200, 200, 226, 130), Furry(Rust, Form.Oval(228, 112, 24, 34)), Coat(Honey, Wine), Mantle(Rust), Strap(g),
            Lion.At(0, -120, 1.15f), Crown.At(0, -206, 0.65f)
        ]),
        // The North Wind's Coat
        new(101, g =>
        [
            Taper(Snow, 16, 100, 0, 200, -10, 250, -70, 206, -96, 190, -60).Strewn(0, 200, 10, 70, -10, -130),
            Coat(Azure, Snow, Stars).At(-10, 0, 1, -6), Icicles.At(-70, 196, 0.7f), Cloud(Snow).At(-20, -160, 1.4f),
            Eyes(Snow, 34, 20, 18).At(-20, -176), Ball(Royal, -16, -130, 18)
        ]),
        // The Phoenix's Laundry
        new(102, g =>
        [
            Wing(Ember).At(110, -110, 1.05f).Paired(), Feather(Scarlet).At(0, 0, 0.9f, 180).Fanned(5, 22).At(0, 70),
            Coat(Scarlet, Candle, Scales(Ember)).At(0, -30, 0.8f), Blaze.At(0, -20, 0.7f),
            Box(Pine, -12, -50, 12, 30, 4).At(84, -190, 1, 10).Paired()
        ]),
        // The Green Man's Handshake
        new(103, g =>
        [
            Taper(Oak, 20, 0, 0, 8, -60, 0, -110).Fanned(3, 40).At(200, 50, 0.9f, 170).Paired(), Coat(Oak, Lime, Planks(Oak)),
            Frond(Lime).Around(9).At(0, -90, 0.95f), Ball(Leaf, 0, -90, 80), Eyes(Leaf, 32, 21).At(0, -106), Smile.At(0, -54, 1.1f)
        ]),
        // The Shadow's Day Off
        new(104, g =>
        [
            Coat(Night, Dusk, Bloom(Pink, Candle).At(0, 0, 0.4f).Tiled(130)), Ball(Hollow, 0, -216, 62), Glare(Cream).At(0, -212, 0.62f),
            Oval(Candle, 0, -256, 116, 22), Box(Candle, -56, -306, 56, -250, 20),
            Solid(Snow, Form.Box(-180, 80, 180, 160, 40), Stripes(Scarlet, 90, 90))
        ]),
        // The Silver Fox
        new(105, g =>
        [
            Coat(Denim, Gold), Strap(g),
            Solid(Silver, Form.Blob(60, -200, 170, -170, 170, 0, 110, 130, 60, 0, 70, -110).Tufts(1, 36, 14, 0, 0.6f),
                Furry(Snow, Form.Oval(110, 110, 80, 70))),
            Mantle(Silver), Fox(Steel).At(-90, -100, 1, 10)
        ]),
        // The Coat of Close Shaves
        new(106, g =>
        [
            Coat(Snow, Wine, Stripes(Scarlet, 90, -40), Patch(Flesh).At(80, 130, 1, 30)), Cloud(Snow).At(0, -176, 1.2f),
            Thing(Belongings.Scissors).At(-50, 50, 1.05f, -24), Shot.At(200, -130, 1, 70)
        ]),
        // The Cloak Nobody Wore
        new(107, g =>
        [
            Cape(Dusk), Solid(Hollow, Mirrored(0, -150, 0, -150, 70, -20, 130, 214, 130, 214, 0, 200), Stars.At(0, 40, 0.8f)),
            Hood(Dusk).At(0, 50, 1.2f), Crescent(Gold).At(0, -100, 0.42f)
        ])
    ];

    /// <summary>
    /// A sprig whose root is at 0, 0, so that Fanned spreads several stems from one point. The stem
    /// comes first and the flowers lie on it, stepping from side to side by 12 from y -76 upwards,
    /// with the last one on the tip at -150.
    /// </summary>
    private static Layer Heather =>
        All(Line(Leaf, 7, 0, 0, 0, -150), Ball(Witch, 0, 0, 15).Strewn(-12, -76, 12, -90, -12, -108, 10, -124, 0, -150));

    /// <summary>
    /// The right half of the body, mirrored to the left. The neck is a deep V, from -206 at its
    /// side down to -110 in the middle, and Vest depends on that opening to show the dark lining.
    /// The doubled points keep the shoulder at 130, -196 and the hem corner at 160, 210 sharp;
    /// between them the side draws in to 110 for the armhole. The hem rises to 196 in the middle.
    /// </summary>
    private static Form Sleeveless => Mirrored(0, -110, 56, -206, 130, -196, 130, -196, 110, -80, 130, 60, 160, 210, 160, 210, 80, 226, 0, 196);
    /// <summary>
    /// Each step is one slanting lace that drops 24 from left to right, and its mirror image makes
    /// the cross. The crossings lie at y i * 36 - 58, so the five run from -58 to 86.
    /// </summary>
    private static Layer Lacing => Each(5, i => Line(Linen, 8, -30, i * 36 - 70, 30, i * 36 - 46)).Paired();
    /// <summary>
    /// Five strips, 20 apart, with the second and fourth hanging 4 lower so that the ends are
    /// uneven. A tuft is 80 wide from first strip to last; strewn at -90, 0 and 90 on the Trapper's
    /// Coat, the tufts nearly join into one fringe that hangs below the hem.
    /// </summary>
    private static Layer Fringe(Tone leather) => Taper(leather, 11, 0, -20, 0, 90).Strewn(-40, 0, -20, 4, 0, 0, 20, 4, 40, 0);
    /// <summary>
    /// The letter is one continuous line. Its two turning points are doubled, which keeps them as
    /// corners; single points would be smoothed into an S-like bend.
    /// </summary>
    private static Layer Zed => Line(Cream, 13, -24, -24, 24, -24, 24, -24, -24, 24, -24, 24, 26, 24);

    /// <summary>
    /// The dark oval is painted over the cloth as the opening for a face, centred at y -202, which
    /// is why designs put their glare at about -206. It belongs after the garment, since it covers
    /// the neckline down to -120. Scaling moves it as well: at 0, 50 with 1.2 the top stays near
    /// -293 while the lower edge drops to -94.
    /// </summary>
    private static Layer Hood(Tone cloth) => All(Twin(cloth, 0, -286, 74, -256, 104, -160, 0, -120), Oval(Hollow, 0, -202, 58, 54));

    /// <summary>
    /// A belt whose leather is the same for all grades, while buckle and gem follow the grade. Its
    /// ends at x 130, y 76 match the side of a Coat, about 129 from the middle at that height, so a
    /// new cut needs new ends. The buckle is a square of 60 centred on the lowest point of the
    /// belt, and the gem of radius 18 leaves its rim showing.
    /// </summary>
    private static Layer Strap(Grade g) =>
        All(Rod(Walnut, 19, -130, 76, 0, 100, 130, 76), Box(g.Fitting, -30, 70, 30, 130), Gem(g.Gem, 0, 100, 18));

    /// <summary>
    /// Slightly darker than the body to set the arms apart. The inner points, 110 at the shoulder
    /// and 130 at the armpit, lie inside the coat's side at 130 and 140, so the body must be
    /// painted afterwards to hide the seam. The doubled points at y 60 cut the end off straight for
    /// the cuff.
    /// </summary>
    private static Layer Sleeves(Tone cloth) =>
        Blob(cloth.Darker(0.15f), 110, -186, 110, -186, 186, -150, 222, -20, 222, 60, 222, 60, 154, 60, 154, 60, 130, -60).Paired();

    /// <summary>
    /// The dark oval goes down first as the inside of the back; the body then covers all of it
    /// except what shows through the V of the neck. The collar is painted last and meets at y -90,
    /// below the V's point at -110, so it hides the raw edge and the top of the centre line.
    /// </summary>
    private static Layer Vest(Tone cloth, Tone trim) =>
        All(Oval(cloth.Darker(1), 0, -176, 64, 34), Solid(cloth, Sleeveless, Line(null, 6, 0, -130, 0, 220)),
            Poly(trim, 44, -216, 104, -196, 50, -110, 0, -90).Paired());

    /// <summary>
    /// The order carries the picture: sleeves, cuffs over their ends, dark neck lining, body,
    /// collar. Each cuff runs from x 146 to 230 and so overlaps the sleeve end, 154 to 222, by 8 on
    /// both sides. The centre line joins the point of the neck at -130 to the notch in the hem at
    /// 190, and the pattern is laid over it, so a large stain or stripe can hide the line but not
    /// the collar. A call without a pattern passes an empty group. The mages' pyjamas shrink the
    /// whole coat to 0.8 as a jacket, which puts its hem corner at y 110.
    /// </summary>
    private static Layer Coat(Tone cloth, Tone trim, params Layer[] pattern) =>
        All(Sleeves(cloth), Box(trim, 146, 36, 230, 76).Paired(), Oval(cloth.Darker(1), 0, -180, 64, 34),
            Solid(cloth, Mirrored(0, -130, 0, -130, 50, -206, 130, -196, 130, -196, 140, -60, 126, 60, 160, 220, 160, 220, 30, 226, 0, 190, 0, 190),
                Line(null, 6, 0, -130, 0, 190), All(pattern)),
            Poly(trim, 44, -216, 104, -196, 70, -120, 0, -110).Paired());
}
