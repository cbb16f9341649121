/*
 * Builds the setting of one parlour in two moods, and the portrait of a trader. Of describes the
 * chamber and hands over two callbacks, one that paints the furniture and one that lights it; both
 * read the advent flag, so a change to one mood usually concerns both. Positions in the light
 * callback repeat those of the painted window, candles and tree, and have to move with them.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The parlour whose wall is full of little doors; in December it smells of fir.</summary>
internal static class CalendarRoom
{
    public static Setting Of(bool advent) =>
        Inside(advent ? 262 : 261, Palette.Hex(advent ? 0x6C5C6Cu : 0x80766Cu), new(Walls.Plaster, Palette.Hex(advent ? 0xA85848u : 0xC8B088u),
            Floors.Boards, Palette.Hex(0x8E6040))
        { Panels = 1, Posts = [-5.1f, 5.1f] }, ink =>
    {
        // The wall in the middle stays free: the doors hang there.
        ink.Paint(Form.Box(560, 250, 2000, 960, 14), Palette.Hex(0x6A4630), Large);
        ink.Paint(Form.Box(596, 286, 1964, 930, 8), Palette.Hex(advent ? 0x7E3A3Au : 0xA88E68u), Medium);
        Window(ink, 290, 480, 260, 380, advent, Palette.Hex(0x7A4C2C));
        // The everyday room is finished inside this branch and returns, so all that follows
        // belongs to advent. Each mood therefore lays its own rug.
        if (!advent)
        {
            GameIcon.On(ink, Sign.Clock, 2260, 420, 200);
            Shelf(ink, 2090, 2440, 700, Palette.Hex(0x8A5C38));
            Books(ink, 2110, 2330, 700, 110);
            Props.Candle(ink, 2390, 700, 90);
            Counter(ink, 2080, 2450, 1050, 190, Palette.Oak, 2);
            Props.SleepingCat(ink, 2260, 860, 170, Palette.Pumpkin);
            Props.Barrel(ink, 180, 1060, 150, 150, Palette.Clay);
            ink.Foliage(Form.Oval(180, 840, 130, 120), Palette.Leaf, 44, Medium);
            Rug(ink, 1280, 1240, 980, Palette.Fir);
            return;
        }
        Plants.Tree(ink, 2260, 1060, 820, Palette.Hex(0x4A7A50), TreeKind.Fir, 0, true);
        // Sits on the tip of the fir: foot 1060 less height 820 is 240.
        GameIcon.On(ink, Sign.Experience, 2260, 240, 110);
        for (int i = 0; i < 22; i++)
        {
            // Two rounds of eleven heights, swinging wider further down, as the tree does. For i =
            // 10, t is 0.95, y is 915 and the bauble hangs 190 left of the trunk; i = 0 and i = 11
            // share y 405.
            float t = (i % 11 + 0.5f) / 11, y = 380 + t * 560;
            ink.Paint(Form.Oval(2260 + MathF.Sin(i * 2.4f) * t * 220, y, 22, 22),
                new[] { Palette.Brick, Palette.Gold, Palette.Denim }[i % 3], Medium);
        }
        for (int i = 0; i < 5; i++)
        {
            // The sizes come out as 110, 147, 134, 121 and 158. With parcels 120 apart, each
            // overlaps the one before.
            float x = 1990 + i * 120, s = 110 + i * 37 % 50;
            ink.Paint(Form.Box(x - s / 2, 1120 - s, x + s / 2, 1120, 4),
                new[] { Palette.Brick, Palette.Royal, Palette.Leaf, Palette.Ochre }[i % 4], Large);
            ink.Fill(Form.Box(x - 10, 1120 - s, x + 10, 1120), Palette.Cream);
        }
        for (int i = 0; i < 9; i++)
        {
            float x = 600 + i * 170;
            ink.Foliage(Form.Oval(x, 262 + i % 2 * 14, 110, 30), Palette.Hex(0x4A7A50), 26, Fine);
            ink.Paint(Form.Oval(x + 70, 286, 18, 18), Palette.Brick, Fine);
        }
        for (int i = 0; i < 4; i++)
            Props.Candle(ink, 140 + i * 96, 720, 120);
        Rug(ink, 1280, 1240, 980, Palette.Brick);
    }, light =>
    {
        if (advent)
        {
            Burn(light, Palette.Hex(0xD08848), 700, (290, 640), (2260, 620));
            // The same angles as the first eleven baubles, so the lights fall on the same sides,
            // but with a fixed reach of 150.
            for (int i = 0; i < 11; i++)
                light.Haze(2260 + MathF.Sin(i * 2.4f) * 150, 380 + i * 52, 44, Palette.Candle, 0.5f);
        }
        else
        {
            light.Lamp(290, 480, 900, Palette.Hex(0xC8A878), 0.6f);
            // Starts at the window, whose width of 260 around x 290 gives the corners near 160 and
            // 420.
            light.Shaft(Form.Poly(160, 300, 420, 290, 1100, 1200, 600, 1300), Palette.Hex(0xFFE8B0), 0.16f, 16, true);
        }
        light.Lamp(1280, 640, 1100, Palette.Hex(0xB89060), 0.6f);
    });

    /// <summary>He sells frames of gold. That some of them once held other pictures is slander.</summary>
    public static SKImage FrameSeller(int size) => Studio.Portrait(size, 8, ink =>
    {
        ink.Fill(Form.Box(0, 0, 512, 512), Palette.Hex(0x7E3A44));
        for (int i = 0; i < 8; i++)
            ink.Fill(Form.Box(i * 72, 0, i * 72 + 30, 512), Palette.Fade(Palette.Wine, 0.7f));
        foreach (var (x, y, w, h, turn) in new[]
        {
            (90f, 110f, 110f, 130f, -6f), (420f, 90f, 130f, 100f, 8f), (440f, 300f, 100f, 130f, -4f), (60f, 330f, 90f, 110f, 5f)
        })
            using (ink.Posed(x, y, turn))
            {
                ink.Paint(Form.Box(-w / 2, -h / 2, w / 2, h / 2, 4), Palette.Gold, new(5, 10, 4, 0));
                // The picture lies 18 inside its frame, so a frame has to be more than 36 wide and
                // high.
                ink.Paint(Form.Box(-w / 2 + 18, -h / 2 + 18, w / 2 - 18, h / 2 - 18, 2), Palette.Hex(0xC8A878), new(4, 8, 0, 0));
            }
    }, ink =>
    {
        using var bust = HeroPortrait.WideBust(Guests.Look(HeroClass.Bard, HeroRace.Human, false, 2, 1, 5, 5, 13, 3, 7, 4, 10), 430,
            Guests.Hat(3, 4, 5, 3));
        ink.Canvas.DrawImage(bust, -66, -84, new SKSamplingOptions(SKFilterMode.Linear));
        // The fists come before the big frame, whose edge at 436 then covers their lower part.
        foreach (int s in new[] { -1, 1 })
            ink.Fist(256 + s * 205, 420, 40, Palette.Hex(0xE0AC84), s * 20);
        ink.Paint(Form.Box(30, 436, 482, 500, 6), Palette.Gold, new(5, 14, 5, 0)); // the lower edge of a very large frame
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Oval(62 + i * 49, 468, 17, 15), Palette.Hex(0xF4D070), new(3.6f, 6, 2, 0));
    });
}
