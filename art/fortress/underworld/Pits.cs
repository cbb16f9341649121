using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>What one builds under a fortress. Each has a light of its own, grows with its level, and changes its outline at 5 and at 10.</summary>
internal static class Pits
{
    /// <summary>The side of the square that a building stands in, and how far below its top the foot is.</summary>
    public const float Side = 480, Foot = 456;

    private static readonly Tone Rock = Palette.Hex(0x8A7088), Wall = Palette.Hex(0xA48C94), Iron = Palette.Hex(0x5A5468),
        Copper = Palette.Hex(0xC4703C);
    private static readonly Tone Goblin = Palette.Hex(0x7FA046), Troll = Palette.Hex(0x7C9C90), Flesh = Palette.Hex(0xB02C44), Bone = Palette.Bone;
    private static readonly SKColor Dark = Palette.Hex(0x2A1624);

    private static readonly Action<Ink, int>[] Buildings = [Heart, Gate, GoldPit, Extractor, GoblinPit, Chamber, Arena, Flats, Clock, Den];

    /// <summary>0, 0 is the middle of the foot.</summary>
    public static void Paint(Ink ink, int building, int level)
    {
        using var _ = ink.Posed(0, 0, 0, 0.85f + Math.Min(level, 15) * 0.01f);
        if (level == 0)
            Site(ink);
        else
            Buildings[building - 1](ink, Math.Min(2, level / 5));
    }

    private static void Site(Ink ink)
    {
        for (int i = 0; i < 5; i++)
            Land.Rock(ink, (i - 2) * 66, -i % 2 * 14, 46 + i * 17 % 30, Rock);
        ink.Paint(Form.Box(-7, -150, 7, -10, 3), Palette.Walnut, Fine);
        ink.Paint(Form.Box(-66, -190, 66, -100, 4), Palette.Oak, Medium);
        GameIcon.On(ink, Sign.Hammer, 0, -145, 70);
    }

    private static void Heart(Ink ink, int stage)
    {
        foreach (int side in (int[])[-1, 1])
            for (int rib = stage; rib >= 0; rib--)
                ink.Horn(Form.Line(side * (110 + rib * 34), -30, side * (166 + rib * 24), -190 + rib * 36, side * (124 + rib * 46), -380 + rib * 90),
                    19, Bone.Darker(rib * 0.25f), 5);
        for (int step = 0; step < 3; step++)
            Stonework(ink, 0, -step * 22, 210 - step * 44, 26, 1, Rock);
        foreach (int side in (int[])[-1, 1])
            Pipe(ink, Form.Line(side * 30, -150, side * 84, -104, side * 76, -60), 13, Flesh.Darker(0.5f));
        foreach (var (x, y, tone) in new[] { (-76f, -392f, Palette.Denim), (76f, -384f, Palette.Plum), (4f, -420f, Flesh.Base) })
        {
            Pipe(ink, Form.Line(x * 0.4f, -280, x * 0.6f + 12, -350, x, y), 23, tone);
            using var _ = ink.Posed(x, y, x * 0.4f);
            ink.Paint(Form.Oval(0, 0, 29, 13), Palette.Brass, Fine);
            ink.Fill(Form.Oval(0, -1, 19, 7), Palette.Candle);
        }
        var heart = Form.Blob(24, -78, -52, -124, -118, -210, -112, -296, -56, -330, 0, -310, 0, -310, 62, -338, 118, -296, 116, -200, 76, -120);
        ink.Paint(heart, Flesh, new(6, 30, 8, 0.5f));
        foreach (var vein in (Form[])[Form.Line(0, -308, -8, -276, 6, -250), Form.Line(-96, -280, -74, -240, -84, -200),
            Form.Line(92, -290, 78, -250, 92, -210), Form.Line(10, -170, 30, -130, 24, -96), Form.Line(-40, -180, -30, -146, -8, -124)])
            ink.Stroke(vein, 8, Palette.Ember);
        ink.Eye(0, -222, 50, Palette.Gold, Flesh.Darker(0.3f), 0.42f, 0, 0, 0.2f, slit: true);
    }

    private static void Gate(Ink ink, int stage)
    {
        foreach (int side in (int[])[-1, 1])
            ink.Horn(Form.Line(side * 100, -300, side * (170 + stage * 12), -330, side * (150 + stage * 14), -390 - stage * 22), 30, Bone, 5);
        Land.Crag(ink, Form.Poly(-176, 0, -182, -130, -150, -250, -112, -340, -20, -376, 96, -350, 150, -260, 180, -140, 176, 0), Rock, size: 0.6f);
        var mouth = Arched(0, 0, 112, 240);
        ink.Paint(mouth, Palette.Hex(0x7A3CB0), Large);
        using (ink.Within(mouth))
            for (int ring = 0; ring < 5; ring++)
                ink.Fill(Form.Oval(0, -90, 110 - ring * 22, 124 - ring * 25).Wobble(ring, 7),
                    Palette.Mix(Palette.Witch, Palette.Cream, ring * 0.24f));
        for (int tooth = -2; tooth <= 2; tooth++)
            ink.Horn(Form.Line(tooth * 42, -244 + tooth * tooth * 12, tooth * 39, -196 + tooth * tooth * 17), 17, Bone, 0);
        foreach (int side in (int[])[-1, 1])
            ink.Eye(side * 62, -294, 28, Palette.Witch, Rock, 0.36f, side * -18, 0, slit: true);
        ink.Paint(Form.Poly(-70, -22, 70, -22, 96, 16, -96, 16), Palette.Ochre, Medium);
        using (ink.Posed(0, -3, 0, 1, 0.6f))
            GameIcon.On(ink, Sign.Friend, 0, 0, 50);
        if (stage > 0)
            foreach (int side in (int[])[-1, 1])
                Brazier(ink, side * 186, 6);
    }

    private static void GoldPit(Ink ink, int stage)
    {
        float top = -270 - stage * 30;
        ink.Paint(Form.Oval(0, -46, 190, 52), Rock, Large);
        ink.Paint(Form.Oval(0, -52, 156, 34), Palette.Candle, Medium);
        Halls.Gear(ink, 0, top - 10, 66, 10, Palette.Bronze);
        foreach (int side in (int[])[-1, 1])
            Pipe(ink, Form.Line(side * 150, -50, side * 34, top - 6), 13, Palette.Oak);
        Pipe(ink, Form.Line(-96, top + 56, 96, top + 50), 11, Palette.Oak);
        ink.Stroke(Form.Line(0, top + 50, 0, top + 120), 7, null, 1, 1);
        Setting.Hoard(ink, 0, -40, 290);
        ink.Paint(Form.Oval(0, top + 126, 44, 22).Tufts(1, 16, 6, round: true), Palette.Gold, Fine);
        ink.Paint(Form.Poly(-48, top + 126, 48, top + 126, 36, top + 186, -36, top + 186), Iron, Medium);
        for (int i = -3; i <= 3; i++)
            Land.Rock(ink, i * 54, 4 - i * i * 3, 46, Rock);
        for (int i = 0; i <= stage; i++)
            GameIcon.On(ink, Sign.Gold, 170 - i * 44, -30 + i * 12, 70);
        foreach (var (x, y) in new[] { (-70f, -110f), (60f, -96f) })
            ink.Spark(x, y, 22, Palette.Cream);
    }

    private static void Extractor(Ink ink, int stage)
    {
        Pipe(ink, Form.Line(-50, -350, -20, -404, 90, -390, 146, -320, 146, -280), 12, Copper);
        for (int coil = 0; coil < 3; coil++)
            Pipe(ink, Form.Line(112, -270 + coil * 30, 146, -266 + coil * 30, 182, -284 + coil * 30), 12, Copper);
        Pipe(ink, Form.Line(146, -204, 146, -160), 9, Copper);
        Stonework(ink, -50, 0, 128, 110, 3, Wall);
        Lit(ink, -50, -4, 44, 82, Dark);
        ink.Flames(-50, -8, 70, 70);
        var glass = Form.Oval(-50, -226, 120, 114);
        ink.Paint(glass, Palette.Hex(0x2E7884), new(6, 20, 8, 0));
        ink.Fill(Form.Oval(-54, -224, 84, 78), Palette.Fade(Palette.Arcane, 0.45f));
        foreach (var (x, y, size) in new[] { (-104f, -214f, 72f), (0f, -204f, 66f), (-48f, -246f, 104f) })
            GameIcon.On(ink, Sign.Soul, x, y, size);
        ink.Stroke(Form.Line(-146, -240, -128, -290, -88, -316), 10, Palette.Cream);
        ink.Paint(Form.Box(-160, -146, 60, -104, 14), Copper, Medium);
        for (int i = 0; i < 6; i++)
            ink.Rivet(-138 + i * 35, -125, 6, Palette.Brass);
        ink.Paint(Form.Poly(-104, -320, -76, -364, -24, -364, 4, -320), Copper, Medium);
        for (int jar = stage; jar >= 0; jar--)
        {
            float x = 146 + (jar == 1 ? 58 : jar == 2 ? -64 : 0), height = jar == 0 ? 124 : 72;
            ink.Paint(Form.Box(x - 13, -height - 18, x + 13, -height + 8, 4), Palette.Brass, Fine);
            ink.Paint(Form.Box(x - height / 3, -height, x + height / 3, 2, 18), Palette.Hex(0x2E7884), Medium);
            GameIcon.On(ink, Sign.Soul, x, -height / 2, height * 0.6f);
        }
    }

    private static void GoblinPit(Ink ink, int stage)
    {
        ink.Paint(Form.Oval(0, -30, 180, 40), Rock, Large);
        ink.Paint(Form.Oval(0, -34, 150, 25), Palette.Fel, Medium);
        foreach (int side in (int[])[-1, 1])
            Pipe(ink, Form.Line(side * 96, -30, side * 84, -100), 10, Palette.Walnut);
        SKColor[] roofs = [Palette.Brick, Palette.Teal, Palette.Ochre];
        for (int hut = 0; hut <= stage; hut++)
        {
            float half = 112 - hut * 20;
            using var _ = ink.Posed(hut % 2 * 44 - 16, -82 - hut * 112, hut % 2 * 13 - 6);
            ink.Board(new Patch(new(-half, -94), new(half, -94), new(half - 8, 0), new(8 - half, 0)).Turned, Palette.Oak, Medium, 7);
            ink.Paint(Form.Poly(-half - 28, -84, -half + 10, -120, half - 14, -124, half + 28, -84), roofs[hut], Medium);
            for (int window = 0; window < (hut == 0 ? 2 : 1); window++)
            {
                float x = hut == 0 ? window * 104 - 52 : 0;
                Lit(ink, x, -10, 38, 70, Palette.Candle);
                Face(ink, x, -36, 0.8f, Goblin, ears: 62);
            }
        }
        Face(ink, 24, -40, 0.9f, Goblin, ears: 66);
        for (int i = -3; i <= 3; i++)
            Land.Rock(ink, i * 52, 12 - i * i * 3, 38, Rock);
    }

    private static void Chamber(Ink ink, int stage)
    {
        Stonework(ink, -76, 0, 104, 250, 6, Wall);
        ink.Paint(Form.Blob(-208, -240, -208, -240, -120, -306, -84, -370 - stage * 30, -84, -370 - stage * 30, -40, -310, 56, -240, 56, -240,
            -76, -228), Palette.Wine, Large);
        Lit(ink, -76, -96, 56, 116, Palette.Hex(0xFFA8B0));
        Face(ink, -76, -140, 1.1f, Palette.Hex(0xE8B088), ears: 40);
        for (int bar = -1; bar <= 1; bar += 2)
            ink.Stroke(Form.Line(-76 + bar * 34, -194, -76 + bar * 34, -96), 7, null, 1, 1);
        Halls.Gear(ink, 44, -190, 40, 8, Palette.Brass);
        Pipe(ink, Form.Line(44, -190, 120, -300), 9, Palette.Steel);
        using (ink.Posed(150, -240, 14))
        {
            ink.Paint(Form.Blob(-4, 110, -4, 110, -44, 30, -40, -70, 10, -160, 10, -160, 48, -60, 40, 40).Tufts(2, 26, 9, 0, -1),
                Palette.Rose, Medium);
            ink.Stroke(Form.Line(-4, 110, 0, 0, 8, -130), 6, Palette.Cream);
        }
        ink.Board(new(new(20, -96), new(214, -100), new(210, 0), new(24, 0)), Palette.Oak, Medium, 3);
        foreach (int side in (int[])[-1, 1])
        {
            using var _ = ink.Posed(118 + side * 42, -24, side * 12, side, 1);
            Tone skin = Palette.Hex(0xE8B088);
            for (int toe = 3; toe >= 0; toe--)
                ink.Paint(Form.Oval(-17 + toe * 14, -98 + toe * 6, 13 - toe * 1.6f, 15 - toe * 2), skin, Fine);
            ink.Paint(Form.Blob(0, 4, -20, -14, -16, -44, -28, -76, 0, -90, 30, -70, 22, -20), skin, Medium);
        }
    }

    private static void Arena(Ink ink, int stage)
    {
        int tiers = stage > 0 ? 2 : 1;
        Tone sand = Palette.Hex(0xD0A878);
        float top = -tiers * 98;
        if (stage == 2)
            foreach (int side in (int[])[-1, 1])
                House.Flag(ink, side * 160, top, 96, Palette.Brick);
        using (ink.Posed(0, top + 10))
        {
            ink.Paint(Form.Blob(-84, -120, -50, -200, 30, -222, 100, -170, 110, -100, 110, -100, 0, -120).Tufts(4, 22, 10), Palette.Brick, Medium);
            ink.Paint(Form.Blob(-84, 0, -84, 0, -80, -100, 0, -160, 80, -100, 84, 0, 84, 0), Palette.Brass, Large);
            ink.Paint(Form.Poly(-58, -92, 58, -92, 54, -58, 16, -52, 14, 0, -14, 0, -16, -52, -54, -58), Dark, Fine);
            foreach (int side in (int[])[-1, 1])
                ink.Fill(Form.Oval(side * 30, -74, 12, 8), Palette.Candle);
        }
        for (int tier = tiers - 1; tier >= 0; tier--)
        {
            float half = 206 - tier * 22, foot = -tier * 98;
            using var _ = ink.Bent(p => new(p.X, p.Y - p.X * p.X / 2400));
            ink.Paint(Form.Box(-half, foot - 98, half, foot + 6).Resample(80), sand, Large);
            for (int arch = -2; arch <= 2; arch++)
                Lit(ink, MathF.Sin(arch * 0.5f) * half, foot - 4, 30 - arch * arch * 2.6f, 70, Palette.Ember);
            ink.Paint(Form.Box(-half - 10, foot - 106, half + 10, foot - 86, 5).Resample(80), sand.Lighter(0.5f), Medium);
        }
        GameIcon.On(ink, Sign.Arena, 0, -104, 110);
    }

    private static void Flats(Ink ink, int stage)
    {
        const float storey = 116;
        int storeys = stage + 1;
        House.Chimney(ink, 84, -storeys * storey - 10, 64, Rock);
        for (int floor = 0; floor < storeys; floor++)
        {
            using var _ = ink.Posed(floor % 2 * 22 - 8, -floor * storey, floor % 2 * 5 - 2);
            Stonework(ink, 0, 0, 150, storey, 3, floor % 2 == 0 ? Wall : Rock);
            foreach (int side in (int[])[-1, 1])
            {
                bool isHome = (floor + (side + 1) / 2) % 2 == 0;
                Lit(ink, side * 70, -16, 48, 88, isHome ? Palette.Candle : Palette.Ember);
                if (isHome)
                    Face(ink, side * 70, -52, 1.05f, Troll, ears: 48, nose: 20);
                else
                    ink.Paint(Form.Poly(side * 70 - 34, -44, side * 70 + 34, -44, side * 70 + 40, 4, side * 70 + 6, 4, side * 70, -14,
                    side * 70 - 6, 4, side * 70 - 40, 4), floor == 1 ? Palette.Rose : Palette.Linen, Fine);
            }
            ink.Paint(Form.Box(-166, -storey - 10, 166, -storey + 10, 5), Iron, Medium);
        }
    }

    private static void Clock(Ink ink, int stage)
    {
        if (stage > 0)
            Halls.Gear(ink, -116, -160, 70, 10, Palette.Bronze);
        if (stage > 1)
            Halls.Gear(ink, 122, -206, 54, 8, Palette.Steel);
        Halls.Gear(ink, 112, -92, 66, 9, Copper);
        ink.Paint(Form.Blob(-124, 0, -124, 0, -84, -100, -76, -250, -76, -250, 76, -250, 76, -250, 84, -100, 124, 0, 124, 0), Palette.Denim, Large);
        Lit(ink, 0, -22, 56, 150, Palette.Arcane);
        GameIcon.On(ink, Sign.Hourglass, 0, -84, 116);
        ink.Paint(Form.Box(-140, -22, 140, 4, 6), Palette.Brass, Medium);
        foreach (int side in (int[])[-1, 1])
            using (ink.Posed(side * 68, -366, side * 34))
                ink.Paint(Form.Blob(-44, 6, -44, 6, -28, -30, 28, -30, 44, 6, 44, 6), Palette.Gold, Medium);
        ink.Paint(Form.Oval(0, -278, 102, 102), Palette.Brass, Large);
        ink.Paint(Form.Oval(0, -278, 82, 82), Palette.Hex(0xD8F4EC), Fine);
        for (int hour = 0; hour < 13; hour++)
            ink.Stroke(Form.Line(0, -352, 0, -338).Turn(hour * 360f / 13, 0, -278), 6, null, 1, 1);
        ink.Stroke(Form.Line(0, -278, -14, -306, 8, -318, -6, -342), 10, Palette.Brick, 1, 0.3f);
        ink.Stroke(Form.Line(0, -278, 44, -256), 11, null, 1, 0.4f);
        ink.Rivet(0, -278, 9, Palette.Brass);
    }

    private static void Den(Ink ink, int stage)
    {
        for (int side = -1; side <= (stage > 1 ? 1 : -1) && stage > 0; side += 2)
        {
            Stonework(ink, side * 176, 0, 46, 220, 5, Rock);
            ink.Paint(Form.Poly(side * 176 - 58, -214, side * 184, -350, side * 176 + 58, -214), Iron, Medium);
            Lit(ink, side * 176, -130, 16, 54, Palette.Candle);
        }
        Stonework(ink, 0, 0, 142, 280, 6, Wall);
        for (int spike = -2; spike <= 2; spike++)
            ink.Horn(Form.Line(spike * 58, -276, spike * 66, -346 + spike * spike * 6), 22, Iron, 0);
        Lit(ink, 0, 0, 112, 256, Palette.Ember);
        using var keeper = Bestiary.Render(63, 270);
        ink.DrawHere(keeper, -135, -248);
        GameIcon.On(ink, Sign.Key, 0, -290, 96);
    }

    private static Form Arched(float x, float foot, float half, float height) =>
        Form.Blob(x - half, foot, x - half, foot, x - half, foot - height * 0.62f, x, foot - height, x + half, foot - height * 0.62f,
            x + half, foot, x + half, foot);

    /// <summary>A window or a door with a light behind it.</summary>
    private static void Lit(Ink ink, float x, float foot, float half, float height, SKColor light)
    {
        ink.Paint(Arched(x, foot, half, height), light, new(6, 0, 0, 0));
        if (light != Dark)
            ink.Fill(Arched(x, foot - 3, half * 0.62f, height * 0.72f), Palette.Lit(light, 1.4f));
    }

    private static void Stonework(Ink ink, float x, float foot, float half, float height, int rows, Tone stone)
    {
        var wall = new Patch(new(x - half + 6, foot - height), new(x + half - 6, foot - height), new(x + half, foot), new(x - half, foot));
        ink.Paint(wall.Form, stone, new(6, half * 0.16f, 4, 0));
        for (int row = 0; row < rows; row++)
        {
            float y = foot - height * row / rows;
            if (row > 0)
                ink.AddStroke(Form.Line(x - half + 6, y, x, y + 2, x + half - 6, y), 3.4f);
            for (float joint = x - half + 30 + row % 2 * 28; joint < x + half - 14; joint += 56)
                ink.AddStroke(Form.Line(joint, y - height / rows + 3, joint + 1, y - 2), 3.4f);
        }
        ink.FlushStrokes(stone.Dark);
    }

    private static void Pipe(Ink ink, Form line, float half, Tone tone) =>
        ink.Paint(Form.Ribbon(line, _ => half), tone, new(4.6f, half * 0.6f, 3, 0));

    private static void Brazier(Ink ink, float x, float foot)
    {
        ink.Flames(x, foot - 66, 60, 84);
        ink.Paint(Form.Poly(x - 34, foot - 70, x + 34, foot - 70, x + 10, foot - 36, x + 20, foot, x - 20, foot, x - 10, foot - 36), Iron, Medium);
    }

    /// <summary>Somebody who lives there and looks out.</summary>
    private static void Face(Ink ink, float x, float y, float scale, Tone skin, float ears, float nose = 9)
    {
        using var _ = ink.Posed(x, y, 0, scale);
        foreach (int side in (int[])[-1, 1])
            ink.Paint(Form.Poly(side * 24, -14, side * ears, -24, side * 28, 12), skin.Darker(0.2f), Fine);
        ink.Paint(Form.Oval(0, 0, 34, 32), skin, Fine);
        foreach (int side in (int[])[-1, 1])
            ink.Eye(side * 13, -9, 10, Palette.Brick, skin, 0.15f);
        ink.Maw(Form.Blob(-20, 10, -20, 10, 0, 13, 20, 10, 20, 10, 0, 27), 2, 0, 6, 3);
        ink.Paint(Form.Oval(0, nose * 0.4f, nose * 0.7f, nose * 0.8f), skin.Lighter(0.3f), Finish.Flat);
    }
}
