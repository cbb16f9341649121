/*
 * Gives each wing its own opening, frame and corner posts. Bow traces an open line from the left
 * foot over the top to the right foot, with negative y upwards; Opening closes it into a hole and
 * Frame builds around it, so both need the same half and height to fit. They stand on 0, 0 and
 * rely on the caller's pose, whereas Corner takes its x in the picture. Masons are the default
 * case throughout.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Who has built a part of a floor. The rooms take turns, so that no two in a row look alike.</summary>
internal enum Wing { Masons, Carpenters, Monks }

/// <summary>The openings of the wings: round, square or pointed. They stand on 0, 0.</summary>
internal static class WingShapes
{
    /// <inheritdoc cref="Stonework.Bow"/>
    public static Form Bow(this Wing wing, float half, float height) => wing switch
    {
        Wing.Carpenters => Form.Line(-half, 0, -half, -height * 0.5f, -half, -height, -half, -height, 0, -height, half, -height, half, -height,
            half, -height * 0.5f, half, 0),
        Wing.Monks => Form.Line(-half, 0, -half, -height * 0.3f, -half, -height * 0.52f, -half * 0.66f, -height * 0.81f, 0, -height, 0, -height,
            half * 0.66f, -height * 0.81f, half, -height * 0.52f, half, -height * 0.3f, half, 0),
        _ => Stonework.Bow(half, height)
    };

    public static Form Opening(this Wing wing, float half, float height) => Form.Of(wing.Bow(half, height).Points, true);

    /// <summary>Wedges of stone, or two posts with a beam across.</summary>
    public static void Frame(this Wing wing, Ink ink, float half, float height, float thick, Tone stone, Tone timber, int wedges = 15,
        SKColor? stripes = null)
    {
        // Masons and Monks share the stone arch, laid along their own bow. Only here do stone,
        // wedges and stripes count; the timber frame below ignores them.
        if (wing != Wing.Carpenters)
        {
            Stonework.Arch(ink, wing.Bow(half, height), thick, stone, wedges, stripes);
            return;
        }
        Finish sawn = new(thick / 14, thick / 5, thick / 18, 0);
        // In the Hall, with half 300 and thick 92, the brace spans 132 and the beam is about 110
        // high.
        float brace = half * 0.44f, beam = thick * 1.2f;
        // Post and brace are drawn for the right side only; a side of -1 mirrors them through the
        // pose.
        foreach (int side in Sides)
            using (ink.Posed(0, 0, 0, side, 1))
            {
                // The brace takes the same length from post and beam, so it crosses the corner at
                // 45 degrees and narrows the opening there.
                ink.Paint(Form.Poly(half, brace - height, half, brace + thick * 0.7f - height, half - brace - thick * 0.7f, -height,
                    half - brace, -height), timber.Darker(0.25f), sawn);
                ink.Paint(Form.Box(half, -height, half + thick, 0, thick * 0.08f), timber, sawn);
                ink.Stroke(Form.Line(half + thick * 0.36f, -height * 0.86f, half + thick * 0.42f, -height * 0.4f), thick * 0.05f, timber.Dark);
            }
        // Posts are one thick wide and the beam juts out by 1.5, so it stands over them by half a
        // thick at each end.
        ink.Paint(Form.Box(-half - thick * 1.5f, -height - beam, half + thick * 1.5f, -height, thick * 0.08f), timber.Lighter(0.12f), sawn);
        ink.Stroke(Form.Line(-half, -height - beam * 0.6f, half * 0.2f, -height - beam * 0.66f), thick * 0.05f, timber.Dark);
        foreach (int side in Sides)
            ink.Fill(Form.Oval(side * (half + thick * 0.5f), -height - beam / 2, thick * 0.15f, thick * 0.15f), Palette.Iron);
    }

    /// <summary>What stands in the corners of a room and carries its ceiling.</summary>
    /// <param name="x">Its middle; the room is 2560 wide.</param>
    public static void Corner(this Wing wing, Ink ink, float x, Tone stone, Tone timber, SKColor? stripes)
    {
        // Makes the braces and ribs below lean into the room from either wall.
        int inwards = x < 1280 ? 1 : -1;
        switch (wing)
        {
            case Wing.Carpenters:
                // The brace comes before the post, which hides its foot. The stone block at 900 in
                // turn covers the post's lower end at 950.
                ink.Paint(Form.Poly(x, 470, x + inwards * 250, 190, x + inwards * 330, 190, x, 560), timber.Darker(0.35f), Medium);
                ink.Paint(Form.Box(x - 50, 0, x + 50, 950, 6), timber, Large);
                foreach (float grain in new[] { -22f, 16 })
                    ink.Stroke(Form.Line(x + grain, 240, x + grain + 8, 600, x + grain - 4, 900), 5, timber.Dark);
                ink.Paint(Form.Box(x - 72, 900, x + 72, 990, 7), stone.Darker(0.2f), Medium);
                ink.Metal(Form.Box(x - 56, 760, x + 56, 792, 4), Palette.Iron, Fine);
                break;
            case Wing.Monks:
                // The rib leaves the picture at the top, at y = -30, so its end is not seen.
                var rib = Form.Line(x, 330, x + inwards * 130, 170, x + inwards * 420, 40, x + inwards * 840, -30);
                ink.Paint(Form.Ribbon(rib, _ => 20), stone, Medium);
                // The middle shaft must come last: each is 50 wide and set off by 40, so it
                // overlaps its neighbours by 10 and stands before them.
                foreach (float shaft in new[] { -40f, 40, 0 })
                    ink.Paint(Form.Box(x + shaft - 25, 330, x + shaft + 25, 930, 6), shaft == 0 ? stone.Lighter(0.1f) : stone.Darker(0.4f), Medium);
                var ring = stripes is { } dye ? dye : stone.Darker(0.1f);
                ink.Paint(Form.Poly(x - 92, 280, x + 92, 280, x + 62, 352, x - 62, 352), ring, Medium);
                ink.Paint(Form.Box(x - 74, 612, x + 74, 644, 6), ring, Medium);
                ink.Paint(Form.Box(x - 86, 910, x + 86, 990, 7), ring, Medium);
                break;
            default:
                // Seven drums of 130 end at 910, just where the base begins. Even ones take the
                // stripe colour; without stripes the ?? makes all of them stone.
                for (int drum = 0; drum < 7; drum++)
                    ink.Paint(Form.Box(x - 58, drum * 130, x + 58, drum * 130 + 130, 9),
                        (drum % 2 == 0 ? stripes : null) ?? stone.Darker(0.35f), Medium);
                foreach (float y in new[] { 290f, 910 })
                    ink.Paint(Form.Box(x - 78, y, x + 78, y + (y < 500 ? 44 : 80), 7), stone.Darker(0.15f), Medium);
                break;
        }
    }
}
