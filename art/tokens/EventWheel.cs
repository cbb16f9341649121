using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tokens;

/// <summary>The wheel of fortune on special days.</summary>
internal static class EventWheel
{
    public static readonly Dictionary<string, Picture> Wheel = new()
    {
        ["ovl_wheel_2"] = Picture.Square(1000, size => Studio.Figure(size, 32, Stars, 1000))
    };

    private static void Stars(Ink ink)
    {
        for (int i = 0; i < 24; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 24);
            float x = 500 + s * 456, y = 500 + c * 456;
            ink.Paint(Form.Oval(x, y, 32, 32), i % 2 == 0 ? Palette.Gold : Palette.Plum, Medium);
            ink.Spark(x, y, i % 2 == 0 ? 22 : 14, Palette.Cream);
        }
    }
}
