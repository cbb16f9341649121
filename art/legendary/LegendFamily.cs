using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Legendary;

/// <summary>The legendary dungeon: everything below "dot" and the gates that lead to events.</summary>
internal sealed class LegendFamily : IFamily
{
    private const string Folder = "dot/", Intro = "_introsprites", Gate = "_portal",
        TournamentGate = "gt/portal";

    private static readonly string[] Views = ["door_room", "interaction_room", "event_room", "right_door_room"],
        GateNames = ["portal_day", "portal_night"];

    /// <summary>Themes with the colour of their gate and the room that is seen first.</summary>
    private static readonly (string Name, SKColor Heart, string Room)[] Themes =
        [("treat", Palette.Hex(0xE88AA0), "treat_rooms02"), ("gloria", Palette.Hex(0xE05A48), "gloria_rooms04"), ("wizard", Palette.Hex(0x9A78E0),
            "wizard_rooms04"), ("birthday", Palette.Hex(0xF0B848), "birthday_rooms04b")];

    private static readonly Dictionary<string, Dictionary<string, Picture>> Sets = new()
    {
        ["dot/doors"] = Doors.Kinds, ["dot/doorsspecial"] = Doors.Special, ["dot/traps"] = Doors.Traps, ["dot/buffs"] = Trinketry.Buffs,
        ["dot/gemsoffate"] = Trinketry.Gems, ["dot/ui"] = Trinketry.Interface, ["dot/win"] = Trinketry.Victory,
        ["dot/modeselectsprites"] = Trinketry.Modes, ["dot/modeselectportraitsprites"] = Trinketry.Modes, ["dot/modesprites"] = Trinketry.Banners,
        ["dot/multirewardsprites"] = Trinketry.Spoils, ["dot/overviewassets"] = Trinketry.Map
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Sets.Select(set => (set.Key, (IEnumerable<string>)set.Value.Keys)),
        .. Themes.SelectMany(theme =>
            new[] { (Folder + theme.Name + Gate, (IEnumerable<string>)GateNames), (Folder + theme.Name + Intro, ["background"]) }),
        (TournamentGate, GateNames), ("gt/lustanger" + Intro, ["background"])
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (Sets.TryGetValue(bundle, out var set))
            return set.GetValueOrDefault(asset.Name);
        if (bundle == TournamentGate)
            return Way(Palette.Hex(0xE0A040), asset.Name.EndsWith("night", StringComparison.Ordinal));
        if (bundle.EndsWith(Intro.TrimStart('_'), StringComparison.Ordinal))
            return ThemeOf(bundle) is { Name: not null } theme ? Storeys.All[theme.Room].Seen(View.InteractionRoom) : Sins.Of(2).Whole;
        if (!bundle.StartsWith(Folder, StringComparison.Ordinal))
            return null;
        if (bundle.EndsWith(Gate, StringComparison.Ordinal))
            return Way(ThemeOf(bundle) is { Name: not null } theme ? theme.Heart : Palette.Arcane,
                asset.Name.EndsWith("night", StringComparison.Ordinal));
        // A dungeon without a theme looks like the first.
        string floor = bundle[Folder.Length..];
        return Storeys.All.GetValueOrDefault(floor.StartsWith("rooms", StringComparison.Ordinal) ? "treat_" + floor : floor) is { } room
            && Array.IndexOf(Views, asset.Name) is >= 0 and var view ? room.Seen((View)view) : null;
    }

    private static (string Name, SKColor Heart, string Room) ThemeOf(string bundle) =>
        Array.Find(Themes, theme => bundle.StartsWith(Folder + theme.Name, StringComparison.Ordinal));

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
