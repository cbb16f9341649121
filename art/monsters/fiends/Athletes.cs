/*
 * Paints jumping, balancing and flexing monsters from back to front, since each shape covers those
 * before it. Limbs and feet usually come before the trunk, which hides their joints, and the face
 * and the hat from Wear come last. Each method sets up a frame centred on x = 0 and keeps it until
 * it returns; Leaper and BigFeet nest a second pose inside it for parts with an origin of their
 * own. The Beast supplies eyes, hat and, for Leaper, the choice of skin.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Monsters that jump, balance and flex their muscles.</summary>
internal static class Athletes
{
    /// <summary>Monsters 246 and 1173: "Leapo the Magnificent" and "The Hop That Shook the World".</summary>
    public static void Leaper(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Hex(0x6CA05C), Hex(0xB07C48)), belly = Hex(0xE8DCA4);
        // The shadow is cast before the pose below, so it uses plain canvas coordinates (262),
        // while everything after is measured from x = 256. It stays on the ground at 470 although
        // the lowest foot ends well above that.
        ink.CastShadow(262, 470, 150, 18, 0.4f);
        using var _ = ink.Posed(256, 0);
        // The first entry is the far leg, 40 units higher and darker; the second is the near one
        // in full colour. The arms below repeat the scheme.
        foreach (var (dy, shade) in new[] { (-24f, 0.35f), (16f, 0f) })
        {
            ink.Limb(skin.Darker(shade), 38, 15, 3, 80, 280 + dy, 180, 240 + dy, 150, 340 + dy, 236, 386 + dy);
            for (int toe = -1; toe <= 1; toe++)
                ink.Limb(skin.Darker(shade), 9, 12, 0, 230, 386 + dy, 256 + toe * 3, 402 + dy + toe * 21);
        }
        foreach (var (dy, shade) in new[] { (-40f, 0.3f), (20f, 0f) })
        {
            ink.Limb(skin.Darker(shade), 21, 14, 2, -110, 250 + dy, -176, 260 + dy, -226, 210 + dy);
            ink.Hand(-232, 196 + dy, 34, skin.Darker(shade), 50);
        }
        // From here the body, eyes, mouth and hat share a second pose nested in the first, so they
        // tilt as one. The limbs were drawn before it and keep their own position. Both poses
        // close in reverse order when the method returns.
        using var flight = ink.Posed(0, 220, 18);
        ink.Paint(Form.Blob(-186, 0, -150, -90, -40, -116, 80, -80, 140, 10, 110, 80, 0, 104, -130, 84), skin, Mass);
        ink.Fill(Form.Blob(-168, 30, -60, 50, 70, 40, 120, 30, 96, 76, 0, 96, -120, 78), belly.Base);
        ink.Spots(Form.Blob(20, -70, 90, -40, 110, 10, 40, 0), 6, 12, skin.Dark);
        // Each eye sits on a bulge 1.3 times its radius, so a rim of skin remains around it. The
        // smaller eye, at -132, is the far one.
        foreach (var (x, radius, side) in new[] { (-132f, 30f, -1), (-44f, 37f, 1) })
        {
            ink.Paint(Form.Oval(x, -100, radius * 1.3f, radius * 1.26f), skin, Mass);
            b.Eye(ink, x - 4, -104, radius, skin, Ochre, side, 0.24f, 6, true);
        }
        ink.Maw(Form.Blob(-182, -14, -182, -14, -100, -8, 20, -20, 20, -20, -30, 40, -120, 46), 0, 0, 0);
        Wear(ink, b, -84, -134, 0.9f);
    }

    /// <summary>Monster 1166: "The Toad Who Trains".</summary>
    public static void OneLegged(Ink ink, Beast b)
    {
        Tone skin = Hex(0x7C9C4C), belly = Hex(0xE4D8A0);
        using var _ = Standing(ink, 110);
        ink.Limb(skin, 30, 15, 2, 20, 330, 46, 390, 10, 452);
        ink.Paint(Form.Blob(60, 472, 60, 472, 40, 440, -10, 446, -76, 472, -76, 472), skin, Detail);
        // The second leg is folded and its foot ends at y 452, clear of the ground, while the
        // standing foot reaches 472.
        ink.Limb(skin.Darker(0.25f), 32, 16, 2, -40, 330, -130, 330, -90, 400);
        ink.Paint(Form.Blob(-80, 380, -70, 420, -110, 452, -130, 430, -110, 400), skin.Darker(0.25f), Detail);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 19, 13, 2, side * 90, 220, side * 160, 180, side * 196, 100);
            // The angles mirror each other: turning -20 to the other side gives 180 + 20 = 200.
            ink.Hand(side * 204, 92, 36, skin, side < 0 ? -20 : 200);
        }
        ink.Paint(Form.Blob(-110, 200, 0, 150, 110, 200, 120, 290, 70, 366, -70, 366, -120, 290), skin, Mass);
        ink.Fill(Form.Oval(-8, 300, 84, 54), belly.Base);
        ink.Paint(Form.Ribbon(Form.Line(-104, 330, 0, 354, 104, 330), _ => 13), Soot, Detail);
        foreach (var (x, radius, side) in new[] { (-60f, 34f, -1), (48f, 40f, 1) })
        {
            ink.Paint(Form.Oval(x, 130, radius * 1.3f, radius * 1.26f), skin, Mass);
            b.Eye(ink, x - 4, 128, radius, skin, Ochre, side, 0.3f, 6, true);
        }
        ink.Maw(Form.Blob(-98, 206, -98, 206, 0, 216, 98, 200, 98, 200, 50, 246, -50, 250), 0, 0, 0);
        Wear(ink, b, -2, 110, 1.05f);
    }

    /// <summary>Monster 1176: "Big Foot and Bigger Foot".</summary>
    public static void BigFeet(Ink ink, Beast b)
    {
        Tone fur = Hex(0x9C7450), skin = Hex(0xE0AC88);
        using var _ = Standing(ink, 240);
        ink.Limb(fur, 27, 40, 0, 24, 200, 60, 300, 130, 380);
        ink.Limb(fur, 27, 34, 0, -24, 200, -50, 300, -100, 390);
        // Each foot is posed with its origin on the ground at y 470, so size scales it upwards
        // from the sole and both feet stay level. The pose closes before the next foot begins.
        foreach (var (x, size) in new[] { (140f, 1.2f), (-124f, 0.92f) })
            using (ink.Posed(x, 470, 0, size))
            {
                ink.Paint(Form.Blob(86, 0, 86, 0, 92, -70, 40, -128, -20, -104, -80, -50, -96, 0, -96, 0), skin, Mass);
                ink.Paint(Form.Blob(90, -50, 76, -130, 0, -134, -40, -96, 10, -88, 50, -60).Tufts(2, 24, 12, 0, 0.6f), fur, Detail);
                // Counting down paints the big toe last, over its neighbour: their centres are 34
                // apart but their radii add up to 53.
                for (int toe = 4; toe >= 0; toe--)
                {
                    // Radii run 16, 18, 20, 22 and then 31 for the big toe. Subtracting the radius
                    // from the centre's height puts the bottom of every toe at y = 4.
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

    /// <summary>Monster 1165: "The Even More Ultimate Blob".</summary>
    public static void StrongBlob(Ink ink, Beast b)
    {
        Tone slime = Hex(0xA878B8);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Blob(-176, 466, -150, 420, -70, 400, 70, 400, 150, 420, 180, 466, 60, 474, -60, 474), slime, Mass);
        foreach (int side in Sides)
        {
            Tone arm = slime.Darker(side < 0 ? 0.2f : 0);
            // The shoulder and the tapering forearm go into one Merge call, so they are painted
            // together. The taper runs from 36 at t = 0 to 24 at t = 1.
            ink.Merge(arm, Mass, Form.Oval(side * 150, 250, 66, 46),
                Form.Ribbon(Form.Line(side * 176, 240, side * 204, 180, side * 150, 120), t => 36 - 12 * t));
            ink.Stroke(Form.Line(side * 120, 226, side * 150, 214, side * 180, 226), 6, arm.Dark, 0.7f, 0.4f);
            ink.Fist(side * 144, 108, 40, arm, side * -40);
        }
        // The trunk follows the arms and the puddle, covering the shoulders and the middle of the
        // base. The muscle lines must come after it or they would vanish.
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
