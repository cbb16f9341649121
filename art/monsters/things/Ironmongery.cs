/*
 * Draws monsters made of metal goods, hoses, ice and household objects, one static method per
 * monster. Each method opens a Standing scope that lasts until it returns, then lays shapes from
 * back to front, so a later call covers an earlier one and hides its joins. Coordinates centre on
 * x = 0, with y growing downward. The Beast is handed on to shared helpers such as Face, ThinArms
 * and Wear, which add the features on top of the body. The methods keep no state and do not call
 * one another.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Springs, hoses and other goods that are sold by the yard.</summary>
internal static class Ironmongery
{
    /// <summary>
    /// Stacks six swaying coils under a brass head. The hair goes on before the head, and the face
    /// needs the finished head beneath it.
    /// </summary>
    public static void Spring(Ink ink, Beast b)
    {
        Tone steel = Hex(0x8CA4B0);
        // The name _ is a real local here, not a discard, so the scope closes when the method
        // ends. Nested poses in the same method need another name, such as head or tube.
        using var _ = Standing(ink, 130);
        // Counts down so the lowest coil is drawn first and each higher one overlaps it: i = 5
        // gives y = 426, i = 0 gives 206. The sine shifts a coil sideways by at most 40, for
        // example about 40 at i = 2 and -23 at i = 5.
        for (int i = 5; i >= 0; i--)
        {
            float x = MathF.Sin(i * 0.75f) * 40, y = 206 + i * 44;
            // The rear half runs from right to left and ends at (x - 90, y), where the front half
            // starts. The pair below must keep its order, or the dark half would cross over the
            // bright one.
            var far = Form.Line(x + 90, y, x + 40, y - 22, x - 40, y - 20, x - 90, y);
            var near = Form.Line(x - 90, y, x - 50, y + 24, x + 40, y + 30, x + 90, y + 10);
            foreach (var (coil, tone) in new[] { (far, steel.Dark), (near, steel.Base) })
                ink.Cord(coil, 26, 15, tone);
            ink.Stroke(near.Move(-2, -3), 4, steel.Light, 1, 1);
        }
        foreach (int side in Sides)
        {
            ink.Limb(steel, 9, 8, 0, side * 70, 250, side * 130, 270, side * 112, 220, side * 172, 220, side * 160, 170);
            ink.Hand(side * 162, 152, 28, steel, side < 0 ? 62 : 118);
        }
        // Roots are 20 apart and tips 46 apart, so the strands fan out: i = 3 runs from x = 60 to
        // 138. The roots at y = 90 vanish under the head, whose top edge is at 130 - 88 = 42.
        for (int i = -3; i <= 3; i++)
            ink.Stroke(Form.Line(i * 20, 90, i * 34, 50, i * 26 + 16, 20, i * 46, 4), 8, Brass, 1, 0.7f);
        ink.Paint(Form.Oval(0, 130, 104, 88), Brass, Mass);
        Face(ink, b, -8, 110, 34, Brass, Brick);
    }

    /// <summary>Monster 578: "The Whispering Hose".</summary>
    public static void Hose(Ink ink, Beast b)
    {
        Tone rubber = Hex(0x6C9A58);
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
            Rod(ink, Walnut, 13, 60, 300, 60 + side * 84, 468);
        var neck = Form.Line(-24, 400, -150, 420, -186, 320, -120, 250, -96, 180).Resample(30);
        ink.Paint(Form.Ribbon(neck, _ => 21), rubber, Mass);
        // Discs shrink by 25 per step, from 136 to 61 wide, and must go largest first. The factor
        // i % 2 darkens the second and fourth, which makes the coiled hose read as rings.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Oval(60, 300, 136 - i * 25, 134 - i * 25), rubber.Darker(i % 2 * 0.35f), Detail);
        ink.Paint(Form.Oval(60, 300, 36, 36), Brick, Detail);
        ink.Rivet(60, 300, 13, Brass);
        Rod(ink, Iron, 9, 60, 300, 134, 250, 134, 214);
        // From here to the end of the method coordinates are relative to the head, so the eyes,
        // mouth and Wear tilt with it. The origin lies 50 above the end of the neck, which the
        // first brass box then covers.
        using var head = ink.Posed(-96, 130, b.Mood == Mood.Calm ? -8 : -18);
        ink.Metal(Form.Box(-32, 44, 32, 70, 6), Brass, Detail);
        ink.Metal(Form.Blob(-130, -20, -130, -20, -50, -58, 40, -70, 76, 0, 36, 56, -50, 40, -130, 22, -130, 22), rubber.Lighter(0.3f), Mass);
        ink.Metal(Form.Box(-154, -32, -122, 34, 6), Brass, Detail);
        // Each drop is turned about its own origin before it is moved; the other order would swing
        // it around the head. The x offsets alternate between -180 and -204.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Blob(0, -15, 0, -15, 11, 6, 0, 15, -11, 6).Turn(70, 0, 0).Move(-180 - i % 2 * 24, i * 22 - 12), Palette.Sky, Trim);
        Eyes(ink, b, -10, -26, 25, rubber, Ochre);
        b.Mouth(ink, Form.Blob(-96, 16, -96, 16, -40, 22, 20, 14, 20, 14, -20, 40, -70, 36), 3, 2, 11);
        Wear(ink, b, 0, -62, 0.8f);
    }

    /// <summary>Monster 562: "The Long Stare".</summary>
    public static void Telescope(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 190);
        foreach (float x in new[] { 150f, 40, -90 })
        {
            Rod(ink, Plum, 11, x, 300, x - 16, 386, x + 6, 456);
            ink.Boot(x + 4, 470, 36, Bog);
        }
        // The legs are already drawn upright. What follows shares this tilted pose, and the barrel
        // covers the leg tops at y = 300.
        using var tube = ink.Posed(0, 250, 7);
        ink.Metal(Form.Box(110, -40, 216, 40, 14), Brass, Mass);
        ink.Metal(Form.Box(20, -60, 130, 60, 8), Plum, Mass);
        ink.Metal(Form.Box(-84, -84, 44, 84, 8), Brass, Mass);
        ink.Metal(Form.Poly(-180, -116, -66, -104, -66, 104, -180, 116), Plum, Mass);
        // Each ring sits where two barrel sections overlap and stands a little proud of the
        // narrower one. At x = 118 it covers the overlap from 110 to 130 with a half-height of 46
        // against 40.
        foreach (var (x, half) in new[] { (118f, 46f), (30f, 67f), (-76f, 110f) })
            ink.Metal(Form.Box(x - 11, -half, x + 11, half, 6), Gold, Trim);
        ink.Metal(Form.Oval(-180, 0, 62, 124), Gold, Mass);
        ink.Fill(Form.Oval(-182, 0, 48, 108), Palette.Ink);
        b.Eye(ink, -178, 0, 50, Plum, Fel, 1, 0.2f);
        b.Mouth(ink, Form.Blob(-134, 44, -134, 44, -90, 52, -40, 40, -40, 40, -66, 74, -110, 76), 4, 2, 12);
        Wear(ink, b, -120, -112);
    }

    /// <summary>Monster 239: "The Frozen Foreman".</summary>
    public static void IceBlock(Ink ink, Beast b)
    {
        Tone ice = Hex(0xA4CCE0);
        using var _ = Standing(ink, 200);
        var block = Form.Poly(-160, 70, 120, 40, 176, 90, 182, 430, 140, 466, -176, 470, -186, 160).Wobble(2, 5, 60);
        ink.Paint(block, ice, Mass);
        // The person goes between the opaque block and the translucent fills below. Drawn after
        // them, he would stand in front of the ice instead of inside it.
        Put(ink, Person.Who(Visage.Man, Physique.Stout, Attire.Furs, Walnut, Gear.Pick, Traits.Beard | Traits.Glasses, hair: Ochre), b, -4, 440,
            0.8f);
        // The same block outline serves as paint and as clip, so the edges agree. The shading runs
        // out to x = 190 and y = 480, past the block, and relies on the clip to trim it.
        using (ink.Within(block))
        {
            ink.Fill(block, Fade(ice.Base, 0.42f));
            ink.Fill(Form.Poly(120, 30, 190, 80, 190, 480, 138, 480, 130, 110), Fade(ice.Dark, 0.5f));
            ink.Fill(Form.Poly(-150, 200, -60, 60, -20, 60, -150, 280), Fade(Cream, 0.45f));
            ink.Fill(Form.Poly(20, 400, 120, 250, 120, 290, 50, 400), Fade(Cream, 0.4f));
            ink.Stroke(Form.Line(-180, 400, -120, 372, -120, 372, -104, 330, -104, 330, -60, 320), 6, ice.Dark, 1, 0.3f);
        }
        // The length is measured from y = 70, so the icicle at x = 150 ends at 130. Their flat
        // tops are hidden by the snow painted next.
        foreach (var (x, length) in new[] { (-128f, 50f), (-90f, 30f), (150f, 60f) })
            ink.Paint(Form.Poly(x - 15, 70, x + 15, 66, x, 70 + length), ice.Lighter(0.6f), Trim);
        ink.Paint(Form.Blob(-170, 78, -110, 34, -20, 44, 60, 16, 130, 36, 180, 96, 110, 84, 20, 94, -60, 84, -120, 106), Moon, Detail);
    }

    /// <summary>Monster 1155: "The Tin Rescuer".</summary>
    public static void Can(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 150);
        ink.Drape(Form.Blob(-90, 200, 90, 196, 170, 320, 214, 430, 214, 430, 0, 440, -190, 436, -190, 436, -150, 310), Brick,
            Form.Line(-70, 220, -150, 430), Form.Line(80, 220, 180, 430), 5, Mass);
        ThinLegs(ink, 56, 430, Steel);
        ThinArms(ink, b, 122, 270, Steel, Gear.Held(Belongings.Letter));
        ink.Metal(Form.Oval(0, 66, 112, 46).Turn(-16, 0, 66), Steel, Mass);
        // The inner ring is off the lid's centre but turns about the same pivot, (0, 66), so the
        // two stay aligned.
        ink.Contour(Form.Oval(4, 60, 80, 30).Turn(-16, 0, 66), 4);
        ink.Metal(Form.Blob(-124, 136, -124, 136, 0, 152, 124, 136, 124, 136, 124, 410, 124, 410, 0, 432, -124, 410, -124, 410), Steel, Mass);
        ink.Paint(Form.Oval(0, 136, 124, 30), Steel, Detail);
        ink.Fill(Form.Oval(0, 137, 104, 20), Soot);
        // The label is 2 wider than the tin on each side so that it covers the tin's edge. Corner
        // points are given twice; move both copies together.
        ink.Paint(Form.Blob(-126, 186, -126, 186, 0, 204, 126, 186, 126, 186, 126, 372, 126, 372, 0, 392, -126, 372, -126, 372), Teal, Detail);
        foreach (float y in new[] { 194f, 366 })
            ink.Stroke(Form.Line(-124, y, 0, y + 18, 124, y), 8, Gold, 1, 1);
        Face(ink, b, -4, 258, 33, Teal, Brick);
    }

    /// <summary>Monster 596: "The Earl of Clatter".</summary>
    public static void Cookware(Ink ink, Beast b)
    {
        Tone copper = Hex(0xC07848);
        using var _ = Standing(ink, 160);
        foreach (int side in Sides)
        {
            // Darker belongs to Tone, and member access does not trigger an implicit conversion,
            // so the palette colour is cast first.
            Tone shade = ((Tone)Iron).Darker(side < 0 ? 0.3f : 0);
            // Only the centre is multiplied by side. The 34 is not, which keeps the left edge
            // below the right one for both feet.
            ink.Metal(Form.Box(side * 58 - 34, 380, side * 58 + 34, 460, 8), shade, Mass);
            Rod(ink, shade, 9, side * 84, 440, side * 150, 430);
            ink.Limb(Steel, 12, 12, 0, side * 110, 260, side * 166, 290, side * 176, 220);
        }
        ink.Metal(Form.Oval(-186, 196, 52, 52), Soot, Mass);
        ink.Metal(Form.Oval(-188, 194, 38, 38), Slate, Detail);
        Rod(ink, Oak, 8, 176, 250, 180, 110);
        ink.Metal(Form.Oval(180, 92, 28, 38), Silver, Detail);
        ink.Fist(178, 214, 26, Steel, 10);
        ink.Metal(Form.Poly(-128, 230, 128, 230, 106, 396, -106, 396), copper, Mass);
        ink.Metal(Form.Box(-142, 216, 142, 244, 8), copper.Lighter(0.3f), Detail);
        ink.Metal(Form.Blob(-96, 110, -96, 110, 96, 110, 96, 110, 88, 226, 88, 226, -88, 226, -88, 226), Steel, Mass);
        ink.Metal(Form.Box(-110, 96, 110, 120, 8), Silver, Detail);
        Rod(ink, Steel, 10, 96, 140, 174, 128);
        Face(ink, b, -8, 158, 27, Steel, Brick);
        foreach (float y in new[] { 300f, 336 })
            for (int i = -2; i <= 2; i++)
                ink.Fill(Form.Oval(i * 34, y, 8, 8), Palette.Ink);
        Wear(ink, b, 0, 102, 0.95f);
    }

    /// <summary>Monster 572: "The Keyhole of Hell".</summary>
    public static void Keyhole(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 160);
        ThinLegs(ink, 60, 430, Brass);
        ThinArms(ink, b, 134, 300, Brass, Gear.Held(Belongings.Key));
        ink.Metal(Form.Blob(0, 20, 60, 60, 130, 76, 116, 160, 150, 260, 110, 350, 124, 420, 50, 430, 0, 456, -50, 430, -124, 420, -110, 350,
            -150, 260, -116, 160, -130, 76, -60, 60), Brass, Mass);
        foreach (var (x, y) in new[] { (0f, 48f), (-100f, 98f), (100f, 98f), (-92f, 398f), (92f, 398f) })
            ink.Rivet(x, y, 10, Gold);
        var hole = Form.Blob(-30, 290, -30, 290, -70, 244, -66, 190, 0, 158, 66, 190, 70, 244, 30, 290, 30, 290, 60, 410, 60, 410, -60, 410, -60,
            410);
        ink.Contour(hole, 20);
        ink.Fill(hole, Wine);
        // The flames are anchored at y = 430, below the hole's lower edge at 410, so the clip has
        // to cut them off. The eye follows so that it lies over the fire.
        using (ink.Within(hole))
        {
            ink.Flames(0, 430, 170, 190);
            b.Eye(ink, 0, 226, 45, Wine, Ember, 1, 0.22f);
        }
        // Drawn outside the clip because it reaches 46 to each side, while the hole is only about
        // 42 wide there.
        b.Mouth(ink, Form.Blob(-46, 340, -46, 340, 0, 346, 46, 340, 46, 340, 26, 384, -26, 384), 4, 3, 14);
        Wear(ink, b, 0, 62, 0.95f);
    }

    /// <summary>Monster 219: "Hailstone Harald".</summary>
    public static void Hailstone(Ink ink, Beast b)
    {
        Tone ice = Hex(0x9CBCDC);
        using var _ = Standing(ink, 210);
        // Eleven spikes at 23 degree steps cover -115 to 115 and leave the underside free. Odd
        // ones are 26 longer and darker. Math.Abs is needed because -5 % 2 is -1 in C#, which
        // would shorten the spikes on the negative side.
        for (int i = -5; i <= 5; i++)
            using (ink.Posed(0, 290, i * 23))
                ink.Metal(Form.Poly(-32, -130, -8, -214 - Math.Abs(i) % 2 * 26, 32, -130), ice.Darker(Math.Abs(i) % 2 * 0.25f), Detail);
        foreach (int side in Sides)
        {
            ink.Limb(ice, 25, 22, 3, side * 130, 280, side * 206, 310, side * 204, 236);
            ink.Fist(side * 204, 214, 40, ice, side * 20);
            ink.Paw(side * 74, 472, 88, ice.Darker(0.2f));
        }
        // Covers the spike bases, which start 130 from the same centre, (0, 290). The outline is
        // kept for the clip below.
        var ball = Form.Oval(0, 290, 160, 156).Wobble(3, 5, 50);
        ink.Paint(ball, ice, Mass);
        using (ink.Within(ball))
        {
            ink.Fill(Form.Poly(-150, 200, -70, 130, -20, 170, -110, 260), Fade(Cream, 0.55f));
            ink.Fill(Form.Poly(60, 420, 170, 300, 190, 420), Fade(ice.Dark, 0.5f));
        }
        Face(ink, b, -6, 260, 40, ice, Denim);
        Wear(ink, b, 0, 148, 1.15f);
    }
}
