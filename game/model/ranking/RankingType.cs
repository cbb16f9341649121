/*
 * Numbers the rankings; GlobalHeroes and GlobalGuilds are Heroes and Guilds plus 100.
 */
namespace VantorGames.HarnockAndZindle.RankingModel;

public enum RankingType
{
    None = 0, Heroes = 1, Guilds = 2, Fortresses = 3, Pets = 4, Underworld = 5, GlobalHeroes = 101,
    GlobalGuilds = 102, Toggle = 1000, ToggleServerGlobal = 2000,
}
