/*
 * Draws trees, bushes and flowering grass onto an ink, with measures given as fractions of the
 * plant's size so that one routine serves near and far. Tree mixes the haze into its colours, then
 * hands firs, dead trees and willows to their own methods, draws poplars itself and sends oak,
 * birch and apple through a shared crown. Up is negative y, so heights are subtracted from the
 * foot. Shapes are painted from back to front, and the order of the calls decides what covers
 * what. Strokes added to the ink get their colour only at FlushStrokes, so one colour's strokes
 * must be flushed before the next are gathered.
 */
namespace VantorGames.Art.Scenery;

internal enum TreeKind { Oak, Fir, Birch, Poplar, Willow, Apple, Dead }

/// <summary>What grows. x, y is the middle of the foot; the ink's dice make every one different.</summary>
internal static class Plants
{
    private static readonly Finish Large = new(6, 14, 4, 0), Medium = new(4.6f, 9, 3, 0), Fine = new(3.4f, 6, 2, 0);
    private static readonly SKColor Air = Palette.Hex(0xC9D2C4);

    /// <summary>
    /// A haze of 0 keeps the colour exactly; a larger one moves it towards Air, so that distant
    /// plants pale into the background.
    /// </summary>
    private static Tone Far(SKColor color, float haze) => haze > 0 ? Palette.Mix(color, Air, haze) : color;

    /// <summary>
    /// Snow shows on firs and on the kinds that reach the shared crown below; poplar, dead tree and
    /// willow return before it is looked at. The shadow goes first so that the tree stands on top
    /// of it.
    /// </summary>
    public static void Tree(Ink ink, float x, float y, float size, SKColor leaf, TreeKind kind = TreeKind.Oak, float haze = 0, bool snow = false)
    {
        ink.CastShadow(x + size * 0.12f, y, size * 0.44f, size * 0.08f, 0.45f);
        Finish line = size > 200 ? Medium : Fine;
        Tone tone = Far(leaf, haze), bark = Far(kind == TreeKind.Birch ? Palette.Hex(0xE2DACA) : Palette.Hex(0x7A5336), haze);
        switch (kind)
        {
            case TreeKind.Fir:
                Fir(ink, x, y, size, tone, bark, snow);
                return;
            case TreeKind.Poplar:
                Trunk(ink, x, y, size * 0.5f, size * 0.04f, bark, line);
                ink.Foliage(Form.Blob(x - size * 0.1f, y - size * 0.14f, x - size * 0.17f, y - size * 0.5f, x, y - size * 1.08f,
                    x + size * 0.17f, y - size * 0.5f, x + size * 0.1f, y - size * 0.14f), tone, Math.Max(8, size * 0.075f), line);
                return;
            case TreeKind.Dead:
                Gnarled(ink, x, y, size, bark, line);
                return;
            case TreeKind.Willow:
                Willow(ink, x, y, size, tone, bark, line);
                return;
        }
        bool birch = kind == TreeKind.Birch;
        // From here on only oak, birch and apple are left. A birch gets a slimmer trunk, with half
        // its width at 0.035 of the size instead of 0.06.
        Trunk(ink, x, y, size * 0.7f, size * (birch ? 0.035f : 0.06f), bark, line);
        if (birch)
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(x - size * 0.03f, y - size * (0.08f + i * 0.08f), x + size * 0.012f, y - size * (0.085f + i * 0.08f)),
                    size * 0.013f, Palette.Soot, 0.9f, 0.2f);
        // Boughs leave the trunk at 0.36 of the size and thin from 0.03 to 0.012 of it. They come
        // before the leaves, which then hide their ends.
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(x, y - size * 0.36f, x + side * size * 0.1f, y - size * 0.5f, x + side * size * 0.2f, y - size * 0.62f),
                t => size * 0.03f * (1 - t * 0.6f)), bark, line);
        int clumps = birch ? 7 : 6;
        for (int i = 0; i < clumps; i++)
        {
            // Far and low clumps first, the light ones at the upper left last.
            float a = 0.4f + i * MathF.PI * 2 / clumps + ink.Dice.Range(-0.35f, 0.35f), spread = i == clumps - 1 ? 0.05f : birch ? 0.2f : 0.23f;
            float cx = x + MathF.Cos(a) * size * spread,
                cy = y - size * (birch ? 0.76f : 0.72f) + MathF.Sin(a) * size * spread * (birch ? 1.1f : 0.72f),
                r = size * ink.Dice.Range(0.17f, 0.25f) * (birch ? 0.8f : 1);
            // Each clump is a little lighter than the one before: of six, the first is darkened by
            // 0.3 and the last by 0.05.
            ink.Foliage(Form.Oval(cx, cy, r * 1.15f, r * 0.92f), tone.Darker(0.3f - 0.3f * i / clumps),
                Math.Max(9, size * (birch ? 0.06f : 0.085f)), line);
        }
        if (kind == TreeKind.Apple)
            for (int i = 0; i < 11; i++)
                ink.Paint(Form.Oval(x + ink.Dice.Around(0, size * 0.3f), y - size * 0.72f + ink.Dice.Around(0, size * 0.2f), size * 0.024f,
                    size * 0.024f), Palette.Brick, new(2.8f, 3, 1.6f, 0));
        // Five caps follow the round of the crown: the middle one lies at 0.96 of the size, the
        // outer ones at 0.96 - 2 * 0.07 = 0.82.
        if (snow)
            for (int i = 0; i < 5; i++)
                ink.Paint(Form.Oval(x + (i - 2) * size * 0.12f, y - size * (0.96f - MathF.Abs(i - 2) * 0.07f), size * 0.1f, size * 0.04f)
                    .Tufts(i, size * 0.06f, size * 0.014f, round: true), House.Snowy, new(2.8f, 5, 0, 0));
    }

    /// <summary>
    /// Half is half the width of the trunk near its top; the foot flares to 2.6 times that on the
    /// left and 2.8 on the right, so leave room for it. Corner points are listed twice in a row,
    /// and both of a pair must move together.
    /// </summary>
    private static void Trunk(Ink ink, float x, float y, float height, float half, Tone bark, Finish line)
    {
        ink.Paint(Form.Blob(x - half * 2.6f, y, x - half * 2.6f, y, x - half * 1.1f, y - height * 0.16f, x - half * 0.9f, y - height,
            x + half * 0.9f, y - height, x + half * 1.1f, y - height * 0.16f, x + half * 2.8f, y, x + half * 2.8f, y,
            x + half, y - height * 0.03f, x - half * 0.8f, y - height * 0.02f), bark, line);
        for (int i = 0; i < 3; i++)
            ink.AddStroke(Form.Line(x + (i - 1) * half * 0.6f, y - height * 0.12f, x + (i - 1) * half * 0.5f, y - height * 0.36f),
                Math.Max(2, half * 0.2f));
        ink.FlushStrokes(Palette.Fade(bark.Dark, 0.8f));
    }

    /// <summary>A dead tree: every bough forks into two thinner ones.</summary>
    private static void Gnarled(Ink ink, float x, float y, float size, Tone bark, Finish line)
    {
        // Collects roots and boughs as separate forms, so that Merge can paint them as one piece
        // of wood with a single finish.
        var wood = new List<Form>();
        float half = size * 0.062f;
        foreach (int side in Sides)
            wood.Add(Form.Ribbon(Form.Line(x, y - half * 2, x + side * half, y - half * 0.5f, x + side * half * 2.8f, y + 3),
                t => half * (0.8f - 0.7f * t)));
        Grow(new(x, y), ink.Dice.Around(0, 0.14f), size * 0.4f, half, 0);
        // Grow adds a bough before those that spring from it, so reversing puts the twigs first
        // and the trunk and roots last.
        wood.Reverse();
        ink.Merge(bark, line, [.. wood]);
        ink.Paint(Form.Oval(x, y - size * 0.17f, half * 0.36f, half * 0.7f), Palette.Bog, Finish.Flat);

        // Adds one bough and then calls itself for the next forks. The angle is measured from
        // straight up, in radians, which is why sine moves x and cosine is taken from y. Forks 0
        // to 3 are drawn, and fork 3 ends the recursion.
        void Grow(SKPoint from, float angle, float length, float width, int fork)
        {
            var (sin, cos) = MathF.SinCos(angle);
            SKPoint to = new(from.X + sin * length, from.Y - cos * length);
            // The crook bends the middle of the bough at right angles to its direction, to the
            // other side at each fork. Boughs keep 0.7 of their width at the end so that the next
            // can join, but the last run out to a tenth.
            float crook = length * ink.Dice.Range(0.06f, 0.14f) * (fork % 2 == 0 ? 1 : -1), taper = fork == 3 ? 0.9f : 0.3f;
            // A bough past the first starts half its width back inside its parent, which closes
            // the joint. The trunk keeps its y, so it does not sink below the foot.
            wood.Add(Form.Ribbon(Form.Line(from.X - sin * width * 0.5f, from.Y + (fork > 0 ? cos * width * 0.5f : 0),
                (from.X + to.X) / 2 + cos * crook,
                (from.Y + to.Y) / 2 + sin * crook, to.X, to.Y), t => width * (1 - taper * t)));
            if (fork == 3)
                return;
            // Only 0.8 of the parent's angle is handed on, which turns the boughs back towards the
            // upright before the side swing is added.
            foreach (int side in Sides)
                Grow(to, angle * 0.8f + side * ink.Dice.Range(0.3f, 0.8f), length * ink.Dice.Range(0.52f, 0.76f), width * 0.56f, fork + 1);
        }
    }

    /// <summary>Its leaves hang in locks, the dark ones behind the trunk.</summary>
    private static void Willow(Ink ink, float x, float y, float size, Tone leaf, Tone bark, Finish line)
    {
        // The order makes the depth: the darkest lock, then the trunk, then the front locks, with
        // the lightest last.
        Lock(0, 0.9f, 0.4f, 0.62f, leaf.Darker(0.7f));
        Trunk(ink, x, y, size * 0.6f, size * 0.07f, bark, line);
        Lock(-0.33f, 0.78f, 0.15f, 0.6f, leaf);
        Lock(0.33f, 0.76f, 0.15f, 0.56f, leaf.Darker(0.3f));
        Lock(0.15f, 0.94f, 0.19f, 0.5f, leaf.Darker(0.1f));
        Lock(-0.12f, 1, 0.2f, 0.46f, leaf.Lighter(0.25f));

        // All measures are fractions of the tree's size, and drop counts down from the crown. With
        // top 0.9 and drop 0.62 the hem hangs at 0.28 of the size above the foot.
        void Lock(float aside, float top, float half, float drop, Tone tone)
        {
            float middle = x + aside * size, crown = y - top * size, w = half * size, hem = crown + drop * size;
            // The test on p.Y keeps the tufts to the hem, so the crown and the sides of the lock
            // stay smooth.
            ink.Paint(Form.Blob(middle, crown, middle + w * 0.8f, crown + w * 0.5f, middle + w, hem, middle + w, hem,
                middle - w, hem, middle - w, hem, middle - w * 0.8f, crown + w * 0.5f).Tufts((int)middle, size * 0.05f, size * 0.08f, 0, 1,
                p => p.Y > hem - 4), tone, line);
            ink.Strands(Form.Line(middle - w * 0.2f, crown + 8, middle - w * 0.7f, crown + w * 0.7f, middle - w * 0.8f, hem),
                Form.Line(middle + w * 0.2f, crown + 8, middle + w * 0.7f, crown + w * 0.7f, middle + w * 0.8f, hem), 7, size * 0.012f, tone.Dark);
        }
    }

    private static void Fir(Ink ink, float x, float y, float size, Tone leaf, Tone bark, bool snow)
    {
        // The stem is only 0.26 of the size high; the lowest tier, whose hem is at 0.14, covers
        // its top.
        ink.Paint(Form.Box(x - size * 0.04f, y - size * 0.26f, x + size * 0.04f, y, 2), bark, Fine);
        int tiers = 4 + ink.Dice.Whole(0, 2);
        float lean = ink.Dice.Around(0, size * 0.03f);
        for (int i = 0; i < tiers; i++)
        {
            // Tiers go from the bottom up, so each overlaps the one below. The cast keeps t a
            // fraction. With four tiers the last has t = 0.75: hem at 0.68 of the size, tip at
            // about 1.0, the full height.
            float t = i / (float)tiers, low = y - size * (0.14f + t * 0.72f), high = low - size * 0.42f * (1 - t * 0.32f),
                w = size * (0.34f - t * 0.24f) * ink.Dice.Range(0.92f, 1.1f), cx = x + lean * t;
            var skirt = new List<float> { cx, high, cx, high, cx + w * 0.42f, (low + high) / 2, cx + w, low, cx + w, low };
            // The outline runs from the tip down the right side, then along the hem from right to
            // left, then up the left. Each of the four teeth has a notch before it, and the middle
            // two hang lower so that the hem looks round.
            for (int k = 1; k < 5; k++)
            {
                float px = cx + w - 2 * w * k / 5f;
                skirt.AddRange([px + w * 0.2f, low - size * 0.035f, px, low + size * (k is 2 or 3 ? 0.025f : 0.012f), px, low
                    + size * (k is 2 or 3 ? 0.025f : 0.012f)]);
            }
            skirt.AddRange([cx - w, low, cx - w, low, cx - w * 0.42f, (low + high) / 2]);
            ink.Paint(Form.Blob([.. skirt]), leaf.Darker(0.22f - t * 0.22f), size > 200 ? Large : Fine);
            // Small firs go without needle strokes, which have a least width of 2.4 and would clog
            // them.
            if (size > 90)
                for (int k = -1; k <= 1; k++)
                    ink.AddStroke(Form.Line(cx + k * w * 0.2f, high + (low - high) * 0.5f, cx + k * w * 0.46f, low - size * 0.05f),
                        Math.Max(2.4f, size * 0.012f));
            ink.FlushStrokes(Palette.Fade(leaf.Dark, 0.8f));
            // The snow of a tier is laid before the next tier is painted, so the upper branches
            // cover part of it.
            if (snow)
                ink.Paint(Form.Blob(cx, high - size * 0.01f, cx - w * 0.5f, (low + high) / 2 + size * 0.02f, cx - w * 0.24f, (low + high) / 2, cx,
                    (low + high) / 2 + size * 0.05f, cx + w * 0.26f, (low + high) / 2 - size * 0.02f), House.Snowy, new(2.8f, size * 0.02f, 0, 0));
        }
    }

    public static void Bush(Ink ink, float x, float y, float size, SKColor leaf, bool snow = false)
    {
        // Only the upper outline is rolled by the dice; the points near the ground are fixed, so
        // the bush keeps its place on x, y.
        ink.Foliage(Form.Blob(x - size * 0.6f, y - size * 0.1f, x - size * ink.Dice.Range(0.4f, 0.55f), y - size * ink.Dice.Range(0.4f, 0.6f),
            x - size * 0.05f, y - size * ink.Dice.Range(0.56f, 0.74f),
            x + size * ink.Dice.Range(0.34f, 0.5f), y - size * ink.Dice.Range(0.4f, 0.56f), x + size * 0.62f, y - size * 0.12f, x, y + size * 0.04f),
            leaf, size * 0.17f, Medium);
        if (snow)
            ink.Paint(Form.Blob(x - size * 0.4f, y - size * 0.46f, x, y - size * 0.7f, x + size * 0.4f, y - size * 0.44f,
                x + size * 0.16f, y - size * 0.5f, x - size * 0.1f, y - size * 0.42f), House.Snowy, new(3, 6, 0, 0));
    }

    private static readonly SKColor[] Blossoms = [Palette.Cream, Palette.Ochre, Palette.Rose, Palette.Sky, Palette.Witch, Palette.Brick];

    /// <summary>Grass in drifts, some of them full of flowers.</summary>
    public static void Meadow(Ink ink, SKRect area, int count, Tone grass, float size = 18, Func<SKPoint, bool>? where = null)
    {
        // Plants come in whole drifts of nine: a count of 100 gives 11 drifts with 99 plants, and
        // a count below 9 gives none.
        const int Drift = 9;
        SKColor shade = Palette.Fade(grass.Dark, 0.8f), light = Palette.Fade(grass.Light, 0.8f);
        // Allocated once outside the loop and used again by each drift, as stack space taken in
        // the loop would pile up until the method returns.
        Span<SKPoint> heads = stackalloc SKPoint[Drift];
        for (int drift = 0; drift < count / Drift; drift++)
        {
            // Depth 0 is the far edge at the top, 1 the near one at the bottom. Plants grow with
            // it, from 0.5 to 1.3 times size.
            float depth = ink.Dice.Unit(), x = ink.Dice.Range(area.Left, area.Right), y = area.Top + area.Height * depth,
                s = size * (0.5f + 0.8f * depth);
            bool lit = drift % 3 == 0, blooms = drift % 5 < 2;
            int grown = 0;
            for (int i = 0; i < Drift; i++)
            {
                SKPoint foot = new(x + ink.Dice.Around(0, s * 5), y + ink.Dice.Around(0, s * 0.9f));
                // Without a filter the comparison is null against false, which does not hold, so
                // the plant stays. Only the foot is tested; blades may lean over the border.
                if (where?.Invoke(foot) == false)
                    continue;
                for (int k = -1; k <= 1; k++)
                    ink.AddStroke(Form.Line(foot.X + k * s * 0.2f, foot.Y, foot.X + k * s * 0.5f, foot.Y - s * ink.Dice.Range(0.7f, 1.3f)),
                        Math.Max(2.6f, s * 0.2f), 0.9f, 0.1f);
                heads[grown++] = new(foot.X, foot.Y - s * ink.Dice.Range(0.9f, 1.2f));
            }
            ink.FlushStrokes(lit ? light : shade);
            if (!blooms)
                continue;
            // With size 18, drift 5 gives (2 + 18) % 6 = 2, Rose. Size must not be negative, or
            // the index could be too.
            SKColor blossom = Blossoms[(drift / 2 + (int)size) % Blossoms.Length];
            // Only the first grown entries belong to this drift; the rest may be left from an
            // earlier one.
            foreach (var head in heads[..grown])
            {
                // Five petals, 1.257 radians or a fifth of a turn apart. They are flushed for each
                // head, so that its centre can be laid on top.
                for (int k = 0; k < 5; k++)
                {
                    var (sin, cos) = MathF.SinCos(k * 1.257f);
                    ink.AddStroke(Form.Line(head.X, head.Y, head.X + cos * s * 0.3f, head.Y + sin * s * 0.26f), s * 0.24f, 0.6f, 0.8f);
                }
                ink.FlushStrokes(blossom);
                ink.Fill(Form.Oval(head.X, head.Y, s * 0.1f, s * 0.09f), blossom == Palette.Ochre ? Palette.Walnut : Palette.Candle);
            }
        }
    }
}
