namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The values of a pet over its habitat. Upright it brings along what a wide window has round it: the scene, the sign and the nest.
/// </summary>
internal sealed class PetPage : Component
{
    private readonly PetValues _values = new();
    private readonly PetIconBar _petsIconBar = new();
    private readonly HabitatBackdrop? _habitat;
    private readonly PetNest? _nest;
    private readonly Action<Pet> _choose;
    private Pet? _pet;

    public PetPage(Action<Pet> choose)
    {
        _choose = choose;
        if (ScreenManager.IsPortrait) this.With((_habitat = new()).Scene, new Signboard(Sign.Pet, "pets_title"));
        this.Fill().With(_values.OnColumns(0, 6, PetValues.Top, PetValues.Bottom), _petsIconBar.OnColumns(0, 6, PetValues.Bottom + Gap.Group));
        if (ScreenManager.IsPortrait) this.With((_nest = new(choose)).OnColumns(0, 6, StageGrid.Top, PetNest.Bottom));
    }

    public void SetPet(Pet pet)
    {
        _pet = pet;
        _values.SetStats(pet);
        _petsIconBar.UpdateHabitat(pet);
        _habitat?.Show(pet.Type);
        _nest?.SetPet(pet);
    }

    /// <summary>Lifting a fruit brings a pet that eats it into the nest.</summary>
    public void ShowWhoEats(Item item)
    {
        if (_nest != null && item.IsFruit && PetHelper.GetPetTypeFromFruit(item) is not PetType.None and var eaters && eaters != _pet?.Type)
            _choose(GameModelManager.CurrentGameModel.Pets.Own.GetFirstPet(eaters));
    }
}
