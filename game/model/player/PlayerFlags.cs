/*
 * Bit sets for mirror pieces and for a player's special marks.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

[Flags]
public enum MirrorTiles : short
{
    /// <summary>
    /// Tile n has bit 15 - n: Tile15 is 1, Tile1 is 16384, and all fifteen add up to 32767.
    /// </summary>
    None = 0, Tile15 = 1, Tile14 = 2, Tile13 = 4, Tile12 = 8, Tile11 = 16, Tile10 = 32, Tile9 = 64, Tile8 = 128,
    Tile7 = 256, Tile6 = 512, Tile5 = 1024, Tile4 = 2048, Tile3 = 4096, Tile2 = 8192, Tile1 = 16384, All = 32767,
}

[Flags]
public enum PlayerSpecialFlags
{
    None = 0, Unknown1 = 1, Unknown2 = 2, Unknown4 = 4, Unknown8 = 8, Unknown16 = 16, HasGoldFrame = 32,
    GuildTournamentGold = 64, GuildTournamentSilver = 128, GuildTournamentBronze = 256, OfficalCreator = 512,
}
