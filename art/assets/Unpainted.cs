/*
 * Gives a name that has no painter a square picture all the same. The name is judged only when the
 * picture is painted: a sign that SignFamily guesses from it is rendered, and otherwise Parcel
 * draws. Its dice are seeded with the name, so one name keeps one look.
 */
namespace VantorGames.Art.Assets;

/// <summary>What stands in for a picture that nobody has painted: the sign that its name speaks of, or a wrapped parcel.</summary>
internal static class Unpainted
{
    private const int Size = 256;

    public static Picture Picture(string name) => Assets.Picture.Square(Size,
        size => SignFamily.Guess(name) is { } sign ? GameIcon.Render(sign, size) : Studio.Figure(size, Dice.Seed(name), Parcel));

    /// <summary>
    /// The coordinates run up to 464 although the picture has 256 pixels, so they are units of the
    /// drawing and not pixels.
    /// </summary>
    private static void Parcel(Ink ink)
    {
        Tone paper = ink.Dice.Pick(Palette.Pine, Palette.Linen, Palette.Clay, Palette.Sky),
            ribbon = ink.Dice.Pick(Palette.Brick, Palette.Royal, Palette.Fir);
        ink.Paint(Form.Poly(70, 190, 442, 180, 450, 440, 76, 452).Wobble(3, 4), paper, new(6, 26, 5, 0.5f));
        ink.Paint(Form.Poly(52, 128, 458, 118, 464, 204, 56, 214).Wobble(4, 4), paper.Lighter(0.2f), new(6, 16, 5, 0));
        ink.Paint(Form.Poly(226, 122, 284, 120, 288, 446, 232, 448), ribbon, new(5, 12, 3, 0));
        foreach (int side in Sides)
            using (ink.Posed(256, 120, 0, side, 1))
                ink.Paint(Form.Blob(0, 0, 0, 0, 40, -70, 110, -76, 128, -34, 84, 2), ribbon, new(5, 14, 4, 0));
        ink.Paint(Form.Oval(256, 112, 30, 26), ribbon.Lighter(0.2f), new(5, 9, 3, 0));
    }
}
