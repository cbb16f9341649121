/*
 * Offers the pictures of the fortress and underworld buildings and finds one by its bundle and
 * asset name. Contents builds the names from level and building number, and Find takes them apart
 * again, so both have to keep to the same prefixes and numbering. Find only describes the picture;
 * the painting goes along as a function that sets the origin near the middle of the lower edge and
 * calls the painter.
 */
using System.Globalization;

namespace VantorGames.Art.Works;

/// <summary>
/// The buildings of fortress and underworld, one picture for each level: "fortress/buildings/fortress_buildings_lvl07", asset "08", and
/// "underworld/buildings/underworldbuildingslvl03", asset "10". They stand on the lower edge of their pictures.
/// </summary>
internal sealed class WorksFamily : IFamily
{
    private const string Above = "fortress/buildings/fortress_buildings_lvl", Below = "underworld/buildings/underworldbuildingslvl";
    // Its logs lie at the right.
    private const int Woodcutter = 3;
    /// <summary>
    /// Highest levels, themselves included. Bundles adds level 0, which makes 21 and 16 bundles.
    /// </summary>
    private const int FortressLevels = 20, UnderworldLevels = 15;

    /// <summary>
    /// Building n has entry n - 1, and the length of the list is also the number of buildings
    /// offered and accepted.
    /// </summary>
    private static readonly (int Width, int Height, float Scale)[] FortressSizes =
        [(900, 800, 1.5f), (477, 394, 0.86f), (502, 427, 0.94f), (471, 422, 1.14f), (476, 410, 1.36f), (553, 596, 1.16f), (468, 505, 0.94f), (573, 426, 0.98f), (487, 697, 1.45f), (586, 419, 1.66f), (587, 470, 1.14f), (1045, 836, 1.9f)];

    /// <summary>
    /// No scale here, because Pits.Paint fits itself to the width and height it is given.
    /// </summary>
    private static readonly (int Width, int Height)[] UnderworldSizes = [(947, 577), (565, 561), (415, 267), (808, 411), (580, 279), (872, 390), (730, 339), (629, 334), (564, 353), (718, 361)];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles(Above, FortressLevels, FortressSizes.Length).Concat(Bundles(Below, UnderworldLevels, UnderworldSizes.Length));

    private static IEnumerable<(string, IEnumerable<string>)> Bundles(string path, int levels, int buildings) =>
        Enumerable.Range(0, levels + 1).Select(level => (string.Create(CultureInfo.InvariantCulture, $"{path}{level:00}"), Enumerable.Range(1, buildings).Select(i => i.ToString("00", CultureInfo.InvariantCulture))));

    public Picture? Find(string bundle, AssetName asset)
    {
        bool isAbove = bundle.StartsWith(Above, StringComparison.Ordinal);
        if (!isAbove && !bundle.StartsWith(Below, StringComparison.Ordinal)) return null;
        // The range check has to come before the lists are indexed below; a name that is no number
        // gives null too.
        if (!int.TryParse(bundle.AsSpan(isAbove ? Above.Length : Below.Length), out int level) || !int.TryParse(asset.Name, out int building) || building < 1 || building > (isAbove ? FortressSizes.Length : UnderworldSizes.Length)) return null;
        if (isAbove)
        {
            var (width, height, scale) = FortressSizes[building - 1];
            return Standing(width, height, building, ink => { using (ink.Posed(width / 2f - (building == Woodcutter ? 44 : 0), height - 30, 0, scale)) FortressScene.Building(ink, (Places.Works)(building - 1), level); });
        }
        var size = UnderworldSizes[building - 1];
        // Adding 20 keeps these seeds, 21 to 30, apart from the fortress's 1 to 12. With the foot
        // 26 above the edge, the 50 that Paint takes off the height leaves 24 free at the top.
        return Standing(size.Width, size.Height, building + 20, ink => { using (ink.Posed(size.Width / 2f, size.Height - 26)) Pits.Paint(ink, building, level, size.Width, size.Height); });
    }

    private static Picture Standing(int width, int height, int seed, Action<Ink> paint) => new(width, height, () => Studio.Figure(width, height, seed, paint, width, 4));
}
