namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Beside the screen of the pets it shows the chosen one in its nest.</summary>
public sealed partial class CharacterPortraitScreen
{
    private PetNest? _petContainer;

    private bool ShowsPet => Properties is { Mode: CharacterScreenMode.Pets };

    public void SetPet(Pet pet)
    {
        SetPets();
        _petContainer?.SetPet(pet);
    }

    /// <summary>The nest is built when it is first needed.</summary>
    private void SetPets()
    {
        if (ShowsPet && _petContainer == null)
            _pane.Node.Parent!.AddChild(
                (_petContainer = new PetNest(pet => EventBus.Instance?.OnPetChanged(pet))).OnColumns(0, 6, StageGrid.Top, PetNest.Bottom));
        _petContainer?.Shown = ShowsPet;
        if (ShowsPet) _petContainer!.SetFruits();
    }
}
