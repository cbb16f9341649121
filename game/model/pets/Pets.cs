/*
 * Keeps the pets of players in one dictionary by player ID, with the own hero's entry as an
 * OwnPetsData. Other players' entries are added through AddPets and may be absent, while Own
 * creates its entry on first use.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Pets(GameModel root) : AModel<GameModel>(root)
{
    public const int Elements = 5, OfElement = 20;
    public const int MaxFeedsPerDay = 3;
    public const int MaxFeedsPerDayEvent = 9;

    private readonly Dictionary<long, PetsData> _petsByID = [];

    /// <summary>
    /// In the order of the enum's numbers, so the position in this list equals the number of the
    /// element.
    /// </summary>
    public static IReadOnlyList<PetType> Types { get; } = [PetType.Shadow, PetType.Light, PetType.Earth, PetType.Fire, PetType.Water];

    public OwnPetsData Own
    {
        get
        {
            long id = Root.Players.Own.ID;
            // Fails both for a missing entry and for a plain PetsData. The new object then
            // replaces that entry and takes over nothing but its Bonus.
            if (GetPets(id) is OwnPetsData own) return own;
            // The bonus of a player may arrive before anybody asks for the rest.
            own = new OwnPetsData(Root) { Bonus = GetPets(id)?.Bonus ?? [] };
            AddPets(id, own);
            return own;
        }
    }

    /// <summary>How many fruits a pet eats a day.</summary>
    public int MaxFruitFeedCount => GetMaxDailyFeeds(Root);

    public static int GetMaxDailyFeeds(GameModel gameModel) =>
        gameModel.Server.IsSpeed || gameModel.Tavern.IsPetEvent ? MaxFeedsPerDayEvent : MaxFeedsPerDay;

    public PetsData? GetPets(long playerID) => _petsByID.GetValueOrDefault(playerID);
    public void AddPets(long playerID, PetsData pets) => _petsByID[playerID] = pets;
    public bool HasPets(long playerID) => _petsByID.ContainsKey(playerID);

    /// <summary>
    /// The next read of Own builds a new object, so one fetched before the reset is no longer the
    /// one in use.
    /// </summary>
    public override void ResetModel() => _petsByID.Clear();
}
