/*
 * Maps each sprite set of the guild and its tournament to its location, keyed by the record type
 * that holds the sprites.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of the guild and its tournament lie.</summary>
internal static class GuildSets
{
    /// <summary>
    /// Entries are assigned by key, so a type listed twice would silently keep its last location.
    /// </summary>
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(GuildSprites)] = new("guildsprites") { HasOneQuality = true },
        [typeof(COASprites)] = new("coasprites") { HasOneQuality = true },
        [typeof(GTDailyRewardSprites)] = new("gt/gtdailyreward"),
        [typeof(GTInteractionFrameSprites)] = new("gt/gtinteractionframesprites"),
        [typeof(GTMonsterScreenBackground)] = new("gt/gtelevator"),
        [typeof(GTRankingSprites)] = new("gt/gtrankingsprites"),
        [typeof(GTSnackSprites)] = new("gt/gtsnackssprites"),
    };
}
