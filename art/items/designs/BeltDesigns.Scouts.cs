/*
 * Defines the Scouts belt pictures, numbered 1 to 10 and 50. An entry holds a number, in one case
 * a hue, and a function that returns a fresh list of layers whenever it runs. The layers stand
 * back to front: Belt lays down the strap with its centre front at 0, 70, and later items cover it
 * there or are spread along the Middle path. The strap, the pouches and the cheese come from
 * private helpers of BeltDesigns, so a change to those shows up in several of these pictures.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class BeltDesigns
{
    /// <summary>
    /// Strewn reads its numbers as x, y pairs and adds each to where the shape already is: the
    /// Marshal's pouch at 0, 20 with the pair -180, 10 lands at -180, 30. In the Hidden-Pouch Belt
    /// the pouch at 0, 90 and scale 1.2 reaches from y = 49.2 to 205.2, and the sprigs come after
    /// it so that they cover it. The Coin Belt moves Middle down by 40, from 70 to 110 at the
    /// centre, which hangs the small coins near the strap's lower edge at 118.
    /// </summary>
    public static readonly Design[] Scouts =
    [
        // Bag Belt
        new(1, g =>
        [
            Belt(g.Cloth), Twin(g.Cloth.Lighter(0.4f), 0, 20, 50, 40, 130, 120, 130, 220, 60, 256, 0, 260),
            Twin(g.Cloth.Lighter(0.4f), 0, 0, 70, -30, 70, -30, 44, 36, 0, 40),
            Rod(Pine, 11, -54, 36, 0, 48, 54, 36), Patch(Ochre).At(40, 160, 0.9f, 12), Splash(Fade(Walnut, 0.4f)).At(-60, 190, 0.8f)
        ]),
        // Pouch Belt: somebody lives in it
        new(2, g =>
        [
            Belt(g.Cloth), Pouch(g.Cloth.Lighter(0.3f), g.Fitting).At(150, 70, 0.9f, -14).Paired(), Rabbit(Linen).At(0, 20, 0.9f),
            Twin(g.Cloth.Lighter(0.3f), 0, 70, 90, 56, 90, 56, 104, 160, 60, 220, 0, 226), Line(Linen, 6, -76, 84, 0, 98, 76, 84)
        ]),
        // Hidden-Pouch Belt
        new(3, g =>
        [
            Belt(g.Cloth), Pouch(g.Cloth.Lighter(0.3f), Gold).At(0, 90, 1.2f), Sprig(Leaf).At(0, 0, 0.8f).Strewn(-90, 130, 90, 130),
            Sprig(Lime).At(0, 0, 0.8f).Strewn(-40, 190, 50, 200),
            Sprig(Leaf).At(0, 0, 0.5f).Strewn(-130, 180, 0, 220, 130, 180), Coin.At(110, 206, 0.8f)
        ]),
        // Skull Pouches
        new(4, g =>
        [
            Belt(g.Cloth), All(Line(Walnut, 9, 0, -80, 0, 0), Skull.At(0, 40, 0.85f),
                Blob(g.Cloth.Lighter(0.3f), -66, 0, -60, -50, 0, -72, 60, -50, 66, 0, 0, 12),
                Stud(g.Fitting, 10)).Strewn(-150, 80, 150, 80, 0, 120)
        ]),
        // Trap Belt
        new(5, g =>
        [
            Belt(g.Cloth), Oval(Hollow, 0, 70, 104, 66),
            All(Spike(Silver).At(0, 0, 0.8f, 180).Strewn(-66, -40, -22, -56, 22, -56, 66, -40),
                Rod(Steel, 13, -112, 0, -70, -50, 0, -66, 70, -50, 112, 0)).Flipped().At(0, 70),
            Stud(Brass, 18).At(112, 70).Paired()
        ]),
        // Lunch Belt
        new(6, g => [Belt(g.Cloth), Emblem(Sign.Constitution).At(-140, 110, 0.7f), Thing(Belongings.Apple).At(150, 80, 0.7f), Cheese.At(0, 80)]),
        // Coin Belt
        new(7, g => [Belt(g.Cloth), Coin.Along(Middle.Move(0, 40), 7), Coin.At(0, 66, 2.2f)]),
        // Map Belt
        new(8, g =>
        [
            Belt(g.Cloth),
            Solid(Parchment, Form.Poly(-110, 0, -36, -14, 36, 4, 110, -10, 110, 150, 36, 164, -36, 146, -110, 160),
                Line(Azure, 12, -110, 110, -20, 80, 30, 120, 110, 90), Dot(Scarlet, 0, 0, 8).Strewn(-70, 50, -36, 36, 0, 44),
                Dot(Scarlet, 50, 44, 18))
        ]),
        // Marshal's Pouches
        new(9, g =>
        [
            Belt(g.Cloth, Rod(Gold, 8, -240, -70, -140, 0, 0, 34, 140, 0, 240, -70)),
            Pouch(g.Cloth.Lighter(0.3f), Gold).At(0, 20).Strewn(-180, 10, 180, 10, -106, 70, 106, 70),
            Poly(Gold, 0, -70, 28, 20, 110, 20, 46, 74, 70, 166, 0, 112, -70, 166, -46, 74, -110, 20, -28, 20).At(0, 30, 1.15f),
            Gem(g.Gem, 0, 90, 30)
        ]),
        // Treasure Belt
        new(10, g => [Belt(g.Cloth), Gem(g.Gem, 0, 0, 24).Along(Middle, 6), Emblem(Sign.Chest).At(0, 70)]),
        // The Belt with Room for More
        new(50, Violet, g => [Belt(Plum), Cheese.At(60, 30, 0.8f, -20), Pocket(Lilac).At(0, 0, 1.3f).Along(Middle.Move(0, 40), 5)])
    ];
}
