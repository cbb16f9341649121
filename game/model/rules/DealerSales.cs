using static VantorGames.HarnockAndZindle.SpecialEventModel.SpecialEvent;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The mushrooms that the dealer adds to every basket, in percent.</summary>
public static class DealerSales
{
    public const int Season = 20, BlackFriday = 33;

    private const int OfYear = 25;

    /// <param name="isSeason">The mushroom season, which comes on any weekend.</param>
    public static int GetBonus(SpecialEvent occasion, bool isSeason) => occasion switch
    {
        Blackfriday => BlackFriday,
        WinterSale or SummerSale => OfYear,
        _ => isSeason || occasion is NewYearsEve or XmasLDEnd ? Season : 0
    };
}
