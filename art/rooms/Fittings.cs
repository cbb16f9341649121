/*
 * Paints furniture and other fittings straight onto the ink it is given, and keeps nothing between
 * calls. Each method works from back to front, so that later shapes hide the ends and seams of
 * earlier ones; changing the order of the calls changes what is seen. Measures are mostly shares
 * of the size that is passed in, so a thing grows as a whole. Some methods build on others: the
 * armour stand on Item, the cauldron on Brew. Window and Books also throw the ink's dice, so their
 * look depends on what was thrown before.
 */
namespace VantorGames.Art.Rooms;

/// <summary>What stands and hangs in rooms; coordinates are those of the scene, the lower middle of the thing unless said otherwise.</summary>
internal static partial class Fittings
{
    /// <summary>
    /// Chosen by how large the painted shape is, so that a rivet or a coin does not get the finish
    /// of a counter. The rooms that import this class use them too.
    /// </summary>
    public static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>An item as it lies in a bag, round a point.</summary>
    public static void Item(Ink ink, string name, float x, float y, float size, float degrees = 0)
    {
        // The picture is made anew for each call and freed at its end. Its side is cut to whole
        // pixels, while the place below is still reckoned from the full size: 162.8 gives 162
        // pixels, set 81.4 left of the middle.
        using var picture = ItemFamily.Render(name, (int)size);
        using var _ = ink.Posed(x, y, degrees);
        // Saved and restored in a pair, or the turn would stay on the canvas for all that is
        // painted afterwards.
        ink.Canvas.Save();
        ink.Canvas.RotateDegrees(degrees, x, y);
        ink.Canvas.DrawImage(picture, x - size / 2, y - size / 2, ink.Sampling);
        ink.Canvas.Restore();
    }

    /// <summary>A window with the town behind it; x, y is the middle of the opening.</summary>
    public static void Window(Ink ink, float x, float y, float width, float height, bool night, Tone wood, bool round = false)
    {
        float l = x - width / 2, r = x + width / 2, t = y - height / 2, b = y + height / 2;
        // The arch begins a fifth of the height below the top and has its peak in the middle;
        // below that the sides go straight down to the sill.
        var opening = round
            ? Form.Oval(x, y, width / 2, height / 2)
            : Form.Blob(l, b, l, b, l, t + height * 0.2f, x, t, r, t + height * 0.2f, r, b, r, b);
        var (high, low) = night ? (Palette.Hex(0x2E3468), Palette.Hex(0x8A78A8)) : (Palette.Hex(0x8CC2CC), Palette.Hex(0xF8E6B8));
        // Sky, houses and panes all reach past the opening, and only this limit cuts them to its
        // shape.
        using (ink.Within(opening))
        {
            // The sides of the opening swell beyond its corners.
            ink.Fill(Form.Box(l - width / 4, t - height / 4, r + width / 4, b), high, low, new(x, t), new(x, b));
            ink.Fill(Form.Oval(x + width * 0.2f, t + height * 0.32f, width * 0.11f, width * 0.11f),
                night ? Palette.Hex(0xF5ECC8) : Palette.Hex(0xFFF6D0));
            // Stars keep to the upper half, above the roofs. They take their throws before the
            // houses do, so the same dice give other houses by night than by day.
            if (night)
                for (int i = 0; i < 8; i++)
                    ink.Spark(ink.Dice.Range(l, r), ink.Dice.Range(t, y), ink.Dice.Range(4, 9), Palette.Cream);
            for (int i = 0; i < 4; i++)
            {
                // The middles lie 0.27 of the width apart and each house is 0.26 wide, so the
                // walls all but touch. The first and the last stick out at the sides and are cut
                // off. Walls rise 16 to 34 hundredths of the height above the sill.
                float hx = l + width * (0.1f + i * 0.27f), hy = b - height * ink.Dice.Range(0.16f, 0.34f), w = width * 0.13f;
                SKColor wall = night ? Palette.Hex(0x3E3A70) : Palette.Hex(0xC8A880), roof = night ? Palette.Hex(0x2A2754) : Palette.Hex(0xA85C48);
                ink.Fill(Form.Box(hx - w, hy, hx + w, b + 4), wall);
                // The eaves hang 6 below the top of the wall and wider than it, which hides the
                // upper edge.
                ink.Fill(Form.Poly(hx - w * 1.3f, hy + 6, hx, hy - height * 0.17f, hx + w * 1.3f, hy + 6), roof);
                if (night)
                    ink.Fill(Form.Box(hx - w * 0.3f, hy + 16, hx + w * 0.2f, hy + 40, 3), Palette.Hex(0xFFCF5E));
            }
            // The distance between the leads, never under 60: a width of 160 would give 50 and
            // gets 60, while 320 gives 100.
            float pane = Math.Max(60, width / 3.2f);
            // The leads run aslant, as far sideways as the window is high, so they must begin well
            // outside it for the corners to be covered too.
            for (float d = -height - width; d < width + height; d += pane)
            {
                ink.AddStroke(Form.Line(l + d, t - 10, l + d + height, b + 10), 4.2f, 1, 1);
                ink.AddStroke(Form.Line(r - d, t - 10, r - d - height, b + 10), 4.2f, 1, 1);
            }
            // The strokes were only gathered until now. They have to be flushed before the limit
            // of the opening ends, or they would run over the wall.
            ink.FlushStrokes(night ? Palette.InkNight : Palette.InkSoft);
        }
        // The circle has 24 steps but 25 points: the last falls on the first and closes the ring.
        var rim = round
            ? Form.Ribbon(Form.Line([.. Enumerable.Range(0, 25)
                .SelectMany(i => new[] { x + width / 2 * MathF.Cos(i * MathF.Tau / 24), y + height / 2 * MathF.Sin(i * MathF.Tau / 24) })]), _ => 16)
            : Form.Ribbon(Form.Line(l, b, l, b, l, t + height * 0.2f, x, t, r, t + height * 0.2f, r, b, r, b), _ => 16);
        ink.Paint(rim, wood, Medium);
        // A round window has neither an upright bar nor a sill.
        if (round)
            return;
        ink.Paint(Form.Box(x - 8, t + 4, x + 8, b, 2), wood, Medium);
        ink.Paint(Form.Box(l - 40, b - 8, r + 40, b + 26, 5), wood.Lighter(0.3f), Large);
    }

    public static void Shelf(Ink ink, float x0, float x1, float y, Tone wood)
    {
        // The brackets stand 30 in from either end, and their tops vanish behind the board that
        // follows.
        foreach (float x in new[] { x0 + 30, x1 - 30 })
            ink.Paint(Form.Poly(x - 9, y + 6, x + 9, y + 6, x + 9, y + 60, x - 9, y + 40), wood.Darker(0.4f), Fine);
        ink.Board(new(new(x0, y), new(x1, y - 3), new(x1, y + 22), new(x0, y + 25)), wood, Medium, 3, 2);
    }

    public static void Books(Ink ink, float x0, float x1, float y, float height)
    {
        // The thinnest book takes 0.15 of the height, so with hardly less room than that left
        // there is no use in trying.
        for (float x = x0; x < x1 - height * 0.14f;)
        {
            float w = ink.Dice.Range(0.15f, 0.32f) * height, h = height * ink.Dice.Range(0.72f, 1);
            SKColor cover = ink.Dice.Pick(Palette.Wine, Palette.Fir, Palette.Royal, Palette.Leather, Palette.Plum, Palette.Ochre, Palette.Teal);
            // A book that would stick out past x1 ends the row, even if a thinner one might still
            // fit. With books 100 high this can leave a gap of up to 32.
            if (x + w > x1)
                break;
            // About one in eight leans over its lower right corner. A book 90 high then reaches 14
            // further to the right, and the next one starts so much later.
            float lean = ink.Dice.Chance(0.12f) ? 9 : 0;
            ink.Paint(Form.Box(x, y - h, x + w, y, 3).Turn(lean, x + w, y), cover, Fine);
            ink.Fill(Form.Box(x + w * 0.2f, y - h * 0.8f, x + w * 0.8f, y - h * 0.7f).Turn(lean, x + w, y), Palette.Fade(Palette.Gold, 0.9f));
            x += w + 2 + (lean > 0 ? 14 : 0);
        }
    }

    /// <summary>A counter with panels, seen from the front; returns nothing: its top is at y - height.</summary>
    public static void Counter(Ink ink, float x0, float x1, float y, float height, Tone wood, int panels = 4)
    {
        float top = y - height, deep = height * 0.16f;
        ink.CastShadow((x0 + x1) / 2, y, (x1 - x0) * 0.53f, 34, 0.6f);
        var front = new Patch(new(x0, top), new(x1, top), new(x1 - 6, y), new(x0 + 6, y));
        ink.Board(front, wood.Darker(0.25f), Large, 7, 3, 2);
        for (int i = 0; i < panels; i++)
        {
            // Gaps and edges are 0.03 of the front. Four panels begin at 0.03, 0.2725, 0.515 and
            // 0.7575, each 0.2125 wide, and so the last ends at 0.97. With no panels the front
            // stays plain.
            float u = 0.03f + i * 0.97f / panels;
            var panel = front.Part(u, 0.2f, u + 0.97f / panels - 0.03f, 0.88f);
            ink.Board(panel.Turned, wood, Medium, 5, 2, i % 2);
            ink.Contour(panel.Part(0.1f, 0.12f, 0.9f, 0.88f).Form, 4.6f, Palette.Fade(wood.Dark, 0.95f));
        }
        // The top is seen from above and narrows to the back, so it rises by 0.16 of the height
        // over y - height, which is its front edge.
        ink.Board(new(new(x0 + 16, top - deep), new(x1 - 16, top - deep), new(x1 + 26, top), new(x0 - 26, top)), wood.Lighter(0.35f), Large, 4);
        ink.Board(new(new(x0 - 26, top), new(x1 + 26, top), new(x1 + 26, top + 24), new(x0 - 26, top + 24)), wood.Lighter(0.1f), Large, 3);
    }

    /// <summary>A stand with armour, as if somebody without a head stood there.</summary>
    public static void Dummy(Ink ink, float x, float y, float size, int hero, int shape, int tier)
    {
        ink.CastShadow(x, y, size * 0.3f, size * 0.06f, 0.6f);
        ink.Paint(Form.Box(x - size * 0.03f, y - size * 0.5f, x + size * 0.03f, y, 4), Palette.Oak, Medium);
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(x, y - size * 0.12f, x + side * size * 0.22f, y), _ => size * 0.025f), Palette.Oak, Medium);
        // The names want shape, tier and hero in this order, while the parameters begin with the
        // hero. All are whole numbers, so the compiler will not notice a mix-up.
        Item(ink, $"itm3_{shape}_{tier}_{hero}", x, y - size * 0.6f, size * 0.74f);
        // Painted after the armour, since it reaches down over its upper edge: it begins at 0.81
        // of the size above the floor, and the armour ends at 0.97.
        Item(ink, $"itm6_{shape}_{tier}_{hero}", x, y - size * 1.04f, size * 0.46f);
    }

    /// <summary>A lamp on a chain; y is the middle of its glass.</summary>
    public static void HangingLamp(Ink ink, float x, float y, float size, float from = -20)
    {
        // The chain ends inside the roof of the lamp, which is painted later and hides its end.
        ink.Stroke(Form.Line(x, from, x, y - size), 6, null, 1, 1);
        ink.Paint(Form.Blob(x - size * 0.6f, y - size * 0.5f, x - size * 0.6f, y - size * 0.5f, x + size * 0.6f, y - size * 0.5f,
            x + size * 0.6f, y - size * 0.5f, x + size * 0.72f, y + size * 0.8f, x + size * 0.72f, y + size * 0.8f,
            x - size * 0.72f, y + size * 0.8f, x - size * 0.72f, y + size * 0.8f), Palette.Hex(0xFFD87A), Medium);
        ink.Fill(Form.Oval(x, y + size * 0.3f, size * 0.26f, size * 0.36f), Palette.Hex(0xFFF6D0));
        ink.Stroke(Form.Line(x, y - size * 0.5f, x, y + size * 0.8f), 5, Palette.Soot, 1, 1);
        ink.Paint(Form.Blob(x - size * 0.84f, y - size * 0.44f, x - size * 0.84f, y - size * 0.44f, x, y - size * 1.1f,
            x + size * 0.84f, y - size * 0.44f, x + size * 0.84f, y - size * 0.44f), Palette.Soot, Medium);
        ink.Paint(Form.Box(x - size * 0.84f, y + size * 0.74f, x + size * 0.84f, y + size * 0.98f, 4), Palette.Soot, Fine);
    }

    public static void Anvil(Ink ink, float x, float y, float size)
    {
        ink.CastShadow(x, y, size * 0.62f, size * 0.1f, 0.6f);
        // The block is half the size high, which is where the iron begins. It casts no shadow of
        // its own, as the one above serves for both.
        Props.Barrel(ink, x, y, size * 0.72f, size * 0.5f, Palette.Walnut, lid: 0.2f, shadow: false);
        float t = y - size * 0.5f;
        ink.Metal(Form.Blob(x - size * 0.26f, t, x - size * 0.26f, t, x - size * 0.12f, t - size * 0.14f, x - size * 0.16f, t - size * 0.2f,
            x - size * 0.56f, t - size * 0.3f, x - size * 0.68f, t - size * 0.42f, x - size * 0.68f, t - size * 0.42f, x + size * 0.42f,
            t - size * 0.42f, x + size * 0.42f, t - size * 0.42f, x + size * 0.4f, t - size * 0.24f, x + size * 0.16f,
            t - size * 0.18f, x + size * 0.14f, t - size * 0.12f, x + size * 0.28f, t, x + size * 0.28f, t), Palette.Hex(0x6A6E78), Large);
    }

    /// <summary>A pot on three legs, as wide as it says.</summary>
    public static void Cauldron(Ink ink, float x, float y, float width, SKColor brew)
    {
        // Half the width, from which nearly all else is reckoned. The belly swells to 1.08 of it,
        // and the feet stand a tenth of it below y.
        float w = width / 2, h = width * 0.72f, top = y - h;
        ink.CastShadow(x, y, w * 1.1f, w * 0.2f, 0.6f);
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(x + side * w * 0.5f, y - h * 0.2f, x + side * w * 0.66f, y + w * 0.1f), _ => w * 0.09f),
                Palette.Soot, Medium);
        ink.Paint(Form.Blob(x - w * 0.86f, top, x - w * 0.86f, top, x - w * 1.08f, y - h * 0.42f, x - w * 0.6f, y - h * 0.04f, x, y,
            x + w * 0.6f, y - h * 0.04f, x + w * 1.08f, y - h * 0.42f, x + w * 0.86f, top,
            x + w * 0.86f, top), Palette.Hex(0x4A464E), new(8, w * 0.2f, 7, 0.6f));
        ink.Stroke(Form.Line(x - w * 0.84f, y - h * 0.66f, x - w * 0.86f, y - h * 0.4f, x - w * 0.6f, y - h * 0.18f), 9,
            Palette.Fade(Palette.Cream, 0.4f));
        ink.Paint(Form.Oval(x, top, w * 0.98f, w * 0.22f), Palette.Hex(0x5E5A62), Large);
        // Smaller than the mouth of 0.98, so that a rim stays visible round the brew. Frame 0
        // keeps it still.
        Brew(ink, x, top, w * 0.84f, brew, 0);
        foreach (int side in Sides)
        {
            var ring = Form.Oval(x + side * w * 1.02f, top + h * 0.3f, w * 0.1f, w * 0.14f);
            ink.Hoop(ring, 20, 11, Palette.Hex(0x8A868E));
        }
    }

    /// <summary>The face of what boils; bubbles wander from frame to frame.</summary>
    public static void Brew(Ink ink, float x, float y, float radius, SKColor brew, int frame)
    {
        Tone tone = brew;
        var face = Form.Oval(x, y + radius * 0.02f, radius, radius * 0.17f);
        ink.Paint(face, tone, new(4, 0, 5, 0));
        for (int i = 0; i < 9; i++)
        {
            // Each bubble keeps its place, spread by 2.4 radians from the one before, and t says
            // how far it has grown, from 0.05 to 0.15 of the radius. A frame adds a quarter, so
            // the fifth picture is like the first.
            float t = (i * 0.37f + frame * 0.25f) % 1, bx = x + radius * 0.76f * MathF.Sin(i * 2.4f), by = y + radius * 0.09f * MathF.Cos(i * 2.4f),
                r = radius * (0.05f + 0.1f * t);
            // Full grown, a bubble bursts into two splashes. At frame 0 this is the last one, with
            // t at 0.96; in the next three frames it is those with i at 2, 4 and 6.
            if (t > 0.92f)
            {
                ink.Stroke(Form.Line(bx - r, by - r, bx - r * 1.5f, by - r * 1.6f), 4, tone.Light, 1, 0.3f);
                ink.Stroke(Form.Line(bx + r, by - r, bx + r * 1.5f, by - r * 1.6f), 4, tone.Light, 1, 0.3f);
                continue;
            }
            ink.Paint(Form.Oval(bx, by - r * 0.5f, r, r * 0.9f), tone.Lighter(0.4f), new(3.4f, 3, 2, 0));
            ink.Fill(Form.Oval(bx - r * 0.3f, by - r * 0.8f, r * 0.24f, r * 0.2f), SKColors.White);
        }
    }

    public static void Chest(Ink ink, float x, float y, float size, bool open = false)
    {
        ink.CastShadow(x, y, size * 0.62f, size * 0.1f, 0.6f);
        float t = y - size * 0.42f;
        if (open)
        {
            // One looks into the lid, which leans back behind a heap of coins.
            foreach (float part in new[] { 1, 0.84f })
                ink.Paint(Form.Blob(x - size * 0.52f * part, t, x - size * 0.52f * part, t, x - size * 0.5f * part, t - size * 0.34f * part,
                    x, t - size * 0.48f * part, x + size * 0.5f * part, t - size * 0.34f * part, x + size * 0.52f * part, t,
                    x + size * 0.52f * part, t), part == 1 ? Palette.Oak : Palette.Wine, part == 1 ? Large : Fine);
            // The heap and its coins go down to the rim, and the front board painted after them
            // covers their lower edge.
            ink.Paint(Form.Blob(x - size * 0.42f, t, x - size * 0.42f, t, x - size * 0.2f, t - size * 0.13f, x + size * 0.04f, t - size * 0.18f,
                x + size * 0.26f, t - size * 0.11f, x + size * 0.42f, t, x + size * 0.42f, t), Palette.Brass, Medium);
            for (int i = 0; i < 15; i++)
            {
                // Five coins to a row, from -1 to 1, in three rows at 0, 0.5 and 1, for i / 5 is a
                // whole number. Higher rows are shorter and bend up in the middle like the heap:
                // coin 10 lies 0.085 of the size above the rim, coin 12 lies 0.16.
                float along = i % 5 / 2f - 1, row = i / 5 * 0.5f;
                ink.Paint(Form.Oval(x + size * 0.34f * along * (1 - row * 0.5f), t - size * 0.15f * row * (1 - along * along * 0.5f) - size * 0.01f,
                    size * 0.066f, size * 0.042f), Palette.Gold, Fine);
            }
        }
        ink.Board(new(new(x - size * 0.5f, t), new(x + size * 0.5f, t), new(x + size * 0.48f, y), new(x - size * 0.48f, y)), Palette.Oak, Large, 4);
        if (!open)
            ink.Paint(Form.Blob(x - size * 0.52f, t + 6, x - size * 0.52f, t + 6, x - size * 0.5f, t - size * 0.2f, x, t - size * 0.26f,
                x + size * 0.5f, t - size * 0.2f, x + size * 0.52f, t + 6, x + size * 0.52f, t + 6), Palette.Oak, Large);
        // With the lid shut the bands go on over it; on an open chest they must stop at the rim,
        // or they would stand before the coins.
        foreach (float v in new[] { -0.34f, 0.34f })
            ink.Paint(Form.Box(x + v * size - size * 0.05f, t - (open ? 0 : size * 0.2f), x + v * size + size * 0.05f, y, 3), Palette.Iron, Fine);
        ink.Paint(Form.Box(x - size * 0.08f, t - size * 0.06f, x + size * 0.08f, t + size * 0.14f, 5), Palette.Brass, Fine);
    }

    /// <summary>A round carpet with rings.</summary>
    public static void Rug(Ink ink, float x, float y, float width, Tone cloth)
    {
        // The place goes into the wobble, so the edge of a rug changes when it is moved sideways.
        var rug = Form.Oval(x, y, width / 2, width * 0.11f).Wobble((int)x, 5, 40);
        ink.Paint(rug, cloth, Large);
        ink.Contour(Form.Oval(x, y, width * 0.42f, width * 0.09f), 9, Palette.Ochre);
        ink.Contour(Form.Oval(x, y, width * 0.27f, width * 0.055f), 7, Palette.Ochre);
    }

    /// <summary>Cloth that hangs from a pole, with a sign on it.</summary>
    public static void Banner(Ink ink, float x, float top, float width, float height, Tone cloth, Sign? sign = null)
    {
        float w = width / 2, b = top + height;
        ink.Paint(Form.Box(x - w - 22, top - 10, x + w + 22, top + 8, 8), Palette.Brass, Medium);
        // The lower edge is cut in to 0.3 of the width, with both corners hanging down, so a
        // banner must be longer than that. The trim below follows the same line, 20 higher.
        ink.Drape(Form.Blob(x - w, top, x - w, top, x + w, top, x + w, top, x + w, b, x + w, b, x, b - width * 0.3f, x - w, b, x - w, b), cloth,
            Form.Line(x - w * 0.86f, top + 8, x - w * 0.84f, b - 30), Form.Line(x + w * 0.86f, top + 8, x + w * 0.84f, b - 30), 5, Large);
        ink.Stroke(Form.Line(x - w + 5, b - 20, x, b - width * 0.3f - 20, x + w - 5, b - 20), 8, Palette.Ochre, 1, 1);
        if (sign is { } mark)
            GameIcon.On(ink, mark, x, top + height * 0.42f, width * 0.8f);
    }

    /// <summary>Things in glass, not all of them dead.</summary>
    public static void Jar(Ink ink, float x, float y, float size, SKColor liquid, int what)
    {
        float w = size * 0.34f;
        var glass = Form.Blob(x - w, y, x - w, y, x - w * 1.06f, y - size * 0.66f, x - w * 0.7f, y - size * 0.8f, x - w * 0.7f, y - size * 0.86f,
            x + w * 0.7f, y - size * 0.86f, x + w * 0.7f, y - size * 0.8f, x + w * 1.06f, y - size * 0.66f, x + w, y, x + w, y);
        ink.Paint(glass, Palette.Mix(liquid, Palette.Cream, 0.25f), new(5, 10, 4, 0));
        float my = y - size * 0.36f;
        // Numbers from 5 on begin again at the first content. A negative rest, as from -1, falls
        // to the default.
        switch (what % 5)
        {
            case 0:
                ink.Eye(x, my, size * 0.16f, Palette.Fel, Palette.Rose, 0.1f);
                break;
            case 1:
                for (int i = 0; i < 3; i++)
                    ink.Eye(x - w * 0.4f + i * w * 0.4f, my + (i % 2 * 2 - 1) * size * 0.1f, size * 0.09f, Palette.Denim, Palette.Rose, 0);
                break;
            case 2:
                ink.Paint(Form.Ribbon(Form.Line(x - w * 0.4f, y - size * 0.1f, x + w * 0.5f, y - size * 0.26f, x - w * 0.4f, y - size * 0.42f,
                    x + w * 0.3f, y - size * 0.6f), t => size * 0.05f * (1.2f - t)), Palette.Leaf, Fine);
                break;
            case 3:
                ink.Paint(Form.Blob(x - w * 0.5f, my, x, my - size * 0.2f, x + w * 0.5f, my, x + w * 0.2f, my + size * 0.16f,
                    x - w * 0.2f, my + size * 0.16f), Palette.Bone, Fine);
                foreach (int s in Sides)
                    ink.Fill(Form.Oval(x + s * w * 0.22f, my, w * 0.15f, w * 0.18f), Palette.Ink);
                break;
            default:
                for (int i = 0; i < 6; i++)
                    ink.Fill(Form.Oval(x - w * 0.5f + i % 3 * w * 0.5f, my + i / 3 * size * 0.18f, 6, 6), Palette.Fade(Palette.Cream, 0.9f));
                break;
        }
        // The shine comes after the contents, so that these seem to lie behind the glass.
        ink.Stroke(Form.Line(x - w * 0.74f, y - size * 0.58f, x - w * 0.76f, y - size * 0.16f), 6, Palette.Fade(SKColors.White, 0.7f));
        ink.Paint(Form.Box(x - w * 0.76f, y - size * 0.98f, x + w * 0.76f, y - size * 0.83f, 5), Palette.Pine, Fine);
    }
}
