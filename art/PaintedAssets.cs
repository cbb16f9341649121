using System.Collections.Concurrent;
using VantorGames.Engine.Content;
using VantorGames.Engine.Scene;

namespace VantorGames.Art;

/// <summary>
/// Answers for every picture of the game by painting it from its name. A name that nobody has painted yet gets a plain picture
/// in the same look and one line in the log.
/// </summary>
public sealed class PaintedAssets : IAssetSource
{
    private const string Reduced = "_sd";

    private static readonly IFamily[] Families = [new InterfaceFamily(), new SignFamily()];

    private readonly ConcurrentDictionary<(string Bundle, string Asset), Lazy<Sprite>> _sprites = new();
    private readonly Dictionary<string, string[]> _contents = Families.SelectMany(family => family.Contents)
        .GroupBy(shelf => shelf.Bundle).ToDictionary(shelf => shelf.Key, shelf => shelf.SelectMany(part => part.Assets).ToArray());

    public IReadOnlyCollection<string> Bundles => _contents.Keys;

    public IReadOnlyCollection<string> AssetsOf(string bundle) => _contents.GetValueOrDefault(Plain(bundle)) ?? [];

    public object? Make(string bundle, string asset, Type type)
    {
        if (type == typeof(Sprite)) return SpriteOf(bundle, asset);
        if (type == typeof(Texture)) return SpriteOf(bundle, asset).Texture;
        return null;
    }

    private Sprite SpriteOf(string bundle, string asset) =>
        _sprites.GetOrAdd((bundle, asset), name => new(() => Paint(name.Bundle, name.Asset))).Value;

    private static Sprite Paint(string bundle, string asset)
    {
        var picture = PictureOf(Plain(bundle), Plain(asset));
        if (asset.EndsWith(Reduced, StringComparison.Ordinal)) picture = picture.Halved();
        return new(asset, new Texture(asset, picture.Paint())) { Edges = picture.Edges, Pivot = picture.Pivot };
    }

    private static Picture PictureOf(string bundle, string asset)
    {
        var name = AssetName.Parse(asset);
        foreach (var family in Families)
            if (family.Find(bundle, name) is { } picture) return picture;
        Log.Warning($"Nobody has painted {bundle}/{asset} yet.");
        return Unpainted.Picture(asset);
    }

    private static string Plain(string name) => name.EndsWith(Reduced, StringComparison.Ordinal) ? name[..^Reduced.Length] : name;
}
