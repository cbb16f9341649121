namespace VantorGames.Art.Icons;

/// <summary>A blob of wax with a round dent for a sign. It is pale, so that it takes any colour.</summary>
internal static class SealingWax
{
    public const string Name = "wax";

    public static SKImage Render(int size) => Studio.Sign(size, 7, ink => Press(ink, Palette.Hex(0xF2F2F2), Palette.Hex(0xC4C4C4)));

    public static void Press(Ink ink, Tone wax, Tone dent)
    {
        var blob = Form.Blob(62, 7, 86, 12, 100, 24, 118, 40, 118, 66, 120, 90, 100, 106, 84, 121, 58, 118, 34, 118, 22, 100, 7, 82, 11, 58, 12, 34,
            34, 20);
        ink.Paint(blob, wax, new Finish(3.6f, 9, 2.8f, 0));
        ink.Paint(Form.Oval(64, 64, 41, 41), dent, new Finish(2.4f, 5, 0, 0));
    }
}
