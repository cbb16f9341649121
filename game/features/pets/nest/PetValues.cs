namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The numbers of a pet. They are fetched when it is looked at, and the last ones stay until then.</summary>
internal sealed class PetValues : Component, IFrameStep
{
    public const float Top = 700, Bottom = 1120;

    private readonly StatsView _numbers = new StatsView().Hidden();
    private readonly EmptyNote _nobody = new(Sign.Egg, "pets_values_empty");
    private Pet? _pet;
    private (int ID, int Level) _asked;

    public PetValues() => this.With(new Panel(_numbers.At(46, 54), _nobody.Fill(56)).Fill());

    public void SetStats(Pet pet)
    {
        _pet = pet;
        _nobody.Shown = pet.Level < 1;
        _numbers.Shown = pet.Level > 0 && (_numbers.Shown || pet.Class != Class.None);
        if (pet.Class != Class.None) _numbers.SetStats(pet);
    }

    /// <summary>The server tells of one pet at a time, so the one that is shown by then has to wait for its turn.</summary>
    public void Frame()
    {
        if (_pet is not { Level: > 0 } pet) return;
        if (pet.HasCurrentStats) _asked = default;
        else if (_asked != (pet.ID, pet.Level) && !ARequest.IsRequestInProgress(RequestNames.PetsGetStats))
        {
            _asked = (pet.ID, pet.Level);
            PetsHelper.TryGetPet(pet.GameModel.Pets.Own, pet.ID, onReceivedData: null, out _);
        }
    }

    protected override void OnHidden() => (_pet, _asked) = (null, default);
}
