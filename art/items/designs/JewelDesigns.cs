/*
 * Composes amulets and rings and holds the mounts that jewel designs are built on. An amulet
 * strings a cord, beads or links along Neck and gives its ornament to Pendant; a ring makes a band
 * along Finger and gives its ornament to Set, which adds a plate beneath it. Pendant and Set do
 * the enlarging and shifting, so a change to either moves the ornament of each design that goes
 * through it. The functions in the tables run only when given a Grade, and their layers are
 * painted from back to front.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Amulets and rings. A pendant or a setting is drawn round 0, 0, about 200 units large.</summary>
internal static partial class JewelDesigns
{
    /// <summary>
    /// Numbers run from 50 to 68 with a colour as second argument, and from 100 to 107 without one.
    /// None of these functions reads its g, so they return the same layers for each grade. Details
    /// nested in Solid may overrun its form: The Amber Nuisance has a stain of radii 90 by 104 in a
    /// body of 86 by 100, which leaves no bare edge. In The Mermaid's Tear, Inside sets such a
    /// limit for loose scales. The Safe's dial is one bar from the centre to 46 up, repeated six
    /// times, 60 degrees apart.
    /// </summary>
    public static readonly Design[] Amulets =
    [
        // The Vampire's Allergy
        new(50, Violet, g =>
        [
            Necklace(Wine, BatWing(Plum).At(30, 30, 0.55f).Paired(), Garlic(Snow), Eyes(Snow, 24, 17, 18).At(0, 6),
                Spike(Cream).At(16, 44, 0.4f, 180).Paired())
        ]),
        // The Sea Witch's Button
        new(51, Blue, g =>
        [
            Beads(Snow, Taper(Lilac, 17, 0, 50, 16, 100, -10, 130, 14, 150).Fanned(4, 44), Ball(Teal, 0, 0, 84), Hoop(Arcane, 0, 0, 62, 62, 4),
                Dot(Hollow, 22, 22, 12).Paired().Flipped())
        ]),
        // The Amber Nuisance
        new(52, Amber, g =>
        [
            Links(Gold,
                Solid(Ember, Form.Oval(0, 0, 86, 100), Bee.At(0, 14, 0.66f, 20), Stain(Fade(Honey, 0.35f), Form.Oval(0, 0, 90, 104)), Shine))
        ]),
        // The Frog's Heart
        new(53, Green, g =>
        [
            Beads(Lime, Rod(Lime, 12, 30, 50, 100, 60, 66, 104, 116, 120).Paired(), Heart(Lime), Eyes(Lime, 48, 25).At(0, -74),
                Smile.At(0, 0, 1.3f))
        ]),
        // The Moon's Toenail
        new(54, Golden, g => [Links(Silver, Crescent(Cream).At(0, 0, 1.1f, -70), Thing(Belongings.Scissors).At(20, -10, 0.5f, 40))]),
        // The Red Eye
        new(55, Red, g =>
        [
            Necklace(Charcoal, Oval(Plum, 0, 30, 84, 76), Ball(Rose, 0, 0, 84), Eye(Scarlet, Rose, 66, 0.5f),
                Line(Scarlet, 4, 34, 20, 48, 26, 58, 18).Paired())
        ]),
        // The Safe
        new(56, Violet, g =>
        [
            Links(Steel, Box(Iron, 44, 70, 76, 104).Paired(), Plated(Steel, Form.Box(-90, -84, 90, 88, 14)), Box(Iron, -68, -62, 68, 66),
                Box(Gold, -5, -46, 5, 0, 2).Around(6), Stud(Gold, 22))
        ]),
        // The Mermaid's Tear
        new(57, Blue, g =>
        [
            Beads(Pink, Frond(Teal).Fanned(2, 80).At(0, 70, 0.55f, 180), Drop(Arcane), Scales(Azure, 30).Inside(Form.Oval(0, 60, 56, 30)))
        ]),
        // The Miner's Lamp
        new(58, Amber, g => [Links(Iron, Spike(Candle).At(0, -70, 1).Around(8).At(0, 10), Lamp.At(0, 10))]),
        // The Poison Sweet
        new(59, Green, g => [Beads(Plum, Sweet(Fel), Skull.At(0, 0, 0.42f), Drop(Fel).At(20, 90, 0.26f))]),
        // The Pledge
        new(60, Golden, g =>
        [
            Necklace(Pink, Hoop(Gold, -36, 20, 54, 54, 17), Hoop(Silver, 36, 20, 54, 54, 17), Gem(Frost, -50, -44, 30),
                Box(Cream, -26, 0, 26, 66, 3).At(70, 60, 1, -24))
        ]),
        // The Bloody Sickle
        new(61, Red, g =>
        [
            Necklace(Ochre, Rod(Walnut, 15, 30, 60, 96, 116), Crescent(Silver).At(0, -10), Drop(Scarlet).At(0, 0, 0.26f).Strewn(40, -66, -50, 96))
        ]),
        // The Third Eye
        new(62, Violet, g =>
        [
            Beads(Lilac, Frond(Lilac).Fanned(5, 40).At(0, 0, 0.7f, 180), Ball(Plum, 0, 0, 70), Eye(Witch, Plum, 52, 0.4f),
                Hoop(Gold, 0, 0, 68, 68, 10), Shine.At(0, 0, 0.7f))
        ]),
        // The Blue Post Box
        new(63, Blue, g =>
        [
            Links(Gold, Box(Azure, -72, -84, 72, 104, 30), Box(Royal, -82, 84, 82, 112), Box(Hollow, -50, -44, 50, -20),
                Emblem(Sign.Mail).At(6, 6, 0.45f, 10))
        ]),
        // The Clove of Fate
        new(64, Amber, g => [Necklace(Leaf, Steam(Fel).At(90, 30, 0.7f, 20).Paired(), Garlic(Candle), Dozing.At(0, 24))]),
        // The Green Medal
        new(65, Green, g =>
        [
            Necklace(Lime, Ribbon(Leaf).At(0, 20, 1.15f), Woolly(Gold, Form.Oval(0, 0, 76, 76)), Ball(Leaf, 0, 0, 62),
                Emblem(Sign.Constitution).At(0, 0, 0.5f))
        ]),
        // The Golden Yolk
        new(66, Golden, g => [Links(Gold, Solid(Snow, Form.Oval(0, 6, 106, 88).Wobble(3, 12, 50)), Orb(Gold).At(-6, 0, 0.56f))]),
        // The Cold-Blooded Heart
        new(67, Blue, g =>
        [
            Links(Silver, Taper(Teal, 16, 0, 70, 50, 116, 100, 90, 84, 60), Solid(Teal, Oddments.Heart(94), Scales(Arcane, 30)),
                Eye(Honey, Teal, 32, 0.35f, true))
        ]),
        // The Purple Night
        new(68, Violet, g =>
        [
            Beads(Dusk,
                Solid(Plum, Form.Oval(0, 0, 90, 90), Stars.At(0, 0, 0.5f), Crescent(Candle).At(-14, -20, 0.42f),
                    Woolly(Night, Form.Oval(0, 90, 110, 40))),
                Hoop(Gold, 0, 0, 90, 90, 10))
        ]),
        // The First Sunrise
        new(100, g =>
        [
            Links(Gold, Spike(Candle).At(0, -70, 1).Around(10).At(0, 24), Flask(Pink, Sun.At(0, 40, 0.62f), Oval(Leaf, 0, 110, 110, 44)))
        ]),
        // The Drop That Did Not Fall
        new(101, g => [Links(Silver, Drop(Arcane).At(0, 50, 0.95f), Rod(Silver, 19, 90, -74, 20, -74, 0, -40), Box(Gold, 30, -116, 84, -94))]),
        // The Dragon's Heartburn
        new(102, g =>
        [
            Links(Charcoal, Blaze.At(0, -70, 0.8f), BatWing(Wine).At(40, 20, 0.5f).Paired(),
                Solid(Scarlet, Oddments.Heart(84).Move(0, 16), Scales(Ember, 30)))
        ]),
        // The Heart of the Wood
        new(103, g =>
        [
            Necklace(Leaf, Sprig(Lime).At(50, -50, 0.55f, 50).Paired(), Heart(Oak), Solid(Pine, Oddments.Heart(66)), Solid(Oak, Oddments.Heart(42)),
                Gem(Fel, 0, 0, 20))
        ]),
        // The Crescent of Sleep
        new(104, g =>
        [
            Beads(Lilac, Crescent(Candle).At(0, 10, 1.1f), Dozing.At(-52, 24, 0.6f), Worn(Hats.Nightcap).At(-6, -60, 0.6f, 10),
                Cloud(Snow).At(50, 90, 0.55f))
        ]),
        // The Eye That Forgave
        new(105, g =>
        [
            Beads(Snow, Wing(Snow).At(50, 20, 0.6f, 14).Paired(), Ball(Moon, 0, 0, 74), Eye(Azure, Moon, 58, 0.3f), Drop(Arcane).At(34, 90, 0.32f))
        ]),
        // The Key to Her Heart
        new(106, g =>
        [
            Links(Gold, Box(Gold, 0, 0, 50, 18, 3).Strewn(0, 84, 0, 116), Box(Gold, -13, 0, 13, 140), Heart(Gold).At(0, -24, 0.8f),
                Heart(Scarlet).At(0, -24, 0.52f))
        ]),
        // The Locked Night
        new(107, g =>
        [
            Links(Dusk, Hoop(Gold, 0, -40, 50, 56, 18), Solid(Royal, Form.Box(-88, -36, 88, 106, 24), Stars.At(0, 30, 0.6f)),
                Crescent(Candle).At(0, 36, 0.5f))
        ])
    ];

    /// <summary>
    /// Numbered like the amulets. Only The Jade Imp reads g, for its band and its imp; the tail
    /// stays Lime. Layers listed beside a mount are in full-picture units, and their place in the
    /// list decides whether they pass behind or in front: the spikes of The Ring of Bright Mornings
    /// come first and circle 0, 70, about the middle of the band, while the drop of The Honey Trap
    /// comes last, at 90, 220. The Order of the Burnt Hand takes its hand from GloveDesigns, so a
    /// change to Glove shows here too.
    /// </summary>
    public static readonly Design[] Rings =
    [
        // Yet Another Ring
        new(50, Violet, g => [Hoop(Silver, -130, -90, 90, 90, 26), Hoop(Bronze, 130, -90, 90, 90, 26), Ring(Gold, Gem(Witch, 0, 0, 66))]),
        // The Bluebell Oath
        new(51, Blue, g =>
        [
            Braid(Lime, Taper(Leaf, 10, 0, 70, 0, -60, 50, -100, 84, -60).Paired(),
                Twin(Azure, 0, -44, 34, -24, 38, 20, 56, 46, 56, 46, 20, 34, 0, 52, 0, 52).At(84, -24).Paired(), Frond(Lime).At(0, 70, 0.6f))
        ]),
        // The Order of the Burnt Hand
        new(52, Amber, g => [Signet(Charcoal, Blaze.At(0, -20, 1.15f), GloveDesigns.Glove(Soot, 16).At(4, 40, 0.45f))]),
        // The Green Gossip
        new(53, Green, g => [Braid(Gold, Bird(Lime, Scarlet).At(10, -10, 1.1f))]),
        // The Honey Trap
        new(54, Golden, g =>
        [
            Ring(Honey, Comb.Strewn(-64, 30, 0, 30, 64, 30, -32, -24, 32, -24), Bee.At(40, -84, 0.6f)), Drop(Honey).At(90, 220, 0.36f)
        ]),
        // The Rosehip Promise
        new(55, Red, g =>
        [
            Spike(Scarlet).At(0, -156, 0.7f).Around(9).At(0, 70),
            Ring(Leaf, Frond(Lime).Fanned(2, 130).At(0, 50, 0.7f), Spike(Fir).Fanned(4, 34).At(0, -60), Oval(Scarlet, 0, 0, 58, 74),
                Shine.At(10, 4, 0.7f))
        ]),
        // The Signet of the Late Count
        new(56, Violet, g =>
        [
            Signet(Silver, Poly(Wine, 20, 70, 110, -20, 90, 80).Paired(), Skull.At(0, 0, 0.8f), Crown.At(0, -56, 0.7f), Dial.At(70, 60, 0.36f))
        ]),
        // The Blue Devil on Your Hand
        new(57, Blue, g => [Ring(Royal, BatWing(Royal).At(40, 50, 0.5f).Paired(), Imp(Azure))]),
        // The Marmalade Diamond
        new(58, Amber, g =>
        [
            Ring(Gold, Frond(Lime).At(20, -70, 0.5f, 50),
                Solid(Ember, Form.Poly(-56, -76, 56, -76, 104, -20, 0, 90, -104, -20),
                    Poly(Honey, -12, 0, -36, -90, 36, -90, 12, 0).Fanned(3, 46).At(0, 40), Shine))
        ]),
        // The Poison Cabinet
        new(59, Green, g =>
        [
            Signet(Charcoal, Box(Walnut, -84, -94, 84, 74), Box(Hollow, -66, -76, 66, 56), Flask(Fel).At(-30, 0, 0.42f),
                Flask(Witch).At(32, 8, 0.34f), Poly(Oak, 84, -94, 136, -110, 136, 90, 84, 74))
        ]),
        // The Gambler's Last Ring
        new(60, Golden, g =>
        [
            Ring(Gold, All(Box(Cream, -40, -130, 40, -10), Heart(Scarlet).At(0, -96, 0.22f)).Fanned(3, 36).At(0, 30),
                Emblem(Sign.Dice).At(0, 30, 0.6f))
        ]),
        // The Red Negotiator
        new(61, Red, g => [Signet(Scarlet, Oval(Scarlet, 0, 0, 106, 80), Grin.At(0, 14, 1.45f), Eyes(Scarlet, 40, 24, 22).At(0, -62))]),
        // The Duchess's Second Thought
        new(62, Violet, g =>
        [
            Braid(Silver, Gem(Witch, 0, 0, 50, 1.4f).At(46, 10, 1, 24), Gem(Pink, 0, 0, 50, 1.4f).At(-46, 10, 1, -24),
                Worn(Hats.Tiara).At(0, 76, 1))
        ]),
        // The Snow Queen's Knuckle
        new(63, Blue, g => [Icicles.At(0, 190, 0.8f), Ring(Frost, Worn(Hats.IceCrown).At(0, 56, 1.25f), Cloud(Snow).At(0, 66, 0.8f))]),
        // The Mushroom Baron's Seal
        new(64, Amber, g => [Signet(Oak, Emblem(Sign.Mushroom), Taper(Walnut, 10, 0, 50, 34, 58, 62, 36).Paired(), Crown.At(0, -76, 0.5f))]),
        // The Toad's Engagement
        new(65, Green, g => [Ring(Gold, Frog(Moss), Gem(Frost, 0, 54, 34))]),
        // The Sunday Ring
        new(66, Golden, g => [Braid(Snow, Thing(Belongings.Teacup).At(0, -24, 1.15f))]),
        // The Rowan Ring
        new(67, Red, g => [Braid(Oak, Frond(Lime).Fanned(6, 38).At(0, 30, 0.82f), Berries(Scarlet).At(0, 10))]),
        // The Violet Crest
        new(68, Violet, g =>
        [
            Signet(Gold, Feather(Witch).Fanned(3, 40).At(0, -30, 0.5f),
                Solid(Lilac, Mirrored(0, -64, 76, -64, 76, -64, 66, 30, 0, 90, 0, 90), Stripes(Gold, 70, 40)), Bloom(Plum, Candle).At(0, 0, 0.45f))
        ]),
        // The Ring of Bright Mornings
        new(100, g =>
        [
            Spike(Candle).At(0, -150, 1.1f).Around(12).At(0, 70),
            Ring(Gold, Woolly(Scarlet, Form.Oval(-46, -96, 34, 20)), Bird(Candle, Ember).At(0, 0, 1.05f))
        ]),
        // The Winter Wedding
        new(101, g =>
        [
            Braid(Frost,
                All(Ball(Snow, 0, 36, 50), Ball(Snow, 0, -30, 38), Dot(Soot, 13, -36, 5).Paired(), Spike(Ember).At(0, -22, 0.6f, -100)).At(50,
                    0).Paired(),
                Worn(Hats.TopHat).At(-50, -58, 0.5f), Worn(Hats.Tiara).At(50, -56, 0.5f))
        ]),
        // The Seal of the Burning Letter
        new(102, g => [Signet(Charcoal, Blaze.At(20, -50, 1), Emblem(Sign.Mail).At(0, 24, 0.9f))]),
        // The Jade Imp
        new(103, g => [Taper(Lime, 14, 130, 140, 210, 100, 200, 10), Ring(g.Metal, Imp(g.Metal))]),
        // The Ring of the Lost Bride
        new(104, g => [Braid(Silver, Ghost.At(0, 0, 1.1f), Bloom(Pink, Candle).At(0, 0, 0.26f).Strewn(-44, -76, 0, -94, 44, -76))]),
        // The Three Sisters
        new(105, g =>
        [
            Ring(Silver,
                All(Woolly(Rust, Form.Oval(0, -8, 50, 50)), Ball(Flesh, 0, 4, 42), Eyes(Flesh, 17, 13, 20), Smile.At(0, 28, 0.4f, 180)).At(66,
                    36).Paired(),
                Woolly(Candle, Form.Oval(0, -50, 52, 52)), Ball(Flesh, 0, -38, 44), Dozing.At(0, -40, 0.7f))
        ]),
        // The Scarlet Skull Society
        new(106, g =>
        [
            Signet(Gold, Box(Scarlet, -42, 20, 42, 84, 14), Oval(Scarlet, 0, -16, 80, 72), Dot(Hollow, 32, -6, 23).Paired(),
                Line(null, 6, 0, 56, 0, 82).Strewn(-18, 0, 0, 0, 18, 0), Worn(Hats.Fez).At(10, -74, 0.7f, 10))
        ]),
        // The Midnight Imp
        new(107, g => [Dial.At(0, 70, 1.3f), Ring(Dusk, Crescent(Candle).At(-60, -50, 0.9f), Imp(Dusk))])
    ];

    /// <summary>
    /// Seven points from the upper left, through the lowest at 0, 10, to the upper right; the line
    /// stays open at y = -236. From point to point it measures about 722 units, and the counts
    /// given to Along are fitted to that, so a longer line would pull beads and links apart.
    /// </summary>
    private static Form Neck => Form.Line(-120, -236, -176, -140, -120, -30, 0, 10, 120, -30, 176, -140, 120, -236);

    /// <summary>
    /// Lays a ribbon along Neck and the pendant over it. The width function ignores its argument,
    /// so the cord is equally thick from end to end. With no pendant arguments the array is empty
    /// and the cord comes out alone.
    /// </summary>
    private static Layer Necklace(Tone cord, params Layer[] pendant) => All(Solid(cord, Form.Ribbon(Neck, _ => 14)), Pendant(pendant));
    /// <summary>
    /// Sixteen balls, each 48 across, need 768 units on a line of about 722, so neighbours touch or
    /// overlap a little. Smaller beads need a higher count, or gaps appear.
    /// </summary>
    private static Layer Beads(Tone bead, params Layer[] pendant) => All(Ball(bead, 0, 0, 24).Along(Neck, 16), Pendant(pendant));
    /// <summary>
    /// Each hoop is 52 by 32 before the thickness of its wire, and sixteen of them are close enough
    /// on the line to overlap like a chain. The pendant comes last and covers the lowest links.
    /// </summary>
    private static Layer Links(Tone metal, params Layer[] pendant) => All(Hoop(metal, 0, 0, 26, 16, 11).Along(Neck, 16), Pendant(pendant));
    /// <summary>
    /// Turns the pendant's own coordinates into those of the picture: x becomes 1.45 * x and y
    /// becomes 1.45 * y + 110. The lowest point of Neck, y = 10, is therefore about -69 for the
    /// designer, so an ornament must reach up to about there to meet the cord. One drawn from -100
    /// to 100 ends up between -35 and 255.
    /// </summary>
    private static Layer Pendant(Layer[] pendant) => All(pendant).At(0, 110, 1.45f);

    /// <summary>
    /// Nine points from -30, -64 down the left, through the bottom at 0, 206, and up the right to
    /// 30, -64. The line does not close: the gap of 60 at the top is hidden by the plate in Set,
    /// which is 140 wide, so a band built on this line needs that plate.
    /// </summary>
    private static Form Finger => Form.Line(-30, -64, -110, -10, -136, 80, -90, 176, 0, 206, 90, 176, 136, 80, 110, -10, 30, -64).Resample(48);

    /// <summary>
    /// The plain mount, with a half width of 24 all the way round. The metal is passed twice, for
    /// the band and for the plate in Set, and has to be the same in both for the plate to look like
    /// part of the ring.
    /// </summary>
    private static Layer Ring(Tone metal, params Layer[] setting) => Set(Band(metal, _ => 24), metal, setting);

    /// <summary>Its shoulders are broad and studded.</summary>
    private static Layer Signet(Tone metal, params Layer[] setting) => Set(All(Band(metal, t => 56 - 36 * MathF.Sin(t * MathF.PI)),
        Stud(metal.Lighter(0.8f), 14).Strewn(104, -12, 130, 40, 132, 94).Paired()), metal, setting);

    /// <summary>
    /// Uses no Band: seventeen ovals of 80 by 48 make up the whole hoop. The line is about 780
    /// units long, which leaves less than 50 for each oval, so they overlap and look twisted. The
    /// tilt of 32 degrees comes before Along and so applies to each oval; after it, the whole ring
    /// would turn.
    /// </summary>
    private static Layer Braid(Tone metal, params Layer[] setting) =>
        Set(Oval(metal, 0, 0, 40, 24).At(0, 0, 1, 32).Along(Finger, 17), metal, setting);

    /// <summary>
    /// The darker ribbon, on a Finger shrunk to 0.9, comes first and reads as the inside of the
    /// ring behind the polished one. halfWidth receives the position along the line, from 0 to 1.
    /// Signet passes 56 - 36 * sin(pi * t), which gives 56 at both ends, beside the plate, and 56 -
    /// 36 = 20 at t = 0.5, the bottom of the ring.
    /// </summary>
    private static Layer Band(Tone metal, Func<float, float> halfWidth) =>
        All(Solid(metal.Darker(0.7f), Form.Ribbon(Finger.Scale(0.9f, 0.9f, 90, 20), _ => 22)), Plated(metal, Form.Ribbon(Finger, halfWidth)));

    /// <summary>
    /// The plate covers the band's open ends at y = -64, and the setting covers the plate. A
    /// setting's y becomes 1.35 * y - 130, so 100 lands on 5, below the plate's lower edge at -30.
    /// The plate's top at -90 answers to about 30 in the setting's own units: a setting that ends
    /// above that would float clear of the ring.
    /// </summary>
    private static Layer Set(Layer band, Tone metal, Layer[] setting) =>
        All(band, Box(metal, -70, -90, 70, -30, 18), All(setting).At(0, -130, 1.35f));

    /// <summary>
    /// The half outline runs from the tip at 0, -96 over a belly 80 wide to the foot at 0, 84, and
    /// Twin adds the other side. Roots is placed by that foot, and the paired creases are drawn to
    /// fit inside the outline, so reshaping the bulb means checking both.
    /// </summary>
    private static Layer Garlic(Tone skin) =>
        All(Twin(skin, 0, -96, 14, -90, 26, -44, 80, 14, 56, 76, 0, 84), Line(skin.Dark, 5, 8, -50, 44, 20, 30, 76).Paired());

    /// <summary>
    /// The paper ends come first and start at x = 40, inside the body's radius of 70, so that the
    /// oval hides where they begin. They are a lighter shade of sugar, so one tone recolours ends
    /// and body together, while the stripes stay Cream. Inside a necklace the full width of 232
    /// grows to about 336.
    /// </summary>
    private static Layer Sweet(Tone sugar) =>
        All(Poly(sugar.Lighter(0.8f), 40, 0, 116, -50, 104, 0, 116, 50).Paired(),
            Solid(sugar, Form.Oval(0, 0, 70, 60), Stripes(Fade(Cream, 0.6f), 46, 60)));
}
