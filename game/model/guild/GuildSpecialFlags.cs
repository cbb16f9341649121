/*
 * Gives each guild flag its own bit, so that several can be set together.
 */
namespace VantorGames.HarnockAndZindle.Models;

[Flags]
public enum GuildSpecialFlags
{
    None = 0, Unknown1 = 1, Unknown2 = 2, Unknown4 = 4, Unknown8 = 8, Unknown16 = 16, Unknown32 = 32,
    GuildTournamentGold = 64, GuildTournamentSilver = 128, GuildTournamentBronze = 256,
}
