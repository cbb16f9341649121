/*
 * Paints walls, roofs, gates, fences and smaller fittings from a few coordinates and, where it
 * matters, a building stage. The parts paint straight onto the ink and keep nothing between calls,
 * so callers work from back to front. WallOf supplies the colour for a stage, and Wall and Gate
 * also choose their construction by it. Beam is the common piece from which ladders, rails, gate
 * bands and spokes are made. Dice make logs, stakes and tiles uneven.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>What the buildings of the fortress are put together from. The ground is at 0, and heights are negative.</summary>
internal static class BuildingParts
{
    /// <summary>
    /// Straw is more than a colour: Roof compares with it to decide between thatch and tiles.
    /// </summary>
    public static readonly SKColor Straw = Palette.Hex(0xD2A850), Hollow = Palette.Hex(0x33222E), BlueSlate = Palette.Hex(0x4F6F9A);

    public static Tone WallOf(BuildStage stage) => stage switch
    {
        BuildStage.Timber => Palette.Hex(0xA8744A),
        BuildStage.Stone => Palette.Hex(0xC4AE8E),
        _ => Palette.Hex(0xE2D0AC)
    };

    /// <summary>Logs or cut stone, with the shaded side wall at the right.</summary>
    public static void Wall(Ink ink, float left, float right, float foot, float top, BuildStage stage, Tone? colour = null)
    {
        // A colour given by the caller replaces only the tone; logs or blocks still follow from
        // the stage.
        var tone = colour ?? WallOf(stage);
        // The front takes four fifths of the width and the side wall the rest: from -84 to 92 the
        // corner is at 56.8.
        float corner = right - (right - left) * 0.2f;
        if (stage != BuildStage.Timber)
        {
            // The outer foot of the side wall ends 10 higher than the corner, which makes it
            // recede.
            CutStone.Lay(ink, new(new(corner, top), new(right, top), new(right + 3, foot - 10), new(corner + 3, foot)), tone.Darker(0.65f),
                Bond.Ashlar, 22);
            CutStone.Lay(ink, new(new(left, top), new(corner, top), new(corner + 3, foot), new(left - 5, foot)), tone, Bond.Ashlar, 22);
            return;
        }
        // Logs are 20 high but 18 apart, so they overlap and leave no gaps. From 0 to -92 this
        // gives five, with middles at -9, -27, -45, -63 and -81.
        for (float y = foot - 9; y > top - 4; y -= 18)
        {
            ink.Paint(Form.Box(corner, y - 12, right + 4, y + 8, 6), tone.Darker(0.6f), Fine);
            ink.Paint(Form.Box(left - ink.Dice.Range(0, 9), y - 10, corner, y + 10, 8), tone.Darker(ink.Dice.Range(0, 0.25f)), Fine);
            // The round end goes on last and covers the joint between front and side.
            ink.Paint(Form.Oval(corner, y, 9, 9), Palette.Lit(Palette.Pine, 0.5f), Finish.Flat);
        }
    }

    public static void Battlements(Ink ink, float left, float right, float y, Tone stone)
    {
        // About one merlon for every 34 of width, but at least three, so a narrow wall still reads
        // as fortified.
        int merlons = Math.Max(3, (int)((right - left) / 34));
        // The row starts 8 left of the wall and ends 8 right of it. A merlon fills 0.62 of a step,
        // so the last one needs 0.38 less than a full step. From -84 to 92 there are five, 41.6
        // apart, and the last ends at 100. Change 0.62 and 0.38 together.
        float step = (right - left + 16) / (merlons - 0.38f);
        for (int i = 0; i < merlons; i++)
        {
            float x = left - 8 + i * step;
            ink.Paint(Form.Box(x + 3, y, x + step * 0.62f - 3, y + 16, 3), stone.Darker(0.3f), Fine);
            ink.Paint(Form.Box(x, y - 34, x + step * 0.62f, y - 8, 2), stone.Lighter(0.25f), Fine);
        }
        // The ledge comes last because it covers the feet of the merlons and the tops of the
        // brackets.
        ink.Paint(Form.Box(left - 9, y - 14, right + 9, y + 5, 2), stone.Lighter(0.25f), Fine);
    }

    /// <summary>A hipped roof with a sagging ridge; one of <see cref="Straw"/> is thatched, any other tiled.</summary>
    public static void Roof(Ink ink, float left, float right, float eaves, float ridge, float inset, SKColor colour)
    {
        Tone tone = colour;
        // a and b are the ends of the ridge, each inset from its eaves. Halfway up the hips are
        // already 0.64 of the inset in, so they curve inwards, and the ridge sags by a twentieth
        // of its length.
        float middle = (left + right) / 2, half = (eaves + ridge) / 2, a = left + inset, b = right - inset;
        var roof = Form.Blob(left, eaves, left, eaves, left + inset * 0.64f, half, a, ridge, a, ridge, middle, ridge + (b - a) * 0.05f, b, ridge,
            b, ridge, right - inset * 0.64f, half, right, eaves, right, eaves, middle, eaves + 9);
        if (colour == Straw)
        {
            // The test lets tufts grow only along the eaves; the rest of the outline stays smooth.
            ink.Paint(roof.Tufts(3, 13, 7, 0, 0.8f, p => p.Y > eaves - 3), tone, new(5, 18, 4, 0));
            ink.Strands(Form.Line(a + 3, ridge + 10, left + inset * 0.7f, half, left + 16, eaves),
                Form.Line(b - 3, ridge + 10, right - inset * 0.7f, half, right - 16, eaves), (int)(right - left) / 7, 3, tone.Dark);
            return;
        }
        ink.Paint(roof, tone, new(5, 20, 4, 0));
        // The clip lets the tiles run past the slanting hips. Every other row is shifted by 11,
        // half a tile.
        using (ink.Within(roof))
        {
            int row = 0;
            for (float y = eaves - 10; y > ridge; y -= 17, row++)
                for (float x = left + row % 2 * 11; x < right; x += 22)
                {
                    if (ink.Dice.Chance(0.25f))
                        ink.Fill(Form.Oval(x + 11, y - 2, 10, 8), Palette.Fade(tone.Light, 0.45f));
                    ink.AddStroke(Form.Line(x, y, x + 11, y + 7, x + 22, y), 3, 0.6f, 0.4f);
                }
            ink.FlushStrokes(tone.Dark);
        }
        // The outline is drawn again, outside the clip, because tiles and highlights run right up
        // to the edge.
        ink.Contour(roof, 5);
    }

    public static void Dome(Ink ink, float x, float y, float radius, float height, Tone metal)
    {
        ink.Paint(Form.Blob(x - radius, y, x - radius, y, x - radius * 0.8f, y - height * 0.62f, x, y - height, x + radius * 0.8f, y - height * 0.62f,
            x + radius, y, x + radius, y), metal, new(5, radius * 0.3f, 5, 0));
        // The ribs start spread over the base, narrow to 0.76 of that at 0.6 of the height and
        // meet at the top.
        foreach (float rib in new[] { -0.68f, -0.25f, 0.25f, 0.68f })
            ink.AddStroke(Form.Line(x + rib * radius, y, x + rib * radius * 0.76f, y - height * 0.6f, x, y - height), 3.6f, 1, 0.4f);
        ink.FlushStrokes(metal.Dark);
        ink.Paint(Form.Box(x - radius - 6, y - 7, x + radius + 6, y + 7, 4), Palette.Brass, Fine);
    }

    /// <summary>
    /// half is half the thickness: a beam with 9 is 18 thick.
    /// </summary>
    public static void Beam(Ink ink, float x0, float y0, float x1, float y1, float half = 6, Tone? wood = null) =>
        ink.Paint(Form.Ribbon(Form.Line(x0, y0, x1, y1), _ => half), wood ?? Palette.Oak, new(3.4f, half * 0.7f, 2, 0));

    public static void Rope(Ink ink, params ReadOnlySpan<float> through) => ink.Stroke(Form.Line(through), 3, Palette.ParchmentDark, 1, 1);

    public static void Ladder(Ink ink, float x, float foot, float top, float lean)
    {
        // Rungs are 18 apart in height and shift with the lean so that they stay between the
        // rails. foot must be the larger number; with a smaller one t would fall and the loop
        // would not end. From -44 to -130 there are five.
        for (float t = 0.1f; t < 1; t += 18 / (foot - top))
            Beam(ink, x - 12 + lean * t, foot + (top - foot) * t, x + 12 + lean * t, foot + (top - foot) * t, 3, Palette.Pine);
        foreach (int side in new[] { -12, 12 })
            Beam(ink, x + side, foot, x + side + lean, top, 3.6f, Palette.Pine);
    }

    public static void Palisade(Ink ink, float left, float right, float foot, float height)
    {
        // Stakes are 20 wide, so a width that is no multiple of 20 runs over at the right. From
        // -210 to 210 there are exactly 21.
        for (float x = left; x < right; x += 20)
        {
            float top = foot - height * ink.Dice.Range(0.88f, 1.08f);
            ink.Paint(Form.Poly(x, foot, x, top + 20, x + 10, top, x + 20, top + 20, x + 20, foot),
                WallOf(BuildStage.Timber).Darker(ink.Dice.Range(0, 0.3f)), Fine);
        }
        Beam(ink, left, foot - height * 0.4f, right + 4, foot - height * 0.44f, 4, Palette.Walnut);
    }

    public static void Pane(Ink ink, float x, float sill, float half = 10)
    {
        var pane = CutStone.Opening(x, sill, half, half * 3.2f);
        ink.Paint(pane, Palette.Candle, new(4.4f, 0, 0, 0));
        ink.Shine(pane);
        ink.Stroke(Form.Line(x, sill, x, sill - half * 3.1f), 2.6f, null, 1, 1);
        ink.Paint(Form.Box(x - half - 4, sill - 1, x + half + 4, sill + 6, 2), Palette.Linen, Finish.Flat);
    }

    /// <summary>Planks under a lintel in timber, under an arch in stone.</summary>
    public static void Gate(Ink ink, float x, float half, float height, BuildStage stage)
    {
        // The leaf reaches 2 below the ground, so no gap shows at the threshold.
        var leaf = CutStone.Opening(x, 2, half, height);
        ink.Paint(leaf, Palette.Walnut, Medium);
        using (ink.Within(leaf))
        {
            // The middle line is thicker because the two wings meet there. The clip cuts lines and
            // bands to the shape of the opening.
            for (int i = -2; i <= 2; i++)
                ink.AddStroke(Form.Line(x + i * half * 0.36f, 0, x + i * half * 0.36f, -height), i == 0 ? 4 : 2.6f, 1, 1);
            ink.FlushStrokes(Palette.Bog);
            foreach (float part in new[] { 0.22f, 0.56f })
                Beam(ink, x - half, -height * part, x + half, -height * part, 4, stage == BuildStage.Grand ? Palette.Gold : Palette.Iron);
        }
        // The arch has its centre one radius below the top of the opening. With half 46 and height
        // 108 the top is at -106 and the centre at -60.
        if (stage != BuildStage.Timber)
            CutStone.Arch(ink, x, half - height + 2, half, 8 + half * 0.22f, WallOf(stage).Lighter(0.3f), 7);
    }

    public static void Wheel(Ink ink, float x, float y, float radius, Tone tone)
    {
        // Four beams through the hub, 45 degrees apart, make eight spokes; rim and hub then cover
        // their ends and crossing.
        for (int i = 0; i < 4; i++)
            using (ink.Posed(x, y, 12 + i * 45))
                Beam(ink, -radius, 0, radius, 0, 2 + radius * 0.05f, tone);
        ink.Hoop(Form.Oval(x, y, radius, radius), 8 + radius * 0.2f, 2 + radius * 0.2f, tone.Base);
        ink.Rivet(x, y, 4 + radius * 0.1f, Palette.Iron);
    }

    public static void Hanging(Ink ink, float x, float top, float length, Tone cloth)
    {
        // The notch of 14 in the lower edge gives the cloth two tails.
        ink.Paint(Form.Poly(x - 16, top, x + 16, top, x + 16, top + length, x, top + length - 14, x - 16, top + length), cloth, Fine);
        ink.Fill(Form.Poly(x, top + 14, x + 9, top + 27, x, top + 40, x - 9, top + 27), Palette.Gold);
        Beam(ink, x - 21, top, x + 21, top, 3.4f, Palette.Brass);
    }
}
