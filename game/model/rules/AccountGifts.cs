namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Mushrooms for a guest who gives his hero an address and a password.</summary>
public static class AccountGifts
{
    /// <param name="isPreLaunch">The world has not opened yet.</param>
    public static int GetMushrooms(bool isPreLaunch) => isPreLaunch ? 25 : 10;
}
