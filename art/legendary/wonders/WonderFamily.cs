/*
 * Finds the picture for a bundle and an asset name, and lists the names on offer. The rooms are
 * put into one table when the class is first used, with a function for each picture, so that
 * nothing is painted until Find calls one. Containers, lodgers, hands and dust are not in that
 * table: Find takes their names apart and asks the classes that paint them. Contents and Find have
 * to agree on the names.
 */
using System.Globalization;

namespace VantorGames.Art.Legendary;

/// <summary>
/// What is met in the rooms of the legendary dungeon: "dot/specialroom07" and, with a variant, "dot/specialroom01_2"; containers; those who
/// live in one room only; and the hero's own hand ("dot/hands", "fist/itm1_12_3_1").
/// </summary>
internal sealed class WonderFamily : IFamily
{
    private const string Special = "dot/specialroom", Chests = "container/c", Hands = "dot/hands", Effects = "dot/effects", Monster = "monster",
        Programme = "dot/tv";
    /// <summary>
    /// The highest variant. As 0 counts too, each varied room gets four bundles.
    /// </summary>
    private const int Variants = 3;

    private static readonly Dictionary<int, Wonder> Plain = new()
    {
        [2] = Hazards.Hole, [3] = Harvests.Rocks, [4] = Hazards.Lava, [5] = Refreshments.Narrator, [6] = Hazards.Lake, [7] = Hoards.Well,
        [8] = Gamblers.Hermit, [9] = Hoards.Sewer, [11] = Hoards.ChangingRoom, [14] = Harvests.Firewood, [15] = Merchants.Good,
        [17] = Hoards.Bedspread, [19] = Lodgings.TestRoom, [21] = Harvests.Souls, [22] = Harvests.Splinters, [23] = Merchants.Bad,
        [24] = Refreshments.Rainbow, [25] = Lodgings.PigHouses, [26] = Gamblers.Auction
    };

    private static readonly Dictionary<int, Func<int, Wonder>> Varied = new()
    {
        [1] = Refreshments.Fountain, [12] = Hoards.Grave, [16] = Gamblers.Wheel
    };

    /// <summary>
    /// Static fields are set in the order in which they are written, so this has to stay below
    /// Plain and Varied, which would still be null. Two rooms with the same bundle name make
    /// ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Func<Picture>>> Rooms = Plain
        .Select(room => (Bundle: BundleOf(room.Key), Wonder: room.Value))
        .Concat(from room in Varied
                from variant in Enumerable.Range(0, Variants + 1)
                select (Bundle: $"{BundleOf(room.Key)}_{variant}", Wonder: room.Value(variant)))
        .Append((Bundle: "dot/decorations", Wonder: Lodgings.Decorations))
        .ToDictionary(room => room.Bundle, room => room.Wonder.Pictures());

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Rooms.Select(room => (room.Key, (IEnumerable<string>)room.Value.Keys)),
        .. Containers.Kinds.Select(kind => ($"{Chests}{kind}", (IEnumerable<string>)(kind == Containers.Mimic ? ["0"] : ["0", "1"]))),
        ("dot/lodgers", Lodgers.Numbers.Select(number => Monster + number)),
        (Programme, Enumerable.Range(0, Lodgers.WindowFrames).Select(frame => $"{Monster}{Lodgers.Window}+{frame}")),
        (Hands, OwnHands.Marks.Keys.Append("fist")),
        (Effects, Enumerable.Range(0, Containers.DustFrames).Select(frame => $"{frame}"))
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        // A known room answers for itself: an asset it lacks gives null and is not looked for
        // further down.
        if (Rooms.TryGetValue(bundle, out var room))
            return room.GetValueOrDefault(asset.Name)?.Invoke();
        if (bundle.StartsWith(Chests, StringComparison.Ordinal) && int.TryParse(bundle.AsSpan(Chests.Length), out int kind))
            return Containers.Of(kind, asset.Name.EndsWith('1'));
        // What is no mark becomes an arm, so this bundle never gives null. Of "fist/itm1_12_3_1"
        // only the piece after the last slash is passed on, and "fist" passes whole.
        if (bundle == Hands)
            return OwnHands.Marks.GetValueOrDefault(asset.Name) ?? OwnHands.Holding(asset.Name.Split('/')[^1]);
        if (bundle == Effects && int.TryParse(asset.Name, out int frame))
            return Containers.Dust(frame);
        // Lodgers and programme both end here, told apart by what follows "monster" and not by
        // their bundle.
        return asset.Name.StartsWith(Monster, StringComparison.Ordinal) ? Lodgers.Find(asset.Name[Monster.Length..], asset.Size) : null;
    }

    /// <summary>
    /// Two digits at least: 7 gives "dot/specialroom07".
    /// </summary>
    private static string BundleOf(int room) => string.Create(CultureInfo.InvariantCulture, $"{Special}{room:00}");
}
