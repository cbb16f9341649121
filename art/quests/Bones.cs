/*
 * Paints a half-buried skeleton in layers from back to front, each covering part of the last.
 * Paint casts the shadow, opens a scaled pose, then draws the far ribs, the vertebrae, the near
 * ribs, the skull and finally the mounds of soil. Ribs and Skull draw in the pose that Paint has
 * opened, so they count in unscaled units and must run inside it. Up is negative y.
 */
namespace VantorGames.Art.Quests;

/// <summary>What is left of a large beast, half sunk into the ground: 1100 units long, the skull at the left, the ground at 0.</summary>
internal static class Bones
{
    private static readonly Finish Large = new(6, 20, 5, 0.5f), Medium = new(4.6f, 9, 3, 0);
    private static readonly Tone Bone = Palette.Hex(0xD8CCAC);
    private static readonly SKColor Hollow = Palette.Hex(0x3C3038);

    public static void Paint(Ink ink, float x, float y, float size, Tone soil)
    {
        // Cast before the pose is opened, so its place and size are multiplied by hand.
        ink.CastShadow(x + 100 * size, y, 620 * size, 44 * size, 0.5f);
        using var _ = ink.Posed(x, y, 0, size);
        var spine = Form.Line(-150, -170, 0, -360, 200, -400, 420, -260, 560, -70, 680, -14);
        Ribs(ink, spine, Bone.Darker(0.7f), 70, -34);
        // From the tail to the neck, so each vertebra overlaps the one behind it. The scale falls
        // from 1.1 at i = 0 to 0.454 at i = 19.
        for (int i = 19; i >= 0; i--)
        {
            var (at, angle) = spine.Along(i / 19f);
            using var joint = ink.Posed(at.X, at.Y, angle, 1.1f - i * 0.034f);
            ink.Paint(Form.Poly(-18, -14, 16, -78 + i % 3 * 9, 20, -14), Bone.Darker(0.15f), Medium);
            ink.Paint(Form.Box(-30, -24, 30, 24, 14), Bone, Medium);
        }
        Ribs(ink, spine, Bone, -62, 6);
        Skull(ink);
        foreach (var (at, half) in new[] { (-400f, 130f), (-190f, 110f), (40f, 120f), (270f, 140f) })
            ink.Paint(Form.Blob(at - half, 18, at - half, 18, at - 20, -10, at + half, 18, at + half, 18, at, 28), soil, Finish.Bare);
    }

    /// <summary>
    /// The near row is the one with a negative bulge. The ribs hang between 0.2 and 0.63 of the way
    /// along the spine.
    /// </summary>
    private static void Ribs(Ink ink, Form spine, Tone tone, float bulge, float ground)
    {
        for (int i = 5; i >= 0; i--)
        {
            var top = spine.Along(0.2f + i * 0.086f).Point;
            // One of the near ones is broken off.
            float end = i == 3 && bulge < 0 ? top.Y * 0.45f : ground;
            ink.Paint(Form.Ribbon(Form.Line(top.X, top.Y + 8, top.X + bulge, (top.Y + end) / 2 - 20, top.X + bulge * 0.3f + i * 6, end).Resample(16),
                t => 19 - 10 * t), tone, Medium);
        }
    }

    private static void Skull(Ink ink)
    {
        ink.Horn(Form.Line(-230, -240, -200, -340, -110, -400), 30, Bone.Darker(0.5f));
        ink.Fill(Form.Poly(-500, -90, -160, -150, -160, -10, -480, -10), Hollow);
        // The upper teeth come before the skull, which then covers their roots. Their tips end at
        // -44 and -64 by turns.
        for (int i = 0; i < 7; i++)
            ink.Horn(Form.Line(-496 + i * 40, -104, -492 + i * 40, -44 - i % 2 * 20), 15, Bone, 0);
        ink.Paint(Form.Blob(-520, -20, -510, 10, -510, 10, -130, 10, -130, 10, -120, -120, -180, -100, -230, -36), Bone.Darker(0.2f), Large);
        foreach (float x in new[] { -476f, -396, -316 })
            ink.Horn(Form.Line(x, -18, x - 6, -66), 14, Bone, 0);
        ink.Paint(Form.Blob(-540, -96, -540, -96, -536, -160, -470, -186, -380, -190, -320, -260, -210, -276, -120, -210, -112, -120, -170, -84,
            -260, -104, -400, -92), Bone, Large);
        ink.Fill(Form.Blob(-320, -200, -320, -200, -250, -230, -200, -196, -230, -146, -290, -150), Hollow);
        ink.Fill(Form.Blob(-510, -150, -470, -164, -440, -146, -480, -132), Hollow);
        ink.Stroke(Form.Line(-340, -214, -260, -248, -186, -216), 9);
        ink.Stroke(Form.Line(-390, -186, -376, -156, -376, -156, -394, -140, -394, -140, -380, -116), 5);
        ink.Horn(Form.Line(-170, -230, -90, -290, 0, -270, 30, -210), 34, Bone.Darker(0.2f));
    }
}
