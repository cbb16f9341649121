using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tokens;

/// <summary>The better wheel of fortune, as it is shown to whoever has found it.</summary>
internal static class EventWheel
{
    private const int Size = 600;
    private const float Middle = Size / 2f, Radius = 236, FieldDegrees = 45;

    private static readonly (SKColor Colour, Sign Prize)[] Fields =
    [
        (Palette.Royal, Sign.Mushroom), (Palette.Wine, Sign.Gold), (Palette.Teal, Sign.Experience), (Palette.Plum, Sign.Fruit),
        (Palette.Royal, Sign.Wood), (Palette.Wine, Sign.Soul), (Palette.Teal, Sign.Splinter), (Palette.Plum, Sign.Stone)
    ];

    public static readonly Dictionary<string, Picture> Wheel = new()
    {
        ["ovl_wheel_2"] = Picture.Square(Size, size => Studio.Figure(size, 32, Paint, Size))
    };

    private static void Paint(Ink ink)
    {
        using var middle = ink.Posed(Middle, Middle);
        ink.Paint(Form.Oval(0, 0, Radius + 44, Radius + 44), Palette.Oak, Large);
        foreach (var (i, (colour, prize)) in Fields.Index())
            using (ink.Posed(0, 0, i * FieldDegrees))
            {
                ink.Paint(Form.Of([default, .. Enumerable.Range(-3, 7).Select(k => OnRim(k * FieldDegrees / 6, Radius))], true), colour, Medium);
                GameIcon.On(ink, prize, 0, -Radius * 0.68f, 104);
            }
        for (int i = 0; i < 3 * Fields.Length; i++)
        {
            var lamp = OnRim(i * FieldDegrees / 3, Radius + 22);
            ink.Paint(Form.Oval(lamp.X, lamp.Y, 13, 13), i % 2 == 0 ? Palette.Gold : Palette.Cream, Fine);
            ink.Spark(lamp.X, lamp.Y, 10, SKColors.White);
        }
        ink.Rivet(0, 0, 52, Palette.Brass);
        ink.Gem(0, 0, 28, Palette.Brick);
        ink.Paint(Form.Poly(-28, -Radius - 54, 28, -Radius - 54, 0, -Radius + 16), Palette.Gold, Medium);
    }

    private static SKPoint OnRim(float degrees, float radius) =>
        new(radius * MathF.Sin(degrees * MathF.PI / 180), -radius * MathF.Cos(degrees * MathF.PI / 180));
}
