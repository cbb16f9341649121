/*
 * Swaps the paintings of things made to be held for ones that stand or lie on the floor. Settled
 * goes through the things of a Vault and returns a copy with the swapped ones, and Of looks a
 * single thing up in Poses and hands it back unchanged when it has no other pose there. Umbrella
 * reuses the painting of Belongings; the other poses are painted anew.
 */
using static VantorGames.Art.Rooms.Fittings;
using static VantorGames.Art.Toolkit.Palette;
using Belongings = VantorGames.Art.Monsters.Belongings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// Belongings as they rest on a floor when nobody holds them: on rims, feet and bellies. They stand on 0, 0 and are about 200 high.
/// </summary>
internal static class AtRest
{
    /// <summary>
    /// The keys are delegates, and two delegates to the same static method are equal, so a thing is
    /// found when it was given as the method itself. A lambda that merely calls the method is
    /// another delegate and keeps its old pose. On the right the plain names mean the methods of
    /// this class.
    /// </summary>
    private static readonly Dictionary<Action<Ink>, Action<Ink>> Poses = new()
    {
        [Belongings.Roast] = Roast, [Belongings.Bell] = Bell, [Belongings.Umbrella] = Umbrella, [Belongings.Tuba] = Horn,
        [Belongings.Cauldron] = Cauldron, [Belongings.Logs] = Logs, [Belongings.Scroll] = Scrolls
    };

    /// <summary>The same floor, on which nothing balances.</summary>
    public static Vault Settled(this Vault floor) => floor with { Things = [.. floor.Things.Select(Of)] };

    /// <summary>The thing as it rests, or as it is when it stands well anyway.</summary>
    public static Action<Ink> Of(Action<Ink> thing) => Poses.GetValueOrDefault(thing, thing);

    private static void Roast(Ink ink)
    {
        using var _ = ink.Posed(0, 0, 0, 0.8f);
        ink.Metal(Form.Oval(0, -14, 136, 20), Silver, Medium);
        ink.Merge(Cream, Medium, Form.Oval(126, -98, 19, 17), Form.Oval(136, -70, 18, 17), Form.Poly(40, -78, 122, -98, 130, -72, 50, -44));
        ink.Paint(Form.Blob(-112, -72, -84, -132, -20, -146, 40, -112, 82, -92, 88, -62, 40, -40, -20, -18, -88, -24), Hex(0xB8682C), Large);
        ink.Stroke(Form.Line(-84, -84, -62, -116, -22, -126), 9, Fade(Cream, 0.6f), 0.5f, 0.2f);
        foreach (float x in new[] { -50f, -18, 14 })
            ink.Stroke(Form.Line(x, -78, x + 12, -62, x + 14, -42), 6, Walnut, 0.6f, 0.3f);
    }

    private static void Bell(Ink ink)
    {
        ink.Paint(Form.Blob(-13, -150, -13, -150, -17, -190, -12, -226, 12, -226, 17, -190, 13, -150, 13, -150), Walnut, Medium);
        ink.Metal(Form.Blob(-92, -14, -92, -14, -62, -60, -56, -120, -30, -154, 30, -154, 56, -120, 62, -60, 92, -14, 92, -14), Gold, Large);
        ink.Stroke(Form.Line(-58, -70, 0, -62, 58, -70), 6, null, 0.8f, 0.8f);
        ink.Metal(Form.Box(-98, -26, 98, 0, 12), Brass, Medium);
    }

    /// <summary>On its side, on the rim and the handle.</summary>
    private static void Umbrella(Ink ink)
    {
        using var _ = ink.Posed(-110, -37, 80, 0.7f);
        // The class name is needed: a plain Umbrella would call this method again without end.
        Belongings.Umbrella(ink);
    }

    private static void Horn(Ink ink)
    {
        using var _ = ink.Posed(0, 0, 0, 0.9f);
        // Two tubes meet at 0, -202 with the same width of 11, and the second widens to 18 towards
        // the bell. The box painted last covers the joint.
        ink.Limb(Brass, 8, 11, 0, -112, -18, -50, -26, 34, -52, 78, -116, 52, -182, 0, -202);
        ink.Limb(Brass, 11, 18, 0, 0, -202, -52, -182, -78, -116, -34, -56, 20, -50, 84, -56);
        ink.Metal(Form.Blob(50, -72, 50, -72, 92, -84, 132, -120, 132, -120, 132, 0, 132, 0, 92, -34, 50, -38, 50, -38), Gold, Large);
        ink.Paint(Form.Oval(132, -60, 17, 60), Bronze, Medium);
        ink.Metal(Form.Poly(-140, -32, -104, -26, -104, -10, -140, -2), Silver, Medium);
        ink.Paint(Form.Box(-24, -220, 24, -184, 7), Brick, Medium);
    }

    /// <summary>On three feet, over its fire.</summary>
    private static void Cauldron(Ink ink)
    {
        foreach (int side in Sides)
            ink.Limb(Walnut, 12, 12, 0, side * 62, -8, 0, -16, side * -54, -26);
        ink.Flames(0, -20, 100, 62);
        ink.Limb(Pine, 9, 11, 0, 0, -190, -26, -240, -48, -286);
        foreach (int side in Sides)
            ink.Limb(Iron, 13, 8, 0, side * 62, -100, side * 78, -50, side * 84, 2);
        // The brew comes before the pot and its rim, so just the upper part of it shows.
        ink.Paint(Form.Oval(0, -198, 68, 22).Tufts(2, 30, 12, round: true), Fel, Medium);
        ink.Metal(Form.Oval(0, -130, 88, 66), Slate, Large);
        ink.Paint(Form.Box(-84, -198, 84, -174, 12), Iron, Medium);
    }

    private static void Logs(Ink ink)
    {
        // The lower logs are 92 apart, a little more than two radii of 44, and the third sits over
        // their middle, 76 higher. That is about 89 from either, so it seems to rest on both.
        foreach (var (x, y) in new[] { (34f, -42f), (-58, -42), (-12, -118) })
        {
            ink.Paint(Form.Poly(x - 26, y - 34, x + 34, y - 62, x + 78, y - 40, x + 78, y + 8, x + 26, y + 36), Walnut, Large);
            ink.Paint(Form.Oval(x, y, 44, 44).Wobble(1, 2, 9), Pine, Medium);
            ink.Contour(Form.Oval(x + 2, y, 27, 27), 4, Oak);
            ink.Contour(Form.Oval(x + 3, y, 12, 12), 4, Oak);
        }
    }

    private static void Scrolls(Ink ink)
    {
        foreach (var (x, lean, height) in new[] { (-34f, -15f, 224f), (36, 16, 206), (2, 2, 250) })
            using (ink.Posed(x, 0, lean))
            {
                // A scroll leans round its foot at 0. It begins at -40, behind the basket, which
                // reaches up to -112 and is painted later.
                ink.Paint(Form.Box(-25, -height, 25, -40, 7), Parchment, Large);
                ink.Paint(Form.Oval(0, -height, 25, 11), ParchmentDark, Medium);
                ink.Paint(Form.Box(-28, 44 - height, 28, 60 - height, 4), Brick, Medium);
            }
        var basket = Form.Poly(-86, -112, 86, -112, 66, 0, -66, 0);
        ink.Paint(basket, Pine, Large);
        ink.Hatch(basket, 45, 22, 4, Walnut);
        ink.Hatch(basket, -45, 22, 4, Walnut);
        ink.Paint(Form.Box(-92, -124, 92, -98, 10), Oak, Medium);
    }
}
