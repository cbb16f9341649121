/*
 * Composes amulets and rings from small layers, each design being a number and a function that
 * receives a Grade and returns what to paint. Most designs wrap their ornament in a shared mount,
 * Necklace, Beads or Links for amulets and Ring, Signet or Braid for rings, and the mount enlarges
 * it and puts it in place. Inside a mount, coordinates are centred on the ornament; outside, they
 * are those of the whole picture, so moving a layer in or out of the brackets changes its size and
 * position. Layers are listed from back to front.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>What the shop has on every day. Dyes change the cord, the stone and the cloth.</summary>
internal static partial class JewelDesigns
{
    /// <summary>
    /// Numbers run from 1 without gaps. Best Garlic and Mayor's Badge call Necklace with the cord
    /// alone and then Pendant themselves, because the pieces strung along Neck must lie over the
    /// cord, under the pendant and at full-picture scale; inside Necklace they would be enlarged by
    /// 1.45 and shifted down 110. The order of calls matters within a piece too: Spike(Gold).At(0,
    /// -84, 0.8f).Around(12) moves the spike 84 up and then repeats it every 30 degrees round 0, 0,
    /// which makes a star. With Around first, the spikes would turn on one spot and move as a
    /// bunch.
    /// </summary>
    public static readonly Design[] EverydayAmulets =
    [
        // Garlic Bulb
        new(1, g => [Necklace(g.Cloth, Taper(Lime, 13, 0, -70, 16, -110, 44, -124), Garlic(Linen).At(0, 6, 1.1f), Roots.At(0, 96),
            Ribbon(g.Gem).At(0, -40, 0.6f))]),
        // Button with a Stone
        new(2, g =>
        [
            Necklace(g.Cloth, Ball(g.Cloth.Lighter(0.4f), 0, 0, 96), Hoop(g.Cloth, 0, 0, 72, 72, 5), Dot(Hollow, 36, 36, 13).Paired().Flipped(),
                Line(Cream, 8, -36, -36, 36, 36), Gem(g.Gem, 0, 0, 44), Taper(Silver, 9, 36, 36, 128, 92))
        ]),
        // Boiled Sweet
        new(3, g => [Necklace(g.Cloth, Sweet(g.Gem))]),
        // Wooden Heart
        new(4, g => [Necklace(g.Cloth, Solid(Pine, Oddments.Heart(90), Planks(Pine)), Stud(g.Gem, 16))]),
        // Half a Moon: the other half is missing
        new(5, g =>
        [
            Beads(g.Cloth, Solid(Moon, Form.Poly(20, -100, -40, -88, -86, -44, -100, 10, -84, 62, -40, 96, 16, 104, -8, 66, 24, 36, -6, 4, 26,
                -28, 0, -62),
                    Oval(Shade(Moon, 0.4f), 0, 0, 20, 16).Strewn(-60, 46, -16, 80, -20, -84)),
                Eye(g.Gem, Moon, 20, 0.4f).At(-40, -20), Line(null, 7, -56, 22, -36, 34, -14, 28), Twinkle(g.Gem).At(76, 20, 0.3f))
        ]),
        // Evil Eye
        new(6, g =>
        [
            Necklace(g.Cloth, Spike(Soot).At(0, -62, 0.8f).Fanned(7, 24), Blob(g.Metal, -130, 0, -130, 0, -50, -72, 50, -72, 130, 0, 130, 0, 50,
                72, -50, 72), Eye(g.Gem, g.Metal, 60, 0.34f, true))
        ]),
        // Locked Locket
        new(7, g =>
        [
            Links(g.Fitting, Plated(g.Metal, Form.Oval(0, 6, 84, 98)), Chain(g.Fitting, 7, -92, -40, 92, 60),
                Chain(g.Fitting, 7, 92, -40, -92, 60), Ball(g.Gem, 0, 8, 44), Keyhole.At(0, 8))
        ]),
        // Better Garlic: there is more of it
        new(8, g => [Necklace(g.Cloth, Garlic(Linen).At(0, 24, 0.8f).Fanned(3, 58).At(0, -20), Roots.At(0, 70), Ribbon(g.Gem).At(0, -56, 0.7f))]),
        // Medal for Trying
        new(9, g =>
        [
            Necklace(g.Cloth, Poly(g.Gem, 6, 40, 66, 34, 84, 130, 52, 110, 28, 136).Paired(), Woolly(Bronze, Form.Oval(0, 0, 84, 84)),
                Ball(Ochre, 0, 0, 62), Dozing)
        ]),
        // Cough Drop, with a scarf
        new(10, g =>
        [
            Beads(Lime, Drop(g.Gem).At(0, 10, 1.1f), Eyes(g.Gem, 24, 17, -14).At(0, 24), Oval(Hollow, 0, 62, 13, 10),
                Box(g.Cloth.Lighter(0.8f), 20, 84, 56, 150).At(0, 0, 1, -8), Rod(g.Cloth.Lighter(0.8f), 19, -76, 82, 0, 108, 76, 82))
        ]),
        // Iron Heart
        new(11, g =>
        [
            Links(Iron, Plated(g.Metal, Oddments.Heart(104)), Stud(g.Fitting, 10).Strewn(84, -36, 46, -74, 66, 20, 30, 62).Paired(),
                Box(g.Fitting, -64, -20, 64, 20), Stud(g.Metal, 9).At(44, 0).Paired(), Keyhole.At(0, 0, 0.6f))
        ]),
        // Waning Moon: it has brought a lamp
        new(12, g =>
        [
            Beads(g.Metal, Crescent(Candle).At(0, 0, 1.1f), Dozing.At(-56, 6, 0.55f), Line(null, 5, 36, -90, 60, -20),
                Lamp.At(62, 34, 0.5f), Gem(g.Gem, 62, 84, 13))
        ]),
        // Other Evil Eye: it has found a monocle
        new(13, g =>
        [
            Links(Gold, Ball(g.Cloth, 0, 0, 94), Eye(g.Gem, g.Cloth, 66, 0.2f), Hoop(Gold, 0, 0, 76, 76, 13), Chain(Gold, 3, 76, 20, 112, 120),
                Taper(Soot, 18, 10, -84, -60, -104, -116, -76))
        ]),
        // Biscuit Tin
        new(14, g =>
        [
            Links(g.Metal, All(Woolly(Ochre, Form.Oval(0, 0, 42, 42)), Dot(Bog, 0, 0, 6).Strewn(-16, -10, 12, -18, 4, 12)).Strewn(-46, -40, 46,
                -44, 0, -62), Solid(g.Gem, Form.Box(-94, -20, 94, 96, 16), Stripes(Fade(Cream, 0.5f), 44, 90)), Box(g.Metal, -104, -34, 104, -6),
                Heart(Cream).At(0, 42, 0.34f))
        ]),
        // Best Garlic: one wears it all round
        new(15, g =>
        [
            Necklace(g.Cloth), Garlic(Linen).At(0, 0, 0.42f).Along(Neck, 11),
            Pendant([Spike(Gold).At(0, -84, 0.8f).Around(12), Ball(g.Cloth, 0, 0, 92), Garlic(Snow).At(0, 4, 0.8f)])
        ]),
        // Mayor's Badge
        new(16, g =>
        [
            Necklace(g.Cloth), Box(Gold, -26, -22, 26, 22).Along(Neck, 10),
            Pendant([Poly(g.Cloth, 10, 40, 70, 30, 84, 134, 46, 108, 20, 136).Paired(), Twinkle(Gold).At(0, 0, 1.1f, 45),
                Twinkle(Gold).At(0, 0, 1.15f), Ball(g.Cloth, 0, 0, 60), Emblem(Sign.Town).At(0, -2, 0.46f)])
        ]),
        // Grandma's Amber, and what she was knitting
        new(17, g =>
        [
            Beads(Snow, All(Rod(Pine, 7, -110, 110, 96, -60), Ball(g.Cloth, -114, 114, 17)).Paired(), Woolly(Gold, Form.Oval(0, 4, 84, 100)),
                Oval(Dyed(Ember, g, 0.1f), 0, 4, 62, 78), Shine.At(0, 4, 0.8f))
        ]),
        // Tin Heart: opened with a key
        new(18, g =>
        [
            Links(Silver, Solid(g.Gem, Oddments.Heart(106)), Solid(Silver, Oddments.Heart(84),
                Line(Steel, 6, -100, 0, 100, 0).Strewn(0, -50, 0, -20, 0, 10, 0, 40)),
                Oval(Silver, 0, 0, 64, 24).At(34, -54, 1, 28), Hoop(Gold, 108, -70, 20, 20, 10), Rod(Gold, 8, 50, -50, 92, -64))
        ]),
        // Silver Moon
        new(19, g =>
        [
            Links(Silver, Spike(g.Gem).At(0, -88, 0.9f).Around(14), Ball(Moon, 0, 0, 96),
                Oval(Shade(Moon, 0.4f), 0, 0, 17, 13).Strewn(-44, 50, 46, -52, 58, 34), Eye(g.Gem, Moon, 21, 0.45f).At(30, -12).Paired(),
                Smile.At(0, 40, 0.8f), Hoop(g.Cloth.Lighter(0.5f), 0, 0, 94, 94, 14))
        ]),
        // Wide-Awake Eye, and why it is
        new(20, g =>
        [
            Necklace(g.Cloth, Spike(Gold).At(0, -88, 0.9f).Around(16), Ball(g.Metal, 0, 0, 92), Eye(g.Gem, g.Metal, 78, 0),
                Line(Scarlet, 4, 44, 30, 56, 34, 66, 24).Paired(), Thing(Belongings.Teacup).At(70, 80, 0.5f))
        ]),
        // Jewel Box
        new(21, g =>
        [
            Links(Gold, Poly(g.Cloth.Darker(0.5f), -96, -14, 96, -14, 110, -90, -110, -90), Gem(g.Gem, 0, -24, 38), Gem(Frost, 52, -16, 28),
                Gem(Pink, -52, -16, 30),
                Box(g.Cloth, -100, 0, 100, 96), Box(Gold, -108, -8, 108, 16), Ball(Snow, 0, 0, 12).Along(Form.Line(60, 0, 84, 60, 124, 84), 5),
                Box(Gold, -26, 6, 26, 60), Keyhole.At(0, 34, 0.5f))
        ])
    ];

    /// <summary>
    /// Piece of String and Nail Ring use no mount: they draw a Hoop round 0, 70 with radius 136, so
    /// its top is at 70 - 136 = -66, and the bow or the nail's ends are placed there in
    /// full-picture units. The rest go through Ring, Signet or Braid, which raise and enlarge the
    /// setting. In Clover Ring the heart is moved 56 up and repeated four times, 90 degrees apart;
    /// then the whole is lifted by 14 and turned by 45, so the gem at 0, -14 sits in its centre.
    /// Pirate's Signet passes bare ink lambdas, which serve as layers too.
    /// </summary>
    public static readonly Design[] EverydayRings =
    [
        // Piece of String
        new(1, g => [Hoop(g.Cloth.Lighter(0.5f), 0, 70, 136, 136, 22), Ribbon(g.Cloth.Lighter(0.5f)).At(0, -70, 1.4f)]),
        // Three-Berry Ring
        new(2, g => [Ring(g.Metal, Sprig(Leaf).At(0, 20, 0.7f), Berries(g.Gem).At(0, 10, 0.8f))]),
        // Prize Ring
        new(3, g => [Ring(g.Metal, Emblem(Sign.HallOfFame).At(0, -20, 0.95f), Ribbon(g.Gem).At(0, 56, 0.6f))]),
        // Gargoyle Ring: it spouts
        new(4, g =>
        [
            Ring(g.Metal, BatWing(g.Cloth).At(30, 30, 0.56f).Paired(), Bear(Stone).At(0, 0, 0.9f),
                Taper(Bone, 17, 36, -60, 60, -100, 96, -110).Paired(), Blob(Arcane, -14, 40, 14, 40, 18, 90, 0, 130, -18, 90))
        ]),
        // Nail Ring
        new(5, g =>
        [
            Hoop(g.Metal, 0, 70, 136, 136, 34), Taper(g.Metal, 20, -50, -56, 60, -80, 170, -160), Rod(g.Metal, 18, 50, -56, -60, -80, -120, -130),
            Oval(g.Metal, 0, 0, 56, 20).At(-126, -136, 1, -48)
        ]),
        // Family Ring: two large stones and their little ones
        new(6, g =>
        [
            Braid(g.Metal, Gem(g.Gem, 0, 0, 58, 1.3f).At(-52, -34), Gem(Mix(g.Gem, Cream, 0.4f), 0, 0, 52, 1.2f).At(54, -28),
                Eyes(g.Gem, 17, 12, 8).At(-52, -36), Eyes(g.Gem, 16, 12).At(54, -30), Gem(g.Gem, 0, 0, 26).Strewn(-52, 46, 2, 36, 54, 46))
        ]),
        // Pirate's Signet
        new(7, g =>
        [
            Signet(g.Metal, ink => ink.LongBone(10, -96, 70, 96, -10), ink => ink.LongBone(10, 96, 70, -96, -10), Skull.At(0, 6, 0.85f),
                Worn(Hats.Bicorne).At(0, -44, 0.72f))
        ]),
        // Listening Ring
        new(8, g =>
        [
            Ring(g.Metal, Blob(Flesh, -30, 70, -66, 10, -70, -70, 0, -116, 70, -80, 66, -10, 30, 30, 10, 74),
                Line(null, 8, -34, -20, -36, -60, 0, -80, 36, -58, 30, -20, 0, 4),
                Line(null, 7, -14, -34, 8, -40, 4, -10, -16, 20), Gem(g.Gem, -10, 88, 24))
        ]),
        // Nutcracker Ring
        new(9, g =>
        [
            Signet(g.Metal, Box(g.Cloth, -70, -80, 70, 70, 20), Eyes(g.Cloth, 30, 19, 10).At(0, -44), Box(Hollow, -56, -14, 56, 60),
                Box(Snow, -17, -12, 17, 6, 3).Strewn(-34, 0, 0, 0, 34, 0, -34, 52, 0, 52, 34, 52), Ball(Oak, 0, 24, 25), Crown.At(0, -84, 0.64f))
        ]),
        // Engagement Ring: he was asked first
        new(10, g =>
        [
            Ring(g.Fitting, Solid(g.Gem, Oddments.Heart(100), Stain(Mix(g.Gem, Cream, 0.45f), Form.Poly(-100, -100, 0, -100, 0, 0, -60, 0)),
                Stain(Mix(g.Gem, Wine, 0.4f), Form.Poly(0, 0, 100, -20, 0, 120)), Shine), Twinkle(Snow).At(84, -70, 0.4f),
                Gem(Frost, 70, 62, 24).Paired())
        ]),
        // Clover Ring
        new(11, g => [Braid(Dyed(Brass, g, 0.6f), Heart(Lime).At(0, -56, 0.56f).Around(4).At(0, -14, 1, 45), Gem(g.Gem, 0, -14, 22))]),
        // Talking Ring
        new(12, g => [Ring(g.Fitting, Oval(g.Gem, 0, 0, 100, 70), Grin.At(0, 0, 1.25f))]),
        // Vine Ring
        new(13, g => [Braid(g.Fitting, Frond(g.Cloth).Fanned(2, 120).At(0, 0, 0.75f), Grapes.At(0, -10, 0.85f))]),
        // Aunt's Ring: her portrait
        new(14, g =>
        [
            Ring(g.Fitting, Woolly(g.Fitting, Form.Oval(0, -10, 92, 104)), Oval(g.Cloth, 0, -10, 74, 86), Ball(Silver, 0, -74, 24),
                Woolly(Silver, Form.Oval(0, -26, 50, 46)),
                Oval(Flesh, 0, -6, 38, 44), Eyes(Flesh, 17, 11, 10).At(0, -12), Hoop(Gold, 17, -12, 15, 15, 4).Paired(),
                Line(null, 5, -13, 20, 0, 16, 13, 20), Ball(Snow, 0, 0, 9).Along(Form.Line(-40, 40, 0, 54, 40, 40), 6))
        ]),
        // Mushroom Signet
        new(15, g =>
        [
            Signet(g.Fitting, Plated(g.Metal, Form.Oval(0, 0, 112, 92)), Hoop(g.Fitting, 0, 0, 108, 88, 10), Emblem(Sign.Mushroom).At(0, 0, 0.66f))
        ]),
        // Chairman's Ring
        new(16, g =>
        [
            Signet(g.Fitting, Box(g.Fitting, -74, -124, 74, 40, 34), Solid(g.Cloth, Form.Box(-56, -106, 56, 30, 26)),
                Stud(Gold, 8).Strewn(0, -64, -28, -28, 28, -28),
                Box(g.Cloth.Lighter(0.3f), -70, 14, 70, 60, 14), Box(g.Fitting, 66, -24, 106, 76, 16).Paired(), Gem(g.Gem, 0, -122, 20))
        ])
    ];

    /// <summary>
    /// One root starting at 0, 0 is repeated five times at 24 degrees, so the tuft spreads over 96
    /// degrees and At places the point where the roots meet. That point has to fall just inside the
    /// bulb. Garlic Bulb draws its garlic at y = 6 with scale 1.1, so the foot is at 84 * 1.1 + 6 =
    /// 98.4 and the roots start at 96. In Better Garlic the middle bulb ends at 84 * 0.8 + 24 - 20
    /// = 71.2 and the roots start at 70. Resize or move a bulb and this number has to follow.
    /// </summary>
    private static Layer Roots => Line(Ochre, 5, 0, 0, 3, 16, 0, 30).Fanned(5, 24);
}
