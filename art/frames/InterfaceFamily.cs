/*
 * Tells which assets the bundle "ui" holds and how to paint each. Find tries its sources in a
 * fixed order and the first match wins; a part from the table becomes a Picture whose painting
 * waits until its function is called.
 */
namespace VantorGames.Art.Frames;

/// <summary>The bundle "ui".</summary>
internal sealed class InterfaceFamily : IFamily
{
    public const string Bundle = "ui";

    /// <summary>Painted as one picture.</summary>
    private static readonly Dictionary<string, Picture> Whole = new()
    {
        // In high windows the boards between the two mouldings grow.
        ["cabinet"] = new(Cabinet.Width, Cabinet.Height, Cabinet.Render) { Edges = new(0, 360, 0, 190) },
        ["grain"] = new(Paper.Size, Paper.Size, Paper.Veil) // a tile
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, InterfaceParts.All.Keys.Concat(Whole.Keys).Concat(Shades.All.Keys).Concat(MirrorShards.All.Keys))];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle != Bundle) return null;
        if (Whole.TryGetValue(asset.Name, out var whole)) return whole;
        // Must stay ahead of the parts table, which has a "pixel" too and would otherwise answer.
        if (asset.Name == "pixel") return Shades.Pixel;
        // Both lookups fill the same variable; the second runs only if the first finds nothing.
        if (Shades.All.TryGetValue(asset.Name, out var shade) || MirrorShards.All.TryGetValue(asset.Name, out shade)) return shade;
        if (!InterfaceParts.All.TryGetValue(asset.Name, out var part)) return null;
        return new(part.Width, part.Height, () => Paint(part, asset)) { Edges = new(part.SideX, part.SideY, part.SideX, part.SideY) };
    }

    /// <summary>
    /// The seed comes from the name without the tint, so all colours of a part share it.
    /// </summary>
    private static SKImage Paint(Part part, AssetName asset) => Studio.Figure(part.Width, part.Height, Dice.Seed(asset.Name),
        ink => part.Paint(new(ink, part.Width, part.Height, asset.Tint)), part.Width, part.Outline,
        part.Glows ? new Aura(Palette.Candle, 5, 0.75f) : null, grain: part.Grain);
}
