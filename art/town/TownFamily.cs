namespace VantorGames.Art.Town;

/// <summary>
/// The town in parts: "town/townsprites" and the same in winter. The pivot of each part is the middle of the scene, so that all of them,
/// placed on one point at their own size, make the whole picture.
/// </summary>
internal sealed class TownFamily : IFamily
{
    private const string Summer = "town/townsprites", Winter = "town/townwintersprites", Life = "town/townanimationsprites",
        Portal = "yellowportalsprites";

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (Summer, Names), (Winter, Names),
        .. TownLife.Names.GroupBy(name => name.StartsWith("yellow_portal", StringComparison.Ordinal) ? Portal : Life)
            .Select(bundle => (bundle.Key, bundle.AsEnumerable()))
    ];

    private static IEnumerable<string> Names => TownScene.Pieces.Keys.Where(name => name != "lamp").Prepend("background")
        .SelectMany(name => new[] { $"day/{name}", $"night/{name}" }).Append("lamp");

    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle is Life or Portal)
            return TownLife.Find(asset.Name);
        if (bundle is not (Summer or Winter))
            return null;
        // "day/witch" is the witch by day.
        string[] words = asset.Name.Split('_', '/');
        var hour = new Hour(words.Contains("night"), bundle == Winter);
        string name = string.Join('_', words.Where(word => word is not ("day" or "night" or "button")));
        if (name == "background")
            return TownScene.Backdrop(hour);
        return TownScene.Pieces.TryGetValue(name, out var piece)
            ? Picture.Part(piece.Area, TownScene.Width, TownScene.Height, () => TownScene.Render(piece, hour))
            : null;
    }
}
