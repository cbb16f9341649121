/*
 * Paints a fixed portrait that needs no HeroLook: colours and seed are constants, and only the
 * size varies. It places its shapes directly on the picture, not on the standard head, and uses
 * neither skull nor hair. The layers run from back to front: shoulders, hood, rim, dark lining,
 * face, then patch and clasp, and each hides the edges of the one before.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    /// <summary>A hero of whom only the name is known: two eyes under a hood.</summary>
    public static SKImage Stranger(int size) => Studio.Portrait(size, 21, ink => Backdrop(ink, Palette.Hex(0x8FA08C), 21), ink =>
    {
        Tone cloak = Palette.Hex(0x5C6E78), lining = Palette.Hex(0x3A3038), skin = Palette.Hex(0xD39A74);
        Finish large = new(6, 30, 5, 0.5f), part = new(5, 14, 4, 0);
        ink.Paint(Form.Blob(40, 530, 40, 530, 66, 440, 150, 388, 262, 372, 384, 390, 462, 446, 486, 530, 486, 530), cloak.Darker(0.12f), large);
        // The tip of the hood has slipped to one side.
        ink.Paint(Form.Blob(112, 396, 92, 290, 112, 176, 190, 92, 296, 62, 392, 60, 462, 96, 462, 96, 428, 118, 416, 158, 430, 250,
            414, 346, 372, 410, 250, 436), cloak, large);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(330 + i * 24, 108 + i * 22, 372 + i * 12, 200 + i * 26, 366 + i * 4, 310 + i * 22), 6,
                Palette.Fade(cloak.Dark, 0.9f), 0.9f, 0.2f);
        var rim = Form.Blob(132, 286, 128, 206, 172, 138, 250, 96, 250, 96, 332, 168, 352, 272, 330, 352, 240, 412, 168, 374);
        ink.Paint(rim, cloak.Lighter(0.3f), part);
        // Smaller than the rim on all sides, so a band of the lighter cloth stays visible around
        // the dark.
        var inside = Form.Blob(146, 284, 144, 214, 184, 158, 250, 124, 250, 124, 312, 184, 330, 272, 310, 338, 240, 390, 176, 356);
        ink.Paint(inside, lining, new(4, 0, 0, 0));
        // Only the nose reaches the light.
        ink.Fill(Form.Blob(166, 250, 214, 226, 276, 250, 282, 320, 226, 366, 176, 330), Palette.Fade(skin.Dark, 0.35f));
        // The face is turned left, so the eye at 186 is the far one and smaller, 24 against 28.
        foreach (float x in new[] { 186f, 264 })
            ink.Eye(x, 252, x < 200 ? 24 : 28, Palette.Teal, lining, 0.25f, x < 200 ? -6 : 6);
        // Follows the eyes, so that the nose passes over them where they meet.
        ink.Paint(Form.Blob(214, 262, 232, 276, 240, 312, 214, 328, 168, 330, 146, 314, 158, 292, 194, 282), skin, part);
        // Patches have seen more of the world than most.
        using (ink.Posed(392, 330, 12))
        {
            ink.Paint(Form.Box(-22, -24, 22, 24, 3), Palette.Ochre, new(3.6f, 6, 0, 0));
            for (int i = -1; i <= 1; i++)
                foreach (int side in Sides)
                    ink.AddStroke(Form.Line(side * 15, i * 14, side * 29, i * 14), 4);
            ink.FlushStrokes(Palette.Ink);
        }
        ink.Rivet(234, 428, 20, Palette.Brass);
        // Shares the rivet's centre and is smaller, 17 against 20, so it must come after it.
        ink.Rune(234, 428, 17, 4, Palette.InkSoft);
    });
}
