/*
 * Paints an eagle that looks to the left, in layers from back to front. Paint draws the far wing,
 * the tail, the near wing and the far leg, then the trunk over their roots, and after it the near
 * leg and the head, so the order of the calls decides what hides what. Wing and Talon serve both
 * sides, with darker tones for the far one.
 */
namespace VantorGames.Art.Pets;

/// <summary>The animal that a druid dives as.</summary>
internal static class Eagle
{
    private static readonly Finish Body = new(6, 26, 6, 0.4f), Part = new(5, 10, 3, 0);

    public static void Paint(Ink ink)
    {
        Tone plume = Palette.Hex(0x7C5232), hood = Palette.Hex(0xF0E4C8), horn = Palette.Hex(0xF0B038);
        Wing(ink, 226, 270, -1, plume.Darker(0.3f));
        // Four tail feathers, turned by 25, 40, 55 and 70 degrees, go from the plain hood tone to
        // 0.45 darker.
        for (int i = -1; i <= 2; i++)
            using (ink.Posed(312, 356, 40 + i * 15))
                ink.Paint(Form.Blob(0, -12, 110, -20, 140, 0, 110, 20, 0, 12), hood.Darker(0.15f * (i + 1)), Part);
        Wing(ink, 292, 270, 1, plume);
        Talon(ink, 204, 372, horn.Darker(0.25f), plume.Darker(0.3f));
        var trunk = Form.Blob(190, 250, 260, 216, 326, 270, 344, 360, 296, 408, 220, 384, 184, 320).Tufts(3, 32, 10, 0.3f, 0.7f);
        ink.Paint(trunk, plume, Body);
        ink.Scales(Form.Oval(258, 334, 58, 48), 24, plume);
        Talon(ink, 276, 386, horn, plume);
        // The condition keeps the tufts to points below y 226, so the neck is ruffled and the
        // crown stays smooth.
        ink.Paint(Form.Blob(150, 190, 180, 138, 246, 128, 306, 150, 306, 150, 292, 176, 310, 256, 246, 292, 180, 270)
            .Tufts(5, 30, 18, 0.2f, 0.8f, point => point.Y > 226), hood, Body with { Shadow = 18 });
        ink.Paint(Form.Blob(190, 222, 190, 222, 128, 226, 128, 226, 150, 244, 186, 240), horn.Darker(0.3f), Part);
        ink.Paint(Form.Blob(176, 176, 124, 172, 88, 204, 96, 256, 96, 256, 118, 224, 196, 226, 196, 226), horn, Part);
        ink.Fill(Form.Oval(146, 190, 7, 4), Palette.InkSoft);
        ink.Eye(212, 186, 21, Palette.Gold, hood, 0.2f, -20);
        // Follows the eye because it crosses the eye's upper edge.
        ink.Stroke(Form.Line(176, 178, 208, 166, 246, 152), 13, null, 1, 0.3f);
    }

    private static void Wing(Ink ink, float x, float y, int side, Tone tone)
    {
        // A side of -1 mirrors the wing around its root.
        using var _ = ink.Posed(x, y, 0, side, 1);
        // Runs from root to tip, so outer feathers overlap inner ones: i = 7 gives length 94 at 43
        // degrees, i = 0 gives 150 at -62. The arm painted afterwards covers their inner ends.
        for (int i = 7; i >= 0; i--)
        {
            float along = 1 - i / 8f, length = 150 - i * 8;
            using (ink.Posed(20 + 74 * along, -120 * along, -62 + i * 15))
                ink.Paint(Form.Blob(0, -16, length * 0.7f, -20, length, 0, length, 0, length * 0.7f, 18, 0, 16), tone.Darker(0.5f - i * 0.05f), Part);
        }
        var arm = Form.Blob(-10, 20, 10, -60, 66, -134, 126, -160, 126, -160, 130, -96, 92, -20, 50, 30).Tufts(side, 26, 10, round: true);
        ink.Paint(arm, tone.Lighter(0.25f), Part);
        ink.Scales(arm.Grow(-14), 20, tone);
    }

    private static void Talon(Ink ink, float x, float y, Tone horn, Tone plume)
    {
        ink.Limb(horn, 13, 12, 0, x, y, x - 20, y + 36, x - 40, y + 60);
        foreach (float degrees in (float[])[40, -14, -76])
            using (ink.Posed(x - 36, y + 52, degrees))
            {
                // The claw goes first, since the toe then covers its root.
                ink.Horn(Form.Line(-30, 2, -50, 6, -56, 24), 8, Palette.Soot, 0);
                ink.Limb(horn, 10, 9, 0, 6, 0, -18, -3, -38, 2);
            }
        ink.Paint(Form.Oval(x + 2, y, 28, 32).Tufts(2, 20, 9, -0.4f, 0.8f), plume, Part);
    }
}
