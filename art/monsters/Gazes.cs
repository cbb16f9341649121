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
            float x = i * 94, y = isAwake ? 150 : 226 + Math.Abs(i) * 10, radius = isAwake ? 60 : 39;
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
        for (int i = -4; i <= 4; i++)
            using (ink.Posed(-6, 260, i * 21))
                ink.Paint(Form.Ribbon(Form.Line(0, -110, i * 3, -190, i * 15, -256 + Math.Abs(i) * 5).Resample(14), t => 19 * (1.05f - t)), Soot,
                    Trim);
        ThinArms(ink, b, 126, 300, lid, Gear.Whip);
        ink.Paint(Form.Oval(0, 262, 138, 132), lid, Mass);
        b.Eye(ink, -6, 266, 108, lid, Teal, 1, 0.3f, 6);
        Wear(ink, b, 96, 172, 0.7f);
    }

    /// <summary>He looks where you are going. You had better not.</summary>
    public static void BigFeet(Ink ink, Beast b)
    {
        Tone fur = Hex(0x9C7450), skin = Hex(0xE0AC88);
        using var _ = Standing(ink, 240);
        ink.Limb(fur, 27, 40, 0, 24, 200, 60, 300, 130, 380);
        ink.Limb(fur, 27, 34, 0, -24, 200, -50, 300, -100, 390);
        foreach (var (x, size) in new[] { (140f, 1.2f), (-124f, 0.92f) })
            using (ink.Posed(x, 470, 0, size))
            {
                ink.Paint(Form.Blob(86, 0, 86, 0, 92, -70, 40, -128, -20, -104, -80, -50, -96, 0, -96, 0), skin, Mass);
                ink.Paint(Form.Blob(90, -50, 76, -130, 0, -134, -40, -96, 10, -88, 50, -60).Tufts(2, 24, 12, 0, 0.6f), fur, Detail);
                for (int toe = 4; toe >= 0; toe--)
                {
                    float radius = toe == 0 ? 31 : 24 - toe * 2;
                    ink.Paint(Form.Oval(-92 + toe * 34, -radius + 4, radius, radius), skin, Detail);
                    ink.Fill(Form.Oval(-98 + toe * 34, -radius * 1.2f, radius * 0.4f, radius * 0.3f), Linen);
                }
            }
        foreach (int side in Sides)
        {
            ink.Limb(fur, 13, 11, 0, side * 56, 150, side * 100, 176, side * 66, 210);
            ink.Fist(side * 60, 212, 19, fur, side * 90);
        }
        ink.Paint(Form.Blob(-76, 120, -60, 46, 0, 20, 60, 46, 76, 120, 66, 214, 0, 234, -66, 214).Tufts(4, 26, 10, 0, 0.5f), fur, Mass);
        Face(ink, b, -4, 104, 26, fur, Ochre);
        Wear(ink, b, 0, 40, 0.7f);
    }

    /// <summary>It has been training, in so far as it can be found in one place.</summary>
    public static void StrongBlob(Ink ink, Beast b)
    {
        Tone slime = Hex(0xA878B8);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Blob(-176, 466, -150, 420, -70, 400, 70, 400, 150, 420, 180, 466, 60, 474, -60, 474), slime, Mass);
        foreach (int side in Sides)
        {
            Tone arm = slime.Darker(side < 0 ? 0.2f : 0);
            ink.Merge(arm, Mass, Form.Oval(side * 150, 250, 66, 46),
                Form.Ribbon(Form.Line(side * 176, 240, side * 204, 180, side * 150, 120), t => 36 - 12 * t));
            ink.Stroke(Form.Line(side * 120, 226, side * 150, 214, side * 180, 226), 6, arm.Dark, 0.7f, 0.4f);
            ink.Fist(side * 144, 108, 40, arm, side * -40);
        }
        ink.Paint(Form.Blob(-130, 210, -70, 130, 0, 110, 70, 130, 130, 210, 116, 300, 80, 410, 0, 430, -80, 410, -116, 300), slime, Mass);
        foreach (int side in Sides)
        {
            ink.Stroke(Form.Line(side * 96, 300, side * 56, 326, side * 6, 310), 7, slime.Dark, 0.6f, 0.6f);
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(side * 60, 350 + i * 30, side * 34, 360 + i * 30, side * 8, 350 + i * 30), 6, slime.Dark, 0.6f, 0.6f);
        }
        ink.Stroke(Form.Line(-88, 230, -80, 176, -50, 150), 13, Fade(Cream, 0.75f), 0.7f, 0.6f);
        Face(ink, b, -4, 200, 32, slime, Ochre);
        Wear(ink, b, 0, 118, 1.05f);
    }
}
