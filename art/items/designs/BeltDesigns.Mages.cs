/*
 * Supplies the Mages table of this partial class: numbered sash drawings, each made by a function
 * that turns a grade into layers listed back to front. Each list starts with the belt or rope that
 * goes round the waist; tails come next where there are any, and the knot, buckle or emblem
 * follows, often near 0, 70, where it hides the place the tails start from.
 */
using static VantorGames.Art.Items.Curios;
using static VantorGames.Art.Items.Hue;
using static VantorGames.Art.Items.Layers;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Items;

internal static partial class BeltDesigns
{
    /// <summary>
    /// Only number 50 names a tone of its own. It repeats its belt at offsets 100, 20 and -60,
    /// lowest first, so a higher turn lies over the one below. Squared Sash passes the same
    /// Chequers to belt, tails and knot, so a change of cloth pattern has to be made in each. The
    /// red quarters of Kite Sash reach x = 100 although the kite ends at 84, and rely on Solid to
    /// trim them.
    /// </summary>
    public static readonly Design[] Mages =
    [
        // Curtain Cord
        new(1, g => [Rope(g.Cloth), Knot(g.Cloth), Twin(Ochre, 0, 0, 20, 10, 34, 80, 34, 80, 0, 86).Strewn(-50, 180, 60, 170)]),
        // Bath Belt
        new(2, g => [Belt(g.Cloth.Lighter(0.5f)), Ribbon(g.Cloth.Lighter(0.8f)).At(0, 70, 1.3f), ink => ink.Duck(150, -10, 1.4f)]),
        // Knotted Sash
        new(3, g =>
        [
            Belt(g.Cloth), Tail(g.Cloth).Fanned(2, 40).At(0, 80),
            All(Hoop(g.Cloth.Lighter(0.4f), 70, 0, 60, 36, 26).Around(3), Oval(g.Cloth.Lighter(0.4f), 0, 0, 44, 38)).At(0, 76, 1, 30)
        ]),
        // Skull Sash
        new(4, g => [Belt(g.Cloth), Tail(g.Cloth).At(70, 90, 1, -14), Skull.At(0, 66, 1.05f), Ribbon(g.Cloth.Lighter(0.5f)).At(50, -30, 0.7f, 16)]),
        // Cogwheel Sash
        new(5, g => [Belt(g.Cloth), Emblem(Sign.Options).At(110, 110, 0.55f), Emblem(Sign.Options).At(-10, 70, 0.95f)]),
        // Squared Sash
        new(6, g =>
        [
            Belt(g.Cloth, Chequers), Tail(g.Cloth, Chequers).At(-50, 90, 1.1f, 14), Tail(g.Cloth, Chequers).At(60, 90, 1.1f, -12),
            Solid(g.Cloth, Form.Box(-70, 0, 70, 136, 20), Chequers)
        ]),
        // Full Moon Sash
        new(7, g => [Belt(g.Cloth, Stars.At(-100, 40)), FullMoon.At(0, 70)]),
        // Kite Sash
        new(8, g =>
        [
            Belt(g.Cloth), Line(Linen, 7, 0, 160, 60, 220, 160, 200), Ribbon(Scarlet).At(0, 0, 0.3f).Strewn(60, 216, 140, 206),
            Solid(Honey, Form.Poly(0, -50, 84, 40, 0, 180, -84, 40), Poly(Scarlet, 0, -60, 100, 40, 0, 40), Poly(Scarlet, 0, 190, -100, 40, 0, 40))
        ]),
        // Chancellor's Sash
        new(9, g =>
        [
            Belt(g.Cloth, Rod(Gold, 9, -240, -70, -140, 0, 0, 34, 140, 0, 240, -70).Strewn(0, 0, 0, 70)),
            Thing(Belongings.Scroll).At(-130, 90, 0.95f, -12),
            Tail(g.Cloth).Fanned(2, 36).At(60, 90, 1.1f), Woolly(Scarlet, Form.Oval(60, 76, 90, 86)), Hoop(Wine, 60, 76, 56, 54, 5),
            Crown.At(60, 90, 0.55f)
        ]),
        // Sun Sash
        new(10, g => [Belt(g.Cloth), Sun.At(0, 70)]),
        // The Sash of Long Sentences
        new(50, Violet, g =>
        [
            Belt(Parchment, Line(Plum, 6, -22, 0, -10, -10, 0, 6, 10, -8, 22, 0).Along(Middle, 8)).Strewn(0, 100, 0, 20, 0, -60),
            Feather(Lilac).At(40, 190, 1, 30), Ball(Scarlet, 30, 190, 42)
        ])
    ];
}
