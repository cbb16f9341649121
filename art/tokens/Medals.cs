using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The medals of achievements, by their numbers.</summary>
internal static class Medals
{
    private const int Achievements = 103;

    /// <summary>What each deed was about, from the first on.</summary>
    private static readonly Sign[] Deeds =
    [
        Sign.Speed, Sign.Guild, Sign.Tournament, Sign.Constitution, Sign.Fortress, Sign.Defend, Sign.Portal, Sign.Soul, Sign.Evasion, Sign.Mushroom,
        Sign.Search, Sign.Cups, Sign.Armour, Sign.Arena, Sign.Gold, Sign.Guard, Sign.Stable,
        Sign.Egg, Sign.Pet, Sign.Fruit, Sign.Wheel, Sign.Honour, Sign.HallOfFame, Sign.Tournament, Sign.Level, Sign.Level, Sign.Metal, Sign.Tavern,
        Sign.Calendar, Sign.Clock, Sign.Tournament, Sign.Strength, Sign.Friend, Sign.Hammer,
        Sign.Attack, Sign.World, Sign.Mirror, Sign.Level, Sign.Soul, Sign.Hourglass, Sign.Mirror, Sign.Toilet, Sign.Friend, Sign.LuckyCoin,
        Sign.Workshop, Sign.Armour, Sign.Gem, Sign.Witch, Sign.Chat, Sign.Pet, Sign.Hammer,
        Sign.Stone, Sign.Lock, Sign.Gold, Sign.Soul, Sign.Lure, Sign.Lure, Sign.Bell, Sign.Wizard, Sign.Portal, Sign.Album, Sign.Town,
        Sign.HallOfFame, Sign.Raid, Sign.Dungeons, Sign.Pet, Sign.Evasion, Sign.Wheel,
        Sign.World, Sign.Dealer, Sign.Bard, Sign.Sound, Sign.Bard, Sign.World, Sign.Sound, Sign.Bard, Sign.Bin, Sign.Fruit, Sign.Tavern, Sign.Clock,
        Sign.Fortress, Sign.Soul, Sign.Dice, Sign.Backpack, Sign.Portal,
        Sign.Dungeons, Sign.Hero, Sign.Splinter, Sign.Metal, Sign.Chest, Sign.Intelligence, Sign.Tavern, Sign.Bell, Sign.Raid, Sign.Defend,
        Sign.Speed, Sign.Warning, Sign.Critical, Sign.Assassin, Sign.Sound, Sign.Chat, Sign.Search,
        Sign.Evasion
    ];
    private static readonly SKColor[] Enamels =
    [
        Palette.Hex(0x8A3A40), Palette.Hex(0x3E5E8A), Palette.Hex(0x4E7A4E), Palette.Hex(0x7A5A90), Palette.Hex(0xB8843A), Palette.Hex(0x3E7E7A)
    ];

    public static void Medal(Ink ink, int number)
    {
        Disc(ink, Enamels[number % Enamels.Length], (number / 35 % 3) switch { 0 => Palette.Bronze, 1 => Palette.Silver, _ => Palette.Gold });
        GameIcon.On(ink, Deeds[(number - 1) % Deeds.Length], 64, 64, 72);
    }

    public static readonly Dictionary<string, Picture> Small = Enumerable.Range(1, Achievements)
        .ToDictionary(number => number.ToString("ach_000", CultureInfo.InvariantCulture), number => Large(number, 192));

    /// <summary>"achievements/ach_icon_007" holds one large medal with ribbons.</summary>
    public static Picture Large(int number, int size = 320) => Painted(size, ink =>
    {
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Poly(64 + s * 8, 84, 64 + s * 40, 76, 64 + s * 46, 124, 64 + s * 28, 112, 64 + s * 14, 126),
                Enamels[number % Enamels.Length], Token.Large);
        using var _ = ink.Posed(64, 56, 0, 0.86f);
        using var centre = ink.Posed(-64, -64);
        Medal(ink, number);
    });
}
