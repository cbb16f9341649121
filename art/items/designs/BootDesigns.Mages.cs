/*
 * Draws slippers and soft shoes for the Mages, numbered 1 to 10 and 50. An entry's function lists
 * layers from back to front, usually inside Pair, which repeats them as a smaller far shoe and a
 * nearer one. The cloth comes from Slipper, from Foot or from an outline written out in the entry,
 * and trimmings such as Tongues follow it so that they lie on top. What stands outside Pair, such
 * as the clouds under the Winged Slippers, is placed once for both feet.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class BootDesigns
{
    /// <summary>
    /// Toe ornaments are placed by hand against Slipper's tip at -230, 90: bells and a twinkle at
    /// -226, 70, a ball at -230, 84. If the tip moves, they must move too. The Tiptoe Slippers skip
    /// Pair and strew one slipper at 90, -30 and then at -80, 0, which keeps both the same size;
    /// Stretched(-1, 1) flips a copy of the ribbon left to right so that the two cross up the leg.
    /// The Sheepskin Slippers' band from y = 0 to 64 hides the rim of Foot(40).
    /// </summary>
    public static readonly Design[] Mages =
    [
        // Bell Slippers
        new(1, g => [Pair(Slipper(g.Cloth), Bell.At(-226, 70, 0.4f))]),
        // More Bell Slippers
        new(2, g => [Pair(Slipper(g.Cloth), Bell.At(0, 0, 0.36f).Strewn(-226, 70, -50, 60, 10, 66, 70, 60))]),
        // Sheepskin Slippers
        new(3, g => [Pair(Woolly(Snow, Foot(40)), Woolly(g.Cloth.Lighter(0.5f), Form.Box(-90, 0, 90, 64, 24)), Sheep(Snow).At(-140, 110, 0.95f))]),
        // Tiptoe Slippers: they stand on their points
        new(4, g =>
        [
            All(Rod(g.Cloth.Lighter(0.5f), 11, -60, -180, 50, -110, -50, -40, 50, 20).Stretched(-1, 1),
                Rod(g.Cloth.Lighter(0.5f), 11, -60, -180, 50, -110, -50, -40, 50, 20), Ribbon(g.Cloth.Lighter(0.5f)).At(0, -190, 0.7f),
                Blob(g.Cloth, -64, 0, -64, 0, 0, 50, 64, 0, 64, 0, 62, 110, 30, 236, -30, 236, -62, 110), Box(Linen, -30, 216, 30, 250, 12))
                .Strewn(90, -30, -80, 0)
        ]),
        // Pigeon Slippers
        new(5, g => [Pair(Slipper(g.Cloth), Bird(Steel, g.Cloth).At(-110, 80, 0.85f))]),
        // Curly Slippers
        new(6, g =>
        [
            Pair(Rod(g.Cloth, 21, -150, 170, -230, 130, -250, 40, -190, -40, -110, -10, -110, 60, -170, 66, -180, 20), Ball(g.Fitting, -176, 14, 24),
                Blob(g.Cloth, -56, 10, -56, 10, 70, 4, 70, 4, 76, 196, 76, 196, -130, 200, -190, 180, -190, 150, -90, 110), Tongues(g.Fitting))
        ]),
        // Fireside Slippers
        new(7, g =>
        [
            Pair(Blaze.Strewn(-170, 90, -90, 50), Solid(g.Cloth,
                Form.Blob(76, 60, 76, 60, 80, 200, 80, 200, -170, 204, -226, 170, -200, 116, -80, 70),
                    Stripes(Fade(Cream, 0.5f), 60), Stripes(Fade(Soot, 0.25f), 60, 90)),
                Woolly(Linen, Form.Box(-80, 40, 80, 90, 20)), Steam(Snow).At(10, 10, 0.8f))
        ]),
        // Banana Shoes
        new(8, g =>
        [
            Pair(Blob(Candle, 70, -20, 70, 130, -40, 204, -180, 170, -240, 50, -240, 50, -140, 100, -50, 80, -30, -20),
                Line(Ochre, 7, -220, 80, -110, 150, 20, 110), Ball(Walnut, -238, 54, 15),
                Frond(g.Cloth).At(0, 0, 0.6f, 180).Fanned(3, 60).At(20, -20))
        ]),
        // Twinkle Toes
        new(9, g =>
        [
            Pair(Slipper(g.Cloth), Glint(Cream, 26).Strewn(-100, 156, -20, 100, 30, 160, 20, 60), Tongues(Gold), Twinkle(Candle).At(-226, 70, 0.9f),
                Twinkle(Candle).At(-130, 20, 0.36f))
        ]),
        // Winged Slippers
        new(10, g =>
        [
            Pair(Wing(Snow).At(40, 50, 1.1f, -4), Slipper(g.Cloth), Tongues(Gold), Rod(Gold, 12, -216, 176, -100, 200, 76, 196),
                Gem(g.Gem, 0, 90, 34), Ball(Gold, -230, 84, 26)),
            Cloud(Snow).Strewn(-150, 230, 70, 226, -40, 240)
        ]),
        // The Slippers of Sudden Absence
        new(50, Violet, g => [Pair(Steam(Moon).At(0, 10, 1.3f), Slipper(Lilac), Bell.At(-226, 70, 0.4f), Stars.At(0, -100, 0.5f))])
    ];
}
