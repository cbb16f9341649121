using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>
/// The map of the dungeons, from the coast at its foot to the clouds: five pieces of 1000 x 1040, the lowest first. Twenty-eight places lie along the
/// road, and each has something to recognise it by. Under the shadow the same country looks as if it had been left in the rain.
/// </summary>
internal static class WorldMap
{
    public const int Width = 1000, Height = 1040, Pieces = 5, Places = 28;
    private const float Total = Height * Pieces, Step = 172, First = 230;

    private sealed record Colours(SKColor Sea, SKColor Sand, SKColor Grass, SKColor Wood, SKColor Rock, SKColor Snow, SKColor Leaf, SKColor Road,
        SKColor Ambient, SKColor Light);

    private static readonly Colours Day = new(Palette.Hex(0x62A4AC), Palette.Hex(0xE6CC94), Palette.Hex(0x9CAE58), Palette.Hex(0x6E8E4A),
        Palette.Hex(0xA8988A), Palette.Hex(0xE8ECF0), Palette.Hex(0x5E8246), Palette.Hex(0xE8D09C), Palette.Hex(0x8C8276), Palette.Hex(0xB09068)),
        Shadow = new(Palette.Hex(0x3E4A78), Palette.Hex(0x8A7A94), Palette.Hex(0x5E5A78), Palette.Hex(0x4A4468),
            Palette.Hex(0x6E6280), Palette.Hex(0xA49CC0), Palette.Hex(0x4E4470), Palette.Hex(0xB0A0B8), Palette.Hex(0x6A6690), Palette.Hex(0x7C74B0));

    /// <summary>Where a place is on the whole map, counted from 0 at the coast; y runs down from the top.</summary>
    public static SKPoint PlaceOf(int number) => new(500 + 290 * MathF.Sin(number * 0.95f + 0.4f), Total - First - number * Step);

    public static Picture Piece(int number, bool shadow) => new(Width, Height, () =>
    {
        var colours = shadow ? Shadow : Day;
        float top = Total - (number + 1) * Height;
        return Studio.Background(Width, Height, 70, colours.Ambient, (ink, light) =>
        {
            ink.Canvas.Translate(0, -top);
            Ground(ink, colours);
            Texture(ink, top, colours);
            Road(ink, colours);
            for (int i = Places + 1; i >= -2; i--)
                if (PlaceOf(i).Y is var y && y > top - 260 && y < top + Height + 420)
                    Surround(ink, i, colours, shadow);
            light.Lamp(420, 420, 900, colours.Light, 0.5f);
            light.LookAt(0, top);
            if (shadow)
                for (int i = 0; i < Places; i++)
                {
                    var p = PlaceOf(i);
                    light.Haze(p.X, p.Y, 90, i % 2 == 0 ? Palette.Witch : Palette.Ember, 0.3f);
                }
        }, Width);
    })
    { IsOpaque = true };

    /// <summary>Zones one above the other, each with an uneven edge.</summary>
    private static void Ground(Ink ink, Colours c)
    {
        ink.Fill(Form.Box(-20, -20, 1020, Total + 20), c.Snow);
        foreach (var (height, colour) in new[] { (0.86f, c.Rock), (0.64f, c.Wood), (0.42f, c.Grass), (0.075f, c.Sand), (0.022f, c.Sea) })
        {
            float y = Total * (1 - height);
            var edge = new List<float> { -30, Total + 40, -30, Total + 40 };
            for (float x = -30; x <= 1030; x += 106)
                edge.AddRange([x, y + 44 * MathF.Sin(x / 130 + height * 40) + 24 * MathF.Sin(x / 57)]);
            edge.AddRange([1030, Total + 40, 1030, Total + 40]);
            ink.Paint(Form.Blob([.. edge]), colour, new(4, 0, 9, 0));
        }
        for (int i = 0; i < 16; i++)
            ink.AddStroke(Form.Line(40 + i * 197 % 900, Total - 14 - i * 53 % 70, 90 + i * 197 % 900, Total - 20 - i * 53 % 70, 140 + i * 197 % 900,
                Total - 14 - i * 53 % 70), 6);
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.5f));
    }

    /// <summary>Grass where it grows, stones where it does not.</summary>
    private static void Texture(Ink ink, float top, Colours c)
    {
        float height = 1 - (top + Height / 2f) / Total;
        SKColor ground = height > 0.86f ? c.Snow : height > 0.64f ? c.Rock : height > 0.42f ? c.Wood : c.Grass;
        for (int i = 0; i < 14; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 1000), ink.Dice.Range(top, top + Height), ink.Dice.Range(70, 170), ink.Dice.Range(16, 40))
                .Tufts(i, 40, 6, round: true), Palette.Fade(i % 2 == 0 ? Palette.Lit(ground) : Palette.Shade(ground), 0.22f));
        if (height < 0.64f)
            Plants.Meadow(ink, new(20, top + 10, 980, top + Height), 110, ground, 20, p => p.Y < Total * 0.86f);
        else
            ink.Cuts(new(20, top, 980, top + Height), 26, 40, Palette.Fade(Palette.Shade(ground), 0.5f));
    }

    private static void Road(Ink ink, Colours c)
    {
        var line = Form.Line([.. Enumerable.Range(-1, Places + 2).SelectMany(i => new[] { PlaceOf(i).X, PlaceOf(i).Y + 24 })]);
        ink.Stroke(line, 44, Palette.Fade(Palette.Shade(c.Road), 0.9f), 1, 1);
        ink.Stroke(line, 32, c.Road, 1, 1);
    }

    private static void Surround(Ink ink, int number, Colours c, bool shadow)
    {
        var place = PlaceOf(number);
        var dice = new Dice(number + 50);
        int side = place.X > 500 ? -1 : 1; // there is more room on this side
        float height = 1 - place.Y / Total;
        var kind = shadow ? TreeKind.Dead : height > 0.62f ? TreeKind.Fir : height > 0.4f ? (TreeKind)(number % 2) : TreeKind.Apple;
        for (int i = 0; i < 5; i++)
        {
            float x = i < 2 ? place.X - side * dice.Range(120, 260) : place.X + side * dice.Range(560, 760), y = place.Y + dice.Range(-70, 90);
            if (x is < -20 or > 1020 || height < 0.1f)
                continue;
            if (height > 0.82f)
                Land.Rock(ink, x, y, dice.Range(60, 120), c.Rock, !shadow);
            else
                Plants.Tree(ink, x, y, dice.Range(90, 150), c.Leaf, kind, 0, height > 0.8f);
        }
        if (number is < 0 or >= Places)
            return;
        // Neighbours take turns in standing near the road and far from it.
        float far = place.X + side * (number % 2 == 0 ? 210 : 440);
        using (ink.Posed(far, place.Y + 20, 0, 0.78f))
            Landmark(ink, number, 0, 0, c, shadow);
        ink.Paint(Form.Oval(place.X, place.Y + 26, 78, 30), c.Road, new(5, 8, 4, 0));
    }

    private static void Landmark(Ink ink, int number, float x, float y, Colours c, bool shadow)
    {
        SKColor roof = shadow ? Palette.Hex(0x4A3A60) : new[] { Palette.Hex(0xA8503C), Palette.Hex(0x55708A), Palette.Hex(0x7E8A4E) }[number % 3],
            wall = shadow ? Palette.Hex(0x8A80A0) : Palette.Hex(0xCDB088);
        Tone stone = Palette.Mix(Palette.Stone, c.Rock, 0.5f);
        switch (number % 14)
        {
            case 0:
                Setting.Arch(ink, x, y, 110, 130, Palette.Hex(0x2A2030), stone);
                Setting.Skull(ink, x, y - 150, 66);
                break;
            case 1:
                Land.Crag(ink, Form.Poly(x - 130, y, x - 90, y - 120, x - 10, y - 180, x + 80, y - 110, x + 130, y).Wobble(number, 8, 30), stone,
                    null, 0.5f);
                Setting.Arch(ink, x, y, 70, 76, Palette.Hex(0x2A2030));
                Setting.Crystal(ink, x + 80, y, 80, Palette.Arcane);
                break;
            case 2:
                for (int i = 0; i < 4; i++)
                    ink.Paint(Form.Box(x - 120 + i * 28, y - 40 - i * 36, x + 120 - i * 28, y - i * 36, 3), stone, Large);
                Setting.Arch(ink, x, y - 108, 40, 44, Palette.Hex(0x2A2030));
                break;
            case 3:
                House.Tower(ink, x, y, 90, 170, stone, roof, 0, true);
                break;
            case 4:
                GameIcon.On(ink, Sign.Mushroom, x, y - 80, 190);
                break;
            case 5:
                ink.Paint(Form.Poly(x - 140, y, x, y - 190, x + 140, y), Palette.Mix(Palette.Hex(0xD8B070), c.Rock, shadow ? 0.6f : 0), Large);
                ink.Fill(Form.Poly(x, y - 186, x + 136, y - 3, x + 40, y - 3), Palette.Fade(Palette.Dusk, 0.3f));
                Setting.Arch(ink, x, y, 44, 50, Palette.Hex(0x2A2030));
                break;
            case 6:
                Battlegrounds.Tent(ink, x, y, 200, roof);
                break;
            case 7:
                Land.Crag(ink, Form.Poly(x - 140, y, x - 60, y - 130, x - 24, y - 170, x + 24, y - 170, x + 60, y - 130, x + 140, y)
                    .Wobble(number, 7, 30), Palette.Hex(0x6E5058), null, 0.5f);
                ink.Flames(x, y - 156, 70, 80);
                break;
            case 8:
                foreach (float dx in new[] { -76f, 0, 76 })
                    Halls.Column(ink, x + dx, y, 150, Palette.Mix(Palette.Cream, c.Rock, 0.3f));
                ink.Paint(Form.Poly(x - 130, y - 146, x, y - 210, x + 130, y - 146), Palette.Mix(Palette.Cream, c.Rock, 0.3f), Large);
                break;
            case 9:
                foreach (float dx in new[] { -90f, 90 })
                    House.Tower(ink, x + dx, y, 60, 130, stone, roof, 0, true);
                ink.Masonry(new(new(x - 80, y - 90), new(x + 80, y - 90), new(x + 80, y), new(x - 80, y)), stone, 2, 50, Medium);
                Setting.Arch(ink, x, y, 56, 64, Palette.Hex(0x2A2030));
                break;
            case 10:
                Chest(ink, x, y, 200, true);
                break;
            case 11:
                using (ink.Posed(x, y - 80, 0, 0.27f))
                {
                    using var _ = ink.Posed(-1280, -600);
                    Dungeons.PortalRing(ink, 1280, 600, 330, stone, number % 4 == 3 ? Palette.Ember : Palette.Arcane);
                }
                break;
            case 12:
                Setting.Crystal(ink, x, y, 190, Palette.Hex(0x9AD0F0));
                break;
            default:
                House.Paint(ink, x, y, new(130, 84, wall, roof) { Depth = 60, Lit = true, Stone = 0.3f, Lean = 0.3f, Chimney = true });
                break;
        }
    }

    /// <summary>What shows above the highest piece when one pulls too far.</summary>
    public static Picture Air(bool shadow) => new(Width, Height, () => Studio.Background(Width, Height, 71, Palette.Hex(0x8C8880), (ink, _) =>
    {
        (shadow ? Sky.Night : Sky.Morning).Paint(ink, Height, 5, Width);
        ink.Fill(Form.Box(-20, Height * 0.7f, 1020, 1100), (shadow ? Shadow : Day).Snow);
    }, Width))
    { IsOpaque = true };

    /// <summary>Waves and reeds that lie before the lowest piece.</summary>
    public static Picture Shore(bool shadow) => new(Width, 220, () => Studio.Figure(Width, 220, 72, ink =>
    {
        Tone sea = (shadow ? Shadow : Day).Sea;
        for (int row = 0; row < 3; row++)
        {
            var wave = new List<float> { -20, 260, -20, 260 };
            for (int i = 0; i <= 20; i++)
                wave.AddRange([-20 + i * 52, 80 + row * 44 + (i + row) % 2 * 22]);
            wave.AddRange([1020, 260, 1020, 260]);
            ink.Paint(Form.Blob([.. wave]), sea.Darker(row * 0.3f), new(4, 0, 7, 0));
        }
    }, Width, 0));
}
