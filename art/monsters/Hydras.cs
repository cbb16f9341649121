/*
 * Paints a hydra with one to seven heads on a shared trunk. Hydra takes the colours from the
 * beast, looks up the head positions by the head count, and then works from back to front: shadow,
 * tail, necks, trunk, heads. That order does the hiding, because the trunk covers the roots of the
 * tail and necks and the heads cover the upper ends of the necks. Head paints around its own
 * origin and looks to the left; the pose that Hydra sets around the call moves, scales and mirrors
 * it.
 */
namespace VantorGames.Art.Monsters;

/// <summary>One stomach and up to seven opinions, no two of which make the same face.</summary>
internal static class Hydras
{
    /// <summary>Where a head is, how far its neck swings out, and its size; a negative size looks to the right.</summary>
    private readonly record struct Neck(float X, float Y, float Swing, float Size);

    /// <summary>By the number of heads, from back to front.</summary>
    private static readonly Neck[][] Necks =
    [
        [new(220, 160, 90, 1.6f)],
        [new(386, 170, 50, 1.1f), new(140, 140, -50, -1.1f)],
        [new(392, 170, 50, 0.9f), new(116, 230, 0, 0.94f), new(236, 116, 50, 1.12f)],
        [new(330, 110, 30, 0.85f), new(424, 240, 0, -0.8f), new(150, 116, 50, 0.9f), new(104, 262, 10, 0.85f)],
        [new(400, 130, 0, -0.76f), new(116, 140, 30, 0.76f), new(432, 272, 0, -0.72f), new(92, 280, 10, 0.76f), new(256, 104, 30, 0.95f)],
        [new(190, 86, 20, 0.68f), new(340, 86, 0, -0.68f), new(84, 186, 10, 0.68f), new(440, 196, 0, -0.68f), new(90, 316, 0, 0.68f),
            new(256, 220, 40, 0.86f)],
        [new(130, 106, 20, 0.62f), new(396, 106, 0, -0.62f), new(264, 74, 10, 0.7f), new(74, 220, 0, 0.62f), new(450, 226, 0, -0.62f),
            new(88, 334, 0, 0.62f), new(256, 224, 40, 0.84f)]
    ];

    /// <summary>
    /// Shared finishes keep the parts alike: Flesh goes on the tail, necks and upper heads, Spine
    /// on the belly, the lower jaws and the crest that stands in for a horn. The trunk has a finish
    /// of its own.
    /// </summary>
    private static readonly Finish Flesh = new(6, 18, 6, 0.4f), Spine = new(4.6f, 8, 3, 0);

    /// <summary>
    /// The beast must have one to seven heads, since the count is used directly as an index into
    /// the layouts; 0 or 8 throws.
    /// </summary>
    public static void Hydra(Ink ink, Beast b)
    {
        // Skin is picked once and handed on, so that tail, necks, trunk and heads stay one animal.
        Tone skin = b.Pick(Palette.Hex(0x4F8A7A), Palette.Hex(0x7A6A9E), Palette.Hex(0xA8603E), Palette.Hex(0x6E8A3E), Palette.Rose, Palette.Denim,
            Palette.Ochre);
        Tone crest = b.Other(Palette.Ochre, Palette.Brick, Palette.Bone);
        // The count starts at one and the table at zero: three heads read Necks[2], which has
        // three entries.
        var necks = Necks[b.Heads - 1];
        ink.CastShadow(262, 470, 210, 28, 0.55f);
        // The ribbon's width runs from 34 at the root to 34 * 0.08 = 2.72 at the tip. Its root at
        // (360, 420) lies inside the outline of the trunk, which is painted later and hides it.
        ink.Paint(Form.Ribbon(Form.Line(360, 420, 450, 450, 496, 400, 474, 346).Resample(18), t => 34 * (1 - t * 0.92f)), skin, Flesh);
        // The necks have a loop to themselves, so that the trunk can cover their lower ends and no
        // neck crosses a face.
        for (int i = 0; i < necks.Length; i++)
        {
            var (x, y, swing, size) = necks[i];
            // Roots are pulled to 36 percent of the head's distance from the middle, which keeps
            // them within the trunk: a head at x 440 has its root at 336, one at x 84 at 208. The
            // nape lies behind the head, and the sign of the size picks the side: 386 with size
            // 1.1 gives 425.6, while 140 with size -1.1 gives 100.4.
            float root = 270 + (x - 256) * 0.36f, nape = x + 36 * size;
            // The bend is halfway between root and nape, moved sideways by the swing and 16 down.
            // For the head at (386, 170) with swing 50 and size 1.1, the line runs from (316.8,
            // 390) through (421.2, 296) to (425.6, 180).
            var line = Form.Line(root, 390, (root + nape) / 2 + swing, (390 + y) / 2 + 16, nape, y + 10).Resample(22);
            // The width goes from 46 at the root to 30 at the nape, times the head's size.
            // Math.Abs is needed because a head that looks to the right has a negative size, which
            // would make the width negative.
            ink.Paint(Form.Ribbon(line, t => (46 - 16 * t) * Math.Abs(size)), Shaded(i), Flesh);
        }
        // The trunk has to come between the two loops: after the necks to cover their roots,
        // before the heads so that low ones can hang in front of it.
        Trunk(ink, b, skin);
        // Heads follow the order of the table, so a later entry overlaps an earlier one; the front
        // head belongs at the end of its row.
        for (int i = 0; i < necks.Length; i++)
        {
            // The signed size scales across and its absolute value scales down, so a negative size
            // mirrors the head without turning it upside down. The pose ends with the iteration,
            // which keeps one head's placing from adding to the next.
            using var _ = ink.Posed(necks[i].X, necks[i].Y, 0, necks[i].Size, Math.Abs(necks[i].Size));
            // Each head gets a copy of the beast whose temper is two steps further on than the
            // last one's. The remainder stays below Temper.Learned, so no head wears the learned
            // face, and a learned beast starts again at the first temper.
            Head(ink, b with { Temper = (Temper)(((int)b.Temper + i * 2) % (int)Temper.Learned) }, Shaded(i), crest);
        }

        // Heads further back are darker: with three heads the amounts are 0.2, 0.1 and 0, and a
        // single head gets 0. The same shade is used for a neck and its head, so they join without
        // a step in colour.
        Tone Shaded(int head) => skin.Darker(0.3f * (necks.Length - 1 - head) / necks.Length);
    }

    /// <summary>
    /// Builds the trunk in layers: body, pattern, belly, creases, and the paws in front of them.
    /// </summary>
    private static void Trunk(Ink ink, Beast b, Tone skin)
    {
        Tone belly = Palette.Hex(0xE4D49C);
        // The outline is kept in a variable because the scales or spots are laid out over the same
        // shape.
        var trunk = Form.Blob(130, 410, 166, 340, 256, 316, 360, 332, 412, 400, 390, 452, 260, 468, 150, 456);
        ink.Paint(trunk, skin, new(6.5f, 36, 8, 0.6f));
        // Even variants get scales, odd ones spots.
        if (b.Variant % 2 == 0)
            ink.Scales(trunk, 26, skin);
        else
            ink.Spots(trunk, 14, 18, Palette.Fade(skin.Dark, 0.7f));
        // The belly is painted over the pattern, which leaves it free of scales and spots.
        ink.Paint(Form.Blob(176, 390, 240, 350, 310, 376, 320, 436, 256, 460, 190, 444), belly, Spine);
        ink.Strands(Form.Line(194, 380, 246, 388, 304, 378), Form.Line(194, 434, 250, 444, 312, 432), 3, 5, belly.Dark);
        // The left paw is 0.15 darker than the right one, which makes it look further away.
        foreach (var (x, dark) in new[] { (190f, 0.15f), (380f, 0f) })
            ink.Paw(x, 472, 62, skin.Darker(dark), Palette.Bone);
    }

    /// <summary>
    /// Coordinates are local: the snout is at about x -98 and the back of the head at about 72. The
    /// caller must have set the pose, or the head lands around the corner of the picture.
    /// </summary>
    private static void Head(Ink ink, Beast b, Tone skin, Tone crest)
    {
        // Three looks by the variant: remainder 0 gives a horn, 1 a crest with tufts of 22, and 2
        // a crest with round tufts of 44. It is painted first, so that the head covers its base.
        if (b.Variant % 3 == 0)
            ink.Horn(Form.Line(48, -34, 86, -50, 100, -88), 17, crest, 2);
        else
            ink.Paint(Form.Oval(50, -14, 50, 58).Tufts(1, b.Variant % 3 * 22, 18, 0.4f, round: b.Variant % 3 == 2), crest, Spine);
        // The "or" belongs to the pattern, so a calm mood is required for both tempers: a sleepy
        // or sly head that is hurt or angry still opens its mouth.
        bool isShut = b.Mood == Mood.Calm && b.Temper is Temper.Sleepy or Temper.Sly;
        // This is how far the front of the lower jaw drops. It is added to the points at the chin
        // and not to those at the back, so the jaw swings as on a hinge: the chin's point at y 14
        // goes to 44, or to 64 when startled.
        float gape = isShut ? 0 : b.Temper == Temper.Startled ? 50 : 30;
        ink.Paint(Form.Blob(-88, 14 + gape, -20, 10, 66, 0, 56, 44, -20, 42 + gape, -76, 34 + gape), skin.Darker(0.15f), Spine);
        // The inside of the mouth goes over the lower jaw and under the upper head, whose lower
        // edge then hides the top of it. A shut mouth skips it.
        if (!isShut)
            ink.Maw(Form.Blob(-90, 12, -90, 12, -20, 14, 50, 12, 50, 12, -14, 26 + gape, -80, 16 + gape), 5, 3, 14);
        ink.Paint(Form.Blob(-98, 10, -92, -18, -50, -30, -20, -62, 30, -66, 70, -36, 72, 14, 40, 22, -20, 20), skin, Flesh);
        ink.Fill(Form.Oval(-76, -6, 6, 5), Palette.Ink);
        b.Eye(ink, -14, -30, 16, skin, Palette.Ochre, -1, 0.3f, 16, true);
        b.Eye(ink, 32, -28, 21, skin, Palette.Ochre, 1, 0.3f, 16, true);
        // This pose lies inside the head's own, so the hat follows its place, size and mirroring.
        // Each head wears the same hat, at 0.56 of its size and tilted by 6; a beast without one
        // has null here and the call is skipped.
        using var _ = ink.Posed(16, -58, 6, 0.56f);
        b.Hat?.Invoke(ink);
    }
}
