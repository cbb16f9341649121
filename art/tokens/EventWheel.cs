/*
 * Paints the wheel of fortune by letting Rooms.WheelTent draw the wheel and filling each field
 * with a heap from Prizes.
 */
namespace VantorGames.Art.Tokens;

/// <summary>The better wheel of fortune, as it is shown to whoever has found it.</summary>
internal static class EventWheel
{
    private const int Size = 600;

    /// <summary>
    /// The index is the number of the field, so the order here is the order on the wheel, and a
    /// field beyond the ten entries would throw.
    /// </summary>
    private static readonly (Sign Sign, int Count)[] Prizes =
    [
        (Sign.Mushroom, 1), (Sign.Splinter, 2), (Sign.Experience, 3), (Sign.Fruit, 3), (Sign.Gold, 6), (Sign.Chest, 1), (Sign.Wood, 3),
        (Sign.Experience, 1), (Sign.Stone, 4), (Sign.Soul, 3)
    ];

    public static readonly Dictionary<string, Picture> Wheel = new()
    {
        ["ovl_wheel_2"] = Picture.Square(Size, size => Studio.Figure(size, 32, Paint, Size))
    };

    private static void Paint(Ink ink)
    {
        using var whole = ink.Posed(Size / 2f, 342, 0, 0.58f);
        Rooms.WheelTent.Alone(ink, (ink, field) =>
        {
            // This brings the point (64, 64) of the heap to the field's origin: -80 + 1.25 * 64 =
            // 0.
            using var _ = ink.Posed(-80, -80, 0, 1.25f);
            Token.Heap(ink, Prizes[field].Sign, Prizes[field].Count);
        });
    }
}
