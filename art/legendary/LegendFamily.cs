using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Legendary;

/// <summary>The legendary dungeon: everything below "dot", its containers, and the gates that lead to events.</summary>
internal sealed class LegendFamily : IFamily
{
    private const string Folder = "dot/", Special = "dot/specialroom", Chests = "container/c", Intro = "_introsprites", Gate = "_portal",
        TournamentGate = "gt/portal";

    private static readonly string[] Views = ["door_room", "interaction_room", "event_room", "right_door_room"],
        Encounter = ["room", "overlay", "overlay_2", "overlay_3"], GateNames = ["portal_day", "portal_night"];

    /// <summary>Themes with the colour of their gate and the room that is seen first.</summary>
    private static readonly (string Name, SKColor Heart, string Room)[] Themes =
        [("treat", Palette.Hex(0xE88AA0), "treat_rooms02"), ("gloria", Palette.Hex(0xE05A48), "gloria_rooms04"), ("wizard", Palette.Hex(0x9A78E0),
            "wizard_rooms04"), ("birthday", Palette.Hex(0xF0B848), "birthday_rooms04b")];

    private static readonly Dictionary<string, Dictionary<string, Picture>> Sets = new()
    {
        ["dot/doors"] = Doors.Kinds, ["dot/doorsspecial"] = Doors.Special, ["dot/traps"] = Doors.Traps, ["dot/buffs"] = Trinketry.Buffs,
        ["dot/gemsoffate"] = Trinketry.Gems, ["dot/ui"] = Trinketry.Interface, ["dot/win"] = Trinketry.Victory,
        ["dot/modeselectsprites"] = Trinketry.Modes, ["dot/modeselectportraitsprites"] = Trinketry.Modes, ["dot/modesprites"] = Trinketry.Banners,
        ["dot/multirewardsprites"] = Trinketry.Spoils, ["dot/overviewassets"] = Trinketry.Map, ["dot/effects"] = Trinketry.Dust
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Sets.Select(set => (set.Key, (IEnumerable<string>)set.Value.Keys)),
        .. Enumerable.Range(1, Encounters.Count)
            .Select(i => (string.Create(CultureInfo.InvariantCulture, $"{Special}{i:00}"), (IEnumerable<string>)Encounter)),
        .. Containers.Kinds.Select(kind =>
            (string.Create(CultureInfo.InvariantCulture, $"{Chests}{kind}"), (IEnumerable<string>)(kind == 500 ? ["0"] : ["0", "1"]))),
        .. Themes.SelectMany(theme =>
            new[] { (Folder + theme.Name + Gate, (IEnumerable<string>)GateNames), (Folder + theme.Name + Intro, ["background"]) }),
        (TournamentGate, GateNames), ("gt/lustanger" + Intro, ["background"])
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (Sets.TryGetValue(bundle, out var set))
            return set.GetValueOrDefault(asset.Name);
        if (bundle.StartsWith(Chests, StringComparison.Ordinal) && int.TryParse(bundle.AsSpan(Chests.Length), out int kind))
            return Containers.Of(kind, asset.Name.EndsWith('1'));
        if (bundle == TournamentGate)
            return Way(Palette.Hex(0xE0A040), asset.Name.EndsWith("night", StringComparison.Ordinal));
        if (bundle.EndsWith(Intro.TrimStart('_'), StringComparison.Ordinal))
            return ThemeOf(bundle) is { Name: not null } theme ? Storeys.All[theme.Room].Seen(View.InteractionRoom) : Sins.Of(2).Whole;
        if (!bundle.StartsWith(Folder, StringComparison.Ordinal))
            return null;
        if (bundle.EndsWith(Gate, StringComparison.Ordinal))
            return Way(ThemeOf(bundle) is { Name: not null } theme ? theme.Heart : Palette.Arcane,
                asset.Name.EndsWith("night", StringComparison.Ordinal));
        if (bundle.StartsWith(Special, StringComparison.Ordinal))
            return Happening(bundle[Special.Length..].Split('_'), asset.Name);
        // A dungeon without a theme looks like the first.
        string floor = bundle[Folder.Length..];
        return Storeys.All.GetValueOrDefault(floor.StartsWith("rooms", StringComparison.Ordinal) ? "treat_" + floor : floor) is { } room
            && Array.IndexOf(Views, asset.Name) is >= 0 and var view ? room.Seen((View)view) : null;
    }

    private static (string Name, SKColor Heart, string Room) ThemeOf(string bundle) =>
        Array.Find(Themes, theme => bundle.StartsWith(Folder + theme.Name, StringComparison.Ordinal));

    private static Picture? Happening(string[] number, string part)
    {
        if (!int.TryParse(number[0], out int room))
            return null;
        int variant = number.Length > 1 && int.TryParse(number[1], out int v) ? v : 1;
        // Over the room lies only the light of what happens in it.
        return part == "room"
            ? Encounters.Of(room, variant)
            : new(LegendRoom.Width, LegendRoom.Height, () => Studio.Figure(LegendRoom.Width, LegendRoom.Height, room, ink =>
        {
            SKColor light = part switch { "overlay" => Palette.Candle, "overlay_2" => Palette.Arcane, _ => Palette.Fel };
            for (int i = 0; i < 26; i++)
            {
                var (s, c) = MathF.SinCos(i * 2.4f);
                float r = 60 + i * 17;
                ink.Spark(1000 + c * r * 1.4f, 800 + s * r * 0.8f, 14 + i * 7 % 26, Palette.Fade(light, 0.8f));
            }
        }, LegendRoom.Width, 0, grain: false));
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
