/*
 * Maps the name of a bundle to the rooms painted for it, so that Contents can list every name on
 * offer and Find can return a whole room or one thing in it.
 */
namespace VantorGames.Art.Rooms;

/// <summary>Rooms by the names of their bundles, each with what can be seen in it alone.</summary>
internal sealed class RoomFamily : IFamily
{
    private static readonly Dictionary<string, (string Whole, RoomScene Scene)[]> Rooms = new()
    {
        ["shopsprites"] =
        [
            ("magic_background", Shops.Magic), ("weapon_background_day", Shops.WeaponsByDay), ("weapon_background_night", Shops.WeaponsByNight)
        ],
        ["blacksmithsprites"] = [("background", ForgeRoom.Smithy)], ["witchsprites"] = [("background", WitchRoom.Kitchen)],
        ["stable/stablegood"] = [("background", Stables.Good), ("dealer_night", Stables.GoodAtNight)],
        ["stable/stableevil"] = [("background", Stables.Evil), ("dealer_night", Stables.EvilAtNight)],
        ["wheel/wheelsprites"] = [("background", WheelTent.Tent)], ["tavern/toiletsprites"] = [("background", ToiletRoom.Usual)],
        ["tavern/toiletcleansprites"] = [("background", ToiletRoom.Clean)],
        ["rooms"] =
        [
            ("hall_of_fame", Halls.Fame), ("post", Halls.Post), ("hero", Halls.Bedroom), ("engine", Halls.Engine), ("studio", Halls.Studio),
            ("muster", Halls.Muster), ("guild", Halls.GuildHall), ("guild_fort", Halls.GuildFort), ("witch", WitchRoom.AtWork)
        ]
    };

    /// <summary>
    /// Whole rooms come first, then their parts, with a name for each frame where there are
    /// several, such as bat_blink/0 to bat_blink/3. Distinct is needed because both weapon rooms
    /// have the same part names.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Rooms.Select(room =>
            (room.Key, room.Value.Select(scene => scene.Whole).Concat(room.Value.SelectMany(scene => scene.Scene.Names)).Distinct()));

    public Picture? Find(string bundle, AssetName asset)
    {
        if (!Rooms.TryGetValue(bundle, out var scenes))
            return null;
        // Rooms are asked in the order of the table and the first that knows the name answers:
        // weapon_epic, which both weapon rooms have, comes from the day room.
        foreach (var (whole, scene) in scenes)
            if (whole == asset.Name)
                return scene.Whole;
            else if (scene.Part(asset.Name) is { } part)
                return part;
        return null;
    }
}
