/*
 * Draws five creatures, each in a method of its own that takes the ink and the beast and keeps
 * nothing afterwards. Each method first settles its colours through Pick and Other, then casts a
 * shadow and paints from back to front, so the order of the statements decides what covers what.
 * Far limbs and wings come early and are darkened, and the eyes follow the head they sit on.
 * Mirrored parts are drawn once in local coordinates and placed with Posed, where a negative width
 * scale turns them round. The finishes below are the only thing the methods share.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Creatures of myths and fairy tales.</summary>
internal static class Myths
{
    /// <summary>
    /// Full goes on bodies and heads, Half on the parts joined to them and Fine on trimmings; the
    /// first number, largest in Full, falls with the size of the part.
    /// </summary>
    private static readonly Finish Full = new(6.5f, 30, 8, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    /// <summary>
    /// The snakes come before the head, which hides their common root at (252, 130), and the far
    /// arm comes before the gown, which covers its shoulder. The near arm is left to the end so
    /// that it passes in front of everything.
    /// </summary>
    public static void Gorgon(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x9AB07A), Palette.Hex(0xC8A084), Palette.Hex(0x8A9AB8)),
            scale = b.Other(Palette.Hex(0x4E7A5A), Palette.Hex(0x7A4A6E), Palette.Hex(0x4E6A8E)), gown = Palette.Hex(0xEADFC8);
        ink.CastShadow(270, 470, 200, 26, 0.55f);
        // The coil of the tail narrows from about 58 where it leaves the gown to about 6 at the
        // tip; the added 4 keeps it from running out to nothing.
        ink.Paint(Form.Ribbon(Form.Line(262, 350, 330, 440, 200, 456, 160, 420, 250, 400, 400, 450, 480, 400, 470, 340).Resample(44),
            t => 52 * (1.04f - t) + 4), scale, Full);
        foreach (var (x1, y1, x2, y2, s) in new[]
        {
            (150f, 110f, 90f, 150f, 0.9f), (170f, 50f, 110f, 40f, 0.8f), (240f, 20f, 220f, -34f, 0.84f), (330f, 40f, 380f, -14f, 0.86f),
            (370f, 100f, 440f, 70f, 0.94f), (370f, 170f, 440f, 190f, 0.9f)
        })
        {
            // Snakes that end left of x 250 count as the far side and are darkened. The width
            // shrinks with the snake: at s 0.9 it runs from 22.5 to 13.5.
            ink.Paint(Form.Ribbon(Form.Line(252, 130, x1, y1, x2, y2).Resample(20), t => (25 - 10 * t) * s), scale.Darker(x2 < 250 ? 0.2f : 0), Half);
            // The head below is drawn looking left, so on the right side a negative width scale
            // turns it outwards.
            using (ink.Posed(x2, y2, 0, x2 < 250 ? s : -s, s))
            {
                ink.Paint(Form.Blob(20, -18, -20, -20, -46, -2, -30, 16, 16, 18), scale.Lighter(0.15f), Half);
                ink.Fill(Form.Oval(-12, -6, 5.5f, 6), Palette.Candle);
                ink.Stroke(Form.Line(-44, 4, -64, 8, -74, 0), 5, Palette.Brick, 1, 0.6f);
            }
        }
        ink.Limb(skin.Darker(0.2f), 24, 17, 3, 200, 260, 130, 280, 104, 240);
        ink.Hand(96, 228, 36, skin.Darker(0.15f), 60, Palette.Soot);
        ink.Paint(Form.Blob(190, 250, 262, 230, 336, 250, 330, 330, 350, 400, 262, 420, 176, 400, 196, 330), gown, Full);
        ink.Strands(Form.Line(206, 260, 210, 330, 190, 400), Form.Line(320, 260, 316, 330, 336, 400), 7, 6,
            Palette.Fade(gown.Base is var g ? Palette.Shade(g) : Palette.Stone, 0.7f));
        ink.Paint(Form.Ribbon(Form.Line(194, 320, 262, 334, 332, 318), _ => 10), Palette.Gold, Fine);
        ink.Paint(Form.Blob(168, 150, 180, 100, 250, 82, 324, 100, 336, 160, 300, 226, 246, 250, 196, 220), skin, new(6.5f, 22, 7, 0.2f));
        b.Eye(ink, 208, 158, 24, skin, Palette.Fel, -1, 0.22f, 14, true);
        b.Eye(ink, 286, 154, 31, skin, Palette.Fel, 1, 0.22f, 14, true);
        ink.Paint(Form.Blob(232, 168, 246, 168, 250, 192, 230, 198, 220, 192), skin.Darker(0.15f), Fine);
        ink.Maw(Form.Blob(200, 208, 200, 208, 244, 214, 296, 204, 296, 204, 274, 230, 240, 236), 0, 0, 0);
        // Two fangs are laid over the maw, each 12 wide at y 209 and ending in a point at 230.
        foreach (float x in new[] { 220f, 270 })
            ink.Paint(Form.Poly(x - 6, 209, x + 6, 209, x, 230), Palette.Cream, new(3.4f, 2, 0, 0));
        ink.Limb(skin, 27, 19, 3, 336, 270, 400, 300, 410, 250);
        // The bow goes in before the fist, so that the fingers close over the grip. The product is
        // taken before the remainder, so Variant 7 gives 63 % 60, which is 3.
        using (ink.Posed(410, 246, 10))
            WeaponIcon.InHand(ink, WeaponKind.Bow, b.Variant * 9 % 60, 0.6f);
        ink.Fist(410, 246, 31, skin, 70);
    }

    /// <summary>
    /// Built up as wings, plinth, torso, haunches, forelegs and then the head over the roots of
    /// horns and ears. In each pair of legs the left one comes first and is darker, which sets it
    /// further back.
    /// </summary>
    public static void Gargoyle(Ink ink, Beast b)
    {
        Tone stone = b.Pick(Palette.Hex(0x8E8A94), Palette.Hex(0xA89478), Palette.Hex(0x6E8284), Palette.Hex(0x7A6A7E));
        SKColor glow = b.Other(Palette.Ember, Palette.Arcane, Palette.Fel);
        ink.CastShadow(262, 470, 170, 22, 0.6f);
        // The same wing is used twice; the negative width scale mirrors this one, and its stronger
        // darkening puts it behind the other.
        using (ink.Posed(190, 270, 0, -0.9f, 0.9f))
            ink.Wing(stone.Darker(0.3f), 210, 3);
        using (ink.Posed(340, 270, 0, 0.94f))
            ink.Wing(stone.Darker(0.15f), 210, 3);
        ink.Paint(Form.Box(140, 430, 390, 476, 4), stone.Darker(0.35f), Full);
        foreach (float x in new[] { 200f, 262, 326 })
            ink.Stroke(Form.Line(x, 434, x, 472), 5, Palette.Fade(Palette.Ink, 0.5f));
        ink.Paint(Form.Blob(170, 300, 200, 240, 262, 226, 336, 244, 360, 310, 340, 400, 262, 420, 190, 400), stone, Full);
        foreach (var (x, d) in new[] { (190f, 0.2f), (336f, 0f) })
        {
            ink.Paint(Form.Blob(x - 50, 400, x - 30, 320, x + 26, 310, x + 54, 370, x + 44, 430, x - 40, 434), stone.Darker(d), Full);
            ink.Paw(x + 10, 440, 52, stone.Darker(d), Palette.Soot);
        }
        foreach (var (x, d) in new[] { (226f, 0.15f), (296f, 0f) })
        {
            ink.Limb(stone.Darker(d), 26, 20, 4, x, 290, x - 6, 360, x, 410);
            ink.Paw(x + 14, 432, 44, stone.Darker(d), Palette.Soot);
        }
        // Horns and ears are measured from the middle of the head at x 250, so one set of numbers
        // serves both sides: horn tips fall at 160 and 340.
        foreach (int s in Sides)
        {
            ink.Horn(Form.Line(250 + s * 56, 100, 250 + s * 104, 60, 250 + s * 90, 4), 23, stone.Darker(0.3f), 4);
            ink.Paint(Form.Blob(250 + s * 84, 160, 250 + s * 84, 160, 250 + s * 160, 116, 250 + s * 160, 116, 250 + s * 134, 190, 250 + s * 90, 206),
                stone.Darker(s < 0 ? 0.25f : 0.05f), Half);
        }
        ink.Paint(Form.Blob(142, 170, 156, 110, 230, 80, 310, 100, 348, 160, 330, 230, 250, 262, 170, 236), stone, Full);
        ink.Paint(Form.Blob(150, 140, 200, 116, 250, 138, 300, 112, 344, 136, 320, 160, 250, 160, 180, 164), stone.Lighter(0.15f), Half);
        // A hurt gargoyle gets ordinary eyes through b.Eye; in any other mood the eyes are lights
        // set in dark sockets.
        foreach (var (x, r, s) in new[] { (202f, 15f, -1), (286f, 20f, 1) })
            if (b.Mood == Mood.Hurt)
                b.Eye(ink, x, 176, r, stone, glow, s);
            else
            {
                // Three ovals from large to small, each leaving a rim of the one before: for r 20
                // the socket reaches 28 by 20, the glow 20 by 13.2, and the spark is moved 3 left
                // and 2 up.
                ink.Fill(Form.Oval(x, 174, r * 1.4f, r), Palette.Ink);
                ink.Fill(Form.Oval(x, 174, r, r * 0.66f), glow);
                ink.Fill(Form.Oval(x - 3, 172, r * 0.34f, r * 0.3f), Palette.Cream);
            }
        ink.Maw(Form.Blob(166, 206, 166, 206, 240, 220, 330, 196, 330, 196, 300, 244, 240, 256, 194, 242), 5, 4, 17);
        // Each crack is the same zigzag, 50 high, moved to a new starting point on the stone.
        foreach (var (x, y) in new[] { (300f, 280f), (180f, 346f), (330f, 210f) })
            ink.Stroke(Form.Line(x, y, x + 14, y + 20, x + 4, y + 34, x + 18, y + 50), 4.4f, Palette.Fade(Palette.Ink, 0.7f));
        ink.Paint(Form.Blob(300, 90, 320, 60, 350, 56, 372, 80, 360, 100), Palette.Hex(0x9AA6B8), Fine);
        ink.Paint(Form.Poly(368, 70, 390, 74, 370, 82), Palette.Ochre, new(3.4f, 2, 0, 0));
        ink.Fill(Form.Oval(358, 70, 3.4f, 3.4f), Palette.Ink); // a pigeon that is not afraid
    }

    /// <summary>
    /// Wings, tail and legs go first, so that the feathered body covers the places where they join
    /// it. The hair is in two parts, one behind the face and a fringe over the forehead, and the
    /// eyes come after the fringe.
    /// </summary>
    public static void Harpy(Ink ink, Beast b)
    {
        Tone feather = b.Pick(Palette.Hex(0x8A5A7E), Palette.Hex(0x4E7A8A), Palette.Hex(0xB87A3E), Palette.Hex(0x5E6E44)),
            skin = b.Other(Palette.Hex(0xE0B08A), Palette.Hex(0xB88A9A), Palette.Hex(0x9AB090)),
            hair = b.Pick(Palette.Hex(0x8A3A2E), Palette.Hex(0x3E3A4E), Palette.Hex(0xE0C060));
        ink.CastShadow(262, 472, 130, 18, 0.5f);
        // Wing 0 is the mirrored far one. Its seven feathers fan out from a tip at (160, -150) to
        // one at (106, 126), each lying over the one above. The sine makes a feather about 12 wide
        // at the root, 32 near the middle and 4 at the tip; every second one is darker by 0.14, so
        // that neighbours stay apart.
        for (int wing = 0; wing < 2; wing++)
            using (ink.Posed(wing == 0 ? 180 : 346, 230, 0, wing == 0 ? -0.94f : 1, 1))
                for (int i = 0; i < 7; i++)
                    ink.Paint(Form.Ribbon(Form.Line(0, 10, 60 + i * 6, -30 + i * 18, 160 - i * 9, -150 + i * 46).Resample(18),
                        t => 3 + 29 * MathF.Sin(0.3f + t * 2.8f)), feather.Darker((wing == 0 ? 0.3f : 0.12f) + i % 2 * 0.14f), Half);
        // Five tail feathers leave one point and end 30 apart, from x 290 to 410.
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Ribbon(Form.Line(300, 380, 330 + i * 14, 430, 350 + i * 30, 466), t => 8 + 15 * MathF.Sin(t * 2.9f)),
                feather.Darker(0.2f), Fine);
        foreach (var (x, d) in new[] { (222f, 0.2f), (306f, 0f) })
        {
            ink.Limb(Palette.Hex(0xD8A040), 14, 11, 0, x, 400, x + 4, 434, x, 458);
            // The three claws reach forward to the left: their tips lie at x - 56, x - 26 and x +
            // 4.
            for (int i = -1; i <= 1; i++)
                ink.Horn(Form.Line(x, 456, x - 20 + i * 24, 462, x - 26 + i * 30, 476), 8, Palette.Hex(0xB07A2E), 0);
        }
        // The condition lets the edge fray only below y 290, so the shoulders stay smooth.
        ink.Paint(Form.Blob(184, 280, 220, 240, 310, 240, 346, 290, 340, 380, 262, 420, 190, 384).Tufts(b.Variant, 38, 13, 0, 0.8f, p => p.Y > 290),
            feather, Full);
        ink.Paint(Form.Blob(204, 262, 262, 246, 322, 262, 310, 310, 262, 324, 214, 310).Tufts(b.Variant + 2, 26, 9, 0, 0.8f, p => p.Y > 290),
            feather.Lighter(0.4f), Half);
        ink.Paint(Form.Blob(150, 160, 160, 70, 250, 30, 344, 66, 366, 170, 372, 250, 372, 250, 330, 230, 250, 240, 170, 230, 130, 250, 130, 250)
            .Tufts(b.Variant + 1, 40, 20, 0.2f, 0.7f), hair, Half);
        ink.Paint(Form.Blob(166, 160, 178, 108, 246, 88, 318, 106, 330, 164, 296, 226, 244, 246, 192, 220), skin, new(6.5f, 20, 7, 0));
        ink.Paint(Form.Blob(160, 130, 180, 80, 250, 66, 330, 90, 340, 140, 290, 104, 240, 120, 200, 106), hair, Half);
        b.Eye(ink, 206, 160, 23, skin, Palette.Leaf, -1, 0.28f, 18);
        b.Eye(ink, 284, 156, 30, skin, Palette.Leaf, 1, 0.28f, 18);
        ink.Maw(Form.Blob(196, 206, 196, 206, 240, 204, 292, 200, 292, 200, 272, 236, 236, 244), 5, 4, 9);
        GameIcon.On(ink, Sign.Sound, 84, 96, 74);
    }

    /// <summary>
    /// Plumes and wings are painted first, then legs, body and breast. The crest goes in before the
    /// head, which hides its roots, and the beak after it.
    /// </summary>
    public static void Phoenix(Ink ink, Beast b)
    {
        Tone feather = b.Pick(Palette.Hex(0xE0602E), Palette.Hex(0x4E90D0), Palette.Hex(0x9A60C8)),
            tip = b.Pick(Palette.Hex(0xFFC84A), Palette.Hex(0xB0ECFF), Palette.Hex(0xF4B8F0));
        ink.CastShadow(262, 474, 130, 16, 0.45f);
        // The plumes rise as i grows, with their ends moving from (500, 260) to (444, 76).
        for (int i = 0; i < 5; i++)
        {
            ink.Paint(Form.Ribbon(Form.Line(300, 330, 380 + i * 14, 380 + i * 6, 440 + i * 6, 320 - i * 40, 500 - i * 14, 260 - i * 46).Resample(22),
                t => 17 * MathF.Sin(0.3f + t * 2.5f)), i % 2 == 0 ? feather : tip, Half);
            // The eye of a plume sits just short of its end and takes the colour the plume does
            // not have, so that it shows; the two must keep opposite parity.
            ink.Paint(Form.Oval(494 - i * 14, 262 - i * 46, 19, 23), i % 2 == 0 ? tip : feather, Fine);
        }
        for (int wing = 0; wing < 2; wing++)
            using (ink.Posed(wing == 0 ? 196 : 316, 250, 0, wing == 0 ? -0.86f : 0.92f, 1))
                for (int i = 0; i < 6; i++)
                {
                    // Six feathers stand 25 degrees apart, from -104 to 21. As y grows downwards,
                    // the first points almost straight up and the last a little below level.
                    float a = (-104 + i * 25) * MathF.PI / 180;
                    // SinCos returns the sine first, hence the order of s and c.
                    var (s, c) = MathF.SinCos(a);
                    // (c, s) runs along the feather and (-s, c) across it. At 90 from the root it
                    // is 34 wide to one side and 24 to the other, and the tip lies at 210 - i * 9,
                    // so the lower feathers are shorter.
                    ink.Paint(Form.Blob(0, 10, 0, 10, c * 90 - s * 34, s * 90 + c * 34 - 10, c * (210 - i * 9), s * (210 - i * 9),
                        c * (210 - i * 9), s * (210 - i * 9), c * 90 + s * 24, s * 90 - c * 24),
                        i % 2 == 0 ? tip.Darker(wing == 0 ? 0.3f : 0.1f) : feather.Darker(wing == 0 ? 0.35f : 0.1f), Half);
                }
        foreach (var (x, d) in new[] { (230f, 0.2f), (290f, 0f) })
        {
            ink.Limb(Palette.Ochre, 13, 10, 0, x, 410, x, 440, x, 460);
            for (int i = -1; i <= 1; i++)
                ink.Paint(Form.Ribbon(Form.Line(x, 458, x - 24 + i * 22, 470), t => 8 * (1.2f - t)), Palette.Ochre, new(4, 4, 0, 0));
        }
        ink.Paint(Form.Blob(180, 330, 200, 260, 262, 230, 330, 262, 350, 340, 310, 410, 250, 424, 196, 396).Tufts(b.Variant, 40, 14, 0, 0.8f),
            feather, Full);
        ink.Paint(Form.Blob(200, 340, 240, 290, 296, 310, 300, 370, 250, 404, 212, 384).Tufts(b.Variant + 1, 30, 10, 0, 0.8f), tip, Half);
        // i % 2 * 24 lifts the middle of every second crest feather, which makes the crest uneven.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Blob(220 + i * 18, 110, 220 + i * 18, 110, 214 + i * 30, 50 - i % 2 * 24, 240 + i * 36, 14 + i * 9,
                240 + i * 36, 14 + i * 9, 250 + i * 20, 80), i % 2 == 0 ? tip : feather, Fine);
        ink.Paint(Form.Blob(160, 180, 176, 120, 240, 92, 310, 116, 322, 180, 290, 250, 224, 262, 176, 236), feather.Lighter(0.1f), Full);
        ink.Paint(Form.Blob(96, 196, 96, 196, 130, 162, 186, 160, 196, 196, 170, 220, 130, 214, 110, 240, 110, 240), Palette.Hex(0x8A6A34), Half);
        b.Eye(ink, 196, 160, 17, feather, Palette.Candle, -1, 0.3f, 20);
        b.Eye(ink, 256, 158, 23, feather, Palette.Candle, 1, 0.3f, 20);
    }

    /// <summary>
    /// Tail and far legs lie behind the body, and neck, mane, ears and head follow over it. The
    /// horn is last, so its base stands on the forehead.
    /// </summary>
    public static void Unicorn(Ink ink, Beast b)
    {
        Tone coat = b.Pick(Palette.Hex(0xF0EAE2), Palette.Hex(0x4A4458), Palette.Hex(0xE4B8C4), Palette.Hex(0xA8C8D8));
        // The tail and the mane each take one lock from every entry, by index; a shorter list
        // would throw in both loops.
        SKColor[] mane = [Palette.Hex(0xD8607A), Palette.Hex(0xE8A848), Palette.Hex(0x6AB07A), Palette.Hex(0x5A90C8), Palette.Hex(0x9A70C0)];
        ink.CastShadow(280, 470, 190, 24, 0.55f);
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(420, 280, 480, 270 + i * 8, 490 - i * 9, 350 + i * 9, 510 - i * 14, 420).Resample(18),
                t => 15 * MathF.Sin(0.3f + t * 2.6f)), mane[i], Fine);
        // The order is by depth: the two far legs first, darkened, then the two near ones. Each
        // hoof starts at y 436, above the end of the leg at 446, and so covers it.
        foreach (var (x, d) in new[] { (260f, 0.3f), (410f, 0.3f), (216f, 0f), (370f, 0f) })
        {
            ink.Limb(coat.Darker(d), 28, 18, 3, x, 370, x - 6, 416, x, 446);
            ink.Paint(Form.Blob(x - 22, 470, x - 22, 470, x - 15, 436, x + 18, 436, x + 23, 470, x + 23, 470), Palette.Gold, Fine);
        }
        ink.Paint(Form.Blob(180, 330, 220, 260, 320, 236, 420, 260, 444, 330, 400, 392, 280, 404, 200, 390), coat, Full);
        ink.Paint(Form.Ribbon(Form.Line(262, 340, 250, 230, 196, 150).Resample(20), t => 70 - 24 * t), coat, Full);
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(220 + i * 8, 70 + i * 26, 290 + i * 7, 90 + i * 30, 316, 170 + i * 30, 280 + i * 9, 230 + i * 24)
                .Resample(18), t => 21 * MathF.Sin(0.3f + t * 2.6f)), mane[i], Half);
        foreach (var (x, d) in new[] { (170f, 0.2f), (226f, 0f) })
            ink.Paint(Form.Blob(x - 14, 90, x - 14, 90, x + 4, 26, x + 4, 26, x + 26, 84, x + 26, 84), coat.Darker(d), Half);
        ink.Paint(Form.Blob(36, 230, 50, 180, 110, 130, 160, 84, 226, 76, 262, 120, 250, 176, 180, 216, 120, 262, 60, 266), coat, Full);
        ink.Paint(Form.Blob(30, 230, 50, 196, 90, 200, 104, 240, 80, 270, 46, 266), coat.Toward(Palette.Rose, 0.5f), Half);
        ink.Fill(Form.Oval(54, 222, 7, 9), Palette.Ink);
        ink.Stroke(Form.Line(60, 256, 96, 250, 130, 224), 6, null, 0.7f, 0.4f);
        b.Eye(ink, 142, 148, 18, coat, Palette.Plum, -1, 0.34f, 22);
        b.Eye(ink, 198, 142, 24, coat, Palette.Plum, 1, 0.34f, 22);
        // Inside this pose the foot of the horn is the origin and the horn points straight up; the
        // -28 leans it forwards to the left.
        using (ink.Posed(160, 84, -28))
        {
            ink.Paint(Form.Poly(-17, 8, 0, -130, 17, 8), Palette.Gold, Half);
            // The five windings climb by 22 and shorten with the horn: the first spans -14 to 14,
            // the last only -4.4 to 3.6.
            for (int i = 0; i < 5; i++)
                ink.Stroke(Form.Line(-14 + i * 2.4f, -6 - i * 22, 14 - i * 2.6f, -18 - i * 22), 5, Palette.Fade(Palette.Rust, 0.9f), 1, 1);
        }
    }
}
