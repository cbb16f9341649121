/*
 * Builds boots and shoes from a few shared shapes and uses them in the Warriors list. Foot gives
 * an outline for a chosen height, Boot fills it and adds the sole, Shoe builds on Boot, and Cuff
 * and Laces go on top; Slipper is a shape of its own. Pair then turns the layers of one boot into
 * two. The shapes are written in the coordinates of a single boot, with y growing downwards, and
 * Pair's shift and scale come afterwards. Nothing is stored between calls, so a caller repeats the
 * same height for Boot and Cuff.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

/// <summary>Pairs of boots that point to the left and stand on y = 200.</summary>
internal static partial class BootDesigns
{
    /// <summary>
    /// Pair repeats one boot, so The Other Boots, the March Boots and The Boots That Know Best
    /// place two unlike ones with their own At calls, the far one first. In The Seven-Yard Boots, i
    /// % 2 * 24 is worked out from left to right: i = 1 gives a mark at y = -94 ending at x = -10,
    /// i = 2 one at -58 ending at -34, so long and short marks alternate as on a ruler. The
    /// Creeping Boots fan the eye stalks about their foot at 0, 0 before At moves them to the toe.
    /// </summary>
    public static readonly Design[] Warriors =
    [
        // Draughty Boots
        new(1, g =>
        [
            Pair(Boot(g.Cloth, -120, Patch(Linen).At(0, -20)), Oval(Hollow, -170, 150, 36, 28), Oval(Flesh, -186, 150, 34, 22)),
            Rod(Frost, 7, -250, 70, -216, 50, -182, 70, -148, 50).Strewn(0, 0, 24, -44)
        ]),
        // The Other Boots
        new(2, g =>
        [
            All(Boot(g.Cloth, -190, Stripes(Fade(Cream, 0.5f), 60)), Cuff(Walnut, -190)).At(110, -30, 0.88f),
            Blob(Pine, 76, 90, 76, 90, 84, 204, -170, 210, -236, 160, -236, 90, -236, 90, -190, 120, -110, 70, -30, 60).At(-30, 16),
            Oval(Hollow, 10, 96, 66, 20), Bloom(g.Cloth, Candle).At(-130, 150, 0.45f)
        ]),
        // Bear Slippers
        new(3, g => [Pair(Shoe(g.Cloth), Bear(g.Cloth.Lighter(0.3f)).At(-130, 120, 1))]),
        // March Boots: one of them is marching, and it is March
        new(4, g =>
        [
            All(Boot(g.Cloth, -150), Laces(Linen).At(0, -40), Bloom(Lilac, Candle).At(0, -190, 0.6f)).At(120, -20, 0.9f),
            All(Stud(Iron, 12).Strewn(-170, 214, -120, 216, -70, 216, 20, 214, 60, 212), Boot(g.Cloth, -150), Laces(Linen).At(0, -40),
                Cuff(g.Cloth.Lighter(0.5f), -150)).At(-90, 0, 0.95f, 24),
            Cloud(Parchment).At(-40, 226, 0.5f), Cloud(Parchment).At(30, 210, 0.36f)
        ]),
        // Hen Boots
        new(5, g =>
        [
            Pair(Taper(Honey, 22, 0, 170, -90, 176, -190, 196).Strewn(0, -26, 10, 0), Taper(Honey, 18, 0, 180, 90, 196),
                Solid(Honey, Form.Box(-34, -20, 34, 196, 20), Stripes(Ochre, 36)), Furry(Linen, Form.Oval(0, -70, 86, 96)),
                Box(g.Cloth.Lighter(0.3f), -78, -196, 78, -136, 20))
        ]),
        // Sergeant's Boots: they shout
        new(6, g =>
        [
            Pair(Boot(g.Cloth, -180), Cuff(g.Fitting, -180), Rod(Gold, 11, -60, -20, 0, -60, 56, -20).Strewn(0, -30, 0, 10, 0, 50),
                Blob(Hollow, -80, 196, -80, 196, -150, 130, -240, 120, -240, 120, -200, 170, -236, 214, -236, 214),
                Spike(Snow).At(0, 0, 0.5f, 170).Strewn(-210, 126, -180, 130, -150, 138),
                Spike(Snow).At(0, 0, 0.5f).Strewn(-200, 206, -166, 204, -132, 202)),
            Line(Scarlet, 11, -262, 140, -290, 120).Strewn(-10, 0, -14, 40, -10, 80)
        ]),
        // Winter Stompers
        new(7, g =>
        [
            Pair(Spike(Steel).At(0, 0, 0.9f, 180).Strewn(-160, 206, -100, 210, -40, 210, 20, 210, 70, 206),
                Solid(g.Cloth, Foot(-90).Grow(22)), Rod(g.Metal, 12, -100, 90, 0, 60, 90, 90).Strewn(0, 0, -30, 50),
                Furry(Snow, Form.Oval(0, -100, 124, 62)), Cloud(Snow).At(-190, 150, 0.7f), Icicles.At(0, -50, 0.5f))
        ]),
        // Cavalry Boots
        new(8, g =>
        [
            Pair(Rod(Gold, 11, 60, 130, 130, 130), Twinkle(Gold).At(150, 130, 0.5f), Boot(g.Cloth, -110),
                Twin(g.Cloth.Lighter(0.3f), 0, -250, 150, -270, 150, -270, 90, -100, 90, -100, 0, -80).At(0, 10), Oval(Hollow, 0, -246, 134, 26),
                Rod(g.Fitting, 14, -74, 100, 70, 130), Emblem(Sign.Stable).At(0, -160, 0.55f))
        ]),
        // Kicking Boots
        new(9, g =>
        [
            Solid(Candle, Form.Oval(-180, 80, 96, 96).Tufts(1, 64, 44)),
            Pair(Boot(g.Cloth, -150, Stripes(g.Cloth.Light, 66, 90)), Cuff(g.Fitting, -150),
                Plated(g.Metal, Form.Oval(-140, 140, 86, 72)), Stud(g.Fitting, 15).Strewn(-196, 120, -150, 100, -104, 120)).At(30, 0, 1, 14)
        ]),
        // Winged Stompers
        new(10, g =>
        [
            Pair(Wing(Snow).At(50, 60, 1.15f, 6), Boot(g.Cloth, -140),
                Plated(Gold, Form.Blob(-206, 196, -206, 196, -200, 110, -110, 84, -76, 196, -76, 196)),
                Plated(Gold, Mirrored(0, -230, 0, -230, 70, -160, 66, 20, 66, 20, 0, 70)), Gem(g.Gem, 0, -80, 40), Box(Gold, -212, 182, 86, 214))
        ]),
        // The Seven-Yard Boots
        new(50, Violet, g =>
        [
            Pair(Hoop(Steel, 0, 0, 60, 14, 9).Strewn(-50, 270, -50, 246, -50, 222),
                Boot(Lilac, -200, Each(7, i => Line(Cream, 7, -70, i * 36 - 130, i % 2 * 24 - 34, i * 36 - 130))), Cuff(Gold, -200))
        ]),
        // The Puddle Admiral
        new(51, Blue, g =>
        [
            Oval(Azure, -20, 206, 250, 40),
            Pair(Boot(Royal, -130, Stud(Gold, 12).Strewn(-30, -40, -30, 10, -36, 60)), Worn(Hats.Bicorne).At(0, -110, 1.05f)),
            Wave.At(-200, 150, 0.6f)
        ]),
        // The Yeti's Indoor Shoes
        new(52, Blue, g =>
        [
            Pair(Furry(Snow, Foot(0)), Spike(Denim).At(0, 0, 0.9f, -100).Strewn(-180, 146, -190, 182),
                Solid(Scarlet, Form.Box(-86, -30, 86, 30, 20), Stripes(Cream, 44, 90)), Cloud(Pink).At(-110, 90, 0.45f))
        ]),
        // The Mud Wrestler's Pumps
        new(53, Green, g =>
        [
            Pair(Poly(Soot, 30, 110, 76, 90, 60, 210, 44, 210),
                Solid(Pink, Form.Blob(76, -30, 76, -30, 76, 110, -20, 140, -70, 204, -210, 200, -210, 200, -130, 130, -50, 90, 20, 30)),
                Ribbon(Scarlet).At(-110, 124, 0.5f)),
            Woolly(Walnut, Form.Oval(-20, 216, 220, 24)), Splash(Walnut).At(0, 90, 0.5f)
        ]),
        // The Flying Dutchman's Loafers
        new(54, Golden, g =>
        [
            Pair(Rod(Oak, 8, -10, 100, -10, -190), Blob(Snow, -20, -170, -20, -170, -120, -80, -110, 30, -110, 30, -20, 20, -20, 20),
                Poly(Scarlet, -4, -196, 60, -176, -4, -156), Blob(Honey, 80, 60, 80, 60, 80, 190, -130, 196, -230, 80, -230, 80, -110, 96),
                Line(Scarlet, 8, -170, 130, -80, 146, 70, 130))
        ]),
        // The Tap Dancer's Revenge
        new(55, Red, g =>
        [
            Pair(Spike(Steel).At(0, 0, 0.8f, 180).Strewn(-170, 200, -120, 200, 10, 200, 56, 200),
                Boot(Soot, -30, Blob(Snow, -90, -60, 90, -60, 90, 130, -110, 130), Stud(Scarlet, 10).Strewn(30, 10, 30, 50, 30, 90)),
                Box(Silver, -210, 176, -90, 206)),
            Twinkle(Candle).At(-220, 60, 0.4f)
        ]),
        // The Arctic Postman
        new(56, Blue, g =>
        [
            Pair(Emblem(Sign.Mail).At(0, -160, 0.6f, 14), Boot(Azure, -110), Woolly(Snow, Form.Box(-84, -130, 84, -70, 20)),
                Rod(Scarlet, 11, 130, 212, -190, 212, -250, 190, -256, 140))
        ]),
        // The Good Blue Boots
        new(57, Blue, g =>
        [
            Pair(Boot(Azure, -170, Line(Cream, 6, -50, 40, -20, -30, 0, 20, 20, -30, 50, 40)),
                Taper(Royal, 9, 0, 0, 4, 70).Strewn(-66, -130, -40, -124, -14, -122, 14, -122, 40, -124, 66, -130), Cuff(Royal, -170),
                Twinkle(Silver).At(104, 150, 0.36f))
        ]),
        // The Fire Walker's Second Pair
        new(58, Amber, g => [Pair(Blaze.At(0, -180, 0.8f), Boot(Charcoal, -130, Blaze.Strewn(-130, 150, 0, 130)), Cuff(Rust, -130))]),
        // The Gardener's Wellingtons
        new(61, Green, g =>
        [
            Pair(Rod(Leaf, 7, 0, -100, -10, -200), Sprig(Lime).At(0, -110, 0.6f), Bloom(Pink, Honey).At(-10, -220, 0.55f),
                Boot(Lime, -120, Dot(Cream, 0, 0, 12).Tiled(70)), Cuff(Leaf, -120))
        ]),
        // The Grape Treader's Boots
        new(62, Violet, g =>
        [
            Oval(Plum, -20, 206, 240, 34),
            Pair(Boot(Parchment, -150, Woolly(Plum, Form.Box(-260, 70, 160, 260))), Sprig(Lime).At(0, -150, 0.55f), Grapes.At(0, -80, 0.8f))
        ]),
        // The Creeping Boots
        new(63, Green, g =>
        [
            Pair(All(Rod(Lime, 8, 0, 0, -10, -70), Eye(Walnut, Lime, 22).At(-10, -80)).Fanned(2, 36).At(-166, 130), Boot(Lime, 30),
                Ball(Pumpkin, 10, 30, 110), Line(Rust, 10, 10, 30, 34, 14, 10, -14, -34, 26, 10, 80, 74, 30, 20, -56))
        ]),
        // The Mountain Goat's Gift
        new(64, Amber, g =>
        [
            Pair(Taper(Ochre, 22, 30, -100, 70, -190, 130, -180).Paired(), Blob(Charcoal, -80, 90, 70, 90, 76, 204, 76, 204, -140, 204, -140, 204),
                Line(null, 8, -56, 140, -70, 204), Furry(Linen, Form.Box(-76, -120, 70, 120, 30)), Rod(Scarlet, 12, -80, -50, 76, -50),
                Bell.At(-20, -4, 0.4f))
        ]),
        // The Soot Runner
        new(65, Amber, g =>
        [
            Pair(Steam(Stone).At(0, -130, 0.8f, 20), Boot(Charcoal, -110, Solid(Brick, Form.Box(-90, -130, 90, 50), Scales(Wine, 44))),
                Cuff(Stone, -110))
        ]),
        // The Frog Prince's Boots
        new(66, Green, g =>
        [
            Pair(Blob(Lime, -40, 110, -250, 130, -250, 130, -216, 160, -260, 180, -260, 180, -216, 196, -240, 216, -240, 216, 40, 204),
                Boot(Lime, -90, Dot(Leaf, 0, 0, 14).Tiled(80)), Eyes(Lime, 28, 26).At(-120, 96), Crown.At(0, -70, 1))
        ]),
        // The Pawnbroker's Boots
        new(67, Golden, g =>
        [
            Pair(Coin.Strewn(-40, -150, 40, -156, 0, -186), Boot(Oak, -130, Patch(Ochre).At(-110, 140, 0.8f)), Cuff(Gold, -130),
                Line(Linen, 5, 30, -90, 60, -10),
                All(Poly(Cream, 0, -50, 38, -16, 38, 70, -38, 70, -38, -16), Coin.At(0, 24, 0.7f)).At(66, 30, 1, -16))
        ]),
        // The Boots That Know Best
        new(68, Red, g =>
        [
            All(Boot(Brick, -220), Cuff(Snow, -220)).At(130, -20, 0.85f, -26),
            All(Boot(Scarlet, -220, Line(Snow, 7, -70, 0, -10, 14).Strewn(0, -130, 0, -90, 0, -50, 0, -10, 0, 30)), Cuff(Snow, -220)).At(-70, 0,
                0.9f, 22)
        ]),
        // The Sun's Own Sandals
        new(100, g =>
        [
            Pair(Solid(Snow, Foot(-130), Stain(Scarlet, Form.Box(-99, -110, 99, -90)), Stain(Azure, Form.Box(-99, -76, 99, -56))),
                Rod(Gold, 14, -130, 96, -120, 190), Rod(Gold, 14, -70, 50, 76, 130), Box(Gold, -214, 184, 86, 214), Sun.At(0, 50, 0.62f))
        ]),
        // The Glacier's Pace
        new(101, g =>
        [
            Pair(Shards.At(0, -140, 0.9f),
                Solid(Frost, Form.Poly(-80, -110, 80, -120, 90, 206, -220, 206, -190, 110, -90, 60),
                    Stain(Fade(Azure, 0.5f), Form.Poly(10, -130, 120, -130, 120, 220, -100, 220, 0, 80))),
                Icicles.At(0, -100, 0.8f), Cloud(Snow).At(0, -110, 0.8f))
        ]),
        // The Lava Hoppers
        new(102, g =>
        [
            Pair(Blaze.At(-60, 250, 0.8f, 180),
                Boot(Charcoal, -130, Splash(Ember).At(0, 0, 0.6f).Strewn(-130, 150, 20, 110, -20, 10),
                    Blob(Ember, -90, -140, 90, -140, 60, -20, 30, -80, -10, -50, -40, -90, -70, -60)),
                Woolly(Ember, Form.Box(-76, -150, 76, -110, 16)))
        ]),
        // The Grass Listeners
        new(103, g =>
        [
            Pair(Rabbit(Lime).At(0, -110, 0.95f), Boot(Leaf, -70), Cuff(Gold, -70),
                Taper(Fel, 12, 0, 0, 6, -40, -6, -90).Fanned(4, 22).Strewn(-150, 210, -40, 210, 60, 210))
        ]),
        // The Boots That Ran Away
        new(104, g =>
        [
            Cloud(Snow).At(190, 190, 0.7f),
            Pair(Wing(Snow).At(50, 0, 0.85f), Boot(Lilac, -140), Cuff(Silver, -140), Eyes(Lilac, 27, 25, -14).At(-14, -20)).At(0, 0, 1, 14)
        ]),
        // The Moon's Best Pair
        new(105, g =>
        [
            Pair(Boot(Snow, -120), Box(Moon, -84, 0, 84, 56, 28).Strewn(0, -10, 0, -60, 0, -110, 0, -160), Box(Denim, -216, 176, 90, 226, 20),
                Crescent(Candle).At(-170, 70, 0.7f))
        ]),
        // The Heartbeat Boots
        new(106, g =>
        [
            Pair(Boot(Wine, -110,
                Line(Pink, 9, -210, 150, -110, 150, -110, 150, -84, 110, -84, 110, -56, 176, -56, 176, -36, 150, -36, 150, 80, 150)),
                Heart(Scarlet).At(0, -90, 1.1f))
        ]),
        // The Soundless Soles
        new(107, g =>
        [
            Pair(Taper(Dusk, 20, 50, 120, 130, 60, 110, -50), Boot(Dusk, -110, Stars),
                Cloud(Moon).At(0, 0, 0.75f).Strewn(-150, 206, -60, 210, 30, 206), Cat(Night).At(0, -120, 0.95f))
        ])
    ];

    /// <summary>
    /// Draws the given layers twice: first at 0.88 of their size, moved right by 96 and up by 30,
    /// then at full size, moved left by 30 and down by 16. The order puts the near boot over the
    /// far one; swapped, the small boot would lie in front. The point 0, 200 lands at 96, 146 on
    /// the far boot and at -30, 216 on the near one, and a layer that must meet a boot from outside
    /// Pair has to allow for that shift.
    /// </summary>
    private static Layer Pair(params Layer[] boot) => All(All(boot).At(96, -30, 0.88f), All(boot).At(-30, 16));

    /// <summary>
    /// Runs from the top of the shaft down the heel, along the sole and back over the toe. Just the
    /// two top corners use the parameter, so a new height never shifts the sole or the toe:
    /// Foot(-150) opens at y = -150 and still ends at 200, which makes it 350 high. Callers pass
    /// -220 to 40. Above 50 the opening would drop below the fixed point -72, 50 and the outline
    /// would double back on itself. Points are doubled where the shape has a corner, such as the
    /// rim and the heel.
    /// </summary>
    private static Form Foot(float top) =>
        Form.Blob(-70, top, -70, top, 68, top, 68, top, 62, 80, 74, 150, 74, 196, 74, 196, -190, 200, -190, 200, -204, 140, -120, 94, -72, 50);

    /// <summary>
    /// The sole, from y = 184 to 212, is drawn last so that it covers the lower end of the leather
    /// and of the pattern. It needs no link to top because Foot keeps its bottom edge in place. The
    /// pattern shares Foot's coordinates and is handed to Solid with the outline; things that stick
    /// out past the leather, such as wings, spurs or spikes, are passed to Pair beside Boot
    /// instead. With no pattern the leather is plain.
    /// </summary>
    private static Layer Boot(Tone leather, float top, params Layer[] pattern) =>
        All(Solid(leather, Foot(top), pattern), Box(Bog, -206, 184, 82, 212));

    /// <summary>
    /// A boot cut down to y = 30, so it has Boot's sole, which Slipper lacks. The woolly band from
    /// 10 to 50 is centred on that height and drawn afterwards to hide the rim; if one number
    /// changes, the other must follow.
    /// </summary>
    private static Layer Shoe(Tone leather) => All(Boot(leather, 30), Woolly(Linen, Form.Box(-70, 10, 70, 50, 16)));
    /// <summary>
    /// Pass the same top as the boot beneath, since nothing here checks it. The band starts 14
    /// above the rim and ends 44 below it: for -150 it runs from -164 to -106. Its sides at -84 and
    /// 82 stand 14 out from the shaft's -70 and 68, so it looks folded over. It has to come after
    /// Boot in the list, or the leather would cover it.
    /// </summary>
    private static Layer Cuff(Tone tone, float top) => Box(tone, -84, top - 14, 82, top + 44, 10);

    /// <summary>
    /// Two strokes cross between y = -70 and -50, and Strewn repeats the cross 36 and 72 lower, so
    /// the lacing ends at y = 22. It lies along the front of the shaft, whose edge is at x = -70.
    /// The position is fixed and does not follow the boot's height, so the shaft must open above
    /// -70: the Snow Trackers, at -110, use it as it is, while the March Boots, at -150, lift it by
    /// 40.
    /// </summary>
    private static Layer Laces(SKColor lace) =>
        All(Line(lace, 8, -66, -70, -16, -50), Line(lace, 8, -16, -70, -66, -50)).Strewn(0, 0, 0, 36, 0, 72);

    /// <summary>The pointed edge of a slipper.</summary>
    private static Layer Tongues(Tone tone) => Poly(tone, -36, 0, 36, 0, 0, 64).Strewn(-24, 4, 36, 4);

    /// <summary>
    /// Drawn without Foot, so its height cannot be chosen. The doubled point at -230, 90 is the tip
    /// of the toe, and the Mages designs set bells and other ornaments by it. The lighter band,
    /// from y = -10 to 36, comes after the cloth to hide its upper edge at 4 to 10. There is no
    /// sole: the cloth ends at y = 200, where a Boot reaches 212.
    /// </summary>
    private static Layer Slipper(Tone cloth) =>
        All(Blob(cloth, -56, 10, -56, 10, 70, 4, 70, 4, 76, 196, 76, 196, -130, 200, -216, 170, -230, 90, -230, 90, -170, 136, -90, 110),
            Box(cloth.Lighter(0.8f), -70, -10, 84, 36, 12));
}
