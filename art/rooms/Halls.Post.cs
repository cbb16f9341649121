/*
 * Builds the scene of the post office and holds two small drawings, a pigeon and a sack.
 * PostOffice returns a RoomScene whose first callback paints the room from the wall forward and
 * whose second sets its lights. What lies in a pigeon-hole follows from its row, its column and
 * the left edge of its cabinet, so the same holes are filled alike on each painting. Pigeon and
 * Sack are public and take the point they stand on, so they can be set down in other scenes too.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Where letters wait: pigeon-holes, some with pigeons.</summary>
internal static partial class Halls
{
    private static RoomScene PostOffice()
    {
        var chamber = new Chamber(Walls.Planks, Palette.Hex(0xA88A68), Floors.Boards, Palette.Hex(0x8C6444)) { Posts = [-5.1f, 5.1f] };
        return new(60, Palette.Hex(0x746A78), chamber, ink =>
        {
            chamber.Paint(ink);
            // Each cabinet is sized by its number of columns: the first spans 156 to 894, the
            // second 1536 to 2414. The gap between them leaves the wall free for the window.
            foreach (var (x0, columns) in new[] { (180f, 5), (1560f, 6) })
            {
                ink.Paint(Form.Box(x0 - 24, 270, x0 + columns * 140 + 14, 950, 8), Palette.Hex(0x6B452C), Large);
                for (int row = 0; row < 5; row++)
                    for (int i = 0; i < columns; i++)
                    {
                        float px = x0 + 62 + i * 140, py = 350 + row * 130;
                        ink.Paint(Form.Box(px - 58, py - 50, px + 58, py + 56, 4), Palette.Hex(0x34221E), Medium);
                        // Arithmetic stands in for chance here. The first hole on the left gives
                        // 180 % 8 = 4, a pale pigeon; the first on the right gives 1560 % 8 = 0, a
                        // letter. Remainders 6 and 7 have no case and leave the hole empty.
                        switch ((row * 7 + i * 5 + (int)x0) % 8)
                        {
                            case 0 or 1 or 2:
                                GameIcon.On(ink, Sign.Mail, px, py + 14, 80);
                                break;
                            case 3:
                                Pigeon(ink, px, py + 54, Palette.Hex(0xB9BCC6));
                                break;
                            case 4:
                                Pigeon(ink, px, py + 54, Palette.Linen);
                                break;
                            case 5:
                                // Parcels are stacked from the bottom, each 18 high and 18 above
                                // the last, so they touch without a gap.
                                for (int k = 0; k < 3; k++)
                                {
                                    ink.Paint(Form.Box(px - 46, py + 36 - k * 18, px + 40, py + 54 - k * 18, 8), Palette.Parchment, Fine);
                                    ink.Fill(Form.Oval(px - 4, py + 45 - k * 18, 7, 7), Palette.Brick);
                                }
                                break;
                        }
                    }
            }
            Window(ink, 1130, 470, 260, 320, false, Palette.Hex(0x7A4C2C));
            Pigeon(ink, 1190, 640, Palette.Hex(0x8A92A8));
            Pigeon(ink, 1070, 640, Palette.Linen);
            Counter(ink, 880, 1420, 1150, 290, Palette.Hex(0x8A5530), 3);
            // Each sheet lies 9 higher than the one before, and its corners drift sideways by 3 to
            // 5, so the pile leans instead of standing square. The counter must already be
            // painted.
            for (int i = 0; i < 7; i++)
                ink.Sheet(new(new(940 + i * 5, 826 - i * 9), new(1080 + i * 3, 822 - i * 9), new(1090 + i * 4, 846 - i * 9),
                    new(930 + i * 4, 850 - i * 9)), 0, Fine);
            Props.Candle(ink, 1320, 848, 100);
            ink.Paint(Form.Blob(1170, 848, 1170, 848, 1180, 800, 1230, 800, 1240, 848, 1240, 848), Palette.Royal, Medium);
            ink.Paint(Form.Ribbon(Form.Line(1206, 810, 1240, 720, 1290, 660), t => 5 + 17 * MathF.Sin(t * 3)), Palette.Linen, Fine);
            // Both i / 2 and i % 2 are integer steps: the sacks stand at 560, 690 and 760, the
            // middle one 40 lower than its neighbours.
            for (int i = 0; i < 3; i++)
                Sack(ink, 560 + i * 130 - i / 2 * 60, 1190 + i % 2 * 40, 190);
        }, light =>
        {
            light.Lamp(1130, 470, 1000, Daylight, 0.65f);
            light.Shaft(Form.Poly(1010, 340, 1250, 330, 1900, 1230, 1420, 1330), Palette.Hex(0xFFE2A0), 0.18f, 12, true);
            light.Lamp(500, 600, 700, Palette.Hex(0xA08868), 0.5f);
            light.Lamp(2000, 600, 700, Palette.Hex(0xA08868), 0.5f);
            light.Haze(1320, 770, 120, Palette.Candle, 0.3f);
        });
    }

    /// <summary>
    /// Here x, y is where the bird stands, and it looks to the left. Its size is fixed: it reaches
    /// from 56 left to 52 right and 74 up, which just fits a pigeon-hole 116 wide.
    /// </summary>
    public static void Pigeon(Ink ink, float x, float y, Tone feather)
    {
        ink.Paint(Form.Blob(x + 24, y - 14, x + 24, y - 14, x + 52, y - 6, x + 52, y - 6, x + 22, y + 2), feather.Darker(0.4f), Fine);
        ink.Paint(Form.Blob(x - 30, y - 4, x - 34, y - 34, x - 14, y - 52, x + 14, y - 40, x + 32, y - 14, x + 14, y), feather, Medium);
        ink.Paint(Form.Oval(x - 24, y - 56, 18, 18), feather, Medium);
        ink.Paint(Form.Poly(x - 40, y - 58, x - 56, y - 50, x - 40, y - 48), Palette.Ochre, Fine);
        ink.Fill(Form.Oval(x - 28, y - 60, 5, 5), Palette.Ink);
        ink.Stroke(Form.Line(x - 6, y - 32, x + 12, y - 18, x + 26, y - 14), 5);
    }

    public static void Sack(Ink ink, float x, float y, float size, Sign? mark = Sign.Mail)
    {
        ink.CastShadow(x, y, size * 0.5f, size * 0.1f, 0.5f);
        Tone jute = Palette.Hex(0xC8A878);
        // The sack is drawn about 100 units high around its foot, and the pose scales it: a size
        // of 190 gives a factor of 1.9, line widths aside. The shadow above and the sign below lie
        // outside the pose, so they multiply by size themselves.
        using (ink.Posed(x, y, 0, size / 100))
        {
            Finish thick = new(3.4f, 7, 2, 0);
            ink.Paint(Form.Poly(-12, -70, -27, -95, -10, -88, 3, -99, 13, -88, 28, -93, 12, -70), jute.Darker(0.25f), thick);
            ink.Paint(Form.Blob(-42, 0, -42, 0, -54, -30, -40, -60, -13, -73, 13, -73, 40, -60, 54, -30, 42, 0, 42, 0), jute, thick);
            foreach (float fold in new[] { -22f, -4, 16 })
                ink.Stroke(Form.Line(fold * 0.4f, -70, fold, -56), 2.6f, jute.Dark);
            ink.Stroke(Form.Line(-14, -73, 0, -70, 14, -73), 7, Palette.Leather, 1, 1);
        }
        // Passing null gives a plain sack; leaving the argument out gives the mail sign.
        if (mark is { } sign)
            GameIcon.On(ink, sign, x, y - size * 0.36f, size * 0.4f);
    }
}
