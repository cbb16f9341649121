/*
 * Turns amounts of silver into gold texts, with the coin before the number, after it or left out.
 * Most of the methods pass through Gold, which decides between whole gold and a fraction;
 * ToGoldCostNumberString does its own division, and LocalizeCoinsNoDivision skips it. The sprite
 * tags and the colouring of costs come from the helpers in the rest of this partial class.
 */
namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Money is counted in silver, and a hundred of it are shown as one gold.</summary>
public static partial class ResourceLocaHelper
{
    public static string LocalizeCoins(long amount, bool showSilver = false) => Gold(amount, showSilver) + Icon("coin_gold", 0);
    public static string LocalizeCoinsIconFirst(long amount, bool showSilver = false, bool useSmallIcon = false) =>
        $"{Icon("coin_gold", useSmallIcon ? 1 : 0)} {Gold(amount, showSilver)}";
    public static string LocalizeCoinsNoIcon(long amount, bool showSilver = false) => Gold(amount, showSilver);
    public static string LocalizeCoinsGuildTournament(long amount, bool showSilver = false, bool useSpacingTag = false) =>
        $"{Icon("coin_gold", 2)}{(useSpacingTag ? Spacing : "")} {Gold(amount, showSilver)}";
    /// <summary>For places that have room for five digits: thousands from a hundred on, and whole millions from ten.</summary>
    public static string ShortenCoins(long amount) => (amount / Money.SilverOfGold) switch
    {
        < 100_000 => Gold(amount, showSilver: true),
        < 1_000_000 and var gold => LocaProvider.Localize("shop_thousands", (gold / 1000).ToNumberString()),
        >= 10_000_000 and < 1_000_000_000 and var gold => LocaProvider.Localize("million", (gold / 1_000_000).ToNumberString()),
        var gold => LocalizeAndShorten(gold)
    };

    /// <summary>The amount is gold already.</summary>
    public static string LocalizeCoinsNoDivision(long amount) => IconFirst("coin_gold", 2, amount);

    /// <summary>
    /// Unlike the methods above, this shows the silver whenever Money.ShowsSilver agrees, without
    /// the caller asking for it. Only the number turns red, not the coin.
    /// </summary>
    public static string ToGoldCostNumberString(long number, bool hasEnoughResources)
    {
        string gold = Money.ShowsSilver(number)
            ? ((float)number / Money.SilverOfGold).ToDecimalString()
            : (number / Money.SilverOfGold).ToNumberString();
        return $"{Icon("coin_gold", 0)} {(hasEnoughResources ? gold : gold.MakeRed())}";
    }

    /// <summary>
    /// The cast must come before the division: 250 silver is then 2.5 gold, while the whole
    /// division in the other branch drops the rest and gives 2.
    /// </summary>
    private static string Gold(long amount, bool showSilver) => showSilver && Money.ShowsSilver(amount)
        ? ((float)amount / Money.SilverOfGold).ToNumberString(makeLong: false)
        : (amount / Money.SilverOfGold).ToNumberString();
}
