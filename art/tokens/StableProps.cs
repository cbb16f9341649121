using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What waves and hangs in the stables.</summary>
internal static class StableProps
{
    private const int ArmFrames = 6;
    /// <summary>The way to the pets, and an arm that shows it.</summary>
    public static readonly Dictionary<string, Picture> Stable = Enumerable.Range(0, ArmFrames)
        .ToDictionary(i => $"stable_guy_arms/{i}", i => Painted(240, ink =>
    {
        using var _ = ink.Posed(24, 104, -12 + 22 * MathF.Sin(i * MathF.Tau / ArmFrames), 0.82f);
        ink.Paint(Form.Blob(-14, -12, 20, -34, 56, -42, 56, -42, 66, -20, 66, -20, 30, -8, 6, 14, -14, 10), Palette.Leather, Large);
        ink.Paint(Form.Blob(52, -46, 66, -52, 66, -52, 76, -18, 76, -18, 62, -14), Palette.Leaf, Medium);
        ink.Paint(Form.Blob(66, -46, 80, -54, 92, -44, 92, -26, 78, -20, 68, -24), Palette.Hex(0xE8BC94), Medium);
        ink.Paint(Form.Blob(82, -50, 108, -58, 112, -52, 90, -40), Palette.Hex(0xE8BC94), Medium);
        ink.Paint(Form.Blob(72, -50, 74, -66, 82, -66, 82, -48), Palette.Hex(0xE8BC94), Tiny);
    })).Append(KeyValuePair.Create("door", Painted(420, ink =>
    {
        ink.Paint(Form.Blob(16, 122, 16, 122, 16, 46, 64, 4, 112, 46, 112, 122, 112, 122), Palette.Stone, Large);
        ink.Paint(Form.Blob(27, 122, 27, 122, 27, 50, 64, 17, 101, 50, 101, 122, 101, 122), Palette.Oak, Large);
        for (int i = 0; i < 4; i++)
            ink.AddStroke(Form.Line(42 + i * 15, i is 0 or 3 ? 40 : 26, 42 + i * 15, 120), 2, 1, 1);
        ink.FlushStrokes(Palette.Walnut);
        foreach (float y in new[] { 56f, 102f })
            ink.Paint(Form.Box(28, y, 88, y + 7, 3), Palette.Iron, Tiny);
        GameIcon.On(ink, Sign.Pet, 64, 80, 40);
        ink.Paint(Form.Oval(92, 84, 5, 5), Palette.Brass, Tiny);
    }))).ToDictionary();

    /// <summary>For each of the four mounts something to wear on special days.</summary>
    public static Dictionary<string, Picture> Feast(bool evil) =>
        Enumerable.Range(0, 4).ToDictionary(i => $"animal_overlays/{i}", i => Painted(200, ink =>
    {
        Tone cloth = evil ? Palette.Plum : Palette.Brick, trim = new[] { Palette.Ochre, Palette.Teal, Palette.Cream, Palette.Gold }[i];
        ink.Paint(Form.Blob(28, 104, 28, 104, 66, 12, 66, 12, 102, 104, 102, 104, 64, 114), cloth, Large);
        for (int k = 0; k < 3; k++)
            ink.Paint(Form.Oval(64 + (k - 1) * 13, 88 - k % 2 * 26, 7, 7), trim, Tiny);
        Star(ink, 66, 16, 17, trim, Medium);
        for (int k = 0; k < 6; k++)
            ink.Paint(Form.Oval(30 + k * 14, 107 + 5 * MathF.Sin(k * 0.63f), 10, 9), evil ? Palette.Soot : Palette.Cream, Tiny);
    }));
}
