/*
 * Draws the pictures of the charms, which hang from a loop. A table pairs numbers with functions
 * that turn a grade into layers, and those functions pass their shapes to Charm, which puts the
 * loop and stem behind them and enlarges the lot. A layer is itself a function that is handed the
 * ink, so filling the table draws nothing; the shapes are made when an entry's function is called,
 * and painted when its layers run. Layers are painted in the order listed, so what comes later
 * covers what came before. Paw and Penny build bodies out of the same simple shapes.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>A charm is drawn round 0, 0, about 200 units large, and hangs from a loop above it.</summary>
internal static partial class TalismanDesigns
{
    /// <summary>
    /// Numbers run from 50 to 68 with a hue and from 100 to 107 without one, so a number is not a
    /// position: 100 stands at index 19. The grade reaches only the loop and stem, through Charm;
    /// the colours of the charm itself are fixed in its entry. The order of chained calls matters.
    /// Paired after At gives a copy on either side of x = 0, while Paired before At makes the pair
    /// first and moves it as one, like the Mouse King's spectacles. In The Eye of the Storm, i runs
    /// from 0 to 4, so the ovals widen from 22 at y = 110 to 106 at y = -50.
    /// </summary>
    public static readonly Design[] Table =
    [
        // The Wisdom Tooth
        new(50, Violet, g =>
        [
            Charm(g, Thing(Belongings.Tooth).At(0, -10, 1.25f), Eyes(Bone, 28, 15).At(0, -10), Hoop(Gold, 28, -10, 24, 24, 6).Paired(),
                Worn(Hats.Mortarboard).At(0, -56, 0.85f))
        ]),
        // The Eye of the Beholder
        new(51, Blue, g =>
        [
            Charm(g, Woolly(Gold, Form.Oval(0, 0, 100, 84)), Oval(Pink, 0, 0, 82, 66), Spike(Soot).At(0, -44, 0.5f).Fanned(5, 26),
                Eye(Azure, Pink, 50, 0.15f), Heart(Scarlet).At(-8, 4, 0.2f))
        ]),
        // The Black Clover
        new(52, Violet, g =>
        [
            Charm(g, Taper(Charcoal, 10, 0, 0, 20, 70, -10, 126), Heart(Charcoal).At(0, -52, 0.52f).Around(4).At(0, 0, 1, 45), Skull.At(0, 0, 0.3f))
        ]),
        // The Moaning Idol
        new(53, Green, g =>
        [
            Charm(g, Box(Stone, -74, 84, 74, 116), Box(Moss, -60, -90, 60, 92, 34), Eyes(Moss, 28, 19, -22).At(0, -40), Oval(Hollow, 0, 40, 22, 34),
                Oval(Moss, 62, 20, 20, 40).Paired(), Drop(Arcane).At(-40, 0, 0.16f))
        ]),
        // The Rabbit's Other Foot
        new(54, Golden, g => [Charm(g, Paw(Snow), Patch(Flesh).At(0, -30, 0.6f, 20), Emblem(Sign.Luck).At(66, -56, 0.4f))]),
        // The Phoenix Duster
        new(55, Red, g =>
        [
            Charm(g, Feather(Scarlet).At(0, 0, 0.75f, 180).Fanned(5, 22).At(0, -40), Feather(Candle).At(0, 0, 0.5f, 180).Fanned(3, 26).At(0, -40),
                Box(Gold, -18, -100, 18, -24))
        ]),
        // The Werewolf's Manicure
        new(56, Violet, g =>
        [
            Charm(g, Taper(Pink, 17, 0, 30, 6, 90, -12, 134).Fanned(4, 24), Furry(Slate, Form.Oval(0, -14, 70, 74)), Hoop(Gold, 30, 56, 18, 8, 7),
                Ribbon(Pink).At(0, -70, 0.55f))
        ]),
        // The Storm in a Bottle
        new(57, Blue, g =>
        [
            Charm(g,
                Flask(Denim, Wave.At(0, 70, 0.8f), Poly(Oak, -36, 22, 30, 6, 20, 32, -20, 42), Poly(Snow, -8, 12, -14, -34, 24, 2)).At(0, 0, 1.15f),
                Cloud(Slate).At(60, -50, 0.5f))
        ]),
        // The Gordian Earring
        new(58, Amber, g =>
        [
            Charm(g, Rod(Pumpkin, 10, -20, 40, -50, 80, -36, 124), Rod(Pumpkin, 10, 20, 40, 60, 70, 54, 110),
                Solid(Bronze, Form.Oval(0, -10, 78, 74), Rod(Pumpkin, 11, -90, 0, 0, 16, 90, 0).Strewn(0, -70, 0, -46, 0, -22, 0, 2, 0, 26),
                    Rod(Honey, 11, 0, -90, 16, 0, 0, 90).Strewn(-34, 0, -10, 0, 14, 0).At(0, -10, 1, 30)),
                Orb(Snow).At(-36, 124, 0.24f))
        ]),
        // The Wind-Up Mouse King
        new(59, Green, g =>
        [
            Charm(g, Taper(Pink, 8, 70, 60, 120, 50, 116, -10), Rod(Gold, 7, 30, 0, 50, -56),
                Hoop(Gold, 20, 0, 18, 14, 8).Paired().At(54, -66, 1, 20),
                Plated(Steel, Form.Blob(-116, 50, -116, 50, -40, -30, 50, -20, 90, 66, 0, 80)), Ball(Pink, -20, -16, 28), Ball(Soot, -114, 50, 10),
                Eye(Walnut, Steel, 13).At(-64, 20), Stud(Brass, 22).Strewn(-40, 84, 50, 84), Crown.At(-60, -14, 0.45f, -24))
        ]),
        // The Honest Die
        new(60, Golden, g => [Charm(g, Wing(Snow).At(50, 20, 0.5f).Paired(), Emblem(Sign.Dice).At(0, 20, 0.85f), Hoop(Candle, 0, -80, 56, 14, 8))]),
        // The Horse's Regret
        new(61, Red, g => [Charm(g, Emblem(Sign.Stable).At(0, 10, 1.1f), Horse(Oak, Bog).At(0, 26, 0.62f), Drop(Arcane).At(-24, 36, 0.14f))]),
        // The Last Bell
        new(62, Violet, g =>
        [
            Charm(g, Skull.At(0, 84, 0.36f), Plated(Dusk, Mirrored(0, -90, 48, -66, 62, 20, 96, 62, 96, 62, 0, 70)),
                Line(Candle, 8, -70, 36, 0, 46, 70, 36), Ribbon(Soot).At(0, -78, 0.55f))
        ]),
        // The Skeleton Key
        new(63, Blue, g =>
        [
            Charm(g, Box(Bone, 0, 0, 50, 16, 7).Strewn(0, 60, 0, 90), ink => ink.LongBone(11, 0, -10, 0, 116), Skull.At(0, -44, 0.6f))
        ]),
        // The Laughing Skull
        new(64, Amber, g =>
        [
            Charm(g, Box(Bone, -48, 20, 48, 116, 26), Twin(Bone, 0, -92, 70, -66, 80, 0, 50, 34, 0, 40),
                Twin(Hollow, 0, -26, 22, -10, 24, 14, 24, 14, 0, 4).At(34, -20, 1, -10).Paired(), Stain(Hollow, Form.Poly(0, 0, 10, 22, -10, 22)),
                Grin.At(0, 62, 0.8f), Worn(Hats.PartyHat).At(44, -70, 0.5f, 30))
        ]),
        // The Hour Too Late
        new(65, Green, g =>
        [
            Charm(g, Emblem(Sign.Hourglass).At(-20, 0, 0.95f), Oval(Lime, 50, 96, 58, 13), Rod(Lime, 14, 92, 92, 110, 56), Ball(Pumpkin, 46, 66, 34),
                Hoop(Rust, 46, 66, 14, 14, 3), Eyes(Lime, 13, 13, 8).At(112, 40))
        ]),
        // The Fly Agaric of Truth
        new(66, Red, g =>
        [
            Charm(g, Emblem(Sign.Mushroom).At(0, 10, 1.05f), Eye(Witch, Scarlet, 28).At(0, -34), Smile.At(0, 66, 0.5f),
                Twinkle(Fel).At(100, 60, 0.2f).Paired())
        ]),
        // The Egg of Somebody
        new(67, Green, g =>
        [
            Charm(g, Rod(Lime, 11, 26, 70, 40, 110, 70, 112).Paired(), Taper(Lime, 14, 50, 50, 104, 40, 110, -14), Emblem(Sign.Egg).At(0, 0, 0.9f),
                Poly(Hollow, -44, -6, -20, -26, 4, -14, 40, -26, 44, 6, 10, 18, -20, 8), Glare(Candle).At(0, -2, 0.55f))
        ]),
        // The Drumstick of Destiny
        new(68, Amber, g => [Charm(g, Thing(Belongings.Drum).At(0, 16, 0.95f), Emblem(Sign.Constitution).At(34, -50, 0.7f))]),
        // The Dragon's Sweet Tooth
        new(100, g =>
        [
            Charm(g, Solid(Snow, Form.Blob(-54, -80, -54, -80, 54, -80, 54, -80, 50, 30, -40, 130, -40, 130, -30, 30), Stripes(Scarlet, 50, -30)),
                Woolly(Pink, Form.Box(-60, -94, 60, -56, 14)), Orb(Scarlet).At(54, -96, 0.24f))
        ]),
        // The Eye of the Storm
        new(101, g =>
        [
            Charm(g, Each(5, i => Oval(i % 2 == 0 ? Steel : Moon, i % 2 * 14 - i * 2, 110 - i * 40, 22 + i * 21, 18 + i * 5)),
                Eye(Arcane, Steel, 36, 0.45f).At(0, -40))
        ]),
        // The Burning Bush, Pressed
        new(102, g =>
        [
            Charm(g, Box(Walnut, -92, -84, 92, 110), Box(Parchment, -74, -66, 74, 92, 3), Blaze.At(0, -20, 0.95f), Rod(Oak, 7, 0, 84, 0, 30),
                Cloud(Lime).At(0, 30, 0.55f))
        ]),
        // The Idol Who Believed in You
        new(103, g =>
        [
            Charm(g, All(Rod(Lime, 15, 50, 30, 96, 0, 104, -50), Ball(Lime, 104, -56, 22)).Paired(), Box(Gold, -70, 84, 70, 116),
                Box(Lime, -60, -90, 60, 92, 40), Eyes(Lime, 27, 21).At(0, -40), Smile.At(0, 4, 1.1f), Heart(Scarlet).At(0, 54, 0.26f))
        ]),
        // The Dreaming Paw
        new(104, g => [Charm(g, Paw(Lilac), Dozing.At(0, -30, 0.7f), Cloud(Snow).At(86, -50, 0.5f), Fish(Azure).At(86, -50, 0.26f))]),
        // The Angel's Moult
        new(105, g => [Charm(g, Wing(Snow).At(-40, -50, 1, 70), Feather(Snow).At(-70, 110, 0.4f, -30), Hoop(Candle, 0, -80, 66, 16, 9))]),
        // The Claw of First Blood
        new(106, g =>
        [
            Charm(g, Taper(Bone, 40, 0, -70, 36, 10, 10, 80, -56, 104), Taper(Scarlet, 19, 22, 62, -10, 92, -58, 104),
                Drop(Scarlet).At(-66, 130, 0.2f), Box(Gold, -50, -92, 50, -50), Gem(Scarlet, 0, -70, 22))
        ]),
        // The Night in a Bottle
        new(107, g => [Charm(g, Flask(Night, Stars.At(0, 20, 0.5f), Crescent(Candle).At(0, 34, 0.5f)).At(0, 0, 1.15f))])
    ];

    /// <summary>
    /// Shapes are given round 0, 0 and then enlarged 1.85 times and moved down by 40, so a charm
    /// that reaches from -100 to 100 ends up between y = -145 and y = 225. Loop and stem are not
    /// scaled and come first, which lets the charm cover the stem's lower end at y = 20. That end
    /// lies at about y = -11 in the charm's own units, since (20 - 40) / 1.85 is -10.8, so a charm
    /// with a gap at its upper middle would show the stem through it. The stem starts at -176,
    /// inside the loop's lower rim, so the two join.
    /// </summary>
    private static Layer Charm(Grade g, params Layer[] charm) =>
        All(Hoop(g.Fitting, 0, -206, 40, 40, 15), Box(g.Fitting, -14, -176, 14, 20), All(charm).At(0, 40, 1.85f));

    /// <summary>
    /// The marks are one short line at the top, repeated twenty times round 0, 0. It lies between
    /// 82 and 68 units from the middle of a disc with a radius of 88, so even with its width of 6
    /// it keeps clear of the rim. The line must stand off the centre before Around is applied, or
    /// the copies would cross in the middle like a star. Both tones come from the grade's metal, so
    /// the marks change along with the disc.
    /// </summary>
    private static Layer Penny(Grade g) => All(Solid(g.Metal, Form.Oval(0, 0, 88, 88)), Line(g.Metal.Dark, 6, 0, -82, 0, -68).Around(20));

    /// <summary>
    /// The paw points down: the three toes are one oval, made at 0, 0 so that the pairs given to
    /// Strewn are their positions, and they lie below the large pad at y = 46. Mirrored takes just
    /// the right half of the outline, which has to start and end on x = 0 to close. The gold cuff
    /// comes last because it hides the top edge of the fur, at y = -90, under a band from -98 to
    /// -68. Entries add their own details round y = -30, between the cuff and the pad, whose top is
    /// at y = 26.
    /// </summary>
    private static Layer Paw(Tone fur) => All(Furry(fur, Mirrored(0, -90, 36, -80, 44, 0, 66, 70, 0, 116)), Oval(Pink, 0, 46, 25, 20),
        Oval(Pink, 0, 0, 12, 14).Strewn(-36, 76, 0, 92, 36, 76), Box(Gold, -44, -98, 44, -68));
}
