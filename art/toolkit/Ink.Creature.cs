/*
 * Draws the eyes, mouths, horns and skin patterns of creatures in layers, from back to front.
 * Detail that may run over an edge is drawn inside Within, which holds it to the form, and Eye and
 * Maw add the contour once that scope has closed. Horn and Scales gather strokes with AddStroke
 * and paint them with one FlushStrokes. Dice and _serial are shared with the rest of the class, so
 * one extra roll changes the detail drawn later.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>Parts of living things that all monsters share, so that they belong to one family.</summary>
internal sealed partial class Ink
{
    /// <summary>A round eye under a heavy lid. The lid closes from 0 to 1 and leans by degrees: inward is angry, outward sad.</summary>
    public void Eye(float x, float y, float radius, SKColor iris, Tone skin, float lid = 0.25f, float lean = 0, float gazeX = -0.25f,
        float gazeY = 0.05f,
        bool slit = false)
    {
        using var _ = Posed(x, y);
        float r = radius;
        var ball = Form.Oval(0, 0, r, r * 0.96f);
        Fill(Form.Oval(0, r * 0.08f, r * 1.24f, r * 1.2f), Palette.Fade(skin.Dark, 0.55f));
        Fill(ball, Palette.Hex(0xF8EED6));
        using (Within(ball))
        {
            // Gaze is a share of the radius: at r = 40 the default -0.25 puts the iris 10 to the
            // left, and with its own radius of 22.4 it still lies inside the ball.
            float ix = r * gazeX, iy = r * gazeY, ir = r * 0.56f;
            Fill(Form.Oval(ix, iy, ir, ir), Palette.Ink);
            Fill(Form.Oval(ix, iy, ir * 0.86f, ir * 0.86f), iris);
            Fill(Form.Oval(ix, iy + ir * 0.4f, ir * 0.55f, ir * 0.3f), Palette.Fade(Palette.Lit(iris, 1.6f), 0.9f));
            Fill(Form.Oval(ix, iy, ir * (slit ? 0.17f : 0.46f), ir * (slit ? 0.76f : 0.5f)), Palette.Ink);
            Fill(Form.Oval(0, -r * 0.95f, r * 1.2f, r * 0.62f), Palette.Fade(Palette.Dusk, 0.4f));
            Fill(Form.Oval(ix - ir * 0.4f, iy - ir * 0.45f, ir * 0.28f, ir * 0.28f), SKColors.White);
            if (lid > 0)
            {
                // The lid's edge runs from the top of the ball at 0 to the bottom at 1; a lid of
                // 0.25 gives -0.5 r, a quarter of the way down.
                float edge = -r + 2 * r * lid;
                using (Posed(0, edge, lean))
                {
                    Fill(Form.Box(-r * 1.6f, -r * 2.4f, r * 1.6f, 0), skin.Base);
                    Stroke(Form.Line(-r * 1.3f, 0, 0, r * 0.06f, r * 1.3f, 0), r * 0.2f, null, 0.9f, 0.9f);
                }
            }
        }
        Contour(ball, Math.Max(3.5f, r * 0.15f));
    }

    /// <summary>An open mouth with a tongue and pointed teeth above and below.</summary>
    public void Maw(Form mouth, int upper, int lower, float tooth, float line = 5)
    {
        var box = mouth.Bounds;
        Fill(mouth, Palette.Hex(0x4E1A22));
        using (Within(mouth))
        {
            Paint(Form.Oval(box.MidX - box.Width * 0.05f, box.Bottom, box.Width * 0.34f, box.Height * 0.42f), Palette.Rose,
                new(line * 0.7f, 8, 2, 0));
            for (int row = 0; row < 2; row++)
            {
                int count = row == 0 ? upper : lower;
                for (int i = 0; i < count; i++)
                {
                    // Each tooth fills 84 percent of its own slot: four teeth in a width of 100
                    // stand at 12.5, 37.5, 62.5 and 87.5, each 21 wide.
                    float x = box.Left + box.Width * (i + 0.5f) / count, w = box.Width / count * 0.42f, size = tooth * Dice.Range(0.7f, 1.15f);
                    // Teeth grow from the lip, wherever it runs.
                    float lip = row == 0 ? mouth.Edge(x, true) : mouth.Edge(x, false), tip = row == 0 ? lip + size : lip - size,
                        root = row == 0 ? lip - 8 : lip + 8;
                    // The root starts 8 units outside the lip, where the clip hides it, so no gap
                    // shows between tooth and lip.
                    Paint(Form.Blob(x - w, root, x - w, root, x + w * 0.2f, tip, x + w * 0.2f, tip, x + w, root, x + w, root), Palette.Bone,
                        new(line * 0.7f, 4, 0, 0));
                }
            }
        }
        Contour(mouth, line);
    }

    /// <summary>A horn, tusk or claw along a spine, with rings near its root.</summary>
    public void Horn(Form spine, float halfWidth, Tone tone, int rings = 4)
    {
        Paint(Form.Ribbon(spine, t => halfWidth * (1 - t * 0.95f)), tone, new(5, halfWidth * 0.6f, 3, 0));
        for (int i = 1; i <= rings; i++)
        {
            var (p, angle) = spine.Along(i * 0.14f);
            // A little narrower than the horn at this place, so the ring stays inside its outline:
            // at halfWidth 20 the first ring gets 14.8 where the horn has 17.3.
            float w = halfWidth * (1 - i * 0.14f) * 0.86f;
            using (Posed(p.X, p.Y, angle))
                AddStroke(Form.Line(0, -w, w * 0.3f, 0, 0, w), 3.4f, 0.5f, 0.5f);
        }
        FlushStrokes(Palette.Fade(LineColor, 0.75f));
    }

    /// <summary>Rows of small arcs inside a form: scales or feathers.</summary>
    public void Scales(Form area, float size, Tone tone)
    {
        var box = area.Bounds;
        using var _ = Within(area);
        int row = 0;
        for (float y = box.Top + size; y < box.Bottom; y += size * 0.8f, row++)
            for (float x = box.Left + (row & 1) * size * 0.6f; x < box.Right; x += size * 1.2f)
                if (Dice.Chance(0.62f))
                    AddStroke(Form.Line(x - size * 0.5f, y - size * 0.3f, x, y + size * 0.14f, x + size * 0.5f, y - size * 0.3f), size * 0.16f);
        // The clip is still open here and has to be, since the strokes reach the canvas only now.
        FlushStrokes(Palette.Fade(tone.Dark, 0.9f));
    }

    /// <summary>Irregular spots that grow smaller towards the rim.</summary>
    public void Spots(Form area, int count, float size, SKColor color)
    {
        var box = area.Bounds;
        using var _ = Within(area);
        for (int i = 0; i < count; i++)
        {
            // Steps of 2.4 radians with a square root for the distance spread the spots evenly
            // over the area. With four spots d runs from 0.35 to 0.94, and the size factor falls
            // from 0.94 to 0.59.
            float a = i * 2.4f, d = MathF.Sqrt((i + 0.5f) / count), r = size * (1.15f - 0.6f * d) * Dice.Range(0.7f, 1.2f);
            Fill(Form.Oval(box.MidX + MathF.Cos(a) * d * box.Width * 0.5f, box.MidY + MathF.Sin(a) * d * box.Height * 0.5f, r, r * 0.84f)
                .Wobble(++_serial, r * 0.14f, r), color);
        }
    }
}
