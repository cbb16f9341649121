/*
 * Paints single props of a landscape onto an Ink; the class keeps nothing between calls. Y grows
 * downwards, so negative y lies above the foot. Several methods pose the ink at x, y and then draw
 * around the origin, while others add x and y to their forms by hand. Painting goes from back to
 * front, so the order of statements decides what covers what. AddStroke gathers lines and
 * FlushStrokes draws them in one colour; Crack leaves that flush to its callers, FrozenPond and
 * Fissures.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Quests;

/// <summary>What lies in the foreground of a landscape, beside the room that the fighters need. Things stand on x, y.</summary>
internal static class Wayside
{
    public static void Haystack(Ink ink, float x, float y, float size)
    {
        Tone straw = BuildingParts.Straw;
        // The pose is not in force yet, so the shadow multiplies by size itself.
        ink.CastShadow(x + 40 * size, y, 220 * size, 30 * size, 0.5f);
        using var _ = ink.Posed(x, y, 0, size);
        BuildingParts.Beam(ink, 0, -280, 12, -390, 7);
        // From the bottom layer up, so that each higher one overlaps the one beneath. The pole
        // came first: it rises to -390 and the straw only to -330, so about 60 of it show.
        foreach (var (half, foot, top) in new[] { (170f, 0f, -230f), (150f, -110f, -290f), (96f, -220f, -330f) })
        {
            ink.Paint(Form.Blob(-half, foot, -half, foot, -half * 0.7f, top * 0.7f + foot * 0.3f, 0, top, half * 0.7f, top * 0.7f + foot * 0.3f,
                half, foot, half, foot, 0, foot + 14).Tufts(3, 22, 14, 0, 1, p => p.Y > foot - 6), straw, new(5, 26, 5, 0));
            ink.Strands(Form.Line(-half * 0.3f, top + 40, -half * 0.85f, foot), Form.Line(half * 0.3f, top + 40, half * 0.85f, foot), 12, 4,
                straw.Dark);
        }
    }

    /// <summary>It won the prize, and nobody can lift it.</summary>
    public static void Turnip(Ink ink, float x, float y, float size, Tone leaf)
    {
        using var _ = ink.Posed(x, y, 6, size);
        // Five leaves fan out at -52, -26, 0, 26 and 52 degrees from a pivot at -120. It lies
        // inside the root, which comes next and hides where they meet.
        for (int i = 0; i < 5; i++)
            using (ink.Posed(0, -120, i * 26 - 52))
            {
                ink.Paint(Form.Oval(0, -90, 26, 80).Tufts(i, 30, 7, round: true), leaf.Lighter(i % 2 * 0.4f), Medium);
                ink.Stroke(Form.Line(0, 0, 0, -150), 6, leaf.Light);
            }
        var root = Form.Blob(0, -140, 76, -112, 100, -50, 70, 6, -70, 6, -100, -50, -76, -112);
        ink.Paint(root, Palette.Linen, Large);
        // The rose oval reaches 130 to each side and the root only 100, so it is held within the
        // root. The contour follows, or the oval would paint over it.
        using (ink.Within(root))
            ink.Paint(Form.Oval(0, -130, 130, 80).Tufts(1, 30, 9, round: true), Palette.Rose, new(0, 14, 4, 0));
        ink.Contour(root, 6);
        ink.Paint(Form.Oval(0, 8, 116, 16).Tufts(2, 26, 7, round: true), Palette.Walnut, Fine);
    }

    public static void OpenGrave(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y);
        BuildingParts.Beam(ink, 200, -130, 240, -330, 8);
        BuildingParts.Beam(ink, 212, -336, 270, -324, 9);
        ink.Metal(Form.Box(-30, -60, 30, 30, 10).Turn(11, 0, 0).Move(196, -110), Palette.Steel, Medium);
        var spoil = Form.Blob(20, -20, 20, -20, 130, -110, 240, -100, 360, 10, 360, 10, 200, 20).Wobble(1, 6, 36);
        ink.Paint(spoil, Palette.Oak, Large);
        ink.Spots(spoil, 16, 8, Palette.Walnut);
        ink.Paint(Form.Poly(-200, -30, 110, -30, 190, 60, -170, 60).Wobble(2, 4, 40), Palette.Walnut, Large);
        // Lies inside the earth just painted: 34 of that stay visible at the far edge (-30 to 4),
        // but 3 at the near one (57 to 60).
        ink.Fill(Form.Poly(-170, 4, 136, 4, 184, 57, -160, 57), Palette.InkNight);
        foreach (int side in Sides)
            ink.Eye(side * 22, 32, 16, Palette.Candle, Palette.InkNight, 0.3f);
    }

    public static void FallenColumn(Ink ink, float x, float y, Tone stone, Tone leaf)
    {
        ink.CastShadow(x + 40, y, 380, 36, 0.6f);
        foreach (var (aside, length, degrees) in new[] { (-260f, 300f, 5f), (110f, 170f, -7f) })
            using (ink.Posed(x + aside, y - 70, degrees))
            {
                ink.Paint(Form.Box(-20, -70, length, 70, 20).Wobble(1, 3, 40), stone, new(6, 30, 6, 0));
                for (int flute = -2; flute <= 2; flute++)
                    ink.AddStroke(Form.Line(0, flute * 24, length - 20, flute * 24), 8, 0.6f, 0.9f);
                // Flushed before the end face, because the flutes stop 20 short of the end and the
                // face reaches up to 36 back over them.
                ink.FlushStrokes(stone.Dark);
                ink.Paint(Form.Oval(length, 0, 36, 70), stone.Lighter(0.5f), Medium);
                ink.Fill(Form.Box(length - 7, -13, length + 7, 13), stone.Dark);
            }
        ink.Foliage(Form.Oval(x - 170, y - 140, 100, 34), leaf, 22, Fine);
        Plants.Bush(ink, x + 70, y + 16, 90, leaf.Base);
    }

    public static void Log(Ink ink, float x, float y, Tone moss)
    {
        Tone bark = Palette.Walnut;
        ink.CastShadow(x, y, 360, 36, 0.6f);
        using var _ = ink.Posed(x, y - 66, 4);
        // Trunk and branch go into one Merge and so share one bark; the branch narrows from 28
        // towards 14 at its tip.
        ink.Merge(bark, new(7, 30, 6, 0), Form.Box(-340, -70, 240, 70, 40).Wobble(1, 6, 70),
            Form.Ribbon(Form.Line(-120, -40, -170, -130, -160, -190), t => 28 - 14 * t));
        ink.Strands(Form.Line(-320, -44, 210, -50), Form.Line(-320, 50, 210, 54), 7, 6, bark.Dark);
        ink.Paint(Form.Oval(30, -62, 130, 20).Tufts(2, 26, 12, 0, 1, round: true), moss.Lighter(0.4f), Fine);
        ink.Paint(Form.Oval(240, 0, 44, 70), Palette.Pine, Medium);
        ink.Paint(Form.Oval(242, 2, 28, 50), Palette.InkNight, Fine);
    }

    public static void Pool(Ink ink, float x, float y, float half, Tone water, Tone bank)
    {
        var pool = Form.Oval(x, y, half, half * 0.18f).Wobble((int)x, half * 0.05f, half * 0.5f);
        ink.Fill(pool.Grow(14), Palette.Fade(bank.Dark, 0.6f));
        ink.Paint(pool, water, new(4, 0, 6, 0));
        // With half 500 the three glints centre on x - 180, x and x + 180 and are 240 long, so the
        // outermost end at 300, on the water. Scaling the line before it becomes a stroke keeps
        // its width at 7.
        for (int i = -1; i <= 1; i++)
            ink.AddStroke(Form.Line(-0.24f, 0, 0, 0.01f, 0.24f, 0).Scale(half, half, 0, 0).Move(x + i * half * 0.36f, y + i * half * 0.06f), 7);
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.6f));
    }

    /// <summary>A volley that hit the ground.</summary>
    public static void Arrows(Ink ink, float x, float y, float size)
    {
        for (int i = 0; i < 4; i++)
            using (ink.Posed(x + (i * 64 - 96) * size, y + i % 2 * 30 * size, ink.Dice.Around(-16, 12), size))
            {
                ink.Fill(Form.Oval(0, 0, 20, 6), Palette.Fade(Palette.Ink, 0.5f));
                ink.Paint(Form.Poly(0, -110, 17, -130, 17, -176, 0, -158, -17, -176, -17, -130), i % 2 == 0 ? Palette.Brick : Palette.Linen, Fine);
                ink.Paint(Form.Box(-4, -166, 4, 0), Palette.Pine, Finish.Flat);
            }
    }

    /// <summary>A dune by its peak: a lit slope, a sharp crest, and a shaded slope.</summary>
    public static void Dune(Ink ink, float x, float top, float half, Tone sand)
    {
        // The dune is drawn for a half-width of 1000 and squeezed sideways only: half 500 halves
        // the widths, keeps the heights and so makes it steeper.
        using var _ = ink.Posed(x, top, 0, half / 1000, 1);
        var slope = Form.Line(-1000, 250, -500, 130, -160, 20, 0, 0);
        // The colour has faded out at 300, above the form's lower edge at 400, so that edge does
        // not show.
        ink.Fill(Form.Of([.. slope.Points, new(300, 400), new(-1000, 400)], closed: true), sand.Light, Palette.Fade(sand.Base, 0), new(0, 0),
            new(0, 300));
        ink.Fill(Form.Blob(0, 0, 0, 0, 300, 70, 640, 210, 1000, 300, 1000, 300, 500, 370, -120, 400, -120, 400, 130, 250, -10, 110),
            Palette.Mix(sand.Dark, sand.Base, 0.35f));
        ink.Stroke(Form.Line(-700, 180, -500, 130, -160, 20, 0, 0, 0, 0, 300, 70, 640, 210), 6, sand.Dark);
        for (int i = 0; i < 7; i++)
            ink.AddStroke(Form.Line(-70, 14, -20, 0, 30, 10, 80, -4).Move(-200 - i % 3 * 110, 110 + i * 30), 5);
        ink.FlushStrokes(Palette.Fade(sand.Dark, 0.5f));
    }

    public static void Sledge(Ink ink, float x, float y)
    {
        ink.CastShadow(x + 20, y, 230, 20, 0.4f);
        using var _ = ink.Posed(x, y, -3);
        foreach (float leg in new[] { -110f, 80 })
            BuildingParts.Beam(ink, leg, -6, leg, -64, 9);
        Features.Rod(ink, Palette.Brick, 9, -190, 0, 0, 0, 150, -4, 214, -50, 196, -104, 166, -84);
        BuildingParts.Beam(ink, -180, -68, 150, -68, 11);
        // Three logs lie on four, shifted by half the spacing of 64 to rest in the gaps. Each is
        // 62 wide, which leaves 2 between neighbours.
        foreach (var (aside, up) in new[] { (-120f, 108f), (-56f, 108f), (8f, 108f), (72f, 108f), (-88f, 160f), (-24f, 160f), (40f, 160f) })
        {
            ink.Paint(Form.Oval(aside, -up, 31, 30), Palette.Pine, Medium);
            ink.Contour(Form.Oval(aside, -up, 14, 13), 3, Palette.Walnut);
        }
        ink.Paint(Form.Oval(-24, -192, 100, 18).Tufts(1, 34, 8, round: true), House.Snowy, Fine);
    }

    public static void FrozenPond(Ink ink, float x, float y, Tone ice)
    {
        var pond = Form.Oval(x, y, 1020, 180).Wobble(3, 30, 260);
        ink.Paint(pond.Grow(20).Tufts(1, 90, 9, round: true), House.Snowy, new(0, 14, 0, 0));
        ink.Paint(pond, ice, new(4, 0, 8, 0));
        using (ink.Within(pond))
        {
            // The streaks run from 220 below the middle to 220 above it, past the pond's 180, so
            // that its edge cuts their ends.
            foreach (var (aside, width) in new[] { (-620f, 130f), (-440f, 40f), (160f, 190f), (400f, 50f) })
                ink.Fill(Form.Poly(0, 220, 260, -220, 260 + width, -220, width, 220).Move(x + aside, y), Palette.Fade(ice.Light, 0.45f));
            foreach (var (aside, down) in new[] { (-260f, 70f), (200f, -60f), (620f, 60f) })
                Crack(ink, x + aside, y + down, 190, 6);
            // Has to happen while the ink is still held within the pond, since Crack has only
            // gathered its strokes.
            ink.FlushStrokes(Palette.Cream);
        }
        // Somebody has gone home and left the rod to it.
        ink.Paint(Form.Oval(x + 780, y - 30, 76, 20), Palette.Royal, Medium);
        // The upper end is also the last point of the rod; move them together.
        ink.Stroke(Form.Line(x + 780, y - 30, x + 784, y - 250), 3, null, 1, 1);
        Features.Rod(ink, Palette.Oak, 6, x + 1010, y - 50, x + 920, y - 200, x + 784, y - 250);
        Props.Stool(ink, x + 1030, y - 30, 120, Palette.Oak);
    }

    /// <summary>The embers under a crust of lava shine through its cracks.</summary>
    public static void Fissures(Ink ink)
    {
        SKPoint[] places = [new(1200, 1040), new(1800, 1100), new(480, 1190), new(1280, 1330), new(2150, 1290)];
        for (int i = 0; i < places.Length; i++)
            places[i].Offset(ink.Dice.Around(0, 260), ink.Dice.Around(0, 50));
        // Wide and dull first, narrow and bright last. Each colour visits every place before the
        // next begins, so the bright cores stay on top where cracks cross. The passes line up
        // because Crack repeats its path for the same place.
        foreach (var (width, colour) in new[] { (34f, Palette.Fade(Palette.Brick, 0.4f)), (15f, Palette.Ember), (6f, Palette.Candle) })
        {
            // Nearer cracks are larger: at y 1000 the size is 198 and the width 0.67 of the given
            // one, at y 1300 they are 396 and 1.17.
            foreach (var (x, y) in places.Select(place => (place.X, place.Y)))
                Crack(ink, x, y, (y - 700) * 0.66f, width * (y - 600) / 600);
            ink.FlushStrokes(colour);
        }
    }

    public static void FallenLeaves(Ink ink)
    {
        SKColor[] colours = [Palette.Pumpkin, Palette.Ochre, Palette.Brick];
        for (int i = 0; i < 70; i++)
        {
            // Size stands for nearness, from 0.43 at y 900 to 1.3 at 1420.
            float y = ink.Dice.Range(900, 1420), size = (y - 640) / 600;
            using (ink.Posed(ink.Dice.Range(0, 2560), y, ink.Dice.Around(0, 30), size))
                ink.Paint(Form.Blob(-26, 0, -26, 0, 0, -10, 26, 0, 26, 0, 0, 10), colours[i % colours.Length], new(2.4f, 4, 0, 0));
        }
    }

    /// <summary>Adds the strokes of a crack that wanders sideways and forks; the same place gives the same crack.</summary>
    private static void Crack(Ink ink, float x, float y, float size, float width)
    {
        // Its own dice, seeded by the place, so that ink.Dice has no part in the path. Main line
        // and forks throw them in turn; an extra throw would change all that follows.
        var dice = new Dice((int)(x + y));
        var main = Wandering(new(x - size, y), dice.Around(0, 0.3f), 10);
        ink.AddStroke(Form.Of(main, closed: false).Resample(60), width);
        foreach (var (corner, heading) in new[] { (3, 1.1f), (5, -0.9f), (7, 0.8f) })
            ink.AddStroke(Form.Of(Wandering(main[corner], heading, 4), closed: false).Resample(24), width * 0.6f, 1);

        SKPoint[] Wandering(SKPoint from, float heading, int count)
        {
            var corners = new SKPoint[count];
            corners[0] = from;
            for (int i = 1; i < count; i++)
            {
                // Each step turns 0.1 to 0.9 radians off the same heading, to alternate sides,
                // which makes the zigzag. The step is then flattened to lie on the ground: for
                // size 190 at most 49 across and 17 up or down.
                var (sin, cos) = MathF.SinCos(heading + dice.Range(0.1f, 0.9f) * (i % 2 * 2 - 1));
                corners[i] = corners[i - 1] + new SKPoint(cos * 0.26f * size, sin * 0.09f * size);
            }
            return corners;
        }
    }
}
