/*
 * Paints two kinds of indoor background, halls with columns and an armourer's shop. Each method
 * hands Studio.Background a function that receives an Ink for the shapes and a LightMap for glow
 * and gloom. Hall paints walls and floor, then sets Columns and Bays, and the HallKind decides
 * only what stands in a Bay. Crooked bends everything painted through the Ink in the same way, so
 * neighbouring shapes stay joined. The coordinates are written for 2560 x 1440.
 */
namespace VantorGames.Art.Places;

/// <summary>What stands along the walls of a hall.</summary>
internal enum HallKind { Fame, Guild, Post, Studio, Study }

internal static partial class Interiors
{
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Moves a point by at most 8 across and 7 up or down, in slow waves. Walls and floors run 20
    /// past the picture, more than the bend can pull them in, so no bare edge shows.
    /// </summary>
    private static SKPoint Crooked(SKPoint p) => new(p.X + 8 * MathF.Sin(p.Y / 215 + p.X / 800), p.Y + 7 * MathF.Sin(p.X / 290 + 1));

    /// <summary>A high room with columns that carries lists and pages. Its middle is quiet, since panels lie there.</summary>
    public static SKImage Hall(HallKind kind, SKColor cloth, SKColor wall, int width = 2560, int height = 1440) =>
        Studio.Background(width, height, (int)kind + 31, Palette.Hex(0x6E6484), (ink, light) =>
        {
            // Stays in force until the function ends. The numbers below do not follow width and
            // height, which go only to Studio.Background.
            using var _ = ink.Bent(Crooked);
            Tone stone = wall;
            ink.Paint(Form.Box(-20, -20, 2580, 1060), stone, Finish.Bare);
            ink.Masonry(new(new(-20, 120), new(2580, 120), new(2580, 880), new(-20, 880)), stone.Darker(0.12f), 9, 150, new(3, 6, 2, 0));
            // A veil of the wall's own colour over the masonry. It softens the joints so that the
            // stones don't compete with lists and panels.
            ink.Fill(Form.Box(-20, 120, 2580, 880), Palette.Fade(stone.Base, 0.55f));
            // Floor boards run towards the viewer.
            ink.Paint(Form.Poly(-20, 1000, 2580, 1000, 2580, 1460, -20, 1460), Palette.Hex(0x7A5038), Finish.Bare);
            // Lines lie 96 apart at the wall and 190 apart at the lower edge, spread from the
            // middle at 1280, which gives the depth. With 14 on each side they reach 2624 at the
            // back, past the right edge.
            for (int i = -14; i <= 14; i++) ink.AddStroke(Form.Line(1280 + i * 96, 1000, 1280 + i * 190, 1460), 5, 0.5f, 1);
            ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.8f));
            // Covers the seam between wall and floor at 1000, so it must come after both.
            ink.Board(new(new(-20, 880), new(2580, 880), new(2580, 1010), new(-20, 1010)), Palette.Hex(0x6E4529), Large, 6);
            ink.Board(new(new(-20, 60), new(2580, 60), new(2580, 134), new(-20, 134)), Palette.Hex(0x5C3924), Large, 6);
            // The top is at 1024 - 900 = 124, where the capital overlaps the beam above, which
            // ends at 134.
            foreach (float x in new[] { 60f, 460f, 1280f, 2100f, 2500f }) Column(ink, x, 1024, 900, stone.Lighter(0.2f));
            // Each bay is midway between two columns: 260 between 60 and 460, 870 between 460 and
            // 1280. Move a column and its bays must move too.
            foreach (float x in new[] { 260f, 870f, 1690f, 2300f }) Bay(ink, light, kind, x, cloth);
            light.Lamp(1280, 300, 1300, Palette.Hex(0xA07C58), 0.5f);
            light.Gloom(0, 1440, 1000, 0.5f); light.Gloom(2560, 1440, 1000, 0.5f); light.Gloom(1280, -100, 1600, 0.5f, 0.3f);
        });

    private static void Column(Ink ink, float x, float y, float height, Tone stone)
    {
        ink.Paint(Form.Blob(x - 50, y, x - 50, y, x - 42, y - height * 0.5f, x - 44, y - height, x - 44, y - height, x + 44, y - height, x + 44, y - height,
            x + 42, y - height * 0.5f, x + 50, y, x + 50, y), stone, new(6, 34, 5, 0.4f));
        // v = 0 gives the base and v = 1 the capital, both with the same block.
        foreach (float v in new[] { 0f, 1 }) ink.Paint(Form.Box(x - 70, y - height * v - 24, x + 70, y - height * v + 20, 6), stone.Lighter(0.15f), Large);
        for (int i = -1; i <= 1; i++) ink.Stroke(Form.Line(x + i * 20, y - height + 40, x + i * 20, y - 40), 5, Palette.Fade(stone.Dark, 0.6f), 0.8f, 0.8f);
    }

    /// <summary>
    /// x is the middle of the bay and also feeds the choices inside it, so moving a bay can change
    /// who or what appears there. Whatever the kind, a candle ends the bay.
    /// </summary>
    private static void Bay(Ink ink, LightMap light, HallKind kind, float x, SKColor cloth)
    {
        switch (kind)
        {
            case HallKind.Fame: // the great of the past; some are still paying for the marble
                // The bay's x picks the person, which gives the four bays four different numbers
                // to roll from.
                var look = Cast.Roll((int)x);
                ink.Paint(Form.Blob(x - 120, 820, x - 120, 820, x - 120, 380, x, 270, x + 120, 380, x + 120, 820, x + 120, 820), Palette.Hex(0x4E3E50), Large);
                ink.Paint(Form.Box(x - 74, 700, x + 74, 900, 5), Palette.Hex(0xB8A890), Large); ink.Paint(Form.Box(x - 96, 684, x + 96, 716, 5),
                    Palette.Hex(0xC9BAA2), Medium);
                // The bust is a picture of its own, needed only for this one draw and disposed of
                // straight after.
                using (var bust = HeroPortrait.Bust(look, 330)) ink.Canvas.DrawImage(bust, x - 150, 384, SKSamplingOptions.Default);
                GameIcon.On(ink, Sign.Honour, x, 800, 84);
                break;
            case HallKind.Guild:
                // The hem is at 760 on both sides but at 690 in the middle, which cuts the banner
                // into two tails.
                ink.Drape(Form.Blob(x - 100, 150, x - 100, 150, x + 100, 150, x + 100, 150, x + 96, 760, x + 96, 760, x, 690, x - 96, 760, x - 96, 760), cloth,
                    Form.Line(x - 86, 160, x - 84, 700), Form.Line(x + 86, 160, x + 84, 700), 6, Large);
                GameIcon.On(ink, Sign.Speed, x, 420, 130);
                break;
            case HallKind.Post: // pigeonholes, with pigeons
                ink.Paint(Form.Box(x - 150, 250, x + 150, 880, 6), Palette.Hex(0x6B452C), Large);
                for (int row = 0; row < 5; row++)
                    for (int i = 0; i < 3; i++)
                    {
                        float px = x - 96 + i * 96, py = 312 + row * 120;
                        ink.Paint(Form.Box(px - 40, py - 44, px + 40, py + 48, 3), Palette.Hex(0x2E1E1C), Medium);
                        // Spreads letters, pigeons and empty holes without dice: 0 and 1 are a
                        // letter, 2 a pigeon, the rest stay empty. At x = 260 the top row gives 0,
                        // 1, 2, so two letters and a pigeon; the next gives 3, 4, 0.
                        int what = (row * 3 + i + (int)x) % 5;
                        if (what < 2) GameIcon.On(ink, Sign.Mail, px, py + 14, 62);
                        else if (what == 2) { ink.Paint(Form.Blob(px - 30, py + 46, px - 26, py, px, py - 16, px + 26, py + 8, px + 30, py + 46),
                            Palette.Hex(0xB9BCC6), Fine); ink.Fill(Form.Oval(px - 8, py + 2, 5, 5), Palette.Brick); ink.Paint(Form.Poly(px - 20, py + 6,
                            px - 38, py + 12, px - 20, py + 16), Palette.Ochre, Fine); }
                    }
                break;
            case HallKind.Studio: // where portraits are made
                ink.Paint(Form.Box(x - 120, 300, x + 120, 600, 4), Palette.Brass, Large);
                using (var portrait = HeroPortrait.Render(Cast.Roll((int)x + 7), 210)) ink.Canvas.DrawImage(portrait, SKRect.Create(x - 102, 318, 204, 264),
                    SKSamplingOptions.Default);
                // Drawn after the portrait, along the edge of its rectangle, so that it covers the
                // picture's border.
                ink.Contour(Form.Box(x - 102, 318, x + 102, 582), 5);
                break;
            // Serves Study, and would catch any kind added without a case of its own.
            default: // shelves of books
                ink.Paint(Form.Box(x - 150, 230, x + 150, 890, 6), Palette.Hex(0x5C3924), Large);
                for (int row = 0; row < 5; row++)
                {
                    ink.Fill(Form.Box(x - 136, 246 + row * 126, x + 136, 356 + row * 126), Palette.Hex(0x2A1B1A));
                    // The step is taken in the body, as books differ in width. The last one starts
                    // before x + 110 and is at most 30 wide, so it ends before x + 140, within the
                    // case that reaches x + 150.
                    for (float bx = x - 130; bx < x + 110;)
                    {
                        // Size is rolled before the book is, so a missing book leaves a gap of a
                        // book's width. The tallest, at 102, fits the 110 of the shelf.
                        float w = ink.Dice.Range(15, 30), h = ink.Dice.Range(70, 102);
                        if (ink.Dice.Chance(0.88f)) ink.Paint(Form.Box(bx, 356 + row * 126 - h, bx + w, 356 + row * 126, 2), ink.Dice.Pick(Palette.Wine,
                            Palette.Fir, Palette.Royal, Palette.Leather, Palette.Plum, Palette.Ochre), Fine);
                        bx += w + 2;
                    }
                    // Starts 2 above the feet of the books and is painted after them, which sets
                    // them firmly on the board.
                    ink.Paint(Form.Box(x - 142, 354 + row * 126, x + 142, 372 + row * 126, 3), Palette.Hex(0x7A4E30), Fine);
                }
                break;
        }
        // Candle returns the place of its flame, and both lights use it, so the glow stays on the
        // wick if the candle moves.
        SKPoint flame = Props.Candle(ink, x + 176, 660, 110);
        light.Haze(flame.X, flame.Y, 170, Palette.Hex(0xFFC060), 0.3f); light.Lamp(flame.X, flame.Y, 560, Palette.Hex(0xC08448), 0.4f);
    }

    /// <summary>An armourer's shop: racks, shields, a counter. The keeper stands behind it at x 1760.</summary>
    public static SKImage Shop(bool magic = false, int width = 2560, int height = 1440) =>
        Studio.Background(width, height, magic ? 52 : 51, Palette.Hex(0x6E6480), (ink, light) =>
        {
            // As in Hall, the numbers below belong to a picture of 2560 x 1440.
            using var _ = ink.Bent(Crooked);
            Tone wall = magic ? Palette.Hex(0x8A7A9A) : Palette.Hex(0xA9845C);
            ink.Paint(Form.Box(-20, -20, 2580, 1460), wall, Finish.Bare);
            // Planks are 156 wide, and 17 of them from -20 reach 2632, past the right edge. Three
            // shades take turns, 0.12, 0.17 and 0.22 darker, so neighbours can be told apart.
            for (int i = 0; i < 17; i++) ink.Board(new Patch(new(-20 + i * 156, 110), new(136 + i * 156, 110), new(136 + i * 156, 900), new(-20 + i * 156,
                900)).Turned, wall.Darker(0.12f + i % 3 * 0.05f), Fine, 4, 2, i % 2);
            ink.Board(new(new(-20, 40), new(2580, 40), new(2580, 128), new(-20, 128)), Palette.Hex(0x5C3924), Large, 6, 3, 4);
            foreach (float x in new[] { 300f, 1240f, 2270f }) ink.Board(new Patch(new(x - 34, 100), new(x + 34, 100), new(x + 34, 920), new(x - 34,
                920)).Turned, Palette.Hex(0x6E4529), Large, 4);
            // Goods: the dear ones hang high.
            for (int i = 0; i < 15; i++)
            {
                // Eight to a row: items 0 to 7 hang at y 190, the rest at 366, and x runs from
                // 1340 to 2152.
                float x = 1340 + i % 8 * 116, y = 190 + i / 8 * 176;
                // Leaves the lower row open around the keeper at 1760. It drops the places at
                // 1688, 1804 and 1920, so 12 of the 15 goods are shown.
                if (x is > 1600 and < 1930 && y > 300) continue;
                // Builds the item's name from i, so the same goods hang there each time. Without
                // magic, i = 2 gives itm2_5_3_1 and i = 5 gives itm6_1_1_1; magic turns the last
                // number into 2.
                using var item = ItemFamily.Render($"itm{(i % 3 == 2 ? 2 + i % 2 * 4 : 1)}_{1 + i * 2 % 10}_{1 + i % 5}_{(magic ? 2 : 1)}", 150);
                ink.Fill(Form.Oval(x + 8, y + 12, 62, 62), Palette.Fade(Palette.Ink, 0.22f));
                ink.Canvas.DrawImage(item, x - 75, y - 75, SKSamplingOptions.Default);
            }
            foreach (float x in new[] { 1290f, 2230f })
            {
                ink.Stroke(Form.Line(x, 110, x, 200), 6, null, 1, 1);
                ink.Paint(Form.Blob(x - 30, 210, x - 30, 210, x + 30, 210, x + 30, 210, x + 36, 280, x + 36, 280, x - 36, 280, x - 36, 280),
                    Palette.Hex(0xFFD87A), Medium);
                ink.Paint(Form.Blob(x - 42, 214, x - 42, 214, x, 180, x + 42, 214, x + 42, 214), Palette.Soot, Medium); ink.Paint(Form.Box(x - 42, 276, x + 42,
                    290, 4), Palette.Soot, Fine);
                // Glow and lamp must stay at the lantern's own x, for the shapes above them give
                // no light.
                light.Haze(x, 244, 220, Palette.Hex(0xFFC060), 0.34f); light.Lamp(x, 260, 900, Palette.Hex(0xC88C4C), 0.7f);
            }
            // Lights the gap left free among the goods, where the keeper stands.
            light.Lamp(1760, 500, 700, Palette.Hex(0xB08050), 0.5f);
            light.Gloom(0, 1440, 1100, 0.5f); light.Gloom(2560, 1440, 900, 0.4f);
        });
}
