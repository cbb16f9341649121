/*
 * Draws the empty shell of a room in perspective from a few measures in metres, which Eye turns
 * into points of the picture. Paint goes from floor to walls and then to a beamed ceiling or a
 * vault, each later part covering the edges of the earlier ones. Surfaces that come closer than
 * the picture shows are handed to ink.Below and ink.Above as callbacks, which carry the same
 * planes on towards the viewer. Air is a separate step on the light map, and Bend is there for the
 * caller to apply.
 */
namespace VantorGames.Art.Rooms;

/// <summary>
/// Plaster has no case of its own in PaintWalls and is drawn by the default branch. Cave also goes
/// without a vault when Beams is off.
/// </summary>
internal enum Walls { Planks, Plaster, Stone, Brick, Cloth, Cave }
internal enum Floors { Boards, Flags, Tiles, Earth, Straw }

/// <summary>The shell of a room: three walls, floor and ceiling, none of them quite straight.</summary>
internal sealed record Chamber(Walls Wall, SKColor Colour, Floors Floor, SKColor Ground)
{
    /// <summary>
    /// The depth at which the floor proper ends; what lies nearer is drawn through ink.Below.
    /// </summary>
    private const float Near = 2.7f;

    /// <summary>
    /// Fine serves the boards of the back wall and all masonry, Medium the side walls' boards, the
    /// cloth and the ribs, Large the posts and ceiling beams.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    public Perspective Eye { get; init; } = new(1280, 610, 1.75f, 1500);
    /// <summary>
    /// Half the width: the side walls stand at -Side and Side.
    /// </summary>
    public float Side { get; init; } = 5.2f;
    public float Ceiling { get; init; } = 4.2f;
    /// <summary>
    /// Depth of the back wall. Beams and ribs stand at fixed depths of up to 7.3, so a smaller
    /// value would put some of them behind the wall.
    /// </summary>
    public float Back { get; init; } = 7.5f;
    /// <summary>How high the panelling reaches; 0 is none.</summary>
    public float Panels { get; init; }
    public SKColor Wood { get; init; } = Palette.Hex(0x6E4529);
    /// <summary>Where posts stand before the back wall, in metres from the middle.</summary>
    public IReadOnlyList<float> Posts { get; init; } = [-5, -1.7f, 1.7f, 5];
    public bool Beams { get; init; } = true;
    /// <summary>
    /// Scales Bend: 0 leaves every point in place, 1 moves it by at most 14 sideways and 12 up or
    /// down.
    /// </summary>
    public float Sway { get; init; } = 1;

    /// <summary>The line on which things stand that lean on the back wall.</summary>
    public float Foot => Eye.At(0, 0, Back).Y;

    /// <summary>
    /// Depends on the point alone, so forms that share a corner still share it once bent. With Sway
    /// 1 the point (0, 0) goes to about (0, 7.6). Paint does not apply this itself.
    /// </summary>
    public SKPoint Bend(SKPoint p) => new(p.X + Sway * (10 * MathF.Sin(p.Y / 215 + p.X / 800) + 4 * MathF.Sin(p.Y / 71)),
        p.Y + Sway * (9 * MathF.Sin(p.X / 290 + 1) + 3 * MathF.Sin(p.X / 83 + p.Y / 300)));

    public void Paint(Ink ink)
    {
        PaintFloor(ink);
        PaintWalls(ink);
        if (Beams)
            PaintCeiling(ink);
        else if (Wall != Walls.Cave)
            PaintVault(ink);
    }

    /// <summary>A plain vault, with ribs that spring from the side walls.</summary>
    private void PaintVault(Ink ink)
    {
        Tone stone = Palette.Shade(Colour, 0.9f);
        var vault = Eye.Flat(-Side - 2, Side + 2, Ceiling, Back, 4).Form;
        ink.Paint(vault, stone.Darker(0.5f), Finish.Bare);
        // From far to near, so that a nearer rib covers the one behind.
        foreach (float z in new[] { 7.3f, 6.4f, 5.6f })
            Rib(z);
        ink.Above(() =>
        {
            ink.Extend(vault, Eye.Flat(-Side - 2, Side + 2, Ceiling, 4, 1.5f).Form, stone.Darker(0.5f));
            foreach (float z in new[] { 4.7f, 3.9f, 3.2f, 2.6f, 2.1f })
                Rib(z);
        });

        void Rib(float z)
        {
            // Five points from wall to wall. With the ceiling at 4.2 the rib springs at 3.5,
            // passes 4.22 at 0.6 of the half-width and peaks at 4.36 in the middle.
            SKPoint a = Eye.At(-Side, Ceiling - 0.7f, z), b = Eye.At(-Side * 0.6f, Ceiling + 0.02f, z), c = Eye.At(0, Ceiling + 0.16f, z),
                d = Eye.At(Side * 0.6f, Ceiling + 0.02f, z), e = Eye.At(Side, Ceiling - 0.7f, z);
            // 0.13 metres at this depth; the brackets at both feet are measured in it too, so they
            // shrink along with the rib.
            float w = 0.13f * Eye.Scale(z);
            ink.Paint(Form.Ribbon(Form.Line(a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y, e.X, e.Y).Resample(50), _ => w), stone.Lighter(0.1f), Medium);
            foreach (var foot in new[] { a, e })
                ink.Paint(Form.Poly(foot.X - w * 2, foot.Y - w, foot.X + w * 2, foot.Y - w, foot.X + w * 1.5f, foot.Y + w, foot.X + w * 0.6f,
                    foot.Y + w * 3, foot.X - w * 0.6f, foot.Y + w * 3, foot.X - w * 1.5f, foot.Y + w), stone.Lighter(0.3f), Medium);
        }
    }

    private void PaintFloor(Ink ink)
    {
        Tone tone = Ground;
        var ground = Eye.Flat(-Side - 3, Side + 3, 0, Back, Near).Form;
        ink.Paint(ground, tone, Finish.Bare);
        // Starts 0.05 behind the near edge, so the two pieces overlap and leave no seam.
        ink.Below(() => ink.Extend(ground, Eye.Flat(-Side - 3, Side + 3, 0, Near + 0.05f, 1).Form, tone));
        if (Floor is Floors.Earth or Floors.Straw)
        {
            Litter(ink, Side, Near, Back);
            ink.Below(() => Litter(ink, 2, 1.2f, 2.9f));
            return;
        }
        // Boards need two long rows, slabs seven short ones. The columns share Side + 2 to each
        // side: at 5.2 a board is 0.96 wide and a slab 1.11.
        int rows = Floor == Floors.Boards ? 2 : 7, columns = Floor == Floors.Boards ? 15 : 13;
        float width = 2 * (Side + 2) / columns;
        Span<float> tints = stackalloc float[columns];
        Lay(0, rows, tints, line: 5);
        if (Floor != Floors.Boards)
        {
            // Rows 7 to 9 go on with the same depth formula past Near, from 2.7 to about 0.64. The
            // lambda brings its own tints, because it cannot capture a span.
            ink.Below(() => Lay(rows, rows + 3, stackalloc float[columns], line: 9));
            return;
        }
        // The boards end in one line out of sight, and go on over it.
        const float end = Near + 0.08f;
        ink.Below(() => ink.Extend(ground, Eye.Flat(-Side - 3, Side + 3, 0, end, Near - 0.08f).Form, tone));
        for (int i = 0; i < columns; i++)
        {
            // Copied out of the span for the lambda below, so that each board goes on in the tint
            // of its last piece.
            float x = -Side - 2 + i * width, tint = tints[i];
            ink.Below(() => CloseBy.Board(ink, Eye, tone, x, x + width, end, tint, Palette.Fade(tone.Dark, 0.75f)));
        }

        // Leaves behind how much lighter or darker the nearest have become.
        void Lay(int from, int to, Span<float> tints, float line)
        {
            for (int row = from; row < to; row++)
                for (int i = 0; i < columns; i++)
                {
                    // Every second row of flags moves by half a slab, so the joints do not run
                    // through. The gap this leaves at the left lies beyond the wall.
                    float shift = Floor == Floors.Flags && row % 2 == 1 ? width / 2 : 0, x = -Side - 2 + i * width + shift;
                    float far = Back - (Back - Near) * row / rows, near = Back - (Back - Near) * (row + 1) / rows;
                    // The two pieces of a board meet at depth 4, 5, 6, 4.5 or 5.5 for i = 0 to 4,
                    // then over again, so neighbouring boards never end side by side.
                    if (Floor == Floors.Boards)
                        (far, near) = row == 0 ? (Back, 4 + i * 7 % 5 * 0.5f) : (4 + i * 7 % 5 * 0.5f, Near);
                    var slab = Eye.Flat(x, x + width, 0, far, near);
                    // Tiles alternate between -1.2 and 1.2 like a chessboard, which the fill below
                    // turns into an opacity of 0.43; other floors throw the dice.
                    float tint = tints[i] = Floor == Floors.Tiles ? ((i + row) % 2 * 2 - 1) * 1.2f : ink.Dice.Around(0, 1);
                    ink.Fill(slab.Form, Palette.Fade(tint > 0 ? tone.Light : tone.Dark, MathF.Abs(tint) * 0.36f));
                    if (Floor == Floors.Boards)
                        ink.Grain(slab.Turned, tone, 3, ink.Dice.Chance(0.2f) ? 1 : 0);
                    // Two edges of each slab are enough, since its neighbours draw the others. The
                    // flush waits until all slabs are filled, or later ones would cover the lines.
                    ink.AddStroke(Form.Line(slab.A.X, slab.A.Y, slab.D.X, slab.D.Y), line + 0.5f, 0.5f, 1);
                    ink.AddStroke(Form.Line(slab.D.X, slab.D.Y, slab.C.X, slab.C.Y), line, 0.9f, 0.9f);
                }
            ink.FlushStrokes(Palette.Fade(Palette.Ink, Floor == Floors.Boards ? 0.85f : 0.6f));
        }
    }

    /// <summary>Trodden places, and straw.</summary>
    private void Litter(Ink ink, float half, float near, float far)
    {
        Tone tone = Ground;
        for (int i = 0; i < 60; i++)
        {
            SKPoint p = Eye.At(ink.Dice.Range(-half, half), 0, ink.Dice.Range(near, far));
            float w = ink.Dice.Range(30, 150);
            ink.Fill(Form.Oval(p.X, p.Y, w, w * 0.16f), Palette.Fade(ink.Dice.Chance(0.5f) ? tone.Light : tone.Dark, 0.3f));
        }
        if (Floor != Floors.Straw)
            return;
        for (int i = 0; i < 260; i++)
        {
            // Length and width shrink with depth: at z 3 the straw has size 40 and width 5.3, at z
            // 6 half of both.
            float z = ink.Dice.Range(near, far), size = 120 / z;
            SKPoint p = Eye.At(ink.Dice.Range(-half, half), 0, z);
            ink.AddStroke(Form.Line(p.X, p.Y, p.X + ink.Dice.Around(0, size * 1.6f), p.Y + ink.Dice.Around(0, size * 0.5f)), 16 / z);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Hex(0xE8C468), 0.8f));
    }

    private void PaintWalls(Ink ink)
    {
        Tone wall = Colour, wood = Wood;
        Patch left = Eye.Side(-Side, 0, Ceiling, Back, 4.6f), right = Eye.Side(Side, 0, Ceiling, Back, 4.6f);
        var back = Eye.Facing(-Side, Side, 0, Ceiling, Back);
        // The plain coats come first, for they show wherever the covering leaves gaps. The right
        // wall is kept darker than the left, here and in the coverings below.
        ink.Paint(back.Form, wall, Finish.Bare);
        ink.Paint(left.Form, wall.Darker(0.25f), Finish.Bare);
        ink.Paint(right.Form, wall.Darker(0.5f), Finish.Bare);
        switch (Wall)
        {
            case Walls.Planks:
                for (float x = -Side; x < Side - 0.1f; x += 0.58f)
                    ink.Board(Eye.Facing(x, x + 0.58f, 0, Ceiling, Back).Turned, wall.Darker(ink.Dice.Range(0, 0.25f)), Fine, 4, 2,
                        ink.Dice.Whole(0, 2));
                ink.Board(left, wall.Darker(0.3f), Medium, 7, 2, 3);
                ink.Board(right, wall.Darker(0.5f), Medium, 7, 2, 3);
                break;
            case Walls.Stone:
                ink.Masonry(back, wall, 9, 118, Fine);
                ink.Masonry(left, wall.Darker(0.25f), 9, 130, Fine);
                ink.Masonry(right, wall.Darker(0.45f), 9, 130, Fine);
                break;
            case Walls.Brick:
                Bricks(ink, back, wall, 24, 0.5f);
                Bricks(ink, left, wall.Darker(0.25f), 24, 0.5f);
                Bricks(ink, right, wall.Darker(0.45f), 24, 0.5f);
                break;
            case Walls.Cloth:
                for (float x = -Side; x < Side; x += 1.04f)
                {
                    SKPoint a = Eye.At(x, Ceiling, Back), b = Eye.At(x + 1.04f, 0, Back);
                    // The strip's number decides its colour. It is rounded because x grows by
                    // repeated adding, and a 2.9999 cut down to 2 would give two neighbours the
                    // same cloth.
                    ink.Drape(Form.Poly(a.X, a.Y, b.X, a.Y, b.X, b.Y, a.X, b.Y),
                        MathF.Round((x + Side) / 1.04f) % 2 == 0 ? wall : (Tone)wood.Lighter(0.1f),
                        Form.Line(a.X + 16, a.Y, a.X + 12, b.Y), Form.Line(b.X - 16, a.Y, b.X - 10, b.Y), 3, Medium);
                }
                break;
            case Walls.Cave:
                // Given in points of the picture, not metres; only Foot ties the rock to the
                // floor, lower at both sides than in the middle.
                Land.Crag(ink, Form.Poly(-40, -40, 2600, -40, 2600, Foot + 70, 2100, Foot, 460, Foot + 4, -40, Foot + 80), wall, null, 1.2f);
                break;
            default:
                ink.Cuts(new(20, 200, 2540, Foot - 60), 50, 46, Palette.Fade(wall.Dark, 0.32f));
                for (int i = 0; i < 9; i++)
                    ink.Fill(Form.Oval(ink.Dice.Range(100, 2460), ink.Dice.Range(220, 760), ink.Dice.Range(50, 170), ink.Dice.Range(26, 80))
                        .Wobble(i, 16, 60),
                        Palette.Fade(i % 2 == 0 ? wall.Light : wall.Dark, 0.2f));
                break;
        }
        if (Panels > 0)
        {
            // Twenty boards of 0.52 fill a width of 10.4 exactly. The 0.1 keeps a rounding error
            // in x from adding another one past the corner.
            for (float x = -Side; x < Side - 0.1f; x += 0.52f)
                ink.Board(Eye.Facing(x, x + 0.52f, 0, Panels, Back).Turned, wood, Fine, 3, 1.5f);
            ink.Board(Eye.Side(-Side, 0, Panels, Back, 4.6f), wood.Darker(0.2f), Medium, 6);
            ink.Board(Eye.Side(Side, 0, Panels, Back, 4.6f), wood.Darker(0.4f), Medium, 6);
            ink.Board(Eye.Facing(-Side, Side, Panels, Panels + 0.13f, Back - 0.05f), wood.Lighter(0.2f), Medium, 3);
        }
        // Last of all, because the posts stand 0.1 before the wall and have to cover panels and
        // rail.
        foreach (float x in Posts)
            ink.Board(Eye.Facing(x - 0.17f, x + 0.17f, 0, Ceiling, Back - 0.1f).Turned, wood, Large, 4, 3, 1);
    }

    private static void Bricks(Ink ink, Patch wall, Tone brick, int rows, float joint)
    {
        for (int row = 0; row < rows; row++)
        {
            float v0 = (float)row / rows, v1 = (row + 0.86f) / rows;
            SKPoint a = wall.At(0, v0), b = wall.At(1, v0);
            int count = Math.Max(3, (int)(SKPoint.Distance(a, b) / 92));
            // Starts at -1 for the odd rows, which are shifted by joint: with 0.5 and ten bricks,
            // that one is clamped to 0 to 0.043 and becomes the half brick at the edge. In even
            // rows it shrinks to nothing and is skipped. Three in ten of the rest are left out to
            // show the coat beneath.
            for (int i = -1; i < count; i++)
            {
                float u0 = Math.Clamp((i + (row % 2) * joint) / count, 0, 1), u1 = Math.Clamp((i + (row % 2) * joint + 0.93f) / count, 0, 1);
                if (u1 - u0 < 0.002f || ink.Dice.Chance(0.3f))
                    continue;
                float tint = ink.Dice.Around(0, 1);
                ink.Fill(wall.Part(u0, v0, u1, v1).Form, Palette.Fade(tint > 0 ? brick.Light : brick.Dark, 0.12f + MathF.Abs(tint) * 0.4f));
            }
        }
    }

    private void PaintCeiling(Ink ink)
    {
        Tone wood = Palette.Shade(Wood, 0.3f);
        var planks = Eye.Flat(-Side, Side, Ceiling, Back, 5).Form;
        ink.Paint(planks, wood.Darker(0.5f), Finish.Bare);
        for (float x = -Side; x <= Side; x += 0.9f)
        {
            SKPoint a = Eye.At(x, Ceiling, Back), b = Eye.At(x, Ceiling, 5);
            ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), 6, 0.8f, 0.8f);
        }
        ink.FlushStrokes(Palette.Ink);
        foreach (float z in new[] { 7.2f, 6.3f })
        {
            // The shadow hangs to 0.55 below the ceiling and the beam to 0.38, so a strip of 0.17
            // stays visible once the beam is painted over it.
            ink.Fill(Eye.Facing(-Side - 2, Side + 2, Ceiling - 0.55f, Ceiling - 0.2f, z).Form, Palette.Fade(Palette.Ink, 0.25f));
            ink.Board(Eye.Facing(-Side - 2, Side + 2, Ceiling - 0.38f, Ceiling + 0.05f, z), wood, Large, 7, 4, 5);
        }
        ink.Above(() =>
        {
            ink.Extend(planks, Eye.Flat(-Side, Side, Ceiling, 5, 1.5f).Form, wood.Darker(0.5f));
            CloseBy.Ceiling(ink, Eye, Side, Ceiling, 5, wood);
        });
    }

    /// <summary>What makes a room deep: dark corners and feet of walls.</summary>
    public void Air(LightMap light, float dark = 0.5f)
    {
        // The shadows at floor and ceiling have fixed strength; dark governs the gloom and the
        // dimming. At 0.5 the Dim below gets 0.4 and 0.35.
        light.Shadow(Form.Box(0, Foot - 10, 2560, Foot + 34), 0.4f, 14);
        if (Beams)
            light.Shadow(Form.Box(0, 180, 2560, 226), 0.4f, 16);
        light.Gloom(0, 1440, 900, dark);
        light.Gloom(2560, 1440, 900, dark);
        light.Gloom(0, 60, 760, dark);
        light.Gloom(2560, 60, 760, dark);
        light.Gloom(1280, -60, 1500, dark, 0.26f);
        light.Dim(0.8f * dark, 0.7f * dark);
    }
}
