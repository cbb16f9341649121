/*
 * Decorates the tavern for an event with transparent pieces, each cut to its own area of the 2560
 * by 1440 room. Contents lists the bundles and their assets, and Find turns such a pair into a
 * picture: it takes the Look of the event and hands it to Pennants, Hanging or Heap. Advent stands
 * apart, with no Look and a wreath for each number of burning candles. Part gives the pieces the
 * same light.
 */
namespace VantorGames.Art.Tavern;

/// <summary>
/// What the house puts up for an event: pennants below the ceiling, things that hang from the chandelier, and a heap of it all beside the
/// tables. Two colours and two signs make each event.
/// </summary>
internal static class Festivities
{
    public const string Folder = "tavern/events/", Advent = Folder + "advent";
    /// <summary>
    /// Both the number of candles on the wreath and the number of wreath pictures.
    /// </summary>
    public const int Candles = 4;

    private sealed record Look(SKColor First, SKColor Second, Sign Main, Sign Other);

    /// <summary>
    /// What a painter draws has to stay inside its area. The pennants hang from 290 to 2280 in one
    /// of 280 to 2290, and the wreath reaches from 1668 to 1948 in one of 1660 to 1956.
    /// </summary>
    private static readonly SKRectI Ceiling = new(280, 196, 2290, 470), Chandelier = new(1040, 250, 1540, 440), Corner = new(280, 880, 640, 1240),
        Mantelpiece = new(1660, 346, 1956, 590);

    /// <summary>
    /// The keys are bundle names without Folder. A new event needs just a line here, for Contents
    /// and Find both read it.
    /// </summary>
    private static readonly Dictionary<string, Look> Looks = new()
    {
        ["anniversary_start"] = new(Palette.Brick, Palette.Ochre, Sign.HallOfFame, Sign.Experience),
        ["anniversary_end"] = new(Palette.Plum, Palette.Ochre, Sign.HallOfFame, Sign.Gem),
        ["xmas_start"] = new(Palette.Fir, Palette.Brick, Sign.Experience, Sign.Bell),
        ["xmas_end"] = new(Palette.Fir, Palette.Linen, Sign.Bell, Sign.Chest),
        ["easter_start"] = new(Palette.Leaf, Palette.Rose, Sign.Egg, Sign.Pet),
        ["easter_end"] = new(Palette.Ochre, Palette.Sky, Sign.Egg, Sign.Fruit),
        ["halloween"] = new(Palette.Pumpkin, Palette.Plum, Sign.Witch, Sign.Soul),
        ["oktoberfest"] = new(Palette.Denim, Palette.Linen, Sign.Tavern, Sign.Fruit),
        ["serverstart"] = new(Palette.Royal, Palette.Ochre, Sign.World, Sign.Flag),
        ["stpatrick"] = new(Palette.Leaf, Palette.Linen, Sign.Luck, Sign.Gold),
        ["laborday"] = new(Palette.Brick, Palette.Slate, Sign.Hammer, Sign.Workshop),
        ["generic"] = new(Palette.Wine, Palette.Ochre, Sign.Town, Sign.Experience),
        ["blackfriday"] = new(Palette.Soot, Palette.Ochre, Sign.Dealer, Sign.Mushroom),
        ["casino"] = new(Palette.Brick, Palette.Soot, Sign.Dice, Sign.LuckyCoin),
        ["wintersale"] = new(Palette.Sky, Palette.Linen, Sign.Dealer, Sign.Gold),
        ["summersale"] = new(Palette.Ochre, Palette.Teal, Sign.Dealer, Sign.Fruit),
        ["newyear"] = new(Palette.Royal, Palette.Ochre, Sign.Clock, Sign.Experience),
        ["pentecost"] = new(Palette.Linen, Palette.Leaf, Sign.Portal, Sign.Honour),
        ["blackfridayspeed"] = new(Palette.Soot, Palette.Teal, Sign.Speed, Sign.Mushroom),
        ["octoberld_start"] = new(Palette.Plum, Palette.Pumpkin, Sign.Portal, Sign.Key),
        ["octoberld_end"] = new(Palette.Pumpkin, Palette.Soot, Sign.Chest, Sign.Tavern),
        ["summergt_end"] = new(Palette.Teal, Palette.Ochre, Sign.Tournament, Sign.HallOfFame),
        ["fallgt_start"] = new(Palette.Clay, Palette.Moss, Sign.Tournament, Sign.Ticket),
        ["springgt_start"] = new(Palette.Leaf, Palette.Sky, Sign.Tournament, Sign.Ticket),
        ["valentinesday"] = new(Palette.Rose, Palette.Wine, Sign.Life, Sign.Mail),
        ["valentinesblessing"] = new(Palette.Wine, Palette.Linen, Sign.Life, Sign.Honour),
        ["event100"] = new(Palette.Royal, Palette.Brick, Sign.Level, Sign.Experience),
        ["event101"] = new(Palette.Teal, Palette.Linen, Sign.Gem, Sign.Splinter),
        ["event102"] = new(Palette.Moss, Palette.Ochre, Sign.Pet, Sign.Fruit), ["event103"] = new(Palette.Plum, Palette.Sky, Sign.Mirror, Sign.Album),
        ["event104"] = new(Palette.Clay, Palette.Linen, Sign.Catapult, Sign.Flag),
        ["event105"] = new(Palette.Denim, Palette.Pumpkin, Sign.Wheel, Sign.LuckyCoin),
        ["speed01"] = new(Palette.Brick, Palette.Teal, Sign.Speed, Sign.Clock),
        ["speed02"] = new(Palette.Ochre, Palette.Royal, Sign.Speed, Sign.Hourglass),
        ["barkeepersummer"] = new(Palette.Sky, Palette.Ochre, Sign.Fruit, Sign.Tavern)
    };

    /// <summary>
    /// These three names must match the cases in Find.
    /// </summary>
    public static IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        [.. Looks.Keys.Select(name => (Folder + name, (IEnumerable<string>)["back", "front", "candeholder"])), (Advent, Enumerable.Range(0, Candles)
            .Select(i => $"wreath/{i}"))];

    public static Picture? Find(string bundle, string name)
    {
        // Advent has no entry in Looks, so it is dealt with first. The last digit counts from
        // zero: "wreath/0" lights one candle, "wreath/3" all four. A single character is read, so
        // the numbers must stay below ten.
        if (bundle == Advent)
            return Part(Mantelpiece, ink => Wreath(ink, name[^1] - '0' + 1));
        // The bundle must start with Folder, since that many characters are cut off unseen, and a
        // shorter name throws. An unknown event or asset gives null.
        return !Looks.TryGetValue(bundle[Folder.Length..], out var look) ? null : name switch
        {
            "back" => Part(Ceiling, ink => Pennants(ink, look)),
            "candeholder" => Part(Chandelier, ink => Hanging(ink, look)),
            "front" => Part(Corner, ink => Heap(ink, look)),
            _ => null
        };
    }

    private static Picture Part(SKRectI area, Action<Ink> paint) =>
        Picture.Part(area, 2560, 1440, () => Studio.Layer(area, area.Left, Palette.Hex(0x6A6080), paint, light =>
    {
        // The lamps are placed in the room and not in the area, so every piece is lit from the
        // same spots.
        light.Lamp(1290, 300, 900, Palette.Hex(0xC08448), 0.6f);
        light.Lamp(560, 800, 800, Palette.Hex(0xB06C3C), 0.6f);
        light.Lamp(1808, 560, 420, Palette.Hex(0xB06C3C), 0.6f);
    }));

    private static void Pennants(Ink ink, Look look)
    {
        Finish line = new(4, 9, 3, 0);
        const float Bar = 1050, Dip = 0.24f;
        // Beyond the bar it bears no signs, for there are the chandelier, the fish and the calendar. Over the fish it hangs higher.
        float[] nails = [290, 700, 1050, 1530, 1730, 1930, 2280];
        for (int bay = 0; bay < nails.Length - 1; bay++)
        {
            // At follows a parabola: 4 * u * (1 - u) is 0 at both nails and 1 halfway. The dip
            // grows with the bay, 48 for a width of 200 and 115 for 480.
            float left = nails[bay], width = nails[bay + 1] - left;
            SKPoint At(float u) => new(left + width * u, 214 + width * Dip * 4 * u * (1 - u));
            ink.Stroke(Form.Line(left, 214, left + width * 0.25f, At(0.25f).Y, left + width * 0.5f, At(0.5f).Y, left + width * 0.75f, At(0.75f).Y,
                left + width, 214), 5, null, 1, 1);
            // About one pennant for every 66, rounded down: 6 in a bay of 410, 3 in one of 200.
            // Each fills the middle 0.8 of its share, which leaves a gap to the next.
            int count = (int)(width / 66);
            for (int i = 0; i < count; i++)
            {
                SKPoint a = At((i + 0.1f) / count), b = At((i + 0.9f) / count);
                ink.Paint(Form.Poly(a.X, a.Y, b.X, b.Y, (a.X + b.X) / 2 + 3, (a.Y + b.Y) / 2 + 68), i % 2 == 0 ? look.First : look.Second, line);
            }
            // Only the first two bays start before 1050, so the main sign hangs in the first and
            // the other in the second.
            if (left < Bar)
                GameIcon.On(ink, bay % 2 == 0 ? look.Main : look.Other, left + width / 2, At(0.5f).Y + 60, 104);
        }
    }

    private static void Hanging(Ink ink, Look look)
    {
        for (int i = 0; i < 5; i++)
        {
            // The heights are 334, 376, 350, 376 and 334, the same on both sides of the middle one
            // at 1290.
            float x = 1110 + i * 90, y = 350 + i % 2 * 34 - Math.Abs(i - 2) * 8;
            ink.Stroke(Form.Line(x, 256, x, y), 4, null, 1, 1);
            GameIcon.On(ink, i % 2 == 0 ? look.Main : look.Other, x, y, 70);
        }
    }

    /// <summary>A barrel full of it, with more beside.</summary>
    private static void Heap(Ink ink, Look look)
    {
        Props.Barrel(ink, 420, 1206, 190, 176, Palette.Oak);
        foreach (var (x, y, size, sign) in new[] { (382f, 996f, 96f, look.Other), (458f, 1002f, 92f, look.Main) })
            GameIcon.On(ink, sign, x, y, size);
        // As wide as the barrel, 190 around 420, and painted over it as a sash. The main sign goes
        // on top.
        ink.Paint(Form.Blob(326, 1090, 326, 1090, 420, 1104, 514, 1090, 514, 1090, 514, 1134, 514, 1134, 420, 1148, 326, 1134, 326, 1134), look.First,
            new(4, 9, 3, 0));
        GameIcon.On(ink, look.Main, 420, 1122, 84);
    }

    /// <summary>One candle more for every Sunday.</summary>
    private static void Wreath(Ink ink, int lit)
    {
        const float X = 1808, Y = 536;
        // The candles come before the green, which then hides their feet. The outer two stand 10
        // higher, as the ring is seen at a slant. They are lit from the left.
        for (int i = 0; i < Candles; i++)
            Props.Candle(ink, X - 84 + i * 56, Y - 8 + (i is 0 or 3 ? -4 : 6), 106, i < lit);
        for (int i = 0; i < 30; i++)
        {
            // Thirty tufts, 12 degrees apart, on an oval of 118 by 24.
            float turn = i * MathF.Tau / 30, x = X + 118 * MathF.Cos(turn), y = Y + 24 * MathF.Sin(turn);
            ink.Paint(Form.Oval(x, y, 22, 17, 0.2f).Tufts(i, 12, 5), i % 3 == 0 ? Palette.Leaf : Palette.Fir, new(3, 7, 2, 0));
        }
        // The berries follow the front of the ring: 20 below its centre in the middle, 11 at the
        // ends.
        for (int i = 0; i < 7; i++)
            ink.Rivet(X - 96 + i * 32, Y + 20 - Math.Abs(i - 3) * 3, 9, Palette.Brick);
    }
}
