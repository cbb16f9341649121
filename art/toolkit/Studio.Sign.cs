namespace VantorGames.Art.Toolkit;

internal static partial class Studio
{
    private const float SignGround = 128, SignOutline = 4.6f;

    /// <summary>What the line round a sign leaves free. It is heavier at the lower right.</summary>
    private static readonly SKRect SignRoom = new(6.5f, 6.5f, 119.5f, 119.5f);

    /// <summary>
    /// A small thing on a ground of 128 units, with a thick line round it and no grain. What reaches into the line's room is drawn so much
    /// smaller, or aside, that nothing is cut off.
    /// </summary>
    public static SKImage Sign(int size, int seed, Action<Ink> paint, float outline = SignOutline)
    {
        var reach = Extent.Of(seed, paint, SignGround);
        float scale = Math.Min(1, Math.Min(SignRoom.Width / reach.Width, SignRoom.Height / reach.Height));
        // What is in the middle stays there.
        float middle = SignGround / 2 * (1 - scale);
        float x = middle + Moved(middle + reach.Left * scale, middle + reach.Right * scale, SignRoom.Left, SignRoom.Right);
        float y = middle + Moved(middle + reach.Top * scale, middle + reach.Bottom * scale, SignRoom.Top, SignRoom.Bottom);
        return Figure(size, size, seed, ink =>
        {
            using var _ = ink.Posed(x, y, 0, scale);
            paint(ink);
        }, SignGround, outline, grain: false);
    }

    /// <summary>How far something must move to lie within its room, in which there is enough of it.</summary>
    private static float Moved(float from, float to, float first, float last) => Math.Max(first - from, Math.Min(0, last - to));
}
