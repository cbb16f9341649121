using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The forge in town, and its smith.</summary>
internal static class ForgeRoom
{
    private static readonly HeroLook SmithLook = Guests.Look(HeroClass.Berserker, HeroRace.Dwarf, false, 0, 8, 2, 5, 4, 8, 3, 2, 0);
    public static readonly RoomScene Smithy = Forge();

    private static void Hearth(Ink ink, float x, float foot, float width, Tone stone)
    {
        float w = width / 2, table = foot - 240;
        ink.Masonry(new(new(x - w * 0.62f, 60), new(x + w * 0.62f, 60), new(x + w * 0.9f, table - 250), new(x - w * 0.9f, table - 250)),
            stone.Darker(0.15f), 5, 110, Medium);
        ink.Board(new(new(x - w, table - 262), new(x + w, table - 262), new(x + w + 12, table - 216), new(x - w - 12, table - 216)),
            Palette.Hex(0x5C3924), Large, 4);
        ink.Fill(Form.Box(x - w * 0.9f, table - 216, x + w * 0.9f, table + 10), Palette.Hex(0x3A1F1C));
        ink.Masonry(new(new(x - w, table), new(x + w, table), new(x + w, foot), new(x - w, foot)), stone, 3, 120, Medium);
        ink.Board(new(new(x - w - 14, table - 16), new(x + w + 14, table - 16), new(x + w + 20, table + 22), new(x - w - 20, table + 22)),
            stone.Lighter(0.2f), Large, 2);
        foreach (int side in new[] { -1, 1 })
            ink.Masonry(new(new(x + side * w * 0.92f - 34, table - 216), new(x + side * w * 0.92f + 34, table - 216),
                new(x + side * w * 0.92f + 34, table - 10), new(x + side * w * 0.92f - 34, table - 10)), stone, 3, 70, Fine);
    }

    private static void Coals(Ink ink, float x, float y, float width, int frame)
    {
        for (int i = 0; i < 26; i++)
            ink.Paint(Form.Oval(x - width / 2 + i % 13 * width / 12 + i / 13 * 14, y - i / 13 * 18 - 4, width * 0.05f, width * 0.038f)
                .Wobble(i, 3, 14),
                (i + frame) % 3 == 0 ? Palette.Candle : (i + frame) % 3 == 1 ? Palette.Ember : Palette.Hex(0x8A3424), Fine);
        using (ink.Posed(x, y - 16, 0, frame % 2 == 0 ? 1 : -1, 1 + 0.08f * MathF.Sin(frame * 2.1f)))
            ink.Flames(0, 0, width * 0.86f, width * 0.44f);
    }

    private static RoomScene Forge()
    {
        var chamber = new Chamber(Walls.Stone, Palette.Hex(0x9A8A7E), Floors.Flags, Palette.Hex(0x7C7068)) { Posts = [-5.1f, 0.1f, 5.1f] };
        const float Fire = 760, Table = 730;
        return new(53, Palette.Hex(0x5C5472), chamber, ink =>
        {
            chamber.Paint(ink);
            Hearth(ink, Fire, 970, 620, Palette.Hex(0x8C7C74));
            Coals(ink, Fire, Table - 10, 440, 0);
            // Bellows, as tall as the boy who works them.
            using (ink.Posed(310, 850, -12))
            {
                ink.Paint(Form.Blob(-150, -50, -150, -50, 70, -110, 70, -110, 130, -10, 130, 10, 70, 110, 70, 110, -150, 50, -150, 50),
                    Palette.Leather, Large);
                for (int i = 0; i < 4; i++)
                    ink.Stroke(Form.Line(-120 + i * 52, -46 - i * 12, -110 + i * 52, 0, -120 + i * 52, 46 + i * 12), 7,
                        Palette.Fade(Palette.Ink, 0.7f), 1, 1);
                ink.Paint(Form.Box(126, -14, 220, 14, 6), Palette.Iron, Medium);
                ink.Paint(Form.Box(-210, -16, -146, 12, 8), Palette.Oak, Medium);
            }
            // Tongs, hammers and files on a rail.
            ink.Paint(Form.Box(1290, 330, 1640, 346, 5), Palette.Iron, Medium);
            for (int i = 0; i < 6; i++)
            {
                float x = 1320 + i * 58;
                if (i % 2 == 0)
                {
                    ink.Paint(Form.Box(x - 6, 344, x + 6, 520, 4), Palette.Oak, Fine);
                    ink.Metal(Form.Box(x - 30, 500, x + 30, 540, 6), Palette.Iron, Medium);
                }
                else
                    foreach (int side in new[] { -1, 1 })
                        ink.Paint(Form.Ribbon(Form.Line(x - side * 10, 346, x + side * 14, 470, x - side * 16, 560), _ => 5), Palette.Steel, Fine);
            }
            foreach (var (x, y, name, size, turn) in new[]
            {
                (2330f, 360f, "itm1_11_3_1", 220f, 20f), (2180f, 560f, "itm2_6_2_1", 170f, 0f), (2440f, 600f, "itm1_7_2_1", 190f, -20f)
            })
                Item(ink, name, x, y, size, turn);
            // the trough hisses
            ink.Paint(Form.Blob(2130, 860, 2130, 860, 2480, 860, 2480, 860, 2460, 1010, 2460, 1010, 2150, 1010, 2150, 1010), Palette.Oak, Large);
            ink.Paint(Form.Oval(2305, 862, 172, 26), Palette.Hex(0x6EA6AC), Medium);
            for (int i = 0; i < 5; i++)
                using (ink.Posed(1010 + i * 26, 1120 - i % 2 * 18, 84 + i * 4))
                    ink.Metal(Form.Box(-12, -120, 12, 120, 3), Palette.Iron, Medium);
            HangingLamp(ink, 2040, 270, 44);
        }, light =>
        {
            light.Lamp(Fire, 690, 1350, Palette.Hex(0xE07A3C), 0.95f, 0.85f);
            light.Lamp(Fire, 700, 460, Palette.Hex(0xC08040), 0.5f);
            light.Haze(Fire, 650, 480, Palette.Ember, 0.3f);
            light.Lamp(1840, 600, 760, Palette.Hex(0xB87848), 0.7f);
            light.Lamp(2040, 290, 700, Palette.Hex(0xB88850), 0.6f);
            light.Haze(2040, 280, 190, Palette.Candle, 0.3f);
        })
        {
            Parts = new Dictionary<string, RoomPart>
            {
                ["smith"] = new(new(1200, 0, 2560, 1260), (ink, _) =>
                {
                    HeroFigure.Place(ink.Canvas, SmithLook, HeroPose.Of("windup"), 1900, 1130, 1240, false, SmithHammer(Palette.Iron, Palette.Oak));
                    Anvil(ink, 1560, 1170, 420);
                    using (ink.Posed(1600, 762, 84))
                        ink.Metal(Form.Poly(-15, -200, 0, -236, 15, -200, 15, 120, -15, 120), Palette.Ember, Medium); // a blade that still glows
                }),
                ["fire_underlay"] = new(new(480, 440, 1040, 760), (ink, frame) => Coals(ink, Fire, Table - 10, 440, frame)) { Frames = 4 },
                ["golden_hammer"] = new(new(2080, 340, 2560, 700), (ink, _) =>
                {
                    using (ink.Posed(2180, 598, 69, 1.45f))
                        SmithHammer(Palette.Gold, Palette.Wine)(ink);
                })
                { Rare = true },
                ["bracelet"] = new(new(1620, 590, 1780, 760), (ink, _) =>
                {
                    using (ink.Posed(1690, 668, 58))
                        ink.Metal(Form.Box(-52, -26, 52, 26, 8), Palette.Gold, Medium);
                })
                { Rare = true },
                ["ring_beard"] = new(new(1900, 680, 2060, 790), (ink, _) =>
                {
                    var ring = Form.Oval(1984, 736, 38, 22);
                    ink.Contour(ring, 22);
                    ink.Contour(ring, 12, Palette.Gold);
                })
                { Rare = true },
                ["ring_nose"] = new(new(1880, 510, 2040, 640), (ink, _) =>
                {
                    var ring = Form.Oval(1956, 574, 19, 21);
                    ink.Contour(ring, 15);
                    ink.Contour(ring, 7, Palette.Gold);
                })
                { Rare = true },
                ["arcane_crystals"] = new(new(2140, 900, 2480, 1160), (ink, _) =>
                {
                    for (int i = 0; i < 6; i++)
                        ink.Gem(2180 + i * 48, 1090 - i % 3 * 34, 40 - i % 2 * 8, i % 2 == 0 ? Palette.Arcane : Palette.Witch, 1.7f, i * 14 - 30);
                })
                { Rare = true },
                ["hat"] = new(new(1800, 20, 2360, 420), (ink, _) =>
                {
                    using (ink.Posed(2060, 350, 6, 1.24f))
                    {
                        ink.Paint(Form.Blob(-96, 10, -96, 10, -80, -150, -80, -150, 80, -150, 80, -150, 96, 10, 96, 10), Palette.Leaf, Large);
                        ink.Paint(Form.Oval(0, 14, 160, 26), Palette.Leaf, Large);
                        ink.Paint(Form.Box(-92, -40, 92, 0, 4), Palette.Soot, Medium);
                        ink.Paint(Form.Box(-30, -46, 30, 6, 6), Palette.Gold, Medium);
                        GameIcon.On(ink, Sign.Luck, 0, -96, 70);
                    }
                })
                { Rare = true }
            }
        };
    }

    private static Action<Ink> SmithHammer(Tone head, Tone shaft) => ink =>
    {
        ink.Paint(Form.Box(-10, -170, 10, 70, 5), shaft, Medium);
        ink.Metal(Form.Box(-62, -214, 62, -140, 10), head, Large);
    };
}
