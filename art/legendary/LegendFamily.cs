namespace VantorGames.Art.Legendary;

/// <summary>The legendary dungeon: everything below "dot" and the gates that lead to events.</summary>
internal sealed class LegendFamily : IFamily
{
    private const string Folder = "dot/",
        TournamentGate = "gt/portal";

    private static readonly string[] Views = ["door_room", "interaction_room", "event_room", "right_door_room"],
        GateNames = ["portal_day", "portal_night"];

    private static readonly Dictionary<string, Dictionary<string, Picture>> Sets = new()
    {
        ["dot/doors"] = Doors.Kinds, ["dot/doorsspecial"] = Doors.Special, ["dot/traps"] = Doors.Traps,
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Sets.Select(set => (set.Key, (IEnumerable<string>)set.Value.Keys)),
        (TournamentGate, GateNames)
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (Sets.TryGetValue(bundle, out var set))
            return set.GetValueOrDefault(asset.Name);
        if (bundle == TournamentGate)
            return Way(Palette.Hex(0xE0A040), asset.Name.EndsWith("night", StringComparison.Ordinal));
        if (!bundle.StartsWith(Folder, StringComparison.Ordinal))
            return null;
        // A dungeon without a theme looks like the first.
        string floor = bundle[Folder.Length..];
        return Storeys.All.GetValueOrDefault(floor.StartsWith("rooms", StringComparison.Ordinal) ? "treat_" + floor : floor) is { } room
            && Array.IndexOf(Views, asset.Name) is >= 0 and var view ? room.Seen((View)view) : null;
    }

    /// <summary>The gate in the square of the town: it stands where the usual portal would.</summary>
    private static Picture Way(SKColor heart, bool night)
    {
        var area = TownScene.Pieces["portal"].Area;
        return Picture.Part(area, TownScene.Width, TownScene.Height, () => Studio.Layer(area, 9, Palette.Hex(night ? 0x565688u : 0x8A8276u), ink =>
        {
            float radius = Math.Min(area.Width * 0.4f, area.Height * 0.38f);
            ink.CastShadow(area.MidX, area.Bottom - 10, radius, 16, 0.5f);
            Dungeons.PortalRing(ink, area.MidX, area.Bottom - radius * 1.28f, radius, Palette.Hex(0xA89CA4), heart);
        }, light => { light.Lamp(area.MidX, area.MidY, 400, Palette.Mix(heart, Palette.Cream, 0.4f), night ? 0.9f : 0.5f); }));
    }
}
