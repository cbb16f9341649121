/*
 * Paints the rough rock of a scene 2560 wide onto the ink it is given. Wall and Ground lay out the
 * place, Hole only returns an outline, which Teeth can line with dripstones, and Fringe sets dark
 * ones round the view. Sizes and places are thrown with ink.Dice, so another order of calls gives
 * other rocks.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>The rock of a cave: its wall, its ground, a hole in it, and what drips from above.</summary>
internal static class CaveRock
{
    /// <summary>Slanting beds of broken rock, each standing out over the one below.</summary>
    public static void Wall(Ink ink, Tone rock, float foot)
    {
        // Shows through wherever the rocks leave a gap.
        ink.Fill(Form.Box(-30, -30, 2590, foot), rock.Dark);
        float dip = ink.Dice.Pick(-1, 1) * ink.Dice.Range(0.08f, 0.16f);
        // From the lowest bed upwards, so that each covers the top of the one below. It starts 150
        // too low and ends far above the picture because the slant moves a bed by up to 205 at the
        // sides.
        for (float bed = foot + 150; bed > -260; bed -= ink.Dice.Range(130, 190))
            for (float x = ink.Dice.Range(-300, -40); x < 2590;)
            {
                float w = ink.Dice.Range(220, 520), y = bed + (x - 1280) * dip, h = ink.Dice.Range(90, 150), split = ink.Dice.Range(0.45f, 0.75f);
                // Leaves out rocks wholly below the foot or above the picture. One that is kept
                // may still hang almost 270 below the foot, so the ground has to be painted after
                // the wall.
                if (y - 120 < foot && y + h > -30)
                {
                    var tone = rock.Darker(ink.Dice.Range(0, 0.45f));
                    ink.Paint(Form.Poly(x - 20, y - 120, x + w + 20, y - 120, x + w + 10, y + h * 0.4f, x + w * split, y + h,
                        x + w * 0.16f, y + h * 0.7f, x - 24, y + h * 0.1f), tone, new(5, 20, 0, 0));
                    ink.Fill(Form.Poly(x + w * split, y + h, x + w * split * 0.9f, y - 40, x + w + 16, y - 80, x + w + 10, y + h * 0.4f),
                        Palette.Fade(tone.Dark, 0.4f));
                    ink.Stroke(Form.Line(x, y, x + w * 0.2f, y + h * 0.5f, x + w * 0.2f, y + h * 0.5f, x + w * split * 0.9f, y + h * 0.72f), 9,
                        Palette.Fade(tone.Light, 0.6f));
                }
                x += w;
            }
    }

    public static void Ground(Ink ink, Tone earth, float top)
    {
        for (int i = 0; i < 26; i++)
        {
            // Nearer plates are larger and lie lower: from 60 at top + 40 to 230 at top + 480.
            float near = ink.Dice.Unit(), w = 60 + 170 * near;
            var plate = Form.Oval(ink.Dice.Range(0, 2560), top + 40 + 440 * near, w, w * 0.15f, 0.3f).Wobble(i, 7, 50);
            ink.Fill(plate.Move(4, 8), Palette.Fade(earth.Dark, 0.5f));
            ink.Fill(plate, Palette.Mix(earth.Base, earth.Light, 0.3f));
        }
        // A row of stones along the line where the wall meets the ground.
        for (float x = 0; x < 2560; x += ink.Dice.Range(90, 260))
            Land.Rock(ink, x, top + 10, ink.Dice.Range(50, 130), earth.Darker(0.2f));
    }

    /// <summary>
    /// The points run from the left foot over the top to the right foot. Teeth relies on this: it
    /// leaves the outline open, so no line is drawn along the ground.
    /// </summary>
    public static Form Hole(float x, float foot, float half, float height) =>
        Form.Poly(x - half, foot, x - half * 0.86f, foot - height * 0.3f, x - half * 0.98f, foot - height * 0.56f, x - half * 0.56f,
            foot - height * 0.9f, x + half * 0.1f, foot - height, x + half * 0.7f, foot - height * 0.82f, x + half * 0.84f, foot - height * 0.44f,
            x + half, foot);

    /// <summary>Dripstones along the upper edge of a hole.</summary>
    public static void Teeth(Ink ink, Form hole, Tone rock)
    {
        var bounds = hole.Bounds;
        ink.Stroke(Form.Of(hole.Points, closed: false), 12, null, 0.8f, 0.8f);
        // The roots sit 34 above the edge, inside the rock, so 76 to 186 of each stone hang into
        // the hole. A hole no wider than 200 gets none.
        for (float x = bounds.Left + 110; x < bounds.Right - 90; x += ink.Dice.Range(60, 110))
            Dripstone(ink, x, hole.Edge(x, upper: true) - 34, ink.Dice.Range(110, 220), rock.Darker(0.2f));
    }

    /// <summary>The dark dripstones that frame the view.</summary>
    public static void Fringe(Ink ink, Tone dark)
    {
        for (float x = -20; x < 2600; x += ink.Dice.Range(70, 150))
        {
            // Squared, to keep the middle of the view free: halfway to the side a stone gains at
            // most 120, at the side up to 480.
            float aside = MathF.Abs(x - 1280) / 1280;
            Dripstone(ink, x, -30, ink.Dice.Range(110, 220) + 480 * aside * aside * ink.Dice.Unit(), dark);
        }
        foreach (var (x, height) in new[] { (60f, 720f), (230f, 460f), (2480f, 760f), (2320f, 420f) })
            Dripstone(ink, x, 1480, -height, dark);
    }

    /// <param name="length">Negative for one that grows upwards.</param>
    private static void Dripstone(Ink ink, float x, float root, float length, Tone rock)
    {
        // The width needs the length without its sign, while the points below use it with the sign
        // and so turn the stone over. A length of 200 gives a half of 50.
        float half = 20 + MathF.Abs(length) * 0.15f;
        ink.Paint(Form.Poly(x - half, root, x + half, root, x + half * 0.6f, root + length * 0.34f, x + half * 0.34f, root + length * 0.44f, x,
            root + length, x - half * 0.36f, root + length * 0.58f, x - half * 0.6f, root + length * 0.46f), rock, Large);
    }
}
