/*
 * Paints traps in the measures of DoorLeaves and keeps them by name in one table. Those on the
 * steps go straight to DoorLeaves.Painted, with 0, 0 on the sill. Those that hang go through Hung,
 * which moves 0, 0 up to Hook, so that their heights count downwards from there, and which gives
 * the same point as the pivot.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What waits on the steps before a door, or hangs from its keystone.</summary>
internal static class Traps
{
    // So that what is on the door is still seen below it.
    private const float Small = 0.76f;
    /// <summary>
    /// This has to stay above All: static fields are set in the order in which they are written,
    /// and Hung passes this point on while All is being filled. Set later, it would still be 0, 0
    /// then, and the pivot would end up on the sill. At -680 it is 10 below the upper edge of the
    /// square.
    /// </summary>
    private static readonly SKPoint Hook = new(0, -680);

    public static readonly Dictionary<string, Picture> All = new()
    {
        ["spear"] = DoorLeaves.Painted(Spears), ["woodspear"] = DoorLeaves.Painted(Stakes), ["tripwire"] = DoorLeaves.Painted(Tripwire),
        ["beartrap_left"] = DoorLeaves.Painted(ink => BearTrap(ink, Sign.Constitution)),
        ["beartrap_right"] = DoorLeaves.Painted(ink => BearTrap(ink, Sign.Gold)), ["shark"] = DoorLeaves.Painted(Shark),
        ["pendulum"] = Hung(Pendulum), ["bucket"] = Hung(Bucket, Small), ["cleaver"] = Hung(Cleaver, Small), ["hammer"] = Hung(Hammer, Small)
    };

    /// <summary>Painted round 0, 0 at the hook.</summary>
    private static Picture Hung(Action<Ink> paint, float size = 1) => DoorLeaves.Painted(ink =>
    {
        // Sizes count from -680 here: the hammer reaches 248, which at 0.76 ends near -492, while
        // the pendulum at full size reaches 566 and ends at -114. The rivet comes last, over the
        // top of the cord or rod.
        using var _ = ink.Posed(Hook.X, Hook.Y, 0, size);
        paint(ink);
        ink.Rivet(0, 8, 15, Palette.Steel);
    }, Hook);

    private static void Spears(Ink ink)
    {
        // The last argument shortens the spears at -1 and 1 to 0.8. They start at -14, behind the
        // bar that is painted after them.
        for (int i = -2; i <= 2; i++)
            using (ink.Posed(i * 88, -14, i * 5, 1, 1 - Math.Abs(i) % 2 * 0.2f))
            {
                ink.Paint(Form.Box(-9, -150, 9, 0), Palette.Walnut, Medium);
                ink.Metal(Form.Poly(0, -256, 28, -170, 10, -136, -10, -136, -28, -170), Palette.Silver, Medium);
                ink.Paint(Form.Poly(-14, -138, 14, -138, 22, -100, 0, -112, -22, -100), Palette.Brick, Fine);
            }
        ink.Metal(Form.Poly(-216, -26, 216, -26, 236, 0, -236, 0), Palette.Iron, Medium);
    }

    private static void Stakes(Ink ink)
    {
        // The lean runs -15, -6, 3, 12, 21 and the height 1, 0.88, 0.76, 1, 0.88, which keeps the
        // row uneven. Adding 2 before the remainder keeps it from going negative, which would make
        // a stake taller than 1.
        for (int i = -2; i <= 2; i++)
            using (ink.Posed(i * 84, 0, i * 9 + 3, 1, 1 - (i + 2) % 3 * 0.12f))
            {
                ink.Paint(Form.Poly(-22, 0, -20, -170, 0, -246, 20, -170, 22, 0), Palette.Oak, Large);
                ink.Paint(Form.Poly(-20, -170, 0, -246, 20, -170, 6, -158, -6, -172), Palette.Linen, Fine);
                if (i == 1)
                    ink.Wrapping(-120, -70, 25, Palette.Cream, 14);
            }
        ink.Paint(Form.Ribbon(Form.Line(-214, -44, 0, -30, 214, -50), _ => 8), Palette.Ochre, Fine);
    }

    private static void Tripwire(Ink ink)
    {
        foreach (int s in Sides)
            ink.Paint(Form.Poly(s * 230 - 17, -140, s * 230 + 17, -146, s * 230 + 11, 0, s * 230 - 11, 0), Palette.Oak, Large);
        ink.Paint(Form.Ribbon(Form.Line(-246, -112, 0, -100, 246, -116), _ => 6), Palette.Brick, Fine);
        foreach (float x in new[] { -120f, 110 })
            GameIcon.On(ink, Sign.Bell, x, -66, 84);
        using (ink.Posed(-250, 4, 0, 0.62f))
            Belongings.Bomb(ink);
    }

    private static void BearTrap(Ink ink, Sign bait)
    {
        ink.Metal(Form.Oval(0, -30, 170, 28), Palette.Iron, Medium);
        GameIcon.On(ink, bait, 0, -74, 110);
        foreach (int s in Sides)
        {
            var jaw = Form.Line(s * 30, -14, s * 150, -30, s * 216, -110, s * 196, -210);
            // i / 7.4 runs from about 0.27 to 0.95, so the teeth keep clear of the hinge and of
            // the jaw's tip.
            for (int i = 2; i < 8; i++)
            {
                // The left jaw is a mirror image and runs the other way, so its teeth would point
                // outwards; the y scale of s turns them back in. The jaw itself is painted after
                // them and covers their roots.
                var (point, angle) = jaw.Along(i / 7.4f);
                using (ink.Posed(point.X, point.Y, angle, 1, s))
                    ink.Paint(Form.Poly(-22, 0, 22, 0, 0, -68), Palette.Silver, Medium);
            }
            ink.Metal(Form.Ribbon(jaw, _ => 16), Palette.Steel, Large);
            ink.Rivet(s * 32, -14, 16, Palette.Brass);
        }
    }

    private static void Shark(Ink ink)
    {
        Tone skin = Palette.Hex(0x6E8CA8), water = Palette.Hex(0x58A8C0);
        ink.Paint(Form.Oval(0, -30, 250, 34).Wobble(3, 5), water, Medium);
        ink.Paint(Form.Blob(110, -34, 110, -34, 150, -110, 214, -140, 214, -140, 196, -84, 206, -34, 206, -34), skin, Large);
        var head = Form.Blob(-150, -30, -150, -30, -134, -160, -44, -286, -44, -286, 56, -170, 84, -30, 84, -30);
        ink.Paint(head, skin, Large);
        ink.ShadeInside(head, Form.Oval(-36, -50, 106, 124), Palette.Linen);
        ink.Maw(Form.Blob(-116, -52, -116, -52, -94, -118, -36, -146, 26, -118, 50, -52, 50, -52, -34, -62), 6, 5, 28);
        foreach (int s in Sides)
            ink.Eye(-40 + s * 48, -190, 20, Palette.Soot, skin, 0.3f, -s * 20, 0);
        // The foam hides the straight lower edge of the head.
        ink.Paint(Form.Oval(-34, -24, 140, 15).Tufts(2, 30, 10, round: true), Palette.Cream, Fine);
    }

    private static void Pendulum(Ink ink)
    {
        ink.Metal(Form.Box(-9, 0, 9, 470), Palette.Iron, Medium);
        ink.Metal(Form.Blob(-170, 420, -170, 420, 0, 466, 170, 420, 170, 420, 110, 530, 0, 566, -110, 530), Palette.Silver, Large);
        ink.Paint(Form.Oval(0, 470, 44, 44), Palette.Brass, Medium);
        ink.Paint(Form.Oval(0, 470, 32, 32), Palette.Cream, Fine);
        ink.Stroke(Form.Line(-12, 450, 0, 470, 0, 470, 2, 444), 6, null, 1, 1);
    }

    private static void Bucket(Ink ink)
    {
        ink.Stroke(Form.Line(-84, 100, -40, 24, 0, 8, 50, 20, 96, 56), 9, Palette.Iron, 1, 1);
        // The handle is painted before this tilt, so it still meets the hook.
        using var _ = ink.Posed(16, 130, -16);
        ink.Metal(Form.Poly(-94, -54, 94, -54, 70, 96, -70, 96), Palette.Steel, Large);
        ink.Paint(Form.Box(-86, 0, 86, 18), Palette.Iron, Fine);
        ink.Paint(Form.Blob(-100, -66, 0, -84, 96, -62, 60, -36, -20, -34, -40, 20, -60, -24, -92, 0, -126, 130, -146, 120, -118, -10),
            Palette.Fel, Medium);
        ink.Paint(Form.Oval(-156, 190, 13, 20), Palette.Fel, Fine);
    }

    private static void Cleaver(Ink ink)
    {
        ink.Paint(Form.Ribbon(Form.Line(0, 0, 0, 90), _ => 5), Palette.Ochre, Fine);
        using var _ = ink.Posed(0, 90, 8);
        ink.Metal(Form.Poly(-130, 0, 110, 0, 110, 140, -20, 150, -34, 128, -48, 150, -150, 146), Palette.Steel, Large);
        ink.Fill(Form.Poly(-146, 118, 106, 112, 106, 136, -146, 142), Palette.Fade(Palette.Cream, 0.6f));
        ink.Paint(Form.Box(110, 2, 250, 46, 16), Palette.Walnut, Large);
        ink.Rivet(150, 24, 7, Palette.Brass);
        ink.Rivet(212, 24, 7, Palette.Brass);
        ink.Fill(Form.Oval(-100, 32, 14, 14), Palette.Ink);
    }

    private static void Hammer(Ink ink)
    {
        ink.Paint(Form.Box(-14, 0, 14, 130, 5), Palette.Oak, Large);
        // The head begins at 100 and covers the end of the shaft at 130.
        ink.Board(new(new(-140, 100), new(140, 100), new(140, 236), new(-140, 236)), Palette.Oak, Large, 6, 2, 1);
        foreach (int s in Sides)
        {
            ink.Metal(Form.Box(s * 140 - 26, 88, s * 140 + 26, 248, 10), Palette.Iron, Large);
            for (int i = 0; i < 3; i++)
                ink.Rivet(s * 140, 118 + i * 50, 8, Palette.Steel);
        }
    }
}
