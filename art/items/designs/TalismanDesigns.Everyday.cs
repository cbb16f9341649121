/*
 * Draws the everyday talismans as a table of numbered functions, each of which takes a Grade and
 * gives back a list with a single layer. That layer comes from Charm, which receives the grade and
 * the parts of the picture, so a change to Charm touches the whole table. The parts are listed
 * from back to front and are mostly built round 0, 0, then moved, turned or repeated by chained
 * calls. The functions run only when a caller asks for a picture, and they keep nothing between
 * calls. The class is partial, so its member names must stay distinct across all its parts.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What people carry in their pockets.</summary>
internal static partial class TalismanDesigns
{
    /// <summary>
    /// Numbers run from 1 to 37 without a gap, so a design's index is its number less one; an entry
    /// put in the middle would break that. Each picture uses the grade among its own parts as well
    /// as handing it to Charm, so grades differ inside the picture too; keep one such part in a new
    /// design. The order of chained calls matters: the clover moves a heart 56 up, repeats it four
    /// times round 0, 0 at 90 degrees, then turns the whole by 45, which sets the leaves on the
    /// diagonals. Without the first move the four hearts would turn on the spot.
    /// </summary>
    public static readonly Design[] Everyday =
    [
        // Milk Tooth
        new(1, g => [Charm(g, Thing(Belongings.Tooth).At(0, -16, 1.2f), Ribbon(g.Gem).At(0, -70, 0.75f))]),
        // Sleepy Eye
        new(2, g => [Charm(g, Ball(g.Cloth, 0, 20, 92), Eye(g.Gem, g.Cloth, 66, 0.5f).At(0, 34), Worn(Hats.Nightcap).At(0, -40, 0.92f))]),
        // Four-Leaf Clover, and who lives there
        new(3, g =>
        [
            Charm(g, Taper(Leaf, 12, 0, 0, 24, 70, 0, 126), Heart(Leaf).At(0, -56, 0.58f).Around(4).At(0, -8, 1, 45),
                Ribbon(g.Gem).At(8, 40, 0.6f), Oval(g.Gem, 44, -34, 27, 22),
                Line(null, 5, 44, -56, 44, -12), Dot(Soot, 0, 0, 5).Strewn(32, -38, 56, -38, 34, -24, 55, -24), Ball(Soot, 72, -34, 10))
        ]),
        // Screaming Stone
        new(4, g =>
        [
            Charm(g, Blob(Stone, -20, -94, 54, -80, 94, -10, 84, 70, 20, 104, -70, 92, -98, 20, -76, -60), Eyes(Stone, 36, 23, -16).At(0, -30),
                Oval(Hollow, 0, 48, 40, 42), Oval(Scarlet, 0, 72, 24, 15), Box(Cream, -20, 8, 20, 22, 3), Splash(g.Gem).At(-66, 66, 0.5f))
        ]),
        // Unlucky Foot: it has found a chair in the dark
        new(5, g =>
        [
            Charm(g, Blob(Flesh, -20, -96, 44, -96, 52, -20, 74, 60, 40, 98, -60, 96, -90, 60, -20, 20),
                Ball(Flesh, 0, 0, 15).Strewn(-46, 40, -24, 26),
                Ball(Scarlet, -84, 58, 33), Box(Snow, -2, -13, 84, 13, 4).At(-14, 40, 1, 70), Box(g.Gem, -32, -102, 58, -30, 14),
                Box(Snow, -32, -80, 57, -62, 3), Line(Candle, 8, 0, -44, 0, -64).Fanned(5, 30).At(-90, 54, 1, -30))
        ]),
        // Three Feathers
        new(6, g =>
        [
            Charm(g, All(Feather(g.Gem).At(0, 0, 0.92f, 180)).At(-10, -70, 1, 30), Feather(g.Cloth).At(10, -70, 0.92f, 150),
                Feather(Snow).At(0, -70, 0.96f, 180), Ball(g.Gem, 0, -76, 24), Box(g.Fitting, -16, -112, 16, -92))
        ]),
        // Bear's Manicure
        new(7, g =>
        [
            Charm(g, Taper(g.Gem, 19, 0, 60, 8, 100, -4, 142).Fanned(5, 24), Furry(Oak, Form.Oval(0, -4, 84, 80)), Oval(Rose, 0, -24, 42, 32),
                Oval(Rose, 0, 0, 15, 17).Strewn(-50, 22, -18, 40, 18, 40, 50, 22))
        ]),
        // Bottled Storm
        new(8, g =>
        [
            Charm(g, Flask(Slate, Poly(Candle, -4, 24, 34, 24, 14, 52, 40, 52, -14, 104, 0, 66, -24, 66), Cloud(Moon).At(0, 8, 0.6f)).At(0, 0,
                1.15f), Ribbon(g.Gem).At(0, -66, 0.55f))
        ]),
        // Impossible Knot
        new(9, g =>
        [
            Charm(g, Rod(g.Cloth.Lighter(0.4f), 11, 0, 30, 50, 90, 40, 130).Paired(), Hoop(g.Cloth.Lighter(0.6f), 0, -44, 40, 56, 26).Around(5),
                Ball(g.Fitting, 0, 0, 30), Gem(g.Gem, 0, 0, 22))
        ]),
        // Clockwork Mouse
        new(10, g =>
        [
            Charm(g, Rod(Brass, 8, 60, 30, 104, 10), Hoop(Brass, 116, -12, 14, 20, 9), Hoop(Brass, 124, 24, 20, 14, 9),
                Stud(Brass, 27).At(48, 96).Paired(), All(Ball(g.Metal, 62, -56, 40), Dot(Pink, 62, -56, 24)).Paired(),
                Plated(g.Metal, Mirrored(0, -66, 60, -40, 78, 50, 30, 94, 0, 98)),
                Eyes(g.Metal, 30, 18).At(0, -14), Ball(Pink, 0, 28, 14), Line(null, 4, 24, 32, 92, 24).Paired(), Box(Cream, -11, 46, 11, 68, 3))
        ]),
        // Loaded Die: one can see with what
        new(11, g => [Charm(g, Emblem(Sign.Dice).At(0, -16, 0.9f, -14), Thing(Belongings.Weight).At(34, 58, 0.62f, -14),
            Ribbon(g.Cloth).At(0, -96, 0.5f))]),
        // Horseshoe Penny
        new(12, g => [Charm(g, Penny(g).At(0, 14, 0.6f), Emblem(Sign.Stable), Ribbon(g.Cloth).At(0, -84, 0.4f))]),
        // Cowbell Penny
        new(13, g =>
        [
            Charm(g, Penny(g).At(8, 88, 0.36f), Plated(Brass, Mirrored(0, -70, 44, -64, 60, 0, 78, 70, 78, 70, 0, 76)),
                Box(g.Cloth, -60, -96, 60, -60), Bloom(Snow, Honey).At(0, 6, 0.36f))
        ]),
        // Key to Nowhere: it has turned round
        new(14, g =>
        [
            Charm(g, Box(Gold, 0, -9, 40, 9, 3).Strewn(66, -76, 66, -46), Rod(Gold, 13, -30, -20, -30, 70, 18, 104, 66, 70, 66, -90),
                Hoop(Gold, -30, -52, 36, 36, 22), Ribbon(g.Gem).At(-30, 10, 0.6f))
        ]),
        // Pirate's Penny
        new(15, g =>
        [
            Charm(g, Penny(g).At(0, 16), Line(null, 7, -84, -16, 84, 30), Oval(Soot, 32, 20, 24, 22), Eye(g.Gem, g.Metal, 18).At(-32, 20),
                Smile.At(0, 66), Worn(Hats.Bicorne).At(0, -24, 0.85f))
        ]),
        // Borrowed Minute: to be given back
        new(16, g =>
        [
            Charm(g, Emblem(Sign.Hourglass).At(-8, 0, 1.02f), Line(g.Cloth.Base, 7, -40, 0, 30, 12, 60, 30),
                All(Poly(Mix(g.Gem, Cream, 0.3f), -20, -44, 0, -60, 20, -44, 40, 44, -40, 44), Dot(Hollow, 0, -42, 6),
                    Line(Cream, 7, -20, 0, 20, 0).Strewn(0, -8, 0, 12)).At(66, 66, 0.95f, -16))
        ]),
        // Mushroom Penny
        new(17, g =>
        [
            Charm(g, Emblem(Sign.Mushroom).At(0, -44, 0.42f).Fanned(3, 46).At(0, 0, 1.25f), Penny(g).At(0, 40, 0.8f), Dozing.At(0, 36))
        ]),
        // Speckled Egg
        new(18, g =>
        [
            Charm(g, Solid(Linen, Mirrored(0, -96, 44, -50, 70, 20, 50, 80, 0, 96), Dot(g.Gem, 0, 0, 11).Tiled(46),
                Dot(g.Gem, 20, 14, 6).Tiled(46)),
                Rod(Ochre, 8, -104, 50, -50, 84, 0, 90, 50, 84, 104, 50).Strewn(0, -6, 0, 8, 0, 22), Feather(g.Cloth).At(70, 70, 0.4f, 40))
        ]),
        // Chicken Leg
        new(19, g =>
        [
            Charm(g, Box(Dyed(Linen, g), -84, -84, 84, 84, 6).At(0, 10, 1, 45), Sprig(Lime).At(60, 40, 0.42f, 110),
                All(Ball(Bone, 15, 122, 19).Paired(), Box(Bone, -12, 60, 12, 116), Twin(Pumpkin, 0, -88, 66, -66, 74, -10, 34, 40, 20, 78, 0, 80),
                    Shine.At(0, -20, 0.9f)).At(10, -6, 0.95f, 32))
        ]),
        // Beer Token
        new(20, g =>
        [
            Charm(g, Solid(g.Cloth, Form.Box(-84, -84, 84, 84, 22), Stripes(Fade(Cream, 0.4f), 40, 45).Paired()).At(0, 10, 1, 12),
                Emblem(Sign.Tavern).At(4, 6, 0.66f))
        ]),
        // Stopped Watch
        new(21, g =>
        [
            Charm(g, Box(Gold, -16, -104, 16, -80), Hoop(Steel, 0, 0, 14, 9, 4).Along(Form.Line(50, 60, 90, 90, 110, 130), 6),
                Ball(g.Cloth, 0, 6, 94), Dial.At(0, 6, 0.85f), Line(null, 6, 60, -30, 26, -8, 34, 14, 4, 40), Line(null, 5, 26, -8, 12, -36))
        ]),
        // Shard of Mirror: somebody is still in it
        new(22, g =>
        [
            Charm(g, Solid(Dyed(Frost, g), Form.Poly(-40, -96, 50, -80, 90, -10, 40, 40, 30, 110, -40, 60, -86, -10),
                Line(Snow, 20, -90, 60, 60, -110), Line(Snow, 9, -60, 90, 100, -90)),
                Eyes(Dyed(Frost, g), 28, 19, 10).At(0, -14), Smile.At(0, 30, 0.6f), Rod(g.Fitting, 13, -88, -12, -40, -98, 52, -82))
        ]),
        // Tiny Chest: it bites
        new(23, g =>
        [
            Charm(g, Solid(Dyed(Oak, g), Form.Blob(-96, -20, -96, -20, -84, -86, 0, -100, 84, -86, 96, -20, 96, -20),
                Line(g.Fitting.Base, 18, -50, -110, -54, 0), Line(g.Fitting.Base, 18, 50, -110, 54, 0)),
                Box(Hollow, -88, -20, 88, 20), Poly(Cream, -13, 0, 13, 0, 0, 24).Strewn(-66, -20, -34, -20, 34, -20, 66, -20, 0, -20),
                Box(Dyed(Oak, g), -92, 16, 92, 92),
                Oval(Scarlet, 0, 42, 28, 44), Eyes(Dyed(Oak, g), 50, 17, 12).At(0, -50), Stud(g.Gem, 12).At(70, 56).Paired())
        ]),
        // Caught Soul
        new(24, g =>
        [
            Charm(g, Emblem(Sign.Soul).At(0, 16, 0.72f), Line(g.Fitting.Base, 9, 0, -90, 60, -50, 70, 84).Paired(),
                Line(g.Fitting.Base, 9, 0, -90, 22, -50, 24, 84).Paired(),
                Box(g.Gem, -84, 78, 84, 108), Ribbon(g.Gem).At(0, -74, 0.6f), Rod(g.Fitting, 8, -72, 0, 72, 0), Ball(g.Gem, 0, -92, 18))
        ]),
        // Very Short Book
        new(25, g =>
        [
            Charm(g, Rod(g.Gem, 11, 50, 20, 52, 110), Poly(g.Gem, 36, 96, 68, 96, 68, 136, 52, 120, 36, 136), Box(Cream, -92, -40, 100, 56, 4),
                Box(g.Cloth, -104, -56, 92, 42),
                Box(g.Cloth.Darker(0.5f), -104, -56, -76, 42), Line(Candle, 8, -50, -22, 66, -22), Line(Candle, 8, -20, 6, 40, 6))
        ]),
        // Clover Penny
        new(26, g => [Charm(g, Penny(g).At(0, 0, 1.15f), Heart(Lime).At(0, -36, 0.36f).Around(4).At(0, 0, 1, 45), Gem(g.Gem, 0, 0, 13))]),
        // Cupid's Practice
        new(27, g => [Charm(g, Emblem(Sign.Scout).At(-10, 8, 1.05f),
            Heart(g.Gem).At(86, 10, 0.42f, -90))]),
        // Wizard's Medal
        new(28, g =>
        [
            Charm(g, Solid(g.Cloth, Form.Poly(-56, -96, 56, -96, 56, -50, 0, 0, -56, -50), Stripes(Cream, 36, 90)),
                Solid(Gold, Form.Oval(0, 50, 58, 58).Tufts(1, 30, 18)), Emblem(Sign.Mage).At(0, 46, 0.42f))
        ]),
        // Empty Bottle: one has looked
        new(29, g =>
        [
            Charm(g, Solid(Dyed(Teal, g, 0.7f), Mirrored(0, -100, 56, -100, 60, 10, 60, 10, 22, 50, 18, 100, 18, 100, 0, 100),
                Shine.At(0, -40, 0.5f)),
                Box(Pine, -24, 88, 24, 108), Box(Parchment, -50, -70, 50, -8, 4), Skull.At(0, -40, 0.24f), Drop(g.Gem).At(0, 132, 0.18f)).At(0, 0,
                1)
        ]),
        // Somebody's Heart: it was lost and found
        new(30, g =>
        [
            Charm(g, Heart(Scarlet).At(0, 4, 1.05f), Patch(g.Gem).At(40, -20, 0.75f, 30), Line(null, 6, -60, -40, -40, -16, -54, 6, -30, 30),
                All(Poly(Mix(g.Gem, Cream, 0.3f), -20, -40, 0, -56, 20, -40, 34, 40, -34, 40),
                    Line(null, 8, -12, -14, 0, -24, 12, -14, 0, 4, 0, 12),
                    Dot(g.Gem, 0, 26, 5)).At(-56, 72, 0.9f, 16))
        ]),
        // Small World
        new(31, g =>
        [
            Charm(g, Rod(Walnut, 8, -50, -56, -54, -100), Cloud(Lime).At(-54, -104, 0.4f), Box(g.Cloth.Lighter(0.6f), 14, -112, 62, -62),
                Poly(g.Gem, 4, -108, 38, -142, 72, -108),
                Solid(Azure, Form.Oval(0, 20, 86, 86), Cloud(Leaf).At(-20, -56, 1), Cloud(Lime).At(50, 40, 0.6f, 40),
                    Cloud(Lime).At(-60, 50, 0.5f, -30)),
                Hoop(g.Gem, 0, 20, 92, 92, 13))
        ]),
        // Finder's Penny
        new(32, g =>
        [
            Charm(g, Rod(g.Cloth, 15, 30, 40, 84, 110), Ball(Frost, -8, -14, 76), Coin.At(-8, -12, 1.5f), Shine.At(-14, -14),
                Hoop(Brass, -8, -14, 76, 76, 18))
        ]),
        // Troubadour's Token
        new(33, g => [Charm(g, Emblem(Sign.Bard).At(0, 0, 1.15f), Frond(Lime).At(66, 60, 0.4f, 60), Rosebud.At(60, 66, 0.4f),
            Ribbon(g.Gem).At(-66, -40, 0.6f, -16))]),
        // Green Paw: it makes everything grow
        new(34, g =>
        [
            Charm(g, Sprig(Leaf).At(0, 44, 0.5f, 0).Stretched(1.6f, 0.8f), Oval(Lime, 0, -20, 46, 38),
                Oval(Lime, 0, 0, 17, 22).Strewn(-52, -54, -20, -80, 20, -80, 52, -54),
                Poly(g.Gem, -62, 40, 62, 40, 46, 112, -46, 112), Box(g.Gem, -72, 24, 72, 52))
        ]),
        // Second Prize
        new(35, g =>
        [
            Charm(g, Hoop(Silver, 70, -34, 30, 34, 13).Paired(), Poly(Silver, -14, 20, 14, 20, 34, 84, -34, 84),
                Plated(Silver, Mirrored(0, -90, 72, -90, 72, -90, 64, 0, 0, 44)),
                Line(null, 11, -20, -56, 0, -72, 20, -54, -20, -8, 24, -8), Box(g.Cloth, -54, 78, 54, 112))
        ]),
        // Padlock: it keeps its mouth shut
        new(36, g =>
        [
            Charm(g, Hoop(g.Metal, 0, -36, 46, 56, 24), Plated(Gold, Form.Box(-88, -30, 88, 100, 24)), Eyes(Gold, 42, 20, 16).At(0, 8),
                Keyhole.At(0, 58, 0.8f), Stud(g.Gem, 9).Strewn(70, 82, -70, 82))
        ]),
        // Drawing Pin
        new(37, g =>
        [
            Charm(g, All(Box(Cream, -84, -60, 84, 96, 3), Ball(g.Gem, 0, -4, 20), Line(g.Cloth.Base, 8, 0, 16, 0, 54),
                Line(g.Cloth.Base, 8, -30, 30, 30, 30),
                Line(g.Cloth.Base, 8, -22, 84, 0, 54, 22, 84)).At(0, 6, 1, -7), Emblem(Sign.Pin).At(26, -50, 0.76f))
        ])
    ];
}
