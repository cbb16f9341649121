/*
 * Paints a tall sea map in pieces that have to join without a seam, along with its sky, its coast
 * and the landmarks. All isles live in one system of coordinates with 0 at the foot of the map and
 * y growing more negative upwards; Middle places them, and Piece moves its own stretch into view.
 * Shapes and waves are seeded with the number of their isle rather than with the piece, so two
 * pieces that show the same thing agree. Within a piece the order is shallows, waves, isles, then
 * bridges. IsShadow changes the colours through Sea, Shallows, Foam and Lit, and adds wisps of
 * light to the isles.
 */
namespace VantorGames.Art.ClassicDungeons;

/// <summary>The map of the dungeons: one isle for each, left and right by turns, joined by bridges from the foot of the map to its top.</summary>
/// <param name="IsShadow">The same isles at dusk, in a violet sea.</param>
internal sealed record Isles(bool IsShadow)
{
    /// <summary>
    /// Together they reach up to y -8000. The last isle, number 27, has its middle at -370 - 27 *
    /// 270 = -7660, so more isles or a greater step may need another piece.
    /// </summary>
    public const int Pieces = 8;

    /// <summary>
    /// IsleWidth and IsleHeight are the size of the picture an isle is painted in, so whatever Isle
    /// draws has to fit within 260 across and 200 up or down from its middle.
    /// </summary>
    private const int Width = 1000, PieceHeight = 1000, Count = 28, SkyHeight = 420, ShoreHeight = 260, IsleWidth = 520, IsleHeight = 400;
    private const float Step = 270, First = 370;

    private static readonly Finish Large = new(5, 14, 4, 0), Fine = new(3, 4, 2, 0);

    /// <summary>Ground, cliff and what grows there.</summary>
    private static readonly (uint Ground, uint Cliff, uint Leaf, TreeKind? Tree)[] Lands =
    [
        (0x7C8A6A, 0x6A6070, 0x4A4468, TreeKind.Dead), (0xB09868, 0x86644A, 0x3E6448, TreeKind.Fir), (0x9CAE58, 0x9A8468, 0x6E8E4A, TreeKind.Poplar),
        (0xA8B060, 0x8A7060, 0x557A45, TreeKind.Oak), (0x5E9C5C, 0x7A6448, 0x2F7A50, TreeKind.Willow), (0x86904A, 0x5E4C40, 0x5A5A3A, TreeKind.Dead),
        (0x6A5458, 0x48343C, 0x3A3232, null), (0xE4EEF2, 0x7C9CC0, 0x4A7468, TreeKind.Fir), (0xEACC88, 0xBC8850, 0x7B8440, null),
        (0x7C7090, 0x504868, 0x4A4468, TreeKind.Dead), (0xA8BC5C, 0x9A7450, 0x6E8E4A, TreeKind.Apple), (0x9C4C3C, 0x582C30, 0x3A3232, null)
    ];

    /// <summary>
    /// The row of Lands for each isle. It needs an entry for every number below Count.
    /// </summary>
    private static readonly int[] LandOf = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 6, 0, 1, 9, 3, 2, 7, 10, 4, 8, 5, 7, 11, 1, 2, 3];

    private SKColor Sea => Palette.Hex(IsShadow ? 0x34285Cu : 0x3A7888u);
    private SKColor Shallows => Palette.Hex(IsShadow ? 0xB070D0u : 0xA8E4D4u);
    private SKColor Foam => IsShadow ? Palette.Hex(0xC8A8E8) : Palette.Cream;

    /// <param name="number">From the foot of the map.</param>
    public Picture Piece(int number) => new(Width, PieceHeight, () => Studio.Figure(Width, PieceHeight, 3, ink =>
    {
        // Piece 0 shows y from -1000 to 0, piece 1 from -2000 to -1000, and so on.
        int foot = number * PieceHeight;
        ink.Fill(Form.Box(-2, -2, Width + 2, PieceHeight + 2), Sea);
        ink.Canvas.Translate(0, PieceHeight + foot);
        // Rows whose middle is less than 900 from the middle of the piece, the farthest up first,
        // so that nearer isles cover those behind. The range goes beyond the isles at both ends
        // because waves are needed there too: row -1 fills the sea at the foot and rows 28 and 29
        // the top.
        int[] near = [.. Enumerable.Range(-1, Count + 3).Where(i => Math.Abs(Middle(i).Y + foot + PieceHeight / 2f) < 900).Reverse()];
        int[] isles = [.. near.Where(i => i is >= 0 and < Count)];
        PaintShallows(ink, isles);
        foreach (int i in near)
            Waves(ink, i);
        // A tighter limit than above: half the piece and half an isle's picture, 700 in all,
        // beyond which the picture cannot touch this piece.
        foreach (int i in isles.Where(i => Math.Abs(Middle(i).Y + foot + PieceHeight / 2f) < (PieceHeight + IsleHeight) / 2f))
            PaintIsle(ink, i);
        // The last isle has no next one to lead to.
        foreach (int i in isles.Where(i => i < Count - 1))
            Bridge(ink, i);
    }, Width, 0))
    { IsOpaque = true };

    /// <summary>Where the sea ends, above the last isle.</summary>
    public Picture Horizon => new(Width, SkyHeight, () => Studio.Figure(Width, SkyHeight, 5, ink =>
    {
        const float line = 330;
        (IsShadow ? Sky.Night : Sky.Morning with { Sun = new(760, 250) }).Paint(ink, line, 3, Width);
        // The colour is back to plain Sea 30 above the lower edge, so it meets the topmost piece
        // without a step.
        ink.Fill(Form.Box(-2, line, Width + 2, SkyHeight + 2), Palette.Mix(Sea, Shallows, 0.5f), Sea, new(0, line), new(0, SkyHeight - 30));
        // The waves of the map go on to the horizon, and so does the grain of its paper.
        using (ink.Within(Form.Box(-2, line + 8, Width + 2, SkyHeight + 2)))
        using (ink.Posed(0, SkyHeight + Pieces * PieceHeight))
            for (int i = Count; i < Count + 3; i++)
                Waves(ink, i);
        // With 0 on the lower edge, the grain is laid upwards from the seam; the figure's own is
        // turned off for this.
        ink.Canvas.Translate(0, SkyHeight);
        Paper.Grain(ink.Canvas, new(0, -SkyHeight, Width, 0));
    }, Width, 0, grain: false))
    { IsOpaque = true };

    /// <summary>The coast of the mainland, at the foot of the map.</summary>
    public Picture Mainland => new(Width, ShoreHeight, () => Studio.Figure(Width, ShoreHeight, 6, ink =>
    {
        var coast = Form.Blob(-60, 300, -60, 300, -60, 150, 200, 140, 480, 104, 760, 126, 1060, 90, 1060, 300, 1060, 300).Wobble(2, 8, 60);
        // Three layers of one outline: foam 22 above the coast, then the sand, then grass 34
        // lower, so a strip of each stays in sight.
        ink.Fill(coast.Move(0, -22).Tufts(1, 30, 7, round: true), Palette.Fade(Foam, 0.85f));
        ink.Paint(coast, Lit(Palette.Hex(0xDCC48C)), Large);
        ink.Paint(coast.Move(0, 34).Tufts(3, 30, 7, round: true), Lit(Palette.Hex(0x86A050)), Large);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(520, 90), (590, 60), (930, 110)])
            Land.Rock(ink, x, 150, size, Lit(Palette.Stone));
    }, Width, 0));

    public Picture Landmark(int number) => Picture.Square(360, size =>
    {
        var landmark = Landmarks.Render(number, size);
        // By day the rendered image goes to the caller as it is and must not be disposed here; at
        // dusk it is only a source, and is disposed once it has been redrawn.
        if (!IsShadow)
            return landmark;
        using (landmark)
        using (var dusk = SKColorFilter.CreateColorMatrix(
            [0.7f, 0.1f, 0, 0, 0.02f, 0, 0.62f, 0.04f, 0, 0, 0.08f, 0.2f, 0.7f, 0, 0.06f, 0, 0, 0, 1, 0]))
        using (var paint = new SKPaint { ColorFilter = dusk })
            return Studio.Figure(size, number, ink => ink.Canvas.DrawImage(landmark, 0, 0, ink.Sampling, paint), size, 0,
                new(Palette.Witch, 5, 0.7f));
    });

    /// <summary>One isle under the sky, for the card of its world.</summary>
    public SKImage View(int number, int width, int height) => Studio.Figure(width, height, 7, ink =>
    {
        const float line = 300;
        (IsShadow ? Sky.Night : Sky.Morning with { Sun = new(420, 150) }).Paint(ink, line, 3, width);
        ink.Fill(Form.Box(-2, line, width + 2, height + 2), Palette.Mix(Sea, Shallows, 0.4f), Sea, new(0, line), new(0, line + 120));
        // Brings the middle of this isle to the middle of the card, at y 410. The number has to be
        // a real isle, as Isle looks it up in LandOf.
        ink.Canvas.Translate(width / 2f - Middle(number).X, 410 - Middle(number).Y);
        PaintShallows(ink, [number]);
        Waves(ink, number);
        PaintIsle(ink, number);
        using var landmark = Landmark(number).Paint();
        // The landmark is 360 wide, so 180 centres it; its lower edge comes to 65 below the middle
        // of the isle.
        ink.Canvas.DrawImage(landmark, Middle(number).X - 180, Middle(number).Y - 295, ink.Sampling);
    }, width, 0);

    /// <summary>
    /// Even isles on the left, odd ones on the right. Numbers outside the isles work as well, which
    /// Piece and Horizon use for their waves.
    /// </summary>
    private static SKPoint Middle(int number) => new(number % 2 == 0 ? 258 : 742, -First - number * Step);

    /// <summary>
    /// Seeded with the number alone, so the shallows and the isle itself get the same outline.
    /// </summary>
    private static Form Shore(int number) => Form.Oval(Middle(number).X, Middle(number).Y, 212, 92, 0.15f).Resample(90).Wobble(number, 13, 84);

    private SKColor Lit(SKColor day) => IsShadow ? Palette.Mix(day, Palette.Hex(0x483470), 0.55f) : day;

    private void PaintShallows(Ink ink, int[] isles)
    {
        // The wide, faint ring of all isles comes before any narrow one, or the ring of one isle
        // would cover the brighter water of its neighbour.
        foreach (var (reach, light) in (ReadOnlySpan<(float, float)>)[(74, 0.14f), (38, 0.32f)])
            foreach (int i in isles)
                ink.Fill(Shore(i).Move(0, 62).Grow(reach).Wobble(i, 8, 70), Palette.Mix(Sea, Shallows, light));
    }

    private void Waves(Ink ink, int number)
    {
        // Its own dice, not those of the ink, give a row the same waves in each picture that shows
        // it. A row fills the 270 below its middle.
        var dice = new Dice(number);
        for (int i = 0; i < 26; i++)
            using (ink.Posed(dice.Range(0, Width), Middle(number).Y + dice.Range(0, Step), 0, dice.Range(0.7f, 1.2f)))
                ink.AddStroke(Form.Line(-30, 0, -15, 5, 0, -4, 0, -4, 15, 5, 30, 0), 4.4f);
        ink.FlushStrokes(Palette.Fade(Foam, 0.36f));
    }

    /// <summary>An isle is painted by itself, so that it is the same in two pieces that share it.</summary>
    private void PaintIsle(Ink ink, int number)
    {
        var corner = Middle(number) - new SKPoint(IsleWidth / 2f, IsleHeight / 2f);
        using var isle = Studio.Figure(IsleWidth, IsleHeight, number, own =>
        {
            own.Canvas.Translate(-corner.X, -corner.Y);
            // The ink is moved so that Isle can work in the coordinates of the map.
            Isle(own, number);
        }, IsleWidth, 0, grain: false);
        ink.Canvas.DrawImage(isle, corner.X, corner.Y, ink.Sampling);
    }

    private void Isle(Ink ink, int number)
    {
        var (ground, cliff, leaf, tree) = Lands[LandOf[number]];
        var (shore, middle, dice) = (Shore(number), Middle(number), new Dice(number));
        Tone rock = Lit(Palette.Hex(cliff)), soil = Lit(Palette.Hex(ground));
        ink.Fill(shore.Move(0, 66).Grow(9).Tufts(number, 26, 6, round: true), Palette.Fade(Foam, 0.85f));
        // The cliff is the shore set down three times, 20 apart, and merged into one body. The
        // ground goes over it later and leaves the lowest 60 in sight.
        ink.Merge(rock, Large with { Shadow = 0, Rim = 0 }, shore.Move(0, 60), shore.Move(0, 40), shore.Move(0, 20));
        for (float x = middle.X - 186; x < middle.X + 196; x += dice.Range(22, 40))
        {
            float edge = shore.Edge(x, upper: false);
            // Cracks run down from the lower shore, thicker on the right half, which makes that
            // side darker. They start 4 above the edge, where the ground then covers their ends.
            ink.Stroke(Form.Line(x, edge - 4, x + 3, edge + 26, x - 2, edge + dice.Range(40, 60)), x > middle.X ? 15 : 7, rock.Dark, 1, 0.2f);
        }
        ink.Paint(shore.Tufts(number, 30, 6, round: true), soil, Large);
        ink.Spots(shore, 16, 13, Palette.Fade(soil.Dark, 0.3f));
        ink.CastShadow(middle.X + 10, middle.Y + 42, 170, 26, 0.5f);
        // From back to front, as y grows. Odd isles have the places mirrored; land without a kind
        // of tree gets rocks there instead.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-150, -30, 130), (156, -26, 116), (-178, 14, 92)])
            using (ink.Posed(middle.X + (number % 2 == 0 ? x : -x), middle.Y + y))
                if (tree is { } kind)
                    Plants.Tree(ink, 0, 0, size, Lit(Palette.Hex(leaf)), kind);
                else
                    Land.Rock(ink, 0, 6, size * 0.7f, rock.Lighter(0.3f));
        if (!IsShadow)
            return;
        // These throws come after all others, so an isle has the same cracks by day and at dusk. A
        // wisp lies at most 220 to the side and 160 up, which keeps its glow of 30 inside the
        // isle's picture.
        for (int i = 0; i < 5; i++)
        {
            var wisp = middle + new SKPoint((i % 2 * 2 - 1) * dice.Range(130, 220), dice.Range(-160, 50));
            ink.Glow(wisp.X, wisp.Y, 30, Palette.Arcane, 0.5f);
            ink.Spark(wisp.X, wisp.Y, 9, Palette.Moon);
        }
    }

    private void Bridge(Ink ink, int from)
    {
        const int planks = 14;
        float side = from % 2 == 0 ? 1 : -1;
        // From the inner side of this isle to the inner side of the next. For isle 0 that is from
        // 434, -400 to 566, -618.
        SKPoint start = Middle(from) + new SKPoint(side * 176, -30), end = Middle(from + 1) + new SKPoint(-side * 176, 22);
        var span = Form.Line(start.X, start.Y, (start.X + end.X) / 2 + side * 8, (start.Y + end.Y) / 2 + 18, end.X, end.Y);
        ink.Stroke(span.Move(6, 60), 40, Palette.Fade(Palette.InkNight, 0.16f), 0.5f, 0.5f);
        // From the far end to the near one, so each plank lies over the one behind it. The tilt
        // goes through -4, 0 and 4.
        for (int i = planks; i >= 0; i--)
        {
            var (point, angle) = span.Along(i / (float)planks);
            using (ink.Posed(point.X, point.Y, angle + i % 3 * 4 - 4))
                ink.Paint(Form.Box(-8, -25, 8, 25, 2), Lit(i % 2 == 0 ? Palette.Pine : Palette.Oak), Fine);
        }
        foreach (float aside in (float[])[-24, 24])
        {
            // The shift of 0.8 across and 0.6 down is roughly at right angles to the slanting
            // bridge, with the sign turning with its direction; the -24 lifts the rope above the
            // planks.
            var rope = span.Move(aside * 0.8f, aside * side * 0.6f - 24);
            ink.Paint(Form.Ribbon(rope, _ => 3), Lit(Palette.Linen), new(2.4f, 0, 0, 0));
            foreach (var post in (SKPoint[])[rope.Points[0], rope.Points[^1]])
                ink.Paint(Form.Box(post.X - 5, post.Y - 8, post.X + 5, post.Y + 28, 3), Palette.Walnut, Fine);
        }
    }
}
