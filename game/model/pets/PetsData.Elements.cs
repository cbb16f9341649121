namespace VantorGames.HarnockAndZindle.PetsModel;

/// <summary>The pets of an element, and the way from one to the next. A pet is caught once it has a level.</summary>
public partial class PetsData
{
    private const int AllPets = 100;

    public int WaterPetsTotalLevel => GetTotalLevel(PetType.Water);
    public int LightPetsTotalLevel => GetTotalLevel(PetType.Light);
    public int EarthPetsTotalLevel => GetTotalLevel(PetType.Earth);
    public int ShadowPetsTotalLevel => GetTotalLevel(PetType.Shadow);
    public int FirePetsTotalLevel => GetTotalLevel(PetType.Fire);

    public bool HasLevel100Pet
    {
        get
        {
            foreach (var pet in _pets.Values)
                if (pet.Level >= PetLevels.Grown) return true;
            return false;
        }
    }

    public int GetTotalLevel(PetType type) => Sum(type, static pet => pet.Level);
    public int CaughtPets(PetType type) => Sum(type, static _ => 1);

    /// <summary>The last caught pet of an element, or -1.</summary>
    public int GetHighestPetId(PetType type)
    {
        for (int id = LastOf(type); id > LastOf(type) - Pets.OfElement; id--)
            if (IsCaught(id)) return id;
        return -1;
    }

    /// <summary>The first caught pet of an element, or its last pet when there is none.</summary>
    public Pet GetFirstPet(PetType type)
    {
        for (int id = LastOf(type) - Pets.OfElement + 1; id < LastOf(type); id++)
            if (IsCaught(id)) return GetPet(id);
        return GetPet(LastOf(type));
    }

    /// <summary>The next caught pet, round and round.</summary>
    public Pet GetNextPet(Pet pet) => Walk(pet, 1);
    public Pet GetPrevIndex(Pet pet) => Walk(pet, AllPets - 1);

    /// <summary>The grown pets that a guild may choose.</summary>
    public List<Pet> GetGuildPetCandidates(PetType type) =>
        [.. Enumerable.Range(LastOf(type) - Pets.OfElement + 1, Pets.OfElement).Select(GetPet).Where(pet => pet.Level >= PetLevels.Grown)];

    private static int LastOf(PetType type) => ((int)type + 1) * Pets.OfElement;
    private bool IsCaught(int id) => _pets.TryGetValue(id, out var pet) && pet.Level >= 1;

    private Pet Walk(Pet pet, int step)
    {
        int id = pet.ID;
        for (int steps = 0; steps < AllPets; steps++)
        {
            id = (id - 1 + step) % AllPets + 1;
            if (IsCaught(id)) return GetPet(id);
        }
        return pet;
    }

    private int Sum(PetType type, Func<Pet, int> value)
    {
        int sum = 0;
        foreach (var pet in _pets.Values)
            if (pet.Type == type && pet.Level >= 1) sum += value(pet);
        return sum;
    }
}
