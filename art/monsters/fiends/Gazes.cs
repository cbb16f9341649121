/*
 * Paints creatures built around oversized eyes, one method to a creature, with fixed shapes laid
 * from back to front. Each method opens a Standing scope before it draws and keeps it until it
 * returns, so x 0 is the middle of the figure and paired parts mirror by sign. Wear comes last,
 * placing what the beast wears over the finished body. Row and Blind also read Mood and IsBeaten,
 * so the same creature changes its look with its condition. The methods keep no state between
 * calls.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Those who are mostly eyes.</summary>
internal static class Gazes
{
    /// <summary>Monster 502: "The Third Eye from the Left".</summary>
    public static void Row(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB07048);
        using var _ = Standing(ink, 200);
        for (int i = -2; i <= 2; i++)
            ink.Paw(i * 74, 472, 58, skin.Darker(0.2f), Bone);
        ink.Paint(Form.Blob(-206, 450, -210, 360, -150, 320, 0, 306, 150, 320, 210, 360, 206, 450, 0, 464), skin, Mass);
        b.Mouth(ink, Form.Blob(-120, 376, -120, 376, 0, 388, 120, 370, 120, 370, 70, 432, -60, 438), 7, 4, 20);
        // The middle eye is the odd one out: 60 in radius at y 150, while its neighbours have 39
        // and sit at x 94 and 188 either side, at y 236 and 246. Each stalk is drawn before its
        // own eye, which covers the end.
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

    /// <summary>Monster 552: "The Evil Eyelash".</summary>
    public static void Lash(Ink ink, Beast b)
    {
        Tone lid = Hex(0x9C6894);
        using var _ = Standing(ink, 130);
        foreach (int side in Sides)
        {
            ink.Limb(lid, 13, 10, 0, side * 40, 370, side * 50, 420, side * 36, 452);
            ink.Paint(Form.Blob(side * 36 + 26, 470, side * 36 + 26, 470, side * 36 + 20, 440, side * 36 - 10, 446, side * 36 - 50, 470,
                side * 36 - 50, 470), Brick, Detail);
        }
        // Nine lashes fan from -84 to 84 degrees around the eye. The tip distance drops from 256
        // in the middle to 236 at the ends, and the width runs from 19.95 to 0.95, so it never
        // reaches zero. The roots at 110 lie within the lid, which is painted later and hides
        // them.
        for (int i = -4; i <= 4; i++)
            using (ink.Posed(-6, 260, i * 21))
                ink.Paint(Form.Ribbon(Form.Line(0, -110, i * 3, -190, i * 15, -256 + Math.Abs(i) * 5).Resample(14), t => 19 * (1.05f - t)), Soot,
                    Trim);
        ThinArms(ink, b, 126, 300, lid, Gear.Whip);
        ink.Paint(Form.Oval(0, 262, 138, 132), lid, Mass);
        b.Eye(ink, -6, 266, 108, lid, Teal, 1, 0.3f, 6);
        Wear(ink, b, 96, 172, 0.7f);
    }

    /// <summary>Monster 207: "Monocle Max".</summary>
    public static void Monocle(Ink ink, Beast b)
    {
        Tone rim = Gold;
        using var _ = Standing(ink, 150);
        ThinLegs(ink, 56, 410, Soot);
        ThinArms(ink, b, 142, 270, Soot, Gear.Cane);
        // Thirteen links alternate gold and brass from y 190 down to 430. The sine covers nearly
        // half a wave, so the chain swings from x 138 out to about 204 and back to 139. The first
        // link lies behind the rim painted next, so the chain seems to hang from it.
        for (int i = 0; i < 13; i++)
            ink.Contour(Form.Oval(138 + 66 * MathF.Sin(i * 0.26f), 190 + i * 20, 11, 9), 6, i % 2 == 0 ? Gold : Brass);
        ink.Metal(Form.Oval(0, 236, 162, 160), rim, Mass);
        ink.Paint(Form.Oval(0, 236, 130, 128), Hex(0xC8DCDC), Detail);
        b.Eye(ink, -2, 214, 84, Hex(0xE4B494), Teal, 1, 0.3f);
        ink.Fill(Form.Blob(-108, 226, -92, 160, -40, 122, -62, 160, -86, 232), Fade(Cream, 0.7f));
        foreach (int side in Sides)
            ink.Paint(Form.Blob(0, 322, side * 44, 302, side * 96, 318, side * 134, 286, side * 138, 330, side * 90, 360, side * 34, 354),
                Walnut, Detail);
        foreach (int side in Sides)
            ink.Paint(Form.Poly(0, 404, side * 46, 380, side * 46, 428), Brick, Detail);
        ink.Rivet(0, 404, 13, Brick);
        Wear(ink, b, 0, 92, 1.25f);
    }

    /// <summary>Monster 217: "Half-Blind Hercule".</summary>
    public static void Blind(Ink ink, Beast b)
    {
        Tone stone = Hex(0xD8C8A8), skin = Hex(0xD8A478);
        using var _ = Standing(ink, 200);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.25f : 0), 34, 22, 4, side * 70, 390, side * 84, 420, side * 80, 452);
            ink.Paw(side * 80, 472, 66, skin.Darker(side < 0 ? 0.25f : 0));
            ink.Limb(skin.Darker(side < 0 ? 0.25f : 0), 42, 27, 9, side * 130, 230, side * 212, 210, side * 186, 110);
            ink.Fist(side * 180, 94, 44, skin, 90);
        }
        ink.Paint(Form.Box(-156, 90, 156, 410, 8), stone, Mass);
        ink.Paint(Form.Box(-122, 122, 122, 330, 4), Night, Detail);
        // The clip keeps the eye inside the window: centred at 232 with radius 100 it would reach
        // y 332, past the frame's edge at 330.
        using (ink.Within(Form.Box(-122, 122, 122, 330)))
            b.Eye(ink, -4, 232, 100, skin, Teal, 1, 0);
        // Sets how far down the blind hangs. Being beaten overrides the mood and leaves it almost
        // fully up at 150; otherwise anger gives 202, hurt 306 and other moods 236.
        float drawn = b.IsBeaten ? 150 : b.Mood switch { Mood.Angry => 202, Mood.Hurt => 306, _ => 236 };
        // Slats are 22 high at a pitch of 20, so they overlap by 2 without gaps. A value of 236
        // gives six, the last from 218 to 240, slightly past the limit; 150 still gives two.
        for (float y = 118; y < drawn; y += 20)
            ink.Paint(Form.Box(-126, y, 126, y + 22, 4), ((Tone)Moss).Lighter(0.2f), Trim);
        // Cord and ring are measured from the same value as the slats, so they travel with the
        // blind.
        ink.Stroke(Form.Line(0, drawn, 0, drawn + 46), 5, Cream, 1, 1);
        ink.Contour(Form.Oval(0, drawn + 56, 11, 11), 6, Gold);
        ink.Maw(Form.Blob(-84, 350, -84, 350, 0, 358, 84, 346, 84, 346, 50, 394, -50, 396), 5, 4, 18);
        ink.Paint(Form.Box(-176, 70, 176, 106, 6), stone.Lighter(0.3f), Detail);
        Wear(ink, b, 0, 74, 1.15f);
    }
}
