/*
 * Draws the staffs as data: a table pairs a number, and for some designs a hue, with a function
 * that turns a Grade into an ordered list of layers. Nothing is drawn when the table is built; a
 * caller picks a design and runs its function with a grade, which builds the layers afresh. Most
 * designs begin with the shared shaft and add a head above it, and some add the shared collar
 * where the two meet. The list runs from back to front, so its order is part of the picture. No
 * state changes between calls, and a design depends only on its grade.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Staffs, upright, with their heads round 0, -170.</summary>
internal static class StaffDesigns
{
    /// <summary>
    /// Look designs up by number, not by position: the numbers run 1 to 10, 50 to 68 and 100 to
    /// 107, so number 50 sits at index 10 and number 100 at index 29. Numbers 1 to 10 take colours
    /// for the head from the grade; 50 to 68 pass a hue and meet the grade only through Shaft and
    /// Collar. Numbers 61 and 102 draw their own stick and leave the grade unused. In the mop, i *
    /// 17 - 51 turns seven strands from -51 to 51 degrees with the fourth upright, so another count
    /// needs another offset, half the whole spread.
    /// </summary>
    public static readonly Design[] Table =
    [
        // Pebble Staff
        new(1, g =>
        [
            Shaft(Oak, g), Blob(Dyed(Stone, g), -70, -190, -30, -264, 50, -256, 88, -180, 50, -110, -40, -106),
            Eyes(Dyed(Stone, g), 30, 19, 8).At(6, -196), Smile.At(8, -146, 0.6f), Taper(Oak, 22, 10, -70, 90, -110, 104, -190).Paired()
        ]),
        // Shepherd's Crook
        new(2, g =>
        [
            Shaft(Oak, g), Taper(Oak, 30, 0, -90, -26, -200, 20, -286, 110, -250, 110, -160, 60, -150), Ribbon(g.Gem).At(-8, -104, 0.85f),
            Bell.At(96, -96, 0.4f, -45)
        ]),
        // Crystal Carrot
        new(3, g =>
        [
            Shaft(Oak, g), Sprig(Lime).At(0, -120, 0.62f, 180),
            Solid(Dyed(Ember, g, 0.1f), Mirrored(0, -310, 0, -310, 36, -220, 54, -130, 0, -104),
                Stain(Fade(Cream, 0.5f), Form.Poly(0, -300, -6, -120, -34, -136)),
                Line(Bog, 6, 6, 0, 60, 6).Strewn(0, -230, 0, -190, 0, -150))
        ]),
        // Moon Fork
        new(4, g =>
        [
            Shaft(Walnut, g), Poly(g.Metal, -17, -90, 0, -320, 17, -90), Crescent(Dyed(Candle, g)).At(0, -190, 1.15f, -90), Collar(g),
            Dozing.At(0, -116, 0.6f)
        ]),
        // Goat's Opinion
        new(5, g => [Shaft(Walnut, g), RamHorn.At(44, -196, 0.95f).Paired(), Skull.At(0, -166, 0.85f), Furry(Linen, Form.Oval(0, -84, 24, 34)),
            Ribbon(g.Gem).At(0, -60, 0.75f)]),
        // Second-Hand Broom
        new(6, g =>
        [
            Shaft(Walnut, g), Solid(Dyed(Ochre, g), Mirrored(0, -300, 100, -290, 110, -250, 46, -110, 0, -100).Tufts(2, 26, 20, 0, 0,
                point => point.Y < -230),
                Line(Bronze, 6, 0, -100, 0, -310).Fanned(7, 7).At(0, 20)),
            Rod(g.Cloth, 14, -54, -130, 0, -120, 54, -130), Poly(Cream, 40, -116, 84, -96, 66, -30, 22, -50), Line(Scarlet, 7, 42, -84, 62, -74)
        ]),
        // Talking Twig
        new(7, g =>
        [
            Shaft(Oak, g), Taper(Oak, 16, 20, -170, 70, -200, 84, -250), Frond(Lime).At(80, -230, 0.42f, 30),
            Sprig(Leaf).At(-10, -240, 0.45f, -20),
            Solid(Dyed(Oak, g), Form.Box(-48, -250, 48, -84, 36)), Eyes(Dyed(Oak, g), 22, 19).At(0, -200), Grin.At(0, -140, 0.6f)
        ]),
        // Flying Doorknob
        new(8, g => [Shaft(Walnut, g), Wing(Snow).At(40, -170, 0.85f, 14).Paired(), Box(g.Metal, -56, -240, 56, -80, 14),
            Orb(Brass).At(0, -182, 0.66f), Keyhole.At(0, -102, 0.5f)]),
        // Staring Stick
        new(9, g =>
        [
            Spike(Soot).At(0, -84, 0.9f).Fanned(9, 22).At(0, -180), Shaft(Walnut, g), Ball(g.Metal, 0, -180, 98),
            Eye(g.Gem, g.Metal, 74, 0.06f).At(0, -180), Collar(g)
        ]),
        // Stiff Snake
        new(10, g =>
        [
            Shaft(Oak, g), Rod(Dyed(Honey, g, 0.7f), 25, -30, 60, 36, 20, -34, -30, 30, -84, -20, -140, 20, -200),
            SnakeHead(Dyed(Honey, g, 0.7f)).At(14, -214, 1.15f),
            Line(Leaf, 9, -14, 26, 20, 40).Strewn(0, 0, 0, -52, 0, -110), Box(Snow, -34, -150, 34, -124, 4)
        ]),
        // The Bald Wizard's Marble
        new(50, Violet, g =>
        [
            Shaft(Plum, g),
            Solid(Frost, Form.Oval(0, -180, 100, 100), Taper(Lilac, 30, -60, -90, -30, -170, 30, -190, 60, -270),
                Taper(Scarlet, 18, -10, -80, 20, -140, 60, -170, 90, -220), Shine.At(0, -180, 1.1f)),
            Taper(Gold, 18, 10, -60, 84, -100, 108, -180).Paired(), Collar(g)
        ]),
        // Crook of the Lost Flock
        new(51, Blue, g =>
        [
            Shaft(Pine, g), Taper(Pine, 24, 0, -80, -30, -190, 0, -270, 80, -250, 100, -180, 60, -160), Line(null, 6, 92, -170, 96, -110),
            Sheep(Snow).At(96, -70, 0.72f, -45), Ribbon(Azure).At(-8, -100, 0.6f)
        ]),
        // The Hot Potato
        new(52, Amber, g =>
        [
            Shaft(Iron, g), Blaze.At(0, -216, 0.95f), Solid(Pine, Form.Oval(0, -166, 96, 68).Wobble(3, 6)), Eyes(Pine, 28, 19, -16).At(0, -178),
            Dot(Walnut, 0, 0, 6).Strewn(-66, -160, 64, -150, 40, -126, -40, -130), Rod(Steel, 9, 0, -60, 44, -80, 48, -122).Paired(),
            Rod(Steel, 9, 0, -50, 0, -120)
        ]),
        // The Nibbled Moon
        new(53, Golden, g =>
        [
            Shaft(Royal, g),
            Solid(Candle,
                Form.Blob(50, -286, 50, -286, -70, -256, -116, -160, -50, -72, 96, -96, 96, -96, 44, -116, 40, -142, 40, -142, 0, -160, 4, -190, 4,
                    -190, -6, -226, 22, -244, 22, -244),
                Oval(Ochre, 0, 0, 17, 15).Strewn(-70, -170, -44, -226, -30, -110)),
            Bear(Stone).At(66, -170, 0.5f), Collar(g)
        ]),
        // Old Billy
        new(54, Golden, g => [Shaft(Walnut, g), Collar(g), Goat(Linen).At(0, -166, 0.98f), Bell.At(46, -40, 0.32f, -40)]),
        // The Clean Sweep: a mop
        new(55, Blue, g =>
        [
            Shaft(Azure, g), Each(7, i => Rod(i % 2 == 0 ? Snow : Linen, 15, 0, 0, 10, -70, -8, -130, 10, -180).At(0, -100, 1, i * 17 - 51)),
            Box(Silver, -50, -124, 50, -76), Orb(Frost).At(-112, -110, 0.3f), Orb(Frost).At(104, -84, 0.24f), Orb(Frost).At(70, -36, 0.17f)
        ]),
        // Autumn, Compressed
        new(56, Amber, g =>
        [
            Shaft(Walnut, g), Frond(Scarlet).Around(7).At(0, -170, 0.86f), Frond(Honey).Around(7).At(0, -170, 0.66f, 26),
            Oval(Pine, 0, -184, 36, 46), Blob(Walnut, -44, -170, 44, -170, 30, -134, -30, -134)
        ]),
        // The Nervous Pigeon
        new(57, Blue, g =>
        [
            Shaft(Bone, g), Rod(Gold, 12, -70, -86, 70, -86), Wing(Moon).At(20, -190, 0.66f, -20), Bird(Steel, Denim).At(0, -180, 1.1f),
            Eye(Ember, Steel, 26, 0).At(-50, -240), Drop(Arcane).At(-110, -150, 0.22f)
        ]),
        // Big Sister's Eye
        new(58, Red, g =>
        [
            Shaft(Pink, g), Spike(Soot).At(0, -84, 0.8f).Fanned(5, 24).At(0, -170), Ball(Pink, 0, -170, 94), Eye(Azure, Pink, 72).At(0, -170),
            Ribbon(Scarlet).At(0, -60, 0.9f)
        ]),
        // The Cousin from Overseas
        new(59, Green, g =>
        [
            Shaft(Pine, g), Rod(Lime, 19, 30, 30, -34, -10, 36, -60, -20, -110),
            Solid(Lime, Mirrored(0, -260, 84, -220, 76, -140, 0, -84), Solid(Candle, Form.Oval(0, -150, 32, 84), Stripes(Ochre, 24))),
            SnakeHead(Lime).At(0, -226), Worn(Hats.Fez).At(4, -258, 0.5f)
        ]),
        // The Night Light
        new(60, Golden, g =>
        [
            Shaft(Denim, g), Collar(g), Lamp.At(0, -172, 1.15f), Crescent(Candle).At(104, -110, 0.3f), Twinkle(Cream).At(-104, -120, 0.3f)
        ]),
        // The Umbrella, Allegedly
        new(61, Red, g =>
        [
            Rod(Walnut, 15, 0, -200, 0, 100, 0, 240, 36, 280, 70, 236), Spike(Gold).At(0, -250),
            Solid(Scarlet, Mirrored(0, -262, 110, -220, 180, -100, 180, -100, 124, -122, 64, -92, 64, -92, 0, -118),
                Twin(Cream, 0, -266, 0, -266, 46, -200, 64, -80, 0, -80), Patch(Azure).At(106, -166, 0.7f, 20)),
            Drop(Arcane).At(0, 0, 0.24f).Strewn(-90, -50, 84, -30)
        ]),
        // The Violet Splinter
        new(62, Violet, g =>
        [
            Shaft(Charcoal, g), Gem(Lilac, 0, 0, 28, 3).At(50, -150, 1, 26).Paired(), Gem(Witch, 0, -200, 52, 2.5f), Crown.At(0, -70, 0.7f)
        ]),
        // The Watchful Crescent
        new(63, Blue, g =>
        [
            Shaft(Silver, g), Crescent(Moon).At(10, -180, 1.25f),
            Eye(Azure, Moon, 26, 0.4f).At(-50, -196), Smile.At(-40, -124, 0.6f, 24), Cloud(Snow).At(72, -108, 0.55f, -45), Collar(g)
        ]),
        // The Head of the Department
        new(64, Amber, g =>
        [
            Shaft(Walnut, g), Skull.At(0, -156, 0.95f), Hoop(Gold, 32, -158, 29, 29, 7).Paired(), Worn(Hats.Mortarboard).At(0, -214, 0.9f),
            Ribbon(Scarlet).At(0, -56, 0.7f)
        ]),
        // The Green Witch's Brush
        new(65, Green, g =>
        [
            Shaft(Bog, g), Taper(Lime, 13, 0, 0, 8, -100, -8, -200).Fanned(9, 9).At(0, -100),
            Taper(Moss, 11, 0, 0, -8, -80, 8, -160).Fanned(6, 13).At(0, -100), Box(Plum, -40, -136, 40, -90),
            Emblem(Sign.Mushroom).At(64, -66, 0.45f, 50)
        ]),
        // Laurel the Restless
        new(66, Green, g =>
        [
            Shaft(Bone, g), Frond(Lime).Fanned(2, 60).At(0, 0, 0.42f, 90).Along(Form.Line(0, -84, 74, -120, 88, -200, 30, -262), 5).Paired(),
            Gem(Scarlet, 0, -176, 34), Ribbon(Gold).At(0, -80, 0.6f)
        ]),
        // The Red Herald
        new(67, Red, g =>
        [
            Shaft(Gold, g), Solid(Scarlet, Form.Poly(10, -170, 170, -150, 124, -90, 170, -30, 10, -20), Stripes(Cream, 56, 90)),
            Plated(Gold, Mirrored(0, -270, 86, -272, 86, -272, 34, -200, 20, -60, 0, -50)), Oval(Bronze, 0, -272, 86, 20), Collar(g)
        ]),
        // The Evil Eye, Left
        new(68, Violet, g =>
        [
            Shaft(Charcoal, g), BatWing(Lilac).At(50, -130, 0.55f).Paired(), Taper(Bone, 18, 40, -230, 70, -270, 50, -310).Paired(),
            Ball(Plum, 0, -170, 84), Eye(Fel, Plum, 66, 0.38f, true).At(0, -170)
        ]),
        // The Little Sun
        new(100, g => [Shaft(Gold, g), Spike(Gold).At(0, -90, 1).Around(10).At(0, -166), Sun.At(0, -166, 1.12f), Cloud(Snow).At(0, -56, 0.7f)]),
        // The Cold Call: a dinner bell of ice
        new(101, g =>
        [
            Shaft(Frost, g), Icicles.At(84, -206, 0.62f, -45), Ball(Royal, 0, -276, 30),
            Solid(g.Metal, Mirrored(0, -84, 60, -96, 76, -160, 92, -220, 112, -250, 0, -256)), Rod(Royal, 15, -112, -250, 112, -250),
            Cloud(Snow).At(-64, -130, 0.55f, -45), Collar(g)
        ]),
        // The Last Match
        new(102, g =>
        [
            Box(Pine, -24, -160, 24, 290, 3), Line(Oak, 5, 6, -40, 8, 260), Box(Soot, -24, -150, 24, -60, 3), Blaze.At(0, -196, 1.2f),
            Oval(Scarlet, 0, -142, 44, 54), Shine.At(0, -146, 0.5f)
        ]),
        // The Spring That Stayed
        new(103, g =>
        [
            Shaft(Oak, g), Taper(Oak, 18, 0, -80, 60, -130, 84, -200).Paired(), Woolly(Lime, Form.Oval(0, -190, 112, 80)),
            Bloom(Pink, Honey).At(0, 0, 0.42f).Strewn(-66, -170, 0, -240, 70, -180), Bloom(Snow, Honey).At(4, -146, 0.36f),
            Frond(Lime).At(10, -30, 0.5f, 60)
        ]),
        // The Ram's Dream
        new(104, g => [Shaft(Lilac, g), Cloud(Lilac).At(0, -84, 0.85f), Sheep(Snow).At(0, -170, 1.1f), RamHorn.At(40, -206, 0.86f).Paired()]),
        // The Moon's Own Broom
        new(105, g =>
        [
            Shaft(Silver, g),
            Solid(Moon,
                Form.Blob(-30, -100, -30, -100, -90, -190, -40, -270, 40, -316, 40, -316, 30, -270, 100, -250, 100, -250, 84, -170, 30, -100, 30,
                    -100),
                Line(Denim, 5, 0, -100, -6, -190, 20, -290).Fanned(5, 9), Stars.At(0, -200, 0.5f)),
            Crescent(Candle).At(0, -100, 0.7f, -90)
        ]),
        // The Rose with the Grudge
        new(106, g =>
        [
            All(Spike(Scarlet).At(10, 0, 0.8f, 70), Spike(Scarlet).At(-10, 44, 0.8f, -70)).Strewn(0, -50, 0, 30, 0, 210), Shaft(Leaf, g),
            Frond(Leaf).At(0, -90, 0.85f, 72).Paired(), Rosebud.At(0, -180, 1.1f), Eyes(Scarlet, 30, 19, 22).At(0, -130)
        ]),
        // Midnight's Messenger
        new(107, g =>
        [
            Shaft(Dusk, g), Ball(Candle, 0, -180, 104), Wing(Dusk).At(20, -170, 0.8f, -14), Bird(Dusk, Night).At(0, -160, 1.05f),
            Emblem(Sign.Mail).At(-122, -164, 0.42f, -20)
        ])
    ];

    /// <summary>
    /// Builds the stick from back to front: the rod, the cloth binding, then a ball on the rod's
    /// last point, 0, 276, where it covers the lower end. The middle points, at x 7 and -5, give
    /// the wood a slight bend. Only the wood is the caller's choice; binding and ball follow the
    /// grade, so a head in fixed colours still changes with it. Smaller y is higher, and the rod
    /// stops at -130, so a head must reach down past that: the ball of radius 98 at -180 ends at
    /// -82. Anything meant to show behind the stick, like the rose's thorns, goes before this call.
    /// </summary>
    private static Layer Shaft(Tone wood, Grade g) => All(Rod(wood, 21, 0, -130, 7, -30, -5, 130, 0, 276),
        ink => ink.Wrapping(84, 176, 26, g.Cloth, 21, 3.6f), Ball(g.Fitting, 0, 276, 27));

    /// <summary>
    /// Gives only the right half of the outline, from the centre line at the top out to 38, in to
    /// 24 and back to the centre; Twin supplies the left, so the collar is 76 wide above and 48
    /// below. The first and last points must stay at x 0 for the halves to meet, and the points
    /// given twice keep the corners from being rounded. It spans y -92 to -44, over the upper
    /// shaft, so it has to follow Shaft in a list. Put last, it covers the foot of the head; Old
    /// Billy and the lamp come after it and overlap it instead.
    /// </summary>
    private static Layer Collar(Grade g) => Twin(g.Fitting, 0, -92, 38, -90, 38, -90, 24, -46, 24, -46, 0, -44);
}
