/*
 * Builds the stable pictures as dictionaries from asset name to picture, which TokenFamily hands
 * out under its stable bundles. The groom's frames are parts taken from Stables, the evil ones
 * numbered on after the good, while the door and the feast wear are painted here on the ground of
 * 128 units. The groom and door set is made once as a static field; Feast makes a new dictionary
 * on every call.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What waves and hangs in the stables.</summary>
internal static class StableProps
{
    /// <summary>The groom of the good and then of the evil with his bucket at every height, and the way to the pets.</summary>
    public static readonly Dictionary<string, Picture> Stable = Enumerable.Range(0, 2 * Stables.ArmFrames)
        .ToDictionary(i => $"stable_guy_arms/{i}", i => (i < Stables.ArmFrames ? Stables.Good : Stables.Evil).Part($"stable_guy/{i}")!)
        .Append(KeyValuePair.Create("door", Painted(420, ink =>
    {
        foreach (float x in new[] { 26f, 92f })
            ink.Paint(Form.Poly(x, 110, x + 10, 110, x + 10, 118, x, 125), Palette.Walnut, Medium);
        ink.Paint(Form.Box(5, 102, 123, 112, 3), Palette.Pine, Medium);
        // The pose lasts until the end of the lambda, so it moves the door and its fittings but
        // not the posts and board painted before it.
        using var _ = ink.Posed(11, 1, 0, 0.83f);
        // The bottom points are doubled and stay square, while the three single points above them
        // are rounded into an arch.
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
        // The sine runs over almost half a turn, k * 0.63 from 0 to 3.15, so the trim starts and
        // ends near y 107 and sags to about 111.8 between.
        for (int k = 0; k < 6; k++)
            ink.Paint(Form.Oval(30 + k * 14, 107 + 5 * MathF.Sin(k * 0.63f), 10, 9), evil ? Palette.Soot : Palette.Cream, Tiny);
    }));
}
