/*
 * Lays a road on the ground in perspective and paints its surface. The painters work in road
 * coordinates, and At turns these into picture points, through Beside for a road with a Course and
 * through Ahead for one without. Paint puts down a bed where the paving needs one, runs one paving
 * method and then may add grass. These steps share one Ink: strokes gathered with AddStroke get
 * their colour at FlushStrokes, so a method flushes its own before it hands on.
 */
namespace VantorGames.Art.Quests;

/// <summary>
/// A new member also needs an arm in Paint; without one it gets a bed and ruts but no grass.
/// </summary>
internal enum Paving { Ruts, Cobbles, Slabs, Planks, Footprints, Cracks, Rails, SteppingStones }

/// <summary>A road that winds from a landmark down to the viewer, where it is wide enough for a fight.</summary>
/// <param name="X">Where it begins, at the landmark.</param>
/// <param name="Half">Half of its width there.</param>
internal sealed record Road(Paving Paving, float X, float Y, float Half = 30)
{
    /// <summary>
    /// These place the near end of a road without a Course: at along 1 its middle is at 1280, 1480
    /// and, with Half 30, its edges lie 1180 to either side.
    /// </summary>
    private const float Bottom = 1480, Middle = 1280, NearHalf = 1150;
    private const int Steps = 60;
    /// <summary>How much shorter a length on the ground looks when it runs into the depth.</summary>
    private const float Foreshortening = 0.4f;

    /// <summary>The middle line of a road that leaves the picture at one side. Without it the road comes straight at the viewer.</summary>
    private Form? Course { get; init; }

    /// <summary>A road through x, y pairs, the landmark first.</summary>
    public static Road Winding(Paving paving, float half, params ReadOnlySpan<float> through) =>
        new(paving, through[0], through[1], half) { Course = Form.Line(through).Resample(120) };

    public void Paint(Ink ink, Land land)
    {
        var earth = land.Soil(land.Path);
        if (Paving is not (Paving.Planks or Paving.Footprints or Paving.SteppingStones))
        {
            // The beds go from wide to narrow, as a later one covers the one before: a dark rim 12
            // percent beyond the edge, the earth, and a lighter strip.
            ink.Fill(Bed(1.12f).Wobble(5, 9, 50), Palette.Fade(land.Soil(land.Near).Dark, 0.4f));
            ink.Paint(Bed(1).Wobble(3, 7, 70), earth, Finish.Bare);
            ink.Fill(Bed(0.6f).Wobble(7, 12, 90), Palette.Fade(earth.Light, 0.3f));
        }
        Action<Ink, Tone> pave = Paving switch
        {
            Paving.Cobbles => Cobbles,
            Paving.Slabs => Slabs,
            Paving.Footprints => Footprints,
            Paving.Cracks => Cracks,
            Paving.Rails => Rails,
            Paving.Planks => Planks,
            Paving.SteppingStones => SteppingStones,
            _ => Ruts
        };
        pave(ink, earth);
        if (Paving is Paving.Ruts or Paving.Slabs or Paving.Cobbles)
            Grass(ink, land.Near);
    }

    /// <param name="across">From the left edge, -1, to the right, 1.</param>
    /// <param name="along">From the landmark, 0, to the lower edge of the picture, 1; equal steps look equally long.</param>
    private SKPoint At(float across, float along) => Course is { } course ? Beside(course, across, along) : Ahead(across, along);

    /// <summary>
    /// Takes the heading between points 0.04 before and after, clamped at the ends. Dividing its Y
    /// by Foreshortening lays it flat on the ground, where the perpendicular is true; the offset is
    /// then squashed again, so a stretch running sideways looks 0.4 as wide as one coming down.
    /// </summary>
    private SKPoint Beside(Form course, float across, float along)
    {
        const float Look = 0.04f, Widening = 0.62f;
        float way = Math.Min(1, along * (0.3f + 0.7f * along));
        var (middle, heading) = (course.Along(way).Point, course.Along(Math.Min(1, way + Look)).Point - course.Along(Math.Max(0, way - Look)).Point);
        var aside = SKPoint.Normalize(new(heading.Y / Foreshortening, -heading.X));
        // Width follows the height in the picture, not the length of the road: with Half 30, a
        // point 300 below the landmark has 30 + 0.62 * 300 = 216 on either side. A course that
        // climbs above Y gets narrower than Half.
        float reach = across * (Half + Widening * (middle.Y - Y));
        return new(middle.X + aside.X * reach, middle.Y + aside.Y * reach * Foreshortening);
    }

    private SKPoint Ahead(float across, float along)
    {
        // The easing bunches steps near the landmark: along 0.5 gives near 0.325. The swing is
        // mirrored for landmarks right of the middle and is 0 at both ends, so the road still
        // meets X and Middle. Halfway, for a landmark on the left, it is 420 * sin(4.5) * 0.5 *
        // 0.25, about 51 to the left.
        float near = along * (0.3f + 0.7f * along), swing = (X > Middle ? -1 : 1) * 420 * MathF.Sin(along * 9) * along * (1 - along) * (1 - along);
        float middle = X + (Middle - X) * MathF.Min(1, near * 1.6f) + swing;
        return new(middle + across * (Half + NearHalf * MathF.Pow(near, 1.25f)), Y + (Bottom - Y) * near);
    }

    private IEnumerable<SKPoint> Lane(float across, float from = 0, float to = 1) =>
        Enumerable.Range(0, Steps + 1).Select(i => At(across, from + (to - from) * i / Steps));

    /// <summary>
    /// Goes down the left edge and back up the right. Without Reverse the outline would cross
    /// itself.
    /// </summary>
    private Form Bed(float width) => Form.Of([.. Lane(-width), .. Lane(width).Reverse()], closed: true);

    private Patch Piece(float left, float right, float far, float near) => new(At(left, far), At(right, far), At(right, near), At(left, near));

    private void Ruts(Ink ink, Tone earth)
    {
        // Two pairs of tracks are broken into dashes of 0.27 that start every 0.3, which leaves
        // gaps of 0.03. As the first starts by 0.1, the third ends by 0.97.
        foreach (float lane in new[] { -0.42f, -0.34f, 0.3f, 0.4f })
            for (float from = ink.Dice.Range(0, 0.1f); from < 0.9f; from += 0.3f)
                ink.AddStroke(Form.Of([.. Lane(lane, from, from + 0.27f)], closed: false), 6 + 24 * from);
        ink.FlushStrokes(Palette.Fade(earth.Dark, 0.4f));
        Pebbles(ink, earth);
    }

    private void Pebbles(Ink ink, Tone earth)
    {
        for (int i = 0; i < 34; i++)
        {
            float along = ink.Dice.Range(0.2f, 1), size = ink.Dice.Range(8, 24) * along;
            var at = At(ink.Dice.Range(-1, 1), along);
            ink.Fill(Form.Oval(at.X + size * 0.4f, at.Y + size * 0.3f, size * 1.3f, size * 0.5f), Palette.Fade(earth.Dark, 0.6f));
            ink.Fill(Form.Oval(at.X, at.Y, size, size * 0.56f), earth.Light);
        }
    }

    private void Cobbles(Ink ink, Tone earth) => Stones(ink, earth, 26, 17, 0.8f);

    private void Slabs(Ink ink, Tone earth) => Stones(ink, earth, Course == null ? 15 : 30, Course == null ? 6 : 4, 0.72f);

    private void SteppingStones(Ink ink, Tone earth)
    {
        const int Count = 17;
        for (int i = 1; i < Count; i++)
        {
            var at = At(i % 2 * 0.3f - 0.15f, (float)i / Count);
            float half = (24 + (at.Y - Y) * 0.2f) * ink.Dice.Range(0.8f, 1.1f);
            var stone = Form.Oval(at.X, at.Y, half, half * 0.3f, 0.2f).Wobble(i, half * 0.07f, half * 0.6f);
            ink.Paint(stone.Move(2, half * 0.1f), earth.Darker(0.8f), Finish.Flat);
            ink.Paint(stone, earth.Toward(Palette.Stone, ink.Dice.Range(0.2f, 0.7f)), Finish.Small);
        }
    }

    private void Stones(Ink ink, Tone earth, int rows, int columns, float laid)
    {
        // Odd rows hold one stone fewer and shift by half a column, so the joints are staggered:
        // with 6 columns an even row starts at -1 and an odd one at about -0.83.
        for (int row = 1; row < rows; row++)
            for (int column = 0; column < columns - row % 2; column++)
            {
                if (!ink.Dice.Chance(laid))
                    continue;
                float left = -1 + (column + row % 2 * 0.5f) * 2 / columns;
                // A stone takes 1.6 to 1.9 of the column's 2 and 0.84 of the row's depth; the rest
                // stays open as a joint.
                var cell = Piece(left, left + ink.Dice.Range(1.6f, 1.9f) / columns, (float)row / rows, (row + 0.84f) / rows);
                var stone = Form.Of([cell.At(0.1f, 0), cell.At(ink.Dice.Range(0.7f, 0.95f), 0), cell.At(1, 0.3f), cell.At(0.96f, 0.84f),
                    cell.At(0.8f, 1), cell.At(ink.Dice.Range(0.05f, 0.3f), 1), cell.At(0, 0.7f), cell.At(0, 0.2f)], closed: true);
                ink.Fill(stone.Move(2, 2 + 6f * row / rows), Palette.Fade(earth.Dark, 0.7f));
                ink.Fill(stone, Palette.Mix(earth.Light, Palette.Stone, ink.Dice.Range(0.1f, 0.7f)));
            }
    }

    private void Footprints(Ink ink, Tone earth)
    {
        for (int i = 3; i < 34; i++)
        {
            float along = i / 34f;
            var at = At(i % 2 == 0 ? -0.12f : 0.02f, along);
            ink.Fill(Form.Oval(at.X, at.Y + 4 * along, 5 + 32 * along, 2 + 13 * along), earth.Light);
            ink.Fill(Form.Oval(at.X, at.Y, 4 + 30 * along, 2 + 11 * along), Palette.Fade(earth.Dark, 0.75f));
        }
    }

    private void Cracks(Ink ink, Tone earth)
    {
        for (int i = 0; i < 30; i++)
        {
            float along = ink.Dice.Range(0.3f, 1), size = 90 * along;
            var (x, y) = (At(ink.Dice.Range(-0.85f, 0.85f), along).X, At(0, along).Y);
            for (int arm = 0; arm < 3; arm++)
            {
                // 2.1 radians is about a third of a turn, so the three arms spread evenly, and i
                // turns the star. Y gets 0.2 where X gets 0.6, which lays it flat on the ground.
                var (s, c) = MathF.SinCos(arm * 2.1f + i);
                float kinkX = x + c * size * 0.6f, kinkY = y + s * size * 0.2f;
                ink.AddStroke(Form.Line(x, y, kinkX, kinkY, kinkX, kinkY, x + c * size * 1.4f, kinkY + ink.Dice.Around(0, size * 0.3f)), 9 * along,
                    1);
            }
        }
        ink.FlushStrokes(Palette.Fade(earth.Dark, 0.8f));
        Pebbles(ink, earth);
    }

    private void Rails(Ink ink, Tone earth)
    {
        Pebbles(ink, earth);
        var (sleepers, gauge) = Course == null ? (18, 0.24f) : (34, 0.42f);
        for (int i = 0; i < sleepers; i++)
        {
            float along = (float)i / sleepers;
            ink.Paint(Piece(-1.5f * gauge, 1.5f * gauge, along, along + 0.4f / sleepers).Form, Palette.Oak, new(2 + along * 3.6f, along * 7, 0, 0));
        }
        foreach (float lane in new[] { -gauge, gauge })
            ink.Paint(Form.Ribbon(Form.Of([.. Lane(lane)], closed: false), t => 4 + 11 * t), Palette.Steel, Finish.Small);
    }

    private void Planks(Ink ink, Tone wood)
    {
        int count = Course == null ? 22 : 46;
        // This dropped shadow shows through the gaps, since a board covers 0.9 of its step.
        ink.Fill(Bed(1).Move(10, 22), Palette.Fade(Palette.InkNight, 0.55f));
        for (int i = 0; i < count; i++)
        {
            float along = (float)i / count;
            ink.Board(Piece(-ink.Dice.Range(0.96f, 1.08f), ink.Dice.Range(0.96f, 1.08f), along, along + 0.9f / count),
                wood.Darker(ink.Dice.Range(0, 0.4f)), new(3 + 3 * along, 8 * along, 2, 0), (int)(along * 4));
            // Posts stand beside board 2 and then at intervals of count / 5, up to along 0.64.
            // With 22 boards these are 2, 6, 10 and 14; with 46 they are 2, 11, 20 and 29, so four
            // pairs either way.
            if (i % (count / 5) != 2 || along > 0.64f)
                continue;
            foreach (var at in new[] { At(-1.04f, along), At(1.04f, along) })
                ink.Paint(Form.Box(at.X - 5 - 14 * along, at.Y - 20 - 110 * along, at.X + 5 + 14 * along, at.Y + 40 * along, 5), Palette.Walnut,
                    Finish.Small);
        }
    }

    private void Grass(Ink ink, Tone grass)
    {
        // The darker tufts are gathered and flushed on their own, as a flush has one colour; the
        // lighter ones then lie over them.
        foreach (var colour in new[] { Palette.Mix(grass.Base, grass.Dark, 0.5f), Palette.Mix(grass.Base, grass.Light, 0.3f) })
        {
            for (int i = 0; i < 50; i++)
            {
                float along = ink.Dice.Range(0.2f, 1), height = ink.Dice.Range(30, 56) * along;
                var at = At(ink.Dice.Pick(-1, 1) * ink.Dice.Range(0.95f, 1.05f), along);
                for (int blade = -1; blade <= 1; blade++)
                    ink.AddStroke(Form.Line(at.X + blade * 7, at.Y, at.X + blade * height * 0.45f, at.Y - height), 4 + 7 * along, 0.9f, 0.1f);
            }
            ink.FlushStrokes(colour);
        }
    }
}
