/*
 * Draws the Scouts boots, numbered 1 to 10 and 50, by dressing one common boot shape. Each entry
 * calls Pair, and inside it Boot with a shaft height and perhaps a pattern for the leather; layers
 * before Boot show from behind it and layers after it lie on top. Pair draws its arguments twice,
 * so objects that must appear once stand outside it: the signpost comes before it, behind both
 * boots, and the border barrier after it, in front. Since y grows downwards, a lower height number
 * gives a taller boot.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class BootDesigns
{
    /// <summary>
    /// Holes are ovals painted as part of the leather's pattern, not cuts through the boot. Trim
    /// does not follow the height given to Boot and has to be moved by hand with it: the halo at
    /// -176 floats 46 above a rim at -130, and the moss from -190 to -140 wraps one at -160. The
    /// Sneaking Boots call At on the finished Pair, so both boots tilt as one. The Fourth Man's
    /// extra boot has scale 0.8 and comes first, which sets it behind the pair, whose boots have
    /// scales 0.88 and 1.
    /// </summary>
    public static readonly Design[] Scouts =
    [
        // Holey Boots
        new(1, g => [Pair(Boot(g.Cloth, -150, Oval(Flesh, -160, 150, 28, 22), Oval(Hollow, 20, -30, 22, 28)))]),
        // Holier Boots
        new(2, g =>
        [
            Pair(Boot(g.Cloth, -130, Oval(Hollow, 0, 0, 22, 24).Strewn(-150, 146, 20, -60, -26, 20, 30, 110)), Hoop(Candle, 0, -176, 66, 16, 10))
        ]),
        // Rabbit Boots
        new(3, g => [Pair(Cloud(Snow).At(90, 130, 0.42f), Boot(g.Cloth, -40), Rabbit(Linen).At(0, -60, 1))]),
        // Sneaking Boots: on tiptoe, with pillows under the soles
        new(4, g =>
        [
            Pair(Boot(g.Cloth, -110), Box(Snow, -226, 186, 96, 246, 28), Rod(Linen, 7, -120, 246, -116, 96), Ribbon(Linen).At(-116, 96, 0.42f),
                Solid(Soot, Form.Box(-78, -100, 76, -34, 14), Glare(Cream).At(0, -64, 0.9f))).At(0, 0, 1, -16)
        ]),
        // Partridge Boots
        new(5, g =>
        [
            Pair(Boot(g.Cloth, -40, Scales(g.Cloth.Lighter(0.3f), 38)), Bird(Ochre, Walnut).At(0, -110, 0.95f),
                Taper(Pine, 9, -90, -40, 0, -10, 100, -50).Strewn(0, 0, 0, 16, 0, 32), Rod(Oak, 5, -112, 96, -104, 62),
                Twin(Lime, 0, -52, 17, -40, 20, -10, 40, 22, 0, 52).At(-112, 138, 1, 10))
        ]),
        // Woodland Boots
        new(6, g =>
        [
            Pair(Taper(Oak, 14, 60, 60, 110, 10, 120, -60), Frond(Lime).At(120, -40, 0.5f, 20), Boot(g.Cloth, -160, Planks(g.Cloth).At(0, 0, 0.6f)),
                Solid(Pine, Form.Oval(0, -60, 36, 46), Line(Oak, 6, 0, -84, 14, -60, 0, -40, -10, -60)),
                Woolly(Lime, Form.Box(-92, -190, 92, -140, 20)),
                Emblem(Sign.Mushroom).At(-150, 100, 0.6f, -10), Emblem(Sign.Mushroom).At(-90, 90, 0.36f, 10))
        ]),
        // Snow Trackers
        new(7, g =>
        [
            Pair(Solid(Pine, Form.Oval(-60, 200, 200, 66), Stain(Snow, Form.Oval(-60, 200, 172, 46)),
                    Line(Oak, 7, -40, -70, 40, 70).Strewn(-210, 200, -150, 200, -90, 200, -30, 200, 30, 200, 90, 200),
                    Line(Oak, 7, -300, 216, 200, 216)),
                Boot(g.Cloth, -110), Laces(Linen), Furry(Linen, Form.Box(-100, -150, 100, -70, 30)))
        ]),
        // Long-Way Boots
        new(8, g =>
        [
            Thing(Belongings.Signpost).At(96, -130, 1.1f, 6),
            Pair(Boot(g.Cloth, -130, Woolly(Leaf, Form.Box(-230, 120, 90, 250)),
                Rod(Parchment, 17, -190, 190, -60, 130, 30, 70, -40, 0, 40, -70, -20, -150)),
                Cuff(g.Fitting, -130))
        ]),
        // Border Boots
        new(9, g =>
        [
            Pair(Boot(g.Cloth, -170, Stripes(Snow, 90, -30)), Cuff(g.Fitting, -170), Emblem(Sign.Lock).At(0, -90, 0.5f)),
            Solid(Snow, Form.Box(-240, -20, 240, 24), Stripes(Scarlet, 90, 90)).At(0, 40, 1, -8), Ball(Gold, 226, 10, 34)
        ]),
        // Swallow Boots
        new(10, g =>
        [
            Pair(Poly(Night, 50, 90, 230, 110, 130, 140, 220, 190, 50, 170), Taper(Night, 50, 20, -60, 130, -70, 210, 60),
                Boot(g.Cloth, -150, Blob(Snow, -60, -90, 40, -40, 30, 110, -90, 200, -230, 200, -110, 90)), Ball(g.Cloth, 0, -160, 78),
                Oval(Scarlet, -34, -126, 36, 26), Poly(Gold, -66, -176, -130, -156, -66, -140), Eye(Walnut, g.Cloth, 18).At(-26, -176),
                Gem(g.Gem, 10, 30, 28))
        ]),
        // The Boots of the Fourth Man
        new(50, Violet, g =>
        [
            All(Boot(Plum, -150), Cuff(Charcoal, -150)).At(150, -50, 0.8f),
            Pair(Boot(Lilac, -150), Cuff(Charcoal, -150), Glare(Cream).At(0, -136, 0.9f))
        ])
    ];
}
