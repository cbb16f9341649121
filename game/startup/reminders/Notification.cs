/*
 * Turns a kind of reminder and its due time into the title and text that the device shows. Create
 * looks up the text ending in Texts, gets the values for the text from ValuesOf, and puts the hero
 * and world in front of the title. The values are worked out for the due time, not for the moment
 * of the call. StartGameCommand later uses the title to find the player, so its form is more than
 * decoration.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// A new kind needs a row in Texts, and a case in ValuesOf if its text takes values. Default and
/// GuildFight have no row, so their texts are empty.
/// </summary>
public enum NotificationType
{
    Default = 0, Adventure = 1, CityGuard = 2, GuildFight = 3, FortressBuildingFinished = 4, UnderworldBuildingFinished = 5, UnitsFinished = 6,
    GemstoneFinished = 7, StoneFinished = 8, WoodFinished = 9, GoldFinished = 10, SoulsFinished = 11, ServerStarted = 12,
}

/// <summary>A reminder in words.</summary>
/// <param name="Time">When it is due, in server time.</param>
public readonly record struct Notification(NotificationType Type, int ID, long Time, string Title, string Content)
{
    /// <summary>
    /// Endings of text ids: "quest_finished" stands for both push_title_quest_finished and
    /// push_text_quest_finished.
    /// </summary>
    private static readonly Dictionary<NotificationType, string> Texts = new()
    {
        [NotificationType.Adventure] = "quest_finished", [NotificationType.CityGuard] = "work_finished",
        [NotificationType.FortressBuildingFinished] = "fortress_building_finished", [NotificationType.UnitsFinished] = "fortress_units_finished",
        [NotificationType.GemstoneFinished] = "fortress_gemstone_finished", [NotificationType.StoneFinished] = "fortress_stone_finished",
        [NotificationType.WoodFinished] = "fortress_wood_finished", [NotificationType.UnderworldBuildingFinished] = "underworld_building_finished",
        [NotificationType.GoldFinished] = "underworld_gold_finished", [NotificationType.SoulsFinished] = "underworld_souls_finished",
        [NotificationType.ServerStarted] = "serverstart",
    };

    /// <summary>The title begins with the hero and his world, so that a start from the reminder knows whom to log in.</summary>
    public static Notification Create(NotificationType type, long time, GameModel model, int id)
    {
        // Null from ValuesOf leaves title and text empty, while an empty array still gives a text,
        // only without values.
        var (title, content) = Texts.TryGetValue(type, out string? text) && ValuesOf(type, time, model) is { } values
            ? (LocaProvider.Localize($"push_title_{text}"), LocaProvider.Localize($"push_text_{text}", values))
            : ("", "");
        string name = model.Players.Own.Name, world = PlayerPrefHandling.GetShortNameFromDomain(model.Server.CurrentServerDomain);
        // Gives for example "Hero@w1: title". If the name or the world is missing, the title
        // stands alone and names no hero.
        return new(type, id, time, name.Length > 0 && world.Length > 0 ? $"{name}@{world}: {title}" : title, content);
    }

    /// <summary>Nothing when there is nothing to tell.</summary>
    private static string[]? ValuesOf(NotificationType type, long time, GameModel model)
    {
        var (fortress, purse) = (model.Fortresses.Own, model.Ressources);
        // Stone and wood are limited by the room left in the purse: with 500 in store, a maximum
        // of 1000 and 800 owned, the text says 200. A missing or empty list of opening worlds
        // gives null.
        return type switch
        {
            NotificationType.StoneFinished => [Math.Min(fortress.GetStoneInStoreCalculated(time), fortress.StoneMax - purse.Stone).ToNumberString()],
            NotificationType.WoodFinished => [Math.Min(fortress.GetWoodInStoreCalculated(time), fortress.WoodMax - purse.Wood).ToNumberString()],
            NotificationType.ServerStarted => model.Config?.GameWorldsPreRegister is [var opening, ..] ? [NameOf(opening.d, model.Server)] : null,
            _ => [],
        };
    }

    private static string NameOf(string openingWorld, Server current)
    {
        // Called only for the country; the short name that it returns is not needed.
        WorldSelectLocaHelper.GetShortWorldName(current.CurrentServerDomain, out string country);
        return WorldSelectLocaHelper.GetLocalizedWorldName(openingWorld) + (country is "" or "net" ? "" : $"({country.ToUpperInvariant()})");
    }
}
