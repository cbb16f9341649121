using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Monsters.Hats;

namespace VantorGames.Art.Legendary;

/// <summary>
/// The monsters as the legendary dungeon shows them ("monsters_dot/m5045_dot"): commoners with more pixels, and the masters of the floors
/// half as wide again, in their glory and between their belongings. Anywhere else a master is square, like all monsters.
/// </summary>
internal sealed class BossFamily : IFamily
{
    private const string Prefix = "monster", InDungeon = "monsters_dot", Gallery = "dot/bosses";
    private const int Square = 720, Commoner = 1240, Height = 1240, Width = Height * 3 / 2;
    private const float Design = 768;

    /// <param name="Variant">Chooses among the colours of its body.</param>
    private sealed record Boss(Body Body, Action<Ink>? Hat, Action<Ink> Left, Action<Ink> Right, SKColor Glory, int Variant = 0);

    private static readonly SKColor Pink = Palette.Hex(0xF080B0), Fire = Palette.Ember, Gold = Palette.Candle, Ice = Palette.Arcane,
        Violet = Palette.Witch, Green = Palette.Fel;

    private static readonly Dictionary<int, Boss> All = new()
    {
        [5045] = new(Brutes.Troll, Bonnet, Clutter.Cookies, Cauldron, Gold, 1),
        [5072] = new(Folk.Kraken, TopHat, Clutter.Cane, Clutter.Lollipop, Pink, 1),
        [5044] = new(Animals.Toad, Tiara, Tooth, Clutter.Gumdrops, Gold, 2),
        [5073] = new(Tyrants.Oven, null, Logs, Clutter.Cookies, Fire),
        [5142] = new(Animals.Wolf, Crown, Apple, Clutter.Cookies, Gold, 1),
        [5144] = new(Animals.Bear, Crown, Clutter.Gumdrops, Clutter.Lollipop, Pink, 1),
        [5146] = new(Animals.Boar, Wig, Teacup, Mirror, Pink, 1),
        [5148] = new(Folk.Hag, FireCrown, Cauldron, Broom, Fire, 1),

        [5141] = new(Brutes.Ogre, PitHelmet, Pickaxe, Clock, Gold, 1),
        [5143] = new(Undead.Zombie, PitHelmet, Anchor, Bucket, Green),
        [5145] = new(Oddities.Golem, IceCrown, Crystals, Crystals, Ice, 1),
        [5147] = new(Tyrants.Heart, null, Moneybag, Crystals, Fire),
        [5214] = new(Tyrants.Canary, null, Lantern, Pickaxe, Gold),
        [5215] = new(Folk.Clockwork, PitHelmet, Bucket, Cog, Ice, 1),
        [5216] = new(Animals.Rat, PitHelmet, Pickaxe, Bomb, Violet, 1),
        [5217] = new(Spirits.Dragon, Crown, Moneybag, Trophy, Gold),

        [5159] = new(Tyrants.HatStand, null, Clutter.HatPile, Umbrella, Violet),
        [5160] = new(Animals.Vulture, Mortarboard, Books, Ladder, Gold, 1),
        [5172] = new(Oddities.Scarecrow, Laurel, Clutter.Snapper, Scissors, Green),
        [5168] = new(Undead.Ghost, Turban, Mirror, Potion, Ice, 1),
        [5226] = new(Tyrants.Hat, null, Clutter.HatPile, Mirror, Violet),
        [5227] = new(Spirits.Grimoire, Crown, Books, Scroll, Gold, 1),
        [5228] = new(Oddities.Slime, Antlers, Clutter.Snapper, Bucket, Green),
        [5229] = new(Spirits.Watcher, Halo, Hourglass, Spyglass, Ice, 1),

        [5197] = new(Folk.Bat, Crown, Umbrella, Umbrella, Violet, 1),
        [5198] = new(Tyrants.Conga, null, Drum, Tuba, Pink),
        [5199] = new(Oddities.Soup, Toque, Roast, Mug, Green, 1),
        [5200] = new(Brutes.Cyclops, PartyHat, Present, Teddy, Pink, 1),
        [5236] = new(Animals.Spider, Wig, Laundry, Clutter.HatPile, Violet, 1),
        [5237] = new(Rogues.Vampire, TopHat, Lute, Flowers, Pink),
        [5238] = new(Rogues.Cook, null, Cauldron, Roast, Fire),
        [5239] = new(Spirits.Cake, null, Present, Balloons, Gold),
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Gallery, All.Keys.Select(number => Prefix + number))];

    /// <summary>A mood may follow behind a plus sign, as with all monsters.</summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        string[] parts = asset.Name.Split('+');
        if (!parts[0].StartsWith(Prefix, StringComparison.Ordinal) || !int.TryParse(parts[0].AsSpan(Prefix.Length), out int number))
            return null;
        var mood = parts.ElementAtOrDefault(1) switch { "hurt" => Mood.Hurt, "angry" => Mood.Angry, _ => Mood.Calm };
        bool isOnStage = bundle == Gallery || bundle.StartsWith(InDungeon, StringComparison.Ordinal);
        if (!All.TryGetValue(number, out var boss))
            return isOnStage ? Picture.Square(asset.Size ?? Commoner, size => Costume.Render(number, size, mood, outline: 3.6f)) : null;
        return isOnStage
            ? OnStage(number, mood)
            : Picture.Square(asset.Size ?? Square, size => Studio.Figure(size, number, ink => Alone(ink, boss, number, mood), 512, 6));
    }

    public static Picture OnStage(int number, Mood mood) =>
        new(Width, Height, () => Studio.Figure(Width, Height, number, ink => InGlory(ink, All[number], number, mood), Design, 3.4f));

    private static void Alone(Ink ink, Boss boss, int number, Mood mood)
    {
        var role = new Role(number, Hat: boss.Hat, IsBoss: true);
        Costume.Paint(ink, role, boss.Body, new(boss.Variant, mood, new Dice(number)) { Hat = boss.Hat, Temper = role.Temper });
    }

    private static void InGlory(Ink ink, Boss boss, int number, Mood mood)
    {
        using (ink.Posed(Design / 2, 250))
            Throne(ink, boss.Glory);
        foreach (var (x, thing) in new[] { (110f, boss.Left), (Design - 110, boss.Right) })
            using (ink.Posed(x, 424, 0, 0.72f))
                thing(ink);
        using (ink.Posed((Design - 512) / 2, 0))
            Alone(ink, boss, number, mood);
    }

    /// <summary>A wheel of golden spikes behind him, set with stones in his colour.</summary>
    private static void Throne(Ink ink, SKColor glory)
    {
        const int spikes = 13;
        for (int i = 0; i < spikes; i++)
            using (ink.Posed(0, 0, (i - spikes / 2) * 19))
                ink.Metal(Form.Poly(-25, -170, 0, i % 2 == 0 ? -244 : -220, 25, -170), Palette.Brass, Finish.Small);
        var disc = Form.Oval(0, 0, 188, 188);
        ink.Metal(disc, Palette.Gold, Finish.Small);
        ink.Paint(disc.Grow(-20), Palette.Mix(glory, Stonework.Gloom, 0.6f), Finish.Flat);
        using (ink.Within(disc.Grow(-22)))
            ink.Glow(0, -20, 220, glory, 0.8f);
        for (int i = 0; i < spikes; i += 2)
            using (ink.Posed(0, 0, (i - spikes / 2) * 19))
                ink.Gem(0, -179, 9, glory);
    }
}
