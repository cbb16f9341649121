/*
 * Draws the hats of mages. Design keeps the array under type 6 and calling 2, finds an entry by
 * its picture number and calls its function with the Grade when the item is painted. The function
 * returns layers from back to front, so what stands before the hat in the list peeps out from
 * behind it, and what follows is fixed on top. Everyday hats take their cloth from the Grade,
 * while several epics and legends reuse the same Hat shapes with a copied Grade of another Cloth
 * or Tier. Stacks are built with Each, which works out place, size and tilt from the index.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class HatDesigns
{
    /// <summary>
    /// A number from 50 up that is missing here, such as 59, is looked for among the warriors'
    /// hats. The with expression copies the Grade, so 68 can give Hat a Lilac cloth and leave g as
    /// it was. The order of transforms counts: 63 flattens its ring of fronds to 0.4 and then moves
    /// it down by 130, which would shrink to 52 if Stretched came last. In 105 the hats stand at y
    /// 110, -6 and -122 in sizes 1, 0.8 and 0.6, and i % 2 leans the middle one by 8 degrees, the
    /// others by -6.
    /// </summary>
    public static readonly Design[] Mages =
    [
        // Pointed Hat
        new(1, g => [Hat(0, g)]),
        // Bent Hat
        new(2, g => [Hat(1, g), Box(Linen, -50, -17, 50, 17).Fanned(2, 80).At(30, -130, 0.9f, 10)]),
        // Towel
        new(3, g =>
        [
            Solid(g.Cloth.Lighter(0.4f), Form.Poly(90, 30, 190, 30, 220, 236, 110, 236), Stripes(g.Cloth.Dark, 60)),
            Solid(g.Cloth.Lighter(0.6f), Form.Blob(-170, 90, -180, -20, -90, -150, 30, -236, 120, -220, 110, -150, 176, -20, 170, 90, 0, 120),
                Line(g.Cloth.Dark, 7, 90, -200, -60, -90, -130, 40).Strewn(0, 0, 56, 24, 116, 50)),
            Rod(g.Cloth.Lighter(0.2f), 30, -176, 70, -30, 110, 176, 30),
            Orb(Frost).At(0, 0, 0.36f).Strewn(-190, -130, -140, -200, 200, -140), ink => ink.Duck(-60, -120, 1.2f)
        ]),
        // Gloomy Hood: it has weather of its own
        new(4, g =>
        [
            Hat(3, g), Eyes(Hollow, 46, 24, -20).At(0, 50), Line(Slate, 9, -36, 20, 0, 0, 36, 20).At(0, 110),
            Drop(Arcane).At(0, 0, 0.2f).Strewn(-130, -90, -60, -70, 60, -74, 130, -96), Cloud(Slate).At(0, -170, 1.7f)
        ]),
        // Iron Tiara
        new(5, g =>
        [
            Steam(Snow).At(120, -100, 0.8f), Spike(g.Fitting).Stretched(1.8f, 2.2f).Strewn(160, 76, 206, 36).Paired(),
            Hoop(g.Cloth, 10, -96, 70, 54, 26), Rod(g.Fitting, 25, -220, 20, -130, 100, 0, 130, 130, 100, 220, 20),
            Plated(g.Metal, Form.Blob(-150, 70, -150, 70, -100, -40, 20, -84, 110, -76, 110, -76, 120, 70, 120, 70)),
            Box(Iron, -160, 60, 126, 96, 6), Gem(g.Gem, 10, 0, 34), Gem(g.Gem, 176, 70, 20).Paired()
        ]),
        // Scholar's Hat
        new(6, g => [Hat(5, g)]),
        // Tea Cosy
        new(7, g => [Cosy(g.Cloth, Linen)]),
        // Rabbit's Flat
        new(8, g => [Rabbit(Linen).At(0, -150, 0.9f), TopHat(g)]),
        // Starry Hat
        new(9, g =>
        [
            Oval(g.Fitting, 0, 124, 246, 62), Oval(g.Cloth.Darker(0.2f), 0, 114, 232, 50),
            Solid(g.Cloth, Mirrored(0, -240, 0, -240, 60, -60, 130, 110, 130, 110, 0, 136), Stars.At(0, 0, 0.8f)),
            Rod(g.Fitting, 18, -126, 90, 0, 116, 126, 90), Crescent(Candle).At(6, 0, 0.6f), Twinkle(Candle).At(0, -220, 0.8f),
            Twinkle(Candle).At(190, 60, 0.46f).Paired()
        ]),
        // Nightcap
        new(10, g =>
        [
            Solid(g.Cloth, Form.Blob(-160, 110, -160, 110, -130, -80, -10, -200, 130, -180, 220, -40, 216, 70, 170, 70, 140, -10, 140, 110, 140,
                110, 0, 136), Stripes(Fade(Cream, 0.5f), 76, -50)),
            Rod(Gold, 25, -164, 110, 0, 136, 150, 110), Gem(g.Gem, -6, 130, 30), All(Orb(Moon), Dozing.At(0, 10, 1.3f)).At(196, 100, 0.66f)
        ]),
        // The Hat with the Point
        new(50, Violet, g => [Hat(0, g).Stretched(0.9f, 1), Box(Snow, -18, -330, 18, -230, 18), ink => ink.Fist(6, -226, 44, Snow, 90)]),
        // The Crooked Steeple
        new(51, Blue, g =>
        [
            Oval(Slate, 0, 140, 220, 54), Solid(Stone, Form.Poly(-116, 150, -80, -40, 110, -20, 116, 150), Scales(Stone, 50)),
            Box(Candle, -28, 20, 36, 120, 26),
            Solid(Azure, Form.Blob(-120, -20, -120, -20, -30, -150, 110, -270, 110, -270, 80, -130, 146, 0, 146, 0), Scales(Denim, 36)),
            Bat(Charcoal).At(-130, -180, 0.8f, -14)
        ]),
        // The Genie's Headache
        new(52, Amber, g =>
        [
            Blob(Snow, 120, 20, 200, 60, 220, 200, 220, 200, 130, 190, 130, 190), Hat(2, g with { Cloth = Snow }),
            Steam(Arcane).At(-130, -40, 0.9f, -20), Taper(Gold, 20, -20, 70, -100, 50, -130, -30), Oval(Gold, 0, 70, 76, 44),
            Hoop(Gold, 86, 54, 26, 26, 10)
        ]),
        // The Hood with Nobody in It
        new(53, Green, g =>
        [
            Hat(3, g with { Tier = 3 }), Line(Linen, 4, 0, -110, 0, 40), Line(Linen, 4, -100, -40, -40, -60, -20, -120),
            Line(Soot, 7, -46, 0, 0, -14, 46, 0).Fanned(3, 30).At(0, 66), Ball(Stone, 0, 60, 28), Eyes(Stone, 12, 10).At(0, 58)
        ]),
        // The Homecoming Queen
        new(54, Golden, g =>
        [
            Twin(Pink, 0, -20, 170, 20, 210, 220, 210, 220, 100, 190, 0, 220), Worn(Hats.Tiara).At(0, 70, 2.5f), Rosebud.At(170, 60, 0.5f).Paired()
        ]),
        // The Graduation Cap
        new(55, Red, g => [Wing(Snow).At(110, -30, 0.9f, -20).Paired(), Hat(5, g).At(0, 30), Cloud(Snow).At(-110, 190, 0.7f)]),
        // The Abbot's Tea Cosy
        new(56, Violet, g => [Steam(Snow).At(-226, -60, 0.8f), Cosy(Snow, Gold), Worn(Hats.Mitre).At(0, -110, 1.2f)]),
        // The Rabbit's Penthouse
        new(57, Blue, g =>
        [
            TopHat(g), Solid(Candle, Form.Box(-66, -90, 66, 50, 30), Rabbit(Snow).At(0, 10, 0.6f)), Box(Gold, -86, 40, 86, 62),
            Poly(Scarlet, -170, -120, 0, -250, 170, -120), Taper(Ember, 20, 140, 150, 230, 70)
        ]),
        // The Concussion
        new(58, Amber, g =>
        [
            Solid(Snow, Dome, Line(Stone, 7, -200, 0, 0, 30, 200, -30).Strewn(0, -130, 0, -70, 0, -10), Patch(Flesh).At(50, -70, 1.3f, 24)).At(0,
                90),
            Ribbon(Snow).At(-160, 90, 0.8f, 40), Hoop(Candle, 0, -140, 190, 46, 6),
            Twinkle(Candle).At(0, 0, 0.6f).Strewn(-180, -150, -50, -100, 130, -106, 110, -196)
        ]),
        // The Green Sleeper
        new(61, Green, g => [Hat(9, g), Dozing.At(-20, 20, 1.8f), Orb(Frost).At(-150, 20, 0.5f)]),
        // The Summoner's Steeple
        new(62, Violet, g =>
        [
            Hat(0, g).At(0, 40, 0.95f), Taper(Lime, 22, 0, 0, 20, 60, -10, 110, 30, 150).Fanned(4, 44).At(10, -200), Cloud(Plum).At(10, -220, 1.3f),
            Eye(Fel, Plum, 40, 0.3f, true).At(10, -220)
        ]),
        // The Leaf Witch's Hat
        new(63, Green, g =>
        [
            Frond(Pumpkin).At(0, 0, 1.5f).Around(10).Stretched(1, 0.4f).At(0, 130),
            Blob(Lime, -120, 130, -120, 130, -90, -40, 20, -190, 170, -220, 170, -220, 90, -110, 124, 130, 124, 130, 0, 160),
            Line(Fir, 8, 0, 150, 0, -60, 150, -210), Line(Fir, 6, -76, -40, 0, 20, 84, -40).Strewn(0, 0, 0, 80), Berries(Scarlet).At(-90, 120, 0.6f)
        ]),
        // The Scarlet Turban
        new(64, Red, g =>
        [
            Hat(2, g with { Cloth = Scarlet }).At(0, -170, 0.5f),
            Each(3, i => Oval(i == 1 ? Brick : Scarlet, 0, 0, 130 - i * 20, 44).At(0, -40 - i * 40, 1, i % 2 * 16 - 8)),
            Each(3, i => Oval(i == 1 ? Brick : Scarlet, 0, 0, 200 - i * 16, 66).At(0, 150 - i * 56, 1, i % 2 * 20 - 10)), Ball(Gold, 0, 90, 54),
            Gem(Fel, 0, 90, 40)
        ]),
        // The Blue Hood of Knowing
        new(65, Blue, g =>
        [
            Hat(3, g with { Tier = 3, Cloth = Azure }), Eyes(Hollow, 48, 34, -8).At(0, 30), Eye(Arcane, Hollow, 26).At(0, -50), Smile.At(0, 120)
        ]),
        // The Ember Tiara
        new(66, Amber, g => [Blaze.At(0, -110, 0.8f).Fanned(3, 44).At(0, 70, 1.2f), Hat(4, g)]),
        // The Professor of Everything
        new(67, Golden, g =>
        [
            Hat(5, g with { Cloth = Royal }).At(0, 90), Thing(Belongings.Books).At(0, -50, 1.2f), Emblem(Sign.World).At(0, -220, 0.65f),
            Hoop(Gold, 56, 200, 44, 44, 10).Paired()
        ]),
        // The Purple Prelate
        new(68, Violet, g =>
        [
            Box(Lilac, -26, 0, 26, 170).At(120, 90, 1, -20).Paired(),
            Solid(Plum, Mirrored(0, -150, 0, -150, 110, -230, 110, -230, 160, -30, 120, 150, 120, 150, 0, 170)),
            Hat(6, g with { Cloth = Lilac }).Stretched(0.9f, 1), Grapes.At(0, 10, 0.9f)
        ]),
        // The First Hat
        new(100, g =>
        [
            Sun.At(120, -150, 1.1f), Oval(Stone, 0, 140, 226, 56),
            Solid(Honey, Form.Blob(-124, 130, -124, 130, -70, -50, -30, -250, -30, -250, 60, -70, 126, 130, 126, 130, 0, 160),
                Splash(Walnut).At(0, 0, 0.4f).Tiled(76)),
            Rod(Walnut, 14, -120, 96, 0, 126, 120, 96), Spike(Bone).At(0, 0, 1, 180).Strewn(-80, 110, -28, 126, 28, 126, 80, 110)
        ]),
        // The Weather Cock
        new(101, g =>
        [
            Hat(0, g).At(0, 90, 0.85f), Rod(Gold, 7, -110, -110, 110, -110), Ball(Gold, 110, -110, 16).Paired(),
            Woolly(Scarlet, Form.Oval(-42, -294, 30, 18)), Bird(Gold, Bronze).At(0, -200), Cloud(Snow).At(150, 40, 0.75f)
        ]),
        // The Sultan of Smoke
        new(102, g =>
        [
            Each(4, i => Cloud(i % 2 == 0 ? Slate : Stone).At(i % 2 * 30 - 15, 110 - i * 86, 2.1f - i * 0.4f)), Blaze.At(0, -30, 0.8f),
            Ball(Gold, 0, 70, 56), Gem(Ember, 0, 70, 42)
        ]),
        // The Hood of the Green Eyes
        new(103, g =>
        [
            Hat(3, g with { Tier = 3, Cloth = Leaf }), Glare(Fel).At(0, 40, 1.3f), Glare(Fel).At(0, 0, 0.6f, 10).Strewn(-40, -40, 50, 110, -50, 150)
        ]),
        // The Dream Queen's Crown
        new(104, g =>
        [
            Crescent(Candle).At(0, -190, 0.9f, -60), Crown.At(0, 80, 2.1f), Cloud(Lilac).Strewn(-130, 110, 130, 110), Cloud(Snow).At(0, 120, 1.2f),
            Dozing.At(0, 114, 1.2f)
        ]),
        // The Hat of Higher Learning
        new(105, g => [Each(3, i => Hat(5, g).At(i % 2 * 30 - 10, 110 - i * 116, 1 - i * 0.2f, i % 2 * 14 - 6)), Owl.At(0, -210, 0.66f)]),
        // The Cardinal Error
        new(106, g =>
        [
            All(Line(Gold, 7, 0, 0, 0, 70), Twin(Gold, 0, 0, 16, 10, 24, 60, 24, 60, 0, 64).Strewn(0, 60, -30, 110, 30, 110)).At(170, 60).Paired(),
            Oval(Scarlet, 0, 50, 240, 64), Twin(Scarlet, 0, -90, 100, -60, 116, 50, 116, 50, 0, 74), Bird(Scarlet, Wine).At(0, -160, 0.95f)
        ]),
        // The Rabbit's Own Hat
        new(107, g =>
        [
            Rabbit(Snow).At(0, -70, 1.35f), TopHat(g).At(0, 110, 0.9f, 180), Ball(Snow, 90, -10, 30).Paired(), Rod(Soot, 10, 100, -10, 210, -130),
            Twinkle(Candle).At(216, -140, 0.42f)
        ])
    ];
}
