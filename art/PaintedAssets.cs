using System.Collections.Concurrent;
using VantorGames.Art.Sound;
using VantorGames.Engine.Content;

namespace VantorGames.Art;

/// <summary>
/// Answers for every picture of the game by painting it from its name, and for every sound by playing it. A name that nobody has painted
/// yet gets a plain picture in the same look and one line in the log.
/// </summary>
/// <param name="folder">Where pictures and sounds are kept that took time to make; without it they are made at every start.</param>
/// <param name="store">That of the game which shows the pictures; without it they are painted at full size and stay until they are disposed.</param>
/// <param name="quickMilliseconds">A picture that is painted within this time is not worth a file.</param>
public sealed class PaintedAssets(string? folder = null, TextureStore? store = null, double quickMilliseconds = 6) : IAssetSource
{
    private const string Reduced = "_sd";
    /// <summary>Larger sets, like all rings of the game, are painted as they are looked at.</summary>
    private const int PaintedAtOnce = 64;
    private const int MostKeptPixels = 1024 * 1024;

    private static readonly IFamily[] Families =
    [
        new PastimeFamily(),
        new TournamentFamily(),
        new WorksFamily(),
        new PetFamily(),
        new InterfaceFamily(),
        new FightFamily(),
        new LetterFamily(),
        new SignFamily(),
        new SparkFamily(),
        new HeroFamily(),
        new PeopleFamily(),
        new ItemFamily(),
        new WonderFamily(),
        new BossFamily(),
        new MonsterFamily(),
        new PlaceFamily(),
        new MarketFamily(),
        new HallFamily(),
        new RunFamily(),
        new HomeFamily(),
        new DungeonFamily(),
        new ArmsFamily(),
        new TownFamily(),
        new TavernFamily(),
        new Gambling.GamblingFamily(),
        new Cinema.PictureHouse(),
        new RoomFamily(),
        new LeisureFamily(),
        new TokenFamily(),
        new StartFamily()
    ];

    // The first picture of the game does not wait for the tables of all families.
    private static readonly Lazy<Dictionary<string, string[]>> Contents = new(() => Families.SelectMany(family => family.Contents)
        .GroupBy(shelf => shelf.Bundle).ToDictionary(shelf => shelf.Key, shelf => shelf.SelectMany(part => part.Assets).ToArray()));

    private readonly TextureStore _store = store ?? new();
    private readonly PictureFiles? _files = folder == null ? null : new(Path.Combine(folder, "pictures"), quickMilliseconds);
    private readonly PlayedSounds _sounds = new(folder == null ? null : Path.Combine(folder, "sounds"));
    private readonly ConcurrentDictionary<string, Sprite> _sprites = new();

    /// <summary>Pictures are painted as they are loaded, so that no frame waits for one. Else each waits until its pixels are needed.</summary>
    public bool PaintsAhead { get; init; } = true;
    /// <inheritdoc cref="PlayedSounds.IsSilent"/>
    public bool IsSilent { get => _sounds.IsSilent; init => _sounds.IsSilent = value; }

    public IReadOnlyCollection<string> Bundles => [.. Pictures, .. _sounds.Bundles];

    /// <summary>The bundles with pictures.</summary>
    public static IReadOnlyCollection<string> Pictures => Contents.Value.Keys;

    public IReadOnlyCollection<string> AssetsOf(string bundle) => Contents.Value.GetValueOrDefault(Plain(bundle)) ?? _sounds.AssetsOf(bundle);

    public object? Make(string bundle, string asset, Type type)
    {
        if (type == typeof(Sprite))
            return Ready(SpriteOf(bundle, asset));
        if (type == typeof(Texture))
            return Ready(SpriteOf(bundle, asset)).Texture;
        return PictureSets.CanFill(type) ? MakeSet(bundle, type) : _sounds.Make(bundle, asset, type);
    }

    private object MakeSet(string bundle, Type type)
    {
        var sprites = new List<Sprite>();
        string suffix = bundle.EndsWith(Reduced, StringComparison.Ordinal) ? Reduced : "";
        object set = new PictureSets((at, name, isLater) => Noted(SpriteOf(at, name + suffix), isLater), AssetsOf).Fill(type, bundle);
        if (PaintsAhead && sprites.Count <= PaintedAtOnce)
            Parallel.ForEach(sprites, sprite => Ready(sprite));
        return set;

        Sprite Noted(Sprite sprite, bool isLater)
        {
            if (!isLater)
                sprites.Add(sprite);
            return sprite;
        }
    }

    private Sprite Ready(Sprite sprite)
    {
        if (PaintsAhead)
            sprite.Texture.Prepare();
        return sprite;
    }

    private Sprite SpriteOf(string bundle, string asset) => _sprites.GetOrAdd($"{bundle}/{asset}", _ =>
    {
        var picture = PictureOf(Plain(bundle), Plain(asset));
        string name = asset[(asset.LastIndexOf('/') + 1)..];
        return new(name, TextureOf(picture))
        {
            Edges = picture.Edges,
            Pivot = picture.Pivot,
            Accent = Accents.Of(Plain(bundle), Plain(asset)),
            Above = picture.Above is { } above ? new(name, TextureOf(above, "-above")) : null,
            Below = picture.Below is { } below ? new(name, TextureOf(below, "-below")) : null
        };

        // A reduced picture has the size of the full one, only fewer pixels. Its texture must not be named like one that has to be enlarged.
        PaintedTexture TextureOf(Picture picture, string part = "") =>
            new(Plain(name) + part, $"{Plain(bundle)}/{Plain(asset)}{part}", picture, _store, _files)
            {
                IsReduced = asset.EndsWith(Reduced, StringComparison.Ordinal),
                // The title comes nearer while it is shown.
                IsExact = asset.Contains('@') || bundle == "start",
                IsKept = bundle is "ui" or "icons" or "particles" && picture.Width * picture.Height <= MostKeptPixels
            };
    });

    private static Picture PictureOf(string bundle, string asset)
    {
        var name = AssetName.Parse(asset);
        foreach (var family in Families)
            if (family.Find(bundle, name) is { } picture)
                return picture;
        Log.Warning($"Nobody has painted {bundle}/{asset} yet.");
        return Unpainted.Picture(asset);
    }

    private static string Plain(string name) =>
        (name.EndsWith(Reduced, StringComparison.Ordinal) ? name[..^Reduced.Length] : name).Replace(Reduced + "/", "/", StringComparison.Ordinal);
}
