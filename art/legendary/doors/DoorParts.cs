/*
 * Paints the pieces that hang on a door or look out of it, as pictures of their own. They go
 * through DoorLeaves.Painted with 0, 0 on the sill, so a part laid over a door of the same size
 * falls into place without an offset. The hinge in the table is given in those same measures and
 * has to follow when a painting is moved, since nothing links the two. Padlock serves several
 * entries, with its place, size, metal and state as arguments.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What moves on the doors, each with the point that it moves round.</summary>
internal static class DoorParts
{
    /// <summary>
    /// Where the two paws hold on. Beast uses it twice, for the arms inside the clip and for the
    /// paws after it, so that arm and paw meet: an arm ends at y + 40 and the middle finger is at y
    /// + 44.
    /// </summary>
    private static readonly (int Side, float Y)[] Grips = [(-1, -230), (1, -290)];

    public static readonly Dictionary<string, Picture> All = new()
    {
        ["beast"] = DoorLeaves.Painted(Beast),
        ["knocker"] = DoorLeaves.Painted(Knocker, new(0, -360)),
        ["eyes"] = DoorLeaves.Painted(Eyes, new(0, -300), outline: 0),
        ["notice"] = DoorLeaves.Painted(Notice, new(0, -440)),
        ["padlock"] = DoorLeaves.Painted(ink => Padlock(ink, 20, -340, 0.95f, Palette.Steel), new(20, -340)),
        ["two_padlocks"] = DoorLeaves.Painted(ink =>
        {
            Padlock(ink, -78, -424, 0.72f, Palette.Bronze);
            Padlock(ink, 78, -292, 0.72f, Palette.Silver);
        }, new(0, -400)),
        ["golden_padlock"] = DoorLeaves.Painted(GoldenPadlock, new(0, -380)),
        ["open_padlock"] = DoorLeaves.Painted(ink => Padlock(ink, 44, -340, 0.62f, Palette.Rust, isOpen: true), new(44, -340)),
        ["jaws"] = DoorLeaves.Painted(Jaws, new(0, -370)),
        ["spook"] = DoorLeaves.Painted(Spook, new(0, -320)),
        ["bell"] = DoorLeaves.Painted(Bell, new(150, -470)),
        ["question_mark"] = DoorLeaves.Painted(QuestionMark, new(0, -300)),
        ["light"] = DoorLeaves.Painted(Light, outline: 0)
    };

    private static void Beast(Ink ink)
    {
        Tone fur = Palette.Hex(0x4A3450), paw = Palette.Hex(0x86586C);
        using (ink.Within(Opening()))
        {
            foreach (int s in Sides)
                ink.Horn(Form.Line(s * 70, -440, s * 128, -480, s * 104, -556), 26, Palette.Shade(Palette.Bone));
            ink.Paint(Form.Blob(-104, 40, -150, -220, -124, -420, 0, -484, 124, -420, 150, -220, 104, 40).Tufts(2, 44, 20, 0, 0.4f), fur, Large);
            ink.Paint(Form.Oval(0, -20, 74, 84).Tufts(3, 30, 12, 0, 0.5f), fur.Lighter(0.25f), Finish.Bare);
            foreach (var (s, y) in Grips)
                ink.Limb(fur, 40, 44, 4, s * 100, y + 150, s * 160, y + 110, s * 200, y + 40);
            foreach (int s in Sides)
            {
                ink.Glow(s * 64, -340, 110, Palette.Ember, 0.5f);
                ink.Eye(s * 64, -340, 44 + s * 4, Palette.Ember, fur, 0.3f, -s * 20, 0, 0.15f, slit: true);
            }
            ink.Maw(Form.Blob(-128, -262, -128, -262, 0, -232, 128, -270, 128, -270, 84, -160, 0, -128, -84, -160), 6, 5, 38);
        }
        // A negative side mirrors the finger through the x scale and its lean through the angle,
        // so both paws reach outwards. Painted after the clip has ended, they can lie over the
        // edge of the opening.
        foreach (var (s, y) in Grips)
            for (int i = 0; i < 3; i++)
                using (ink.Posed(s * 180, y + i * 44, s * (i - 1) * 10, s, 1))
                {
                    ink.Horn(Form.Line(50, 0, 84, 4, 108, 30), 15, Palette.Bone, 0);
                    ink.Paint(Form.Oval(20, 0, 46, 23, 0.3f), paw, Medium);
                }
    }

    /// <summary>It hangs from x, y.</summary>
    private static void Padlock(Ink ink, float x, float y, float size, Tone metal, bool isOpen = false)
    {
        using var _ = ink.Posed(x, y, 0, size);
        ink.Metal(Form.Ribbon(Form.Line(-56, isOpen ? 60 : 110, -54, 36, 0, -4, 54, 36, 56, 130), _ => 16), metal, Large);
        // Body and keyhole get a second frame inside the first, so its shift is scaled by size as
        // well. When open, the body drops and tilts, and the left leg of the shackle stops at 60,
        // short of it, while the right leg at 130 still goes in. When closed, both legs end below
        // the body's top at 82 and are covered by it.
        using var drop = ink.Posed(isOpen ? 20 : 0, isOpen ? 30 : 0, isOpen ? -14 : 0);
        var body = Form.Blob(-104, 82, -104, 82, 104, 82, 104, 82, 108, 190, 0, 272, 0, 272, -108, 190);
        ink.Metal(body, metal, new(7, 18, 7, 0));
        ink.Contour(body.Scale(0.8f, 0.78f, 0, 164), 4, metal.Dark);
        ink.Fill(Form.Oval(0, 144, 22, 22), Palette.Ink);
        ink.Fill(Form.Poly(-8, 150, 8, 150, 18, 208, -18, 208), Palette.Ink);
    }

    private static void GoldenPadlock(Ink ink)
    {
        Padlock(ink, 0, -390, 1.1f, Palette.Gold);
        // The gems are placed in door measures, not in those of the padlock, and have to be moved
        // along with it.
        foreach (int s in Sides)
            ink.Gem(s * 62, -256, 15, Palette.Brick);
        foreach (var (x, y, size) in new[] { (-104f, -300f, 44f), (100, -170, 28), (120, -470, 22) })
            ink.Spark(x, y, size, Palette.Cream);
    }

    private static void Knocker(Ink ink)
    {
        using var _ = ink.Posed(0, -370);
        // The ring comes first: its top, near 94, lies behind the jaw, which reaches down to 116,
        // and behind the teeth, so the skull seems to bite on it.
        ink.Hoop(Form.Oval(0, 170, 76, 76), 34, 21, Palette.Gold);
        foreach (int s in Sides)
            ink.Horn(Form.Line(s * 90, -60, s * 186, -90, s * 200, -180, s * 150, -240), 38, Palette.Bone, 5);
        ink.Paint(Form.Blob(0, -130, 112, -96, 134, 6, 84, 62, 70, 116, -70, 116, -84, 62, -134, 6, -112, -96), Palette.Bone, new(7, 24, 6, 0.5f));
        foreach (int s in Sides)
        {
            ink.Fill(Form.Blob(s * 14, 6, s * 14, 6, s * 104, -48, s * 104, -48, s * 98, 16, s * 52, 34), Palette.Ink);
            ink.Glow(s * 62, 2, 64, Palette.Ember, 0.8f);
            ink.Fill(Form.Oval(s * 62, 4, 14, 16), Palette.Candle);
        }
        ink.Fill(Form.Poly(0, 28, 18, 66, -18, 66), Palette.Ink);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Poly(i * 27 - 13, 88, i * 27 + 13, 88, i * 27, 130 + Math.Abs(i) * 10), Palette.Cream, Fine);
        using (ink.Posed(0, -112, -5, 1.1f))
            Hats.Crown(ink);
    }

    private static void Eyes(Ink ink)
    {
        // The size scales a pair and the gap between its eyes, so the two smaller pairs look
        // farther away. The pupils are shifted alike, so they all look the same way.
        foreach (var (x, y, size) in new[] { (-30f, -310f, 1f), (96, -190, 0.45f), (-110, -110, 0.36f) })
            foreach (int s in Sides)
                using (ink.Posed(x + s * 44 * size, y, 0, size))
                {
                    ink.Glow(0, 0, 70, Palette.Candle, 0.25f);
                    ink.Fill(Form.Oval(0, 0, 30, 36 + s * 4), Palette.Cream);
                    ink.Fill(Form.Oval(8, 6, 11, 13), Palette.Ink);
                }
    }

    private static void Notice(Ink ink)
    {
        ink.Stroke(Form.Line(-70, -340, 0, -440, 0, -440, 70, -340), 7, Palette.Linen, 1, 1);
        ink.Rivet(0, -440, 11, Palette.Steel);
        ink.Board(new(new(-124, -350), new(124, -356), new(120, -200), new(-120, -196)), Palette.Linen, Large, 4);
        // A stroke runs from s * -58 to s * 58, so the two sides give two that cross.
        foreach (int s in Sides)
            ink.Stroke(Form.Line(s * -58, -326, s * 4, -280, s * 58, -224), 30, Palette.Brick, 0.8f, 0.5f);
    }

    private static void Jaws(Ink ink)
    {
        var mouth = Form.Blob(-176, -380, -176, -380, 0, -364, 176, -380, 176, -380, 130, -210, 0, -166, -130, -210);
        // Painted before the maw, so that a rim of 16 is left round it as lips.
        ink.Paint(mouth.Grow(16), Palette.Rose, Large);
        ink.Maw(mouth, 6, 5, 66, 7);
        ink.Paint(Form.Blob(118, -206, 134, -160, 136, -118, 120, -110, 114, -150), Palette.Sky, Fine);
    }

    private static void Spook(Ink ink)
    {
        Tone mist = Palette.Hex(0xB8E890);
        using var _ = ink.Posed(0, -330);
        ink.Paint(Form.Blob(0, -130, 92, -84, 104, 30, 64, 120, 70, 190, 10, 236, 10, 236, 14, 170, -70, 120, -104, 30, -92, -84), mist, Large);
        foreach (int s in Sides)
        {
            ink.Limb(mist, 20, 13, 2, s * 80, 60, s * 130, 40, s * 146, -20);
            ink.Hand(s * 148, -34, 26, mist, 90);
            ink.Fill(Form.Blob(s * 12, -14, s * 12, -14, s * 74, -60, s * 74, -60, s * 68, 0, s * 36, 10), Palette.Hex(0x38184C));
            ink.Fill(Form.Oval(s * 46, -14, 8, 10), Palette.Cream);
        }
        ink.Fill(Form.Poly(-62, 30, -34, 50, -18, 36, 0, 54, 18, 36, 34, 50, 62, 30, 36, 92, 18, 78, 0, 100, -18, 78, -36, 92),
            Palette.Hex(0x38184C));
    }

    private static void Bell(Ink ink)
    {
        using var _ = ink.Posed(150, -470);
        ink.Stroke(Form.Line(0, 0, 0, 60), 9, Palette.Iron, 1, 1);
        // The clapper is painted before the bell, whose edge is at 150, so just its lower end
        // shows.
        ink.Rivet(0, 158, 15, Palette.Bronze);
        ink.Metal(Form.Blob(0, 50, 34, 70, 42, 120, 62, 150, 62, 150, -62, 150, -62, 150, -42, 120, -34, 70), Palette.Gold, Large);
    }

    private static void QuestionMark(Ink ink)
    {
        // The ribbon is 26 at both ends and swells to 38 in the middle, where the sine is 1. The
        // eye below takes the place of the dot.
        ink.Metal(Form.Ribbon(Form.Line(-84, -390, -60, -466, 20, -484, 84, -430, 56, -356, 4, -306, 0, -240),
            t => 26 + 12 * MathF.Sin(t * MathF.PI)),
            Palette.Gold, new(8, 18, 7, 0));
        ink.Eye(0, -146, 46, Palette.Witch, Palette.Gold, 0.15f, 0, 0.2f, -0.2f);
    }

    private static void Light(Ink ink)
    {
        // Seven strokes from 76 down to 16 lie on top of each other; the width of 6 ends the loop.
        // The outermost 5 on either side get one coat and the middle gets seven, which makes the
        // light fade outwards.
        for (float width = 76; width > 6; width -= 10)
            ink.Stroke(Bow(DoorHalf, DoorHeight), width, Palette.Fade(Palette.Candle, 0.16f), 1, 1);
        ink.Stroke(Bow(DoorHalf, DoorHeight), 8, Palette.Cream, 1, 1);
    }
}
