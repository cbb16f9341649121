/*
 * Builds the name keys of mushroom packages and special offers, the tooltips of what they contain,
 * and the texts of their prices. Tooltips all end in Content, most of them by way of Amount, which
 * puts the number before the name. For prices PriceFor does the work and GetPriceString puts the
 * result into the label. The label matters to both, because its font decides between sign and
 * code.
 */
using VantorGames.Core.UI.Components;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Offers of the mushroom shop and their prices.</summary>
public static class IAPLocaHelper
{
    // The most mushrooms of each package but the greatest.
    private static readonly int[] Packages = [35, 50, 130, 550, 1350];

    public static string GetBasicOfferNameKey(int mushrooms)
    {
        // The limits are inclusive and must stay in rising order, since the first that fits is
        // taken. 50 mushrooms find index 1 and so package 2; 1351 find none, and -1 becomes 5,
        // which makes package 6.
        int package = Array.FindIndex(Packages, most => mushrooms <= most);
        return $"package_name_{((package < 0 ? Packages.Length : package) + 1).ToLeadingZeroesString(2)}";
    }

    public static string GetSpecialOfferNameKey(int specialOfferId, SpecialEvent specialEvent)
    {
        // Offers below FirstEventOffer keep the same name during a sale. From there on the event
        // adds its part, so WinterSale gives "_winter" between the number and "_title"; an event
        // not listed adds nothing.
        string season = specialOfferId < PaymentModel.SpecialOffer.FirstEventOffer ? "" : specialEvent switch
        {
            SpecialEvent.Blackfriday => "_blackfriday",
            SpecialEvent.WinterSale => "_winter",
            SpecialEvent.SummerSale => "_summer",
            SpecialEvent.NewYearsEve => "_newyear",
            SpecialEvent.Pentecost => "_soulsale",
            SpecialEvent.XmasLDEnd => "_christmas",
            _ => "",
        };
        return $"starterpack_{specialOfferId}{season}_title";
    }

    /// <summary>How much of what, and what it is good for.</summary>
    public static string GetOfferContentTooltip(OfferContentType type, int amount) => type switch
    {
        OfferContentType.Mushrooms => Amount(amount, "mushrooms", "exp_mushrooms"),
        OfferContentType.Gold => Amount(amount, "gold", "exp_gold"),
        OfferContentType.Hourglasses => Amount(amount, "hourglasses", "exp_hourglasses"),
        OfferContentType.Wood => Amount(amount, "item_type_12_pic_017", "exp_wood"),
        OfferContentType.Stone => Amount(amount, "item_type_12_pic_018", "exp_stone"),
        OfferContentType.Souls => Amount(amount, "item_type_12_pic_019", "exp_souls"),
        OfferContentType.Arcane => Amount(amount, "item_type_12_pic_020", "exp_arcane"),
        OfferContentType.Metal => Amount(amount, "item_type_12_pic_021", "exp_metal"),
        OfferContentType.LuckyCoins => Amount(amount, "item_type_12_pic_022", "exp_luckycoins"),
        OfferContentType.LifePotion => Content($"{amount}x {Localize("item_type_12_pic_016")}", "exp_lifepotion"),
        OfferContentType.LevelUp => Content(Localize("xp_package"), "exp_levelup"),
        OfferContentType.Mount => Content(Localize($"mount_name_{(IsGood ? "good" : "evil")}_4"), "exp_mount"),
        _ => "",
    };

    /// <summary>Writes a price with the sign of its currency, or with its code when the font of the label lacks the sign.</summary>
    public static void GetPriceString(VantorText priceLabel, decimal price, string currencyCode) =>
        priceLabel.Text = PriceFor(priceLabel, price, currencyCode);

    /// <summary>The same as a part of the label's text.</summary>
    public static string PriceFor(VantorText priceLabel, decimal price, string currencyCode)
    {
        // Sign and position are looked up in capitals, while a code that is shown stays as it was
        // passed.
        string code = currencyCode.ToUpperInvariant(), symbol = CurrencyCodeMapper.GetCurrencySymbol(code), money = price.ToMoneyString();
        // The length must be tested first, because ConvertToUtf32 throws on an empty string. Only
        // the first character of the sign is looked for in the font.
        bool hasSymbol = symbol.Length > 0 && priceLabel.Style.Font.Has(char.ConvertToUtf32(symbol, 0));
        // A sign stands close to the number, a code needs the space: "$4.99", but "USD 4.99".
        string sign = hasSymbol ? symbol : currencyCode, gap = hasSymbol ? "" : " ";
        return CurrencyCodeMapper.IsPrefix(code) ? sign + gap + money : money + gap + sign;
    }

    /// <summary>
    /// Asked at each call, so the picture of the mount's name follows the current character.
    /// </summary>
    private static bool IsGood => CharacterHelper.GetAttitude(GameModelManager.CurrentGameModel.Players.Own.Character) == Attitude.Good;

    /// <summary>
    /// Life potions do not come through here, as they are written like "3x".
    /// </summary>
    private static string Amount(int amount, string nameTextID, string explanationTextID) =>
        Content($"{amount.ToNumberString()} {Localize(nameTextID)}", explanationTextID);
    private static string Content(string content, string explanationTextID) => $"{content.Colorize("white")}<br><br>{Localize(explanationTextID)}";
}
