/*
 * Keeps what is special about each numbered monster and hands it out through Roles.Of, which looks
 * the number up in ByNumber and makes a plain Role for one that is not listed. A Role also works
 * out its Temper: learned goes before boss, bosses are sly at multiples of three (45) and scowl
 * otherwise (25), and the rest cycle through the values below Temper.Learned. Number / 30 is a
 * whole division that shifts this cycle by one after every thirty numbers. Tempers that take turns
 * must therefore stand before Learned in the enum, with values from zero up.
 */
using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Monsters.Hats;

namespace VantorGames.Art.Monsters;

/// <summary>What tells a monster's name: the thing beside it, its hat, and another body where the usual one does not fit.</summary>
internal sealed record Role(int Number, Action<Ink>? Prop = null, Action<Ink>? Hat = null, Body? Body = null, int Heads = 3, bool IsBoss = false,
    bool IsLearned = false)
{
    /// <summary>Other colours than its number gives it, where a neighbour has the same body.</summary>
    public int? Variant { get; init; }

    /// <summary>Tempers take turns by the number, so that neighbours never make the same face.</summary>
    public Temper Temper => IsLearned ? Temper.Learned
        : IsBoss ? Number % 3 == 0 ? Temper.Sly : Temper.Scowling
        : (Temper)((Number + Number / 30) % (int)Temper.Learned);
}

/// <summary>The roles of all monsters, by the numbers of their names.</summary>
internal static partial class Roles
{
    /// <summary>Those who are met on quests and in the first dungeons, where the name asks for more than the body shows.</summary>
    private static readonly Role[] Wilds =
    [
        new(1, Candlestick), new(4, Hat: PlumedHelm), new(5, Flowers), new(7, Signpost), new(10, Clock, TopHat), new(11, Wool, Bonnet),
        new(17, Tombstone, Bowler), new(21, Coffin, TopHat), new(22, Moneybag), new(24, Trophy), new(25, Column, Headcloth, IsBoss: true),
        new(27, Hat: Bowler),
        new(29, Logs, Nightcap), new(31, Spyglass), new(36, Anchor, Bicorne), new(37, Crystals), new(41, Pickaxe, PitHelmet), new(42, Roast),
        new(43, Anchor), new(44, Bomb, HornedHelm), new(45, Hat: Crown, IsBoss: true), new(46, Roast), new(47, Hourglass), new(48, Teacup, Tiara),
        new(49, Lantern, Bonnet), new(50, Candlestick), new(51, Lute, Bow), new(52, Cauldron), new(53, Flowers), new(54, Barrel), new(55, Ladder),
        new(56, Moneybag, Beret), new(57, Coffin, Cap), new(58, Moneybag, Tiara), new(59, Broom), new(60, Mug, HornedHelm), new(61, Lantern),
        new(62, Key), new(63, Pickaxe, PitHelmet), new(64, Bucket, Bowler), new(65, Mirror, Tiara), new(66, Books), new(67, Tombstone, TopHat),
        new(68, Cog, PitHelmet), new(69, Lantern), new(70, Barrel, Toque), new(71, Lens), new(72, Column), new(73, Crystals, Tiara),
        new(74, Wool, Bonnet), new(75, Banner), new(76, Barrel, Cap), new(77, Pickaxe), new(78, Teacup), new(79, Flowers, Bow),
        new(80, Bonfire, PlumedHelm), new(110, Roast, Toque), new(111, Lantern, Bowler), new(112, Mirror, Bow), new(113, Teacup, TopHat),
        new(114, Bonfire, Toque), new(115, Umbrella), new(116, Flowers), new(117, Moneybag), new(118, Mug, Fez), new(119, Tombstone, Bonnet),
        new(120, Wool, Bonnet), new(121, Potion, Bonnet), new(122, Apple, Bow), new(123, Books, Mitre), new(124, Scroll, Beret),
        new(125, Balance), new(126, Clock, Nightcap), new(127, Potion, Turban), new(128, Apple, Bowler), new(129, Flowers, Bonnet),
        new(130, Broom, TopHat), new(131, Padlock, Fez), new(132, Teddy), new(133, Signpost, Cap), new(134, Laundry, Turban), new(135, Hourglass),
        new(136, Anchor, Cap), new(137, Bomb, Cap), new(138, Bucket), new(139, Roast, Toque), new(140, Spyglass, Cap), new(141, Weight, Laurel),
        new(142, Teacup, Body: Larder.Chilli), new(143, Mug), new(144, Tombstone), new(145, Lute, Tiara), new(146, Column, Headcloth),
        new(147, Present),
        new(148, Broom, Nightcap), new(149, Present, Turban), new(150, Clock), new(151, Roast), new(152, Barrel), new(153, Teacup),
        new(154, Ladder), new(155, Moneybag), new(156, Egg, Crown), new(157, Books), new(158, Bucket), new(159, Hourglass), new(160, Mirror),
        new(161, Door), new(162, Umbrella), new(163, Drum), new(164, Cauldron), new(165, Moneybag, Bonnet), new(166, Balance),
        new(167, Candlestick), new(168, Wool), new(169, Balloons), new(170, Flowers), new(171, Bonfire), new(172, Bucket, Cap),
        new(173, Signpost), new(174, Teddy, Nightcap), new(175, Present, Cap), new(176, Scroll), new(177, Barrel),
        new(178, Logs, Body: Wildlife.Bird(Palette.Slate, Palette.Brick, isHooked: false)),
        new(179, Cog, Body: Wildlife.Squirrel), new(180, Lantern), new(181, Column, Headcloth, Wildlife.Lion),
        new(182, Apple, Body: Wildlife.Caterpillar), new(183, Anchor, Headband),
        new(184, Body: Wildlife.Salamander), new(185, Weight), new(186, Lantern), new(187, Books, Wig), new(188, Laundry),
        new(189, Wool), new(190, Cauldron),
        new(191, Barrel, Bicorne, Wildlife.Bird(Palette.Teal, Palette.Brick, isHooked: true)), new(192, Logs, Crown)
    ];

    /// <summary>
    /// Joins the lists into one table when the class is first used. Numbers must be unique across
    /// all of them, because ToDictionary throws on a repeated key and the class would then fail to
    /// initialise. Static fields are set from top to bottom, so Wilds has to stay above this field
    /// or it would still be null here. Only the Warlords are marked as bosses in this step, on
    /// copies that keep their other values; entries of the other lists carry the flag themselves,
    /// as 25 and 45 do.
    /// </summary>
    private static readonly Dictionary<int, Role> ByNumber =
        new[] { Wilds, [.. Warlords.Select(role => role with { IsBoss = true })], Troupes, Tower, Demons, Courts, Legends, Holidays, Brood }
            .SelectMany(roles => roles).ToDictionary(role => role.Number);

    /// <summary>A monster that is not listed plays itself.</summary>
    public static Role Of(int number) => ByNumber.GetValueOrDefault(number) ?? new(number);

    /// <summary>
    /// Shortens entries that have a body of their own. Mind the order: the hat comes before the
    /// prop here, while Role takes the prop first. Both are Action&lt;Ink&gt;, so the compiler
    /// accepts them swapped. Cast(199, …, Mitre, Bell) wears the mitre and has the bell beside it;
    /// new(200, Banner, Bicorne) has the banner beside it. Heads keeps its default of 3.
    /// </summary>
    private static Role Cast(int number, Body body, Action<Ink>? hat = null, Action<Ink>? prop = null) => new(number, prop, hat, body);
    /// <summary>
    /// Takes the same order as Cast but sets IsBoss itself, for lists that ByNumber joins without
    /// marking them.
    /// </summary>
    private static Role Boss(int number, Body body, Action<Ink>? hat = null, Action<Ink>? prop = null) => new(number, prop, hat, body, IsBoss: true);
}
