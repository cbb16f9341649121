namespace VantorGames.Art;

/// <summary>Writes pictures with everything that each family holds, so that one can judge it as a whole.</summary>
public static class ContactSheets
{
    private const int Page = 120, WidePage = 12;
    private static readonly SKColor Ground = Palette.Hex(0x7A5B41);

    /// <summary>Without names all bundles are written; a name also stands for all bundles below it ("items" for "items/rings").</summary>
    public static void WriteAll(string folder, params IReadOnlyCollection<string> bundles)
    {
        Directory.CreateDirectory(folder);
        var assets = new PaintedAssets();
        foreach (var sheet in PaintedAssets.Pictures.Where(IsWanted).GroupBy(SheetOf))
        {
            var names = sheet.SelectMany(bundle => assets.AssetsOf(bundle), (bundle, asset) => (bundle, asset)).ToArray();
            bool wide = SpriteOf(names[0]).Texture.Width > 1000;
            int page = 0;
            foreach (var part in names.Chunk(wide ? WidePage : Page))
                Write(Path.Combine(folder, $"{sheet.Key.Replace('/', '-')}{(page++ > 0 ? $"-{page}" : "")}.png"), wide,
                    [.. part.AsParallel().AsOrdered().Select(SpriteOf)]);
        }

        bool IsWanted(string bundle) => bundles.Count == 0 || bundles.Any(name => IsIn(bundle, name));
        // Many bundles hold one picture: a monster, a place. They share the sheet of their folder.
        string SheetOf(string bundle) => assets.AssetsOf(bundle).Count > 1 || !bundle.Contains('/') ? bundle : bundle[..bundle.LastIndexOf('/')];
        Sprite SpriteOf((string Bundle, string Asset) name) => (Sprite)assets.Make(name.Bundle, name.Asset, typeof(Sprite))!;
    }

    /// <summary>Whether a bundle, or a folder of bundles, has this name.</summary>
    public static bool Has(string name) => PaintedAssets.Pictures.Any(bundle => IsIn(bundle, name));

    private static bool IsIn(string bundle, string name) => bundle == name || bundle.StartsWith(name + "/", StringComparison.Ordinal);

    private static void Write(string path, bool wide, Sprite[] sprites)
    {
        int columns = Math.Min(wide ? 3 : 12, sprites.Length), cell = wide ? 960 : 200;
        ContactSheet.Write(path, columns, cell, wide ? 540 : cell, [.. sprites.Select(sprite => sprite.Texture.Image)], Ground);
        foreach (var sprite in sprites)
            sprite.Texture.Dispose();
        GC.Collect();
    }
}
