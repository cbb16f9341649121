/*
 * Maps the names of bundles and assets to the pictures of the halls. Sets is built once for the
 * type, from the floors with their wings, the flames, doors, traps, pointers and a dusk gradient.
 * Contents and Find then only read it, so whatever is listed can also be found.
 */
namespace VantorGames.Art.Legendary;

/// <summary>The stage of the legendary dungeon: the views of its floors, their fire, and the signs of the pointer.</summary>
internal sealed class HallFamily : IFamily
{
    /// <summary>
    /// Bundle names have to differ, and the four treat floors have to exist, or building the table
    /// throws and the class can't be used.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Picture>> Sets = new(
    [
        .. VaultFloors.All.SelectMany(floor => WingsOf(floor.Key, floor.Value)),
        // A dungeon without a theme looks like the first.
        .. Enumerable.Range(1, 4).SelectMany(level => WingsOf($"rooms0{level}", VaultFloors.All[$"treat_rooms0{level}"])),
        .. ((string[])["none", "treat", "gloria", "wizard", "birthday"])
            .Select(theme => KeyValuePair.Create("dot/dot_data_" + theme, Numbered("flames/", Fire.Frames, Fire.Frame))),
        new("dot/doors", DoorLeaves.Kinds), new("dot/doorsspecial", DoorLeaves.Special), new("dot/traps", Traps.All),
        new("dot/cursors", Pointers.All), new("dot/edges", new() { ["dusk"] = Picture.Square(128, Dusk) }),
    ]);

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => Sets.Select(set => (set.Key, (IEnumerable<string>)set.Value.Keys));

    /// <summary>
    /// Gives null when either the bundle or the asset is unknown.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => Sets.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);

    /// <summary>
    /// The wing of value 0 keeps the plain name, such as dot/rooms01; others add their number. The
    /// with expression makes a copy, so wings don't overwrite one another.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, Dictionary<string, Picture>>> WingsOf(string name, Vault floor) => Enum.GetValues<Wing>()
        .Select(wing => KeyValuePair.Create($"dot/{name}{(wing == 0 ? "" : $"_wing{(int)wing}")}", ViewsOf(floor.Settled() with { Wing = wing })));

    /// <summary>
    /// Without a flood the count is 0 and no ripple is listed.
    /// </summary>
    private static Dictionary<string, Picture> ViewsOf(Vault floor) => new(
    [
        new("door_room", floor.Doors), new("interaction_room", floor.Gallery), new("event_room", floor.Hall), new("right_door_room", floor.SideRoom),
        .. Numbered("motes/", 3, floor.Mote), .. Numbered("ripples/", floor.Flood == null ? 0 : 1, _ => floor.Ripple)
    ]);

    /// <summary>White above and nothing below.</summary>
    private static SKImage Dusk(int size) => Studio.Figure(size, size, 0,
        ink => ink.Fill(Form.Box(-9, -9, 109, 109), SKColors.White, SKColors.White.WithAlpha(0), new(0, 6), new(0, 98)), 100, 0, grain: false);

    private static Dictionary<string, Picture> Numbered(string prefix, int count, Func<int, Picture> picture) =>
        Enumerable.Range(0, count).ToDictionary(number => prefix + number, picture);
}
