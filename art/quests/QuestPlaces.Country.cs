using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Quests;

internal static partial class QuestPlaces
{
    private static void Mill(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 2);
        land.Ground(ink, 780);
        land.Road(ink, 1700, 740);
        land.Trees(ink, 800,
            [(140, 230, Oak), (330, 160, Fir), (480, 190, Apple), (960, 120, Fir), (1080, 140, Poplar), (1150, 120, Poplar), (2180, 200, Oak), (2420,
                290, Apple), (2300, 150, Fir)]);
        ink.CastShadow(1720, 800, 150, 24, 0.45f);
        House.Tower(ink, 1700, 800, 190, 250, Palette.Hex(0xC9B292), Palette.Hex(0x8A5A48), -0.12f, true);
        for (int i = 0; i < 4; i++)
            using (ink.Posed(1682, 522, i * 90 + 24, 1.25f))
            {
                ink.Paint(Form.Box(-6, -176, 6, 0, 2), Palette.Leather, Fine);
                ink.Paint(Form.Poly(6, -172, 46, -168, 42, -40, 6, -36), Palette.Linen, Medium);
                for (int k = 0; k < 4; k++)
                    ink.Stroke(Form.Line(6, -62 - k * 28, 44, -62 - k * 28), 4, Palette.Leather, 1, 1);
            }
        ink.Rivet(1682, 522, 17, Palette.Iron);
        House.Doorway(ink, 1696, 804, 28, 84, Palette.Hex(0x6A4428), Palette.Hex(0xA3937F), true);
        foreach (var (x, y) in new[] { (1850f, 816f), (1894f, 822f), (1870f, 790f) })
            ink.Paint(Form.Blob(x - 26, y, x - 24, y - 30, x, y - 44, x + 24, y - 30, x + 26, y), Palette.Linen, Fine); // flour, one hopes
        Land.Fence(ink, 250, 900, 900, 70, Palette.Oak);
        Post(ink, 1040, 1010);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Post(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 14, 0.5f);
        ink.Paint(Form.Box(x - 11, y - 230, x + 11, y, 4), Palette.Leather, Medium);
        foreach (var (dy, side, sign) in new[] { (-206f, 1, Sign.Tavern), (-142f, -1, Sign.Raid) })
        {
            ink.Paint(Form.Poly(x - side * 62, y + dy - 26, x + side * 110, y + dy - 26, x + side * 140, y + dy, x + side * 110, y + dy + 26,
                x - side * 62, y + dy + 26), Palette.Pine, Medium);
            GameIcon.On(ink, sign, x + side * 26, y + dy, 44);
        }
    }

    private static void Graveyard(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7);
        land.Ground(ink, 780);
        land.Trees(ink, 820, [(180, 460, Dead), (2380, 500, Dead), (760, 260, Fir), (1900, 280, Fir), (560, 240, Dead)]);
        Tone stone = Palette.Hex(0x8C8A98);
        House.Paint(ink, 1300, 850, new(280, 170, stone.Base, Palette.Hex(0x5A5870))
        {
            Depth = 110, Beams = Beams.None, Stone = 0.98f, Gable = 0.5f, Chimney = false, Lit = true, Door = Palette.Hex(0x3A3444), Ivy = true
        });
        foreach (var (x, y, s, kind) in new[]
        {
            (420f, 930f, 1f, 0), (640f, 900f, 0.8f, 1), (880f, 930f, 0.9f, 2), (1700f, 920f, 0.9f, 1), (1920f, 940f, 1.1f, 0), (2140f, 910f, 0.8f, 2),
            (1010f, 880f, 0.6f, 0), (1620f, 870f, 0.6f, 2)
        })
            using (ink.Posed(x, y, ink.Dice.Around(0, 8), s))
            {
                ink.Paint(Form.Oval(0, 6, 84, 16), Palette.Mix(land.Near, Palette.Walnut, 0.4f), Fine);
                if (kind == 2)
                {
                    ink.Paint(Form.Box(-13, -170, 13, 0, 3), stone, Medium);
                    ink.Paint(Form.Box(-54, -130, 54, -104, 3), stone, Medium);
                }
                else
                    ink.Paint(Form.Blob(-56, 0, -56, 0, -56, -96, 0, -146 - kind * 10, 56, -96, 56, 0, 56, 0), stone.Lighter(kind * 0.2f), Medium);
                if (kind == 0)
                    GameIcon.On(ink, Sign.Raid, 0, -70, 64);
                else if (kind == 1)
                    for (int i = 0; i < 3; i++)
                        ink.Stroke(Form.Line(-30, -90 + i * 20, 30, -90 + i * 20), 5, Palette.Fade(stone.Dark, 0.9f), 0.9f, 0.7f);
            }
        Land.Fence(ink, 120, 380, 1010, 110, Palette.Iron);
        Land.Fence(ink, 2160, 2440, 1010, 110, Palette.Iron);
        land.Foreground(ink, 1160, 900, 160);
        land.Verge(ink);
        land.Air(light, 0.6f);
        light.Lamp(1290, 790, 330, Palette.Hex(0xC08848), 0.7f);
        light.Lamp(1010, 200, 1300, Palette.Hex(0x6A74A8), 0.5f);
        for (int i = 0; i < 7; i++)
            light.Haze(200 + i * 360, 980 + i % 2 * 50, 300, Palette.Hex(0x8890B8), 0.24f, 0.26f);
    }

    private static void Ruin(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 6, rocky: true);
        land.Ground(ink, 800);
        Tone stone = Palette.Hex(0xA4968C);
        ink.Paint(Form.Blob(1040, 850, 1040, 850, 1120, 700, 1300, 650, 1700, 640, 1940, 690, 2080, 850, 2080, 850), land.Between(0.85f), Medium);
        void Wall(float l, float r, float top, float broken, int rows)
        {
            var patch = new Patch(new(l, top), new(r, broken), new(r + 10, 720), new(l - 10, 720));
            ink.Masonry(patch, stone, rows, 54, Fine);
            ink.Contour(patch.Form.Wobble((int)l, 5, 30), 6);
        }
        House.Tower(ink, 1250, 716, 150, 330, stone, null, 0.3f, false);
        Wall(1330, 1560, 520, 590, 5);
        Wall(1560, 1760, 590, 460, 6);
        House.Tower(ink, 1830, 720, 130, 210, stone, null, -0.5f, true);
        ink.Fill(Form.Blob(1420, 722, 1420, 722, 1420, 640, 1470, 600, 1520, 640, 1520, 722, 1520, 722), Palette.Hex(0x3A2E40));
        foreach (var (x, y, s) in new[] { (980f, 880f, 110f), (1120f, 860f, 70f), (2040f, 880f, 130f), (1900f, 860f, 60f) })
            Land.Rock(ink, x, y, s, stone);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(1250 + i * 70 - 20, 280 + i * 30 - 8, 1250 + i * 70, 280 + i * 30, 1250 + i * 70 + 20, 280 + i * 30 - 10), 6);
        land.Trees(ink, 850, [(130, 300, Oak), (340, 220, Fir), (560, 250, Dead), (2250, 280, Oak), (2460, 330, Fir)]);
        land.Foreground(ink);
        ink.Masonry(new(new(540, 960), new(700, 930), new(740, 1030), new(520, 1050)), stone, 2, 70, Medium);
        foreach (var (x, y, s) in new[] { (500f, 1064f, 60f), (770f, 1050f, 76f), (440f, 1040f, 40f) })
            Land.Rock(ink, x, y, s, stone);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Village(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 800);
        SKColor green = Palette.Hex(0x3F6B52), straw = Palette.Hex(0xC8A04E);
        foreach (var (x, y, look) in new[]
        {
            (560f, 800f, new HouseLook(170, 110, Palette.Hex(0xD9BE90), Palette.Hex(0x9A5A48)) { Beams = Beams.Crossed, Gable = 0.9f }),
            (2120f, 800f, new(150, 170, Palette.Hex(0xB8A48E), Palette.Hex(0x6E7A8A)) { Side = -1, Beams = Beams.None, Stone = 0.96f, Gable = 0.8f }),
            (880f, 826f, new(250, 100, Palette.Hex(0xA8523E),
                straw) { Beams = Beams.Crossed, Stone = 0.08f, Gable = 0.5f, Depth = 130, Chimney = false }),
            (1790f, 836f, new(210, 230, Palette.Hex(0xE0C696), Palette.Hex(0xB4533A))
            {
                Side = -1, Beams = Beams.Herringbone, Storeys = 2, Jetty = 14, Dormers = 1, Shutters = green, Sign = Sign.Tavern
            }),
            (330f, 886f, new(220, 130, Palette.Hex(0xC4B49C),
                straw) { Beams = Beams.None, Stone = 0.7f, Gable = 0.8f, Depth = 130, Ivy = true, Shutters = Palette.Denim }),
            (2340f, 890f, new(240, 160, Palette.Hex(0xC9A880), Palette.Hex(0x5A7A6A))
            {
                Side = -1, Beams = Beams.Curved, Storeys = 2, Jetty = 6, Shutters = Palette.Brick
            })
        })
            House.Paint(ink, x, y, look with { Flowers = true, Lean = look.Side * 0.2f });
        House.Tower(ink, 1330, 800, 120, 240, Palette.Hex(0xCBB89A), Palette.Hex(0x5A6E8A), 0.05f, false);
        ink.Paint(Form.Oval(1326, 600, 34, 34), Palette.Cream, Medium);
        ink.Stroke(Form.Line(1326, 600, 1326, 578), 5, null, 1, 1);
        ink.Stroke(Form.Line(1326, 600, 1342, 606), 5, null, 1, 1);
        land.Foreground(ink, 1100, 1040, 200);
        for (int i = 0; i < 17; i++)
        {
            float t = i / 16f, x = 500 + t * 1600, y = 640 + 120 * MathF.Sin(t * MathF.PI);
            ink.Paint(Form.Poly(x - 22, y, x + 22, y, x, y + 46), new[] { Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Linen }[i % 4], Fine);
        } // bunting; nobody remembers why
        ink.Stroke(Form.Line(480, 640, 900, 736, 1300, 760, 1700, 736, 2120, 640), 5, null, 1, 1);
        Props.Barrel(ink, 640, 960, 80, 96, Palette.Oak);
        House.Crate(ink, 1990, 960, 90, Palette.Oak);
        Land.Fence(ink, 90, 260, 980, 80, Palette.Oak);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Fields(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 3);
        land.Ground(ink, 760);
        Tone wheat = Palette.Hex(0xD8B050);
        foreach (var (l, r, y, h) in new[] { (-30f, 1040f, 830f, 130f), (1540f, 2590f, 820f, 140f) })
        {
            ink.Paint(Form.Box(l, y - h * 0.4f, r, y + h, 8).Tufts((int)r, 20, 12, 0, -0.8f, p => p.Y < y), wheat, Medium);
            for (float x = l; x < r; x += 16)
                ink.AddStroke(Form.Line(x, y + h, x + 6, y + h * 0.3f, x + 12, y - h * 0.3f), 4);
            ink.FlushStrokes(Palette.Fade(wheat.Dark, 0.6f));
        }
        House.Paint(ink, 1900, 760, new(250, 130, Palette.Hex(0xA8503C), Palette.Hex(0x6E5A62))
        {
            Depth = 130, Side = -1, Gable = 0.6f, Chimney = false, Lit = true, Beams = Beams.Crossed
        });
        House.Tower(ink, 2120, 760, 90, 190, Palette.Hex(0xB8A898), Palette.Hex(0x8A4A3C));
        using (ink.Posed(560, 1000, 0, 0.72f))
        using (ink.Posed(-256, -470))
            Oddities.Scarecrow(ink, new(2, Mood.Calm, new Dice(4)));
        foreach (var (x, y, s) in new[] { (1180f, 860f, 1f), (1330f, 880f, 1.2f), (1480f, 856f, 0.9f) })
        {
            ink.Paint(Form.Blob(x - 44 * s, y, x - 20 * s, y - 60 * s, x - 46 * s, y - 120 * s, x + 46 * s, y - 120 * s, x + 20 * s, y - 60 * s,
                x + 44 * s, y), wheat, Medium);
            ink.Stroke(Form.Line(x - 22 * s, y - 60 * s, x + 22 * s, y - 60 * s), 9, Palette.Leather, 1, 1);
        }
        foreach (var (x, y, s) in new[] { (760f, 1060f, 60f), (860f, 1080f, 44f), (2000f, 1060f, 70f), (2100f, 1090f, 50f), (1950f, 1090f, 40f) })
        {
            ink.Paint(Form.Oval(x, y - s * 0.5f, s, s * 0.78f), Palette.Pumpkin, Medium);
            foreach (float k in new[] { -0.5f, 0, 0.5f })
                ink.Stroke(Form.Line(x + k * s * 0.6f, y - s * 1.2f, x + k * s * 1.3f, y - s * 0.5f, x + k * s * 0.6f, y + s * 0.2f), 4,
                    Palette.Fade(Palette.Rust, 0.8f));
            ink.Stroke(Form.Line(x, y - s * 1.2f, x + 8, y - s * 1.5f), 8, Palette.Moss, 1, 0.7f);
        }
        land.Foreground(ink, 1230, 780, 120);
        land.Verge(ink);
        land.Air(light);
    }

    private static void Battlefield(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 7, rocky: true);
        land.Ground(ink, 790);
        for (int i = 0; i < 8; i++)
        {
            float x = 900 + i * 92, h = 330 - MathF.Abs(i - 3.4f) * 46;
            ink.Paint(Form.Ribbon(Form.Line(x, 850, x - 30, 850 - h * 0.6f, x + 20, 850 - h, x + 90, 850 - h * 0.94f).Resample(18), t => 22 - 15 * t),
                Palette.Bone, Large);
        } // somebody large lost here
        using (ink.Posed(620, 880, -6, 3.4f))
            Skull(ink, 0, 0, 1);
        foreach (var (x, y, kind, a) in new[]
        {
            (300f, 960f, WeaponKind.Sword, 168f), (430f, 900f, WeaponKind.Axe, -14f), (1780f, 950f, WeaponKind.Sword, 190f),
            (2020f, 930f, WeaponKind.Mace, 12f), (2240f, 990f, WeaponKind.Sword, 172f), (1640f, 880f, WeaponKind.Axe, 20f)
        })
            using (ink.Posed(x, y, a))
                WeaponIcon.InHand(ink, kind, 12 + (int)x % 30, 0.7f);
        foreach (var (x, y, c) in new[] { (1900f, 930f, Palette.Brick), (760f, 900f, Palette.Royal), (2380f, 960f, Palette.Ochre) })
            House.Flag(ink, x, y, 120, c, 0.06f);
        land.Trees(ink, 840, [(120, 320, Dead), (2480, 360, Dead)]);
        land.Foreground(ink);
        foreach (var (x, y) in new[] { (560f, 1110f), (1980f, 1120f) })
            using (ink.Posed(x, y, 14, 0.4f))
                Headgear.Paint(ink, 1, (int)x % 9, Grade.Plain(1, 2));
        land.Verge(ink);
        land.Air(light, 0.55f);
        for (int i = 0; i < 5; i++)
            light.Haze(300 + i * 480, 900, 340, Palette.Hex(0xA8A69A), 0.2f, 0.3f);
    }

    private static void StoneCircle(Ink ink, LightMap light, Land land)
    {
        land.Country(ink, 1);
        land.Ground(ink, 780);
        Tone stone = Palette.Hex(0x948C96);
        land.Foreground(ink, 1080, 880, 230);
        void Menhir(float x, float y, float h, int rune)
        {
            ink.CastShadow(x + 20, y, h * 0.28f, h * 0.06f, 0.5f);
            ink.Paint(Form.Blob(x - h * 0.17f, y, x - h * 0.17f, y, x - h * 0.16f, y - h * 0.6f, x - h * 0.1f, y - h, x - h * 0.1f, y - h,
                x + h * 0.12f, y - h * 0.95f, x + h * 0.12f, y - h * 0.95f, x + h * 0.18f, y - h * 0.5f, x + h * 0.17f, y, x + h * 0.17f, y)
                .Wobble(rune, 5, 50), stone, new(6, 24, 6, 0.6f));
            ink.Rune(x, y - h * 0.52f, h * 0.26f, rune, Palette.Mix(Palette.Arcane, Palette.Cream, 0.4f), Palette.Arcane);
            light.Lamp(x, y - h * 0.5f, h * 0.5f, Palette.Arcane, 0.35f);
        }
        foreach (var (x, y, h) in new[] { (780f, 900f, 260f), (1060f, 870f, 250f), (1340f, 864f, 250f), (1620f, 872f, 260f), (1860f, 910f, 280f) })
            Menhir(x, y, h, (int)x % 10);
        foreach (float x in new[] { 920f, 1480f })
            ink.Paint(Form.Poly(x - 180, 640, x + 184, 622, x + 190, 676, x - 176, 690).Wobble((int)x, 5, 40), stone.Lighter(0.15f),
                new(6, 20, 6, 0.5f));
        Menhir(430, 1040, 400, 3);
        Menhir(2140, 1040, 420, 6);
        ink.Contour(Form.Oval(1280, 1080, 330, 84), 7, Palette.Fade(Palette.Arcane, 0.8f));
        ink.Contour(Form.Oval(1280, 1080, 250, 62), 5, Palette.Fade(Palette.Arcane, 0.7f));
        for (int i = 0; i < 8; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 8);
            ink.Rune(1280 + c * 290, 1080 + s * 73, 30, i, Palette.Arcane);
        }
        land.Trees(ink, 800, [(130, 250, Oak), (2440, 280, Oak), (320, 180, Fir)]);
        land.Verge(ink);
        land.Air(light);
        light.Haze(1280, 1060, 420, Palette.Arcane, 0.22f, 0.4f);
    }
}
