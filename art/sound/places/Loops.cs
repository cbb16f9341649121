/*
 * Gathers the ambiences of the places into one table of recipes, keyed by the path of the sound.
 * Reading it brings in the static fields of the place classes, where the tunes are parsed and
 * paired with their players.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>What one hears in each place. No two of them share a tune.</summary>
internal static class Loops
{
    /// <summary>
    /// The short key is used twice to make the path: "tavern" becomes
    /// "sounds/ambient/tavern/tavern". Only the Recipe of each Ambience is kept in the result. A
    /// short key written twice in this list raises no error, because the later indexer entry
    /// replaces the earlier one.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new Dictionary<string, Ambience>
    {
        ["tavern"] = Tavern.Evening,
        ["town_day"] = Town.Day,
        ["town_night"] = Town.Night,
        ["blacksmith"] = Smithy.Forge,
        ["weaponshop"] = Shops.Weapons,
        ["magicshop"] = Shops.Magic,
        ["witch"] = Shops.Witch,
        ["mushroomdealer"] = Shops.MushroomDealer,
        ["arena"] = Halls.Arena,
        ["guild"] = Halls.Guild,
        ["halloffame"] = Halls.HallOfFame,
        ["stable"] = Halls.Stable,
        ["pets"] = Halls.Pets,
        ["wheel"] = Streets.Wheel,
        ["toilet"] = Streets.Toilet,
        ["cityguard_snore"] = Streets.SleepingGuard,
        ["prestart_ambient"] = Streets.Gate,
        ["underworld"] = Depths.Underworld,
        ["hellevator"] = Depths.Hellevator,
        ["dot_base_01"] = Vaults.Cellar,
        ["dot_base_02"] = Vaults.Caves,
        ["dot_base_03"] = Vaults.Crypt,
        ["dot_base_04"] = Vaults.Mine,
        ["dot_base_gloria_01"] = Depths.SnowedIn,
        ["dot_base_gloria_02"] = Depths.DeepSnow,
        ["dot_bossdoor"] = Depths.BossDoor,
        ["dot_life_low"] = Depths.NearDeath,
        ["dot_special_narrator"] = Depths.Narrator,
        ["dot_special_sewer"] = Depths.Sewer,
    }.ToDictionary(loop => $"sounds/ambient/{loop.Key}/{loop.Key}", loop => loop.Value.Recipe);
}
