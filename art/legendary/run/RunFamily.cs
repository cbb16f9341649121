/*
 * Finds the pictures round a run by the name of a bundle and of an asset within it. Sets holds
 * them all and is filled once, when the type is initialized: first the bundles that OfTheme makes
 * for each theme, then those common to all themes. Contents lists its keys and Find looks them up,
 * so a picture added to Sets is both announced and found without further changes.
 */
namespace VantorGames.Art.Legendary;

/// <summary>What is seen around a run through the legendary dungeon: its gates, its map, what lies over its rooms, and its two ends.</summary>
internal sealed class RunFamily : IFamily
{
    /// <summary>
    /// The themes' bundles go through the constructor, which throws on a repeated key, so two
    /// themes of one name would stop the type from loading. The entries below use the indexer,
    /// where a repeated key silently replaces the earlier one. Properties such as LitDoor are read
    /// once here, and every later Find returns that same Picture.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Picture>> Sets = new(Entrance.All.SelectMany(OfTheme))
    {
        ["dot/buffs"] = Charms.All,
        ["dot/gemsoffate"] = Enumerable.Range(0, FateGems.Count).ToDictionary(i => $"gems_of_fate/{i:00}", FateGems.Of),
        ["dot/ui"] = new(Enumerable.Range(0, Fire.Frames).ToDictionary(i => $"flame/{i}", Fire.Frame))
        {
            ["gem_of_fate_display"] = Regalia.Plate(Palette.Brass), ["gem_of_fate_display_ultimate"] = Regalia.Plate(Palette.Witch),
            ["gem_of_fate_selection_background"] = Treasury.Shrine, ["gem_of_fate_selection_glow"] = Regalia.Rays,
            ["gem_of_fate_socket"] = Regalia.Socket, ["gem_of_fate_selection_marker"] = Regalia.Marker, ["pedestal"] = Regalia.Pedestal,
            ["tutorial_arrow"] = Regalia.Arrow, ["damage_border"] = Regalia.Border,
            ["chosen"] = Regalia.Chosen
        },
        ["dot/win"] = new()
        {
            ["background"] = Treasury.Hall, ["foreground"] = Treasury.Heaps, ["chest_closed"] = Treasury.Chest(isOpen: false),
            ["chest_opened"] = Treasury.Chest(isOpen: true), ["confetti_1"] = Treasury.Scrap(isCurled: false),
            ["confetti_2"] = Treasury.Scrap(isCurled: true)
        },
        ["dot/dotmodeselectbg"] = new() { ["dot_modi_portal"] = MountainGates.DearGate },
        // An event without a theme shows the two gates.
        ["dot/dotintrosprites"] = new() { ["background"] = MountainGates.Both },
        ["dot/modeselectsprites"] = new()
        {
            ["standard_mode_bg"] = MountainGates.LitDoor, ["ultimate_mode_bg"] = MountainGates.LitMaw, ["eyelids"] = MountainGates.Eyelids,
            ["pupils"] = MountainGates.Pupils
        },
        ["dot/modesprites"] = new()
        {
            ["banner_decoration"] = Regalia.Crest(isUltimate: false), ["banner_decoration_ultimate"] = Regalia.Crest(isUltimate: true),
            ["icon"] = Regalia.Badge(isUltimate: false), ["icon_ultimate"] = Regalia.Badge(isUltimate: true)
        },
        ["dot/deathsprites"] = new()
        {
            ["grave"] = Aftermath.Grave, ["soul"] = Aftermath.Soul, ["cart"] = Aftermath.Cart, ["sip"] = Aftermath.Drink(isFull: false),
            ["draught"] = Aftermath.Drink(isFull: true)
        },
        ["dot/overviewassets"] = new()
        {
            ["gem_of_fate_socket"] = Regalia.Socket, ["closed_door"] = Regalia.Portcullis,
            ["skull"] = Regalia.BossMark(isBeaten: false), ["victory_skull"] = Regalia.BossMark(isBeaten: true), ["chain"] = Regalia.Chain,
            ["shop_icon"] = Token.Plain(Sign.Dealer, 140), ["second_floor_debuff"] = Charms.Curse(4), ["third_floor_debuff"] = Charms.Curse(2),
            ["fourth_floor_debuff"] = Charms.Curse(1)
        }
    };

    /// <summary>
    /// The cast is needed: a tuple holding a key collection does not convert to one holding
    /// IEnumerable inside a sequence.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => Sets.Select(set => (set.Key, (IEnumerable<string>)set.Value.Keys));

    /// <summary>
    /// An unknown bundle or asset gives null and does not throw. Names are compared exactly, upper
    /// and lower case included.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => Sets.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);

    /// <summary>
    /// The theme's name is part of each key, which keeps the themes apart in Sets. Niches supplies
    /// the numbered entries of the map, and the ground is added to them.
    /// </summary>
    private static Dictionary<string, Dictionary<string, Picture>> OfTheme(Entrance theme) => new()
    {
        [$"dot/{theme.Name}_introsprites"] = new() { ["background"] = theme.Outside },
        [$"dot/{theme.Name}_map_base"] = new(Niches(theme)) { ["ground"] = Strata.Of(theme) },
        [$"dot/{theme.Name}_win_overlay"] = new() { ["win_overlay"] = Treasury.Garland(theme) },
        [$"dot/{theme.Name}_portal"] = new()
        {
            ["portal_day"] = TownGate.Of(theme, isNight: false), ["portal_night"] = TownGate.Of(theme, isNight: true)
        }
    };

    /// <summary>
    /// Floors belong to a theme when their key starts with its name. They are numbered from 0 after
    /// the filter, so the order in VaultFloors.All decides which niche gets which number;
    /// reordering it swaps pictures under the same names.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, Picture>> Niches(Entrance theme) =>
        VaultFloors.All.Where(floor => floor.Key.StartsWith(theme.Name, StringComparison.Ordinal))
            .Select((floor, i) => KeyValuePair.Create($"niches/{i}", floor.Value.Settled().Niche));
}
