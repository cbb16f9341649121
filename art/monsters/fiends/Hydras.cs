/*
 * Draws a hydra of one to seven heads on a choice of bodies. Hydra, Of, Motley and HotAndCold all
 * lead to Paint and differ in the trunk, hats and skins they hand it. Paint takes the layout for
 * b.Heads from Necks and works from back to front: shadow, BehindNecks, necks, BeforeNecks, then
 * Head once for each neck. An empty hats or skins array means the beast's own hat or colour; one
 * that is not empty needs an entry for every head.
 */
namespace VantorGames.Art.Monsters;

/// <summary>What the necks of a hydra grow from.</summary>
internal enum Trunk { Squat, Coiled, Swimming, Winged, Shelled, Striped, Bathing, Seated, Hatching }

/// <summary>Hydras with up to seven heads, no two of which make the same face.</summary>
internal static partial class Hydras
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

    private static readonly Finish Flesh = new(6, 18, 6, 0.4f), Spine = new(4.6f, 8, 3, 0);

    public static void Hydra(Ink ink, Beast b) => Paint(ink, b, Trunk.Squat, [], []);

    /// <param name="hats">One for each head, from back to front; without them all wear the hat of the role.</param>
    public static Body Of(Trunk trunk, params Action<Ink>?[] hats) => (ink, b) => Paint(ink, b, trunk, hats, []);

    /// <summary>Each head has a colour of its own.</summary>
    public static Body Motley(Trunk trunk, params SKColor[] skins) => (ink, b) => Paint(ink, b, trunk, [], skins);

    /// <summary>The third neck ends in a knot.</summary>
    public static void HotAndCold(Ink ink, Beast b)
    {
        // Painted before Paint runs, so this neck and its bow lie behind the body and the other
        // necks.
        ink.Paint(Form.Ribbon(Form.Line(268, 380, 256, 290, 266, 220), t => 36 - 12 * t), Palette.Plum, Flesh);
        Features.Put(ink, Hats.Bow, 266, 236, 0.7f);
        // Two hats and two skins allow for two heads at most; with a higher b.Heads the lookup by
        // head would throw.
        Paint(ink, b, Trunk.Squat, [Hats.IceCrown, Hats.FireCrown], [Palette.Hex(0x84B0CC), Palette.Hex(0xC85838)]);
    }

    private static void Paint(Ink ink, Beast b, Trunk trunk, Action<Ink>?[] hats, SKColor[] skins)
    {
        Tone skin = b.Pick(Palette.Hex(0x4F8A7A), Palette.Hex(0x7A6A9E), Palette.Hex(0xA8603E), Palette.Hex(0x6E8A3E), Palette.Rose, Palette.Denim,
            Palette.Ochre);
        Tone crest = b.Other(Palette.Ochre, Palette.Brick, Palette.Bone);
        // Row n - 1 holds n necks, so b.Heads must be 1 to 7; anything else throws.
        var necks = Necks[b.Heads - 1];
        ink.CastShadow(262, 470, 210, 28, 0.55f);
        BehindNecks(ink, trunk, skin, crest);
        for (int i = 0; i < necks.Length; i++)
        {
            var (x, y, swing, size) = necks[i];
            // Roots stay close together while heads spread: x 386 gives a root of 316.8. The nape
            // lies behind the head, so the sign of size counts: 386 with 1.1 gives 425.6, and 140
            // with -1.1 gives 100.4.
            float root = 270 + (x - 256) * 0.36f, nape = x + 36 * size;
            var line = Form.Line(root, 390, (root + nape) / 2 + swing, (390 + y) / 2 + 16, nape, y + 10).Resample(22);
            // A head that looks to the right has a negative size, but a width must be positive:
            // -1.1 runs from 50.6 down to 33.
            var neck = Form.Ribbon(line, t => (46 - 16 * t) * Math.Abs(size));
            ink.Paint(neck, Shaded(i), Flesh);
            if (trunk is Trunk.Coiled or Trunk.Swimming)
                ink.Spots(neck, 12, 11, Palette.Fade(crest.Base, 0.8f));
        }
        BeforeNecks(ink, b, trunk, skin);
        for (int i = 0; i < necks.Length; i++)
        {
            // The sign mirrors the head across, while the absolute height keeps it upright. The
            // pose ends with each turn of the loop, before the next head is placed.
            using var _ = ink.Posed(necks[i].X, necks[i].Y, 0, necks[i].Size, Math.Abs(necks[i].Size));
            // Moves two tempers on for each head and wraps before Learned, which therefore does
            // not come up.
            var temper = (Temper)(((int)b.Temper + i * 2) % (int)Temper.Learned);
            Head(ink, b with { Temper = temper, Hat = hats.Length > 0 ? hats[i] : b.Hat }, trunk, Shaded(i), crest);
        }

        // Heads further back are darker: with four heads the amounts are 0.225, 0.15, 0.075 and 0.
        // Given skins are used unshaded.
        Tone Shaded(int head) => skins.Length > 0 ? skins[head] : skin.Darker(0.3f * (necks.Length - 1 - head) / necks.Length);
    }

    /// <summary>
    /// Draws one head facing left around the origin; Paint has already set its place, size and
    /// direction. The trunk decides the crest first, and b.Variant % 3 only where the trunk leaves
    /// it open.
    /// </summary>
    private static void Head(Ink ink, Beast b, Trunk trunk, Tone skin, Tone crest)
    {
        if (trunk == Trunk.Swimming)
            ink.Paint(Form.Blob(40, -30, 96, -84, 96, -84, 92, -36, 126, -20, 126, -20, 94, 6, 110, 46, 110, 46, 44, 24), crest, Spine);
        else if (trunk == Trunk.Coiled)
            ink.Paint(Form.Oval(40, 6, 62, 74), skin.Darker(0.3f), Spine);
        else if (trunk == Trunk.Winged || b.Variant % 3 == 0)
            ink.Horn(Form.Line(48, -34, 86, -50, 100, -88), 17, crest, 2);
        else if (trunk != Trunk.Hatching)
            ink.Paint(Form.Oval(50, -14, 50, 58).Tufts(1, b.Variant % 3 * 22, 18, 0.4f, round: b.Variant % 3 == 2), crest, Spine);
        // The or belongs to the pattern, so this reads: Calm, and either Sleepy or Sly.
        bool isShut = b.Mood == Mood.Calm && b.Temper is Temper.Sleepy or Temper.Sly;
        float gape = isShut ? 0 : b.Temper == Temper.Startled ? 50 : 30;
        float snout = trunk switch { Trunk.Hatching => 0.62f, Trunk.Shelled or Trunk.Coiled => 0.8f, Trunk.Winged => 1.12f, _ => 1 };
        // Stretches only what lies left of zero, so the back of the head still meets the neck: at
        // 0.62 the tip moves from -98 to about -61. The eyes are drawn after this and keep their
        // shape.
        using (ink.Bent(p => new(p.X < 0 ? p.X * snout : p.X, p.Y)))
        {
            ink.Paint(Form.Blob(-88, 14 + gape, -20, 10, 66, 0, 56, 44, -20, 42 + gape, -76, 34 + gape), skin.Darker(0.15f), Spine);
            if (!isShut)
                ink.Maw(Form.Blob(-90, 12, -90, 12, -20, 14, 50, 12, 50, 12, -14, 26 + gape, -80, 16 + gape), 5, 3, 14);
            if (trunk == Trunk.Coiled)
                Features.Rod(ink, Palette.Brick, 4, -60, 22, -100, 34, -124, 22);
            else if (trunk == Trunk.Winged)
                ink.Horn(Form.Line(-66, -16, -70, -40, -62, -62), 12, Palette.Bone, 0);
            ink.Paint(Form.Blob(-98, 10, -92, -18, -50, -30, -20, -62, 30, -66, 70, -36, 72, 14, 40, 22, -20, 20), skin, Flesh);
            if (trunk == Trunk.Shelled)
                ink.Paint(Form.Blob(-50, -28, -96, -24, -116, 36, -116, 36, -84, 18, -44, 18), Palette.Ochre, Spine);
            ink.Fill(Form.Oval(-76, -6, 6, 5), Palette.Ink);
        }
        if (trunk == Trunk.Striped)
            ink.Paint(Form.Blob(-80, 4, -40, 4, 0, 14, 16, -2, 16, -2, 4, 30, -40, 26, -84, 24), Palette.Bog, Spine);
        float eye = trunk == Trunk.Hatching ? 1.3f : 1;
        b.Eye(ink, -14, -30, 16 * eye, skin, Palette.Ochre, -1, 0.3f, 16, trunk != Trunk.Hatching);
        b.Eye(ink, 32, -28, 21 * eye, skin, Palette.Ochre, 1, 0.3f, 16, trunk != Trunk.Hatching);
        Features.Put(ink, b.Hat, 16, -58, 0.56f, 6);
    }
}
