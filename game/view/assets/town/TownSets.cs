/*
 * Links each sprite record type to the location of its content, with the type itself as the key.
 * Types whose location depends on the event, such as EventTownPortalSprites, have no entry here
 * and build their identifiers themselves.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the town, the tavern, quests and games of chance lie.</summary>
internal static class TownSets
{
    /// <summary>
    /// A set is found by its exact record type, so a new record needs a line here to be found in
    /// this table. The indexer form lets a repeated type silently replace the earlier entry instead
    /// of throwing.
    /// </summary>
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(YellowPortalSprites)] = new("yellowportalsprites"),
        [typeof(TownSprites)] = new("town/townsprites"),
        [typeof(TownAnimationSprites)] = new("town/townanimationsprites"),
        [typeof(TavernAssets)] = new("tavern/tavernassets"),
        [typeof(BaseTavernSprites)] = new("tavern/basetavern", "basetavernsprites"),
        [typeof(TavernLifeSprites)] = new("tavern/tavernlife"),
        [typeof(ToiletSprites)] = new("tavern/toiletsprites"),
        [typeof(TavernSubScreenSprites)] = new("tavern/subscreensprites", "TavernSubScreenSprites"),
        [typeof(TavernAdventCandleHolder)] = new("tavern/events/advent", "TavernScreenCandleHolderAdvent"),
        [typeof(EventIconSprites)] = new("eventicons", "EventIconSprites"),
        [typeof(WheelSprites)] = new("wheel/wheelsprites"),
        [typeof(GamblingSprites)] = new("dicegame3d", "dicegame3d"),
        [typeof(AnimatedOverlaySprites)] = new("animatedoverlaysprites"),
        [typeof(EventIntroSprites)] = new("dot/dotintrosprites"),
        [typeof(PrestartCommonAssets)] = new("prestart/prestartcommonassets"),
        [typeof(PrestartIngameAssets)] = new("prestart/prestartingameassets"),
        [typeof(PrestartOverlayAssets)] = new("prestart/prestartoverlayassets"),
        [typeof(TavernTabSprites)] = new("tavern/taverntabsprites") { HasOneQuality = true },
    };
}
