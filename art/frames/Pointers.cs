/*
 * Builds the mouse pointers as square pictures, all drawn in a space of 128 by 128 and scaled to
 * their pixel size by Of. Arrow and Hand take the default size, the other pointers state theirs.
 * The open, swiping and closed hands share Glove and differ only in the reach and spread of the
 * fingers or in size.
 */
namespace VantorGames.Art.Frames;

/// <summary>Mouse pointers. The tips of arrow and hand lie in the upper left corner; the others point with their middle.</summary>
internal static class Pointers
{
    private const int Size = 40, CenteredSize = 32;
    private const float Design = 128;

    /// <summary>
    /// Stands above the pictures because static members are set in order and their painters use
    /// these finishes.
    /// </summary>
    private static readonly Finish Bold = new(4, 9, 3, 0), Thin = new(3, 5, 2, 0);

    public static Picture Arrow { get; } = Of(ink =>
    {
        // The shaft comes first, so the head covers its upper end.
        ink.Paint(Form.Ribbon(Form.Line(50, 50, 112, 112), _ => 9), Palette.Oak, Bold);
        ink.Paint(Form.Poly(3, 3, 96, 36, 62, 62, 36, 96), Palette.Gold, Bold);
    });

    public static Picture Hand { get; } = Of(ink =>
    {
        // A glove that points upwards, turned into the corner: three folded fingers, the thumb, and the cuff.
        using var _ = ink.Posed(57, 57, -45, 0.92f);
        foreach (var (x, top) in new[] { (30f, -10f), (15f, -18f), (0f, -24f) })
            ink.Paint(Form.Oval(x + 8, top + 8, 10, 16), Palette.Linen, Thin);
        ink.Paint(Form.Blob(-16, 20, -40, 6, -46, -10, -34, -14, -14, 0), Palette.Linen, Thin);
        // The pointing finger. Its tip at -82 shrinks to about -75, and the turn by -45 from (57,
        // 57) brings it to roughly (4, 4), the corner that does the pointing.
        ink.Paint(Form.Blob(-18, -8, -12, -66, 0, -82, 10, -66, 8, -8, 42, 0, 40, 28, 26, 42, -8, 42, -20, 24), Palette.Linen, Thin);
        ink.Paint(Form.Poly(-14, 36, 32, 36, 34, 52, -16, 52), Palette.Brass, Thin);
    });

    public static Picture Barred { get; } = Of(ink =>
    {
        ink.Paint(Form.Oval(64, 64, 54, 54), Palette.Brick, Bold);
        ink.Paint(Form.Box(26, 53, 102, 75, 6).Turn(45, 64, 64), Palette.Linen, Thin);
    }, CenteredSize);

    public static Picture OpenHand { get; } = Of(ink => Glove(ink, fingertips: 8, spread: 5), CenteredSize);
    public static Picture SwipingHand { get; } = Of(ink => Glove(ink, fingertips: 8, spread: 5), pixels: 112);
    public static Picture Fist { get; } = Of(ink => Glove(ink, fingertips: 34, spread: 0), CenteredSize);

    public static Picture Beam { get; } = Of(ink =>
        ink.Paint(Form.Poly(38, 10, 90, 10, 90, 28, 73, 28, 73, 100, 90, 100, 90, 118, 38, 118, 38, 100, 55, 100, 55, 28, 38, 28), Palette.Gold,
            Thin), CenteredSize);

    private static void Glove(Ink ink, float fingertips, float spread)
    {
        for (int finger = 0; finger < 4; finger++)
        {
            // Distance from the middle of the hand: -1.5, -0.5, 0.5, 1.5. It lowers the outer
            // tips, to 17 against 11 for fingertips 8, and fans the fingers around their roots at
            // height 80, by up to 7.5 degrees for spread 5.
            float x = 42 + 19 * finger, aside = finger - 1.5f;
            ink.Paint(Form.Box(x - 10, fingertips + 6 * Math.Abs(aside), x + 10, 80, 10).Turn(spread * aside, x, 80), Palette.Linen, Thin);
        }
        ink.Paint(Form.Oval(30 - spread, 76, 11, 16 + spread).Turn(-35, 30, 76), Palette.Linen, Thin);
        // The palm is painted after fingers and thumb to hide their roots, and the cuff after the
        // palm.
        ink.Paint(Form.Oval(70, 82, 39, 28, 0.4f), Palette.Linen, Thin);
        ink.Paint(Form.Poly(44, 104, 96, 104, 99, 122, 41, 122), Palette.Brass, Thin);
    }

    private static Picture Of(Action<Ink> paint, int pixels = Size) => Picture.Square(pixels, size => Studio.Figure(size, 2, paint, Design));
}
