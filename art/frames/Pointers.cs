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
        // A glove that points upwards, turned into the corner: three folded fingers, the thumb, and the cuff.
        using var _ = ink.Posed(64, 64, -45, 0.92f);
        Finish thin = new(3, 5, 2, 0);
        foreach (var (x, top) in new[] { (30f, -10f), (15f, -18f), (0f, -24f) })
            ink.Paint(Form.Oval(x + 8, top + 8, 10, 16), Palette.Linen, thin);
        ink.Paint(Form.Blob(-16, 20, -40, 6, -46, -10, -34, -14, -14, 0), Palette.Linen, thin);
        ink.Paint(Form.Blob(-18, -8, -12, -66, 0, -82, 10, -66, 8, -8, 42, 0, 40, 28, 26, 42, -8, 42, -20, 24), Palette.Linen, thin);
        ink.Paint(Form.Poly(-14, 36, 32, 36, 34, 52, -16, 52), Palette.Brass, thin);
    });

    private static Picture Of(Action<Ink> paint) => Picture.Square(Size, size => Studio.Figure(size, 2, paint, Design));
}
