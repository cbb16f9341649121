namespace VantorGames.World.Players;

/// <summary>All pets of a hero, twenty of each element.</summary>
internal sealed class PetsRecord(long[] numbers) : Record<petssaveDataType>(numbers)
{
    /// <summary>What each element adds to its attribute, in percent.</summary>
    public Span<long> PetBonus => All();
}
