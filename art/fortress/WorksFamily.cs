using System.Globalization;

namespace VantorGames.Art.Fortress;

/// <summary>
/// The buildings of fortress and underworld, one picture for each level: "fortress/buildings/fortress_buildings_lvl07", asset "08", and
/// "underworld/buildings/underworldbuildingslvl03", asset "10". They stand on the lower edge of their pictures.
/// </summary>
internal sealed class WorksFamily : IFamily
{
    private const string Above = "fortress/buildings/fortress_buildings_lvl", Below = "underworld/buildings/underworldbuildingslvl";
    private const string Attack = "fortress/attack", GroundBundle = "fortress/grounds", Weather = "fortress/weather";
    // Its logs lie at the right.
    private const int Woodcutter = 3;
    private const int FortressLevels = 20, UnderworldLevels = 15, UnderworldBuildings = 10, Heart = 1;

    private static readonly (int Width, int Height, float Scale)[] FortressSizes =
        [(900, 800, 1.5f), (477, 394, 0.86f), (502, 427, 0.94f), (471, 422, 1.14f), (476, 410, 1.36f), (553, 596, 1.16f), (468, 505, 0.94f),
            (573, 426, 0.98f), (487, 697, 1.45f), (586, 419, 1.66f), (587, 470, 1.14f), (1045, 836, 1.9f)];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles(Above, FortressLevels, FortressSizes.Length).Concat(Bundles(Below, UnderworldLevels, UnderworldBuildings))
            .Append((GroundBundle, Grounds.All.Keys));

    private static IEnumerable<(string, IEnumerable<string>)> Bundles(string path, int levels, int buildings) =>
        Enumerable.Range(0, levels + 1).Select(level => (string.Create(CultureInfo.InvariantCulture, $"{path}{level:00}"),
            Enumerable.Range(1, buildings).Select(i => i.ToString("00", CultureInfo.InvariantCulture))));

    public Picture? Find(string bundle, AssetName asset)
    {
        if (asset.Name == "bg_underworld")
            return new(2560, 1440, Cavern.Render) { IsOpaque = true };
        if (bundle == GroundBundle && Grounds.All.TryGetValue(asset.Name, out var ground))
            return new(Grounds.Width, Grounds.Height, ground) { IsOpaque = true };
        if (bundle == Weather && asset.Name == "fog")
            return new(FortressScene.FogWidth, FortressScene.FogHeight, FortressScene.Fog);
        if (bundle == Attack && asset.Name == "field")
            return new(Siege.Width, Siege.Height, Siege.Field) { IsOpaque = true };
        if (bundle == Attack && asset.Name.Split('/') is ["sergeant", [>= '0' and <= '4' and var worry]])
            return Picture.Square(400, size => Siege.Sergeant(worry - '0', size)) with { IsOpaque = true };
        if (bundle == Attack && asset.Name.Split('/') is ["soldier", [>= '0' and <= '2' and var kind]])
            return Picture.Square(320, size => Studio.Figure(size, kind, ink => Siege.Soldier(ink, kind - '0')));
        bool isAbove = bundle.StartsWith(Above, StringComparison.Ordinal);
        if (!isAbove && !bundle.StartsWith(Below, StringComparison.Ordinal))
            return null;
        if (!int.TryParse(bundle.AsSpan(isAbove ? Above.Length : Below.Length), out int level) || !int.TryParse(asset.Name, out int building)
            || building < 1 || building > (isAbove ? FortressSizes.Length : UnderworldBuildings))
            return null;
        if (isAbove)
        {
            var (width, height, scale) = FortressSizes[building - 1];
            return Standing(width, height, building, ink =>
            {
                using (ink.Posed(width / 2f - (building == Woodcutter ? 44 : 0), height - 30, 0,
                scale))
                    FortressBuildings.Paint(ink, (FortressWorks)(building - 1), level);
            });
        }
        return Picture.Square(building == Heart ? 720 : 560, size => Studio.Figure(size, building + 20, ink =>
        {
            using var _ = ink.Posed(Pits.Side / 2, Pits.Foot);
            Pits.Paint(ink, building, level);
        }, Pits.Side, building == Heart ? 2.4f : 4));
    }

    private static Picture Standing(int width, int height, int seed, Action<Ink> paint) =>
        new(width, height, () => Studio.Figure(width, height, seed, paint, width, 3));
}
