namespace VantorGames.HarnockAndZindle.PetsModel;

/// <summary>One player's pets.</summary>
public partial class PetsData(GameModel root) : AModel<GameModel>(root)
{
    private readonly Dictionary<int, Pet> _pets = [];

    protected IEnumerable<Pet> All => _pets.Values;

    public long PlayerID { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public long PetSelected { get; set; }
    public long PetCount { get; set; }
    /// <summary>The attribute bonus of each element in percent.</summary>
    public int[] Bonus { get; set; } = [];

    /// <summary>The pet of a number from 1 to 100. One that nobody has reported has level 0.</summary>
    public Pet GetPet(int petIndex)
    {
        if (!_pets.TryGetValue(petIndex, out var pet)) _pets.Add(petIndex, pet = new Pet(petIndex, Root));
        return pet;
    }

    public void AddPet(int petIndex, Pet pet) => _pets[petIndex] = pet;
    public bool HasPet(int petIndex) => _pets.ContainsKey(petIndex);

    /// <summary>What the pets add to an attribute, in percent.</summary>
    public int GetBonus(AttributeType type) => Bonus.ElementAtOrDefault((int)ModelEnumExtensions.ToPetType(type));

    public override void ResetModel()
    {
        _pets.Clear();
        PetSelected = PetCount = PlayerID = Rank = Honor = 0;
        Bonus = [];
    }
}
