namespace VantorGames.Art;

/// <summary>Writes pictures with everything that each bundle holds, so that one can judge a family as a whole.</summary>
public static class ContactSheets
{
    private const int Page = 120;
    private static readonly SKColor Ground = Palette.Hex(0x7A5B41);

    /// <summary>Without names all bundles are written; a name also stands for all bundles below it ("items" for "items/rings").</summary>
    public static void WriteAll(string folder, params IReadOnlyCollection<string> bundles)
    {
        Directory.CreateDirectory(folder);
        var assets = new PaintedAssets();
        foreach (string bundle in assets.Bundles)
        {
            if (bundles.Count > 0 && !bundles.Any(name => bundle == name || bundle.StartsWith(name + "/", StringComparison.Ordinal))) continue;
            int page = 0;
            foreach (var names in assets.AssetsOf(bundle).Chunk(Page))
                Write(Path.Combine(folder, $"{bundle.Replace('/', '-')}{(page++ > 0 ? $"-{page}" : "")}.png"), assets, bundle, names);
        }
    }

    private static void Write(string path, PaintedAssets assets, string bundle, string[] names)
    {
        var sprites = names.AsParallel().AsOrdered().Select(name => (Sprite)assets.Make(bundle, name, typeof(Sprite))!).ToArray();
        bool wide = sprites.Max(sprite => sprite.Texture.Width) > 1000;
        int columns = wide ? Math.Min(3, names.Length) : Math.Min(12, names.Length), cell = wide ? 960 : 200;
        ContactSheet.Write(path, columns, cell, wide ? 540 : cell, [.. sprites.Select(sprite => sprite.Texture.Image)], Ground);
    }
}
