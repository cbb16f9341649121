/*
 * Paints facial hair in two passes, chosen by behindMouth, so that nose and mouth can be painted
 * in between. The last digit of the beard feature selects the style in both: Mass draws stubble
 * and beards, Moustache the hair on the upper lip, and a style may appear in one, in both or in
 * neither. Mass takes its larger outlines from FullBeard and hands most shapes to Lock together
 * with two guide lines along their sides. Women skip both painters.
 */
namespace VantorGames.Art.Heroes;

internal static partial class HeroPortrait
{
    /// <summary>Beards frame the mouth: the mass is painted before nose and mouth, the moustache after them.</summary>
    private static void Beard(Ink ink, HeroLook look, Tone hair, bool behindMouth)
    {
        // Only the last digit counts, so 13 and 3 are the same beard.
        int number = look.Features.Beard % 10;
        if (look.Female)
        {
            // The chin ornaments wait for the second pass; without that test they would be painted
            // twice.
            if (look.Race == HeroRace.Demon && !behindMouth)
                DemonChin(ink, number);
            return;
        }
        if (behindMouth)
            Mass(ink, number, hair);
        else
            Moustache(ink, number, hair);
    }

    private static void Mass(Ink ink, int number, Tone hair)
    {
        // Styles 0, 2 and 9 have no case and leave the chin bare; 2 and 9 are moustaches worn
        // alone.
        switch (number)
        {
            case 1: // stubble
                var jaw = Form.Blob(86, 20, 104, 40, 92, 78, 56, 114, -6, 140, -50, 136, -84, 98, -98, 60, -76, 70, -34, 62, 6, 66, 50, 70, 74, 48);
                ink.Fill(jaw, Palette.Fade(hair.Dark, 0.3f));
                // The hairs are scattered over a plain rectangle and clipped to the jaw. They are
                // collected first and painted by FlushStrokes, which therefore has to stay inside
                // this block.
                using (ink.Within(jaw))
                {
                    for (int i = 0; i < 70; i++)
                    {
                        float x = ink.Dice.Range(-100, 100), y = ink.Dice.Range(58, 140);
                        ink.AddStroke(Form.Line(x, y, x - 1, y + 6), 2.6f, 0.8f, 0.3f);
                    }
                    ink.FlushStrokes(Palette.Fade(hair.Dark, 0.9f));
                }
                break;
            case 3: // goatee
                Lock(ink, Form.Blob(-64, 108, -20, 116, 16, 106, 14, 140, -4, 176, -34, 204, -34, 204, -54, 168, -66, 138), hair,
                    Form.Line(-54, 114, -52, 150, -38,
                    190), Form.Line(10, 114, 4, 150, -28, 190), 6);
                break;
            case 4: // short and boxed
                Lock(ink, FullBeard(150, 14), hair, Form.Line(-94, 62, -78, 100, -44, 150), Form.Line(92, 30, 84, 80, 20, 152), 13);
                break;
            case 5: // long and shaggy
                // Only the outline below y = 110 is tufted, so the edges at cheeks and mouth stay
                // clean.
                Lock(ink, FullBeard(214, 0).Tufts(5, 40, 18, -0.1f, 0.7f, p => p.Y > 110), hair, Form.Line(-94, 64, -84, 130, -50, 206),
                    Form.Line(92, 34, 88, 120, 24, 210), 15);
                break;
            case 6: // forked and braided
                Lock(ink, FullBeard(150, 0), hair, Form.Line(-94, 62, -78, 100, -44, 150), Form.Line(92, 30, 84, 80, 20, 152), 12);
                // The braids start at y = 136 and 140, above the beard's lower end at 150, and are
                // painted after it, so no gap shows at their roots.
                Braid(ink, hair, Form.Line(-62, 136, -74, 170, -70, 206), 17);
                Braid(ink, hair, Form.Line(16, 140, 22, 176, 12, 214), 19);
                break;
            case 7: // mutton chops
                // The filter tufts the outer and lower edges and leaves the edge towards the mouth
                // smooth.
                Lock(ink, Form.Blob(84, -6, 84, -6, 116, 20, 116, 80, 78, 122, 26, 122, 26, 122, 44, 84, 66, 50).Tufts(3, 30, 14, 0.4f, 0.4f,
                    p => p.X > 96 || p.Y > 100), hair, Form.Line(88, 10, 76, 60, 40, 112), Form.Line(108, 20, 104, 80, 60, 116), 7);
                Lock(ink, Form.Blob(-103, 14, -103, 14, -111, 50, -98, 92, -78, 106, -78, 106, -90, 66), hair, Form.Line(-100, 30, -88, 98),
                    Form.Line(-106, 40, -96, 90), 3);
                break;
            case 8: // sage
                Lock(ink, Form.Blob(88, 6, 88, 6, 112, 40, 100, 110, 60, 170, 20, 236, -30, 290, -30, 290, -58, 220, -90, 150, -112, 80,
                    -104, 30, -104, 30, -84, 72, -34, 66, 30, 68,
                    70, 44), hair, Form.Line(-96, 66, -80, 150, -36, 262), Form.Line(92, 40, 60, 150, -16, 262), 14);
                break;
        }
    }

    /// <summary>
    /// The bottom argument is the y of the lowest point, and trim draws in the sides while the edge
    /// round the mouth stays put. A trim of 14 moves the right side from 112 to about 104 and the
    /// left from -114 to about -106.
    /// </summary>
    private static Form FullBeard(float bottom, float trim) =>
        Form.Blob(86, -4, 86, -4, 112 - trim * 0.3f, 30, 112 - trim * 0.6f, 84, 70, bottom - 30, -10, bottom,
        -62, bottom - 8, -102 + trim * 0.3f, 104, -114 + trim * 0.6f, 60, -104, 24, -104, 24, -88, 66, -70, 74, -34, 62, 4, 66, 40, 74, 66, 48);

    private static void Moustache(Ink ink, int number, Tone hair)
    {
        // Both halves stay null for styles 0, 1, 3 and 7, which then return without painting. A
        // new case has to set both, or neither is drawn.
        Form? near = null, far = null;
        switch (number)
        {
            case 2: // curled
                near = Form.Blob(-32, 62, -32, 62, 6, 62, 42, 78, 68, 70, 76, 48, 76, 48, 84, 76, 62, 96, 26, 92, -28, 78);
                far = Form.Blob(-36, 62, -36, 62, -64, 64, -88, 78, -104, 66, -104, 48, -104, 48, -118, 74, -98, 94, -66, 88, -38, 78);
                break;
            case 4 or 5 or 8: // over a full beard
                near = Form.Blob(-32, 60, -32, 60, 10, 62, 44, 80, 58, 112, 58, 112, 20, 94, -28, 78);
                far = Form.Blob(-36, 60, -36, 60, -64, 64, -86, 82, -94, 108, -94, 108, -66, 90, -38, 78);
                break;
            case 6 or 9: // walrus
                near = Form.Blob(-34, 58, -34, 58, 16, 56, 52, 80, 56, 124, 56, 124, 40, 108, 32, 116, 32, 116, 18, 98, 8, 106, 8, 106, -30, 88);
                far = Form.Blob(-38, 58, -38, 58, -72, 60, -96, 84, -96, 122, -96, 122, -80, 102, -72, 108, -72, 108, -60, 92, -40, 88);
                break;
        }
        if (near is null || far is null)
            return;
        // The half on the far side goes first, so that the near one lies on top where they meet
        // under the nose.
        Lock(ink, far, hair, Form.Line(-42, 66, -90, 92), Form.Line(-42, 78, -84, 96), 3);
        Lock(ink, near, hair, Form.Line(-24, 66, 50, 84), Form.Line(-24, 78, 40, 96), 5);
    }
}
