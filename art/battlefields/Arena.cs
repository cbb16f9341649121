/*
 * Paints an arena as a still scene, and the frames of what moves in it. Of works from back to
 * front: sky, gallery, six rows of onlookers, a veil of air, then box, wall and sand, and last the
 * light. Life paints only a strip of the same scene, with a jumping front row and the fires. Both
 * place things with Y, which bends heights along one curve, and both use Braziers and Air, so a
 * change to these reaches the still and the moving parts together.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>The pit where everybody fights everybody, seen from the sand. Whoever has nothing better to do sits round it.</summary>
internal static class Arena
{
    public const int Frames = 8;
    /// <summary>
    /// Parapet and Rise are heights above Horizon in the middle of the picture, not y values. Row n
    /// has its bench at Parapet + (n - 1) * Rise, so the sixth is at 438 and the stands end at 500.
    /// </summary>
    private const float Horizon = 830, Parapet = 128, Rows = 6, Rise = 62;
    /// <summary>
    /// The strip that Life paints: what goes above 350 or below 760 is cut off.
    /// </summary>
    private static readonly SKRectI Moving = new(0, 350, Width, 760);

    /// <summary>Everything lies on a curve that comes nearer to both sides.</summary>
    private static float Near(float x) => 1 + 0.85f * MathF.Pow((x - Width / 2f) / (Width / 2f), 2);
    /// <summary>
    /// Near is 1 in the middle and 1.85 at the edges, so the parapet lies at y 702 in the middle
    /// and at about 593 at the edges. Negative heights lie below Horizon and bend downwards: -94
    /// gives 924 and about 1004.
    /// </summary>
    private static float Y(float x, float height) => Horizon - height * Near(x);

    /// <summary>
    /// The area under the curve at this height, down to a straight bottom and 40 beyond the picture
    /// on both sides. Such areas are laid over one another, each hiding the lower part of what was
    /// painted before.
    /// </summary>
    private static Form Below(float height, float bottom)
    {
        var line = new List<float> { -40, bottom, -40, bottom, -40, Y(-40, height), -40, Y(-40, height) };
        for (float x = 180; x < Width; x += 220)
            line.AddRange([x, Y(x, height)]);
        line.AddRange([Width + 40, Y(Width + 40, height), Width + 40, Y(Width + 40, height), Width + 40, bottom, Width + 40, bottom]);
        return Form.Blob([.. line]);
    }

    public static Setting Of(bool night) => new(61, night ? Palette.Hex(0x5A5A8C) : Palette.Hex(0x80767A), (ink, light) =>
    {
        Tone stone = Palette.Hex(0xC8AC84);
        (night ? Sky.Night : Sky.Noon).Paint(ink, 500, 5);
        Gallery(ink, stone);
        // The farthest row comes first, as the step of each row covers the feet of the one behind
        // it.
        for (int row = (int)Rows; row >= 1; row--)
            Row(ink, row, stone);
        // What is far away is paler, and those who fight stand out.
        ink.Fill(Below(Parapet + Rows * Rise, 900), Air(night));
        Box(ink, stone);
        Wall(ink, stone, night);
        Sand(ink);
        if (night)
        {
            foreach (float x in Braziers)
            {
                light.Lamp(x, Y(x, Parapet) - 40, 620, Palette.Hex(0xE09848), 0.85f);
                light.Haze(x, Y(x, Parapet) - 50, 150, Palette.Candle, 0.4f);
            }
            light.Lamp(1280, 1150, 900, Palette.Hex(0xA88C78), 0.6f, 0.5f);
        }
        else
        {
            light.Lamp(700, -100, 1900, Palette.Hex(0xC4A878), 0.6f);
            light.Lamp(1280, 1150, 1100, Palette.Hex(0xB0966C), 0.5f, 0.5f);
        }
        light.Shadow(Form.Box(-20, 930, 2580, 1000), 0.25f, 20);
        light.Gloom(0, 1440, 700, 0.4f);
        light.Gloom(2560, 1440, 700, 0.4f);
    });

    /// <summary>
    /// Life lays this same colour over its figures, or they would stand out from the rows behind
    /// them.
    /// </summary>
    private static SKColor Air(bool night) => Palette.Fade(night ? Palette.Hex(0x5A5484) : Palette.Hex(0xD8BC98), 0.32f);

    /// <summary>
    /// Wall sets bowls at Braziers, Of their lamps and Life their flames, and Life keeps its
    /// onlookers away from them. Wall also compares with 520 and 2040 for the cloth of a banner and
    /// with 1280 for the higher gate, so those numbers must change along with these.
    /// </summary>
    private static readonly float[] Braziers = [250, 800, 1760, 2310], Banners = [520, 1020, 1540, 2040], Gates = [700, 1280, 1860];

    /// <summary>Arches under the rim, and the rim itself.</summary>
    private static void Gallery(Ink ink, Tone stone)
    {
        const float Top = Parapet + Rows * Rise;
        ink.Paint(Below(Top + 130, 900), stone.Lighter(0.12f), Large);
        // In the middle an arch is 68 wide at a step of 100, at the edges about 126 at a step of
        // 134: the pillars get thinner, but the arches do not touch.
        for (float x = 30; x < Width; x += 100 + 40 * (Near(x) - 1))
        {
            float w = 34 * Near(x), foot = Y(x, Top + 8), top = Y(x, Top + 96);
            ink.Paint(Form.Blob(x - w, foot, x - w, foot, x - w, top + w * 0.7f, x, top, x + w, top + w * 0.7f, x + w, foot, x + w, foot),
                Palette.Hex(0x6A4A4C), Medium);
        }
        ink.Contour(Below(Top + 112, 900), 5, Palette.Fade(stone.Dark, 0.9f));
        for (float x = 60; x < Width; x += 240)
            ink.Paint(Form.Oval(x, Y(x, Top + 138), 16 * Near(x), 16 * Near(x)), Palette.Gold, Medium);
    }

    private static void Row(Ink ink, int row, Tone stone)
    {
        float bench = Parapet + (row - 1) * Rise;
        ink.Paint(Below(bench + Rise, 900), stone.Darker(0.3f - row * 0.03f), new(4, 0, 4, 0));
        // Odd rows begin at 4 and even ones at -20, so that heads are not lined up behind one
        // another.
        float x = -20 + row % 2 * 24;
        for (int i = 0; x < Width + 30; i++)
        {
            float near = Near(x), size = 65 * near;
            int who = ink.Dice.Whole(0, 1000);
            // Rows 2 and 3 stay empty in the middle, where Box is painted over them. Chance stands
            // first so that the dice are thrown for each seat; the other way round, everything
            // drawn later with them would change.
            bool free = ink.Dice.Chance(0.1f) || row is 2 or 3 && MathF.Abs(x - 1280) < 190;
            if (!free)
                Onlooker.Paint(ink, x, Y(x, bench + 6) + ink.Dice.Around(0, 5), size, who, who % 6 == 1 ? 0.7f : 0, row > 3 && near < 1.3f);
            x += 60 * near;
        }
    }

    /// <summary>The best seats: shade, cushions, and somebody who may lower his thumb.</summary>
    private static void Box(Ink ink, Tone stone)
    {
        // This holds only in the middle, where Near is 1: there the wall ends at Horizon -
        // Parapet, y 702, and Foot is 8 above it. Elsewhere it would take Y.
        const float X = 1280, Foot = Horizon - Parapet - 8;
        ink.Paint(Form.Box(X - 170, Foot - 176, X + 170, Foot + 20, 4), Palette.Hex(0x5A2A34), Large);
        foreach (var (x, who, size) in new[] { (X - 78, 8, 74f), (X + 80, 22, 74f), (X, 15, 104f) })
            Onlooker.Paint(ink, x, Foot - 30, size, who, 0);
        ink.Paint(Form.Poly(X - 28, Foot - 166, X - 34, Foot - 206, X - 14, Foot - 188, X, Foot - 216, X + 14, Foot - 188, X + 34, Foot - 206,
            X + 28, Foot - 166), Palette.Gold, Fine);
        ink.Board(new(new(X - 190, Foot - 36), new(X + 190, Foot - 36), new(X + 190, Foot + 20), new(X - 190, Foot + 20)),
            stone.Lighter(0.25f), Large, 2);
        foreach (int s in Sides)
            ink.Paint(Form.Box(X + s * 176 - 13, Foot - 190, X + s * 176 + 13, Foot + 12, 3), Palette.Gold, Medium);
        ink.Drape(Form.Blob(X - 220, Foot - 180, X - 220, Foot - 180, X - 120, Foot - 250, X, Foot - 272, X + 120, Foot - 250, X + 220, Foot - 180,
            X + 220, Foot - 180, X + 165, Foot - 158, X + 110, Foot - 180, X + 55, Foot - 156, X, Foot - 180, X - 55, Foot - 156, X - 110,
                Foot - 180,
            X - 165, Foot - 158), Palette.Brick, Form.Line(X - 40, Foot - 270, X - 200, Foot - 170),
            Form.Line(X + 40, Foot - 270, X + 200, Foot - 170), 7, Large);
    }

    private static void Wall(Ink ink, Tone stone, bool night)
    {
        for (int i = 0; i < 8; i++)
        {
            // Panels are 322 wide at a step of 320, so that no seam shows. They are straight where
            // the wall is curved; the coping painted afterwards covers the difference.
            float left = i * 320, right = left + 322;
            ink.Masonry(new(new(left, Y(left, Parapet)), new(right, Y(right, Parapet)), new(right, Y(right, -96)), new(left, Y(left, -96))),
                stone.Darker(0.06f), 4, 110 * Near(left + 160), Medium);
        }
        foreach (float x in Gates)
            Gate(ink, x, x == 1280 ? 250 : 200, stone);
        ink.Paint(Form.Ribbon(Form.Line([.. Enumerable.Range(0, 15).SelectMany(i => new[] { -40 + i * 189f, Y(-40 + i * 189f, Parapet) })]),
            t => 20 * Near(t * Width)), stone.Lighter(0.28f), Large);
        foreach (float x in Banners)
        {
            float near = Near(x);
            Banner(ink, x, Y(x, Parapet - 6), 120 * near, 176 * near, x is 520 or 2040 ? Palette.Brick : Palette.Denim, Sign.Arena);
        }
        foreach (float x in Braziers)
            Brazier(ink, x, Y(x, Parapet), 62 * Near(x), night);
    }

    private static void Gate(Ink ink, float x, float height, Tone stone)
    {
        float foot = Y(x, -94), w = height * 0.42f;
        Arch(ink, x, foot, w * 2, height, Palette.Hex(0x2A1A22), stone.Lighter(0.2f));
        for (int s = -1; s <= 1; s += 2)
            ink.Fill(Form.Oval(x + s * height * 0.09f, foot - height * 0.45f, height * 0.05f, height * 0.035f), Palette.Candle);
        // The outer bars are shorter to stay under the arch: 0.97 of the height in the middle,
        // then 0.91, then 0.73. They come after the eyes, which look out from behind them.
        for (int i = -2; i <= 2; i++)
            ink.AddStroke(Form.Line(x + i * w * 0.36f, foot - height * (0.97f - 0.06f * i * i), x + i * w * 0.36f, foot), 11, 1, 0.6f);
        for (int i = 1; i < 4; i++)
            ink.AddStroke(Form.Line(x - w * 0.97f, foot - height * 0.2f * i, x + w * 0.97f, foot - height * 0.2f * i), 9, 1, 1);
        ink.FlushStrokes(Palette.Iron);
    }

    private static void Brazier(Ink ink, float x, float y, float size, bool lit)
    {
        // The rim is 0.7 * size up, about 43 * Near with the size that Wall gives. Life starts its
        // flames at 44 * Near, so change both together.
        ink.Paint(Form.Blob(x - size, y - size * 0.7f, x - size, y - size * 0.7f, x + size, y - size * 0.7f, x + size, y - size * 0.7f,
            x + size * 0.5f, y, x + size * 0.5f, y, x - size * 0.5f, y, x - size * 0.5f, y), Palette.Iron, Large);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Oval(x + i * size * 0.36f, y - size * 0.74f, size * 0.25f, size * 0.16f), lit ? Palette.Ember : Palette.Soot, Fine);
    }

    private static void Sand(Ink ink)
    {
        Tone sand = Palette.Hex(0xE0C28C);
        // Starts a little above the foot of the wall at -96 and of the gates at -94, so no gap
        // opens between them.
        ink.Paint(Below(-92, 1500), sand, new(6, 0, 6, 0));
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Oval(1280, 1200, 1150 - i * 210, 210 - i * 38).Wobble(i, 20, 90), Palette.Fade(i % 2 == 0 ? sand.Light : sand.Base,
                0.35f));
        for (int i = 0; i < 90; i++)
        {
            float x = ink.Dice.Range(0, 2560), y = ink.Dice.Range(980, 1430), r = (y - 800) / 16;
            ink.Fill(Form.Oval(x, y, r * ink.Dice.Range(0.5f, 1.8f), r * 0.2f), Palette.Fade(ink.Dice.Chance(0.4f) ? sand.Light : sand.Dark, 0.4f));
        }
        // The steps of those who came before, and what they no longer needed.
        for (int i = 0; i < 26; i++)
            ink.Fill(Form.Oval(300 + i * 78, 1120 + 70 * MathF.Sin(i * 0.5f) + i % 2 * 26, 17, 8, 0.2f), Palette.Fade(sand.Dark, 0.6f));
        foreach (var (x, y, turn, kind) in new[] { (210f, 1130f, 24f, 0), (2330f, 1160f, -30f, 1), (2180f, 1060f, 14f, 0) })
        {
            ink.CastShadow(x, y, 60, 12, 0.5f);
            // The weapon is turned point down and moved aside by 190 * sin(turn), about 77 for 24
            // degrees, so that its point stays near x and y, where the heap painted next hides it.
            using (ink.Posed(x + 190 * MathF.Sin(turn * MathF.PI / 180), y - 180, 180 + turn))
                WeaponIcon.InHand(ink, (WeaponKind)kind, 21 + kind, 0.6f);
            // Sand heaped against it, lit on its crest.
            ink.Fill(Form.Blob(x - 120, y + 50, x - 60, y + 22, x - 6, y + 4, x + 50, y + 20, x + 130, y + 50, x, y + 62), sand.Base);
            ink.Stroke(Form.Line(x - 70, y + 26, x - 6, y + 4, x + 56, y + 22), 7);
        }
        Skull(ink, 420, 1080, 60);
    }

    /// <summary>Those in the first row cannot sit still: they wave flags and jump, and by night the fires burn.</summary>
    public static Picture Life(int frame, bool night) =>
        Picture.Part(Moving, Width, Height, () => Studio.Figure(Moving.Width, Moving.Height, 7, ink =>
    {
        // From here on the coordinates are those of the whole scene, as Y and Braziers need them.
        ink.Canvas.Translate(0, -Moving.Top);
        // Runs from 0 to 7/8. Each movement below repeats when time grows by 1, so frame 0 follows
        // the last one without a jump.
        float time = frame / (float)Frames;
        // Whatever stands behind the wall ends at its edge.
        using (ink.Within(Form.Of([new(0, 0), new(Width, 0), .. Enumerable.Range(0, 33).Select(i => Width - i * 80f)
            .Select(x => new SKPoint(x, Y(x, Parapet) - 16 * Near(x)))], true)))
            for (int i = 0; i < 18; i++)
            {
                float x = 90 + i * 140, near = Near(x), hop = MathF.Abs(MathF.Sin((time + i * 0.37f) * MathF.PI));
                // Nobody jumps in front of the box or a brazier: x 230 is left out because of the
                // one at 250. Of 18 places 10 remain.
                if (MathF.Abs(x - 1280) < 230 || Braziers.Any(at => MathF.Abs(at - x) < 66))
                    continue;
                float y = Y(x, Parapet) - 4 * near - 26 * near * hop;
                if (i % 3 == 0 && near < 1.5f)
                    House.Flag(ink, x + 34 * near, y - 20 * near, 74 * near, i % 2 == 0 ? Palette.Brick : Palette.Denim,
                        0.12f * MathF.Sin((time * 2 + i * 0.2f) * MathF.Tau));
                Onlooker.Paint(ink, x, y, 65 * near, i * 7 + 3, 0.5f + 0.5f * hop);
            }
        // SrcATop tints what is painted and leaves empty places transparent. The flames come
        // later, so they keep their full colour.
        ink.Canvas.DrawColor(Air(night), SKBlendMode.SrcATop);
        if (night)
            foreach (float x in Braziers)
            {
                float near = Near(x);
                ink.Flames(x, Y(x, Parapet) - 44 * near, 96 * near, (92 + 14 * MathF.Sin((time + x) * MathF.Tau)) * near);
            }
    }, Moving.Width, 0, grain: false));
}
