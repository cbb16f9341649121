/*
 * Paints two bodies that consist mainly of eyes: one with five on stalks, one that is a single
 * lidded ball on legs. Both hold a Standing scope to the end, so x counts from the middle, and put
 * on the hat last. Open eyes go through Beast.Eye, which shows mood, temper and defeat.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Those who are mostly eyes.</summary>
internal static class Gazes
{
    /// <summary>Four of the five are off duty.</summary>
    public static void Row(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB07048);
        using var _ = Standing(ink, 200);
        for (int i = -2; i <= 2; i++)
            ink.Paw(i * 74, 472, 58, skin.Darker(0.2f), Bone);
        ink.Paint(Form.Blob(-206, 450, -210, 360, -150, 320, 0, 306, 150, 320, 210, 360, 206, 450, 0, 464), skin, Mass);
        b.Mouth(ink, Form.Blob(-120, 376, -120, 376, 0, 388, 120, 370, 120, 370, 70, 432, -60, 438), 7, 4, 20);
        for (int i = -2; i <= 2; i++)
        {
            bool isAwake = i == 0;
            // The middle eye stands at 150 with radius 60. Its neighbours are at 236 and the
            // outermost at 246, with radius 39.
            float x = i * 94, y = isAwake ? 150 : 226 + Math.Abs(i) * 10, radius = isAwake ? 60 : 39;
            // The stalk comes before its eyeball, which covers the upper end.
            ink.Limb(skin, 19, 15, 0, i * 70, 336, i * 84, 290, x, y + 20);
            ink.Paint(Form.Oval(x, y, radius + 12, radius + 11), skin, Mass);
            if (isAwake)
                b.Eye(ink, x - 3, y, radius, skin, Fel, 1, 0.1f);
            else if (b.Mood == Mood.Calm && !b.IsBeaten)
                ink.Stroke(Form.Line(x - 34, y + 2, x, y + 17, x + 34, y + 2), 9, null, 0.7f, 0.7f);
            else
                b.Eye(ink, x - 3, y, radius, skin, Ochre, Math.Sign(i), 0.3f);
        }
        Wear(ink, b, 0, 84, 0.9f);
    }

    /// <summary>One blink, and your hat is in the next village.</summary>
    public static void Lash(Ink ink, Beast b)
    {
        Tone lid = Hex(0x9C6894);
        using var _ = Standing(ink, 130);
        foreach (int side in Sides)
        {
            ink.Limb(lid, 13, 10, 0, side * 40, 370, side * 50, 420, side * 36, 452);
            ink.Paint(Form.Blob(side * 36 + 26, 470, side * 36 + 26, 470, side * 36 + 20, 440, side * 36 - 10, 446, side * 36 - 50, 470,
                side * 36 - 50, 470),
                Brick, Detail);
        }
        // Nine lashes fan out from -84 to 84 degrees. They start 110 from the centre, inside the
        // lid, which is painted later and hides their roots.
        for (int i = -4; i <= 4; i++)
            using (ink.Posed(-6, 260, i * 21))
                ink.Paint(Form.Ribbon(Form.Line(0, -110, i * 3, -190, i * 15, -256 + Math.Abs(i) * 5).Resample(14), t => 19 * (1.05f - t)), Soot,
                    Trim);
        ThinArms(ink, b, 126, 300, lid, Gear.Whip);
        ink.Paint(Form.Oval(0, 262, 138, 132), lid, Mass);
        b.Eye(ink, -6, 266, 108, lid, Teal, 1, 0.3f, 6);
        Wear(ink, b, 96, 172, 0.7f);
    }
}
