/*
 * Finds and loads the picture of a monster or pet by its number. Load maps the number with
 * PictureOf, then takes the cached picture, the reduced pet set or a single asset named by
 * GetBundleName and GetAssetName. Pets may show a smaller picture while the full one loads. Reset
 * drops the cache and the shared pet sets together.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The pictures of monsters and pets by their numbers.</summary>
public static class MonsterSprites
{
    public const int DefaultMonsterID = 0, DefaultPetID = 0, PetStartIndex = 800, PetEndIndex = 899;
    public const string MonsterPrefix = "monster";

    // Those who defend a guild look like earlier monsters.
    private const int FirstRaidMonster = 1000, LastRaidMonster = 1099, RaidPictures = 50, FirstRaidPicture = 193;

    /// <summary>The default monster and the pets, which many screens show.</summary>
    private static readonly Dictionary<int, Sprite> Cache = [];

    public static bool IsPet(int monsterID) => monsterID is >= PetStartIndex and <= PetEndIndex;

    /// <summary>The monster whose picture is shown for this one.</summary>
    public static int PictureOf(int monsterID) =>
        monsterID is >= FirstRaidMonster and <= LastRaidMonster ? monsterID % RaidPictures + FirstRaidPicture : monsterID;

    /// <param name="dot">As it looks in the legendary dungeon.</param>
    public static void Load(Image? image, int monsterID, bool dot = false)
    {
        var show = image.Expect();
        // Monsters 1000 to 1099 repeat the pictures 193 to 242 twice: 1000 and 1050 both give 193,
        // 1049 gives 242.
        int id = PictureOf(monsterID);
        // Other monsters aren't kept here, so each showing goes back to AssetBundleManager.
        bool isPet = IsPet(id), isKept = isPet || id == DefaultMonsterID;
        if (isKept && Cache.TryGetValue(id, out var known)) show(known);
        else if (isPet && ContentIdentifierHelper.UseSdGraphics) LoadReducedPet(show, id);
        else
        {
            // A small picture stands in until the large one is there.
            if (isPet) show((PetMediumSprites.MediumInstance ?? PetSmallSprites.SmallInstance)?.GetPet(id));
            AssetBundleManager.LoadAsset<Sprite>(GetBundleName(id, ContentIdentifierHelper.UseSdGraphics, dot), GetAssetName(id), sprite =>
            {
                if (isKept && sprite != null) Cache[id] = sprite;
                show(sprite);
            });
        }
    }

    public static void LoadMediumPet(Image? image, int monsterID) =>
        image.Expect()((PetMediumSprites.MediumInstance ?? PetSmallSprites.SmallInstance)?.GetPet(monsterID));

    /// <summary>
    /// Takes the number as it is, without PictureOf, so a guild's defender must be mapped before
    /// the call.
    /// </summary>
    public static ContentIdentifier GetIdentifier(int id, bool dot = false) => IsPet(id) && ContentIdentifierHelper.UseSdGraphics
        ? ContentIdentifierHelper.GetIdentifier(typeof(PetMediumSprites))
        : new(typeof(Sprite), GetBundleName(id, ContentIdentifierHelper.UseSdGraphics, dot), GetAssetName(id));

    /// <summary>
    /// The quality marks both folder and file, with "_dot" before "_sd": monster 7 with both gives
    /// "monsters_dot_sd/m0007_dot_sd". The asset name has no padding and no mark, just "monster7".
    /// </summary>
    public static string GetBundleName(int id, bool sd, bool dot)
    {
        string quality = (dot ? "_dot" : "") + (sd ? "_sd" : "");
        return string.Create(CultureInfo.InvariantCulture, $"monsters{quality}/m{id:0000}{quality}");
    }

    public static string GetAssetName(int id) => string.Create(CultureInfo.InvariantCulture, $"{MonsterPrefix}{id}");

    /// <summary>
    /// The pet sets must go along with the cache, as Load and LoadMediumPet would otherwise still
    /// show pictures from them.
    /// </summary>
    public static void Reset()
    {
        Cache.Clear();
        PetSmallSprites.SmallInstance = null;
        PetMediumSprites.MediumInstance = null;
    }

    private static void LoadReducedPet(Action<Sprite?> show, int id)
    {
        // Once the set is loaded, it stays in MediumInstance, and later pets are shown at once
        // without another load.
        if (PetMediumSprites.MediumInstance is { } pets) show(pets.GetPet(id));
        else ContentManager.LoadContent<PetMediumSprites>(() =>
        {
            PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
            show(PetMediumSprites.MediumInstance?.GetPet(id));
        });
    }
}
