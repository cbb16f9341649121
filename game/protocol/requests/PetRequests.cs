namespace VantorGames.HarnockAndZindle.Network.Requests;

public sealed class PlayerGetPetsRequest() : ARequest("PlayerGetPets");
public sealed class PetsGetStatsRequest(int petID) : ARequest(RequestNames.PetsGetStats, petID);
public sealed class PetsSelectRequest(int petID) : ARequest("PetsSelect", petID);
/// <param name="totalFruitCount">All fruit that the player holds, so that a second click feeds nothing twice.</param>
public sealed class PlayerPetFeedRequest(int petID, int totalFruitCount) : ARequest("PlayerPetFeed", petID, totalFruitCount);

/// <param name="dungeonID">The element's number, from 1.</param>
public sealed class PetsDungeonFightRequest(bool useCoin, int dungeonID, int dungeonLevel, int petID)
    : ARequest("PetsDungeonFight", useCoin, dungeonID, dungeonLevel, petID)
{
    public override string Group => "pets petfight";
}

public sealed class PetsPvPFightRequest(bool useCoin, int enemyID, PetType element)
    : ARequest("PetsPvPFight", useCoin, enemyID, RequestHelper.AsString(element, plusOne: true));
