/*
 * Maps monster numbers to painters and renders the one that a name asks for. Find parses the name,
 * looks the number up in All, and hands the painter an Ink together with a Beast that carries
 * frame, mood and beaten state. The painters draw in the same 512-wide space whatever the pixel
 * size, from back to front, so moving a call changes what covers what. Stare and Trousers are
 * helpers that draw in the coordinates of the monster calling them.
 */
using static VantorGames.Art.Legendary.Oddments;

namespace VantorGames.Art.Legendary;

/// <summary>The monsters that live in one room, or in one container, and nowhere else. They are 512 wide and stand on 476.</summary>
internal static class Lodgers
{
    /// <summary>
    /// Window is the number of the box whose picture changes by frame. WindowFrames matches the
    /// four glass colours in BoxWithWindow, and the bobbing figures there also repeat after four,
    /// so a change to one needs the others.
    /// </summary>
    public const int Window = 5304, WindowFrames = 4;
    private const int Size = 940;

    private static readonly Finish Body = new(4.4f, 18, 4, 0.5f), Part = new(3.6f, 8, 2.4f, 0), Bit = new(2.6f, 4, 1.5f, 0);

    /// <summary>
    /// Body in the type argument is the delegate type and not the finish of the same name above.
    /// Numbers 5000 and 5001 share one painter and differ by a flag, which is why they need
    /// lambdas.
    /// </summary>
    private static readonly Dictionary<int, Body> All = new()
    {
        [5000] = (ink, beast) => Predecessor(ink, beast, isKnight: true), [5001] = (ink, beast) => Predecessor(ink, beast, isKnight: false),
        [5149] = Mimic, [5301] = Lantern, [5302] = TollKeeper, [5303] = Tester, [Window] = BoxWithWindow, [5305] = Wolf, [5306] = WallFace
    };

    /// <summary>
    /// Use this and not a range of numbers, because there are gaps, such as the one between 5001
    /// and 5149.
    /// </summary>
    public static IEnumerable<int> Numbers => All.Keys;

    /// <summary>"5301", or with a mood "5301+hurt"; the box with a window takes the number of a frame there.</summary>
    public static Picture? Find(string name, int? size)
    {
        // The number is what stands before the first plus and the first underscore, so
        // "5301_x+hurt" gives 5301. An empty name, a non-number or a number without a painter ends
        // in null.
        string[] parts = name.Split('+');
        if (!int.TryParse(parts[0].Split('_')[0], out int number) || !All.TryGetValue(number, out var body))
            return null;
        var monster = MonsterName.From(number, parts);
        // Reads the second part as a frame: "5304+2" gives 2. A mood such as "hurt" does not parse
        // and a missing part is null, and both give 0.
        int frame = int.TryParse(parts.ElementAtOrDefault(1), out int read) ? read : 0;
        // The Beast is made inside the callback because it needs the dice of the Ink, which exists
        // only while rendering. Without a size the picture is 940 pixels square.
        return Picture.Square(size ?? Size, pixels =>
            monster.Render(pixels, number, 3.6f, ink => body(ink, new(frame, monster.Mood, ink.Dice) { IsBeaten = monster.IsBeaten })));
    }

    /// <summary>
    /// Places two eyes 1.2 radii either side of x and makes them unequal by 7 percent each way.
    /// With radius 20 the centres lie 24 from x and the radii are 18.6 and 21.4.
    /// </summary>
    private static void Stare(this Beast beast, Ink ink, float x, float y, float radius, Tone skin, SKColor iris, float lid = 0.26f, float lean = 14)
    {
        foreach (int s in Sides)
            beast.Eye(ink, x + s * radius * 1.2f, y, radius * (1 + s * 0.07f), skin, iris, s, lid, lean);
    }

    /// <summary>He still needs his pockets after all.</summary>
    private static void Predecessor(Ink ink, Beast beast, bool isKnight)
    {
        Tone cloth = isKnight ? Palette.Wine : Palette.Royal;
        foreach (int s in Sides)
        {
            ink.LongBone(7, 256 + s * 30, 340, 256 + s * 56, 390, 256 + s * 48, 440);
            using (ink.Posed(256 + s * 44, 476, 0, -s, 1))
                ink.Boot(0, 0, 44, Palette.Leather);
            ink.LongBone(7, 256 + s * 56, 214, 256 + s * 120, 260, 256 + s * 150, 200);
        }
        // The filter limits the tufts to points below y 340, so the hem is ragged while shoulders
        // and sides stay smooth.
        ink.Paint(Form.Blob(190, 204, 322, 204, 336, 370, 176, 370).Tufts(2, 26, 14, 0, 1, point => point.Y > 340), cloth, Body);
        ink.Paint(Form.Oval(256, 262, 44, 50).Wobble(1, 5), Dark, Part);
        ink.Ribs(256, 316, 88);
        ink.Paint(Form.Box(180, 316, 332, 338, 6), Palette.Leather, Part);
        ink.Paint(Form.Oval(306, 362, 26, 30), Palette.Ochre, Part);
        using (ink.Posed(106, 196, -14))
            WeaponIcon.InHand(ink, isKnight ? WeaponKind.Sword : WeaponKind.Staff, 1, 0.46f);
        ink.Fist(106, 194, 19, Palette.Bone);
        ink.Hand(410, 186, 24, Palette.Bone, 110);
        ink.LiveSkull(252, 206, 128, beast.Mood == Mood.Hurt ? Dark : Blood);
        if (isKnight)
        {
            ink.Metal(Form.Blob(186, 116, 186, 116, 200, 70, 252, 48, 304, 70, 318, 116, 318, 116), Palette.Steel, Part);
            ink.Rod(Palette.Pine, 3.5f, 170, 56, 350, 96);
            ink.Paint(Form.Poly(330, 92, 356, 78, 376, 86, 356, 98, 368, 114, 346, 110), Blood, Bit);
        }
        else
            ink.Paint(Form.Blob(160, 116, 160, 116, 214, 90, 240, 30, 320, 14, 320, 14, 284, 50, 296, 92, 346, 112, 346, 112), cloth, Body);
    }

    /// <summary>
    /// The maw is painted before the trough and the lid, which then cover its lower and upper
    /// edges. The tongue must come after both, since it hangs out over the front.
    /// </summary>
    private static void Mimic(Ink ink, Beast beast)
    {
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Plum, 20, 13, 3, 256 + s * 110, 400, 256 + s * 190, 390, 256 + s * 176, 462);
            using (ink.Posed(256 + s * 176, 476, 0, -s, 1))
                ink.Paw(0, 0, 40, Palette.Plum, Palette.Bone);
        }
        ink.Maw(Form.Blob(110, 180, 110, 180, 402, 170, 402, 170, 384, 250, 396, 336, 396, 336, 116, 336, 116, 336, 130, 256), 7, 6, 50);
        using (ink.Posed(256, 440, 0, 0.56f))
            Containers.Trough(ink, Palette.Oak, Palette.Gold);
        using (ink.Posed(256, 184, -3, 0.58f))
            Containers.Lid(ink, Palette.Oak, Palette.Gold);
        beast.Stare(ink, 252, 128, 28, Palette.Oak, Blood);
        // The width starts at about 4.5, because the root factor is small at t = 0, reaches nearly
        // 29 at t = 0.14, where the factor becomes 1, and then tapers to 10 at the tip.
        ink.Paint(Form.Ribbon(Form.Line(300, 300, 226, 306, 180, 390, 110, 410, 70, 370).Resample(40),
            t => (32 - 22 * t) * MathF.Sqrt(Math.Min(1, 0.02f + t * 7))), Palette.Rose, Part);
        ink.Rivet(72, 356, 17, Palette.Gold);
    }

    /// <summary>
    /// The stalk leaves the back at (360, 236) and curls over to x 226, the centre line of ring,
    /// flame, glass and cap; shift these together. Being hurt widens the maw's last value from 44
    /// to 60 and dulls the glass.
    /// </summary>
    private static void Lantern(Ink ink, Beast beast)
    {
        Tone shade = Palette.Hex(0x342C54);
        ink.Paint(Form.Blob(70, 330, 130, 230, 260, 206, 400, 240, 450, 340, 420, 440, 380, 410, 330, 470, 270, 430, 200, 472, 150, 420, 96, 440)
            .Tufts(2, 30, 8), shade, Body);
        ink.Maw(Form.Blob(96, 300, 96, 300, 256, 290, 424, 296, 424, 296, 370, 386, 256, 414, 146, 386), 9, 8, beast.Mood == Mood.Hurt ? 60 : 44);
        ink.Paint(Form.Ribbon(Form.Line(360, 236, 400, 130, 350, 36, 260, 18, 226, 44).Resample(30), t => 9 - 6 * t), shade, Part);
        beast.Stare(ink, 256, 262, 13, shade, Palette.Fel, 0.4f);
        ink.Contour(Form.Oval(226, 52, 13, 13), 6, Palette.Brass);
        ink.Paint(Form.Poly(172, 104, 280, 104, 268, 204, 184, 204), beast.Mood == Mood.Hurt ? Palette.Ochre : Palette.Cream, Part);
        ink.Flames(226, 194, 44, 80);
        foreach (int s in Sides)
            ink.Rod(Palette.Brass, 3.5f, 226 + s * 54, 104, 226 + s * 42, 204);
        ink.Paint(Form.Blob(158, 108, 158, 108, 200, 84, 226, 60, 226, 60, 252, 84, 294, 108, 294, 108), Palette.Brass, Part);
        ink.Paint(Form.Box(174, 200, 278, 218, 5), Palette.Brass, Part);
    }

    /// <summary>He keeps the bridge, and wears the cap to prove it.</summary>
    private static void TollKeeper(Ink ink, Beast beast)
    {
        Tone hide = Palette.Hex(0xB84838);
        // Each board is 15 lower and 13 wider at both ends than the one before, so the bridge
        // seems to come towards the viewer.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(50 - i * 13, 440 + i * 15, 462 + i * 13, 440 + i * 15, 472 + i * 13, 454 + i * 15, 40 - i * 13, 454 + i * 15),
                i % 2 == 0 ? Palette.Oak : Palette.Walnut, Bit);
        ink.Flames(256, 190, 330, 170);
        foreach (int s in Sides)
        {
            ink.Plank(256 + s * 224 - 9, 370, 256 + s * 224 + 9, 480, Palette.Walnut);
            ink.Limb(hide.Darker(0.3f), 40, 26, 4, 256 + s * 60, 360, 256 + s * 90, 410, 256 + s * 84, 456);
            using (ink.Posed(256 + s * 78, 476, 0, -s, 1))
                ink.Paw(0, 0, 48, hide.Darker(0.3f), Palette.Soot);
        }
        // This arm precedes the body, which hides its shoulder; the whip arm further down follows
        // the body and lies in front of it.
        ink.Limb(hide, 40, 24, 6, 350, 200, 424, 250, 440, 310);
        ink.Paint(Form.Blob(130, 200, 256, 140, 382, 200, 392, 330, 256, 404, 120, 330), hide, Body);
        ink.Paint(Form.Box(200, 280, 312, 366, 20), Palette.Soot, Part);
        ink.Flames(256, 356, 84, 66);
        for (int i = 0; i < 4; i++)
            ink.Rod(Palette.Iron, 4, 220 + i * 24, 282, 220 + i * 24, 364);
        ink.Hand(440, 322, 30, hide, -120, Palette.Soot);
        ink.Limb(hide, 40, 24, 6, 160, 204, 90, 220, 66, 150);
        // The lash begins beside the fist, which is painted later and covers the grip, and it ends
        // by the small flames.
        var lash = Form.Line(62, 110, 50, 40, 110, 14, 130, 60, 40, 200, 20, 290, 70, 340).Resample(60);
        ink.Paint(Form.Ribbon(lash, t => 6 - 4 * t), Palette.Ember, Bit);
        ink.Flames(72, 346, 30, 48);
        ink.Fist(64, 136, 28, hide);
        foreach (int s in Sides)
            ink.Horn(Form.Line(256 + s * 54, 120, 256 + s * 106, 104, 256 + s * 112, 50), 17, Palette.Bone, 3);
        ink.Paint(Form.Oval(254, 166, 76, 72, 0.3f), hide, Body);
        beast.Stare(ink, 250, 146, 19, hide, Palette.Candle, 0.36f);
        ink.Maw(Form.Blob(204, 186, 204, 186, 300, 184, 300, 184, 284, 222, 220, 222), 0, 4, 18, 3.6f);
        ink.Flames(196, 226, 46, 60);
        ink.Paint(Form.Poly(206, 112, 196, 72, 310, 68, 302, 110), Palette.Royal, Part);
        ink.Paint(Form.Blob(186, 122, 186, 122, 206, 106, 302, 106, 308, 118, 308, 118), Palette.Soot, Bit);
        ink.Rivet(252, 88, 10, Palette.Gold);
    }

    private static void Tester(Ink ink, Beast beast)
    {
        Tone skin = Palette.Hex(0x90B060);
        foreach (int s in Sides)
            using (ink.Posed(256 + s * 30, 476, 0, -s, 1))
                ink.Boot(0, 0, 46, Palette.Soot);
        ink.Limb(Palette.Linen, 22, 17, 2, 310, 260, 370, 250, 384, 196);
        // The pose shares its point with the fist painted after it, so the hammer can be tilted by
        // the angle alone and stays in the hand.
        using (ink.Posed(386, 190, 10))
        {
            ink.Rod(Palette.Pine, 6, 0, 30, 0, -100);
            ink.Paint(Form.Box(-62, -160, 62, -90, 12), Blood, Body);
            ink.Paint(Form.Box(-14, -162, 14, -88, 3), Palette.Cream, Bit);
        }
        ink.Fist(386, 190, 21, skin);
        ink.Paint(Form.Blob(200, 236, 312, 236, 346, 424, 346, 424, 166, 424, 166, 424), Palette.Linen, Body);
        ink.Stroke(Form.Line(256, 260, 260, 420), 3.4f, null, 1, 1);
        ink.Spots(Form.Oval(296, 376, 34, 34), 4, 9, Palette.Fade(Palette.Soot, 0.7f));
        using (ink.Posed(170, 320, -12))
        {
            ink.Paint(Form.Box(-54, -66, 54, 70, 6), Palette.Oak, Part);
            ink.Paint(Form.Box(-44, -52, 44, 60), Palette.Cream, Bit);
            for (int i = 0; i < 3; i++)
            {
                Setting.Skull(ink, -22, -16 + i * 34, 28);
                ink.Stroke(Form.Line(4, -30 + i * 34, 14, -20 + i * 34, 14, -20 + i * 34, 34, -42 + i * 34), 5, Palette.Leaf, 1, 0.4f);
            }
        }
        ink.Fist(116, 346, 19, skin, 180);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(250 + s * 56, 160, 250 + s * 136, 130, 250 + s * 136, 130, 250 + s * 104, 192, 250 + s * 60, 204), skin, Part);
        ink.Paint(Form.Oval(250, 182, 76, 70), skin, Body);
        // The brass rims below have their own numbers: they sit 29 from x 246 with radius 29, so
        // they just touch, while the eyes sit 27.6 from it. A new eye radius needs new rims.
        beast.Stare(ink, 246, 170, 23, skin, Palette.Teal, 0.1f, 4);
        foreach (int s in Sides)
            ink.Contour(Form.Oval(246 + s * 29, 170, 29, 29), 6, Palette.Brass);
        ink.Maw(Form.Blob(208, 214, 208, 214, 296, 208, 296, 208, 256, 240), 4, 0, 12, 3.4f);
        ink.Paint(Form.Blob(166, 134, 166, 134, 190, 120, 206, 80, 250, 66, 294, 80, 310, 120, 334, 134, 334, 134), Palette.Gold, Body);
    }

    /// <summary>The variant is the frame: the small people hold up one thing after another.</summary>
    private static void BoxWithWindow(Ink ink, Beast beast)
    {
        int frame = beast.Variant;
        foreach (int s in Sides)
        {
            ink.Limb(Palette.Walnut, 15, 9, 0, 256 + s * 110, 380, 256 + s * 150, 420, 256 + s * 140, 476);
            // Stalk tip and eye both move out by 10 on odd frames, so the eye stays on its stalk.
            ink.Rod(Palette.Steel, 3, 256, 130, 256 + s * (76 + frame % 2 * 10), 56);
            beast.Eye(ink, 256 + s * (80 + frame % 2 * 10), 48, 24, Palette.Oak, Blood, s, 0.2f);
        }
        ink.Paint(Form.Oval(256, 134, 40, 24), Palette.Brass, Part);
        ink.Paint(Form.Box(66, 130, 446, 394, 26), Palette.Oak, Body);
        var glass = Form.Oval(220, 256, 132, 104, 0.6f);
        ink.Paint(glass, new[] { Palette.Arcane, Palette.Candle, Palette.Fel, Palette.Rose }[frame % 4], Part);
        using (ink.Within(glass))
        {
            // Eight rays 45 degrees apart. Each frame turns them by 11, so after four frames they
            // have turned 44 and the jump back to frame 0 hardly shows.
            for (int i = 0; i < 8; i++)
                ink.Fill(Form.Poly(220, 256, 420, 226, 420, 286).Turn(i * 45 + frame * 11, 220, 256), Palette.Fade(Palette.Cream, 0.5f));
            foreach (int s in Sides)
            {
                // Integer division makes the two figures bob in turn. For s = -1 the drop is 0 in
                // frames 0 and 1 and 8 in frames 2 and 3; for s = 1 it is the other way round.
                float x = 220 + s * 78, y = 276 + (frame + s + 1) / 2 % 2 * 8;
                ink.Paint(Form.Oval(x, y + 70, 38, 50), s < 0 ? Palette.Royal : Blood, Bit);
                ink.Paint(Form.Oval(x, y, 30, 32), Flesh, Bit);
                ink.Paint(Form.Oval(x, y - 28, 30, 14), s < 0 ? Palette.Soot : Palette.Gold, Bit);
                ink.Eyes(x, y - 6, 8, Flesh, 0);
                ink.Paint(Form.Blob(x - 20, y + 8, x - 20, y + 8, x + 20, y + 8, x + 20, y + 8, x, y + 24), Palette.Cream, Bit);
            }
            if (frame % 2 == 0)
                ink.Duck(216, 256, 0.8f);
            else
                ink.Boot(234, 262, 50, Palette.Leather);
        }
        // Draws the rim again, because the rays and figures were painted over its inner edge.
        ink.Contour(glass, 7);
        for (int i = 0; i < 2; i++)
            ink.Rivet(400, 190 + i * 58, 20, Palette.Brass);
        ink.Maw(Form.Box(370, 296, 430, 366, 12), 3, 3, 22, 3.4f);
    }

    /// <summary>He has been blowing all day.</summary>
    private static void Wolf(Ink ink, Beast beast)
    {
        Tone fur = Palette.Hex(0x84808C);
        ink.Paint(Form.Blob(320, 370, 390, 330, 420, 260, 420, 260, 440, 360, 350, 410).Tufts(1, 22, 9), fur, Body);
        foreach (int s in Sides)
        {
            ink.Limb(fur, 26, 15, 2, 270 + s * 34, 370, 266 + s * 52, 420, 270 + s * 48, 462);
            ink.Paw(276 + s * 50, 476, 38, fur, Palette.Bone);
        }
        ink.Paint(Form.Oval(270, 300, 84, 104).Tufts(2, 24, 8), fur, Body);
        // Goes after legs and trunk to cover where they join, and before the napkin and arms,
        // which hang over it.
        Trousers(ink);
        var napkin = Form.Poly(210, 222, 326, 222, 266, 326);
        ink.Paint(napkin, Palette.Cream, Part);
        ink.Spots(napkin, 9, 7, Blood);
        foreach (int s in Sides)
        {
            ink.Limb(fur, 21, 14, 2, 270 + s * 70, 250, 270 + s * 118, 296, 270 + s * 132, 250);
            // The handles end at x 134 and 406, where the tines and the blade painted further down
            // take over. The fist follows its handle to close around it.
            ink.Rod(Palette.Steel, 4, 270 + s * 132, 270, 270 + s * 136, 180);
            ink.Fist(270 + s * 132, 246, 19, fur);
            ink.Paint(Form.Poly(270 + s * 16, 100, 270 + s * 66, 26, 270 + s * 72, 124), fur, Part);
        }
        ink.Rod(Palette.Steel, 3, 118, 140, 120, 176, 134, 184, 148, 176, 150, 140);
        ink.Metal(Form.Blob(400, 196, 400, 196, 402, 116, 402, 116, 424, 160, 414, 196), Palette.Silver, Bit);
        ink.Paint(Form.Oval(270, 154, 80, 72).Tufts(3, 22, 10), fur, Body);
        ink.Paint(Form.Blob(280, 150, 170, 146, 140, 170, 180, 214, 290, 214), fur.Lighter(0.5f), Part);
        ink.Maw(Form.Blob(164, 186, 164, 186, 306, 176, 306, 176, 270, 212, 196, 208), 6, 0, 17, 3.4f);
        ink.Paint(Form.Oval(150, 158, 21, 16), Palette.Soot, Bit);
        beast.Stare(ink, 262, 126, 20, fur, Palette.Candle, 0.34f);
    }

    /// <summary>Torn at the knees, patched, and held up by a belt.</summary>
    private static void Trousers(Ink ink)
    {
        // One leg, mirrored by s. Its inner edge starts at 270 - s * 6, so the two overlap by 12
        // at the middle, and the uneven points between y 434 and 450 form the torn edge.
        var legs = Sides.Select(s => Form.Poly(270 - s * 6, 380, 270 + s * 90, 368, 270 + s * 84, 446, 270 + s * 68, 434, 270 + s * 54, 450,
            270 + s * 38, 436, 270 + s * 22, 448, 270 + s * 8, 410));
        // Waist and legs are merged into one shape, so no outline runs across the joints.
        ink.Merge(Palette.Moss, Part, [Form.Blob(186, 334, 186, 334, 354, 334, 354, 334, 362, 376, 348, 408, 192, 408, 178, 376), .. legs]);
        ink.Stroke(Form.Line(270, 350, 273, 380, 270, 406), 4, null, 1, 0.5f);
        // The turn is about (318, 389), the patch's own centre, so it tilts in place.
        ink.Paint(Form.Box(302, 374, 334, 404, 3).Turn(9, 318, 389), Palette.Denim, Bit);
        ink.Paint(Form.Ribbon(Form.Line(184, 336, 270, 344, 356, 336), _ => 8), Palette.Leather, Bit);
        ink.Paint(Form.Box(254, 332, 286, 356, 4), Palette.Gold, Bit);
    }

    /// <summary>It has come out of its wall to ask.</summary>
    private static void WallFace(Ink ink, Beast beast)
    {
        Tone stone = Palette.Hex(0xB8A08C);
        foreach (int s in Sides)
            using (ink.Posed(256, 0, 0, -s, 1))
            {
                ink.Limb(stone.Darker(0.3f), 24, 18, 3, -130, 290, -186, 300, -198, 240);
                ink.Hand(-200, 222, 28, stone, 76);
            }
        // Eight rows of 52 reach from y 60 to the floor at 476. Row 0 has two bricks from x 180,
        // other even rows have four from 104 and odd rows three from 142, so each row is centred
        // on 256 and the outline is ragged.
        for (int row = 0; row < 8; row++)
            for (int i = 0; i < (row == 0 ? 2 : 4 - row % 2); i++)
            {
                float left = 104 + (row == 0 ? 76 : row % 2 * 38) + i * 76, top = 60 + row * 52;
                ink.Paint(Form.Box(left, top, left + 76, top + 52, 7), stone.Darker(ink.Dice.Range(0.15f, 0.6f)), Part);
            }
        ink.Paint(Form.Oval(256, 256, 116, 132, 0.3f), stone, Body);
        // The lean is negative here, against 14 by default, so these eyes tilt the opposite way to
        // the other monsters that use Stare.
        beast.Stare(ink, 254, 212, 33, stone, Palette.Teal, 0.2f, -16);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(254 + s * 14, 152, 254 + s * 56, 150, 254 + s * 92, 184, 254 + s * 50, 170).Tufts(s, 12, 5), Palette.Moss, Bit);
            ink.Fill(Form.Oval(254 + s * 78, 280, 24, 17), Palette.Fade(Palette.Rose, 0.7f));
        }
        ink.Maw(Form.Blob(186, 304, 186, 304, 254, 314, 324, 302, 324, 302, 290, 356, 222, 356), 5, 0, 17, 4);
        ink.Paint(Form.Blob(244, 226, 266, 226, 288, 284, 254, 298, 220, 284), stone.Lighter(0.2f), Part);
    }
}
