/*
 * Paints two frames for portraits, a wooden one and a golden one, onto the Board they are given.
 * Both paint a solid box, cut the hole out of it and only then lay a brass rim over the raw edge,
 * using the helpers of Panels. Gold adds its own Corner, mirrored into all four corners.
 */
namespace VantorGames.Art.Frames;

/// <summary>What stands round a face. The middle is a hole.</summary>
internal static class PortraitFrames
{
    public static void Rim(Board board)
    {
        var (ink, w, h, tint) = board;
        const float Edge = 21;
        ink.Paint(Form.Box(8, 8, w - 8, h - 8, 16), Palette.Hex(0x5F3D28), new(0, 6, 3, 0));
        // Must come after the box, which fills the middle, and before the rim, which would
        // otherwise lose its inner half.
        ink.Cut(Form.Box(Edge, Edge, w - Edge, h - Edge, 9));
        Panels.BrassRim(ink, Edge, Edge, w - Edge, h - Edge, 9, tint ?? Palette.Brass, 4.4f);
        Panels.Rivets(ink, w, h, 15, 6.4f, tint ?? Palette.Brass);
    }

    /// <summary>Solid gold with leaves and a ruby on each corner. Whoever has it paid for it, and it shows.</summary>
    public static void Gold(Board board)
    {
        var (ink, w, h, _) = board;
        const float Edge = 27;
        Tone gold = Palette.Gold;
        ink.Paint(Form.Box(6, 6, w - 6, h - 6, 10), gold, new(0, 9, 5, 0));
        // A dark line with a light one 2 further in looks like a groove in the metal.
        ink.Contour(Form.Box(15, 15, w - 15, h - 15, 6), 3, Palette.Fade(gold.Dark, 0.9f));
        ink.Contour(Form.Box(17, 17, w - 17, h - 17, 6), 1.8f, Palette.Fade(gold.Light, 0.9f));
        ink.Cut(Form.Box(Edge, Edge, w - Edge, h - Edge, 5));
        Panels.BrassRim(ink, Edge, Edge, w - Edge, h - Edge, 5, gold.Lighter(0.2f), 3.6f);
        foreach (var (x, y, sx, sy) in new[] { (0f, 0f, 1f, 1f), (w, 0f, -1f, 1f), (0f, h, 1f, -1f), (w, h, -1f, -1f) })
            using (ink.Posed(x, y, 0, sx, sy))
                Corner(ink, gold);
    }

    private static void Corner(Ink ink, Tone gold)
    {
        // The angles mirror each other about the diagonal: -14 and 104 as well as 12 and 78 add up
        // to 90. The two long leaves lie below, the shorter and lighter ones on top.
        for (int i = 0; i < 4; i++)
            using (ink.Posed(22, 22, new[] { -14, 104, 12, 78 }[i]))
            {
                float length = i < 2 ? 58 : 44;
                ink.Paint(Form.Blob(0, 0, 0, 0, length * 0.4f, -11, length, 0, length, 0, length * 0.4f, 11), gold.Lighter(i < 2 ? 0 : 0.15f),
                    new(3, 5, 2.4f, 0));
                ink.Stroke(Form.Line(10, 0, length * 0.8f, 0), 2.2f, Palette.Fade(gold.Dark, 0.9f), 0.2f, 0.9f);
            }
        // The boss covers the roots of the leaves, so it has to follow them; the ruby and its
        // glint lie on it in turn.
        ink.Paint(Form.Oval(22, 22, 17, 17), gold, new(3.4f, 6, 3, 0));
        ink.Paint(Form.Oval(22, 22, 10, 10), Palette.Brick, new(2.6f, 5, 2, 0));
        ink.Fill(Form.Oval(19, 18, 3.4f, 2.6f), Palette.Fade(Palette.Cream, 0.85f));
    }
}
