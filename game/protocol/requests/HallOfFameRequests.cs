namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Asks for a window of a ranking, around a rank or around a name.</summary>
public interface IHallOfFameRequest
{
    /// <summary>0 when searching by name.</summary>
    long Rank { get; set; }
    string Name { get; set; }
    /// <summary>How many better ranks to send along.</summary>
    int HigherRanks { get; set; }
    int LowerRanks { get; set; }
}

public abstract class AHallOfFameRequest(string requestName) : ARequest(requestName), IHallOfFameRequest
{
    public long Rank { get; set; }
    public string Name { get; set; } = "";
    public int HigherRanks { get; set; }
    public int LowerRanks { get; set; }

    // The name is typed by the player, and these signs would end it within the request.
    protected override IReadOnlyList<object?> Parameters => [Rank, string.Concat(Name.Split('/', '|')), HigherRanks, LowerRanks];
}

public sealed class PlayerGetHallOfFameRequest() : AHallOfFameRequest("PlayerGetHallOfFame");
public sealed class PlayerGetHallOfFameGlobalRequest() : AHallOfFameRequest("PlayerGetHallOfFameGlobal");
public sealed class GroupGetHallOfFameRequest() : AHallOfFameRequest("GroupGetHallOfFame");
public sealed class GroupGetHallOfFameGlobalRequest() : AHallOfFameRequest("GroupGetHallOfFameGlobal");
public sealed class FortressGetHallOfFameRequest() : AHallOfFameRequest("FortressGetHallOfFame");
public sealed class UnderworldGetHallOfFameRequest() : AHallOfFameRequest("UnderworldGetHallOfFame");
public sealed class PetsGetHallOfFameRequest() : AHallOfFameRequest("PetsGetHallOfFame");
public sealed class GroupTournamentRankingAllGroupsRequest() : AHallOfFameRequest("GroupTournamentRankingAllGroups");

/// <summary>The latest fight of a guild of any world.</summary>
public sealed class GetLastGroupFightGlobalRequest(long guildID, string serverName) : ARequest("getLastGroupFightGlobal", guildID, serverName);
/// <summary>The latest fight of a player of any world.</summary>
public sealed class GetLastPlayerFightGlobalRequest(long playerID, string serverName) : ARequest("getLastPlayerFightGlobal", playerID, serverName);
