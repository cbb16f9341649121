namespace VantorGames.World.Players;

/// <summary>All pets of a hero, twenty of each element.</summary>
internal sealed class PetsRecord(long[] numbers) : Record<petssaveDataType>(numbers)
{
    public long PlayerID { get => Get(); set => Set(value); }
    /// <summary>Of each of the hundred pets; 0 until it is caught.</summary>
    public Span<long> PetLevel => All();
    /// <summary>The same for one element.</summary>
    public Span<long> GetTeam(int element) => PetLevel.Slice(element * Pets.OfElement, Pets.OfElement);
    /// <summary>What each has eaten today.</summary>
    public Span<long> PetStatus => All();
    public long PetCount { get => Get(); set => Set(value); }
    public long PetLevelTotal { get => Get(); set => Set(value); }
    public long PetSelected { get => Get(); set => Set(value); }
    /// <summary>What each element adds to its attribute, in percent.</summary>
    public Span<long> PetBonus => All();
    /// <summary>Floors beaten in the habitat of each element.</summary>
    public Span<long> Dungeon => All();
    public Span<long> DungeonEnemyLevel => All();
    /// <summary>1 for each element that has attacked today.</summary>
    public Span<long> HasAttacked => All("petpvpattackstatus");
    public long EnemyID { get => Get("pvpenemyid"); set => Set(value, "pvpenemyid"); }
    public long EnemyPets { get => Get("pvpenemypetcount"); set => Set(value, "pvpenemypetcount"); }
    public long EnemyLevels { get => Get("pvpenemyleveltotal"); set => Set(value, "pvpenemyleveltotal"); }
    public long NextFreeFight { get => Get("nextpvpfreefight"); set => Set(value, "nextpvpfreefight"); }
    public long Honor { get => Get(); set => Set(value); }
    public long Rank { get => Get(); set => Set(value); }

    // The blacksmith travels with the pets.
    public long SmithMetal { get => Get(); set => Set(value); }
    public long SmithArcane { get => Get(); set => Set(value); }
    public long DismantlesLeft { get => Get("smithspendcounttoday"); set => Set(value, "smithspendcounttoday"); }
    public long LastDismantle { get => Get("smithdatelastspend"); set => Set(value, "smithdatelastspend"); }
}
