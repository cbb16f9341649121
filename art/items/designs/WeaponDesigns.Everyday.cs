/*
 * Draws the plainer weapons, numbered from 1 to 30, as functions that turn a grade into a list of
 * layers. Axes, clubs and other things on a stick begin with Haft, so that the head is painted
 * over it; swords paint the blade first and Hilt later, so that the grip lies on top. Haft, Hilt,
 * Guard, Blade, Bit and Tally are shared with the other weapon table of this class, so a change to
 * one of them shows in both tables. The grade supplies metal, cloth, fittings and gem, and colours
 * named outright stay the same at all grades.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What a smith can forge in a day. The pan and the flail are the common shapes that monsters carry too.</summary>
internal static partial class WeaponDesigns
{
    /// <summary>
    /// The numbers skip 12 and 18, so they can't serve as positions: 13 stands at index 11 and 30
    /// at index 27. Tipsy Blade has neither Haft nor Hilt, because its bottle is the grip. Letter
    /// Opener paints its blade twice: the envelope covers the first, then a shorter blade with the
    /// same tip, ending at y = -120, goes over the envelope, so the steel seems to pass through it.
    /// Split Decision repeats one list of points for both halves and flips the second with
    /// Stretched(-1, 1), so the two lists must be changed together.
    /// </summary>
    public static readonly Design[] Everyday =
    [
        // Carved Turnip
        new(1, g =>
        [
            Haft(g), Sprig(Lime).At(0, -210, 0.6f),
            Solid(Linen, Mirrored(0, -226, 80, -200, 88, -120, 30, -66, 0, -24, 0, -24),
                Stain(Mix(g.Gem, Lilac, 0.25f), Form.Oval(0, -226, 120, 60))),
            Glare(Hollow).At(0, -146, 0.9f), Grin.At(0, -100, 0.6f)
        ]),
        // Hedgehog on a Stick
        new(2, g =>
        [
            Haft(g), Solid(Oak, Form.Oval(8, -150, 78, 72).Tufts(1, 26, 34)),
            Blob(Parchment, -20, -176, -4, -120, -40, -92, -124, -116, -70, -160),
            Orb(g.Gem).At(50, -214, 0.38f), Frond(Lime).At(54, -240, 0.2f, 30), Ball(Soot, -122, -118, 13),
            Eye(Walnut, Parchment, 16, 0.45f).At(-50, -142)
        ]),
        // Thumb Finder: it has found one
        new(3, g =>
        [
            Haft(g), All(Box(Mix(Flesh, Scarlet, 0.5f), -28, -50, 28, 60, 27), Box(Pink, -16, -40, 16, -4, 12),
                Box(Snow, -31, 16, 31, 44, 4)).At(104, -66, 1, 180),
            Box(Pine, -130, -210, 130, -104, 14), Box(g.Metal, 70, -218, 96, -96, 4).Paired(), Box(g.Cloth, -34, -216, 34, -98),
            Line(Candle, 9, 0, -50, 0, -74).Fanned(3, 34).At(130, -66, 1, 110)
        ]),
        // Studded Cudgel
        new(4, g =>
        [
            Haft(g), Solid(Dyed(Walnut, g), Mirrored(0, -270, 70, -236, 78, -160, 50, -70, 22, -10, 0, -10)),
            Stud(g.Metal, 15).Strewn(0, -230, -38, -196, 38, -196, 0, -164, -42, -132, 42, -132, 0, -100, -24, -66, 24, -66)
        ]),
        // Splinter Sword
        new(5, g =>
        [
            Poly(Dyed(Pine, g), -40, 120, -44, -60, -74, -96, -42, -100, -40, -220, -8, -270, 6, -220, 34, -296, 42, -150, 78, -190, 44, -90, 40,
                120),
            Line(Oak, 6, -14, 100, -10, -180).Strewn(0, 0, 28, 10), Line(null, 6, 16, -230, 4, -130, 10, -60),
            Stud(Iron, 10).Strewn(-16, -40, 20, 50), Hilt(g), Box(Oak, -86, 96, 86, 128, 5).At(0, 0, 1, -3), Rod(g.Cloth, 9, -30, 92, 30, 132)
        ]),
        // Big Butter Knife
        new(6, g =>
        [
            Plated(g.Metal, Form.Blob(-36, 130, -36, 130, -44, -100, -60, -200, -20, -286, 50, -276, 66, -180, 34, -60, 34, 130, 34, 130)),
            Hilt(g), Blob(Honey, -48, -150, -34, -230, 34, -244, 62, -190, 40, -130, 4, -150, -10, -116, -34, -120), Shine.At(10, -186, 0.5f),
            Box(g.Fitting, -44, 106, 44, 134)
        ]),
        // Flint Hatchet
        new(7, g =>
        [
            Haft(g), Solid(Slate, Form.Poly(-70, -170, -20, -204, 70, -220, 150, -240, 178, -150, 146, -40, 70, -90, -20, -108),
                    Poly(Stone, 70, -220, 150, -240, 178, -150, 110, -150), Poly(Iron, 110, -150, 178, -150, 146, -40, 70, -90)),
            Rod(g.Gem, 10, -34, -206, 34, -100).Strewn(0, 0, 0, 20, 0, -20), Rod(g.Gem, 10, 34, -206, -34, -100)
        ]),
        // Rusty Argument: an exclamation
        new(8, g =>
        [
            Plated(Mix(g.Metal.Base, Rust, 0.45f), Exclamation), Splash(Rust).Strewn(-10, -190, 24, -90, -8, 0), Dot(Hollow, 22, -214, 11),
            Dot(Hollow, -24, -70, 8), Hilt(g), Ball(Mix(g.Metal.Base, Rust, 0.45f), 0, 104, 44)
        ]),
        // Paperweight, and what it weighs down
        new(9, g =>
        [
            Haft(g), Box(Cream, -66, -50, 66, 50, 3).At(-60, -110, 1, -30), Box(Parchment, -66, -50, 66, 50, 3).At(66, -100, 1, 24),
            Line(Slate, 6, 30, -70, 96, -40).Strewn(4, -14, 0, 6), Hoop(g.Metal, 0, -250, 28, 28, 14),
            Plated(g.Metal, Mirrored(0, -232, 60, -232, 60, -232, 106, -84, 106, -84, 0, -84)),
            Line(g.Cloth.Base, 12, -24, -150, 0, -190, 0, -190, 0, -110)
        ]),
        // Firewood Chopper, with firewood
        new(10, g =>
        [
            Haft(g), Bit(g.Metal, -30, -176, 40, -180, 120, -226, 120, -226, 150, -140, 120, -40, 120, -40, 40, -100, -30, -106),
            Box(g.Metal, -66, -176, -20, -106),
            All(Box(Oak, -96, -36, 70, 36, 12), Oval(Pine, 74, 0, 22, 38), Hoop(Oak, 74, 0, 9, 18, 3), Line(Bog, 6, -80, -10, 20, -8)).At(140,
                -136, 0.86f, 84)
        ]),
        // Pirate's Leftover: a shark had the rest
        new(11, g =>
        [
            Plated(g.Metal, Form.Blob(-30, 120, -30, 120, -6, -60, -34, -180, -110, -270, -110, -270, -16, -252, 20, -200, 20, -200, 44, -190, 30,
                -160, 30, -160, 56, -148, 44, -116, 44, -116, 62, -96, 58, 0, 34, 120, 34, 120)),
            Hilt(g), Hoop(g.Fitting, 40, 172, 44, 66, 18), Ball(g.Cloth, 0, 108, 46), Skull.At(0, 108, 0.42f),
            Rod(Scarlet, 11, 0, 270, -40, 296, -50, 250)
        ]),
        // Grandfather's Axe: a bearded one
        new(13, g =>
        [
            Haft(g), Furry(Snow, Form.Blob(30, -110, 150, -110, 140, -10, 90, 56, 40, -10)),
            Bit(g.Metal, -30, -190, 50, -200, 130, -240, 130, -240, 166, -160, 150, -84, 150, -84, -30, -96), Box(g.Metal, -70, -186, -24, -100),
            Eyes(g.Metal, 30, 17, 8).At(84, -168), Hoop(Gold, 30, 0, 24, 24, 6).Paired().At(84, -168),
            Oval(Snow, 30, 0, 34, 15).At(0, 0, 1, 12).Paired().At(86, -122)
        ]),
        // Thigh of Somebody: his garter is still on it
        new(14, g =>
        [
            Haft(g), Solid(Bone, Mirrored(0, -220, 36, -262, 96, -240, 94, -176, 44, -140, 28, -60, 34, 0, 0, 6)),
            Woolly(g.Gem, Form.Box(-46, -96, 46, -52, 12)), Ribbon(g.Gem).At(0, -70, 0.5f)
        ]),
        // Butcher's Best, and his second best
        new(15, g =>
        [
            Solid(g.Metal.Lighter(0.8f), Form.Poly(-46, 100, -50, -270, 90, -286, 104, 40, 40, 60, 40, 100),
                Plated(g.Metal, Form.Poly(-80, 120, -80, -300, 64, -300, 78, 120))),
            Dot(Hollow, -16, -228, 15), Splash(Wine).At(60, -100, 0.9f), Hilt(g), Box(g.Fitting, -66, 92, 60, 124),
            Oval(Brick, 0, 0, 34, 19).Along(Form.Line(-60, 110, -100, 150, -90, 220), 3)
        ]),
        // Barn Cleaver
        new(16, g =>
        [
            Haft(g), Poly(g.Metal.Lighter(0.6f), 120, -232, 186, -150, 120, -46),
            Solid(Mix(g.Cloth.Base, Brick, 0.6f), Form.Poly(-40, -220, 134, -244, 134, -40, -40, -72)),
            Line(Snow, 13, -20, -90, 116, -220), Line(Snow, 13, -40, -206, 134, -226).Strewn(0, 0, 0, 146),
            Box(g.Fitting, -52, -232, -20, -60), Rod(Ochre, 6, -30, -54, -70, -10).Strewn(0, 0, 20, 10, 40, 0)
        ]),
        // Tipsy Blade: it grew out of a bottle
        new(17, g =>
        [
            Plated(g.Metal, Form.Blob(-34, 110, -34, 110, -10, 40, -60, -30, -14, -110, -56, -180, -20, -240, 10, -320, 10, -320, 44, -240, 14,
                -180, 62, -110, 14, -30, 56, 40, 34, 110, 34, 110)),
            Twin(Leaf, 0, 84, 18, 84, 20, 130, 46, 168, 46, 262, 46, 262, 0, 270), Box(g.Fitting, -30, 92, 30, 118),
            Box(g.Cloth.Lighter(0.6f), -44, 184, 44, 238, 3), Shine.At(0, 176, 0.3f), Orb(g.Gem).At(0, 0, 0.13f).Strewn(80, -40, -84, -110, 74, -190)
        ]),
        // Captain's Sword, with the captain's wheel
        new(19, g =>
        [
            Blade(g.Metal, 0, -320, 0, -320, 46, -250, 46, -250, 38, 100), Hilt(g),
            All(Box(Oak, -10, -104, 10, 0), Ball(Oak, 0, -104, 14)).Around(8).At(0, 80, 0.95f),
            Hoop(Walnut, 0, 80, 64, 64, 24), Ball(g.Fitting, 0, 80, 27), Gem(g.Gem, 0, 80, 17)
        ]),
        // Lumber Licence
        new(20, g =>
        [
            Haft(g), Bit(g.Metal, -30, -196, 60, -206, 146, -236, 146, -236, 170, -60, 170, -60, 60, -20, 20, -110, -30, -112),
            Box(g.Fitting, -60, -190, 10, -112),
            All(Box(Cream, -44, -56, 44, 56, 3), Line(Slate, 6, -28, -36, 28, -36).Strewn(0, 0, 0, 18), Emblem(Sign.Wood).At(-12, 24, 0.26f),
                Ball(Scarlet, 28, 40, 13)).At(96, -116, 1, 10),
            Stud(Gold, 10).At(100, -168)
        ]),
        // Bread Saw
        new(21, g =>
        [
            Solid(g.Metal, Form.Poly(-38, 110, -40, -240, 10, -310, 40, -270, 66, -240, 40, -216, 66, -190, 40, -166, 66, -140, 40, -116, 66, -90,
                40, -66, 66, -40, 40, -16, 66, 10, 40, 36, 40, 110), Line(g.Metal.Light, 15, -24, 100, -24, -240)),
            Solid(Ochre, Form.Oval(0, 10, 124, 62), Line(Cream, 13, -20, -60, 10, 50).Strewn(-60, 20, 0, 20, 60, 20)), Hilt(g),
            Box(g.Fitting, -50, 98, 50, 126)
        ]),
        // Letter Opener
        new(22, g =>
        [
            Blade(g.Metal, 0, -330, 0, -330, 40, -190, 46, 100), Emblem(Sign.Mail).At(4, -70, 1.15f, -14),
            Blade(g.Metal, 0, -330, 0, -330, 40, -190, 41, -120), Hilt(g), Guard(g)
        ]),
        // Batwing Axe
        new(23, g => [Haft(g), BatWing(g.Metal).At(14, -90, 0.84f).Paired(), Ball(g.Fitting, 0, -150, 46), Bat(g.Cloth).At(0, -150, 0.9f)]),
        // Question Mark
        new(24, g =>
        [
            Plated(g.Metal, Form.Blob(-26, 66, -26, 66, -30, -40, 10, -110, 44, -170, 20, -222, -30, -214, -52, -160, -52, -160, -116, -172, -116,
                -172, -90, -270, 10, -306, 100, -250, 112, -160, 60, -80, 34, -20, 30, 66, 30, 66)),
            Hilt(g), Ball(g.Fitting, 0, 104, 44), Gem(g.Gem, 0, 104, 26)
        ]),
        // Gate Crasher: some of the gate is still there
        new(25, g =>
        [
            Haft(g), Bit(g.Metal, 0, -196, 70, -200, 130, -250, 130, -250, 166, -146, 130, -40, 130, -40, 70, -90, 0, -96).Paired(),
            All(Poly(Oak, -130, -26, -110, -8, -136, 20, 120, 26, 138, 4, 112, -6, 130, -30), Line(Bog, 5, -90, 0, 90, 4),
                Stud(Iron, 13).At(70, 0).Paired()).At(0, -92, 1, -18),
            Box(g.Fitting, -32, -210, 32, -130), Gem(g.Gem, 0, -170, 22)
        ]),
        // Master's Practice Sword: corked, for everybody's sake
        new(26, g =>
        [
            Blade(g.Metal, 0, -270, 44, -266, 44, -266, 50, 100), Tally.Strewn(-20, -150, -20, -90, -20, -30, 20, -120, 20, -60),
            Twin(Pine, 0, -318, 44, -312, 56, -240, 56, -240, 0, -236), Hilt(g), Guard(g)
        ]),
        // Bigger Butter Knife
        new(27, g =>
        [
            Plated(g.Metal, Form.Blob(-40, 130, -40, 130, -50, -80, -74, -180, -30, -300, 60, -290, 84, -170, 40, -40, 40, 130, 40, 130)), Hilt(g),
            Solid(Honey, Form.Poly(-70, -30, 70, -50, 76, 34, -64, 54), Line(Cream, 12, -50, -16, 56, -30)), Oval(Frost, 0, 66, 116, 25),
            Blob(Honey, -50, -190, -20, -250, 46, -250, 66, -180, 20, -160, -14, -176), Gem(g.Gem, 0, 108, 24)
        ]),
        // Split Decision
        new(28, g =>
        [
            Haft(g), Bit(g.Metal, 10, -196, 70, -190, 120, -260, 120, -260, 176, -150, 120, -34, 120, -34, 70, -96, 10, -96),
            Bit(g.Cloth.Lighter(0.5f), 10, -196, 70, -190, 120, -260, 120, -260, 176, -150, 120, -34, 120, -34, 70, -96, 10, -96).Stretched(-1, 1),
            Line(Leaf, 17, -30, 0, -8, 24, 32, -32).At(98, -146, 1, -45), Line(Scarlet, 17, -98, -190, -98, -106),
            Line(Scarlet, 17, -140, -148, -56, -148),
            Poly(g.Fitting, -30, -220, 34, -220, 8, -180, 26, -150, 0, -110, 18, -80, -30, -80), Gem(g.Gem, -10, -150, 16)
        ]),
        // Polished Argument
        new(29, g =>
        [
            Plated(g.Metal, Exclamation), Line(Snow, 13, -34, -230, -20, 0), Twinkle(Snow).At(46, -246, 0.46f), Hilt(g), Guard(g),
            Ball(g.Metal, 0, 104, 46), Gem(g.Gem, 0, 104, 28)
        ]),
        // Admiral's Leftover: he had many medals
        new(30, g =>
        [
            Plated(g.Metal, Form.Blob(-34, 120, -34, 120, -4, -60, -30, -190, -100, -290, -100, -290, 30, -220, 74, -90, 40, 120, 40, 120)),
            Line(Gold, 12, 22, 80, 44, -80, 14, -190),
            Hilt(g), Hoop(Gold, 44, 172, 46, 70, 19), Rod(Gold, 7, 0, 0, 0, 44).Along(Form.Line(-90, 130, 0, 142, 90, 130), 8),
            Oval(g.Cloth, 0, 108, 112, 32), Thing(Belongings.Anchor).At(0, 60, 0.6f)
        ])
    ];

    /// <summary>
    /// The stroke of an exclamation mark, given as its right half: 80 wide at y = -240 and
    /// narrowing to 30 at y = 56, where the repeated point makes a corner. The dot is not part of
    /// it. Both swords that use it add a ball at y = 104 themselves, and the one with a radius of
    /// 44 reaches up to y = 60, just where the stroke ends, so moving the foot opens a gap or
    /// buries it. As a property it builds a new form at each use, and so does not depend on the
    /// order in which the static fields of the class are set.
    /// </summary>
    private static Form Exclamation => Mirrored(0, -316, 66, -300, 80, -240, 30, 56, 30, 56, 0, 60);
}
