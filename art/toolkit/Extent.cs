namespace VantorGames.Art.Toolkit;

/// <summary>Painters do not know how far they reach, so it is measured on a small draft.</summary>
internal static class Extent
{
    private const int Pixels = 96;

    /// <summary>In the painter's units, and up to a quarter of its ground beyond that.</summary>
    public static SKRect Of(int seed, Action<Ink> paint, float design = 512)
    {
        float beyond = design / 4, space = design + 2 * beyond, unit = space / Pixels;
        using var draft = Studio.Figure(Pixels, Pixels, seed, ink =>
        {
            (ink.CastsShadows, ink.IsOutlined) = (false, true);
            using var _ = ink.Posed(beyond, beyond);
            paint(ink);
        }, space, 0, grain: false);
        using var pixels = draft.PeekPixels();
        var colours = pixels.GetPixelSpan<SKColor>();
        var (left, top, right, bottom) = (Pixels, Pixels, 0, 0);
        for (int y = 0; y < Pixels; y++)
            for (int x = 0; x < Pixels; x++)
                if (colours[y * Pixels + x].Alpha > 100)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return new(left * unit - beyond, top * unit - beyond, right * unit - beyond, bottom * unit - beyond);
    }
}
