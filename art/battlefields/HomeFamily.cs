namespace VantorGames.Art.Battlefields;

/// <summary>
/// What is seen behind the portrait of an opponent: a piece of the place that his kind comes from, softer than the place itself, so that he
/// stands out.
/// The bundles lie below "monsters/backgrounds".
/// </summary>
internal sealed class HomeFamily : IFamily
{
    private const string Folder = "monsters/backgrounds/", Pets = Folder + "petsbackgrounds", PetPrefix = "pet_bg_";
    private const int Size = 560, Piece = 1080;

    private static readonly string[] Habitats = ["shadow", "light", "earth", "fire", "water"];

    /// <summary>
    /// Bundles with their pictures, and where each was seen: the number of a dungeon, or a ground of its own. X is the middle of the piece.
    /// </summary>
    private static readonly Dictionary<string, (string Name, Func<Setting> Place, float X)[]> Homes = new()
    {
        ["monsterbackgroundsgeneral"] = [("bg_monster_general", () => QuestPlaces.Of(12), 700)],
        ["monsterbackgroundsguild"] =
        [
            ("bg_monster_raid_1", Battlegrounds.Lair, 1490), ("bg_monster_raid_2", Battlegrounds.Walls, 900),
            ("bg_monster_raid_3", Battlegrounds.Underworld, 860), ("bg_monster_hydra", Battlegrounds.Lake, 1760)
        ],
        ["monsterbackgroundstower"] = [("bg_monster_tower", Battlegrounds.TowerTop, 1900)],
        ["monsterbackgroundeasteros"] = [Dungeon("easteros", 26)], ["monsterbackgroundsacademy"] =
        [
            Dungeon("academy_1", 15), Dungeon("academy_2", 27)
        ],
        ["monsterbackgroundbirthday"] = [Dungeon("birthday", 20, 700)], ["monsterbackgrounddragons"] = [Dungeon("dragon", 21, 620)],
        ["monsterbackgroundhorror"] = [Dungeon("horror", 22, 640)], ["monsterbackgroundsuperheroes"] = [Dungeon("superheroes", 23, 1500)],
        ["monsterbackgroundanime"] = [Dungeon("anime", 24)], ["monsterbackgroundgiantmonsters"] = [Dungeon("monster", 25, 700)],
        ["monsterbackgroundsring"] = [Dungeon("ring", 16)], ["monsterbackgroundsnordic"] = [Dungeon("nordic", 18)],
        ["monsterbackgroundsgreek"] = [Dungeon("greek", 19)]
    };

    private static (string, Func<Setting>, float) Dungeon(string name, int number, float x = 1280) =>
        ("bg_monster_" + name, () => Dungeons.Of(number), x);

    /// <summary>The two strongest of each habitat live farther in.</summary>
    private static IEnumerable<string> PetNames =>
        Habitats.SelectMany(habitat => new[] { PetPrefix + habitat, $"{PetPrefix}{habitat}_boss1", $"{PetPrefix}{habitat}_boss2" });

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Homes.Select(home => (Folder + home.Key, home.Value.Select(picture => picture.Name))).Append((Pets, PetNames));

    public Picture? Find(string bundle, AssetName asset)
    {
        if (!bundle.StartsWith(Folder, StringComparison.Ordinal))
            return null;
        if (bundle == Pets && asset.Name.Split('_') is ["pet", "bg", var habitat, ..] words)
            return Cut(() => Battlefields.Habitats.Of(Math.Max(0, Array.IndexOf(Habitats, habitat))),
                words.ElementAtOrDefault(3) switch { "boss1" => 560, "boss2" => 2000, _ => 1280 }, words.Length > 3);
        var (name, place, x) = Homes.GetValueOrDefault(bundle[Folder.Length..])?.FirstOrDefault(picture => picture.Name == asset.Name) ?? default;
        return name == null ? null : Cut(place, x, false);
    }

    private static Picture Cut(Func<Setting> place, float x, bool isDark) => Picture.Square(Size, size =>
    {
        var piece = SKRect.Create(x - Piece / 2f, 1290 - Piece, Piece, Piece);
        // It is shown at half the size anyway.
        using var half = place().HalfOf(piece);
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(half, SKMatrix.CreateScale(0.5f, 0.5f).MapRect(piece), new SKRect(0, 0, size, size),
            new SKSamplingOptions(SKFilterMode.Linear));
        surface.Canvas.DrawColor(Palette.Fade(isDark ? Palette.Night : Palette.Hex(0xB8A890), 0.24f), SKBlendMode.SrcOver);
        return surface.Snapshot();
    }) with
    { IsOpaque = true };
}
