/*
 * Puts a background behind an opponent, either a picture or a tinted light. Load chooses by fight
 * type and then by number: tournaments and portal enemies get light, pets their habitat, and other
 * monsters the picture of their family, or a glow if they have none. The Families table yields the
 * picture, bundle and atlas names through FamilyOf. Loaded pictures land in Cache under their
 * sprite names, which LoadFrom checks before it loads an atlas.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>All pictures of a bundle that belong together.</summary>
public sealed record SpriteAtlas(Sprite[] Sprites);

/// <summary>What lies behind an opponent: the home of his family, or light in a colour of his own.</summary>
public static partial class MonsterBackgroundSprites
{
    private const string Folder = "monsters/backgrounds/", PetPrefix = "pet_bg_";
    /// <summary>
    /// Pets begin at 800, a multiple of 20, so a pet's number modulo 20 is also its place within
    /// the habitat.
    /// </summary>
    private const int PetsPerHabitat = 20, FirstPortalEnemy = 500, LastPortalEnemy = 599;

    /// <summary>The families by their numbers, with the ends of the names of their bundle and their atlas.</summary>
    private static readonly (int First, int Last, string Picture, string Bundle, string Atlas)[] Families =
    [
        (1, 172, "general", "sgeneral", "General"), (1320, 1329, "general", "sgeneral", "General"),
        (193, 242, "raid", "sguild", "Guild"), (400, 499, "tower", "stower", "Tower"), (600, 619, "easteros", "easteros", "Easteros"),
        (1100, 1112, "academy_1", "sacademy", "Academy"), (1113, 1119, "academy_2", "sacademy", "Academy"),
        (1120, 1129, "birthday", "birthday", "Birthday"), (1130, 1139, "dragon", "dragons", "Dragons"), (1140, 1149, "horror", "horror", "Horror"),
        (1150, 1159, "superheroes", "superheroes", "Superheroes"), (1160, 1169, "anime", "anime", "Anime"),
        (1170, 1179, "monster", "giantmonsters", "GiantMonsters"), (1200, 1219, "ring", "sring", "Ring"), (1300, 1319, "hydra", "sguild", "Guild"),
        (1400, 1409, "nordic", "snordic", "Nordic"), (1410, 1419, "greek", "sgreek", "Greek")
    ];

    /// <summary>
    /// Keyed by sprite name, so the names built by both GetAssetName methods must equal those of
    /// the sprites in the atlases.
    /// </summary>
    private static readonly Dictionary<string, Sprite> Cache = [];

    /// <param name="variant">Of a guild raid.</param>
    /// <param name="level">Of a guild tournament.</param>
    public static void Load(Image image, int id, GameModel gameModel, int variant, FightType fightType, int level, bool isReplay)
    {
        // Light tints the image, so an image used again would otherwise colour the next picture.
        image.Color = SKColors.White;
        if (fightType == FightType.GuildTournament)
            Light(image, SpriteProvider.LinearGradientTop, GetGuildTournamentBackgroundColor(isReplay ? 0 : level));
        else if (MonsterSprites.IsPet(id))
            LoadMonsterBackground(image, id, (PetType)((id - MonsterSprites.PetStartIndex) / PetsPerHabitat));
        else if (id is >= FirstPortalEnemy and <= LastPortalEnemy)
            Light(image, SpriteProvider.LinearGradientBottom, GetPortalEnemyBackgroundColor(id));
        else
        {
            // Differs from id just for monsters 1000 to 1099, which borrow raid pictures: 1007
            // becomes 200, in the raid family.
            int picture = MonsterSprites.PictureOf(id);
            // For these the player's own guild decides the variant; without a guild the one passed
            // in stays.
            if (picture != id && gameModel.Guilds is { HasOwnGuild: true, Own: { } guild }) variant = guild.NextRaidVariant;
            if (GetAssetName(picture, variant) is { Length: > 0 } name) LoadFrom(GetIdentifier(picture), name, image);
            else Light(image, SpriteProvider.PortraitGlowSprite, ColorProvider.PortraitDefault);
        }
    }

    /// <summary>The home of a pet. The last two of a habitat have places of their own.</summary>
    public static void LoadMonsterBackground(Image image, int id, PetType type)
    {
        var (atlas, name) = (GetIdentifier(MonsterSprites.PetStartIndex), GetAssetName(type, id));
        // A cached picture or an atlas already loaded costs no further load, so the usual path
        // serves. Otherwise just this one picture is fetched from the atlas's bundle.
        if (Cache.ContainsKey(name) || ContentManager.HasContent([atlas]))
        {
            LoadFrom(atlas, name, image);
            return;
        }
        // The homes of all five elements would take long to paint, and a screen shows those of one.
        var (show, home) = (image.Expect(), new ContentIdentifier(typeof(Sprite), atlas.AssetBundle, name));
        ContentManager.LoadContent(home, () =>
        {
            // If the picture can't be had, nothing is cached or shown.
            if (ContentManager.GetContent<Sprite>(home) is { } sprite) show(Cache[name] = sprite);
        });
    }

    /// <summary>The monsters of quests and of the first dungeons have no place of their own.</summary>
    public static bool IsAtHomeAnywhere(int id) => FamilyOf(id).Picture == "general";

    /// <summary>The atlas that has the background.</summary>
    public static ContentIdentifier GetIdentifier(int id) => MonsterSprites.IsPet(id)
        ? new(typeof(SpriteAtlas), Folder + "petsbackgrounds", "PetsBackgrounds")
        : new(typeof(SpriteAtlas), GetAssetBundleName(MonsterSprites.PictureOf(id)), GetSpriteAtlasName(MonsterSprites.PictureOf(id)));

    /// <summary>
    /// Expects a number already mapped by PictureOf, since 1000 to 1099 belong to no family and
    /// would give an empty name. Raid variants other than 2 and 3 fall back to 1.
    /// </summary>
    public static string GetAssetName(int id, int variant) => FamilyOf(id).Picture switch
    {
        null => "",
        "raid" => $"bg_monster_raid_{(variant is 2 or 3 ? variant : 1)}",
        var name => "bg_monster_" + name
    };

    /// <summary>
    /// Pet 818 has remainder 18 and gets "_boss1", 819 gets "_boss2", and 817 the plain name of the
    /// habitat.
    /// </summary>
    public static string GetAssetName(PetType type, int id) =>
        PetPrefix + ContentIdentifierHelper.ToPetHabitat((int)type) + (id % PetsPerHabitat) switch
        {
            PetsPerHabitat - 2 => "_boss1",
            PetsPerHabitat - 1 => "_boss2",
            _ => ""
        };

    /// <summary>
    /// Monster 400 gives "monsters/backgrounds/monsterbackgroundstower"; a number without a family
    /// gives an empty string.
    /// </summary>
    public static string GetAssetBundleName(int id) => FamilyOf(id).Bundle is { } name ? $"{Folder}monsterbackground{name}" : "";

    public static string GetSpriteAtlasName(int id) => FamilyOf(id).Atlas is { } name ? "MonsterBackgrounds" + name : "";

    public static void Reset() => Cache.Clear();

    /// <summary>
    /// Both ends of a range count. When no range fits, Find returns a default tuple whose strings
    /// are null, which is how callers recognise a monster without a family.
    /// </summary>
    private static (int First, int Last, string? Picture, string? Bundle, string? Atlas) FamilyOf(int id) =>
        Array.Find(Families, family => id >= family.First && id <= family.Last);

    private static void LoadFrom(ContentIdentifier atlas, string name, Image image)
    {
        var show = image.Expect();
        if (Cache.TryGetValue(name, out var known)) show(known);
        else ContentManager.LoadContent(atlas, () =>
        {
            // Keeps the whole atlas, so other opponents with a background in it are served from
            // Cache.
            CacheAtlas(atlas);
            // A name that the atlas lacks shows null.
            show(Cache.GetValueOrDefault(name));
        });
    }

    private static void CacheAtlas(ContentIdentifier atlas)
    {
        foreach (var sprite in ContentManager.GetContent<SpriteAtlas>(atlas)?.Sprites ?? []) Cache[sprite.Name] = sprite;
    }

    private static void Light(Image image, Sprite sprite, SKColorF color)
    {
        // The sprite is set before the tint, and the tint replaces the white that Load put there.
        image.Expect()(sprite);
        image.Color = color;
    }
}
