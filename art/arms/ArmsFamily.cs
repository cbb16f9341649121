namespace VantorGames.Art.Arms;

/// <summary>
/// The parts of coats of arms: the bundle "coasprites". All are painted on one ground, so that they fit when they are laid on one another:
/// supporter, banner, shield, its colours, emblem, order, helmet, helm. In the colours of a shield and in emblems red, green and blue say how much of
/// the first, second and third tint is there.
/// </summary>
internal sealed class ArmsFamily : IFamily
{
    private const string Bundle = "coasprites", HallBundle = "guildhall";
    private const int Size = 640;

    private static readonly Dictionary<string, (int Count, Action<Ink, int> Paint)> Parts = new()
    {
        ["helm"] = (21, Crests.Paint), ["supporter"] = (34, Bearings.Supporters), ["shield"] = (23, Shields.Rim),
        ["shield_color"] = (23, Shields.Colours), ["banner"] = (12, Bearings.Motto), ["helmet"] = (24, Crests.Helmet),
        ["order"] = (16, Bearings.Order),
        ["emblem"] = (68, Bearings.Emblem)
    };

    private static readonly Dictionary<string, Picture> Hall = new() { ["hanging"] = GuildHanging.Cloth, ["empty"] = EmptyHall.Table };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (HallBundle, Hall.Keys),
        (Bundle, Parts.SelectMany(part => Enumerable.Range(0, part.Value.Count).Select(i => $"{part.Key}/{i}")))
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle == HallBundle)
            return Hall.GetValueOrDefault(asset.Name);
        if (bundle != Bundle || asset.Name.Split('/') is not [var part, var text] || !Parts.TryGetValue(part, out var kind)
            || !int.TryParse(text, out int number))
            return null;
        bool isMask = part is "shield_color" or "emblem";
        return Picture.Square(Size, size =>
            Studio.Figure(size, size, Dice.Seed(part) + number, ink => kind.Paint(ink, number), 640, isMask ? 0 : 6, grain: !isMask));
    }
}
