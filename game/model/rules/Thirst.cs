namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>How many seconds of adventure a day holds, and what beer adds to them.</summary>
public static class Thirst
{
    public const int OfDay = 6000;
    public const int OfBeer = 1200;
    public const int BeersOfDay = 10;

    /// <summary>Nobody drinks who has more than four fifths of a day before him.</summary>
    public static bool AllowsBeer(long seconds) => seconds <= OfDay - OfBeer;

    /// <summary>An enchanted belt has room for one more.</summary>
    public static int GetBeers(bool hasEnchantedBelt) => hasEnchantedBelt ? BeersOfDay + 1 : BeersOfDay;
}
