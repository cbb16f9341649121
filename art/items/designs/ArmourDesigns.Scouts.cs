using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class ArmourDesigns
{
    public static readonly Design[] Scouts =
    [
        // Seven-Pocket Coat
        new(5, g =>
        [
            Coat(g.Cloth, Walnut), Pocket(g.Cloth.Lighter(0.5f)).Strewn(76, -50, 74, 50, 86, 150).Paired(),
            Pocket(g.Cloth.Lighter(0.5f)).At(-186, -30, 0.8f, 14)
        ]),
        // Leafy Coat
        new(8, g => [Coat(g.Cloth, Leaf), Frond(Lime).At(0, 0, 0.55f, 180).Fanned(3, 40).Strewn(-96, 130, 0, 140, 96, 130, -140, -180, 140, -180)]),
        // Burglar's Tunic
        new(9, g => [Thing(Belongings.Moneybag).At(150, -190, 1.1f, 24), Coat(g.Cloth, Soot, Stripes(Linen, 64)), Strap(g)]),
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

    private static Layer Heather =>
        All(Line(Leaf, 7, 0, 0, 0, -150), Ball(Witch, 0, 0, 15).Strewn(-12, -76, 12, -90, -12, -108, 10, -124, 0, -150));

    private static Layer Hood(Tone cloth) => All(Twin(cloth, 0, -286, 74, -256, 104, -160, 0, -120), Oval(Hollow, 0, -202, 58, 54));

    private static Layer Strap(Grade g) =>
        All(Rod(Walnut, 19, -130, 76, 0, 100, 130, 76), Box(g.Fitting, -30, 70, 30, 130), Gem(g.Gem, 0, 100, 18));

    private static Layer Sleeves(Tone cloth) =>
        Blob(cloth.Darker(0.15f), 110, -186, 110, -186, 186, -150, 222, -20, 222, 60, 222, 60, 154, 60, 154, 60, 130, -60).Paired();

    private static Layer Coat(Tone cloth, Tone trim, params Layer[] pattern) =>
        All(Sleeves(cloth), Box(trim, 146, 36, 230, 76).Paired(), Oval(cloth.Darker(1), 0, -180, 64, 34),
            Solid(cloth, Mirrored(0, -130, 0, -130, 50, -206, 130, -196, 130, -196, 140, -60, 126, 60, 160, 220, 160, 220, 30, 226, 0, 190, 0, 190),
                Line(null, 6, 0, -130, 0, 190), All(pattern)),
            Poly(trim, 44, -216, 104, -196, 70, -120, 0, -110).Paired());
}
