/*
 * Draws household objects, one method per object, standing on 0, 0 with y negative upwards. A
 * method lays down its forms from back to front, so a later call hides the loose ends of earlier
 * ones, and a new order changes what shows. Tilted or mirrored pieces are drawn inside a pose from
 * ink.Posed, which lasts until its using scope ends. The finishes Mass and Part and the helper
 * Pole are shared with the rest of this partial class.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What is missed at home.</summary>
internal static partial class Belongings
{
    public static void Mirror(Ink ink)
    {
        foreach (int side in Sides)
            ink.Limb(Walnut, 9, 11, 1, side * 74, -170, side * 70, -60, side * 40, -34, side * 74, 0);
        ink.Paint(Form.Oval(0, -164, 70, 112).Tufts(1, 26, 6, round: true), Gold, Mass);
        // The glass is 18 smaller than the gold oval in both radii (70 to 52, 112 to 94), which
        // leaves an even frame.
        ink.Metal(Form.Oval(0, -164, 52, 94), Moon, Part);
    }

    public static void Umbrella(Ink ink)
    {
        using var _ = ink.Posed(14, 0, -6);
        ink.Limb(Walnut, 8, 9, 0, 0, -300, 0, -120, 0, -24, 22, -4, 40, -30);
        ink.Paint(Form.Blob(-96, -210, -96, -210, -70, -282, 0, -310, 70, -282, 96, -210, 96, -210, 64, -224, 34, -204, 34, -204, 0, -222,
            -34, -204, -34, -204, -64, -224), Brick, Mass);
        // This panel reuses the canopy's points 0, -310, 34, -204, 0, -222 and -34, -204. Move
        // them in both forms together, or the panel leaves the scallops.
        ink.Paint(Form.Blob(0, -310, 0, -310, 26, -268, 34, -204, 34, -204, 0, -222, -34, -204, -34, -204, -26, -268), Cream, Part);
    }

    public static void Flowers(Ink ink)
    {
        foreach (var (x, y, petals) in new[] { (-54f, -196f, Rose), (50f, -210f, Cream), (-6f, -266f, Ochre) })
        {
            // The stems share the root 0, -90, and the middle point at 0.4 of x but 0.7 of y makes
            // them rise before they spread.
            ink.Limb(Leaf, 7, 6, 0, 0, -90, x * 0.4f, y * 0.7f, x, y);
            ink.Paint(Form.Oval(x, y, 34, 34).Tufts(2, 30, 14, round: true), petals, Part);
            ink.Rivet(x, y, 14, Rust);
        }
        // The vase is painted last because the stems start at -90, below its mouth at -130, and
        // would otherwise show in front.
        ink.Paint(Form.Blob(-32, 0, -32, 0, -56, -60, -26, -108, -40, -130, -40, -130, 40, -130, 40, -130, 26, -108, 56, -60, 32, 0, 32, 0),
            Denim, Mass);
    }

    public static void Candlestick(Ink ink)
    {
        ink.Limb(Brass, 9, 9, 0, -64, -180, -50, -126, 0, -114, 50, -126, 64, -180);
        ink.Paint(Form.Blob(-56, 0, -56, 0, -12, -36, -18, -80, -9, -200, 9, -200, 18, -80, 12, -36, 56, 0, 56, 0), Brass, Part);
        // Each pair is the foot of a candle. The outer feet at -170 lie 10 below the arm tips at
        // -180 and so cover them; the flame starts 66 above the foot, at -262 for the middle one.
        foreach (var (x, y) in new[] { (-64f, -170f), (0f, -196f), (64f, -170f) })
        {
            ink.Paint(Form.Box(x - 14, y - 66, x + 14, y, 5), Cream, Part);
            ink.Flames(x, y - 66, 30, 48);
        }
    }

    public static void Bucket(Ink ink)
    {
        ink.Limb(Pine, 8, 8, 0, 10, -80, -14, -190, -36, -290);
        ink.Paint(Form.Oval(0, -118, 62, 22).Tufts(1, 26, 10, round: true), Moon, Part);
        // Painted after the handle and the water, so that it hides the handle's end at -80 and the
        // lower half of the oval.
        ink.Metal(Form.Poly(-74, -116, 74, -116, 56, 0, -56, 0), Steel, Mass);
        ink.Stroke(Form.Line(-70, -104, 0, -52, 70, -104), 7, null, 1, 1);
        // The mop hangs over the rim.
        for (int i = 0; i < 4; i++)
            ink.Limb(Linen, 9, 7, 0, 2, -146, 30 + i * 12, -132, 26 + i * 17, -62 - i % 2 * 16);
    }

    public static void Broom(Ink ink)
    {
        using var _ = ink.Posed(0, 0, -7);
        Pole(ink, 320);
        ink.Paint(Form.Blob(-22, -140, -22, -140, 22, -140, 22, -140, 56, -70, 72, 0, 72, 0, -72, 0, -72, 0, -56, -70), Ochre, Mass);
        ink.Strands(Form.Line(-16, -120, -58, -4), Form.Line(16, -120, 58, -4), 7, 4, Walnut);
        // The band goes on last because it covers the upper ends of the bristle lines at -120.
        ink.Paint(Form.Box(-34, -132, 34, -110, 6), Brick, Part);
    }

    public static void Teacup(Ink ink)
    {
        ink.Limb(Cream, 10, 10, 0, 50, -104, 92, -100, 86, -58, 40, -40);
        ink.Paint(Form.Oval(0, -12, 90, 15), Moon, Part);
        // The outline is kept because the spots need the same form as the cup. The handle, painted
        // earlier, has both ends inside it.
        var cup = Form.Blob(-72, -122, -72, -122, 68, -122, 68, -122, 54, -46, 0, -16, -56, -46);
        ink.Paint(cup, Cream, Mass);
        ink.Spots(cup, 7, 12, Denim);
        ink.Paint(Form.Oval(-2, -122, 70, 15), Rust, Part);
        // The width of the steam follows a sine: about 3 at t = 0, 11 near t = 0.45 and 0.5 at t =
        // 1, so it swells and then thins out.
        foreach (float x in new[] { -28f, 22f })
            ink.Paint(Form.Ribbon(Form.Line(x, -146, x - 14, -180, x + 10, -212, x, -246), t => 11 * MathF.Sin(0.3f + t * 2.8f)), Moon, Finish.Bare);
    }

    public static void Books(Ink ink)
    {
        SKColor[] covers = [Wine, Teal, Ochre, Royal, Leaf];
        for (int i = 0; i < covers.Length; i++)
        {
            // Books are 44 high but only 43 apart, so they overlap by 1 and leave no gap. The
            // remainders vary the pile: x goes -9, 9, -9, 9, -9 and the tilt -3, 0, 3, -3, 0. The
            // pose ends with each pass, so the offsets don't add up.
            using var _ = ink.Posed(i % 2 * 18 - 9, -22 - i * 43, i % 3 * 3 - 3);
            ink.Paint(Form.Box(-80 + i * 4, -22, 76 - i * 4, 22, 9), covers[i], Part);
            ink.Paint(Form.Box(-54 + i * 4, -11, 76 - i * 4, 11, 3), Cream, Finish.Small);
        }
    }

    public static void Laundry(Ink ink)
    {
        ink.Paint(Form.Oval(-26, -126, 52, 40).Wobble(1, 7), Moon, Part);
        ink.Paint(Form.Oval(30, -138, 46, 48).Wobble(2, 7), Rose, Part);
        var basket = Form.Poly(-88, -110, 88, -110, 68, 0, -68, 0);
        ink.Paint(basket, Pine, Mass);
        ink.Hatch(basket, 45, 22, 4, Walnut);
        ink.Hatch(basket, -45, 22, 4, Walnut);
        // This piece comes after the basket, unlike the heap, so that it hangs over the rim at
        // -110.
        ink.Paint(Form.Blob(-40, -128, -4, -128, -4, -50, -20, -26, -70, -26, -68, -54, -40, -62), Brick, Part);
        ink.Paint(Form.Box(-44, -132, 0, -108, 5), Cream, Part);
    }

    public static void Present(Ink ink)
    {
        ink.Paint(Form.Box(-74, -130, 74, 0, 5), Teal, Mass);
        ink.Paint(Form.Box(-84, -152, 84, -114, 5), Teal, Part);
        ink.Paint(Form.Box(-15, -152, 15, 0, 2), Rose, Part);
        // The bow is drawn around its own origin, so the pose moves that origin onto the lid and
        // shrinks the bow to 0.8.
        using var _ = ink.Posed(0, -142, 0, 0.8f);
        Hats.Bow(ink);
    }

    public static void Scissors(Ink ink)
    {
        foreach (int side in Sides)
        {
            // The origin becomes the pivot. The side flips both the tilt and the x scale, which
            // makes the halves mirror images; flipping only one of them would break the symmetry.
            using var _ = ink.Posed(0, -124, side * 22, side, 1);
            ink.Hoop(Form.Oval(-6, 84, 27, 36), 24, 15, Brick);
            ink.Metal(Form.Blob(-12, 48, -12, 48, -8, -170, -8, -170, 24, -70, 10, 48, 10, 48), Silver, Part);
        }
        ink.Rivet(0, -124, 10, Gold);
    }

    public static void Wool(Ink ink)
    {
        foreach (int side in Sides)
        {
            ink.Limb(Silver, 6, 6, 0, 0, -80, side * 30, -160, side * 60, -236);
            ink.Rivet(side * 60, -236, 13, Gold);
        }
        ink.Paint(Form.Oval(0, -78, 80, 78), Brick, Mass);
        ink.Strands(Form.Line(-74, -96, -40, -132, 10, -152), Form.Line(-20, -6, 30, -36, 74, -90), 7, 5, Wine);
    }

    public static void Door(Ink ink)
    {
        ink.Paint(Form.Blob(-72, 0, -72, 0, -74, -210, 0, -280, 74, -210, 72, 0, 72, 0), Teal, Mass);
        ink.Strands(Form.Line(-38, -250, -38, -4), Form.Line(38, -250, 38, -4), 3, 4, Fir);
        foreach (float y in new[] { -200f, -60f })
            ink.Paint(Form.Box(-20, y - 10, 78, y + 10, 8), Iron, Part);
        ink.Paint(Form.Oval(-36, -128, 23, 32), Gold, Part);
        // The triangle's tip at -134 lies under the circle painted next, and together they make
        // the keyhole. Palette.Ink is written out because Ink is also the parameter's type.
        ink.Fill(Form.Poly(-36, -134, -27, -110, -45, -110), Palette.Ink);
        ink.Fill(Form.Oval(-36, -137, 9, 9), Palette.Ink);
    }

    public static void Ladder(Ink ink)
    {
        using var _ = ink.Posed(-10, 0, 6);
        // Five rungs, centred from -54 to -270. They reach 50 to each side, and the rails, painted
        // afterwards from 36 to 56, cover their ends.
        for (int i = 1; i < 6; i++)
            ink.Paint(Form.Box(-50, -i * 54 - 9, 50, -i * 54 + 9, 4), Pine, Part);
        foreach (float x in new[] { -46f, 46f })
            ink.Paint(Form.Box(x - 10, -316, x + 10, 0, 5), Oak, Part);
    }

    public static void Teddy(Ink ink)
    {
        foreach (int side in Sides)
            ink.Paint(Form.Oval(side * 46, -196, 21, 21), Oak, Part);
        ink.Paint(Form.Oval(0, -62, 56, 60), Pine, Mass);
        foreach (var (x, y) in new[] { (-58f, -88f), (58f, -88f), (-52f, -22f), (52f, -22f) })
            ink.Paint(Form.Oval(x, y, 28, 22), Oak, Part);
        // The head follows the ears and the body, so it overlaps both.
        ink.Paint(Form.Oval(0, -152, 58, 50), Pine, Mass);
        ink.Paint(Form.Oval(-4, -134, 23, 18), Linen, Finish.Small);
        foreach (var (x, y) in new[] { (-26f, -164f), (20f, -164f), (-4f, -140f) })
            ink.Fill(Form.Oval(x, y, 7, 7), Palette.Ink);
    }
}
