/*
 * Paints an outdoor scene in layers that go from back to front, since each covers what lies under
 * it. Country does the sky and the distance, Ground the plain, Foreground the stage and Verge the
 * dark corners; Knoll, Trail, Drifts and Trees add things in between. Air draws nothing on the ink
 * but sets lamps, haze and gloom on a LightMap. The colours and the Snow flag held by the record
 * steer these methods, and the private painters get their colours from them.
 */
namespace VantorGames.Art.Quests;

/// <summary>The colours of a landscape and the light in it.</summary>
internal sealed partial record Land(Sky Sky, SKColor Far, SKColor Near, SKColor Path)
{
    public SKColor Ambient { get; init; } = Palette.Hex(0x867C74);
    public SKColor Light { get; init; } = Palette.Hex(0xB08C60);
    public SKColor Leaf { get; init; } = Palette.Hex(0x5E8246);
    /// <summary>
    /// The y by which Country places sky, mountains and hills. Ground does not follow it but takes
    /// its own top.
    /// </summary>
    public float Horizon { get; init; } = 640;
    /// <summary>
    /// Turns shadows on the soil blue, whitens the woods, leaves out grass, puts rocks in the
    /// corners and changes the darkness of the light map.
    /// </summary>
    public bool Snow { get; init; }
    public Skyline Skyline { get; init; }
    /// <summary>
    /// Left unset it is Ferns, the first value, and Verge then draws ferns and a bough instead of
    /// calling Growth.
    /// </summary>
    public Undergrowth Undergrowth { get; init; }

    private static readonly SKColor SnowShade = Palette.Hex(0x7C9ACC);
    private static readonly Finish Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// 0 gives Far and 1 gives Near; Country asks for values between for its two chains of hills.
    /// </summary>
    public Tone Between(float near) => Palette.Mix(Far, Near, near);

    /// <summary>A colour of the ground with its light and shadow. The shadows of snow are blue.</summary>
    public Tone Soil(SKColor colour) =>
        Snow ? new Tone(colour, Palette.Mix(colour, Palette.Cream, 0.6f), Palette.Mix(colour, SnowShade, 0.7f)) : colour;

    /// <summary>Sky, mountains and hills; the ground on which things happen follows.</summary>
    public void Country(Ink ink, int seed, bool rocky = false, int clouds = 6)
    {
        Sky.Paint(ink, Horizon + 60, clouds);
        // Kept so that it can be put back on both ways out; otherwise later layers would be drawn
        // in the pale colour.
        var line = ink.LineColor;
        ink.LineColor = Palette.Mix(line, Far, 0.5f); // the air takes the ink out of far lines
        if (Skyline != Skyline.Peaks)
        {
            Skylines.Paint(ink, this, seed);
            ink.LineColor = line;
            return;
        }
        Tone wood = Palette.Mix(Leaf, Far, 0.4f);
        // The foot, 60 below the horizon, stays hidden: the far hills are set 34 above the horizon
        // and dip by 58 at most, so their crest comes no lower than 24 below it.
        Distance.Mountains(ink, Horizon + 60, rocky ? 400 : 260, Palette.Mix(Far, Sky.High, 0.28f), rocky || Snow, seed);
        Distance.Hills(ink, Horizon - 34, 40, Between(0.3f), wood, seed + 3, 0, false, Snow);
        ink.LineColor = Palette.Mix(line, Far, 0.25f);
        // Fields need a land with neither rock nor snow. A village also needs an even seed + 7,
        // which means an odd seed.
        Distance.Hills(ink, Horizon + 44, 30, Between(0.62f), Palette.Mix(Leaf, Far, 0.12f), seed + 7, 0.7f, !rocky && !Snow, Snow);
        ink.LineColor = line;
    }

    public void Ground(Ink ink, float top = 800, bool grass = true)
    {
        Tone near = Soil(Near);
        ink.Paint(Form.Blob(-30, 1470, -30, 1470, -30, top, -30, top, 500, top - 16, 1280, top - 4, 2000, top - 18, 2590, top, 2590, top, 2590, 1470,
            2590, 1470), near, new(3, 0, 5, 0));
        // t is the depth, from 0 at the back to 1 in front. Patches widen with it, w going from
        // 140 to 560, so the plain seems to recede.
        for (int i = 0; i < 16; i++)
        {
            float t = ink.Dice.Unit(), w = 140 + 420 * t;
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), top + 26 + (1400 - top) * t, w, w * 0.09f).Wobble(i, w * 0.035f, w * 0.4f),
                Palette.Fade(i % 2 == 0 ? near.Light : near.Dark, 0.22f));
        }
        // Snow overrides the grass argument: neither grass, rubble nor outcrops are drawn.
        if (Snow)
            return;
        if (!grass)
        {
            Rubble(ink, top, near);
            return;
        }
        // Short blades break up the border between the plain and the hills. Each step is at least
        // 5, so the loop moves on.
        for (float x = -10; x < 2570; x += ink.Dice.Range(5, 15))
            ink.AddStroke(Form.Line(x, top + 10, x + ink.Dice.Around(0, 9), top - ink.Dice.Range(0, 17)), 8, 0.9f, 0.1f);
        ink.FlushStrokes(near.Base);
        Plants.Meadow(ink, new(20, top + 20, 2540, 1430), 260, near, 26);
        for (int i = 0; i < 5; i++)
            Outcrop(ink, ink.Dice.Pick(-1, 1), top + ink.Dice.Range(30, 170));
    }

    /// <summary>Bare ground is strewn with small stones and scratched by the wind.</summary>
    private static void Rubble(Ink ink, float top, Tone ground)
    {
        ink.Cuts(new(40, top + 40, 2520, 1420), 34, 40, Palette.Fade(ground.Dark, 0.45f));
        for (int i = 0; i < 54; i++)
        {
            float near = ink.Dice.Unit(), x = ink.Dice.Range(0, 2560), y = top + 20 + (1400 - top) * near, size = 5 + 17 * near * ink.Dice.Unit();
            ink.Fill(Form.Oval(x + size * 0.5f, y + size * 0.4f, size * 1.5f, size * 0.5f), Palette.Fade(ground.Dark, 0.6f));
            ink.Fill(Form.Oval(x, y, size, size * 0.62f), Palette.Mix(ground.Base, ground.Light, 0.7f));
        }
    }

    /// <summary>A stone or a low bush at one side, where nobody has to stand.</summary>
    private void Outcrop(Ink ink, int side, float y)
    {
        // At least 900 from the centre at 1280, which leaves the stage free. The size grows with
        // nearness: at y = 830 it is between 41 and 92. y must exceed 600, or the size would not
        // be positive.
        float x = 1280 + side * ink.Dice.Range(900, 1240), size = (y - 600) * ink.Dice.Range(0.18f, 0.4f);
        if (ink.Dice.Chance(0.45f))
            Rock(ink, x, y, size, Palette.Mix(Palette.Stone, Far, 0.3f));
        else
            Plants.Bush(ink, x, y, size * 1.2f, Palette.Mix(Leaf, Near, 0.2f));
    }

    /// <summary>Trodden earth in the middle of the picture; grass leans over its edge.</summary>
    public void Foreground(Ink ink, float y = 1130, float radiusX = 980, float radiusY = 186)
    {
        Tone path = Soil(Path), near = Soil(Near);
        // Picks the form as well as the wobbles: a remainder of 0 to 2 gives the clearing, 3 or 4
        // the road.
        int seed = ink.Dice.Whole(0, 99);
        // A clearing, or a road that comes from one side and leaves at the other.
        float slope = ink.Dice.Pick(-0.5f, 0, 0.5f) * radiusY;
        // With a slope of 93 the road enters 93 higher on the left and leaves 93 lower on the
        // right, both ends outside the picture. The first wobble bends the edge broadly, the
        // second roughens it.
        var stage = (seed % 5 < 3 ? Form.Oval(1280 + ink.Dice.Around(0, 60), y, radiusX, radiusY)
            : Form.Blob(-80, y - slope - radiusY * 0.5f, 500, y - slope * 0.5f - radiusY * 0.7f, 1280, y - radiusY * 0.9f,
                2060, y + slope * 0.5f - radiusY * 0.75f, 2640, y + slope - radiusY * 0.5f, 2640, y + slope + radiusY * 0.6f,
                2000, y + slope * 0.5f + radiusY * 0.9f, 1280, y + radiusY, 560, y - slope * 0.5f + radiusY * 0.9f,
                -80, y - slope + radiusY * 0.6f)).Wobble(seed, 40, 210).Wobble(seed + 1, 12, 60);
        // Lies under the path and is 22 units wider, so it shows around it as a dark border.
        ink.Fill(stage.Grow(22).Wobble(seed + 2, 9, 40), Snow ? near.Dark : Palette.Mix(near.Dark, Path, 0.35f));
        ink.Paint(stage, path, new(0, 0, 0, 0));
        using (ink.Within(stage))
        {
            // Smaller and moved up, so the band left around it is broader on the near side.
            ink.Fill(stage.Move(0, -radiusY * 0.12f).Scale(0.9f, 0.78f, 1280, y), Palette.Fade(path.Light, 0.4f));
            for (int i = 0; i < 60; i++)
            {
                float px = ink.Dice.Range(280, 2280), py = ink.Dice.Range(y - radiusY, y + radiusY), r = ink.Dice.Range(8, 24);
                ink.Fill(Form.Oval(px, py, r * 1.5f, r * 0.5f), Palette.Fade(ink.Dice.Chance(0.6f) ? path.Dark : path.Light, 0.3f));
            }
            ink.Cuts(new(420, y - radiusY, 2140, y + radiusY), 22, 44, Palette.Fade(path.Dark, 0.35f));
        }
        for (int i = 0; i < 9; i++)
        {
            var (s, c) = MathF.SinCos(ink.Dice.Range(0, MathF.Tau));
            Pebble(ink, 1280 + c * radiusX * 0.97f, y + s * radiusY * 0.97f, ink.Dice.Range(13, 30));
        }
        if (Snow)
            return;
        var edge = stage.Resample(150);
        // Even points first in a dark colour, then odd ones in a lighter one, so lit tufts overlap
        // the dark ones beside them.
        for (int pass = 0; pass < 2; pass++)
        {
            for (int i = pass; i < edge.Points.Length; i += 2)
            {
                var p = edge.Points[i];
                // Before the random factor, tufts grow from about 20 at the far edge to 42 at the
                // near one. There the foot is 14 below the edge, so the blades rise across it and
                // hide it.
                float h = (20 + 22 * (p.Y - y + radiusY) / (2 * radiusY)) * ink.Dice.Range(0.7f, 1.3f), foot = p.Y + (p.Y > y ? 14 : 2);
                for (int k = -1; k <= 1; k++)
                    ink.AddStroke(Form.Line(p.X + k * 7, foot, p.X + k * 15, foot - h * (1.1f - MathF.Abs(k) * 0.3f)), 9, 0.9f, 0.1f);
            }
            ink.FlushStrokes(pass == 0 ? Palette.Mix(near.Base, near.Dark, 0.5f) : Palette.Mix(near.Base, near.Light, 0.3f));
        }
    }

    private static void Pebble(Ink ink, float x, float y, float size) =>
        ink.Paint(Form.Blob(x - size, y, x - size * 0.7f, y - size * 0.6f, x, y - size * 0.84f, x + size * 0.8f, y - size * 0.5f, x + size, y,
            x, y + size * 0.16f), Palette.Mix(Palette.Stone, Palette.Slate, ink.Dice.Unit()), Fine);

    /// <inheritdoc cref="Road.Winding"/>
    public void Trail(Ink ink, Paving paving, float half, params ReadOnlySpan<float> through) =>
        Road.Winding(paving, half, through).Paint(ink, this);

    /// <summary>A rise in the ground for a landmark to stand on; it has no lower edge.</summary>
    public void Knoll(Ink ink, float x, float top, float half)
    {
        // Lies 60 below the default top of Ground, so the base runs into the meadow. top has to be
        // smaller than this.
        const float foot = 860;
        var soil = Soil(Near);
        float waist = (top + foot) / 2;
        // Six points as x, y pairs from left to right. The fill adds a seventh below them, while
        // the outline leaves out the first and last pair.
        float[] crest = [x - half, foot, x - half * 0.62f, waist, x - half * 0.3f, top + 8, x + half * 0.3f, top + 8, x + half * 0.64f, waist,
            x + half, foot];
        ink.Paint(Form.Blob([.. crest, x, foot + 20]), soil, Finish.Bare);
        ink.Fill(Form.Blob(x + half * 0.3f, top + 12, x + half * 0.64f, waist + 4, x + half, foot, x + half * 0.4f, foot + 10,
            x + half * 0.44f, waist), Palette.Fade(soil.Dark, 0.2f));
        // Its outline ends where the slope runs out into the meadow.
        ink.Stroke(Form.Line(crest.AsSpan(2..^2)), 7, null, 0.02f, 0.02f);
        ink.Cuts(new(x - half * 0.4f, top + 40, x + half * 0.5f, foot), 12, 30, Palette.Fade(soil.Dark, 0.5f));
    }

    /// <summary>Drifts of snow or sand: a lit crest with a shadow under it.</summary>
    public void Drifts(Ink ink, float top)
    {
        var soil = Soil(Near);
        for (int i = 0; i < 15; i++)
        {
            // near is squared, so drifts crowd at the back: the eighth, at 0.5, lies only a
            // quarter of the way down. The factor 997 with the remainder spreads successive drifts
            // over the width.
            float near = i / 14f, x = (i * 997 + ink.Dice.Range(0, 700)) % 2700 - 70, y = top + 24 + (1400 - top) * near * near,
                w = (150 + 430 * near) * ink.Dice.Range(0.7f, 1.3f), h = w * ink.Dice.Range(0.1f, 0.16f), tip = w * ink.Dice.Around(0, 0.3f);
            var crest = Form.Line(x - w, y, x - w * 0.45f, y - h * 0.75f, x + tip, y - h, x + w * 0.6f, y - h * 0.4f, x + w, y + h * 0.2f);
            // Two shadows hang from the same crest, the second thinner, so it is darkest where
            // they overlap just under the crest.
            for (int fold = 0; fold < 2; fold++)
                ink.Fill(Form.Of([.. crest.Points, .. Form.Line(x + w, y + h * 0.2f, x + w * 0.4f, y + h * (0.3f - fold * 0.3f),
                    x - w * 0.2f, y - h * fold * 0.3f, x - w, y).Points], closed: true), Palette.Fade(soil.Dark, Snow ? 0.36f : 0.2f));
            ink.Stroke(crest.Move(0, -3 - 3 * near), 5 + 7 * near, soil.Light);
        }
    }

    /// <summary>Trees in a row behind the stage.</summary>
    public void Trees(Ink ink, float y, ReadOnlySpan<(float X, float Size, TreeKind Kind)> trees, float haze = 0.12f)
    {
        // Painted in the given order, so a tree meant to stand behind another has to come before
        // it. A size of 400 puts the foot 20 below y.
        foreach (var (x, size, kind) in trees)
            Plants.Tree(ink, x, y + size * 0.05f, size, Leaf, kind, haze, Snow);
    }

    /// <summary>Large dark things at the corners: they give depth and carry no detail.</summary>
    public void Verge(Ink ink, bool leaves = true)
    {
        Tone dark = Palette.Shade(leaves ? Leaf : Near, 0.75f);
        // Picks the side for the fern; the bough comes in from the opposite upper corner.
        bool left = ink.Dice.Chance(0.5f);
        // The size also tells the two places of a corner apart: those under 250 are the inner
        // ones, and only they can get a fern.
        foreach (var (corner, size) in new[] { (60f, 300f), (300f, 210f), (2270f, 220f), (2510f, 310f) })
        {
            float x = corner + ink.Dice.Around(0, 50), s = size * ink.Dice.Range(0.7f, 1.2f);
            if (!leaves || Snow)
                Rock(ink, x, 1480, s, Snow ? Palette.Denim : dark, Snow);
            else if (Undergrowth != Undergrowth.Ferns)
                Growth.Clump(ink, Undergrowth, x, s * 1.1f, dark);
            else if ((x < 1280) == left && size < 250)
                Fern(ink, x, 1470, s * 1.25f, dark);
            else
                Plants.Bush(ink, x, 1480, s, dark.Base, Snow);
        }
        if (Snow)
            return;
        // These strokes wait for the single flush after both loops, which gives the tufts one
        // colour.
        foreach (float edge in new[] { 380f, 1960f })
            for (int tuft = ink.Dice.Whole(0, 4); tuft > 0; tuft--)
            {
                float x = edge + ink.Dice.Range(0, 220), tall = ink.Dice.Range(50, 130), lean = ink.Dice.Around(0, 20);
                for (int i = -3; i <= 3; i++)
                    ink.AddStroke(Form.Line(x + i * 6, 1460, x + i * 16 + lean, 1450 - tall * 0.6f, x + i * 34 + lean * 2,
                        1450 - tall * (1 - MathF.Abs(i) * 0.12f)), 15, 0.9f, 0.05f);
            }
        ink.FlushStrokes(Palette.Mix(dark.Dark, Palette.Ink, 0.4f));
        if (leaves && Undergrowth == Undergrowth.Ferns)
            Bough(ink, left ? 2560 : 0, left ? -1 : 1, dark);
    }

    private static void Fern(Ink ink, float x, float y, float size, Tone leaf)
    {
        for (int frond = 0; frond < 7; frond++)
        {
            // The fronds fan out from -0.9 to 0.9, the outer ones lower: 0.83 * size against 1.1 *
            // size in the middle.
            float lean = (frond - 3) * 0.3f, tall = size * (1.1f - MathF.Abs(lean) * 0.3f);
            // t runs from root to tip. The sine passes its top near t = 0.9, so the tip bends
            // over.
            SKPoint At(float t) => new(x + lean * size * t * (0.5f + 0.7f * t), y - tall * MathF.Sin(t * 1.75f));
            for (int i = 2; i < 13; i++)
            {
                SKPoint a = At(i / 13f);
                foreach (int side in Sides)
                    ink.AddStroke(Form.Line(a.X, a.Y, a.X + side * size * 0.2f * (1.1f - i / 13f), a.Y + size * 0.05f), size * 0.062f, 0.8f, 0.1f);
            }
            SKPoint b = At(0), c = At(0.5f), d = At(1);
            ink.AddStroke(Form.Line(b.X, b.Y, c.X, c.Y, d.X, d.Y), size * 0.035f, 1, 0.2f);
            // Flushed for each frond, so that neighbours differ in shade and later ones cover
            // earlier ones.
            ink.FlushStrokes(frond % 2 == 0 ? leaf.Dark : Palette.Mix(leaf.Base, leaf.Dark, 0.45f));
        }
    }

    /// <summary>A branch that reaches in from an upper corner.</summary>
    private static void Bough(Ink ink, float x, int side, Tone leaf)
    {
        // Begins 40 units outside the picture and runs inwards; side is 1 from the left edge and
        // -1 from the right.
        ink.Fill(Form.Ribbon(Form.Line(x - side * 40, 20, x + side * 170, 66, x + side * 330, 52, x + side * 470, 96).Resample(24),
            t => 17 * (1.1f - t)), Palette.Mix(leaf.Dark, Palette.Ink, 0.6f));
        // From dark to light with a flush for each pass, so the lightest leaves end up on top.
        for (int pass = 0; pass < 3; pass++)
        {
            for (int i = 0; i < 42; i++)
            {
                // The spread around the branch narrows towards its tip. The angle a, from 0.4 to
                // 2.4 radians, has a positive sine, and as y points down the leaves hang.
                float t = ink.Dice.Unit(), px = x + side * (t * 500 - 40), py = 30 + 60 * t + ink.Dice.Range(-50, 90) * (1.1f - t * 0.6f),
                    a = ink.Dice.Range(0.4f, 2.4f), r = ink.Dice.Range(34, 60);
                ink.AddStroke(Form.Line(px, py, px + MathF.Cos(a) * r * 0.5f + 4, py + MathF.Sin(a) * r * 0.5f, px + MathF.Cos(a) * r,
                    py + MathF.Sin(a) * r), r * 0.42f, 0.2f, 0.05f);
            }
            ink.FlushStrokes(pass == 0 ? Palette.Mix(leaf.Dark, Palette.Ink, 0.5f) : pass == 1 ? leaf.Dark : Palette.Mix(leaf.Dark, leaf.Base,
                0.6f));
        }
    }

    public void Air(LightMap light, float dark = 0.55f)
    {
        if (Snow)
            light.Darkness = Palette.Hex(0x142C6C);
        // With a sun the light comes from its place; without one a wider lamp, high in the middle,
        // takes over.
        if (Sky.Sun is { } sun)
        {
            light.Lamp(sun.X, sun.Y, 1500, Light, 0.36f);
            light.Haze(sun.X, sun.Y, 560, Sky.SunColor, 0.16f);
        }
        else
            light.Lamp(1280, 300, 1700, Light, 0.5f);
        light.Haze(1280, Horizon + 30, 1800, Sky.Low, 0.3f, 0.09f); // mist over the far hills
        if (!Sky.Stars)
            foreach (var (x, y, r) in new[] { (330f, 900f, 420f), (1980f, 1010f, 520f), (1120f, 1330f, 460f) })
                light.Shadow(Form.Oval(x, y, r, r * 0.16f), 0.16f, 26); // clouds pass
        // Brightens the stage close to the default centre of Foreground, and much less so on snow.
        light.Lamp(1280, 1110, 1050, Light, Snow ? 0.15f : 0.42f, 0.5f);
        // The dark argument reaches only these two corners; the gloom along the bottom is fixed.
        light.Gloom(60, 1480, 900, dark);
        light.Gloom(2500, 1480, 900, dark);
        light.Gloom(1280, 1600, 1500, 0.4f, 0.3f);
    }
}
