namespace VantorGames.Art.Legendary;

/// <summary>The gate that leads from the town to the tournament.</summary>
internal sealed class LegendFamily : IFamily
{
    private const string TournamentGate = "gt/portal";

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(TournamentGate, ["portal_day", "portal_night"])];

    public Picture? Find(string bundle, AssetName asset) =>
        bundle == TournamentGate ? Way(Palette.Hex(0xE0A040), asset.Name.EndsWith("night", StringComparison.Ordinal)) : null;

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
