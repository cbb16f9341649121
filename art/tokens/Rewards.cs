/*
 * Draws awards of several kinds and keeps most of them in tables by key: small medals, snacks,
 * daily chests and ranking pieces. Medal is shared by the small table and by Large, which shrinks
 * it and sets it over ribbons. Chest and Snack each build a family of pictures from a sign and a
 * colour. Numbers choose sign, enamel, metal and shape by division and remainder, so changing the
 * length of a list changes which pictures come out.
 */
using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What is awarded for deeds: medals for achievements by their numbers, chests, trophies and provisions of the tournament.</summary>
internal static class Rewards
{
    /// <summary>
    /// Equals the number of entries in Deeds. With a higher count Medal would begin again at the
    /// first sign.
    /// </summary>
    private const int Achievements = 103;

    /// <summary>What each deed was about, from the first on.</summary>
    private static readonly Sign[] Deeds =
    [
        Sign.Speed, Sign.Guild, Sign.Tournament, Sign.Constitution, Sign.Fortress, Sign.Defend, Sign.Portal, Sign.Soul, Sign.Evasion, Sign.Mushroom, Sign.Search, Sign.Cups, Sign.Armour, Sign.Arena, Sign.Gold, Sign.Guard, Sign.Stable,
        Sign.Egg, Sign.Pet, Sign.Fruit, Sign.Wheel, Sign.Honour, Sign.HallOfFame, Sign.Tournament, Sign.Level, Sign.Level, Sign.Metal, Sign.Tavern, Sign.Calendar, Sign.Clock, Sign.Tournament, Sign.Strength, Sign.Friend, Sign.Hammer,
        Sign.Attack, Sign.World, Sign.Mirror, Sign.Level, Sign.Soul, Sign.Hourglass, Sign.Mirror, Sign.Toilet, Sign.Friend, Sign.LuckyCoin, Sign.Workshop, Sign.Armour, Sign.Gem, Sign.Witch, Sign.Chat, Sign.Pet, Sign.Hammer,
        Sign.Stone, Sign.Lock, Sign.Gold, Sign.Soul, Sign.Lure, Sign.Lure, Sign.Bell, Sign.Wizard, Sign.Portal, Sign.Album, Sign.Town, Sign.HallOfFame, Sign.Raid, Sign.Dungeons, Sign.Pet, Sign.Evasion, Sign.Wheel,
        Sign.World, Sign.Dealer, Sign.Bard, Sign.Sound, Sign.Bard, Sign.World, Sign.Sound, Sign.Bard, Sign.Bin, Sign.Fruit, Sign.Tavern, Sign.Clock, Sign.Fortress, Sign.Soul, Sign.Dice, Sign.Backpack, Sign.Portal,
        Sign.Dungeons, Sign.Hero, Sign.Splinter, Sign.Metal, Sign.Chest, Sign.Intelligence, Sign.Tavern, Sign.Bell, Sign.Raid, Sign.Defend, Sign.Speed, Sign.Warning, Sign.Critical, Sign.Assassin, Sign.Sound, Sign.Chat, Sign.Search,
        Sign.Evasion
    ];
    /// <summary>
    /// Six colours in turn: medals 6, 12 and 18 all take the first one. Large uses the same
    /// remainder, so ribbons match the disc.
    /// </summary>
    private static readonly SKColor[] Enamels = [Palette.Hex(0x8A3A40), Palette.Hex(0x3E5E8A), Palette.Hex(0x4E7A4E), Palette.Hex(0x7A5A90), Palette.Hex(0xB8843A), Palette.Hex(0x3E7E7A)];

    /// <summary>
    /// Numbers start at 1, as 0 would lead to index -1. The metal changes every 35 numbers: 1 to 34
    /// are bronze, 35 to 69 silver, 70 to 103 gold. Number 7, for example, is a bronze medal with
    /// the portal on the second enamel.
    /// </summary>
    public static void Medal(Ink ink, int number)
    {
        Disc(ink, Enamels[number % Enamels.Length], (number / 35 % 3) switch { 0 => Palette.Bronze, 1 => Palette.Silver, _ => Palette.Gold });
        GameIcon.On(ink, Deeds[(number - 1) % Deeds.Length], 64, 64, 72);
    }

    /// <summary>
    /// Keys are padded to three digits, from "ach_001" to "ach_103".
    /// </summary>
    public static readonly Dictionary<string, Picture> Small = Enumerable.Range(1, Achievements).ToDictionary(number => number.ToString("ach_000", CultureInfo.InvariantCulture), number => Painted(96, ink => Medal(ink, number)));

    /// <summary>"achievements/ach_icon_007" holds one large medal with ribbons.</summary>
    public static Picture Large(int number) => Painted(320, ink =>
    {
        // The sign of s mirrors the ribbon about x = 64. Ribbons come before the medal so that it
        // covers their upper ends.
        foreach (int s in new[] { -1, 1 }) ink.Paint(Form.Poly(64 + s * 8, 84, 64 + s * 40, 76, 64 + s * 46, 124, 64 + s * 28, 112, 64 + s * 14, 126), Enamels[number % Enamels.Length], Token.Large);
        // The two poses work together: the inner one moves the medal's centre from (64, 64) to the
        // origin, the outer one shrinks it to 0.86 and sets it down at (64, 56). Both must stay
        // open until Medal has drawn, and the underscore is a real variable that keeps the outer
        // one so.
        using var _ = ink.Posed(64, 56, 0, 0.86f);
        using var centre = ink.Posed(-64, -64);
        Medal(ink, number);
    });

    private static Picture Chest(Sign sign, Tone lid) => Painted(260, ink =>
    {
        ink.Paint(Form.Box(8, 52, 120, 116, 5), Palette.Oak, Token.Large); ink.Paint(Form.Blob(6, 58, 6, 58, 14, 24, 64, 12, 114, 24, 122, 58, 122, 58), lid, Token.Large);
        // The bands run from y 20 to 115, over lid and body alike, so they have to follow both;
        // the round plate then covers the seam.
        foreach (float x in new[] { 24f, 104 }) ink.Paint(Form.Box(x - 7, 20, x + 7, 115, 3), Palette.Brass, Medium);
        ink.Paint(Form.Oval(64, 72, 29, 29), Palette.Brass, Medium); GameIcon.On(ink, sign, 64, 72, 42);
    });

    /// <summary>Sweets and other things that make one stronger for a while.</summary>
    private static readonly (Sign Sign, SKColor Wrapper)[] Snacks =
    [
        (Sign.Fruit, Palette.Hex(0x7A4030)), (Sign.Dexterity, Palette.Hex(0x4E8A72)), (Sign.Speed, Palette.Hex(0xD8B83A)), (Sign.Damage, Palette.Hex(0x78B0D0)), (Sign.Experience, Palette.Hex(0xC87AA8)), (Sign.Dexterity, Palette.Hex(0x8AC8A0)), (Sign.Tavern, Palette.Hex(0xC8984A)),
        (Sign.Friend, Palette.Hex(0xA0603A)), (Sign.Luck, Palette.Hex(0xE0B468)), (Sign.Strength, Palette.Hex(0x4E7A3E)), (Sign.Stone, Palette.Hex(0x9A948C)), (Sign.Constitution, Palette.Hex(0xB08A4A)), (Sign.Gold, Palette.Hex(0x6A3E2A)), (Sign.Life, Palette.Hex(0xC87A70))
    ];

    /// <summary>
    /// Sign and wrapper go by the remainder of 14, the shape by that of 4. Number 5 is thus a sweet
    /// with twisted ends in the sixth wrapper, and neighbours never share a shape.
    /// </summary>
    private static void Snack(Ink ink, int number)
    {
        var (sign, colour) = Snacks[number % Snacks.Length];
        switch (number % 4)
        {
            case 0: // a bar that has been begun
                // The brown end starts at x 20 and covers the wrapper's edge at 30, so it looks
                // torn open there. The folds fall at x -44, -18 and 8, with the sign over them.
                using (ink.Posed(64, 64, -24)) { ink.Paint(Form.Box(-54, -26, 30, 26, 5), colour, Token.Large); ink.Paint(Form.Poly(20, -30, 60, -26, 50, -10, 60, 6, 48, 28, 20, 30), Palette.Hex(0x5A3424), Token.Large); for (int i = 0; i < 3; i++) ink.Stroke(Form.Line(-44 + i * 26, -24, -44 + i * 26, 24), 3, Palette.Fade(Palette.Ink, 0.4f), 1, 1); GameIcon.On(ink, sign, -14, 0, 42); }
                break;
            // The twisted ends begin 32 from the middle, under the oval's half width of 39, so no
            // gap shows.
            case 1: foreach (int s in new[] { -1, 1 }) ink.Paint(Form.Poly(64 + s * 32, 64, 64 + s * 62, 36, 64 + s * 54, 64, 64 + s * 62, 92), ((Tone)colour).Darker(0.2f), Token.Large); ink.Paint(Form.Oval(64, 64, 39, 36), colour, Token.Large); GameIcon.On(ink, sign, 64, 64, 48); break;
            // Nine dots, 0.7 radians apart, make 6.3 and so almost exactly close the circle.
            case 2: ink.Paint(Form.Oval(64, 66, 53, 50).Wobble(number, 4, 20), colour, Token.Large); for (int i = 0; i < 9; i++) { var (s, c) = MathF.SinCos(i * 0.7f); ink.Fill(Form.Oval(64 + c * 42, 66 + s * 40, 4.4f, 4), Palette.Fade(Palette.Cream, 0.8f)); } GameIcon.On(ink, sign, 64, 66, 54); break;
            // The lid reaches 6 further out than the jar on either side and overlaps its top.
            default: ink.Paint(Form.Box(30, 34, 98, 122, 8), colour, Token.Large); ink.Paint(Form.Box(24, 18, 104, 42, 6), Palette.Steel, Token.Large); ink.Paint(Form.Box(34, 56, 94, 108, 4), Palette.Cream, Tiny); GameIcon.On(ink, sign, 64, 82, 46); break;
        }
    }

    /// <summary>
    /// Reads the length of Snacks while static fields are being set, so Snacks must stay above it.
    /// Keys run from "snacks/00" to "snacks/13".
    /// </summary>
    public static readonly Dictionary<string, Picture> Provisions = Enumerable.Range(0, Snacks.Length).ToDictionary(i => $"snacks/{i:00}", i => Painted(160, ink => Snack(ink, i)));

    public static readonly Dictionary<string, Picture> Daily = new() { ["daily_reward/0"] = Chest(Sign.Gold, Palette.Gold), ["daily_reward/1"] = Chest(Sign.Fortress, Palette.Stone), ["daily_reward/2"] = Chest(Sign.Smithy, Palette.Iron) };

    /// <summary>
    /// Each of five brackets gives a background and a star, then the banner and the lock are added:
    /// twelve entries. Keys count from 0 but the star shows i + 1, so "ranking_icon/0" reads "1".
    /// </summary>
    public static readonly Dictionary<string, Picture> Ranking = Enumerable.Range(0, 5).SelectMany(i => new[]
    {
        ($"ranking_bracket_bg/{i}", new Picture(900, 120, () => Studio.Figure(900, 120, i, ink => { ink.Paint(Form.Box(8, 8, 892, 112, 14), Brackets[i], new(5, 12, 5, 0)); ink.Contour(Form.Box(20, 20, 880, 100, 8), 3, Palette.Fade(Palette.Cream, 0.5f)); }, 900, 4)) { Edges = new(60, 50, 60, 50) }),
        ($"ranking_icon/{i}", Painted(140, ink => { Star(ink, 64, 64, 60, Brackets[i], Token.Large, 8, 0.72f); Lettering.Caption(ink, $"{i + 1}", 64, 88, 66, Palette.Cream); }))
    }).Append(("ranking_final_banner", new Picture(900, 220, () => Studio.Figure(900, 220, 7, ink => { ink.Paint(Form.Poly(10, 60, 890, 60, 840, 120, 890, 190, 10, 190, 60, 120), Palette.Wine, new(6, 20, 6, 0)); GameIcon.On(ink, Sign.Tournament, 450, 100, 180); }, 900, 5))))
        .Append(("rank_icon_no_reward", Plain(Sign.Lock, 140))).ToDictionary(part => part.Item1, part => part.Item2);

    /// <summary>
    /// Builds a new array at each read, so its place among the static fields does not matter. It
    /// needs one colour for each of the five brackets in Ranking.
    /// </summary>
    private static SKColor[] Brackets => [Palette.Gold, Palette.Silver, Palette.Bronze, Palette.Hex(0x5E8A9A), Palette.Hex(0x7A6A5C)];
}
