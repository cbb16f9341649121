namespace VantorGames.Art.Fortress;

/// <summary>The twelve buildings of a fortress, in the order in which the game counts them.</summary>
internal enum FortressWorks { Keep, Quarters, Woodcutter, Quarry, GemMine, Academy, Archery, Barracks, MageTower, Treasury, Smithy, Walls }

/// <summary>
/// The yard of the player's own fortress, 2560 x 1440. The level of a building (0 to 20) decides its size, roof and trimmings;
/// at level 0 there is a marked-out plot.
/// </summary>
internal static partial class FortressScene
{
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>Where the buildings stand: the middle of the base of each.</summary>
    private static readonly (float X, float Y)[] Places =
        [(1240, 740), (1800, 1165), (486, 905), (2046, 1012), (1996, 742), (850, 735), (510, 1170), (980, 1165), (500, 730), (1600, 950), (1392,
            1175), (1660, 690)];

    /// <summary>The yard before anything is built. The buildings are pictures of their own.</summary>
    public static SKImage Yard() => Studio.Background(2560, 1440, 4, Palette.Hex(0x8A8276), (ink, light) =>
    {
        Ground(ink, wall: 8, night: false);
        foreach (var (x, y) in Places.Take((int)FortressWorks.Walls))
            Patch(ink, x, y - 24);
        People(ink);
        Plants.Tree(ink, 20, 1330, 560, Palette.Hex(0x55783F));
        Plants.Tree(ink, 2550, 1320, 540, Palette.Hex(0x55783F));
        House.Crate(ink, 330, 1452, 140, Palette.Hex(0x6E5236));
        Plants.Bush(ink, 470, 1470, 150, Palette.Hex(0x5E7A3C));
        Plants.Bush(ink, 2230, 1462, 190, Palette.Hex(0x5E7A3C));
        light.Lamp(760, 40, 1700, Palette.Hex(0xB89A68), 0.5f);
        light.Lamp(1290, 960, 950, Palette.Hex(0x9C8058), 0.34f, 0.5f);
        light.Gloom(200, 1500, 800, 0.6f);
        light.Gloom(2400, 1500, 800, 0.6f);
        light.Gloom(1280, 1580, 1500, 0.4f, 0.3f);
    });

    /// <summary>Trodden earth with four pegs: something could stand here.</summary>
    private static void Patch(Ink ink, float x, float y)
    {
        Tone earth = Palette.Hex(0xC2A26E);
        ink.Fill(Form.Oval(x, y, 150, 46).Wobble(3, 6, 40), Palette.Fade(earth.Dark, 0.35f));
        ink.Fill(Form.Oval(x, y, 138, 40).Wobble(3, 6, 40), Palette.Fade(earth.Base, 0.9f));
        foreach (var (dx, dy) in new[] { (-104f, 14f), (-74f, -24f), (74f, -24f), (104f, 14f) })
            ink.Paint(Form.Box(x + dx - 5, y + dy - 30, x + dx + 5, y + dy + 3, 2), Palette.Oak, Fine);
    }

    private static void Ground(Ink ink, int wall, bool night)
    {
        ink.Fill(Form.Box(-10, -10, 2570, 760), Palette.Hex(0x8CBBC0), Palette.Hex(0xF4DDAE), new(0, 0), new(0, 600));
        foreach (var (x, y, s) in new[] { (1560f, 110f, 1.2f), (1040f, 80f, 0.9f), (2220f, 200f, 1f), (420f, 190f, 1f) })
            ink.Fill(Form.Blob(x - 150 * s, y + 24 * s, x - 90 * s, y - 20 * s, x - 20 * s, y - 46 * s, x + 60 * s, y - 30 * s,
                x + 150 * s, y + 10 * s,
                x + 160 * s, y + 30 * s, x, y + 38 * s).Tufts((int)x, 44 * s, 12 * s, round: true,
                where: p => p.Y < y + 20), Palette.Fade(Palette.Hex(0xFFF8E4), 0.92f));
        var range = Form.Blob(-20, 700, -20, 700, -20, 420, 120, 340, 260, 250, 400, 330, 560, 400, 760, 380, 980, 420, 1500, 400,
            1760, 330, 1900, 200, 1990,
            240, 2080, 160, 2240, 260, 2400, 340, 2580, 300, 2580, 700, 2580, 700);
        ink.Paint(range, Palette.Hex(0xA3A3A8), new(4, 26, 5, 0.5f));
        for (int i = 0; i < 26; i++)
            Plants.Tree(ink, ink.Dice.Range(0, 2560), ink.Dice.Range(470, 540), ink.Dice.Range(70, 110), Palette.Hex(0x5E8250), TreeKind.Fir, 0.25f);
        // The ramparts, higher with every level.
        float top = 520 - wall * 3;
        Tone stone = Palette.Hex(0xB8A890);
        ink.Masonry(new(new(-20, top), new(2580, top), new(2580, 640), new(-20, 640)), stone, 4, 74, Fine);
        for (int i = 0; i < 34; i++)
            ink.Paint(Form.Box(-10 + i * 78, top - 36, 34 + i * 78, top + 4, 3), stone.Lighter(0.15f), Fine);
        foreach (float x in new[] { 240f, 1030f, 1560f, 2330f })
            House.Tower(ink, x, 660, 120, 190 + wall * 3, Palette.Hex(0xB3A38C), wall > 8
            ? Palette.Hex(0xA2503C) : null, x < 1200 ? -0.15f : 0.15f, night, 0.04f);
        Tone grass = Palette.Hex(0x93A556), path = Palette.Hex(0xD8BC88);
        ink.Paint(Form.Blob(-20, 1460, -20, 1460, -20, 640, -20, 640, 1280, 626, 2580, 640, 2580, 640, 2580, 1460, 2580, 1460), grass, Finish.Bare);
        ink.Cuts(new(20, 680, 2540, 1430), 80, 40, Palette.Fade(grass.Dark, 0.45f));
        var yard = Form.Blob(1080, 1460, 1080, 1460, 1060, 1330, 800, 1290, 420, 1280, 330, 1210, 480, 1140, 840, 1110, 1060, 1000,
            860, 920, 470, 950, 440,
            890, 900, 820, 1140, 770, 1180, 690, 1400, 690, 1430, 770, 1700, 820, 2080, 840, 2110, 900,
            1740, 960, 1560, 1060, 1800, 1150, 2180, 1170, 2220, 1240, 1900, 1290, 1520, 1320, 1480, 1460, 1480, 1460);
        ink.Fill(yard.Grow(16).Wobble(4, 7, 60), Palette.Mix(grass.Base, path.Base, 0.45f));
        ink.Paint(yard.Wobble(2, 5, 50), path, Finish.Bare);
        using (ink.Within(yard))
            for (int i = 0; i < 420; i++)
            {
                float y = ink.Dice.Range(690, 1440), x = ink.Dice.Range(360, 2200), r = ink.Dice.Range(9, 17) * (0.4f + (y - 660) / 760);
                ink.Fill(Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f).Move(1, 3), Palette.Fade(path.Dark, 0.4f));
                ink.Fill(Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f),
                    Palette.Mix(path.Base, ink.Dice.Chance(0.5f) ? path.Light : Palette.Stone, 0.35f));
            }
    }

    /// <summary>A fortress without people is a ruin with a good roof.</summary>
    private static void People(Ink ink)
    {
        foreach (var (i, x, y, right) in new[] { (0, 766f, 912f, true), (1, 826f, 926f, true), (2, 886f, 912f, true) })
            HeroFigure.Place(ink.Canvas, new HeroLook(HeroClass.Warrior, HeroRace.Human, i == 1, HeroFeatures.Roll(new Dice(i + 90))),
                HeroPose.Of("stand"), x, y,
                150, right, weapon: ink => WeaponIcon.InHand(ink, WeaponKind.Axe, 24, 0.9f));
        HeroFigure.Place(ink.Canvas, Cast.Roll(1), HeroPose.Of("cheer"), 1290, 950, 132,
            true, weapon: ink => WeaponIcon.InHand(ink, WeaponKind.Staff, 45, 0.9f));
        HeroFigure.Place(ink.Canvas, Cast.Roll(2), HeroPose.Of("strike"), 1196, 960, 136,
            true, weapon: ink => WeaponIcon.InHand(ink, WeaponKind.Bow, 22, 0.9f));
        HeroFigure.Place(ink.Canvas, Cast.Roll(5), HeroPose.Of("stand"), 1352, 872, 132,
            false, weapon: ink => WeaponIcon.InHand(ink, WeaponKind.Axe, 24, 0.9f));
        HeroFigure.Place(ink.Canvas, Cast.Roll(5) with { Female = true }, HeroPose.Of("stand"), 1130, 872, 132,
            true, weapon: ink => WeaponIcon.InHand(ink, WeaponKind.Axe, 24, 0.9f));
        Props.Barrel(ink, 1452, 1180, 52, 62, Palette.Oak);
        House.Crate(ink, 1510, 1192, 56, Palette.Oak);
        Plants.Tree(ink, 318, 1020, 150, Palette.Hex(0x6A8E48));
        Plants.Tree(ink, 2216, 1000, 170, Palette.Hex(0x6A8E48), TreeKind.Fir);
        foreach (var (x, y) in new[] { (2190f, 1190f), (700f, 1000f) })
            Plants.Bush(ink, x, y, 58, Palette.Hex(0x7A9A4C));
    }

    /// <summary>One building by itself, its foot at 0, 0; higher levels have more to show.</summary>
    public static void Building(Ink ink, FortressWorks works, int level)
    {
        if (level == 0)
        {
            Plot(ink, 0, 0);
            return;
        }
        if (works == FortressWorks.Walls)
            Gatehouse(ink, level);
        else
            Build(ink, works, 0, 0, level, false);
        if (level >= 5)
            foreach (int s in new[] { -1, 1 })
                Plants.Bush(ink, s * 128, 8, 46, Palette.Hex(0x7A9A4C));
        if (level >= 9)
        {
            Props.Barrel(ink, -156, 8, 34, 40, Palette.Oak, shadow: false);
            House.Flag(ink, -170, 4, 44, Palette.Brick);
        }
        if (level >= 13)
            House.Flag(ink, 150, 4, 44, Palette.Ochre);
        if (level >= 17)
            foreach (float x in new[] { -92f, 92 })
            {
                ink.Paint(Form.Box(x - 4, -50, x + 4, 8, 2), Palette.Iron, Fine);
                House.Lantern(ink, x, -58, 17, true);
            }
    }

    private static void Gatehouse(Ink ink, int level)
    {
        Tone stone = Palette.Hex(0xB8A890);
        ink.Masonry(new(new(-250, -140 - level * 2), new(250, -140 - level * 2), new(254, 0), new(-254, 0)), stone, 4, 62, Fine);
        for (int i = 0; i < 9; i++)
            ink.Paint(Form.Box(-248 + i * 57, -172 - level * 2, -212 + i * 57, -134 - level * 2, 3), stone.Lighter(0.15f), Fine);
        foreach (float x in new[] { -196f, 196 })
            House.Tower(ink, x, 8, 92, 210 + level * 4, Palette.Hex(0xB3A38C), level > 7 ? Palette.Hex(0xA2503C) : null, x < 0 ? -0.1f : 0.1f, true);
        ink.Paint(Form.Blob(-64, 4, -64, 4, -64, -90, 0, -128, 64, -90, 64, 4, 64, 4), Palette.Hex(0x5A3524), Large);
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(i * 23, -104 + i * i * 6, i * 23, 2), 6, Palette.Iron, 1, 1);
    }

    /// <summary>Four pegs, a string and a plan.</summary>
    private static void Plot(Ink ink, float x, float y)
    {
        ink.Paint(Form.Poly(x - 130, y, x - 90, y - 70, x + 110, y - 70, x + 150, y), Palette.Hex(0xB99A6A), new(3, 0, 0, 0));
        foreach (var (px, py) in new[] { (-130f, 0f), (-90f, -70f), (110f, -70f), (150f, 0f) })
            ink.Paint(Form.Box(x + px - 6, y + py - 44, x + px + 6,
            y + py + 4, 2), Palette.Oak, Fine);
        ink.Stroke(Form.Line(x - 130, y - 32, x + 150, y - 32), 3.4f, Palette.Cream, 1, 1);
        ink.Stroke(Form.Line(x - 90, y - 102, x + 110, y - 102), 3, Palette.Cream, 1, 1);
        ink.Paint(Form.Box(x - 6, y - 130, x + 6, y - 20, 2), Palette.Leather, Fine);
        ink.Sheet(new(new(x - 50, y - 160), new(x + 50, y - 154), new(x + 50, y - 92), new(x - 50, y - 98)), 3, Fine);
    }

    private static void Build(Ink ink, FortressWorks works, float x, float y, int level, bool lit)
    {
        float grow = 0.86f + level * 0.012f;
        switch (works)
        {
            case FortressWorks.Keep:
                House.Tower(ink, x - 176, y - 20, 96, 210 * grow, Palette.Hex(0xBFB2A0), Palette.Hex(0x4F6F9A), -0.2f, lit);
                House.Tower(ink, x + 180, y - 20,
                    96, 224 * grow, Palette.Hex(0xBFB2A0), Palette.Hex(0x4F6F9A), 0.2f, lit);
                House.Tower(ink, x + 10, y - 110, 150, 196 * grow, Palette.Hex(0xC4B7A5), Palette.Hex(0x4F6F9A), 0.05f, lit);
                ink.Masonry(new(new(x - 190, y - 190), new(x + 194, y - 190), new(x + 204, y), new(x - 200, y)),
                    Palette.Hex(0xBFB2A0), 5, 60, Medium);
                for (int i = 0; i < 7; i++)
                    ink.Paint(Form.Box(x - 190 + i * 57, y - 226, x - 154 + i * 57, y - 184, 3), Palette.Hex(0xCBBEAC), Medium);
                ink.Paint(Form.Blob(x - 62, y + 4, x - 62, y + 4, x - 62, y - 86, x, y - 126, x + 62, y - 86, x + 62, y + 4, x + 62, y + 4),
                    Palette.Hex(0x5A3524), Large);
                for (int i = -2; i <= 2; i++)
                    ink.Stroke(Form.Line(x + i * 22, y - 100 + i * i * 6, x + i * 22, y), 5, Palette.Iron, 1, 1);
                foreach (int side in new[] { -1, 1 })
                    ink.Drape(Form.Blob(x + side * 120 - 26, y - 170, x + side * 120 - 26, y - 170, x + side * 120 + 26,
                    y - 170, x + side * 120 + 26, y - 170, x + side * 120 + 26, y - 56, x + side * 120 + 26, y - 56,
                    x + side * 120, y - 78, x + side * 120 - 26, y - 56, x + side * 120 - 26, y - 56), Palette.Brick,
                        Form.Line(x + side * 120 - 20, y - 166,
                        x + side * 120 - 20, y - 64), Form.Line(x + side * 120 + 20, y - 166, x + side * 120 + 20, y - 64), 3, Fine);
                House.Flag(ink, x + 10, y - 502 * grow, 46, Palette.Ochre);
                break;
            case FortressWorks.Quarters:
                House.Paint(ink, x, y, new(190 * grow, 130, Palette.Hex(0xD0A878), Palette.Hex(0xA2603C))
                {
                    Depth = 170, Lit = lit, Lean = 0.1f,
                    Gable = 0.55f
                });
                ink.Stroke(Form.Line(x - 230, y - 96, x - 160, y - 80, x - 92, y - 96), 4, Palette.Cream, 1, 1); // washing day
                ink.Paint(Form.Box(x - 236, y - 110, x - 226, y, 2), Palette.Leather, Fine);
                foreach (var (dx, tone) in new[] { (-206f, Palette.Rose), (-170f, Palette.Cream), (-134f, Palette.Denim) })
                    ink.Paint(Form.Poly(x + dx - 13,
                    y - 88, x + dx + 13, y - 88, x + dx + 16, y - 44, x + dx - 15, y - 46), tone, Fine);
                break;
            case FortressWorks.Woodcutter:
                House.Paint(ink, x, y, new(170 * grow, 104, Palette.Hex(0xA8744A), Palette.Hex(0x6E8A48))
                {
                    Depth = 80, Lit = lit,
                    Lean = -0.2f
                });
                for (int i = 0; i < 6; i++)
                {
                    float lx = x + 170 + i % 3 * 42 + i / 3 * 21, ly = y + 6 - i / 3 * 34;
                    ink.Paint(Form.Oval(lx, ly - 18, 21, 19), Palette.Pine, Medium);
                    ink.Contour(Form.Oval(lx, ly - 18, 11, 10), 3, Palette.Leather);
                }
                break;
            case FortressWorks.Quarry:
                ink.Paint(Form.Blob(x - 170, y, x - 170, y, x - 150, y - 120, x - 110, y - 126, x - 100, y - 200, x - 20, y - 220,
                    x + 60, y - 190, x + 90,
                    y - 120, x + 160, y - 100, x + 190, y, x + 190, y), Palette.Hex(0xB0A79E), Large);
                ink.Masonry(new(new(x - 96, y - 106), new(x + 70, y - 112), new(x + 90, y - 4), new(x - 120, y - 4)),
                    Palette.Hex(0xB8AFA4), 3, 52, Fine);
                for (int i = 2; i < 3; i++)
                    ink.Fill(Form.Poly(x - 120 + i * 40, y - 34 - i * 52, x + 130 - i * 30, y - 40 - i * 52, x + 120 - i * 30,
                    y - 26 - i * 52, x - 112 + i * 40, y - 20 - i * 52), Palette.Fade(Palette.Hex(0x6E6570), 0.6f));
                ink.Stroke(Form.Line(x + 96, y - 96, x + 110, y - 280, x + 110, y - 280, x - 10, y - 300), 13, Palette.Oak, 1, 1);
                ink.Stroke(Form.Line(x - 4,
                    y - 298, x - 4, y - 214), 4, null, 1, 1);
                GameIcon.On(ink, Sign.Stone, x - 4, y - 190, 64);
                GameIcon.On(ink, Sign.Stone, x - 130, y - 18, 70);
                break;
            case FortressWorks.GemMine:
                ink.Paint(Form.Blob(x - 150, y, x - 150, y, x - 140, y - 110, x - 60, y - 200, x + 40, y - 210, x + 130, y - 130, x + 160, y,
                    x + 160, y), Palette.Hex(0x968CA0), Large);
                ink.Paint(Form.Blob(x - 62, y + 2, x - 62, y + 2, x - 62, y - 80, x, y - 110, x + 62, y - 80, x + 62, y + 2, x + 62, y + 2),
                    Palette.Hex(0x241828), Medium);
                foreach (int side in new[] { -1, 1 })
                    ink.Paint(Form.Box(x + side * 64 - 9, y - 96, x + side * 64 + 9, y + 4, 2), Palette.Leather, Medium);
                ink.Paint(Form.Box(x - 84, y - 116, x + 84, y - 92, 4), Palette.Leather, Medium);
                foreach (var (dx, dy, r,
                    c) in new[] { (-108f, -60f, 17f, Palette.Arcane), (-86f, -130f, 15f, Palette.Witch), (96f, -120f, 18f, Palette.Fel),
                    (118f, -50f, 15f, Palette.Ember), (6f, -166f, 16f, Palette.Arcane) })
                    ink.Gem(x + dx, y + dy, r, c, 1.4f, dx * 0.2f);
                break;
            case FortressWorks.Academy:
                House.Paint(ink, x, y, new(210 * grow, 150, Palette.Hex(0xC9B6A0), Palette.Hex(0x3F7A70))
                {
                    Depth = 90, Storeys = 2, Lit = lit, Lean = 0.15f,
                    Sign = Sign.Experience
                });
                break;
            case FortressWorks.Archery:
                House.Paint(ink, x - 50, y, new(180 * grow, 106, Palette.Hex(0xB88E5E),
                    Palette.Hex(0x5E8A50))
                { Depth = 70, Lit = lit, Lean = -0.1f });
                foreach (var (dx, s) in new[] { (134f, 50f), (214f, 42f) })
                {
                    ink.Paint(Form.Box(x + dx - 6, y - 60, x + dx + 6, y + 4, 2), Palette.Leather, Fine);
                    GameIcon.On(ink, Sign.Critical, x + dx, y - 74, s * 2);
                }
                break;
            case FortressWorks.Barracks:
                House.Paint(ink, x, y, new(230 * grow, 130, Palette.Hex(0xC89A78), Palette.Hex(0x9C3F46))
                {
                    Depth = 110, Lit = lit, Lean = 0.1f,
                    Sign = Sign.Soldier
                });
                break;
            case FortressWorks.MageTower:
                House.Tower(ink, x, y, 130 * grow, 250 * grow, Palette.Hex(0xB9A5B4), Palette.Hex(0x6A4A8C), 0.4f, true);
                for (int i = 0; i < 4; i++)
                    ink.Gem(x + 110 + i % 2 * 34, y - 200 - i * 44, 13, i % 2 == 0 ? Palette.Witch : Palette.Arcane, 1.5f, i * 20);
                break;
            case FortressWorks.Treasury:
                ink.CastShadow(x, y, 150, 26, 0.45f);
                ink.Paint(Form.Blob(x - 122, y, x - 122, y, x - 116, y - 104, x - 116, y - 104, x + 116, y - 104, x + 116, y - 104,
                    x + 122, y, x + 122, y, x,
                    y + 18), Palette.Hex(0xC7B9A2), Large);
                ink.Paint(Form.Blob(x - 136, y - 98, x - 136, y - 98, x - 100, y - 168, x, y - 200, x + 100, y - 168,
                    x + 136, y - 98, x + 136, y - 98, x,
                    y - 76), new Tone(Palette.Hex(0xE2B24A), Palette.Hex(0xFFE9A0), Palette.Hex(0xA86A34)), Large);
                ink.Paint(Form.Oval(x, y - 40, 46, 46), Palette.Hex(0x7C8490), Medium);
                ink.Rivet(x, y - 40, 13, Palette.Gold);
                for (int i = 0; i < 6; i++)
                {
                    var (s, c) = MathF.SinCos(i * MathF.PI / 3);
                    ink.Rivet(x + c * 34, y - 40 + s * 34, 6, Palette.Iron);
                }
                for (int i = 0; i < 7; i++)
                    ink.Paint(Form.Oval(x + 84 + i % 4 * 22, y + 2 - i / 4 * 12, 15, 8), Palette.Gold, Fine);
                break;
            case FortressWorks.Smithy:
                House.Paint(ink, x, y, new(190 * grow, 116, Palette.Hex(0xA99A98), Palette.Hex(0x5A5868))
                {
                    Depth = 90, Lit = true,
                    Lean = -0.15f, Sign = Sign.Hammer
                });
                break;
        }
    }
}
