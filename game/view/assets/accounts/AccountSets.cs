namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of logging in, making a hero and the options lie.</summary>
internal static class AccountSets
{
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(RegistrationClassSprites)] = new("registration/registrationclasssprites"),
        [typeof(FlagSprites)] = new("flagsprites") { HasOneQuality = true },
    };
}
