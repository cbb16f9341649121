/*
 * Paints two labourers, an overloaded handcart and a sheep. FortressScene.Labourers hands Paint to
 * Studio.Layer together with Area, so positions are in the coordinates of the whole yard and have
 * to lie within Area. Paint works from back to front: the figures near y = 1070 first, then the
 * cart and the sheep near 1385. For Cart and Sheep, x and y give the spot on the ground, and the
 * parts are built upwards from it.
 */
using VantorGames.Art.Heroes;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Those who work in a yard without houses, and what they have left lying about.</summary>
internal static class Builders
{
    /// <summary>Where they are in the yard.</summary>
    public static readonly SKRectI Area = new(660, 820, 1560, 1430);

    private static readonly HeroLook Foreman = new HeroLook(HeroClass.Scout, HeroRace.Dwarf, false, new(1, 10, 3, 7, 6, 9, 1, 5, 0))
        .Wearing(Cut.Waistcoat, Palette.Linen, Palette.Wine, Palette.Ochre);
    private static readonly HeroLook Carpenter = new HeroLook(HeroClass.Scout, HeroRace.Human, true, new(4, 5, 1, 3, 2, 3, 4, 2, 2))
        .Wearing(Cut.Dungarees, Palette.Brick, Palette.Denim, Palette.Ochre);

    public static void Paint(Ink ink)
    {
        HeroFigure.Place(ink.Canvas, Foreman, HeroPose.Of("present"), 1170, 1070, 170, facesRight: true, Tools.Map, Headwear.KettleHat);
        HeroFigure.Place(ink.Canvas, Carpenter, HeroPose.Of("cheer"), 1330, 1062, 176, weapon: Tools.Hammer(Palette.Steel, Palette.Oak),
            hat: Headwear.StrawHat);
        Cart(ink, 1260, 1386);
        Sheep(ink, 850, 1384);
    }

    /// <summary>A handcart with more planks than it can carry.</summary>
    private static void Cart(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 190, 18, 0.5f);
        // The planks come before the cart's body, which overlaps the lowest. Each next one lies 16
        // higher and 9 further left and is 26 shorter: 366, 340, 314, 288. Every other one is
        // darker, to tell them apart.
        for (int plank = 0; plank < 4; plank++)
            using (ink.Posed(x + 6 - plank * 9, y - 94 - plank * 16, -4))
                ink.Board(Features.Area(-190 + plank * 16, -9, 176 - plank * 10, 9), ((Tone)Palette.Pine).Darker(plank % 2 * 0.25f), Fine, 2);
        ink.Board(Features.Area(x - 116, y - 88, x + 112, y - 40), Palette.Oak, Medium, 3);
        BuildingParts.Beam(ink, x + 100, y - 62, x + 236, y - 40, 8, Palette.Walnut);
        BuildingParts.Beam(ink, x + 150, y - 54, x + 146, y, 7, Palette.Walnut);
        ink.Hoop(Form.Oval(x - 24, y - 44, 42, 42), 18, 10, Palette.Leather);
        // Three boards across the hub, 60 degrees apart, look like six spokes. The rivet comes
        // last and covers the crossing.
        foreach (float turn in new[] { 20f, 80f, 140f })
            using (ink.Posed(x - 24, y - 44, turn))
                ink.Paint(Form.Box(-38, -4, 38, 4), Palette.Oak, Finish.Flat);
        ink.Rivet(x - 24, y - 44, 11, Palette.Iron);
    }

    /// <summary>It came with the meadow, and is eating the plan of the stables.</summary>
    private static void Sheep(Ink ink, float x, float y)
    {
        Tone wool = Palette.Cream, skin = Palette.Soot;
        ink.CastShadow(x, y, 96, 14, 0.5f);
        // The legs are 48 high while the body comes down to 30 above the ground, so the wool
        // painted next hides their upper ends.
        foreach (float leg in new[] { -50f, -26f, 30f, 54f })
            ink.Paint(Form.Box(x + leg - 7, y - 48, x + leg + 7, y, 4), skin, Fine);
        ink.Paint(Form.Oval(x, y - 80, 80, 50).Tufts(5, 26, 12, round: true), wool, Medium);
        // Head and plan share one tilted pose and move together. The sheet comes first, so that
        // the muzzle covers its corner.
        using (ink.Posed(x + 92, y - 92, 14))
        {
            ink.Sheet(Features.Area(18, 14, 82, 66), 3, Fine);
            ink.Paint(Form.Oval(-26, -14, 22, 9, -0.4f), skin, Fine);
            ink.Paint(Form.Oval(6, 2, 34, 25, 0.5f), skin, Medium);
            ink.Eye(12, -4, 10, Palette.Ochre, skin, 0.3f);
            ink.Paint(Form.Oval(-16, -28, 25, 15).Tufts(3, 14, 7, round: true), wool, Fine);
        }
    }
}
