/*
 * Chooses the text IDs for what the barkeeper says. The methods that take a model look for a text
 * made for the tavern's current special and fall back to a general one; those that take an id only
 * build the ID. Both kinds go through Numbered, and nothing here returns localized text.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The barkeeper has something to say about every event.</summary>
public static class TavernLocaHelper
{
    /// <summary>
    /// Shares its special prefix with the too healthy title, so during an event that has such a
    /// title both cases show the same one; only their fallbacks differ.
    /// </summary>
    public static string GetBarkeeperCanBuyTitleTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_title_special_", "barkeeper_title_can_buy");
    public static string GetBarkeeperCanBuyDescriptionTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_text_can_buy_special_", "barkeeper_text_can_buy");
    public static string GetBarkeeperTooHealthyTitleTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_title_special_", "barkeeper_title_too_healthy");
    public static string GetBarkeeperTooHealthyDescriptionTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_text_too_healthy_special_", "barkeeper_text_too_healthy");

    /// <summary>Some events share their texts.</summary>
    public static int GetEventID(SpecialEvent specialEvent) => specialEvent switch
    {
        SpecialEvent.XmasLDStart or SpecialEvent.EasterLDStart or SpecialEvent.Pentecost or SpecialEvent.AnniversaryLDEnd
            or SpecialEvent.OctoberLDStart or SpecialEvent.SummerGTEnd or SpecialEvent.FallGTStart or SpecialEvent.SpringGTStart => 12,
        SpecialEvent.OctoberLDEnd => (int)SpecialEvent.Oktoberfest,
        SpecialEvent.ValentinsBlessing => (int)SpecialEvent.ValentinsDay,
        SpecialEvent.BlackfridaySpeedserver => (int)SpecialEvent.Blackfriday,
        _ => (int)specialEvent,
    };

    /// <summary>
    /// This and the five below append the id as given, without checking that the text exists.
    /// </summary>
    public static string GetBarkeeperTitleEvent(int id) => Numbered("barkeeper_title_event_generic_", id);
    public static string GetBarkeeperTextEvent(int id) => Numbered("barkeeper_text_event_generic_", id);
    public static string GetBarkeeperCanBuyEvent(int id) => Numbered("barkeeper_text_can_buy_event_", id);
    public static string GetBarkeeperTooHealthyEvent(int id) => Numbered("barkeeper_text_too_healthy_event_", id);
    public static string GetBarkeeperTitleSpecialEvent(int id) => Numbered("barkeeper_title_special_", id);
    public static string GetBarkeeperTextSpecialEvent(int id) => Numbered("barkeeper_text_special_", id);

    /// <summary>
    /// The var pattern always matches and merely names the ID for the check. With special 12 and
    /// the title prefix it tries barkeeper_title_special_12, and uses the fallback if HasLoca finds
    /// no such text.
    /// </summary>
    private static string GetBarkeeperTextID(GameModel model, string prefix, string fallback) =>
        Numbered(prefix, model.Tavern.Special) is var textID && LocaProvider.HasLoca(textID) ? textID : fallback;

    /// <summary>
    /// The invariant culture keeps the IDs the same whatever language the player has set.
    /// </summary>
    private static string Numbered(string baseKey, int id) => baseKey + id.ToString(CultureInfo.InvariantCulture);
}
