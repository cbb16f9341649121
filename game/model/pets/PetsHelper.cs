namespace VantorGames.HarnockAndZindle.PetsModel;

public static class PetsHelper
{
    /// <summary>
    /// True when the combat values of a pet are at hand. Otherwise they are on their way, unless another pet's still are.
    /// </summary>
    public static bool TryGetPet(PetsData petsData, int petIndex, Action<Pet>? onReceivedData, out Pet? pet)
    {
        pet = petsData.HasPet(petIndex) ? petsData.GetPet(petIndex) : null;
        if (pet is { HasCurrentStats: true }) return true;
        if (petIndex < 1 || ARequest.IsRequestInProgress(RequestNames.PetsGetStats)) return false;
        new PetsGetStatsRequest(petIndex)
        {
            ResponseAction = response =>
            {
                if (response.Success) onReceivedData?.Invoke(petsData.GetPet(petIndex));
            },
        }.Execute();
        return false;
    }
}
