/*
 * Supplies the masonry, rock, crystals, gold and firelight from which scenes are put together. Bow
 * gives the curve that Opening closes and Arch lines with wedges, so equal measures fit together;
 * Passage fills such an opening with depth. The painters draw straight onto the ink they are given
 * and take their irregularities from its Dice, so an added or dropped draw shifts what follows.
 * Torch and Cluster also write to the light map, which does not follow a frame posed on the ink,
 * so they expect coordinates of the whole picture.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What the rooms of the legendary dungeon are built from: hewn blocks, arches, passages, torches and raw rock.</summary>
internal static class Stonework
{
    /// <summary>The opening that the pictures of doors fill.</summary>
    public const float DoorHalf = 196, DoorHeight = 620;

    public static readonly SKColor Gloom = Palette.Hex(0x1C1428);
    private static readonly Finish Hewn = new(3.6f, 9, 3.5f, 0);

    /// <summary>Courses of chipped blocks on any surface. Measures are metres on that surface; the first course is painted first.</summary>
    public static void Blocks(Ink ink, Func<float, float, SKPoint> at, SKSize surface, SKSize block, Func<float, Tone> stoneAt)
    {
        // The gap is left on both sides of a block, so neighbours stand 0.028 apart and whatever
        // was painted before shows through as mortar.
        const float joint = 0.014f;
        // Only the start of a course is checked against the height, so the last one may reach past
        // the surface by part of a block.
        for (float v = 0; v < surface.Height; v += block.Height)
            for (float u = -ink.Dice.Unit() * block.Width, next; u < surface.Width; u = next)
            {
                // The first block starts at a random point left of the surface, which staggers the
                // upright joints from course to course. With the widths varying too, blocks are
                // cut off at both ends of the surface.
                next = u + block.Width * ink.Dice.Range(0.7f, 1.4f);
                float l = Math.Max(0, u) + joint, r = Math.Min(surface.Width, next) - joint, t = v + joint, b = v + block.Height - joint;
                // Corners are cut by up to 0.06 on either side, so a block narrower than 0.12
                // could have its outline cross itself. The loop still moves on to next.
                if (r - l < 0.12f)
                    continue;
                float c = ink.Dice.Range(0.02f, 0.06f), d = ink.Dice.Range(0.02f, 0.06f), m = (l + r) / 2;
                // Clockwise from the upper left, with c and d cutting opposite pairs of corners.
                // The two points at m let the long edges follow a surface that curves between the
                // corners.
                SKPoint[] corners =
                [
                    at(l + c, t), at(m, t), at(r - d, t), at(r, t + d), at(r, b - c), at(r - c, b), at(m, b), at(l + d, b), at(l, b - d),
                    at(l, t + c)
                ];
                var stone = stoneAt(v);
                Tone tone = ink.Dice.Chance(0.4f) ? stone.Darker(ink.Dice.Range(0.05f, 0.35f)) : stone.Lighter(ink.Dice.Range(0, 0.22f));
                ink.Paint(Form.Of(corners, true), tone, Hewn);
                // The marks are placed through at as well, so they follow the surface. About 14
                // blocks in 100 get a crack, and 40 percent of the others, some 34 in 100, get
                // three short scratches.
                SKPoint bend = at(m + 0.07f, t + 0.1f), back = at(m + 0.01f, t + 0.17f);
                if (ink.Dice.Chance(0.14f))
                    ink.Stroke(Through(at(m, t), bend, bend, back, back, at(m + 0.09f, t + 0.3f)), 4, null, 1, 0.1f);
                else if (ink.Dice.Chance(0.4f))
                    for (int i = 0; i < 3; i++)
                        ink.Stroke(Through(at(m + i * 0.06f, t + 0.16f), at(m + i * 0.06f - 0.06f, t + 0.29f)), 3.4f, Palette.Fade(tone.Dark, 0.7f));
            }
    }

    public static Form Through(params SKPoint[] points) => Form.Line([.. points.SelectMany(point => new[] { point.X, point.Y })]);

    /// <summary>From the left foot over the top to the right foot, round 0, 0 on the sill.</summary>
    public static Form Bow(float half, float height) =>
        Form.Line(-half, 0, -half, -height * 0.33f, -half, -height * 0.62f, -half * 0.66f, -height * 0.89f, 0, -height,
            half * 0.66f, -height * 0.89f, half, -height * 0.62f, half, -height * 0.33f, half, 0);

    /// <summary>
    /// Joins the two feet of the Bow along the sill; without arguments it has the size of a door.
    /// </summary>
    public static Form Opening(float half = DoorHalf, float height = DoorHeight) => Form.Of(Bow(half, height).Points, true);

    /// <summary>Wedges round an opening, long and short in turn, with a keystone.</summary>
    public static void Arch(Ink ink, float half, float height, float thick, Tone stone, int wedges = 15, SKColor? stripes = null) =>
        Arch(ink, Bow(half, height), thick, stone, wedges, stripes);

    /// <param name="inner">From the left foot over the top to the right foot.</param>
    public static void Arch(Ink ink, Form inner, float thick, Tone stone, int wedges, SKColor? stripes)
    {
        // False sorts before true and the sort is stable, so the wedges go from left to right and
        // the keystone comes last, over its neighbours. The count must be odd: of 13, number 6
        // spans 6/13 to 7/13, evenly about the top, as Keystone's mirroring needs.
        foreach (int i in Enumerable.Range(0, wedges).OrderBy(i => i == wedges / 2))
        {
            // With a thickness of 64 the keystone reaches about 93, even wedges 70 and odd ones
            // 54.
            float reach = thick * (i == wedges / 2 ? 1.45f : i % 2 == 0 ? 1.1f : 0.84f), from = i / (float)wedges, to = (i + 1f) / wedges;
            SKPoint Out(float t, float by)
            {
                // Steps off the curve at a right angle. The side is outward only if the curve runs
                // from the left foot over the top: going up there the angle is -90, and the point
                // moves left.
                var (point, angle) = inner.Along(Math.Clamp(t, 0.001f, 0.999f));
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                return new(point.X + sin * by, point.Y - cos * by);
            }
            float middle = (from + to) / 2;
            var wedge = i == wedges / 2
                ? Keystone(Out(from, 0), Out(from, reach), inner.Bounds.Top)
                : Form.Of([Out(from, 0), Out(from, reach), Out(middle, reach), Out(to, reach), Out(to, 0), Out(middle, 0)], true);
            // Stripes colour the odd wedges only; without them the plain stone is used throughout.
            var tone = (i % 2 == 1 ? stripes : null) ?? stone;
            ink.Paint(wedge, tone.Lighter(ink.Dice.Range(0, 0.3f)), new(thick / 14, thick / 6, thick / 18, 0));
        }
    }

    /// <summary>Both halves are alike, so that it sits straight on a pointed arch too.</summary>
    private static Form Keystone(SKPoint foot, SKPoint shoulder, float top) =>
        Form.Poly(foot.X, foot.Y, shoulder.X, shoulder.Y, 0, shoulder.Y + (top - foot.Y) * shoulder.X / foot.X,
            -shoulder.X, shoulder.Y, -foot.X, foot.Y, 0, top);

    /// <summary>A way that leads on behind an opening, arch after arch, towards a light.</summary>
    public static void Passage(Ink ink, Form opening, SKPoint far, SKColor glow)
    {
        const int arches = 6;
        using var _ = ink.Within(opening);
        for (int i = 0; i <= arches; i++)
        {
            // The shapes shrink towards far, from full size at 0 to about 0.3 at 6, and each lies
            // on the one before. As share is squared, the glow grows late: 0.1 at the mouth, 0.33
            // halfway and 1 at the end.
            float near = 1 / (1 + 0.2f * i + 0.03f * i * i), share = i / (float)arches;
            var shape = opening.Scale(near, near, far.X, far.Y);
            var colour = Palette.Mix(Gloom, glow, 0.1f + 0.9f * share * share);
            ink.Paint(shape, colour, new(4 * near, 0, 0, 0));
            // A strip along the lower edge, mixed towards the glow, serves as the floor; its depth
            // shrinks with the arch.
            var (bounds, step) = (shape.Bounds, 34 * near);
            ink.Paint(Form.Poly(bounds.Left, bounds.Bottom, bounds.Left + step, bounds.Bottom - step, bounds.Right - step, bounds.Bottom - step,
                bounds.Right, bounds.Bottom), Palette.Mix(colour, glow, 0.22f), new(3 * near, 0, 0, 0));
        }
    }

    public static void Steps(Ink ink, float half, Tone stone)
    {
        // The lower step, 44 wider on either side and 36 further down, goes first so that the
        // upper one overlaps it.
        for (int i = 1; i >= 0; i--)
        {
            float w = half + i * 44, y = i * 36;
            ink.Paint(Form.Box(-w - 16, y + 14, w + 16, y + 40, 4), stone.Darker(0.45f), Medium);
            ink.Paint(Form.Poly(-w, y - 4, w, y - 4, w + 16, y + 16, -w - 16, y + 16), stone.Lighter(0.3f), new(5, 0, 3, 0));
        }
    }

    /// <summary>A burning basket on the wall; x, y is the foot of its flame.</summary>
    public static void Torch(Ink ink, LightMap light, float x, float y)
    {
        // The flames come before the basket, whose rim then hides their foot; the light sits 50
        // higher, within the flame.
        ink.Flames(x, y + 6, 92, 150);
        Basket(ink, x, y, 1);
        Firelight(light, x, y - 50);
    }

    public static void Basket(Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size);
        ink.Metal(Form.Poly(0, 70, 30, 116, 0, 190, -30, 116), Palette.Iron, Medium);
        ink.Paint(Form.Poly(-18, 20, 18, 20, 9, 150, -9, 150), Palette.Walnut, Medium);
        ink.Metal(Form.Poly(-52, -10, -30, 4, -16, -12, 0, 4, 16, -12, 30, 4, 52, -10, 28, 52, -28, 52), Palette.Iron, Medium);
        ink.Paint(Form.Box(-24, 100, 24, 120, 5), Palette.Brass, Fine);
    }

    public static void Firelight(LightMap light, float x, float y, float size = 1, SKColor? colour = null)
    {
        // A given colour replaces both defaults, which differ: the lamp uses the torchlight and
        // the haze the ember.
        light.Lamp(x, y, 640 * size, colour ?? Vault.Torchlight, 0.72f);
        light.Haze(x, y, 210 * size, colour ?? Palette.Ember, 0.3f);
    }

    /// <summary>Crystals that light what is round them.</summary>
    public static void Cluster(Ink ink, LightMap light, float x, float y, float size, float degrees, SKColor colour)
    {
        // The crystals are drawn about 200 high from their common root, so size is roughly the
        // height of the cluster. The two short ones come last and stand in front.
        using (ink.Posed(x, y, degrees, size / 200))
            foreach (var (at, lean, high) in new[] { (-46f, -38f, 112f), (50, 34, 128), (-18, -14, 166), (14, 7, 206), (-8, -52, 70), (26, 46, 62) })
                using (ink.Posed(at, 0, lean))
                {
                    float w = 14 + high * 0.075f;
                    ink.Paint(Form.Poly(-w * 0.7f, 8, -w, -high * 0.76f, 0, -high, w, -high * 0.76f, w * 0.7f, 8), colour, new(5, 0, 0, 0));
                    ink.Fill(Form.Poly(w * 0.2f, 6, w * 0.3f, -high * 0.72f, 1, -high + 5, w - 3, -high * 0.76f, w * 0.6f, 6), Palette.Shade(colour));
                    ink.Stroke(Form.Line(-w * 0.35f, -10, -w * 0.55f, -high * 0.74f), 6, Palette.Lit(colour, 1.8f));
                }
        // The light belongs in the middle of the cluster, half its size along the lean: upright
        // that is size / 2 above the root, at 90 degrees size / 2 to the right.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        light.Lamp(x + sin * size / 2, y - cos * size / 2, size * 1.7f, Palette.Shade(colour, 0.8f), 0.5f);
        light.Haze(x + sin * size / 2, y - cos * size / 2, size, colour, 0.13f);
    }

    public static void GoldHeap(Ink ink, float x, float y, float width)
    {
        float half = width / 2, high = width * 0.36f;
        ink.Paint(Form.Blob(x - half, y, x - half, y, x - half * 0.4f, y - high * 0.7f, x, y - high, x + half * 0.5f, y - high * 0.6f,
            x + half, y, x + half, y, x, y + 14), Palette.Brass, Large);
        // The number of coins grows with the width, 58 for 290. The factor 1 - |u| lowers the
        // highest possible place towards the sides, so the coins keep to the shape of a heap.
        for (int i = 0; i < width / 5; i++)
        {
            float u = ink.Dice.Around(0, 1), v = ink.Dice.Unit() * (1 - MathF.Abs(u));
            using (ink.Posed(x + u * half, y + 6 - v * high, ink.Dice.Around(0, 30)))
                ink.Paint(Form.Oval(0, 0, 19, 10), Palette.Gold, Fine);
        }
    }

    /// <summary>Raw rock: an outline of corners, broken into lighter and darker faces.</summary>
    public static void Rock(Ink ink, Form outline, Tone stone, float grain = 150)
    {
        ink.Paint(outline, stone, new(7, 22, 6, 0));
        var area = outline.Bounds;
        // The count follows the area of the bounds: half the grain gives four times as many faces,
        // each half as large. Those that fall outside the outline are clipped away.
        using (ink.Within(outline))
            for (int i = 0; i < area.Width * area.Height / (grain * grain); i++)
                using (ink.Posed(ink.Dice.Range(area.Left, area.Right), ink.Dice.Range(area.Top, area.Bottom), ink.Dice.Around(0, 24),
                    grain / 100 * ink.Dice.Range(0.6f, 1.2f)))
                {
                    ink.Fill(Form.Poly(-64, 6, -24, -34, 40, -24, 10, 4), Palette.Fade(stone.Light, 0.24f));
                    ink.Fill(Form.Poly(10, 4, 40, -24, 58, 44, 2, 84), Palette.Fade(stone.Dark, 0.5f));
                    // The frame is already scaled by grain / 100, which 300 / grain cancels, so
                    // the lines come out between 1.8 and 3.6 wide whatever the grain.
                    ink.Stroke(Form.Line(-64, 6, 10, 4, 10, 4, 2, 84), 300 / grain, Palette.Fade(Palette.Ink, 0.6f));
                }
        // Drawn last, because the faces have painted over the inner half of the first outline.
        ink.Contour(outline, 7);
    }
}
