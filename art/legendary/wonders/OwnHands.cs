using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>A fight through the hero's eyes: the own arm with its weapon, and the marks that blows leave in the air.</summary>
internal static class OwnHands
{
    private const int Width = 760, Height = 1400;
    private const float GripX = 400, GripY = 780;

    public static Dictionary<string, Picture> Marks { get; } = new()
    {
        ["sweep"] = Mark(700, Sweep), ["claw"] = Mark(900, Claw), ["stone"] = Token(0), ["parchment"] = Token(1), ["sword"] = Token(2)
    };

    /// <summary>The arm comes from the lower left, and the pivot is its elbow. With a name that is no weapon the fist is bare.</summary>
    public static Picture Holding(string item) => new(Width, Height, () => Studio.Figure(Width, Height, 5, ink =>
    {
        using var _ = ink.Posed(GripX, GripY);
        var weapon = ItemFamily.InHand(item);
        using (ink.Posed(8, -10, 8, 1.7f))
            weapon?.Invoke(ink);
        ink.Paint(Form.Blob(-150, 80, -150, 80, -30, 170, -30, 170, -130, 540, -260, 610, -380, 520), Palette.Brick, new(7, 24, 6, 0.5f));
        ink.Metal(Form.Poly(-72, -10, 18, 70, -38, 210, -212, 80), Palette.Steel, Smooth);
        ink.Rod(Palette.Brass, 13, -210, 78, -134, 156, -36, 208);
        using (ink.Posed(0, 0, 12, -1, 1))
            ink.Fist(0, 0, weapon == null ? 120 : 72, Palette.Steel);
    }, Width, 7))
    {
        Pivot = new(0.22f, 0.14f)
    };

    private static Picture Mark(int size, Action<Ink> paint) => new(size, size, () => Studio.Figure(size, size, 5, paint, size, 0, grain: false));

    private static Picture Token(int hand) => Picture.Square(320, size => Studio.Figure(size, 1, ink =>
    {
        using var _ = ink.Posed(160, 160);
        Gamblers.Hand(ink, hand);
    }, 320, 4));

    private static void Sweep(Ink ink)
    {
        foreach (var (width, colour) in new[] { (84f, Palette.Fade(Palette.Candle, 0.5f)), (36, Palette.Cream) })
            ink.Stroke(Form.Line(40, 50, 300, 130, 520, 340, 650, 660), width, colour, 0.02f, 0.02f);
    }

    private static void Claw(Ink ink)
    {
        for (int i = -1; i <= 1; i++)
        {
            var gash = Form.Line(700, 90, 520, 300, 360, 540, 240, 810).Move(i * 130, i * 50 + Math.Abs(i) * 10).Resample(40);
            ink.Paint(Form.Ribbon(gash, t => 2 + 46 * MathF.Sin(t * MathF.PI)).Tufts(i, 40, 9), Blood, Medium);
            ink.Stroke(gash, 26, Palette.Cream, 0.02f, 0.02f);
        }
    }
}
