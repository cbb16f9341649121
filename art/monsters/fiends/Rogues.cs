/*
 * Draws six humanoid villains from layered vector shapes, one static method per figure. Each
 * method picks its variable colours through the Beast, then issues drawing calls to the Ink from
 * back to front, so a later shape covers an earlier one and statement order is the only depth. The
 * methods never call one another and share just the Finish presets. They use one coordinate frame,
 * with y growing downwards and the ground shadow near y 470. Where two eyes are drawn the left is
 * the smaller, and a left arm, where drawn, is darkened, which sets that side further back.
 */
namespace VantorGames.Art.Monsters;

/// <summary>People of doubtful trades.</summary>
internal static class Rogues
{
    /// <summary>
    /// Shared by all the figures, so changing a number here restyles every one of them. Full goes
    /// on large masses such as coats and robes, Half on middling parts, Fine on small trim. The
    /// heads build their own Finish instead, keeping Full's 6.5 and 7 but lowering its second
    /// number from 30 to 22 or 24.
    /// </summary>
    private static readonly Finish Full = new(6.5f, 30, 7, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    /// <summary>
    /// Builds the hook arm and legs first so the coat hides their upper ends, then the clothes,
    /// head, beard and hat, and leaves the sword arm for last so that it lies in front of
    /// everything.
    /// </summary>
    public static void Pirate(Ink ink, Beast b)
    {
        Tone coat = b.Pick(Palette.Hex(0x8A3038), Palette.Hex(0x34486E), Palette.Hex(0x3E5A44), Palette.Hex(0x5E4468)),
            skin = b.Other(Palette.Hex(0xD89E74), Palette.Hex(0xA87250), Palette.Hex(0x9AA870)),
            hair = b.Pick(Palette.Hex(0x3A2A26), Palette.Hex(0xA8502E), Palette.Linen);
        ink.CastShadow(262, 470, 150, 22, 0.55f);
        ink.Limb(coat.Darker(0.3f), 28, 20, 3, 190, 280, 120, 270, 100, 210);
        // The hook is drawn twice along the same points: a contour first, then the steel stroke
        // over it. Move a point in one list and the other must follow, or the outline separates
        // from the metal.
        ink.Contour(Form.Ribbon(Form.Line(100, 200, 70, 168, 82, 130, 112, 136), _ => 4), 12);
        ink.Stroke(Form.Line(100, 200, 70, 168, 82, 130, 112, 136), 11, Palette.Steel.WithAlpha(255), 1, 0.4f);
        ink.Paint(Form.Box(80, 190, 120, 222, 6), Palette.Iron, Fine);
        ink.Limb(Palette.Hex(0x5A4A44), 27, 22, 2, 226, 400, 220, 430, 218, 452);
        ink.Boot(226, 470, 48, Palette.Bog);
        // A plain wooden post stands in for the second leg, so there is no boot on this side. Its
        // top at y 400 lies under the coat, whose hem dips to y 424 near x 310.
        ink.Paint(Form.Box(306, 400, 334, 470, 4), Palette.Oak, Half);
        // Points written twice in a Form.Blob list sit at corners, such as the coat's lower tips
        // here. Move both copies together when reshaping one.
        ink.Paint(Form.Blob(176, 290, 210, 244, 320, 240, 360, 290, 376, 420, 376, 420, 340, 404, 310, 424, 280, 400, 240, 424, 210, 402, 170, 420,
            170, 420), coat, Full);
        ink.Paint(Form.Blob(214, 250, 214, 250, 300, 250, 300, 250, 290, 340, 256, 360, 222, 340), Palette.Linen, Half);
        // Four shirt stripes start at y 274, 294, 314 and 334, each sagging 8 units in the middle.
        // The belt comes later because its middle, near y 370, has to lie over the bottom of the
        // shirt.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(216, 274 + i * 20, 256, 282 + i * 20, 296, 274 + i * 20), 6, Palette.Fade(Palette.Denim, 0.85f), 1, 1);
        ink.Paint(Form.Ribbon(Form.Line(176, 356, 262, 370, 366, 350), _ => 12), Palette.Walnut, Fine);
        ink.Paint(Form.Box(236, 346, 276, 384, 5), Palette.Gold, Fine);
        ink.Paint(Form.Blob(140, 160, 160, 110, 240, 90, 320, 110, 340, 170, 310, 230, 230, 250, 160, 226), skin, new(6.5f, 24, 7, 0.4f));
        // The predicate confines the tufts to points below y 230, which leaves the upper edge,
        // between y 170 and 206, smooth against the face. The beard precedes the mouth, which
        // would otherwise be buried under it.
        ink.Paint(Form.Blob(150, 190, 200, 206, 280, 196, 344, 170, 350, 230, 320, 300, 262, 340, 200, 320, 160, 260)
            .Tufts(b.Variant, 36, 15, 0, 0.9f, p => p.Y > 230), hair, Half);
        ink.Maw(Form.Blob(186, 224, 186, 224, 230, 220, 286, 214, 286, 214, 266, 246, 220, 250), 4, 2, 10);
        ink.Paint(Form.Box(206, 220, 220, 236, 2), Palette.Gold, new(3, 2, 0, 0));
        b.Eye(ink, 188, 156, 21, skin, Palette.Teal, -1, 0.28f, 14);
        // The patch takes the place of a second b.Eye call, so only the left eye goes through the
        // Beast.
        ink.Paint(Form.Oval(268, 154, 31, 28), Palette.Ink, Fine);
        ink.Stroke(Form.Line(160, 118, 262, 140, 340, 180), 7, null, 1, 1);
        ink.Paint(Form.Blob(206, 166, 226, 160, 240, 186, 226, 204, 196, 202), skin.Toward(Palette.Brick, 0.25f), Fine);
        ink.Paint(Form.Blob(96, 126, 110, 70, 170, 30, 250, 10, 340, 34, 400, 84, 410, 136, 410, 136, 330, 104, 250, 96, 160, 106),
            Palette.Hex(0x3A3040), Full);
        ink.Stroke(Form.Line(104, 118, 160, 96, 250, 86, 330, 94, 404, 126), 9, Palette.Gold, 0.9f, 0.9f);
        GameIcon.On(ink, Sign.Raid, 244, 56, 62);
        ink.Limb(coat, 32, 22, 3, 352, 290, 420, 306, 424, 250);
        // Posed moves the origin to the grip, and the using block ends that before the fist is
        // drawn in figure coordinates. The fist comes afterwards so that it closes over the
        // handle. The multiplication runs before the remainder: variants 0 to 4 give 6, 16, 26, 36
        // and 46, and variant 5 returns to 6.
        using (ink.Posed(424, 250, 12))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 6 + b.Variant * 10 % 50, 0.72f);
        ink.Fist(424, 246, 35, skin, 70);
    }

    /// <summary>
    /// Splits the costume between two tones, left and right, that meet at x 262. The head covers
    /// the top of the ruff, and the cap goes on after the face so its horns can rise from the
    /// forehead.
    /// </summary>
    public static void Jester(Ink ink, Beast b)
    {
        Tone left = b.Pick(Palette.Brick, Palette.Plum, Palette.Teal, Palette.Pumpkin), right = b.Other(Palette.Ochre, Palette.Cream, Palette.Royal),
            face = Palette.Hex(0xF2E8DC);
        ink.CastShadow(262, 470, 140, 20, 0.5f);
        // The sign s only chooses the shade; it does not mirror the shape. Both curled shoes
        // therefore point left, with their bells at x 130 and 234.
        foreach (var (x, s, t) in new[] { (210f, -1, left), (314f, 1, right) })
        {
            ink.Limb(t.Darker(s < 0 ? 0.2f : 0), 28, 20, 2, x + 20, 380, x - 6, 424, x, 456);
            ink.Paint(Form.Blob(x + 26, 470, x + 26, 470, x - 50, 470, x - 84, 452, x - 80, 428, x - 62, 446, x - 20, 440, x + 24, 440), t, Half);
            ink.Paint(Form.Oval(x - 80, 426, 11, 11), Palette.Gold, Fine);
        }
        ink.Limb(right.Darker(0.2f), 26, 18, 2, 196, 290, 130, 270, 110, 220);
        ink.Hand(104, 200, 34, face, 74);
        // Three juggling balls hang at x 50, 110 and 170. The remainder lifts only the middle one,
        // giving y 116, 72 and 116. The colour array needs an entry for each pass of the loop.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(50 + i * 60, 116 - i % 2 * 44, 21, 21), new[] { Palette.Brick, Palette.Ochre, Palette.Denim }[i], Half);
        // This half and the next share the edge from (262, 250) to (262, 420). Change those points
        // in both, or a gap or overlap appears down the middle.
        ink.Paint(Form.Blob(188, 280, 230, 250, 262, 250, 262, 420, 262, 420, 236, 396, 206, 416, 180, 396), left, Full);
        ink.Paint(Form.Blob(262, 250, 300, 250, 340, 284, 344, 396, 318, 416, 290, 396, 262, 420, 262, 420), right, Full);
        // Seven ruff points, each 25 wide, sit edge to edge from x 176 to 351. Even passes are
        // cream and odd ones use the left tone, so both ends come out cream.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Blob(176 + i * 25, 262, 176 + i * 25, 262, 201 + i * 25, 262, 201 + i * 25, 262, 188 + i * 25, 306),
                i % 2 == 0 ? Palette.Cream : left, Fine);
        ink.Paint(Form.Blob(146, 170, 160, 112, 250, 92, 334, 116, 346, 176, 310, 240, 240, 264, 176, 236), face, new(6.5f, 22, 7, 0));
        // Face-paint diamonds go under the eyes. The first has r 31, so it spans y 97.3 to 199.6
        // but only 15.5 to either side, narrower than the eye's 21; it shows mainly above and
        // below.
        foreach (var (x, r) in new[] { (194f, 31f), (280f, 38f) })
            ink.Fill(Form.Poly(x, 150 - r * 1.7f, x + r * 0.5f, 150, x, 150 + r * 1.6f, x - r * 0.5f, 150), left.Base);
        b.Eye(ink, 194, 150, 21, face, Palette.Plum, -1, 0.24f, 20);
        b.Eye(ink, 280, 146, 28, face, Palette.Plum, 1, 0.24f, 20);
        ink.Paint(Form.Oval(224, 184, 25, 23), Palette.Brick, Half);
        ink.Maw(Form.Blob(160, 206, 160, 206, 230, 220, 322, 194, 322, 194, 290, 240, 230, 252, 186, 236), 6, 5, 12);
        // All three cap horns start at (246, 110), and the cream band painted afterwards hides
        // where they join. The width function falls from about 54 at the root to about 2 at the
        // tip, where the bell covers the end; the 1.04 keeps it above zero.
        foreach (var (t, x1, y1, x2, y2) in new[] { (left, 100f, 60f, 50f, 130f), (right, 262f, -10f, 330f, -20f), (left, 400f, 60f, 466f, 120f) })
        {
            ink.Paint(Form.Ribbon(Form.Line(246, 110, x1, y1, x2, y2).Resample(18), u => 52 * (1.04f - u)), t, new(6, 18, 6, 0.3f));
            ink.Paint(Form.Oval(x2, y2, 17, 17), Palette.Gold, Fine);
        }
        ink.Paint(Form.Ribbon(Form.Line(140, 128, 246, 96, 350, 128), _ => 13), Palette.Cream, Half);
        ink.Limb(left, 30, 20, 2, 334, 290, 404, 300, 412, 250);
        using (ink.Posed(412, 246, 8))
            WeaponIcon.InHand(ink, WeaponKind.Mace, b.Variant * 9 % 60, 0.66f);
        ink.Fist(412, 244, 32, face, 70);
    }

    /// <summary>
    /// Places the orb and its hand beside the robe, then puts the hood over the shoulders and a
    /// near-black opening inside it. The eyes are the only face, so they must follow that opening.
    /// </summary>
    public static void Cultist(Ink ink, Beast b)
    {
        Tone robe = b.Pick(Palette.Hex(0x5A3048), Palette.Hex(0x34405E), Palette.Hex(0x3E4A38), Palette.Hex(0x6A2A2C));
        SKColor glow = b.Other(Palette.Fel, Palette.Ember, Palette.Arcane);
        ink.CastShadow(262, 470, 170, 22, 0.6f);
        ink.Limb(robe.Darker(0.25f), 36, 28, 2, 180, 290, 116, 280, 92, 230);
        ink.Hand(88, 204, 36, Palette.Hex(0xB8AA8C), 84, Palette.Soot);
        // The halo, orb and highlight are stacked from largest to smallest; in any other order the
        // bigger shape would swallow the smaller.
        ink.Fill(Form.Oval(90, 140, 38, 38), Palette.Fade(glow, 0.35f));
        ink.Paint(Form.Oval(90, 140, 24, 24), glow, Fine);
        ink.Fill(Form.Oval(84, 132, 8, 7), Palette.Cream);
        ink.Paint(Form.Blob(190, 230, 262, 200, 336, 232, 372, 320, 420, 466, 420, 466, 300, 478, 110, 466, 110, 466, 150, 330), robe, Full);
        ink.Strands(Form.Line(200, 300, 170, 400, 140, 462), Form.Line(330, 300, 360, 400, 396, 462), 9, 8, Palette.Fade(robe.Dark, 0.9f));
        ink.Paint(Form.Ribbon(Form.Line(166, 356, 262, 374, 368, 350), _ => 9), Palette.Linen, Fine);
        foreach (float x in new[] { 230f, 252 })
            ink.Paint(Form.Ribbon(Form.Line(x, 366, x - 8, 410, x - 4, 450), _ => 6), Palette.Linen, Fine);
        ink.Paint(Form.Blob(262, -16, 262, -16, 340, 60, 380, 170, 350, 270, 262, 300, 170, 270, 142, 170, 180, 70), robe.Lighter(0.1f), Full);
        ink.Paint(Form.Blob(240, 70, 306, 110, 322, 190, 290, 250, 226, 260, 176, 216, 172, 140), Palette.Hex(0x17101E), Half);
        // A hurt cultist gets the ordinary b.Eye, while other moods get glowing slits. The sign
        // tilts each slit so its inner end is lower: at x 208 with r 16 it runs from (192, 160) to
        // (224, 172), and the right one slopes the other way. The pupil stays 4 by 8 whatever r
        // is.
        foreach (var (x, r, s) in new[] { (208f, 16f, -1), (270f, 21f, 1) })
            if (b.Mood == Mood.Hurt)
                b.Eye(ink, x, 166, r, robe, glow, s);
            else
            {
                ink.Fill(Form.Oval(x, 166, r * 1.6f, r * 1.2f), Palette.Fade(glow, 0.35f));
                ink.Fill(Form.Blob(x - r, 166 + s * 6, x, 156, x + r, 166 - s * 6, x, 178), glow);
                ink.Fill(Form.Oval(x, 166, 4, 8), Palette.Ink);
            }
        ink.Rune(258, 326, 50, b.Variant + 2, Palette.Mix(glow, Palette.Cream, 0.5f), glow);
        ink.Limb(robe, 42, 34, 2, 350, 290, 410, 320, 420, 270);
        // The offset 21 is added after the remainder, so a variant of zero or more yields 21 to
        // 50. Variant 5, for example, gives 35 % 30 = 5 and then 26.
        using (ink.Posed(424, 262, 14))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 21 + b.Variant * 7 % 30, 0.6f);
        ink.Fist(422, 262, 32, Palette.Hex(0xB8AA8C), 70);
    }

    /// <summary>
    /// Both arms hold tools, so each is drawn as limb, tool, then fist. The cleaver side comes
    /// before the belly and the pan side at the very end, which puts the body between them.
    /// </summary>
    public static void Cook(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xE0A680), Palette.Hex(0x9AAA6A), Palette.Hex(0xC08A74)), apron = Palette.Hex(0xEFE6D4),
            trousers = b.Other(Palette.Denim, Palette.Brick, Palette.Hex(0x5A5A68));
        ink.CastShadow(262, 470, 190, 26, 0.6f);
        foreach (var (x, d) in new[] { (204f, 0.25f), (330f, 0f) })
        {
            ink.Limb(trousers.Darker(d), 40, 30, 2, x, 410, x, 434, x, 452);
            ink.Boot(x + 16, 470, 54, Palette.Bog);
        }
        ink.Limb(skin.Darker(0.2f), 36, 26, 6, 150, 280, 90, 300, 84, 240);
        // Coordinates in this block are relative to the grip at (84, 232). The handle runs from
        // -70 to 30 and so passes through the fist, and the blade starts where the handle ends.
        using (ink.Posed(84, 232, -18))
        {
            ink.Paint(Form.Box(-7, -70, 7, 30, 4), Palette.Walnut, Fine);
            ink.Metal(Form.Blob(-40, -70, -40, -70, 40, -70, 40, -70, 34, -150, 20, -170, -34, -160), Palette.Steel, Half);
            ink.Fill(Form.Oval(26, -146, 6, 6), Palette.Ink);
        }
        ink.Fist(84, 236, 38, skin.Darker(0.15f), 60);
        ink.Paint(Form.Blob(116, 310, 150, 220, 262, 196, 380, 226, 416, 320, 400, 410, 320, 446, 200, 444, 130, 400), skin, Full);
        ink.Paint(Form.Blob(170, 240, 170, 240, 330, 236, 330, 236, 380, 330, 380, 420, 262, 452, 150, 424, 146, 340), apron, Full);
        // The stain's x also feeds Wobble, giving each outline its own argument. Nothing here
        // depends on the variant except what lies beneath.
        foreach (var (x, y, r) in new[] { (220f, 330f, 22f), (300f, 380f, 30f), (200f, 400f, 15f) })
            ink.Fill(Form.Oval(x, y, r, r * 0.7f).Wobble((int)x, 5, 18), Palette.Fade(Palette.Brick, 0.7f));
        ink.Paint(Form.Blob(150, 160, 166, 110, 250, 92, 330, 114, 344, 176, 300, 234, 220, 246, 164, 220), skin, new(6.5f, 24, 7, 0.4f));
        b.Eye(ink, 192, 150, 19, skin, Palette.Brick, -1, 0.34f, 18);
        b.Eye(ink, 266, 146, 25, skin, Palette.Brick, 1, 0.34f, 18);
        ink.Maw(Form.Blob(176, 206, 176, 206, 230, 208, 300, 200, 300, 200, 276, 232, 220, 238), 3, 2, 10);
        ink.Paint(Form.Blob(206, 156, 232, 150, 250, 180, 226, 196, 196, 192), skin.Toward(Palette.Brick, 0.35f), Half);
        // One set of offsets from x 222 makes both moustache halves. A sign of 1 puts the tip at x
        // 312 and a sign of -1 puts it at x 132.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(222, 196, 222 + s * 44, 190, 222 + s * 84, 172, 222 + s * 90, 150, 222 + s * 76, 200, 222 + s * 30, 212),
                Palette.Hex(0x3E2A24), Fine);
        ink.Paint(Form.Blob(166, 100, 166, 100, 130, 60, 150, 10, 210, 14, 250, -14, 300, 10, 356, 14, 366, 64, 330, 100, 330, 100), apron, Full);
        // The band goes over both hat and forehead, covering the hat's lower edge at y 100.
        ink.Paint(Form.Box(162, 80, 336, 118, 6), apron.Darker(0.12f), Half);
        ink.Limb(skin, 42, 28, 7, 392, 280, 452, 300, 444, 240);
        // The handle reaches up to -120 while the pan's lower edge is at -112, so painting the pan
        // second hides the joint.
        using (ink.Posed(444, 236, 14))
        {
            ink.Paint(Form.Box(-8, -120, 8, 40, 4), Palette.Iron, Fine);
            ink.Metal(Form.Oval(0, -170, 62, 58), Palette.Hex(0x4E4A54), Half);
            ink.Paint(Form.Oval(-4, -174, 44, 40), Palette.Hex(0x6A6470), Fine);
        }
        ink.Fist(444, 236, 42, skin, 70);
    }

    /// <summary>
    /// Starts with the cloak lining as a backdrop, so the body, collar and head all stand in front
    /// of it. The glass is finished last because it rests over the hand.
    /// </summary>
    public static void Vampire(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xD4CCD8), Palette.Hex(0xB8C4B0), Palette.Hex(0xC8B8C0)),
            lining = b.Other(Palette.Brick, Palette.Plum, Palette.Royal), black = Palette.Hex(0x3A3040);
        ink.CastShadow(262, 470, 170, 22, 0.6f);
        ink.Paint(Form.Blob(262, 200, 120, 250, 50, 400, 30, 460, 30, 460, 90, 440, 130, 466, 130, 466, 390, 466, 390, 466, 440, 440, 492, 460,
            492, 460, 460, 360, 380, 240), lining, Full);
        foreach (var (x, d) in new[] { (226f, 0.2f), (302f, 0f) })
        {
            ink.Limb(((Tone)black).Darker(d), 26, 19, 1, x, 380, x, 424, x, 452);
            ink.Boot(x + 10, 470, 42, Palette.Soot);
        }
        ink.Paint(Form.Blob(190, 270, 262, 240, 340, 270, 346, 400, 262, 416, 184, 400), black, Full);
        ink.Paint(Form.Blob(228, 252, 228, 252, 300, 252, 300, 252, 280, 360, 262, 380, 244, 360), Palette.Cream, Half);
        ink.Gem(262, 276, 15, lining.Base);
        for (int i = 0; i < 3; i++)
            ink.Rivet(262, 310 + i * 22, 5, Palette.Gold);
        // The collar wings must come after the torso and before the head, which overlaps their
        // inner edges. They mirror around the body's centre at x 262, with tips at x 112 and 412.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(262 + s * 20, 280, 262 + s * 20, 280, 262 + s * 60, 250, 262 + s * 150, 130, 262 + s * 150, 130, 262 + s * 150, 250,
                262 + s * 90, 310), s < 0 ? lining.Darker(0.25f) : lining, new(6, 16, 5, 0.3f));
        ink.Paint(Form.Blob(160, 150, 172, 96, 250, 74, 330, 96, 342, 160, 312, 226, 250, 262, 190, 222), skin, new(6.5f, 22, 7, 0.3f));
        // The ears mirror around x 252, the head's own centre, and not the body's 262. Shifting
        // the head means changing this base as well.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(252 + s * 88, 150, 252 + s * 88, 150, 252 + s * 134, 100, 252 + s * 134, 100, 252 + s * 116, 180, 252 + s * 90, 186),
                skin.Darker(s < 0 ? 0.2f : 0), Half);
        ink.Paint(Form.Blob(152, 140, 160, 60, 250, 30, 340, 60, 352, 150, 352, 150, 320, 108, 250, 130, 250, 130, 190, 106),
            Palette.Hex(0x2A2230), Half);
        b.Eye(ink, 202, 158, 20, skin, Palette.Brick, -1, 0.36f, 16);
        b.Eye(ink, 282, 154, 26, skin, Palette.Brick, 1, 0.36f, 16);
        ink.Paint(Form.Blob(224, 166, 236, 164, 240, 194, 218, 200, 206, 194), skin.Darker(0.2f), Fine);
        // The last three arguments are zero, unlike in the other figures' mouths; the fangs are
        // separate triangles painted next, hanging from y 212 to 242 across the lips.
        ink.Maw(Form.Blob(190, 212, 190, 212, 240, 220, 300, 206, 300, 206, 276, 232, 236, 238), 0, 0, 0);
        foreach (float x in new[] { 212f, 268 })
            ink.Paint(Form.Poly(x - 8, 212, x + 8, 212, x, 242), Palette.Cream, new(3.6f, 3, 0, 0));
        ink.Limb(black, 28, 19, 2, 336, 300, 396, 320, 400, 270);
        ink.Hand(404, 246, 36, skin, 96, Palette.Soot);
        ink.Paint(Form.Blob(376, 200, 376, 200, 440, 200, 440, 200, 430, 240, 408, 252, 386, 240), Palette.Hex(0xC8E0DC), Fine);
        // The drink is filled over the bowl and starts at about y 210, below the rim at y 200, so
        // a strip of empty glass remains on top.
        ink.Fill(Form.Blob(382, 214, 408, 210, 434, 214, 426, 238, 408, 246, 390, 238), Palette.Hex(0xA82432));
        ink.Paint(Form.Box(404, 250, 412, 284, 2), Palette.Hex(0xC8E0DC), Fine);
    }

    /// <summary>
    /// Has no legs: a lamp and a tail of smoke replace them, and the torso and sash are painted
    /// over the tail's wide end.
    /// </summary>
    public static void Genie(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xC8A04E), Palette.Hex(0x9A70B8), Palette.Hex(0x5AA088), Palette.Hex(0xC87858)),
            sash = b.Other(Palette.Brick, Palette.Ochre, Palette.Plum);
        ink.CastShadow(262, 474, 120, 16, 0.45f);
        ink.Paint(Form.Blob(330, 470, 330, 470, 350, 440, 420, 432, 480, 400, 480, 400, 470, 440, 440, 462, 440, 470, 440, 470), Palette.Gold, Half);
        ink.Paint(Form.Oval(390, 428, 30, 10), Palette.Brass, Fine);
        // The tail begins at the lamp's spout and ends under the torso. Squaring t keeps it thin
        // for longer: the width is 8 at the start, 27.5 halfway and 86 at the end. Ribbons whose
        // width varies call Resample first; those of constant width do not.
        ink.Paint(Form.Ribbon(Form.Line(470, 404, 430, 360, 300, 440, 180, 430, 210, 360, 262, 320).Resample(34), t => 8 + 78 * t * t),
            skin.Darker(0.15f), Full);
        ink.Limb(skin.Darker(0.2f), 40, 28, 9, 170, 240, 96, 260, 90, 330);
        ink.Fist(94, 344, 40, skin.Darker(0.15f), -60);
        ink.Paint(Form.Blob(150, 240, 180, 190, 262, 176, 360, 192, 396, 250, 360, 320, 262, 352, 180, 320), skin, Full);
        ink.Stroke(Form.Line(262, 220, 258, 260, 264, 310), 5, Palette.Fade(skin.Dark, 0.9f));
        foreach (int s in Sides)
            ink.Stroke(Form.Line(262 + s * 70, 262, 262 + s * 36, 280, 262 + s * 6, 268), 6, Palette.Fade(skin.Dark, 0.9f));
        ink.Paint(Form.Ribbon(Form.Line(176, 332, 262, 356, 352, 330), _ => 17), sash, Half);
        ink.Paint(Form.Blob(166, 130, 180, 84, 250, 66, 326, 86, 336, 140, 306, 200, 240, 216, 184, 190), skin, new(6.5f, 22, 7, 0.4f));
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(250 + s * 82, 130, 250 + s * 82, 130, 250 + s * 124, 96, 250 + s * 124, 96, 250 + s * 108, 160),
                skin.Darker(s < 0 ? 0.2f : 0), Fine);
            ink.Hoop(Form.Oval(250 + s * 104, 172, 11, 13), 9, 5, Palette.Gold);
        }
        b.Eye(ink, 202, 132, 20, skin, Palette.Ochre, -1, 0.26f, 14);
        b.Eye(ink, 278, 128, 26, skin, Palette.Ochre, 1, 0.26f, 14);
        ink.Maw(Form.Blob(190, 174, 190, 174, 240, 182, 304, 166, 304, 166, 280, 198, 236, 206), 6, 0, 10);
        ink.Paint(Form.Blob(226, 200, 250, 200, 262, 240, 236, 280, 236, 280, 222, 240), Palette.Hex(0x2E2430), Fine);
        // The topknot narrows from 21 to 1, the 1.05 keeping its tip from reaching zero. Its root
        // is then covered by the gold band.
        ink.Paint(Form.Ribbon(Form.Line(262, 76, 290, 20, 350, 10, 380, 56).Resample(16), t => 20 * (1.05f - t)), Palette.Hex(0x2E2430), Half);
        ink.Paint(Form.Box(244, 54, 290, 80, 6), Palette.Gold, Fine);
        ink.Limb(skin, 46, 30, 11, 376, 232, 450, 220, 448, 140);
        ink.Hand(450, 118, 44, skin, 98);
        foreach (var (x, y) in new[] { (430f, 50f), (480f, 80f), (404f, 90f) })
            ink.Spark(x, y, 22, Palette.Candle);
        // The bracelet waits until the arm and hand exist, since it has to wrap over the forearm
        // just below the wrist.
        ink.Paint(Form.Box(424, 150, 474, 176, 6), Palette.Gold, Fine);
    }
}
