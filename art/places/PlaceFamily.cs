/*
 * Finds the background for a screen by its asset name, first among the fixed Rooms, then as a
 * numbered quest place. Find only wraps a function in a Picture.
 */
namespace VantorGames.Art.Places;

/// <summary>Backgrounds of screens, 2560 x 1440: "locations/questbackground3", asset "location04".</summary>
internal sealed class PlaceFamily : IFamily
{
    private const int Width = 2560, Height = 1440;

    /// <summary>
    /// Holds functions and not images, so filling the table paints nothing.
    /// </summary>
    private static readonly Dictionary<string, Func<SKImage>> Rooms = new()
    {
        ["arena_day"] = () => Interiors.Arena(), ["arena_night"] = () => Interiors.Arena(true),
        ["bg_options"] = () => Interiors.Hall(HallKind.Study, Palette.Wine, Palette.Hex(0x8A8476)),
        ["bg_registration"] = () => Interiors.Hall(HallKind.Studio, Palette.Wine, Palette.Hex(0x8C9A8C)),
        ["guildbackground1"] = () => Interiors.Hall(HallKind.Guild, Palette.Royal, Palette.Hex(0xA08C78)),
        ["bg_fort"] = () => FortressScene.Render([14, 6, 12, 11, 9, 10, 7, 8, 9, 5, 6, 10])
    };

    /// <summary>
    /// Bundles count from 0 but their assets from 1: questbackground3 holds location04.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Enumerable.Range(0, 21).Select(i => ($"locations/questbackground{i}", (IEnumerable<string>)[$"location{i + 1:00}"]));

    public Picture? Find(string bundle, AssetName asset)
    {
        if (!bundle.StartsWith("locations", StringComparison.Ordinal)) return null;
        if (Rooms.TryGetValue(asset.Name, out var room)) return new(Width, Height, room) { IsOpaque = true };
        // "location04" is read as 4; a name without a valid number after "location" gives null.
        // The number's range isn't checked here.
        return asset.Name.StartsWith("location", StringComparison.Ordinal) && int.TryParse(asset.Name.AsSpan("location".Length), out int number)
            ? new(Width, Height, () => QuestPlaces.Render(number)) { IsOpaque = true } : null;
    }
}
