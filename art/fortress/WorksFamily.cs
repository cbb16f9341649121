/*
 * Turns the names of bundles and assets into pictures of the buildings and of the scenes around
 * them. Contents lists the buildings of each level and the grounds; Find answers for these and for
 * further names such as fog, plots and soldiers, and gives null for what it doesn't know. For a
 * building, IsBuilding reads level and number out of the two names, and OfFortress or OfUnderworld
 * wraps the painting in a Picture. FortressSizes ties it together, since its length is also the
 * number of fortress buildings.
 */
using System.Globalization;

namespace VantorGames.Art.Fortress;

/// <summary>
/// The buildings of fortress and underworld, one picture for each level: "fortress/buildings/fortress_buildings_lvl07", asset "08", and
/// "underworld/buildings/underworldbuildingslvl03", asset "10". They stand on the lower edge of their pictures.
/// </summary>
internal sealed class WorksFamily : IFamily
{
    /// <summary>The number of the building that is the middle of the underworld.</summary>
    public const int Heart = 1;

    /// <summary>
    /// Both are prefixes that end just before the level, so Bundles can append the number and
    /// IsBuilding can parse what follows.
    /// </summary>
    private const string Above = "fortress/buildings/fortress_buildings_lvl", Below = "underworld/buildings/underworldbuildingslvl";
    private const string Night = "/night";
    private const string Attack = "fortress/attack", GroundBundle = "fortress/grounds", Weather = "fortress/weather",
        Plots = "fortress/plots", PlotsBelow = "underworld/plots";
    // Its logs lie at the right.
    private const int Woodcutter = 3;
    /// <summary>
    /// The levels are the highest ones, and Contents starts at 0, which makes 21 bundles for the
    /// fortress and 16 for the underworld.
    /// </summary>
    private const int FortressLevels = 20, UnderworldLevels = 15, UnderworldBuildings = 10;

    /// <summary>
    /// One entry for each building, in the order of FortressWorks. Building 8 is the entry at index
    /// 7: 573 by 426, painted at a scale of 0.98. A new entry also widens the range that Contents
    /// and Find accept.
    /// </summary>
    private static readonly (int Width, int Height, float Scale)[] FortressSizes =
        [(900, 800, 1.5f), (477, 394, 0.86f), (502, 427, 0.94f), (471, 422, 1.14f), (476, 410, 1.36f), (553, 596, 1.16f), (468, 505, 0.94f),
            (573, 426, 0.98f), (487, 697, 1.45f), (586, 419, 1.66f), (587, 470, 1.14f), (1045, 836, 1.9f)];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles(Above, FortressLevels, FortressSizes.Length).Concat(Bundles(Below, UnderworldLevels, UnderworldBuildings))
            .Append((GroundBundle, Grounds.All.Keys));

    /// <summary>
    /// Levels count from 0 and buildings from 1, both with at least two digits: "00" is the first
    /// level, "01" the first building.
    /// </summary>
    private static IEnumerable<(string, IEnumerable<string>)> Bundles(string path, int levels, int buildings) =>
        Enumerable.Range(0, levels + 1).Select(level => (string.Create(CultureInfo.InvariantCulture, $"{path}{level:00}"),
            Enumerable.Range(1, buildings).Select(i => i.ToString("00", CultureInfo.InvariantCulture))));

    /// <summary>
    /// The arms are tried from the top, so the fixed names of the attack come before the soldiers,
    /// whose names have three parts: "soldier/3/12" is rank 3, comrade 12. The patterns for
    /// buildings come last because they have to parse both names.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => (bundle, asset.Name) switch
    {
        (_, "bg_underworld") => Cavern.Whole,
        (GroundBundle, var name) when Grounds.All.TryGetValue(name, out var ground) => new(Grounds.Width, Grounds.Height, ground) { IsOpaque = true },
        (Weather, "fog") => new(FortressScene.FogWidth, FortressScene.FogHeight, FortressScene.Fog),
        ("fortress/garrison", "people") =>
            new(FortressScene.GarrisonArea.Width, FortressScene.GarrisonArea.Height, FortressScene.Garrison),
        ("fortress/garrison", "labourers") => new(Builders.Area.Width, Builders.Area.Height, FortressScene.Labourers),
        (Plots, var name) when int.TryParse(name, out int building) && building >= 1 && building <= FortressSizes.Length =>
            FortressScene.Plot(building),
        (PlotsBelow, var name) when int.TryParse(name, out int building) && building is >= 1 and <= UnderworldBuildings => Cavern.Plot(building),
        (Attack, "field") => new(Siege.Width, Siege.Height, Siege.Field) { IsOpaque = true },
        (Attack, "sergeant") => Picture.Square(400, Siege.WaitingSergeant),
        ("fortress/depot", "picture") => Picture.Square(400, SecretDepot.Render),
        (Attack, var name) when name.Split('/') is ["soldier", var rank, var comrade]
            && int.TryParse(rank, out int learnt) && int.TryParse(comrade, out int number) =>
            Picture.Square(320, size => Monsters.Garrison.March(learnt, number, size)),
        _ when IsBuilding(bundle, asset, Above, FortressSizes.Length, out int level, out int building) =>
            OfFortress(building, level, isNight: asset.Name.EndsWith(Night, StringComparison.Ordinal)),
        _ when IsBuilding(bundle, asset, Below, UnderworldBuildings, out int level, out int building) => OfUnderworld(building, level),
        _ => null
    };

    /// <summary>
    /// For a bundle ending in "lvl07" and the asset "08/night" this gives level 7 and building 8.
    /// The night suffix is removed for the underworld as well, where the picture is the same by day
    /// and night.
    /// </summary>
    private static bool IsBuilding(string bundle, AssetName asset, string path, int buildings, out int level, out int building)
    {
        (level, building) = (0, 0);
        // The numbers are set to 0 beforehand because a failed prefix or level ends the chain
        // before building is parsed.
        return bundle.StartsWith(path, StringComparison.Ordinal) && int.TryParse(bundle.AsSpan(path.Length), out level)
            && int.TryParse(asset.Name.Replace(Night, "", StringComparison.Ordinal), out building) && building >= 1 && building <= buildings;
    }

    private static Picture OfFortress(int building, int level, bool isNight)
    {
        // building must already be known to lie within the table, which Find ensures through
        // IsBuilding.
        var (width, height, scale) = FortressSizes[building - 1];
        return new(width, height, () => Studio.Figure(width, height, building, ink =>
        {
            // Puts the origin of the drawing at the middle, 30 above the lower edge. For building
            // 8 that is 286.5, 396; the woodcutter moves 44 to the left, from 251 to 207, to make
            // room for the logs.
            using var _ = ink.Posed(width / 2f - (building == Woodcutter ? 44 : 0), height - 30, 0, scale);
            FortressBuildings.Paint(ink, (FortressWorks)(building - 1), level);
        }, width, 3, ambient: isNight ? LightMap.Moonlight : null));
    }

    /// <summary>The heart is shown larger than the others, so it has more pixels and a finer outline.</summary>
    public static Picture OfUnderworld(int building, int level) => Picture.Square(building == Heart ? 720 : 560, size =>
        Studio.Figure(size, building + 20, ink =>
        {
            // Pits.Side is also the width handed to Studio.Figure, so the drawing keeps its own
            // units whether size is 720 or 560.
            using var _ = ink.Posed(Pits.Side / 2, Pits.Foot);
            Pits.Paint(ink, building, level);
        }, Pits.Side, building == Heart ? 2.4f : 4));
}
