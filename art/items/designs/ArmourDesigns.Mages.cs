/*
 * Holds the mages' robes as a list of recipes, along with the garment pieces they share. Each
 * recipe is a function that takes a Grade and returns layers, painted in list order, so what lies
 * behind the robe comes first and ornaments come last. Robe does the bulk of the work for many of
 * them: it builds sleeves, body and trim on the Gown outline and takes a design's own pattern in
 * between. Coordinates centre on the chest with y growing downwards. The class is shared with the
 * scouts' list, which borrows Gown and Lapels from here and lends Coat in return.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class ArmourDesigns
{
    /// <summary>
    /// Numbers run 1 to 10, 50 to 58, 61 to 68 and 100 to 107, so a place in the array is not a
    /// design's number: 61 sits at index 19. The first ten take their cloth from the grade, while
    /// the rest name fixed tones and ignore g; those from 50 to 68 also carry a hue. Repeated parts
    /// get their places from the counter. In the Robe of Nine Pockets, i = 0 gives -76, -80 turned
    /// by -10, and i = 8 gives 108, 152 turned by 6, so the rows widen downwards while the tilts
    /// vary.
    /// </summary>
    public static readonly Design[] Mages =
    [
        // Dressing Gown
        new(1, g =>
        [
            Coat(g.Cloth, Linen, Stripes(Fade(Cream, 0.4f), 70), Stripes(Fade(Cream, 0.4f), 70, 90), Pocket(Linen).At(-80, 140)), Sash(Wine),
            Thing(Belongings.Teacup).At(180, 130, 0.6f)
        ]),
        // Whispering Robe
        new(2, g =>
        [
            Solid(g.Cloth, Mirrored(0, -170, 110, -150, 170, 20, 200, 230, 200, 230, 130, 190, 130, 190, 80, 246, 80, 246, 0, 200, 0, 200),
                Line(g.Cloth.Dark, 7, 40, -60, 80, 190).Paired()),
            Lapels(Linen).At(0, 20), Lips.At(0, 60, 1.1f, -6),
            Line(Cream, 9, 150, -130, 180, -150, 210, -130, 240, -150).Strewn(0, 0, 14, 44).Paired()
        ]),
        // Sheepish Robe
        new(3, g =>
        [
            Robe(g.Cloth, Linen), Woolly(Snow, Form.Box(-170, 170, 170, 236, 20)), Mantle(Snow).At(0, -20, 0.85f), Sheep(Snow).At(0, -80, 0.6f)
        ]),
        // Starry Pyjamas
        new(4, g =>
        [
            Solid(g.Cloth, Mirrored(0, 0, 110, 0, 130, 240, 130, 240, 20, 240, 20, 240, 0, 130, 0, 130), Stars.At(0, 40)),
            Coat(g.Cloth, Linen, Stars, Stars.Stretched(-1, -1)).At(0, -66, 0.8f)
        ]),
        // Apprentice's Robe
        new(5, g =>
        [
            Rod(g.Cloth.Darker(0.2f), 40, 100, -160, 180, -60, 180, 120, 220, 230).Paired(), Solid(g.Cloth, Gown, Splash(Soot).At(60, -80, 1.1f)),
            Patch(Ochre).At(-70, 150, 1.1f, -12), Patch(Linen).At(70, 110, 0.8f, 16), Sash(ParchmentDark), Lapels(Linen).At(0, -90, 0.55f)
        ]),
        // Library Robe
        new(6, g =>
        [
            Robe(g.Cloth, Parchment, Each(7, i => Box(new[] { Brick, Ochre, Teal, Linen }[i % 4], -18, i * 17 % 30, 18, 100, 3).At(i * 38 - 114, 90)),
                Box(Oak, -170, 186, 170, 208)),
            Solid(Cream, Form.Poly(0, -170, 150, -220, 170, -100, 0, -60), Line(Walnut, 5, 30, -150, 130, -184).Strewn(0, 0, 4, 28, 8, 56)).Paired()
        ]),
        // Great-Aunt's Robe
        new(7, g =>
        [
            Woolly(Snow, Form.Box(-220, 190, 220, 250, 20)), Rod(g.Cloth, 26, 130, -130, 180, -20).Paired(), Ball(g.Cloth, 130, -150, 62).Paired(),
            Solid(g.Cloth, Mirrored(0, -190, 90, -190, 70, -30, 70, -30, 180, 60, 216, 210, 216, 210, 0, 226),
                Bloom(Pink, Candle).At(0, 0, 0.3f).Strewn(-130, 150, -60, 70, 0, 160, 60, 70, 130, 150)),
            Woolly(Snow, Mirrored(0, -200, 110, -204, 90, -120, 0, -60)), Gem(g.Gem, 0, -140, 28)
        ]),
        // Lecturer's Gown
        new(8, g =>
        [
            Cape(Charcoal), Solid(g.Cloth, Gown), Poly(Charcoal, 40, -210, 120, -196, 150, 236, 64, 240).Paired(),
            Poly(Snow, 4, -190, 30, -196, 50, -90, 10, -86).Paired(), Stud(Gold, 11).Strewn(0, -40, 0, 20, 0, 80),
            Thing(Belongings.Scroll).At(170, 100, 0.75f, 14)
        ]),
        // Twinkling Robe
        new(9, g =>
        [
            Robe(g.Cloth, Silver, Stars, Stars.Stretched(-1, 1).At(0, 40)), Twinkle(Candle).At(0, -90, 0.75f),
            Twinkle(Candle).At(0, 0, 0.42f).Strewn(-170, -190, 190, -160, -210, 170, 216, 190)
        ]),
        // Archmage's Robe
        new(10, g =>
        [
            Cape(g.Cloth.Darker(0.6f)), Solid(Gold, Mirrored(0, -250, 80, -290, 80, -290, 110, -250, 170, -270, 170, -270, 100, -150, 0, -150)),
            Robe(g.Cloth, Gold, Box(Cream, -36, -180, 36, 250), Each(3, i => ink => ink.Rune(0, i * 84, 60, i, Plum))),
            Pauldron(Gold).At(0, -40, 0.8f).Paired(), Gem(g.Gem, 0, -110, 40)
        ]),
        // The Absent Professor's Gown
        new(50, Violet, g =>
        [
            Robe(Plum, Gold, Pocket(Lilac).At(80, 110, 1.2f)), Oval(Hollow, 0, -186, 70, 30), Hoop(Gold, 34, -232, 28, 28, 8).Paired(),
            Worn(Hats.Mortarboard).At(0, -266, 0.8f, -8), Thing(Belongings.Books).At(-80, 110, 0.7f)
        ]),
        // The Storm in a Sleeve
        new(51, Blue, g =>
        [
            Robe(Denim, Steel, Line(Frost, 7, 8, 0, -8, 40).Tiled(76)),
            All(Drop(Arcane).At(0, 0, 0.2f).Strewn(-36, 80, 10, 110, 44, 76), Cloud(Steel).At(0, 0, 0.85f)).At(190, 70).Paired(),
            Cloud(Slate).At(0, -166, 1.25f), Eyes(Slate, 32, 20, 18).At(0, -166)
        ]),
        // The Black Sheep's Best Wool
        new(52, Amber, g =>
        [
            Woolly(Charcoal, Form.Oval(170, -50, 60, 120).Turn(-20, 170, -50)).Paired(), Woolly(Charcoal, Gown), Scales(Slate, 56).Inside(Gown),
            Rod(Scarlet, 15, -120, 20, 0, 44, 120, 20), Sheep(Stone).At(0, -150, 0.95f), Bell.At(0, 86, 0.42f)
        ]),
        // The Alchemist's Bathrobe
        new(53, Green, g =>
        [
            Robe(Snow, Teal, Splash(Witch).At(-70, 150), Splash(Fel).At(80, -60, 0.8f), Splash(Ember).At(100, 190, 0.7f)), Lapels(Teal), Sash(Teal),
            Emblem(Sign.MagicShop).At(-80, -60, 0.5f, -10), ink => ink.Duck(150, -176, 1.5f)
        ]),
        // The Bishop's Night Off
        new(54, Golden, g =>
        [
            Robe(Snow, Gold), Solid(Plum, Form.Poly(30, -200, 90, -196, 100, 150, 36, 150), Heart(Gold).At(66, 100, 0.26f)).Paired(),
            Emblem(Sign.Dice).At(-120, 190, 0.55f, -14), Emblem(Sign.Tavern).At(200, 90, 0.65f, 14)
        ]),
        // The Robe of Nine Pockets
        new(55, Red, g =>
        [
            Robe(Brick, Gold),
            Each(9,
                i => Pocket(new[] { Ochre, Teal, Lilac, Linen }[i % 4]).At((i % 3 - 1) * (76 + i / 3 * 16), i / 3 * 116 - 80, 1, i * 7 % 20 - 10)),
            Eyes(Brick, 16, 15).At(92, -6), Lapels(Gold).At(0, -90, 0.55f)
        ]),
        // The Velvet Rumour
        new(56, Violet, g =>
        [
            Frond(Witch).Fanned(7, 26).At(0, -150, 0.95f), Robe(Plum, Pink), Lips.At(0, -70, 1.2f),
            Lips.At(0, 0, 0.55f, -14).Strewn(-80, 70, 60, 100, -30, 170)
        ]),
        // The Weather Witch's Raincoat
        new(57, Blue, g =>
        [
            Oval(Honey, 0, -200, 100, 70), Robe(Honey, Azure, Drop(Azure).At(0, 0, 0.24f).Tiled(110)), Oval(Hollow, 0, -196, 62, 40),
            Thing(Belongings.Umbrella).At(196, -80, 1.15f, 12)
        ]),
        // The Quiet Robe
        new(58, Blue, g =>
        [
            Robe(Denim, Moon, Scales(Azure, 70)), Box(Moon, -110, -230, 110, -150, 38), Box(Moon, 30, -170, 90, -30, 16),
            Chain(Steel, 6, -120, 10, 0, 40, 120, 10), Emblem(Sign.Lock).At(0, 90, 0.7f)
        ]),
        // The Herbalist's Housecoat
        new(61, Green, g =>
        [
            Sprig(Lime).At(190, 50, 0.7f, 160).Paired(), Robe(Leaf, Linen, Bloom(Snow, Honey).At(0, 0, 0.2f).Tiled(120)), Lapels(Linen),
            All(Sprig(Lime).At(0, 0, 0.55f), Bloom(Pink, Honey).At(14, -84, 0.32f), Box(Clay, -44, -10, 44, 64)).At(80, 120).Paired()
        ]),
        // The Astronomer's Dressing Gown
        new(62, Violet, g =>
        [
            Robe(Royal, Lilac, Dot(Candle, 0, 0, 9).Tiled(70)), Lapels(Lilac), Sash(Gold), Planet.At(-150, -196, 0.8f),
            Thing(Belongings.Spyglass).At(150, 130, 0.85f)
        ]),
        // The Fire Eater's Bib
        new(63, Red, g =>
        [
            Blaze.At(0, -240, 0.9f), Robe(Brick, Gold),
            Solid(Snow, Mirrored(0, -160, 70, -200, 110, -150, 116, 0, 0, 70), Stripes(Fade(Scarlet, 0.5f), 50),
                Stripes(Fade(Scarlet, 0.5f), 50, 90), Splash(Soot).At(30, -30, 1.1f), Dot(Ember, 30, -30, 18))
        ]),
        // The Blue Hour
        new(64, Blue, g =>
        [
            Robe(Royal, Frost, Stain(Azure, Form.Box(-200, 0, 200, 260)), Stain(Pink, Form.Box(-200, 130, 200, 260)), Ball(Candle, 0, 230, 70),
                Stars.At(0, -110, 0.6f)),
            Lapels(Frost), Emblem(Sign.Hourglass).At(0, 10, 0.62f)
        ]),
        // The Soot Sorcerer's Smock
        new(65, Amber, g =>
        [
            Steam(Slate).At(0, -190, 0.9f),
            Robe(Snow, Linen, Solid(Soot, Form.Oval(0, -70, 110, 120).Tufts(2, 50, 60)), Splash(Soot).At(-90, 170, 0.7f), Patch(Ochre).At(90, 160)),
            Eyes(Soot, 30, 25).At(0, -80)
        ]),
        // The Toad Whisperer's Kaftan
        new(66, Green, g =>
        [
            Robe(Teal, Gold, Oval(Lime, 0, 0, 34, 18).Tiled(110)), Box(Gold, -20, -180, 20, 236), Frog(Moss).At(150, -210, 0.75f, 14),
            Frog(Lime).At(-90, 190, 0.7f)
        ]),
        // The Court Magician's Cloak
        new(67, Violet, g =>
        [
            Poly(Scarlet, 30, -150, 160, -270, 140, -130).Paired(), Cape(Night),
            Twin(Scarlet, 0, -170, 0, -170, 90, -40, 170, 216, 170, 216, 0, 200), Worn(Hats.TopHat).At(0, 190, 1.1f),
            Bird(Snow, Moon).At(0, -10, 0.8f), Bird(Snow, Moon).At(190, -180, 0.6f), Ribbon(Snow).At(0, -160, 0.6f)
        ]),
        // The Robe That Was Right
        new(68, Golden, g =>
        [
            Robe(Ochre, Snow), Lapels(Snow), Ball(Snow, 0, 80, 100), Emblem(Sign.Check).At(6, 76, 0.85f), Worn(Hats.Laurel).At(0, -210, 1.1f)
        ]),
        // The Sun King's Nightshirt
        new(100, g =>
        [
            Spike(Gold).At(0, -60, 1.7f).Fanned(9, 22).At(0, -130), Robe(Snow, Gold, Stripes(Fade(Honey, 0.6f), 56, 90)),
            Cloud(Snow).At(0, -170, 1.1f), Sun.At(0, -10, 0.9f)
        ]),
        // The Robe of First Frost
        new(101, g =>
        [
            Shards.At(0, -210, 1.2f), Icicles.At(84, 216, 0.8f).Paired(),
            Robe(Azure, Frost, Bloom(Frost, Snow).At(0, 0, 0.44f).Strewn(-70, 150, 80, 100, -30, 20, 50, -70)), Mantle(Snow).At(0, -30, 0.8f)
        ]),
        // The Burning Question
        new(102, g =>
        [
            Blaze.At(150, -170, 0.8f, 20).Paired(), Robe(Charcoal, Ember, Blaze.Strewn(-110, 180, 110, 180, 0, 190)),
            Rod(Candle, 14, -44, -100, -20, -140, 36, -132, 42, -84, 2, -46, 0, -10), Ball(Candle, 0, 30, 18)
        ]),
        // The Gardener of Worlds
        new(103, g =>
        [
            Frond(Lime).Fanned(5, 36).At(0, -160, 0.85f), Robe(Leaf, Gold, Woolly(Walnut, Form.Box(-220, 190, 220, 280))),
            Rod(Lime, 9, 0, 190, -10, 100, 0, 20), Frond(Fel).At(-4, 150, 0.6f, 60).Paired(), Emblem(Sign.World).At(0, -30, 0.8f),
            Planet.At(200, 100, 0.55f)
        ]),
        // The Robe of Unfinished Dreams
        new(104, g =>
        [
            Robe(Lilac, Snow, Stars), Cloud(Snow).Strewn(-120, 210, 120, 210, 0, 216), Dozing.At(0, 210), Sheep(Snow).At(0, 20, 0.7f, -14),
            Cloud(Snow).At(0, -176, 0.9f)
        ]),
        // The Tide Turner
        new(105, g =>
        [
            FullMoon.At(0, -210, 1.05f), Robe(Denim, Moon, Woolly(Teal, Form.Box(-220, 40, 220, 280)), Fish(Ember).At(0, 100, 0.5f)),
            Wave.At(-130, 180, 0.95f).Paired(), Lapels(Moon)
        ]),
        // The Confessor's Gown
        new(106, g =>
        [
            Robe(Wine, Gold), Lapels(Gold).At(0, -70, 0.7f), Epaulettes(Gold),
            Solid(Hollow, Form.Box(-70, -80, 70, 110, 50), Eye(Scarlet, Hollow, 40).At(0, 0),
                Line(Gold, 7, -200, 0, 200, 0).Strewn(0, -80, 0, -30, 0, 20, 0, 70).At(0, 10, 1, 45).Paired())
        ]),
        // The Robe Between the Stars
        new(107, g =>
        [
            Crescent(Candle).At(0, -226, 1.2f, -90),
            Robe(Night, Gold, Stars, Stars.Stretched(-1, 1).At(0, 30), Taper(Lilac, 22, -130, 220, -20, 120, 60, 0, 70, -140)),
            Planet.At(0, 60, 0.8f), Twinkle(Cream).At(196, 110, 0.4f).Paired()
        ])
    ];

    /// <summary>
    /// Only the right half is listed, from the middle of the neck down to the middle of the hem,
    /// and Mirrored adds the left. The doubled points at 100, -196 and 176, 230 keep shoulder and
    /// hem corners sharp where single points would be rounded. The robe is 200 wide at the
    /// shoulders and 352 at the hem, which sags to 246 in the middle. Robe, Sash and Lapels hold
    /// their own numbers fitted to this outline, and the Bear's Consent among the scouts uses it
    /// too, so a new cut means checking all of them.
    /// </summary>
    private static Form Gown => Mirrored(0, -180, 40, -210, 100, -196, 100, -196, 112, -60, 130, 90, 176, 230, 176, 230, 0, 246);
    /// <summary>
    /// A mouth centred on 0, 0 and 140 wide, so At alone decides place and size: a scale of 1.1
    /// makes it 154 wide. The doubled points give a sharp dip in the upper lip and pointed corners
    /// at 70. The line between the lips is painted after the red, or it would be hidden, and ends
    /// at 64, just short of the corners. Its tone is null, which leaves the colour to Line.
    /// </summary>
    private static Layer Lips => All(Twin(Scarlet, 0, -20, 0, -20, 24, -34, 70, 0, 70, 0, 0, 36), Line(null, 6, -64, 0, 0, 6, 64, 0));
    /// <summary>
    /// The cord ends at x 122 on both sides because a Gown is about 121 wide from the middle at y
    /// 16, between its points 112, -60 and 130, 90. It sags by 26 to y 42, and the ribbon sits at
    /// 20, 44, so that the knot covers the lowest part slightly off centre. It has to come after
    /// the garment in a design's list, or the cloth would cover it. On a Coat, which is some 131
    /// wide there, the ends stop a little short of the sides.
    /// </summary>
    private static Layer Sash(Tone cord) => All(Rod(cord, 17, -122, 16, 0, 42, 122, 16), Ribbon(cord).At(20, 44, 0.6f));
    /// <summary>
    /// One lapel, mirrored for the other. Its lower point reaches x -6, so the two overlap in the
    /// middle instead of leaving a gap. At scales about 0, 0 before it moves, so a smaller collar
    /// needs an upward shift to stay at the neck: with 0, -90 and 0.55 the top lands at -214 * 0.55
    /// - 90, about -208, and the lower point at about -107. Without the shift the top would sink to
    /// about -118, well below the shoulders.
    /// </summary>
    private static Layer Lapels(Tone cloth) => Poly(cloth, 44, -214, 110, -190, 60, -90, -6, -30, 0, -110).Paired();

    /// <summary>
    /// Sleeves and their cuffs are mirrored as one group and painted first, so that the body covers
    /// their inner ends. On the body, four folds fan out from x -60, -20, 20 and 60 to -114, -38,
    /// 38 and 114 near the hem. The pattern goes over the folds but under the hem trim, so no
    /// ornament can hide that border; with no pattern passed, the group is simply empty. The hem
    /// trim spans 190 to each side, beyond the gown's 176, to reach both edges. The neck trim comes
    /// last, over everything else.
    /// </summary>
    private static Layer Robe(Tone cloth, Tone trim, params Layer[] pattern) =>
        All(All(Blob(cloth.Darker(0.15f), 90, -190, 90, -190, 170, -150, 236, 20, 236, 20, 200, 96, 130, 60, 130, 60, 110, -40),
            Rod(trim, 13, 238, 20, 200, 92, 130, 60)).Paired(),
            Solid(cloth, Gown, Each(4, i => Line(Fade(cloth.Dark, 0.6f), 6, i * 40 - 60, 40, i * 76 - 114, 224)), All(pattern),
                Rod(trim, 12, -190, 216, 0, 236, 190, 216)),
            Rod(trim, 13, -56, -208, 0, -166, 56, -208));
}
