using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>A fight through the hero's eyes: the own arm with its weapon, and the marks that blows leave in the air.</summary>
internal static class OwnHands
{
    private const int Width = 760, Height = 1400, ClawSize = 900;
    private const float GripX = 400, GripY = 780;

    public static Dictionary<string, Picture> Marks { get; } = new()
    {
        ["sweep"] = Mark(700, Sweep), ["claw"] = Mark(ClawSize, Claw), ["stone"] = Token(0), ["parchment"] = Token(1), ["sword"] = Token(2)
    };

    /// <summary>The arm comes from the lower left, and the pivot is its elbow. With a name that is no weapon the fist is bare.</summary>
    public static Picture Holding(string item) => new(Width, Height, () => Studio.Figure(Width, Height, 5, ink =>
    {
        using var _ = ink.Posed(GripX, GripY);
        var weapon = ItemFamily.InHand(item);
        var hold = ItemFamily.HoldOf(item);
        var (sleeve, glove) = hold switch
        {
            Hold.Staff => (Palette.Royal, Palette.Linen),
            Hold.Bow or Hold.Crossbow => (Palette.Leaf, Palette.Leather),
            _ => (Palette.Brick, Palette.Steel)
        };
        // The foe is up and to the right: a bow shoots across its length, a crossbow along it.
        using (ink.Posed(8, -10, hold switch { Hold.Bow => -8, Hold.Crossbow => 32, _ => 8 }, 1.85f))
            weapon?.Invoke(ink);
        using (ink.Posed(0, 0, 27))
            Forearm(ink, sleeve, glove);
        using (ink.Posed(0, 0, 12, -1, 1))
            ink.Fist(0, 0, weapon == null ? 120 : 78, glove);
    }, Width, 7))
    {
        Pivot = new(0.22f, 0.14f)
    };

    /// <summary>It runs down from the wrist: three plates, a flared cuff, and the sleeve that comes out of it.</summary>
    private static void Forearm(Ink ink, Tone sleeve, Tone glove)
    {
        ink.Paint(Form.Blob(-76, 170, -76, 170, 76, 170, 76, 170, 104, 400, 96, 590, -96, 590, -104, 400), sleeve, Bold);
        foreach (float y in new[] { 300f, 370, 450 })
            ink.Stroke(Form.Line(-84, y, -10, y + 30, 60, y + 14), 9, sleeve.Dark);
        var rim = Form.Line(-108, 200, -60, 232, 0, 242, 60, 232, 108, 200);
        ink.Metal(Form.Blob(-58, 90, -58, 90, 58, 90, 58, 90, 76, 150, 108, 200, 108, 200, 0, 242, -108, 200, -108, 200, -76, 150),
            glove, Smooth);
        ink.Paint(Form.Ribbon(rim, _ => 13), Palette.Brass, Medium);
        foreach (float x in new[] { -56f, 0, 56 })
            ink.Rivet(x, 204 - MathF.Abs(x) * 0.2f, 9, Palette.Brass);
        for (float y = 84; y > 20; y -= 28)
            ink.Paint(Form.Blob(-60, y - 14, -60, y - 14, 60, y - 14, 60, y - 14, 64, y + 20, 64, y + 20, 0, y + 38, -64, y + 20, -64, y + 20),
                glove, Medium);
    }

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

    /// <summary>The last picture of the film that runs before it, so that both are one stroke.</summary>
    private static void Claw(Ink ink)
    {
        using var _ = ink.Posed(0, 0, 0, ClawSize / 512f);
        Fights.Marks.Claws(ink, Fights.Marks.ClawsDrawn);
    }
}
