/*
 * Picks the picture for a requested background, or for a frame of the moving layer in front of
 * one. Find takes only bundles of the locations group and tries fixed room names, then films, then
 * three-word names, then plain numbers; null means nothing fitted. Contents lists the numbered
 * places and the films, while rooms and three-word names are answered by Find alone. The drawing
 * itself is left to the scene classes called here.
 */
namespace VantorGames.Art.Scenery;

/// <summary>Backgrounds of screens, 2560 x 1440: "locations/questbackground3", asset "location04". Quests come first, dungeons from 51 on.</summary>
internal sealed class PlaceFamily : IFamily
{
    /// <summary>
    /// Numbers as asset names write them. Whirlwind and ShadowPortal fall in the dungeon range, at
    /// 65 - 51 = 14 and 68 - 51 = 17.
    /// </summary>
    private const int FirstDungeon = 51, Whirlwind = 65, ShadowPortal = 68;

    private static readonly string[] Elements = ["shadow", "light", "earth", "fire", "water"];

    /// <summary>
    /// Keyed by asset name alone, whichever locations bundle is asked. The values are functions, so
    /// filling the table draws nothing yet.
    /// </summary>
    private static readonly Dictionary<string, Func<Picture>> Rooms = new()
    {
        ["arena_day"] = () => Arena.Of(night: false).Whole, ["arena_night"] = () => Arena.Of(night: true).Whole,
        ["bg_options"] = () => Halls.Engine.Whole, ["bg_registration"] = () => Halls.Studio.Whole, ["bg_classselect"] = () => Halls.Muster.Whole,
        ["bg_wheel"] = () => WheelTent.Tent.Whole,
        ["guildbackground0"] = () => Halls.GuildHall.Whole, ["guildbackground1"] = () => Halls.GuildHall.Whole,
        ["guildbackground2"] = () => Halls.GuildFort.Whole,
        ["location_battle"] = () => Battlegrounds.Meadow().Whole, ["location_raid"] = () => Battlegrounds.Lair().Whole,
        ["fortress_battle"] = () => Battlegrounds.Walls().Whole, ["location_hydra"] = () => Battlegrounds.Lake().Whole,
        ["location_tower"] = () => Battlegrounds.TowerTop().Whole, ["location_underworld"] = () => Fortress.Cavern.Reception.Whole,
        ["bg_guard"] = () => CityWall.Wall(isNight: true).Whole, ["bg_guard_day"] = () => CityWall.Wall(isNight: false).Whole,
        ["bg_calendar"] = () => CalendarHouse.Scene(isWinter: false),
        ["bg_adventcalendar"] = () => CalendarHouse.Scene(isWinter: true),
        ["goldenframeguy_portrait"] = () => Picture.Square(640, FrameSeller.Render) with { IsOpaque = true },
        ["bg_fort"] = () => FortressScene.Yard(isNight: false), ["bg_fort_night"] = () => FortressScene.Yard(isNight: true)
    };

    /// <summary>What moves in front of a place, by its bundle.</summary>
    private static readonly Dictionary<string, (int Frames, Func<int, Picture> Frame)> Films = new()
    {
        ["locations/arenadaybackground-ol"] = (Arena.Frames, i => Arena.Life(i, night: false)),
        ["locations/arenanightbackground-ol"] = (Arena.Frames, i => Arena.Life(i, night: true)),
        ["locations/arenaoverlay"] = (Swallows.Frames, Swallows.Flight),
        ["locations/optionsoverlay"] = (Clockwork.Frames, i => Halls.Engine.Part($"clockwork/{i}")!),
        ["locations/arenaeventbackground-ol"] = (Festoon.Frames, i => Festoon.Life(i, below: false)),
        ["locations/underworldeventbackground-ol"] = (Festoon.Frames, i => Festoon.Life(i, below: true))
    };

    /// <summary>
    /// Bundles count from 0, assets from 1: the first dungeon has i = 50, hence questbackground50
    /// with location51. Bundle names stay unique only while there are at most 50 quest places.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Enumerable.Range(0, QuestPlaces.Count).Concat(Enumerable.Range(FirstDungeon - 1, Dungeons.Count))
            .Select(i => ($"locations/questbackground{i}", (IEnumerable<string>)[$"location{i + 1:00}"]))
            .Concat(Films.Select(film => (film.Key, Enumerable.Range(0, film.Value.Frames).Select(i => $"overlay/{i:00}"))));

    public Picture? Find(string bundle, AssetName asset)
    {
        if (!bundle.StartsWith("locations", StringComparison.Ordinal))
            return null;
        if (Rooms.TryGetValue(asset.Name, out var room))
            return room();
        // Parsing drops the leading zero that Contents writes: overlay/07 asks for frame 7. Other
        // names in a film's bundle go on to the tests below.
        if (Films.TryGetValue(bundle, out var film) && asset.Name.StartsWith("overlay/", StringComparison.Ordinal)
            && int.TryParse(asset.Name.AsSpan("overlay/".Length), out int frame))
            return film.Frame(frame);
        string[] words = asset.Name.Split('_');
        // location_pets_fire gives element 3; an unknown element gives -1, which Max lifts to 0,
        // shadow. Portal numbers are lowered by one, gt floors are passed on as they stand.
        if (words is ["location", var kind, var which])
            return kind switch
            {
                "pets" => Habitats.Of(Math.Max(0, Array.IndexOf(Elements, which))).Whole,
                "portal" when int.TryParse(which, out int world) => Portals.Of(world - 1).Near,
                "gt" when int.TryParse(which, out int floor) => Sins.Of(floor).Whole,
                _ => null
            };
        if (!asset.Name.StartsWith("location", StringComparison.Ordinal) || !int.TryParse(asset.Name.AsSpan("location".Length), out int number))
            return null;
        // Dungeons.Of counts from 0 but QuestPlaces.Of takes the number in the name: 51 becomes
        // dungeon 0, while 50 stays 50.
        var place = number >= FirstDungeon ? Dungeons.Of(number - FirstDungeon) : QuestPlaces.Of(number);
        return number is Whirlwind or ShadowPortal ? place.Near : place.Whole;
    }
}
