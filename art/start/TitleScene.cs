/*
 * Paints the title picture, in an evening and a winter version. Render picks a Land, which brings
 * the colours and the snow, and then works from the far country through Town and Hill to the two
 * heroes, the verge and the light. Hill calls the painters of the wall, the path, the gate and the
 * signpost. These share GateX and GateFoot, so the road leads into the gate and the wall breaks
 * there.
 */
using VantorGames.Art.ClassicDungeons;
using VantorGames.Art.Heroes;
using static VantorGames.Art.Scenery.TreeKind;

namespace VantorGames.Art.Start;

/// <summary>Two old friends on the last hill before the town. The sky is left free for the name of the game.</summary>
internal static class TitleScene
{
    public const int Width = 2560, Height = 1440;

    private const float GateX = 1232, GateFoot = 984;

    private static readonly Tone Stone = Palette.Hex(0xA8989C);
    private static readonly Finish Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    /// <summary>
    /// Both lands share the sky and the horizon, so the two versions differ in colour and snow but
    /// not in layout.
    /// </summary>
    private static readonly Land Evening = new(Sky.Evening, Palette.Hex(0x8E7A9E), Palette.Hex(0x6C7A48), Palette.Hex(0xC49A78))
    {
        Ambient = Palette.Hex(0x766C7C), Leaf = Palette.Hex(0x56704A), Horizon = 690
    };
    private static readonly Land Winter = new(Sky.Evening, Palette.Hex(0xA09CC0), Palette.Hex(0xD6DAE6), Palette.Hex(0xC8BCC0))
    {
        Ambient = Palette.Hex(0x78748A), Leaf = Palette.Hex(0x6A8A80), Horizon = 690, Snow = true
    };

    public static SKImage Render(bool isWinter)
    {
        var land = isWinter ? Winter : Evening;
        return Studio.Background(Width, Height, 11, land.Ambient, (ink, light) =>
        {
            land.Country(ink, 5, clouds: 7);
            land.Ground(ink, 800, grass: false);
            Town(ink, land);
            Hill(ink, land);
            HeroFigure.Place(ink.Canvas, Shops.Harnock, HeroPose.Of("stand"), 1020, 1250, 700,
                facesRight: true, weapon: hand => WeaponIcon.InHand(hand, WeaponKind.Axe, 24, 0.8f));
            HeroFigure.Place(ink.Canvas, Shops.Zindle, HeroPose.Of("cheer"), 1436, 1290, 700,
                weapon: hand => WeaponIcon.InHand(hand, WeaponKind.Staff, 22, 0.9f), hat: Shops.ZindleHat);
            // After the heroes, so that it lies in front of them.
            land.Verge(ink);
            land.Air(light, 0.4f);
            // Both warm lamps are turned down to 0.2 in winter.
            light.Lamp(1300, 860, 1100, Palette.Hex(0xFFC878), isWinter ? 0.2f : 0.55f, 0.4f);
            light.Lamp(1250, 1080, 640, Palette.Hex(0xFFD8A0), isWinter ? 0.2f : 0.5f);
        });
    }

    private static void Town(Ink ink, Land land)
    {
        House.Tower(ink, 1790, 836, 110, 270, Palette.Hex(0xB0A0A4), Palette.Royal, 0.1f, lit: true, haze: 0.12f, snow: land.Snow);
        House.Tower(ink, 1680, 840, 74, 180, Palette.Hex(0xB0A0A4), Palette.Royal, -0.2f, lit: true, haze: 0.12f, snow: land.Snow);
        (float X, float Y, float Width, float Height, SKColor Roof)[] houses =
        [
            (640, 842, 96, 60, Palette.Denim), (860, 846, 104, 96, Palette.Plum), (1130, 838, 100, 70, Palette.Clay),
            (1390, 842, 104, 84, Palette.Moss), (2040, 846, 104, 70, Palette.Brick),
            (520, 898, 130, 84, Palette.Brick), (750, 906, 150, 120, Palette.Clay), (1250, 900, 150, 110, Palette.Denim),
            (1600, 904, 140, 96, Palette.Brick), (1910, 910, 156, 130, Palette.Plum), (2150, 896, 120, 76, Palette.Moss)
        ];
        // The list runs from the far row to the near one, so near houses cover far ones. Those
        // with a foot above 860 get more haze. Side changes at 1280, the middle of the picture,
        // and a house higher than 100 gets a second storey: 110 has two, 96 has one.
        foreach (var (x, y, width, height, roof) in houses)
            House.Paint(ink, x, y, new(width, height, Palette.Hex(0xDCB98C), roof)
            {
                Lit = true, Depth = width * 0.6f, Side = x < 1280 ? 1 : -1, Haze = y < 860 ? 0.2f : 0.04f,
                Storeys = height > 100 ? 2 : 1, Snow = land.Snow
            });
        land.Trees(ink, 880, [(420, 110, Fir), (940, 90, Poplar), (1060, 110, Oak), (1500, 90, Fir), (2230, 120, Poplar), (2330, 150, Oak)], 0.1f);
    }

    private static void Hill(Ink ink, Land land)
    {
        // In winter land.Near is nearly white, so this grass is the snow on the hill.
        Tone grass = ((Tone)land.Near).Darker(0.2f);
        // Runs 30 past the picture at the sides and below, which keeps those edges out of sight. A
        // point given twice makes a corner in the otherwise round outline.
        var hill = Form.Blob(-30, 1470, -30, 1470, -30, 1090, -30, 1090, 420, 1010, 900, 966, 1320, 960, 1800, 990, 2590, 1090, 2590, 1090,
            2590, 1470, 2590, 1470);
        ink.Paint(hill, grass, new(6, 0, 8, 0));
        using (ink.Within(hill))
            for (int i = 0; i < 34; i++)
                ink.Fill(Form.Oval(ink.Dice.Range(0, Width), ink.Dice.Range(1080, 1430), ink.Dice.Range(50, 170), ink.Dice.Range(10, 26))
                    .Tufts(i, 42, 7, round: true),
                    Palette.Fade(ink.Dice.Chance(0.5f) ? grass.Light : grass.Dark, 0.24f));
        // The path goes over the foot of the wall, and the gate then covers both the end of the
        // path and the place where the two pieces of wall meet.
        Wall(ink, land);
        Path(ink, land.Path);
        Gate(ink, land);
        // Flowers and grass grow only without snow. The two meadows stop at 840 and start again at
        // 1860, which leaves the middle to the path and the heroes.
        if (!land.Snow)
            Plants.Meadow(ink, new(40, 1060, 840, 1420), 34, grass);
        if (!land.Snow)
            Plants.Meadow(ink, new(1860, 1090, 2520, 1420), 30, grass);
        Signpost(ink, 1954, 1230);
        Plants.Tree(ink, 300, 1180, 430, land.Leaf, Oak, 0, land.Snow);
        Plants.Tree(ink, 2300, 1200, 380, land.Leaf, Apple, 0, land.Snow);
    }

    private static void Path(Ink ink, Tone earth)
    {
        var path = Form.Blob(760, 1480, 760, 1480, 900, 1290, 1110, 1120, 1164, 1040, GateX - 46, GateFoot - 6, GateX - 46, GateFoot - 6,
            GateX + 46, GateFoot - 6, GateX + 46, GateFoot - 6, 1330, 1040, 1480, 1130, 1760, 1300, 1960, 1480, 1960, 1480);
        ink.Paint(path, earth, Medium);
        using (ink.Within(path))
            for (int i = 0; i < 44; i++)
            {
                // Zero is at the gate and one at the lower edge. From there everything grows
                // together: a stone from 6 to 26, the spread from 70 to 550, the height from 1010
                // to 1440. The extra 110 follows the path, which drifts to the right as it comes
                // nearer.
                float near = ink.Dice.Unit(), size = 6 + 20 * near;
                float x = GateX + ink.Dice.Around(0, 70 + 480 * near) + 110 * near, y = GateFoot + 26 + 430 * near;
                // The dark oval is the shadow, a little lower and wider, so it has to come before
                // its stone.
                ink.Fill(Form.Oval(x + 2, y + size * 0.3f, size * 1.3f, size * 0.5f), Palette.Fade(earth.Dark, 0.5f));
                ink.Fill(Form.Oval(x, y, size * 1.2f, size * 0.46f), Palette.Mix(earth.Light, Palette.Stone, 0.25f));
            }
    }

    /// <summary>It keeps the town together, and nobody out.</summary>
    private static void Wall(Ink ink, Land land)
    {
        // Both pieces run from left to right, because the corners below are given in that order.
        // The coping starts 90 above the foot and ends at 68, and so overlaps the top of the
        // stones at 74.
        foreach (var (from, to) in new[] { (new SKPoint(330, 1022), new SKPoint(GateX, GateFoot)), (new(GateX, GateFoot), new(2250, 1040)) })
        {
            ink.Masonry(new(new(from.X, from.Y - 74), new(to.X, to.Y - 74), to, from), Stone, 2, 60, Medium);
            ink.Paint(Form.Poly(from.X, from.Y - 90, to.X, to.Y - 90, to.X, to.Y - 68, from.X, from.Y - 68),
                land.Snow ? House.Snowy : Stone.Lighter(0.3f), Medium);
        }
    }

    /// <summary>Open, for the guard knows whoever comes home.</summary>
    private static void Gate(Ink ink, Land land)
    {
        const float half = 50, height = 132;
        House.Tower(ink, GateX, GateFoot, 196, 262, Stone.Lighter(0.2f), Palette.Brick, lit: true, snow: land.Snow);
        Setting.Gate(ink, GateX, GateFoot, half, height, Palette.Hex(0xF0B45C), Stone.Lighter(0.5f));
        // The opening takes the same four numbers as the gate before it, so what follows stays
        // inside the arch.
        using (ink.Within(CutStone.Opening(GateX, GateFoot, half, height)))
        {
            ink.Fill(Form.Poly(GateX - 14, GateFoot - 40, GateX + 14, GateFoot - 40, GateX + half, GateFoot + 4, GateX - half, GateFoot + 4),
                land.Path);
            // Each leaf is hinged at 50 and ends at 30 from the middle. Its far edge is 20 lower
            // at the top and 20 higher at the bottom, which makes it stand open into the town.
            foreach (int side in Sides)
                ink.Board(new(new(GateX + side * half, GateFoot - height), new(GateX + side * 30, GateFoot - height + 20),
                    new(GateX + side * 30, GateFoot - 16), new(GateX + side * half, GateFoot + 4)), Palette.Oak, Fine, 2);
        }
        // Outside the clip, and 66 to the left where the opening ends at 50, so the guard stands
        // beside the way and not in it.
        Recruit.Of(HeroClass.Warrior, 0).Place(ink, "stand", GateX - 66, GateFoot + 30, 130, facesRight: true);
    }

    private static void Signpost(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 80, 14, 0.5f);
        ink.Paint(Form.Box(x - 13, y - 300, x + 13, y, 4), Palette.Leather, Medium);
        // Heights count from the foot of the post. Boards of 60 every 74 leave 14 between them.
        // Side mirrors the whole board: with 1 it runs from 70 on the left to its tip at 164 on
        // the right, with -1 the other way round.
        foreach (var (dy, side, sign) in new[] { (-270f, -1, Sign.Tavern), (-196f, 1, Sign.Dungeons), (-122f, -1, Sign.Dealer) })
        {
            ink.Paint(Form.Poly(x - side * 70, y + dy - 30, x + side * 130, y + dy - 30, x + side * 164, y + dy, x + side * 130, y + dy + 30,
                x - side * 70, y + dy + 30), Palette.Pine, Fine);
            GameIcon.On(ink, sign, x + side * 34, y + dy, 52);
        }
    }
}
