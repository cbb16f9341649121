namespace VantorGames.Art.Frames;

/// <summary>Mouse pointers. Their tips lie in the upper left corner.</summary>
internal static class Pointers
{
    private const int Size = 40;
    private const float Design = 128;

    private static readonly Finish Bold = new(4, 9, 3, 0);

    public static Picture Arrow { get; } = Of(ink =>
    {
        ink.Paint(Form.Ribbon(Form.Line(50, 50, 112, 112), _ => 9), Palette.Oak, Bold);
        ink.Paint(Form.Poly(8, 8, 96, 36, 62, 62, 36, 96), Palette.Gold, Bold);
    });

    public static Picture Hand { get; } = Of(ink =>
    {
        ink.Paint(Form.Poly(80, 112, 112, 80, 124, 96, 96, 124), Palette.Brass, Bold);
        ink.Paint(Form.Blob(8, 8, 24, 8, 58, 42, 82, 36, 110, 70, 100, 100, 70, 110, 36, 88, 42, 58, 8, 24), Palette.Linen, Bold);
        foreach (float step in (float[])[0, 14])
            ink.Stroke(Form.Line(64 + step, 48 + step * 0.2f, 76 + step, 62 + step * 0.2f), 5);
    });

    private static Picture Of(Action<Ink> paint) => Picture.Square(Size, size => Studio.Figure(size, 2, paint, Design));
}
