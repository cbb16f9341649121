namespace VantorGames.Art.Monsters;

/// <summary>Painters do not know how far they reach, so it is measured on a small draft.</summary>
internal static class Extent
{
    private const int Pixels = 96;
    private const float Beyond = 128, Space = 512 + 2 * Beyond, Unit = Space / Pixels;

    /// <summary>In the painter's 512 units, and a little beyond them.</summary>
    public static SKRect Of(int seed, Action<Ink> paint)
    {
        using var draft = Studio.Figure(Pixels, Pixels, seed, ink =>
        {
            (ink.CastsShadows, ink.IsOutlined) = (false, true);
            using var _ = ink.Posed(Beyond, Beyond);
            paint(ink);
        }, Space, 0, grain: false);
        using var pixels = draft.PeekPixels();
        var colours = pixels.GetPixelSpan<SKColor>();
        var (left, top, right, bottom) = (Pixels, Pixels, 0, 0);
        for (int y = 0; y < Pixels; y++)
            for (int x = 0; x < Pixels; x++)
                if (colours[y * Pixels + x].Alpha > 100)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return new(left * Unit - Beyond, top * Unit - Beyond, right * Unit - Beyond, bottom * Unit - Beyond);
    }
}
