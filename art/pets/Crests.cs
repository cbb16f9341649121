/*
 * Draws what a pet wears or grows on its head straight onto the Ink it is handed. Methods that
 * take just an Ink fit Cub.Top, which Cubs calls once it has moved the origin to the brow, so a
 * negative y is above it. Fire and Fruit hold the work that several crests share, and Fire also
 * serves for a burning tail. Later paint covers earlier paint, so the order of calls decides what
 * is in front.
 */
namespace VantorGames.Art.Pets;

/// <summary>What grows or lies on the heads of pets. As with <see cref="Hats"/>, the brow is at 0, 0.</summary>
internal static class Crests
{
    private static readonly Finish Part = new(5, 10, 3, 0), Fine = new(4, 5, 2, 0);

    public static void Sun(Ink ink) => Homes.Emblem(ink, 1, 70, -26, 120);

    public static void Drop(Ink ink) => Homes.Emblem(ink, 4, 0, -50, 76);

    public static void Flame(Ink ink) => Fire(ink, 0, -4, 0.95f);

    public static void Horn(Ink ink) => ink.Horn(Form.Line(-4, 22, -16, -36, 4, -90), 30, Palette.Bone, 2);

    public static void Unicorn(Ink ink) => ink.Horn(Form.Line(-4, 16, -10, -50, -16, -120), 22, Palette.Candle, 5);

    public static void Fleece(Ink ink) => ink.Paint(Form.Oval(0, -4, 74, 34).Tufts(3, 30, 14, round: true), Palette.Hex(0xFAF2DC), Part);

    /// <summary>A flame whose foot is at this point.</summary>
    public static void Fire(Ink ink, float x, float y, float size)
    {
        // The flame is drawn about its own foot, then moved and sized by the pose. Its tip is 100
        // up, so Flame, at -4 and 0.95, reaches -99.
        using var _ = ink.Posed(x, y, 0, size);
        var flame = Form.Blob(0, 4, -36, -16, -36, -62, -36, -62, -18, -48, 4, -100, 4, -100, 22, -56, 36, -68, 36, -68, 36, -16);
        ink.Paint(flame, Palette.Hex(0xF07830), Part);
        // Shrunk about a point near the foot and not the middle, so the inner flame stays low: its
        // tip goes from -100 to about -60.
        ink.Fill(flame.Scale(0.55f, 0.58f, 0, -4), Palette.Candle);
    }

    public static void Quiff(Ink ink)
    {
        // The nearly upright lock comes last, so that it lies over the two that lean out.
        foreach (float degrees in (float[])[38, -30, 4])
            using (ink.Posed(0, -2, degrees))
                ink.Paint(Form.Blob(0, 6, 0, 6, -15, -40, 8, -74, 8, -74, 15, -34), Palette.Hex(0x5C4454), Fine);
    }

    public static void Comb(Ink ink) => ink.Merge(Palette.Hex(0xD84830), Part,
        Form.Oval(-36, -26, 22, 30), Form.Oval(0, -42, 24, 42), Form.Oval(36, -26, 22, 30));

    public static void Eggshell(Ink ink) => ink.Paint(
        Form.Blob(-80, 16, -80, 16, -56, -44, 0, -70, 56, -44, 80, 16, 80, 16, 48, -2, 48, -2, 26, 22, 26, 22, -2, 0, -2, 0, -28, 22, -28, 22,
            -52, -2, -52, -2), Palette.Cream, Part);

    public static void Cherry(Ink ink) => Fruit(ink, 30, Palette.Hex(0xC83040));

    public static void Apple(Ink ink) => Fruit(ink, 44, Palette.Brick);

    public static void Ball(Ink ink)
    {
        var ball = Form.Oval(-10, -66, 52, 52);
        ink.Paint(ball, Palette.Brick, Part);
        using (ink.Within(ball))
            ink.Stroke(Form.Line(-70, -44, -10, -60, 44, -96), 30, Palette.Cream, 1, 1);
        // The stripe runs past the ball and is cut off by Within, but it still covers the inner
        // part of the outline, which is why that is drawn again.
        ink.Contour(ball, 5);
    }

    public static void Acorn(Ink ink)
    {
        var cap = Form.Blob(-76, 14, -76, 14, -56, -36, 0, -52, 56, -36, 76, 14, 76, 14, 0, 6);
        ink.Limb(Palette.Walnut, 9, 8, 0, 0, -36, 4, -66, 20, -84);
        ink.Paint(cap, Palette.Oak, Part);
        ink.Scales(cap, 18, Palette.Oak);
    }

    public static void Sprout(Ink ink)
    {
        ink.Limb(Palette.Leaf, 7, 6, 0, 0, 0, 2, -30, -2, -56);
        // One leaf is drawn to the right, and scaling x by the side mirrors it: a tip at 66 lands
        // at -66 for a side of -1.
        foreach (int side in Sides)
            using (ink.Posed(0, -48, 0, side, 1))
                ink.Paint(Form.Blob(0, 0, 0, 0, 22, -34, 66, -36, 66, -36, 44, 0), Palette.Hex(0x88C050), Fine);
    }

    public static void Flower(Ink ink)
    {
        ink.Paint(Form.Oval(30, -30, 38, 36).Tufts(2, 38, 18, round: true), Palette.Hex(0xF4A0B8), Part);
        ink.Paint(Form.Oval(30, -30, 15, 15), Palette.Gold, Fine);
    }

    public static void Toadstool(Ink ink)
    {
        ink.Paint(Form.Blob(-168, 34, -168, 34, -120, -60, 0, -104, 120, -60, 168, 34, 168, 34, 0, 30), Palette.Hex(0xC86038), new(6, 24, 6, 0));
        foreach (var (x, y, size) in ((float, float, float)[])[(-96, -14, 20), (-24, -58, 24), (52, -14, 18), (104, -28, 13)])
            ink.Fill(Form.Oval(x, y, size, size * 0.8f), Palette.Cream);
    }

    public static void Spout(Ink ink)
    {
        foreach (int side in Sides)
            using (ink.Posed(30, -6, 0, side, 1))
                ink.Paint(Form.Blob(0, 0, 0, 0, 6, -80, 46, -122, 88, -98, 72, -66, 40, -74), Palette.Hex(0xA8DCF4), Part);
    }

    private static void Fruit(Ink ink, float size, SKColor color)
    {
        // The fruit's lower edge stays at -6 whatever the size, and its top is at -2 * size - 6.
        // The stalk ends 24 above that: for a size of 30, -66 and -90. It is painted first so that
        // the fruit hides its foot.
        ink.Limb(Palette.Walnut, 5, 4, 0, 0, -size * 1.6f, 4, -size * 2 - 14, 20, -size * 2 - 30);
        ink.Paint(Form.Oval(0, -size - 6, size * 1.06f, size), color, Part);
    }
}
