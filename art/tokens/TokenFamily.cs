/*
 * Answers requests for small pictures by bundle and asset name. The table is built once, by a
 * static initialiser, from dictionaries that other token classes provide and from the private
 * helpers here. Contents lists the names in that table and Find looks a picture up in it; large
 * achievement medals go another way, since their number is part of the bundle name. The names are
 * the keys that Find compares, so a changed spelling is a changed request.
 */
using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>
/// Small pictures that screens know by names of their own: prizes, runes, events, ranks. Most are signs, alone, in heaps or on a ground.
/// </summary>
internal sealed class TokenFamily : IFamily
{
    private const string Achievement = "achievements/ach_icon_";
    /// <summary>
    /// Number of the first fruit's item; the others follow in the order of Fruits, so apple at
    /// index 2 is itm16_33_1.
    /// </summary>
    private const int FirstFruit = 31;

    private static readonly Sign[] Callings =
    [
        Sign.Warrior, Sign.Wizard, Sign.Scout, Sign.Assassin, Sign.BattleMage, Sign.Berserker, Sign.DemonHunter, Sign.Druid, Sign.Bard
    ];
    /// <summary>
    /// Matches Callings by position: PlayerIcons gives ClassNames[i] the sign Callings[i], so index
    /// 1 joins mage to Sign.Wizard. Change both together.
    /// </summary>
    private static readonly string[] ClassNames = ["warrior", "mage", "scout", "assassin", "battlemage", "berserker", "demonhunter", "druid", "bard"];
    private static readonly string[] Fruits = ["blackberry", "lemon", "apple", "strawberry", "plum"];
    private static readonly string[] Attributes = ["strength", "dexterity", "intelligence", "constitution", "luck"],
        Sizes = ["small", "medium", "big"];

    /// <summary>
    /// Must stay below the arrays above, because static fields are set in text order and the
    /// helpers called here read them. An entry written twice with an indexer silently replaces the
    /// first, but the lists joined for icons go through a dictionary constructor that throws on a
    /// repeated name, which would make the whole type fail to initialise.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Picture>> Bundles = new()
    {
        ["runesprites"] = RuneStones.All, ["eventicons"] = EventIcons.All, ["flagsprites"] = Flags.All, ["elemental"] = Elements.All,
        ["icons"] = new(Emotes.All.Concat(Spinning.CoinSides).Concat(Tournament.TournamentFamily.Icons).Concat(RuneStones.InTexts)
            .Concat(Gems("symbol_gem"))
            .Concat(Fruits.Select((fruit, i) => KeyValuePair.Create($"symbol_fruit_{fruit}", Item($"itm16_{FirstFruit + i}_1", 128))))),
        ["gems"] = Gems("gem_"),
        ["wheel/wheelsprites"] = new()
        {
            ["gold_small"] = Heap(Sign.Gold, 2), ["gold_large"] = Heap(Sign.Gold, 6), ["wood_small"] = Heap(Sign.Wood, 1),
            ["wood_large"] = Heap(Sign.Wood, 3), ["stone_small"] = Heap(Sign.Stone, 1), ["stone_large"] = Heap(Sign.Stone, 4),
            ["xp_small"] = Heap(Sign.Experience, 1), ["xp_large"] = Heap(Sign.Experience, 3), ["crystal"] = Heap(Sign.Splinter, 2),
            ["souls"] = Heap(Sign.Soul, 3), ["fruits"] = Heap(Sign.Fruit, 3), ["item"] = Heap(Sign.Chest, 1), ["mushroom"] = Heap(Sign.Mushroom, 1)
        },
        ["dealer/specialoffericons"] = Offers(),
        ["playericonsprites"] = PlayerIcons(),
        ["guildsprites"] = GuildIcons(),
        ["toolsprites"] = FortressTokens.Tools,
        ["fortresssprites"] = FortressTokens.Troops, ["petunlocksprites"] = PetTokens.Eggs, ["petsmallsprites"] = PetTokens.Pets(96),
        ["petmediumsprites"] = PetTokens.Pets(256),
        ["achievements/smallachievementsprites"] = Medals.Small,
        ["stable/stablesprites"] = StableProps.Stable,
        ["stable/goodeventsprites"] = StableProps.Feast(evil: false),
        ["stable/evileventsprites"] = StableProps.Feast(evil: true), ["witchsprites"] = WitchScrolls.Scrolls,
        ["mail"] = NewsPictures.News, ["wheel/wheel_2"] = EventWheel.Wheel, ["town/speedserveroverlayday"] = SpeedPennants.Hurry(night: false),
        ["town/speedserveroverlaynight"] = SpeedPennants.Hurry(night: true),
        ["animatedoverlaysprites"] = Spinning.Overlays,
        ["companionsprites"] = new()
        {
            ["warrior"] = Companion(0), ["mage"] = Companion(1), ["scout"] = Companion(2), ["doll"] = Item("itm20_1_1", 400)
        }
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles.Select(bundle => (bundle.Key, (IEnumerable<string>)bundle.Value.Keys));

    /// <summary>
    /// For achievements/ach_icon_12 the number 12 picks the medal and the asset name is not looked
    /// at. When the rest of the bundle name is no number the table is tried, and an unknown bundle
    /// or asset gives null.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) =>
        bundle.StartsWith(Achievement, StringComparison.Ordinal) && int.TryParse(bundle.AsSpan(Achievement.Length), out int number)
        ? Medals.Large(number)
        : Bundles.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);

    private static Dictionary<string, Picture> Offers()
    {
        var icons = new Dictionary<string, Picture>
        {
            ["content_background"] = Painted(200, ink => Disc(ink, Palette.Hex(0x8A4A3E), Palette.Gold)), ["mushrooms"] = Heap(Sign.Mushroom, 6),
            ["gold"] = Heap(Sign.Gold, 6), ["life_potion"] = Item("itm12_16_1", 200),
            ["mount"] = Heap(Sign.Stable, 1), ["level_up"] = Heap(Sign.Level, 1)
        };
        // Each of these goods gets two entries, such as wood_small with a heap of two and
        // wood_large with a heap of six.
        foreach (var (name, sign) in new[]
        {
            ("wood", Sign.Wood), ("stone", Sign.Stone), ("hourglasses", Sign.Hourglass), ("souls", Sign.Soul), ("metal", Sign.Metal),
            ("arcane", Sign.Splinter), ("lucky_coins", Sign.LuckyCoin)
        })
            (icons[name + "_small"], icons[name + "_large"]) = (Heap(sign, 2), Heap(sign, 6));
        return icons;
    }

    private static Dictionary<string, Picture> PlayerIcons()
    {
        var icons = new Dictionary<string, Picture>
        {
            ["rank"] = Plain(Sign.HallOfFame), ["hourglas"] = Plain(Sign.Hourglass), ["album"] = Plain(Sign.Album), ["creator"] = Plain(Sign.Brush),
            ["empty"] = Painted(96, ink => ink.Contour(Form.Oval(64, 64, 44, 44), 5, Palette.Fade(Palette.Cream, 0.35f)))
        };
        for (int i = 0; i < Callings.Length; i++)
            (icons["small/" + ClassNames[i]], icons["large/" + ClassNames[i]]) = (Plain(Callings[i], 64), Plain(Callings[i], 200));
        for (int i = 0; i < Mounts.Count / 2; i++)
        {
            // A for loop has one variable for all its rounds, so a callback that runs later would
            // see its final value; the copy keeps each mount's own number.
            int number = i;
            icons[$"good_mount/{i}"] = Picture.Square(160, size => Mounts.Render(number, size));
            // The second half of the mounts are the evil ones, but their names start again at 0:
            // evil_mount/0 is mount Mounts.Count / 2.
            icons[$"evil_mount/{i}"] = Picture.Square(160, size => Mounts.Render(number + Mounts.Count / 2, size));
        }
        for (int i = 1; i <= 16; i++)
        {
            string potion = string.Create(CultureInfo.InvariantCulture, $"itm12_{i}_1");
            icons["potion/iconcontainer_" + potion] = Item(potion, 96);
        }
        return icons;
    }

    private static Dictionary<string, Picture> GuildIcons()
    {
        var icons = new Dictionary<string, Picture>
        {
            ["life_potion"] = Item("itm12_16_1", 128), ["leader_rank"] = Plain(Sign.Tournament), ["officer_rank"] = Plain(Sign.Honour),
            ["member_rank"] = Plain(Sign.Guild), ["treasure"] = GuildTokens.Treasure, ["instructor"] = GuildTokens.Instructor
        };
        // Items are numbered by size and then attribute, from 1 to 15: medium intelligence is 1 *
        // 5 + 2 + 1, so itm12_8_1. The 5 must match the length of Attributes.
        for (int size = 0; size < Sizes.Length; size++)
            for (int i = 0; i < Attributes.Length; i++)
                icons[$"{Attributes[i]}/{Sizes[size]}"] = Item(string.Create(CultureInfo.InvariantCulture, $"itm12_{size * 5 + i + 1}_1"), 128);
        // Readiness supplies the names of the states as well as the pictures; a name that comes
        // twice would replace the earlier entry.
        foreach (var (name, sign) in new[] { ("attack", Sign.Attack), ("defense", Sign.Defend), ("portal", Sign.Portal) })
            foreach (var (state, picture) in GuildTokens.Readiness(name, sign))
                icons[state] = picture;
        return icons;
    }

    /// <summary>
    /// The number is a position in Guests.Companions, whose order has to agree with the names
    /// warrior, mage and scout in the table.
    /// </summary>
    private static Picture Companion(int number) =>
        Picture.Square(400, size => HeroPortrait.Bust(Guests.Companions[number], size));

    /// <summary>The first digit of a gem's number is its size, the second its kind.</summary>
    private static Dictionary<string, Picture> Gems(string prefix) =>
        Enumerable.Range(1, 3).SelectMany(size => Enumerable.Range(0, 7).Select(kind => $"{size}{kind}"))
            .ToDictionary(number => prefix + number, number => Item($"itm15_{number}_1", 128));
}
