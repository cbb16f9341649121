namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    /// <summary>Where a spur leaves the jaw, how far it leans from straight down in degrees, and how long it is.</summary>
    private static readonly (float X, float Y, float Lean, float Length)[][] ChinSpurs =
    [
        [],
        [(-28, 130, 6, 46)],
        [(-50, 126, 16, 36), (-4, 130, -10, 38)],
        [(-58, 120, 26, 26), (-28, 131, 6, 42), (6, 126, -16, 28)],
        [(34, 116, -26, 30), (62, 98, -40, 26), (86, 72, -56, 22), (-74, 104, 44, 22)]
    ];

    /// <summary>A demoness grows no beard. She has spurs of bone or jet along the jaw, or wears gold there.</summary>
    private static void DemonChin(Ink ink, int number)
    {
        if (number == 9)
        {
            foreach (float x in new[] { -50f, -29, -8 })
                ink.Paint(Form.Oval(x, x == -29 ? 128 : 123, 7, 7), Palette.Gold, new(3, 3, 2, 0));
            return;
        }
        Tone horn = number < ChinSpurs.Length ? Palette.Bone : Palette.Soot;
        foreach (var (x, y, lean, length) in ChinSpurs[number < ChinSpurs.Length ? number : number - ChinSpurs.Length + 1])
        {
            using var _ = ink.Posed(x, y, lean);
            ink.Paint(Form.Ribbon(Form.Line(0, 0, 1, length * 0.55f, -5, length), t => 11 * (1 - t * 0.92f)), horn, new(4, 6, 2, 0));
        }
    }
}
